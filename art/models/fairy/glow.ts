// The light of a sprite: behind her a flower of it, around her that of her spell.
import { css } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, outline, type Point } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';

const MIDDLE: Point = [22, -136];

/** A petal of light from one distance to another, in a direction. */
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

/** Where the light of her spell turns, and how many pictures its turn has. */
const SPELL: Point = [33.6, -86.6];
export const SPELL_PICTURES = 28;

/** Motes that climb around her on two winding ways. */
export const spell_light = (step: number) => (layer: Layer) =>
  draw_on(layer, (pen) => {
    const [x, y] = SPELL;
    const strength = Math.sin((Math.PI * (step + 1.5)) / (SPELL_PICTURES + 2)) ** 0.6;
    spot(pen, x, y, 28, 36, '#ffc23a', 0.34 * strength);
    const motes = Array.from({ length: 34 }, (_, mote) => {
      const up = (mote / 34 + step / SPELL_PICTURES) % 1;
      const angle = up * 11 + (mote % 2) * Math.PI;
      const wide = 26 * (0.35 + 0.65 * Math.sin(Math.PI * (0.12 + up * 0.76)));
      return { x: x + Math.cos(angle) * wide, y: y + 34 - up * 68, near: 0.5 + 0.5 * Math.sin(angle), up };
    }).sort((a, b) => a.near - b.near);
    for (const mote of motes) {
      const size = (1.2 + 1.9 * mote.near) * (1 - mote.up * 0.4);
      const opacity = (0.35 + 0.65 * mote.near) * strength;
      spot(pen, mote.x, mote.y, size * 2.2, size * 2.2, '#f07a08', opacity);
      fill(pen, ellipse(mote.x, mote.y, size * 0.75), '#fff6b8', opacity);
    }
  });
