// Bare arms: one holds the staff, the other swings the flail.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place } from '../../tools/shapes.ts';
import { plain } from '../shared/details.ts';
import { GOLD } from '../shared/elf_hero/stuff.ts';
import { flesh, flesh_limb, joined } from '../shared/flesh.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import { GOLDEN } from '../shared/robes/cloth.ts';
import { SKIN, skin } from './colours.ts';
import { STAFF } from './rig.ts';

const FAR_UPPER = flesh_limb('27,-138,8,9 32,-126,7.4,8 37,-116,6.4,6.6 41,-107,5.6,5.6');

const FAR_FORE = flesh_limb('39,-109,5.6,6 46,-111,6.6,6 54,-112,5,5 60,-112,4.4,4.4');

const NEAR_UPPER = flesh_limb('2,-136,10,10 -9,-132,9,9.6 -19,-128,7.6,8.4 -28,-125,6,6.4');

const NEAR_FORE = flesh_limb('-25,-123,6,6 -31,-131,7.4,7 -37,-139,5.8,5.6 -43,-146,4.6,4.6');

export const larm1 = (layer: Layer) =>
  flesh(layer, FAR_UPPER, {
    ...skin,
    ...joined(FAR_FORE, 43, -111, 5.5),
    muscles: ['27,-140,5 31,-128,13 35,-118,4', '37,-124,2 39,-117,8 41,-110,3'],
  });

export function larm2(layer: Layer) {
  flesh(layer, FAR_FORE, {
    ...skin,
    ...joined(FAR_UPPER, 39, -112, 6),
    muscles: ['40,-112,3 47,-113,9 55,-113,3'],
  });
  bracer(layer, place(53, -111.6, 1.53), 10.6);
}

/** A golden bracer with a blue stripe, around a forearm that hangs down from the origin. */
function bracer(layer: Layer, at: ReturnType<typeof place>, width: number) {
  const half = width / 2;
  draw_within(layer, at, () => {
    paint_piece(
      layer,
      outline(`${-half - 1.4},-8,1 0,-6.6 ${half + 1.4},-8,1 ${half},6,1 0,7.6 ${-half},6,1`),
      {
        ...GOLDEN,
        roundness: 5,
      },
    );
    paint_piece(
      layer,
      outline(`${-half - 0.6},-2.6,1 0,-1 ${half + 0.6},-2.6,1 ${half + 0.2},2.6,1 0,4 ${-half - 0.2},2.6,1`),
      {
        material: 'leather',
        colour: '#2a74b8',
        roundness: 4,
        outline: 0.6,
        gloss: 0.5,
      },
    );
  });
}

export function larm3(layer: Layer) {
  draw_within(layer, STAFF, () => {
    palm(layer, { colour: SKIN, material: 'skin' });
    fingers(layer, { colour: SKIN, material: 'skin' });
    thumb(layer, { colour: SKIN, material: 'skin' });
  });
}

export const rarm1 = (layer: Layer) => {
  flesh(layer, NEAR_UPPER, {
    ...skin,
    roundness: 9,
    ...joined(NEAR_FORE, -27, -128, 6),
    muscles: [
      '6,-140,7 -4,-136,19 -13,-130,6',
      '-10,-137,3 -18,-133,9 -27,-129,3',
      '-9,-125,3 -17,-122,9 -26,-120,3',
    ],
  });
  draw_within(layer, place(-15, -130, 1.2), () =>
    plain(layer, outline('-10,-3,1 0,-1.6 10,-3,1 10,2.6,1 0,4 -10,2.6,1'), 'metal', GOLD, 3, 0.9),
  );
};

export function rarm2(layer: Layer) {
  flesh(layer, NEAR_FORE, {
    ...skin,
    ...joined(NEAR_UPPER, -23, -127, 7),
    muscles: ['-27,-128,3 -34,-133,9 -41,-142,3', '-25,-129,3 -30,-136,7 -38,-144,2'],
  });
  bracer(layer, place(-38, -140, 2.44), 11);
}
