// The archangel's legs, in steel and gold.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { GOLD, INNER, PLATE, STEEL } from './colours.ts';

/**
 * Drawn around its own origin, with the ground at y 0, the heel to the left and the toe to the
 * right. The two feet differ only in how they are placed.
 */
function sabaton(layer: Layer) {
  paint_piece(
    layer,
    outline('-8,-19 5,-19 8,-13 14,-10 21,-7 26.5,-3.6 26,-0.6,1 11,-0.8 4,-2 1,0,1 -8.4,0,1 -9.8,-7'),
    {
      ...PLATE,
      colour: STEEL,
      roundness: 6,
      relief_height: 2.4,
      relief: (pen) => {
        for (const line of ['2,-18 8,-9 8,0', '8,-14 14,-7 14,0', '14,-11 19,-6 19,0'])
          stroke(pen, line, 1.6, SUNK, 0.9, [1, 1]);
      },
    },
  );
  // The sole follows the plate, so that it covers its lower edge.
  paint_piece(
    layer,
    outline('-9.6,-1.6,1 1,-1.4 4.5,-3.4 11,-2 26.4,-2,1 26,1 10,1.2 4.2,0 1.4,2,1 -9.2,2,1'),
    { material: 'leather', colour: '#33211c', roundness: 2, outline: 0.8 },
  );
}

/**
 * `thick` scales the width of the leg but not the folds, which keep their size.
 */
function thigh(layer: Layer, hip: Point, knee: Point, thick: number) {
  // The point at share `t` of the way from `a` to `b`, with an optional shift. On the near leg,
  // 0.45 with a shift of -1 gives about -9.7,-85.1.
  const middle = (a: Point, b: Point, t: number, x = 0, y = 0): Point => [
    a[0] + (b[0] - a[0]) * t + x,
    a[1] + (b[1] - a[1]) * t + y,
  ];
  paint_piece(
    layer,
    tube([
      [...hip, 27 * thick],
      [...middle(hip, knee, 0.45, -1), 25 * thick],
      [...knee, 17 * thick],
    ]),
    {
      material: 'cloth',
      colour: '#3a4778',
      roundness: 11,
      relief_height: 5,
      relief: (pen) => {
        for (const t of [0.35, 0.55, 0.75]) {
          const [x, y] = middle(hip, knee, t);
          fold(
            pen,
            [
              [x - 13, y - 3],
              [x, y + 2],
              [x + 13, y - 2],
            ],
            3,
          );
        }
      },
      paint: (pen) => spot(pen, ...middle(hip, knee, 0.2), 20, 18, '#1c1c44', 0.5),
    },
  );
}

/** A cloth calf with a greave in front, and a golden cup on the knee. */
function shin(layer: Layer, knee: Point, ankle: Point) {
  // Zero when the ankle is straight below the knee, since straight down is a quarter turn. The
  // near shin runs 33 to the left and 43 down, which gives about 37.5 degrees.
  const turn = Math.atan2(ankle[1] - knee[1], ankle[0] - knee[0]) - Math.PI / 2;
  const length = Math.hypot(ankle[0] - knee[0], ankle[1] - knee[1]);
  // Inside this frame the knee is the origin and the ankle lies at y `length`, so the shapes below
  // fit a leg of any direction and length.
  draw_within(layer, place(...knee, turn), () => {
    paint_piece(
      layer,
      tube([
        [-1, 0, 15],
        [-3, length * 0.4, 16],
        [-1, length * 0.94, 9],
      ]),
      { material: 'cloth', colour: '#3a4778', roundness: 7, open_at: [[-1, length, 9]] },
    );
    // The greave reaches to 1.08 of the length, past the ankle, and so overlaps the top of the
    // boot.
    paint_piece(
      layer,
      outline([
        [-5, 1],
        [8, 0, 1],
        [8.6, length * 0.36],
        [6, length * 0.82],
        [8, length * 1.06, 1],
        [0, length * 0.98],
        [-8, length * 1.08, 1],
        [-5.4, length * 0.8],
        [-7.4, length * 0.4],
      ]),
      {
        ...PLATE,
        colour: STEEL,
        roundness: 7,
        relief_height: 2.6,
        paint: (pen) => {
          stroke(
            pen,
            [
              [-9, length * 1.03],
              [0, length * 0.94],
              [9, length * 1.01],
            ],
            2.6,
            GOLD,
            1,
            [1, 1],
          );
        },
        relief: (pen) =>
          stroke(
            pen,
            [
              [3, 0],
              [4, length * 0.5],
              [2, length],
            ],
            2.4,
            RAISED,
            1,
            [0.6, 0.6],
          ),
      },
    );
  });
  // The cup takes only 0.6 of the shin's turn, about 22 degrees on the near leg, so that it sits
  // between thigh and shin. Drawn last, it hides the upper edge of the greave.
  draw_within(layer, place(...knee, turn * 0.6, 0.86), () => {
    // The small wing behind the knee goes first, so that the cup covers its root.
    paint_piece(layer, outline('-9,-3 -16,-9,1 -12,2 -8,6'), { ...INNER, roundness: 3 });
    paint_piece(layer, outline('-8.5,-7 0,-12,1 8,-7 9.4,0 6.5,7 0,11,1 -7,7 -9,0'), {
      ...PLATE,
      roundness: 7,
      relief_height: 3,
      relief: (pen) => stroke(pen, '1,-12 3.6,-1 0,11', 2.4, RAISED, 1, [0.3, 0.3]),
    });
  });
}

/**
 * Thigh and shin are drawn to the same knee point, so they meet there. The model file also derives
 * the `turn` of both thighs and the near shin from these points, so moving one changes how these
 * parts lie in the atlas.
 */
export const HIP: Point = [-1, -104];
export const KNEE: Point = [-18, -62];
export const ANKLE: Point = [-51, -19];
export const FAR_HIP: Point = [18, -104];
export const FAR_KNEE: Point = [44, -69];
export const FAR_ANKLE: Point = [47, -23];

export const near_thigh = (layer: Layer) => thigh(layer, HIP, KNEE, 1);
export const near_shin = (layer: Layer) => shin(layer, KNEE, ANKLE);
/**
 * The boot is 19 high, so its top comes up to the ankle at -19. The turn of 0.14, about 8 degrees,
 * tips the toe down.
 */
export const near_foot = (layer: Layer) => draw_within(layer, place(-50, 0, 0.14), () => sabaton(layer));
export const far_thigh = (layer: Layer) => thigh(layer, FAR_HIP, FAR_KNEE, 0.92);
export const far_shin = (layer: Layer) => shin(layer, FAR_KNEE, FAR_ANKLE);
/**
 * Standing at -5 and reduced to 0.96, the boot reaches up to about -23, the height of the far
 * ankle.
 */
export const far_foot = (layer: Layer) => draw_within(layer, place(47, -5, 0, 0.96), () => sabaton(layer));
