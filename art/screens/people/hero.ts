// Puts a hero together, from the cloak to the hair on the brow.
import type { Canvas } from '@napi-rs/canvas';
import { fist } from '../../models/shared/hands.ts';
import type { Colour } from '../../tools/colour.ts';
import {
  draw_within,
  type Layer,
  merge_layers,
  new_painting,
  type Painting,
  paint_layer,
} from '../../tools/painting.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import { reduce } from '../../tools/reduce.ts';
import { type Matrix, place } from '../../tools/shapes.ts';
import { type ArmWear, arm } from './arms_and_shoulders.ts';
import { type Person, paint_hair_behind, paint_head } from './head.ts';
import { neck } from './wardrobe.ts';

type Paint = (layer: Layer) => void;

export interface Hero {
  person: Person;
  arms: ArmWear;
  gloves: { colour: Colour; material?: PieceStyle['material'] };
  behind?: Paint;
  /** A portrait needs none. */
  legs?: Paint;
  /** Trunk, belt and skirts. */
  body: Paint;
  /** Shoulder pieces, in front of the arms. */
  shoulders?: { far?: Paint; near?: Paint };
  weapon?: Paint;
  /** Collars and mantles, below the head and over everything else. */
  collar?: Paint;
  /** A dwarf is lower and broader, his head larger. */
  build?: { width: number; height: number; head: number };
}

const HERO_WIDTH = 460;
/** Head units in units of the body. */
const HEAD = 0.36;

/** Room for the longest horns and the widest cloak, in units. */
const HERO_ROOM = [-54, -208, 58, 5] as const;

function paint_person(painting: Painting, hero: Hero) {
  const { person, arms, build = { width: 1, height: 1, head: 1 } } = hero;
  const { sex } = person;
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
  if (hero.legs) layer('legs', hero.legs);
  layer('body', (on) => {
    neck(on, person.skin);
    hero.body(on);
  });
  layer('near arm', (on) => {
    const [x, y] = arm(on, 'near', sex, arms);
    draw_within(on, place(x, y, 1.2, 0.8), () => fist(on, hero.gloves));
    hero.shoulders?.near?.(on);
  });
  const { weapon } = hero;
  if (weapon) {
    layer(
      'weapon',
      (on) => {
        draw_within(on, place(40, -98, 0.02), () => weapon(on));
        draw_within(on, place(40, -98, 0, 0.86), () => fist(on, hero.gloves));
      },
      { shadow: 0.25 },
    );
  }
  if (hero.collar) layer('collar', hero.collar);
  layer('head', (on) => paint_head(on, person), { transform: at_head, shadow: 0.5 });
}

export function paint_hero(hero: Hero): Canvas {
  const painting = new_painting(...HERO_ROOM, 6, 0.75);
  paint_person(painting, hero);
  const [left, top, right, bottom] = HERO_ROOM;
  return reduce(
    merge_layers(painting),
    HERO_WIDTH,
    Math.round((HERO_WIDTH * (bottom - top)) / (right - left)),
  );
}

/** Head and shoulders, in the shape of a portrait: twice as large as it is shown. */
export function paint_bust(hero: Hero): Canvas {
  const { height = 1, head = 1 } = hero.build ?? {};
  const middle = -150 * height - 15 * head;
  const half = 34 * head;
  const painting = new_painting(
    8 - half * 1.2,
    middle - half,
    8 + half * 1.2,
    middle + half,
    180 / half,
    0.6,
  );
  paint_person(painting, hero);
  return merge_layers(painting);
}
