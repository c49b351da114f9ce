// Options in the page's address that say which phone to imitate: `?device=ios&model=iPhone13,2`.
const query = new URLSearchParams(globalThis.location?.search);

export const is_ios = query.get('device') === 'ios';
export const model = query.get('model') ?? (is_ios ? 'iPhone13,2' : 'Pixel 7');
export const referrer = query.get('referrer') ?? '';
