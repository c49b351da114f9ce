// Finds the name that the log uses for the spell behind an effect.
import { spell_name } from '../battle/rules/magic_book.ts';
import { in_language, type Words } from '../battle/texts/in_language.ts';

/** Rows of the magic book by the code of their effect. */
const in_book: Record<string, string | undefined> = {
  ...{ slw: 'slow', fst: 'fast', crs: 'curse', bls: 'bless', stn: 'stoneskin', pss: 'poison' },
  ...{ rgm: 'righteous_might', dfm: 'deflect_missile', sff: 'suffering', cnf: 'confusion', bld: 'blind' },
  ...{ brk: 'frenzy', hyp: 'hypnos', seg: 'skyandearth', fbd: 'firstblood', wor: 'waves', sor: 'sorrow' },
};

const gaze: Words = ['Взгляд медузы', 'Viscid secretion'];

/** Returns "" for an effect that doesn't come from a spell. */
export function getmagicname(code: string): string {
  if (code === 'eom') return in_language(gaze);
  return Object.hasOwn(in_book, code) ? spell_name(in_book[code]!) : '';
}
