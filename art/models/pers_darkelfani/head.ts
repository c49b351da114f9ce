// White hair in the wind, and a long ear.
import { soft_flesh } from '../../people/faces/face.ts';
import { tress } from '../../people/hair/tress.ts';
import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, read_points } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { metal } from '../shared/steel.ts';
import { HAIR, SILVER, SKIN } from './colours.ts';
import { FACE, features } from './face.ts';

const LINE = 2.4;

export function head(layer: Layer) {
  const { painting } = layer;
  const { line_weight } = painting;
  painting.line_weight = line_weight * 1.35;
  const strands = (list: readonly (readonly [string, number, number])[]) => {
    for (const [points, width, light] of list)
      tress(layer, points, width, {
        colour: light < 0 ? darker(HAIR, -light, '#4a3a78') : lighter(HAIR, light, '#ffffff'),
        base: '#8a80b0',
      });
  };
  strands([
    ['-4,-44 -44,-20 -60,20 -90,44 -132,42', 26, -0.4],
    ['-4,-40 -30,0 -44,44 -70,76 -112,90', 28, -0.45],
    ['0,-30 -20,14 -24,50 -44,86 -70,112', 24, -0.5],
  ]);
  paint_piece(layer, outline(FACE), {
    ...soft_flesh({ skin: SKIN, hair: HAIR, gaunt: 0.9, red_strength: 0.7 }, '#7a2a6a', '#4a2a5c'),
    // Skin shaded as cloth, whose shadows are violet. Those of real skin would make him brown.
    material: 'cloth',
    gloss: 0.2,
    bulge: 0.8,
    relief_height: 10,
    paint: (pen) => {
      spot(pen, 8, -24, 26, 18, lighter(SKIN, 0.4, '#f4e8ff'), 0.6);
      spot(pen, 2, 1, 14, 9, '#4a2470', 0.6);
      spot(pen, 29, 1, 9, 8, '#4a2470', 0.6);
      spot(pen, -4, 30, 14, 12, '#5a3a80', 0.5, 0.5);
      spot(pen, 0, 15, 10, 5, lighter(SKIN, 0.4, '#f4e8ff'), 0.5, -0.3);
    },
  });
  draw_on(layer, features);
  paint_piece(
    layer,
    outline('37,-22 27,-32 13,-31 3,-23 -5,-11 -12,2 -22,6 -38,-8 -37,-34 -22,-51 4,-57 26,-51 38,-36'),
    {
      material: 'hair',
      colour: darker(HAIR, 0.2, '#4a3a78'),
      roundness: 12,
      outline: LINE * 0.6,
      outline_colour: '#4a4070',
    },
  );
  strands([
    ['22,-44 -10,-62 -48,-44 -84,-40 -126,-58', 20, 0],
    ['20,-46 -14,-56 -48,-30 -82,-14 -140,-22', 22, 0.06],
    ['18,-46 -12,-48 -40,-20 -66,8 -128,12', 22, 0.1],
    ['16,-45 -4,-42 -28,-14 -44,24 -82,52 -110,52', 19, 0.16],
    ['37,-27 26,-48 -8,-54 -36,-40 -76,-34', 15, 0.2],
    ['14,-33 0,-26 -12,-8 -18,12 -16,34 -28,58', 9, 0.3],
    ['34,-32 26,-36 14,-36 2,-28 -8,-12', 8, 0.3],
  ]);
  // The long ear stands out of the hair.
  paint_piece(layer, outline('-14,14 -21,16 -28,7 -44,-8 -80,-34,1 -48,-26 -28,-16 -14,-3'), {
    material: 'cloth',
    brush: 0.3,
    colour: lighter(SKIN, 0.1, '#f0c0f0'),
    roundness: 6,
    outline: LINE * 0.75,
    relief_height: 6,
    relief: (pen) => stroke(pen, '-18,8 -30,-4 -66,-27', 5, SUNK, 0.9),
    paint: (pen) => spot(pen, -24, 0, 12, 10, '#7a2a6a', 0.5),
  });
  for (const [x, y] of read_points<readonly number[]>('-40,-6 -50,-13'))
    metal(layer, ellipse(x, y, 4.4), SILVER, 2, { holes: [ellipse(x, y, 1.9)], outline: 1.2 });
  painting.line_weight = line_weight;
}
