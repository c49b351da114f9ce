// Writes the records that end a battle: the fallen heroes, and the result in both languages.
import { battle } from '../../src/battle/state.ts';
import { record, take } from './turn_records.ts';

const end_mark = '|#';

/** What a battle reports at its end, apart from victory or defeat. */
export interface EndReport {
  /** Records of the creatures that were killed. */
  records: string;
  russian: string;
  english: string;
}

/** Returns the records that end the battle. `winner` is the side that still stands. */
export function result_records(winner: number, { records, russian, english }: EndReport): string {
  const armies = battle.obj_array.map((number) => battle.obj[number]);
  const heroes = armies.filter(({ side, traits, nownumber }) => side !== winner && traits.hero && nownumber);
  const fallen = heroes.map(({ obj_index }) => record.hero_falls(obj_index)).join('');
  const headings = winner === 1 ? ['Победа!', 'Victory!'] : ['Поражение.', 'Defeat.'];
  return [
    take(fallen),
    records,
    `f<font size="18"><b>${headings[0]}</b></font>${russian}${end_mark}`,
    `f_en<font size="18"><b>${headings[1]}</b></font>${english}${end_mark}`,
  ].join('');
}
