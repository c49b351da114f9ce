// The man from the belt up: a quilted coat over bare skin, and a cord with claws.

import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { leaf_scales } from '../shared/details.ts';
import { blend, muscles, shaggy_fur } from '../shared/hide.ts';
import { BRONZE, FUR_TIPS, GOLD, RED, SKIN, TRIM } from './colours.ts';

/**
 * Paints the man's upper body and his gear as stacked pieces, where a later piece covers an
 * earlier one. The bare neck and chest go down first, then the coat, then the cord of claws over
 * its lapel. The breast plates, skirt and quiver are separate entry points that share nothing but
 * the layer they are given. Most shapes are written straight in the figure's own coordinates, with
 * y growing downwards, so moving one piece means moving its neighbours too. Claws and arrows are
 * drawn around their own origin and then placed.
 */
export function trunk(layer: Layer) {
  const chest =
    '14,-116 18,-132 10,-146 8,-162 20,-173 38,-178 56,-171 62,-158 56,-140 50,-126 50,-112 32,-106';
  paint_piece(layer, tube('40,-170,16 44,-180,15 46,-188,14'), {
    material: 'skin',
    colour: darker(SKIN, 0.1, '#8a3a30'),
    roundness: 7,
  });
  paint_piece(layer, outline(chest), {
    material: 'skin',
    colour: SKIN,
    roundness: 17,
    relief_height: 6,
    relief_blur: 1,
    relief: (pen) =>
      muscles(pen, [
        ['20,-160 30,-153 42,-155', 13, 0.8],
        ['46,-155 54,-154 60,-160', 11, 0.8],
        ['22,-150 34,-146 44,-149 56,-148', 3, -0.9],
        ['44,-168 44,-146 42,-116', 3, -0.9],
        ['34,-140 38,-139 42,-140', 7, 0.6],
        ['34,-129 38,-128 42,-129', 7, 0.6],
        ['47,-140 50,-139 53,-141', 6, 0.5],
        ['46,-129 48,-128 51,-129', 6, 0.5],
        ['28,-144 30,-130 32,-118', 3, -0.6],
      ]),
    paint: (pen) => {
      spot(pen, 40, -120, 20, 10, '#a4522a', 0.7);
      spot(pen, 24, -150, 12, 10, '#b84c36', 0.2);
    },
  });
  // The coat's front edge runs from 37,-170 back to 30,-160 and down to 45,-114, while the chest
  // reaches x = 62. The skin to the right of that edge therefore stays bare. Painting the coat
  // before the chest would bury it.
  coat(layer);
  cord_of_claws(layer);
}

/** Claws on a cord. */
function cord_of_claws(layer: Layer) {
  paint_piece(layer, tube('33,-173,1.8 36,-163,1.8 45,-158,1.8 53,-163,1.6 55,-169,0.6'), {
    material: 'leather',
    colour: '#4a2a20',
    roundness: 0.9,
    outline: 0.5,
  });
  // Each row holds x, y and turn. The lowest claw hangs straight and the turns grow to 0.5 on
  // either side, so the tips spread outwards like a fan.
  for (const [x, y, turn] of [
    [36.4, -162, 0.5],
    [40.6, -159, 0.25],
    [45, -157.6, 0],
    [49.6, -159.4, -0.25],
    [53.6, -162.4, -0.5],
  ] as const) {
    // The claw's root lies at y = -2 to -1 around the origin, so it overlaps the cord and no gap
    // shows.
    draw_within(layer, place(x, y, turn), () =>
      paint_piece(layer, outline('-1.8,-1 0,-2 1.8,-1 1.4,4 -0.8,8,1 -0.6,4'), {
        material: 'bone',
        colour: '#efe0bc',
        roundness: 1.6,
        outline: 0.6,
      }),
    );
  }
}

/** Lacquered plates over the open breast; the better ones are gilded. */
export function breast_plates(layer: Layer, gilded: boolean) {
  leaf_scales(layer, {
    x: 34,
    top: -158,
    rows: 6,
    // One half width for each row, from 20 at the top to 14 at the bottom. The list has to be as
    // long as `rows`: a seventh row would read undefined.
    half: (row) => [20, 20, 18, 16, 15, 14][row],
    scale: gilded ? '#f0c050' : '#c0442c',
    shade: gilded ? '#6a2a14' : '#4a1418',
    material: gilded ? 'metal' : 'leather',
  });
  // The bar along the top stays bronze for both grades of plates.
  paint_piece(layer, tube('12,-166,4 34,-160,5 57,-166,4'), {
    material: 'metal',
    colour: BRONZE,
    roundness: 2.4,
    outline: 0.9,
  });
}

/** A quilted coat without sleeves, open over the chest. */
function coat(layer: Layer) {
  paint_piece(
    layer,
    outline('12,-112 15,-130 6,-146 5,-163 16,-173 32,-177 37,-170 30,-160 31,-146 38,-130 45,-114 30,-106'),
    {
      material: 'cloth',
      colour: GOLD,
      roundness: 13,
      relief_height: 4,
      relief_blur: 0.5,
      lip: { width: 1, opacity: 0.3 },
      relief: (pen) => {
        // Six seams of the quilting, 5.4 apart. Each sunk seam has a broader raised pad 2.6 to its
        // right, about halfway to the next seam. The first seam starts at x = 8 and its pad at
        // 10.6.
        for (let line = 0; line < 6; line++) {
          const x = 4 + line * 5.4;
          stroke(pen, `${x + 4},-176 ${x},-150 ${x + 9},-126 ${x + 11},-108`, 1.3, SUNK, 0.45, [1, 1]);
          stroke(
            pen,
            `${x + 6.6},-176 ${x + 2.6},-150 ${x + 11.6},-126 ${x + 13.6},-108`,
            2.8,
            RAISED,
            0.3,
            [1, 1],
          );
        }
      },
      paint: (pen) => blend(pen, [30, -140], [10, -108], darker(GOLD, 0.4, '#7a2a20'), 0.5),
    },
  );
  const lapel = '35,-177 29,-161 30,-146 37,-130 46,-114';
  // Turns the points into a tube of even width: each space, and the end of the text, becomes ',6.4
  // ', so '35,-177 29,-161' gives '35,-177,6.4 29,-161,6.4'. The points in `lapel` must be parted
  // by single spaces, or a width would be put in twice.
  paint_piece(layer, tube(lapel.replace(/ |$/g, ',6.4 ').trim(), 10, false), {
    material: 'cloth',
    colour: RED,
    roundness: 2.6,
    outline: 0.9,
    lip: { width: 0.8, opacity: 0.35, colour: '#ff9a70' },
    // The gold thread reuses the untouched `lapel` line, so it keeps to the middle of the tube
    // when the line is changed.
    paint: (pen) => stroke(pen, lapel, 1.5, lighter(GOLD, 0.3), 0.95, [1, 1]),
  });
}

/** The skirt of the coat, which lies over the withers and hides where man and horse meet. */
export function skirt(layer: Layer) {
  // Paints one hanging panel of cloth. Each fold is a line, a width and a side of 1 or -1, which
  // is handed on to `fold`.
  const panel = (shape: string, hem: string, folds: readonly (readonly [string, number, number])[]) =>
    paint_piece(layer, outline(shape), {
      material: 'cloth',
      colour: GOLD,
      roundness: 8,
      relief_height: 6,
      relief_blur: 0.8,
      lip: { width: 1, opacity: 0.3 },
      relief: (pen) => {
        for (const [line, width, side] of folds) fold(pen, line, width, 0.6, side);
      },
      paint: (pen) => {
        // The red band goes first and the thin gold line on top of it. In the long panel the hem
        // runs about 2 above the lower edge, so a band 4.4 wide just reaches that edge.
        stroke(pen, hem, 4.4, RED, 0.95, [1, 1]);
        stroke(pen, hem, 1, lighter(GOLD, 0.3), 0.95, [1, 1]);
      },
    });
  panel('36,-118 50,-119 55,-112 58,-104 50,-101 40,-101,1 35,-108', '39,-103 48,-102.6 58,-106', [
    ['43,-116 45,-109 46,-99', 3.4, 1],
  ]);
  // The long panel comes second because it overlaps the front one between x = 35 and 42.
  panel(
    '12,-119 42,-117 41,-109 39,-101,1 28,-99 17,-100 8,-103 0,-108,1 6,-113',
    '0,-109 8,-105 17,-102 28,-101 39,-103',
    [
      ['19,-116 15,-108 11,-100', 3.6, -1],
      ['30,-114 29,-106 27,-98', 3.6, 1],
    ],
  );
  const hem = { length: 9, width: 6 };
  // The fur follows the two hems with nearly the same points, so a changed hem needs its line
  // changed here as well. It comes after both panels to lie over their edges.
  shaggy_fur(
    layer,
    [
      { ...hem, line: '38,-104 48,-103 58,-107', count: 12, from: 1.7, to: 1.1 },
      { ...hem, line: '-1,-110 8,-105 17,-102 28,-101 39,-103', count: 22, from: 2.2, to: 1.5 },
    ],
    TRIM,
    { seed: 4, tips: FUR_TIPS },
  );
  // The belt is painted after the panels because it covers their upper edges, which lie at y =
  // -117 to -119.
  paint_piece(layer, tube('12.6,-121,9 32,-114.6,10.6 50.6,-120,9', 10, false), {
    material: 'cloth',
    colour: RED,
    roundness: 4.6,
    relief_height: 3,
    lip: { width: 0.8, opacity: 0.35, colour: '#ff9a70' },
    relief: (pen) => {
      stroke(pen, '12,-122 32,-116 51,-121.6', 1.5, SUNK, 0.9, [1, 1]);
      stroke(pen, '12,-118.6 32,-112.4 51,-118', 1.2, SUNK, 0.7, [1, 1]);
    },
  });
  paint_piece(layer, ellipse(41, -115.4, 6, 5.6), {
    material: 'metal',
    colour: BRONZE,
    roundness: 4,
    outline: 1,
    relief_height: 2,
    // The raised middle repeats the centre of the buckle, since relief is drawn in the same
    // coordinates as the piece. Move both together.
    relief: (pen) => spot(pen, 41, -115.4, 3, 3, RAISED, 1),
  });
}

/**
 * Arrows first, then the leather body, then the bronze bands. This order makes the shafts vanish
 * into the mouth of the quiver.
 */
export function quiver(layer: Layer) {
  // Each row holds x, y, turn and the colour of the feathers. An arrow lies along its own x axis,
  // so a turn of -2.5 points it up and backwards: its end at 34 lands near -45,-136.
  for (const [x, y, turn, colour] of [
    [-18, -116, -2.5, '#f0ead8'],
    [-12, -121, -2.1, '#f0ead8'],
    [-16, -118, -2.36, '#c0313a'],
    [-14, -119, -2.22, '#f0ead8'],
  ] as const) {
    draw_within(layer, place(x, y, turn), () => {
      paint_piece(layer, tube('-8,0,2.2 34,0,2.2'), {
        material: 'wood',
        colour: '#c9a468',
        roundness: 1,
        outline: 0.8,
      });
      paint_piece(layer, outline('16,0,1 19,-4.6,1 32,-4.6,1 34,0,1 32,4.6,1 19,4.6,1'), {
        material: 'cloth',
        colour,
        roundness: 2.5,
        outline: 0.9,
        relief_height: 2,
        relief_blur: 0.1,
        relief: (pen) => {
          stroke(pen, '16,0 34,0', 1, RAISED, 1, [1, 1]);
          // Six pairs of barbs from 18 to 31. The last pair ends at 33.4, still within the
          // feather's end at 34, and the strokes go to 5 on each side to cut right through the
          // edge at 4.6.
          for (let barb = 0; barb < 6; barb++) {
            const at = 18 + barb * 2.6;
            stroke(pen, `${at},0 ${at + 2.4},-5`, 0.6, SUNK, 0.8, [1, 1]);
            stroke(pen, `${at},0 ${at + 2.4},5`, 0.6, SUNK, 0.8, [1, 1]);
          }
        },
      });
    });
  }
  paint_piece(layer, tube('8,-84,12 -5,-101,15 -16,-116,17', 10, false), {
    material: 'leather',
    colour: '#6a3a26',
    roundness: 7,
    relief_height: 2,
    lip: { width: 0.9, opacity: 0.4, colour: '#ffd0a0' },
    paint: (pen) => {
      stroke(pen, '10,-91 -9,-116', 1, '#e0b070', 0.8, [1, 1]);
      // The knots step down the quiver's length from 2,-93 to -10.6,-108.6, in the direction of
      // the widening mouth.
      for (let knot = 0; knot < 4; knot++) spot(pen, 2 - knot * 4.2, -93 - knot * 5.2, 2.4, 2.4, GOLD, 1);
    },
  });
  // The first band crosses the mouth and covers the rim where the arrows go in; the second holds
  // the narrow end.
  for (const strap of ['-24,-109,4.4 -15,-115,5 -8,-122,4.4', '-4,-87,3.6 3,-91,4 9,-94,3.6']) {
    paint_piece(layer, tube(strap), { material: 'metal', colour: BRONZE, roundness: 2, outline: 0.9 });
  }
}
