/*
 * Checks which part of a terrain's picture is shown and where the cells begin on it, for open land
 * and for pictures with a painted field.
 */
import { beforeEach, expect, test } from 'vitest';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { ground_view } from './ground_view.ts';

beforeEach(() => {
  back_to_load_values();
  Object.assign(battle, { defyn: 10, pole_bottom: 100 });
});

/**
 * At a width of 2048 these terrains have a unit of 1, so the rows in the tables of painted fields
 * count directly as picture pixels.
 */
const view = (terrain: string, stage_width: number, stage_height: number) =>
  ground_view(terrain, { picture_width: 2048, stage_width, stage_height, scaling: stage_width / 1920 });

test("open land shows a band from the top in the stage's proportions, a square on a portrait stage", () => {
  expect(view('land_snow', 1920, 960)).toEqual({ crop: { x: 0, y: 0, width: 2048, height: 1024 } });
  expect(view('land_snow', 960, 1920)).toEqual({ crop: { x: 0, y: 0, width: 2048, height: 2048 } });
});

// On a stage of 1920 x 947 the room for the bar is 100 picture pixels
test.each([
  { terrain: 'land_ship', height: 826, pole_top: (136 * 947) / 826 },
  { terrain: 'land_arena3', height: 1580, pole_top: (100 * 947) / 1580 },
  { terrain: 'land_arena8', height: 960, pole_top: (100 * 947) / 960 },
  { terrain: 'land_bridge', height: 928, pole_top: (100 * 947) / 1050 },
  { terrain: 'land_monk', height: 1024, pole_top: undefined },
])(
  '$terrain shows $height rows of its picture and lays the cells on them',
  ({ terrain, height, pole_top }) => {
    const { crop, field } = view(terrain, 1920, 947);
    // For land_ship this is 86 rows above the cells, 10 * 64 for the cells and 100 for the bar,
    // 826 in all.
    expect(crop.height).toBeCloseTo(height, 6);
    // The bridge's top is measured against 950 + 100 rows, not against the 928 shown; land_monk
    // gives no top, so its result stays undefined.
    if (pole_top) expect(field?.pole_top).toBeCloseTo(pole_top, 6);
    else expect(field?.pole_top).toBeUndefined();
  },
);
