// Dark blue cloth with a woven pattern, as a tile: the background of the start page until its picture has loaded.
import { createCanvas } from '@napi-rs/canvas';
import type { ArtTask } from '../tools/art_task.ts';
import { noise } from '../tools/random.ts';

const SIDE = 256;
const PICTURE = 'img/bg_tile.jpg';

/** The threads of the cloth. The noise repeats after 256 units, so whole steps make the tile join at its edges. */
const thread = (x: number, y: number) => noise(x * 2, y) * 0.5 + noise(x + 31, y * 2) * 0.5;

function paint_tile() {
  const canvas = createCanvas(SIDE, SIDE);
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(SIDE, SIDE);
  for (let y = 0; y < SIDE; y++) {
    for (let x = 0; x < SIDE; x++) {
      const is_over = (Math.floor(x / 2) + Math.floor(y / 2)) % 2;
      // a lozenge with a small star in it, woven in another thread
      const across = Math.abs(((x + 64) % 128) - 64) / 64;
      const down = Math.abs(((y + 64) % 128) - 64) / 64;
      const lozenge =
        Math.abs(across + down - 0.72) < 0.035 || (across * down < 0.004 && across + down < 0.34);
      const light = 0.84 + 0.1 * is_over + 0.16 * thread(x, y) + (lozenge ? 0.2 : 0);
      const at = (y * SIDE + x) * 4;
      [25, 38, 72].forEach((value, channel) => {
        image.data[at + channel] = value * light;
      });
      image.data[at + 3] = 255;
    }
  }
  pen.putImageData(image, 0, 0);
  return canvas;
}

export const tasks: ArtTask[] = [
  {
    name: 'cloth_tile',
    outputs: [PICTURE],
    stage: 'first',
    make: async () => ({ [PICTURE]: paint_tile().toBuffer('image/jpeg', 92) }),
  },
];
