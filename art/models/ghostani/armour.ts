// What better equipped spirits carry: irons with blades of light, a breastplate of ribs, and wisps that follow them.
import { darker } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, ribbon, tube } from '../../tools/shapes.ts';
import { fill, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { FAR_ARM, NEAR_ARM } from './arms.ts';
import { BONE, DARK_LINE, IRON, LIGHT } from './shroud.ts';

/** A broken manacle with thorns around the wrist, which is at the origin. */
function manacle(layer: Layer, colour: string) {
  // Each row holds the root and the tip of a thorn, and the bend is simply halfway: from -3,-10 to
  // -8,-22 it lies at -5.5,-16. The third numbers fall from 5 to 0.5, which makes the thorn taper.
  for (const [x, y, tip_x, tip_y] of [
    [-3, -10, -8, -22],
    [4, -10, 4, -24],
    [-3, 9, -9, 20],
  ])
    horn(layer, `${x},${y},5 ${(x + tip_x) / 2},${(y + tip_y) / 2},3.4 ${tip_x},${tip_y},0.5`, {
      colour,
      root: darker(colour, 0.4),
      tip: '#ffffff',
      material: 'metal',
    });
  // The band comes after the thorns because their roots lie inside its outline and must be
  // covered.
  paint_piece(layer, outline('-7,-11,1 6,-12,1 8,0 6,11,1 -7,10,1 -5,0'), {
    material: 'metal',
    colour,
    roundness: 5,
    outline: 1.2,
    outline_colour: DARK_LINE,
    relief_height: 2.6,
    relief: (pen) => {
      stroke(pen, '-5,-12 -3,0 -5,11', 2, RAISED, 1, [1, 1]);
      stroke(pen, '5,-12 7,0 5,11', 2, RAISED, 1, [1, 1]);
    },
    glaze: (pen) => spot(pen, 1, 0, 4, 6, LIGHT, 0.9),
  });
}

/** Blades of light that grow from the wrist over the fingers. */
const light_blades = (layer: Layer) =>
  draw_on(layer, (pen) => {
    // Each blade is stroked three times along one line, from wide and faint to narrow and white.
    // In the opposite order the glow would lie over the bright core. The pair [0.6, 0] lets the
    // stroke start at 0.6 of its width and run out to a point.
    for (const blade of ['6,-9 30,-20 58,-16', '8,-2 38,-4 68,4', '6,6 30,14 54,24']) {
      stroke(pen, blade, 11, '#2cb8b4', 0.4, [0.6, 0]);
      stroke(pen, blade, 6.4, LIGHT, 0.85, [0.6, 0]);
      stroke(pen, blade, 2.6, '#ffffff', 0.95, [0.6, 0]);
    }
  });

/**
 * `FAR_ARM.hand` is also the matrix in which `arm` paints the hand, so the iron follows the wrist
 * when that matrix is changed.
 */
export const far_iron = (layer: Layer) => draw_within(layer, FAR_ARM.hand, () => manacle(layer, IRON));
/**
 * The blades go first, so that the manacle closes over the place where they leave the wrist.
 */
export const far_blades = (layer: Layer) =>
  draw_within(layer, FAR_ARM.hand, () => {
    light_blades(layer);
    manacle(layer, '#d8b860');
  });
export const near_blades = (layer: Layer) =>
  draw_within(layer, NEAR_ARM.hand, () => {
    light_blades(layer);
    manacle(layer, '#d8b860');
  });

/** Ribs of iron, or of bone around a heart of light. */
export function breastplate(layer: Layer, level: 1 | 2) {
  const colour = level === 1 ? IRON : BONE;
  const style = {
    material: level === 1 ? 'rust' : 'bone',
    colour,
    roundness: 3,
    outline: 1,
    outline_colour: DARK_LINE,
  } as const;
  // The third number of each point is the thickness, so a rib is thickest near the middle or the
  // back and thin at its front end.
  for (const rib of [
    '10,-126,5 26,-122,6 42,-128,3',
    '8,-115,5 25,-110,6 43,-116,3',
    '8,-104,5 24,-99,5 40,-104,3',
    '10,-94,4 22,-90,4 34,-94,2',
  ])
    paint_piece(layer, tube(rib), style);
  // The upright bone crosses all four ribs near x = 24 and is painted after them, so it covers the
  // crossings.
  paint_piece(layer, tube('24,-134,5 25,-112,7 22,-88,3'), style);
  // The heart sits on the upright bone and would vanish behind it if it were painted earlier.
  if (level === 2) draw_on(layer, (pen) => heart(pen));
}

function heart(pen: Parameters<typeof spot>[0]) {
  spot(pen, 25, -113, 17, 17, LIGHT, 0.9);
  fill(pen, ellipse(25, -113, 5, 6), '#ffffff');
}

/** Small lost souls that trail behind him; a swarm of them follows the strongest. */
export function wisps(layer: Layer, level: 1 | 2) {
  // A way runs from the head of a wisp to the end of its tail. The first point therefore also
  // places the face.
  const ways = ['-34,-150 -62,-160 -92,-148', '-40,-112 -70,-112 -104,-126'];
  if (level === 2)
    ways.push('-30,-184 -60,-196 -96,-182', '44,-206 22,-224 -16,-228', '-60,-80 -92,-74 -124,-90');
  for (const [index, way] of ways.entries()) {
    // The body is 9 wide to each side at the head, like the ellipse painted there, about 5.2
    // halfway along, and 0 at the end.
    const at = ribbon(way, (t) => 9 * (1 - t) ** 0.8);
    const steps = Array.from({ length: 13 }, (_, step) => step / 12);
    // One side is followed to the tail and the other back to the head. Without the reversal the
    // outline would cross itself.
    const body: Point[] = [...steps.map((t) => at(t, 1)), ...[...steps].reverse().map((t) => at(t, -1))];
    const [x, y] = at(0, 0);
    draw_on(layer, (pen) => {
      spot(pen, x, y, 22, 20, '#48c8c4', 0.5);
      fill(pen, body, '#8fe8dc', 0.6);
      fill(pen, ellipse(x, y, 9), '#d4fff4', 0.9);
    });
    // The face is painted around its own origin and turned by 0.3 more for each wisp, so the third
    // is turned by 0.6 and no two share a tilt.
    draw_within(layer, place(x, y, index * 0.3, 1), () =>
      draw_on(layer, (pen) => {
        fill(pen, outline('-5,-4,1 1,0,1 -1,3 -4,1'), '#0c3448');
        fill(pen, outline('8,-4,1 3,0,1 5,3 8,1'), '#0c3448');
        fill(pen, outline('-1,5 2,3.6 5,5 4.4,10 2,12 -0.4,10'), '#0c3448');
      }),
    );
  }
}
