// The head: horns bent like a lyre, a brow burnt to a crust.
import { lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { fill, spot } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { flesh } from '../shared/flesh.ts';
import { jaw, LINE, tooth } from './jaw.ts';
import { COAL, embers, HORN, RED } from './skin.ts';

/**
 * Paints from back to front so that later pieces hide the roots of earlier ones: first one long
 * horn and two side spikes, then the jaw, the skull over the jaw's fangs, and the crust over the
 * skull.
 */
export function head(layer: Layer) {
  draw_within(layer, place(58, -186, 0.06, 0.47), () => {
    // The override must follow the spread, or HORN's own 9 rings would win over these 7.
    horn(layer, '24,-34,19 42,-50,18 54,-74,13 46,-100,1', { ...HORN, rings: 7, outline: LINE });
    for (const spine of ['-28,12,17 -46,12,10 -62,2,0.8', '-28,32,15 -44,40,9 -57,38,0.8'])
      horn(layer, spine, { ...HORN, rings: 3, outline: LINE * 0.8 });
    jaw(layer);
    skull(layer);
    crust(layer);
  });
}

function skull(layer: Layer) {
  // Rows hold x, y, length and width. A positive length points down: the tooth at 19,17 is 21 long
  // and ends at y 38. The skull's lower edge runs near y 19 there, so the flesh painted next hides
  // only the root.
  for (const [x, y, long, width] of [
    [8, 19, 13, 9],
    [19, 17, 21, 11],
    [30, 18, 12, 8],
    [39, 19, 12, 8],
    [50, 20, 19, 11],
  ] as const)
    tooth(layer, x, y, long, width);
  flesh(
    layer,
    outline(
      '-30,-30 -10,-46 14,-46 32,-37 42,-24 44,-12 52,-8 61,2 62,14 57,22 46,23 34,20 20,19 6,24 -3,36 -16,44 -30,34 -39,8',
    ),
    {
      colour: RED,
      roundness: 16,
      outline: LINE,
      relief_height: 13,
      relief_blur: 0.9,
      brawn: 0.95,
      muscles: [
        '-30,2,5 -8,12,19 12,12,4',
        '-18,40,4 -22,20,15 -30,2,3',
        '14,16,4 34,12,13 52,18,5',
        '38,-4,5 52,4,15 60,12,5',
      ],
      furrows: [
        ['26,12 32,4 38,-1', 2.6],
        ['20,14 25,7 31,2', 2.4],
        ['2,22 -7,30 -12,38', 3],
      ],
    },
  );
  // Drawn on the finished skull, darkest and widest first: the glow is smaller than its socket, so
  // a dark rim stays around it, and the slit pupil goes on last.
  draw_on(layer, (pen) => {
    spot(pen, 14, -3, 24, 15, '#30081a', 1);
    spot(pen, 42, -8, 9, 12, '#30081a', 0.9);
    spot(pen, 14, -3, 21, 12, '#ff8a20', 0.7);
    fill(pen, outline('-1,-9,1 10,-9 20,-3 27,5,1 16,6 5,1'), '#ffd83a');
    fill(pen, outline('4,-7 12,-7 19,-1 14,2 8,-1'), '#fff8c8');
    fill(pen, ellipse(15.6, -1.4, 2, 5), '#5a0c0c');
    fill(pen, outline('37,-2,1 40,-9 46,-12 47,-6 42,-1'), '#ffd040');
    // Nostrils like a bat's.
    fill(pen, outline('47,8,1 47,1 53,0 54,6'), '#2a0810');
    fill(pen, outline('58,10,1 57,4 60,3 61,8'), '#2a0810');
  });
}

/** The brow, burnt to a crust with a jagged edge towards the face. The horns grow out of it. */
function crust(layer: Layer) {
  // Painted after the eyes, so its jagged edge lies over the face; one point reaches down to 34,7
  // between them.
  flesh(
    layer,
    outline(
      '-42,10,1 -38,-14 -30,-33 -10,-49 14,-49 34,-39 45,-26 50,-17,1 43,-13 37,-4 34,7,1 28,1 18,-8 4,-14 -10,-14 -13,-2,1 -22,-8 -27,6,1 -33,-4',
    ),
    {
      colour: COAL,
      roundness: 10,
      outline: LINE * 0.8,
      relief_height: 8,
      relief_blur: 0.9,
      muscles: ['-12,-19,5 8,-18,10 31,0,5', '35,-2,4 40,-16,8 48,-20,4', '0,-44,5 12,-34,14 28,-26,5'],
      lip: { width: 1.6, opacity: 0.3, colour: '#e0a090' },
      glaze: (pen) =>
        embers(pen, ['-2,-26 8,-30 14,-26 24,-24', '14,-27 16,-36 12,-44', '-30,-8 -32,-18 -28,-26'], 2.4),
    },
  );
  // This horn stands in front of the crust, unlike the one in head(), and the lighter collar
  // painted next covers its root.
  horn(layer, '-9,-27,24 -28,-42,22 -41,-70,17 -27,-98,10 -8,-110,1', { ...HORN, outline: LINE });
  flesh(layer, outline('-31,-33 -22,-27 -11,-28 0,-38,1 5,-28 -3,-18 -17,-15 -29,-21'), {
    colour: lighter(COAL, 0.08),
    roundness: 5,
    outline: LINE * 0.6,
  });
}
