// How the heroes' cloth, steel, leather and skin take the light.
import { WORN_LEATHER } from '../../models/shared/boots.ts';
import type { Colour } from '../../tools/colour.ts';
import { chain_mail } from '../../tools/motifs.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import { RAISED, spot } from '../../tools/strokes.ts';

export const cloth = (colour: Colour, roundness = 8): PieceStyle => ({
  material: 'cloth',
  colour,
  roundness,
  relief_height: 6,
  relief_blur: 0.8,
  lip: { width: 1, opacity: 0.25 },
});

export const plate = (colour: Colour, roundness = 8): PieceStyle => ({
  material: 'metal',
  colour,
  roundness,
  relief_height: 2,
  lip: { width: 1, opacity: 0.6 },
});

export const hide = (colour: Colour, roundness = 6): PieceStyle => ({
  material: 'leather',
  colour,
  roundness,
  relief_height: 3,
  lip: WORN_LEATHER,
});

export const skin_of = (colour: Colour, roundness = 9): PieceStyle => ({
  material: 'skin',
  colour,
  roundness,
  relief_height: 7,
  relief_blur: 0.9,
});

/** An arm that grows out of a bare chest. */
export const bare_arm = (colour: Colour): PieceStyle => ({
  ...skin_of(colour, 6),
  open_at: [
    [5, -6, 7],
    [8, 3, 8],
  ],
  relief: (pen) => spot(pen, -1, 9, 5, 9, RAISED, 0.5),
});

export const mail_style = (): PieceStyle => chain_mail(0, 0, 60, 3.8, 0.05);
