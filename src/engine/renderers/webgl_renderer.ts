// The page's one WebGL renderer. Stages come and go, its drawing context stays: phones run out of contexts.
import 'pixi.js/graphics';
import 'pixi.js/text';
import 'pixi.js/filters';
import { WebGLRenderer } from 'pixi.js';
import { texture_limit } from './texture_limit.ts';

let renderer: WebGLRenderer | undefined;
let failed = false;
let preparation: Promise<boolean> | undefined;

/** The renderer, once it has been prepared. */
export const webgl_renderer = (): WebGLRenderer | undefined => renderer;

/** Whether it is known that WebGL can be used, or that it cannot. */
export const webgl_is_known = (): boolean => renderer !== undefined || failed;

/** Whether the device cannot draw with WebGL. */
export const webgl_failed = (): boolean => failed;

/**
 * Starts the renderer, which it only does asynchronously. Tells whether the device can draw with WebGL.
 * `context_lost` and `context_restored` are called when the system takes the graphics memory away and gives it back.
 */
export function start_webgl_renderer(
  context_lost: () => void,
  context_restored: () => void,
): Promise<boolean> {
  preparation ??= start(context_lost, context_restored);
  return preparation;
}

async function start(context_lost: () => void, context_restored: () => void): Promise<boolean> {
  try {
    const starting = new WebGLRenderer();
    await starting.init({
      width: 1,
      height: 1,
      resolution: 1,
      autoDensity: true,
      antialias: false,
      backgroundAlpha: 0,
      skipExtensionImports: true, // else it fetches its event, accessibility and page element systems
    });
    starting.canvas.addEventListener('webglcontextlost', context_lost);
    starting.canvas.addEventListener('webglcontextrestored', () => {
      draw_by_few_textures(starting);
      context_restored();
    });
    draw_by_few_textures(starting);
    return_plain_textures(starting);
    texture_limit.pixels = starting.gl.getParameter(starting.gl.MAX_TEXTURE_SIZE);
    renderer = starting;
  } catch (failure) {
    console.log('WebGL cannot be used:', failure);
    failed = true;
  }
  return !failed;
}

/**
 * Phones draw a shader that chooses among many textures slowly. Two are enough: all shadows stand on one sheet, and
 * each figure has an atlas of its own.
 */
function draw_by_few_textures({ limits }: WebGLRenderer): void {
  limits.maxBatchableTextures = 2;
}

/** A text returns its texture marked as holding other colours, and the next bitmap in it would be drawn too dark. */
function return_plain_textures({ canvasText }: WebGLRenderer): void {
  const { returnTexture } = canvasText;
  canvasText.returnTexture = (texture) => {
    const { source } = texture;
    returnTexture.call(canvasText, texture);
    source.alphaMode = 'premultiply-alpha-on-upload';
  };
}
