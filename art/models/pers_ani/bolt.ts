// The crossbow bolt: on the crossbow, in flight with a wake of light, and striking.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import type { Pen } from '../../tools/strokes.ts';
import { type DrawLight, light_run, rays, type Size, wake } from '../shared/glow.ts';
import { CRIMSON, STEEL } from './colours.ts';

/** The tip of the bolt just before it leaves. */
export const TIP: Point = [122, -128];

export const bolt = (layer: Layer) =>
  draw_within(layer, place(...TIP), () => {
    paint_piece(layer, tube('-42,0,2.8 -8,0,2.8'), {
      material: 'wood',
      colour: '#8a5a34',
      roundness: 1.4,
      outline: 0.8,
    });
    paint_piece(layer, outline('-44,-4.4,1 -33,-4,1 -29,0,1 -33,4,1 -44,4.4,1 -41,0'), {
      material: 'cloth',
      colour: CRIMSON,
      roundness: 2,
      outline: 0.8,
    });
    paint_piece(layer, outline('-11,-4,1 0,0,1 -11,4,1 -8,0'), {
      material: 'metal',
      colour: STEEL,
      roundness: 2,
      outline: 0.8,
    });
  });

const FLYING: readonly Size[] = [
  [171, 48],
  [170, 48],
  [168, 47],
  [166, 47],
];

function dart(pen: Pen, half_width: number) {
  pen.fillStyle = '#fffbe8';
  pen.beginPath();
  pen.moveTo(half_width * 0.97, 0);
  pen.lineTo(half_width * 0.78, -4.6);
  pen.lineTo(half_width * 0.4, -1.6);
  pen.lineTo(half_width * 0.4, 1.6);
  pen.lineTo(half_width * 0.78, 4.6);
  pen.fill();
}

const in_flight: DrawLight = (pen, half_width, half_height, share) => {
  wake(pen, half_width, half_height * (1 - share * 0.3), '#ffc850');
  dart(pen, half_width);
};
const strike: DrawLight = (pen, half_width, half_height) => {
  rays(pen, half_width, half_height, 14, 0.1, '#ffc850', 0.8);
  rays(pen, half_width * 0.7, half_height * 0.7, 12, 0.4, '#ffffff', 0.95);
};

/** In flight the tip is at the same place in every picture, with the wake behind it. The last picture is the strike. */
export const bolt_pictures = {
  ...light_run(25, FLYING, 'arb2', [TIP[0] - 84, TIP[1]], in_flight),
  ...light_run(29, [[81, 45]], 'arb2', TIP, strike),
};
