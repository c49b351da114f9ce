// The faces of heroes and of those like them: looking to the right in three quarter view, chin to crown 100, the origin
// between ear and nose. A woman's face has its own bones, not a man's with lips.
import { type Colour, lighter, mix } from '../../../tools/colour.ts';
import { draw_on, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline } from '../../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import {
  type EyeShape,
  paint_brow,
  paint_eye,
  paint_lips,
  paint_small_nose,
  paint_thin_lips,
} from './features.ts';

export interface FaceLook {
  skin: Colour;
  hair: Colour;
  iris?: Colour;
  lips?: Colour;
  /** On the lids. */
  shadow?: Colour;
  red?: Colour;
  /** 1 is as usual. */
  red_strength?: number;
  glowing_eyes?: Colour;
  /** 0 is young, 1 old. */
  age?: number;
  /** 0 is well fed, 1 hollow. */
  gaunt?: number;
  /** -1 frowns, 1 raises the brows. */
  brows?: number;
  smile?: number;
  stubble?: Colour;
  /** A man's narrow jaw and straight nose. */
  fine?: boolean;
  eyeless?: boolean;
  /** War paint, scars, runes. */
  paint?: (pen: Pen) => void;
}

export const FACE_LINE = 1.7;

export function womans_face(layer: Layer, look: FaceLook) {
  const { skin, hair, iris = '#4a7a9a', lips = '#c4524e', red = '#d8584e', glowing_eyes } = look;
  const { shadow = mix(skin, '#7a3a4a', 0.5), red_strength = 1, gaunt = 0, brows = 0, smile = 0.3 } = look;
  const dusk = mix(skin, '#9a3a3e', 0.5);
  const shape =
    '2,-50 20,-46 31,-33 35.4,-16 35.4,-8 34,0 35.4,8 34.6,17 31,28 26,38 20.5,45.4 14,48.6 8,47.4 -3,40.5 -12,31 -18,18 -21,4 -30,-10 -28,-34 -14,-47';
  paint_piece(layer, outline(shape), {
    material: 'skin',
    colour: skin,
    roundness: 17,
    bulge: 0.62,
    exposure: 0.1,
    outline: FACE_LINE,
    brush: 0.2,
    grain: 0.02,
    relief_height: 7,
    relief_blur: 2,
    relief: (pen) => {
      spot(pen, 2, 3, 13, 8, SUNK, 0.45);
      spot(pen, 28, 3, 9, 8, SUNK, 0.45);
      spot(pen, 0, 17, 15, 10, RAISED, 0.42 + gaunt * 0.3, -0.3);
      spot(pen, 31, 17, 7, 10, RAISED, 0.3);
      spot(pen, 20, 14, 5, 8, RAISED, 0.5, -0.3);
      spot(pen, 15, 45, 9, 6, RAISED, 0.5);
      spot(pen, -3, 32, 13, 8, SUNK, 0.2 + gaunt * 0.5, 0.7);
    },
    paint: (pen) => {
      spot(pen, -2, 19, 15, 10, red, 0.32 * red_strength, -0.3);
      spot(pen, 32, 18, 7, 10, red, 0.28 * red_strength);
      spot(pen, 12, -26, 26, 16, lighter(skin, 0.4, '#fff0dc'), 0.5);
      spot(pen, 14, 41, 20, 8, dusk, 0.14);
      look.paint?.(pen);
    },
  });
  draw_on(layer, (pen) => {
    paint_small_nose(pen, skin, dusk);
    paint_lips(pen, lips, skin, smile);
    const eye: EyeShape = { x: 1.5, y: 3.2, width: 16.5, height: 9.6, gaze: 1.4, slant: 0.1, lid: 0 };
    const colours = { iris, shadow, glow: glowing_eyes };
    paint_eye(pen, eye, -1, 1, colours);
    paint_eye(pen, { ...eye, x: 28.2, y: 3, width: 11.4, height: 9.2, gaze: 0.6 }, 1, 1, colours);
    const [inner, outer] = [-7.4 - brows * 2.2, -7.6 + brows * 0.6];
    paint_brow(pen, `10.4,${inner} 4,-10.8 -4,-12 -12,${outer}`, 3, hair, false);
    paint_brow(pen, `21.8,${inner} 26,-10.8 30,-11.6 34.6,${outer}`, 2.7, hair, false);
  });
}

export function mans_face(layer: Layer, look: FaceLook) {
  const { skin, hair, iris = '#4a7a9a', red = '#b84c36', glowing_eyes } = look;
  const { shadow = mix(skin, '#7a3034', 0.55), red_strength = 1, gaunt = 0, age = 0.3, brows = -0.6 } = look;
  const { stubble = mix(skin, '#5a4a44', 0.6), smile = 0 } = look;
  const line = mix(skin, '#4a1a1c', 0.8);
  const soft_line = mix(skin, '#7a2e28', 0.62);
  const shape = look.fine
    ? '2,-50 21,-46 31.6,-33 35.8,-16 36,-8 34.2,0 35.6,8 34.4,18 31.2,28 27.4,38 21.4,46 14,49.4 6,48.4 -5,41.6 -14,31 -19.6,14 -22,2 -30,-10 -28,-34 -14,-47'
    : '2,-50 21,-46 32,-33 36.4,-16 37.4,-8 35,0 36.6,9 35.4,19 32.6,29 30.4,39 24.6,47 15,50.4 5,49.4 -8,43 -17,32 -21,14 -23,2 -30,-10 -28,-34 -14,-47';
  const hard = look.fine ? 0.5 : 1;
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
      stroke(pen, '-14,-7 -2,-11 10,-8 17,-5', 7, RAISED, 0.5 * hard);
      stroke(pen, '21,-6 29,-10 36,-7', 6, RAISED, 0.45 * hard);
      spot(pen, 2, 2, 13, 8, SUNK, 0.7 * hard);
      spot(pen, 29, 2, 8, 7, SUNK, 0.7 * hard);
      spot(pen, -4, 14, 17, 10, RAISED, 0.4 * hard + gaunt * 0.4, -0.25);
      spot(pen, 33, 14, 7, 8, RAISED, 0.45);
      spot(pen, -2, 30, 15, 12, SUNK, 0.28 * hard + gaunt * 0.6, -0.4);
      spot(pen, 20, 32, 13, 10, RAISED, 0.35);
      spot(pen, 16, 46, 11, 6, RAISED, 0.55);
      stroke(pen, '11,20 7,26 7,34', 2.5, SUNK, 0.3 * hard + age * 0.4);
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
  if (!look.fine) strong_nose(layer, look, red, line, soft_line);
  draw_on(layer, (pen) => {
    if (look.fine) paint_small_nose(pen, skin, soft_line, 1.14);
    paint_thin_lips(pen, skin, red, smile);
    if (look.eyeless) return;
    const height = look.fine ? 8.2 : 7.4;
    const eye: EyeShape = { x: 2, y: 2, width: 15, height, gaze: 1.6, slant: 0.04, lid: 0.3 };
    const colours = { iris, shadow, glow: glowing_eyes };
    paint_eye(pen, eye, -1, 0, colours);
    paint_eye(pen, { ...eye, x: 28.8, y: 1.9, width: 10.4, height: height * 0.95, gaze: 0.7 }, 1, 0, colours);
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
    paint_brow(pen, `13,${inner} 5,-8.6 -4,-9.6 -13,${outer}`, look.fine ? 3.4 : 4.6, hair, !look.fine);
    paint_brow(pen, `21.4,${inner} 27,-8.4 31,-9 36.4,${outer}`, look.fine ? 3 : 4.1, hair, !look.fine);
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
