// Shaggy legs on cloven hooves, and the tail.
import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import { thorn } from '../shared/details.ts';
import { cut_bone, end_at, hide, hoof, long_lock, shaggy_fur, short_hair } from '../shared/hide.ts';
import { DARK_SHORT, FUR, SILVER } from './colours.ts';

/**
 * Paints the legs, hooves, anklets and tail. Shin and foot of the near leg are both cut from the
 * same shank, and all three parts of the far leg from one long painting; the near thigh is painted
 * separately and blends into the shank. Hooves and their hair are added after the cut, which would
 * otherwise trim them. This outline is used twice, for painting the shank and as the shape into
 * which the near thigh runs, so a change affects both.
 */
const SHANK =
  '-27,-74 -29,-60 -38,-48 -45.6,-41 -45,-33 -38,-26 -35.4,-18 -35,-11 -23,-8 -12,-11 -13,-18 -19,-25 -21,-33 -13,-38.6 0,-45 10,-53 14,-66 8,-82';

function shank(layer: Layer) {
  hide(layer, SHANK, FUR, {
    roundness: 10,
    relief_height: 4.5,
    relief_blur: 0.8,
    ridges: [
      ['6,-62 -8,-50 -24,-38', 10, 0.7],
      ['-18,-62 -26,-50 -36,-42', 7, 0.6],
      ['-8,-62 -18,-52 -32,-39', 3.4, -0.8],
      ['-42,-40 -36,-32 -31,-20', 4, 0.7],
      ['-26,-36 -24,-28 -19,-18', 6, 0.8],
      ['-33,-34 -29,-26 -27,-14', 2.6, -0.9],
    ],
    paint: (pen) => {
      // The hair changes direction at y -32, just below the hock: above it the angle is 2.4, below
      // it 1.3. A hair at y -60 gets 2.4, one at y -20 gets 1.3.
      short_hair(pen, [-46, -80, 18, -8], (_x, y) => (y > -32 ? 1.3 : 2.4), DARK_SHORT, {
        count: 420,
        length: 5,
        opacity: 0.4,
      });
    },
  });
}

function cloven(layer: Layer, [x, y]: Point) {
  const horn = { colour: '#5c4a4c' };
  // Three hooves are stacked from back to front: a small tilted one, the farther half of the
  // cleft, and the nearest and largest at the given point. For the near foot at -25,-16.4 the
  // first two land at -34,-18.4 and -17,-17.4.
  draw_within(layer, place(x - 9, y - 2, 0.5, 0.55), () => hoof(layer, horn));
  draw_within(layer, place(x + 8, y - 1, 0, 1.16), () => hoof(layer, { colour: '#463a40' }));
  draw_within(layer, place(x, y, 0, 1.3), () => hoof(layer, horn));
}

/**
 * Has to follow `cloven`, so that the locks hang over the tops of the hooves.
 */
function hoof_hair(layer: Layer, [x, y]: Point) {
  draw_within(layer, place(x, y), () =>
    shaggy_fur(
      layer,
      [
        { line: '-10,-10 -2,-4 5,-7', count: 11, length: 16, width: 7.8, from: 2.2, to: 1 },
        { line: '-14,-15 -8,-11 -1,-13', count: 8, length: 14, width: 7.2, from: 2.2, to: 1.1 },
      ],
      lighter(FUR, 0.08, '#c08a80'),
      { seed: 4 },
    ),
  );
}

/**
 * The thigh is told the outline of the shank and fades towards it between y -64 and -48, so no
 * hard edge is left at the knee. The rows of locks painted afterwards cover what remains of the
 * seam.
 */
export function near_thigh(layer: Layer) {
  hide(layer, '-18,-112 -29,-98 -32,-80 -28,-64 -18,-54 -3,-48 9,-51 15,-62 17,-80 14,-98 4,-112', FUR, {
    roundness: 17,
    relief_height: 6,
    relief_blur: 1.2,
    runs_into: [outline(SHANK)],
    fade: { from: [-4, -64], to: [-12, -48] },
    open_at: [[-6, -110, 24]],
    shadow: 0.2,
    ridges: [
      ['8,-100 10,-82 4,-62', 13, 0.7],
      ['-16,-100 -18,-82 -14,-64', 12, 0.6],
      ['-3,-100 -4,-82 -6,-64', 5, -0.8],
    ],
    // The angle drifts with x, from about 1.63 at the left edge of the box to 2.08 at the right,
    // so the hair follows the roundness of the thigh.
    paint: (pen) =>
      short_hair(pen, [-34, -112, 22, -48], (x) => 1.9 + x * 0.008, DARK_SHORT, {
        count: 500,
        length: 7,
        opacity: 0.45,
      }),
  });
  // Shaggy at the back.
  shaggy_fur(
    layer,
    [
      { line: '-22,-62 -10,-54 4,-52', count: 7, length: 13, width: 8.7, from: 2.3, to: 1.6 },
      { line: '-30,-86 -29,-72 -24,-60', count: 9, length: 17, width: 9.3, from: 2, to: 2.2 },
      { line: '-24,-94 -23,-80 -18,-66', count: 8, length: 16, width: 8.7, from: 1.9, to: 2.1 },
      { line: '-14,-72 -4,-64 9,-64', count: 8, length: 14, width: 9.3, from: 2, to: 1.6 },
      { line: '-16,-88 -4,-80 12,-78', count: 9, length: 16, width: 9.6, from: 1.9, to: 1.5 },
      { line: '-19,-104 -4,-98 10,-96', count: 9, length: 17, width: 9.9, from: 1.9, to: 1.5 },
      { line: '-14,-112 -2,-109 10,-108', count: 9, length: 17, width: 9.9, from: 2, to: 1.5 },
    ],
    FUR,
    { seed: 5 },
  );
}

/** The far leg in a long step forward, so that the knee shows beside the cloth. */
function far_leg(layer: Layer) {
  hide(
    layer,
    '8,-112 24,-118 38,-115 52,-105 65,-94 76,-83 80,-74 76,-66 66,-59 54,-50 49,-42 53,-34 56,-26 57,-18 47,-15 35,-18 35,-26 32,-34 24,-42 26,-51 33,-58 37,-66 28,-76 12,-84',
    FUR,
    {
      roundness: 13,
      relief_height: 5,
      relief_blur: 1,
      ridges: [
        ['30,-108 50,-96 68,-82', 15, 0.9],
        ['64,-64 48,-55 34,-44', 8, 0.7],
        ['62,-76 52,-68 40,-62', 5, -0.9],
        ['70,-82 74,-74 70,-67', 8, 0.9],
        ['42,-42 44,-32 46,-20', 6, 0.8],
        ['35,-38 38,-30 39,-20', 2.6, -0.9],
      ],
      paint: (pen) =>
        short_hair(pen, [6, -118, 72, -14], () => 1.6, DARK_SHORT, { count: 500, length: 6, opacity: 0.45 }),
    },
  );
  // These rows belong to the whole leg and are laid on before any cutting. The thigh, shin and
  // foot each keep just the fur that lies within their own cut.
  shaggy_fur(
    layer,
    [
      { line: '26,-49 25,-42 31,-32', count: 6, length: 13, width: 7.8, from: 2.3, to: 1.9 },
      { line: '42,-106 56,-95 68,-83', count: 8, length: 14, width: 9, from: 0.9, to: 1.4 },
      { line: '33,-66 46,-61 66,-69', count: 9, length: 14, width: 10.2, from: 2.3, to: 1.7 },
      { line: '30,-80 46,-74 59,-81', count: 9, length: 15, width: 10.2, from: 2, to: 1.4 },
      { line: '26,-94 38,-90 49,-95', count: 8, length: 15, width: 10.2, from: 1.9, to: 1.2 },
      { line: '26,-106 33,-104 41,-106', count: 6, length: 15, width: 10.2, from: 1.8, to: 1.1 },
    ],
    FUR,
    { seed: 8 },
  );
}

// Each part is cut out of a painting of the whole leg, so that the fur runs on over the joints.

export function near_shin(layer: Layer) {
  shank(layer);
  // The numbers are x, y and width along the bone to keep. The foot is cut from the same first
  // point, -34,-39 with width 21, so the two parts meet there; move one and the other has to
  // follow.
  cut_bone(layer, '-34,-39,21 -18,-48,30 4,-66,52 6,-90,52');
  // Finishes the top of the shin between y -66 and -80, a stretch that lies within the area of the
  // near thigh.
  end_at(layer, [0, -66], [2, -80]);
}

export function near_foot(layer: Layer) {
  shank(layer);
  cut_bone(layer, '-34,-39,21 -30,-28,25 -25,-8,40');
  cloven(layer, [-25, -16.4]);
  hoof_hair(layer, [-25, -16]);
}

export function far_thigh(layer: Layer) {
  far_leg(layer);
  // The far leg is cut as a chain: the thigh ends at 66,-78,27, where the shin begins, and the
  // shin ends at 38,-45,21, where the foot begins. The shared points and widths have to stay
  // equal, or the joints will show gaps.
  cut_bone(layer, '20,-100,46 44,-94,38 66,-78,27');
}

export function far_shin(layer: Layer) {
  far_leg(layer);
  cut_bone(layer, '66,-78,27 54,-62,31 38,-45,21');
}

export function far_foot(layer: Layer) {
  far_leg(layer);
  cut_bone(layer, '38,-45,21 42,-34,25 46,-10,42');
  // The same point as FAR_FETLOCK, so the anklet sits where hoof and leg meet. The two are written
  // separately and have to be changed together.
  cloven(layer, [46, -22]);
  hoof_hair(layer, [46, -22]);
}

export const NEAR_FETLOCK: Point = [-24, -17];
export const FAR_FETLOCK: Point = [46, -22];

/** A plated ring over the fetlock; at level 2 it has barbs. */
export function anklet(layer: Layer, [x, y]: Point, level: 1 | 2) {
  // The barbs come first so that the ring hides their roots. For the near fetlock at -24,-17 the
  // right barb runs from -15,-20 over -10,-23 to -8,-28, and the left one mirrors it.
  if (level === 2)
    for (const side of [-1, 1])
      thorn(
        layer,
        `${x + 9 * side},${y - 3} ${x + 14 * side},${y - 6} ${x + 16 * side},${y - 11}`,
        6,
        SILVER,
      );
  // The widths grow from 20 to 24 on the way down, so the ring flares over the hoof.
  paint_piece(layer, tube(`${x + 1},${y - 9},20 ${x},${y - 2},22 ${x},${y + 2},24`, 8, false), {
    material: 'metal',
    colour: level === 1 ? '#a8743c' : '#5a5088',
    roundness: 7,
    lip: { width: 0.9, opacity: 0.5 },
    relief_height: 2.4,
    relief: (pen) => {
      // Both raised bands sag by 3 in the middle, which makes the flat shape look as if it went
      // round the leg.
      for (const down of [-7, 0])
        stroke(pen, `${x - 14},${y + down} ${x},${y + down + 3} ${x + 14},${y + down}`, 2, RAISED, 1, [1, 1]);
    },
  });
}

export function tail(layer: Layer) {
  // Each lock has a path, a width and a shade. A negative shade darkens the fur by that amount;
  // zero or more lightens it, so 0 leaves the plain colour and -0.2 darkens by 0.2.
  const tip: [string, number, number][] = [
    ['-51,-56 -61,-46 -61,-32 -72,-20', 8, 0],
    ['-51,-56 -53,-42 -49,-30 -54,-14', 8, -0.2],
    ['-51,-57 -57,-44 -55,-30 -63,-12', 9, 0.12],
  ];
  // The shaft ends at -52,-54, close to where all three locks of the tuft start. They are painted
  // after it and cover its blunt end.
  paint_piece(layer, tube('-20,-98,9 -35,-95,7 -45,-80,5.4 -48,-66,4.6 -52,-54,5'), {
    material: 'hair',
    colour: FUR,
    roundness: 3.4,
    outline: 1,
    paint: (pen) => short_hair(pen, [-60, -106, -20, -56], () => 2, DARK_SHORT, { count: 80, length: 4 }),
  });
  for (const [points, width, light] of tip)
    long_lock(layer, points, width, light < 0 ? darker(FUR, -light) : lighter(FUR, light, '#b07068'), {
      line: 0.6,
      strands: 6,
    });
}
