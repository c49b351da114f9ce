// A woman's face: soft brow and jaw, open eyes with lashes, a small nose, full lips.
import { mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { type FaceLook, soft_flesh } from './face.ts';
import { type EyeShape, paint_brow, paint_eye, paint_lips, paint_small_nose } from './features.ts';

const CROWN = '2,-50 20,-46 31,-33 35.4,-16 35.4,-8';
const BACK = '-21,4 -30,-10 -28,-34 -14,-47';

/** Shapes of the jaw, from the far eye over the chin to the near ear. */
const JAWS = {
  heart: '34,0 35.4,8 34.6,17 31,28 26,38 20.5,45.4 14,48.6 8,47.4 -3,40.5 -12,31 -18,18',
  round: '34.4,0 36.4,9 36,19 32.6,30 27.6,39.6 21.4,45.6 14,48 7,47 -5,41.6 -14.6,32 -19.6,18',
  lean: '33.6,0 35,7 33.6,16 29,28 24.6,38 20,46 14.4,50 9,49 -1,40 -10,29 -17,16',
};

export type Jaw = keyof typeof JAWS;

export function womans_face(layer: Layer, look: FaceLook & { jaw?: Jaw }) {
  const { skin, hair, iris = '#4a7a9a', lips = '#c4524e', red = '#d8584e', glowing_eyes } = look;
  const { shadow = mix(skin, '#7a3a4a', 0.5), brows = 0, smile = 0.3, slant = 0.1, lid = 0 } = look;
  const dusk = mix(skin, '#9a3a3e', 0.5);
  const shape = outline(`${CROWN} ${JAWS[look.jaw ?? 'heart']} ${BACK}`);
  paint_piece(layer, shape, soft_flesh(look, red, dusk));
  draw_on(layer, (pen) => {
    paint_small_nose(pen, skin, dusk);
    paint_lips(pen, lips, skin, smile);
    const eye: EyeShape = { x: 1.5, y: 3.2, width: 16.5, height: 9.6, gaze: 1.4, slant, lid };
    const colours = { iris, shadow, glow: glowing_eyes };
    paint_eye(pen, eye, -1, 1, colours);
    paint_eye(pen, { ...eye, x: 28.2, y: 3, width: 11.4, height: 9.2, gaze: 0.6 }, 1, 1, colours);
    const [inner, outer] = [-7.4 - brows * 2.2, -7.6 + brows * 0.6 - slant * 6];
    paint_brow(pen, `10.4,${inner} 4,-10.8 -4,-12 -12,${outer}`, 3, hair, false);
    paint_brow(pen, `21.8,${inner} 26,-10.8 30,-11.6 34.6,${outer}`, 2.7, hair, false);
  });
}
