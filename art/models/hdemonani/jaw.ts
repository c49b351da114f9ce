// The lower jaw, with fire behind its teeth.
import { darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { flesh } from '../shared/flesh.ts';
import { HORN, RED, TOOTH } from './skin.ts';

/** Width of the outlines in the head's own units: chin to crown is 100. */
export const LINE = 2.5;

/**
 * Builds a spine of three points: the root at full width, a bend at 55% of the length with 75% of
 * the width and 40% of the lean, and a tip 0.5 wide. A negative length points up: 2, 52, -28, 12,
 * -2 gives 2,52,12 then 1.2,36.6,9 then 0,24,0.5.
 */
export const tooth = (layer: Layer, x: number, y: number, long: number, width: number, lean = 0) =>
  horn(
    layer,
    `${x},${y},${width} ${x + lean * 0.4},${y + long * 0.55},${width * 0.75} ${x + lean},${y + long},0.5`,
    {
      ...TOOTH,
      outline: 1.5,
    },
  );

/**
 * The fiery hollow comes first, then the teeth and the chin spikes; the flesh comes last because
 * it must cover the roots of both.
 */
export function jaw(layer: Layer) {
  paint_piece(layer, outline('-14,18 20,14 56,14 56,40 30,50 -4,46'), {
    material: 'skin',
    colour: '#5a0c0c',
    roundness: 8,
    outline: 0,
    glaze: (pen) => {
      // The spots shrink and grow paler, and their centres move from x 16 to 10, so the fire is
      // hottest towards the back of the mouth.
      spot(pen, 16, 34, 40, 20, '#ff5a14', 1);
      spot(pen, 12, 34, 26, 14, '#ffb030', 1);
      spot(pen, 10, 34, 13, 8, '#fff0a8', 1);
    },
  });
  for (const [x, y, long, width, lean] of [
    [2, 52, -28, 12, -2],
    [13, 54, -14, 8, 0],
    [23, 54, -13, 8, 0],
    [33, 53, -13, 8, 0],
    [42, 51, -13, 8, 0],
    [52, 50, -32, 13, 4],
  ] as const)
    tooth(layer, x, y, long, width, lean);
  for (const spine of ['18,60,13 14,76,9 17,90,1', '42,60,13 44,78,9 52,90,1'])
    horn(layer, spine, { ...HORN, rings: 2, outline: LINE * 0.8 });
  flesh(
    layer,
    outline('-32,10 -22,30 -8,42 12,47 30,46 44,42 53,36 60,42 59,56 48,70 34,73 14,67 -8,57 -28,38'),
    {
      colour: darker(RED, 0.06),
      roundness: 13,
      outline: LINE,
      relief_height: 12,
      relief_blur: 1,
      brawn: 0.9,
      muscles: ['-26,24,4 -12,47,17 8,55,4', '14,60,5 36,58,20 54,46,6'],
      furrows: [
        ['4,50 8,56 6,63', 2.6],
        ['14,52 17,58 15,65', 2.2],
      ],
    },
  );
}
