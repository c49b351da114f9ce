// The dancer's legs, in high laced boots and on their toes.

import { lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { RAISED, spot, stroke } from '../../tools/strokes.ts';
import { light_foot } from '../shared/boots.ts';
import { into_foot, limb } from '../shared/limbs.ts';
import { BLUSH, GOLD, LEATHER, skin } from './colours.ts';

type Two = readonly [Point, Point];

/** Rings of golden lace around a boot, from one point of the leg to another. */
function lace(layer: Layer, [from, to]: Two, rings: number, half: number) {
  // The mode 'source-atop' lets paint land only where the layer already has some. That trims the
  // rings, which may be wider than the leg, to its edge, and it is why the shin must be painted
  // before its lace.
  draw_on(
    layer,
    (pen) => {
      // The two points must differ: with a length of 0 the direction below would be NaN.
      const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
      const [dx, dy] = [(to[0] - from[0]) / length, (to[1] - from[1]) / length];
      for (let ring = 0; ring < rings; ring++) {
        // The half step centres the rings in equal shares of the way. On the near shin the length
        // is about 33.6, so four rings lie at about 4.2, 12.6, 21 and 29.4.
        const along = (length * (ring + 0.5)) / rings;
        // Turns leg units into layer units: `down` runs along the leg and `across` at right angles
        // to it. For a leg pointing straight down, a positive `across` goes to the right.
        const at = (across: number, down: number): Point => [
          from[0] + dx * (along + down) + dy * across,
          from[1] + dy * (along + down) - dx * across,
        ];
        // The dark stroke lies one unit further down the leg than the golden one painted over it,
        // so a rim of shadow shows below the lace.
        stroke(pen, [at(half, -1), at(0, 2.4), at(-half, -2)], 2.4, '#2c1418', 0.6, [1, 1]);
        stroke(pen, [at(half, -2), at(0, 1.4), at(-half, -3)], 1.3, GOLD, 1, [1, 1]);
      }
    },
    'source-atop',
  );
}

const boot = {
  material: 'leather',
  colour: LEATHER,
  roundness: 7,
  relief_height: 3,
  lip: { width: 0.9, opacity: 0.4, colour: '#ffd0a0' },
} satisfies PieceStyle;

/** The thigh is bare above. Below, the high boot ends in a leaf over the knee, which hides the joint. */
function thigh(layer: Layer, bare: Point[], top: Point[], knee: Point, turn: number) {
  // The order hides the seams: the boot's top overlaps the end of the bare thigh, and the leaf
  // painted last covers both at the knee.
  paint_piece(layer, bare, {
    ...skin,
    roundness: 11,
    relief_height: 4,
    relief_blur: 0.8,
    // Measured from the knee, so it follows each leg: with the near knee at (14,-58) the blush is
    // centred on (10,-70).
    paint: (pen) => spot(pen, knee[0] - 4, knee[1] - 12, 12, 10, BLUSH, 0.3),
  });
  paint_piece(layer, top, boot);
  // The leaf is drawn around its own origin, then moved to the knee and turned to suit the slant
  // of the leg.
  draw_within(layer, place(...knee, turn), () => {
    paint_piece(layer, outline('0,-13,1 6.6,-5 7,2 4,8 0,14,1 -4.6,8 -7,2 -6.6,-5'), {
      ...boot,
      colour: lighter(LEATHER, 0.16, '#d08850'),
      roundness: 6,
      outline: 1,
      relief: (pen) => stroke(pen, '0,-12 1,2 0,12', 2, RAISED, 1),
      paint: (pen) =>
        stroke(pen, '0,-12 -6.2,-4.6 -6.6,2 -4.2,8 0,13.4 3.6,8 6.6,2 6.2,-4.6 0,-12', 1.5, GOLD, 1, [1, 1]),
    });
  });
}

export const near_thigh = (layer: Layer) =>
  thigh(
    layer,
    limb('-5,-90,12,13 0,-78,12,12 7,-67,9.8,9.6 12,-58,7.4,7.4'),
    limb('11.6,-60,8.4,8.6 13,-54,7,7.2'),
    [14, -58],
    0.45,
  );

/**
 * The points given to `into_foot` repeat the first and last points of the limb, so change them
 * together.
 */
export function near_shin(layer: Layer) {
  paint_piece(layer, limb('13,-56,6,6.6 7,-43,5.8,8.8 -4,-28,4.8,7 -13,-17,4.2,4.6'), {
    ...boot,
    ...into_foot([13, -56], [-13, -17]),
  });
  // Starts below the knee and stops short of the ankle, which leaves the leaf and the foot free of
  // rings.
  lace(
    layer,
    [
      [8, -46],
      [-12, -19],
    ],
    4,
    9,
  );
}

export const near_foot = (layer: Layer) =>
  draw_within(layer, place(-14, -16.5), () => light_foot(layer, LEATHER, GOLD));

export const far_thigh = (layer: Layer) =>
  thigh(
    layer,
    limb('10,-90,10,11 24,-77,9.4,10 38,-64,7,7'),
    limb('37,-66,7.4,7.8 41,-61,6.4,6.8'),
    [41, -65],
    -0.6,
  );

export function far_shin(layer: Layer) {
  paint_piece(layer, limb('40,-62,5.8,6.6 50,-47,5.2,8 62,-25,4,4.4'), {
    ...boot,
    ...into_foot([40, -62], [62, -25]),
  });
  lace(
    layer,
    [
      [45, -54],
      [61, -28],
    ],
    4,
    9,
  );
}

/**
 * Turned by 0.3 and shrunk to 0.95 about the ankle, the same point as the far foot's joint in the
 * rig.
 */
export const far_foot = (layer: Layer) =>
  draw_within(layer, place(62, -25, 0.3, 0.95), () => light_foot(layer, LEATHER, GOLD));
