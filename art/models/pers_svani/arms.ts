// Quilted sleeves with ribbons that make a wing, and a red sun on the open palm.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, spot, stroke } from '../../tools/strokes.ts';
import { fist, open_hand } from '../shared/hands.ts';
import { SABRE } from './rig.ts';
import { cloth, hide, quilting, RED, ribbons, SKIN } from './stuff.ts';

function quilted_sleeve(layer: Layer, spine: string, x: number, y: number, turn: number) {
  paint_piece(layer, tube(spine), {
    ...cloth,
    roundness: 8,
    relief_height: 3.4,
    relief: (pen) => quilting(pen, x, y, 40, 9, turn),
    paint: (pen) => spot(pen, x, y, 14, 14, '#7a3a10', 0.3),
  });
}

/** A cuff of dark leather between elbow and wrist. */
function cuff(layer: Layer, from: Point, to: Point) {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  draw_within(layer, place(...from, Math.atan2(to[1] - from[1], to[0] - from[0])), () => {
    paint_piece(layer, outline(`4,-8.6,1 ${length},-6,1 ${length},6,1 4,8.6,1 2,0`), {
      ...hide,
      colour: '#5a3424',
      roundness: 6,
      paint: (pen) => {
        for (const x of [6.4, length - 3])
          stroke(pen, `${x},-9 ${x + 1},0 ${x},9`, 2.4, '#f0b848', 1, [1, 1]);
        stroke(pen, `9,-4 13,4 17,-4 21,4 25,-4`, 1.8, RED, 1, [1, 1]);
      },
    });
  });
}

export const larm1 = (layer: Layer) =>
  quilted_sleeve(layer, '24,-155,17 36,-147,16.4 50,-141,14', 36, -147, 0.5);

export function larm2(layer: Layer) {
  ribbons(layer, [
    ['54,-136 50,-122 54,-108 48,-96', 6, RED],
    ['60,-139 58,-126 63,-114 58,-103', 6, '#f3e6c4'],
    ['66,-142 66,-131 71,-121 67,-111', 5.6, '#2f7f8c'],
  ]);
  quilted_sleeve(layer, '49,-141,14 58,-145,14 66,-149,12', 56, -144, -0.3);
  cuff(layer, [54, -143], [75, -153]);
}

/** The far hand calls the spirits: a red sun is painted on the palm. */
export const larm3 = (layer: Layer) =>
  draw_within(layer, place(79.4, -157.6, 0.6, 1.2), () => {
    open_hand(layer, SKIN, 1.05);
    draw_on(
      layer,
      (pen) => {
        fill(pen, ellipse(0, 0, 1.5), '#a8241c');
        for (let ray = 0; ray < 8; ray++) {
          const [x, y] = [Math.cos((ray * Math.PI) / 4), Math.sin((ray * Math.PI) / 4)];
          stroke(pen, `${x * 2.3},${y * 2.3} ${x * 3.9},${y * 3.9}`, 1, '#a8241c', 1, [1, 1]);
        }
      },
      'source-atop',
    );
  });

export function rarm1(layer: Layer) {
  // Ribbons along the sleeve: the wing of the shaman.
  ribbons(layer, [
    ['-22,-150 -37,-143 -44,-133 -62,-130', 7, '#2f7f8c'],
    ['-30,-155 -47,-151 -56,-141 -76,-140', 7, RED],
    ['-37,-161 -56,-159 -67,-149 -88,-151', 7, '#f3e6c4'],
    ['-44,-166 -65,-167 -78,-159 -99,-164', 7, '#f0b848'],
  ]);
  quilted_sleeve(layer, '-13,-157,20 -30,-164,18.4 -47,-171,15', -30, -164, -0.4);
}

export function rarm2(layer: Layer) {
  quilted_sleeve(layer, '-47,-171,15 -45,-182,14.4 -43,-192,12', -45, -180, 0.2);
  cuff(layer, [-46.4, -177], [-41, -201]);
}

export const rarm3 = (layer: Layer) =>
  draw_within(layer, SABRE, () =>
    draw_within(layer, [0.83, 0, 0, 0.97, 0, 0], () => fist(layer, { colour: SKIN, material: 'skin' })),
  );
