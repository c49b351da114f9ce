// A short bow of wood and horn with ends that curl forward.

import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type Point, place, read_points, type SpinePoint } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { cord, plate, strip } from '../shared/desert.ts';
import { blend } from '../shared/hide.ts';
import { HORN, RED, SKIN } from './colours.ts';

/** Where the near hand holds the string, both ends of the bow, and its grip. */
export const NOCK: Point = [40, -95];
export const UPPER_TIP: Point = [41, -153];
export const LOWER_TIP: Point = [39, -37];
export const GRIP: Point = [62, -95];
export const BOW = place(62, -95, 0.02);

/** Half a bow of wood and horn, with an end that curls forward. */
export function bow_limb(layer: Layer, side: 1 | -1) {
  const at = (points: string) =>
    read_points<SpinePoint>(points).map(([x, y, width]) => [x, y * side, width] as const);
  const line = (points: string) => read_points<Point>(points).map(([x, y]): Point => [x, y * side]);
  const wrap = (x: number, y: number, turned: number, colour: string, width = 9.4) =>
    draw_within(layer, place(x, y * side, turned * side), () =>
      strip(layer, `${-width / 2},0,4.4 0,0.6,4.8 ${width / 2},0,4.4`, 'cloth', colour, 2, {
        outline: 0.8,
        relief_height: 1,
        relief: (pen) => stroke(pen, `${-width / 2},0 ${width / 2},0`, 0.8, SUNK, 0.9, [1, 1]),
      }),
    );
  draw_within(layer, BOW, () => {
    cord(layer, at('-17,49,6 -22,56,5.6 -20.6,64,4.6 -12,70,1.4'), 'bone', HORN, 2.6, {
      outline: 1.1,
      gloss: 0.4,
      paint: (pen) => blend(pen, [-20, 60 * side], [-12, 70 * side], '#5c3c34', 0.9),
    });
    const wood = at('0,1,7.4 2.8,11,7.6 1.8,24,8.4 -5.6,37,7.8 -15.6,47.4,6.8 -19,51.6,6');
    cord(layer, wood, 'wood', '#7a3c22', 3.4, {
      outline: 1.2,
      lip: { width: 0.9, opacity: 0.5, colour: '#ffd8a0' },
      relief_height: 1.6,
      relief: (pen) => stroke(pen, line('1,4 2,24 -6,37 -18,51'), 1.2, SUNK, 0.8, [1, 1]),
      paint: (pen) => stroke(pen, line('3.6,4 4.6,24 -3,38.6 -16,52'), 2.6, HORN, 0.9, [1, 1]),
    });
    wrap(2.2, 14, 0, RED);
    wrap(-0.6, 29, 0.3, '#f0c04a', 10);
    wrap(-18.4, 50.6, 0.9, RED, 8);
  });
}

/** The upper half, with the fingers of the far hand. The rest of that hand lies behind the bow. */
export function upper_limb(layer: Layer) {
  bow_limb(layer, -1);
  draw_within(layer, BOW, () => {
    strip(layer, '0,-9,8.6 0,0,9 0,9,8.6', 'leather', '#4a2a20', 4, { outline: 0.9 });
    for (let finger = 0; finger < 4; finger++)
      claw_finger(layer, `-6,${finger * 3.6 - 4.6} 0.6,${finger * 3.6 - 5} 5.4,${finger * 3.4 - 3.6}`);
  });
}

/** A tassel of red horsehair at the upper end, which only the plainest bow has. */
export const tassel = (layer: Layer) =>
  draw_within(layer, BOW, () => {
    for (const lock of ['-13,-69,2 -6,-66,4.4 -1,-56,5 1,-44,1', '-13,-69,2 -9,-63,4.4 -5,-53,5 -5,-40,1'])
      cord(layer, lock, 'hair', RED, 2.4, {
        outline: 0.9,
        relief_height: 1.6,
        relief: (pen) => stroke(pen, '-12,-68 -6,-60 -3,-44', 1.2, SUNK, 0.8),
      });
  });

/** Metal over a limb of the bow; the best has thorns. */
export function fittings(layer: Layer, side: 1 | -1, level: 1 | 2) {
  const colour = level === 2 ? '#f0c04a' : '#b8783c';
  draw_within(layer, BOW, () => {
    for (const [x, y, turned, width] of [
      [2.4, 12, 0, 11],
      [2, 22, 0.1, 12],
      [-4, 36, 0.5, 11],
      [-16, 49, 0.9, 10],
    ])
      draw_within(layer, place(x, y * side, turned * side), () => {
        if (level === 2)
          plate(
            layer,
            `${width / 2},-3,1 ${width / 2 + 9},${-4 * side},1 ${width / 2},3,1`,
            'metal',
            '#dfe8f4',
            1.6,
            { outline: 0.9 },
          );
        strip(layer, `${-width / 2},0,6 0,0.6,6.4 ${width / 2},0,6`, 'metal', colour, 2.6, { outline: 0.9 });
      });
  });
}

/** A finger with a claw. `points` are its root, bend and tip; the claw is added at the tip. */
export function claw_finger(layer: Layer, points: string) {
  const [root, bend, tip] = read_points<Point>(points);
  const turned = Math.atan2(tip[1] - bend[1], tip[0] - bend[0]);
  draw_within(layer, place(...tip, turned), () =>
    plate(layer, '0,1.4,1 4.8,0.8,1 0,-1.4,1', 'bone', '#4a3a34', 1.2, { outline: 0.6 }),
  );
  cord(layer, `${root},4 ${bend},4 ${tip},3.4`, 'skin', lighter(SKIN, 0.08), 2, {
    outline: 0.7,
    shadow: 0.3,
    shadow_blur: 0.5,
  });
}

export function string(layer: Layer, tip: Point) {
  const style = { outline: 0.7, outline_colour: '#33261f', rim: 0 };
  cord(layer, `${tip},1.8 ${NOCK},1.8`, 'cloth', '#f4ead0', 0.9, style);
}

export function arrow(layer: Layer, [x, y]: Point) {
  draw_within(layer, place(x, y, -0.015, 0.86), () => {
    cord(layer, '0,0,2.8 84,0,2.8', 'wood', '#e0b878', 1.2, { outline: 0.9 });
    for (const side of [-1, 1])
      plate(layer, `5,0,1 8,${4.4 * side},1 24,${4 * side},1 29,0,1`, 'cloth', RED, 2, {
        outline: 0.8,
        relief_height: 1.2,
        relief: (pen) => {
          for (let x = 8; x < 26; x += 3)
            stroke(pen, `${x + 2},0 ${x - 1},${5 * side}`, 0.8, SUNK, 0.8, [1, 1]);
        },
      });
    plate(layer, '80,0,1 76,-6.4,1 88,-4 101,0,1 88,4 76,6.4,1', 'metal', '#aeb9cc', 4, {
      edge_softness: 0.05,
      outline: 1.1,
      lip: { width: 0.7, opacity: 0.6 },
    });
    cord(layer, '76,0,4.4 82,0,4', 'cloth', '#5c2c20', 2, { outline: 0.7 });
  });
}
