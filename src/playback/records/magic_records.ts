// Turn records of spells, abilities, runes and events. What they do, `usemagic` knows.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { barrier, drop, number_at, put_first } from '../stream/head.ts';
import { is_rage } from '../stream/parallel_spells.ts';
import type { Pass } from '../stream/pass.ts';

const record_length = 19;
const most_slots = 16; // animation slots for spells that play at the same time

/** After these no other record plays at once. */
const ends_pass = new Set(['sld', 'aci', 'scd', 'fw3', 'lzb']);
const leaves_damage = new Set(['paa', 'pss', 'psf', 'fd1']);
const keeps_caster = new Set(['paa', 'pss', 'psf', 'rgl']);

/** Takes the record off the stream, without its letter. */
function take_record(): string {
  const record = battle.command.slice(1, record_length);
  drop(record_length);
  return record;
}

/** Plays it beside all that moves; or it waits for someone, and the stream with it. */
export function play_parallel_spell({ magicdam, was_v, calcComs }: Pass): void {
  const { command } = battle;
  const code = command.slice(1, 4);
  const caster = command.slice(4, 7);
  if (must_wait(code, number_at(4, 7), number_at(7, 10), number_at(11, 12))) return;
  if (!is_rage(battle.lastmagic)) battle.prelastmagic = battle.lastmagic;
  if (rage_must_wait(code, caster)) return;
  battle.lastmagic = code;
  battle.lastcaster = caster;
  const record = take_record();
  battle.mcounter = (battle.mcounter % most_slots) + 1;
  operations.usemagic?.(code === 'rg2' ? `rgl${record.slice(3)}` : record, battle.mcounter);
  if (!ends_pass.has(code)) calcComs(magicdam, was_v);
}

function must_wait(code: string, caster_number: number, target: number, stage: number): boolean {
  if (code === 'sld' || code === 'aci') return Boolean(battle.obj[target]?.active);
  const caster = battle.obj[caster_number];
  if (!caster) return false;
  if (code === 'inv') return Boolean(caster.active);
  if (code !== 'flw') return false;
  if (!caster.flamewave_attack) return true;
  const before = battle.flame_stages[stage - 1];
  if (stage > 1 && before && before.frame < 3 && before.doing) {
    battle.spellactive = false;
    return true;
  }
  if (stage === 0) {
    caster.attacker = 1;
    caster.flamewave_attack = false;
    battle.flamewave_active = false;
  }
  return false;
}

function rage_must_wait(code: string, caster: string): boolean {
  const damaged = battle.obj[Number(caster)]?.damaged ?? 0;
  if (code === 'ra2') return battle.lastmagic === 'ra2' && battle.lastcaster === caster && damaged !== 0;
  return code === 'rag' && damaged > 0 && Boolean(battle.obj[damaged]?.doing);
}

export function play_spell({ calcComs }: Pass): void {
  const record = take_record();
  const code = record.slice(0, 3);
  battle.mcounter = 1;
  operations.usemagic?.(record, battle.mcounter);
  battle.lastmagic = code;
  if (leaves_damage.has(code) && !/^(P|r|Sphr)/.test(battle.command)) put_first(barrier.after_damage);
  if (keeps_caster.has(code)) return;
  battle.lastcaster = record.slice(3, 6);
  calcComs();
}
