// Colours as text and the angle of a vector.

/** The six hexadecimal digits of a colour 0..0xFFFFFF. */
export const to6hex = (colour: number): string => colour.toString(16).padStart(6, '0');

/** The last six hexadecimal digits of any number, after '#'. */
export const getHexColor = (colour: number): string => `#${to6hex(colour & 0xffffff)}`;

/** A colour as the canvas renderer wants it: a number becomes text, one below 0 no colour; text stays. */
export function css_colour(colour: number | string): string {
  if (typeof colour === 'string') return colour;
  return colour < 0 ? '' : `#${to6hex(colour)}`;
}

/** A colour of which only so many percent cover what is behind it. */
export const see_through = (colour: number, percent: number): string =>
  `#${to6hex(colour)}${Math.round(percent * 2.55)
    .toString(16)
    .padStart(2, '0')}`;

/**
 * Direction of a vector in degrees, for chains and beams: -90 to the right, 0 downward.
 * No true angle for slanted vectors; the drawings are shaped by exactly these values.
 */
export function getrot(x: number, y: number): number {
  const radians = Math.abs(x) > Math.abs(y) ? Math.asin(-y / x) : Math.acos(-x / y);
  return (radians * 180) / Math.PI + (x < 0 ? 180 : 0) - 90;
}
