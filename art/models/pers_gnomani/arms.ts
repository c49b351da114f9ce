// Sleeves of mail, forearms of steel, a cap of steel on each shoulder.
import { chain_mail, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { fist } from '../shared/hands.ts';
import { down_limb, GOLD, hem, plate, scratches } from '../shared/war_gear.ts';
import { COPPER, GLOVE, STEEL } from './colours.ts';
import { FAR, HAMMER_LEAN, NEAR } from './rig.ts';

/** A cap over two bands, one of them copper. */
function pauldron(layer: Layer) {
  for (const [y, half, colour] of [
    [19, 14.6, STEEL],
    [11, 18, COPPER],
  ] as const) {
    plate(
      layer,
      `${-half},${y - 8},1 ${half},${y - 8},1 ${half + 1},${y + 1},1 0,${y + 6} ${-half - 1},${y + 1},1`,
      colour,
      [[-half, y], [half, y], 0.5],
      { roundness: 4 },
    );
    if (colour === STEEL)
      hem(layer, [
        [-half, y + 1, 2.8],
        [0, y + 5.6, 3],
        [half, y + 1, 2.8],
      ]);
  }
  plate(layer, '-21,5,1 -21,-8 -11,-17 2,-20 14,-16 21,-7 22,5,1 0,11', STEEL, undefined, {
    roundness: 13,
    outline: 1.3,
    relief_height: 3,
    relief: (pen) => {
      for (const [width, tone] of [
        [4.4, RAISED],
        [2, SUNK],
      ] as const)
        stroke(pen, '-17,10 -15,-4 -10,-11 2,-14 13,-11 17,-4 19,10', width, tone, 1, [1, 1]);
    },
    paint: (pen) =>
      scratches(pen, [
        [-9, -7],
        [13, -7],
      ]),
  });
  hem(layer, '-21,4.6,4 -11,8.6,4.2 0,10.4,4.4 11,8.6,4.2 22,4.6,4');
  plate(layer, '0.6,-13,1 8,-4.6,1 0.6,4,1 -7,-4.6,1', GOLD, undefined, { roundness: 3, outline: 1 });
  rivet(layer, 0.6, -4.6, 2.6, COPPER);
}

const mail_sleeve = (layer: Layer, length: number) =>
  paint_piece(
    layer,
    tube([
      [0, -2, 25],
      [0, length * 0.5, 25],
      [0, length, 21],
    ]),
    { ...chain_mail(0, length / 2, 30, 4.4), roundness: 11 },
  );

function forearm(layer: Layer, length: number, steel = STEEL) {
  paint_piece(
    layer,
    tube([
      [0, 0, 21],
      [0, length * 0.5, 20],
      [0, length, 14],
    ]),
    { ...chain_mail(0, 10, 26, 4.4), roundness: 9 },
  );
  plate(layer, `-11,6,1 11,6,1 9,${length - 2},1 -9,${length - 2},1`, steel, [[-11, 14], [11, 14], 0.55], {
    roundness: 6,
  });
  hem(layer, '-11.4,6,3.4 0,7,3.6 11.4,6,3.4');
  hem(layer, [
    [-9, length - 3, 3],
    [0, length - 2, 3.2],
    [9, length - 3, 3],
  ]);
  rivet(layer, 0, length * 0.56, 2, GOLD);
}

export function rarm1(layer: Layer) {
  down_limb(layer, NEAR.shoulder, NEAR.elbow, () => mail_sleeve(layer, 31));
  draw_within(layer, place(-33, -100, 0.26, 1.04), () => pauldron(layer));
}
export const rarm2 = (layer: Layer) => down_limb(layer, NEAR.elbow, NEAR.hand, () => forearm(layer, 26));
export const rarm3 = (layer: Layer) =>
  draw_within(layer, place(...NEAR.hand, HAMMER_LEAN, 1.36), () => fist(layer, GLOVE));
export function larm1(layer: Layer) {
  down_limb(layer, FAR.shoulder, FAR.elbow, () => mail_sleeve(layer, 28));
  draw_within(layer, place(40, -98, -0.5, 0.84), () => pauldron(layer));
}
export const larm2 = (layer: Layer) =>
  down_limb(layer, FAR.elbow, FAR.hand, () => forearm(layer, 24, '#5c6880'));
export const larm3 = (layer: Layer) =>
  draw_within(layer, place(83, -85, 0.3, 1.28), () => fist(layer, GLOVE));
