// How each material takes the light. The tones multiply the colour of the piece, so every colour works with every
// material.
import type { Rgb } from './colour.ts';

export interface Material {
  deep: Rgb;
  shade: Rgb;
  light: Rgb;
  /** Added to the colour where the light falls. */
  glint: number;
  /** Width of the soft step between two tones. */
  softness: number;
  gloss: number;
  gloss_sharpness: number;
  /** How uneven the surface is, and how fine its grain is: the higher, the finer. */
  grain: number;
  grain_size: number;
  /** How clearly the strokes of the brush show. */
  brush: number;
  /** Shows sky, horizon and ground in place of light and shade. */
  mirrors?: true;
}

const row = (
  deep: Rgb,
  shade: Rgb,
  light: Rgb,
  glint: number,
  softness: number,
  [gloss, gloss_sharpness]: [number, number],
  [grain, grain_size]: [number, number],
  brush = 1,
): Material => ({
  deep,
  shade,
  light,
  glint,
  softness,
  gloss,
  gloss_sharpness,
  grain,
  grain_size,
  brush,
});

// deep, shade, light, glint, softness, [gloss, sharpness], [grain, size], brush
export const MATERIALS = {
  cloth: row([0.3, 0.28, 0.44], [0.62, 0.58, 0.74], [1.22, 1.18, 1.1], 10, 0.16, [0, 8], [0.16, 0.1]),
  leather: row([0.28, 0.22, 0.3], [0.6, 0.52, 0.58], [1.32, 1.25, 1.12], 14, 0.14, [0.28, 14], [0.14, 0.22]),
  skin: row(
    [0.42, 0.27, 0.34],
    [0.76, 0.58, 0.58],
    [1.12, 1.12, 1.06],
    12,
    0.15,
    [0.12, 12],
    [0.05, 0.1],
    0.45,
  ),
  bone: row([0.34, 0.28, 0.36], [0.7, 0.62, 0.62], [1.14, 1.14, 1.1], 14, 0.13, [0.1, 10], [0.12, 0.2], 0.6),
  hair: row([0.3, 0.25, 0.36], [0.62, 0.55, 0.6], [1.45, 1.36, 1.18], 16, 0.16, [0.18, 10], [0.1, 0.2], 0.5),
  fur: row([0.3, 0.25, 0.36], [0.62, 0.55, 0.6], [1.45, 1.36, 1.18], 16, 0.16, [0.04, 10], [0.1, 0.2], 0.5),
  mail: row([0.26, 0.27, 0.4], [0.55, 0.57, 0.7], [1.35, 1.35, 1.32], 18, 0.16, [0.12, 8], [0.08, 0.16]),
  wood: row([0.3, 0.24, 0.32], [0.62, 0.54, 0.58], [1.25, 1.2, 1.08], 10, 0.15, [0.06, 8], [0.12, 0.2]),
  rust: row([0.26, 0.22, 0.32], [0.56, 0.5, 0.56], [1.38, 1.3, 1.18], 16, 0.12, [0.34, 9], [0.26, 0.22]),
  stone: row([0.26, 0.22, 0.32], [0.56, 0.5, 0.56], [1.38, 1.3, 1.18], 16, 0.12, [0.03, 9], [0.26, 0.22]),
  snow: row([0.52, 0.6, 0.8], [0.76, 0.83, 0.95], [1.05, 1.05, 1.03], 10, 0.22, [0, 8], [0.08, 0.1]),
  metal: {
    ...row(
      [0.24, 0.25, 0.36],
      [0.55, 0.58, 0.7],
      [1.35, 1.36, 1.34],
      24,
      0.1,
      [0.95, 22],
      [0.08, 0.16],
      0.45,
    ),
    mirrors: true,
  },
} satisfies Record<string, Material>;

export type MaterialName = keyof typeof MATERIALS;

/**
 * What bright metal mirrors, by its tilt to the light. The dark horizon beside the white glint is what makes it look
 * like metal.
 */
const REFLECTION: readonly [tilt: number, red: number, green: number, blue: number][] = [
  [-1, 0.52, 0.5, 0.56],
  [-0.62, 0.86, 0.8, 0.8],
  [-0.44, 0.62, 0.6, 0.66],
  [-0.32, 0.27, 0.29, 0.42],
  [-0.16, 0.4, 0.43, 0.56],
  [0, 0.7, 0.73, 0.8],
  [0.16, 0.92, 0.94, 0.97],
  [0.34, 1.08, 1.09, 1.08],
  [0.48, 1.5, 1.5, 1.46],
  [1, 1.62, 1.62, 1.55],
];

const MIRROR_STEPS = 256;
const mirrored = Array.from({ length: 2 * MIRROR_STEPS + 1 }, (_, step): Rgb => {
  const tilt = step / MIRROR_STEPS - 1;
  let next = 1;
  while (next < REFLECTION.length - 1 && tilt > REFLECTION[next][0]) next++;
  const a = REFLECTION[next - 1];
  const b = REFLECTION[next];
  let t = Math.min(1, (tilt - a[0]) / (b[0] - a[0]));
  t = t * t * (3 - 2 * t);
  return [a[1] + (b[1] - a[1]) * t, a[2] + (b[2] - a[2]) * t, a[3] + (b[3] - a[3]) * t];
});

/** Returns the tone that bright metal shows when it tilts by -1 (away from the light) to 1 (towards it). */
export const reflection = (tilt: number): Rgb =>
  mirrored[Math.round((Math.min(1, Math.max(-1, tilt)) + 1) * MIRROR_STEPS)];
