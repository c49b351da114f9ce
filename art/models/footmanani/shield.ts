// The swordsman's shield, with the tower of his lord.
import { rivet } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, read_points } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { BLUE, CREAM, CRIMSON, GOLD, PLATE, tower } from './colours.ts';

const SHIELD = [0.9, 0.1, -0.04, 1, 66, -101] as const;
const RIM = outline('-31,-41,1 -14,-45 0,-46.6 14,-45 31,-41,1 31,-10 23,20 0,50,1 -23,20 -31,-10');

/**
 * In the stacking order the arm lies in front of the shield, but he holds it behind. So the arm is cut off at the rim.
 */
export const behind_shield = (layer: Layer, draw: () => void) => {
  draw();
  draw_within(layer, SHIELD, () => draw_on(layer, (pen) => fill(pen, RIM, '#000000'), 'destination-out'));
};

/** The shield, bent like a roof tile: two planes that meet in a soft ridge. */
export function shield(layer: Layer) {
  draw_within(layer, SHIELD, () => {
    const field = outline(
      '-26.4,-36.6,1 -12,-40 0,-41.4 12,-40 26.4,-36.6,1 26.4,-9 19.6,17.6 0,43,1 -19.6,17.6 -26.4,-9',
    );
    const bend = (pen: Pen) => {
      const slope = pen.createLinearGradient(-31, 0, 31, 0);
      slope.addColorStop(0, SUNK);
      slope.addColorStop(0.42, RAISED);
      slope.addColorStop(1, SUNK);
      pen.fillStyle = slope;
      pen.fillRect(-60, -80, 120, 160);
    };
    paint_piece(layer, RIM, { ...PLATE, roundness: 4, outline: 1.3, relief_height: 7, relief: bend });
    paint_piece(layer, field, {
      material: 'leather',
      colour: BLUE,
      roundness: 3,
      outline: 0.9,
      shadow: 0.3,
      relief_height: 9,
      relief_blur: 1,
      relief: (pen) => {
        bend(pen);
        stroke(pen, '-20,-26 -14,-14 -16,-8', 1.6, SUNK, 0.5);
      },
      paint: (pen) => {
        fill(pen, outline('-40,-60,1 40,-60,1 40,-25,1 -40,-25,1'), CREAM);
        stroke(pen, '-40,-25 0,-26 40,-25', 2.4, GOLD, 1, [1, 1]);
        for (const cut of ['-17,4 -11,9', '14,16 18,23', '18,-4 25,0']) stroke(pen, cut, 1, '#14244e', 0.8);
      },
    });
    draw_within(layer, place(0, 0.4), () => tower(layer, 1.12));
    const rivets = '-28.6,-38 0,-44 28.6,-38 -28.6,-8 28.6,-8 -20,21 20,21 0,46';
    for (const [x, y] of read_points<Point>(rivets)) rivet(layer, x, y, 1.7);
    for (const x of [-15, 0, 15]) rivet(layer, x, -32, 2.6, CRIMSON);
  });
}
