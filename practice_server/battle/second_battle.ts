// Places the armies of the second battle on the field.
import { type Stacks, second_armies } from './second_armies.ts';
import { make_creatures, make_hero, record_of, type Stack } from './stacks.ts';

/**
 * Owner numbers. The player's must equal `player_army` in fight.ts, or `go_on` would never wait
 * for his orders. The computer plays the ally.
 */
const army = { player: 1, enemy: 2, ally: 3 };
const first_counter = { [army.player]: 60, [army.enemy]: 95, [army.ally]: 90 }; // the player's side acts first

/**
 * A faction without armies gets those of faction 1. A missing `race`, for example, arrives as 0.
 */
export function second_battle_objects(faction: number): string {
  const { hero, own, enemy_hero, enemies } = second_armies[faction] ?? second_armies[1];
  const stacks = [
    draw_up_hero(hero, army.player, 0, 3, 'Вы#You', 14),
    draw_up_hero('wpers_elfani', army.ally, 0, 6, 'Эльфийка#She-elf', 7),
    ...own.map(draw_up(army.player)),
    draw_up_hero(enemy_hero, army.enemy, 10, 4, 'Командир#Commander', 7),
    ...enemies.map(draw_up(army.enemy)),
  ];
  return stacks.map(record_of).join('');
}

/**
 * `map` passes the index as `place`, which staggers the counters: the player's stacks start at 60,
 * 63, 66 and so on.
 */
const draw_up =
  (owner: number) =>
  ([model, count, x, y]: Stacks[number], place: number): Stack => ({
    ...make_creatures(model, count),
    ...{ owner, x, y, nowinit: first_counter[owner] + 3 * place },
  });

/**
 * Ten less than the first stack of the same owner: 50, 80 and 85.
 */
const draw_up_hero = (
  model: string,
  owner: number,
  x: number,
  y: number,
  name: string,
  strength: number,
): Stack => ({
  ...make_hero(model, name, strength),
  ...{ owner, x, y, nowinit: first_counter[owner] - 10 },
});
