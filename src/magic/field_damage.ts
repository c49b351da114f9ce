// Traps, mines, burning cells and storms: how they are laid, and how they hurt the stacks that meet them. Their owner
// strikes no blow, so the damage lands at once, and the log names the source instead.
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

/** Shows how the owner's trap or mine goes off. */
function spring(owner: Someone, picture: 'setsnares' | 'magicmine', { x, y }: Cell): void {
  if (owner && x > 0) showsnare(owner.obj_index, picture, x, y, 'cast');
}

/** If the aura kills a stack in that stack's own turn, the turn ends. */
function burn_in_aura(record: MagicRecord): void {
  const { caster: target } = record;
  if (!target) return;
  hurt(target, field(record, 10, 8), damage_source.aura, 'аура огня');
  calcdamage(target.obj_index);
  if (battle.nowturnobj === target.obj_index && target.nownumber <= 0) calcinitiative(-1);
}

/** A new fire wall on a burning cell replaces the old one, whichever stack raised that. */
function burn_cell(record: MagicRecord): void {
  const { text, caster: owner } = record;
  const cell = cell_in(record, 6);
  const before = battle.firewalls[cell_index(cell.x, cell.y)];
  if (before) {
    end_effect(battle.obj[Math.floor(before / 100)], `F${addzero(before % 100, 2)}`);
    end_fire_wall_on(cell); // its owner may no longer carry the effect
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
  face(caster, at.x > 0 ? at : { x: battle.defxn / 2, y: 7 }); // its facing must not show where a hidden trap lies
  cast(caster);
  tell([caster], (a) =>
    is_mine
      ? [`${a} установили магическую ловушку.`, `${a} set up a magical mine.`]
      : [`${a} установили капкан.`, `${a} set up a trap.`],
  );
}

/** What a trap does to the stack that walks into it, by the record's digit. If it fails, the line names its owner. */
const outcomes: Record<number, (owner: string) => Words> = {
  1: (owner) => [`он не сработал. ${owner} теряют инициативу.`, `but it fails. ${owner} lose initiative.`],
  2: () => [`прошли на ${bold(1)} шаг меньше.`, `and walk ${bold(1)} tile less.`],
  3: () => [`прошли на ${bold(2)} шага меньше.`, `and walk ${bold(2)} tiles less.`],
  4: () => ['остановились.', 'and stop.'],
  5: () => [`прошли на ${bold(3)} шага меньше.`, `and walk ${bold(3)} tiles less.`],
  6: () => [`прошли на ${bold(4)} шага меньше.`, `and walk ${bold(4)} tiles less.`],
};

/** The next record is the walk that the trap has shortened. It waits until nothing moves on the field any more. */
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

/** The record holds the hurt stack, then four characters without meaning, then the damage. */
const hurt_by =
  (from: Source, name: () => string): MagicHandler =>
  (record) =>
    hurt(record.caster, field(record, 10, 8), damage_source[from], name());

/** Damage of a trap or a mine. With `picture` it is seen going off on the cell that the record names. */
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
