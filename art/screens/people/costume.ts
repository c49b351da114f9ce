// Shortcuts for the heroes' costumes.
import type { Colour } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { tube } from '../../tools/shapes.ts';
import { pauldron } from './arms_and_shoulders.ts';
import { plate } from './fabrics.ts';
import type { Sex } from './wardrobe.ts';

export const STEEL = '#8d9bb2';

export const LEATHER = '#8a5430';

export const DARK_LEATHER = '#5c3520';

export const FUR = { middle: '#94806c', tips: '#e0d2ba', roots: '#3c2c2a' };

export const fabric = (colour: Colour) =>
  ({ material: 'cloth', colour, roundness: 8, relief_height: 5, relief_blur: 0.8 }) as const;

export const pick = <T>(sex: Sex, man: T, woman: T) => (sex === 'man' ? man : woman);

export type Paint = (layer: Layer) => void;

export const all =
  (...paints: Paint[]): Paint =>
  (layer) => {
    for (const paint of paints) paint(layer);
  };

export const shoulders = (style: Parameters<typeof pauldron>[2], trim: Colour, spikes = 0) => ({
  far: (layer: Layer) => pauldron(layer, 'far', style, trim, spikes),
  near: (layer: Layer) => pauldron(layer, 'near', style, trim, spikes),
});

/** A broad collar of beads. */
export const bead_collar = (colours: readonly Colour[]) => (layer: Layer) => {
  colours.forEach((colour, row) => {
    const drop = 10 - row * 4.4;
    const half = 27 - row * 4.4;
    paint_piece(
      layer,
      tube(`${-half},${-139 + drop * 0.3},5 0,${-131 + drop},5.4 ${half},${-139 + drop * 0.3},5`),
      { ...plate(colour, 2.4), outline: 0.8 },
    );
  });
};
