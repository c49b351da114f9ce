// The imp's wings: thin skin between long fingers.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { CLAW, flesh, SKIN } from './skin.ts';

/**
 * Builds a whole wing out of seven points, so that the near and the far wing differ in nothing but
 * their numbers. First the scalloped edge is worked out, then the sheet of skin is painted with
 * its folds and glow, and the fingers, the arm and the claw at the wrist go on top. Nearly every
 * inner point is found by going part of the way from one joint to another. A look may replace the
 * colours and the material; whatever it leaves out keeps the imp's own.
 */
const WING = '#a83262';

interface Wing {
  /** The root, the wrist, the tips of the fingers from the top down, and the point where the skin meets the back. */
  joints: readonly Point[];
}

export const NEAR_WING: Wing = {
  joints: [
    [-8, -62],
    [-30, -88],
    [-86, -100],
    [-80, -76],
    [-62, -58],
    [-38, -48],
    [-10, -50],
  ],
};

export const FAR_WING: Wing = {
  joints: [
    [20, -72],
    [50, -112],
    [78, -146],
    [88, -128],
    [84, -110],
    [68, -98],
    [28, -66],
  ],
};

/** Colours of the skin and the fingers, and what the skin is made of. */
export interface WingLook {
  sheet?: string;
  shining?: string;
  fingers?: string;
  material?: 'leather' | 'metal';
}

export function wing(layer: Layer, { joints }: Wing, look: WingLook = {}) {
  const { sheet = WING, shining = '#ee6a48', fingers = SKIN, material = 'leather' } = look;
  // The order of the joints matters here. What follows the wrist is the finger tips and, last, the
  // point at the back; tips leaves that one out, so every tip has a next point in rest.
  const [root, wrist, ...rest] = joints;
  const tips = rest.slice(0, -1);
  // The point a given share of the way from a to b: 0 gives a, and 1 gives b.
  const between = (a: Point, b: Point, share: number): Point => [
    a[0] + (b[0] - a[0]) * share,
    a[1] + (b[1] - a[1]) * share,
  ];
  const edge = rest.flatMap((tip, index): (readonly [number, number, number?])[] => {
    if (!index) return [[...tip, 1]];
    // The edge sags between two tips: their middle is drawn 0.26 of the way to the wrist. On the
    // near wing the first two tips have their middle at -83,-88; with the wrist at -30,-88 the
    // hollow comes to about -69,-88.
    const hollow = between(between(rest[index - 1], tip, 0.5), wrist, 0.26);
    return [hollow, [...tip, 1]];
  });
  paint_piece(layer, outline([[...root, 1], [...wrist, 1], ...edge]), {
    material,
    colour: sheet,
    roundness: 3,
    relief_height: 4,
    relief_blur: 0.7,
    outline: 1.1,
    gloss: 0.2,
    relief: (pen) => {
      tips.forEach((tip, index) => {
        const next = rest[index + 1];
        // Goes 0.3 of the way to the wrist, a little further than the 0.26 of the edge, so the
        // fold ends inside the skin. After the last finger, the next point is the one at the back.
        const fold_end = between(between(tip, next, 0.5), wrist, 0.3);
        stroke(pen, [wrist, between(wrist, fold_end, 0.5), fold_end], 5, SUNK, 0.8, [0, 0.6]);
        const ridge = between(between(tip, next, 0.72), wrist, 0.3);
        stroke(pen, [wrist, between(wrist, ridge, 0.5), ridge], 3, RAISED, 0.7, [0, 0.5]);
      });
    },
    paint: (pen) => {
      // Light shines through the thin edge.
      for (const tip of tips) spot(pen, ...between(tip, wrist, 0.24), 17, 15, shining, 0.6);
      spot(pen, ...between(root, wrist, 0.4), 20, 16, '#4a1438', 0.7);
    },
  });
  const bone = (points: readonly (readonly [number, number, number])[]) =>
    flesh(layer, tube(points), { colour: fingers, roundness: 1.8, outline: 0.8, shadow: 0.4 });
  // Goes from the lowest finger up, so the top one lies over the others. The copy is needed
  // because reverse() changes the list itself, and tips[0] below must still be the top finger.
  for (const tip of tips.slice().reverse()) {
    const [x, y] = between(wrist, tip, 0.5);
    const lift = tip === tips[0] ? -3 : -1.4;
    bone([
      [...wrist, 3.4],
      [x, y + lift, 2.6],
      [...tip, 0.8],
    ]);
  }
  // The middle of the arm, moved back from the wrist by 0.12 of the arm's width, so that the arm
  // bends. On the near wing x goes from -19 to about -16.4.
  const elbow = between(root, wrist, 0.5);
  bone([
    [...root, 6],
    [elbow[0] - (wrist[0] - root[0]) * 0.12, elbow[1] + 1, 5],
    [...wrist, 4],
  ]);
  // This is -1 for the near wing and 1 for the far one, so that the claw leans away from the root
  // on both sides.
  const way = Math.sign(wrist[0] - root[0]);
  horn(
    layer,
    `${wrist[0]},${wrist[1] + 1},4 ${wrist[0] + way},${wrist[1] - 5},3 ${wrist[0] + way * 5},${wrist[1] - 10},0.4`,
    { ...CLAW, outline: 0.8 },
  );
}
