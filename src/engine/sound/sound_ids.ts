// Finds the files for the id of a sound effect.

export interface SoundSource {
  key: string; // its name among the loaded sounds
  file: string; // below `snd/`, without its ending
  volumedef: number; // the sound's own volume, percent
}

/** The kind of ground on the terrain, as it sounds under steps and under horses. */
export interface Grounds {
  stepSound: string;
  horseSound: string;
}

const NAMED_FILES: Record<string, string | undefined> = {
  readysound: 'other/readysound',
  udar1: 'udar/sword',
  udar2: 'udar/blunt',
  udar3: 'udar/arrow_hit',
  udar4: 'udar/magic',
  luck: 'other/luck',
  morale: 'other/morale',
  unluck: 'other/unluck',
  badmorale: 'other/unmorale',
  rune: 'other/rune',
  clone: 'magic/clone',
  res: 'magic/res',
  critical: 'other/crit',
  gate: 'other/gate',
  open_gate: 'other/open_gate',
  book_open: 'other/book_open',
  book_list: 'other/book_list',
  book_closed: 'other/book_closed',
  summon: 'magic/summon',
};

/** Returns the ids of the effects that every battle preloads. The cues of its models are added to them. */
export const named_sounds = (): string[] => Object.keys(NAMED_FILES);

/** The kind of foot that each step id stands for. */
const tipsteps: Record<string, string | undefined> = {
  step: 'shoes',
  step0: 'shoes',
  step1: 'bare',
  step2: 'hoof',
  step3: 'beast',
  step4: 'big',
};

const kolstep = 8; // files for each kind of foot

export const is_step = (id: string): boolean => tipsteps[id] !== undefined;

export function step_source(id: string, stepSound: string, number: number): SoundSource {
  const file = `step/${tipsteps[id]}_${stepSound}-0${number}`;
  return { key: file, file, volumedef: 50 };
}

/** Returns all sounds that playing an id may need. */
export function sound_sources(id: string, grounds: Grounds): SoundSource[] {
  if (is_step(id)) {
    return Array.from({ length: kolstep }, (_, index) => step_source(id, grounds.stepSound, index + 1));
  }
  if (id === 'horse') {
    const file = `run/horse_${grounds.horseSound}`;
    return [{ key: file, file, volumedef: 150 }];
  }
  return [{ key: id, file: NAMED_FILES[id] ?? id, volumedef: 100 }];
}
