// The icons of a hero's perks. The ground shows the perk's group, and the sign is an emblem or that of a related spell.
// The three steps of a skill have one, two and three stars.
import type { Canvas } from '@napi-rs/canvas';
import { perk_groups, perk_table } from '../../src/battle/rules/perks.ts';
import type { ArtTask } from '../tools/art_task.ts';
import { merge_layers, new_painting, paint_layer } from '../tools/painting.ts';
import { picture_file } from '../tools/picture_file.ts';
import { reduce } from '../tools/reduce.ts';
import { paint_clover, paint_horseshoe, paint_hourglass } from './painting/emblems_of_luck.ts';
import {
  paint_drop,
  paint_flame,
  paint_heart,
  paint_skull,
  paint_star,
} from './painting/emblems_of_state.ts';
import {
  paint_arrow,
  paint_boot,
  paint_bow,
  paint_burst,
  paint_pennant,
  paint_shield,
  paint_sword,
} from './painting/emblems_of_war.ts';
import { blessings } from './painting/spells/blessings.ts';
import { curses } from './painting/spells/curses.ts';
import * as grounds from './painting/spells/grounds.ts';
import { harm } from './painting/spells/harm.ts';
import { eye, foot_stars, type Motif, within } from './painting/spells/parts.ts';
import { summons } from './painting/spells/summons.ts';

const SIZE = 96; // shown at 44 CSS px

/**
 * Every group in perk_groups needs a ground here, because paint looks it up without a fallback and
 * the string keys give no warning at compile time. The inner spreads only pack several entries on
 * a line.
 */
const GROUNDS: Record<string, grounds.Ground> = {
  ...{ main: grounds.RUNE, attack: grounds.BLOOD, defense: grounds.STONE, luck: grounds.LIFE },
  ...{ leadership: grounds.LIGHT, logistics: grounds.EARTH, enlightenment: grounds.AIR, dark: grounds.DARK },
  ...{ light: grounds.LIGHT, summon: grounds.LIFE, destructive: grounds.FIRE, sorcery: grounds.FORCE },
  shout: grounds.EARTH,
};

/**
 * If two sheets use the same key, the later spread wins, so summons comes before blessings, curses
 * and harm.
 */
const spells = { ...harm, ...curses, ...blessings, ...summons };

/**
 * These wrappers fix the size, place and colour of each emblem, so that painters with different
 * arguments can all be called with a layer alone. A name here hides a spell of the same name.
 */
const EMBLEMS: Record<string, Motif> = {
  // The turn of 2.356 is three quarters of π, or 135 degrees, which lays the sword along the
  // diagonal from the upper right.
  sword: (layer) => within(layer, 21, -23, 2.356, 1, () => paint_sword(layer, 64, 12)),
  shield: (layer) => paint_shield(layer, 56),
  bow: (layer) => paint_bow(layer, 56),
  arrow: (layer) => within(layer, 22, -22, 2.356, 1, () => paint_arrow(layer, 60)),
  clover: (layer) => paint_clover(layer, 27),
  horseshoe: (layer) => paint_horseshoe(layer, 26),
  hourglass: (layer) => paint_hourglass(layer, 54),
  pennant: (layer) => paint_pennant(layer, 56, '#c8323a'),
  // The boot and the skull are painted at size 1 and enlarged from outside, here by 1.2 and there
  // by 1.5.
  boot: (layer) => within(layer, 0, 0, 0, 1.2, () => paint_boot(layer, 1)),
  skull: (layer) => within(layer, 0, 0, 0, 1.5, () => paint_skull(layer, 1)),
  heart: (layer) => paint_heart(layer, 54),
  drop: (layer) => paint_drop(layer, 56, '#3a9af0'),
  flame: (layer) => paint_flame(layer, 62, 6),
  burst: (layer) => paint_burst(layer, 29),
  star: (layer) => paint_star(layer, 28),
  eye: (layer) => eye(layer, 0, 0, 24, '#4a9ae0'),
};

/** Perks and their signs. A perk that is missing here has the sign of the spell with the same name. */
const SIGNS: Record<string, string> = Object.fromEntries(
  `knight_mark:knightmark magic_mirror:antimagic elf_shot:elfshot barb_skill:angerofhorde dark_power:summonel
  hellfire:flamestrike runeadv:star memoryblood:callofblood earthandsky:skyandearth fervor:flame
  calm_before_storm:stormcaller inner_eye:eye hellfire_aura:firewall chaos_magic:explosion powerraise:raisedead
  dark_blood:vampirizm save_rage:heart nomagicdamage:antimagic faceofdeath:skull energyofdeath:curse
  cre_master:summoncreature5 firelord:summonel_f dayandnight:bless isummon:gating absoluterage:frenzy
  attack:sword archery:bow tactics:pennant battle_frenzy:frenzy cold_steel:icebolt power_of_speed:fast
  retribution:righteous_might nature_wrath:swarm excruciating_strike:suffering
  defense:shield evasion:deflect_missile protection:knightmark vitality:heart power_of_endurance:stoneskin
  stand_your_ground:boot preparation:hourglass last_stand:pennant resistance:arcanearmor
  luck:clover soldier_luck:horseshoe magic_resistance:antimagic elven_luck:elfshot warlock_luck:djinluck
  swarming_gate:gating piercing_luck:arrow
  leadership:pennant recruitment:battlecry empathy:spiritlink aura_of_swiftness:fast battle_commander:wordofchief
  logistics:boot scouting:eye pathfinding:leap
  enlightenment:star intelligence:drop arcane_exaltation:channeling dark_revelation:curse graduate:divine_guidance
  lord_of_the_undead:skull wizard_reward:star know_your_enemy:eye
  dark:curse master_of_curses:suffering master_of_mind:hypnos master_of_pain:poison fallen_knight:sword
  weakening_strike:suffering
  light:bless master_of_abjuration:deflect_missile master_of_blessings:benediction master_of_wrath:divinevengeance
  refined_mana:drop fire_resistance:flame twilight:star
  summon:gating master_of_life:resurrection master_of_conjuration:summonphoenix master_of_obstacles:setsnares
  destructive:explosion master_of_fire:fireball master_of_ice:circle_of_winter master_of_storms:lighting
  fiery_wrath:flame sap_magic:siphonmana secrets_of_destruction:meteor searing_fires:firewall
  sorcery:hourglass mana_regeneration:drop magic_insight:eye arcane_training:magicfist erratic_mana:manafeed
  arcane_brillance:star arcane_excellence:channeling boneward:consumecorpse
  shout:battlecry shoutofrage:fearmyroar shouttraining:rallingcry mightyshout:wordofchief`
    .split(/\s+/)
    .map((pair) => pair.split(':')),
);

/**
 * The key becomes a sign's name, the name a motif, and the motif is painted between the group's
 * ground and the stars.
 */
function paint(key: string, group: string): Canvas {
  // The lazy first part leaves a single closing digit to the second: attack3 gives attack and 3,
  // while luck gives luck and an empty step. Only one digit is split off, so a key ending in 12
  // would keep the 1 in its name.
  const [, name, step] = /^(.*?)(\d?)$/.exec(key)!;
  const sign = SIGNS[name] ?? name;
  // Emblems are tried first, then the second place of a spell's pair, its motif. For example,
  // dark_power leads to summonel, which is no emblem, so the spell's motif is used. A digit in the
  // sign itself, as in summoncreature5, is kept, since only the perk's key was split.
  const motif = EMBLEMS[sign] ?? spells[sign]?.[1];
  // A perk without a sign stops the work here instead of getting an icon with an empty ground.
  if (!motif) throw new Error(`no sign for the perk ${key}`);
  // The field from -32 to 32 is the one the motifs are drawn for; other bounds would cut or shift
  // them.
  const painting = new_painting(-32, -32, 32, 32, 5);
  paint_layer(painting, 'ground', { shadow: 0 }, (layer) => grounds.paint_ground(layer, GROUNDS[group], 7));
  paint_layer(painting, 'sign', { shadow: 0.6, shadow_blur: 2.4 }, motif);
  // An empty step is falsy, so a perk without a digit gets no stars. The test is on a string, so a
  // step of 0 would still pass.
  if (step) paint_layer(painting, 'stars', { shadow: 0.6, shadow_blur: 2.4 }, foot_stars(Number(step)));
  return reduce(merge_layers(painting), SIZE, SIZE);
}

export const tasks: ArtTask[] = perk_groups.map((group) => {
  // The optional chaining skips empty places in the table, and flatMap drops these and the perks
  // of other groups in one pass.
  const keys = perk_table.flatMap((perk) => (perk?.group === group ? [perk.key] : []));
  // Both outputs and make use this function, so the files a task announces and those it returns
  // have the same names.
  const path_of = (key: string) => `i/perks/2x${key}.png`;
  return {
    name: `perks_${group}`,
    outputs: keys.map(path_of),
    stage: 'later',
    // Painting waits until make is called. One failing perk rejects the whole group's result, as
    // its icons are gathered into a single object.
    make: async () => Object.fromEntries(keys.map((key) => [path_of(key), picture_file(paint(key, group))])),
  };
});
