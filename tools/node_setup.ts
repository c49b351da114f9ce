// What the tests in Node lack of a browser: the WebGL renderer's modules look at `navigator` when they load.
globalThis.navigator ??= { userAgent: '' } as Navigator;
