// What both renderers draw in their race: a hundred moving bitmaps that the player does not see.
import { shell } from '../../battle/shell_border.ts';
import { set_cache } from '../draw/caching.ts';
import type { DrawNode, Tip } from '../draw/draw_node.ts';
import { My_Image } from '../draw/images.ts';
import { Make_Layer, Make_Sprite } from '../draw/make_nodes.ts';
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
  const sprites = Array.from({ length: benchmark_count }, () => {
    const sprite = Make_Sprite(tip);
    const image = My_Image({ image: race_picture(), x: 0, y: 0 }, tip);
    set_Alpha(image, 0.0001); // the player sees nothing of it
    set_scaleX(image, window.innerWidth / 1000);
    set_scaleY(image, window.innerWidth / 1000);
    Make_addChild(sprite, image);
    Make_addChild(layer, sprite);
    set_cache(sprite, true);
    return sprite;
  });
  return { element, layer, sprites };
}

let own_picture: HTMLCanvasElement | undefined;

/** The shell's picture when it is there already, for the race does not wait; else an empty one of the same use. */
function race_picture(): Picture {
  const { img_bench } = shell;
  if (img_bench?.complete && img_bench.naturalWidth) return img_bench;
  own_picture ??= Object.assign(document.createElement('canvas'), { width: 128, height: 128 });
  return own_picture;
}

/** One frame: the sprites at new places. */
export function draw_scattered({ element, layer, sprites }: RaceScene): void {
  for (const sprite of sprites) {
    set_X(sprite, Math.random() * 100);
    set_Y(sprite, Math.random() * 100);
  }
  Make_draw(stage[element], layer);
}
