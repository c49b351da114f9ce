// The texts of the help over the field.
import { _REGWAR2 } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { in_language, type Words } from '../../battle/texts/in_language.ts';

export const own_hero: Words = ['Вы', 'You'];
export const own_stack: Words = ['Ваш отряд', 'Your troops'];
export const allied_hero: Words = ['Союзный Герой', 'Ally'];
export const allied_stack: Words = ['Союзник', 'Ally troops'];
export const enemy_hero: Words = ['Вражеский Герой', 'Enemy hero'];
export const enemy_stack: Words = ['Враг', 'Enemy troops'];
export const turns_bar: Words = ['Очередность ходов', 'Turns bar'];

const how_to_play: Words = [
  'Слева расположены союзные отряды, справа отряды врага.\n' +
    'Это пошаговый бой и все отряды ходят по очереди.\n' +
    'Нажмите на доступную область для хода или на одного из врагов для его атаки.',
  'There are allied troops on the left side and enemies on right side.\n' +
    'It is a turn based battle and all troops walk in turns.\n' +
    'To attack an enemy, click on an enemy unit.',
];
const how_to_play_second: Words = [
  'Теперь в вашем распоряжении несколько отрядов и Герой.\nУничтожьте армию противника!',
  'You start with several troops and your hero. Destroy the opposing army!',
];

export const how_to = (): string => in_language(battle.btype === _REGWAR2 ? how_to_play_second : how_to_play);
