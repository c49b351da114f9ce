// Works out how other stacks on the field change a stack's initiative.
import type { BattleObject } from '../battle/battle_object.ts';
import { cell_towards } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';

/** Returns true when `source` stands beside the stack. Of a large stack the half nearer to `source` counts. */
function is_beside(stack: BattleObject, source: BattleObject): boolean {
  const { x, y } = cell_towards(stack, source);
  return Math.abs(x - source.x) <= 1 && Math.abs(y - source.y) <= 1;
}

/** Living objects with an ability, without the stack itself. */
const others_with = (ability: string, stack: BattleObject): BattleObject[] =>
  battle.obj_array
    .map((number) => battle.obj[number])
    .filter((other) => other !== stack && other.traits[ability] && other.nownumber > 0);

/**
 * Returns true when another kind of eclipse creature fights on the stack's side. The two kinds strengthen each other.
 */
export const has_eclipse_partner = (stack: BattleObject): boolean =>
  !stack.traits.hero &&
  Boolean(stack.traits.eclipse) &&
  others_with('eclipse', stack).some(({ side, id }) => side === stack.side && id !== stack.id);

/** Works out the auras anew for every object. */
export function updateinit2(): void {
  for (const number of battle.obj_array) {
    const stack = battle.obj[number];
    stack.initaddon2 = 0;
    stack.initmod2 = 1;
    if (stack.traits.hero) continue;
    if (battle.commandingpresence && battle.inserted && is_commanded(stack)) stack.initaddon2 = 1;
    if (battle.songtimes && battle.inserted && hears_song(stack)) stack.initmod2 = 0.8;
    if (has_eclipse_partner(stack)) stack.initaddon2 += 2;
  }
}

const is_commanded = (stack: BattleObject): boolean =>
  others_with('commandingpresence', stack).some(
    (leader) => leader.side === stack.side && is_beside(stack, leader),
  );

const hears_song = (stack: BattleObject): boolean =>
  others_with('songtimes', stack).some((singer) => singer.side !== stack.side && is_beside(stack, singer));
