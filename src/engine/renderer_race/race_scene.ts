// The scene that both renderers draw in their race: a hundred moving pictures that the player doesn't see.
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
    set_Alpha(sprite, 0.0001); // too faint for the player to see
    set_scaleX(sprite, scale);
    set_scaleY(sprite, scale);
    Make_addChild(layer, sprite);
    return sprite;
  });
  return { element, layer, sprites };
}

/**
 * Returns the picture of all sprites: the shell's if it has loaded, because the race doesn't wait for it, otherwise an
 * empty canvas, which does just as well. The sprites have no bitmaps of their own: these would take longer to make than
 * the race lasts, and WebKit crashes over bitmaps that have been drawn on a canvas.
 */
function race_picture(): Picture {
  const { img_bench } = shell;
  if (img_bench?.complete && img_bench.naturalWidth) return img_bench;
  return Object.assign(document.createElement('canvas'), { width: 128, height: 128 });
}

/** Draws one frame, with the sprites at new random places. */
export function draw_scattered({ element, layer, sprites }: RaceScene): void {
  for (const sprite of sprites) {
    set_X(sprite, Math.random() * 100);
    set_Y(sprite, Math.random() * 100);
  }
  Make_draw(stage[element], layer);
}
