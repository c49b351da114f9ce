import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { battle } from '../battle/state.ts';
import { uron_scale } from '../battle/texts/uron_style.ts';
import { get_visible, get_X, get_Y } from '../engine/draw/node_place.ts';
import { get_clientRect } from '../engine/draw/node_size.ts';
import { get_text } from '../engine/draw/texts.ts';
import { arrive_all, close_battle, open_battle } from '../field/field_fixture.ts';
import { hide_forecast } from '../field/interface_sprites.ts';
import { scene } from '../field/scene.ts';
import { showuron } from './showuron.ts';

describe.each([
  ['canvas', 0],
  ['WebGL', 1],
] as const)('on %s', (_, tip) => {
  beforeEach(async () => {
    await open_battle(tip);
    await arrive_all();
    Object.assign(battle, { tUronkills: 2, tUronkills2: 3, tPhysicalDamage: 120, tPhysicalDamage2: 120 });
    Object.assign(battle, {
      Uronkills: 1,
      Uronkills2: 1,
      PhysicalDamage: 95,
      PhysicalDamage2: 110,
      atby: 300,
    });
  });
  afterEach(close_battle);

  const lines = () => [scene.sprites.myuron.line1, scene.sprites.myuron.line2].map((line) => get_text(line));

  test('kills and damage, of all targets, of one, of a spell', () => {
    showuron();
    expect(lines()).toEqual(['2 - 3 ', '120 ']);
    battle.ctrldown = true;
    showuron();
    expect(lines()).toEqual(['1 ', '95 - 110 ']);
    hide_forecast();
    showuron();
    expect(get_visible(scene.sprites.myuron.layer)).toBe(true);
    showuron(1);
    expect(lines()).toEqual(['0 ', '0 ']);
  });

  test.each([
    { pointer: 'in the lower right corner', android: false, at: [790, 295] },
    { pointer: 'a little above the initiative bar', android: false, at: [400, 250] },
    { pointer: 'a finger at the upper edge', android: true, at: [400, 20] },
  ])('$pointer: the sign stays on the field', ({ android, at }) => {
    Object.assign(battle, { android, scr_xmouse: at[0], scr_ymouse: at[1] });
    showuron();
    const { layer, myuron2 } = scene.sprites.myuron;
    const { width, height } = get_clientRect(myuron2);
    const drawn = tip ? uron_scale() : 1;
    expect(get_X(layer) + width * drawn).toBeLessThanOrEqual(battle.stage_width);
    expect(get_Y(layer) + height * drawn).toBeLessThanOrEqual(battle.atby);
    if (android) expect(get_Y(layer)).toBe(3);
    else expect(get_X(layer) + width * drawn).toBeLessThanOrEqual(at[0]); // the cursor doesn't cover it
  });
});
