// The light of the sprite: a flower of light behind her, and the light of her spell.
import { css } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, outline, type Point } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';

const MIDDLE: Point = [22, -136];

/** A petal of light in the direction `angle`, between two distances from the middle. */
function ray(
  pen: Pen,
  angle: number,
  from: number,
  to: number,
  width: number,
  colour: string,
  opacity: number,
) {
  const at = (distance: number, side: number): Point => [
    MIDDLE[0] + Math.cos(angle) * distance - Math.sin(angle) * side,
    MIDDLE[1] + Math.sin(angle) * distance + Math.cos(angle) * side,
  ];
  const middle = from + (to - from) * 0.4;
  const shape = outline([
    [...at(from, 0), 1],
    at(middle, width / 2),
    [...at(to, 0), 1],
    at(middle, -width / 2),
  ]);
  const fade = pen.createRadialGradient(...MIDDLE, from, ...MIDDLE, to);
  fade.addColorStop(0, css(colour, opacity));
  fade.addColorStop(0.65, css(colour, opacity * 0.75));
  fade.addColorStop(1, css(colour, 0));
  fill(pen, shape, colour, 0);
  pen.fillStyle = fade;
  pen.fill();
}

/** A flower of light: gold enough to show on snow, pale only in its heart. */
export const glow = (layer: Layer) =>
  draw_on(layer, (pen) => {
    spot(pen, ...MIDDLE, 56, 56, '#ffcc50', 0.6);
    for (let petal = 0; petal < 12; petal++) {
      const angle = (petal / 12) * Math.PI * 2 + 0.13;
      ray(pen, angle, 14, petal % 2 ? 52 : 64, 15, '#ffd84a', 0.95);
      ray(pen, angle, 14, petal % 2 ? 44 : 54, 6, '#fffbd0', 0.95);
    }
    spot(pen, ...MIDDLE, 40, 40, '#fff6b0', 0.95);
    const random = seeded_random(11);
    for (let mote = 0; mote < 16; mote++) {
      const angle = random() * Math.PI * 2;
      const distance = 38 + random() * 24;
      const [x, y] = [MIDDLE[0] + Math.cos(angle) * distance, MIDDLE[1] + Math.sin(angle) * distance];
      const size = 0.8 + random() * 1.1;
      spot(pen, x, y, size * 3, size * 3, '#ff9a2c', 0.8);
      fill(pen, ellipse(x, y, size), '#fffbe0');
      stroke(
        pen,
        [
          [x - size * 2.6, y],
          [x + size * 2.6, y],
        ],
        size * 0.6,
        '#fffbe0',
        0.9,
      );
      stroke(
        pen,
        [
          [x, y - size * 2.6],
          [x, y + size * 2.6],
        ],
        size * 0.6,
        '#fffbe0',
        0.9,
      );
    }
  });

/** Where the light of her spell is painted, how many pictures it has, and the one in which it leaves her hands. */
const SPELL: Point = [33.6, -86.6];
export const SPELL_PICTURES = 28;
export const SPELL_RELEASE = 17;

interface Mote {
  x: number;
  y: number;
  size: number;
  opacity: number;
}

const random = seeded_random(29);
/** Each mote has its own way, distance and size, all from 0 to 1. */
const MOTES = Array.from({ length: 40 }, () => ({ way: random(), far: random(), size: random() }));

/** The motes while they gather: they close in on winding paths. */
const gathering = (share: number): Mote[] =>
  MOTES.map(({ way, far, size }) => {
    const distance = (0.35 + 0.65 * far) * (1 - 0.75 * share);
    const angle = (way + share * 1.1) * 2 * Math.PI;
    return {
      x: Math.cos(angle) * 27 * distance,
      y: Math.sin(angle) * 35 * distance,
      size: 1.2 + 1.8 * size,
      opacity: Math.min(1, share * 3),
    };
  });

/** The motes in flight: a swarm with a tail, which spreads and thins out on its way. */
const flying = (share: number): Mote[] =>
  MOTES.map(({ way, far, size }) => ({
    x: 21 - 47 * far,
    y: (way - 0.5) * (10 + 58 * far * (0.3 + 0.7 * share)),
    size: (1.4 + 2 * size) * (1 - 0.5 * far) * (1 - 0.4 * share),
    opacity: (1 - share) ** 0.7,
  }));

/** One picture of the spell. Light gathers around a seed, and flies off once the seed has grown. */
export const spell_light = (step: number) => (layer: Layer) =>
  draw_on(layer, (pen) => {
    const [x, y] = SPELL;
    const share = (step + 1) / SPELL_RELEASE;
    const flown = Math.max(0, (step + 1 - SPELL_RELEASE) / (SPELL_PICTURES - SPELL_RELEASE + 1));
    const motes = flown ? flying(flown) : gathering(share);
    const seed = flown ? 12 * (1 - flown) : 3 + 9 * share;
    const seed_at = x + (flown ? 14 : 0);
    spot(pen, seed_at, y, seed * 2.2, seed * 2.2, '#ffb020', 0.7 * (1 - flown));
    for (const { x: right, y: down, size, opacity } of motes) {
      spot(pen, x + right, y + down, size * 2.2, size * 2.2, '#f07a08', opacity);
      fill(pen, ellipse(x + right, y + down, size * 0.75), '#fff6b8', opacity);
    }
    spot(pen, seed_at, y, seed, seed, '#fffce0', 1 - flown);
  });
