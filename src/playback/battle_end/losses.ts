// The creatures that fell in a battle, as a block of portraits for the result window.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { in_language, type Words } from '../../battle/texts/in_language.ts';
import { scene } from '../../field/scene.ts';
import { creature_portrait } from '../creature_portrait.ts';

const title: Words = ['Потери', 'Dead troops'];
const groups = [0, 1, 2, 3];
const first_on_new_line = 2;

/** First reads the records of killed creatures in `commands`. Returns undefined when no creature was killed. */
export function get_mon_killed(commands: string): DocumentFragment | undefined {
  for (const [, record] of commands.matchAll(/S(mnk.{15})/gs)) operations.usemagic?.(record);
  if (!battle.mon_killed.some(Boolean)) return undefined;
  const block = document.createDocumentFragment();
  block.append(`${in_language(title)}:`, line_break());
  for (const group of groups) {
    const killed = battle.mon_killed[group];
    if (!killed) continue;
    if (group >= first_on_new_line) block.append(line_break());
    // Keys that are numbers come in ascending order
    for (const [id, count] of Object.entries(killed))
      if (count > 0) block.append(portrait(Number(id), count));
  }
  block.append(line_break());
  return block;
}

const line_break = () => document.createElement('br');

/** Returns an empty text for a creature type that no object on the field has. */
function portrait(id: number, count: number): HTMLElement | string {
  const index = battle.obj_array.find((number) => battle.obj[number].id === id);
  if (index === undefined) return '';
  const { filename, version } = battle.obj[index];
  const rarity = battle.mon_rarity[id] || 1;
  const cell = creature_portrait(rarity, `${filename}p40.png?v=${version}`);
  cell.style.background = `url("${scene.subpath}army_html/fon_lvl${rarity}.png") no-repeat 0 / cover`;
  const amount = document.createElement('div');
  amount.className = 'amount reserve_amount';
  amount.style.fontSize = '20px';
  amount.textContent = String(count);
  cell.append(amount);
  return cell;
}
