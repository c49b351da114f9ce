// The bowman's near arm: a quilted sleeve, a disc on the shoulder, a bracer.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { knee_plate, WORN_LEATHER as WORN } from '../shared/boots.ts';
import { folds, quilting, sleeve } from '../shared/cloth.ts';
import { plain } from '../shared/details.ts';
import { fist } from '../shared/hands.ts';
import { BLADE } from '../shared/palette.ts';
import { LEAN, NOCK } from './bow.ts';
import { BLUE, CREAM, DARK, GLOVE, GOLD, LEATHER, RED, STEEL } from './colours.ts';

/**
 * In radians, about 28.6 degrees. The figure converts the same value for the `turn` of the sword's
 * part, so the picture and its placing cannot drift apart.
 */
export const SWORD_LEAN = 0.5;

/** The near upper arm: a quilted sleeve under the cap of the surcoat and a steel disc. */
export function near_upper_arm(layer: Layer) {
  // Painted first, because the cap of the surcoat and then the disc have to lie over its upper
  // end.
  paint_piece(layer, tube('-7,-136,19 -7,-119,18 -3,-103,14.6'), {
    material: 'cloth',
    colour: CREAM,
    roundness: 8,
    relief_height: 3.6,
    relief_blur: 0.4,
    lip: { width: 0.9, opacity: 0.4, colour: '#fff6e0' },
    // The two rows of points are the left and right edges of the sleeve. They lie slightly outside
    // it, so that the quilting runs right up to the outline.
    relief: (pen) =>
      quilting(
        pen,
        [
          [-17, -138],
          [-16, -120],
          [-11, -100],
        ],
        [
          [4, -138],
          [4, -120],
          [6, -102],
        ],
        4,
      ),
  });
  paint_piece(layer, outline('-18,-128 -17,-140 -8,-146.6 2,-143 6,-134 5,-124 0,-127 -6,-122 -12,-126'), {
    material: 'cloth',
    colour: BLUE,
    roundness: 9,
    outline: 1.1,
    relief_height: 4,
    lip: { width: 1, opacity: 0.4, colour: '#a8c4ff' },
    relief: (pen) => folds(pen, ['-8,-146 -11,-136 -14,-126'], ['-3,-144 -3,-134 -4,-124'], 4),
    // Follows the lower edge of the cap about 2 units above it, so the whole width of the gold
    // band stays on the cloth. Move it along with the outline.
    paint: (pen) => stroke(pen, '-19,-130 -12,-128.2 -6,-124.4 0,-129 7,-126', 2.4, GOLD, 1, [1, 1]),
  });
  paint_piece(layer, ellipse(-6, -136, 7.4, 7.8, 0.2), {
    material: 'metal',
    colour: STEEL,
    roundness: 8,
    outline: 1.1,
    lip: { width: 1, opacity: 0.7 },
    relief_height: 2,
    relief: (pen) => {
      for (let ray = 0; ray < 8; ray++) {
        // Eight rays, 45 degrees apart, turned by the same 0.2 as the disc. The first ends at
        // about (1.8, -134.4). At a length of 8 they reach just past the rim, which is 7.4 by 7.8.
        const angle = (ray / 8) * Math.PI * 2 + 0.2;
        stroke(
          pen,
          `-6,-136 ${-6 + Math.cos(angle) * 8},${-136 + Math.sin(angle) * 8}`,
          1.6,
          RAISED,
          0.8,
          [0.3, 1],
        );
      }
    },
  });
  // Covers the point where the rays meet.
  rivet(layer, -6, -136, 2);
}

/**
 * The wrist is worked out from `NOCK`, so the hand stays at the end of the arrow if the bow
 * changes. The elbow and the straps have fixed points: moving `NOCK` far would stretch the forearm
 * and leave the straps behind.
 */
export function near_forearm(layer: Layer) {
  const [x, y] = NOCK;
  sleeve(layer, `-3,-102,14.6 14,-105,15 ${x - 6},${y + 1},10.6`, CREAM, []);
  // A little wider than the sleeve beneath, 11.6 against 10.6 at the wrist, so no cloth shows
  // along its sides. It starts farther from the elbow and leaves some of the sleeve in view there.
  paint_piece(layer, tube(`9,-104,16 22,-109,15 ${x - 5},${y + 1},11.6`, 8, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 7,
    relief_height: 2,
    lip: WORN,
    paint: (pen) => stroke(pen, `11,-108.6 23,-113 ${x - 5},${y - 2}`, 0.8, '#f0c088', 0.8, [1, 1]),
  });
  for (const strap of ['13,-113.6,3 16,-106,3 16,-97.6,3', '25,-118,2.8 28,-111,2.8 28.4,-103,2.8'])
    plain(layer, tube(strap, 8), 'leather', DARK, 1.4, 0.7);
  // A steel cup covers the elbow.
  draw_within(layer, place(-3.4, -101.6, 1.9, 0.92), () => knee_plate(layer, STEEL));
  // Last, so that the fist covers the ends of sleeve and bracer. It leans with the bow, not with
  // the sword.
  draw_within(layer, place(x, y, LEAN, 0.88), () => fist(layer, GLOVE));
}

/** The short sword in his fist, pointing up. */
export function held_sword(layer: Layer) {
  // The origin is the middle of the fist, the same point as in `near_forearm`, so the hilt lies in
  // the hand. The blade goes up from there to y -68 and the pommel sits at y 10.
  draw_within(layer, place(...NOCK, SWORD_LEAN), () => {
    paint_piece(layer, outline('-4.4,-6,1 -4.6,-50 0,-68,1 4.6,-50 4.4,-6,1'), {
      material: 'metal',
      colour: BLADE,
      roundness: 4,
      edge_softness: 0.1,
      outline: 1.1,
      relief_height: 1.4,
      // The groove stops at y -50, where the blade begins to narrow to its point.
      relief: (pen) => stroke(pen, '0,-8 0,-50', 2.4, SUNK, 0.9, [1, 0]),
    });
    plain(layer, tube('0,8,5 0,-6,5'), 'leather', RED, 2.4, 0.9);
    // Painted after blade and grip, because both end at y -6 and the guard has to hide the joint.
    plain(layer, tube('-11,-7,3.6 0,-6,4.6 11,-7,3.6'), 'metal', GOLD, 2, 0.9);
    plain(layer, ellipse(0, 10, 4), 'metal', GOLD, 3.6, 0.9);
  });
}

/**
 * Only a sleeve that narrows from 17 to 13.4, with two folds across it. The hand at the end of
 * this arm is painted by `bow.hand` as a part of its own.
 */
export const far_upper_arm = (layer: Layer) =>
  sleeve(layer, '22,-138,17 33,-129,16 44,-118,13.4', CREAM, [
    '30,-139 33,-129 29,-121',
    '39,-131 40,-122 36,-114',
  ]);
