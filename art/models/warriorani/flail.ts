// The flail: handle, chain and ball.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, type Point, type Polygon, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { rows } from '../shared/greenskin.ts';
import { BRASS, chain, plate, STEEL, wear } from '../shared/ironwork.ts';
import type { Level } from './colours.ts';

export const GRIP: Point = [-50, -66];
export const LEAN = -0.72;

function handle_and_pommel(layer: Layer) {
  paint_piece(layer, tube('0,20,7 0,0,6 0,-56,6.6', 8), {
    material: 'wood',
    colour: '#7a4e2c',
    roundness: 3.2,
    relief_height: 1.8,
    relief: (pen) => {
      stroke(pen, '1,-12 0,-50', 1, SUNK, 0.8);
      stroke(pen, '-1.4,-20 -1.6,-40', 0.8, SUNK, 0.7);
    },
    paint: (pen) => {
      for (let y = 20; y > -12; y -= 3.6) stroke(pen, `-4,${y} 4,${y - 2.4}`, 2, '#2e1a18', 0.95, [1, 1]);
    },
  });
  for (const y of [-22, -40])
    plate(layer, `-4.6,${y - 2.6},1 4.6,${y - 2.6},1 4.6,${y + 2.6},1 -4.6,${y + 2.6},1`, {
      roundness: 2.6,
      outline: 0.9,
    });
  plate(layer, '-5,-48,1 5,-48,1 5.6,-60,1 0,-65,1 -5.6,-60,1', { colour: BRASS, roundness: 4 });
  plate(layer, ellipse(0, 21, 5), { roundness: 5 });
}

function spiked_ball(layer: Layer, [x, y]: Point, level: Level) {
  const spikes = [STEEL, '#f0c860', '#ffb060'][level];
  const spike = (angle: number, from: number, to: number, wide: number) => {
    const at = (way: number, side: number): Point => [
      x + Math.cos(angle) * way - Math.sin(angle) * side,
      y + Math.sin(angle) * way + Math.cos(angle) * side,
    ];
    const shape: Polygon = [at(from, -wide), at(to, 0), at(from, wide)];
    plate(layer, shape, { colour: spikes, roundness: wide, edge_softness: 0.06, outline: 1 });
  };
  for (let each = 0; each < 9; each++) spike(each * 0.698 + 0.25, 12, 25 + 3 * level, 4.4);
  plate(layer, ellipse(x, y, 15.4), {
    colour: ['#4c5368', '#8a5a30', '#5a1c1c'][level],
    roundness: 15,
    bulge: 0.95,
    relief_height: 2,
    outline: 1.2,
    relief: (pen) =>
      stroke(pen, `${x - 15},${y + 4} ${x},${y + 8} ${x + 15},${y + 1}`, 3.4, RAISED, 1, [1, 1]),
    paint: (pen) => {
      wear(pen, [x - 12, y - 12, x + 10, y + 10], 14, 6);
      stroke(pen, `${x - 15},${y + 4} ${x},${y + 8} ${x + 15},${y + 1}`, 3.4, BRASS, 1, [1, 1]);
    },
  });
  for (const [dx, dy, tx, ty] of rows('-5,-4,-9,-12 6,-5,12,-11 1,6,2,15 -9,4,-17,8 9,5,17,10')) {
    const long = Math.hypot(tx - dx, ty - dy);
    const side: Point = [(-(ty - dy) / long) * 3.6, ((tx - dx) / long) * 3.6];
    plate(
      layer,
      [
        [x + dx - side[0], y + dy - side[1]],
        [x + tx, y + ty],
        [x + dx + side[0], y + dy + side[1]],
      ],
      { colour: spikes, roundness: 3.4, edge_softness: 0.06, outline: 0.9 },
    );
  }
}

export const handle = (layer: Layer) =>
  draw_within(layer, place(...GRIP, LEAN, 0.885), () => handle_and_pommel(layer));

/** The tip of the handle, and the ball that hangs from it. */
const TIP: Point = [GRIP[0] + Math.sin(LEAN) * 57, GRIP[1] - Math.cos(LEAN) * 57];
const BALL: Point = [TIP[0] - 17, TIP[1] + 46];
const LINKS = Array.from({ length: 7 }, (_, index): Point => {
  const t = index / 6;
  return [
    TIP[0] + (BALL[0] + 4 - TIP[0]) * t - Math.sin(Math.PI * t) * 3,
    TIP[1] + (BALL[1] - 14 - TIP[1]) * t,
  ];
});

/** Where the flail bends: at the handle, in the middle of the chain, at the ball. */
export const BENDS = { handle: LINKS[0], chain: LINKS[3], ball: LINKS[6] };
export const upper_chain = (layer: Layer) => chain(layer, LINKS.slice(0, 4));
export const lower_chain = (layer: Layer) => chain(layer, LINKS.slice(3));
export const ball = (layer: Layer, level: Level) => spiked_ball(layer, BALL, level);
