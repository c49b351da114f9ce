// How wide and high a WebGL texture may be, in pixels. The renderer asks the device when it starts; a browser that hides
// on which device it runs claims a small limit.
export const texture_limit = { pixels: 4096 };
