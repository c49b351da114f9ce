// A shaved head with a comb of straw, blue signs on it, and a plaited beard.

import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { type Pen, stroke } from '../../tools/strokes.ts';
import { DWARF_LINE, dwarf_head, hair_locks } from '../shared/dwarf_head.ts';
import { plait } from '../shared/plait.ts';

import { COPPER, copper, GOLD, SKIN, STRAW, TEAL } from './colours.ts';

/** Draws blue signs that run over the bare scalp and the temple. */
function signs(pen: Pen) {
  // The signs are given to dwarf_head as its paint, so they use the head's own coordinates, in
  // which the bald scalp reaches from about -60 to 0 in height.
  stroke(pen, '-34,-20 -22,-30 -8,-30 2,-22', 5, TEAL, 0.9, [0.7, 0.2]);
  stroke(pen, '-34,-34 -22,-42 -8,-42', 4.4, TEAL, 0.9, [0.7, 0.2]);
  stroke(pen, '0,8 -6,16 -8,28', 5, TEAL, 0.85, [0.8, 0.2]);
  stroke(pen, '7,9 3,17 2,26', 4, TEAL, 0.85, [0.8, 0.2]);
}

/**
 * Each call paints over the ones before it, so their order is the depth of the head. The
 * coordinates are the head's own; the caller scales and places them, and does the same for
 * head_band so that the two fit.
 */
export function head(layer: Layer) {
  // The far side of the comb first, then the face, then the near locks.
  hair_locks(layer, STRAW, [
    ['-34,-26 -52,-34 -66,-30 -78,-16', 17, 0.2],
    ['-28,-36 -48,-52 -66,-54 -84,-42', 19, 0.3],
  ]);
  dwarf_head(layer, {
    skin: SKIN,
    hair: STRAW,
    iris: ['#4a3414', '#b08430'],
    bald: '-30,-6 -38,-22 -36,-42 -20,-56 4,-60 26,-54 38,-38 40,-20 20,-10 -10,0',
    paint: signs,
    nose: '17,-8 23,-9 29,0 38,10 50,17 50,23 43,27 35,25 28,27 19,24 15,17 18,4',
    beard: '-26,6 -14,18 -2,28 14,29 30,28 40,22 46,30 46,46 40,62 28,76 14,82 -2,76 -18,64 -28,46 -32,26',
    lie: [
      [-26, 10, 100],
      [0, 34, 80],
      [40, 36, 110],
      [-16, 50, 60],
      [14, 60, 90],
      [34, 56, 125],
    ],
    locks: [
      ['36,38 42,52 36,66 26,80', 14, 0.35],
      ['-22,26 -26,42 -18,58 -6,72', 15, 0.7],
      ['-8,42 -10,56 0,70 10,84', 15, 0.6],
    ],
    mouth: 'grit',
    moustache: [
      ['28,27 40,29 50,36 62,34', 12, 0.6],
      ['20,27 8,30 -4,40 -20,40', 14, 0.95],
    ],
    brows: [
      ['24,-1 31,-10 42,-13 54,-22', 9, 0.55],
      ['18,0 8,-11 -6,-13 -24,-22', 11, 0.95],
    ],
  });
  // The plait begins at height 72 while the beard reaches down to 82, so the overlap hides the
  // seam. It has to come after the face for that. The third numbers taper it from 17 to 12.
  plait(
    layer,
    STRAW,
    [
      [12, 72, 17],
      [14, 88, 17],
      [15, 104, 15],
      [14, 118, 12],
    ],
    COPPER,
  );
  // The roots lie inside the bald outline, between -42 and -52, so the locks seem to grow from the
  // scalp and leave no gap.
  hair_locks(
    layer,
    STRAW,
    [
      ['-22,-42 -36,-62 -58,-74 -80,-72', 19, 0.45],
      ['-12,-48 -22,-74 -44,-92 -68,-96', 20, 0.6],
      ['24,-46 30,-64 26,-82 14,-98', 15, 0.5],
      ['-2,-52 -4,-78 -20,-100 -44,-112', 20, 0.75],
      ['12,-52 16,-76 6,-98 -16,-116', 19, 0.95],
    ],
    { outline: DWARF_LINE * 0.7 },
  );
  // The hole of 2.8 in a disc of 6 leaves a ring 3.2 wide.
  paint_piece(layer, ellipse(-20, 18, 6), {
    ...copper,
    colour: GOLD,
    roundness: 2.4,
    holes: [ellipse(-20, 18, 2.8)],
    outline: 1.5,
  });
}

/** Paints a band on the brow; the better one is a small helmet with cheek plates. */
export function head_band(layer: Layer, level: 1 | 2) {
  // The cap goes first, because the band below covers its lower edge at about -16 to -19.
  if (level === 2)
    paint_piece(layer, outline('-33,-16,1 -35,-36 -20,-49 4,-53 28,-47 40,-33 42,-13,1 20,-19 -6,-19'), {
      ...copper,
      colour: '#b8862e',
      roundness: 12,
      outline: DWARF_LINE,
    });
  // Both levels share this band; only its colour tells them apart, copper for 1 and gold for 2.
  paint_piece(layer, tube('-29,-16,11 -8,-20,12 18,-20,12 37,-15,10', 8, false), {
    ...copper,
    colour: level === 1 ? COPPER : GOLD,
    roundness: 5,
    outline: DWARF_LINE * 0.9,
  });
  // Sits on the band's third point, at 18,-20, where the band is 12 wide and can hold it.
  paint_piece(layer, ellipse(18, -21, 5), { ...copper, colour: '#38b4bc', roundness: 4, outline: 1.6 });
}
