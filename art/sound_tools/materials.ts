// What different materials sound like when they are struck.
import type { Body } from './ringing.ts';

export const MATERIALS = {
  blade: { form: 'bar', pitch: 640, modes: 16, ring: 1.5, damping: 0.3, tilt: 0.5 },
  small_blade: { form: 'bar', pitch: 1150, modes: 9, ring: 0.5, damping: 0.3, tilt: 0 },
  plate_armour: { form: 'plate', pitch: 420, modes: 40, ring: 0.3, damping: 0.25, tilt: -1 },
  buckle: { form: 'plate', pitch: 1700, modes: 9, ring: 0.09, damping: 0.3, tilt: -2 },
  iron_body: { form: 'plate', pitch: 150, modes: 64, ring: 1.3, damping: 0.35, tilt: -0.5 },
  bone: { form: 'bar', pitch: 880, modes: 6, ring: 0.075, damping: 0.35, tilt: -3 },
  wood: { form: 'bar', pitch: 210, modes: 9, ring: 0.1, damping: 0.5, tilt: -3.5 },
  shaft: { form: 'bar', pitch: 390, modes: 7, ring: 0.09, damping: 0.4, tilt: -3 },
  stone: { form: 'block', pitch: 420, modes: 40, ring: 0.07, damping: 0.25, tilt: -1.5 },
  bell: { form: 'bar', pitch: 587, modes: 7, ring: 1.6, damping: 0.7, tilt: -5 },
} as const satisfies Record<string, Body>;

/** Returns the same material in another size. Half the size sounds an octave higher and rings two thirds as long. */
export const sized = (body: Body, size: number): Body => ({
  ...body,
  pitch: body.pitch / size,
  ring: body.ring * size ** 0.6,
});
