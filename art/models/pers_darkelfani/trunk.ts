// Lames that meet in a keel, and a torn skirt under a star.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, read_points, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { folds } from '../shared/cloth.ts';
import { metal } from '../shared/steel.ts';
import { COOL_LIP, DARK, GLOW, glowing, PINK_LIP, PLUM, SILVER, SKIN, VIOLET_STEEL } from './colours.ts';

/**
 * Paints the dark elf's torso and his belt with its skirt, as layers of cloth, leather and metal.
 * Within both functions the order of calls is the order of covering, so what lies deepest is
 * painted first. Shapes are strings of x,y points in the figure's space, where y is negative above
 * the ground. The `relief` callbacks raise or sink the surface, while `glaze` and `paint` lay
 * colour on it.
 */
const TRUNK = outline(
  '-14,-104 -17,-120 -20,-138 -15,-154 0,-162 20,-163 35,-156 42,-142 38,-128 29,-114 27,-103 8,-98',
);

/**
 * The neck comes first and the collar last, so that armour and collar hide the neck's lower end.
 * Painting the collar before the breastplate would bury its base under the metal.
 */
export function tors(layer: Layer) {
  paint_piece(layer, tube('10,-156,20 20,-164,16 26,-174,15'), {
    material: 'cloth',
    colour: darker(SKIN, 0.2, '#3a1c50'),
    roundness: 8,
  });
  // This base plate lies beneath the lames and the breastplate and shows where they leave gaps.
  // The `open_at` point sits on its upper edge, where the neck comes in.
  metal(layer, TRUNK, '#5c4c80', 15, {
    relief_height: 4,
    open_at: [[20, -162, 10]],
    relief: (pen) => spot(pen, 24, -140, 14, 12, RAISED, 0.8),
  });
  // Lames that meet in a keel, lowest first; each upper one covers the one below.
  for (const [x, y, size] of read_points<readonly number[]>('8,-108,0.84 9,-118,0.9 11,-128,1'))
    draw_within(layer, place(x, y, -0.06, size), () =>
      metal(
        layer,
        outline('-28,-9,1 -10,-4 10,0 22,-4 30,-10,1 27,1 20,6 11,11,1 -4,8 -19,3'),
        VIOLET_STEEL,
        5,
        {
          edge_softness: 0.1,
          shadow: 0.55,
          relief_height: 2,
          // The ridge stands near the middle of the lame, at x 10 to 11. Repeated on all three
          // lames, it lines up into one keel.
          relief: (pen) => stroke(pen, '10,-1 10.6,4 11,11', 2, RAISED, 1, [1, 1]),
          // The pale line follows the lower edge in the lame's own space, so it shrinks with the
          // lame: at size 0.84 its width of 1.8 becomes about 1.5.
          glaze: (pen) =>
            stroke(pen, '-27,-7 -19,1.6 -4,6.6 11,9.4 20,4.6 29,-8', 1.8, '#dcdff2', 0.95, [0.6, 0.6]),
        },
      ),
    );
  metal(
    layer,
    outline(
      '-20,-140 -15,-154,1 -2,-150 12,-146 24,-149 34,-156,1 42,-143 38,-131 28,-126 19,-119,1 4,-122 -12,-126',
    ),
    lighter(VIOLET_STEEL, 0.12),
    9,
    {
      edge_softness: 0.1,
      shadow: 0.55,
      relief_height: 3.4,
      // One raised stroke carries the keel on up the breastplate; the three sunk ones are grooves
      // that slant in towards it.
      relief: (pen) => {
        stroke(pen, '14,-146 18,-134 19,-120', 2.6, RAISED, 1, [0.8, 0.8]);
        for (const line of ['-10,-150 0,-138 14,-124', '-17,-144 -8,-134 6,-123', '30,-153 30,-140 24,-124'])
          stroke(pen, line, 1.8, SUNK, 0.8);
      },
      glaze: (pen) => {
        stroke(
          pen,
          '-19,-140 -12,-127.6 4,-123.6 19,-120.8 28,-127.4 37.4,-132',
          2,
          '#dcdff2',
          0.95,
          [0.6, 0.6],
        );
        glowing(pen, '-13,-151 -2,-146 13,-141 25,-145 34,-152', 1.8);
      },
    },
  );
  // A high collar with points.
  paint_piece(
    layer,
    outline('-8,-155 -6,-168 -14,-182,1 3,-175 9,-164 19,-158 31,-160 36,-173,1 40,-158 31,-149 14,-147'),
    {
      material: 'cloth',
      colour: darker(PLUM, 0.12),
      roundness: 5,
      bulge: 0.4,
      lip: PINK_LIP,
      relief_height: 4,
      relief: (pen) => {
        for (const line of ['4,-172 6,-160 8,-148', '16,-160 17,-154 16,-146', '30,-160 30,-154 27,-148'])
          fold(pen, line, 2.4, 0.7);
      },
      paint: (pen) => stroke(pen, '-13,-181 3,-174 9,-163 19,-157 31,-159 36,-172', 3.2, SILVER, 1, [1, 1]),
    },
  );
}

/**
 * `flap` holds what the two skirt pieces share. `hem` repeats the lower points of `shape` almost
 * exactly, so a change to the torn edge needs the same change in the hem, or the silver leaves the
 * cloth.
 */
export function belt(layer: Layer) {
  const flap = (
    shape: string,
    ridges: readonly string[],
    valleys: readonly string[],
    hem: string,
    colour: Colour,
  ) =>
    paint_piece(layer, outline(shape), {
      material: 'cloth',
      colour,
      roundness: 7,
      rim: 0.15,
      relief_height: 7,
      relief_blur: 0.8,
      lip: PINK_LIP,
      relief: (pen) => folds(pen, ridges, valleys, 5),
      paint: (pen) => {
        // Darkens the cloth around the waist, where the strap will lie over it.
        spot(pen, 4, -100, 30, 16, '#2a0c34', 0.8);
        stroke(pen, hem, 4, SILVER, 1, [0.7, 0.7]);
      },
    });
  // The far flap goes first and in a darker plum, so the main flap overlaps it and it reads as
  // further back.
  flap(
    '6,-106 27,-105 36,-90 44,-72 52,-60,1 38,-64 31,-52,1 23,-68 12,-62',
    ['20,-102 30,-82 42,-64', '14,-102 19,-82 27,-62'],
    ['17,-102 24,-82 33,-64'],
    '50,-60 38,-64 31,-54 23,-68 12,-62',
    darker(PLUM, 0.22),
  );
  flap(
    '-15,-107 14,-103 18,-86 21,-70 26,-50,1 13,-61 5,-45,1 -3,-64 -14,-57,1 -15,-74 -34,-75,1 -25,-90',
    ['-8,-104 -16,-88 -28,-76', '0,-102 -4,-84 -11,-62', '9,-102 12,-80 18,-56'],
    ['-4,-102 -10,-86 -17,-70', '5,-102 5,-80 5,-54'],
    '25,-52 13,-61 5,-47 -3,-64 -14,-59 -15,-74 -33,-75',
    PLUM,
  );
  paint_piece(layer, tube('-17,-106,8 6,-101,9 29,-105,8', 8, false), {
    material: 'leather',
    colour: DARK,
    roundness: 3.6,
    lip: COOL_LIP,
  });
  // Six tips, the points that end in 1, alternate with six inner points around (10, -101), which
  // is also the centre of the glowing stone painted next.
  metal(
    layer,
    outline(
      '8,-112,1 13,-106 23,-109,1 18,-101 22,-93,1 14,-95 10,-84,1 6,-95 -2,-94,1 2,-101 -2,-110,1 5,-107',
    ),
    SILVER,
    4,
    {
      edge_softness: 0.08,
    },
  );
  paint_piece(layer, ellipse(10, -101, 3.6, 4), {
    material: 'metal',
    colour: GLOW,
    roundness: 3.6,
    outline: 0.8,
  });
}
