// What the acting stack could do in its turn: how often a thrower can throw, whether a shooter can strike.
import { getside } from '../battle/rules/army_control.ts';
import { playable_cells } from '../battle/rules/cell_maps.ts';
import { objects_around, placed_at } from '../battle/rules/surroundings.ts';
import { battle } from '../battle/state.ts';

const not_thrown = 777; // creature type

/**
 * Gives a goblin thrower as many shots as there are cowardly creatures beside it. A large stack counts once for each of
 * its cells beside the thrower.
 */
export function checkthrower(activeobj: number): void {
  const thrower = battle.obj[activeobj];
  if (!thrower?.traits.goblinthrower) return;
  thrower.shots = objects_around(thrower)
    .filter(({ nownumber, id, side, traits }) => {
      return nownumber > 0 && id !== not_thrown && side === thrower.side && traits.cowardice;
    })
    .reduce((shots, { nownumber }) => shots + nownumber, 0);
  thrower.traits.shooter = thrower.shots > 0 ? 3 : 0;
}

/** Returns true when the acting stack could walk to an enemy and isn't held by one that stands beside it. */
export function check_possible_attack(): boolean {
  const stack = battle.obj[battle.activeobj];
  if (stack.traits.shootonly) return false;
  const side = getside(stack);
  const enemies_beside = (x: number, y: number) =>
    objects_around(placed_at(stack, x, y)).filter((other) => other.side !== side && !other.traits.hero);
  const is_held = enemies_beside(stack.x, stack.y).some(
    ({ traits }) => !traits.warmachine && !traits.building && !traits.statix,
  );
  if (is_held) return false;
  return playable_cells().some(([x, y, cell]) => battle.wmap_a[cell] >= 0 && enemies_beside(x, y).length > 0);
}
