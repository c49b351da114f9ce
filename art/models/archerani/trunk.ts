// The blue surcoat over a quilted coat, the sheaf of arrows in the belt, the mail collar, and the sword at his side.
import { chain_mail } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import type { Leg } from '../shared/booted_legs.ts';
import { WORN_LEATHER as WORN } from '../shared/boots.ts';
import { folds, quilting } from '../shared/cloth.ts';
import { plain } from '../shared/details.ts';
import { along } from '../shared/limbs.ts';
import { BLUE, CREAM, DARK, GOLD, LEATHER, RED, STEEL } from './colours.ts';

/** The sword hangs on the far hip: its hilt shows in front of him, its sheath behind him. */
export function sword(layer: Layer) {
  // In this space the guard is at x 0, the hilt runs to positive x and the sheath to negative x.
  // The turn of -0.4 lifts the hilt in front and lowers the sheath behind, so a change to either
  // moves both together.
  draw_within(layer, place(25, -100, -0.4), () => {
    paint_piece(layer, tube('-4,0,8.4 -46,0,7.6 -88,1,5.4', 8), {
      material: 'leather',
      colour: DARK,
      roundness: 3.6,
      lip: WORN,
      paint: (pen) => stroke(pen, '-10,-1 -50,-1 -84,0', 0.9, '#b07a48', 0.7, [1, 1]),
    });
    // The gold end reaches x -94 while the leather stops at -88, so it wraps the tip and has to be
    // painted after it.
    plain(layer, outline('-76,-3.6,1 -86,-3.4 -94,0.8 -86,4.6 -76,4.6,1 -79,0.6'), 'metal', GOLD, 3, 0.9);
    plain(layer, tube('-52,-4.6,3.6 -52,4.8,3.6', 4), 'metal', GOLD, 1.6, 0.7);
    paint_piece(layer, tube('0,0,4.8 14,0,4.4', 6), {
      material: 'leather',
      colour: RED,
      roundness: 2.2,
      outline: 0.9,
      paint: (pen) => {
        // The wire around the grip: x takes the values 2, 4.8, 7.6, 10.4 and 13.2, five slanting
        // turns that stop before the grip ends at 14.
        for (let x = 2; x < 14; x += 2.8) stroke(pen, `${x},-3 ${x + 1},3`, 0.8, '#f0c878', 0.9, [1, 1]);
      },
    });
    // The guard follows the sheath and the grip because it covers the place where the two meet at
    // x 0.
    plain(layer, tube('-1,-11,3.6 0,0,4.6 -1,11,3.6'), 'metal', GOLD, 2, 0.9);
    plain(layer, ellipse(16.5, 0, 4), 'metal', GOLD, 3.6, 0.9);
  });
}

/**
 * Paints from the lowest cloth upwards: quilted coat, skirt, chest, arms of the castle, belt,
 * buckle and arrows. Each garment runs on beneath the next, so the pieces can't be reordered
 * without showing their cut edges.
 */
export function trunk(layer: Layer) {
  // The quilted coat shows below the surcoat.
  paint_piece(layer, outline('-20,-88 22,-88 26,-74 28.6,-66 20,-63 6,-65 -10,-62 -25.6,-64 -24,-74'), {
    material: 'cloth',
    colour: CREAM,
    roundness: 7,
    relief_height: 4,
    relief_blur: 0.4,
    // The two side lines are 41 apart at the top and 65 at the bottom, so the quilting spreads
    // with the coat.
    relief: (pen) =>
      quilting(
        pen,
        [
          [-19, -88],
          [-31, -52],
        ],
        [
          [22, -88],
          [34, -52],
        ],
        11,
      ),
    // Darkens the coat around y -72, where the hem of the skirt hangs over it.
    paint: (pen) => spot(pen, 0, -72, 44, 12, '#5a3a3a', 0.7),
  });
  // The outline climbs to 7, -83 between two hem points at y -73 and -72, which cuts the slit in
  // the front of the skirt.
  const skirt = outline(
    '-17,-101 20,-101 26,-86 28.4,-75,1 22,-71 11,-73,1 7,-83 4,-72,1 -12,-68 -26,-72,1 -22,-86',
  );
  paint_piece(layer, skirt, {
    material: 'cloth',
    colour: BLUE,
    roundness: 9,
    relief_height: 7,
    relief_blur: 0.9,
    lip: { width: 1, opacity: 0.35, colour: '#a8c4ff' },
    // The lines of the second list run between those of the first: at the top, -9, 2 and 18 fall
    // between -13, -4, 14 and 20.
    relief: (pen) =>
      folds(
        pen,
        ['-13,-96 -19,-80 -25,-62', '-4,-96 -7,-80 -9,-61', '14,-96 18,-82 18,-64', '20,-96 25,-82 29,-66'],
        ['-9,-96 -13,-80 -17,-61', '2,-96 0,-80 0,-62', '18,-96 22,-82 24,-64'],
        5,
      ),
    paint: (pen) => {
      // The golden hem is two strokes, ending at x 5 and starting again at x 10, to leave the slit
      // open. If the slit moves, these ends and the dark spot above it must move too.
      stroke(pen, '-32,-74.4 -12,-71 5,-75', 3, GOLD, 1, [1, 1]);
      stroke(pen, '10,-75.6 22,-74 34,-78', 3, GOLD, 1, [1, 1]);
      spot(pen, 8, -84, 6, 22, '#14204e', 0.7);
    },
  });
  const chest = outline('-15,-138 4,-143 23,-139 28.8,-126 27.4,-110 22,-94 2,-90 -17,-94 -15,-108 -20,-124');
  paint_piece(layer, chest, {
    material: 'cloth',
    colour: BLUE,
    roundness: 15,
    relief_height: 6,
    relief_blur: 0.9,
    lip: { width: 1, opacity: 0.35, colour: '#a8c4ff' },
    relief: (pen) => {
      spot(pen, 16, -126, 15, 13, RAISED, 0.5);
      folds(
        pen,
        ['-12,-120 -10,-106 -13,-93', '6,-108 4,-100 3,-91', '22,-112 18,-102 15,-92'],
        ['-6,-118 -5,-104 -6,-92', '14,-108 11,-100 9,-91'],
        4,
      );
    },
  });
  tower(layer);
  // The skirt begins at y -101 and the chest reaches down to -90. The belt lies across that
  // overlap and hides the seam.
  paint_piece(layer, tube('-18,-96,7.4 2,-91.6,8 23,-96,7.4', 8, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 3.4,
    outline: 1,
    lip: WORN,
    paint: (pen) => stroke(pen, '-18,-98.4 2,-94 23,-98.4', 0.8, '#f0c088', 0.8, [1, 1]),
  });
  // The hole in the buckle leaves the leather of the belt visible, so the belt has to be there
  // first.
  paint_piece(layer, outline('7,-98,1 17,-99,1 17.6,-88.4,1 7.6,-87,1'), {
    material: 'metal',
    colour: GOLD,
    roundness: 2.2,
    holes: [outline('10,-95,1 14.4,-95.4,1 14.8,-91.4,1 10.4,-91,1')],
  });
  sheaf(layer);
}

/** The castle's coat of arms, in gold on the breast. */
function tower(layer: Layer) {
  draw_within(layer, place(18.5, -122.6, 0.06, 0.92), () => {
    const wall = outline(
      '-6,9,1 -5,-3,1 -7,-4,1 -7,-10,1 -3.8,-10,1 -3.8,-7.4,1 -1.7,-7.4,1 -1.7,-10,1 1.7,-10,1 1.7,-7.4,1 3.8,-7.4,1 3.8,-10,1 7,-10,1 7,-4,1 5,-3,1 6,9,1',
      2,
    );
    paint_piece(layer, wall, {
      material: 'metal',
      colour: '#f0bc50',
      roundness: 1.6,
      outline: 0.9,
      shadow: 0.3,
      gloss: 0.4,
    });
    // Door and window are flat fills laid on the finished wall, so they take no part in its
    // relief.
    draw_on(layer, (pen) => {
      fill(pen, outline('-2,9,1 -2,4 0,1.6 2,4 2,9,1'), '#2a2450');
      fill(pen, outline('-0.8,-1,1 -0.8,-4,1 0.8,-4,1 0.8,-1,1'), '#2a2450');
    });
  });
}

/** Arrows stuck through the belt, with their goose feathers up. */
function sheaf(layer: Layer) {
  // The order of the list is the order of painting. The red arrow, whose turn lies between those
  // of the white ones, comes last and stays on top. All three turns are negative, which tips the
  // feathers backwards, away from his face.
  for (const [turn, x, colour] of [
    [-0.56, -15.6, '#f4efe0'],
    [-0.16, -11, '#f4efe0'],
    [-0.36, -13.6, '#c8343c'],
  ] as const)
    draw_within(layer, place(x, -92, turn), () => {
      // The origin is at the belt: the shaft runs 24 below it and 20 above, and the feathers reach
      // 4 beyond the shaft.
      plain(layer, tube('0,24,2 0,-20,2', 4), 'wood', '#d8b478', 1, 0.8);
      paint_piece(layer, outline('0,-7,1 -4,-10 -4,-21,1 0,-24,1 4,-21,1 4,-10'), {
        material: 'cloth',
        colour,
        roundness: 2.2,
        outline: 0.9,
        relief_height: 2,
        relief_blur: 0.1,
        relief: (pen) => stroke(pen, '0,-6 0,-24', 1, RAISED, 1, [1, 1]),
      });
    });
}

/**
 * The piece at the neck comes first, and the wide mantle over the shoulders then covers its lower
 * edge. Their rings differ slightly in size, 3.5 and 3.9.
 */
export function collar(layer: Layer) {
  paint_piece(layer, outline('3,-158 18,-154 25,-153 24,-142 8,-140 0,-146'), {
    ...chain_mail(12, -148, 22, 3.5, 0.05),
    roundness: 8,
  });
  const shape = outline(
    '-2,-151 10,-147.6 20,-148.6 27,-144 31,-136 27,-132 18,-136 10,-132 2,-134 -8,-128 -17,-128 -22,-132 -16,-143',
  );
  paint_piece(layer, shape, {
    ...chain_mail(6, -138, 30, 3.9, 0.05),
    roundness: 8,
    lip: { width: 0.9, opacity: 0.35 },
    shadow: 0.5,
  });
}

/** The breastplate, worn over the surcoat. */
export function breastplate(layer: Layer) {
  paint_piece(
    layer,
    outline('-15,-136 4,-141 23,-137 30,-125 28,-110 22,-101 2,-98 -16,-101 -15,-110 -19,-124'),
    {
      material: 'metal',
      colour: STEEL,
      roundness: 14,
      lip: { width: 1, opacity: 0.6 },
      relief_height: 5,
      relief: (pen) => {
        stroke(pen, '16,-142 21,-122 14,-98', 5, RAISED, 1, [0.5, 0.5]);
        // This groove and the gold line painted below follow the same curve 3.4 apart, so they
        // should be moved as a pair.
        stroke(pen, '-16,-106 2,-103 24,-106', 2, SUNK, 1, [1, 1]);
      },
      paint: (pen) => stroke(pen, '-17,-102.6 2,-99.6 24,-102.6', 3, GOLD, 1, [1, 1]),
    },
  );
  // The plate covers the place where `trunk` painted the tower, so the tower is painted again on
  // top of it.
  tower(layer);
}

/** A plate over the shaft of the boot. */
export function greave(layer: Layer, { knee, ankle, size }: Leg, colour: string) {
  // `along` gives a space whose x axis runs from knee to ankle, and the shape is set in parts of
  // that length. For a length of 38 the plate starts at about 12.9 and comes to its point at 38,
  // which leaves the upper shaft of the boot bare. `size` changes only the roundness.
  along(layer, knee, ankle, (length) =>
    paint_piece(
      layer,
      outline(
        `${length * 0.34},-10,1 ${length * 0.7},-8.4 ${length - 2},-8.8,1 ${length},0 ${length - 3},6,1 ${length * 0.6},5 ${length * 0.36},7,1`,
      ),
      {
        material: 'metal',
        colour,
        roundness: 5 * size,
        lip: { width: 0.9, opacity: 0.6 },
        relief_height: 3,
        relief: (pen) => stroke(pen, `${length * 0.3},-2 ${length},-2`, 4, RAISED, 1, [1, 1]),
      },
    ),
  );
}
