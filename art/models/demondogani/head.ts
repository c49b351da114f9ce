// The hound's skull, with its horns and cropped ears.
import { mix } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, turn_around } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { bulge } from '../shared/pelt.ts';
import { crust, HIDE } from './crust.ts';
import { HORN, horn, LINE } from './horns.ts';
import { fang, mouth } from './jaws.ts';

/**
 * Arguments for place, with the turn in third position. Skull and lower jaw both go through
 * on_head, so a change here moves them together and the jaw keeps its hinge.
 */
const HEAD = [92, -94, 0.1, 0.62] as const;

/**
 * Draws the hide of the ear first and the bare skin inside it on top. Both share one fade over the
 * last 8 units above the root, so they blend into the head together: root [4, -32] gives a fade
 * from [4, -40] to [4, -32].
 */
function ear(layer: Layer, points: string, inside: string, seed: number, root: Point) {
  const fade = { from: [root[0], root[1] - 8], to: root } as const;
  crust(layer, outline(points), { size: 12, heat: () => -0.5, roundness: 7, outline: LINE, seed, fade });
  paint_piece(layer, outline(inside), {
    material: 'skin',
    colour: '#a3442e',
    roundness: 6,
    bulge: -0.8,
    outline: 0,
    shadow: 0,
    fade,
    relief_height: 3,
    // The raised vein is measured from the root, so it moves along when an ear is given another
    // place.
    relief: (pen) =>
      stroke(
        pen,
        [
          [root[0] - 4, root[1] - 4],
          [root[0] - 6, root[1] - 22],
          [root[0] - 10, root[1] - 38],
        ],
        3,
        RAISED,
        0.8,
      ),
    paint: (pen) => spot(pen, root[0], root[1] - 10, 13, 24, '#2a1018', 0.9),
  });
}

/** Draws in the units of the head, at the place of the head. */
const on_head = (layer: Layer, draw: () => void) => draw_within(layer, place(...HEAD), draw);

/**
 * The jaw is drawn in the same units as the skull and then turned around -6,26. That point lies in
 * the back end of the jaw, so the front moves most and the hinge hardly at all.
 */
export const lower_jaw = (layer: Layer) =>
  on_head(layer, () => draw_within(layer, turn_around(-6, 26, 0.15), () => mouth(layer)));

/**
 * The order gives the depth: whatever comes before the skull is partly hidden by it, and the
 * second ear and the last horn lie over it. The lower jaw is not drawn here but by lower_jaw.
 */
export function head(layer: Layer) {
  on_head(layer, () => {
    ear(layer, '-8,-34 -6,-54 4,-72,1 13,-56 14,-38', '0,-36 1,-52 5,-63,1 9,-52 9,-36', 72, [4, -32]);
    horn(layer, '22,-34,12 22,-48,10 14,-60,7 2,-66,1', LINE);
    // These spines begin inside the outline of the skull, which covers their thick ends
    // afterwards.
    for (const spine of [
      '-44,6,15 -62,8,8 -76,2,0.6',
      '-40,24,15 -60,34,8 -74,34,0.6',
      '-28,38,14 -44,54,8 -57,60,0.6',
    ])
      horn(layer, spine, LINE * 0.8);
    skull(layer);
    ear(
      layer,
      '-46,-16 -50,-42 -49,-80,1 -39,-69 -38,-60,1 -28,-58 -17,-40 -12,-22 -28,-10',
      '-34,-16 -41,-44 -43,-68,1 -36,-55,1 -29,-50 -22,-36 -18,-18',
      71,
      [-28, -14],
    );
    horn(layer, '4,-36,16 2,-52,13.4 -8,-66,9 -26,-74,1', LINE);
  });
}

/**
 * The teeth come before the hide, so the lip covers them where the two overlap. Their lengths are
 * positive because they point down; mouth passes negative ones for teeth that point up.
 */
function skull(layer: Layer) {
  for (const [x, y, long, width] of [
    [72, 10, 7, 5.4],
    [66, 13, 7, 5.4],
    [54, 8, 21, 9],
    [43, 5, 9, 6.4],
    [34, 7.6, 10, 6.4],
    [25, 12, 9, 6],
  ] as const)
    fang(layer, x, y, long, width);
  crust(
    layer,
    outline(
      '62,-22.6 73,-17 78,-7 75,6 66,15 56,11 47,4 37,5 27,10 17,17 9,27 0,41 -14,49 -32,46 -47,33 -54,10 -50,-16 -38,-35 -18,-44 4,-43 18,-39 28,-30 44,-27',
    ),
    {
      size: 15,
      stretch: 1.3,
      turn: 0.3,
      // Behind x = -2 and below y = 6 the heat is -0.15 + 0.5 = 0.35, enough at middling noise for
      // all but the palest colour of fiery_line. The muzzle stays at -0.6 and is nearly always
      // cold.
      heat: (x, y) => (x < -2 ? -0.15 + (y > 6 ? 0.5 : 0) : -0.6),
      roundness: 19,
      outline: LINE,
      seed: 66,
      relief_height: 10,
      relief_blur: 0.7,
      form: (pen) => {
        bulge(pen, 14, -33, 22, 9, 0.9, 0.35);
        // A negative strength makes a hollow: this is the socket for the eye that is painted at
        // 26,-16 below.
        bulge(pen, 27, -16, 11, 8, -0.8, 0.4);
        bulge(pen, 0, 8, 20, 13, 0.6, -0.4);
        bulge(pen, 60, -2, 13, 13, 0.6);
        bulge(pen, 46, -22, 20, 5, 0.5, 0.05);
      },
      relief: (pen) => {
        for (const points of ['34,-25 41,-14 40,0', '42,-25 49,-14 48,-1', '50,-25 56,-15 55,-3'])
          stroke(pen, points, 3.4, SUNK, 0.9);
        for (const points of ['38,-25 45,-14 44,-1', '46,-25 52.6,-15 51.6,-2'])
          stroke(pen, points, 3, RAISED, 0.7);
      },
      paint: (pen) => {
        // Follows the lower edge of the outline above to darken the lip, so the two lists of
        // points must be changed together.
        stroke(pen, '75,6 66,14 56,10.6 47,4 37,5 27,10 17,17 8,28', 4.6, '#2a0f14', 1, [0.7, 0.5]);
        spot(pen, 26, -15, 15, 10, '#1a0c14', 0.9, 0.3);
      },
    },
  );
  paint_piece(layer, outline('62,-24.6 72,-22 79.6,-14.6 81.4,-6 76.4,-1.4 70,-3.6 65,-11'), {
    material: 'leather',
    colour: '#2e1c24',
    roundness: 6,
    outline: 1.4,
    gloss: 0.8,
    relief_height: 3,
    relief: (pen) => stroke(pen, '70.6,-10 74.6,-7.4 78.6,-10', 3, SUNK, 1),
    glaze: (pen) => spot(pen, 74.6, -8, 4.4, 3, '#ff8a1a', 1),
  });
  // The eye goes on the layer after the skull is finished. Each shape covers part of the one
  // before: glow, orange, pale core, and last the dark lid, which cuts off the upper edge.
  draw_on(layer, (pen) => {
    spot(pen, 26, -16, 18, 13, '#ff6a10', 0.75);
    fill(pen, outline('14,-23,1 23,-20 31,-14 35,-8,1 26,-9 18,-14'), '#ffb02a');
    fill(pen, outline('18,-20,1 24,-18 30,-13.4 32,-10,1 26,-11 20,-15'), '#fff6c0');
    stroke(pen, '8,-27 20,-25 31,-18 38,-7', 6, '#1c0e14', 1, [0.4, 0.5]);
  });
  // A brow of bony knobs.
  for (const [x, y, size] of [
    [14, -33, 6],
    [23, -27, 5],
  ] as const)
    paint_piece(
      layer,
      outline([
        [x - size, y + 2],
        [x - size * 0.4, y - size * 0.8],
        [x + size * 0.9, y - size * 1.3, 1],
        [x + size, y + 1],
        [x, y + size * 0.6],
      ]),
      {
        material: 'bone',
        colour: mix(HORN, HIDE, 0.45),
        roundness: size * 0.7,
        outline: 1.3,
        outline_colour: '#2a1418',
      },
    );
}
