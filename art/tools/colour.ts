// Colours as [red, green, blue] from 0 to 255, and how to shade them: darker towards violet, lighter towards cream.

export type Rgb = readonly [red: number, green: number, blue: number];
/** `#rrggbb`, or the three numbers that the functions below return. */
export type Colour = string | Rgb;

export function to_rgb(colour: Colour): Rgb {
  if (typeof colour !== 'string') return colour;
  const value = Number.parseInt(colour.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

export function css(colour: Colour, opacity = 1): string {
  const [red, green, blue] = to_rgb(colour);
  return `rgba(${Math.trunc(red)},${Math.trunc(green)},${Math.trunc(blue)},${opacity})`;
}

export function mix(from: Colour, to: Colour, share: number): Rgb {
  const a = to_rgb(from);
  const b = to_rgb(to);
  return [a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share, a[2] + (b[2] - a[2]) * share];
}

/** Darkens towards violet, never towards black: the shadows in our pictures are violet. */
export const darker = (colour: Colour, share = 0.5, to: Colour = '#140f22') => mix(colour, to, share);
export const lighter = (colour: Colour, share = 0.3, to: Colour = '#fff2d8') => mix(colour, to, share);
