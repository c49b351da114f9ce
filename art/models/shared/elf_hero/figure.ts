// Makes the figure of an elven archer. Parts, pictures and motions are the same for man and woman; the drawings differ.
import type { Pose } from '../../../rigs/rig.ts';
import type { Figure } from '../../../tools/figure.ts';
import type { ModelFacts } from '../../../tools/model_facts.ts';
import { draw_on, draw_within, type Layer } from '../../../tools/painting.ts';
import { type Point, place } from '../../../tools/shapes.ts';
import { lean_of } from '../limbs.ts';
import { type FigureBody, fading } from '../whole_figure.ts';
import { arrow, dagger } from './gear.ts';
import { arrow_light, elf_light } from './light.ts';
import { elf_motions } from './motions.ts';
import type { ElfRig } from './rig.ts';

type Draw = (layer: Layer) => void;
/**
 * Pictures that each archer must supply; the record in `ElfHero` makes the compiler refuse a
 * figure that lacks one. The dagger and both single arrows aren't listed, because they are painted
 * here alike for all.
 */
type Drawn =
  | 'cloak'
  | 'larm1'
  | 'larm2'
  | 'larm3'
  | 'arrows'
  | 'duga1'
  | 'duga2'
  | 'struna1'
  | 'struna2'
  | 'lleg1'
  | 'lleg2'
  | 'lleg3'
  | 'tors'
  | 'head'
  | 'rleg1'
  | 'rleg2'
  | 'rleg3'
  | 'belt'
  | 'nozh'
  | 'rarm1'
  | 'plecho'
  | 'rarm2'
  | 'rarm3';

/**
 * What one archer brings along. The joints in `elf` place the arrows, the dagger and the light, so
 * the drawings have to be made for the same joints.
 */
export interface ElfHero {
  name: string;
  facts: ModelFacts;
  elf: ElfRig;
  room: Figure['room'];
  draw: Record<Drawn, Draw>;
  feather: string;
  /**
   * Only the framing: the faction and the list of parts to leave out are added below.
   */
  portrait: { centre: Point; height: number };
  /** What differs in the last pose of the death, and the room that this pose needs. */
  fallen?: Pose;
  /**
   * Without it, the last pose gets a default room that is wide enough for a body lying down, so a
   * figure that falls further has to give its own.
   */
  last_room?: Figure['room'];
  /** Origin of the far forearm, if it isn't the elbow. */
  forearm_at?: Point;
}

/**
 * Spread into the three parts of the far leg, which set their own shadows beside it. The far arm
 * has weaker values of its own, from 0.08 to 0.12.
 */
const FAR = { dimmed: 0.26, dimmed_with: '#1c2840' };
const NEAR = { shadow: 0.35 };

/** Paints the flying arrow with a wake of light; the origin of the part is in the middle of the arrow. */
const flying_arrow =
  ([x, y]: Point, feather: string): Draw =>
  (layer) => {
    // The light comes first, so that the arrow lies on top of it. Its centre is 10 behind the
    // middle of the arrow, which puts the glint at x - 10 + 50 * 0.72 = x + 26, on the arrowhead.
    draw_on(layer, (pen) => {
      pen.translate(x - 10, y);
      arrow_light(pen, 50, 17);
    });
    // An arrow starts at its nock, and its head ends 16 beyond the length of 62. Starting 38 back,
    // it reaches from x - 38 to x + 40, and so x is its middle.
    draw_within(layer, place(x - 38, y), () => arrow(layer, 62, feather));
  };

export function elf_hero({
  name,
  facts,
  elf,
  room,
  draw,
  feather,
  portrait,
  fallen,
  last_room,
  forearm_at,
}: ElfHero): Figure {
  const { near_arm, far_arm, lean } = elf;
  // Used both as the origin of the part and as the place where the arrow is drawn. The two have to
  // agree, or the arrow would sit beside its own origin.
  const flies_at: Point = [near_arm.shoulder[0] + 92, near_arm.shoulder[1] - 8];
  // Shared by the part `magia` and the pictures from `elf_light`, so that the flame stays at the
  // hand when this point moves.
  const light_at: Point = [near_arm.hand[0] + 2, near_arm.hand[1] - 14];
  const body: FigureBody = {
    name,
    facts,
    rig: elf.rig,
    room,
    parts: {
      body: { at: elf.waist },
      cloak: { joint: 'cloak', shadow: 0, draw: draw.cloak },
      larm2: {
        joint: 'far_forearm',
        at: forearm_at,
        turn: lean_of(far_arm.elbow, far_arm.hand),
        dimmed: 0.1,
        shadow: 0.35,
        draw: draw.larm2,
      },
      larm1: { joint: 'far_upper_arm', dimmed: 0.12, shadow: 0.15, draw: draw.larm1 },
      larm3: { joint: 'far_hand', dimmed: 0.08, shadow: 0, draw: draw.larm3 },
      bow: { joint: 'bow', turn: lean },
      duga2: { joint: 'lower_bow', shadow: 0.15, draw: draw.duga2 },
      duga1: {
        joint: 'upper_bow',
        shadow: 0,
        // The arrows waiting in the hand have no picture of their own, so they are painted here.
        draw: (layer) => {
          // The limb is painted after the arrows and covers them where they cross. As they belong
          // to this picture, they also move with the upper limb and not with the hand.
          draw.arrows(layer);
          draw.duga1(layer);
        },
      },
      struna1: { joint: 'upper_string', shadow: 0, draw: draw.struna1 },
      struna2: { joint: 'lower_string', shadow: 0, draw: draw.struna2 },
      arrows: { joint: 'far_hand', at: far_arm.hand },
      lleg1: { joint: 'far_thigh', ...FAR, shadow: 0.35, draw: draw.lleg1 },
      lleg3: { joint: 'far_foot', ...FAR, shadow: 0.35, draw: draw.lleg3 },
      lleg2: { joint: 'far_shin', ...FAR, shadow: 0.2, draw: draw.lleg2 },
      tors: { joint: 'chest', ...NEAR, draw: draw.tors },
      head: { joint: 'head', shadow: 0.4, draw: draw.head },
      rleg1: { joint: 'near_thigh', ...NEAR, draw: draw.rleg1 },
      rleg3: { joint: 'near_foot', ...NEAR, draw: draw.rleg3 },
      rleg2: { joint: 'near_shin', shadow: 0.2, draw: draw.rleg2 },
      belt: { joint: 'hips', ...NEAR, draw: draw.belt },
      nozh: { joint: 'hips', shadow: 0.3, draw: draw.nozh },
      dagger: {
        joint: 'dagger',
        turn: 97.8,
        // The dagger hangs point down.
        draw: (layer) => draw_within(layer, place(...elf.dagger, 3.278, 0.8), () => dagger(layer)),
      },
      rarm1: { joint: 'near_upper_arm', ...NEAR, draw: draw.rarm1 },
      plecho: { joint: 'chest', ...NEAR, draw: draw.plecho },
      'body/arrow': {
        joint: 'held_arrow',
        // The nock lies in the near hand and the arrow points straight along x. It has the length
        // and feathers of the flying arrow, but no light.
        draw: (layer) => draw_within(layer, place(...near_arm.hand), () => arrow(layer, 62, feather)),
      },
      rarm3: { joint: 'near_hand', shadow: 0.15, draw: draw.rarm3 },
      rarm2: { joint: 'near_forearm', shadow: 0.2, draw: draw.rarm2 },
      magia: { joint: 'near_hand', at: light_at, upright: true },
      'all/arrow': { at: flies_at, draw: flying_arrow(flies_at, feather) },
    },
    portrait: {
      ...portrait,
      faction: 'elf',
      without: ['rarm2', 'rarm3', 'duga1', 'duga2', 'struna1', 'struna2', 'larm3', 'larm2'],
    },
  };
  // The motions come before the pictures, because they also yield the last pose of the death,
  // which `fading` needs along with the finished body.
  const { motions, last_pose } = elf_motions(elf, facts, fallen);
  const last = { pose: last_pose, room: last_room ?? ([-130, -230, 176, 6] as const) };
  return {
    ...body,
    extra_pictures: { ...elf_light(light_at), ...fading(body, 46, 60, last, 0, 34) },
    motions,
  };
}
