/*
 * Paints the fairy's arms and legs, with their cuffs, hands, vines and shoes, from one table of
 * joints. Pairs of width profiles become outlines between two joints, and each half of a limb is
 * also given the outline of the other half, which is why the limb functions take three joints even
 * when they paint between two. The lower half fades out at its beginning, so the upper half has to
 * be painted first. Hands, shoes and ornaments are drawn in a frame of their own, set at a joint
 * and turned along the limb.
 */
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, read_points, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { LEAVES, leaf } from '../shared/leaf.ts';
import { GOLD } from './flower.ts';
import { skin } from './head.ts';

// The fairy swoops: hands and chest come first, hair and legs follow.
export const JOINTS = {
  near_shoulder: [12, -127],
  near_elbow: [24, -105.5],
  near_wrist: [40, -105],
  far_shoulder: [32, -130],
  far_elbow: [52, -124],
  far_wrist: [63.5, -132],
  near_hip: [8, -86],
  near_knee: [9, -47],
  near_ankle: [-15, -23],
  far_hip: [19, -87],
  far_knee: [28, -50],
  far_ankle: [17, -18],
} satisfies Record<string, Point>;

/**
 * Widths of a limb on each side of the line between its joints, as text: share of the length, distance from the line.
 */
type Sides = readonly [front: string, back: string];

/** A limb whose two sides differ. When it hangs down, `front` is on the right. */
function limb([x, y]: Point, [to_x, to_y]: Point, [front, back]: Sides): Point[] {
  const side = (widths: string, sign: 1 | -1) =>
    read_points<Point>(widths).map(([along, width]): Point => {
      // Dividing by the length turns the step across the limb into plain units. For a limb from
      // (0, 0) to (0, 40), a width of 4 at share 0.5 on the front gives (4, 20). The two joints
      // must differ, or this divides by zero.
      const across = (width * sign) / Math.hypot(to_x - x, to_y - y);
      return [x + (to_x - x) * along + (to_y - y) * across, y + (to_y - y) * along - (to_x - x) * across];
    });
  // The back is reversed so that the outline goes down one side and up the other. The two sides
  // may have different shares and counts of points.
  return outline([...side(front, 1), ...side(back, -1).reverse()]);
}

// The lower half of a limb lies over the upper half and fades in at its beginning, so that no joint shows.
const UPPER_ARM: Sides = [
  '-0.1,3 0.05,4.8 0.35,4.4 0.75,3.4 1,3.5 1.08,3 1.14,1.4',
  '-0.1,3 0.05,4.6 0.35,4.3 0.75,3.4 1,3.5 1.08,3 1.14,1.4',
];
/**
 * Shares below 0 and above 1 reach past the joints, so that neighbours overlap. On the near
 * forearm, 16 units long, 0.3,3.9 is a point 4.8 from the elbow and 3.9 off the line.
 */
const FOREARM: Sides = [
  '-0.14,1.6 0,2.9 0.14,3.6 0.3,3.9 0.7,2.9 1.1,2.3',
  '-0.14,1.6 0,2.9 0.14,3.5 0.3,3.7 0.7,2.8 1.1,2.3',
];
const THIGH: Sides = [
  '-0.05,5 0.06,8.3 0.35,8.2 0.7,6.2 0.95,5.5 1.04,5.1 1.1,2.8',
  '-0.05,5 0.06,8.3 0.35,7.8 0.7,5.6 0.95,4.6 1.05,4 1.1,2',
];
/**
 * The back swells to 5.9 at about a third of the way while the front stays near 4, which makes the
 * calf.
 */
const SHIN: Sides = [
  '-0.1,2 0,4.2 0.1,4.9 0.2,4.2 0.45,4 0.75,2.9 0.97,2.4',
  '-0.1,2.4 0,4 0.18,5.3 0.36,5.9 0.7,3.2 0.97,2.4',
];

/**
 * `lower` must be the profile with which the other half is really painted, and `end` is needed
 * only to build that outline.
 */
function upper(
  layer: Layer,
  root: Point,
  joint: Point,
  end: Point,
  sides: Sides,
  lower: Sides,
  roundness: number,
) {
  paint_piece(layer, limb(root, joint, sides), skin({ roundness, runs_into: [limb(joint, end, lower)] }));
}

function lower(
  layer: Layer,
  root: Point,
  joint: Point,
  end: Point,
  sides: Sides,
  upper_sides: Sides,
  roundness: number,
) {
  // `at` measures in units from the joint along the lower half, and negative values lie back in
  // the upper half. At the near elbow the fade runs from about x = 26.4 to x = 22.4. The forearm's
  // outline starts about 2.2 units behind the elbow, further back than the 1.6 where the fade
  // ends, so its blunt edge stays unseen.
  const length = Math.hypot(end[0] - joint[0], end[1] - joint[1]);
  const at = (units: number): Point => [
    joint[0] + ((end[0] - joint[0]) / length) * units,
    joint[1] + ((end[1] - joint[1]) / length) * units,
  ];
  paint_piece(
    layer,
    limb(joint, end, sides),
    skin({
      roundness,
      shadow: 0,
      runs_into: [limb(root, joint, upper_sides)],
      fade: { from: at(2.4), to: at(-1.6) },
    }),
  );
}

// ---- Arms ----
export const upper_arm = (layer: Layer, shoulder: Point, elbow: Point, wrist: Point) =>
  upper(layer, shoulder, elbow, wrist, UPPER_ARM, FOREARM, 4.4);
export const forearm = (layer: Layer, shoulder: Point, elbow: Point, wrist: Point) =>
  lower(layer, shoulder, elbow, wrist, FOREARM, UPPER_ARM, 4.2);

/** A golden cuff. Its upper rim ends in a leaf that lies on the forearm. */
export function bracelet(layer: Layer, [x, y]: Point, [to_x, to_y]: Point) {
  // In this frame the elbow is the origin and x runs to the wrist. Places given as shares of
  // `length` fit both arms, about 16 units near and 14 far.
  const length = Math.hypot(to_x - x, to_y - y);
  draw_within(layer, place(x, y, Math.atan2(to_y - y, to_x - x)), () => {
    // Painted before the cuff, which covers its root. The tip keeps a fixed distance of 19 from
    // the wrist, so on the near arm it ends 3 units behind the elbow.
    leaf(layer, [length * 0.62, 0], [length - 19, 0.6], 6, GOLD, {
      bend: 0.04,
      material: 'metal',
      tip: '#ffe9a0',
      shadow: 0.4,
      lip: undefined,
    });
    const cuff = outline([
      [length * 0.5, -4.6, 1],
      [length * 0.75, -4.8],
      [length * 1.02, -4, 1],
      [length * 1.05, 0],
      [length * 1.02, 4, 1],
      [length * 0.75, 4.8],
      [length * 0.5, 4.6, 1],
      [length * 0.36, 0, 1],
    ]);
    paint_piece(layer, cuff, {
      material: 'metal',
      colour: GOLD,
      roundness: 4.6,
      outline: 0.9,
      relief_height: 1.6,
      // The grooves reach to 6 on both sides, beyond the cuff's widest 4.8, so they cross it from
      // edge to edge.
      relief: (pen) => {
        stroke(
          pen,
          [
            [length * 0.56, -6],
            [length * 0.46, 0],
            [length * 0.56, 6],
          ],
          1.4,
          SUNK,
          0.9,
          [1, 1],
        );
        stroke(
          pen,
          [
            [length * 0.94, -6],
            [length * 0.97, 0],
            [length * 0.94, 6],
          ],
          1.4,
          SUNK,
          0.9,
          [1, 1],
        );
      },
    });
    paint_piece(layer, ellipse(length * 0.76, 0.2, 2.5, 2.8), {
      material: 'metal',
      colour: '#2fc49a',
      roundness: 2.4,
      outline: 0.7,
    });
  });
}

/** A slender hand, palm up. x runs from the wrist to the fingertips, and the thumb is on the upper side. */
export function hand(layer: Layer, [x, y]: Point, turn: number, size = 1) {
  const bright = (wishes: Partial<PieceStyle>) =>
    skin({ exposure: 0.3, bulge: 0.7, shadow: 0.25, shadow_blur: 0.4, ...wishes });
  // The first finger lies under the palm, and the other two and the thumb over it. The palm fades
  // out towards the wrist, so it joins the forearm without an edge.
  draw_within(layer, place(x, y, turn, size), () => {
    const finger = (spine: string) =>
      paint_piece(layer, tube(spine, 7), bright({ roundness: 1.3, outline: 0.55 }));
    finger('5,1.2,2.4 9,2,2.3 11.6,0.4,1.5');
    paint_piece(layer, outline('-2,-2 2,-2.6 6,-2.6 7.4,-0.2 5.6,2.3 1.6,2.5 -2,2'), {
      ...bright({ roundness: 2.6, outline: 0.7 }),
      fade: { from: [0.6, 0], to: [-1.6, 0] },
    });
    finger('5.4,0,2.5 9.8,0.3,2.3 12.9,-1.4,1.4');
    finger('5,-1.5,2.4 9,-1.9,2.2 12.2,-3.6,1.3');
    finger('1,-1.4,2.4 3.8,-3,2.2 6.4,-3.5,1.5');
  });
}

// ---- Legs ----
export const thigh = (layer: Layer, hip: Point, knee: Point, ankle: Point) =>
  upper(layer, hip, knee, ankle, THIGH, SHIN, 8);

/** The shin with its crossed vine, and leaves at the ankle that cover the top of the shoe. */
export function shin(layer: Layer, hip: Point, knee: Point, ankle: Point) {
  lower(layer, hip, knee, ankle, SHIN, THIGH, 6);
  // `source-atop` paints only where the layer already has colour, so the light and shade of the
  // knee cannot spill past the leg. This has to follow the shin itself.
  draw_on(
    layer,
    (pen) => {
      spot(pen, knee[0] + 1.4, knee[1] + 1, 4.4, 5, '#fff0d8', 0.35);
      spot(pen, knee[0] + 0.6, knee[1] + 7, 4, 2.4, '#a8443c', 0.35, -0.3);
    },
    'source-atop',
  );
  const length = Math.hypot(ankle[0] - knee[0], ankle[1] - knee[1]);
  draw_within(layer, place(...knee, Math.atan2(ankle[1] - knee[1], ankle[0] - knee[0])), () => {
    // Each band crosses from the negative side at `from` to the positive side at `to`. The first
    // two meet at 0.5 and the last two at 0.64, so they read as one winding vine, and `half`
    // shrinks as the leg grows thinner.
    for (const [from, to, half] of [
      [0.36, 0.5, 5],
      [0.64, 0.5, 4.4],
      [0.64, 0.82, 3.4],
    ] as const)
      paint_piece(
        layer,
        tube(
          [
            [length * from, -half, 1],
            [length * ((from + to) / 2 + 0.02), 0, 1.7],
            [length * to, half * 0.95, 1],
          ],
          6,
        ),
        {
          material: 'leather',
          colour: LEAVES.middle,
          roundness: 1,
          outline: 0.6,
          shadow: 0.4,
        },
      );
    // The leaves end 3 units past the ankle, over the shoe, with the young middle leaf on top.
    for (const [side, colour] of [
      [3, LEAVES.middle],
      [-3, LEAVES.middle],
      [0, LEAVES.young],
    ] as const)
      leaf(layer, [length * 0.8, side * 0.5], [length + 3, side * 1.5], 5.4, colour, { shadow: 0.3 });
    // The golden ring hides the roots of the leaves, which start at 0.8 of the length, so it must
    // come after them.
    paint_piece(
      layer,
      tube(
        [
          [length * 0.81, -3.4, 2.4],
          [length * 0.83, 0, 2.8],
          [length * 0.81, 3.4, 2.4],
        ],
        6,
      ),
      {
        material: 'metal',
        colour: GOLD,
        roundness: 1.5,
        outline: 0.7,
      },
    );
  });
}

/** A pointed shoe with a curled tip; x runs from the ankle to the toes. */
export function shoe(layer: Layer, [x, y]: Point, turn: number, size = 1) {
  draw_within(layer, place(x, y, turn, size), () =>
    paint_piece(
      layer,
      outline(
        '-3.6,-3.2 0,-3.8 6,-2.2 10,-0.6 13,-1 15.4,-3.8 14.8,-7,1 18,-3.4 16.4,1.6 11.6,4 6,4 1,4.4 -3,3.4 -4.4,0.4',
      ),
      {
        material: 'leather',
        colour: LEAVES.deep,
        roundness: 3.6,
        outline: 1,
        relief_height: 2,
        lip: { width: 0.8, opacity: 0.5, colour: '#d8ff8a' },
        relief: (pen) => stroke(pen, '-2,1 6,1.4 14,1', 1.4, SUNK, 0.8),
        paint: (pen) => {
          spot(pen, 15, -1, 7, 5, LEAVES.young, 0.9);
          spot(pen, 2, -2, 8, 4, LEAVES.middle, 0.8);
        },
      },
    ),
  );
}

/** Two leaves that lie over her near shoulder. */
export function shoulder_leaves(layer: Layer) {
  // These points are in the units of the figure and are not taken from `JOINTS`, so if the near
  // shoulder moves, they have to be moved by hand.
  leaf(layer, [14, -131], [11.6, -116], 6.4, LEAVES.middle, { bend: 0.1 });
  leaf(layer, [13, -131.6], [18, -114.6], 7.4, LEAVES.young, { bend: -0.06 });
}
