// The surcoat over mail, a high collar, belt and skirt, and bolts at the hip.
import { emblem } from '../../screens/people/wardrobe/emblem.ts';
import { darker } from '../../tools/colour.ts';
import { chain_mail } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { drape, dusk, GOLD, hem, plate, WARM_LIP } from '../shared/war_gear.ts';
import { BLUE, CRIMSON, LEATHER, STEEL } from './colours.ts';

/**
 * Paints the knight's middle in two parts, and the order of the calls is the order of the layers.
 * This one lays mail, surcoat, neck and collar over each other; belt lays mail, three skirt
 * panels, the strap, the buckle and at last the bolts. The surcoat ends at about -88 and the skirt
 * starts at about -94, and that overlap hides the join when the chest turns. The shapes use the
 * figure's own coordinates, except for the bolts, which have their origin at the mouth of the
 * quiver.
 */
export function tors(layer: Layer) {
  paint_piece(
    layer,
    outline('-18,-136 -4,-144 14,-146 28,-140 35,-124 31,-106 25,-90 -12,-88 -18,-104 -22,-122'),
    {
      ...chain_mail(6, -116, 46, 4.2, 0.1),
      roundness: 13,
      outline: 1.2,
    },
  );
  // The surcoat, drawn in at the belt.
  paint_piece(
    layer,
    outline('-9,-142,1 4,-136 16,-136 26,-142,1 33,-124 29,-106 24,-90,1 -6,-88,1 -12,-106 -14,-124'),
    {
      material: 'cloth',
      colour: BLUE,
      roundness: 13,
      relief_height: 6,
      relief_blur: 0.9,
      lip: { width: 1, opacity: 0.35, colour: '#a8c8ff' },
      // Two raised spots round out the breast. The outer folds are 36 apart at the top and 20 at
      // the bottom, so the cloth seems gathered by the belt.
      relief: (pen) => {
        spot(pen, -2, -124, 12, 12, RAISED, 0.5);
        spot(pen, 22, -124, 10, 12, RAISED, 0.5);
        drape(
          pen,
          [
            ['-8,-112 -4,-100 0,-90', 3],
            ['28,-114 23,-100 20,-90', 3],
            ['8,-104 9,-96 10,-88', 3],
          ],
          0.7,
        );
      },
      paint: (pen) => {
        emblem(pen, 'knight', 20, -123, 25, GOLD);
        dusk(pen, 8, -89, 26, 7, 0.6);
      },
    },
  );
  hem(layer, '-14,-124,2.6 -12,-106,2.6 -7,-90,2.6');
  // The neck goes down to -147, well below the rim of the collar, which is painted after it and
  // hides the lower end.
  paint_piece(layer, outline('7,-166 20,-164 21,-148 6,-147 5,-156'), {
    material: 'skin',
    colour: '#b8744c',
    roundness: 8,
    outline: 0.9,
  });
  // A high collar of steel.
  plate(layer, '-8,-142 0,-147 14,-148 26,-143 24,-135 10,-130,1 -4,-134', STEEL, [
    [-8, -140],
    [27, -138],
    0.6,
  ]);
  hem(layer, '-8,-140,2.6 0,-134,2.8 10,-131,3 20,-134,2.8 26,-141,2.6');
  plate(
    layer,
    '0,-144 2,-156 9,-151.6 17,-151.6 26,-156 25,-144 12,-140',
    STEEL,
    [[-4, -146], [25, -146], 0.62],
    { roundness: 4 },
  );
  hem(layer, '2,-156,2.4 9,-151.4,2.6 17,-151.4,2.6 26,-156,2.4');
}

/** Bolts for the crossbow, feathers up, on the hip. */
function bolts(layer: Layer) {
  draw_within(layer, place(-17, -88, 0.42), () => {
    // The turn grows with the distance from the middle: 5 gives 0.175, about ten degrees outwards,
    // so the bolts fan out. The pale one stands upright and comes last, in front of the crimson
    // pair.
    for (const [x, colour] of [
      [-5, CRIMSON],
      [5, CRIMSON],
      [0, '#ece4d4'],
    ] as const)
      draw_within(layer, place(x, 0, x * 0.035), () => {
        paint_piece(layer, outline('-3,-2,1 -3.4,-9,1 -1,-12,1 -1,-15,1 1,-15,1 1,-12,1 3.4,-9,1 3,-2,1'), {
          material: 'cloth',
          colour,
          roundness: 2,
          outline: 0.8,
          paint: (pen) => {
            stroke(pen, '0,-15 0,0', 1.5, '#6a4428', 1, [1, 1]);
            // A barb starts on the shaft and climbs outwards: for -9 it goes from a height of -7.4
            // to -9, once to either side.
            for (const y of [-9, -6.4, -3.8])
              for (const side of [-1, 1])
                stroke(
                  pen,
                  [
                    [0, y + 1.6],
                    [side * 3.6, y],
                  ],
                  0.6,
                  '#2a1020',
                  0.6,
                  [1, 1],
                );
          },
        });
      });
    // The quiver comes after the bolts and starts at -1, so it covers the lower ends of the
    // shafts, which reach 0.
    paint_piece(layer, outline('-8,-1,1 8,-1,1 7,20 4,25 -4,25 -7,20'), {
      material: 'leather',
      colour: '#8a5430',
      roundness: 4.6,
      outline: 1,
      lip: WARM_LIP,
      relief_height: 2,
      relief: (pen) => stroke(pen, '0,0 0,12 0,24', 2, SUNK, 0.8, [1, 0.5]),
    });
    hem(layer, '-8.4,0,3 0,1,3 8.4,0,3');
  });
}

export function belt(layer: Layer) {
  paint_piece(layer, outline('-17,-88 24,-88 31,-80 33,-68 20,-64 4,-62 -14,-62 -26,-68 -24,-82'), {
    ...chain_mail(2, -78, 40, 4.2, 0.05),
    outline: 1.1,
  });
  // One panel of the skirt. The gold border is a wide stroke with a thin dark line along its
  // middle. Its path is not worked out from the outline but given by itself, mostly about three
  // units above the lower edge, so whoever reshapes a panel has to redraw both.
  const skirt = (points: string, folds: readonly (readonly [string, number])[], edge: string) =>
    paint_piece(layer, outline(points), {
      material: 'cloth',
      colour: BLUE,
      roundness: 7,
      relief_height: 7,
      relief_blur: 0.9,
      outline: 1.15,
      lip: { width: 1, opacity: 0.35, colour: '#a8c8ff' },
      relief: (pen) => drape(pen, folds),
      paint: (pen) => {
        dusk(pen, 4, -92, 30, 12, 0.6);
        stroke(pen, edge, 5, GOLD, 1, [1, 1]);
        stroke(pen, edge, 0.9, darker(GOLD, 0.6), 0.9, [1, 1]);
      },
    });
  skirt(
    '-17,-94,1 4,-92,1 3,-78 -2,-62,1 -11,-66 -19,-60 -29,-66 -38,-62 -52,-69,1 -38,-76 -26,-84',
    [
      ['-12,-92 -18,-78 -36,-66', 4.4],
      ['-6,-92 -10,-76 -19,-62', 4.4],
      ['0,-92 -1,-76 -6,-64', 4],
    ],
    '-52,-70.6 -38,-65 -29,-69 -19,-63.4 -11,-69 0,-65',
  );
  skirt(
    '18,-94,1 25,-94,1 33,-80 39,-62,1 32,-66 24,-60,1 20,-76',
    [['22,-92 27,-78 33,-64', 4.4]],
    '23,-63.4 32,-69 41,-64.4',
  );
  // The front panel comes last because it overlaps the other two, which leave the middle open
  // between 4 and 18.
  skirt(
    '1,-94,1 20,-94,1 25,-74 24,-54 29,-38,1 21,-42 15,-34 7,-41 -2,-36,1 1,-56 0,-76',
    [
      ['5,-92 6,-68 3,-42', 4.6],
      ['11,-92 13,-68 13,-40', 4.6],
      ['17,-92 20,-68 22,-42', 4.4],
    ],
    '-2,-39.4 7,-44.4 15,-37.6 21,-45.6 30,-41',
  );
  // The strap lies over the upper edges of the panels, so it has to follow them.
  paint_piece(layer, tube('-18,-94,8 2,-89,8.6 25,-94,8', 10, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 3.4,
    outline: 1,
    lip: WARM_LIP,
  });
  // The stone below sits at the middle of these four corners, about 9.8, -90.3, so move the two
  // together.
  plate(layer, '4,-96,1 15,-96.6,1 15.6,-84.6,1 4.6,-84,1', GOLD, undefined, { roundness: 2.4, outline: 1 });
  paint_piece(layer, ellipse(9.8, -90.4, 2.9), {
    material: 'leather',
    colour: CRIMSON,
    roundness: 2.6,
    gloss: 0.9,
    outline: 0.7,
  });
  bolts(layer);
}
