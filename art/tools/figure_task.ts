// Turns a figure into a task of the workshop that makes everything the app needs for it.
import type { ArtTask } from './art_task.ts';
import { write_data_file } from './data_file.ts';
import { type Figure, parts_in_stance } from './figure.ts';
import { make_figure_atlas } from './figure_atlas.ts';
import { PORTRAIT_SIZES, portrait_files } from './portrait.ts';
import { make_sequences } from './sequence_data.ts';
import { make_skeleton_parts } from './skeleton_data.ts';

export function figure_task(figure: Figure, stage: ArtTask['stage'] = 'later'): ArtTask {
  const { name, facts } = figure;
  const data_path = `i/anim_data40/${name}.js`;
  const atlas_path = `i/png40/${name}.png`;
  const portraits = figure.portrait
    ? Object.keys(PORTRAIT_SIZES).map((size) => `i/portraits/${name}p${size}.png`)
    : [];
  return {
    name,
    outputs: [data_path, atlas_path, ...portraits],
    stage,
    async make() {
      const stance = parts_in_stance(figure);
      const { file, markup, offsets } = await make_figure_atlas(figure, stance);
      return {
        [data_path]: write_data_file({
          name,
          facts,
          parts: make_skeleton_parts(facts, stance, offsets),
          sequences: make_sequences(figure, stance),
          markup,
        }),
        [atlas_path]: file,
        ...(figure.portrait ? portrait_files(figure, stance) : {}),
      };
    },
  };
}
