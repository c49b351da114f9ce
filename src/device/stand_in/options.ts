// What the page's address says about the phone to stand in for: `?device=ios&model=iPhone13,2`.
const query = new URLSearchParams(globalThis.location?.search);

export const is_ios = query.get('device') === 'ios';
export const model = query.get('model') ?? (is_ios ? 'iPhone13,2' : 'Pixel 7');
export const referrer = query.get('referrer') ?? '';
