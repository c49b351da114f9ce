import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, tube } from '../../tools/shapes.ts';
import { between, CHITIN, LIT, link } from './chitin.ts';
export interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  foot: Point;
  width: number;
}
/** Paints a leg from the knee down. */
export function shin(layer: Layer, { knee, ankle, foot, width }: Leg) {
  const spine = [
    [...ankle, width * 0.55],
    [...between(ankle, foot, 0.55), width * 0.42],
    [...foot, 0.3],
  ] as const;
  paint_piece(layer, tube(spine, 8), {
    ...CHITIN,
    colour: '#6a3028',
    roundness: width * 0.25,
    outline: 0.9,
    lip: { width: 0.6, opacity: 0.4, colour: LIT },
  });
  link(layer, knee, ankle, width * 0.92, width * 0.62, { thorn: 1.8 });
}
export const thigh = (layer: Layer, { hip, knee, width }: Leg) =>
  link(layer, hip, knee, width * 0.95, width * 1.05, { melts: true });

/** The legs of each side, from the rear to the front. */
export const NEAR_LEGS: Leg[] = [
  { hip: [12, -26], knee: [-27, -40], ankle: [-50, -10], foot: [-68, 7], width: 10 },
  { hip: [22, -23], knee: [-8, -33], ankle: [-25, -5], foot: [-37, 14], width: 10.5 },
  { hip: [33, -20], knee: [16, -30], ankle: [6, -3], foot: [-3, 17], width: 10.5 },
  { hip: [36, -27], knee: [56, -12], ankle: [50, 0], foot: [43, 16], width: 10 },
];
export const FAR_LEGS: Leg[] = [
  { hip: [4, -50], knee: [-30, -55], ankle: [-60, -30], foot: [-82, -12], width: 8.5 },
  { hip: [22, -50], knee: [-4, -52], ankle: [-10, -26], foot: [-14, -8], width: 8.5 },
  { hip: [34, -48], knee: [57, -54], ankle: [62, -28], foot: [67, -9], width: 8.5 },
  { hip: [60, -44], knee: [88, -50], ankle: [102, -26], foot: [118, -12], width: 8.5 },
];
