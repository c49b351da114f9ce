// The pointers of the battle as mouse cursors. They are mirrored, so that they point at their upper left corner.
import type { ArtTask } from '../tools/art_task.ts';
import { new_painting, paint_layer } from '../tools/painting.ts';
import { cut_part_picture } from '../tools/part_picture.ts';
import { POINTERS } from './painting/pointers.ts';

/** The scale of the pictures in each folder. Wide fields have small cells, and smaller cursors. */
const scales = { small: 0.8, small2: 0.6 };

const pointers = Object.entries(scales).flatMap(([folder, scale]) =>
  Object.entries(POINTERS).map(([number, { draw }]) => {
    return { path: `i/cursors/${folder}/cursor_${number}.png`, number, scale, draw };
  }),
);

export const tasks: ArtTask[] = [
  {
    name: 'cursors',
    outputs: pointers.map(({ path }) => path),
    stage: 'first',
    make: async () =>
      Object.fromEntries(
        pointers.map(({ path, number, scale, draw }) => {
          const painting = new_painting(-30, -30, 70, 70, 4);
          const mirrored = paint_layer(
            painting,
            number,
            { shadow: 0, transform: [-scale, 0, 0, scale, 0, 0] },
            draw,
          );
          return [path, cut_part_picture(mirrored, [0, 0], 0).canvas.toBuffer('image/png')];
        }),
      ),
  },
];
