// Colours of the bear.
import { type Colour, mix } from '../../tools/colour.ts';
import { layered_noise } from '../../tools/random.ts';

/** Width of the outlines on the head, which is drawn larger than it appears. */
export const LINE = 1.9;
export const UMBER = '#3a2226';

export const BROWN = '#7d4a2c';

export const HONEY = '#c88a4c';

export const CREAM = '#f2c88c';

export const HORN = '#d9c8a0';

/**
 * Colour of the coat at a point: honey on the hump, brown on the flank, umber at the belly. This supports the light,
 * which comes from above.
 */
export function coat(x: number, y: number): Colour {
  const n = (layered_noise(x / 16 + 3, y / 16) - 0.5) * 34;
  const hump = Math.max(0, 1 - Math.hypot((x - 44) / 46, (y + 128) / 26));
  const t = (y + n + 118) / 78;
  const flank =
    t < 0.45
      ? mix(mix(BROWN, HONEY, 0.4), BROWN, Math.max(0, t / 0.45))
      : mix(BROWN, UMBER, Math.min(1, (t - 0.45) / 0.6));
  return mix(flank, HONEY, Math.min(0.75, hump * 1.2));
}

export const leg_coat = (x: number, y: number) =>
  mix(
    mix(
      BROWN,
      UMBER,
      Math.min(1, Math.max(0, (y + 84 + (layered_noise(x / 9, y / 9) - 0.5) * 26) / 70)) * 0.8,
    ),
    HONEY,
    0.1,
  );
