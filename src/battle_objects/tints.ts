// Tints that show the state of an object: bosses, the invisible, the summoned, the petrified and others. They are made
// anew each time, so no tint outlives its cause.
import type { Filter } from 'pixi.js';
import type { BattleObject } from '../battle/battle_object.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { set_filter } from '../engine/draw/caching.ts';
import { set_shadow_alpha } from '../engine/figures/shadow.ts';
import { show_obj } from '../engine/figures/show_obj.ts';
import { type CanvasFilter, GlowTest, Grayscale, Mega, RGB } from '../engine/renderers/canvas_filters.ts';
import {
  AlphaFilter,
  black_and_white,
  green_from_red,
  multiply_colours,
} from '../engine/renderers/webgl_filters.ts';

/** The state that an object's `filter_id` stands for; 0 means untinted. */
const filter_ids = { boss: 1, invisible: 2, phantom: 3, summoned: 4, stoned: 5, highlight: 6, mega: 7 };

type State = keyof typeof filter_ids;

const has = (object: BattleObject, effect: string) => effect_value(object, effect) !== undefined;

/** Returns the states of an object that may tint it; the last one takes precedence. */
export function tinting_states(object: BattleObject): State[] {
  const states: [State, boolean][] = [
    ['boss', object.boss !== 0],
    ['invisible', object.setInvis > 0],
    ['summoned', object.summonedc === 1],
    ['phantom', has(object, 'phm')],
    ['stoned', has(object, 'sta')],
    ['mega', object.mega === 1],
    ['highlight', Boolean(object.under_shadow)],
  ];
  return states.filter(([, applies]) => applies).map(([state]) => state);
}

export function init_filters(object: BattleObject): void {
  const before = object.filters_checksum;
  if (object.under_layer.konva_obj) init_filters_for_konva(object);
  else init_filters_for_pixi(object);
  // A figure at rest is a bitmap, which keeps its old colours; one that moves is redrawn in every tick
  if (object.filters_checksum === before || object.doing) return;
  object.need_refresh = 1;
  show_obj(object);
}

interface CanvasTint {
  filter: CanvasFilter;
  red_channel?: number; // see `RGB`
  green_channel?: number;
  blue_channel?: number;
}

const canvas_tints: Partial<Record<State, (object: BattleObject) => CanvasTint>> = {
  boss: () => ({ filter: RGB, red_channel: 80 }),
  invisible: ({ setInvis: level }) => ({
    filter: RGB,
    red_channel: -6 * level,
    green_channel: -4 * level,
    blue_channel: -4 * level,
  }),
  summoned: (object) =>
    has(object, 'hsm')
      ? { filter: RGB, red_channel: 76, green_channel: 76, blue_channel: 0 }
      : { filter: RGB, red_channel: 30, green_channel: 30 },
  stoned: () => ({ filter: Grayscale }),
  mega: () => ({ filter: Mega }),
  highlight: () => ({ filter: GlowTest }),
};

/** Applies the filters of all tints together. */
export function init_filters_for_konva(object: BattleObject): void {
  const { under_layer } = object;
  const states = tinting_states(object).filter((state) => canvas_tints[state]);
  Object.assign(under_layer, { red_channel: 0, green_channel: 0, blue_channel: 0 });
  const filters = states.map((state) => {
    const { filter, ...channels } = canvas_tints[state]!(object);
    Object.assign(under_layer, channels);
    return filter;
  });
  set_filter(under_layer, filters);
  under_layer.filter_array_no_shadow = filters.filter((filter) => filter !== GlowTest);
  note_tints(object, states);
}

/** The highlight is on another node, see `get_GlowFilter`. */
const webgl_tints: Partial<Record<State, (object: BattleObject) => Filter[]>> = {
  boss: () => [multiply_colours(1.8, 1, 1)],
  invisible: ({ setInvis: level }) => {
    const green = Math.max(0, 255 - 4 * level) / 255;
    return [multiply_colours(Math.max(0, 255 - 6 * level) / 255, green, green)];
  },
  summoned: (object) => [has(object, 'hsm') ? multiply_colours(1.65, 2, 1) : multiply_colours(1.3, 1.3, 1)],
  phantom: () => [multiply_colours(1.05, 1.05, 1.05), new AlphaFilter({ alpha: 0.5 })],
  stoned: () => [black_and_white()],
  mega: () => [green_from_red()],
};

/** Applies only the last tint. */
export function init_filters_for_pixi(object: BattleObject): void {
  const states = tinting_states(object).filter((state) => webgl_tints[state]);
  const last = states.at(-1);
  set_filter(object.unit, last ? webgl_tints[last]!(object) : []);
  if (has(object, 'phm')) set_shadow_alpha(object, 0.2);
  else set_shadow_alpha(object, object.traits.incorporeal ? 0.3 : battle.shadow_alpha);
  note_tints(object, states);
}

function note_tints(object: BattleObject, states: State[]): void {
  const ids = states.map((state) => filter_ids[state]);
  object.filter_id = ids.at(-1) ?? 0;
  object.underFilter = ids.length ? 1 : 0;
  const by_state = ids.reduce((sum, id) => sum + 2 ** id, object.traits.incorporeal ? 1 : 0);
  object.filters_checksum = by_state + 1000 * object.setInvis;
}
