// Where the sun does not reach, the blue sky still does: shadows are dark blue, never grey.
const [red, green, blue] = [24, 36, 84];

export const SHADOW_STYLE = `rgb(${red} ${green} ${blue})`;

/** The same for a shader. */
export const SHADOW_VECTOR = `vec3(${[red, green, blue].map((part) => (part / 255).toFixed(4)).join(', ')})`;
