// Buttons that are pictures: round medallions, and the signs on the two large plates of the main menu.
import type { Canvas } from '@napi-rs/canvas';
import type { ArtTask } from '../tools/art_task.ts';
import { draw_within, type Layer, merge_layers, new_painting, paint_layer } from '../tools/painting.ts';
import { picture_file } from '../tools/picture_file.ts';
import { paint_piece } from '../tools/piece.ts';
import { reduce } from '../tools/reduce.ts';
import { ellipse, type Polygon, type SpinePoint, tube } from '../tools/shapes.ts';
import { enamel, GOLD } from './painting/emblem_materials.ts';
import { paint_hint_arrow } from './painting/emblems_of_luck.ts';
import { paint_pennant } from './painting/emblems_of_war.ts';
import { gear_shape, paint_medallion, raised_sign, SIGNS } from './painting/medallion.ts';

const MEDALLION = 144;

/** Paints a sign on a clear ground. `draw` fills a square of 48 units around the origin. */
function paint_sign(width: number, height: number, draw: Parameters<typeof paint_layer>[3]): Canvas {
  const half = (24 * width) / height;
  const painting = new_painting(-half, -24, half, 24, 12);
  paint_layer(painting, 'sign', { shadow: 0 }, draw);
  return reduce(merge_layers(painting), width, height);
}

const GILT = { ...GOLD, roundness: 3, outline_colour: '#1b0c05' };
/** Paints the sign of a sex: a ring with a spear for men, with a cross for women. */
function paint_gender(layer: Layer, is_male: boolean) {
  const [x, y] = is_male ? [-4.5, 4.5] : [0, -6.5];
  const bars: SpinePoint[][] = is_male
    ? [
        [
          [4, -4, 5.5],
          [15, -15, 5.5],
        ],
        [
          [5, -17, 5.5],
          [17, -17, 5.5],
          [17, -5, 5.5],
        ],
      ]
    : [
        [
          [0, 5, 5.5],
          [0, 21, 5.5],
        ],
        [
          [-8, 13, 5.5],
          [8, 13, 5.5],
        ],
      ];
  for (const bar of bars) paint_piece(layer, tube(bar, 6), GILT);
  paint_piece(layer, ellipse(x, y, 13), { ...GILT, holes: [ellipse(x, y, 7)] });
}

const PLAY: Polygon = [
  [-13, -18],
  [18, 0],
  [-13, 18],
];

const PICTURES: Record<string, () => Canvas> = {
  // without a sign, because the pages lay their own signs on them
  'img/medal.png': () => paint_medallion(MEDALLION),
  'img/medal_jade.png': () => paint_medallion(MEDALLION, undefined, '#2f9a57'),
  'img/medal_ruby.png': () => paint_medallion(MEDALLION, undefined, '#b8222f'),
  'i/combat/btn_backward.png': () => paint_medallion(MEDALLION, raised_sign(SIGNS.back)),
  'img/close.png': () => paint_medallion(MEDALLION, raised_sign(SIGNS.close)),
  'img/settings.png': () => paint_medallion(MEDALLION, raised_sign([gear_shape(13)], [ellipse(0, 0, 4.4)])),
  'img/create.png': () =>
    paint_sign(128, 128, (layer) =>
      draw_within(layer, [1, 0, 0, 1, -1, 1], () => paint_pennant(layer, 43, '#b8222f')),
    ),
  'img/continue.png': () =>
    paint_sign(128, 128, (layer) =>
      paint_piece(layer, PLAY, { ...enamel('#ffe6a0', 5), outline_colour: '#1b0c05' }),
    ),
  // a torn banner, for a lost connection
  'img/error.png': () =>
    paint_medallion(
      256,
      (layer) =>
        draw_within(layer, [0.62, 0, 0, 0.62, 1.5, 0], () => paint_pennant(layer, 44, '#c9b48a', true)),
      '#7a1b2a',
    ),
  'i/reg_html/gender_male.png': () => paint_sign(96, 96, (layer) => paint_gender(layer, true)),
  'i/reg_html/gender_female.png': () => paint_sign(96, 96, (layer) => paint_gender(layer, false)),
  'i/combat/greenarrow.png': () =>
    paint_sign(184, 160, (layer) =>
      draw_within(layer, [-1, 0, 0, 1, 24.2, -0.8], () => paint_hint_arrow(layer, 49)),
    ),
};

export const tasks: ArtTask[] = [
  {
    name: 'buttons',
    outputs: Object.keys(PICTURES),
    stage: 'first',
    make: async () =>
      Object.fromEntries(Object.entries(PICTURES).map(([path, paint]) => [path, picture_file(paint())])),
  },
];
