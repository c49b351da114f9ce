// A fir: ragged tiers of boughs from the bottom up, each with a load of snow in winter.
import { mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type CurvePoint, outline, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { SNOW } from './snow.ts';

/**
 * Builds a fir out of a short trunk and a stack of tiers, painted from the lowest to the highest
 * so that each tier overlaps the one below. The wishes place the foot of the tree and choose its
 * tiers, colours and snow, and whatever is left out gets a default. Each tier forms a ragged
 * outline of boughs and, if the tree is snowy, a smaller outline of snow on top. One generator
 * runs through the whole tree, so an extra draw in one tier changes the tiers above it.
 */
export interface FirWishes {
  x?: number;
  y?: number;
  /**
   * Needs at least 2, because the height of a tier is its index divided by tiers - 1, and a single
   * tier would divide 0 by 0.
   */
  tiers?: number;
  snowy?: boolean;
  /** Needles in the light and in the shade. */
  colours?: readonly [string, string];
}

export function paint_fir(layer: Layer, height: number, seed: number, wishes: FirWishes = {}) {
  const { x = 0, y = 0, tiers = 7, snowy = true, colours = ['#2e5a56', '#1f3d4e'] } = wishes;
  const random = seeded_random(seed * 97 + 5);
  // Only the lowest fifth of the height gets a trunk, and it goes first so that the boughs cover
  // its upper end.
  paint_piece(
    layer,
    tube(
      [
        [x, y - height * 0.2, height * 0.05],
        [x, y + height * 0.015, height * 0.065],
      ],
      6,
      false,
    ),
    {
      material: 'wood',
      colour: '#4a3630',
      roundness: height * 0.03,
      outline: 0.7,
    },
  );
  for (let tier = 0; tier < tiers; tier++) {
    const up = tier / (tiers - 1);
    // For a height of 180 with the foot at 0, the lowest tier sits at -23.4 and the highest at
    // -156.6.
    const middle = y - height * (0.13 + 0.74 * up ** 0.94);
    // Shrinks to 16 percent at the top, then varies by a tenth either way: for a height of 180,
    // from about 101 down to 16.
    const width = height * 0.56 * (1 - up * 0.84) * (0.9 + 0.2 * random());
    const depth = height * 0.25 * (1 - 0.42 * up);
    const skew = (random() - 0.5) * width * 0.06;
    const tips = Math.max(5, Math.round(11 - 5 * up));
    const is_top = tier === tiers - 1 ? 1 : 0;

    const lower_edge = Array.from({ length: tips + 1 }, (_, index): CurvePoint => {
      const across = index / tips;
      // Is 0 at both ends and 1 in the middle, so the lower edge hangs deepest in front. Even
      // points then drop as tips and odd ones rise as notches.
      const sag = Math.sin(Math.PI * across);
      const is_tip = index % 2 === 0;
      const ragged = is_tip ? depth * (0.06 + 0.2 * random()) : -depth * (0.02 + 0.1 * random());
      return [
        x + skew - width / 2 + width * across + (random() - 0.5) * width * 0.03,
        middle + depth * (0.02 + 0.24 * sag) + ragged,
        is_tip ? 1 : 0,
      ];
    });
    // The lower edge runs from left to right and the four upper points run back, which closes the
    // shape without crossing itself.
    const boughs = outline(
      [
        ...lower_edge,
        [x + width * 0.26, middle - depth * 0.3],
        [x + width * 0.06, middle - depth * 0.95, is_top],
        [x - width * 0.06, middle - depth * 0.95, is_top],
        [x - width * 0.26, middle - depth * 0.3],
      ],
      6,
    );
    paint_piece(layer, boughs, {
      material: 'cloth',
      colour: mix(colours[0], colours[1], random() * 0.35),
      roundness: depth * 0.5,
      outline: 0.8,
      outline_colour: '#12202e',
      shadow: 0.5,
      shadow_blur: 2,
      relief_height: 1.6,
      relief_blur: 0.15,
      relief: (pen) => {
        for (let index = 0; index < 16 * (1 - up * 0.5); index++) {
          const across = random();
          const end = x - width / 2 + width * across;
          const needles = [
            [x + (end - x) * 0.4, middle - depth * 0.3],
            [end, middle + depth * 0.1],
            [end + (across - 0.5) * 4, middle + depth * 0.36],
          ] as const;
          stroke(pen, needles, 1.1, random() < 0.5 ? RAISED : SUNK, 0.7);
        }
      },
    });
    // A bare fir skips the draws for the snow, so it differs from the snowy fir of the same seed
    // from the second tier up.
    if (!snowy) continue;

    // snow lies on the boughs, thick on the lit side
    const snow_edge = Array.from({ length: tips + 1 }, (_, index): CurvePoint => {
      const across = index / tips;
      const sag = Math.sin(Math.PI * across);
      const lobe = index % 2 === 0 ? depth * (0.02 + 0.16 * random()) : -depth * (0.04 + 0.2 * random());
      // The snow spans from -0.47 to 0.43 of the width, and its lower edge rises towards the
      // right, so more needles show on that side.
      return [
        x + skew - width * 0.47 + width * 0.9 * across,
        middle + depth * (-0.12 + 0.16 * sag) + lobe - depth * 0.16 * across,
      ];
    });
    const snow = outline(
      [
        ...snow_edge,
        [x + width * 0.22, middle - depth * 0.36],
        [x + width * 0.05, middle - depth],
        [x - width * 0.05, middle - depth],
        [x - width * 0.26, middle - depth * 0.34],
      ],
      6,
    );
    paint_piece(layer, snow, {
      ...SNOW,
      roundness: depth * 0.42,
      outline: 0.45,
      outline_colour: '#5f7fae',
      shadow: 0.25,
      rim: 0.1,
      brush: 0.5,
    });
  }
}
