// The picture code that a login asks for after too many wrong passwords.
const letters = 'ABCEHKMPTX23456789';
const codes = new Map<string, string>();

export const picture_code = {
  make(name: string) {
    const code = Array.from({ length: 5 }, () => letters[Math.floor(Math.random() * letters.length)]).join(
      '',
    );
    codes.set(name, code);
    return code;
  },
  /** Returns true when the typed code is right. Each code can only be tried once. */
  is(name: string, typed: string | null) {
    const code = codes.get(name);
    codes.delete(name);
    return code !== undefined && typed?.trim().toUpperCase() === code;
  },
};

export function picture_of_code(code: string) {
  const signs = code.split('').map((sign, place) => {
    const x = 24 + place * 44;
    const turn = ((place * 37) % 30) - 15;
    return `<text x="${x}" y="44" transform="rotate(${turn} ${x + 12} 30)">${sign}</text>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="250" height="60" viewBox="0 0 250 60">
    <rect width="250" height="60" fill="#e9e2cf"/>
    <path d="M0 44Q60 10 130 36T250 18M0 20Q70 54 150 22T250 48" stroke="#8c7f68" stroke-width="2" fill="none"/>
    <g font-family="serif" font-weight="800" font-size="40" fill="#3a3328">${signs.join('')}</g></svg>`;
}
