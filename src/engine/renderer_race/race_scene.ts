// What both renderers draw in their race: a hundred moving bitmaps that the player does not see.
import { shell } from '../../battle/shell_border.ts';
import type { DrawNode, Tip } from '../draw/draw_node.ts';
import { My_Image } from '../draw/images.ts';
import { Make_Layer } from '../draw/make_nodes.ts';
import { set_X, set_Y } from '../draw/node_place.ts';
import { Make_addChild } from '../draw/node_tree.ts';
import { Make_App, Make_draw, stage } from '../draw/stages.ts';

const benchmark_count = 100;

export interface RaceScene {
  element: string;
  layer: DrawNode;
  sprites: DrawNode[];
}

/** Opens a stage in a page element, with the sprites on it. */
export function make_scene(element: string, tip: Tip): RaceScene {
  Make_App(element, window.innerWidth, window.innerHeight, 1, tip);
  const layer = Make_Layer(tip);
  Make_addChild(stage[element], layer);
  const image = race_bitmap();
  const sprites = Array.from({ length: benchmark_count }, () => {
    const sprite = My_Image({ image }, tip);
    Make_addChild(layer, sprite);
    return sprite;
  });
  return { element, layer, sprites };
}

/**
 * The shell's picture when it is there already, for the race does not wait. All sprites show this one bitmap: a bitmap
 * for each would take longer to make than the race lasts.
 */
function race_bitmap(): HTMLCanvasElement {
  const picture = shell.img_bench;
  const bitmap = document.createElement('canvas');
  const scale = window.innerWidth / 1000;
  bitmap.width = Math.ceil((picture?.naturalWidth || 128) * scale);
  bitmap.height = Math.ceil((picture?.naturalHeight || 128) * scale);
  // In ordinary memory: WebKit has crashed over bitmaps on the graphics card
  const pen = bitmap.getContext('2d', { willReadFrequently: true })!;
  pen.globalAlpha = 0.0001; // the player sees nothing of it
  if (picture?.naturalWidth) pen.drawImage(picture, 0, 0, bitmap.width, bitmap.height);
  return bitmap;
}

/** One frame: the sprites at new places. */
export function draw_scattered({ element, layer, sprites }: RaceScene): void {
  for (const sprite of sprites) {
    set_X(sprite, Math.random() * 100);
    set_Y(sprite, Math.random() * 100);
  }
  Make_draw(stage[element], layer);
}
