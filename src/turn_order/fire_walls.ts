// The fire walls that a stack has raised. They are effects with the codes "F00" to "F99". The last two digits of the
// value are the column; `caster` holds the row.
import type { EffectEntry } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { cell_index } from '../battle/rules/cell_maps.ts';
import type { Cell } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';

const place_of = ({ effect, caster = 0 }: EffectEntry): Cell => ({ x: effect % 100, y: caster });

/** Makes the walls of object `i` appear on the field, and burn down when their time is over. */
export function show_fire_walls(i: number): void {
  const effects = battle.magic[i];
  for (const code in effects) {
    const entry = effects[code];
    if (!code.startsWith('F') || !entry || entry.effect <= 0) continue;
    const { x, y } = place_of(entry);
    const cell = cell_index(x, y);
    if (entry.nowinit <= 0) {
      if (end_fire_wall(entry)) entry.effect = 0;
    } else if (!battle.firewallshowed[cell]) {
      battle.firewallshowed[cell] = 1;
      battle.firewalls[cell] = i * 100 + Number(code.slice(1));
      operations.set_spell_data?.('firewall', cell, true, x, y, false);
    }
  }
}

export const end_fire_wall = (entry: EffectEntry): boolean => end_fire_wall_on(place_of(entry));

/** Makes the wall on a cell burn down. Returns false when there is none. */
export function end_fire_wall_on({ x, y }: Cell): boolean {
  const cell = cell_index(x, y);
  if (!battle.firewallshowed[cell]) return false;
  const sprite = battle.spells[`firewall${cell}`];
  // A wall whose files are still loading will not be shown when they arrive
  if (sprite) Object.assign(sprite, sprite.inited_show ? { doing: 'die', frame: 0 } : { mvisible: false });
  battle.firewallshowed[cell] = 0;
  battle.firewalls[cell] = 0;
  return true;
}
