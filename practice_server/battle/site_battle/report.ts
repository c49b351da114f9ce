// Writes what the player reads when a battle has ended: stars, experience and the creatures that were killed.
import { addzero } from '../../../src/battle/numbers.ts';
import { battle } from '../../../src/battle/state.ts';
import { escape_html } from '../../pages.ts';
import type { EndReport } from '../result.ts';

const group_of_side: Record<number, number> = { 1: 0, [-1]: 2 };

export function report_end(winner: number): EndReport {
  const armies = battle.obj_array.map((number) => battle.obj[number]);
  const stacks = armies.filter(({ traits }) => !traits.hero);
  const losses = stacks.map(({ id, side, level, maxnumber, nownumber, maxhealth }) => {
    const count = Math.max(0, maxnumber - nownumber);
    return { id, side, level, count, health: count * maxhealth, all: maxnumber * maxhealth };
  });

  const records = losses.map(({ id, side, level }) => {
    const alike = losses.filter((other) => other.id === id && other.side === side); // a stack may have been split
    const killed = alike.reduce((sum, { count }) => sum + count, 0);
    const numbers = `${addzero(id, 4)}${addzero(killed, 6)}${winner === 1 ? 1 : 2}${group_of_side[side]}`;
    return `Smnk${numbers}${Math.min(5, level)}`.padEnd(19, '0');
  });

  const lost = share(losses.filter(({ side }) => side === 1));
  const struck = share(losses.filter(({ side }) => side !== 1));
  const stars = winner === 1 ? `stars=${lost < 0.25 ? 3 : lost < 0.6 ? 2 : 1}000000` : '';
  const experience = Math.round(1000 * struck);
  const beaten = armies.find(({ side, traits }) => side !== winner && traits.hero)?.nametxt ?? '';
  const [russian_name, english_name] = escape_html(beaten).split('#');
  return {
    records: records.join(''),
    russian: `${stars}<br>Опыт: ${experience}<br><b>Проигравшая сторона:</b> ${russian_name}`,
    english: `${stars}<br>Experience: ${experience}<br><b>Defeated:</b> ${english_name}`,
  };
}

/** Returns the share of these stacks' health that is lost, from 0 to 1. */
const share = (losses: { health: number; all: number }[]): number =>
  losses.reduce((sum, { health }) => sum + health, 0) / losses.reduce((sum, { all }) => sum + all, 0);
