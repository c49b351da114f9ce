// The pointers of the battle as mouse cursors. They are mirrored, so that they point at their upper left corner.
import type { ArtTask } from '../tools/art_task.ts';
import { new_painting, paint_layer } from '../tools/painting.ts';
import { cut_part_picture } from '../tools/part_picture.ts';
import { POINTERS } from './painting/pointers.ts';

const path = (number: string) => `i/cursors/small/cursor_${number}.png`;

export const tasks: ArtTask[] = [
  {
    name: 'cursors',
    outputs: Object.keys(POINTERS).map(path),
    stage: 'first',
    make: async () =>
      Object.fromEntries(
        Object.entries(POINTERS).map(([number, { draw }]) => {
          const painting = new_painting(-30, -30, 70, 70, 4);
          const mirrored = paint_layer(
            painting,
            number,
            { shadow: 0, transform: [-0.8, 0, 0, 0.8, 0, 0] },
            draw,
          );
          return [path(number), cut_part_picture(mirrored, [0, 0], 0).canvas.toBuffer('image/png')];
        }),
      ),
  },
];
