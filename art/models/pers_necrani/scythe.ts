// The scythe: its blade grows out of a raven.

import { lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { ferrule } from '../shared/robes/hands.ts';
import { bone, GLOW } from './colours.ts';
import { SCYTHE } from './rig.ts';

/** Shaft, raven and blade. */
export function scythe(layer: Layer) {
  // Everything here uses the scythe's own upright space, with the gripping hand at the origin: the
  // blade is at negative y, the foot of the shaft at 117. SCYTHE then tilts the whole weapon
  // together.
  draw_within(layer, SCYTHE, () => {
    paint_piece(layer, tube('-2,117,5 2,84,6.4 1.6,44,7 -0.6,0,6.8 -1,-44,6.8 2,-84,7.4', 10), {
      material: 'wood',
      colour: '#6a4c3c',
      roundness: 3.6,
      outline: 1.2,
      lip: { width: 0.8, opacity: 0.45, colour: '#e8c8a0' },
      relief_height: 2,
      relief_blur: 0.2,
      relief: (pen) => {
        // Each line of grain is 18 long but the next begins after 12, so they overlap by 6 and
        // leave no bare bands across the wood.
        for (let y = -76; y < 112; y += 12) stroke(pen, `-1.6,${y} 2,${y + 8} 0,${y + 18}`, 1.1, SUNK, 0.9);
      },
    });
    // The small x values follow the slight bend of the shaft, so that each ring stays centred on
    // it. The ring nearest the blade is the tall one, 8 against 3.4.
    for (const [x, y, height] of [
      [0.6, -62, 8],
      [-0.8, -30, 3.4],
      [1.4, 32, 3.4],
      [1.8, 84, 3.4],
    ] as const)
      ferrule(layer, y, 9, height, '#7f8892', x);
    // Cord where the hands hold it.
    paint_piece(layer, tube('-0.8,-20,8 -0.6,0,8 0.8,22,8', 6, false), {
      material: 'leather',
      colour: '#4a3838',
      roundness: 4,
      outline: 1,
      relief_height: 2,
      relief_blur: 0.1,
      relief: (pen) => {
        // The windings slant: the left end lies 2.4 lower than the right. They repeat every 3.2
        // units along the cord, from just inside its upper end.
        for (let y = -19; y < 22; y += 3.2) stroke(pen, `-5,${y + 1.4} 5,${y - 1}`, 0.9, SUNK, 0.9, [1, 1]);
      },
    });
    // Only the width is scaled, by 0.9, which brings the blade's tip from x -88 to -79.2 while its
    // height stays. The raven is outside this scaling and comes afterwards, so that its beak
    // closes over the metal.
    draw_within(layer, [0.9, 0, 0, 1, 0, 0], () => blade(layer));
    raven(layer);
  });
}

function blade(layer: Layer) {
  // The outline runs along the back of the blade to the tip at -88,-54 and returns along the
  // cutting edge.
  paint_piece(
    layer,
    outline(
      '2,-96,1 -14,-104 -38,-106 -62,-97 -80,-78 -88,-54,1 -72,-74 -56,-83 -44,-84,1 -40,-80,1 -34,-85.6 -16,-86 0,-82,1',
    ),
    {
      material: 'metal',
      colour: '#b6c6cc',
      roundness: 9,
      bulge: 0.8,
      edge_softness: 0.06,
      outline: 1.2,
      lip: { width: 0.9, opacity: 0.7 },
      relief_height: 2,
      relief: (pen) => stroke(pen, '-4,-96 -34,-99 -60,-90 -78,-72', 1.6, SUNK, 0.9, [1, 0.3]),
      paint: (pen) => {
        spot(pen, -6, -90, 16, 12, '#7a4a38', 0.75);
        spot(pen, -46, -100, 10, 6, '#8a5a48', 0.5);
        // A bright line just inside the cutting edge; it thins toward both ends.
        stroke(pen, '-18,-88 -40,-87 -62,-81 -80,-66', 3, '#effff8', 0.8, [0.4, 0.4]);
      },
      // This glow passes through -56,-83 and -72,-74, which are points of the outline itself, so
      // it sits right on the edge. Reshape both together.
      glaze: (pen) => stroke(pen, '-14,-86.4 -34,-86 -56,-83 -72,-74 -87,-55', 1.6, GLOW, 0.8, [0.6, 0.6]),
    },
  );
}

/** The raven: bone, a black beak that bites on the blade, and feathers that hang from the nape. */
function raven(layer: Layer) {
  // The feathers go from back to front, and each is a little lighter than the one it covers, which
  // keeps the three apart.
  for (const [spine, light] of [
    ['10,-88,4 19,-82,7 24,-72,6 24,-62,0.8', 0.02],
    ['8,-86,4 15,-77,7 18,-66,6 16,-55,0.8', 0.08],
    ['4,-84,4 9,-74,7 11,-62,6 8,-50,0.8', 0.14],
  ] as const)
    paint_piece(layer, tube(spine, 8), {
      material: 'hair',
      colour: lighter('#2a3046', light, '#8fa8d8'),
      roundness: 3,
      outline: 0.9,
      gloss: 0.6,
      relief_height: 2,
      relief: (pen) => {
        // Only the first two numbers are usable: splitting '10,-88,4 19' at commas makes the third
        // item '4 19', which is not a number. The first feather thus gets a line from 10,-88 by
        // way of 16,-76 to 16,-56.
        const [x, y] = spine.split(',').map(Number);
        stroke(pen, `${x},${y} ${x + 6},${y + 12} ${x + 6},${y + 32}`, 1.1, RAISED, 0.9);
      },
    });
  const beak = {
    material: 'leather',
    colour: '#4b4650',
    outline: 1,
    gloss: 0.9,
    lip: { width: 0.7, opacity: 0.5 },
  } as const;
  // The lower half of the beak goes first and ends at x -26; the upper half overlaps it and hooks
  // down at -47.6.
  paint_piece(layer, outline('6,-83 -8,-85 -26,-83.6,1 -12,-80 2,-77.6 10,-80'), {
    ...beak,
    colour: '#38343e',
    roundness: 2,
  });
  paint_piece(
    layer,
    outline('-4,-101 -18,-100.6 -32,-97 -43,-89 -47.6,-78,1 -40,-84 -28,-87 -12,-87 0,-84'),
    {
      ...beak,
      roundness: 5,
      relief_height: 3,
      relief: (pen) => {
        stroke(pen, '-4,-99 -20,-98 -36,-92', 2, RAISED, 0.8);
        stroke(pen, '-12,-94 -18,-93.4 -23,-91.6', 2.2, SUNK, 1);
      },
    },
  );
  // The skull follows the beak because it has to cover the beak's root; it reaches forward to x
  // -11, while the upper beak begins near 0.
  paint_piece(layer, outline('16,-91 14,-99 6,-104.6 -4,-104 -11,-100 -7,-96 -9,-90 -3,-84 5,-80 13,-83'), {
    ...bone,
    roundness: 8,
    relief_height: 5,
    relief: (pen) => {
      stroke(pen, '-8,-99 1,-101 10,-97', 3.4, RAISED, 0.9);
      spot(pen, 10, -89, 4, 4, SUNK, 0.5);
      stroke(pen, '7,-104 9,-99 7,-95 10,-92', 0.9, SUNK, 1);
    },
    paint: (pen) => {
      spot(pen, 14, -84, 10, 7, '#8a6a4c', 0.8);
      spot(pen, -8, -92, 6, 10, '#7a5a44', 0.7);
    },
  });
  draw_on(layer, (pen) => {
    // The eye comes last, on top of the finished bone: a dark hollow, then the glow, then a pale
    // point at nearly the same centre.
    fill(pen, outline('-7,-95,1 0,-98 6.4,-95 5.6,-90 0,-87.6 -5,-90'), '#180c18');
    spot(pen, 0.4, -92.6, 7, 5, GLOW, 0.85);
    fill(pen, ellipse(0.2, -92.6, 2.4, 1.8), '#eafff4');
  });
}
