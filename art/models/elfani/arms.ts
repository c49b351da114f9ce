// The hunter's linen sleeves and bracers, and the leather leaves on his shoulder.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { at_each } from '../shared/details.ts';
import { palm, slim_fist, thumb } from '../shared/hands.ts';
import { limb } from '../shared/limbs.ts';
import { GRIP, NOCK, TILT } from './bow.ts';
import { DARK_GLOVE, GOLD, hide, LINEN } from './colours.ts';

/**
 * Kept as a constant because the forearm needs this very shape for runs_into, so that the two
 * pieces of sleeve join as one cloth.
 */
const FAR_UPPER = limb('22,-139,6,6 38,-137,5.4,5.6 52,-136,4.4,4.6');

export const far_upper_arm = (layer: Layer) =>
  paint_piece(layer, FAR_UPPER, { material: 'cloth', colour: LINEN, roundness: 6 });

export function far_forearm(layer: Layer) {
  // The forearm begins at x 51, just short of the upper arm's end at 52, so the two overlap at the
  // elbow and no gap can show. The open_at point sits in the same place.
  paint_piece(layer, limb('51,-136,5,5.2 58,-136,5.4,5.8 64,-136,4.4,4.4'), {
    material: 'cloth',
    colour: LINEN,
    roundness: 6,
    runs_into: [FAR_UPPER],
    open_at: [[49, -136, 8]],
    shadow: 0,
  });
  // The bracer follows the sleeve it covers and narrows towards the wrist, from 12 to 7. It has to
  // be painted after the sleeve.
  paint_piece(layer, tube('56,-136,12 67,-136,9.8 76,-136,7', 8, false), {
    ...hide,
    roundness: 5,
    paint: (pen) => {
      for (const x of [57, 63, 69])
        stroke(pen, `${x},-144 ${x + 1.6},-136 ${x},-128`, 1.3, GOLD, 0.95, [1, 1]);
    },
  });
  // Just the palm and the thumb are drawn here. The fingers belong to grip in bow.ts, so the bow
  // can lie between the two halves of the hand. Both use GRIP and TILT, which keeps them lined up.
  draw_within(layer, place(...GRIP, TILT, 0.8), () => {
    palm(layer, { colour: DARK_GLOVE });
    thumb(layer, { colour: DARK_GLOVE });
  });
}

/**
 * The arm goes back and up from the shoulder to an elbow at -41,-154. The forearm starts beside
 * that point and returns to the string, as in a drawn shot.
 */
const NEAR_UPPER = limb('-12,-139,7,7 -24,-144,6,6.4 -41,-154,4.4,4.8');

/** A wide linen sleeve with leather leaves on the shoulder. */
export function near_upper_arm(layer: Layer) {
  paint_piece(layer, NEAR_UPPER, {
    material: 'cloth',
    colour: LINEN,
    roundness: 7,
    relief_height: 4,
    relief_blur: 0.6,
    relief: (pen) => {
      stroke(pen, '-22,-149 -25,-142 -24,-134', 2.2, SUNK, 0.7);
      stroke(pen, '-31,-149 -33,-142 -31,-136', 2.2, SUNK, 0.7);
    },
  });
  // The numbers of an entry are a place, a turn and a size. The second leaf is larger and partly
  // covers the first.
  at_each(layer, '-13,-140,-1.85,1.2 -7,-138,-1.7,1.35', () => shoulder_leaf(layer));
}

function shoulder_leaf(layer: Layer) {
  // The leaf is drawn around the origin with its tip upwards, and at_each puts it in place. The
  // green must follow the spread of hide to replace the colour that hide may bring.
  paint_piece(layer, outline('0,7,1 8,2 8,-7 0,-18,1 -8,-7 -8,2'), {
    ...hide,
    colour: '#4f8a3a',
    roundness: 6,
    relief: (pen) => {
      stroke(pen, '0,6 0,-16', 2, RAISED, 1, [1, 0.2]);
      // Three pairs of veins leave the midrib and rise by 5 units on their way out: the pair at y
      // 3 ends at -7,-2 and 7,-2, just inside the edge at 8.
      for (const y of [3, -3, -8])
        for (const side of [-1, 1]) stroke(pen, `0,${y} ${side * 7},${y - 5}`, 1.2, SUNK, 0.8);
    },
    // The gold follows the outline slightly inside it, at 7.6 instead of 8, and returns to its
    // first point to close the rim.
    paint: (pen) => stroke(pen, '0,6 7.6,1.6 7.6,-7 0,-17 -7.6,-7 -7.6,1.6 0,6', 1.6, GOLD, 1, [1, 1]),
  });
}

export function near_forearm(layer: Layer) {
  paint_piece(layer, limb('-42,-154,4.6,5 -33,-153.4,5.4,6 -22,-152,4.6,4.8'), {
    material: 'cloth',
    colour: LINEN,
    roundness: 6,
  });
  paint_piece(layer, tube('-33,-153.4,13 -18,-151.6,10.4 -4,-149.6,7.4', 8, false), {
    ...hide,
    roundness: 5,
    paint: (pen) => {
      // The bands run from y -160 to -144, longer than the bracer is wide, so they reach both of
      // its edges.
      for (const x of [-31.4, -24, -17, -10])
        stroke(pen, `${x},-160 ${x + 1.6},-152 ${x - 1},-144`, 1.3, GOLD, 0.95, [1, 1]);
    },
  });
}

/**
 * The fist is tied to NOCK, one unit behind it, and turned by 0.15, nearly the angle of the nocked
 * arrow. If the string is held elsewhere, the hand follows, but the sleeve above has its own fixed
 * points.
 */
export const near_hand = (layer: Layer) =>
  draw_within(layer, place(NOCK[0] - 1, NOCK[1], 0.15), () => slim_fist(layer, DARK_GLOVE, 'leather', 0.8));
