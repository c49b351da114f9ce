// Stands in for the browser's `navigator`. The client's rules import its drawing code, whose packages read `navigator`
// as soon as they load.
globalThis.navigator ??= { userAgent: '' } as Navigator;
