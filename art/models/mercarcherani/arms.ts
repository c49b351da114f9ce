// Arms, bow, arrows and dagger of the bowman.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import {
  combine,
  ellipse,
  line_through,
  move_point,
  outline,
  type Point,
  place,
  tube,
} from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import { BLADE, BRASS, LEATHER, STEEL } from '../shared/palette.ts';
import { COAT, STRAPS } from './body.ts';

/**
 * Draws the bowman's arms, hands, bow, arrows and dagger, and fixes the points where string, hand
 * and arrow meet. The bow is modelled upright and put in place by one transform, from which its
 * tips and nock are computed as the module loads, so the rig and the drawings agree. Its halves,
 * the strings and the hands are separate drawings because they hang on different joints. Sleeves
 * and strings are given directly in the figure's coordinates, while bow, arrow, dagger and hands
 * are drawn in local ones and then placed.
 */
const GLOVE = { colour: '#6e4328' };
const BOW_WOOD = '#8e5a2c';

/** Degrees by which the bow leans forward. In its own space it stands upright with its middle at the origin. */
export const BOW_LEAN = 6;
/**
 * Transforms take radians, whereas the rig's parts take the exported value in degrees.
 */
const lean = (BOW_LEAN * Math.PI) / 180;
const BOW = place(64, -122, lean);
/**
 * Turns a point of the upright bow into figure coordinates. The constants below call it while the
 * module loads, so it and the transform must stay above them. Example: the nock at -21.5,0 comes
 * out near 42.6,-124.2, a little above the bow's middle because of the lean.
 */
const in_bow = (x: number, y: number) => move_point(BOW, [x, y]);
export const BOW_MIDDLE = in_bow(0, 0);
export const UPPER_TIP = in_bow(-21.5, -79);
export const LOWER_TIP = in_bow(-21.5, 79);
/** Where the arrow sits on the string; the near hand rests there. */
export const NOCK = in_bow(-21.5, 0);
/**
 * The hand's place in the bow's own space, halfway along the upper grip, which runs from -14 to 1.
 * Palm and fingers are painted by different functions, and both must use this transform to fit
 * together.
 */
const BOW_HAND = place(0, -6.5, 0, 0.84);

/** One half of the bow: the upper one (-1) or the lower one (1). */
function limb(layer: Layer, side: -1 | 1) {
  // Listed from tip to middle for the lower half; multiplying y by the side mirrors it for the
  // upper one, so 79.5 becomes -79.5. Both halves end at 0,0 with width 6.8 and therefore meet
  // without a step. The string's end at -21.5,79 falls on the tip, so the two must be changed
  // together.
  const spine = [
    [-20.5, 79.5, 2.2],
    [-23, 74, 3.4],
    [-18, 60, 5],
    [-9.5, 38, 6.2],
    [-2.5, 13, 6.8],
    [0, 0, 6.8],
  ].map(([x, y, width]) => [x, y * side, width] as const);
  paint_piece(layer, tube(spine, 8), {
    material: 'wood',
    colour: BOW_WOOD,
    roundness: 3,
    outline: 1.15,
    lip: { width: 0.9, opacity: 0.5, colour: '#ffd8a0' },
    paint: (pen) => spot(pen, -20, 66 * side, 8, 10, '#5a3418', 0.5),
  });
  // The brass band's tilt is multiplied by the side as well, or it would slant the wrong way on
  // one half.
  paint_piece(layer, ellipse(-8.2, 34 * side, 4.4, 2.8, 0.4 * side), {
    material: 'metal',
    colour: BRASS,
    roundness: 2,
    outline: 0.8,
  });
}

function grip(layer: Layer, from: number, to: number) {
  // The halves call this with ranges that overlap, -14 to 1 and -1 to 8. The two units they share
  // keep the grip closed when the halves turn against each other as the bow bends.
  paint_piece(layer, tube(`-0.6,${from},7.6 0,${(from + to) / 2},8 -0.6,${to},7.6`, 8, false), {
    material: 'leather',
    colour: '#8c2a2c',
    roundness: 3.6,
    outline: 1,
    relief_height: 2,
    relief_blur: 0.1,
    relief: (pen) => {
      // Sunken lines every 3.2 units suggest the binding. The upper grip gets five, from y -14 to
      // -1.2, and the lower one three, from -1 to 5.4.
      for (let y = from; y < to; y += 3.2) stroke(pen, `-5,${y} 6,${y + 1}`, 0.7, SUNK, 0.9, [1, 1]);
    },
  });
}

/** The far hand lies behind the bow, but its fingers close in front of it, so they are painted here. */
export function upper_bow(layer: Layer) {
  draw_within(layer, BOW, () => {
    limb(layer, -1);
    grip(layer, -14, 1);
    // Painted after limb and grip, so the fingers lie on top of them. They turn with the upper
    // half when it bends, while the palm stays with the far hand.
    draw_within(layer, BOW_HAND, () => fingers(layer, GLOVE));
  });
}

export function lower_bow(layer: Layer) {
  draw_within(layer, BOW, () => {
    limb(layer, 1);
    grip(layer, -1, 8);
  });
}

function string(layer: Layer, from: Point, to: Point) {
  // The ends are already in figure coordinates, lean included. Drawing the string inside the bow's
  // transform would apply the lean twice.
  const line = line_through([from, to], 4).map(([x, y]) => [x, y, 1.8] as const);
  paint_piece(layer, tube(line, 2), {
    material: 'cloth',
    colour: '#efe4ca',
    roundness: 0.9,
    outline: 0.7,
    outline_colour: '#33261f',
    rim: 0,
  });
}
export const upper_string = (layer: Layer) => string(layer, UPPER_TIP, NOCK);
export const lower_string = (layer: Layer) => string(layer, LOWER_TIP, NOCK);

/** An arrow that points to the right, with its nock on the string at the origin. */
function arrow(layer: Layer) {
  paint_piece(layer, tube('0,0,2.2 68,0,2.2'), {
    material: 'wood',
    colour: '#d8b478',
    roundness: 1,
    outline: 0.85,
  });
  // The head starts at 66, two units before the shaft ends, so no gap shows between them.
  paint_piece(layer, outline('66,-2.7,1 76.6,0,1 66,2.7,1 68.5,0,1'), {
    material: 'metal',
    colour: '#aab6c8',
    roundness: 2,
    outline: 0.8,
  });
  // The feathers begin 3 units along the shaft, which leaves the nock bare for string and fingers.
  paint_piece(layer, outline('3,0,1 6,-2.7,1 15,-2.4,1 17,0,1 15,2.4,1 6,2.7,1'), {
    material: 'cloth',
    colour: '#f0ead8',
    roundness: 2,
    outline: 0.8,
  });
}
/**
 * The arrow takes the bow's lean, so it stays at right angles to the string and points 6 degrees
 * below level.
 */
export const held_arrow = (layer: Layer) => draw_within(layer, place(...NOCK, lean), () => arrow(layer));

/** The point at which an arrow leaves the drawn bow. */
export const LEAVING: Point = [60, -151];
/**
 * The leaving point lies 46 units along the shaft. The nock is therefore at 14,-151 and the tip at
 * 90.6,-151, and the arrow flies level.
 */
export const free_arrow = (layer: Layer) =>
  draw_within(layer, place(LEAVING[0] - 46, LEAVING[1]), () => arrow(layer));

/** The dagger, hilt at the given point. Unless it is turned, its point is down to the left. */
export function dagger(layer: Layer, [x, y]: Point, turn: number, in_sheath: boolean) {
  // The inner shift happens after the turn, along the dagger's own axes. The grip's middle lies
  // 1.5 to the right of its origin, so moving it by -1.6 brings the grip over the given point at
  // whatever angle it is held.
  draw_within(layer, combine(place(x, y, turn), place(-1.6, 0)), () => {
    // Sheath and blade start at about the same height and slant the same way, so one grip and
    // guard, painted afterwards, fit both and hide their upper ends.
    if (in_sheath) {
      paint_piece(layer, tube('0,4,8 -6,16,7.4 -13.5,30,4'), {
        material: 'leather',
        colour: STRAPS,
        roundness: 3.4,
        outline: 1,
        lip: WORN_LEATHER,
        paint: (pen) => stroke(pen, '-3,6 -8.6,17 -15,29', 0.8, '#c08a50', 0.8, [1, 1]),
      });
      paint_piece(layer, ellipse(-13.8, 29.6, 2.6), {
        material: 'metal',
        colour: BRASS,
        roundness: 2,
        outline: 0.8,
      });
    } else {
      paint_piece(layer, outline('-3.4,3,1 3,6,1 -3,18 -15.5,31,1 -11,17'), {
        material: 'metal',
        colour: BLADE,
        roundness: 3,
        edge_softness: 0.05,
        outline: 1,
      });
    }
    paint_piece(layer, tube('3,-5,4.4 0,2,4'), {
      material: 'leather',
      colour: '#3c2018',
      roundness: 2,
      outline: 0.9,
    });
    paint_piece(layer, tube('-5,1.4,3 0.4,3.4,3.4 5,6,3'), {
      material: 'metal',
      colour: STEEL,
      roundness: 1.6,
      outline: 0.8,
    });
  });
}

export function near_upper_arm(layer: Layer) {
  paint_piece(layer, tube('-8,-133,20 -7,-117,17.5 -1,-102,14'), {
    material: 'cloth',
    colour: COAT,
    roundness: 9,
    relief_height: 5,
    relief_blur: 0.4,
    lip: { width: 0.9, opacity: 0.3 },
    relief: (pen) => {
      // Four seams at y -123, -117, -111 and -105. They are drawn wider than the sleeve so that
      // they reach both of its edges.
      for (let row = 0; row < 4; row++) {
        const y = -123 + row * 6;
        stroke(pen, `-20,${y} -7,${y + 2} 8,${y - 1}`, 1.8, SUNK, 0.85, [1, 1]);
      }
    },
  });
  // The shoulder cap goes on after the sleeve and covers its top with the first seam.
  const cap = outline('-19,-128 -18,-139 -9,-147 2,-145 8,-136 6,-126 -3,-120 -13,-121');
  paint_piece(layer, cap, {
    material: 'leather',
    colour: LEATHER,
    roundness: 8,
    lip: { ...WORN_LEATHER, opacity: 0.4 },
    relief_height: 2,
    relief: (pen) => stroke(pen, '-12,-146 -9,-134 -5,-121', 2.4, RAISED, 0.7, [0.3, 1]),
    paint: (pen) => stroke(pen, '-18,-127 -12,-122.6 -3,-122 5,-127', 0.9, '#e0b070', 0.9, [1, 1]),
  });
  // This rivet sits on the shoulder joint at -8,-134, so it keeps its place on the body while the
  // arm swings round it.
  rivet(layer, -8, -134, 2);
}

export function near_forearm(layer: Layer) {
  // The sleeve starts at the elbow joint, with nearly the width at which the upper arm ends, so
  // the bend shows no break.
  paint_piece(layer, tube('-1,-102,14.5 10,-108,14.6 20,-117,12.6'), {
    material: 'cloth',
    colour: COAT,
    roundness: 7,
    relief_height: 4,
    lip: { width: 0.9, opacity: 0.3 },
    relief: (pen) => {
      fold(pen, '-6,-108 -1,-102 5,-97', 1.8, 0.7);
      stroke(pen, '4,-114 8,-107 12,-101', 1.8, SUNK, 0.85, [1, 1]);
    },
  });
  // The bracer is slightly wider than the sleeve below it and covers its lower end; the straps
  // then cross it at a slant.
  paint_piece(layer, tube('7,-107,15.4 18,-114.4,14 28,-122.6,10.6', 10, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 6.5,
    lip: { ...WORN_LEATHER, opacity: 0.4 },
  });
  for (const strap of ['5.6,-114,2.8 11,-109.4,3 13.6,-102.6,2.8', '15.6,-121.6,2.8 21,-117,3 24,-111,2.8']) {
    paint_piece(layer, tube(strap), { material: 'leather', colour: STRAPS, roundness: 1.4, outline: 0.75 });
  }
}

/** Three bare fingers around the string at the origin. */
export function near_hand(layer: Layer) {
  draw_within(layer, place(...NOCK, -0.1), () => {
    paint_piece(layer, outline('-15,-6 -5,-7.5 0,-3.5 0,4.5 -6,8 -15,6.5'), {
      material: 'leather',
      colour: GLOVE.colour,
      roundness: 5,
      outline: 1,
    });
    for (let finger = 0; finger < 3; finger++) {
      const y = finger * 4.05;
      // The fingers start 4.05 apart at the knuckles but end 2.7 apart, so they close on the
      // string. The third runs from y 3.6 at the knuckle to 4 at its tip, the first from -4.5 to
      // -1.4.
      const bent = `-8,${-4.5 + y},4 -2,${-3.9 + y},4.2 1.4,${-1.4 + finger * 2.7},3.2`;
      paint_piece(layer, tube(bent), {
        material: 'skin',
        colour: '#e0a578',
        roundness: 2,
        outline: 0.75,
        shadow: 0.3,
        shadow_blur: 0.5,
      });
    }
  });
}

export function far_upper_arm(layer: Layer) {
  paint_piece(layer, tube('22,-134,16 33,-120,15 38,-108,13'), {
    material: 'cloth',
    colour: COAT,
    roundness: 7,
    relief_height: 4,
    relief: (pen) => {
      for (let row = 0; row < 4; row++) {
        const y = -130 + row * 6;
        // The seams move right by 3 for every 6 down, to follow the sloping arm, and their right
        // ends by 2, so they shorten as the sleeve narrows.
        stroke(
          pen,
          `${18 + row * 3},${y + 3} ${28 + row * 3},${y} ${40 + row * 2},${y - 5}`,
          1.6,
          SUNK,
          0.8,
          [1, 1],
        );
      }
    },
  });
}

export function far_forearm(layer: Layer) {
  paint_piece(layer, tube('38,-108,13 47,-116,12.6 57,-126,9.4'), {
    material: 'leather',
    colour: LEATHER,
    roundness: 6,
  });
  for (const strap of ['40,-117,2.6 45,-113,2.8 49,-107,2.6', '48,-124.6,2.6 53,-121,2.8 57,-116,2.6']) {
    paint_piece(layer, tube(strap), { material: 'leather', colour: STRAPS, roundness: 1.4, outline: 0.7 });
  }
}

/**
 * Paints palm and thumb without the fingers, which come with the upper half of the bow. The bow's
 * transform is applied first and the hand's inside it, in the same order as there.
 */
export const far_hand = (layer: Layer) =>
  draw_within(layer, BOW, () =>
    draw_within(layer, BOW_HAND, () => {
      palm(layer, GLOVE);
      thumb(layer, GLOVE);
    }),
  );
