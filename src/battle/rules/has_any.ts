import type { BattleObject } from '../battle_object.ts';

/** Whether an object has one of these abilities, a text with blanks between them. */
export const has_any = ({ traits }: BattleObject, abilities: string): boolean =>
  abilities.split(' ').some((ability) => traits[ability]);
