// A crest of hair on a shaved skull, blown back.
import { tress } from '../../people/hair/tress.ts';
import { lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { outline } from '../../tools/shapes.ts';
import { flesh } from '../shared/flesh.ts';
import { HAIR, LINE, RED } from './colours.ts';

/**
 * Paints the bare skull and then six tresses that sweep back from it. The skull must come first,
 * since the roots of the hair lie over it.
 */
export const SKULL = outline('20,-48 -10,-54 -33,-40 -41,-12 -36,14 -20,30 -6,20 0,-20');

export function crest(layer: Layer) {
  flesh(layer, SKULL, { colour: RED, roundness: 18, outline: LINE });
  // The tresses run from the lowest to the highest, each overlapping the one before and a little
  // lighter, from 0 up to 0.26.
  for (const [points, width, light] of [
    ['-20,-12 -54,-16 -72,4 -104,14', 17, 0],
    ['-18,-24 -58,-33 -84,-12 -116,-6', 19, 0.04],
    ['-12,-34 -58,-50 -88,-32 -128,-34', 21, 0.08],
    ['-4,-40 -48,-66 -84,-54 -118,-66', 21, 0.14],
    ['6,-40 -32,-78 -72,-74 -104,-94', 21, 0.2],
    ['18,-40 -2,-72 -34,-84 -70,-100', 18, 0.26],
  ] as const)
    tress(layer, points, width, { colour: lighter(HAIR, light, '#f08068'), base: HAIR, line: LINE * 0.7 });
}
