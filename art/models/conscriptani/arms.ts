// The recruit's padded sleeves. Straw sticks out of one elbow.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { along } from '../shared/limbs.ts';
import { BLUE, BRASS, CREAM, CRIMSON } from './colours.ts';
import { ELBOW, FAR_ELBOW, FAR_HAND, FAR_SHOULDER, HAND, SHOULDER } from './joints.ts';

/** A padded sleeve, quilted along the arm; it wrinkles towards the elbow. */
function sleeve(
  layer: Layer,
  from: Point,
  to: Point,
  wide: number,
  colour: string,
  seam: string,
  bend: number,
) {
  // Inside the callback x runs along the arm from the first joint, and y runs across it, so one
  // drawing fits an arm at any angle.
  along(layer, from, to, (length) => {
    // The sleeve runs 5 units past the second joint and 7 before the first, with its rounded tips
    // 3 further, so neighbouring sleeves overlap at the elbow.
    const end = length + 5;
    // Turns fractions of length and width into a point: with length 40 and width 19, at(0.3, -0.1)
    // gives 12,-1.9.
    const at = (x: number, y: number) => `${length * x},${wide * y}`;
    // The seams start before the sleeve and end beyond it, so they run off both ends. They spread
    // by 1.2 near the upper bulge and close to 0.8 at the far end, as the outline does.
    const lines = [-0.34, -0.1, 0.14, 0.36].map(
      (y) => `${at(-0.3, y)} ${at(0.3, y * 1.2)} ${at(0.8, y)} ${at(1.3, y * 0.8)}`,
    );
    // The sleeve is widest at 0.3 of its length, 1.08 times the given width, so about 20.5 for 19.
    const shape = `-7,${-wide * 0.42} ${length * 0.3},${-wide * 0.56} ${end},${-wide * 0.4} ${end + 3},0 ${end},${wide * 0.4} ${length * 0.3},${wide * 0.52} -7,${wide * 0.42} -10,0`;
    paint_piece(layer, outline(shape), {
      material: 'cloth',
      colour,
      roundness: wide * 0.5,
      relief_height: 4.2,
      relief_blur: 0.5,
      relief: (pen) => {
        for (const line of lines) stroke(pen, line, 1.6, SUNK, 1, [1, 1]);
        // These raised strokes lie between neighbouring seams, for example -0.22 between -0.34 and
        // -0.1, and make the padding swell.
        for (const y of [-0.22, 0.02, 0.25])
          stroke(pen, `${at(-0.3, y)} ${at(0.3, y * 1.2)} ${at(1.2, y)}`, 3, RAISED, 0.6, [1, 1]);
        // Creases in the bend of the elbow.
        for (const x of [0.74, 0.9]) {
          // Only the sign of bend counts. An upper arm passes 1 and creases at 0.74 and 0.9, near
          // its end; a forearm passes -1 and creases at 0.26 and 0.1, because its elbow is at the
          // start.
          const crease = bend > 0 ? x : 1 - x;
          stroke(
            pen,
            `${at(crease, 0.6)} ${at(crease + 0.02, 0.25)} ${at(crease, -0.1)}`,
            2.2,
            SUNK,
            0.9,
            [1, 0],
          );
        }
      },
      paint: (pen) => {
        // The thread follows the same lines as the grooves, so it stays at the bottom of them.
        for (const line of lines) stroke(pen, line, 0.8, seam, 0.6, [1, 1]);
      },
    });
  });
}

export function near_upper_arm(layer: Layer) {
  sleeve(layer, SHOULDER, ELBOW, 19, CREAM, '#6b4c3a', 1);
  // A padded wing where the sleeve is sewn on. It separates the pale sleeve from the pale collar.
  paint_piece(layer, outline('-15,-141 -6,-147 4,-143 9,-132 8,-121,1 1,-119 -3,-129 -9,-136 -18,-136,1'), {
    material: 'cloth',
    colour: BLUE,
    roundness: 5,
    relief_height: 4,
    lip: { width: 1, opacity: 0.35, colour: '#a8c8ff' },
    relief: (pen) => {
      for (const seam of [
        '-13,-145 -11,-134',
        '-6,-150 -5,-132',
        '4,-146 -1,-130',
        '11,-136 0,-126',
        '12,-126 0,-122',
      ])
        stroke(pen, seam, 1.7, SUNK, 1, [1, 1]);
    },
    paint: (pen) => stroke(pen, '-18,-137.4 -9,-137 -3,-130 1,-119', 2, BRASS, 1, [1, 1]),
  });
}

export function near_forearm(layer: Layer) {
  // The sleeve ends at a fixed point, while the cuff below is measured to HAND. Moving that joint
  // shifts the cuff but not the end of the sleeve.
  sleeve(layer, ELBOW, [-16, -100], 15.4, CREAM, '#6b4c3a', -1);
  // A patch on the elbow, with straw sticking out of the seam.
  draw_within(layer, place(ELBOW[0] + 3, ELBOW[1] - 1, -0.6), () => {
    // The stalks start around the patch's edge and are painted before it, so it hides their lower
    // ends.
    for (const stalk of [
      '-6,-6,2 -11,-10,1.6 -13,-15,0.4',
      '-7,-3,2 -13,-5,1.6 -17,-9,0.4',
      '-4,-7,2 -6,-12,1.6 -6,-17,0.4',
    ])
      paint_piece(layer, tube(stalk, 5), {
        material: 'bone',
        colour: '#dcb050',
        roundness: 1,
        outline: 0.6,
        shadow: 0.2,
      });
    paint_piece(layer, outline('-7,-7,1 6,-7.6,1 7.4,6,1 -6,7,1'), {
      material: 'leather',
      colour: '#8a5430',
      roundness: 3,
      outline: 0.8,
      // Each stitch crosses an edge of the patch, as from y -9 to -5 over the top edge near -7.
      glaze: (pen) => {
        for (const stitch of [
          '-4,-9 -4,-5',
          '1,-9 1,-5',
          '5,-6 9,-6',
          '5,0 9,0',
          '4,8 4,4',
          '-2,8.6 -2,4.6',
          '-9,3 -5,3',
          '-9,-2 -5,-2',
        ])
          stroke(pen, stitch, 0.9, '#f0dcb0', 0.9, [1, 1]);
      },
    });
  });
  // The cuff is a band reaching from about 15 to 7 units short of the hand, whatever the length of
  // the arm.
  along(layer, ELBOW, HAND, (length) =>
    paint_piece(
      layer,
      outline(
        `${length - 15},-8.4,1 ${length - 8},-7,1 ${length - 7},0 ${length - 8},7,1 ${length - 15},8.4,1 ${length - 14},0`,
      ),
      {
        material: 'cloth',
        colour: CRIMSON,
        roundness: 4,
        outline: 0.9,
      },
    ),
  );
}

/**
 * The far sleeves are narrower than the near ones, 17 against 19 here and 14 against 15.4 below
 * the elbow.
 */
export const far_upper_arm = (layer: Layer) => sleeve(layer, FAR_SHOULDER, FAR_ELBOW, 17, BLUE, '#14244e', 1);

export function far_forearm(layer: Layer) {
  sleeve(layer, FAR_ELBOW, FAR_HAND, 14, BLUE, '#14244e', -1);
}

/** Two lames on the shoulder. */
export function shoulder_plate(layer: Layer) {
  // The lower lame comes first, so the upper one overlaps it.
  for (const shape of [
    '-20,-132 -10,-142 3,-136 2,-122 -8,-121 -19,-123',
    '-15,-137 -6,-147 7,-143 10,-131 2,-127 -8,-130',
  ])
    paint_piece(layer, outline(shape), {
      material: 'metal',
      colour: '#a9b6cc',
      roundness: 6,
      lip: { width: 1, opacity: 0.65 },
    });
  rivet(layer, -2, -139, 1.8);
}
