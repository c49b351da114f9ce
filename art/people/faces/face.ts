// What can be chosen for the faces of heroes and of similar people. The faces look to the right in three-quarter view.
// Chin to crown is 100 units, and the origin lies between ear and nose.
import { type Colour, lighter } from '../../tools/colour.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import { type Pen, RAISED, SUNK, spot } from '../../tools/strokes.ts';

export interface FaceLook {
  skin: Colour;
  hair: Colour;
  iris?: Colour;
  lips?: Colour;
  /** Colour of the lids. */
  shadow?: Colour;
  red?: Colour;
  /** 1 is normal. */
  red_strength?: number;
  glowing_eyes?: Colour;
  /** How far the outer corners of the eyes lie above the inner ones, in heights of the eye. */
  slant?: number;
  /** How far the lids are closed, 0 to 1. */
  lid?: number;
  /** 0 is young, 1 old. */
  age?: number;
  /** 0 is well fed, 1 hollow. */
  gaunt?: number;
  /** -1 frowns, 1 raises the brows. */
  brows?: number;
  smile?: number;
  stubble?: Colour;
  eyeless?: boolean;
  /** War paint, scars, freckles. */
  paint?: (pen: Pen) => void;
}

export const FACE_LINE = 1.7;

/** Returns the skin of a smooth face. */
export function soft_flesh(look: FaceLook, red: Colour, dusk: Colour): PieceStyle {
  const { skin, red_strength = 1, gaunt = 0 } = look;
  return {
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
      spot(pen, -2, 19, 15, 10, red, 0.3 * red_strength, -0.3);
      spot(pen, 32, 18, 7, 10, red, 0.26 * red_strength);
      spot(pen, 12, -26, 26, 16, lighter(skin, 0.4, '#fff0dc'), 0.5);
      spot(pen, 14, 41, 20, 8, dusk, 0.14);
      look.paint?.(pen);
    },
  };
}
