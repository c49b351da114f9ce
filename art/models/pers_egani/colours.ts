// Colours of the pharaoh, and his skin.
import type { FleshStyle } from '../shared/flesh.ts';

export const LINEN = '#f1e6c8';

export const BLUE = '#1f5f9a';

export const TURQUOISE = '#3fb8ac';

export const SKIN = '#b06e42';

export const LINE = 2.6;

export const skin = {
  colour: SKIN,
  outline: 1.1,
  outline_colour: '#3c1a1c',
  gloss: 0.3,
  roundness: 7,
  brawn: 0.5,
  rim: 0.2,
  relief_height: 5,
} satisfies FleshStyle;
