// The scenery of the summer meadow.
import type { ArtTask } from '../tools/art_task.ts';
import type { Colour } from '../tools/colour.ts';
import type { Layer } from '../tools/painting.ts';
import { paint_log, paint_stump } from './painting/dead_wood.ts';
import { paint_fir } from './painting/fir.ts';
import { paint_leafy_tree, paint_shrub } from './painting/foliage.ts';
import { type FlowerPatch, paint_flowers, paint_litter, paint_tufts } from './painting/ground_cover.ts';
import { paint_boulder } from './painting/rock.ts';
import { terrain_task } from './painting/terrain.ts';
import { paint_tuft } from './painting/undergrowth.ts';

const FRESH = ['#b3cb6c', '#4d7238'] as const;
const OAK = ['#86a845', '#2f5a3a'] as const;
const LIME = ['#a6b84c', '#3f6236'] as const;
const ALDER = ['#6f9c4c', '#28553e'] as const;

type Kind = FlowerPatch['kinds'][number];
const DAISY: Kind = ['#f4f1e4', '#f0b83a'];
const BUTTERCUP: Kind = ['#ecd44a', '#b0701c'];
const POPPY: Kind = ['#d23b2e', '#2a1a22'];
const CORNFLOWER: Kind = ['#5f7fdc', '#2c2f78'];
const CLOVER: Kind = ['#d592c0', '#8a4a86'];

const flowers = (width: number, depth: number, count: number, seed: number, ...kinds: Kind[]) => ({
  draw: (layer: Layer) => paint_flowers(layer, { width, depth, count, size: 7, kinds }, seed),
});
const boulder = (width: number, height: number, seed: number) => ({
  draw: (layer: Layer) => paint_boulder(layer, width, height, seed, { cover: 'moss', colour: '#8a8f86' }),
});
const tree = (height: number, seed: number, colours: readonly [Colour, Colour]) => ({
  draw: (layer: Layer) => paint_leafy_tree(layer, height, seed, { colours, leaf_size: 7 }),
});
const shrub = (height: number, seed: number, colours: readonly [Colour, Colour], spread = 1.7) => ({
  draw: (layer: Layer) => {
    paint_shrub(layer, height, seed, { colours, leaf_size: 7, spread });
    for (const x of [-0.8, -0.3, 0.25, 0.78]) {
      const wishes = { blades: 8, length: 15, colours: FRESH };
      paint_tuft(
        layer,
        x * height * spread * 0.45,
        5 - Math.abs(x) * 4,
        seed + Math.round(x * 20) + 40,
        wishes,
      );
    }
  },
});
const fir = (height: number, seed: number) => ({
  draw: (layer: Layer) => paint_fir(layer, height, seed, { snowy: false, colours: ['#4d7d4a', '#24503f'] }),
});
const reeds = (length: number, seed: number) => ({
  draw: (layer: Layer) => {
    for (const [x, share] of [
      [-26, 0.7],
      [24, 0.8],
      [0, 1],
    ]) {
      paint_tuft(layer, x, x ? -2 : 2, seed + x + 30, { blades: 20, length: length * share, colours: FRESH });
    }
  },
});

export const tasks: ArtTask[] = [
  terrain_task({
    name: 'land_grass',
    stage: 'later',
    flowers: {
      flower8: {
        ...flowers(58, 26, 7, 3, DAISY),
        at: [0, 1815],
        offset: [-29.3, -31.4],
        size: [70, 46],
        transform: [1, 0, 0, 1, 5, -6],
      },
      flower7: flowers(110, 50, 16, 5, POPPY),
      flower6: flowers(150, 64, 26, 7, CORNFLOWER, DAISY),
      flower5: { draw: (layer) => paint_tufts(layer, 140, 56, 9, 18, 4, FRESH) },
      flower4: {
        ...flowers(480, 176, 34, 2, DAISY, BUTTERCUP),
        at: [0, 0],
        offset: [-203.3, -86],
        size: [531, 221],
        transform: [1, 0, 0, 1, 62, 26],
      },
      flower3: flowers(200, 84, 34, 11, CLOVER, DAISY),
      flower2: { draw: (layer) => paint_litter(layer, 100, 44, 5, false) },
      flower0: flowers(74, 34, 9, 13, BUTTERCUP),
    },
    stones: {
      stone6: boulder(128, 84, 9),
      stone5: boulder(104, 112, 14),
      stone4: boulder(126, 92, 22),
      stone3: boulder(118, 100, 5),
      stone2: boulder(96, 104, 31),
      stone1: { ...boulder(122, 118, 2), at: [0, 1368], offset: [-67.6, -127.9], size: [134, 152] },
    },
    bushes: {
      dec17: shrub(78, 5, OAK),
      dec16: tree(184, 2, OAK),
      dec15: reeds(62, 3),
      dec14: fir(190, 3),
      dec13: shrub(60, 9, LIME),
      dec12: { draw: (layer) => paint_stump(layer, 66, 2, 'moss') },
      dec11: tree(168, 5, LIME),
      dec10: shrub(92, 14, ALDER, 1.5),
      dec9: { draw: (layer) => paint_log(layer, 176, 'moss') },
      dec8: fir(150, 6),
      dec7: tree(150, 8, ALDER),
      dec6: shrub(70, 17, LIME, 2),
      dec5: reeds(46, 50),
      dec4: tree(190, 11, LIME),
      dec3: shrub(84, 21, OAK, 1.9),
      dec2: fir(172, 9),
      dec1: {
        ...tree(142, 14, OAK),
        at: [289, 669],
        offset: [-115, -148.95],
        size: [201, 161],
        transform: [1, 0, 0, 1, -14, 4],
      },
    },
    stone_shift: [
      [-0.5, 0],
      [-0.2, 1.1],
    ],
    ground: {
      f_shadowblur: 5,
      f_shadowalpha: 0.5,
      f_shadowcolor: 0,
      f_lalpha: 60,
      f_lcolor: 8704,
      horseSound: 'trava',
      stepSound: 'grass',
    },
    startkust: 10,
  }),
];
