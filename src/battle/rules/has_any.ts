import type { BattleObject } from '../battle_object.ts';

/** Returns whether an object has one of the abilities, which are given as one text with spaces between them. */
export const has_any = ({ traits }: BattleObject, abilities: string): boolean =>
  abilities.split(' ').some((ability) => traits[ability]);
