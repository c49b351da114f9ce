// How numbers stand in the server's texts, how they are rounded, and the random value of requests.

/** The decimal number that the whole text denotes; an empty text is 0, any other text not a number. */
export const tointeger = (text: string): number =>
  /^([+-]?(\d+(\.\d*)?|\.\d+))?$/.test(text.trim()) ? Number(text) : Number.NaN;

/** The value of the text's leading hexadecimal digits. */
export const fromhex = (text: string): number => Number.parseInt(/^[\da-f]*/i.exec(text)![0], 16);

/** The `rand` value of requests: no cache answers a request that it has not seen. */
export const mathrandom = (): number => Math.random();

/** To the nearest whole number, halves away from zero. */
export const roundmy = (value: number): number => Math.sign(value) * Math.round(Math.abs(value));

/** A number as the server writes it: exactly `width` characters, with zeros behind the sign; what is longer is cut. */
export function addzero(value: number | string, width: number): string {
  const text = String(value);
  const sign = text.startsWith('-') ? '-' : '';
  return (sign + text.slice(sign.length).padStart(width - sign.length, '0')).slice(0, width);
}
