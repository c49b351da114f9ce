// Puts a hero together, from the cloak at the back to the hair on the brow.
import type { Canvas } from '@napi-rs/canvas';
import { type Person, paint_hair_behind, paint_head } from '../../people/head.ts';
import {
  draw_on,
  draw_within,
  type Layer,
  type LayerStyle,
  merge_layers,
  new_painting,
  type Painting,
  paint_layer,
  SHADOW,
} from '../../tools/painting.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import { reduce } from '../../tools/reduce.ts';
import { combine, type Matrix, move_point, outline, place } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { BUILDS, type Build, type BuildName } from './body/build.ts';
import { paint_limb } from './body/limb.ts';
import { find_posture, type Posture, type Side } from './body/posture.ts';
import { STANCES, type Stance, type StanceName } from './body/stance.ts';
import { type Glove, paint_hand } from './hands.ts';
import { paint_neck } from './wardrobe/trunk.ts';
import type { Thing } from './weapons.ts';

/** Paints a garment in the space of the part of the body that wears it. */
export type Wear = (layer: Layer, body: Build, side: Side) => void;

export interface Hero {
  person: Person;
  build: BuildName;
  stance: StanceName;
  /** Cloaks and wings, in the space of the chest. */
  behind?: Wear;
  /** Skin or trousers; missing under a robe. `thigh` and `shin` are worn over them, in the spaces of the bones. */
  leg?: PieceStyle;
  thigh?: Wear;
  shin?: Wear;
  /** The foot or shoe, upright, with the ankle at the origin. */
  foot: Wear;
  /** Skirts and belts. */
  hips: Wear;
  chest: Wear;
  arm: PieceStyle;
  fore_arm?: Wear;
  glove: Glove;
  /** In the space of the upper arm. */
  shoulder?: Wear;
  /** Collars and mantles, over the arms and below the head, in the space of the chest. */
  collar?: Wear;
  /** What the hands hold. It stands upright, with the middle of the hand at the origin. */
  near_hand?: Thing;
  far_hand?: Thing;
  /** Factors for the size of body and head: a dwarf's body is drawn lower and broader. */
  stature?: { width: number; height: number; head: number };
}

/** Room for the longest horns and the widest cloak, in units. */
const HERO_ROOM = [-50, -204, 50, 9] as const;
const HERO_WIDTH = 460;

/** Paints the layers of a hero from the back to the front. With `mirror` -1 the hero looks to the left. */
function paint_person(painting: Painting, hero: Hero, mirror: 1 | -1) {
  const { person, stature = { width: 1, height: 1, head: 1 } } = hero;
  const build: Build = BUILDS[hero.build];
  const stance: Stance = STANCES[hero.stance];
  const posture = find_posture(build, stance);
  const body: Matrix = [mirror * stature.width, 0, 0, stature.height, 0, 0];
  const add = (name: string, paint: (layer: Layer) => void, style: LayerStyle = {}) =>
    paint_layer(painting, name, { transform: body, ...style }, paint);
  const wear = (name: string, garment: Wear | undefined, space: Matrix, style?: LayerStyle) => {
    if (garment) add(name, (layer) => draw_within(layer, space, () => garment(layer, build, 'near')), style);
  };

  const [neck_x, neck_y] = posture.neck;
  const head_size = build.head * stature.head;
  const head = {
    transform: combine(
      [mirror, 0, 0, 1, 0, 0],
      place(
        (neck_x + 0.5) * stature.width,
        (neck_y - 3.6) * stature.height - 49 * head_size,
        stance.head,
        head_size,
      ),
    ),
  };
  const far_arm = () => add('far arm', (layer) => paint_arm(layer, hero, posture, 'far'), { dimmed: 0.1 });
  const in_hand = (layer: Layer, side: Side) => paint_held(layer, hero, posture, side);

  add('ground', (layer) => draw_on(layer, (pen) => spot(pen, 3, 0, 36, 8, SHADOW, 0.6)), { shadow: 0 });
  wear('behind', hero.behind, posture.chest, { shadow: 0 });
  add('hair behind', (layer) => paint_hair_behind(layer, person), { ...head, shadow: 0.3 });
  if (!stance.far_arm_before) far_arm();
  add('far leg', (layer) => paint_leg(layer, hero, posture, 'far'), { dimmed: 0.18 });
  add('near leg', (layer) => paint_leg(layer, hero, posture, 'near'));
  wear('neck', (layer) => paint_neck(layer, build, person.skin), posture.chest);
  wear('chest', hero.chest, posture.chest);
  wear('hips', hero.hips, posture.skirt);
  if (stance.far_arm_before) far_arm();
  if (stance.on_shoulder) add('on shoulder', (layer) => in_hand(layer, 'near'), { shadow: 0.3 });
  add('near arm', (layer) => paint_arm(layer, hero, posture, 'near'));
  wear('collar', hero.collar, posture.chest);
  for (const side of ['far', 'near'] as const) {
    const paint = (layer: Layer) => {
      if (side === 'far' || !stance.on_shoulder) in_hand(layer, side);
      paint_hand(layer, hero.glove, build.hand, stance[`${side}_hand`], posture.arms[side]);
    };
    add(`${side} hand`, paint, { shadow: 0.3 });
  }
  add('head', (layer) => paint_head(layer, person), { ...head, shadow: 0.5 });
}

function paint_leg(layer: Layer, hero: Hero, { legs }: Posture, side: Side) {
  const build: Build = BUILDS[hero.build];
  const { upper, lower, end } = legs[side];
  draw_within(layer, place(...end), () => hero.foot(layer, build, side));
  if (!hero.leg) return;
  const thigh = { space: upper, shape: outline(build.thigh) };
  const shin = { space: lower, shape: outline(build.shin) };
  paint_limb(layer, thigh, shin, build.sex === 'man' ? 6.4 : 5.4, hero.leg);
  draw_within(layer, upper, () => hero.thigh?.(layer, build, side));
  draw_within(layer, lower, () => hero.shin?.(layer, build, side));
}

function paint_arm(layer: Layer, hero: Hero, { arms }: Posture, side: Side) {
  const build: Build = BUILDS[hero.build];
  const { upper, lower } = arms[side];
  const upper_arm = { space: upper, shape: outline(build.upper_arm) };
  const fore_arm = { space: lower, shape: outline(build.fore_arm) };
  paint_limb(layer, upper_arm, fore_arm, build.sex === 'man' ? 5.2 : 4, hero.arm);
  draw_within(layer, lower, () => hero.fore_arm?.(layer, build, side));
  draw_within(layer, upper, () => hero.shoulder?.(layer, build, side));
}

function paint_held(layer: Layer, hero: Hero, { arms }: Posture, side: Side) {
  const thing = hero[`${side}_hand`];
  if (!thing) return;
  const [x, y] = arms[side].end;
  const [other_x, other_y] = arms[side === 'near' ? 'far' : 'near'].end;
  const { turn } = STANCES[hero.stance][`${side}_hand`];
  const other_hand = move_point(place(0, 0, -turn), [other_x - x, other_y - y]);
  draw_within(layer, place(x, y, turn), () => thing(layer, other_hand));
}

export function paint_hero(hero: Hero): Canvas {
  const painting = new_painting(...HERO_ROOM, 7, 0.72);
  // Men look to the right, women to the left: side by side on the page they look at each other.
  paint_person(painting, hero, hero.person.sex === 'woman' ? -1 : 1);
  const [left, top, right, bottom] = HERO_ROOM;
  return reduce(
    merge_layers(painting),
    HERO_WIDTH,
    Math.round((HERO_WIDTH * (bottom - top)) / (right - left)),
  );
}

/** Paints head and shoulders in the shape of a portrait, twice as large as it is shown. */
export function paint_bust(hero: Hero): Canvas {
  const { height = 1, head = 1 } = hero.stature ?? {};
  const middle = -146 * height - 13 * head;
  const half = 29.5 * head;
  const painting = new_painting(
    7 - half * 1.2,
    middle - half,
    7 + half * 1.2,
    middle + half,
    180 / half,
    0.6,
  );
  paint_person(painting, { ...hero, stance: 'guard', near_hand: undefined, far_hand: undefined }, 1);
  return merge_layers(painting);
}
