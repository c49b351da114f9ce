// The dwarf's helmet, its crest cut in steps, over a nose that was broken more than once.
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { DWARF_LINE } from '../shared/dwarf_head.ts';
import { GOLD, hem, plate, scratches } from '../shared/war_gear.ts';
import { COPPER, STEEL, TEAL } from './colours.ts';

/** A large nose, broken more than once. It is painted over the nose that all dwarves share. */
const nose = (layer: Layer) =>
  paint_piece(layer, outline('17,-6 23,-7 29,2 37,8 45,15 46,22 40,27 32,28.6 23,28 15,24 13,17 16,8'), {
    material: 'skin',
    colour: '#db8c62',
    roundness: 10,
    outline: 1.4,
    outline_colour: '#6a2620',
    open_at: [[19, -8, 12]],
    gloss: 0.4,
    relief_height: 5,
    // Relief takes RAISED and SUNK where paint takes colours. The ridge steps back from x 25 to 24
    // before it runs out to 36, and that kink is the break in the nose.
    relief: (pen) => {
      stroke(pen, '20,-8 25,2 24,8 36,15', 6, RAISED, 0.6);
      stroke(pen, '21,12 26.4,16 26,22 23,27', 2.6, SUNK, 0.9);
      spot(pen, 37, 18, 8, 7, RAISED, 0.5);
    },
    paint: (pen) => {
      spot(pen, 38, 19, 15, 12, '#c2402c', 0.5);
      spot(pen, 34, 11, 5, 4, '#ffe8cc', 0.6);
      // The same colour as the skin in head.ts, laid at the point named in open_at, so the root of
      // the nose melts into the face.
      spot(pen, 19, -8, 8, 8, '#e2a074', 1);
      stroke(pen, '28,28 32,25 37,27', 2.4, '#4a1418', 0.9);
    },
  });

/**
 * Paints from back to front. The nose comes first so that the guard can overlap its root, and the
 * crest comes before the dome, whose upper edge hides the foot of the crest at y -62.
 */
export function helmet(layer: Layer) {
  nose(layer);
  // The crest is cut in steps, like the halls of his people.
  plate(
    layer,
    '-14,-62,1 -14,-78,1 -5,-78,1 -5,-88,1 4,-88,1 4,-98,1 18,-98,1 18,-88,1 26,-86,1 26,-62,1',
    COPPER,
    undefined,
    {
      roundness: 5,
      outline: DWARF_LINE,
    },
  );
  plate(
    layer,
    '-36,-14 -42,-34 -34,-56 -14,-72 10,-76 32,-66 46,-46 49,-20,1 28,-26 4,-28 -18,-24',
    STEEL,
    undefined,
    {
      roundness: 24,
      outline: DWARF_LINE,
      relief_height: 5,
      lip: { width: 2, opacity: 0.6 },
      paint: (pen) =>
        scratches(pen, [
          [-22, -46],
          [34, -44],
        ]),
    },
  );
  // Cheek and neck.
  plate(
    layer,
    '-40,-24,1 -16,-28,1 -10,-8 -14,8,1 -8,22 -20,34,1 -36,24,1 -44,0',
    STEEL,
    [[-44, 0], [-8, 4], 0.55],
    { roundness: 7, outline: DWARF_LINE },
  );
  // Follows the front edge of the cheek plate within a few pixels, so the two sets of points must
  // change together.
  hem(layer, '-15,-24,5 -9,-7,5.4 -13,8,5.4 -7,23,5', GOLD, { outline: 1.6, roundness: 2.6 });
  // A band over the crown.
  hem(layer, '20,-34,12 19,-54,12 12,-71,10', COPPER, { outline: DWARF_LINE * 0.8, roundness: 4 });
  // Painted after the crown band, so it covers the lower end of that band near 20,-34.
  hem(layer, '-42,-20,12 -14,-28,13 14,-31,13 36,-28,12.4 51,-20,11', GOLD, {
    outline: DWARF_LINE * 0.9,
    roundness: 5,
  });
  // The rivets sit on the line of the brow band: at x -30 it runs at about y -23.4, and the rivet
  // is at -24. The wide gap between x -10 and 40 leaves room for the nose guard, which takes up 11
  // to 28.
  for (const [x, y] of [
    [-30, -24],
    [-10, -29],
    [40, -26],
  ] as const)
    rivet(layer, x, y, 3.2, STEEL);
  plate(layer, '11,-42,1 28,-42,1 28,-16,1 24,6,1 18,6,1 13,-16,1', STEEL, [[11, -16], [29, -16], 0.5], {
    roundness: 4,
    outline: DWARF_LINE * 0.9,
  });
  // The stone spans x 12.6 to 27, which just fits on the guard painted before it.
  plate(layer, '19.6,-41,1 27,-31,1 20,-20,1 12.6,-31,1', TEAL, undefined, { roundness: 4, outline: 1.6 });
}
