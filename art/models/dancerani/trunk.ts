// The dancer's bodice, scarf and skirt.

import { type Colour, darker } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { veil } from '../shared/cloth.ts';
import { at_each, leaf_scales } from '../shared/details.ts';
import { limb } from '../shared/limbs.ts';
import { BLUSH, CREAM, GOLD, SILK, SILK_LIP, SKIN, skin } from './colours.ts';

/**
 * Narrowest at y = -104, where it spans -8.6 to 16.6. Bodice, girdle and leaf coat are placed by
 * hand in the same units, so reshaping the body leaves them where they were.
 */
export const BODY = outline(
  '-14,-139 -6,-144 5,-146 16,-144 24,-139 27,-129 25,-119 18,-110 16.6,-104 21,-95 23,-86 14,-79 4,-76 -8,-79 -17,-86 -15,-95 -8.6,-104 -9.4,-112 -14,-124',
);

/**
 * Paints from the inside out: neck, body, then the bodice and the scarf over the skin.
 */
export function trunk(layer: Layer) {
  // Kept in a constant because the outline is needed twice: to paint the neck, and again as
  // `runs_into` of the body that is laid over it.
  const neck = limb('11,-156,4.6,5 8,-146,5,5.4 6,-138,9,9');
  paint_piece(layer, neck, { ...skin, colour: darker(SKIN, 0.16, BLUSH), roundness: 6 });
  paint_piece(layer, BODY, {
    ...skin,
    roundness: 11,
    bulge: 0.8,
    relief_height: 4.5,
    relief_blur: 0.9,
    runs_into: [neck],
    open_at: [[7, -145, 9]],
    // Two raised strokes slope towards the base of the neck. Below, a sunk line runs down the
    // middle of the belly at strength 0.6, with a fainter one of 0.35 on either side.
    relief: (pen) => {
      stroke(pen, '-8,-141 2,-139.6 7,-138', 2, RAISED, 0.8);
      stroke(pen, '22,-139 15,-138.6 10,-138', 2, RAISED, 0.7);
      stroke(pen, '6,-113 6.4,-104 5,-94', 2, SUNK, 0.6);
      stroke(pen, '-6,-110 -3,-101 -1,-94', 2.4, SUNK, 0.35);
      stroke(pen, '15,-109 13,-101 12,-94', 2, SUNK, 0.35);
    },
    paint: (pen) => {
      // Lies on the sunk middle line of the relief above, so shift both together.
      spot(pen, 5.6, -99, 1.5, 2.1, '#8a3c30', 0.9);
      spot(pen, 16, -104, 6, 14, BLUSH, 0.3);
      // A dark band just under the bodice, which is painted later and covers its upper part; the
      // rest reads as the shadow of the cloth.
      spot(pen, 6, -111, 18, 4, '#7a3040', 0.45);
    },
  });
  bodice(layer);
  girdle(layer);
}

/** Two leaves of green silk with golden edges, laced in the middle. */
function bodice(layer: Layer) {
  // What both cups share. The further one overrides the colour with a darker green, and each adds
  // its own relief and golden edge.
  const cup = {
    material: 'cloth',
    colour: SILK,
    roundness: 9,
    relief_height: 3,
    relief_blur: 0.5,
    lip: SILK_LIP,
  } satisfies PieceStyle;
  // The further cup goes first. The nearer one reaches x = 9 while this one begins at x = 6, so
  // the nearer overlaps it.
  paint_piece(layer, outline('6,-133,1 15,-138 23,-138 28,-128 25,-117 16,-112 8,-115,1 7,-124'), {
    ...cup,
    colour: darker(SILK, 0.1),
    relief: (pen) => {
      spot(pen, 18, -126, 9, 8, RAISED, 0.7);
      stroke(pen, '9,-116 17,-120 25,-132', 1.5, SUNK, 0.8);
    },
    paint: (pen) => stroke(pen, '7,-132 15,-136.8 24,-137', 2, GOLD, 1, [1, 1]),
  });
  paint_piece(layer, outline('-13.6,-134,1 -4,-137 8,-131,1 9,-122 7,-114,1 -2,-110 -12,-114 -15,-126'), {
    ...cup,
    relief: (pen) => {
      spot(pen, -3, -126, 10, 9, RAISED, 0.8);
      stroke(pen, '6,-115 -3,-119 -12,-133', 1.5, SUNK, 0.8);
    },
    paint: (pen) => {
      stroke(pen, '-14,-132.6 -4,-135.4 7,-130', 2, GOLD, 1, [1, 1]);
    },
  });
  // Follows the lower edges of both cups and hides where they end.
  paint_piece(layer, tube('-12.6,-113.4,2.4 -2,-110,2.6 8,-113,2.6 16,-111.4,2.6 25,-117,2.2'), {
    material: 'metal',
    colour: GOLD,
    roundness: 1.3,
    outline: 0.7,
  });
  // Covers the seam between the cups, so it has to come after both; the green rivet then goes in
  // its middle.
  paint_piece(layer, outline('7.4,-136,1 11,-128 7.6,-119,1 4,-128'), {
    material: 'metal',
    colour: GOLD,
    roundness: 3,
    outline: 0.8,
  });
  rivet(layer, 7.5, -128, 1.7, '#3fe084');
  // A flat collar.
  paint_piece(layer, tube('0.6,-147,2.4 7,-143.4,3 14,-147,2.4', 8, false), {
    material: 'metal',
    colour: GOLD,
    roundness: 1.5,
    outline: 0.8,
  });
}

/** The skirt: strips of silk that fly back. It hangs in front of the legs and behind the trunk. */
export function skirt(layer: Layer) {
  const silk = { trim: GOLD, root: '#0c4a3a' };
  // Strips painted later lie over earlier ones. The first three fly back to x = -98, -94 and -66,
  // then come the wide dark panel in the middle and the strip at the front.
  veil(layer, '-6,-92 -34,-84 -62,-74 -98,-84', [6, 11, 9], '#187a44', silk);
  veil(layer, '-4,-90 -26,-72 -52,-52 -94,-50', [9, 13, 11], SILK, silk);
  veil(layer, '-8,-90 -22,-68 -34,-46 -66,-24', [7, 10, 10], '#2aa65e', { ...silk, folds: 3 });
  // The widest strip, so it gets the most folds; its darker silk sets it off from the brighter
  // strips on both sides.
  veil(layer, '2,-90 3,-80 2,-66', [17, 16, 13], darker(SILK, 0.25), { ...silk, folds: 5 });
  veil(layer, '15,-92 22,-74 21,-52 10,-24', [8, 8.4, 7], SILK, { ...silk, folds: 3 });
}

/** A scarf of cream silk around the hips, knotted at the side, with a fringe of golden leaves. */
function girdle(layer: Layer) {
  paint_piece(layer, outline('-16,-99 -4,-91 9,-89 22,-98 25,-90 20,-82 8,-76 -6,-77 -19,-85 -19,-92'), {
    material: 'cloth',
    colour: CREAM,
    roundness: 6,
    relief_height: 4,
    relief_blur: 0.8,
    lip: { width: 0.8, opacity: 0.5 },
    relief: (pen) => {
      stroke(pen, '-18,-94 -5,-85.4 8,-83.4 24,-92', 2, SUNK, 0.5, [0.6, 0.3]);
      stroke(pen, '-16,-88 -5,-81 8,-79.6 18,-84', 1.6, SUNK, 0.4);
    },
    paint: (pen) => {
      spot(pen, 20, -86, 14, 12, '#a87a4a', 0.55);
      // Repeats the upper edge of the outline about one unit lower. If that edge moves, this line
      // has to follow.
      stroke(pen, '-17,-98 -4,-90 9,-88 23,-97', 1.8, GOLD, 1, [1, 1]);
    },
  });
  // The leaves hang along the lower edge of the scarf. Their size grows from 0.8 at the left to
  // 1.25 at x = 5 and falls to 0.9 again, as if the fringe curved around her.
  at_each(
    layer,
    '-16,-85,0,0.8 -10,-80.6,0,0.95 -3,-77.6,0,1.1 5,-76.6,0,1.25 12.6,-78.6,0,1.1 19,-83.6,0,0.9',
    () =>
      paint_piece(layer, outline('0,-4,1 3.4,2 0,8,1 -3.4,2'), {
        material: 'metal',
        colour: GOLD,
        roundness: 2.4,
        outline: 0.8,
      }),
  );
}

/** A coat of metal leaves from the breast to the scarf. */
export function leaf_coat(layer: Layer, scale: Colour, shade: Colour) {
  // Half the width of the coat by row, narrowest at 12 in row 5 for the waist. There are seven
  // entries for rows 0 to 6; raising `rows` without adding to the list would yield undefined.
  const half = (row: number) => [17, 18, 18, 16, 13, 12, 13][row];
  leaf_scales(layer, { x: 6, top: -133, rows: 7, half, scale, shade, material: 'metal' });
  // Painted after the scales to cover the upper edge of the first row, which starts at y = -133.
  // The rivet then sits at the dip in the middle.
  paint_piece(layer, tube('-14,-134,3 -4,-138,3.4 7,-132,3.6 16,-139,3.4 26,-138,3'), {
    material: 'metal',
    colour: GOLD,
    roundness: 1.8,
    outline: 0.8,
  });
  rivet(layer, 7, -131, 3, '#3fe084');
}
