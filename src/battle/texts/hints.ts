// Hints for a player's first battles, shown one by one, each when it is needed.
import { battle } from '../state.ts';
import { in_language, type Words } from './in_language.ts';

const hints: Words[] = [
  [
    'Каждый бой начинается с расстановки войск. {split} Перетащите отряд из его ячейки на поле боя. Стрелков ' +
      'лучше всего прикрыть несколькими небольшими отрядами. Когда все займут свои места, нажмите кнопку ' +
      '"Начать сражение".',
    'Every battle begins with placing your troops. {split} Drag each stack from its slot onto the field. ' +
      'Shooters are best screened by several small stacks. When everyone is in place, {click} "Begin combat".',
  ],
  [
    'Отряды обеих сторон ходят по очереди. Чем выше у отряда параметр "Инициатива", тем скорее он получит ' +
      'следующий ход.',
    'The stacks of both sides take turns. The higher the "initiative" of a stack, the sooner it acts again.',
  ],
  [
    'Шкала инициативы внизу экрана показывает порядок ходов. Сейчас действует отряд у её левого края: ему ' +
      'можно приказать обороняться, ждать или атаковать. Кнопка (i) покажет сведения о любом существе или герое.',
    'The initiative bar at the bottom of the screen shows the order of turns. The stack at its left end acts ' +
      'now: order it to defend, wait, move or attack.',
  ],
  [
    'Ходит отряд ближнего боя. Выберите одну из подсвеченных свободных клеток, и он перейдёт на неё. Врага, ' +
      'до которого он может дойти, можно атаковать.',
    'It is the turn of a melee stack. To move it, {click} one of the lit free cells. An enemy within its reach ' +
      'can be attacked.',
  ],
  [
    'Ходит герой. Он может атаковать любое существо врага или сотворить заклинание, если знает его. Для ' +
      'атаки достаточно навести указатель на врага и нажать.',
    "It is the hero's turn. The hero can attack any enemy creature, or cast a spell if the hero knows one.",
  ],
  [
    'Ходят стрелки. Они бьют издалека и должны уничтожить главные силы врага раньше, чем те дойдут до ваших ' +
      'рядов.',
    'It is the turn of your shooters. They attack from a distance and should destroy the main forces of the ' +
      'enemy before these reach your lines.',
  ],
];

/** How to split a stack. With a mouse there is a button on its slot. */
const split_by_mouse: Words = [
  'Отряд можно разделить: для этого служит кнопка со стрелками в левом верхнем углу его ячейки.',
  'A stack can be split with the arrows button at the top left of its slot.',
];

/** On phones the button only appears for a chosen stack, away from its slot. Tablets have both buttons. */
const split_by_touch: Words = [
  'Отряд можно разделить: коснитесь его ячейки, а затем появившейся кнопки со стрелками.',
  'To split a stack, tap its slot and then the arrows button that appears.',
];

/** Replaces hint 2 in a demonstration battle. */
const demonstration: Words = [
  '«Десять знамён» - тактическая стратегия с элементами ролевой и экономической игры, которая регулярно ' +
    'обновляется. Выиграйте этот бой и начинайте играть!',
  'Ten Banners is a tactical strategy game with role-playing and economic elements and regular updates. Win ' +
    'this battle and start playing!',
];

/** Returns one of the hints 1 to 6 as page markup. */
export const hint_text = (number: number): string =>
  in_language(number === 2 && battle.demomode ? demonstration : hints[number - 1])
    .replace('{click}', battle.android ? 'tap' : 'click')
    .replace('{split}', in_language(battle.android ? split_by_touch : split_by_mouse));
