// The archangel's halo and cloak.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BLUE, GOLD } from './colours.ts';

/**
 * Built from back to front: the glow, the rays, then the ring. The ring reaches from 30.4 to 34.5
 * and so hides the feet of the rays, which start at 33.
 */
export function nimbus(layer: Layer) {
  const [x, y] = [16, -200];
  draw_on(layer, (pen) => {
    spot(pen, x, y, 50, 50, '#ffe9a0', 0.8);
    spot(pen, x, y, 36, 36, '#fff8d8', 0.9);
  });
  for (let ray = 0; ray < 20; ray++) {
    // Twenty rays stand 18 degrees apart. The small addition keeps them off the exact horizontal
    // and vertical.
    const angle = (ray / 20) * Math.PI * 2 + 0.08;
    // Even rays are long and odd ones short. The count must stay even, or two long rays would meet
    // where the circle closes.
    const long = ray % 2 ? 39 : 46;
    const point = (radius: number, turn: number): Point => [
      x + Math.cos(angle + turn) * radius,
      y + Math.sin(angle + turn) * radius,
    ];
    paint_piece(layer, [point(33, -0.06), point(long, 0), point(33, 0.06)], {
      material: 'metal',
      colour: GOLD,
      roundness: 1.6,
      outline: 0.7,
      shadow: 0,
    });
  }
  // The hole leaves the glow visible inside the ring.
  paint_piece(layer, ellipse(x, y, 34.5), {
    material: 'metal',
    colour: '#dda94a',
    grain: 0,
    brush: 0,
    roundness: 2.4,
    outline: 1,
    holes: [ellipse(x, y, 30.4)],
    lip: { width: 0.7, opacity: 0.6 },
    shadow: 0,
  });
}

export function cloak(layer: Layer) {
  // From the shoulders down the back to a hem of jagged points, then up the front edge.
  const shape = outline(
    '22,-150 0,-150 -22,-134 -34,-108 -50,-80 -76,-56 -96,-44,1 -82,-40 -90,-20,1 -72,-28 -68,-8,1 -54,-20 -44,-3,1 -34,-18 -20,-8,1 -8,-44 10,-90 26,-138',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: BLUE,
    roundness: 14,
    bulge: 0.75,
    relief_height: 9,
    relief_blur: 1.3,
    lip: { width: 1.4, opacity: 0.3, colour: '#a8c4ff' },
    // Ridges and valleys alternate from the back edge to the front and spread towards the hem, so
    // each valley separates two folds.
    relief: (pen) => {
      const ridge = (points: string, width: number) => stroke(pen, points, width, RAISED, 0.75, [0.2, 0.7]);
      const valley = (points: string) => stroke(pen, points, 5, SUNK, 0.9, [0.1, 0.6]);
      ridge('-12,-140 -34,-96 -84,-48', 9);
      valley('-9,-136 -30,-88 -80,-36');
      ridge('-5,-134 -22,-80 -70,-26', 9);
      valley('-2,-130 -16,-76 -60,-20');
      ridge('3,-128 -10,-72 -46,-14', 8);
      valley('6,-124 -4,-70 -34,-16');
      ridge('11,-124 3,-70 -20,-18', 7);
    },
    paint: (pen) => {
      spot(pen, 8, -80, 30, 70, '#141a4c', 0.75);
      spot(pen, -54, -52, 30, 22, '#4f86dc', 0.4);
      // The golden trim repeats the zigzag of the hem a few units further in. It has its own
      // points, so it must be changed together with the outline.
      stroke(
        pen,
        '-93,-45 -84,-42.5 -87,-23 -73,-31 -69,-12 -55,-23 -45,-7 -34,-21 -21,-12',
        3,
        GOLD,
        0.95,
        [1, 1],
      );
    },
  });
}
