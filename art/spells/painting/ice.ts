// Ice: the falling shafts, the splash of splinters and snow where they land, and the snow that rises.
import { type Colour, css, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import type { Point } from '../../tools/shapes.ts';
import { fill, spot, stroke } from '../../tools/strokes.ts';
import { CLEAR } from '../shared/clear.ts';
import { cloud, type Puff } from '../shared/clouds.ts';
import { crack, type PrismStyle, prism } from '../shared/prism.ts';

/** The colour of a face: `lit` runs from -1 (turned away from the light) to 1 (turned towards it). */
const tone = (lit: number): Colour =>
  lit < 0
    ? mix('#2f84dc', '#15338c', Math.min(1, -lit * 1.5))
    : mix('#48a4ec', '#ecfdff', Math.min(1, lit * 1.5));

/** Paints a crystal. Faces give it its form; light bent inside it, cracks and a white edge make it look like ice. */
export function ice(layer: Layer, foot: Point, tip: Point, width: number, style: PrismStyle = {}) {
  const { outer, faces, ridges, at, random } = prism(foot, tip, width, style);
  const seed = style.seed ?? 1;
  paint_piece(layer, outer, {
    ...CLEAR,
    colour: '#4fa9ea',
    roundness: 2.2,
    bulge: 0.5,
    rim: 0.5,
    outline: Math.min(1.2, 0.5 + width * 0.03),
    outline_colour: '#12307c',
    shadow: 0.35,
    exposure: 0.02,
    paint: (pen) => {
      for (const { shape, lit } of faces) fill(pen, shape, tone(lit));
      // The faces on the far side shine through, turned the other way round.
      for (let each = 0; each < 5; each++) {
        const along = 0.1 + random() * 0.62;
        const side = random() * 1.2 - 0.6;
        const high = 0.08 + random() * 0.16;
        fill(
          pen,
          [
            at(side - 0.3, along),
            at(side + 0.16, along + high),
            at(side + 0.3, along + high * 0.5),
            at(side, along - 0.04),
          ],
          each % 2 ? '#e6fbff' : '#1f56bd',
          each % 2 ? 0.5 : 0.35,
        );
      }
      // Deep colour in the middle, frost towards the foot.
      const depth = pen.createLinearGradient(...at(0, 0), ...at(0, 1));
      depth.addColorStop(0, css('#f2fdff', 0.75));
      depth.addColorStop(0.22, css('#c8f1ff', 0.15));
      depth.addColorStop(0.62, css('#2a6fe0', 0.2));
      depth.addColorStop(1, css('#e8fcff', 0.7));
      fill(pen, outer, '#ffffff', 0);
      pen.fillStyle = depth;
      pen.fill();
    },
    glaze: (pen) => {
      // The edges between the faces shine only in places.
      for (const ridge of ridges) {
        const shining = ridge
          .slice(1)
          .map(([x, y], index): Point => [(x + ridge[index][0]) / 2, (y + ridge[index][1]) / 2]);
        stroke(pen, ridge, width * 0.02 + 0.35, '#ffffff', 0.55, [0.3, 0.3]);
        stroke(pen, shining, width * 0.05 + 0.4, '#ffffff', 0.95);
      }
      const cracks = seeded_random(seed + 77);
      for (let each = 0; each < 3; each++) {
        const along = 0.18 + cracks() * 0.5;
        crack(pen, at(-0.9, along), at(0.5, along + 0.12), width * 0.022, '#ffffff', 0.75, cracks);
      }
      spot(pen, ...at(-0.5, 0.62), width * 0.3, width * 0.9, '#ffffff', 0.5);
    },
  });
}

/** The shape of a shaft: narrow at the broken upper end, widest in the lower half, then a long point. */
const SHAFT: PrismStyle = {
  cuts: [0, 0.13, 0.34, 0.6, 0.8],
  widths: [0.1, 0.52, 0.78, 1, 0.56],
  edges: [-0.42, 0.22],
  rough: 0.16,
  broken: 0.24,
};

/** One shaft with its tip down. `lean` is how far its upper end stands to the right of its tip. */
export const shaft = (lean: number, height: number, width: number, seed: number) => (layer: Layer) =>
  ice(layer, [lean / 2, -height / 2], [-lean / 2, height / 2], width, { ...SHAFT, seed });

/** Paints a low crown of splinters in driven snow that runs outward. `half` is half its width. */
export function splash(layer: Layer, half: number, fading: number) {
  const random = seeded_random(41);
  const rise = 40 * (1 - fading * 0.55);
  const count = 28;
  const crown = Array.from({ length: count }, (_, splinter) => {
    const angle = (splinter / count) * Math.PI * 2 + random() * 0.25;
    return { angle, depth: Math.sin(angle), far: 0.22 + random() * 0.56, size: 0.5 + random() * 0.7 };
  }).sort((a, b) => a.depth - b.depth);
  for (const { angle, depth, far, size } of crown) {
    const lean = Math.cos(angle);
    const foot: Point = [lean * half * far, depth * half * far * 0.16];
    const tip: Point = [
      foot[0] + lean * (10 + half * 0.26) * size,
      foot[1] - rise * size * (1.1 - 0.8 * Math.abs(lean) * far) + depth * 4,
    ];
    const style = { seed: Math.round(angle * 50), cuts: [0, 0.3], widths: [0.9, 1], edges: [0.1] };
    ice(layer, foot, tip, 4 + 7 * size, style);
  }
  const heaps = Array.from({ length: 11 }, (_, heap): Puff => {
    const x = (heap / 5 - 1) * half * 0.92;
    return [x, 5 + (1 - (x / half) ** 2) * half * 0.07 + random() * 3, 6 + half * 0.07 + random() * 5];
  });
  const colours = ['#86a9dc', '#dbe8f8', '#ffffff'] as const;
  cloud(layer, heaps, { colours, opacity: 0.95 - fading * 0.25, seed: 6, rough: 0.7, soft: 0.35 });
}

/** Paints snow that is thrown up. The battle shows it larger and larger, so its flakes fly apart. */
export function snow_cloud(layer: Layer) {
  const random = seeded_random(17);
  const puffs = Array.from({ length: 60 }, (): Puff => {
    // Dense at the foot, loose above and at the sides.
    const up = random() ** 1.4;
    const x = (random() - 0.5) * (46 + 84 * up);
    return [x, 40 - 88 * up, (6 + 10 * random()) * (1 - 0.6 * up)];
  });
  cloud(layer, puffs, {
    colours: ['#7fa6dc', '#cfe2f8', '#ffffff'],
    opacity: 0.8,
    seed: 3,
    rough: 0.8,
    soft: 0.7,
  });
  for (let splinter = 0; splinter < 22; splinter++) {
    const up = random();
    const x = (random() - 0.5) * (60 + 70 * up);
    const [foot, long]: [Point, number] = [[x, 36 - 84 * up], 5 + random() * 7];
    ice(layer, foot, [foot[0] + x * 0.08, foot[1] - long], 2.6, { seed: splinter, cuts: [0, 0.4] });
  }
}
