// The ten banners, each on its pole, as they stand in the main menu and behind the heroes.
import type { ArtTask } from '../tools/art_task.ts';
import { picture_file } from '../tools/picture_file.ts';
import { paint_banner } from './painting/banner.ts';
import type { ArmsName } from './painting/charges.ts';
import { HERALDRY } from './painting/heraldry.ts';

const names = Object.keys(HERALDRY) as ArmsName[];
const path = (number: number) => `i/mobile_index/banners/${number}.png`;

export const tasks: ArtTask[] = names.map((name, index) => ({
  name: `banner_${name}`,
  outputs: [path(index + 1)],
  stage: 'first',
  make: async () => ({ [path(index + 1)]: picture_file(paint_banner(name, index * 0.37 + 0.2)) }),
}));
