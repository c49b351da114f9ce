// The hound's lower jaw, his teeth, and the fire in his throat.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { bulge } from '../shared/pelt.ts';
import { tooth } from '../shared/tooth.ts';
import { crust } from './crust.ts';
import { LINE } from './horns.ts';

/** A fang, stained at the root by the fire. */
export const fang = (layer: Layer, x: number, y: number, long: number, width: number, lean = 0) =>
  tooth(layer, x, y, long, width, lean, {
    colour: '#f2e2bc',
    outline: 1.2,
    outline_colour: '#4a1a14',
    // Teeth that point up have a negative length, so the radius takes its absolute value: -20
    // gives 10.
    paint: (pen) => spot(pen, x, y, width, Math.abs(long) * 0.5, '#a0602c', 0.7),
  });

/**
 * Works from back to front: throat, tongue, small teeth, then the hide of the jaw over their
 * roots, and last the two fangs that stand in front of the lip.
 */
export function mouth(layer: Layer) {
  // Fire in the throat.
  paint_piece(layer, outline('0,14 30,0 58,0 68,14 64,32 36,42 4,38'), {
    material: 'skin',
    colour: '#5a1008',
    roundness: 8,
    outline: 0,
    glaze: (pen) => {
      // Each glow is smaller and paler than the last and sits further back, so the fire seems to
      // come from deep in the throat.
      spot(pen, 12, 24, 40, 22, '#ff4a10', 0.95);
      spot(pen, 10, 24, 26, 15, '#ffa020', 0.95);
      spot(pen, 6, 24, 16, 10, '#fff0a0', 1);
    },
  });
  paint_piece(layer, outline('8,31 24,23 44,22 58,25 59,31 42,36 20,39'), {
    material: 'skin',
    colour: '#c8402c',
    roundness: 5,
    outline: 1,
    gloss: 0.6,
    relief_height: 2,
    relief: (pen) => stroke(pen, '14,32 34,27 56,27', 2, SUNK, 0.8),
  });
  for (const [x, y, long, width] of [
    [20, 40, 8, 6],
    [29, 40, 9, 6.4],
    [38, 39, 9, 6.4],
    [47, 38, 8, 6],
  ] as const)
    fang(layer, x, y, -long, width);
  crust(layer, outline('-22,22 -4,32 16,38 36,37 54,33 66,29 73,31 75,39 68,50 50,58 22,61 -6,56 -26,42'), {
    size: 11,
    stretch: 1.4,
    // The underside glows, and more so towards the back. At y = 50 the heat is 0.26 at x = -20 but
    // only 0.02 at x = 60; along the teeth it stays below 0 near the front.
    heat: (x, y) => -0.2 + (y > 46 ? 0.4 : 0) - x * 0.003,
    roundness: 14,
    outline: LINE,
    seed: 61,
    relief_height: 8,
    form: (pen) => {
      bulge(pen, 66, 44, 12, 12, 0.6);
      bulge(pen, 0, 46, 20, 12, 0.5);
    },
    // Darkens the lip along the upper edge of the outline, so it has to follow any change there.
    paint: (pen) => stroke(pen, '-4,33 16,39.4 36,38.4 56,34 71,30', 4.4, '#2a0f14', 1, [0.6, 0.8]),
  });
  // Drawn after the hide, so the whole of this fang is seen.
  fang(layer, 65, 33, -20, 9, 3);
  fang(layer, 55, 36, -9, 6, 0);
}
