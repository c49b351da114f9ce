// A bare skull with a light in its eyes, in the units of `face`.
import { HEAD_LINE } from '../../models/shared/face.ts';
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

export const skull =
  (glow: Colour, colour: Colour = '#e3d6b0') =>
  (layer: Layer) => {
    const bone: PieceStyle = { material: 'bone', colour, roundness: 9, outline: HEAD_LINE };
    paint_piece(layer, outline('-12,8 -3,8 3,28 14,38 31,37 33,45 26,53 10,52 -5,42 -13,24'), {
      ...bone,
      colour: darker(colour, 0.14, '#7a5a50'),
    });
    const teeth = (y: number, long: number) => {
      for (let tooth = 0; tooth < 6; tooth++) {
        const x = 9.4 + tooth * 4.1;
        const shape = tube(`${x},${y},4.5 ${x + 0.3},${y + long},3.7`, 5);
        paint_piece(layer, shape, {
          ...bone,
          colour: lighter(colour, 0.3),
          roundness: 2,
          outline: HEAD_LINE * 0.4,
          shadow: 0.25,
        });
      }
    };
    teeth(41, -7);
    const cranium =
      '4,-50 23,-45 35,-30 39,-13 38,-6 35,-2 39,6 38,13 33,17 34,27 30,31 10,31 5,25 0,18 -10,15 -20,16 -33,12 -44,-6 -44,-26 -32,-43 -14,-50';
    paint_piece(layer, outline(cranium), {
      ...bone,
      roundness: 22,
      relief_height: 10,
      relief_blur: 0.9,
      relief: (pen) => {
        stroke(pen, '-6,-12 6,-15 18,-10', 7, RAISED, 0.6);
        stroke(pen, '24,-11 31,-14 38,-11', 6, RAISED, 0.6);
        stroke(pen, '-22,6 -8,11 8,14 16,13', 6, RAISED, 0.8);
        stroke(pen, '-20,13 -6,18 6,21', 5, SUNK, 0.7);
        spot(pen, -16, -6, 12, 14, SUNK, 0.45);
      },
      paint: (pen) => {
        spot(pen, 0, 24, 40, 14, '#a8865e', 0.5);
        stroke(pen, '-14,-48 -12,-38 -18,-31 -14,-22 -20,-16', 1.6, '#5c4030', 0.9, [1, 0.2]);
      },
    });
    draw_on(layer, (pen) => {
      for (const hollow of [
        '-3,-4 4,-9 13,-8 18,-1 15,8 7,11 -1,7',
        '25,-5 30,-8 36,-5 36,3 32,8 26,6',
        '22,6 26,10 29,18 25,19 23,17 20,19 17.5,17',
      ]) {
        fill(pen, outline(hollow), '#1c0f1c');
      }
      for (const [x, y, size] of [
        [8.5, 0.5, 5.2],
        [31, 0, 4],
      ]) {
        spot(pen, x, y, size * 2.4, size * 2.2, glow, 0.9);
        fill(pen, ellipse(x, y, size * 0.6), lighter(glow, 0.6, '#ffffff'));
      }
    });
    teeth(26, 7.4);
  };
