// The robe, open over a white panel, the cloak, and the short cape on the shoulders.
import type { Colour } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { GOLD } from '../shared/elf_hero/stuff.ts';
import { band, hanging_cloth, star } from '../shared/robes/cloth.ts';
import { NIGHT, PURPLE, WHITE } from './colours.ts';

/**
 * Ridges and valleys take turns across the cloth: at the top they start at x -14, -11, -8, -5, -2
 * and 2. A new fold needs both lines, placed between its neighbours, to keep light and shade
 * alternating.
 */
export function cloak(layer: Layer) {
  hanging_cloth(
    layer,
    '8,-150 -12,-148 -24,-128 -30,-96 -42,-66 -62,-42 -84,-32,1 -72,-26 -76,-10,1 -58,-16 -50,-2,1 -36,-14 -20,-6,1 -6,-20 6,-70 12,-120',
    NIGHT,
    {
      ridges: ['-14,-138 -28,-84 -76,-30', '-8,-132 -24,-72 -64,-18', '-2,-126 -16,-62 -44,-10'],
      valleys: ['-11,-136 -27,-78 -70,-24', '-5,-128 -20,-66 -54,-14', '2,-122 -10,-56 -30,-10'],
      width: 8,
    },
    {
      roundness: 13,
      bulge: 0.75,
      relief_height: 9,
      relief_blur: 1.2,
      paint: (pen) => {
        // Darkens the middle of the cloak, where the body hangs in front of it, so that the robe
        // stands out.
        spot(pen, -4, -80, 28, 64, '#14103a', 0.8);
        // The trimming repeats the zigzag of the hem slightly inside it. It is a separate list of
        // points and does not follow when the outline is changed.
        band(pen, '-83,-33 -71,-28 -74,-12 -58,-18 -50,-5 -36,-16 -20,-9 -6,-22', 3);
      },
      glaze: (pen) => {
        // The stars sit on the part that spreads out to the left, which the body leaves visible.
        for (const [x, y, size] of [
          [-60, -34, 5],
          [-44, -46, 4],
          [-46, -26, 4.4],
          [-33, -70, 3.6],
          [-28, -32, 3.6],
          [-64, -24, 3],
        ] as const)
          star(pen, x, y, size, '#f4cf6c');
      },
    },
  );
}

/** The skirt of the robe, open in front over a white panel. */
export function bottom(layer: Layer) {
  // The purple skirt comes first and the white panel is laid over its right side, so the skirt can
  // run on beneath the panel without an exact seam.
  hanging_cloth(
    layer,
    '-20,-101 10,-101 14,-80 14,-56 16,-34 18,-24,1 6,-20 -6,-26 -18,-17 -32,-25 -46,-18 -62,-25,1 -48,-48 -33,-76',
    PURPLE,
    {
      ridges: [
        '-16,-98 -28,-66 -53,-24',
        '-10,-98 -18,-62 -33,-24',
        '-3,-98 -7,-60 -16,-20',
        '3,-98 1,-62 -4,-24',
      ],
      valleys: ['-13,-98 -23,-62 -42,-21', '-6,-98 -12,-60 -25,-22', '0,-98 -3,-60 -10,-22'],
      width: 7,
    },
    {
      roundness: 12,
      relief_height: 9,
      paint: (pen) => {
        // The first shade lies below the belt, the second runs down along the edge of the white
        // panel and sets it off.
        spot(pen, -4, -92, 28, 18, '#24104e', 0.65);
        spot(pen, 8, -60, 12, 44, '#24104e', 0.3);
        // The trimming runs on to x 17, beneath the panel, which covers that end.
        band(pen, '-60,-28.6 -46,-22 -32,-29 -18,-21 -6,-30 6,-24 17,-28', 4.2);
      },
      glaze: (pen) => {
        for (const [x, y, size] of [
          [-33, -46, 5.4],
          [-20, -62, 4.6],
          [-16, -41, 5],
          [-44, -36, 3.8],
          [-25, -80, 3.6],
          [-8, -74, 3.2],
          [-3, -48, 3.6],
        ] as const)
          star(pen, x, y, size, '#ffd672');
      },
    },
  );
  // The panel widens towards the hem, from 11 at the top to about 15 between its two lower
  // corners.
  hanging_cloth(
    layer,
    '0,-100 11,-100 15,-78 15,-54 18,-32,1 12,-24 6,-31,1 5,-56 3,-78',
    WHITE,
    { ridges: ['6,-96 10,-66 12,-32'], valleys: ['9,-94 13,-64 15,-34'], width: 3.4 },
    {
      roundness: 5,
      relief_height: 3,
      paint: (pen) => {
        // A single gold line goes down the left edge, along the point of the hem and up the right
        // edge, so the border has no joins at the corners.
        stroke(pen, '1.4,-100 4,-78 6,-56 7,-32 12,-25.6 17,-32 14.4,-54', 1.9, GOLD, 1, [1, 1]);
        star(pen, 11, -43, 4.2, PURPLE);
        // The shade at the top comes last and also dims the gold there, as if the belt threw it.
        spot(pen, 6, -94, 12, 12, '#4a3a74', 0.6);
      },
    },
  );
}

/**
 * Builds the upper body from the cloth outwards: robe, belt, the two bottles hanging from it, and
 * the buckle on top. The belt covers the lower end of the robe, so it has to follow it.
 */
export function tors(layer: Layer) {
  hanging_cloth(
    layer,
    '-18,-138 -4,-147 10,-144 18,-133 19,-118 13,-97 -3,-93 -20,-97 -20,-112 -23,-126',
    PURPLE,
    {
      ridges: ['-14,-126 -12,-110 -15,-97', '-4,-124 -4,-108 -5,-96', '15,-126 13,-110 9,-98'],
      valleys: ['-9,-124 -8,-108 -10,-96', '2,-118 3,-106 1,-96'],
      width: 4.6,
    },
    {
      roundness: 15,
      relief_height: 7,
      paint: (pen) => {
        spot(pen, 8, -116, 14, 24, '#24104e', 0.55);
        // The white strip continues the panel of the skirt upwards, ending near x 10 where the
        // panel begins. The gold line after it marks its left edge.
        stroke(pen, '2,-146 9,-122 10,-96', 7, WHITE, 1, [1, 1]);
        stroke(pen, '-2,-146 5,-122 6,-96', 1.6, GOLD, 1, [1, 1]);
      },
    },
  );
  paint_piece(layer, tube('-21,-98.6,8 -4,-94.6,8.6 14,-98.6,8', 8, false), {
    material: 'metal',
    colour: GOLD,
    roundness: 4,
    outline: 1,
    relief_height: 1.4,
    relief_blur: 0.1,
    relief: (pen) => {
      // Grooves at x -17, -12.6, -8.2, -3.8 and 0.6. The loop stops before 4 because the buckle, 6
      // to either side of x 8, covers the belt from 2 on.
      for (let x = -17; x < 4; x += 4.4) stroke(pen, `${x},-103 ${x},-90`, 1, SUNK, 0.9, [1, 1]);
    },
  });
  // The bottles come after the belt, so their corks and necks lie in front of it.
  vial(layer, -14, -87, '#ff5a4a');
  vial(layer, -5, -85.4, '#3fd0c0');
  draw_within(layer, place(8, -96.6, -0.12), () => {
    plain(layer, ellipse(0, 0, 6, 6.6), 'metal', GOLD, 3, 1);
    paint_piece(layer, ellipse(0, 0, 3.4, 4), {
      material: 'skin',
      colour: '#5cc8f4',
      roundness: 3,
      outline: 0.8,
      gloss: 1,
    });
  });
}

/** A small bottle on the belt. */
function vial(layer: Layer, x: number, y: number, colour: Colour) {
  // The point given is the middle of the bottle's belly, and the rest is measured from it. With y
  // -87 the cork reaches from -95 to -90.
  plain(
    layer,
    outline(`${x - 1.8},${y - 8},1 ${x + 1.8},${y - 8},1 ${x + 1.8},${y - 3},1 ${x - 1.8},${y - 3},1`, 2),
    'wood',
    '#b88a54',
    1.4,
    0.7,
  );
  // The glass starts at y - 4.4 while the cork goes down to y - 3, so painting the glass second
  // makes the cork look pushed into the neck.
  paint_piece(
    layer,
    outline(
      `${x - 1.8},${y - 4.4},1 ${x + 1.8},${y - 4.4},1 ${x + 2},${y - 1} ${x + 4},${y + 4} ${x},${y + 7.6} ${x - 4},${y + 4} ${x - 2},${y - 1}`,
    ),
    {
      material: 'skin',
      colour,
      roundness: 4,
      outline: 0.9,
      gloss: 0.9,
      glaze: (pen) => {
        // A soft gleam low on the right and a thin one along the left shoulder make it round. Both
        // are measured from x and y and move with the bottle.
        spot(pen, x + 1.4, y + 4.6, 2.4, 2, '#ffffff', 0.6);
        stroke(pen, `${x - 2.4},${y + 4} ${x - 2},${y + 1} ${x - 0.8},${y - 1}`, 1, '#ffffff', 0.9);
      },
    },
  );
}

/** A short cape over the near shoulder, held by a moon. */
export function cape(layer: Layer) {
  // Made like the cloak, with ridges and valleys in turn, but just two of each, since the cloth is
  // short.
  hanging_cloth(
    layer,
    '12,-147 0,-152 -14,-148 -25,-137 -32,-121,1 -20,-116 -8,-112 6,-116,1 11,-130',
    NIGHT,
    {
      ridges: ['-4,-147 -15,-134 -26,-120', '4,-144 -2,-130 -6,-114'],
      valleys: ['0,-146 -9,-132 -16,-117', '7,-143 4,-130 3,-117'],
      width: 4.8,
    },
    {
      relief_height: 6,
      paint: (pen) => {
        // The trimming stays about 3 to 4 above the hem: at x -20 the hem is at -116 and the band
        // at -119.6. With a width of 3.4 a narrow strip of night blue remains below it.
        band(pen, '-31,-124 -20,-119.6 -8,-115.6 7,-119.6', 3.4);
      },
      glaze: (pen) => star(pen, -12, -131, 5.4, '#f4cf6c'),
    },
  );
}
