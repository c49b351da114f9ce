// Spells on a part of the field, or on all of it. The damage records that follow belong to the spell and land together.
import type { BattleObject } from '../battle/battle_object.ts';
import type { Cell } from '../battle/rules/cells.ts';
import { spell_name } from '../battle/rules/magic_book.ts';
import { battle } from '../battle/state.ts';
import { calcComs } from '../playback/calc_coms.ts';
import { ending, s, tell } from './lines.ts';
import {
  cell_in,
  field,
  type MagicHandlers,
  type MagicRecord,
  object_in,
  type Someone,
} from './magic_record.ts';
import { cast, endless, face, give_effect, lasting, pay, setmagic, show_spell } from './steps.ts';

interface AreaSpell {
  spell: string;
  at: Cell;
  cost?: number;
  first?: Someone; // the first target of chain lightning
  has_no_picture?: true;
  /** Runs before the damage records are taken off the stream. */
  before?: (caster: BattleObject) => void;
}

function cast_over_area({ caster }: MagicRecord, { spell, at, cost = 0, first, ...more }: AreaSpell): void {
  if (!caster) return;
  battle.lastattacker = caster.obj_index;
  battle.somedamaged = 1;
  setmagic(caster);
  pay(caster, cost);
  face(caster, at);
  if (more.has_no_picture) caster.no_magic = true;
  else show_spell(spell, caster, at, { target: first?.obj_index ?? 0 });
  more.before?.(caster);
  cast(caster);
  calcComs(spell_name(spell));
}

const at_cell =
  (spell: string) =>
  (record: MagicRecord): void =>
    cast_over_area(record, { spell, at: cell_in(record, 6), cost: field(record, 10, 3) });

function throw_lightning(record: MagicRecord): void {
  const { caster } = record;
  if (caster) Object.assign(caster, { chain: [], chainc: 1 });
  const first = object_in(record, 13);
  cast_over_area(record, {
    spell: 'chainlighting',
    at: cell_in(record, 6),
    cost: field(record, 10, 3),
    first,
  });
}

/** Each burning cell follows as a record of its own. */
function raise_fire_wall(record: MagicRecord): void {
  cast_over_area(record, {
    ...{ spell: 'firewall', at: cell_in(record, 6), cost: field(record, 10, 3), has_no_picture: true },
    before: (caster) =>
      tell([caster], (a) => [
        `${a} создал${ending(caster, '', 'и')} огненную стену.`,
        `${a} cast${s(caster)} fire wall.`,
      ]),
  });
}

/** Effects keep the place of the clouds, so that they are also shown to players who join the battle later. */
function call_storm(record: MagicRecord): void {
  const at = cell_in(record, 6);
  cast_over_area(record, {
    ...{ spell: 'stormcaller', at },
    before(caster) {
      const time = lasting(3, caster);
      give_effect(caster, 'usd', endless, 1);
      give_effect(caster, 'stm', time, 0);
      give_effect(caster, 'stx', time, at.x);
      give_effect(caster, 'sty', time, at.y);
    },
  });
}

export const area_spell_handlers: MagicHandlers = {
  arm: at_cell('armageddon'),
  fbl: at_cell('fireball'),
  sts: at_cell('stonespikes'),
  mtr: at_cell('meteor'),
  cir: at_cell('circle_of_winter'),
  eqk: (record) =>
    cast_over_area(record, { spell: 'earthquake', at: { x: 0, y: 0 }, cost: field(record, 6, 3) }),
  clt: throw_lightning,
  fwl: raise_fire_wall,
  stm: call_storm,
};
