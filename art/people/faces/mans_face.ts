// A man's face: a heavy brow, a strong nose, a broad jaw, and the marks of his years.
import { type Colour, lighter, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { FACE_LINE, type FaceLook } from './face.ts';
import { type EyeShape, paint_brow, paint_eye, paint_thin_lips } from './features.ts';

export function mans_face(layer: Layer, look: FaceLook) {
  const { skin, hair, iris = '#4a7a9a', red = '#b84c36', glowing_eyes } = look;
  const { shadow = mix(skin, '#7a3034', 0.55), red_strength = 1, gaunt = 0, age = 0.3, brows = -0.6 } = look;
  const { stubble = mix(skin, '#5a4a44', 0.6), smile = 0, slant = 0.04, lid = 0.3 } = look;
  const line = mix(skin, '#4a1a1c', 0.8);
  const soft_line = mix(skin, '#7a2e28', 0.62);
  const shape =
    '2,-50 21,-46 32,-33 36.4,-16 37.4,-8 35,0 36.6,9 35.4,19 32.6,29 30.4,39 24.6,47 15,50.4 5,49.4 -8,43 -17,32 -21,14 -23,2 -30,-10 -28,-34 -14,-47';
  paint_piece(layer, outline(shape), {
    material: 'skin',
    colour: skin,
    roundness: 18,
    bulge: 0.8,
    exposure: 0.04,
    outline: FACE_LINE,
    brush: 0.35,
    grain: 0.04,
    relief_height: 10,
    relief_blur: 1.1,
    relief: (pen) => {
      stroke(pen, '-14,-7 -2,-11 10,-8 17,-5', 7, RAISED, 0.5);
      stroke(pen, '21,-6 29,-10 36,-7', 6, RAISED, 0.45);
      spot(pen, 2, 2, 13, 8, SUNK, 0.7);
      spot(pen, 29, 2, 8, 7, SUNK, 0.7);
      spot(pen, -4, 14, 17, 10, RAISED, 0.4 + gaunt * 0.4, -0.25);
      spot(pen, 33, 14, 7, 8, RAISED, 0.45);
      spot(pen, -2, 30, 15, 12, SUNK, 0.28 + gaunt * 0.6, -0.4);
      spot(pen, 20, 32, 13, 10, RAISED, 0.35);
      spot(pen, 16, 46, 11, 6, RAISED, 0.55);
      stroke(pen, '11,20 7,26 7,34', 2.5, SUNK, 0.3 + age * 0.4);
      spot(pen, -14, -16, 10, 12, SUNK, 0.25 + gaunt * 0.3);
      for (const [y, width] of [
        [-27, 1.6],
        [-21, 1.6],
      ])
        stroke(pen, `0,${y} 13,${y - 2} 28,${y + 1}`, width, SUNK, age * 0.9);
    },
    paint: (pen) => {
      spot(pen, -2, 17, 15, 10, red, 0.26 * red_strength);
      spot(pen, 34, 15, 7, 9, red, 0.26 * red_strength);
      spot(pen, 12, -28, 28, 15, lighter(skin, 0.3, '#ffd8a0'), 0.5);
      spot(pen, 14, 44, 28, 14, stubble, 0.42);
      spot(pen, -8, 35, 15, 12, stubble, 0.3);
      look.paint?.(pen);
    },
  });
  strong_nose(layer, look, red, line, soft_line);
  draw_on(layer, (pen) => {
    paint_thin_lips(pen, skin, red, smile);
    if (look.eyeless) return;
    const eye: EyeShape = { x: 2, y: 2, width: 15, height: 7.4, gaze: 1.6, slant, lid };
    const colours = { iris, shadow, glow: glowing_eyes };
    paint_eye(pen, eye, -1, 0, colours);
    paint_eye(pen, { ...eye, x: 28.8, y: 1.9, width: 10.4, height: 7, gaze: 0.7 }, 1, 0, colours);
    if (age > 0.4) {
      for (const [x, y] of [
        [-8.4, 2],
        [-8.6, 4.4],
      ])
        stroke(
          pen,
          `${x},${y} ${x - 3},${y + (y - 3) * 0.8} ${x - 5.4},${y + (y - 3) * 2}`,
          1,
          soft_line,
          age,
        );
      stroke(pen, '-4,7.4 2,9.4 8,8.4', 1.1, soft_line, age);
    }
    const [inner, outer] = [-5 - brows * 2.4, -6 + brows * 0.8];
    paint_brow(pen, `13,${inner} 5,-8.6 -4,-9.6 -13,${outer}`, 4.6, hair, true);
    paint_brow(pen, `21.4,${inner} 27,-8.4 31,-9 36.4,${outer}`, 4.1, hair, true);
  });
}

function strong_nose(
  layer: Layer,
  { skin, red_strength = 1 }: FaceLook,
  red: Colour,
  line: Colour,
  soft: Colour,
) {
  paint_piece(
    layer,
    outline('15,-6 19,-8 23,-3 26.6,6 31.6,14.6 32,18.6 28,22 22.6,22.6 17,21.6 15,17 17,6'),
    {
      material: 'skin',
      colour: mix(skin, red, 0.06),
      roundness: 7,
      exposure: 0.04,
      outline: 0,
      shadow: 0,
      brush: 0.35,
      relief_height: 4,
      relief: (pen) => {
        stroke(pen, '18.6,-5 22.4,5 27.6,15', 4, RAISED, 0.7);
        spot(pen, 18.6, 18.6, 4, 3.6, RAISED, 0.6);
      },
      paint: (pen) => {
        spot(pen, 28, 16, 8, 7, red, 0.26 * red_strength);
        spot(pen, 17, -6, 8, 10, skin, 1);
      },
    },
  );
  draw_on(layer, (pen) => {
    stroke(pen, '23.4,-2 27,6 32.2,14.6 32.4,18.8 28.4,22', 1.5, line, 0.8);
    stroke(pen, '28.4,22 24,21.8 21,23', 1.7, line, 0.9);
    stroke(pen, '20.6,23 16.4,21.6 15.8,17', 1.3, soft, 0.85);
    spot(pen, 24, 25, 9, 3.6, line, 0.45);
    stroke(pen, '12,21 8.6,26 8,32', 1, soft, 0.4);
  });
}
