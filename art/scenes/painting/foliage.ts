// Leaves in clumps: the crowns of trees and the bodies of bushes.
import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Random, seeded_random } from '../../tools/random.ts';
import { type CurvePoint, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot } from '../../tools/strokes.ts';

/**
 * Builds trees and bushes from overlapping cushions, each covered with many small four-cornered
 * leaves. Trees and bushes differ in how they place their cushions, but both sort them from back
 * to front, work out how much light each gets, and pass them to the same clump painter. That
 * painter decides the place, turn and light of its leaves once and uses them for both relief and
 * colour. A single generator is handed down from the plant to its clumps, so their order also
 * affects their shapes.
 */
function leaf(pen: Pen, x: number, y: number, length: number, turn: number, colour: Colour, opacity: number) {
  const cos = Math.cos(turn) * length;
  const sin = Math.sin(turn) * length;
  // Turns a position along and across the leaf into picture coordinates. Both are shares of the
  // length, which cos and sin already contain, so a leaf of length 10 is 5.6 wide at its broadest.
  const point = (along: number, side: number): Point => [
    x + cos * along - sin * side,
    y + sin * along + cos * side,
  ];
  fill(pen, [point(-0.5, 0), point(-0.1, 0.28), point(0.5, 0), point(-0.1, -0.28)], colour, opacity);
}

/** Paints one cushion of leaves with a ragged edge. The leaves hang down and outwards. */
function paint_leaf_clump(
  layer: Layer,
  x: number,
  y: number,
  radius: number,
  colour: Colour,
  random: Random,
  leaf_size = 5,
) {
  // Keeps the teeth of the edge in step with the leaves: radius 20 with leaves of 5 gives 16 tips.
  // Small cushions still get 7.
  const tips = Math.max(7, Math.round((radius * 4) / leaf_size));
  const edge = Array.from({ length: tips * 2 }, (_, index): CurvePoint => {
    // The shift stays below 0.6 of a step, so the points keep their order round the rim and the
    // edge does not cross itself.
    const angle = ((index + random() * 0.6) / (tips * 2)) * Math.PI * 2;
    const is_notch = index % 2 === 1;
    // With leaves of 5, notches lie 2 inside the radius and tips 0.5 to 2.5 outside it.
    const reach = radius + (is_notch ? -leaf_size * 0.4 : leaf_size * (0.1 + random() * 0.4));
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach * 0.84, is_notch ? 1 : 0];
  });
  // The number of leaves grows with the square of the radius: radius 20 with leaves of 5 gives 80,
  // and twice the radius gives 320.
  const places = Array.from({ length: Math.round(((radius * radius) / leaf_size ** 2) * 5) }, () => {
    const angle = random() * Math.PI * 2;
    // The square root spreads the leaves evenly over the area. Without it they would crowd at the
    // centre.
    const away = Math.sqrt(random());
    // A turn of π/2 points straight down. Leaves on the right turn towards the right and those on
    // the left towards the left, more strongly near the rim.
    return {
      x: x + Math.cos(angle) * away * radius,
      y: y + Math.sin(angle) * away * radius * 0.84,
      turn: Math.PI / 2 - Math.cos(angle) * away * 1.1 + (random() - 0.5) * 0.9,
      length: leaf_size * (0.8 + 0.5 * random()),
      // 0 in the shade at the lower right, 1 in the light at the upper left
      light: 0.5 - (Math.cos(angle) * 0.32 + Math.sin(angle) * 0.4) * away + (random() - 0.5) * 0.3,
    };
  });
  // Upper leaves come first, so lower ones overlap them like shingles.
  places.sort((a, b) => a.y - b.y);
  const in_light = lighter(colour, 0.42, '#f2ea9c');
  const in_shade = darker(colour, 0.55, '#12303a');
  paint_piece(layer, outline(edge, 5), {
    material: 'cloth',
    colour: mix(colour, in_shade, 0.35),
    roundness: radius * 0.8,
    outline: 0.7,
    outline_colour: darker(colour, 0.74, '#0e1a22'),
    shadow: 0.6,
    shadow_blur: 2.4,
    rim: 0.12,
    brush: 0.4,
    relief_height: 1.8,
    relief_blur: 0.2,
    // Each leaf presses a dent slightly down and to the right, then raises a smaller copy at its
    // true place, which leaves a groove along its lower edge.
    relief: (pen) => {
      for (const place of places) {
        leaf(pen, place.x + 0.5, place.y + 0.9, place.length, place.turn, SUNK, 0.5);
        leaf(pen, place.x, place.y, place.length * 0.9, place.turn, RAISED, 0.5);
      }
    },
    paint: (pen) => {
      spot(pen, x - radius * 0.35, y - radius * 0.45, radius, radius * 0.8, colour, 0.7);
      for (const place of places) {
        // The light can stray a little outside 0 to 1, to about 1.16 at the upper left, so it is
        // held in range before mixing.
        const tone = mix(in_shade, in_light, Math.max(0, Math.min(1, place.light)));
        leaf(pen, place.x, place.y, place.length, place.turn, tone, 0.75);
      }
    },
  });
}

export interface TreeWishes {
  /** Leaves in the light and in the shade. */
  colours: readonly [Colour, Colour];
  /** Width of the crown as a share of the height. */
  spread?: number;
  /**
   * Halving it gives about four times as many leaves on each cushion, and so much more to paint.
   */
  leaf_size?: number;
}

/** Paints a broad-leaved tree with its trunk. */
export function paint_leafy_tree(layer: Layer, height: number, seed: number, wishes: TreeWishes) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  const { colours, spread = 0.92, leaf_size = 6 } = wishes;
  const half = (height * spread) / 2;
  const bark = { material: 'wood', colour: '#5d4634', outline: 0.8, roundness: height * 0.03 } as const;
  // Up to 6 percent of the height to either side. The upper trunk and the centre of the crown move
  // by the same amount, so they stay together.
  const lean = (random() - 0.5) * height * 0.12;
  const foot = height * 0.055;
  const trunk = outline([
    [-foot * 1.5, 2, 1],
    [-foot * 0.8, -height * 0.06],
    [-foot * 0.6 + lean * 0.4, -height * 0.25],
    [-foot * 0.5 + lean, -height * 0.5, 1],
    [foot * 0.5 + lean, -height * 0.5, 1],
    [foot * 0.7 + lean * 0.4, -height * 0.25],
    [foot, -height * 0.06],
    [foot * 1.8, 1, 1],
    [foot * 0.4, -1.5],
  ]);
  paint_piece(layer, trunk, bark);
  for (const side of [-1, 1]) {
    const branch = tube(
      [
        [lean * 0.5, -height * 0.2, height * 0.04],
        [side * half * 0.34, -height * 0.4, height * 0.022],
      ],
      6,
    );
    paint_piece(layer, branch, bark);
  }
  const count = 13 + Math.floor(random() * 5);
  const clumps = Array.from({ length: count }, (_, index) => {
    // Steps of 2.4 radians are close to the golden angle, so the clumps wind outwards without
    // forming rows, while the square root below keeps them evenly dense.
    const angle = index * 2.4 + random() * 0.5;
    const away = Math.sqrt((index + 0.4) / count);
    const x = lean + Math.cos(angle) * away * half * 0.72;
    const y = -height * 0.58 + Math.sin(angle) * away * height * 0.26;
    return { x, y, radius: height * (0.11 + 0.07 * random()) * (1.15 - away * 0.25) };
  });
  // the deep and low ones first, those in the light last
  clumps.sort((a, b) => b.y + b.x * 0.35 - (a.y + a.x * 0.35));
  clumps.forEach(({ x, y, radius }, index) => {
    // Takes the light from the rank in the sorted list, 0 for the first and 1 for the last, so
    // sorting must come before. There are at least 13 clumps, so the divisor is not 0.
    const light = index / (count - 1);
    paint_leaf_clump(layer, x, y, radius, mix(colours[1], colours[0], 0.1 + light * 0.9), random, leaf_size);
  });
}

/** Paints a bush without a trunk: cushions of leaves heaped on the ground. */
export function paint_shrub(layer: Layer, height: number, seed: number, wishes: TreeWishes) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  const { colours, spread = 1.5, leaf_size = 6 } = wishes;
  const half = (height * spread) / 2;
  // Ten cushions wind out round a point at 0.52 of the height. Here up is a share of the height,
  // so a positive sine lowers a cushion.
  const heap = Array.from({ length: 10 }, (_, index) => {
    const angle = index * 2.4 + random();
    const away = Math.sqrt((index + 0.3) / 10);
    return { across: Math.cos(angle) * away * 0.75, up: 0.52 - Math.sin(angle) * away * 0.3 };
  });
  // A row of five low cushions closes the gaps along the ground that the round heap would leave.
  const foot = [-0.72, -0.36, 0.02, 0.4, 0.74].map((across) => ({
    across,
    up: 0.24 - Math.abs(across) * 0.06,
  }));
  const clumps = [...heap, ...foot].map(({ across, up }) => ({
    x: (across + (random() - 0.5) * 0.12) * half,
    // round above and flat on the ground
    y: -height * up * (1 - 0.4 * across ** 2),
    radius: height * (0.19 + 0.1 * random()),
  }));
  // The highest come first, so the low cushions lie in front.
  clumps.sort((a, b) => a.y - b.y);
  for (const { x, y, radius } of clumps) {
    // Grows with height and towards the left. At half the height and half way out to the left it
    // is 0.5 + 0.125 = 0.625.
    const light = Math.max(0, Math.min(1, -y / height - x / (half * 4)));
    paint_leaf_clump(layer, x, y, radius, mix(colours[1], colours[0], 0.1 + light), random, leaf_size);
  }
}
