// Sea green hide, violet cloth, brass: what the gremlin and his clothes are made of.
import type { PieceStyle } from '../../tools/piece.ts';
import { read_points } from '../../tools/shapes.ts';

export const HIDE = '#4fa096';

export const DARK_HIDE = '#1f4a58';

export const ROSE = '#d8627a';

export const VIOLET = '#6a3cb4';

export const LILAC = '#ece6f4';

export const BLUE = '#3f4f9a';

export const GOLD = '#f0ac3c';

export const GLOW = '#8ff0ff';

export const WOOD = '#7a4c2e';

export const CLAW = '#e9dcc0';

export const GOLD_LIP = { width: 0.8, opacity: 0.4, colour: '#ffe0a0' };

const VIOLET_LIP = { width: 0.9, opacity: 0.35, colour: '#d0b0ff' };

export const LINE = 2.3;

/** Reads a list of places with a size each. */
export const spots = (text: string) => read_points<readonly [x: number, y: number, size: number]>(text);

export const hide = (wishes: Partial<PieceStyle> = {}): PieceStyle => ({
  material: 'skin',
  colour: HIDE,
  gloss: 0.3,
  ...wishes,
});

export const metal = (wishes: Partial<PieceStyle> = {}): PieceStyle => ({
  material: 'metal',
  colour: GOLD,
  outline: 0.8,
  ...wishes,
});

export const cloth = (wishes: Partial<PieceStyle> = {}): PieceStyle => ({
  material: 'cloth',
  colour: VIOLET,
  relief_height: 5,
  relief_blur: 0.7,
  lip: VIOLET_LIP,
  ...wishes,
});
