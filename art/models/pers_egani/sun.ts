// The light of the small sun: it swells, it spreads its wings, it flies.
import { draw_on, type Layer } from '../../tools/painting.ts';
import type { Point } from '../../tools/shapes.ts';
import { type Pen, spot, stroke } from '../../tools/strokes.ts';
import { light_run, orb, rays, ring, type Size, sizes, sparks } from '../shared/glow.ts';
import { star } from '../shared/robes/cloth.ts';
import { SUN } from './rig.ts';

const GOLDEN = '#ffc84a';
const AMBER = '#ff9a1e';
const CREAM = '#fff6d0';
const SEA = '#38cfc4';
const LIGHT = { glow: GOLDEN, body: '#8ff4e4' };

/** The glory around the disc: a haze, long rays with shorter ones over them, and a glint in the middle. */
function glory(pen: Pen, half_width: number, half_height: number, turn: number, strength: number) {
  spot(pen, 0, 0, half_width, half_height, AMBER, 0.75 * strength);
  rays(pen, half_width, half_height, 16, turn, GOLDEN, 0.6 * strength);
  rays(pen, half_width * 0.78, half_height * 0.78, 24, -turn * 0.7, CREAM, 0.5 * strength);
  spot(pen, 0, 0, half_width * 0.6, half_height * 0.6, CREAM, 0.9 * strength);
}

const glint = (pen: Pen, size: number) => star(pen, 0, 0, size, '#ffffff', 4, 0.13);

/** Golden beads on a circle around the sun, as on a collar. */
function beads(pen: Pen, half_width: number, half_height: number, turn: number, opacity: number) {
  for (let bead = 0; bead < 12; bead++) {
    const angle = turn + (bead / 12) * Math.PI * 2;
    const [x, y] = [Math.cos(angle) * half_width, Math.sin(angle) * half_height];
    spot(pen, x, y, 5, 5, bead % 2 ? SEA : AMBER, opacity);
    spot(pen, x, y, 2.2, 2.2, '#ffffff', opacity);
  }
}

/** One row of feathers, from the bone of the wing outwards. With `reach` 1 it touches the edge of the picture. */
function feathers(
  pen: Pen,
  [half_width, half_height]: Size,
  count: number,
  reach: number,
  colours: readonly [string, string],
  opacity: number,
) {
  for (let feather = count - 1; feather >= 0; feather--) {
    const share = feather / (count - 1);
    const root: Point = [half_width * (0.42 - 0.34 * share), half_height * (-0.36 + 0.3 * share)];
    const end: Point = [half_width * (0.95 - 0.66 * share ** 1.4), half_height * (-0.88 + 1.5 * share)];
    const at = (way: number, lift = 0): Point => [
      root[0] + (end[0] - root[0]) * way * reach,
      root[1] + (end[1] - root[1]) * way * reach - half_height * lift,
    ];
    const line = [root, at(0.55, 0.06), at(1)];
    const width = Math.max(3, Math.hypot(half_width, half_height) * 0.11);
    stroke(pen, line, width, colours[feather % 2], opacity, [0.5, 0.25]);
    stroke(pen, line, width * 0.25, CREAM, opacity, [0.6, 0.1]);
  }
}

/** The wings of the sun, spread as over the gate of a temple. */
function wings(pen: Pen, size: Size, opacity: number) {
  for (const side of [-1, 1]) {
    pen.save();
    pen.scale(side, 1);
    feathers(pen, size, 9, 1, [AMBER, GOLDEN], opacity);
    feathers(pen, size, 8, 0.66, ['#1f9fb4', SEA], opacity);
    feathers(pen, size, 7, 0.34, [GOLDEN, CREAM], opacity);
    pen.restore();
  }
}

const WINGS: readonly Size[] = [[116, 64], [112, 112], [107, 156], ...sizes(14, [110, 120], [75, 43])];
const FLASH: readonly Size[] = [[127, 64], [140, 86], [150, 103], ...sizes(13, [140, 100], [77, 76])];

export const sun_pictures = {
  ...light_run(
    23,
    [
      [25, 24],
      [69, 43],
    ],
    'shoot',
    SUN,
    (pen, half_width, half_height) => {
      glory(pen, half_width, half_height, 0.2, 1);
      orb(pen, half_height * 0.7, half_height * 0.7, LIGHT);
    },
  ),
  ...light_run(25, WINGS, 'magia', SUN, (pen, half_width, half_height, share, step) => {
    const heart = Math.min(half_width, half_height);
    spot(pen, 0, 0, half_width, half_height, AMBER, 0.8 * (1 - share * 0.6));
    wings(pen, [half_width, half_height], 1 - share * 0.4);
    glory(pen, heart * 0.72, heart * 0.72, step * 0.12, 1 - share * 0.4);
    orb(pen, heart * 0.42, heart * 0.42, LIGHT);
    glint(pen, heart * (0.8 - share * 0.4));
    sparks(pen, half_width, half_height, 14, share, GOLDEN);
  }),
  ...light_run(42, FLASH, 'shoot', SUN, (pen, half_width, half_height, share, step) => {
    const wave = 0.35 + 0.6 * share;
    glory(pen, half_width, half_height, step * 0.1, 1 - share * 0.4);
    ring(pen, half_width * wave, half_height * wave, 6, SEA, 0.9 - share * 0.5);
    glint(pen, half_height * (0.9 - share * 0.5));
    sparks(pen, half_width, half_height, 16, share, GOLDEN);
  }),
  ...light_run(
    58,
    [...sizes(5, [24, 24], [103, 103]), ...sizes(12, [101, 101], [79, 79])],
    'magia',
    SUN,
    (pen, half, _, share, step) => {
      glory(pen, half, half, step * 0.12, 1);
      if (step > 2) {
        ring(pen, half * 0.74, half * 0.74, 4, SEA, 0.85);
        beads(pen, half * 0.74, half * 0.74, step * 0.16, 1);
      }
      orb(pen, half * 0.5, half * 0.5, LIGHT);
      glint(pen, half * (0.5 + 0.2 * Math.sin(step * 1.3)));
      sparks(pen, half, half, 10, share * 2, GOLDEN);
    },
  ),
  // A last spark.
  ...light_run(75, [[5, 5]], 'magia', [SUN[0] + 48.4, SUN[1] + 48.4], (pen) =>
    spot(pen, 0, 0, 1, 1, '#ffffff', 1),
  ),
};

/** The sun in flight, with its middle at the given point. */
export const flying_sun = (at: Point) => (layer: Layer) =>
  draw_on(layer, (pen) => {
    pen.translate(...at);
    glory(pen, 40, 40, 0.1, 1);
    orb(pen, 19, 19, { glow: SEA, body: '#8ff4e4' });
    glint(pen, 30);
  });
