// A torn cape, ribs on the chest, a robe in rags over a green strip, a small skull at the belt.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { hanging_cloth } from '../shared/robes/cloth.ts';
import { skull } from '../shared/skull.ts';
import { bone, CHARCOAL, GLOW, GREEN, HOOD } from './colours.ts';

/** The chest in cloth, with a torn cape behind it and a cage of ribs on it. */
export function tors(layer: Layer) {
  // The cape goes first, since the chest cloth and the ribs have to lie over it.
  hanging_cloth(
    layer,
    '10,-150 -10,-150 -26,-136 -36,-108 -48,-84 -70,-62,1 -60,-62 -72,-40,1 -56,-48 -58,-26,1 -44,-42 -36,-24,1 -24,-50 0,-80 10,-120',
    HOOD,
    {
      ridges: ['-16,-140 -36,-92 -64,-52', '-8,-134 -26,-84 -54,-40'],
      valleys: ['-12,-138 -32,-86 -62,-44', '-4,-126 -18,-74 -40,-34'],
      width: 7,
    },
    {
      roundness: 12,
      bulge: 0.8,
      relief_height: 9,
      relief_blur: 1.1,
      paint: (pen) => {
        // Darkens the cape where it passes behind the body, which sets the chest off from it.
        spot(pen, -8, -90, 28, 50, '#0e1220', 0.7);
        // Follows the torn hem from point to point, so it has to change with the outline.
        stroke(pen, '-69,-60 -61,-59 -70,-42 -56,-50 -57,-30 -44,-45 -37,-28', 2.6, GREEN, 0.9, [1, 1]);
      },
    },
  );
  hanging_cloth(
    layer,
    '-20,-136 -8,-148 8,-148 20,-138 24,-122 18,-98 2,-94 -18,-97 -20,-114',
    CHARCOAL,
    {
      ridges: ['-14,-122 -12,-108 -14,-97'],
      valleys: ['-9,-122 -8,-108 -9,-96'],
      width: 4.6,
    },
    { roundness: 14 },
  );
  // Ribs around the chest, the breastbone in the middle.
  for (let rib = 0; rib < 4; rib++) {
    // Each rib sits 8.6 lower and is 8 percent narrower than the one above. The fourth has y
    // -107.2 and wide 0.76, so its near half ends at x -7.7, where the first reaches -13.
    const y = -133 + rib * 8.6;
    const wide = 1 - rib * 0.08;
    paint_piece(
      layer,
      tube(
        `11,${y - 2},4.4 ${11 + 8 * wide},${y - 1},4.6 ${11 + 12 * wide},${y + 5},3.4 ${11 + 9 * wide},${y + 9},1.6`,
        6,
      ),
      { ...bone, roundness: 2.2 },
    );
    // The near half reaches 22 units from the middle and the far half only 12, which turns the
    // chest away from the viewer.
    paint_piece(
      layer,
      tube(
        `9,${y - 2},4.6 ${9 - 12 * wide},${y - 2.6},5 ${9 - 22 * wide},${y + 4},4 ${9 - 22 * wide},${y + 10},1.8`,
        6,
      ),
      { ...bone, roundness: 2.4 },
    );
  }
  // Comes after the loop because it hides the inner ends of both rib halves, at x 9 and 11.
  paint_piece(layer, tube('9,-140,7 10.4,-124,5.4 11,-104,3.4', 8), {
    ...bone,
    roundness: 3,
    relief_height: 2,
    relief: (pen) => {
      // Five notches, at y -134, -127, -120, -113 and -106; the loop stops before the lower tip.
      for (let y = -134; y < -104; y += 7) stroke(pen, `5,${y} 15,${y + 1}`, 1.4, SUNK, 0.9, [1, 1]);
    },
  });
}

/** The robe below the belt: strips, torn at the hem, a green panel in front. */
export function bottom(layer: Layer) {
  // Ridges and valleys take turns from left to right, starting at x -16, -12, -9 and so on, and
  // spread toward the hem. Keep that order when adding a fold, or two of the same kind lie side by
  // side.
  hanging_cloth(
    layer,
    '-20,-100 18,-100 24,-78 27,-52 34,-28,1 24,-36 22,-18,1 12,-32 6,-14,1 -3,-34 -10,-14,1 -20,-30 -32,-14,1 -38,-32 -56,-20,1 -52,-38 -66,-38,1 -46,-58 -32,-80',
    CHARCOAL,
    {
      ridges: [
        '-16,-96 -30,-64 -54,-30',
        '-9,-96 -18,-60 -32,-22',
        '-1,-96 -4,-60 -9,-22',
        '8,-96 9,-60 8,-24',
        '15,-96 20,-62 28,-34',
      ],
      valleys: [
        '-12,-96 -24,-60 -44,-28',
        '-5,-96 -11,-60 -20,-30',
        '4,-96 3,-60 -1,-30',
        '12,-96 15,-60 18,-30',
      ],
      width: 6.4,
    },
    { roundness: 11, relief_height: 9, paint: (pen) => spot(pen, 0, -92, 32, 20, '#141a28', 0.7) },
  );
  // Laid over the robe, so it has to come second. Its lower points end at about the same height as
  // the strips around it.
  hanging_cloth(
    layer,
    '4,-100 16,-100 20,-76 21,-56 25,-34,1 19,-42 16,-28,1 11,-42 6,-34,1 7,-58 6,-80',
    GREEN,
    { ridges: ['9,-96 12,-66 14,-40'], valleys: ['12,-94 16,-64 19,-42'], width: 3.6 },
    {
      roundness: 5,
      relief_height: 5,
      paint: (pen) => {
        // The two cords run just inside the left and right edges of the panel and stop above its
        // torn points.
        stroke(pen, '5,-100 7.4,-80 8.6,-58 7.4,-38', 1.8, '#b98a5c', 1, [1, 1]);
        stroke(pen, '15.4,-100 18.6,-76 19.6,-56 23,-38', 1.8, '#b98a5c', 1, [1, 1]);
      },
      glaze: (pen) => {
        for (const [x, y] of [
          [12.6, -84],
          [13.6, -70],
          [15, -56],
        ] as const) {
          // The glow comes first, then the pale eye and the dark pupil, each smaller than the
          // last. The eye is built around its centre: for 12.6,-84 it runs from x 8.6 to 16.6 and
          // is 6.8 high.
          spot(pen, x, y, 6, 6, GLOW, 0.5);
          // An eye that never closes.
          fill(pen, outline(`${x - 4},${y},1 ${x},${y - 3.4} ${x + 4},${y},1 ${x},${y + 3.4}`), '#d4ffe8');
          fill(pen, ellipse(x, y, 1.5, 2.2), '#0e4a38');
        }
      },
    },
  );
}

/** A torn strip at the near hip; the skull hangs on it. */
function strip(layer: Layer) {
  // The upper edge lies at -98 to -96, within the height of the belt, which covers it.
  hanging_cloth(
    layer,
    '-20,-98 -8,-96 -13,-78 -20,-60 -25,-40,1 -31,-52 -37,-38,1 -40,-54 -47,-46,1 -38,-66 -28,-82',
    '#2b6a56',
    {
      ridges: ['-16,-94 -26,-70 -36,-48'],
      valleys: ['-12,-92 -20,-68 -28,-50', '-19,-92 -32,-70 -42,-52'],
      width: 4,
    },
    {
      roundness: 5,
      relief_height: 6,
      paint: (pen) => {
        stroke(pen, '-9,-96 -14,-78 -21,-60 -26,-44', 1.8, '#b98a5c', 1, [1, 1]);
        stroke(pen, '-19,-98 -27,-82 -37,-66 -45,-49', 1.8, '#b98a5c', 1, [1, 1]);
      },
    },
  );
}

export function belt(layer: Layer) {
  // The strip must come before the leather, so that it seems to be tucked under the belt; chain
  // and skull come last because they hang in front of both.
  strip(layer);
  paint_piece(layer, tube('-21,-99,8.4 -2,-95,9 19,-99,8.4', 8, false), {
    material: 'leather',
    colour: '#5a4034',
    roundness: 4,
    outline: 1,
    lip: { width: 0.9, opacity: 0.35, colour: '#ffd0a0' },
  });
  // The skull of a small creature, with light still in its eyes.
  chain(layer);
  // The skull is painted at 0.17 of its own size. Its place follows from the chain: the last link
  // is at -25.5,-74, ten units above this point, so moving one means moving the other.
  draw_within(layer, place(-27, -64, 0.12, 0.17), () => skull(layer, { glow: GLOW }));
}

function chain(layer: Layer) {
  // Each link goes 1.3 to the left and 4 down. The remainder alternates between 0 and 1, so
  // neighbouring links do not lie the same way.
  for (let link = 0; link < 6; link++)
    plain(layer, ellipse(-19 - link * 1.3, -94 + link * 4, 1.9, 2.7, link % 2), 'metal', '#9aa4ae', 1, 0.7);
}
