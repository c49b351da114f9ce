// The end of a battle: the fallen heroes, and the result in both languages.
import { battle } from '../../src/battle/state.ts';
import { record, take } from './turn_records.ts';

const end_mark = '|#';

/** `winner` is the side that still stands. */
export function result_records(winner: number): string {
  const armies = battle.obj_array.map((number) => battle.obj[number]);
  const heroes = armies.filter(({ side, traits, nownumber }) => side !== winner && traits.hero && nownumber);
  const fallen = heroes.map(({ obj_index }) => record.hero_falls(obj_index)).join('');
  const [russian, english] = winner === 1 ? ['Победа!', 'Victory!'] : ['Поражение.', 'Defeat.'];
  return [
    take(fallen),
    `f<font size="18"><b>${russian}</b></font>${end_mark}`,
    `f_en<font size="18"><b>${english}</b></font>${end_mark}`,
  ].join('');
}
