// The hunter's cloak.
import { css } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, ribbon } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { LEAF, VEIN } from './colours.ts';

const RIBS = [0.14, 0.32, 0.5, 0.68].flatMap((from): [number, number][] => [
  [from, 1],
  [from, -1],
]);

/** The cloak: one great leaf with ribs, green at the shoulder and flame red towards the tip. */
export function cloak(layer: Layer) {
  const way = '2,-146 -20,-120 -42,-74 -96,-34';
  const rib = ribbon(way, (t) => 11 * (1 - t) + 28 * Math.sin(t * Math.PI));
  /** Teeth like those of an elm leaf, pointing to the tip. */
  const edge = (side: 1 | -1) =>
    [0.06, 0.22, 0.37, 0.52, 0.66, 0.79].flatMap((t, tooth): (readonly [number, number, number])[] => {
      const long = 0.15 - tooth * 0.012;
      return [
        [...rib(t, side * 0.84), 1],
        [...rib(t + long * 0.5, side * 1.02), 0],
        [...rib(t + long * 1.25, side * 1.16), 1],
      ];
    });
  const tip = rib(1, 0);
  const middle_rib = [0, 0.25, 0.5, 0.75, 1].map((t) => rib(t, 0));
  paint_piece(
    layer,
    outline([rib(0, 0.9), ...edge(1), [tip[0], tip[1], 1], ...edge(-1).reverse(), rib(0, -0.9)]),
    {
      material: 'cloth',
      colour: LEAF,
      roundness: 13,
      bulge: 0.7,
      relief_height: 8,
      relief_blur: 1,
      lip: { width: 1.3, opacity: 0.4, colour: '#e8ff9a' },
      relief: (pen) => {
        for (const [from, side] of RIBS) {
          stroke(
            pen,
            [rib(from, side * 0.1), rib(from + 0.1, side * 0.5), rib(from + 0.16, side * 1.05)],
            8,
            RAISED,
            0.6,
            [0.2, 0.8],
          );
          stroke(
            pen,
            [rib(from + 0.04, side * 0.1), rib(from + 0.15, side * 0.5), rib(from + 0.22, side * 1.05)],
            4,
            SUNK,
            0.8,
            [0.2, 0.8],
          );
        }
        stroke(pen, middle_rib, 4, RAISED, 1, [1, 0.3]);
      },
      paint: (pen) => {
        const slope = pen.createLinearGradient(-4, -130, tip[0] + 4, tip[1]);
        slope.addColorStop(0, css('#1c4a34', 0.9));
        slope.addColorStop(0.45, css(LEAF, 0));
        slope.addColorStop(0.75, css('#b8a83a', 0.75));
        slope.addColorStop(1, css('#d2562a', 1));
        pen.fillStyle = slope;
        pen.fillRect(-200, -200, 400, 220);
        for (const [from, side] of RIBS)
          stroke(
            pen,
            [rib(from, 0), rib(from + 0.08, side * 0.5), rib(from + 0.14, side)],
            1.6,
            VEIN,
            0.85,
            [1, 0.3],
          );
        stroke(pen, middle_rib, 2.4, VEIN, 1, [1, 0.4]);
      },
    },
  );
}
