// Replaces files of the ground that the game's host does not have, so that the battle can still be fought.
import { battle } from '../../battle/state.ts';
import type { ImageEntry } from '../../engine/resources/load_images.ts';
import { scene } from '../scene.ts';
import type { Ground } from './ground.ts';
import { pieces, request_terrain } from './ground_files.ts';

const meadow = 'land_grass';

/**
 * Colours for the wall blocks, which the field builds itself. All other pieces are left out; the grid shades the cells
 * that they block.
 */
const colours: Record<string, string> = { noise: '#8f8878', bwall: '#6d675b' };

/**
 * Does without a file, which is named without folder and ending. The interface's pictures have no substitute: the
 * battle waits for them.
 */
export function do_without(ground: Ground, file: string): void {
  if (ground !== scene.ground) return; // a file may belong to the ground of an earlier battle
  if (file.startsWith('land_')) {
    if (ground.is_substitute) return;
    Object.assign(ground, { ground_name: meadow, is_substitute: true });
    battle.land_id = meadow; // rocks on the field take their pictures from it
    request_terrain(ground, '_demo');
  } else if (file !== 'war_images') {
    const lacking = pieces.filter((piece) => ground[piece]?.link.endsWith(`/${file}.png`));
    for (const piece of lacking) ground[piece] = plain_picture(colours[file]);
  }
  ground.init_this_obj();
}

/** Returns a picture of a single pixel, which fills every shape that is drawn with it. */
function plain_picture(colour = 'transparent'): ImageEntry {
  const image = Object.assign(document.createElement('canvas'), { width: 1, height: 1 });
  const pen = image.getContext('2d')!;
  pen.fillStyle = colour;
  pen.fillRect(0, 0, 1, 1);
  const markup = [0, [0, 0, 0, 0, 0, 0, 0, 1, 1]];
  return { image: image as never, link: '', loaded: true, numTries: 0, objs: [], markup };
}
