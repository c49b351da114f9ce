// A woman's face: softer bones, open eyes, a small nose, full lips, thin brows. In the units of `face`.
import { type FaceStyle, face } from '../../models/shared/face.ts';
import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

const SOFT_FACE =
  '4,-49 22,-44 31,-30 34,-16 34,-8 32.5,0 35,8 34,17 30,27 26.5,36 22,44 16,48 9,46.5 -4,38 -15,25 -21,8 -30,-10 -26,-34 -12,-47';
/** Neither raised nor sunk: takes back what the common face has carved. */
const LEVEL = '#808080';

export interface WomanStyle extends FaceStyle {
  lips?: Colour;
}

export function face_of_woman(layer: Layer, style: WomanStyle) {
  const { skin, hair, lips = '#bd4a44' } = style;
  const shade = mix(skin, '#8a3434', 0.45);
  face(layer, {
    outline: SOFT_FACE,
    stubble: skin,
    red_strength: 0.3,
    eye_height: 6.8,
    eye_white: '#efe4d6',
    lines: [mix(skin, '#6a2228', 0.6), mix(skin, '#5a1a22', 0.7), mix(skin, '#a0503c', 0.45)],
    ...style,
    relief: (pen) => {
      for (let pass = 0; pass < 3; pass++) {
        spot(pen, 4, -30, 46, 22, LEVEL, 1);
        spot(pen, -4, 32, 30, 28, LEVEL, 1);
        spot(pen, 28, 34, 20, 26, LEVEL, 1);
      }
      stroke(pen, '19,-18 18,-4', 7, LEVEL, 0.9, [1, 0.6]);
      spot(pen, 2, 1, 13, 8, LEVEL, 0.6);
      spot(pen, -4, 13, 22, 13, RAISED, 0.3, -0.2);
      spot(pen, 33, 13, 7, 9, RAISED, 0.45);
      spot(pen, 0, 32, 14, 12, SUNK, 0.16, -0.4);
      spot(pen, 20.6, 34, 10, 6, RAISED, 0.5);
      spot(pen, 17, 45, 8, 5, RAISED, 0.5);
      style.relief?.(pen);
    },
    without: [...(style.without ?? []), 'nose', 'brows', 'mouth'],
  });
  nose(layer, skin, shade);
  draw_on(layer, (pen) => {
    mouth(pen, lips);
    if (style.without?.includes('eyes')) return;
    const line = darker(hair, 0.45);
    stroke(pen, '-11,-8.6 -3,-13 7,-13.4 14,-11', 2.5, line, 0.95, [0.2, 0.6]);
    stroke(pen, '23,-11 28.4,-13.4 34,-11', 2.2, line, 0.95, [0.5, 0.3]);
    stroke(pen, '-6,2.4 -1,-2.8 5,-3.2 10.4,0.6', 2, '#23101a', 0.9, [0.4, 0.2]);
    stroke(pen, '-8,0 -5,1.4 -2,-1', 1.7, '#23101a', 0.9);
  });
}

function nose(layer: Layer, skin: Colour, shade: Colour) {
  paint_piece(
    layer,
    outline('18,-6 20.6,-8 23,-3 27,6 32.6,14.4 33.4,17.4 30,20 25.6,20.2 22,19 20.6,14 20,5'),
    {
      material: 'skin',
      colour: mix(skin, '#d07a60', 0.06),
      roundness: 6,
      outline: 0,
      shadow: 0,
      relief_height: 3,
      relief: (pen) => stroke(pen, '21,-6 25,4 30,14.6', 3, RAISED, 0.6),
      paint: (pen) => spot(pen, 19, -5, 7, 11, skin, 1),
    },
  );
  draw_on(layer, (pen) => {
    stroke(pen, '27,3 32.8,13.6 33.8,17.2 30.4,20.2', 1.2, shade, 0.8);
    stroke(pen, '30.6,20 27,19.4 24,20.6', 1.5, mix(shade, '#3a1018', 0.5), 0.8);
    stroke(pen, '24,20.4 21.6,19.4 21.6,16', 1, shade, 0.6);
  });
}

function mouth(pen: Pen, colour: Colour) {
  fill(
    pen,
    outline('13.6,33.8,1 17,31 20.4,31.8 23.2,30.8 28,33.4,1 24.6,35 19,35'),
    darker(colour, 0.22, '#5a1420'),
  );
  fill(pen, outline('14.2,34,1 20,34.8 27.6,33.8,1 24.6,38 20.2,39.2 16.4,37.8'), colour);
  stroke(pen, '17,36.6 20.4,37.4 24.4,36.4', 1.5, lighter(colour, 0.5, '#ffd8cc'), 0.8);
  stroke(pen, '12.8,34 17,34 20.4,34.8 24,34 28.8,33.4', 1.2, '#4a1018', 0.9, [0.4, 0.4]);
  spot(pen, 20, 42.4, 6, 2, darker(colour, 0.4, '#6a2a24'), 0.35);
}
