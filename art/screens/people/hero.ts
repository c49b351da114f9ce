// Puts a hero together, from the cloak to the hair on the brow.
import { fist } from '../../models/shared/hands.ts';
import type { Colour } from '../../tools/colour.ts';
import { draw_within, type Layer, merge_layers, new_painting, paint_layer } from '../../tools/painting.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import { reduce } from '../../tools/reduce.ts';
import { type Matrix, place } from '../../tools/shapes.ts';
import { type Person, paint_hair_behind, paint_head } from './head.ts';
import { type ArmWear, arm, neck } from './wardrobe.ts';

type Paint = (layer: Layer) => void;

export interface Hero {
  person: Person;
  arms: ArmWear;
  gloves: { colour: Colour; material?: PieceStyle['material'] };
  behind?: Paint;
  legs: Paint;
  /** Trunk, belt and skirts. */
  body: Paint;
  /** Shoulder pieces, in front of the arms. */
  shoulders?: { far?: Paint; near?: Paint };
  weapon: Paint;
  /** Collars and mantles, below the head and over everything else. */
  collar?: Paint;
  /** A dwarf is lower and broader, his head larger. */
  build?: { width: number; height: number; head: number };
}

/** Room for the longest horns and the widest cloak, in units. */
const ROOM = [-54, -208, 58, 5] as const;
export const HERO_WIDTH = 460;
export const HERO_HEIGHT = Math.round((HERO_WIDTH * (ROOM[3] - ROOM[1])) / (ROOM[2] - ROOM[0]));

const HEAD = 0.36;

export function paint_hero(hero: Hero) {
  const { person, arms, build = { width: 1, height: 1, head: 1 } } = hero;
  const { sex } = person;
  const painting = new_painting(...ROOM, 6, 0.75);
  const body: Matrix = [build.width, 0, 0, build.height, 0, 0];
  const head_size = HEAD * build.head * (sex === 'woman' ? 0.95 : 1);
  const chin = sex === 'woman' ? 15.4 : 17;
  const at_head = place(0, -150 * build.height - chin * build.head, 0.02, head_size);
  const layer = (name: string, paint: Paint, style: Parameters<typeof paint_layer>[2] = {}) =>
    paint_layer(painting, name, { transform: body, ...style }, paint);

  if (hero.behind) layer('behind', hero.behind, { shadow: 0 });
  layer('hair behind', (on) => paint_hair_behind(on, person), { transform: at_head, shadow: 0.3 });
  layer(
    'far arm',
    (on) => {
      arm(on, 'far', sex, arms);
      hero.shoulders?.far?.(on);
    },
    { dimmed: 0.16 },
  );
  layer('legs', hero.legs);
  layer('body', (on) => {
    neck(on, person.skin);
    hero.body(on);
  });
  layer('near arm', (on) => {
    const [x, y] = arm(on, 'near', sex, arms);
    draw_within(on, place(x, y, 1.2, 0.8), () => fist(on, hero.gloves));
    hero.shoulders?.near?.(on);
  });
  layer(
    'weapon',
    (on) => {
      draw_within(on, place(40, -98, 0.02), () => hero.weapon(on));
      draw_within(on, place(40, -98, 0, 0.86), () => fist(on, hero.gloves));
    },
    { shadow: 0.25 },
  );
  if (hero.collar) layer('collar', hero.collar);
  layer('head', (on) => paint_head(on, person), { transform: at_head, shadow: 0.5 });
  return reduce(merge_layers(painting), HERO_WIDTH, HERO_HEIGHT);
}
