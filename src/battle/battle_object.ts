// The data of one stack, hero, war machine, building or obstacle.

import type { CountLabel } from '../battle_objects/count_label.ts';
import type { DrawNode } from '../engine/draw/draw_node.ts';
import type { CommonFigure } from '../engine/figures/figure.ts';
import type { Cell } from './rules/cells.ts';

/** One effect on one object: a spell, an ability's mark, a counter. */
export interface EffectEntry {
  nowinit: number; // remaining time on the initiative clock: 100 units a turn
  effect: number;
  caster?: number;
}

/** Effects by their three-character code, in the order in which they came; 0 for an effect that has ended. */
export type EffectTable = Record<string, EffectEntry | 0>;

export interface SpellKnowledge {
  cost: number;
  level: number;
  effmain: number;
  effmult: number;
  time: number;
  elem: string;
}

/** The sums of what a stack's effects do to it. They are computed anew whenever an effect begins or ends. */
export const effect_sums = () => ({
  // Remaining time of effects that keep the stack from acting
  colded: 0,
  blinded: 0,
  torpored: 0,
  paralyzed: 0,
  stoned: 0,
  hypned: 0,

  // Factors
  initmodifier: 1,
  initmodifier2: 1,
  attackmodifier: 1,
  defencemodifier: 1,
  speedmodifier: 1,

  // Additions
  initaddon: 0,
  mindamaddon: 0,
  maxdamaddon: 0,
  defenceaddon: 0,
  attackaddon: 0,
  speedaddon: 0,
  damageaddon: 0,
  moraleaddon: 0,
  luckaddon: 0,
});

/** Values of a stack that its record doesn't contain. Every new record of the stack resets them. */
export const status_values = () => ({
  ...effect_sums(),

  // Changes to its initiative by the stacks around it
  initaddon2: 0,
  initmod2: 1,

  // Additions of rage
  ragehp: 0,
  rageattack: 0,
  ragedefence: 0,
  rageinit: 0,
  ragespeed: 0,
  ragedamage: 0,
});

type StatusValues = ReturnType<typeof status_values>;

/** What the turn playback has given an object to do. A new record of the object leaves these values as they are. */
export const action_values = () => ({
  donow: '' as PendingAction, // the next action; it begins when `doing` has ended
  destx: 0, // target cell of the action; for a walk, its last cell
  desty: 0,

  // Movement
  destxx: 0 as number | undefined, // where the current leg of the walk ends
  destyy: 0 as number | undefined,
  prihod: false, // it is coming from beyond the field
  otbroshen: false, // it was moved by force once: since then it slides even if it could teleport
  donow2: 0 as 0 | 1, // 1: it is being knocked back or pulled
  donow2c: 0, // number of passes that the knock-back or pull has taken so far
  change_position: false, // it slides to another cell while it shoots
  change_position_wait: false, // the slide waits until the missile flies
  carryit: 0, // the stack that it carries
  sent: undefined as { by: number; to: Cell } | undefined, // caster and destination of a teleport that has no picture

  // Damage that waits for the blow to land
  damage: 0, // -1: it evades the blow
  damaged: 0, // the object that deals it; below 0 a source such as poison or a trap; 0 none
  coming_rage: 0, // level of blood rage that the stack reaches once the damage has landed; 0 none
  magicdamage: '', // the spell's name in the log; '' for a blow or a shot
  chainc: 0, // for the caster of chain lightning: number of targets in `chain` plus 1; 0 no lightning
  flamewave_attack: false, // its flame wave has struck, so the wave's damage no longer waits
  // When `damaged` is below 0: the object that caused the damage, in the field that belongs to the source
  pmirror: 0,
  pleasure: 0,
  acid: 0,
  scold: 0,

  // Demons
  cansummon: false, // it can open a gate
  alreadysummon: false, // it has already opened its gate
  summoned: 0, // 1: it has been summoned, but hasn't come through the gate yet
});

/** 'c' cast, 'a' attack or shoot, 'd' die, 'b' be hit, 'miss' evade, 'm' walk; '' nothing. */
export type PendingAction = '' | 'c' | 'a' | 'd' | 'b' | 'miss' | 'm';

type ActionValues = ReturnType<typeof action_values>;

/** The numbers that rise from a stack after a hit: the creatures that it has lost and the damage that it has taken. */
export interface FloatingNumber {
  layer: DrawNode;
  uron_img: DrawNode; // the sign beside them: its upper half stands for losses, its lower half for damage
  line1: DrawNode; // losses, or the damage when there are none
  line2: DrawNode; // the damage when there are losses too
  died: 0 | 1; // 1: `line1` shows creatures, lost or brought back
}

export interface BattleObject extends CommonFigure, StatusValues, ActionValues {
  magic_spell?: undefined; // only spell sprites have it, see `Figure`
  obj_index: number; // its number in the battle
  id: number; // creature type
  owner: number; // army number
  side: number; // 1, -1 or 20 (neutral)

  maxhealth: number;
  nowhealth: number; // health of the top creature
  realhealth: number; // health of one creature
  mindam: number;
  maxdam: number;
  nowmanna: number;
  maxmanna: number;
  speed: number;
  nowinit: number; // initiative counter
  maxinit: number;
  maxnumber: number;
  nownumber: number; // creatures in the stack
  range: number;
  shots: number;
  attack: number;
  defence: number;
  morale: number;
  luck: number;
  ret: number; // retaliations left
  exp: number;
  level: number;
  addpower?: number; // spell power added during the battle

  lname: string; // model
  version: number;
  nametxt: string;
  rulename?: string; // name of the player who commands this hero's army in place of its owner
  /** Abilities and known spells by name, in a table of their own so that names from the server reach no other field. */
  traits: Record<string, number>;
  own_abilities?: Record<string, number>; // the stack's own values of abilities that an effect lends it
  spells: Record<string, SpellKnowledge>;

  big: number;
  bigx: number;
  bigy: number;

  number?: CountLabel;
  lastb: number; // facing that follows from its position, before the rules that force another one

  filter_id: number; // the tint that is shown, see battle_objects/tints.ts
  filters_checksum: number; // changes whenever the tints change

  boss: number; // level of a boss, 0 for others
  mega: number; // 1: enlarged and tinted
  newsize: number; // size in percent; 0 unchanged
  summonedc: number; // 1: a summoned stack, tinted
  summoned2?: boolean; // it was summoned during the battle
  dispel_hy3?: number; // its hypnosis has ended: the initiative clock will free this hypnotist
  showstorm?: number; // the clouds of its storm are shown
  showsnare?: number; // its trap or mine is shown
  trans_pos?: number; // 1: it has taken its second form
  stone_sk?: number; // facing of a landscape stone

  // Values from before the last record, to see what it changed
  refresh_it: number; // 1 while a record updates the object
  last_dead: number;
  l_nownumber: number;
  l_x: number;
  l_y: number;
  l_filters: number;

  cleared?: number; // 1: a stack of the placement that has been taken off the field
  z_pushed?: number; // 1: it is in the depth list
  bookpage: number; // page at which its magic book opens
  ldamaged?: number; // source of the last damage, as in `damaged`
  last_blow?: string; // the sequence with which that source struck or shot it; '' if the damage or its death was no blow
  ontop?: number; // 1: drawn above all others
  dead: number;
  die_number?: number; // order of death

  // Previews on the initiative bar
  reset_init?: number; // change of its initiative counter; -1000 no preview
  plus_init?: number; // time from the acting stack's turn to its next one; 0 the usual time
  was_atb?: 0 | 1; // 1 for the acting stack: the next hover ends its preview

  chain?: number[]; // the objects that its chain lightning strikes, from entry 1 on

  uron_number?: FloatingNumber; // made with the first hit
  uron_stage?: number; // how far the floating number has risen, from 1 to 40; 0 not shown
  uron_urezan?: 0 | 1; // 1: the floating number was cut down to its losses
  was_free2?: 0 | 1; // 1: the stack has played an idle animation since the stacks were last refreshed
}
