// The page's local store. A browser may deny it, and a phone without free memory can't write to it. The app also works
// without it.

export function read_locally(name: string): string | undefined {
  try {
    return localStorage.getItem(name) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Returns false when the text can't be kept. An older one then stays. */
export function keep_locally(name: string, text: string): boolean {
  try {
    localStorage.setItem(name, text);
    return true;
  } catch {
    return false;
  }
}

export function forget_locally(name: string): void {
  try {
    localStorage.removeItem(name);
  } catch {
    // denied, so there is nothing to forget
  }
}
