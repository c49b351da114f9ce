// A coat with tails, a belt full of useful things, and a large pointed collar.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, read_points, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { cloth, GOLD, GOLD_LIP, LILAC, metal, VIOLET } from './materials.ts';

/**
 * Paints the clothing of a figure's trunk as separate pieces from back to front, so that later
 * pieces cover the edges of earlier ones. The coat goes down as tails, body, chest, belt and pouch
 * in that order, and the level decides what sits on the chest: two rivets at 0, a metal plate at 1
 * and 2. The collar is a routine of its own, so that it can go on after chin and arms. The
 * routines share one set of coordinates in which y grows downwards.
 */
export function coat(layer: Layer, level: 0 | 1 | 2) {
  // Coat tails behind him, then the coat itself.
  paint_piece(
    layer,
    outline('-8,-44 -22,-38 -36,-26 -50,-20,1 -44,-14 -46,-6,1 -34,-10 -26,-6,1 -16,-16 -4,-26'),
    {
      ...cloth({ roundness: 6, outline: 1.1 }),
      relief: (pen) => {
        fold(pen, '-12,-38 -26,-26 -44,-16', 4);
        fold(pen, '-8,-32 -18,-20 -28,-10', 3.4);
      },
      // The trim repeats the lower hem of the tails outline, about a unit off at most points. The
      // two are not linked, so a changed hem needs the same change here.
      paint: (pen) => stroke(pen, '-51,-20 -45,-13.6 -46,-7 -34,-11 -26,-7', 3, GOLD, 1, [1, 1]),
    },
  );
  paint_piece(
    layer,
    outline(
      '-13,-62 0,-67 14,-64 20,-54 21,-42 20,-32 22,-20,1 14,-24 8,-17,1 0,-23 -7,-16,1 -12,-22 -21,-18,1 -20,-32 -18,-46',
    ),
    {
      ...cloth({ roundness: 13, outline: 1.1 }),
      relief: (pen) => {
        spot(pen, 6, -42, 14, 12, RAISED, 0.6);
        fold(pen, '-10,-34 -13,-26 -15,-20', 3.2);
        fold(pen, '12,-34 16,-28 18,-22', 3);
        stroke(pen, '7,-62 12,-46 9,-22', 2, SUNK, 0.9, [1, 1]);
      },
      paint: (pen) => {
        // This trim runs along the coat's zigzag hem, 2 to 2.6 units above it: the hem point 8,-17
        // becomes 8,-19.4. Reshape both together.
        stroke(pen, '-21,-20 -12,-24.6 -7,-18.4 0,-25.4 8,-19.4 14,-26.4 22,-22.4', 2.8, GOLD, 1, [1, 1]);
        stroke(pen, '4,-64 9,-46 6,-24', 2.2, GOLD, 1, [1, 1]);
      },
    },
  );
  // Level 0 is falsy and gets the two rivets. The test also narrows the type to 1 or 2, which is
  // what breastplate accepts.
  if (level) breastplate(layer, level);
  else for (const [x, y] of read_points<Point>('12,-58 14.6,-50')) rivet(layer, x, y, 1.8, GOLD);
  paint_piece(layer, tube('-20,-35,6 2,-30,6.6 21,-34,6'), {
    material: 'leather',
    colour: '#33264a',
    roundness: 3,
    lip: GOLD_LIP,
  });
  // The opening in the buckle lets the belt show through, so the belt has to be painted first.
  paint_piece(
    layer,
    outline('6,-35,1 14,-35.6,1 14.6,-27,1 6.6,-26.4,1'),
    metal({ roundness: 2.4, holes: [outline('8.4,-33,1 12,-33.2,1 12.4,-29.4,1 8.8,-29,1')] }),
  );
  // Pouch and phial.
  paint_piece(layer, outline('-16,-33 -5,-31 -4,-21 -9,-17 -16,-18 -19,-25'), {
    material: 'leather',
    colour: '#b8783c',
    roundness: 5,
    lip: GOLD_LIP,
  });
  // The flap goes over the upper half of the pouch, and the rivet that closes it has to come last.
  paint_piece(layer, outline('-17,-34,1 -4,-31.6,1 -5,-25 -11,-23.6,1 -17.6,-27'), {
    material: 'leather',
    colour: '#9c5c2c',
    roundness: 3,
    lip: GOLD_LIP,
    outline: 0.8,
  });
  rivet(layer, -10.6, -26, 1.5, GOLD);
}

/** A large pointed collar over the shoulders, in front of chin and arms. */
export function collar(layer: Layer) {
  paint_piece(
    layer,
    outline(
      '-15,-71 -6,-67 8,-62.6 21,-64 30,-69 34,-61,1 26,-58 24,-51,1 16,-57 9,-49,1 1,-57 -8,-50,1 -12,-59 -24,-58,1',
    ),
    {
      ...cloth({
        colour: LILAC,
        roundness: 5,
        lip: { width: 0.8, opacity: 0.6, colour: '#ffffff' },
        outline_colour: '#3a2a5c',
      }),
      shadow: 0.5,
      relief: (pen) => {
        for (const fold_line of [
          '-10,-66 -18,-59',
          '-4,-64 -8,-52',
          '8,-62 9,-50',
          '18,-63 23,-53',
          '27,-66 33,-62',
        ])
          stroke(pen, fold_line, 2.2, RAISED, 0.8, [0.4, 0.4]);
        // These four grooves lie between the five ridges above: the one starting at x -7 falls
        // between the ridges starting at -10 and -4.
        for (const fold_line of ['-7,-64 -11,-58', '2,-62 1,-57', '13,-62 16,-57', '23,-64 26,-59'])
          stroke(pen, fold_line, 2.2, SUNK, 0.8, [0.4, 0.4]);
      },
    },
  );
  // The rivets sit at four lower points of the collar's outline, such as -8,-50.6 beside the point
  // -8,-50, and must move with them.
  for (const [x, y] of read_points<Point>('-23,-58 -8,-50.6 9,-49.4 24,-51.6')) rivet(layer, x, y, 2.1, GOLD);
}

/** A brass breastplate with a star on it; at level 2 it is golden and has lames below. */
function breastplate(layer: Layer, level: 1 | 2) {
  // The lower lame is painted first, so the upper one overlaps it, and the plate then covers the
  // top of both. In the middle the lames are 8 wide but only 5 apart: for y -33 the band runs from
  // -35 to -27, for -38 from -40 to -32. The belt later hides the lower edge.
  if (level === 2)
    for (const y of [-33, -38])
      paint_piece(
        layer,
        tube([
          [-17, y - 3, 7],
          [2, y + 2, 8],
          [20, y - 2, 7],
        ]),
        metal({ colour: '#8a70d8', roundness: 3.4 }),
      );
  paint_piece(
    layer,
    outline('-13,-61 0,-60 13,-62 19,-54 19,-44 10,-38 1,-36,1 -10,-39 -17,-45 -17,-54'),
    metal({ colour: level === 2 ? '#ffc850' : '#d89a4c', roundness: 9, outline: 1, lip: GOLD_LIP }),
  );
  // The star is drawn around its own centre and then shifted, so its top point 0,-9 lands at
  // 5,-57.
  draw_within(layer, place(5, -48), () =>
    paint_piece(
      layer,
      outline('0,-9,1 2.4,-2.6,1 9,-2,1 3.8,2,1 5.4,8,1 0,4.4,1 -5.4,8,1 -3.8,2,1 -9,-2,1 -2.4,-2.6,1'),
      metal({ colour: level === 2 ? '#6fe0ff' : VIOLET, roundness: 2.4 }),
    ),
  );
}
