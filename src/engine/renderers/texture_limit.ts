// The greatest width and height of a WebGL texture, in pixels. The renderer reads it from the device when it starts.
// Browsers that hide which device they run on report a small limit.
export const texture_limit = { pixels: 4096 };
