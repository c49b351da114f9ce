import { expect, test } from 'vitest';
import type { BattleObject } from '../../battle/battle_object.ts';
import { make_cell_maps, setmap } from '../../battle/rules/cell_maps.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { get_visible } from '../../engine/draw/node_place.ts';
import type { HintArrow } from '../../field/interface_sprites.ts';
import { scene } from '../../field/scene.ts';
import { check_enemy_cannon } from './enemies_in_sight.ts';
import { check_somebody_to_push, show_path_to_enemy } from './path_arrows.ts';

interface Traits {
  [name: string]: number;
}

/**
 * Builds a field from rows of cells. A digit or a letter is an object, "," a cell that object 1 can reach, "." a cell
 * out of its reach. Object 1 acts; all others are its enemies.
 */
function stand(rows: string[], traits: Record<number, Traits> = {}, big: number[] = []): void {
  back_to_load_values();
  Object.assign(battle, { defxn: rows[0].length + 2, defyn: rows.length, activeobj: 1, currentTip: 0 });
  Object.assign(battle, { heroes: [0, 9], pl_level: 4 });
  make_cell_maps();
  rows.forEach((row, i) => {
    [...row].forEach((sign, j) => {
      const [x, y, number] = [j + 1, i + 1, Number.parseInt(sign, 36)];
      if (sign === ',' || sign === '1') battle.wmap2[y * battle.defxn + x] = 0;
      if (!number) return;
      setmap(x, y, 200, number);
      battle.obj[number] ??= {
        ...{
          obj_index: number,
          x,
          y,
          side: number === 1 ? 1 : -1,
          shots: 1,
          big: Number(big.includes(number)),
        },
        traits: traits[number] ?? {},
      } as BattleObject;
    });
  });
  const arrow = () => ({ layer: Make_Sprite(0), picture: Make_Sprite(0) }) as unknown as HintArrow;
  scene.sprites = { hintarrow: [undefined, ...Array.from({ length: 9 }, arrow)] } as never;
}

function arrows(): number[][] {
  show_path_to_enemy();
  const shown = scene.sprites.hintarrow.filter((arrow) => arrow && get_visible(arrow.layer));
  return shown.map(({ x1, y1, obj_link }) => [Number(x1), y1, obj_link]);
}

test('arrows point at the enemies that the acting stack can strike', () => {
  stand(['1,,..', '.2,.3', '....4']);
  expect(arrows()).toEqual([[2, 2.2, 2]]);
  stand(['1,,..', '.2,.3', '....4'], { 1: { shooter: 1 } });
  expect(arrows()).toEqual([
    [2, 2.2, 2],
    [5, 2.2, 3],
    [5, 3.2, 4],
  ]);
  battle.obj[1].shots = 0;
  expect(arrows()).toHaveLength(1);
});

test('a shooter sees its last target although others stand all around it', () => {
  stand(['1..32', '...44'], { 1: { shooter: 1 } });
  for (const friend of [3, 4]) battle.obj[friend].side = 1;
  expect(arrows()).toEqual([[5, 1.2, 2]]);
});

test('a big enemy has one arrow, in its middle', () => {
  stand(['1,,22', ',,,22'], {}, [2]);
  expect(arrows()).toEqual([[4.5, 1.7, 2]]);
});

test('with nobody in reach one arrow shows the way to the nearest', () => {
  stand(['1,,..2', ',,,..3']);
  expect(arrows()).toEqual([[3, 1, 0]]);
  stand(['1,,', ',,,'], {});
  expect(arrows()).toEqual([]);
});

test('a tenth enemy has none', () => {
  stand([',,,1,', '23456', ',,,,,', '789ab']);
  expect(arrows()).toHaveLength(9);
});

test.each([
  { rows: ['1.2'], others: {}, cannons: false, target: true },
  { rows: ['1.2'], others: { 2: { shootonly: 1 } }, cannons: true, target: true },
  { rows: ['1.2'], others: { 2: { rock: 1 } }, cannons: false, target: false },
  { rows: ['12.'], others: { 1: { shootonly: 1 } }, cannons: false, target: false },
  { rows: ['1.2'], others: { 1: { shootonly: 1 } }, cannons: false, target: true },
])('$rows with $others: only cannons left $cannons, somebody to attack $target', (field) => {
  stand(field.rows, field.others as Record<number, Traits>);
  document.body.innerHTML = '<button id="wait_button"></button>';
  expect([check_enemy_cannon(), check_somebody_to_push(true)]).toEqual([field.cannons, field.target]);
  expect(document.getElementById('wait_button_arrow')).toBeNull();
  check_somebody_to_push();
  expect(document.getElementById('wait_button_arrow') === null).toBe(field.target);
  battle.pl_level = 5;
  expect([check_enemy_cannon(), check_somebody_to_push(true)]).toEqual([false, false]);
});
