// How numbers stand in the server's texts, and the random value that keeps caches from answering a request.

/** The decimal number that the whole text denotes; an empty text is 0, any other text not a number. */
export const tointeger = (text: string): number =>
  /^\s*([+-]?(\d+\.?\d*|\.\d+))?\s*$/.test(text) ? Number(text) : Number.NaN;

/** The value of the text's leading hexadecimal digits. */
export const fromhex = (text: string): number => Number.parseInt(/^[\da-f]*/i.exec(text)![0], 16);

/** The `rand` value of requests. */
export const mathrandom = (): number => Math.random();
