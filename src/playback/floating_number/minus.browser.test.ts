import { beforeEach, describe, expect, test } from 'vitest';
import type { BattleObject } from '../../battle/battle_object.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { test_object } from '../../battle_objects/object_fixture.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { get_visible, get_Y } from '../../engine/draw/node_place.ts';
import { get_height } from '../../engine/draw/node_size.ts';
import { prepare_webgl } from '../../engine/draw/prepare_webgl.ts';
import { get_text } from '../../engine/draw/texts.ts';
import { scene } from '../../field/scene.ts';
import { minus } from './minus.ts';

const crop = { x: 0, y: 0, width: 36, height: 80 };
const image = document.createElement('canvas');
Object.assign(image, { width: 36, height: 80 });

/** Returns what a player sees: the height of the sign, if it is shown, and the two lines. Half a sign is 40 px high. */
function shown({ uron_number, uron_stage }: BattleObject): string {
  if (!uron_stage) return 'nothing';
  const { uron_img, line1, line2 } = uron_number!;
  const sign = get_visible(uron_img) ? `${get_height(uron_img)} px` : 'no sign';
  return [sign, get_text(line1), get_text(line2)].join(', ');
}

describe.each([
  ['canvas', 0],
  ['WebGL', 1],
] as const)('on %s', (_, tip) => {
  beforeEach(async () => {
    await prepare_webgl();
    back_to_load_values();
    Object.assign(battle, { currentTip: tip, lang: 1 });
    Object.assign(scene, { sprites: { myuron: { option: { image, crop, width: 36, height: 80 } } } });
  });

  test.each([
    { died: 2, damage: 30, sign: '80 px, 2, 30' },
    { died: 2, damage: 0, sign: '40 px, 2, ' },
    { died: 2, damage: 30, off: true, sign: '40 px, 2, ' },
    { died: 0, damage: 30, sign: '40 px, 30, ' },
    { died: 0, damage: -1, sign: '40 px, 0, ' },
    { died: 0, damage: 30, off: true, sign: 'nothing' },
    { died: 0, damage: 0, miss: true, off: true, sign: 'no sign, MISS, ' },
    { died: -4, damage: 0, sign: 'no sign, +4, ' },
    { died: 2, damage: 30, traits: 'hero', sign: 'nothing' },
  ])('$sign', ({ died, damage, miss, off, traits, sign }) => {
    const nodes = { uron_layer: Make_Sprite(), uron_under_layer: Make_Sprite() };
    const object = test_object({ ...nodes, traits });
    battle.show_uron = !off;
    minus(7, died, damage, miss);
    expect(shown(object)).toBe(sign);
  });

  test('another hit begins the number anew', () => {
    const object = test_object({ uron_layer: Make_Sprite(), uron_under_layer: Make_Sprite() });
    minus(7, 0, 5);
    const { uron_number } = object;
    const start = get_Y(object.uron_layer!);
    Object.assign(object, { uron_stage: 20, uron_urezan: 1 });
    minus(7, 0, 6);
    expect(object).toMatchObject({ uron_number, uron_stage: 1, uron_urezan: 0 });
    expect(get_Y(object.uron_layer!)).toBe(start);
    expect(shown(object)).toBe('40 px, 6, ');
  });
});
