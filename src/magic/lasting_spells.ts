// Spells on one stack that each follow rules of their own: antimagic, frenzy, decay, and a ray that ruins armour.
import { battle } from '../battle/state.ts';
import { bold, ending, s, tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { aim, at_least_half, cast, endless, face, give_effect, lasting, pay, show_spell } from './steps.ts';
import { whip_strike } from './timed_spells.ts';

/** Without a caster the record only changes how strong the spell is. */
function protect_from_magic(record: MagicRecord): void {
  const { caster, target } = record;
  const value = field(record, 12, 3);
  if (field(record, 3, 3) === 0) {
    const entry = target && battle.magic[target.obj_index]?.ant;
    if (entry) give_effect(target, 'ant', entry.nowinit, value);
    return;
  }
  const turns = at_least_half(field(record, 9, 3));
  show_spell('antimagic', caster, target);
  pay(caster, field(record, 15, 3));
  aim(caster, target);
  cast(caster);
  give_effect(target, 'ant', lasting(turns, caster), value);
  const time = bold(turns);
  tell([caster, target], (a, b) => [
    `${a} наложил заклятие антимагия на ${b} на ${time} ходов.`,
    `${a} casts Anti-magic on ${b} for ${time} turns.`,
  ]);
}

function drive_mad(record: MagicRecord): void {
  const { caster, target } = record;
  show_spell('frenzy', caster, target);
  pay(caster, field(record, 9, 2));
  aim(caster, target);
  cast(caster);
  give_effect(target, 'brk', endless, field(record, 11, 6));
  whip_strike(record);
  tell([caster, target], (a, b) => [
    `${a} наложил${ending(caster, '', 'и')} заклятие берсерк на ${b}.`,
    `${a} cast${s(caster)} berserker at ${b}.`,
  ]);
}

/** Decay also comes with poisoned weapons, and then there is no cast. */
function decay(record: MagicRecord): void {
  const { caster, target } = record;
  let cost = field(record, 15, 2);
  let turns = field(record, 17, 1);
  if (turns <= 0 && cost >= 0 && cost <= 4) [turns, cost] = [cost, 6];
  pay(caster, caster?.traits.randomcasterd ? 1 : Math.max(0, cost));
  if (turns > 0) {
    give_effect(target, 'pss', turns * 100 + Math.min(0, battle.minmoninit), field(record, 9, 6));
    const { venomoustouch, poisonattack, venom } = caster?.traits ?? {};
    if (venomoustouch) return;
    if (!poisonattack && !venom) {
      battle.somedamaged = 1;
      show_spell('poison', caster, target);
      if (target) face(caster, target);
      cast(caster);
    }
  }
  tell([caster, target], (a, b) =>
    turns > 0
      ? [
          `${a} наложил${ending(caster, '', 'и')} заклятие разложение на ${b}.`,
          `${a} cast${s(caster)} decay on ${b}.`,
        ]
      : [`${a} - не удалось наложить разложение на ${b}.`, `${a} fail${s(caster)} to cast decay on ${b}.`],
  );
}

/** The defence stays lower for the whole battle. */
function ruin_armour(record: MagicRecord): void {
  const { caster, target } = record;
  if (target) target.defence = Math.max(0, target.defence - field(record, 13, 5));
  show_spell('dray', caster, target);
  pay(caster, field(record, 9, 2));
  aim(caster, target);
  cast(caster);
  tell([caster, target], (a, b) =>
    field(record, 11, 2) < 0
      ? [`${a} - не удалось разрушить защиту у ${b}.`, `${a} fails to reduce defense of ${b}.`]
      : [
          `${a} разрушил${ending(caster, '', 'и')} защиту у ${b}.`,
          `${a} cast${s(caster)} Disruption ray on ${b}.`,
        ],
  );
}

export const lasting_spell_handlers: MagicHandlers = {
  ray: ruin_armour,
  ant: protect_from_magic,
  brk: drive_mad,
  psc: decay,
};
