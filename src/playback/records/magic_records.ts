// Turn records of spells, abilities, runes and events. `usemagic` carries out what they do.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { are_all_idle } from '../actions/release_damage.ts';
import { barrier, put_first, take_text } from '../stream/head.ts';
import { is_busy, spell_timing } from '../stream/spell_timing.ts';
import { number_at, type TurnRecord } from '../stream/turn_record.ts';

const most_slots = 16; // animation slots for spells that play at the same time

/** Plays a magic record while others still move. If it has to wait for an object, the whole stream waits with it. */
export function play_parallel_spell({ text, magicdam, was_v, calcComs }: TurnRecord): void {
  const code = text.slice(1, 4);
  const caster = text.slice(4, 7);
  const target = number_at(text, 7, 10);
  if (spell_timing.answers_blow.has(code) && !was_v && is_busy(target)) return;
  if (must_wait(code, Number(caster), number_at(text, 11, 12))) return;
  if (!spell_timing.raises_rage.has(battle.lastmagic)) battle.prelastmagic = battle.lastmagic;
  if (rage_must_wait(code, caster)) return;
  battle.lastmagic = code;
  battle.lastcaster = caster;
  take_text(text.length);
  battle.mcounter = (battle.mcounter % most_slots) + 1;
  operations.usemagic?.(text.slice(1), battle.mcounter);
  if (!spell_timing.ends_pass.has(code)) calcComs(magicdam, was_v);
}

function must_wait(code: string, caster_number: number, stage: number): boolean {
  const caster = battle.obj[caster_number];
  if (!caster) return false;
  if (code === 'inv') return Boolean(caster.active);
  if (code === 'brf') return Boolean(caster.damaged); // it raises the health that the last blow has left
  if (code !== 'flw') return false;
  if (!caster.flamewave_attack) {
    // The blow that brings the wave sets this flag. If the blow got lost, or the caster lacks the ability, the wave
    // rolls as soon as all is quiet.
    if (battle.somedamaged || battle.spellactive || !are_all_idle()) return true;
    caster.flamewave_attack = true;
  }
  const before = battle.flame_stages[stage - 1];
  if (stage > 1 && before && before.frame < 3 && before.doing) {
    battle.spellactive = false;
    return true;
  }
  if (stage === 0) {
    caster.attacker = 1;
    caster.flamewave_attack = false;
    battle.flamewave_active = false;
    battle.lastattacker = -1; // its next damage is a new blow
  }
  return false;
}

function rage_must_wait(code: string, caster: string): boolean {
  const damaged = battle.obj[Number(caster)]?.damaged ?? 0;
  if (code === 'ra2') return battle.lastmagic === 'ra2' && battle.lastcaster === caster && damaged !== 0;
  return code === 'rag' && damaged > 0 && Boolean(battle.obj[damaged]?.doing);
}

export function play_spell({ text, calcComs }: TurnRecord): void {
  const code = text.slice(1, 4);
  battle.lastattacker = -1; // damage that follows is a new blow
  battle.mcounter = 1;
  operations.usemagic?.(text.slice(1), battle.mcounter);
  battle.lastmagic = code;
  if (spell_timing.leaves_damage.has(code) && !/^(P|r|Sphr)/.test(battle.command)) {
    put_first(barrier.after_damage);
  }
  if (spell_timing.stands_alone.has(code)) return;
  battle.lastcaster = text.slice(4, 7);
  calcComs();
}
