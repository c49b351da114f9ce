// Riders of the steppe: quilted coats, fur hats, curved sabres.
import { FACTIONS } from '../../../tools/factions.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline, tube } from '../../../tools/shapes.ts';
import { stroke } from '../../../tools/strokes.ts';
import { DARK_FUR } from '../costume.ts';
import { cloth, hide } from '../fabrics.ts';
import { fur_hat } from '../headgear.ts';
import type { Hero, Wear } from '../hero.ts';
import { fur_mantle, quilted } from '../wardrobe/finery.ts';
import { boot_leg, bracer, creased, foot } from '../wardrobe/limbs.ts';
import { layers, skirt, trunk } from '../wardrobe/trunk.ts';
import { bow, raised, sabre } from '../weapons.ts';

const { main, second, metal, extra } = FACTIONS.steppe;
const BOOTS = '#7a4a2c';

const sash: Wear = (layer, { sex }) => {
  const half = sex === 'man' ? 13.6 : 10.6;
  paint_piece(layer, outline('-8,4,1 -2,4,1 -3,22 -7,36,1 -13,32,1 -10,20'), {
    ...cloth(extra, 4),
    outline: 1,
  });
  paint_piece(layer, tube(`${-half},0,9 0,3,10 ${half},0,9`, 10, false), { ...cloth(extra, 4), outline: 1 });
};

const dressed = {
  leg: creased(cloth('#5a4238'), 10, 24),
  shin: boot_leg(BOOTS, 6, extra),
  foot: foot(hide(BOOTS)),
  arm: { ...quilted(main, 6), roundness: 6 },
  fore_arm: bracer(hide(second), metal),
  glove: { colour: '#d29a64', material: 'skin' },
  chest: trunk({
    ...quilted(main),
    paint: (pen) => stroke(pen, '-9,-42 5,-26 11,-8 9,6', 4.4, extra, 1, [1, 1]),
  }),
} satisfies Partial<Hero>;

const man: Hero = {
  person: {
    sex: 'man',
    skin: '#d29a64',
    hair: '#241a1c',
    hair_style: 'cropped',
    beard: 'moustache',
    brows: -0.5,
    hat: fur_hat(extra, metal),
  },
  build: 'man',
  stance: 'raised',
  ...dressed,
  hips: layers(skirt({ colour: main, trim: extra, hem: 56, spread: 24 }), sash),
  collar: fur_mantle(DARK_FUR),
  near_hand: raised(sabre(metal, second, 62)),
};

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: '#e4b080',
    hair: '#2a1c1e',
    hair_style: 'two_braids',
    rings: metal,
    iris: '#6a4a2a',
    lips: '#b8483c',
    smile: 0.6,
    hat: fur_hat(extra, metal),
  },
  build: 'woman',
  stance: 'staff',
  ...dressed,
  hips: layers(skirt({ colour: main, trim: extra, hem: 54, spread: 22 }), sash),
  far_hand: bow('#8a4a2c', metal),
};

export const steppe = { man, woman };
