// Effects that take a stack out of play for a while, or slow it down.
import type { Words } from '../battle/texts/in_language.ts';
import { init_filters } from '../battle_objects/tints.ts';
import { showatb } from '../turn_order/bar/showatb.ts';
import { note, show_lines } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord, type Someone } from './magic_record.ts';
import { aim, cast, cast_at_once, endless, give_effect, lasting, pay, show_spell } from './steps.ts';

interface Disabling {
  line?: (a: string, b: string) => Words;
  /** How many digits of the record hold the effect's time. Without them it lasts two turns of the caster. */
  digits?: number;
  /** Set when the effect doesn't change the order of turns. */
  keeps_order?: true;
  after?: (record: MagicRecord, time: number) => void;
}

const disabling: Record<string, Disabling> = {
  bld: { line: (a, b) => [`${a} ослепляют ${b}.`, `${a} blind ${b}.`], digits: 3, after: blind },
  tor: { line: (a, b) => [`${a} усыпляют ${b}.`, `${a} lethargize ${b}.`], digits: 9 },
  cld: { line: (a, b) => [`${a} замораживает льдом ${b}.`, `${a} freezes ${b} with ice.`], digits: 3 },
  sta: {
    line: (a, b) => [`${a} превращают в камень ${b}.`, `${a} turn ${b} to stone.`],
    digits: 9,
    after: ({ target }) => target && init_filters(target),
  },
  par: { line: (a, b) => [`${a} парализуют ${b}.`, `${a} are paralyzing ${b}.`], digits: 9 },
  net: { line: (a, b) => [`${a} метнул сети в ${b}.`, `${a} throws net at ${b}.`] },
  wnd: { line: (a, b) => [`${a} нанесли калечащее ранение по ${b}.`, `${a} perform mayhem at ${b}.`] },
  bsh: { line: (a, b) => [`${a} сковали ${b}.`, `${a} perform bind at ${b}.`] },
  wss: {
    line: (a, b) => [`${a} сковывают движения у ${b}.`, `${a} immobilize ${b}.`],
    digits: 9,
    keeps_order: true,
  },
  frz: {
    line: (a, b) => [`${b} замерзают от атаки ${a}.`, `${a} freeze ${b} with their attack.`],
    digits: 9,
    keeps_order: true,
    after({ caster, target }, time) {
      if (caster?.traits.frozencaress) give_effect(target, 'frl', time, 10);
    },
  },
};

function disable(record: MagicRecord, { line, digits, keeps_order, after }: Disabling): void {
  const { code, caster, target } = record;
  const time = digits ? field(record, 9, digits) : lasting(2, caster);
  give_effect(target, code, time, 1);
  after?.(record, time);
  if (!keeps_order) showatb();
  if (line) note([caster, target], line);
  show_lines();
}

/** Blinding costs nothing when it comes with a blow, and then there is no cast either. */
function blind(record: MagicRecord): void {
  const { caster, target } = record;
  const cost = field(record, 12, 2);
  show_spell('blind', caster, target);
  if (cost <= 0) {
    cast_at_once(caster);
    return;
  }
  pay(caster, cost);
  aim(caster, target);
  cast(caster);
}

/** The stack is held until a record without a caster frees it. */
function entangle(record: MagicRecord): void {
  const { caster, target } = record;
  const number = field(record, 3, 3);
  give_effect(target, 'ent', number > 0 ? endless : 0, number);
  if (number > 0) note([caster, target], (a, b) => entangling_line(caster, a, b));
}

function entangling_line(caster: Someone, a: string, b: string): Words {
  const { netshooter, netshooterup, spider } = caster!.traits;
  if (netshooter || netshooterup) return [`${a} накидывают сеть на ${b}.`, `${a} caught in the net ${b}.`];
  if (spider) return [`${a} опутывают паутиной ${b}.`, `${a} enmesh ${b} in web.`];
  return [`${a} окутывают корнями ${b}.`, `${a} entangle ${b}.`];
}

export const disabling_handlers: MagicHandlers = {
  ...Object.fromEntries(
    Object.entries(disabling).map(([code, row]) => [code, (record) => disable(record, row)]),
  ),
  ent: entangle,
  ne2({ target }) {
    give_effect(target, 'ne2', 10, 1);
    showatb();
  },
};
