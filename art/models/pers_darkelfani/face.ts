// The dark elf's face: half-closed lids over glowing eyes.
import { paint_brow, paint_eye } from '../../people/faces/features.ts';
import { lighter } from '../../tools/colour.ts';
import { read_points } from '../../tools/shapes.ts';
import { type Pen, spot, stroke } from '../../tools/strokes.ts';
import { GLOW, SKIN } from './colours.ts';

export const FACE =
  '2,-50 20,-46 31,-34 36,-17 37,-8 34.4,0 36.4,9 34,20 29.4,32 25,43 19,51.6 12,52 3,46 -7,36 -16,24 -21,9 -24,0 -30,-10 -28,-34 -14,-47';

export function features(pen: Pen) {
  const dusk = '#4a2456';
  // A thin thorn of war paint below each eye.
  stroke(pen, '-6,7 -2,16 7,26', 3.6, '#a01f78', 0.95, [0.9, 0]);
  stroke(pen, '34,7 33,14 29,21', 3, '#a01f78', 0.95, [0.9, 0]);
  // A straight nose with a sharp tip.
  spot(pen, 15, 2, 4, 12, dusk, 0.5);
  stroke(pen, '20,-5 24,4 29,13', 3, lighter(SKIN, 0.5, '#fff0ff'), 0.6);
  stroke(pen, '24,-2 28.4,7 33,15.4 32,19 27,20.6', 1.7, dusk, 0.85);
  stroke(pen, '27,20.6 22,22 18,20 18.4,16', 1.7, dusk, 0.9);
  spot(pen, 24, 24, 8, 3, dusk, 0.5);
  // A thin smile that rises at one corner.
  stroke(pen, '6,29.6 12,33 18,33.4 22,33.8 28,32.4', 2.2, '#2e1034', 1, [0.3, 0.5]);
  stroke(pen, '12,31 18,30.4 22,31 27,30.4', 2, '#7a2a68', 0.8);
  stroke(pen, '13,36 19,37.4 26,35.4', 3, '#a8588e', 0.85);
  spot(pen, 20, 41, 7, 2.4, dusk, 0.5);
  const colours = { iris: '#ff4ac4', shadow: '#3a1450' };
  paint_eye(
    pen,
    { x: 3, y: 1.8, width: 17, height: 8.4, gaze: 1.8, slant: 0.34, lid: 0.4 },
    -1,
    0.3,
    colours,
  );
  paint_eye(
    pen,
    { x: 29, y: 1.8, width: 11, height: 7.8, gaze: 0.8, slant: 0.34, lid: 0.4 },
    1,
    0.2,
    colours,
  );
  for (const [x, size] of read_points<readonly number[]>('5,1 30,0.8'))
    spot(pen, x, 2, 8 * size, 6 * size, GLOW, 0.45);
  paint_brow(pen, '14,-2 6,-7.4 -3,-12 -15,-15', 4.6, '#4a2a66', false);
  paint_brow(pen, '21.6,-2.4 27,-8 31.4,-11.4 37,-13', 4, '#4a2a66', false);
}
