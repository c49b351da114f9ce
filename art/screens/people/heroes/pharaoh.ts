// Pharaohs: white linen, gold, striped headcloths.
import { lighter } from '../../../tools/colour.ts';
import { FACTIONS } from '../../../tools/factions.ts';
import { bare_arm, cloth, plate, skin_of } from '../fabrics.ts';
import { circlet, nemes } from '../headgear.ts';
import type { Hero } from '../hero.ts';
import { crook, flail, light } from '../regalia.ts';
import { bead_collar, muscles } from '../wardrobe/finery.ts';
import { bracer, sandal } from '../wardrobe/limbs.ts';
import { belt, cloak, layers, panel, skirt, trunk } from '../wardrobe/trunk.ts';
import { staff } from '../weapons.ts';

const { main, second, metal, extra, glow } = FACTIONS.pharaoh;

const dressed = (skin: string) =>
  ({
    leg: skin_of(skin, 8),
    foot: sandal(skin, metal),
    arm: bare_arm(skin),
    fore_arm: bracer(plate(metal), second),
    glove: { colour: skin, material: 'skin' },
    collar: bead_collar([metal, second, extra, '#3fb0a0']),
  }) satisfies Partial<Hero>;

const MANS_SKIN = '#a8683e';

const man: Hero = {
  person: {
    sex: 'man',
    ageless: true,
    skin: MANS_SKIN,
    hair: '#1c1418',
    hair_style: 'none',
    iris: '#3a2a20',
    shadow: '#1f3a5a',
    stubble: MANS_SKIN,
    age: 0.1,
    brows: -0.3,
    hat: nemes(main, second, metal),
  },
  build: 'man',
  stance: 'crossed',
  ...dressed(MANS_SKIN),
  hips: layers(
    skirt({ colour: main, trim: metal, hem: 44, spread: 20 }),
    panel(second, metal, 50),
    belt(metal, second),
  ),
  chest: trunk({ ...skin_of(MANS_SKIN, 13), relief: muscles }),
  near_hand: crook(metal, second),
  far_hand: flail(metal, second),
};

const WOMANS_SKIN = '#b8784a';

const woman: Hero = {
  person: {
    sex: 'woman',
    skin: WOMANS_SKIN,
    hair: '#1c1418',
    hair_style: 'bob',
    iris: '#3a6a5a',
    lips: '#a03a34',
    shadow: '#1f5f9a',
    smile: 0.5,
    hat: circlet(metal, glow),
  },
  build: 'woman',
  stance: 'cast',
  ...dressed(WOMANS_SKIN),
  leg: undefined,
  behind: cloak(lighter(main, 0.2, '#ffffff')),
  hips: layers(
    skirt({ colour: main, trim: metal, hem: 92, spread: 19 }),
    panel(second, metal, 76, { half: 5 }),
    belt(metal, second),
  ),
  chest: trunk(cloth(main, 11)),
  near_hand: light(glow, 'orb'),
  far_hand: staff('ankh', metal, glow, '#1f5f9a'),
};

export const pharaoh = { man, woman };
