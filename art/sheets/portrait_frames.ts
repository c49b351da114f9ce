// Frames and grounds of the creatures' portraits, from common to rare, and the stars of a battle's result.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { ArtTask } from '../tools/art_task.ts';
import { type Colour, css, darker } from '../tools/colour.ts';
import { type Layer, merge_layers, new_painting, paint_layer } from '../tools/painting.ts';
import { picture_file } from '../tools/picture_file.ts';
import { type PieceStyle, paint_piece } from '../tools/piece.ts';
import { reduce } from '../tools/reduce.ts';
import { ellipse, type Point, type Polygon } from '../tools/shapes.ts';
import { enamel, GOLD, STEEL } from './painting/emblem_materials.ts';

const WIDTH = 108; // CSS px; painted for displays of twice the density
const HEIGHT = 90;
const STAR = 80; // shown in its own size

/** Colours of the metal and the cloth by level, from 1 to 9. */
const LEVELS: readonly (readonly [frame: Colour, ground: Colour])[] = [
  ['#8c93a2', '#3a4152'],
  ['#b5825a', '#4a3a33'],
  ['#a9b8c9', '#2f4a5c'],
  ['#5fae74', '#1f4a33'],
  ['#5b8be0', '#1d3266'],
  ['#a06be0', '#3a2166'],
  ['#e0a13c', '#553a14'],
  ['#e0643c', '#561f14'],
  ['#f0d27a', '#5a1730'],
];

/**
 * The corners lie margin inside the edges of the picture. They serve as an outline and, in
 * paint_frame, as a plain list of four places.
 */
const box = (margin: number): Polygon => [
  [margin, margin],
  [WIDTH - margin, margin],
  [WIDTH - margin, HEIGHT - margin],
  [margin, HEIGHT - margin],
];

/**
 * Drawing uses CSS px from the upper left corner, and density only sets the size of the result: a
 * frame of 108 by 90 at density 2 comes out as 216 by 180.
 */
function paint(width: number, height: number, density: number, draw: (layer: Layer) => void): Canvas {
  const painting = new_painting(0, 0, width, height, 8);
  paint_layer(painting, 'all', { shadow: 0 }, draw);
  return reduce(merge_layers(painting), width * density, height * density);
}

function paint_frame(colour: Colour): Canvas {
  const metal: PieceStyle = { ...STEEL, colour, roundness: 2.5, outline: 1, outline_colour: '#1b0c05' };
  return paint(WIDTH, HEIGHT, 2, (layer) => {
    // The hole turns the plate into a bar 5 wide, from 1 to 6, and leaves the middle unpainted.
    // The margin of 1 keeps room for the outline.
    paint_piece(layer, box(1), { ...metal, holes: [box(6)] });
    // The studs at the corners reach from 2 to 8, so they cover the bar's inner corners.
    for (const [x, y] of box(5)) paint_piece(layer, ellipse(x, y, 3), { ...metal, outline: 0.7 });
  });
}

function paint_ground(colour: Colour): Canvas {
  const canvas = createCanvas(WIDTH * 2, HEIGHT * 2);
  const pen = canvas.getContext('2d');
  // These are pixels of the doubled canvas, so WIDTH and HEIGHT mark its middle. The light starts
  // at 108,72, which is 18 above it. The corners lie beyond the outer radius of 129.6 and take the
  // last colour.
  const light = pen.createRadialGradient(WIDTH, HEIGHT * 0.8, 0, WIDTH, HEIGHT, WIDTH * 1.2);
  light.addColorStop(0, css(colour));
  light.addColorStop(1, css(darker(colour, 0.6)));
  pen.fillStyle = light;
  pen.fillRect(0, 0, canvas.width, canvas.height);
  return canvas;
}

function paint_star(style: PieceStyle): Canvas {
  const centre = STAR / 2;
  // Even points are tips at radius 36 and odd ones notches at 16, starting straight up: point 0 is
  // 40,6. The lower tips reach only 29.1 down, so the shift by 2 evens out the margins.
  const corners = Array.from({ length: 10 }, (_, i): Point => {
    const radius = i % 2 ? 16 : 36;
    const angle = (i * Math.PI) / 5 - Math.PI / 2;
    return [centre + Math.cos(angle) * radius, centre + 2 + Math.sin(angle) * radius];
  });
  return paint(STAR, STAR, 1, (layer) => paint_piece(layer, corners, style));
}

/**
 * The values are functions, so loading the module paints nothing.
 */
const PICTURES: Record<string, () => Canvas> = {
  'i/combat/star.png': () => paint_star({ ...GOLD, roundness: 9, outline: 2, outline_colour: '#1b0c05' }),
  'i/combat/star_slot.png': () => paint_star({ ...enamel('#26304a', 3), bulge: -1, outline: 2 }),
};
// the frame in a hero's card, the same for every level
PICTURES['i/ramka108x90.png'] = () => paint_frame('#c98c33');
// The levels count from 1 and the array from 0, so the first pair gives frame_lvl1 and fon_lvl1.
for (const [i, [frame, ground]] of LEVELS.entries()) {
  PICTURES[`i/army_html/frame_lvl${i + 1}.png`] = () => paint_frame(frame);
  PICTURES[`i/army_html/fon_lvl${i + 1}.png`] = () => paint_ground(ground);
}

/**
 * The outputs are read from PICTURES right here, so every picture has to be added above this line.
 * One added later would be painted by make but not announced.
 */
export const tasks: ArtTask[] = [
  {
    name: 'portrait_frames',
    outputs: Object.keys(PICTURES),
    stage: 'later',
    make: async () =>
      Object.fromEntries(Object.entries(PICTURES).map(([path, draw]) => [path, picture_file(draw())])),
  },
];
