// Texts are stored in two languages. The battle's language decides at the moment when a text is shown.
import { battle } from '../state.ts';

export type Words = readonly [russian: string, english: string];

export const in_language = (words: Words): string => words[battle.lang];
