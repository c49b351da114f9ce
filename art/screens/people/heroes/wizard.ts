// Wizards: long robes, wide sleeves, stars, floating light.
import { FACTIONS } from '../../../tools/factions.ts';
import { outline } from '../../../tools/shapes.ts';
import { fill, type Pen, stroke } from '../../../tools/strokes.ts';
import { cloth } from '../fabrics.ts';
import { circlet, pointed_hat } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { light } from '../regalia.ts';
import { brooch, high_collar } from '../wardrobe/finery.ts';
import { foot, wide_sleeve } from '../wardrobe/limbs.ts';
import { belt, cloak, layers, panel, skirt, trunk } from '../wardrobe/trunk.ts';
import { staff } from '../weapons.ts';

const { main, second, metal, extra, glow } = FACTIONS.wizard;

/** Gold stars strewn over cloth. */
const stars =
  (...places: [x: number, y: number, size: number][]) =>
  (pen: Pen) => {
    for (const [x, y, size] of places) {
      const points = Array.from({ length: 8 }, (_, index) => {
        const reach = index % 2 ? size * 0.32 : size;
        const angle = (index * Math.PI) / 4;
        return `${x + Math.sin(angle) * reach},${y - Math.cos(angle) * reach},1`;
      });
      fill(pen, outline(points.join(' '), 2), metal);
    }
  };

const robed = {
  foot: foot({ material: 'leather', colour: '#54357c' }),
  arm: cloth(main, 6),
} satisfies Partial<Hero>;

const man: Hero = {
  person: {
    sex: 'man',
    skin: '#e6b48c',
    hair: '#e4e2e6',
    hair_style: 'mane',
    beard: 'long',
    age: 0.9,
    brows: 0.2,
    hat: pointed_hat(main, metal),
  },
  build: 'man',
  stance: 'staff',
  ...robed,
  behind: cloak(extra),
  hips: layers(
    skirt({
      colour: main,
      trim: metal,
      hem: 95,
      spread: 28,
      paint: stars([-16, 40, 3], [-19, 68, 3.4], [20, 52, 3], [22, 78, 3.2], [-8, 26, 2.4]),
    }),
    panel(second, metal, 84),
    belt(metal, glow),
  ),
  chest: trunk({
    ...cloth(main, 13),
    paint: (pen) => {
      stroke(pen, '-8,-42 2,-18 2,4', 6, second, 1, [1, 1]);
      stroke(pen, '12,-42 3,-18 3,4', 6, second, 1, [1, 1]);
    },
  }),
  fore_arm: wide_sleeve(main, metal),
  glove: { colour: '#e6b48c', material: 'skin' },
  far_hand: staff('star', metal, glow, '#6b4a2c'),
};

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: '#f2c8a4',
    hair: '#5a2a58',
    hair_style: 'swept',
    lips: '#b44a6a',
    shadow: '#8a5ab0',
    iris: '#7a58c8',
    smile: 0.7,
    brows: 0.3,
    hat: circlet(metal, glow),
  },
  build: 'woman',
  stance: 'cast',
  ...robed,
  behind: cloak(extra),
  hips: layers(
    skirt({
      colour: main,
      trim: metal,
      hem: 95,
      spread: 25,
      paint: stars([-15, 44, 2.8], [-17, 70, 3.2], [17, 56, 2.8], [19, 80, 3]),
    }),
    panel(second, metal, 86, { half: 6 }),
    belt(metal, glow),
  ),
  chest: trunk({
    ...cloth(main, 11),
    paint: (pen) => {
      fill(pen, outline('-8,-42,1 12,-42,1 4,-18,1 1,-18,1'), second);
      stroke(pen, '-8,-42 1,-17 1,4', 1.8, metal, 1, [1, 1]);
      stroke(pen, '12,-42 4,-17 3,4', 1.8, metal, 1, [1, 1]);
    },
  }),
  collar: layers(high_collar(second, metal), brooch(metal, glow, 2, -25)),
  fore_arm: wide_sleeve(main, metal),
  glove: { colour: '#f2c8a4', material: 'skin' },
  near_hand: light(glow, 'orb'),
  far_hand: staff('star', metal, glow, '#6b4a2c'),
};

export const wizard = { man, woman };
