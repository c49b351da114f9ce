// The heroes of the ten peoples, a man and a woman each: what they look like, wear and hold.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { FACTIONS } from '../../tools/factions.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import type { ArmsName } from '../painting/charges.ts';
import { paint_horn } from './head.ts';
import { circlet, crown, fur_hat, helmet, hood, hood_behind, nemes } from './headgear.ts';
import type { Hero } from './hero.ts';
import {
  belt,
  cloak,
  fur_mantle,
  hide,
  legs,
  mail_style,
  muscles,
  pauldron,
  plate,
  type Sex,
  sandals,
  scales,
  skin_of,
  skirt,
  tabard,
  torso,
} from './wardrobe.ts';
import { battle_axe, longbow, sabre, spear, staff, sword, war_hammer } from './weapons.ts';

const STEEL = '#8d9bb2';
const LEATHER = '#8a5430';
const DARK_LEATHER = '#5c3520';
const FUR = { middle: '#94806c', tips: '#e0d2ba', roots: '#3c2c2a' };

const fabric = (colour: Colour) =>
  ({ material: 'cloth', colour, roundness: 8, relief_height: 5, relief_blur: 0.8 }) as const;
const pick = <T>(sex: Sex, man: T, woman: T) => (sex === 'man' ? man : woman);
type Paint = (layer: Layer) => void;
const all =
  (...paints: Paint[]): Paint =>
  (layer) => {
    for (const paint of paints) paint(layer);
  };
const shoulders = (style: Parameters<typeof pauldron>[2], trim: Colour, spikes = 0) => ({
  far: (layer: Layer) => pauldron(layer, 'far', style, trim, spikes),
  near: (layer: Layer) => pauldron(layer, 'near', style, trim, spikes),
});

/** A broad collar of beads. */
const bead_collar = (colours: readonly Colour[]) => (layer: Layer) => {
  colours.forEach((colour, row) => {
    const drop = 10 - row * 4.4;
    const half = 27 - row * 4.4;
    paint_piece(
      layer,
      tube(`${-half},${-139 + drop * 0.3},5 0,${-131 + drop},5.4 ${half},${-139 + drop * 0.3},5`),
      { ...plate(colour, 2.4), outline: 0.8 },
    );
  });
};

const knight = (sex: Sex): Hero => {
  const { main, second, metal } = FACTIONS.knight;
  return {
    person: pick(
      sex,
      { sex: 'man', skin: '#e8ab7a', hair: '#6b3d20', hair_style: 'cropped', beard: 'trimmed' },
      { sex: 'woman', skin: '#f0bd92', hair: '#b8702e', hair_style: 'braided', lips: '#c04a44' },
    ),
    behind: (layer) => cloak(layer, second),
    legs: (layer) =>
      legs(layer, { thigh: plate(STEEL, 9), shin: plate(STEEL, 8), boots: '#7b889e', knees: STEEL }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: metal, hem: -56, spread: 25 });
      torso(layer, sex, {
        ...plate(STEEL, 16),
        relief: (pen) => {
          stroke(pen, '1,-140 2,-118 1,-94', 3, RAISED, 0.9, [0.5, 0.8]);
          for (const y of [-106, -100]) stroke(pen, `-20,${y} 1,${y + 4} 20,${y}`, 1.8, SUNK, 0.9, [1, 1]);
        },
        paint: (pen) => stroke(pen, '-23,-138 0,-129 23,-138', 3, metal, 1, [1, 1]),
      });
      belt(layer, DARK_LEATHER, metal);
      tabard(layer, main, metal, -48);
    },
    arms: { upper: mail_style(), fore: plate(STEEL, 6), hand: plate(STEEL) },
    gloves: { colour: '#7b889e', material: 'metal' },
    shoulders: shoulders(plate(STEEL), metal),
    weapon: (layer) => sword(layer, metal, DARK_LEATHER),
  };
};

const necromancer = (sex: Sex): Hero => {
  const { main, second, extra, metal, glow } = FACTIONS.necromancer;
  const robe = '#2c3442';
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#c9c4b4',
        hair: '#d8d6d0',
        hair_style: 'none',
        beard: 'goatee',
        glowing_eyes: glow,
        face: { gaunt: 0.9, red_strength: 0.08 },
        hat: hood(robe, second),
        hat_behind: hood_behind(robe),
      },
      {
        sex: 'woman',
        skin: '#d6d2c6',
        hair: '#201c28',
        hair_style: 'flowing',
        lips: '#4a2440',
        glowing_eyes: glow,
        face: { gaunt: 0.3, red_strength: 0.06 },
        hat: crown(extra, second),
      },
    ),
    behind: (layer) => cloak(layer, '#232a36', 'torn'),
    legs: (layer) => legs(layer, { thigh: fabric(robe), shin: fabric(robe), boots: '#3a3034' }),
    body: (layer) => {
      skirt(layer, sex, { colour: robe, hem: -8, spread: 31, ragged: true });
      torso(layer, sex, { ...fabric(main), roundness: 14 });
      // ribs of old bone over the chest
      for (const y of [-132, -124, -116, -108]) {
        const half = pick(sex, 19, 15) - (y + 132) * 0.16;
        for (const side of [-1, 1]) {
          paint_piece(
            layer,
            tube(`${side * 2},${y},3.4 ${side * half * 0.6},${y - 3},4 ${side * half},${y + 3},2.4`),
            { material: 'bone', colour: extra, roundness: 2, outline: 0.9 },
          );
        }
      }
      paint_piece(layer, tube('0.5,-138,5 0.5,-102,4'), {
        material: 'bone',
        colour: extra,
        roundness: 2.4,
        outline: 0.9,
      });
      belt(layer, '#3a2c2a', metal);
      tabard(layer, second, metal, -26);
    },
    arms: { upper: fabric(robe), fore: fabric(robe), hand: skin_of('#c9c4b4'), wide: main },
    gloves: { colour: '#cfcaba', material: 'skin' },
    shoulders: shoulders({ material: 'bone', colour: extra, roundness: 8 }, metal, 3),
    weapon: (layer) => staff(layer, 'skull', metal, glow, '#4a3a34'),
  };
};

const wizard = (sex: Sex): Hero => {
  const { main, second, metal, extra, glow } = FACTIONS.wizard;
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#e6b48c',
        hair: '#e4e2e6',
        hair_style: 'mane',
        beard: 'long',
        hat: circlet(metal, glow),
      },
      {
        sex: 'woman',
        skin: '#f2c8a4',
        hair: '#3a2450',
        hair_style: 'flowing',
        lips: '#b44a6a',
        hat: circlet(metal, glow),
      },
    ),
    behind: (layer) => cloak(layer, extra),
    legs: (layer) => legs(layer, { thigh: fabric(main), shin: fabric(main), boots: '#54357c' }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: metal, hem: -5, spread: 31 });
      torso(layer, sex, {
        ...fabric(main),
        roundness: 14,
        paint: (pen) => {
          stroke(pen, '-10,-146 2,-118 1,-92', 6, second, 1, [1, 1]);
          stroke(pen, '12,-146 3,-118 3,-92', 6, second, 1, [1, 1]);
        },
      });
      belt(layer, metal, glow);
      tabard(layer, second, metal, -14);
    },
    arms: { upper: fabric(main), fore: fabric(second), hand: skin_of('#e6b48c'), wide: lighter(main, 0.08) },
    gloves: { colour: '#e9b48a', material: 'skin' },
    weapon: (layer) => staff(layer, 'star', metal, glow, '#6b4a2c'),
    collar: (layer) =>
      paint_piece(layer, outline('-24,-138 -12,-152,1 0,-140 13,-152,1 25,-138 12,-128 0,-122 -12,-128'), {
        ...fabric(second),
        outline: 1,
        paint: (pen) => stroke(pen, '-23,-137 -11,-129 0,-123 12,-129 24,-137', 2.6, metal, 1, [1, 1]),
      }),
  };
};

const elf = (sex: Sex): Hero => {
  const { main, second, metal, extra } = FACTIONS.elf;
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#f0c8a0',
        hair: '#e2c070',
        hair_style: 'mane',
        ears: 'pointed',
        hat: circlet(metal, '#7fd060'),
        face: { iris: ['#1f4a2c', '#6fb060'], stubble: '#f0c8a0', red_strength: 0.2 },
      },
      {
        sex: 'woman',
        skin: '#f6d2ae',
        hair: '#c8682c',
        hair_style: 'braided',
        ears: 'pointed',
        lips: '#c45a50',
        face: { iris: ['#1f4a2c', '#6fb060'] },
      },
    ),
    behind: (layer) => cloak(layer, darker(main, 0.3, '#0e3a2c')),
    legs: (layer) => legs(layer, { thigh: fabric('#6f7a4a'), shin: hide(extra, 7), boots: extra }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: second, hem: -62, spread: 24, ragged: true });
      torso(layer, sex, { ...fabric(main), roundness: 14 });
      scales(layer, sex, '#4f9a4a', true);
      belt(layer, extra, metal);
    },
    arms: { upper: fabric(second), fore: fabric(second), hand: skin_of('#f0c8a0'), bracer: hide(extra) },
    gloves: { colour: '#8a5f38' },
    shoulders: shoulders(hide('#3f8a48', 8), metal),
    weapon: (layer) => longbow(layer, '#9a6a3a', metal),
  };
};

const barbarian = (sex: Sex): Hero => {
  const { main, metal } = FACTIONS.barbarian;
  const skin = pick(sex, '#d08e5e', '#dc9c6c');
  return {
    person: pick(
      sex,
      { sex: 'man', skin, hair: '#3a2420', hair_style: 'wild', beard: 'braided' },
      { sex: 'woman', skin, hair: '#a5421c', hair_style: 'wild', lips: '#b0483c' },
    ),
    legs: (layer) => legs(layer, { thigh: skin_of(skin, 10), shin: hide('#6b4028', 7), boots: '#6b4028' }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, hem: -62, spread: 25, ragged: true });
      torso(layer, sex, { ...skin_of(skin, 14), relief: sex === 'man' ? muscles : undefined });
      if (sex === 'woman') {
        paint_piece(layer, outline('-19,-131,1 -8,-129 0,-126 9,-129 19,-131,1 17,-115 1,-111 -16,-115'), {
          ...hide(main),
          roundness: 7,
          relief: (pen) => {
            spot(pen, -8, -122, 9, 8, RAISED, 0.9);
            spot(pen, 9, -122, 8, 8, RAISED, 0.9);
          },
        });
      }
      paint_piece(layer, tube('-22,-132,6.5 0,-112,6.5 19,-96,6.5'), {
        ...hide(DARK_LEATHER, 3),
        outline: 0.9,
      });
      belt(layer, DARK_LEATHER, metal);
    },
    arms: { upper: skin_of(skin, 8), fore: skin_of(skin, 7), hand: skin_of(skin), bracer: hide('#6b4028') },
    gloves: { colour: skin, material: 'skin' },
    weapon: (layer) => battle_axe(layer, metal, '#6b4a30'),
    collar: (layer) => fur_mantle(layer, FUR),
  };
};

const dark_elf = (sex: Sex): Hero => {
  const { main, second, metal, glow } = FACTIONS.dark_elf;
  const skin = pick(sex, '#8f80ac', '#a090bc');
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin,
        hair: '#e6e4f0',
        hair_style: 'mane',
        ears: 'pointed',
        glowing_eyes: glow,
        face: { gaunt: 0.5, stubble: skin, red: '#7a2a6a' },
      },
      {
        sex: 'woman',
        skin,
        hair: '#f0eef8',
        hair_style: 'flowing',
        ears: 'pointed',
        lips: '#7a1f56',
        glowing_eyes: glow,
        face: { red: '#9a3a7a' },
        hat: circlet(metal, main),
      },
    ),
    behind: (layer) => cloak(layer, darker(main, 0.2, '#1c0e2c'), 'torn'),
    legs: (layer) =>
      legs(layer, { thigh: fabric(second), shin: plate('#5a4a72', 7), boots: '#3a2e4c', knees: '#7a6a94' }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, hem: -58, spread: 25, ragged: true });
      torso(layer, sex, {
        ...plate('#4c3f66', 14),
        relief: (pen) => {
          for (const y of [-132, -122, -112, -102])
            stroke(pen, `-22,${y} 1,${y + 9} 22,${y}`, 2.6, RAISED, 0.9, [0.3, 0.3]);
        },
        paint: (pen) => stroke(pen, '-21,-138 0,-124 21,-138', 3, glow, 0.7, [0.4, 0.4]),
      });
      belt(layer, '#241a34', metal);
    },
    arms: { upper: skin_of(skin, 7), fore: fabric(second), hand: skin_of(skin), bracer: plate('#5a4a72') },
    gloves: { colour: '#3a2e4c' },
    shoulders: shoulders(plate('#5a4a72'), metal, 3),
    weapon: (layer) => spear(layer, metal, '#3a2440', 'glaive'),
  };
};

const demon = (sex: Sex): Hero => {
  const { main, second, metal, extra, glow } = FACTIONS.demon;
  const skin = pick(sex, '#c8402c', '#d45a3c');
  const horns = (layer: Layer) => paint_horn(layer, '-8,-44,16 -26,-74,13 -14,-100,7 6,-106,1', '#5a4640');
  const horn_behind = (layer: Layer) =>
    paint_horn(layer, '24,-46,13 40,-74,11 36,-98,6 20,-108,1', '#4a3a38');
  /** Cracks that glow from inside. */
  const embers = (pen: Pen) => {
    for (const crack of [
      '-14,-134 -9,-126 -12,-118 -5,-110',
      '9,-136 12,-127 8,-119 14,-112',
      '-3,-106 2,-100 -1,-93',
      '-9,-126 -3,-123 1,-126',
    ]) {
      stroke(pen, crack, 4.4, '#7a1010', 0.9);
      stroke(pen, crack, 2.4, glow, 1);
    }
  };
  return {
    person: pick<Hero['person']>(
      sex,
      {
        sex: 'man',
        skin,
        hair: '#2c1c22',
        hair_style: 'crest',
        beard: 'goatee',
        ears: 'pointed',
        glowing_eyes: glow,
        face: { red: '#7a1414', gaunt: 0.4 },
        hat: horns,
        hat_behind: horn_behind,
      },
      {
        sex: 'woman',
        skin,
        hair: '#2c1620',
        hair_style: 'flowing',
        ears: 'pointed',
        lips: '#6a1018',
        glowing_eyes: glow,
        face: { red: '#9a1c14' },
        hat: horns,
        hat_behind: horn_behind,
      },
    ),
    behind: (layer) => {
      for (const side of [-1, 1]) {
        const at = (x: number) => x * side;
        const wing = `${at(8)},-128 ${at(26)},-164 ${at(50)},-176,1 ${at(53)},-140 ${at(51)},-104,1 ${at(42)},-118 ${at(36)},-92,1 ${at(28)},-108 ${at(18)},-88,1 ${at(10)},-104`;
        paint_piece(layer, outline(wing), {
          ...hide(darker(main, 0.35, '#2a0c1c'), 7),
          relief: (pen) => {
            for (const [x, y] of [
              [50, -106],
              [36, -94],
              [18, -90],
            ])
              stroke(
                pen,
                `${at(24)},-160 ${at((24 + x) / 2 + 4)},${(y - 160) / 2} ${at(x)},${y}`,
                3.4,
                RAISED,
                1,
                [0.8, 0.2],
              );
          },
        });
      }
    },
    legs: (layer) =>
      legs(layer, { thigh: hide(second, 10), shin: plate('#4a3436', 7), boots: '#2c1c22', knees: metal }),
    body: (layer) => {
      skirt(layer, sex, { colour: second, hem: -54, spread: 26, ragged: true, material: 'leather' });
      torso(layer, sex, {
        ...skin_of(skin, 14),
        relief: sex === 'man' ? muscles : undefined,
        glaze: sex === 'man' ? embers : undefined,
      });
      if (sex === 'woman') {
        paint_piece(
          layer,
          outline('-20,-134,1 -8,-128 0,-122 9,-128 20,-134,1 16,-112 17,-94,1 -16,-94,1 -15,-112'),
          {
            ...plate('#4a3436', 8),
            relief: (pen) => {
              spot(pen, -8, -122, 9, 8, RAISED, 0.9);
              spot(pen, 9, -122, 8, 8, RAISED, 0.9);
            },
            paint: (pen) => stroke(pen, '-20,-133 -8,-127 0,-121 9,-127 20,-133', 3, extra, 1, [1, 1]),
          },
        );
      }
      belt(layer, '#2c1c22', metal);
    },
    arms: { upper: skin_of(skin, 8), fore: skin_of(skin, 7), hand: skin_of(skin), bracer: plate('#4a3436') },
    gloves: { colour: darker(skin, 0.2), material: 'skin' },
    shoulders: shoulders(plate('#4a3436'), metal, 3),
    weapon: (layer) => spear(layer, '#8a7a78', '#3a2424', 'trident'),
  };
};

const dwarf = (sex: Sex): Hero => {
  const { main, second, metal, extra } = FACTIONS.dwarf;
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#e2a074',
        hair: '#c8682c',
        hair_style: 'mane',
        beard: 'braided',
        face: { red_strength: 0.45 },
        hat: helmet(metal, extra),
      },
      {
        sex: 'woman',
        skin: '#eeb088',
        hair: '#a84a1c',
        hair_style: 'braided',
        lips: '#b8483c',
        face: { red_strength: 0.4 },
        hat: circlet(extra, main),
      },
    ),
    build: pick(sex, { width: 1.2, height: 0.74, head: 1.12 }, { width: 1.08, height: 0.74, head: 1.08 }),
    behind: (layer) => cloak(layer, second),
    legs: (layer) =>
      legs(layer, { thigh: fabric('#5a4a44'), shin: plate(metal, 8), boots: '#5a4034', knees: metal }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: extra, hem: -50, spread: 27 });
      torso(layer, sex, {
        ...plate(metal, 14),
        relief: (pen) => {
          for (const y of [-128, -116, -104])
            stroke(pen, `-24,${y} 0,${y + 2} 24,${y}`, 2.4, SUNK, 1, [1, 1]);
          stroke(pen, '1,-138 1,-94', 2, SUNK, 0.9, [1, 1]);
        },
        paint: (pen) => stroke(pen, '-24,-137 0,-130 24,-137', 4, extra, 1, [1, 1]),
      });
      belt(layer, DARK_LEATHER, extra);
      tabard(layer, second, extra, -52);
    },
    arms: { upper: mail_style(), fore: fabric(second), hand: hide(LEATHER), bracer: plate(metal) },
    gloves: { colour: '#7a4c2c' },
    shoulders: shoulders(plate(metal), extra),
    weapon: (layer) => war_hammer(layer, metal, extra, '#6b4a30'),
  };
};

const steppe = (sex: Sex): Hero => {
  const { main, second, metal, extra } = FACTIONS.steppe;
  const quilted = {
    ...fabric(main),
    roundness: 14,
    relief: (pen: Parameters<NonNullable<ReturnType<typeof hide>['relief']>>[0]) => {
      for (let line = -6; line < 7; line++) {
        stroke(pen, `${line * 8 - 20},-145 ${line * 8 + 24},-90`, 1.6, SUNK, 0.9, [1, 1]);
        stroke(pen, `${line * 8 + 20},-145 ${line * 8 - 24},-90`, 1.6, SUNK, 0.9, [1, 1]);
      }
    },
  };
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin: '#d29a64',
        hair: '#241a1c',
        hair_style: 'cropped',
        beard: 'goatee',
        face: { eye_height: 4.2 },
        hat: fur_hat(extra, metal),
      },
      {
        sex: 'woman',
        skin: '#e0ac78',
        hair: '#241a1c',
        hair_style: 'flowing',
        lips: '#b8483c',
        hat: fur_hat(extra, metal),
      },
    ),
    legs: (layer) => legs(layer, { thigh: fabric('#5a4238'), shin: hide('#7a4a2c', 7), boots: '#7a4a2c' }),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: extra, hem: -44, spread: 28 });
      torso(layer, sex, {
        ...quilted,
        paint: (pen) => {
          stroke(pen, '-12,-146 6,-128 13,-108 10,-92', 5, extra, 1, [1, 1]);
        },
      });
      paint_piece(layer, tube('-19,-95,10 0,-91,11 19,-95,10'), { ...fabric(extra), outline: 1 });
      paint_piece(layer, outline('-12,-90,1 -5,-90,1 -6,-72 -10,-56,1 -17,-60,1 -14,-74'), {
        ...fabric(extra),
        outline: 1,
      });
    },
    arms: { upper: quilted, fore: fabric(main), hand: skin_of('#d29a64'), bracer: hide(second) },
    gloves: { colour: '#7a4a2c' },
    shoulders: shoulders(hide('#6b4432', 8), metal),
    weapon: (layer) => sabre(layer, metal, second),
    collar: (layer) => fur_mantle(layer, { middle: '#5c4638', tips: '#a58a6c', roots: '#241a1c' }),
  };
};

const pharaoh = (sex: Sex): Hero => {
  const { main, second, metal, extra, glow } = FACTIONS.pharaoh;
  const skin = pick(sex, '#a8683e', '#b8784a');
  return {
    person: pick(
      sex,
      {
        sex: 'man',
        skin,
        hair: '#1c1418',
        hair_style: 'none',
        face: { stubble: skin, lines: ['#3a1410', '#2a0e10', '#6a3420'] },
        hat: nemes(main, second, metal),
      },
      {
        sex: 'woman',
        skin,
        hair: '#1c1418',
        hair_style: 'flowing',
        lips: '#a03a34',
        hat: circlet(metal, glow),
      },
    ),
    behind: pick<Paint | undefined>(sex, undefined, (layer) => cloak(layer, lighter(main, 0.2, '#ffffff'))),
    legs: all(
      (layer) => legs(layer, { thigh: skin_of(skin, 10), shin: skin_of(skin, 8) }),
      (layer) => sandals(layer, skin, metal),
    ),
    body: (layer) => {
      skirt(layer, sex, { colour: main, trim: metal, hem: pick(sex, -54, -12), spread: pick(sex, 25, 23) });
      torso(layer, sex, { ...skin_of(skin, 14), relief: sex === 'man' ? muscles : undefined });
      if (sex === 'woman') torso(layer, sex, { ...fabric(main), roundness: 12 });
      belt(layer, metal, second);
      tabard(layer, second, metal, pick(sex, -50, -30));
    },
    arms: { upper: skin_of(skin, 8), fore: skin_of(skin, 7), hand: skin_of(skin), bracer: plate(metal) },
    gloves: { colour: skin, material: 'skin' },
    weapon: (layer) => staff(layer, 'ankh', metal, glow, '#1f5f9a'),
    collar: bead_collar([metal, second, extra, '#3fb0a0']),
  };
};

/** In the order of the faction numbers, from 1. */
export const HEROES: Record<ArmsName, (sex: Sex) => Hero> = {
  knight,
  necromancer,
  wizard,
  elf,
  barbarian,
  dark_elf,
  demon,
  dwarf,
  steppe,
  pharaoh,
};
