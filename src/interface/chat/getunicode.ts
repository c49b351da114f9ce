// Restores Cyrillic letters. The server writes them in windows-1251, and they arrive as letters of Latin-1.

/** The first and the last code of a range, and how much higher the codes of the Cyrillic letters are. */
const ranges = [
  [168, 168, 857], // Ё
  [184, 184, 921], // ё
  [192, 255, 848], // А to я
] as const;

export const getunicode = (text: string): string =>
  text.replace(/[¨¸À-ÿ]/g, (letter) => {
    const code = letter.charCodeAt(0);
    const [, , higher] = ranges.find(([first, last]) => code >= first && code <= last)!;
    return String.fromCharCode(code + higher);
  });
