// Signs on the buttons of the site's battle page, the golden medallion of a mode that is switched on, and the rune
// stones.
import type { Canvas } from '@napi-rs/canvas';
import type { ArtTask } from '../tools/art_task.ts';
import { merge_layers, new_painting, paint_layer } from '../tools/painting.ts';
import { picture_file } from '../tools/picture_file.ts';
import { paint_piece } from '../tools/piece.ts';
import { reduce } from '../tools/reduce.ts';
import { SUNK, stroke } from '../tools/strokes.ts';
import { GOLD } from './painting/emblem_materials.ts';
import { paint_hourglass } from './painting/emblems_of_luck.ts';
import { star_shape } from './painting/emblems_of_state.ts';
import { paint_burst, paint_shield, paint_sword } from './painting/emblems_of_war.ts';
import { paint_medallion } from './painting/medallion.ts';
import { rune_stone } from './painting/rune_stones.ts';
import { glow, type Motif, shape, within } from './painting/spells/parts.ts';

const SIZE = 144;

function paint(draw: Motif, half: number): Canvas {
  const painting = new_painting(-half, -half, half, half, 8);
  paint_layer(painting, 'sign', { shadow: 0 }, draw);
  return reduce(merge_layers(painting), SIZE, SIZE);
}

const book: Motif = (layer) => {
  shape(layer, '-15,-19,1 17,-19,1 19,-16 19,18,1 -13,21,1 -17,17', '#f4e6c0', {
    ...{ material: 'bone', roundness: 2, outline: 1.8, relief_height: 3 },
    relief(pen) {
      for (let page = 0; page < 4; page++) {
        const [from, to] = [17.4 + page, 15.4 + page];
        stroke(
          pen,
          [
            [-14, from],
            [18, to],
          ],
          0.8,
          SUNK,
          1,
          [1, 1],
        );
      }
    },
  });
  const leather = { material: 'leather', gloss: 0.5, lip: { width: 1, opacity: 0.6 } } as const;
  shape(layer, '-18,-21,1 13,-21,1 16,-18 16,14,1 13,16,1 -14,17,1 -18,15', '#7d3fc4', leather);
  shape(layer, '-18,-21,1 -12,-21,1 -12,17,1 -18,15,1', '#4d2290', { ...leather, outline: 1.2 });
  for (const [y, turn] of [
    [-21, 0],
    [16, Math.PI / 2],
  ]) {
    within(layer, 16, y, turn, 1, () =>
      shape(layer, '0,0,1 -9,0,1 0,9,1', '#eeaa42', { ...GOLD, roundness: 2, outline: 1.2 }),
    );
  }
  within(layer, 2.4, -2, 0, 1, () =>
    paint_piece(layer, star_shape(8, 11, 0.45), { ...GOLD, roundness: 5, outline: 1.4 }),
  );
};

const SIGNS: Record<string, Motif> = {
  wait: (layer) => paint_hourglass(layer, 46),
  defend: (layer) => paint_shield(layer, 45),
  book,
  melee: (layer) => within(layer, 16.5, -17.5, 2.356, 1, () => paint_sword(layer, 49, 10)),
  ability(layer) {
    glow(layer, 0, 0, 22, '#ffcf5a', 0.7);
    paint_burst(layer, 23);
  },
};

const PICTURES: Record<string, () => Canvas> = {
  'img/medal_gold.png': () => paint_medallion(SIZE, undefined, '#e0a53c'),
};
for (const [name, draw] of Object.entries(SIGNS)) PICTURES[`img/sign_${name}.png`] = () => paint(draw, 24);
for (let number = 0; number < 10; number++) {
  PICTURES[`i/combat/runes/rune${number}.png`] = () => paint(rune_stone(number), 31.5);
}

export const tasks: ArtTask[] = [
  {
    name: 'battle_signs',
    outputs: Object.keys(PICTURES),
    stage: 'later',
    make: async () =>
      Object.fromEntries(Object.entries(PICTURES).map(([path, draw]) => [path, picture_file(draw())])),
  },
];
