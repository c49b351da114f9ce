// The scenery of the snow field.
import type { ArtTask } from '../tools/art_task.ts';
import type { Layer } from '../tools/painting.ts';
import { paint_bare_tree, paint_log, paint_stump } from './painting/dead_wood.ts';
import { paint_fir } from './painting/fir.ts';
import { paint_drifts, paint_ice, paint_litter, paint_tracks, paint_tufts } from './painting/ground_cover.ts';
import { paint_boulder } from './painting/rock.ts';
import { paint_drift } from './painting/snow.ts';
import { terrain_task } from './painting/terrain.ts';
import { paint_holly } from './painting/undergrowth.ts';

/** Stronger colours than real straw has, because the field shows them at half their strength. */
const STRAW = ['#cf9636', '#54391a'] as const;

const tufts = (width: number, depth: number, count: number, length: number, seed: number) => ({
  draw: (layer: Layer) => paint_tufts(layer, width, depth, count, length, seed, STRAW),
});
const boulder = (width: number, height: number, seed: number) => ({
  draw: (layer: Layer) => paint_boulder(layer, width, height, seed, { cover: 'snow' }),
});
/** Firs side by side, the one at the back first: position, height, seed. */
const firs = (...trees: (readonly [x: number, y: number, height: number, seed: number])[]) => ({
  draw: (layer: Layer) => {
    for (const [x, y, height, seed] of trees) paint_fir(layer, height, seed, { x, y: y - 4 });
    paint_drift(layer, Math.max(...trees.map(([x, , height]) => Math.abs(x) + height * 0.16)), -3);
  },
});

export const tasks: ArtTask[] = [
  terrain_task({
    name: 'land_snow',
    stage: 'first',
    flowers: {
      flower9: {
        at: [0, 0],
        offset: [-124.35, -64.7],
        size: [326, 179],
        transform: [1, 0, 0, 1, 38, 24],
        draw: (layer) => paint_drifts(layer, 300, 150, 5),
      },
      flower8: tufts(150, 54, 8, 18, 4),
      flower7: tufts(70, 26, 4, 17, 11),
      flower6: { draw: (layer) => paint_litter(layer, 110, 46, 3, true) },
      flower5: { draw: (layer) => paint_litter(layer, 70, 30, 8, true) },
      flower4: { draw: (layer) => paint_tracks(layer, 230, 90) },
      flower3: { draw: (layer) => paint_drifts(layer, 260, 84, 3) },
      flower2: { draw: (layer) => paint_ice(layer, 104, 42, 9) },
      flower0: tufts(30, 12, 2, 20, 21),
    },
    stones: {
      stone5: boulder(128, 84, 9),
      stone4: boulder(108, 112, 14),
      stone3: boulder(126, 96, 5),
      stone2: boulder(96, 104, 31),
      stone1: boulder(122, 118, 2),
    },
    bushes: {
      dec12: { draw: (layer) => paint_holly(layer, 62, 3) },
      dec11: firs([0, 0, 168, 1]),
      dec10: { draw: (layer) => paint_stump(layer, 62, 2, 'snow') },
      dec9: firs([-34, -8, 150, 5], [30, 0, 118, 3]),
      dec8: { draw: (layer) => paint_bare_tree(layer, 172, 4) },
      dec7: firs([4, 0, 132, 8]),
      dec6: { draw: (layer) => paint_log(layer, 170, 'snow') },
      dec5: { draw: (layer) => paint_holly(layer, 78, 12) },
      dec4: firs([38, -10, 160, 6], [-30, -4, 140, 9], [6, 2, 92, 2]),
      dec3: { draw: (layer) => paint_bare_tree(layer, 150, 17) },
      dec2: firs([-16, -2, 104, 4], [26, 0, 76, 7]),
      dec1: {
        at: [0, 757],
        offset: [-96.5, -154.95],
        size: [201, 164],
        transform: [0.97, 0, 0, 0.97, 0, -2.5],
        draw: firs([-44, -8, 140, 3], [46, -9, 124, 10], [4, -3, 98, 1]).draw,
      },
    },
    stone_shift: [
      [-0.5, 2],
      [0.8, 3.1],
    ],
    ground: {
      f_shadowblur: 5,
      f_shadowalpha: 0.4,
      f_shadowcolor: 6842792,
      f_lalpha: 60,
      f_lcolor: 3355545,
      horseSound: 'trava',
      stepSound: 'snow',
    },
    startkust: 1,
  }),
];
