// Reads and writes the numbers in the server's texts, rounds numbers, and makes the random value of requests.

/** Returns the decimal number that the whole text denotes. An empty text gives 0, a text that is no number NaN. */
export const tointeger = (text: string): number =>
  /^([+-]?(\d+(\.\d*)?|\.\d+))?$/.test(text.trim()) ? Number(text) : Number.NaN;

/** Returns the value of the text's leading hexadecimal digits. */
export const fromhex = (text: string): number => Number.parseInt(/^[\da-f]*/i.exec(text)![0], 16);

/** Returns the `rand` value of a request. It makes every address new, so that no cache answers the request. */
export const mathrandom = (): number => Math.random();

/** Rounds to the nearest whole number. Values halfway between two are rounded away from zero. */
export const roundmy = (value: number): number => Math.sign(value) * Math.round(Math.abs(value));

/** Writes a number as the server does: exactly `width` characters, with zeros after the sign; a longer text is cut. */
export function addzero(value: number | string, width: number): string {
  const text = String(value);
  const sign = text.startsWith('-') ? '-' : '';
  return (sign + text.slice(sign.length).padStart(width - sign.length, '0')).slice(0, width);
}
