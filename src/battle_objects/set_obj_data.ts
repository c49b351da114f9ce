// Applies one object record: makes the object that it describes, or brings it up to date.
import { action_values, type BattleObject, status_values } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { type ObjectRecord, type RecordHead, read_object_record } from '../battle/records/object_record.ts';
import { _CAMPAIGN_WAR } from '../battle/rules/battle_type_names.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { effect_value, has_effect } from '../battle/rules/effect_value.ts';
import { return_abilities } from '../battle/rules/lent_abilities.ts';
import { battle } from '../battle/state.ts';
import { in_language } from '../battle/texts/in_language.ts';
import { set_Alpha } from '../engine/draw/node_place.ts';
import { back_to_rest } from '../engine/figures/back_to_rest.ts';
import { def_pos } from '../engine/figures/def_pos.ts';
import { complete_figure } from '../engine/figures/new_figure.ts';
import { show_obj } from '../engine/figures/show_obj.ts';
import { wall_kind } from '../field/ground/wall_shapes.ts';
import { field } from '../field/state.ts';
import { count_armies_beside, side_of } from './army_sides.ts';
import { set_number } from './count_label.ts';
import { apply_effects } from './effect_status.ts';
import { make_figure } from './make_figure.ts';
import { apply_past_events } from './past_events.ts';
import { remove_figure } from './remove_figure.ts';
import { stand_again } from './return_to_life.ts';
import { set_pole_pos } from './set_pole_pos.ts';
import { init_filters } from './tints.ts';

/**
 * Applies the record `text`, which comes without its leading "M". With `my_i` it makes a new object of that number from
 * the record, `plus` rows further down.
 */
export function set_obj_data(text: string, my_i = 0, plus = 0): void {
  const record = read_object_record(text);
  const number = my_i || record.head.obj_index;
  if (!battle.inserted && !my_i) keep_slot(number, record.head, text);
  if (!record.head.id) return;

  const known = my_i ? undefined : battle.obj[number];
  const object = known && !known.cleared ? begin_update(known, record) : new_object(number, text);
  const was_visible = object.mvisible;
  Object.assign(object, status_values(), record.head, {
    obj_index: number,
    ontop: 0,
    mvisible: true,
    scaling: field.scaling2,
  });
  // Before the battle the stack of a slot may have been split
  if (!battle.inserted) object.nownumber = battle.steknumber[number] ?? object.nownumber;
  count_armies_beside(object);
  object.y += plus;
  object.side = side_of(object);
  take_tail(object, record);
  apply_effects(object, record.effects);
  apply_past_events(object);
  if (object.dead && object.last_dead) object.mvisible = was_visible; // some bodies have vanished
  if (object.refresh_it) show_changes(object);
  else {
    // Until it has had a target it aims at its own cell, so that a cast without one doesn't turn it round
    Object.assign(object, { destx: object.x, desty: object.y });
    make_figure(object);
    if (object.lname === 'wall1ani' && object.y === battle.defyn + 3) lengthen_wall(text, number);
  }
  count_campaign_slot(object);
}

/** Continues the wall below the field by four more rows, each an object of its own. */
function lengthen_wall(text: string, number: number): void {
  for (let row = 1; row <= 4; row++) set_obj_data(text, number + 300 + row, row);
}

/**
 * Fills a placement slot. Before the battle every stack is the content of such a slot, and slots with the same creature
 * share one record.
 */
function keep_slot(slot: number, { id, nownumber, x, y }: RecordHead, text: string): void {
  if (id > 0) battle.stekdata[id] ??= text;
  battle.stekid[slot] = id;
  battle.steknumber[slot] = nownumber;
  battle.stekx[slot] = x;
  battle.steky[slot] = y;
}

/** Ends what the object is doing, and remembers its old values. */
function begin_update(object: BattleObject, record: ObjectRecord): BattleObject {
  if (object.inited_image) def_pos(object);
  end_field_effects(object, record);
  end_second_form(object, record);
  object.refresh_it = 1;
  object.last_dead = object.dead;
  object.l_nownumber = object.nownumber;
  object.l_x = object.x;
  object.l_y = object.y;
  object.l_filters = object.filters_checksum;
  return object;
}

/** Takes the fire walls and the storm off the field that the new record no longer contains. */
function end_field_effects(object: BattleObject, { effects }: ObjectRecord): void {
  const { obj_index } = object;
  for (const code in battle.magic[obj_index]) {
    const is_on_field = /^(F\d\d|stm)$/.test(code) && has_effect(object, code);
    if (is_on_field && !effects[code]) operations.dispelmagic?.(obj_index, code, 0);
  }
}

/** Takes back the abilities and the pose of the second form if the stack is in its first form by the new record. */
function end_second_form(object: BattleObject, { effects }: ObjectRecord): void {
  if (!has_effect(object, 'dua') || effects.dua) return;
  operations.dispelmagic?.(object.obj_index, 'dua', 0);
  if (object.inited_show && !object.dead) back_to_rest(object);
}

function new_object(number: number, text: string): BattleObject {
  const before = battle.obj[number];
  if (before && !before.cleared) remove_figure(before);
  operations.loadmagic?.(text);
  const object = {
    obj_index: number,
    container: battle.war_scr,
    refresh_it: 0,
    dead: 0,
    last_dead: 0,
    traits: Object.create(null),
    spells: Object.create(null),
    boss: 0,
    mega: 0,
    newsize: 0,
    filter_id: 0,
    filters_checksum: 0,
    lastb: 0,
    summonedc: 0,
    bookpage: 0,
    ...action_values(),
  } as BattleObject;
  complete_figure(object);
  battle.obj[number] = object;
  return object;
}

/** Takes names, abilities and spells from a record. Abilities stay until a record takes them away. */
function take_tail(object: BattleObject, record: ObjectRecord): void {
  const { lname, version, names, perks, traits, spells } = record;
  if (perks) battle.perks[object.owner] = perks;
  Object.assign(object, { lname, version, nametxt: in_language(names) });
  return_abilities(object);
  Object.assign(object.traits, traits);
  Object.assign(object.spells, spells);
  const { statix, magicwall, big = 0, bigx = 0, bigy = 0 } = object.traits;
  if ((statix || magicwall) && object.owner === 0) object.side = 20;
  Object.assign(object, { big, bigx, bigy });
  if (bigx > 1 || bigy > 1) block_cells(object);
}

/** Blocks the cells of an object that covers more than two columns or rows, so that no stack walks over them. */
function block_cells(object: BattleObject): void {
  battle.iswalls = true;
  for (const { x, y } of covered_cells(object)) {
    if (battle.walls[x]?.[y] !== undefined) battle.walls[x][y] = wall_kind.obstacle;
  }
}

function show_changes(object: BattleObject): void {
  if (!object.inited_show) return; // it is shown in its new state once it has loaded
  const { x, y, l_x, l_y, nownumber, l_nownumber, l_filters } = object;
  const lay_down = object.last_dead || !l_nownumber;
  if (lay_down && !object.dead && nownumber) stand_again(object); // an open gate counts 0, and stays down
  set_pole_pos(object, x, y);
  init_filters(object);
  if (!object.setInvis && !object.dead) set_Alpha(object.under_layer, 1); // it may have faded while it was invisible
  if (x !== l_x || y !== l_y || nownumber !== l_nownumber || object.filters_checksum !== l_filters) {
    object.need_cache = 1;
    set_number(object);
  }
  operations.checkdemonic?.(object.obj_index);
  show_obj(object);
}

/** Counts the placement slots of a campaign: every stack of the viewer that can be placed has one. */
function count_campaign_slot(object: BattleObject): void {
  const { obj_index, owner, traits } = object;
  if (battle.inserted || battle.btypeold !== _CAMPAIGN_WAR || owner !== battle.playero) return;
  const stays = traits.hero || traits.statix || traits.warmachine;
  const is_placed = ['nnm', 'aut', 'aly'].some((code) => effect_value(object, code) !== undefined);
  if (!stays && !is_placed) battle.stackcount = Math.max(obj_index, battle.stackcount);
}
