// Steel from the hip to the pointed shoe.
import { chain_mail, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { down_limb, dusk, GOLD, hem, plate, scratches } from '../shared/war_gear.ts';
import { DARK_STEEL, LEATHER, LEG_STEEL, STEEL } from './colours.ts';
import { FAR_LEG, NEAR_LEG } from './rig.ts';

/**
 * Draws a thigh, a shin and a foot in coordinates of their own, and then sets every one of them
 * twice, for the near leg and for the far one. Thigh and shin hang between joints of the rig
 * through down_limb, so they follow when a joint is moved, but the feet stand at fixed places and
 * have to be moved by hand. Inside a piece the later calls lie over the earlier ones, so their
 * order matters.
 */
function thigh(layer: Layer) {
  paint_piece(layer, tube('0,9,25 1,20,24 0,42,17'), { ...chain_mail(0, 16, 40, 4.2), roundness: 11 });
  plate(
    layer,
    '-10,6 2,2 13,6 14.6,14 12.4,28 9,38,1 0,40 -7,37,1 -10,22 -11,9',
    LEG_STEEL,
    [[-12, 16], [15, 18], 0.62],
    {
      roundness: 7,
      paint: (pen) =>
        scratches(pen, [
          [2, 10],
          [-4, 24],
        ]),
    },
  );
  hem(layer, '-8,36,2.8 0,39.4,3 9.6,37,2.8');
}

/** Greave and knee guard, with the origin at the knee. */
function shin(layer: Layer) {
  // The back half first, then the front one with its edge.
  plate(layer, '-6,4 -12,9 -12.8,18 -9,30 -6.6,41,1 1,42,1 2,4', DARK_STEEL, undefined, { roundness: 6 });
  plate(
    layer,
    '-4.6,3 2,1 8.6,3 10,14 8.4,28 6.8,40,1 -2.4,42,1 -4.6,28 -6.4,16',
    LEG_STEEL,
    [[-6, 20], [11, 20], 0.55],
    {
      roundness: 5,
      gloss: 0.5,
      paint: (pen) => {
        dusk(pen, -2, 10, 14, 12, 0.55);
        scratches(pen, [
          [0, 27],
          [5, 17],
        ]);
      },
    },
  );
  // Two straps round the greave: for 18 the band runs through the heights 17, 19 and 18.6. They
  // come after both halves, or the steel would cover them.
  for (const y of [18, 30])
    hem(layer, `-11,${y - 1},2.6 -6,${y + 1},2.6 -3,${y + 0.6},2.6`, LEATHER, { material: 'leather' });
  hem(layer, '-7.6,39.4,3.4 0,41.4,3.6 7.8,38.6,3.4');
  plate(layer, '-10,5 0,9 10,4 10.4,11 0,17,1 -11,12', DARK_STEEL, undefined, { roundness: 3 });
  plate(layer, '-6,-4 -13,-11,1 -15,-3 -20,1,1 -15,5 -13,13,1 -6,8', GOLD, undefined, { roundness: 3 });
  plate(
    layer,
    '-9,-8 0,-12.6 9.6,-9 12.4,0 9,8 1.4,12.6,1 -7,9 -10.6,1',
    LEG_STEEL,
    [[-11, 0], [13, 1], 0.6],
    {
      roundness: 5,
      gloss: 0.4,
      paint: (pen) => dusk(pen, 0, -12, 18, 13, 0.75),
    },
  );
  hem(layer, '-9,-8.4,2.4 0,-12.4,2.6 9.6,-9,2.4');
  rivet(layer, -13, 1, 1.7, STEEL);
}

/** A pointed iron shoe, with the origin on the ground below the ankle. */
function foot(layer: Layer) {
  paint_piece(layer, outline('-10,-3,1 2,-2.6 6,-4 30,-2.4,1 28,1 9,1.2 4,0 1.6,2,1 -9.6,2,1'), {
    material: 'leather',
    colour: '#2f211f',
    roundness: 2,
    outline: 0.9,
  });
  const lames = [
    '14,-12 21,-9.4 28,-5.4 32,-1.4,1 20,-1.6,1 14,-5',
    '8,-15.4 15,-12.6 21,-7.4 21.6,-1.8,1 12,-2,1 7,-8',
    '1,-19 8,-17 14,-11 14.4,-2.2,1 5,-2.6,1 0,-10',
    '-8,-23,1 6,-21,1 8.4,-12 7.4,-2.8,1 -9,-1,1 -11,-10',
  ];
  // The plates go from the toe back to the ankle, so that the next one overlaps the one before it.
  // Even indexes are dark and odd ones bright, which makes the toe dark and the ankle bright.
  lames.forEach((points, index) => {
    plate(layer, points, index % 2 ? STEEL : DARK_STEEL, undefined, { roundness: 4, outline: 0.9 });
  });
  rivet(layer, -2, -13, 1.5, GOLD);
}

export const rleg1 = (layer: Layer) => down_limb(layer, NEAR_LEG.hip, NEAR_LEG.knee, () => thigh(layer));

export const rleg2 = (layer: Layer) => down_limb(layer, NEAR_LEG.knee, NEAR_LEG.ankle, () => shin(layer));

export const rleg3 = (layer: Layer) => draw_within(layer, place(-46, 0, 0.06), () => foot(layer));

export const lleg1 = (layer: Layer) => down_limb(layer, FAR_LEG.hip, FAR_LEG.knee, () => thigh(layer), 0.94);

export const lleg2 = (layer: Layer) => down_limb(layer, FAR_LEG.knee, FAR_LEG.ankle, () => shin(layer), 0.92);

/**
 * The far ankle is at -25, so this sole lies at -7, about as far below it as the near sole at 0
 * lies below -19.
 */
export const lleg3 = (layer: Layer) => draw_within(layer, place(43, -7, 0, 0.94), () => foot(layer));
