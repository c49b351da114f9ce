// The dwarf's head: a horned cap over a beard like fire.
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { DWARF_LINE, dwarf_head } from '../shared/dwarf_head.ts';
import { plait } from '../shared/plait.ts';
import { COPPER, FIRE, GOLD, SKIN } from './gear.ts';

/** A horn with rings, from its root to its tip. */
function horn(layer: Layer, points: string, colour: string) {
  // The colour is a parameter because the far horn is given a duller tone than the near one.
  paint_piece(layer, outline(points), {
    material: 'bone',
    colour,
    roundness: 7,
    outline: DWARF_LINE,
    relief_height: 3,
    // Both spots are painted for either horn. The one around -24 spans x -46 to -2 and meets the
    // near root, and the one around 44 spans 28 to 60 and meets the far root. A horn moved towards
    // the middle could pick up both.
    paint: (pen) => {
      spot(pen, -24, -50, 22, 14, '#6a4630', 0.7);
      spot(pen, 44, -50, 16, 14, '#6a4630', 0.7);
    },
  });
}

/** An iron cap with a copper band and a ridge. */
function cap(layer: Layer) {
  // The bowl comes first, then the band over its lower edge, the rivets, and last the nose guard
  // over the band.
  paint_piece(layer, outline('-34,-12 -36,-32 -24,-54 0,-65 24,-60 40,-42 44,-18 30,-22 6,-25 -18,-20'), {
    material: 'metal',
    colour: '#8d98aa',
    roundness: 16,
    outline: DWARF_LINE,
    relief_height: 4,
    lip: { width: 1.6, opacity: 0.6 },
    relief: (pen) => {
      // A raised stroke with a sunk one running beside it makes the ridge stand out. Both start
      // above the bowl's top point at -65, so the ridge runs off the edge.
      stroke(pen, '8,-68 20,-46 22,-22', 6, RAISED, 0.9, [1, 1]);
      stroke(pen, '0,-66 12,-46 14,-22', 3, SUNK, 0.7, [1, 1]);
    },
    paint: (pen) => {
      spot(pen, -20, -30, 10, 8, '#7a4a34', 0.45);
      stroke(pen, '-14,-50 -6,-38', 1.6, '#e8eef8', 0.8);
    },
  });
  paint_piece(layer, tube('-37,-16,12 -14,-24,13 10,-27,13 30,-23,12 46,-14,10', 8, false), {
    material: 'metal',
    colour: COPPER,
    roundness: 4,
    outline: DWARF_LINE * 0.8,
    lip: { width: 1.4, opacity: 0.5, colour: '#ffd0a0' },
  });
  // The gap between x -6 and 33 is left for the nose guard, which spans 12 to 25 and would cover a
  // rivet there.
  for (const [x, y] of [
    [-27, -20],
    [-6, -26],
    [33, -22],
  ] as const)
    rivet(layer, x, y, 3, GOLD);
  paint_piece(layer, outline('12,-34,1 25,-34,1 25,-12 20,1,1 14,-10'), {
    material: 'metal',
    colour: COPPER,
    roundness: 4,
    outline: DWARF_LINE * 0.8,
    lip: { width: 1.4, opacity: 0.5, colour: '#ffd0a0' },
  });
}

/**
 * Stacks the head from back to front. The far horn goes first so that the head and cap can cover
 * its root, and the near horn goes after them so that it stands in front.
 */
export function rider_head(layer: Layer) {
  horn(layer, '30,-44 44,-50 54,-62 56,-82,1 66,-66 62,-48 50,-36 38,-32', '#cdbb92');
  // Some locks run past the beard's outline, which keeps its edge from looking smooth: one ends at
  // y 114, while the outline stops at 102.
  dwarf_head(layer, {
    skin: SKIN,
    hair: FIRE,
    iris: ['#1e4a3a', '#58a080'],
    nose: '16,-8 22,-9 29,-2 39,7 46,14 46,22 39,27 31,24 25,26 17,24 14,16 17,5',
    beard:
      '-30,-8 -18,0 -14,14 -4,24 12,28 28,28 40,24 46,32 48,50 44,70 34,88 18,100 0,102 -20,94 -36,78 -46,56 -46,30 -40,8',
    lie: [
      [-30, 0, 110],
      [0, 30, 100],
      [40, 36, 80],
      [-40, 50, 125],
      [0, 70, 105],
      [36, 70, 90],
      [10, 96, 100],
    ],
    locks: [
      ['28,52 36,66 34,84 24,100', 15, 0.35],
      ['-28,20 -38,40 -46,60 -58,72', 17, 0.7],
      ['-20,34 -30,56 -40,76 -54,90', 17, 0.55],
      ['10,54 18,72 16,92 4,110', 17, 0.45],
      ['-8,46 -16,68 -26,90 -42,106', 18, 0.65],
      ['2,50 0,72 -8,96 -20,114', 17, 0.8],
    ],
    mouth: 'shout',
    moustache: [
      ['28,26 42,28 53,38 54,56', 12, 0.6],
      ['20,26 4,28 -9,41 -14,62', 14, 0.85],
    ],
    brows: [
      ['22,-3 30,-12 40,-14 50,-20', 9, 0.55],
      ['18,-2 8,-12 -8,-13 -24,-16', 11, 0.9],
    ],
    // The cap is handed over as a callback, so dwarf_head decides at which point it is painted
    // among the parts of the head.
    helmet: () => cap(layer),
  });
  horn(layer, '-16,-36 -30,-40 -42,-54 -46,-78,1 -56,-60 -52,-38 -38,-24 -22,-20', '#e8dab2');
  // This gold socket hides the root of the near horn, whose end points -16,-36 and -22,-20 lie
  // around its centre, so it has to follow that horn.
  paint_piece(layer, ellipse(-19, -28, 8, 10.5), {
    material: 'metal',
    colour: GOLD,
    roundness: 6,
    outline: DWARF_LINE * 0.8,
  });
  // The plait starts beside the beard's upper edge and swings outwards to x -60. Being last, it
  // lies over the beard.
  plait(
    layer,
    FIRE,
    [
      [-34, 6, 13],
      [-42, 20, 14],
      [-50, 34, 14],
      [-60, 46, 12],
    ],
    GOLD,
  );
}
