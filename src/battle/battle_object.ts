// What the combat client knows of one stack, hero, war machine, building or obstacle.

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

/** Effects by their three-character code, in the order in which they came; 0 stands for an ended one. */
export type EffectTable = Record<string, EffectEntry | 0>;

export interface SpellKnowledge {
  cost: number;
  level: number;
  effmain: number;
  effmult: number;
  time: number;
  elem: string;
}

/** What a stack's effects do to it. They are summed up anew whenever one begins or ends. */
export const effect_sums = () => ({
  // Remaining time of what keeps the stack from acting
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

/** What a stack is beside its record: every record begins it anew. */
export const status_values = () => ({
  ...effect_sums(),

  // What the stacks around it do to its initiative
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

/** What the turn playback asks of an object, and what it still has to do: all of it outlives a new record. */
export const action_values = () => ({
  donow: '' as PendingAction, // begins when `doing` has ended
  destx: 0, // cell that the action is aimed at; of a walk its last
  desty: 0,

  // On the way
  destxx: 0 as number | undefined, // where this leg ends
  destyy: 0 as number | undefined,
  prihod: false, // comes from beyond the field
  otbroshen: false, // was moved by force once: since then it slides even if it could teleport
  donow2: 0 as 0 | 1, // is knocked back or pulled
  donow2c: 0, // for how many passes
  change_position: false, // slides to another cell while it shoots
  change_position_wait: false, // as soon as its missile flies
  carryit: 0, // the stack it carries
  sent: undefined as { by: number; to: Cell } | undefined, // a teleport without a picture sends it there

  // Damage that waits for the blow
  damage: 0, // -1: it evades
  damaged: 0, // who deals it: an object, below 0 another source; 0 nobody
  magicdamage: '', // spell as the log names it; '' a blow or a shot
  chainc: 0, // of a caster of chain lightning: entries of `chain` and 1; 0 none
  flamewave_attack: false, // its flame wave has struck: its damage waits no longer
  // The object behind a source of damage that is none
  pmirror: 0,
  pleasure: 0,
  acid: 0,
  scold: 0,

  // Demons
  cansummon: false, // may open its gate
  alreadysummon: false, // has opened its gate
  summoned: 0, // stands at a gate
});

/** Cast, attack or shoot, die, be hit, evade, walk. */
export type PendingAction = '' | 'c' | 'a' | 'd' | 'b' | 'miss' | 'm';

type ActionValues = ReturnType<typeof action_values>;

/** What rises from a stack that was hit: the creatures it lost, the damage it took. */
export interface FloatingNumber {
  layer: DrawNode;
  uron_img: DrawNode; // its sign: the upper half stands for losses, the lower for damage
  line1: DrawNode; // losses, or the damage when there are none
  line2: DrawNode; // damage beside losses
  died: 0 | 1; // it tells losses
}

export interface BattleObject extends CommonFigure, StatusValues, ActionValues {
  magic_spell?: undefined; // spell sprites have it, see `Figure`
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
  rulename?: string; // of a hero whose army somebody else commands: that player's name
  /** Abilities and known spells by name; a name from the server can never reach another field. */
  traits: Record<string, number>;
  own_abilities?: Record<string, number>; // what `traits` held where an effect lends an ability
  spells: Record<string, SpellKnowledge>;

  big: number;
  bigx: number;
  bigy: number;

  number?: CountLabel;
  lastb: number; // facing that its place asks for, before the rules that force one

  filter_id: number; // the tint that is shown, see battle_objects/tints.ts
  filters_checksum: number; // differs whenever the tints do

  boss: number; // level of a boss, 0 for others
  mega: number; // 1: enlarged and tinted
  newsize: number; // changed size in percent, 0 unchanged
  summonedc: number; // 1: a summoned stack, tinted
  summoned2?: boolean; // came into the battle later
  dispel_hy3?: number; // its hypnosis has ended: the clock shall free this hypnotist
  showstorm?: number; // the clouds of its storm are shown
  showsnare?: number; // its trap or mine is shown
  trans_pos?: number; // 1: has taken its second form
  stone_sk?: number; // facing of a landscape stone

  // Before the last record, to see what it changed
  refresh_it: number; // 1 while a record updates the object
  last_dead: number;
  l_nownumber: number;
  l_x: number;
  l_y: number;
  l_filters: number;

  cleared?: number; // 1: a stack of the placement, taken off the field
  z_pushed?: number; // 1: stands in the depth list
  bookpage: number; // page at which its magic book opens
  ldamaged?: number; // who dealt the last damage: an object's number, below 0 another source
  ontop?: number; // 1: drawn above all others
  dead: number;
  die_number?: number; // order of death

  // Previews on the initiative bar
  reset_init?: number; // added to the counter; -1000 none
  plus_init?: number; // length of the acting stack's next turn; 0 as always
  was_atb?: 0 | 1; // of the acting stack: the next hover takes its preview back

  chain?: number[]; // objects that its chain lightning strikes, from entry 1 on

  uron_number?: FloatingNumber; // made with the first hit
  uron_stage?: number; // 0 none; from 1 on it rises, until 40
  uron_urezan?: 0 | 1; // it was cut down to its losses
  was_free2?: 0 | 1; // it has idled since the stacks were last refreshed
}
