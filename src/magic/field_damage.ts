// Traps, mines, burning cells and storms: how they are laid, and what they do to whoever comes by. Who laid them strikes
// nobody, so their damage lands at once, and the log names the source.
import { addzero } from '../battle/numbers.ts';
import { cell_index } from '../battle/rules/cell_maps.ts';
import type { Cell } from '../battle/rules/cells.ts';
import { spell_name } from '../battle/rules/magic_book.ts';
import { battle } from '../battle/state.ts';
import { html } from '../battle/texts/html.ts';
import { in_language, type Words } from '../battle/texts/in_language.ts';
import { calcdamage } from '../playback/damage/calcdamage.ts';
import { damage_source } from '../playback/damage/damage_sources.ts';
import { hurt } from '../playback/damage/leave_damage.ts';
import { barrier, put_first } from '../playback/stream/head.ts';
import { showsnare } from '../spellbook/visuals/markers.ts';
import { end_fire_wall_on } from '../turn_order/fire_walls.ts';
import { calcinitiative } from '../turn_order/turn_opening.ts';
import { bold, note, show_lines, tell } from './lines.ts';
import {
  cell_in,
  field,
  type MagicHandler,
  type MagicHandlers,
  type MagicRecord,
  object_in,
  type Someone,
} from './magic_record.ts';
import { cast, end_effect, face, give_effect, lasting, setmagic, show_spell } from './steps.ts';

type Source = keyof typeof damage_source;

const trap: Words = ['ловушка', 'trap'];
const crippling_trap: Words = ['Капкан', 'trap'];
const mine: Words = ['магическая ловушка', 'magical mine'];

/** The trap or mine of its owner goes off. */
function spring(owner: Someone, picture: 'setsnares' | 'magicmine', { x, y }: Cell): void {
  if (owner && x > 0) showsnare(owner.obj_index, picture, x, y, 'cast');
}

/** Who is killed in its own turn ends it. */
function burn_in_aura(record: MagicRecord): void {
  const { caster: target } = record;
  if (!target) return;
  hurt(target, field(record, 10, 8), damage_source.aura, 'аура огня');
  calcdamage(target.obj_index);
  if (battle.nowturnobj === target.obj_index && target.nownumber <= 0) calcinitiative(-1);
}

/** A new wall on a burning cell takes the place of the old one, whoever raised that. */
function burn_cell(record: MagicRecord): void {
  const { text, caster: owner } = record;
  const cell = cell_in(record, 6);
  const before = battle.firewalls[cell_index(cell.x, cell.y)];
  if (before) {
    end_effect(battle.obj[Math.floor(before / 100)], `F${addzero(before % 100, 2)}`);
    end_fire_wall_on(cell); // its owner may have forgotten it
  }
  if (!owner) return;
  const { liquidflamebreath, burningfootsteps } = owner.traits;
  const time = lasting(liquidflamebreath || burningfootsteps ? 2 : 3, owner);
  give_effect(owner, `F${text.slice(16, 18)}`, time, field(record, 10, 6), cell.y);
}

function lay_trap(record: MagicRecord): void {
  const { caster } = record;
  if (!caster) return;
  const at = cell_in(record, 6);
  const is_mine = Boolean(caster.traits.magicmine);
  battle.lastattacker = caster.obj_index;
  if (at.x > 0) show_spell(is_mine ? 'magicmine' : 'setsnares', caster, at);
  setmagic(caster);
  face(caster, at.x > 0 ? at : { x: battle.defxn / 2, y: 7 }); // nobody shall see where a hidden one lies
  cast(caster);
  tell([caster], (a) =>
    is_mine
      ? [`${a} установили магическую ловушку.`, `${a} set up a magical mine.`]
      : [`${a} установили капкан.`, `${a} set up a trap.`],
  );
}

/** What a trap does to whoever walks into it, by the record's digit. The owner is named where it failed. */
const outcomes: Record<number, (owner: string) => Words> = {
  1: (owner) => [`он не сработал. ${owner} теряют инициативу.`, `but it fails. ${owner} lose initiative.`],
  2: () => [`прошли на ${bold(1)} шаг меньше.`, `and walk ${bold(1)} tile less.`],
  3: () => [`прошли на ${bold(2)} шага меньше.`, `and walk ${bold(2)} tiles less.`],
  4: () => ['остановились.', 'and stop.'],
  5: () => [`прошли на ${bold(3)} шага меньше.`, `and walk ${bold(3)} tiles less.`],
  6: () => [`прошли на ${bold(4)} шага меньше.`, `and walk ${bold(4)} tiles less.`],
};

/** The walk that the trap has shortened comes next; it waits until the field has been quiet. */
function walk_into_trap(record: MagicRecord): void {
  const { caster: stack } = record;
  const owner = object_in(record, 11);
  const outcome = outcomes[field(record, 10, 1)];
  if (owner?.traits.setsnares) spring(owner, 'setsnares', cell_in(record, 6));
  if (outcome) {
    note([stack], (a) => {
      const [russian, english] = outcome(owner ? html('name', owner.obj_index) : '');
      return [`${a} попали в капкан и ${russian}`, `${a} walk into a trap ${english}`];
    });
  }
  if (battle.command.startsWith('m')) put_first(barrier.after_a_move);
  show_lines();
}

/** Damage stands behind the stack that takes it; between them are characters that say nothing. */
const hurt_by =
  (from: Source, name: () => string): MagicHandler =>
  (record) =>
    hurt(record.caster, field(record, 10, 8), damage_source[from], name());

/** Damage of a trap or a mine, which goes off where the record says. */
const hurt_by_trap =
  (from: Source, name: Words, picture?: 'setsnares' | 'magicmine'): MagicHandler =>
  (record) => {
    if (picture) spring(record.caster, picture, cell_in(record, 14));
    hurt(record.target, field(record, 9, 5), damage_source[from], in_language(name));
  };

export const field_damage_handlers: MagicHandlers = {
  fw2: burn_cell,
  fw3: hurt_by('fire_wall', () => spell_name('firewall')),
  st3: hurt_by('storm', () => spell_name('stormcaller')),
  fws: burn_in_aura,
  snr: lay_trap,
  snu: walk_into_trap,
  cpt: hurt_by_trap('crippling_trap', crippling_trap, 'setsnares'),
  csp: hurt_by_trap('trap', trap),
  mmn: hurt_by_trap('mine', mine, 'magicmine'),
};
