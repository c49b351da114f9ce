// The dwarf on the bear, in mail and teal cloth. The origin is at his hips.
import { chain_mail, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { boot, WORN_LEATHER } from '../shared/boots.ts';
import { COPPER, GOLD, STEEL, TEAL } from './gear.ts';

/**
 * Paints the rider's torso and the pieces of his leg, each function covering what moves as one
 * piece. The torso is built outwards: mail, coat, belt, buckle, rivets. The thigh's tube ends at
 * 27,15, which is also the rider_shin joint in rig.ts, and the knee cup lies around that point to
 * cover the join. Moving the knee means changing all three.
 */
export function rider_trunk(layer: Layer) {
  // The mail reaches x -28 and the coat only -17, so a strip of mail stays in view on that side.
  paint_piece(layer, outline('-25,6 -28,-10 -26,-28 -16,-41 2,-46 20,-42 29,-29 29,-12 24,7 0,12'), {
    ...chain_mail(0, -16, 40, 4.6),
    roundness: 17,
  });
  // A coat of teal cloth over the mail, open at the side.
  paint_piece(layer, outline('-14,10 -17,-10 -15,-30 -8,-43 10,-45 24,-38 29,-24 28,-8 24,9 6,13'), {
    material: 'cloth',
    colour: TEAL,
    roundness: 14,
    relief_height: 5,
    lip: { ...WORN_LEATHER, opacity: 0.2 },
    relief: (pen) => {
      fold(pen, '-8,-30 -6,-14 -10,4', 3);
      fold(pen, '10,-20 12,-8 8,6', 3);
    },
    // The gold border follows the coat's open edge a little inside it: at y -10 the edge is at -17
    // and the border at -13.6. If the outline changes, these points must follow.
    paint: (pen) => stroke(pen, '-10,-44 -12.6,-28 -13.6,-10 -10.6,12', 3.4, GOLD, 1, [1, 1]),
  });
  paint_piece(layer, tube('-27,-2,9 -8,4,9.6 12,5,9.6 27,-1,9', 8, false), {
    material: 'leather',
    colour: '#4e2e22',
    roundness: 3.4,
    lip: WORN_LEATHER,
  });
  paint_piece(layer, outline('2,-2,1 14,-2,1 14,11,1 2,11,1'), {
    material: 'metal',
    colour: GOLD,
    roundness: 3,
    outline: 1,
    relief_height: 2,
    // The sunk middle turns the plate into a frame. The plate spans 2 to 14 by -2 to 11 and the
    // hollow 5 to 11 by 1 to 8, which leaves 3 units on each side.
    relief: (pen) =>
      fill(
        pen,
        [
          [5, 1],
          [11, 1],
          [11, 8],
          [5, 8],
        ],
        SUNK,
        0.9,
      ),
  });
  for (const x of [-20, -10]) rivet(layer, x, x * -0.12 - 0.6, 1.7, GOLD);
}

export function rider_boot(layer: Layer) {
  // The shared boot has its own coordinates, so it is moved below the greave and scaled to 0.95.
  draw_within(layer, place(25, 57, 0.1, 0.95), () => boot(layer, '#5c3824'));
}

/** A greave and a knee cup. */
export function rider_shin(layer: Layer) {
  paint_piece(layer, outline('15,18 36,16 37,30 33,43,1 16,43,1 14,30'), {
    material: 'metal',
    colour: STEEL,
    roundness: 8,
    relief_height: 2.4,
    lip: { width: 0.8, opacity: 0.6 },
    relief: (pen) => stroke(pen, '27,16 28,30 26,44', 3, RAISED, 0.9, [1, 1]),
    // The copper trim lies just above the greave's lower edge at y 43.
    paint: (pen) => stroke(pen, '14,40.6 25,42 35,40.6', 3.6, COPPER, 1, [1, 1]),
  });
  // The knee cup reaches down to y 29, over the greave's top at 16 to 18, and so it must come
  // second.
  paint_piece(layer, outline('18,5,1 34,4,1 40,12 38,24,1 28,29 19,24,1'), {
    material: 'metal',
    colour: COPPER,
    roundness: 6,
    relief_height: 2.4,
    lip: { width: 0.9, opacity: 0.5, colour: '#ffd0a0' },
    relief: (pen) => stroke(pen, '28,4 31,15 28,28', 3, RAISED, 0.9, [1, 1]),
  });
  rivet(layer, 23, 10, 1.5, GOLD);
  rivet(layer, 23, 20, 1.5, GOLD);
}

export function rider_thigh(layer: Layer) {
  // The leather stays visible only towards the knee, since the skirt below covers it up to about x
  // 19.
  paint_piece(layer, tube('-6,5,24 12,8,25 27,15,19'), {
    material: 'leather',
    colour: '#6b4630',
    roundness: 11,
    relief_height: 4,
    lip: WORN_LEATHER,
    relief: (pen) => {
      fold(pen, '4,-6 8,4 5,16', 3);
      fold(pen, '16,-4 19,6 16,18', 2.6);
    },
  });
  // The skirt of the mail lies over the thigh.
  const skirt = '-20,0 -6,-7 8,-6 19,-3 19,6 15,22,1 8,19 0,23,1 -8,19 -18,20,1 -24,10';
  // The keys after the spread win, so roundness and outline hold whatever chain_mail returns.
  paint_piece(layer, outline(skirt), { ...chain_mail(0, 6, 30, 4.6, 0.2), roundness: 9, outline: 1.1 });
}
