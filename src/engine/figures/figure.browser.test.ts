// Tests what the page shows of a figure, on both renderers.
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { battle, make_battle_values } from '../../battle/state.ts';
import { set_cache } from '../draw/caching.ts';
import type { DrawNode, Tip } from '../draw/draw_node.ts';
import { Make_Layer, Make_Sprite } from '../draw/make_nodes.ts';
import { set_scaleY, set_skewX } from '../draw/node_place.ts';
import { Make_addChild } from '../draw/node_tree.ts';
import { prepare_webgl } from '../draw/prepare_webgl.ts';
import { Make_App, Make_draw, Remove_App, stage } from '../draw/stages.ts';
import { Make_Text, set_text } from '../draw/texts.ts';
import { anim, type FrameHeader } from '../resources/animation_data.ts';
import { animate_continue } from './animate_continue.ts';
import { back_to_rest } from './back_to_rest.ts';
import type { SpellSprite } from './figure.ts';
import { puppet_figure } from './figure_fixture.ts';
import { set_data } from './set_data.ts';
import { set_pos } from './set_pos.ts';
import { setshoot } from './shots.ts';
import { show_obj } from './show_obj.ts';
import { make_puppet, PUPPET, paint_puppet } from './synthetic_model.ts';

let layer: DrawNode;
let figure: SpellSprite;

function pixel_at(x: number, y: number): number[] {
  Make_draw(stage.field, layer);
  const copy = new OffscreenCanvas(400, 250).getContext('2d')!;
  copy.drawImage(document.querySelector<HTMLCanvasElement>('#field canvas')!, 0, 0);
  return [...copy.getImageData(x, y, 1, 1).data];
}

/** Returns what is drawn at a place of the stage. Shadows are translucent, pictures aren't. */
function seen_at(x: number, y: number): 'nothing' | 'shadow' | 'picture' {
  const opacity = pixel_at(x, y)[3];
  if (opacity < 10) return 'nothing';
  return opacity < 200 ? 'shadow' : 'picture';
}

const play = (doing: string, frame: number) => {
  figure.doing = doing;
  while (figure.doing && figure.frame < frame) animate_continue(figure);
  set_data(figure);
};

const BODY = [100, 100] as const;
const SHADOW = [140, 160] as const;

beforeAll(async () => {
  expect(await prepare_webgl()).toBe(true);
});

describe.each<[string, Tip]>([
  ['canvas', 0],
  ['WebGL', 1],
])('on the %s renderer a figure', (_name, tip) => {
  beforeEach(() => {
    make_battle_values();
    Object.assign(battle, { currentTip: tip, animspeed: -9, shadow_alpha: 0.4 });
    document.body.innerHTML = '<div id="field" style="position: relative"></div>';
    Make_App('field', 400, 250, 1);
    layer = Make_Layer();
    Make_addChild(stage.field, layer);
    make_puppet();
    figure = puppet_figure({}, undefined, paint_puppet(), layer);
    set_pos(figure, 100, 200, 40, 40);
    set_scaleY(figure.shadow_layer!, 0.5);
    set_skewX(figure.shadow_layer!, -0.8);
    figure.need_refresh = 2;
    show_obj(figure);
  });

  afterEach(() => Remove_App('field'));

  it('stands at rest as a bitmap, with its shadow', () => {
    expect([seen_at(...BODY), seen_at(...SHADOW), seen_at(300, 100)]).toEqual([
      'picture',
      'shadow',
      'nothing',
    ]);
    expect(figure.cached).toBe(true);
  });

  it('throws an even shadow, however many pictures lie over one another, at rest and in motion', () => {
    const darkness = () => {
      const shades = new Set<number>();
      for (let x = 135; x < 155; x++) shades.add(Math.round(pixel_at(x, 158)[3] / 5) * 5);
      return Math.max(...shades);
    };
    expect(darkness()).toBe(100); // 40 percent
    play('free1', 1);
    expect([figure.cached, darkness()]).toEqual([false, 100]);
  });

  it('moves live, and is a bitmap of its last pose when it lies', () => {
    play('die', 2);
    expect(figure.cached).toBe(false);
    play('die', 99);
    expect(figure).toMatchObject({ doing: '', cached: true });
    expect([seen_at(...BODY), seen_at(60, 190)]).toEqual(['nothing', 'picture']);
  });

  it('stands up again at once, and so does its shadow', () => {
    const places = () => [seen_at(...BODY), seen_at(...SHADOW), seen_at(60, 190)];
    play('die', 99);
    expect(places()).toEqual(['nothing', 'nothing', 'picture']);
    figure.need_refresh = 2;
    back_to_rest(figure);
    expect(places()).toEqual(['picture', 'shadow', 'nothing']);
  });

  it('vanishes and comes back, with a label that changed meanwhile', () => {
    const label = Make_Text('', { fontFamily: 'Arial', fontSize: 40, fill: 'white' });
    const label_box = Make_Sprite();
    Make_addChild(label_box, label);
    Make_addChild(figure.under_layer2a, label_box);
    const show = (visible: boolean, text: string) => {
      figure.mvisible = visible;
      set_text(label, text);
      set_cache(label_box, true);
      figure.need_refresh = 1;
      show_obj(figure);
      return [seen_at(...BODY), seen_at(118, 222)];
    };
    expect(show(true, '')).toEqual(['picture', 'nothing']);
    expect(show(false, '\u2588')).toEqual(['nothing', 'nothing']);
    expect(show(false, '\u2588\u2588')).toEqual(['nothing', 'nothing']);
    expect(show(true, '\u2588\u2588')).toEqual(['picture', 'picture']);
  });

  it('lets its arrow fly above all, without a shadow', () => {
    setshoot(figure, 200, 26, 2);
    play('shoot', 23);
    const parents = () => figure.images.slice(1, 3).map((node) => node?.parent);
    expect(parents()).toEqual([figure.mobject_arrow, figure.mobject_arrow]);
    expect([seen_at(300, 100), seen_at(300, 150)]).toEqual(['picture', 'nothing']);
    play('shoot', 99);
    expect(seen_at(300, 100)).toBe('nothing');
    expect(parents()).toEqual([figure.unit, figure.unit]);
  });

  it('draws a beam of white lightning that ends with its part', () => {
    const random = vi.spyOn(Math, 'random').mockReturnValue(0.5); // a straight beam
    setshoot(figure, 250, 0, 2);
    play('cast', 6);
    expect(figure.flight.link).toBeGreaterThan(0);
    expect([...pixel_at(240, 89)]).toEqual([255, 255, 255, 255]);
    play('cast', 16);
    expect(seen_at(240, 89)).toBe('nothing');
    random.mockRestore();
  });

  it('fills a beam as strongly as its track asks for', () => {
    const [track] = (anim[PUPPET]!.cast![1][0] as FrameHeader)[3]!;
    Object.assign(track, { molnia: 0, lstyle: [0, 0, 0], bFill: [0xff0000, 50] });
    setshoot(figure, 250, 0, 2);
    play('cast', 6);
    expect(pixel_at(240, 89)[3]).toBeCloseTo(127, -1);
  });
});
