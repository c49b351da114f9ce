// Puts a hero together, from the cloak to the hair on the brow.
import type { Canvas } from '@napi-rs/canvas';
import {
  draw_within,
  type Layer,
  type LayerStyle,
  merge_layers,
  new_painting,
  type Painting,
  paint_layer,
} from '../../tools/painting.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import { reduce } from '../../tools/reduce.ts';
import { combine, type Matrix, move_point, outline, type Point, place } from '../../tools/shapes.ts';
import { BONES, BUILDS, type Build, type BuildName } from './body/build.ts';
import { paint_limb } from './body/limb.ts';
import { bone_space, STANCES, type Stance, type StanceName } from './body/stance.ts';
import { type Glove, paint_hand } from './hands.ts';
import { type Person, paint_hair_behind, paint_head } from './head.ts';
import { paint_neck } from './wardrobe/trunk.ts';

export type Side = 'near' | 'far';
/** Paints a garment in the space of the part of the body that wears it. */
export type Wear = (layer: Layer, body: Build, side: Side) => void;

export interface Hero {
  person: Person;
  build: BuildName;
  stance: StanceName;
  /** Cloaks and wings, in the space of the chest. */
  behind?: Wear;
  /** Skin or trousers, and what is worn over them in the spaces of the bones. */
  leg: PieceStyle;
  thigh?: Wear;
  shin?: Wear;
  /** Stands upright, its ankle at the origin. */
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
  /** What the hands hold: it stands upright, the middle of the hand at the origin. */
  near_hand?: (layer: Layer) => void;
  far_hand?: (layer: Layer) => void;
  /** A dwarf's body is drawn lower and broader. */
  stature?: { width: number; height: number; head: number };
}

/** Room for the longest horns and the widest cloak, in units. */
const HERO_ROOM = [-50, -204, 50, 9] as const;
const HERO_WIDTH = 460;

/** The outer side of a limb lies at the left of its space. */
const bone = (side: Side, from: Point, to: Point, length: number): Matrix =>
  side === 'near' ? bone_space(from, to, length) : combine(bone_space(from, to, length), [-1, 0, 0, 1, 0, 0]);

function paint_person(painting: Painting, hero: Hero, mirror: 1 | -1) {
  const { person, glove, stature = { width: 1, height: 1, head: 1 } } = hero;
  const build: Build = BUILDS[hero.build];
  const stance: Stance = STANCES[hero.stance];
  const whole: Matrix = [mirror * stature.width, 0, 0, stature.height, 0, 0];
  const chest = place(...stance.waist, stance.chest);
  const hips = place(...stance.waist, stance.hips);
  /** Cloth hangs straight down, whatever the hips do. */
  const hanging = place(...stance.waist, stance.hips * 0.3);
  const add = (name: string, paint: (layer: Layer) => void, style: LayerStyle = {}) =>
    paint_layer(painting, name, { transform: whole, ...style }, paint);

  const leg = (side: Side) => (layer: Layer) => {
    const [knee, ankle] = stance[`${side}_leg`];
    const hip = move_point(hips, build.legs[side === 'near' ? 0 : 1]);
    const thigh = { space: bone(side, hip, knee, BONES.thigh), shape: outline(build.thigh) };
    const shin = { space: bone(side, knee, ankle, BONES.shin), shape: outline(build.shin) };
    draw_within(layer, place(...ankle), () => hero.foot(layer, build, side));
    paint_limb(layer, thigh, shin, 6.4, hero.leg);
    draw_within(layer, thigh.space, () => hero.thigh?.(layer, build, side));
    draw_within(layer, shin.space, () => hero.shin?.(layer, build, side));
  };
  const arm = (side: Side) => (layer: Layer) => {
    const [elbow, hand] = stance[`${side}_arm`];
    const shoulder = move_point(chest, build.shoulders[side === 'near' ? 0 : 1]);
    const upper = { space: bone(side, shoulder, elbow, BONES.upper_arm), shape: outline(build.upper_arm) };
    const lower = { space: bone(side, elbow, hand, BONES.fore_arm), shape: outline(build.fore_arm) };
    paint_limb(layer, upper, lower, build.sex === 'man' ? 5.2 : 4, hero.arm);
    draw_within(layer, lower.space, () => hero.fore_arm?.(layer, build, side));
    draw_within(layer, upper.space, () => hero.shoulder?.(layer, build, side));
  };
  const hand = (side: Side) => (layer: Layer) => {
    const [elbow, at] = stance[`${side}_arm`];
    const { pose, turn } = stance[`${side}_hand`];
    const arm_turn = Math.atan2(at[1] - elbow[1], at[0] - elbow[0]) - Math.PI / 2;
    draw_within(layer, place(...at), () =>
      paint_hand(layer, pose, glove, { arm_turn, turn, size: build.hand }),
    );
  };
  const held = (side: Side) => (layer: Layer) => {
    const thing = hero[`${side}_hand`];
    const [, at] = stance[`${side}_arm`];
    if (thing) draw_within(layer, place(...at, stance[`${side}_hand`].turn), () => thing(layer));
  };
  const far_arm = () => add('far arm', arm('far'), { dimmed: 0.1 });

  const neck = move_point(chest, build.neck);
  const head_size = build.head * stature.head;
  const at_head: Matrix = combine(
    [mirror, 0, 0, 1, 0, 0],
    place(
      (neck[0] + 0.5) * stature.width,
      (neck[1] - 3.6) * stature.height - 49 * head_size,
      stance.head,
      head_size,
    ),
  );

  if (hero.behind)
    add('behind', (on) => draw_within(on, chest, () => hero.behind?.(on, build, 'near')), { shadow: 0 });
  add('hair behind', (on) => paint_hair_behind(on, person), { transform: at_head, shadow: 0.3 });
  if (!stance.far_arm_before) far_arm();
  add('far leg', leg('far'), { dimmed: 0.18 });
  add('near leg', leg('near'));
  add('hips', (on) => draw_within(on, hanging, () => hero.hips(on, build, 'near')));
  add('chest', (on) =>
    draw_within(on, chest, () => {
      paint_neck(on, build, person.skin);
      hero.chest(on, build, 'near');
    }),
  );
  if (stance.far_arm_before) far_arm();
  if (stance.on_shoulder) add('held', held('near'), { shadow: 0.3 });
  add('near arm', arm('near'));
  if (hero.collar) add('collar', (on) => draw_within(on, chest, () => hero.collar?.(on, build, 'near')));
  const hands = () => {
    add(
      'far hand',
      (on) => {
        held('far')(on);
        hand('far')(on);
      },
      { shadow: 0.25 },
    );
    add(
      'near hand',
      (on) => {
        if (!stance.on_shoulder) held('near')(on);
        hand('near')(on);
      },
      { shadow: 0.3 },
    );
  };
  const head = () => add('head', (on) => paint_head(on, person), { transform: at_head, shadow: 0.5 });
  if (stance.hands_before_head) head();
  hands();
  if (!stance.hands_before_head) head();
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

/** Head and shoulders, in the shape of a portrait: twice as large as it is shown. */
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
