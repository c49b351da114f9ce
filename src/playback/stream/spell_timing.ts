// Decides by a magic record's code when it plays, and when the records after it play.
import { battle } from '../../battle/state.ts';
import { number_at } from './turn_record.ts';

const codes = (text: string): ReadonlySet<string> => new Set(text.match(/\w+/g));

export const spell_timing = {
  /** These play at once, while others still move, each in an animation slot of its own. */
  at_once: codes(`
    abs aci aim ard blb blt brf bsh btr cha chm dat def dtd enc enr ent eod eye fbd
    flw fo2 fod frz hfr hsa inv irr mfc mga mlg mnl mof mrb msl mvd net nmc prp prt
    ra2 raa rag ral rg2 rn4 rn9 rnm scd sld slm spc spi tob wfr wnd wss zat`),
  /** What a blow brings to a stack that dealt or took it: damage in return, or health. */
  answers_blow: codes('sld aci scd rg2'),
  /** Fire walls, storms, traps and mines. They hurt all their victims at the same moment. */
  field_damage: codes('fw3 st3 cpt csp mmn'),
  /** These raise rage. They may interrupt the records of a spell, which then goes on after them. */
  raises_rage: codes('rag ral raa ra2'),
  /** The pass ends with these: no record after them plays in the same pass. */
  ends_pass: codes('sld aci scd fw3 lzb'),
  /** These leave damage, which lands before the next record plays. */
  leaves_damage: codes('paa pss psf fd1'),
  /** If a record of the same caster follows one of these, it is not part of the same spell. */
  stands_alone: codes('paa pss psf rgl'),
};

/** Returns true while an object acts or has yet to feel a blow. A stack is hurt by one thing after another. */
export function is_busy(number: number): boolean {
  const { active, damaged } = battle.obj[number] ?? {};
  return Boolean(active || damaged);
}

/**
 * Returns true for field damage that follows other field damage and hurts another stack. Depending on the code, the
 * first or the second object of the record is the victim, so neither may be busy.
 */
function hurts_another(text: string): boolean {
  const { lastmagic, prelastmagic } = battle;
  const before = spell_timing.raises_rage.has(lastmagic) ? prelastmagic : lastmagic;
  const named = [number_at(text, 4, 7), number_at(text, 7, 10)];
  return spell_timing.field_damage.has(before) && !named.some(is_busy);
}

/** Returns true when a magic record plays while others still move. `text` begins with the letter of its kind. */
export function plays_at_once(text: string): boolean {
  const code = text.slice(1, 4);
  const { lastmagic, prelastmagic, lastcaster } = battle;
  if (/^Sds[p2]-/.test(text) || spell_timing.at_once.has(code)) return true;
  if (spell_timing.field_damage.has(code)) return hurts_another(text);
  if (spell_timing.raises_rage.has(lastmagic) && code === prelastmagic && code !== 'rgl') return true;
  // A spell with several targets comes as several records of one caster: those after the first play at once
  if (lastmagic === 'rgl' || text.slice(4, 7) !== lastcaster || code === 'pss' || code === 'paa')
    return false;
  return code === lastmagic || (code.startsWith('ds') && lastmagic.startsWith('ds'));
}
