// The face of an ageless man: smooth skin, a straight nose, a narrow jaw. Elves and pharaohs have it.
import { mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { type FaceLook, soft_flesh } from './face.ts';
import { type EyeShape, paint_brow, paint_eye, paint_small_nose, paint_thin_lips } from './features.ts';

const SHAPE =
  '2,-50 21,-46 31.6,-33 36,-16 36.2,-8 34.4,0 36,8 35,18 32,28 29,38 23.4,46.4 15,50 6,49 -6,42 -15.6,31 -20,14 -22,2 -30,-10 -28,-34 -14,-47';

export function youths_face(layer: Layer, look: FaceLook) {
  const { skin, hair, iris = '#4a7a9a', red = '#c8584a', glowing_eyes } = look;
  const { shadow = mix(skin, '#7a3a40', 0.5), brows = -0.2, smile = 0.2, slant = 0.08, lid = 0.2 } = look;
  const dusk = mix(skin, '#8a3a3a', 0.55);
  paint_piece(layer, outline(SHAPE), soft_flesh({ red_strength: 0.6, ...look }, red, dusk));
  draw_on(layer, (pen) => {
    paint_small_nose(pen, skin, dusk, 1.16);
    paint_thin_lips(pen, skin, red, smile);
    const eye: EyeShape = { x: 1.8, y: 2.4, width: 15.6, height: 8.4, gaze: 1.5, slant, lid };
    const colours = { iris, shadow, glow: glowing_eyes };
    paint_eye(pen, eye, -1, 0.1, colours);
    paint_eye(pen, { ...eye, x: 28.6, y: 2.3, width: 10.8, height: 8, gaze: 0.7 }, 1, 0.1, colours);
    const [inner, outer] = [-5.6 - brows * 2.4, -7.4 + brows * 0.8];
    paint_brow(pen, `12,${inner} 5,-8.8 -4,-10.4 -13,${outer}`, 4, hair, false);
    paint_brow(pen, `21.4,${inner} 27,-8.8 31,-9.8 36,${outer}`, 3.6, hair, false);
  });
}
