// Head, coat, legs and sword of the skeleton crossbowman.
import { FACTIONS } from '../../tools/factions.ts';
import { chain_mail, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { bone, bone_knob } from '../shared/bones.ts';
import { boot, WORN_LEATHER } from '../shared/boots.ts';
import { HEAD_LINE } from '../shared/face.ts';
import { BRASS, DARK_LEATHER, RUST } from '../shared/palette.ts';
import { skull } from '../shared/skull.ts';

const COAT = FACTIONS.necromancer.main;
const SIGN = FACTIONS.necromancer.second;
const BOOTS = '#4c3a30';

export const HIP: Point = [-15, -86];
export const KNEE: Point = [-28, -44];
export const ANKLE: Point = [-35, -13];
export const FAR_HIP: Point = [-3, -87];
export const FAR_KNEE: Point = [6, -48];
export const FAR_ANKLE: Point = [8, -20];

/**
 * The wishes are spread last and win over the defaults; a `lip` given there replaces the whole
 * lip. Widths are in the units of the head, which is shrunk by 0.268, so a lip of 2.4 ends up
 * about 0.64 wide.
 */
const iron = (wishes: Partial<PieceStyle>): PieceStyle => ({
  material: 'rust',
  colour: '#7b7480',
  roundness: 14,
  outline: HEAD_LINE,
  lip: { width: 2.4, opacity: 0.5, colour: '#f0e0d0' },
  ...wishes,
});

/** Paints the skull under a broad iron hat that comes down to the eyes. */
export function head(layer: Layer) {
  draw_within(layer, place(5, -144, 0.05, 0.268), () => {
    // From back to front come the skull, the crown of the hat, the brim over the crown's lower
    // edge, and the rivets.
    skull(layer, { missing_teeth: [3] });
    paint_piece(
      layer,
      outline('-43,-20 -38,-46 -14,-63 12,-62 30,-48 36,-24 4,-16'),
      iron({
        relief_height: 5,
        relief: (pen) => {
          stroke(pen, '6,-64 10,-42 10,-18', 6, RAISED, 0.9, [1, 1]);
          spot(pen, -18, -40, 8, 6, SUNK, 0.9);
        },
        paint: (pen) => {
          spot(pen, -26, -30, 18, 16, '#5a3a34', 0.7);
          spot(pen, 22, -40, 12, 10, '#8a5a44', 0.5);
        },
      }),
    );
    paint_piece(
      layer,
      outline('-56,-12,1 -38,-25 -8,-30 26,-30 46,-24 54,-15,1 36,-17 6,-17 -24,-12 -42,-6'),
      iron({
        roundness: 6,
        paint: (pen) => spot(pen, -30, -14, 20, 8, '#5a3a34', 0.6),
      }),
    );
    // The rivets follow the arch of the brim: the middle one sits at y -33, the outer two, 24
    // units away, at about -30.1.
    for (const x of [-20, 4, 28]) rivet(layer, x, -33 + Math.abs(x - 4) * 0.12, 2.6, BRASS);
  });
}

/** Paints the mail on the shoulders, with a little rust. */
export function collar(layer: Layer) {
  const shape =
    '-26,-124 -21.4,-133 -8,-139.4 4,-139 8,-131 7,-121,1 2,-124 -3,-118.6,1 -8,-122 -13,-117.6,1 -17,-121 -22.4,-117.6,1';
  paint_piece(layer, outline(shape), {
    ...chain_mail(-10, -130, 22, 3.8, 0.1),
    colour: '#7a6f6c',
    // This callback replaces the `paint` that is spread in from `chain_mail`, so it calls that one
    // itself before it adds the rust. Without the call the painting of the rings would be lost.
    // Keep the arguments of both `chain_mail` calls equal.
    paint: (pen) => {
      chain_mail(-10, -130, 22, 3.8, 0.1).paint?.(pen);
      spot(pen, -20, -122, 9, 6, '#6a3f2c', 0.6);
    },
  });
}

/**
 * The type of the pen is taken from PieceStyle, so `coat` can hand this function over as its
 * `relief`. The seams end at y -88 and the lower folds begin at -84; the belt covers both places.
 */
function coat_relief(pen: Parameters<NonNullable<PieceStyle['relief']>>[0]) {
  for (const seam of [
    '-25,-132 -26,-106 -25,-88',
    '-17,-136 -18,-108 -18,-88',
    '-9,-138 -9,-110 -10,-88',
    '-1,-137 0,-110 -2,-88',
  ])
    stroke(pen, seam, 1.8, SUNK, 0.9, [1, 1]);
  fold(pen, '-28,-98 -12,-94 6,-99', 2.4, 0.6);
  fold(pen, '-24,-84 -28,-68 -30,-54', 4, 0.8, -1);
  fold(pen, '-12,-84 -14,-68 -15,-52', 4, 0.8, -1);
  fold(pen, '0,-84 3,-68 6,-54', 4, 0.8);
}

/** Paints the quilted coat, moth-eaten and open over the ribs. */
export function coat(layer: Layer) {
  const shape =
    '-27.4,-126 -20,-136 -6,-140 6,-136 9,-126 7,-110 5,-96 3,-88 7,-74 10.6,-58,1 6,-61 2,-52,1 -3,-58 -8,-49,1 -13,-57 -19,-50,1 -23,-58 -30,-53,1 -32,-66 -27,-86 -28,-98 -30.4,-112';
  const hole = outline('-11,-119,1 -4,-122 1,-115,1 -1,-108 0,-101,1 -7,-99 -12,-105,1 -9,-112');
  // The same outline serves twice: first as a dark ground, then as a hole in the coat. The ribs
  // are painted in between. They reach from x -14 to 3, wider than the hole, so the coat must come
  // after them to hide their ends.
  paint_piece(layer, hole, { material: 'cloth', colour: '#1c1422', roundness: 6, outline: 0, shadow: 0 });
  for (let rib = 0; rib < 3; rib++) {
    const y = -117 + rib * 6;
    paint_piece(layer, tube(`-14,${y + 1},3.4 -6,${y + 3},3.8 3,${y},3.4`, 8), {
      material: 'bone',
      colour: '#e3d6b0',
      roundness: 2,
      outline: 0.8,
    });
  }
  paint_piece(layer, outline(shape), {
    material: 'cloth',
    colour: COAT,
    roundness: 13,
    relief_height: 5,
    relief_blur: 0.6,
    holes: [hole],
    lip: { width: 1, opacity: 0.3, colour: '#b8c8e0' },
    relief: coat_relief,
    paint: (pen) => {
      stroke(pen, '-32,-59 -20,-56 -8,-55 12,-62', 4.6, SIGN, 0.95, [1, 1]);
      spot(pen, -10, -50, 34, 9, '#101828', 0.5);
      spot(pen, -20, -120, 12, 12, '#5b6a80', 0.5);
    },
  });
  paint_piece(layer, tube('-29,-89,7 -12,-85.6,7.4 5,-89.4,7'), {
    material: 'leather',
    colour: DARK_LEATHER,
    roundness: 3,
    outline: 1,
    lip: WORN_LEATHER,
  });
  // The buckle is a ring, and the belt painted before it shows through the hole.
  paint_piece(layer, ellipse(-3, -87, 4.4, 4.4), {
    material: 'metal',
    colour: BRASS,
    roundness: 2.4,
    holes: [ellipse(-3, -87, 1.8)],
  });
  bolts(layer);
}

/** Paints a case of bolts on the belt. */
function bolts(layer: Layer) {
  draw_within(layer, place(-20, -78, 0.22), () => {
    for (const [x, colour] of [
      [-3.6, SIGN],
      [0, '#d8cdb0'],
      [3.6, SIGN],
    ] as const) {
      // The three strips stand 3.6 apart and are 3.8 wide, so they touch. They reach down to y -4
      // while the case begins at -8, so the case, painted next, hides their lower ends.
      paint_piece(layer, outline(`${x - 1.9},-14,1 ${x + 1.9},-14,1 ${x + 1.9},-4,1 ${x - 1.9},-4,1`), {
        material: 'cloth',
        colour,
        roundness: 1.6,
        outline: 0.8,
      });
    }
    paint_piece(layer, outline('-7,-8,1 7,-8,1 6,13,1 0,15 -6,13,1'), {
      material: 'leather',
      colour: '#7a4c30',
      roundness: 5,
      lip: WORN_LEATHER,
      paint: (pen) => stroke(pen, '-7,-3.4 0,-2.4 7,-3.4', 1, '#e0b070', 0.8, [1, 1]),
    });
    rivet(layer, 0, 4, 1.8);
  });
}

/** Paints the sword in its sheath, which hangs behind him. */
export function sword(layer: Layer) {
  // Local y runs down the sheath, with its mouth at 0 and its tip at 28; the grip and pommel lie
  // at negative y. The turn of 0.62 radians swings the tip back to about (-41, -63).
  draw_within(layer, place(-25, -86, 0.62), () => {
    paint_piece(layer, tube('0,0,7 0,15,6.4 0,28,4.4'), {
      material: 'leather',
      colour: '#5a3324',
      roundness: 3.2,
      outline: 1,
      lip: WORN_LEATHER,
    });
    paint_piece(layer, ellipse(0, 28, 3, 3.4), {
      material: 'rust',
      colour: RUST,
      roundness: 2.4,
      outline: 0.9,
    });
    paint_piece(layer, tube('-7,-1,3.4 0,0,4 7,-1,3.4'), {
      material: 'rust',
      colour: RUST,
      roundness: 2,
      outline: 0.9,
    });
    paint_piece(layer, tube('0,-3,4 0,-9,4'), {
      material: 'leather',
      colour: '#2f2220',
      roundness: 2,
      outline: 0.9,
    });
    paint_piece(layer, ellipse(0, -10.6, 2.8), {
      material: 'metal',
      colour: BRASS,
      roundness: 2.6,
      outline: 0.9,
    });
  });
}

export const near_thigh = (layer: Layer) => bone(layer, HIP, KNEE, 6.4, { knuckles: 1.4 });
export const far_thigh = (layer: Layer) => bone(layer, FAR_HIP, FAR_KNEE, 6, { knuckles: 1.35 });

/** Paints the bone of a shin in a boot that is too wide for it. */
function shin(layer: Layer, knee: Point, ankle: Point, size: number) {
  // The angle that turns local y from the knee towards the ankle. For the near leg the ankle lies
  // 7 to the left and 31 below, which gives about 0.22 radians.
  const lean = Math.atan2(knee[0] - ankle[0], ankle[1] - knee[1]);
  // Divided by `size` because `place` scales it again. The far shin measures 28.1, becomes 30.5
  // here, and at 0.92 ends on its ankle once more.
  const length = Math.hypot(ankle[0] - knee[0], ankle[1] - knee[1]) / size;
  draw_within(layer, place(...knee, lean, size), () => {
    bone(layer, [0, 1], [0, length - 4], 6.8, { knuckles: 1.45 });
    bone_knob(layer, [0.6, 0.4], 4.8);
    const half = length / 2;
    paint_piece(
      layer,
      outline(
        `-8.6,${half - 6},1 0,${half - 4} 8.6,${half - 7},1 7.8,${half + 4} 6.4,${length + 1} -6.4,${length + 1} -8,${half + 4}`,
      ),
      {
        material: 'leather',
        colour: BOOTS,
        roundness: 6,
        relief_height: 3,
        lip: WORN_LEATHER,
        open_at: [[0, length + 2, 8]],
        // The folds lie at fixed distances below the middle, the lowest around half + 14, while
        // the shaft ends at length + 1. Both legs leave room for them, but a shin shorter than
        // about 26 would not.
        relief: (pen) => {
          fold(pen, `-8,${half + 5} 0,${half + 8} 8,${half + 4}`, 2.2);
          fold(pen, `-8,${half + 11} 0,${half + 14} 8,${half + 10}`, 2);
        },
      },
    );
  });
}
export const near_shin = (layer: Layer) => shin(layer, KNEE, ANKLE, 1);
export const far_shin = (layer: Layer) => shin(layer, FAR_KNEE, FAR_ANKLE, 0.92);
/**
 * Both feet are placed by written-out numbers, not by ANKLE and FAR_ANKLE. If an ankle moves, its
 * foot must be moved by hand, or shaft and foot come apart.
 */
export const near_foot = (layer: Layer) =>
  draw_within(layer, place(-34, 1, 0, 0.82), () => boot(layer, BOOTS));
export const far_foot = (layer: Layer) => draw_within(layer, place(9, -7, 0, 0.7), () => boot(layer, BOOTS));
