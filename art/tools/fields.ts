// A field holds one number for every pixel of a picture. These functions measure the distance to an edge, and blur a
// field.

const FAR = 1e9;

/** Returns, for each pixel inside the mask, the distance to the nearest pixel outside it. Pixels outside get 0. */
export function distance_to_edge(mask: Float32Array, width: number, height: number): Float32Array {
  const field = new Float32Array(mask.length);
  for (let index = 0; index < mask.length; index++) field[index] = mask[index] > 0.5 ? FAR : 0;
  const longest = Math.max(width, height);
  const values = new Float32Array(longest);
  const lowest = new Int32Array(longest);
  const borders = new Float32Array(longest + 1);
  /** Handles one row or column: finds the lower envelope of the parabolas that stand on its pixels. */
  const pass = (start: number, stride: number, length: number) => {
    for (let index = 0; index < length; index++) values[index] = field[start + index * stride];
    let top = 0;
    lowest[0] = 0;
    borders[0] = -FAR;
    borders[1] = FAR;
    for (let index = 1; index < length; index++) {
      let border: number;
      do {
        const other = lowest[top];
        border = (values[index] + index * index - (values[other] + other * other)) / (2 * index - 2 * other);
      } while (border <= borders[top] && --top > -1);
      top++;
      lowest[top] = index;
      borders[top] = border;
      borders[top + 1] = FAR;
    }
    top = 0;
    for (let index = 0; index < length; index++) {
      while (borders[top + 1] < index) top++;
      const away = index - lowest[top];
      field[start + index * stride] = away * away + values[lowest[top]];
    }
  };
  for (let x = 0; x < width; x++) pass(x, width, height);
  for (let y = 0; y < height; y++) pass(y * width, 1, width);
  for (let index = 0; index < field.length; index++) field[index] = Math.sqrt(field[index]);
  return field;
}

/** Blurs a field with three box blurs, which together come close to a round blur of this radius. */
export function blur(field: Float32Array, width: number, height: number, radius: number): Float32Array {
  if (radius < 0.3) return field;
  const reach = Math.max(1, Math.round(Math.sqrt(radius * radius * 4 + 1) / 2 - 0.5));
  const share = 1 / (2 * reach + 1);
  let source = field;
  const between = new Float32Array(field.length);
  const slide = (from: Float32Array, to: Float32Array, start: number, stride: number, length: number) => {
    const last = length - 1;
    let sum = 0;
    for (let index = -reach; index <= reach; index++) {
      sum += from[start + Math.max(0, Math.min(last, index)) * stride];
    }
    for (let index = 0; index < length; index++) {
      to[start + index * stride] = sum * share;
      const next = index + reach + 1;
      const before = index - reach;
      sum += from[start + Math.min(last, next) * stride] - from[start + Math.max(0, before) * stride];
    }
  };
  for (let round = 0; round < 3; round++) {
    const result = new Float32Array(field.length);
    for (let y = 0; y < height; y++) slide(source, between, y * width, 1, width);
    for (let x = 0; x < width; x++) slide(between, result, x, width, height);
    source = result;
  }
  return source;
}
