// The colour of shadows. Where the sun doesn't reach, the blue sky still does, so shadows are dark blue, never grey.
const [red, green, blue] = [24, 36, 84];

export const SHADOW_STYLE = `rgb(${red} ${green} ${blue})`;

/** The shadow colour, written for shaders. */
export const SHADOW_VECTOR = `vec3(${[red, green, blue].map((part) => (part / 255).toFixed(4)).join(', ')})`;
