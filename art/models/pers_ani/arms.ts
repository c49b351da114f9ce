// Arms in steel, and the sword.
import { chain_mail, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { fist } from '../shared/hands.ts';
import { down_limb, GOLD, hem, plate, scratches } from '../shared/war_gear.ts';
import { STEEL } from './colours.ts';
import { FAR, NEAR, SWORD_LEAN } from './rig.ts';

const GAUNTLET = { colour: '#8a96ac', material: 'metal' as const };

function forearm(layer: Layer) {
  plate(layer, '-7,2 0,-1 8,2 8.8,11 7,25 5,35,1 -5,35,1 -7.6,24 -9.6,11', STEEL, [[-9, 16], [9, 16], 0.6], {
    paint: (pen) => scratches(pen, [[1, 15]]),
  });
  hem(layer, '-8.6,10,2.2 0,13,2.4 8.8,10,2.2');
  plate(layer, '-10.6,19,1 0,23 10.6,19,1 8,29 5.8,37 -5.8,37 -8,29', STEEL, [[-10, 26], [10, 26], 0.55], {
    roundness: 4,
  });
  hem(layer, '-11,19.4,3 0,23.4,3.2 11,19.4,3');
}

/** The elbow: a fan, with an edged cup over it. It belongs to the upper arm, which lies in front. */
function elbow(layer: Layer) {
  plate(layer, '2,-8 10,-13,1 12,-4 18,1,1 11,5 8,11,1 1,6', GOLD, undefined, { roundness: 3 });
  plate(layer, '-9,-5 -3,-11 6,-9 9.6,-1 6,7 -3,10,1 -10,4', STEEL, undefined, {
    roundness: 8,
    relief_height: 2.4,
    relief: (pen) => {
      for (let ray = 0; ray < 7; ray++) {
        const [x, y] = [Math.cos(ray * 0.9), Math.sin(ray * 0.9)];
        stroke(
          pen,
          [
            [x * 2, y * 2],
            [x * 7, y * 7],
            [x * 12, y * 12],
          ],
          1.8,
          SUNK,
          0.9,
          [0.2, 1],
        );
      }
    },
  });
  rivet(layer, 0, -0.4, 1.8, GOLD);
}

export function rarm1(layer: Layer) {
  down_limb(layer, NEAR.shoulder, NEAR.elbow, () => {
    paint_piece(layer, tube('0,-4,20 0,16,18 0,35,15'), { ...chain_mail(0, 16, 30, 4.2), roundness: 9 });
  });
  down_limb(layer, NEAR.elbow, NEAR.hand, () => elbow(layer), 1.06);
  draw_within(layer, place(-10, -134, -0.16), () => {
    for (const [y, half] of [
      [17, 12.6],
      [10, 14.6],
    ]) {
      plate(
        layer,
        `${-half},${y - 8} 0,${y - 3} ${half},${y - 8},1 ${half - 1},${y + 1},1 0,${y + 6} ${-half + 1},${y + 1},1`,
        STEEL,
        [[-half, y], [half, y], 0.5],
        { roundness: 3.6 },
      );
      hem(layer, `${-half + 0.6},${y + 0.6},2.2 0,${y + 5.4},2.4 ${half - 0.6},${y + 0.6},2.2`);
    }
    plate(layer, '-18,4 -18,-6 -12,-15 0,-18.6 12,-15 18,-5 17.4,5 0,10', STEEL, undefined, {
      roundness: 14,
      outline: 1.25,
      relief_height: 2.4,
      relief: (pen) => {
        for (const x of [-12, -5, 2, 9])
          stroke(pen, `${x * 0.3},-19 ${x * 0.9},-8 ${x * 1.35},9`, 3, RAISED, 0.9, [0.2, 0.9]);
        for (const x of [-8.6, -1.6, 5.4, 12.4])
          stroke(pen, `${x * 0.3},-19 ${x * 0.9},-8 ${x * 1.3},9`, 1.6, SUNK, 0.9, [0.1, 0.9]);
      },
    });
    hem(layer, '-18.6,3.6,3.4 -9,8,3.6 0,9.6,3.8 9,8,3.6 18,4.4,3.4');
    for (const x of [-10, 10]) rivet(layer, x, 7.4, 1.5, STEEL);
  });
}

export const rarm2 = (layer: Layer) => down_limb(layer, NEAR.elbow, NEAR.hand, () => forearm(layer), 0.98);

export const rarm3 = (layer: Layer) =>
  draw_within(layer, place(...NEAR.hand, SWORD_LEAN, 1.02), () => fist(layer, GAUNTLET));

export function weapon(layer: Layer) {
  draw_within(layer, place(...NEAR.hand, SWORD_LEAN), () => {
    const blade = '-6.6,-13,1 -6,-60 -4.8,-94 0,-108,1 4.8,-94 6,-60 6.6,-13,1';
    paint_piece(layer, outline(blade), {
      material: 'metal',
      colour: '#c8d2e0',
      roundness: 6,
      edge_softness: 0.05,
      outline: 1.2,
      relief_height: 2,
      relief: (pen) => stroke(pen, '0,-12 0,-44 0,-74', 3, SUNK, 0.9, [1, 0.4]),
      paint: (pen) => {
        fill(pen, outline('0.4,-10,1 0.4,-108,1 5,-94 7.4,-12,1'), '#7c8ca6', 0.75);
        for (const y of [-36, -58, -82]) stroke(pen, `-6,${y} -3,${y - 2}`, 1, '#ffffff', 0.9);
      },
    });
    paint_piece(layer, tube('0,16,5.4 0,2,6 0,-10,5.4'), {
      material: 'leather',
      colour: '#7a2028',
      roundness: 2.6,
      outline: 0.9,
    });
    hem(layer, '-19,-17,4 -15,-13,5.4 -7,-11,4.6 0,-11,6 7,-11,4.6 15,-13,5.4 19,-17,4', GOLD, {
      roundness: 2.6,
      outline: 1.1,
    });
    paint_piece(layer, ellipse(0, 18.4, 5.6), {
      material: 'metal',
      colour: GOLD,
      roundness: 5,
      outline: 1.1,
    });
    for (const [y, size] of [
      [-11.4, 2.6],
      [18.4, 2.6],
    ])
      paint_piece(layer, ellipse(0, y, size), {
        material: 'leather',
        colour: '#d02a34',
        roundness: 2.4,
        gloss: 1,
        outline: 0.6,
      });
  });
}

export const larm1 = (layer: Layer) =>
  down_limb(layer, FAR.shoulder, FAR.elbow, () => {
    paint_piece(layer, tube('0,-4,18 0,16,17 0,32,14'), { ...chain_mail(0, 16, 30, 4), roundness: 8 });
    plate(layer, '-13,4 -12,-8 0,-13 12,-8 14,4 0,10', STEEL, [[-13, 0], [14, 0], 0.5], { roundness: 9 });
    hem(layer, '-13,4,3 0,9.6,3.2 14,4,3');
    draw_within(layer, place(0, 32, -0.3, 0.9), () => elbow(layer));
  });

export const larm2 = (layer: Layer) => down_limb(layer, FAR.elbow, FAR.hand, () => forearm(layer), 0.84);

export const larm3 = (layer: Layer) =>
  draw_within(layer, place(FAR.hand[0] + 3, FAR.hand[1], 0.2, 1.02), () => fist(layer, GAUNTLET));
