// The grounds of the spells' pictures. The ground shows what kind of spell it is.
import { css } from '../../../tools/colour.ts';
import { draw_on, type Layer } from '../../../tools/painting.ts';
import { seeded_random } from '../../../tools/random.ts';
import { stroke } from '../../../tools/strokes.ts';
import type { Motif } from './parts.ts';

/**
 * The three colours run from the centre outward and become the gradient stops at 0, 0.5 and 1. The
 * first and last also colour the loose strokes laid over the gradient.
 */
export type Ground = readonly [heart: string, middle: string, edge: string];

/** A spell's ground and what is painted on it. */
export type SpellPicture = readonly [ground: Ground, motif: Motif];

export const ICE: Ground = ['#3f8fd0', '#173f86', '#081a44'];
export const FIRE: Ground = ['#d8571c', '#7a1a12', '#2a0710'];
export const STORM: Ground = ['#5d6fc4', '#26306f', '#0c1030'];
export const EARTH: Ground = ['#a8823f', '#59401f', '#22140d'];
export const LIGHT: Ground = ['#ffe08a', '#c98320', '#5b2a0c'];
export const DARK: Ground = ['#7d46b4', '#3a1a66', '#140728'];
export const POISON: Ground = ['#9db43a', '#465c1c', '#152208'];
export const LIFE: Ground = ['#57b868', '#1b6a46', '#08261f'];
export const AIR: Ground = ['#7fc6d8', '#2b6f93', '#0c2a47'];
export const BLOOD: Ground = ['#c4373a', '#6a1020', '#22050f'];
export const FORCE: Ground = ['#6b7cf0', '#2e2f9c', '#120f44'];
export const MIST: Ground = ['#9a8ab0', '#4a3a66', '#160f28'];
export const STONE: Ground = ['#8a97ad', '#45506a', '#161c2e'];
export const RUNE: Ground = ['#3c4c74', '#1c2848', '#0a1022'];

export function paint_ground(layer: Layer, [heart, middle, edge]: Ground, seed: number): void {
  draw_on(layer, (pen) => {
    // The inner circle is a single point at (-4, -6) within an outer circle around the origin, so
    // the brightest spot sits a little up and to the left of the middle.
    const light = pen.createRadialGradient(-4, -6, 0, 0, 0, 46);
    light.addColorStop(0, css(heart));
    light.addColorStop(0.5, css(middle));
    light.addColorStop(1, css(edge));
    pen.fillStyle = light;
    // Reaches one unit past the 64-unit square on each side, so its rim is covered too.
    pen.fillRect(-33, -33, 66, 66);
    const random = seeded_random(seed);
    for (let i = 0; i < 60; i++) {
      // The random numbers are taken in a fixed order: angle, x, y, then width. Another order
      // would change the strokes that a given seed produces.
      const angle = random() * Math.PI * 2;
      const [x, y] = [random() * 64 - 32, random() * 64 - 32];
      const end = [x + Math.cos(angle) * 9, y + Math.sin(angle) * 9] as const;
      // Even strokes take the edge colour and odd ones the heart colour, 30 of each, faint enough
      // to leave the gradient visible.
      stroke(pen, [[x, y], end], 3 + random() * 4, i % 2 ? heart : edge, 0.1);
    }
  });
}
