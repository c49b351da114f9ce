import { beforeEach, expect, test, vi } from 'vitest';

const loadImage = vi.hoisted(() => vi.fn((_owner: ResourceOwner) => ({})));
vi.mock('../resources/load_images.ts', () => ({ loadImage, image_obj: {} }));

import { operations } from '../../battle/operations.ts';
import { battle, make_battle_values } from '../../battle/state.ts';
import { Make_Sprite } from '../draw/make_nodes.ts';
import { image_obj } from '../resources/load_images.ts';
import type { ResourceOwner } from '../resources/resource_owner.ts';
import { add_obj, init_this_obj } from './add_obj.ts';
import { animate_continue } from './animate_continue.ts';
import type { Figure } from './figure.ts';
import { puppet_figure } from './figure_fixture.ts';
import { PUPPET } from './synthetic_model.ts';

beforeEach(() => {
  make_battle_values();
  battle.currentTip = 1;
  puppet_figure(); // fills the tables and sets the field's operations
});

test('a figure waits for atlas and portrait, one of a known model for neither', () => {
  const completed: string[] = [];
  const add = (name: string) => {
    const figure = { obj_index: 2, x: 5, y: 5 } as Figure;
    const files = { model: PUPPET, version: 1, subpath: 'i/' };
    const callback = () => completed.push(name);
    add_obj(figure, { ...files, name, shadow: false, layer: Make_Sprite(), callback });
    return figure;
  };
  image_obj[PUPPET]!.loaded = false;
  const first = add('first');
  image_obj[PUPPET]!.loaded = true;
  init_this_obj(first);
  expect(completed).toEqual([]);
  add('second');
  expect(completed).toEqual(['second']);
  image_obj[`${PUPPET}p`] = { loaded: true } as never;
  init_this_obj(first);
  init_this_obj(first);
  expect(completed).toEqual(['second', 'first']);
});

test('a portrait that comes after its creature is still shown on the initiative bar', () => {
  operations.showatb = vi.fn();
  const figure = { obj_index: 2, x: 5, y: 5, inited_show: true } as Figure;
  const files = { model: PUPPET, version: 1, subpath: 'i/' };
  add_obj(figure, { ...files, name: 'unit2', shadow: false, layer: Make_Sprite() });
  expect(operations.showatb).not.toHaveBeenCalled();
  loadImage.mock.lastCall![0].init_this_obj();
  expect(operations.showatb).toHaveBeenCalledOnce();
});

test('a creature whose model the host lacks acts unseen, and can be seen when it comes after all', () => {
  image_obj[PUPPET]!.loaded = false;
  const callback = vi.fn();
  const figure = { obj_index: 2, x: 5, y: 5, traits: {} } as Figure;
  const files = { model: PUPPET, version: 1, subpath: 'i/' };
  add_obj(figure, { ...files, name: 'unit2', shadow: false, layer: Make_Sprite(), callback });
  const owner = loadImage.mock.lastCall![0];
  expect(owner.holds_battle_up()).toBe(true);
  owner.do_without(PUPPET);
  expect(callback).toHaveBeenCalledOnce();
  expect(owner.holds_battle_up()).toBe(false);

  figure.doing = 'attack';
  animate_continue(figure);
  expect(figure.attacker).toBe(1);
  animate_continue(figure);
  expect(figure.doing).toBe('');

  image_obj[PUPPET]!.loaded = true;
  owner.init_this_obj();
  expect(figure.n_data.length).toBeGreaterThan(1);
});
