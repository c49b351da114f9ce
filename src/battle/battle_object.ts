// What the combat client knows of one stack, hero, war machine, building or obstacle.
import type { Figure } from '../engine/figures/figure.ts';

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

export interface BattleObject extends Figure {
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

  lname: string; // model
  version: number;
  nametxt: string;
  /** Abilities and known spells by name; a name from the server can never reach another field. */
  traits: Record<string, number>;
  spells: Record<string, SpellKnowledge>;

  ldamaged?: number; // who dealt the last damage: an object's number, below 0 another source
  ontop?: number; // 1: drawn above all others
  dead: number;
  die_number?: number; // order of death
}
