// Finds the rule for the targets of a spell or an ability. Those without a rule can't be aimed.
import { area_rules } from './area_rules.ts';
import { neighbour_rules } from './neighbour_rules.ts';
import { revival_rules } from './revival_rules.ts';
import type { Rule } from './rule.ts';
import { stack_rules } from './stack_rules.ts';

/** Lists spells by the name of another one that is aimed in the same way. */
const aimed_like: Record<string, string[]> = {
  mfast: ['mdispel', 'mstoneskin', 'mbless', 'mrighteous_might', 'mdeflect_missile', 'mskyandearth'],
  mslow: ['mcurse', 'mdray', 'msuffering', 'mconfusion'],
  knightmark: ['necr_soul'],
  fast: ['righteous_might', 'deflect_missile', 'antimagic'],
  stormbolt: ['flamestrike'],
  lighting: ['implosion'],
  angerofhorde: ['divinev'],
  curse: ['suffering'],
};

const rules = new Map<string, Rule>();
for (const group of [stack_rules, area_rules, neighbour_rules, revival_rules]) {
  for (const [key, rule] of Object.entries(group)) rules.set(key, rule);
}
for (const [key, spells] of Object.entries(aimed_like)) {
  for (const spell of spells) rules.set(spell, rules.get(key)!);
}

export const find_rule = (spell: string): Rule | undefined => rules.get(spell);
