// When a magic record plays, and when the records behind it: by its code.
import { battle } from '../../battle/state.ts';
import { number_at } from './turn_record.ts';

const codes = (text: string): ReadonlySet<string> => new Set(text.match(/\w+/g));

export const spell_timing = {
  /** These play at once, while others still move, each in an animation slot of its own. */
  at_once: codes(`
    abs aci aim ard blb blt brf bsh btr cha chm dat def dtd enc enr ent eod eye fbd
    flw fo2 fod frz hfr hsa inv irr mfc mga mlg mnl mof mrb msl mvd net nmc prp prt
    ra2 raa rag ral rg2 rn4 rn9 rnm scd sld slm spc spi tob wfr wnd wss zat`),
  /** What a blow gives back to whoever dealt or took it. */
  answers_blow: codes('sld aci scd rg2'),
  /** Fire walls, storms, traps and mines. They strike all whom they hurt at the same moment. */
  field_damage: codes('fw3 st3 cpt csp mmn'),
  /** They raise rage. A spell that did so on its way goes on behind them. */
  raises_rage: codes('rag ral raa ra2'),
  /** Nothing else plays at once behind them. */
  ends_pass: codes('sld aci scd fw3 lzb'),
  /** They leave damage, which lands before the next record. */
  leaves_damage: codes('paa pss psf fd1'),
  /** A record of the same caster behind them is not part of the same spell. */
  stands_alone: codes('paa pss psf rgl'),
};

/** It has yet to feel a blow, or to end what it does. A stack is hurt by one thing after the other. */
export function is_busy(number: number): boolean {
  const { active, damaged } = battle.obj[number] ?? {};
  return Boolean(active || damaged);
}

/** Damage of the field behind other such damage. Whose it is and whom it hurts stands in either of two places. */
function hurts_another(text: string): boolean {
  const { lastmagic, prelastmagic } = battle;
  const before = spell_timing.raises_rage.has(lastmagic) ? prelastmagic : lastmagic;
  const named = [number_at(text, 4, 7), number_at(text, 7, 10)];
  return spell_timing.field_damage.has(before) && !named.some(is_busy);
}

/** `text` is a magic record with its letter. */
export function plays_at_once(text: string): boolean {
  const code = text.slice(1, 4);
  const { lastmagic, prelastmagic, lastcaster } = battle;
  if (/^Sds[p2]-/.test(text) || spell_timing.at_once.has(code)) return true;
  if (spell_timing.field_damage.has(code)) return hurts_another(text);
  if (spell_timing.raises_rage.has(lastmagic) && code === prelastmagic && code !== 'rgl') return true;
  // So does one that strikes several targets
  if (lastmagic === 'rgl' || text.slice(4, 7) !== lastcaster || code === 'pss' || code === 'paa')
    return false;
  return code === lastmagic || (code.startsWith('ds') && lastmagic.startsWith('ds'));
}
