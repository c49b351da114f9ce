// Filters of the WebGL renderer.
import { AlphaFilter, ColorMatrixFilter, defaultFilterVert, Filter, GlProgram } from 'pixi.js';

export { AlphaFilter };

type FourRows = ColorMatrixFilter['matrix'];

/**
 * Mixes colours by 4 rows of 5 numbers. `strength` is the opacity (0 to 1) of the result over the picture's own
 * colours.
 */
export function colour_matrix(rows: FourRows, strength = 1): ColorMatrixFilter {
  const filter = new ColorMatrixFilter();
  filter.matrix = rows;
  filter.alpha = strength;
  return filter;
}

/** Multiplies red, green and blue. */
// biome-ignore format: a matrix is read by its rows
export const multiply_colours = (red: number, green: number, blue: number, strength = 1): ColorMatrixFilter =>
  colour_matrix([
    red, 0, 0, 0, 0,
    0, green, 0, 0, 0,
    0, 0, blue, 0, 0,
    0, 0, 0, 1, 0,
  ], strength);

/** Sets green to the value of red: the tint of the effect 'meg'. */
// biome-ignore format: a matrix is read by its rows
export const green_from_red = (): ColorMatrixFilter =>
  colour_matrix([
    1, 0, 0, 0, 0,
    1, 0, 0, 0, 0,
    0, 0, 1, 0, 0,
    0, 0, 0, 1, 0,
  ]);

/** Makes green things red and leaves gold as it is. */
// biome-ignore format: a matrix is read by its rows
export const red_from_green = (): ColorMatrixFilter =>
  colour_matrix([
    0.3, 1, 0, 0, 0,
    0.8, 0, 0, 0, 0,
    0.6, 0, 0, 0, 0,
    0, 0, 0, 1, 0,
  ]);

export function black_and_white(): ColorMatrixFilter {
  const filter = new ColorMatrixFilter();
  filter.blackAndWhite(false);
  return filter;
}

// The glow's strength comes from the opacities of two rings of neighbouring pixels. A figure may be translucent as a
// whole, so each pixel is compared with the most opaque one around it. A pixel that is just as opaque lies inside the
// figure, where nothing glows.
const outline_glow = `
  in vec2 vTextureCoord;
  out vec4 finalColor;
  uniform sampler2D uTexture;
  uniform highp vec4 uInputSize;
  uniform vec4 uInputClamp;
  uniform vec3 uColour;
  uniform float uRadius;

  float opacity_at(vec2 offset) {
    return texture(uTexture, clamp(vTextureCoord + offset * uInputSize.zw, uInputClamp.xy, uInputClamp.zw)).a;
  }

  void main() {
    vec4 picture = texture(uTexture, vTextureCoord);
    float near = 0.0;
    float far = 0.0;
    float most = max(picture.a, 0.01);
    for (int i = 0; i < 8; i++) {
      float angle = float(i) * 0.78539816;
      vec2 direction = vec2(cos(angle), sin(angle)) * uRadius;
      float inner = opacity_at(direction * 0.5);
      float outer = opacity_at(direction);
      near += inner;
      far += outer;
      most = max(most, max(inner, outer));
    }
    float glow = min(1.0, (near * 0.15 + far * 0.1) / most);
    finalColor = picture + vec4(uColour, 1.0) * glow * (1.0 - picture.a / most);
  }
`;

/** Makes a glow of one colour around the outline. It reaches `radius` pixels. */
export function outline_filter(red: number, green: number, blue: number, radius: number): Filter {
  return new Filter({
    glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment: outline_glow, name: 'outline-glow' }),
    resources: {
      outline: {
        uColour: { value: new Float32Array([red, green, blue]), type: 'vec3<f32>' },
        uRadius: { value: radius, type: 'f32' },
      },
    },
    padding: Math.ceil(radius),
  });
}
