// The imp's belly, his loincloth, and his long tail with its barb.
import { darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fold, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { BELLY, BRONZE, flesh, SKIN, stripes, WINE } from './skin.ts';

/**
 * Paints the trunk, the tail and the barb as three pieces that can move apart. Within the trunk
 * the order decides what covers what: flesh, loincloth, belt, and the metal disc on the belt. The
 * tail starts at -8,-40 and the stem of the barb at -60,-18, which are also the places of their
 * joints in rig.ts, so they turn about their own roots.
 */
export const TRUNK = outline(
  '6,-80 -6,-76 -13,-66 -12,-54 -15,-44 -10,-33 4,-29 18,-31 26,-41 25,-52 22,-62 25,-72 18,-79',
);

export function trunk(layer: Layer) {
  flesh(layer, TRUNK, {
    brawn: 0.45,
    colour: SKIN,
    roundness: 14,
    relief_height: 5,
    muscles: ['-6,-74,4 4,-67,12 15,-66,4', '15,-66,3 20,-69,9 24,-75,3', '-8,-54,6 11,-46,26 24,-50,8'],
    paint: (pen) => {
      // Two spots of the same colour lie on each other, the second one smaller, so the belly is
      // palest in the middle and fades towards the sides.
      spot(pen, 12, -46, 17, 18, BELLY, 0.95);
      spot(pen, 12, -44, 12, 12, BELLY, 0.6);
      stripes(pen, ['-16,-62 -9,-61 -5,-57', '-16,-52 -10,-52 -6,-48', '-12,-72 -6,-70 -3,-66']);
      // Has to come after the two belly spots, which would otherwise paint over this small curve.
      stroke(pen, '13,-42 14.4,-40 16,-42', 1.4, WINE, 0.8);
    },
  });
  // The four tips of the ragged hem carry a third number, 1; the hollows between them don't. The
  // upper edge sags from y -38 to -33 and back, along the line of the belt that covers it.
  paint_piece(
    layer,
    outline('-13,-38 4,-33 26,-38 25,-30 21,-22,1 16,-27 12,-16,1 7,-26 2,-19,1 -2,-28 -9,-25,1 -13,-31'),
    {
      material: 'cloth',
      colour: '#6a3a6c',
      roundness: 5,
      relief_height: 4,
      outline: 1,
      relief: (pen) => {
        fold(pen, '4,-34 4,-28 3,-22', 2.6);
        fold(pen, '16,-34 17,-28 15,-22', 2.6);
      },
    },
  );
  paint_piece(layer, tube('-14,-38,4.6 5,-32.6,5.2 27,-38,4.6', 8, false), {
    material: 'leather',
    colour: '#5c3828',
    roundness: 2.2,
    outline: 0.9,
    lip: { width: 0.6, opacity: 0.4, colour: '#ffd0a0' },
  });
  paint_piece(layer, ellipse(12, -34, 3.8), {
    material: 'metal',
    colour: BRONZE,
    roundness: 2.4,
    outline: 0.9,
  });
}

export function tail(layer: Layer) {
  flesh(layer, tube('-8,-40,9 -24,-28,7 -44,-18,5.6 -62,-18,4.8'), {
    colour: darker(SKIN, 0.1, WINE),
    roundness: 4,
    outline: 1.1,
    // Each stripe bends across the tail at one place: the first goes from y -34 to -22 at x -24,
    // where the middle of the tail is at -28.
    paint: (pen) =>
      stripes(pen, ['-24,-34 -21,-28 -24,-22', '-36,-27 -33,-21 -36,-15', '-48,-23 -46,-18 -49,-13']),
  });
}

export function barb(layer: Layer) {
  // The blade is painted before the stem, so the end of the stem, at -81,-46, lies on top of its
  // base.
  flesh(layer, outline('-81,-44 -74,-41 -67,-45,1 -71,-56 -82,-74,1 -91,-57 -97,-46,1 -89,-42'), {
    colour: WINE,
    roundness: 7,
    outline: 1.2,
    relief_height: 4,
    relief: (pen) => stroke(pen, '-81,-42 -82,-58 -82,-72', 3.4, RAISED, 0.9),
  });
  // The stem starts at -60,-18 while the tail runs on to -62,-18. This small overlap hides the
  // seam when the barb turns on its joint.
  flesh(layer, tube('-60,-18,5 -76,-20,4.4 -85,-32,3.8 -81,-46,4'), {
    colour: darker(SKIN, 0.2, WINE),
    roundness: 2.6,
    outline: 1,
  });
}
