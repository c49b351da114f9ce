// Buttons that are pictures: round medallions, and the signs on the two large plates of the main menu.
import type { Canvas } from '@napi-rs/canvas';
import type { ArtTask } from '../tools/art_task.ts';
import { merge_layers, new_painting, paint_layer } from '../tools/painting.ts';
import { paint_piece } from '../tools/piece.ts';
import { reduce } from '../tools/reduce.ts';
import { ellipse, type Polygon } from '../tools/shapes.ts';
import { enamel, paint_hint_arrow, paint_pennant } from './painting/emblems.ts';
import { gear_shape, paint_medallion, raised_sign, SIGNS } from './painting/medallion.ts';

const MEDALLION = 144;

/** `draw` fills a square of 48 units around the origin. */
function paint_sign(width: number, height: number, draw: Parameters<typeof paint_layer>[3]): Canvas {
  const half = (24 * width) / height;
  const painting = new_painting(-half, -24, half, 24, 12);
  paint_layer(painting, 'sign', { shadow: 0 }, draw);
  return reduce(merge_layers(painting), width, height);
}

const PLAY: Polygon = [
  [-13, -18],
  [18, 0],
  [-13, 18],
];

const PICTURES: Record<string, () => Canvas> = {
  'i/combat/btn_backward.png': () => paint_medallion(MEDALLION, raised_sign(SIGNS.back)),
  'img/close.png': () => paint_medallion(MEDALLION, raised_sign(SIGNS.close)),
  'img/settings.png': () => paint_medallion(MEDALLION, raised_sign([gear_shape(13)], [ellipse(0, 0, 4.4)])),
  'img/create.png': () =>
    paint_sign(128, 128, (layer) =>
      paint_pennant({ ...layer, transform: [1, 0, 0, 1, -1, 1] }, 43, '#b8222f'),
    ),
  'img/continue.png': () =>
    paint_sign(128, 128, (layer) =>
      paint_piece(layer, PLAY, { ...enamel('#ffe6a0', 5), outline_colour: '#1b0c05' }),
    ),
  'i/combat/greenarrow.png': () =>
    paint_sign(184, 160, (layer) => paint_hint_arrow({ ...layer, transform: [-1, 0, 0, 1, 25.5, 0] }, 51)),
};

export const tasks: ArtTask[] = [
  {
    name: 'buttons',
    outputs: Object.keys(PICTURES),
    stage: 'first',
    make: async () =>
      Object.fromEntries(
        Object.entries(PICTURES).map(([path, paint]) => [path, paint().toBuffer('image/png')]),
      ),
  },
];
