// The page's only WebGL renderer. Stages come and go, its drawing context stays, because phones run out of contexts.
import 'pixi.js/graphics';
import 'pixi.js/text';
import 'pixi.js/filters';
import { Ticker, WebGLRenderer } from 'pixi.js';
import { texture_limit } from './texture_limit.ts';

const clock_interval = 5000; // ms

let renderer: WebGLRenderer | undefined;
let failed = false;
let preparation: Promise<boolean> | undefined;

/** Returns the renderer once it has started. */
export const webgl_renderer = (): WebGLRenderer | undefined => renderer;

/** Returns true once it is known whether WebGL can be used. */
export const webgl_is_known = (): boolean => renderer !== undefined || failed;

/** Returns true when the device has turned out to be unable to draw with WebGL. */
export const webgl_failed = (): boolean => failed;

/**
 * Starts the renderer, which is only possible asynchronously. Resolves to true when the device can draw with WebGL.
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
      skipExtensionImports: true, // otherwise it loads its event, accessibility and page element systems
    });
    starting.canvas.addEventListener('webglcontextlost', context_lost);
    starting.canvas.addEventListener('webglcontextrestored', () => {
      draw_by_few_textures(starting);
      context_restored();
    });
    slow_down_clock();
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
 * Slows down the clock that makes the renderer look for unused textures. By itself it runs with every frame of the
 * display, and would keep the page busy even while no battle is shown.
 */
function slow_down_clock(): void {
  Ticker.system.autoStart = false;
  Ticker.system.stop();
  setInterval(() => Ticker.system.update(), clock_interval);
}

/**
 * Limits the renderer to two textures at a time, because phones are slow with a shader that chooses among many. Two are
 * enough: all shadows are on one sheet, and each figure has an atlas of its own.
 */
function draw_by_few_textures({ limits }: WebGLRenderer): void {
  limits.maxBatchableTextures = 2;
}

/**
 * Resets the alpha mode of the textures that texts give back for reuse. Texts leave them in another mode, and the next
 * bitmap in such a texture would be drawn too dark.
 */
function return_plain_textures({ canvasText }: WebGLRenderer): void {
  const { returnTexture } = canvasText;
  canvasText.returnTexture = (texture) => {
    const { source } = texture;
    returnTexture.call(canvasText, texture);
    source.alphaMode = 'premultiply-alpha-on-upload';
  };
}
