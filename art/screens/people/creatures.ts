// Portraits of the creatures that registration shows and that have no figure yet, by model name.
import type { ArmsName } from '../painting/charges.ts';
import { smaller } from './beasts/beast.ts';
import { bird } from './beasts/bird.ts';
import { bull } from './beasts/bull.ts';
import { camel, elephant, scorpion, tiger } from './beasts/desert_beasts.ts';
import { dragon, hydra } from './beasts/dragon.ts';
import { horse } from './beasts/horse.ts';
import { gold_collar, hound } from './beasts/hound.ts';
import { tree_face } from './beasts/tree_face.ts';
import { beast, brute, goblin, horns, type Paint, someone, undead } from './creature_busts.ts';
import { circlet, crown, fur_hat, helmet, hood, hood_behind, nemes, pointed_hat } from './headgear.ts';
import * as parts from './monster_parts.ts';
import { fur_mantle } from './wardrobe/finery.ts';
import { cloak } from './wardrobe/trunk.ts';

/**
 * Maps each people and model name to a function that paints the portrait of that creature.
 * Creatures shaped like people go through `someone`, which starts from a hero and replaces single
 * fields; the others go through `beast`, which gets a painter for the whole animal or tree.
 * Building the table paints nothing, as each entry makes its canvas only when it is called. The
 * three tones here are the plumage of `griffonani`, kept apart from the table because they
 * describe a lion's coat on a painter made for birds.
 */
const LION = { middle: '#a8763e', tips: '#f4ead0', roots: '#5c3a24' };

/**
 * A field left out of the person keeps the hero's value, so `beard: undefined` must be written out
 * to remove a beard. Hats and face paint are never inherited: `angelani` names no hat and is
 * bareheaded. Later spreads win: `impani` takes both horns from `horns`, then replaces `hat` with
 * the front horn joined to ears, while `hat_behind` stays. Likewise `stature: undefined` must
 * follow `brute` to undo its size. The first argument of `someone` may differ from the outer key,
 * as `djinnani` starts from the pharaoh's hero. The compiler demands every people, but doesn't
 * check model names, which are plain strings.
 */
export const PORTRAITS: Record<ArmsName, Record<string, Paint>> = {
  knight: {
    griffonani: beast(bird({ feathers: LION, beak: '#e8a838', eye: '#ffb02a', crest: true })),
    priestani: someone('wizard', 'man', {
      hair: '#c8c4c0',
      hat: hood('#f0e8d8', '#dda94a'),
      hat_behind: hood_behind('#d8ccb4'),
      hair_style: 'none',
    }),
    knightani: someone('knight', 'man', { hair: '#c8883c', hat: helmet('#b8c4d6', '#dda94a', '#b02730') }),
    angelani: someone(
      'knight',
      'woman',
      { hair: '#f0cf78', hair_style: 'waves', hat_behind: parts.halo('#ffe9a6') },
      { behind: parts.feathered_wings('#e4ebf5', '#ffffff') },
    ),
  },
  necromancer: {
    vampireani: someone(
      'necromancer',
      'man',
      { hair: '#1c1620', hair_style: 'cropped', beard: undefined, glowing_eyes: '#ff3a3a', hat: parts.fangs },
      { behind: cloak('#8a1424') },
    ),
    lichani: someone('necromancer', 'man', {
      ...undead('#6dffb0'),
      hat: crown('#dda94a', '#2f9d72'),
    }),
    wightani: someone('necromancer', 'man', {
      ...undead('#7fd0ff', '#b8b4a4'),
      hat: helmet('#5a6070', '#7d5a48'),
    }),
    bonedragonani: beast(
      dragon({
        scales: '#e0d2ac',
        belly: '#b8a070',
        horns: '#cfc09a',
        eye: '#6dffb0',
        material: 'bone',
      }),
    ),
  },
  wizard: {
    gremlinani: someone(
      'wizard',
      'man',
      { ...goblin('#5fa0a8'), hat: parts.large_ear('#5fa0a8') },
      { collar: undefined },
    ),
    mageani: someone('wizard', 'man', {
      hair: '#5a3a24',
      hair_style: 'mane',
      beard: 'trimmed',
      hat: pointed_hat('#6a3cb4', '#e9b84a'),
    }),
    djinnani: someone(
      'pharaoh',
      'man',
      {
        skin: '#4a8ad0',
        hair: '#1c1c34',
        hair_style: 'crest',
        beard: 'goatee',
        hat: circlet('#e9b84a', '#a8e8ff'),
        red: '#3a4ab0',
        stubble: '#3a70b0',
      },
      { ...brute('#4a8ad0'), stature: undefined },
    ),
    rakshasani: beast(tiger('#e8913a', '#2a1a1c', () => {})),
    colossusani: someone('pharaoh', 'man', {
      skin: '#d8a850',
      hair_style: 'none',
      glowing_eyes: '#a8e8ff',
      hat: helmet('#e9b84a', '#6a3cb4', '#6a3cb4'),
      red_strength: 0.1,
      stubble: '#a87830',
    }),
  },
  elf: {
    dd_ani: someone(
      'elf',
      'man',
      { hair: '#c8c4b0', beard: 'long', hair_style: 'mane', hat: parts.antlers('#8a6238') },
      { collar: fur_mantle({ middle: '#5f8a3c', tips: '#b8d070', roots: '#23422c' }) },
    ),
    unicornani: beast(smaller(horse({ coat: '#f2eee8', mane: '#d8b8e0', eye: '#5a80c8', horn: '#f0cf78' }))),
    entani: beast(tree_face('#7a5a3c', '#5f9a3c', '#d8ff8a')),
    greendragonani: beast(dragon({ scales: '#4c9a4a', belly: '#d8c878', horns: '#d8c8a0', eye: '#ffd24a' })),
  },
  barbarian: {
    goblinani: someone('barbarian', 'man', { ...goblin('#8fae4a'), hat: parts.large_ear('#8fae4a') }),
    ogreani: someone(
      'barbarian',
      'man',
      { ...goblin('#c89a68'), ears: 'round', gaunt: 0, stubble: '#8a6a4a', hat: parts.tusks },
      brute('#c89a68'),
    ),
    rocani: beast(
      bird({
        feathers: { middle: '#5a6a9a', tips: '#b8d4f4', roots: '#2c3358' },
        beak: '#d8b060',
        eye: '#7fd0ff',
      }),
    ),
    cyclopani: someone(
      'barbarian',
      'man',
      {
        hair_style: 'none',
        beard: 'trimmed',
        ears: 'round',
        eyeless: true,
        hat: parts.single_eye('#d08e5e', '#5aa0d0'),
      },
      brute('#d08e5e'),
    ),
    behemothani: beast(
      bull({
        coat: { middle: '#8a7a70', tips: '#d8ccbc', roots: '#40343a' },
        muzzle: '#6a5a5c',
        horns: '#e3d6b0',
        eye: '#ffb03a',
        tusks: true,
      }),
    ),
  },
  dark_elf: {
    scoutani: someone('dark_elf', 'man', {
      hair_style: 'none',
      hat: hood('#4a2a5c', '#9a1f63'),
      hat_behind: hood_behind('#2a1f3e'),
    }),
    lizardriderani: someone('dark_elf', 'man', { hat: helmet('#6a5a84', '#b9c0d6', '#9a1f63') }),
    hydraani: beast(hydra({ scales: '#5a6a9a', belly: '#c8a8c0', horns: '#d8d0e0', eye: '#ff6ad4' })),
    witchani: someone(
      'dark_elf',
      'woman',
      { hair: '#c83a8a', hat: pointed_hat('#2a1f3e', '#9a1f63') },
      { shoulder: undefined },
    ),
    shadowdragonani: beast(
      dragon({
        scales: '#3c3050',
        belly: '#8a4a8c',
        horns: '#a8a0c0',
        eye: '#ff6ad4',
        breath: '#c83ad0',
      }),
    ),
  },
  demon: {
    impani: someone(
      'demon',
      'man',
      {
        skin: '#e0603a',
        hair_style: 'none',
        beard: undefined,
        ears: undefined,
        ...horns('#5a4640'),
        hat: parts.with_parts(horns('#5a4640').hat, parts.large_ear('#e0603a')),
      },
      { shoulder: undefined },
    ),
    succubani: someone('demon', 'woman', { skin: '#e8a48c', hair: '#8a1c2c', ...horns('#3a2428') }),
    nightmareani: beast(smaller(horse({ coat: '#3a2a34', mane: '#ff8a2a', eye: '#ffd24a', burns: true }))),
    pitfiend_ani: someone(
      'demon',
      'man',
      {
        skin: '#8a2420',
        hair_style: 'none',
        beard: undefined,
        ...horns('#2c1c22'),
        hat: parts.with_parts(horns('#2c1c22').hat, parts.tusks),
      },
      brute('#8a2420'),
    ),
    devilani: someone('demon', 'man', {
      skin: '#a81c24',
      hair_style: 'cropped',
      beard: 'goatee',
      hat: parts.with_parts(crown('#dda94a', '#ffc040'), horns('#1c1218').hat),
    }),
  },
  dwarf: {
    defenderani: someone('dwarf', 'man', { hair: '#8a5a30', hat: helmet('#a4afbf', '#1b7f8c') }),
    brawlerani: someone(
      'dwarf',
      'man',
      { hair: '#d8501c', hair_style: 'crest' },
      { ...brute('#e2a074'), stature: { width: 1.12, height: 0.82, head: 1.2 } },
    ),
    runepriestani: someone('dwarf', 'man', {
      hair: '#e8e4dc',
      beard: 'long',
      hair_style: 'mane',
      hat: circlet('#e0b050', '#7ff0e0'),
    }),
    thaneani: someone('dwarf', 'man', { hair: '#a84a1c', hat: crown('#e0b050', '#1b7f8c') }),
    firedragonani: beast(
      dragon({
        scales: '#c8482c',
        belly: '#f0b04a',
        horns: '#4a3a38',
        eye: '#fff0a8',
        breath: '#ffa02a',
      }),
    ),
  },
  steppe: {
    goblinusani: someone(
      'steppe',
      'man',
      {
        ...goblin('#a8a83c'),
        hat: parts.with_parts(parts.large_ear('#a8a83c'), fur_hat('#8a5a2c', '#c4873a')),
      },
      { shoulder: undefined },
    ),
    shamanessani: someone('steppe', 'woman', {
      hair: '#d8d0c8',
      hair_style: 'straight',
      hat: parts.antlers('#d8c8a0'),
    }),
    slayerani: someone('steppe', 'man', { hair_style: 'crest' }, { ...brute('#d29a64'), stature: undefined }),
    wyvernani: beast(dragon({ scales: '#c8983a', belly: '#f0e0a8', horns: '#6a4a34', eye: '#e84a2a' })),
    cyclopusani: someone(
      'steppe',
      'man',
      {
        skin: '#b8945a',
        hair_style: 'crest',
        beard: undefined,
        ears: 'round',
        eyeless: true,
        hat: parts.with_parts(parts.single_eye('#b8945a', '#d8a02a'), parts.tusks),
      },
      brute('#b8945a'),
    ),
  },
  pharaoh: {
    scorpani: beast(scorpion('#8a4a2c', '#d8b03a')),
    dromadani: beast(camel({ middle: '#c89a62', tips: '#ecd0a0', roots: '#7a5430' }, '#1f5f9a', '#f0c04a')),
    zhricaani: someone('pharaoh', 'woman', {
      hat: nemes('#efe2bd', '#1f5f9a', '#f0c04a'),
      hair_style: 'none',
    }),
    slonani: beast(elephant('#8a8a96', '#1f5f9a', '#f0c04a')),
    anubisani: beast(
      hound({
        coat: '#2c2630',
        muzzle: '#4a4250',
        eye: '#7ff0e0',
        tall_ears: true,
        wears: gold_collar('#f0c04a', '#1f5f9a'),
      }),
    ),
  },
};
