// What both renderers draw in their race: a hundred moving bitmaps that the player does not see.
import { shell } from '../../battle/shell_border.ts';
import type { DrawNode, Tip } from '../draw/draw_node.ts';
import { My_Image } from '../draw/images.ts';
import { Make_Layer } from '../draw/make_nodes.ts';
import { set_Alpha, set_scaleX, set_scaleY, set_X, set_Y } from '../draw/node_place.ts';
import { Make_addChild } from '../draw/node_tree.ts';
import { Make_App, Make_draw, stage } from '../draw/stages.ts';
import type { Picture } from '../renderers/picture.ts';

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
  const image = race_picture();
  const scale = window.innerWidth / 1000;
  const sprites = Array.from({ length: benchmark_count }, () => {
    const sprite = My_Image({ image }, tip);
    set_Alpha(sprite, 0.0001); // the player sees nothing of it
    set_scaleX(sprite, scale);
    set_scaleY(sprite, scale);
    Make_addChild(layer, sprite);
    return sprite;
  });
  return { element, layer, sprites };
}

/**
 * The shell's picture when it is there already, for the race does not wait; else an empty one of the same use. A bitmap
 * for each sprite would take longer to make than the race lasts, and WebKit crashes over bitmaps that canvas has drawn.
 */
function race_picture(): Picture {
  const { img_bench } = shell;
  if (img_bench?.complete && img_bench.naturalWidth) return img_bench;
  return Object.assign(document.createElement('canvas'), { width: 128, height: 128 });
}

/** One frame: the sprites at new places. */
export function draw_scattered({ element, layer, sprites }: RaceScene): void {
  for (const sprite of sprites) {
    set_X(sprite, Math.random() * 100);
    set_Y(sprite, Math.random() * 100);
  }
  Make_draw(stage[element], layer);
}
