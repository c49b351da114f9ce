// Spells that strike one stack. The damage lands with the spell's picture, or with the cast when there is no picture.
import { spell_name } from '../battle/rules/magic_book.ts';
import { battle } from '../battle/state.ts';
import { leave_damage } from '../playback/damage/leave_damage.ts';
import { bold, tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { aim, cast, cast_at_once, pay, show_spell } from './steps.ts';

const aimed_spells: Record<string, string> = {
  ...{ mfs: 'magicfist', ltn: 'lighting', dvv: 'divinev', imp: 'implosion' },
  ...{ ice: 'icebolt', mar: 'magicarrow', swm: 'swarm', aoh: 'angerofhorde' },
};

function strike_with_spell(record: MagicRecord, spell: string): void {
  const { code, caster, target } = record;
  if (!caster) return;
  leave_damage(target, field(record, 12, 6), caster.obj_index, spell_name(spell));
  show_spell(spell, caster, target);
  aim(caster, target);
  if (code === 'ltn' && caster.traits.lighting_attack) {
    // The lightning came with a blow, so it needs no cast and costs nothing
    cast_at_once(caster);
    caster.active = true;
    battle.someactive = true;
    return;
  }
  battle.lastattacker = caster.obj_index;
  pay(caster, field(record, 9, 3));
  if (code === 'aoh') {
    tell([caster], (a) => [
      `${a} использует ${bold('Ярость орды')}.`,
      `${a} performs ${bold('Tribal unity')} ritual.`,
    ]);
  }
  cast(caster);
}

export const aimed_spell_handlers: MagicHandlers = Object.fromEntries(
  Object.entries(aimed_spells).map(([code, spell]) => [code, (record) => strike_with_spell(record, spell)]),
);
