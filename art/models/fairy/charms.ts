// What better equipment gives the fairy: light in her hands, a bodice and a greave of metal leaves, and wings.
import { draw_on, draw_within, type Layer, paint_layer } from '../../tools/painting.ts';
import { ellipse, type Point, place } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { leaf } from '../shared/leaf.ts';
import { GOLD } from './flower.ts';

/** Light between her fingers: a star in a ring of rays. The better one is larger and has sparks around it. */
export const hand_light = (layer: Layer, [x, y]: Point, level: 1 | 2) =>
  draw_on(layer, (pen) => {
    const reach = level === 1 ? 13.6 : 22;
    const [rim, heart] = level === 1 ? ['#2f9a4c', '#d8ff8a'] : ['#c86a10', '#ffe27a'];
    spot(pen, x, y, reach, reach, rim, 0.75);
    spot(pen, x, y, reach * 0.72, reach * 0.72, heart, 0.9);
    for (let ray = 0; ray < 8; ray++) {
      const angle = (ray / 8) * Math.PI * 2 + 0.2;
      const far = reach * (ray % 2 ? 0.62 : 0.94);
      needle(pen, [x, y], angle, far, reach * 0.13);
    }
    spot(pen, x, y, reach * 0.3, reach * 0.3, '#ffffff', 1);
    if (level === 1) return;
    for (let spark = 0; spark < 7; spark++) {
      const angle = spark * 2.4;
      const far = reach * (0.6 + 0.04 * spark);
      fill(pen, ellipse(x + Math.cos(angle) * far, y + Math.sin(angle) * far, 1.1), '#fffbe0');
    }
  });

const needle = (pen: Pen, [x, y]: Point, angle: number, length: number, width: number) =>
  stroke(
    pen,
    [
      [x, y],
      [x + Math.cos(angle) * length, y + Math.sin(angle) * length],
    ],
    width,
    '#fffde8',
    0.95,
    [1, 0],
  );

/** Silver leaves over the green ones, or golden leaves at level 2. */
export function bodice(layer: Layer, level: 1 | 2) {
  const colour = level === 1 ? '#b9c9c4' : GOLD;
  const leaves: readonly (readonly [number, number, number, number, number, number])[] = [
    [15.4, -110, 14.6, -129, 6, -0.06],
    [28, -110, 29.6, -127.6, 6, 0.06],
    [21.6, -108.6, 22.4, -127, 8.6, 0.02],
  ];
  for (const [x, y, tip_x, tip_y, width, bend] of leaves)
    leaf(layer, [x, y], [tip_x, tip_y], width, colour, {
      bend,
      material: 'metal',
      tip: '#fff4c8',
      lip: undefined,
    });
  if (level === 1) return;
  draw_on(layer, (pen) => {
    fill(pen, ellipse(22, -114, 2.6, 3), '#7a1430');
    fill(pen, ellipse(22, -114.4, 1.8, 2.1), '#ff4a5c');
  });
}

/** Two golden leaves down the shin. */
export function greave(layer: Layer, [x, y]: Point, [to_x, to_y]: Point) {
  const length = Math.hypot(to_x - x, to_y - y);
  draw_within(layer, place(x, y, Math.atan2(to_y - y, to_x - x)), () => {
    for (const [from, to, width] of [
      [0.46, 0.88, 8],
      [-0.02, 0.62, 10],
    ])
      leaf(layer, [length * from, -1], [length * to, -1.6], width, GOLD, {
        material: 'metal',
        tip: '#ffe9a0',
        lip: undefined,
      });
  });
}

/** The wings are stacked in front of her body, so the parts of them that it should hide are cut out. */
export function behind(layer: Layer, draw: (layer: Layer) => void, body: (layer: Layer) => void) {
  draw(layer);
  const cut = paint_layer({ ...layer.painting, layers: [] }, 'cut', { shadow: 0 }, body);
  layer.pen.save();
  layer.pen.resetTransform();
  layer.pen.globalCompositeOperation = 'destination-out';
  layer.pen.drawImage(cut.canvas, cut.area.left - layer.area.left, cut.area.top - layer.area.top);
  layer.pen.restore();
}
