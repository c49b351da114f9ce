import { beforeEach, expect, test } from 'vitest';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { get_scr_left_right, getxa, set_pole_data } from '../geometry.ts';
import type { ScenePicture } from './ground.ts';
import { scatter_bushes, scatter_flowers } from './scenery_places.ts';

const picture = { crop: { x: 0, y: 0, width: 100, height: 100 } } as ScenePicture;

/** Sets up the first tutorial battle on a phone of 800 x 400, with the field as it is when the scenery is made. */
beforeEach(() => {
  back_to_load_values();
  Object.assign(battle, { defxn: 11, defyn: 8, a1: -1, android: true, land_id: 'land_snow' });
  Object.assign(battle, { stage_width: 800, stage_height: 400, pole_top: (130 * 12) / 9 });
  get_scr_left_right(800, 400, 800 / 1920);
  set_pole_data(800, 400, 800 / 1920, 0.65);
});

test('flowers lie on the field, always the same', () => {
  const scaling = (800 - battle.minus_pole) / 1920;
  const places = scatter_flowers([picture], scaling).map(({ place }) => place);
  expect(places).toHaveLength(24);
  for (const { x, y } of places) {
    expect([x > 0, x < 9, y > 0, y < 8]).toEqual([true, true, true, true]);
  }
  battle.a1 = -1;
  expect(scatter_flowers([picture], scaling).map(({ place }) => place)).toEqual(places);
});

test('bushes stand behind the field or beside it, further forward the later they come', () => {
  const places = scatter_bushes([picture], []);
  expect(places).toHaveLength(20);
  const first_row = getxa(1, 1).y[3];
  let last = 0;
  for (const { place, in_back } of places) {
    const corners = getxa(place.x, place.y);
    if (in_back) expect(corners.y[0]).toBeLessThan(first_row);
    else expect(place.x < 0 || place.x > 9).toBe(true);
    if (in_back) expect(corners.y[0]).toBeGreaterThanOrEqual(last);
    if (in_back) last = corners.y[0];
  }
  expect(new Set(places.map(({ in_back }) => in_back)).size).toBe(2);
});

test.each([
  { change: { android: false }, bushes: 40 },
  { change: { no_trees: 1 }, bushes: 0 },
  { change: { btype: 24, iswalls: true }, bushes: 0 },
])('$change: $bushes bushes, and as many patches of mist', ({ change, bushes }) => {
  Object.assign(battle, change);
  const places = scatter_bushes([picture], [picture]);
  expect(places.filter(({ mist }) => !mist)).toHaveLength(bushes);
  expect(places.filter(({ mist }) => mist)).toHaveLength(bushes);
});
