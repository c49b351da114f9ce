// Writes colours as text, and finds the angle of a vector.

/** Returns the six hexadecimal digits of a colour 0..0xFFFFFF. */
export const to6hex = (colour: number): string => colour.toString(16).padStart(6, '0');

/** Returns '#' and the last six hexadecimal digits of any number. */
export const getHexColor = (colour: number): string => `#${to6hex(colour & 0xffffff)}`;

/** Returns a colour as text for the canvas renderer. A number below 0 means no colour; a text stays as it is. */
export function css_colour(colour: number | string): string {
  if (typeof colour === 'string') return colour;
  return colour < 0 ? '' : `#${to6hex(colour)}`;
}

/** Returns a colour with an opacity of `percent`. */
export const see_through = (colour: number, percent: number): string =>
  `#${to6hex(colour)}${Math.round(percent * 2.55)
    .toString(16)
    .padStart(2, '0')}`;

/**
 * Returns the direction of a vector in degrees, for beams: -90 is to the right, 0 downward.
 * For slanted vectors it isn't the true angle, but the drawings are shaped by exactly these values.
 */
export function getrot(x: number, y: number): number {
  const radians = Math.abs(x) > Math.abs(y) ? Math.asin(-y / x) : Math.acos(-x / y);
  return (radians * 180) / Math.PI + (x < 0 ? 180 : 0) - 90;
}
