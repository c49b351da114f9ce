import { beforeEach, expect, test, vi } from 'vitest';

import { back_to_load_values } from '../battle/state.ts';
import { show_obj } from '../engine/figures/show_obj.ts';
import { GlowTest, Grayscale, Mega, RGB } from '../engine/renderers/canvas_filters.ts';
import { type Changes, test_object } from './object_fixture.ts';
import { init_filters, init_filters_for_konva } from './tints.ts';

vi.mock('../engine/figures/show_obj.ts', () => ({ show_obj: vi.fn() }));

beforeEach(back_to_load_values);

const tinted = (changes: Changes) => {
  const object = test_object({
    under_layer: { konva_obj: 1, filters() {} } as never,
    ...changes,
  });
  init_filters_for_konva(object);
  return object;
};

test.each<[Changes, number, unknown[], number[]]>([
  [{}, 0, [], [0, 0, 0]],
  [{ boss: 3 }, 1, [RGB], [80, 0, 0]],
  [{ setInvis: 45 }, 2, [RGB], [-270, -180, -180]],
  [{ summonedc: 1 }, 4, [RGB], [30, 30, 0]],
  [{ summonedc: 1, effects: { hsm: 1 } }, 4, [RGB], [76, 76, 0]],
  [{ effects: { phm: 1 } }, 0, [], [0, 0, 0]],
  [{ effects: { sta: 1 }, mega: 1 }, 7, [Grayscale, Mega], [0, 0, 0]],
  [{ boss: 3, under_shadow: 1 }, 6, [RGB, GlowTest], [80, 0, 0]],
])('%o: tint %i', (changes, filter_id, filters, channels) => {
  const { under_layer, underFilter, ...object } = tinted(changes);
  const { red_channel, green_channel, blue_channel } = under_layer;
  expect(object.filter_id).toBe(filter_id);
  expect(underFilter).toBe(filters.length ? 1 : 0);
  expect(under_layer.filter_array).toEqual(filters);
  expect(under_layer.filter_array_no_shadow).toEqual(filters.filter((filter) => filter !== GlowTest));
  expect([red_channel, green_channel, blue_channel]).toEqual(channels);
});

test('no tint outlives its cause, and its end is noticed', () => {
  const object = tinted({ setInvis: 45 });
  const before = object.filters_checksum;
  Object.assign(object, { setInvis: 0, summonedc: 1 });
  init_filters_for_konva(object);
  expect(object.under_layer).toMatchObject({ red_channel: 30, green_channel: 30, blue_channel: 0 });
  expect(object.filters_checksum).not.toBe(before);
});

test('at rest it is drawn anew, but only when its tints have changed', () => {
  const object = tinted({ setInvis: 45 });
  init_filters(object);
  expect(show_obj).not.toHaveBeenCalled();
  object.setInvis = 0;
  init_filters(object);
  expect(show_obj).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ need_refresh: 1 }));
});
