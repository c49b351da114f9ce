// Tests what the page shows after node operations, on both renderers.
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { getURL } from '../../battle/page/navigation.ts';
import { battle } from '../../battle/state.ts';
import { Mega, RGB } from '../renderers/canvas_filters.ts';
import { MatrixTransform } from '../renderers/matrix_transform.ts';
import { texture_limit } from '../renderers/texture_limit.ts';
import { green_from_red, multiply_colours } from '../renderers/webgl_filters.ts';
import { texture_of, upload_picture } from '../renderers/webgl_picture.ts';
import { set_cache, set_filter } from './caching.ts';
import type { DrawNode, Tip, WebglNode } from './draw_node.ts';
import { drawLine, Make_lineStyle } from './drawings.ts';
import { get_GlowFilter, init_pixi_filters } from './highlight.ts';
import { draw_under_matrix, My_Image, My_image_setAttrs } from './images.ts';
import { Make_Drawing, Make_Layer, Make_Sprite } from './make_nodes.ts';
import { get_scaleX, get_X, get_Y, set_Alpha, set_scaleX, set_visible, set_X, set_Y } from './node_place.ts';
import { get_width } from './node_size.ts';
import { destroy_node, Make_addChild, Make_addChildAt, Make_setZIndex, set_parent } from './node_tree.ts';
import { drawTexture } from './pattern_fill.ts';
import { prepare_webgl } from './prepare_webgl.ts';
import { Make_App, Make_draw, Make_resizeApp, Remove_App, stage } from './stages.ts';
import { Make_Text, set_attr, set_strokeThickness, set_text } from './texts.ts';

vi.mock('../../battle/page/navigation.ts', () => ({ getURL: vi.fn() }));

/** Makes a picture of 20 × 10 pixels: red on the left, blue on the right. */
function two_colours(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = 20;
  canvas.height = 10;
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#f00';
  context.fillRect(0, 0, 10, 10);
  context.fillStyle = '#00f';
  context.fillRect(10, 0, 10, 10);
  return canvas;
}

let layer: DrawNode;

function open_field(tip: Tip) {
  document.body.innerHTML = '<div id="field" style="position: relative"></div>';
  battle.currentTip = tip;
  Make_App('field', 1, 1, 1);
  Make_resizeApp(stage.field, 100, 60);
  layer = Make_Layer();
  Make_addChild(stage.field, layer);
}

/** Draws the layer and returns the colour at each place as 'red,green,blue,alpha'. */
function colours_at(...places: [number, number][]): string[] {
  Make_draw(stage.field, layer);
  const shown = document.querySelector<HTMLCanvasElement>('#field canvas')!;
  const copy = document.createElement('canvas');
  copy.width = shown.width;
  copy.height = shown.height;
  const context = copy.getContext('2d')!;
  context.drawImage(shown, 0, 0);
  return places.map(([x, y]) => [...context.getImageData(x, y, 1, 1).data].join());
}

const red = '255,0,0,255';
const blue = '0,0,255,255';
const nothing = '0,0,0,0';

beforeAll(async () => {
  expect(await prepare_webgl()).toBe(true);
});

describe.each<[string, Tip]>([
  ['canvas', 0],
  ['WebGL', 1],
])('the %s renderer', (_name, tip) => {
  beforeEach(() => open_field(tip));

  afterEach(() => {
    Remove_App('field');
    expect(document.getElementById('field')!.children.length).toBe(0);
  });

  const add_picture = (option = {}, parent = layer) => {
    const picture = My_Image({ image: two_colours(), ...option });
    Make_addChild(parent, picture);
    return picture;
  };

  it('draws a picture at its place, cut, stretched and by its origin', () => {
    add_picture({ x: 5, y: 5, width: 20, height: 10 });
    add_picture({ x: 50, y: 5, width: 20, height: 20, crop: { x: 10, y: 0, width: 10, height: 10 } });
    add_picture({ x: 30, y: 40, width: 20, height: 10, offsetX: 20, offsetY: 10 });
    expect(colours_at([4, 6], [6, 6], [23, 6], [26, 6])).toEqual([nothing, red, blue, nothing]);
    expect(colours_at([51, 6], [69, 24], [71, 24])).toEqual([blue, blue, nothing]);
    expect(colours_at([11, 31], [29, 39], [31, 41])).toEqual([red, blue, nothing]);
  });

  it('keeps the size of a picture apart from its scale', () => {
    const picture = add_picture({ width: 10, height: 10 });
    set_scaleX(picture, 3);
    expect([get_width(picture), get_scaleX(picture)]).toEqual([10, 3]);
    expect(colours_at([13, 2], [17, 2], [28, 8], [31, 2])).toEqual([red, blue, blue, nothing]);
  });

  it('draws a picture under a transform, live and from a bitmap of its group', () => {
    const group = Make_Sprite();
    set_X(group, 10);
    Make_addChild(layer, group);
    const picture = add_picture({ width: 20, height: 10 }, group);
    // Turned clockwise by a quarter and doubled in size: red above blue, 20 wide and 40 high
    const matrix = new MatrixTransform().set(0, 2, -2, 0, 40, 10);
    draw_under_matrix(picture, matrix, 1);
    const places: [number, number][] = [
      [29, 12],
      [31, 12],
      [49, 28],
      [49, 32],
      [31, 48],
      [31, 51],
    ];
    const expected = [nothing, red, red, blue, blue, nothing];
    expect(colours_at(...places)).toEqual(expected);
    set_cache(group, true);
    expect(colours_at(...places)).toEqual(expected);
    set_cache(group, false);
    matrix.set(1, 0, 0, 1, 0, 0);
    draw_under_matrix(picture, matrix, 0.5);
    expect(colours_at([49, 12], [11, 1])).toEqual([nothing, expect.stringMatching(/^25\d,0,0,12[78]$/)]);
  });

  it('draws siblings by their depth, equal ones in the order in which they came', () => {
    const behind = add_picture({ crop: { x: 0, y: 0, width: 10, height: 10 }, width: 10, height: 10 });
    const front = add_picture({ crop: { x: 10, y: 0, width: 10, height: 10 }, width: 10, height: 10 });
    expect(colours_at([5, 5])).toEqual([blue]);
    Make_setZIndex(behind, 7);
    Make_setZIndex(front, 3);
    expect(colours_at([5, 5])).toEqual([red]);
    Make_setZIndex(behind, 3);
    Make_addChildAt(layer, behind, 0);
    expect(colours_at([5, 5])).toEqual([blue]);
  });

  it('keeps the depth of siblings that move to another parent', () => {
    const [red_one, blue_one] = [0, 10].map((x) =>
      add_picture({ crop: { x, y: 0, width: 10, height: 10 }, width: 10, height: 10 }),
    );
    Make_setZIndex(red_one, 7);
    Make_setZIndex(blue_one, 3);
    const parent = Make_Sprite();
    Make_addChild(layer, parent);
    for (const node of [red_one, blue_one]) set_parent(node, parent);
    expect(colours_at([5, 5])).toEqual([red]);
  });

  it('shows, hides and fades', () => {
    const picture = add_picture();
    set_visible(picture, false);
    expect(colours_at([2, 2])).toEqual([nothing]);
    set_visible(picture, true);
    set_Alpha(picture, 1.4);
    set_Y(picture, 20);
    expect(colours_at([2, 2], [2, 22])).toEqual([nothing, red]);
  });

  it('shows another part of the same picture', () => {
    const picture = add_picture({ width: 10, height: 10, crop: { x: 0, y: 0, width: 10, height: 10 } });
    My_image_setAttrs(picture, { crop: { x: 10, y: 0, width: 10, height: 5 }, height: 5 });
    expect(colours_at([2, 2], [2, 7])).toEqual([blue, nothing]);
  });

  it('tints by filters while the node is a bitmap', () => {
    const group = Make_Sprite();
    Make_addChild(layer, group);
    add_picture({}, group);
    set_filter(group, tip === 0 ? [Mega] : [green_from_red()]);
    set_cache(group, true);
    expect(colours_at([2, 2], [15, 2], [25, 2])).toEqual(['255,255,0,255', blue, nothing]);
    group.red_channel = -255;
    set_filter(group, tip === 0 ? [RGB] : [multiply_colours(0, 1, 1)]);
    set_cache(group, true);
    expect(colours_at([2, 2], [15, 2])).toEqual(['0,0,0,255', blue]);
    set_filter(group, []);
    set_cache(group, true);
    expect(colours_at([2, 2])).toEqual([red]);
  });

  it('tints a picture by itself wherever it stands', () => {
    const picture = add_picture({ x: 40, y: 20 });
    set_filter(picture, tip === 0 ? [Mega] : [green_from_red()]);
    if (tip === 0) set_cache(picture, true);
    expect(colours_at([42, 22], [55, 22], [62, 22])).toEqual(['255,255,0,255', blue, nothing]);
  });

  it('makes a bitmap as large as what the node holds now', () => {
    const group = Make_Sprite();
    Make_addChild(layer, group);
    add_picture({}, group);
    set_cache(group, true);
    add_picture({ x: 40 }, group);
    set_cache(group, true);
    expect(colours_at([2, 2], [42, 2], [55, 2])).toEqual([red, red, blue]);
  });

  it('lets a highlighted node glow beyond its edge, also within a bitmap', () => {
    if (tip === 1) init_pixi_filters();
    const [figure, unit] = [Make_Sprite(), Make_Sprite()];
    Make_addChild(layer, figure);
    Make_addChild(figure, unit);
    add_picture({ x: 30, y: 20 }, unit);
    figure.under_shadow = true;
    set_filter(unit, get_GlowFilter());
    if (tip === 0) set_cache(unit, true);
    for (const as_bitmap of [false, true]) {
      set_cache(figure, as_bitmap);
      const [picture, ...around] = colours_at([32, 25], [29, 25], [40, 18], [51, 25], [40, 31]);
      expect(picture).toBe(red);
      for (const colour of around) expect(colour).toMatch(/^2[45]\d,2[45]\d,0,/);
      expect(colours_at([20, 25])).toEqual([nothing]);
    }
  });

  it('writes a text in its colours, and changes it', () => {
    const everywhere = Array.from({ length: 1500 }, (_, i): [number, number] => [
      (i % 50) * 2,
      Math.floor(i / 50) * 2,
    ]);
    const text = Make_Text('H', { x: 20, y: 0, fontSize: 50, fill: 0xff0000 });
    Make_addChild(layer, text);
    expect(colours_at(...everywhere)).toContain(red);
    set_attr(text, 'fill', 0);
    set_attr(text, 'stroke', 0x0000ff);
    set_strokeThickness(text, 4);
    expect(colours_at(...everywhere)).toEqual(expect.arrayContaining([blue, '0,0,0,255']));
    set_text(text, '');
    expect(new Set(colours_at(...everywhere))).toEqual(new Set([nothing]));
  });

  it('draws lines and filled shapes, a new one in place of the earlier', () => {
    const drawing = Make_Drawing();
    Make_addChild(layer, drawing);
    drawLine(drawing, [0, 5, 40, 5], 0xff0000, 4, 1);
    expect(colours_at([20, 5], [20, 9])).toEqual([red, nothing]);
    Make_lineStyle(drawing, { closed: true, fill: 0x0000ff, strokeEnabled: false });
    drawLine(drawing, [10, 20, 50, 20, 50, 40, 10, 40]);
    expect(colours_at([20, 5], [11, 21], [49, 39])).toEqual([nothing, blue, blue]);
  });

  it('repeats a picture all over a shape', () => {
    const picture = two_colours();
    if (tip === 1) upload_picture(picture); // as pictures are when they have loaded
    const drawing = Make_Drawing();
    Make_addChild(layer, drawing);
    drawTexture(drawing, [0, 0, 60, 0, 60, 30, 0, 30], picture);
    expect(colours_at([5, 5], [15, 5], [25, 5], [55, 25], [65, 5])).toEqual([red, blue, red, blue, nothing]);
  });
});

it.each([1, 2])('glows as far from canvas bitmaps of ratio %i, and not around a shadow', (ratio) => {
  open_field(0);
  const group = Make_Sprite();
  Make_addChild(layer, group);
  Make_addChild(group, My_Image({ image: two_colours(), x: 10, y: 20 }));
  const shadow = My_Image({ image: two_colours(), x: 50, y: 20 });
  set_Alpha(shadow, 0.5);
  Make_addChild(group, shadow);
  set_filter(group, get_GlowFilter());
  set_cache(group, true, ratio);
  const glow = expect.stringMatching(/^2[45]\d,2[45]\d,0,/);
  expect(colours_at([7, 25], [4, 25], [48, 25])).toEqual([glow, nothing, nothing]);
  Remove_App('field');
});

it('draws by the renderer that made a node, unless told otherwise', () => {
  battle.currentTip = 1;
  const ground_node = Make_Sprite(0);
  set_X(ground_node, 5);
  expect(get_X(ground_node)).toBe(5);
  expect(() => get_X(ground_node, 1)).not.toThrow();
  expect(get_X(ground_node, 1)).not.toBe(5);
});

it('asks for a redraw of the ground when what lies on it appears or vanishes', () => {
  const node = Make_Drawing(0);
  node.ground_obj = true;
  battle.need_redraw_ground = false;
  set_visible(node, true);
  expect(battle.need_redraw_ground).toBe(false);
  set_visible(node, false);
  expect(battle.need_redraw_ground).toBe(true);
  set_visible(undefined, true);
});

it('moves the content of a WebGL bitmap to positive places and keeps the picture where it is', () => {
  const [node, content] = [Make_Sprite(1), Make_Sprite(1)];
  Make_addChild(node, content);
  Make_addChild(content, My_Image({ image: two_colours(), x: -12.4 }, 1));
  Object.assign(node, { calc_bounds: true, calc_bounds_link: content, under_shadow: true });
  set_cache(node, true);
  expect([get_X(content), get_X(node), get_Y(content), get_Y(node)]).toEqual([23, -23, 0, 0]);
  set_cache(node, false);
});

it('keeps no more in a cut WebGL bitmap than the stage shows', () => {
  open_field(1);
  Object.assign(battle, { stage_width: 100, stage_height: 60 });
  const group = Make_Sprite();
  Make_addChild(layer, group);
  for (const x of [-15, 95]) Make_addChild(group, My_Image({ image: two_colours(), x, y: -4 }));
  group.cut_bounds = true;
  set_cache(group, true);
  expect(group.bound_rect).toMatchObject({ width: 100, height: 6 });
  expect(colours_at([2, 2], [97, 5], [50, 2], [2, 7])).toEqual([blue, red, nothing, nothing]);

  const { pixels } = texture_limit;
  texture_limit.pixels = 99;
  set_cache(group, true);
  expect([(group as WebglNode).isCachedAsTexture, ...colours_at([2, 2])]).toEqual([false, blue]);
  texture_limit.pixels = pixels;
  Remove_App('field');
});

it('shrinks a picture that is too large for a texture, but draws it in its full size', () => {
  open_field(1);
  const { pixels } = texture_limit;
  texture_limit.pixels = 10;
  const image = two_colours();
  Make_addChild(layer, My_Image({ image, crop: { x: 6, y: 0, width: 14, height: 10 } }));
  texture_limit.pixels = pixels;
  expect(texture_of(image).source.pixelWidth).toBe(10);
  expect(colours_at([2, 1], [6, 8], [13, 8], [15, 1])).toEqual([red, blue, blue, nothing]);
  Remove_App('field');
});

it('keeps half-transparent colours in WebGL bitmaps after a text has gone', () => {
  open_field(1);
  const text = Make_Text('12', { fontFamily: 'Arial', fontSize: 20, fill: 'white' });
  set_X(text, 50);
  Make_addChild(layer, text);
  colours_at([0, 0]);
  destroy_node(text);

  const group = Make_Sprite();
  const box = Make_Drawing();
  Make_addChild(layer, group);
  Make_addChild(group, box);
  Make_lineStyle(box, { closed: true, fill: 0xffffff, strokeWidth: 0 });
  drawLine(box, [0, 0, 20, 0, 20, 20, 0, 20]);
  set_Alpha(box, 0.6);
  set_cache(group, true);
  expect(colours_at([5, 5])).toEqual(['255,255,255,153']);
  Remove_App('field');
});

it('loads the page again when the graphics memory does not come back', async () => {
  const alert = vi.spyOn(window, 'alert').mockReturnValue();
  open_field(1);
  battle.war_scr = 'field';
  const { canvas, gl } = stage.field.app!.renderer;
  const lost = new Promise((resolve) => canvas.addEventListener('webglcontextlost', resolve));
  vi.useFakeTimers();
  const loss = gl.getExtension('WEBGL_lose_context')!;
  loss.loseContext();
  await lost;
  vi.advanceTimersByTime(9000);
  expect(getURL).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1000);
  vi.useRealTimers();
  await new Promise((resolve) => setTimeout(resolve)); // it cannot be restored within the event
  expect(alert).toHaveBeenCalledOnce();
  expect(getURL).toHaveBeenCalledExactlyOnceWith(location.href);
  const restored = new Promise((resolve) => canvas.addEventListener('webglcontextrestored', resolve));
  loss.restoreContext();
  await restored;
  battle.war_scr = '';
  Remove_App('field');
});

it.each([0, 1] as const)('draws only when something has changed, renderer %i', (tip) => {
  open_field(tip);
  const group = Make_Sprite();
  const picture = My_Image({ image: two_colours() });
  Make_addChild(layer, group);
  Make_addChild(group, picture);
  const surface = (tip ? stage.field.app!.renderer : layer) as unknown as Record<string, () => void>;
  const draw = vi.spyOn(surface, tip ? 'render' : 'drawScene');
  const draws_after = (change: () => void) => {
    draw.mockClear();
    change();
    Make_draw(stage.field, layer);
    Make_draw(stage.field, layer);
    return draw.mock.calls.length;
  };
  expect(draws_after(() => {})).toBe(1);
  expect(draws_after(() => set_X(picture, 5))).toBe(1);
  expect(draws_after(() => set_X(picture, 5))).toBe(0);
  expect(draws_after(() => draw_under_matrix(picture, new MatrixTransform(), 1))).toBe(1);
  expect(draws_after(() => set_cache(group, true))).toBe(1);
  expect(draws_after(() => set_visible(group, false))).toBe(1);
  expect(draws_after(() => Make_resizeApp(stage.field, 90, 60))).toBe(1);
  Remove_App('field');
});

it('draws everything again after the graphics memory was lost', async () => {
  open_field(1);
  const group = Make_Sprite();
  Make_addChild(layer, group);
  Make_addChild(group, My_Image({ image: two_colours() }));
  set_cache(group, true);
  expect(colours_at([2, 2])).toEqual([red]);

  battle.webgl_redraw = false;
  const { canvas, gl } = stage.field.app!.renderer;
  const loss = gl.getExtension('WEBGL_lose_context')!;
  const happens = (event: string) => new Promise((resolve) => canvas.addEventListener(event, resolve));
  const lost = happens('webglcontextlost');
  loss.loseContext();
  await lost;
  expect(battle.webgl_redraw).toBe(true);
  await new Promise((resolve) => setTimeout(resolve)); // it cannot be restored within the event
  const restored = happens('webglcontextrestored');
  loss.restoreContext();
  await restored;
  expect(colours_at([2, 2], [15, 2], [25, 2])).toEqual([red, blue, nothing]);
  Remove_App('field');
});
