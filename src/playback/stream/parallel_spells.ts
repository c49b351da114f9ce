// The magic records that play at once, while others still move, each in an animation slot of its own.
import { battle } from '../../battle/state.ts';

const parallel_codes = new Set(
  `abs aci aim ard blb blt brf bsh btr cha chm dat def dtd enc enr ent eod eye fbd
  flw fo2 fod frz hfr hsa inv irr mfc mga mlg mnl mof mrb msl mvd net nmc prp prt
  ra2 raa rag ral rg2 rn4 rn9 rnm scd sld slm spc spi tob wfr wnd wss zat`.split(/\s+/),
);

const rage_codes = ['rag', 'ral', 'raa', 'ra2'];

export const is_rage = (code: string): boolean => rage_codes.includes(code);

/** `stream` begins with a magic record. */
export function is_parallel_spell(stream: string): boolean {
  const code = stream.slice(1, 4);
  const { lastmagic, prelastmagic, lastcaster } = battle;
  if (/^Sds[p2]-/.test(stream) || parallel_codes.has(code)) return true;
  // A spell that raised rage on its way goes on
  if (is_rage(lastmagic) && code === prelastmagic && code !== 'rgl') return true;
  // So does one that strikes several targets
  if (lastmagic === 'rgl' || stream.slice(4, 7) !== lastcaster || code === 'pss' || code === 'paa')
    return false;
  return code === lastmagic || (code.startsWith('ds') && lastmagic.startsWith('ds'));
}
