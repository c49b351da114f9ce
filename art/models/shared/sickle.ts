// The trail that a fast blade leaves to the eye: a sickle of light, white where the blade is now and fading towards
// where it came from.
import { type Colour, css } from '../../tools/colour.ts';
import type { Point } from '../../tools/shapes.ts';
import { type Pen, trace } from '../../tools/strokes.ts';

export interface SickleStyle {
  radius: number;
  /** Width where the blade is. */
  width: number;
  /** Where the blade is, and how far back its trail can be seen, both in radians. */
  angle: number;
  reach: number;
  colour: Colour;
  opacity?: number;
}

const STEPS = 24;

/** Draws the sickle around the origin. */
export function sickle(pen: Pen, { radius, width, angle, reach, colour, opacity = 0.9 }: SickleStyle) {
  const at = (share: number, inward: number): Point => {
    const turn = angle - share * reach;
    return [Math.cos(turn) * (radius - inward), Math.sin(turn) * (radius - inward)];
  };
  const shares = Array.from({ length: STEPS + 1 }, (_, step) => step / STEPS);
  const inner = shares.map((share) => at(share, width * (1 - share) ** 0.8 + 0.5)).reverse();
  trace(pen, [...shares.map((share) => at(share, 0)), ...inner]);
  // The gradient turns with the blade and covers a full circle.
  const light = pen.createConicGradient(angle - reach, 0, 0);
  const end = Math.min(1, reach / (2 * Math.PI));
  light.addColorStop(0, css(colour, 0));
  light.addColorStop(end * 0.55, css(colour, opacity * 0.7));
  light.addColorStop(end * 0.98, css('#ffffff', opacity));
  light.addColorStop(end, css('#ffffff', opacity));
  pen.fillStyle = light;
  pen.fill();
}
