// Texts stand in pairs; the battle's language chooses when a text is shown.
import { battle } from '../state.ts';

export type Words = readonly [russian: string, english: string];

export const in_language = (words: Words): string => words[battle.lang];
