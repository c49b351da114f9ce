// Spikes of rock that break out of the ground like the claws of one hand, with torn plates of earth, dust and clods
// around them.
import { type Colour, css, mix } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, outline, type Point, type Polygon, place } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { cloud } from '../shared/clouds.ts';
import { apart } from '../shared/light.ts';
import { crack, type PrismStyle, prism } from '../shared/prism.ts';

const tone = (lit: number): Colour =>
  lit < 0
    ? mix('#615f7c', '#25213e', Math.min(1, -lit * 2.2))
    : mix('#6d6b86', '#f0e6da', Math.min(1, lit * 1.8));

/** Paints one spike of rock: broken faces, a few cracks, and pale edges where it has just been torn. */
function spike(layer: Layer, foot: Point, tip: Point, width: number, style: PrismStyle) {
  const { outer, faces, ridges, at } = prism(foot, tip, width, {
    cuts: [0, 0.17, 0.36, 0.56, 0.76],
    widths: [1.02, 1, 0.72, 0.62, 0.3],
    edges: [-0.28, 0.34],
    rough: 0.2,
    broken: 0.3,
    ...style,
  });
  const random = seeded_random((style.seed ?? 1) + 31);
  paint_piece(layer, outer, {
    material: 'stone',
    colour: '#6d6b86',
    roundness: 2.4,
    bulge: 0.6,
    rim: 0.45,
    outline: 1.3,
    outline_colour: '#1b1428',
    shadow: 0.55,
    shadow_blur: 2.4,
    paint: (pen) => {
      for (const { shape, lit } of faces) fill(pen, shape, tone(lit));
      // Warm earth that still clings to the foot.
      const earth = pen.createLinearGradient(...at(0, 0), ...at(0, 0.34));
      earth.addColorStop(0, css('#4a2f26', 0.9));
      earth.addColorStop(1, css('#4a2f26', 0));
      fill(pen, outer, '#4a2f26', 0);
      pen.fillStyle = earth;
      pen.fill();
    },
    relief_height: 3.2,
    relief_blur: 0.3,
    relief: (pen) => {
      for (let pit = 0; pit < 12; pit++)
        spot(pen, ...at(random() * 2 - 1, random() * 0.9), 1.8, 1.5, SUNK, 0.6);
    },
    glaze: (pen) => {
      for (const ridge of ridges) {
        for (let piece = 0; piece < ridge.length - 1; piece++)
          stroke(pen, [ridge[piece], ridge[piece + 1]], 1.7, '#fff0d4', piece % 2 ? 0.9 : 0.4);
      }
      crack(pen, at(0.9, 0.16), at(-0.1, 0.46), 0.9, '#1b1428', 0.85, random);
      crack(pen, at(-0.9, 0.3), at(0, 0.56), 0.7, '#1b1428', 0.8, random);
    },
  });
}

/** Foot, tip, width, seed and bend of all spikes, from the back to the front. They look like the claws of one hand. */
const SPIKES: readonly (readonly [foot: Point, tip: Point, width: number, seed: number, bend: number])[] = [
  [[-16, 0], [-41, -101], 32, 4, -0.07],
  [[18, 0], [46, -84], 32, 9, 0.09],
  [[-1, 6], [16, -143], 52, 2, -0.1],
  [[-26, 9], [-55, -48], 28, 6, -0.1],
  [[26, 10], [55, -39], 26, 14, 0.1],
  [[12, 14], [27, -64], 27, 22, 0.07],
  [[-9, 14], [-19, -42], 24, 17, -0.06],
];

/** Paints the spikes as far as they are out of the ground. Whatever is below the rim of the hole stays hidden. */
function claws(layer: Layer, rise: number) {
  const down = (1 - rise) * 150;
  apart(layer, {}, (own) => {
    for (const [foot, tip, width, seed, bend] of SPIKES) {
      const sunk = down * (0.45 + 0.55 * (-tip[1] / 143));
      draw_within(own, place(0, sunk), () => spike(own, foot, tip, width, { seed, bend }));
    }
    draw_on(
      own,
      (pen) => {
        const hole: Polygon = [
          ...ellipse(0, 8, 47, 13).slice(0, 19),
          [-90, 8],
          [-90, 200],
          [90, 200],
          [90, 8],
        ];
        fill(pen, hole, '#000000');
      },
      'destination-out',
    );
  });
}

/** Paints a clod of earth or a lump of snow. */
function clod(layer: Layer, x: number, y: number, size: number, seed: number, snow: boolean) {
  const random = seeded_random(seed * 97 + 5);
  const corners = Array.from({ length: 7 }, (_, corner): Point => {
    const angle = (corner / 7) * Math.PI * 2;
    const far = size * (0.7 + random() * 0.5);
    return [x + Math.cos(angle) * far, y + Math.sin(angle) * far * 0.78];
  });
  paint_piece(layer, corners, {
    material: snow ? 'snow' : 'stone',
    colour: snow ? '#e8f0fb' : mix('#6d4632', '#7d7482', random()),
    roundness: size * 0.8,
    bulge: 0.8,
    outline: 0.9,
    outline_colour: snow ? '#6d8bb8' : '#24141c',
    shadow: 0.4,
  });
}

/**
 * Paints the torn ground: plates of earth that were pushed up, with snow on them. Their sizes vary, so that they don't
 * look like a necklace.
 */
function rim(layer: Layer, half: number, front: boolean) {
  const random = seeded_random(front ? 71 : 35);
  for (let each = 0; each < 13; each++) {
    const angle = (front ? 0 : Math.PI) + ((each + 0.3 + random() * 0.5) / 13) * Math.PI;
    const size = 4 + random() ** 2 * 13;
    const far = half * (0.94 + random() * 0.2);
    const [x, y] = [Math.cos(angle) * far, 9 + Math.sin(angle) * far * 0.26];
    const lean = Math.cos(angle) * 0.5 + (random() - 0.5) * 0.4;
    draw_within(layer, place(x, y, lean), () => {
      const plate: Polygon = [
        [-size, 2],
        [-size * 0.8, -size * 0.7],
        [-size * 0.1, -size * 1.05],
        [size * 0.75, -size * 0.6],
        [size, 2],
        [0, 4],
      ];
      paint_piece(layer, plate, {
        material: 'stone',
        colour: mix('#5a3a2c', '#6f6474', random()),
        roundness: 3,
        outline: 1.1,
        outline_colour: '#1b1020',
        shadow: 0.5,
      });
      const snow: Polygon = [
        [-size * 0.9, -size * 0.4],
        [-size * 0.8, -size * 0.9],
        [-size * 0.1, -size * 1.3],
        [size * 0.8, -size * 0.8],
        [size * 0.7, -size * 0.3],
        [size * 0.2, -size * 0.55],
        [-size * 0.3, -size * 0.3],
      ];
      if (each % 3)
        paint_piece(layer, outline(snow.map(([px, py]) => [px, py])), {
          material: 'snow',
          colour: '#eaf1fb',
          roundness: size * 0.4,
          outline: 0.7,
          outline_colour: '#6d8bb8',
          shadow: 0.35,
        });
    });
  }
}

/** Paints the clods that are thrown up. */
function thrown(layer: Layer, count: number, reach: number, height: number, seed: number) {
  const random = seeded_random(seed);
  for (let each = 0; each < count; each++) {
    const side = random() * 2 - 1;
    const x = side * reach;
    const y = -height * (0.25 + 0.75 * random()) * (1.1 - Math.abs(side) * 0.6);
    clod(layer, x, y, 2.2 + random() * 4.4, each + seed, each % 2 === 0);
  }
}

const dust = (layer: Layer, size: number, opacity: number) =>
  draw_within(layer, place(0, 8, 0, size), () =>
    cloud(
      layer,
      [
        [-46, -4, 15],
        [-30, -12, 17],
        [-8, -8, 15],
        [18, -10, 17],
        [38, -6, 16],
        [54, 0, 10],
        [-60, 2, 9],
      ],
      {
        colours: ['#8b8298', '#cfc8d2', '#ffffff'],
        opacity,
        seed: 8,
        rough: 0.7,
      },
    ),
  );

/** Paints the rock as far as it is out of the ground (`rise` 0 to 1), with everything it throws up. */
export function rock_breaks_out(layer: Layer, rise: number, powder: number, clods: number) {
  rim(layer, 26 + rise * 18, false);
  claws(layer, rise);
  rim(layer, 26 + rise * 18, true);
  dust(layer, 0.7 + rise * 0.25, powder);
  thrown(layer, clods, 46, 70 + rise * 40, 12);
}

/** Paints only the point of the highest spike, for the moments before the others follow it and after they have gone. */
export function first_point(layer: Layer, out: number) {
  const [[foot, tip, width, seed, bend]] = SPIKES.filter(([, [, up]]) => up < -140);
  apart(layer, {}, (own) => {
    spike(own, foot, tip, width, { seed, bend });
    // There is no hole yet, so the foot fades into the dust.
    const ground = tip[1] + out;
    draw_on(
      own,
      (pen) => {
        const dust = pen.createLinearGradient(0, ground - out * 0.35, 0, ground);
        dust.addColorStop(0, css('#000000', 0));
        dust.addColorStop(1, css('#000000', 1));
        pen.fillStyle = dust;
        pen.fillRect(-90, ground - out * 0.35, 180, 400);
      },
      'destination-out',
    );
  });
}
