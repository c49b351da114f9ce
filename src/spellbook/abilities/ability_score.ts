// Scores what the acting stack can use besides blows and shots: 0 for nothing, 1 for one ability, and more when there
// is enough for the magic book.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { magic_book } from '../../battle/rules/magic_book.ts';
import { is_wounded } from '../../battle/rules/revival.ts';
import { battle } from '../../battle/state.ts';
import { showburst } from '../aiming/showburst.ts';

type Test = (stack: BattleObject) => boolean;

/** The score after a step; every step may overrule those before it. */
type Step = (score: number, stack: BattleObject) => number;

const without =
  (...codes: string[]): Test =>
  (stack) =>
    !codes.some((code) => has_effect(stack, code));

/** True for a stack that has used its ability at most `most` times. The effect `code` counts the uses. */
const used_at_most =
  (code: string, most: number): Test =>
  (stack) =>
    (effect_value(stack, code) ?? 0) <= most;

const value_is_not =
  (code: string, value: number): Test =>
  (stack) =>
    effect_value(stack, code) !== value;

const one =
  (abilities: string, is_ready: Test = () => true): Step =>
  (score, stack) =>
    has_any(stack, abilities) && is_ready(stack) ? 1 : score;

const others = (): BattleObject[] => battle.obj_array.map((number) => battle.obj[number]);

/** A stack of more than three creatures can drain mana from a hero of another side. */
export const can_siphon: Test = ({ side, nownumber }) =>
  nownumber > 3 && others().some((hero) => hero.traits.hero && hero.side !== side && hero.nowmanna > 0);

const can_repair: Test = (stack) =>
  stack.nowmanna > 0 &&
  others().some(
    (machine) =>
      machine.traits.mechanical &&
      !machine.traits.hero &&
      getside(machine) === getside(stack) &&
      is_wounded(machine),
  );

const is_held_by_enemy: Test = ({ x, y, side }) =>
  others().some(
    (other) =>
      other.nownumber > 0 &&
      !other.traits.hero &&
      other.side !== side &&
      Math.abs(other.x - x) <= 1 &&
      Math.abs(other.y - y) <= 1,
  );

const can_dive: Test = (stack) =>
  Boolean(stack.traits.battledive) ||
  (Boolean(stack.traits.divingassault || !has_effect(stack, 'usd')) && !has_effect(stack, 'bdu'));

const scatter: Step = (score, stack) => {
  if (!stack.traits.scattershot) return score;
  return stack.shots > 0 && !is_held_by_enemy(stack) ? 1 : 0;
};

/** A stack with one of these abilities has no book, whatever spells it knows. */
const no_book = 'setsnares cripplingtraps magicmine wavesofrenewal stormcaller invisibility';

const count_spells: Step = (score, stack) => {
  const { traits } = stack;
  if ((traits.teleport && !traits.hero) || has_any(stack, no_book)) return score;
  return score + magic_book.filter(({ spell }) => spell !== 'firstblood' && traits[spell] === 1).length;
};

/** Demons can open a gate once, and may have other abilities. */
const count_demonic: Step = (score, stack) => {
  const { traits, nowmanna } = stack;
  if (!traits.demonic) return score;
  if (!has_effect(stack, 'dem')) stack.alreadysummon = true;
  const gates = stack.cansummon && !stack.alreadysummon;
  const knows_more =
    (traits.explosion && (gates || nowmanna > 0)) ||
    traits.leap ||
    (traits.siphonmana && can_siphon(stack)) ||
    (traits.summonpitlords && (gates || !has_effect(stack, 'pit'))) ||
    (traits.seduction && (gates || !has_effect(stack, 'usd'))) ||
    traits.teleportother;
  return knows_more ? 2 : Number(gates);
};

const casts_at_random: Step = (score, { traits, nowmanna }) => {
  if (traits.randomcasterd) return nowmanna ? 1 : 0;
  return traits.caster ? 2 : score;
};

const sky_and_earth: Step = (score, stack) => {
  if (!has_any(stack, 'skyandearth mskyandearth')) return score;
  const cooldown = battle.magic[stack.obj_index]?.cdn;
  return cooldown && cooldown.nowinit > 0 ? 0 : 1;
};

const steps: Step[] = [
  one('repair', can_repair),
  one('battledive divingassault rushdave', (stack) => can_dive(stack) && !has_effect(stack, 'ent')),
  one('mightyslam slam feralcharge allaroundslash unstoppablecharge', without('cdn')),
  one('berserkerrage swallowgoblin dash layhands orderofchief'),
  one('burstofenergy', ({ obj_index }) => showburst(obj_index) === 1),
  one('wheeloffortune lucker moraler', used_at_most('usd', 2)),
  one('stormcaller', without('usd')),
  one('harmtouch incinerate'),
  one('hailstormaura', without('cdn')),
  one('harpoonstrike', ({ shots }) => shots > 0),
  one('resurrection', value_is_not('rsr', 1)),
  one('symbiosis', without('smb')),
  one('dualforms setsnares cripplingtraps magicmine'),
  one('rageoftheforest', without('rof')),
  one('wavesofrenewal', used_at_most('use', 1)),
  one('bladeofmercy', without('rsr')),
  one('bladeofepiphany', value_is_not('rsr', 2)),
  one('heal', used_at_most('hls', 1)),
  one('wailofthenetherworld', used_at_most('usd', 1)),
  one('sunsteed', without('sns')),
  one('calllightning corpseeater'),
  one('leap6 crashingleap retractablespikes explodingspikes boundlesshate', without('cdn')),
  scatter,
  one('carrier'),
  count_spells,
  count_demonic,
  one('deathwail'),
  one('madshot', without('usd')),
  one('stealammunition', (stack) => !has_effect(stack, 'usd') && stack.nownumber >= 10),
  (score, { traits }) => (score === 1 && traits.hero ? 2 : score),
  one('stormbolt', without('stb')),
  one('flamestrike', without('usd')),
  one('invisibility', without('2in')),
  casts_at_random,
  sky_and_earth,
  one('spiritlink spiritbond'),
];

export const ability_score = (stack: BattleObject): number =>
  steps.reduce((score, step) => step(score, stack), 0);
