// The fairy's head: `volos` is everything behind the face, `lico` the face with the hair over the brow.
import { type Colour, lighter, mix } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import {
  ellipse,
  line_through,
  outline,
  type Point,
  type Points,
  place,
  read_points,
  tube,
} from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke, trace } from '../../tools/strokes.ts';
import { LEAVES, leaf } from '../shared/leaf.ts';
import { flower, GOLD } from './flower.ts';

const SKIN = '#f6bd94';
const BLUSH = '#d2523c';
const HAIR = '#c4481c';
const HAIR_LIGHT = '#f28a34';
const HAIR_DARK = '#6e1f1c';
/**
 * Carries face units into those of the figure: the face's origin lands on (29.5, -154), turned by
 * 0.05 radians, and 100 units become 36. `volos` and `lico` are separate parts but must share this
 * placement, or hair and face would drift apart.
 */
const HEAD = place(29.5, -154, 0.05, 0.36);

/**
 * The wishes are spread last, so they win over the defaults. The limbs use this style at the scale
 * of the figure, while the head is painted in face units and therefore asks for an outline based
 * on `LINE`.
 */
export const skin = (wishes: Partial<PieceStyle> = {}): PieceStyle => ({
  material: 'skin',
  colour: SKIN,
  roundness: 6,
  outline: 1,
  outline_colour: '#5a2420',
  brush: 0.15,
  grain: 0.02,
  exposure: 0.1,
  gloss: 0.2,
  ...wishes,
});

// The head is drawn in the units of a face: 100 from chin to crown.
const LINE = 2.3;

/**
 * Paints one tapering lock along a spine. All details are shares of `width`, so a thin lock has
 * the same build as a broad one, except for the outline and the relief settings, which are fixed.
 */
function hair_lock(layer: Layer, spine: Points<Point>, width: number, colour: Colour) {
  const line = read_points(spine);
  const taper = [0.5, 1, 0.95, 0.7, 0.08];
  // Moves the whole spine sideways by a share of the width, in one fixed diagonal direction rather
  // than square to the curve. Negative shares lie up and to the left, positive ones down and to
  // the right.
  const beside = (share: number) =>
    line.map(([x, y]): Point => [x + share * width * 0.5, y + share * width * 0.6]);
  // Picks the taper by position along the spine. With five points each gets its own factor, so a
  // width of 12 becomes 6, 12, 11.4, 8.4 and 0.96; with another count the nearest factor is used.
  // The spine needs at least two points, because one alone would divide zero by zero.
  const shape = tube(
    line.map(([x, y], index) => [x, y, width * taper[Math.round((index / (line.length - 1)) * 4)]] as const),
    9,
  );
  paint_piece(layer, shape, {
    material: 'hair',
    colour,
    roundness: width * 0.5,
    outline: LINE * 0.7,
    outline_colour: HAIR_DARK,
    shadow: 0.35,
    shadow_blur: 2,
    gloss: 0.35,
    exposure: 0.12,
    relief_height: 3,
    relief_blur: 0.4,
    relief: (pen) =>
      [-0.7, -0.35, 0, 0.35, 0.7].forEach((side, index) => {
        // Grooves at -0.7, 0 and 0.7 alternate with ridges at -0.35 and 0.35, which splits the
        // lock into strands.
        stroke(pen, beside(side), width * 0.14, index % 2 ? RAISED : SUNK, 0.7);
      }),
    paint: (pen) => {
      stroke(pen, beside(-0.4), width * 0.34, lighter(colour, 0.5, '#ffc860'), 0.8);
      stroke(pen, beside(0.5), width * 0.3, HAIR_DARK, 0.3);
      stroke(pen, beside(0.05), width * 0.1, HAIR_DARK, 0.5);
    },
  });
}

/** The mass of the hair: one piece that ends in curled tips. Its strands spread between an upper and a lower line. */
function flowing_hair(layer: Layer) {
  // Both lines must have the same number of points, since `strand` pairs them by index.
  const upper = read_points<Point>('16,-50 -20,-51 -52,-40 -82,-43 -110,-57');
  const under = read_points<Point>('2,10 -26,12 -50,4 -74,6 -94,11');
  // Share 0 follows the upper line and share 1 the lower one, with a ripple of at most 2.4 units
  // that differs from strand to strand. At share 0.5 the first point lies halfway, at (9, -20),
  // and the ripple lifts it to about -22.3.
  const strand = (share: number) =>
    upper.map(
      ([x, y], index): Point => [
        x + (under[index][0] - x) * share,
        y + (under[index][1] - y) * share + Math.sin(share * 9 + index * 1.3) * 2.4,
      ],
    );
  const shape = outline(
    '22,-50 -6,-56 -32,-51 -58,-42 -84,-46 -109,-59,1 -98,-43 -90,-37 -102,-35 -112,-27,1 -100,-24 -88,-19 -99,-16 -109,-8,1 -94,-7 -78,-1 -88,4 -96,12,1 -78,11 -58,8 -38,13 -18,14 10,0',
  );
  paint_piece(layer, shape, {
    material: 'hair',
    colour: HAIR,
    roundness: 12,
    bulge: 0.8,
    outline: LINE,
    outline_colour: HAIR_DARK,
    gloss: 0.3,
    relief_height: 5,
    relief_blur: 0.6,
    relief: (pen) => {
      // Each groove runs half a step beside its ridge, so the two alternate across the hair. The
      // thinner strands of colour below do the same with half the step.
      for (let share = 0.04; share < 1; share += 0.12) {
        stroke(pen, strand(share), 5, RAISED, 0.7, [0.6, 0.3]);
        stroke(pen, strand(share + 0.06), 3.4, SUNK, 0.9, [0.6, 0.3]);
      }
    },
    paint: (pen) => {
      spot(pen, -96, -24, 40, 44, HAIR_LIGHT, 0.8);
      for (let share = 0.03; share < 1; share += 0.06) {
        stroke(pen, strand(share), 1.8, '#ffc058', 0.4, [0.4, 0]);
        stroke(pen, strand(share + 0.03), 1.8, HAIR_DARK, 0.5, [1, 0.2]);
      }
      spot(pen, -24, -4, 34, 22, HAIR_DARK, 0.7);
    },
  });
}

/** Her hair, which streams back above the wings, with the ear, the feelers and the back of the wreath. */
export function volos(layer: Layer) {
  // Later pieces lie over earlier ones: the feelers come up from under the hair, the ear stands in
  // front of the locks, and the wreath leaves close the group. The front of the wreath belongs to
  // `crown`, which `lico` paints.
  draw_within(layer, HEAD, () => {
    feeler(layer, '28,-44 34,-56 42,-66 52,-72 64,-70', 0.8);
    feeler(layer, '14,-48 12,-62 2,-74 -14,-79 -32,-74', 0.95);
    flowing_hair(layer);
    hair_lock(layer, '-12,2 -38,6 -62,-4 -84,-3 -101,5', 12, mix(HAIR, HAIR_LIGHT, 0.1));
    hair_lock(layer, '2,-26 -30,-20 -60,-29 -88,-28 -110,-15', 14, mix(HAIR, HAIR_LIGHT, 0.35));
    hair_lock(layer, '12,-46 -18,-46 -50,-36 -80,-40 -105,-55', 15, mix(HAIR, HAIR_LIGHT, 0.55));
    ear(layer);
    for (const [x, y, tip_x, tip_y, colour] of [
      [-22, -36, -52, -42, LEAVES.deep],
      [-14, -44, -42, -57, LEAVES.middle],
      [-2, -48, -22, -68, LEAVES.young],
    ] as const)
      wreath_leaf(layer, [x, y], [tip_x, tip_y], colour);
  });
}

const wreath_leaf = (layer: Layer, root: Point, tip: Point, colour: Colour) =>
  leaf(layer, root, tip, 12, colour, {
    outline: LINE * 0.7,
    lip: { width: 1.6, opacity: 0.45, colour: '#f0ffa8' },
  });

const FACE =
  '4,-48 20,-45 31,-33 34.5,-18 34,-8 32,0 34,8 34,16 31,26 26,36 20,44 14,47.5 7,45 -5,36 -15,24 -20,8 -26,-10 -25,-32 -12,-46';

/**
 * Works from back to front: neck, face, features, and then `crown`, which has to be last so that
 * the hair falls over the brow and the flower lies on the hair.
 */
export function lico(layer: Layer) {
  draw_within(layer, HEAD, () => {
    // The neck ends behind the chest.
    paint_piece(layer, outline('-17,8 8,12 6,34 2,55 -24,55 -20,36'), {
      ...skin({ roundness: 12, outline: LINE }),
      paint: (pen) => spot(pen, 2, 42, 18, 13, '#a04436', 0.75),
    });
    paint_piece(layer, outline(FACE), {
      ...skin({ roundness: 19, outline: LINE, brush: 0, exposure: 0.2 }),
      bulge: 0.75,
      relief_height: 5,
      relief_blur: 1.4,
      // The first two spots are the eye sockets. They sit almost exactly under the eyes drawn
      // below, at 4 and 27.6, so an eye that moves needs its socket here and its reddish shade in
      // `paint` moved with it.
      relief: (pen) => {
        spot(pen, 3, 3, 14, 10, SUNK, 0.6);
        spot(pen, 27, 3, 8, 9, SUNK, 0.55);
        spot(pen, -3, 20, 16, 12, RAISED, 0.3, -0.3);
        spot(pen, 32, 18, 6, 7, RAISED, 0.4);
        stroke(pen, '18,-8 22,6 28,18', 5, RAISED, 0.5);
        spot(pen, 20, 32, 9, 6, RAISED, 0.35);
        spot(pen, 15, 43, 8, 5, RAISED, 0.3);
      },
      paint: (pen) => {
        spot(pen, -3, 22, 12, 9, BLUSH, 0.3);
        spot(pen, 31, 21, 6, 7, BLUSH, 0.4);
        spot(pen, 8, -24, 28, 18, '#ffe0b0', 0.5);
        spot(pen, 2, -2, 15, 9, '#a8443c', 0.4);
        spot(pen, 28, -2, 9, 8, '#a8443c', 0.4);
      },
    });
    draw_on(layer, (pen) => {
      // The fourth argument is where the iris sits across the face, not an offset. Here it is 2.6
      // to the right of the eye's middle, and in the far eye 1 to the right, so both look ahead of
      // her. The far eye is narrower, 11 against 19, because the head is turned.
      eye(pen, [4, 4], 19, 13.5, 6.6, 1);
      eye(pen, [27.6, 4], 11, 12.5, 28.6, 0.8);
      // Brows that meet at an angle, so that she looks determined.
      stroke(pen, '-9,-11 -1,-15 8,-13 16,-6.5', 3.2, HAIR_DARK, 1, [0.2, 0.8]);
      stroke(pen, '22.5,-6.5 28,-12.5 35,-13', 2.8, HAIR_DARK, 1, [0.8, 0.2]);
      // Only the tip of the nose, and the shadow below it.
      stroke(pen, '25,9 29,15.5 28.6,19 25,20.4', 1.5, '#9c4434', 0.85);
      spot(pen, 26.6, 15, 2.6, 3.4, '#fff0dc', 0.5);
      stroke(pen, '20.6,19 22,21 24.6,20.6', 1.5, '#7c2c28', 0.8);
      // Full lips, one corner lifted.
      fill(
        pen,
        outline('11.5,29.4,1 17,28 20.4,26.6 22.4,27.6 24.6,26.8 28.4,29.2,1 24.6,34.4 19.4,35.2 15,33.4'),
        '#c4383c',
      );
      fill(pen, outline('14,31,1 19,31.6 22.6,31.4 27,30.6,1 24,33.8 19.4,34.4 16,33'), '#e8645c');
      // The line between the lips comes after both fills, since it would otherwise be hidden by
      // the lighter lower lip.
      stroke(pen, '9,27.6 13,30.4 20,30.6 25.4,30.2 29.4,28.4', 1.5, '#5a1420', 1, [0.6, 0.4]);
      spot(pen, 20.6, 32.8, 4, 1.4, '#ffffff', 0.6);
      spot(pen, 19, 38, 7, 2.4, '#a04436', 0.6);
    });
    crown(layer);
  });
}

/**
 * `size` narrows the iris but leaves its height alone: at 0.8 the outer ellipse goes from 5.2 to
 * 4.16 across and stays 6.4 high, as on a face seen from the side.
 */
function eye(pen: Pen, [x, y]: Point, width: number, height: number, gaze: number, size: number) {
  const left = x - width / 2;
  const right = x + width / 2;
  const ball = outline([
    [left, y - 1.6, 1],
    [x - width * 0.16, y - height * 0.5],
    [x + width * 0.26, y - height * 0.44],
    [right, y + 2, 1],
    [x + width * 0.14, y + height * 0.46],
    [x - width * 0.24, y + height * 0.36],
  ]);
  fill(pen, ball, '#fbf0e4');
  // The clip keeps the iris and the shade of the lid inside the eyeball. It must be lifted before
  // the lashes, which start 4 units outside the ball and would be cut off.
  pen.save();
  trace(pen, ball);
  pen.clip();
  // From dark rim to bright green, each ellipse is smaller and sits lower, so the light seems to
  // gather at the bottom of the iris. The pupil covers their middle, and the shadow of the upper
  // lid falls over them all.
  fill(pen, ellipse(gaze, y, 5.2 * size, 6.4), '#123c34');
  fill(pen, ellipse(gaze, y + 1, 4.2 * size, 5), '#1f9a5c');
  fill(pen, ellipse(gaze, y + 2.8, 3.2 * size, 2.8), '#a4f070');
  fill(pen, ellipse(gaze, y + 0.2, 2.1 * size, 3), '#0a1018');
  spot(pen, x, y - height * 0.5, width * 0.7, height * 0.42, '#4a2430', 0.8);
  pen.restore();
  // The glint comes after the lid's shadow, so it stays pure white.
  fill(pen, ellipse(gaze - 1.8 * size, y - 2.2, 1.5), '#ffffff');
  const lid: Point[] = [
    [left - 4, y - 4.6],
    [left + 1, y - 2.6],
    [x - width * 0.14, y - height * 0.56],
    [x + width * 0.28, y - height * 0.5],
    [right + 0.4, y + 1.8],
  ];
  stroke(pen, lid, 3.6, '#2a0f1c', 1, [0.2, 0.3]);
  stroke(
    pen,
    [
      [left + 2, y + 1.4],
      [x, y + height * 0.52],
      [right - 1, y + 3],
    ],
    1.1,
    '#9c4434',
    0.9,
  );
}

function ear(layer: Layer) {
  paint_piece(layer, outline('-13,2 -17,-7 -28,-15 -44,-23 -62,-26,1 -50,-13 -38,1 -26,11 -17,15 -13,11'), {
    ...skin({ roundness: 5, outline: LINE * 0.9 }),
    colour: mix(SKIN, BLUSH, 0.06),
    relief_height: 4,
    relief: (pen) => stroke(pen, '-17,3 -30,-5 -52,-20', 7, SUNK, 0.9),
    paint: (pen) => {
      spot(pen, -32, -7, 17, 5, BLUSH, 0.5, 0.55);
      spot(pen, -55, -23, 10, 7, BLUSH, 0.5);
    },
  });
}

/** The hair that falls from the parting over the brow, the flower and the wreath. */
function crown(layer: Layer) {
  // The last of the three locks overlaps the first along the temple, so their order decides which
  // one is seen whole.
  hair_lock(layer, '20,-45 4,-46 -12,-38 -23,-20 -23,4', 17, mix(HAIR, HAIR_LIGHT, 0.1));
  hair_lock(layer, '18,-44 27,-40 33,-30 36,-16 32,2', 9, mix(HAIR, HAIR_LIGHT, 0.3));
  hair_lock(layer, '22,-46 9,-40 -6,-28 -17,-10 -14,14', 11, mix(HAIR, HAIR_LIGHT, 0.55));
  paint_piece(layer, tube('-15,18,2.4 -16,24,6.4 -15.4,29,5 -15,33,1'), {
    material: 'metal',
    colour: '#2fc49a',
    roundness: 3,
    outline: 1.6,
  });
  // The ring is painted after the green drop and covers its upper end, so that the drop seems to
  // hang from it.
  paint_piece(layer, ellipse(-15, 16, 2.8), {
    material: 'metal',
    colour: GOLD,
    roundness: 2.4,
    outline: 1.2,
  });
  wreath_leaf(layer, [20, -42], [37, -37], LEAVES.deep);
  wreath_leaf(layer, [12, -42], [32, -46], LEAVES.middle);
  wreath_leaf(layer, [4, -42], [-18, -46], LEAVES.middle);
  // Comes last because it hides the roots of the two leaves that start beside it, at 4 and 12.
  flower(layer, 8, -42, 7.6);
}

/** A feeler like that of a moth: a feather with notches on a thin stalk. */
function feeler(layer: Layer, spine: string, size: number) {
  // The outline, the notches and the marks are all counted in points of this line, so another
  // fineness than 10 changes how many notches there are.
  const line = line_through(spine, 10);
  const last = line.length - 1;
  const edge = (sign: number) =>
    line.slice(0, last).map(([x, y], index): Point => {
      // The direction to the next point gives the normal, which is why the last point is left out
      // here and added later as the tip. If two points coincide, the length counts as 1 and the
      // point simply stays on the line.
      const [next_x, next_y] = line[index + 1];
      const length = Math.hypot(next_x - x, next_y - y) || 1;
      // Zero over the first 22 percent, which leaves a bare stalk. It is fullest a little past the
      // middle, at about 55 percent, and nearly back to zero at the tip.
      const swell = Math.sin(Math.PI * Math.max(0, index / last - 0.22) ** 0.8 * 1.2);
      // Every third point reaches less far, which cuts the notches. At the fullest place with size
      // 0.8 the reach is 1.8 + 6.72 = 8.52, but 5.48 in a notch.
      const reach = 1.8 + Math.max(0, swell) * (index % 3 ? 8.4 : 4.6) * size;
      return [x - ((next_y - y) / length) * reach * sign, y + ((next_x - x) / length) * reach * sign];
    });
  // Goes out along one side, round the tip and back along the other. Without `reverse` the outline
  // would cross itself.
  paint_piece(layer, [...edge(1), line[last], ...edge(-1).reverse()], {
    material: 'cloth',
    colour: '#f0c860',
    roundness: 5,
    outline: LINE * 0.9,
    outline_colour: '#6e2c1c',
    shadow: 0.2,
    paint: (pen) => {
      for (let index = 8; index < last; index += 3) {
        const [x, y] = line[index];
        // The index is held at the last point, because two steps further could run past the end of
        // the line.
        stroke(pen, [[x, y], line[Math.min(last, index + 2)]], 3, '#c4602c', 0.6);
      }
      stroke(pen, spine, 2.6 * size, '#a04a20', 1, [1, 0.3]);
    },
  });
}
