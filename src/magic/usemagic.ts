// Applies magic records: each has a handler that carries out what the server has decided. The handlers are in the
// files beside this one, grouped by subject, each file with a table by record code.
import { aimed_spell_handlers } from './aimed_spells.ts';
import { area_spell_handlers } from './area_spells.ts';
import { battle_control_handlers } from './battle_control.ts';
import { bonus_event_handlers } from './bonus_events.ts';
import { carried_effect_handlers } from './carried_effects.ts';
import { control_handlers } from './control.ts';
import { disabling_handlers } from './disabling.ts';
import { dispel_handlers } from './dispel.ts';
import { explosion_handlers } from './explosions.ts';
import { field_damage_handlers } from './field_damage.ts';
import { form_handlers } from './forms.ts';
import { healing_handlers } from './healing.ts';
import { lasting_spell_handlers } from './lasting_spells.ts';
import { leap_and_dive_handlers } from './leaps_and_dives.ts';
import { link_handlers } from './links.ts';
import { luck_and_morale_handlers } from './luck_and_morale.ts';
import { type MagicHandlers, read_magic_record } from './magic_record.ts';
import { mana_handlers } from './mana.ts';
import { mark_handlers } from './marks.ts';
import { moving_handlers } from './moving.ts';
import { periodic_handlers } from './periodic.ts';
import { resurrection_handlers } from './resurrection.ts';
import { ritual_handlers } from './rituals.ts';
import { rune_handlers } from './runes.ts';
import { cell_shot_handlers } from './shots_at_cells.ts';
import { stance_handlers } from './stances.ts';
import { strength_handlers } from './strength.ts';
import { strike_handlers } from './strikes.ts';
import { struck_back_handlers } from './struck_back.ts';
import { summoning_handlers } from './summoning.ts';
import { timed_spell_handlers } from './timed_spells.ts';
import { told_ability_handlers } from './told_abilities.ts';
import { tribal_spirit_handlers } from './tribal_spirit.ts';

export const handlers: MagicHandlers = {
  // Spells
  ...timed_spell_handlers,
  ...lasting_spell_handlers,
  ...aimed_spell_handlers,
  ...area_spell_handlers,
  ...dispel_handlers,
  ...rune_handlers,
  ...ritual_handlers,
  ...resurrection_handlers,
  ...summoning_handlers,
  ...control_handlers,

  // Abilities
  ...told_ability_handlers,
  ...strike_handlers,
  ...struck_back_handlers,
  ...leap_and_dive_handlers,
  ...explosion_handlers,
  ...cell_shot_handlers,
  ...moving_handlers,
  ...healing_handlers,
  ...luck_and_morale_handlers,
  ...mana_handlers,
  ...stance_handlers,
  ...form_handlers,
  ...link_handlers,
  ...tribal_spirit_handlers,

  // Effects on a stack or on the field
  ...disabling_handlers,
  ...strength_handlers,
  ...periodic_handlers,
  ...carried_effect_handlers,
  ...mark_handlers,
  ...field_damage_handlers,

  // The battle
  ...bonus_event_handlers,
  ...battle_control_handlers,
};

/** `text` is a magic record of 18 characters, `counter` its animation slot. Codes without a handler are ignored. */
export function usemagic(text: string, counter?: number): void {
  const record = read_magic_record(text, counter);
  if (Object.hasOwn(handlers, record.code)) handlers[record.code](record);
}
