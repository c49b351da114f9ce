// Stances that a stack takes: it defends, charges, lets its rage out or enchants its arrows.
import { spell_name } from '../battle/rules/magic_book.ts';
import { showdefwait } from '../spellbook/visuals/status_badge.ts';
import { bold, note, show_lines, tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { cast, end_effect, endless, give_effect, setmagic } from './steps.ts';

function defend(record: MagicRecord): void {
  const { caster: stack } = record;
  const time = field(record, 6, 6);
  const value = field(record, 12, 6);
  give_effect(stack, 'def', time, value);
  if (!stack || (!time && !value)) return;
  tell([stack], (a) => [`${a} - оборона.`, `${a} defend.`]);
  showdefwait(stack.obj_index, 'defend', -1);
}

const begins_to_charge = 3;

function charge(record: MagicRecord): void {
  const { caster: stack } = record;
  const value = field(record, 8, 5);
  if (value > 0) give_effect(stack, 'dsh', endless, value);
  else end_effect(stack, 'dsh');
  if (value === begins_to_charge) {
    cast(stack);
    note([stack], (a) => [`${a} - натиск.`, `${a} perform onset charge.`]);
  }
  show_lines();
}

function let_rage_out({ caster: stack }: MagicRecord): void {
  if (!stack) return;
  give_effect(stack, 'rof', endless, 1);
  stack.traits.entroots = 0;
  stack.maxinit += 5;
  cast(stack);
  tell([stack], (a) => [`${a} - ярость леса.`, `${a} perform rage of the Forest.`]);
}

/** The spells that an arrow can carry, by their numbers on the server. */
const arrow_spells = [
  ...[
    '',
    'magicfist',
    'lighting',
    'magicarrow',
    'stonespikes',
    'fireball',
    'armageddon',
    'icebolt',
    'poison',
  ],
  ...[
    'meteor',
    'chainlighting',
    'circle_of_winter',
    'swarm',
    'firewall',
    'poison',
    'mpoison',
    'angerofhorde',
  ],
  ...['implosion', 'divinev', 'slow'],
];

function enchant_arrows(record: MagicRecord): void {
  const { caster: archer } = record;
  const number = field(record, 6, 3);
  const spell = bold(spell_name(arrow_spells[number] ?? ''));
  setmagic(archer);
  cast(archer);
  give_effect(archer, 'zak', endless, number);
  give_effect(archer, 'za2', 30, number);
  tell([archer], (a) => [`${a} заколдовывает стрелу магией ${spell}.`, `${a} enchants arrow to ${spell}.`]);
}

export const stance_handlers: MagicHandlers = {
  def: defend,
  dsh: charge,
  rof: let_rage_out,
  zak: enchant_arrows,
};
