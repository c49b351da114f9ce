// The page's cookies, where the battle preferences and the shell's settings are kept as plain text.

const default_lifetime = 360_000_000_000; // ms: a hundred thousand hours

/** Returns the value as text. A stored "false" is returned as 0, so that it counts as unset wherever it is tested. */
export function getCookie(name: string): string | 0 | undefined {
  const start = `${name}=`;
  const pair = document.cookie.split('; ').find((entry) => entry.startsWith(start));
  if (pair === undefined) return undefined;
  const value = decode(pair.slice(start.length));
  return value === 'false' ? 0 : value;
}

/** Writes a value unencoded. `lifetime` is in ms; 0 stands for the default. */
export function setCookies(name: string, value: string | number | boolean, lifetime = 0) {
  const expires = new Date(Date.now() + (lifetime || default_lifetime)).toUTCString();
  // biome-ignore lint/suspicious/noDocumentCookie: the asynchronous store is missing in older web views
  document.cookie = `${name}=${value};expires=${expires};`;
}

function decode(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value; // it was written unencoded and contains a "%"
  }
}
