// What lies flat on the field, seen from above at a slant: flowers, withered grass, ice, tracks in the snow.
// The field shows these pieces at half their strength.
import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Random, seeded_random } from '../../tools/random.ts';
import { type CurvePoint, ellipse, outline, type Point } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { paint_tuft } from './undergrowth.ts';

/** Returns random places inside a flat oval, the farthest first. */
function scatter(width: number, depth: number, count: number, random: Random): Point[] {
  const places = Array.from({ length: count }, (): Point => {
    const angle = random() * Math.PI * 2;
    // A power of 0.5 would spread the places evenly. At 0.6 they gather slightly towards the
    // middle and thin out at the edge.
    const away = random() ** 0.6;
    return [(Math.cos(angle) * away * width) / 2, (Math.sin(angle) * away * depth) / 2];
  });
  // A larger y is nearer to the viewer, so callers that paint in this order let near things cover
  // far ones.
  return places.sort((a, b) => a[1] - b[1]);
}

/**
 * Paints one flower in layers: enlarged dark petals, the petals themselves, then the heart. The
 * number of petals, 5 or 6, and the turn are drawn once at the start, so both rounds of petals
 * fall on the same places.
 */
function paint_blossom(
  pen: Pen,
  x: number,
  y: number,
  size: number,
  petals: Colour,
  heart: Colour,
  random: Random,
) {
  const count = 5 + Math.floor(random() * 2);
  const turn = random() * 3;
  // Only the size of a petal grows, not its distance from the heart, so the dark copy at 1.28
  // shows as a rim all round. The 0.72 flattens the ring for the slanted view.
  const petal = (index: number, grow: number): [number, number, number, number, number] => {
    const angle = turn + (index / count) * Math.PI * 2;
    const away = size * 0.52;
    return [
      x + Math.cos(angle) * away,
      y + Math.sin(angle) * away * 0.72,
      size * 0.5 * grow,
      size * 0.32 * grow,
      angle,
    ];
  };
  // All dark petals come before any bright one. Painted in pairs, the dark rim of one petal would
  // cut across its neighbour.
  for (let index = 0; index < count; index++) fill(pen, ellipse(...petal(index, 1.28)), darker(petals, 0.62));
  for (let index = 0; index < count; index++) {
    // The sine shifts the tone from petal to petal between a darker and a lighter shade, so that
    // they stand apart.
    const tone = mix(darker(petals, 0.22), lighter(petals, 0.4), 0.5 - Math.sin(turn + index * 1.2) * 0.5);
    fill(pen, ellipse(...petal(index, 1)), tone);
  }
  fill(pen, ellipse(x, y, size * 0.3, size * 0.24), darker(heart, 0.5));
  fill(pen, ellipse(x - size * 0.04, y - size * 0.05, size * 0.22, size * 0.17), heart);
}

export interface FlowerPatch {
  width: number;
  depth: number;
  /**
   * Counts the blossoms only. The grass among them comes on top, at 2.6 tufts for each blossom.
   */
  count: number;
  /**
   * The middle size of a blossom. Each one varies from 0.75 to 1.25 of it, and the blades of grass
   * are measured by it too.
   */
  size: number;
  /** Colours of the petals and the heart, for each kind of flower in the patch. */
  kinds: readonly (readonly [petals: Colour, heart: Colour])[];
}

export function paint_flowers(layer: Layer, patch: FlowerPatch, seed: number) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  const { width, depth, size } = patch;
  draw_on(layer, (pen) => {
    // A count of 10 gives 26 tufts of three blades. All the grass goes down before the first
    // flower, so no blade crosses a blossom, and its oval is a little wider, so the patch ends in
    // grass.
    for (const [x, y] of scatter(width * 0.94, depth * 0.9, Math.round(patch.count * 2.6), random)) {
      for (let blade = -1; blade <= 1; blade++) {
        // The tip rises 0.8 to 1.8 sizes, and the outer blades lean away to their own side.
        const tip: Point = [x + blade * size * 0.7 + (random() - 0.5) * size, y - size * (0.8 + random())];
        const bend: Point = [x + blade * size * 0.2, (y + tip[1]) / 2];
        stroke(pen, [[x, y], bend, tip], size * 0.3, mix('#3f6a34', '#9dbd5a', random()), 1, [0.8, 0]);
      }
    }
    for (const [x, y] of scatter(width * 0.88, depth * 0.74, patch.count, random)) {
      // The list of kinds must hold at least one entry, because taking an empty one apart would
      // throw.
      const [petals, heart] = patch.kinds[Math.floor(random() * patch.kinds.length)];
      const own_size = size * (0.75 + 0.5 * random());
      // The shadow stays on the ground at the lower right while the blossom is lifted by 0.4 of
      // its size, so the flower seems to stand above the grass.
      spot(pen, x + own_size * 0.3, y + own_size * 0.7, own_size, own_size * 0.5, '#1d3a2c', 0.5);
      paint_blossom(pen, x, y - own_size * 0.4, own_size, petals, heart, random);
    }
  });
}

/** Paints `count` tufts of grass. */
export function paint_tufts(
  layer: Layer,
  width: number,
  depth: number,
  count: number,
  length: number,
  seed: number,
  colours: readonly [Colour, Colour],
) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  for (const [x, y] of scatter(width, depth, count, random)) {
    const own_length = length * (0.7 + 0.5 * random());
    // Each tuft gets a seed of its own, from 1 to 9999, so the tufts differ while the whole patch
    // still follows from the one seed.
    paint_tuft(layer, x, y, 1 + Math.floor(random() * 9999), { blades: 9, length: own_length, colours });
  }
}

/** Paints a frozen, cracked puddle with a rim of blown snow. */
export function paint_ice(layer: Layer, width: number, depth: number, seed: number) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  const rim = Array.from({ length: 13 }, (_, index): CurvePoint => {
    const angle = (index / 13) * Math.PI * 2;
    // Reach runs from 0.86 to 1.14. Divided by 2.3, the farthest point lies at 0.496 of the width
    // from the centre, so the points stay inside the given width.
    const reach = 0.86 + 0.28 * random();
    return [(Math.cos(angle) * reach * width) / 2.3, (Math.sin(angle) * reach * depth) / 2.3];
  });
  paint_piece(layer, outline(rim), {
    material: 'snow',
    colour: '#8fb4dc',
    roundness: 7,
    bulge: -0.5,
    outline: 0,
    shadow: 0,
    rim: 0,
    paint: (pen) => {
      spot(pen, -width * 0.12, -depth * 0.1, width * 0.4, depth * 0.3, '#dff0fb', 0.9);
      spot(pen, width * 0.2, depth * 0.16, width * 0.3, depth * 0.2, '#5f86bd', 0.6);
      for (let crack = 0; crack < 7; crack++) {
        const start: Point = [(random() - 0.5) * width * 0.5, (random() - 0.5) * depth * 0.5];
        const angle = random() * 6.3;
        // The direction turns by half a radian over the length of a crack, so the four points form
        // a gentle arc rather than a straight line.
        const at = (away: number): Point => [
          start[0] + Math.cos(angle + away * 0.5) * away * width * 0.3,
          start[1] + Math.sin(angle + away * 0.5) * away * depth * 0.3,
        ];
        stroke(pen, [start, at(0.35), at(0.7), at(1)], 2, '#f4faff', 0.9, [0.8, 0]);
      }
      for (let glint = 0; glint < 5; glint++) {
        // Starts between -0.3 and 0.2 of the width. The range is shifted left because each glint
        // runs a fifth of the width to the right.
        const x = (random() - 0.6) * width * 0.5;
        const y = (random() - 0.5) * depth * 0.5;
        stroke(
          pen,
          [
            [x, y],
            [x + width * 0.1, y - depth * 0.05],
            [x + width * 0.2, y - depth * 0.06],
          ],
          3,
          '#ffffff',
          0.7,
        );
      }
    },
  });
}

/** Paints the tracks of a hare or a fox across the field. */
export function paint_tracks(layer: Layer, width: number, depth: number) {
  draw_on(layer, (pen) => {
    // No random numbers here, so the same width and depth give the same trail.
    for (let step = 0; step < 13; step++) {
      const along = (step + 0.5) / 13;
      const x = (along - 0.5) * width;
      // The trail swings along a sine of about 4 radians, and the steps fall 5 pixels to either
      // side of it in turn, like left and right feet.
      const y = Math.sin(along * 4) * depth * 0.28 + (step % 2 ? 5 : -5);
      // A soft dent, a firmer pit inside it and a bright edge below, in this order, make each
      // print look pressed into the snow.
      spot(pen, x, y, 8, 4.6, '#6f8fc6', 0.95, -0.2);
      fill(pen, ellipse(x + 0.6, y + 0.4, 4.6, 2.5, -0.2), '#6285c0', 0.8);
      spot(pen, x + 3, y + 4, 8, 2.4, '#ffffff', 0.9, -0.2);
    }
  });
}

/** Paints small drifts blown up by the wind. Each has a soft back in the light and a steep side in the shade. */
export function paint_drifts(layer: Layer, width: number, depth: number, seed: number) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  draw_on(layer, (pen) => {
    // A width of 400 gives 8 drifts. The oval is much smaller than the field because a drift
    // reaches up to 54 pixels to each side of its place.
    for (const [x, y] of scatter(width * 0.62, depth * 0.7, Math.round(width / 50), random)) {
      const half = 20 + random() * 34;
      const high = half * 0.13;
      // Runs from -0.3 to 0.7 of the height, so the right end drops more often than it rises.
      const lean = (random() - 0.3) * high;
      // Returns the same crest moved down by drop. The shaded stroke below and the white one above
      // therefore run parallel, however the drift leans.
      const ridge = (drop: number): Point[] => [
        [x - half, y + high * 0.9 + drop],
        [x - half * 0.2, y - high * 0.5 + drop],
        [x + half * 0.5, y - high * 0.1 + lean + drop],
        [x + half, y + high + lean + drop],
      ];
      spot(pen, x + half * 0.1, y + high * 1.5, half * 0.95, high * 1.5, '#8fabd8', 0.75);
      stroke(pen, ridge(high * 0.42), high * 0.9, '#9db6de', 0.6);
      stroke(pen, ridge(-high * 0.2), high * 0.8, '#ffffff', 0.8);
    }
  });
}

/** Paints pebbles and fallen twigs. */
export function paint_litter(layer: Layer, width: number, depth: number, seed: number, is_snowy: boolean) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  // One piece for every 9 pixels of width, so 20 for a width of 180. About a third become twigs,
  // the others stones.
  for (const [x, y] of scatter(width * 0.85, depth * 0.7, Math.round(width / 9), random)) {
    const half = 3 + random() * 4;
    if (random() < 0.35) {
      const long = half * 3.4;
      const twig: Point[] = [
        [x - long, y + 3],
        [x, y],
        [x + long, y + (random() - 0.5) * 9],
      ];
      draw_on(layer, (pen) => {
        // The dark stroke is nearly twice as wide as the brown one, which sits 0.6 higher, so more
        // of the dark shows along the lower side as shade.
        stroke(pen, twig, 3.4, '#2f2228', 1, [0.6, 0.3]);
        stroke(
          pen,
          twig.map(([at_x, at_y]): Point => [at_x, at_y - 0.6]),
          1.8,
          '#8a6248',
          1,
          [0.6, 0.3],
        );
      });
      // Twigs end here, so the snow below falls on stones only.
      continue;
    }
    paint_piece(layer, ellipse(x, y, half, half * 0.66), {
      material: 'stone',
      colour: random() < 0.5 ? '#8b8c96' : '#a39a8c',
      roundness: half * 0.7,
      outline: 0.7,
    });
    // The cap goes on after the stone and is moved up and to the left, which leaves the lower
    // right of the stone bare.
    if (is_snowy)
      draw_on(layer, (pen) =>
        fill(pen, ellipse(x - half * 0.16, y - half * 0.36, half * 0.8, half * 0.34), '#f5f9fd'),
      );
  }
}
