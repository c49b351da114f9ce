// The head of a bull.
import { darker, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, type Pen, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { blend, muscles, shaggy_fur, short_hair } from '../shared/hide.ts';
import { FUR, GLOW, HIDE, HORN, LINE, SHORT, SILVER } from './colours.ts';

/**
 * Paints the head from back to front, and the order of the pieces does the overlapping: the far
 * horn and ear go behind the skull, the nose, ring, eyes and brows in front of it, and the near
 * ear, near horn and mop of fur last. All pieces share one set of local coordinates, far larger
 * than the finished head, which the figure shrinks when it places it. Both horns come from the
 * same helper, which takes a spine of x,y,width points and the spot to darken as the tip.
 */
function horn(layer: Layer, spine: string, tip: Point) {
  paint_piece(layer, tube(spine, 10), {
    material: 'bone',
    colour: HORN,
    roundness: 9,
    outline: LINE,
    gloss: 0.3,
    relief_height: 3,
    relief_blur: 0.4,
    lip: { width: 2, opacity: 0.4 },
    relief: (pen) => {
      // The rings follow only the first three points of the spine, so a horn needs at least three,
      // and its last stretch up to the tip stays smooth.
      const points = spine.split(' ').map((point) => point.split(',').map(Number));
      const [a, b, c] = points;
      for (let ring = 0; ring < 7; ring++) {
        // t runs from 0 to 1 over the seven rings. Below 0.5 a ring lies between a and b, from
        // there on between b and c. On the far horn, whose x values are 24, 50 and 73, ring 1
        // falls at about 32.7, ring 3 exactly on b at 50, and ring 6 on c at 73.
        const t = ring / 6;
        const x = t < 0.5 ? a[0] + (b[0] - a[0]) * t * 2 : b[0] + (c[0] - b[0]) * (t * 2 - 1);
        const y = t < 0.5 ? a[1] + (b[1] - a[1]) * t * 2 : b[1] + (c[1] - b[1]) * (t * 2 - 1);
        // Gives 1 for the far horn, which grows to the right, and -1 for the near one, so that the
        // grooves bow in mirrored directions.
        const lean = Math.sign(b[0] - a[0]);
        stroke(
          pen,
          `${x - lean * 3},${y - 13} ${x + lean * 2},${y} ${x},${y + 13}`,
          2,
          SUNK,
          0.8,
          [0.8, 0.8],
        );
      }
    },
    paint: (pen) => {
      // Two spots of the same colour, 34 and then 18 wide, make the dark deepen towards the tip.
      spot(pen, ...tip, 34, 34, '#2c1c28', 1);
      spot(pen, ...tip, 18, 18, '#2c1c28', 1);
      // Splitting the whole spine at commas leaves odd pieces such as '24 50' further on, but only
      // the first two numbers are taken, and these are the root of the horn.
      const [x, y] = spine.split(',').map(Number);
      spot(pen, x, y, 22, 22, '#8a5a44', 0.7);
    },
  });
}

export function head(layer: Layer) {
  // The root at 24,-38 lies inside the skull outline, so the horn has to be painted before the
  // skull that covers it.
  horn(layer, '24,-38,24 50,-45,22 73,-54,17 86,-71,10 86,-92,1.5', [86, -90]);
  // far ear
  paint_piece(layer, outline('34,-26 50,-32 68,-27,1 56,-17 38,-13'), {
    material: 'hair',
    colour: darker(FUR, 0.2),
    roundness: 6,
    outline: LINE,
  });
  // lower jaw
  paint_piece(layer, outline('-24,20 -14,46 4,66 24,76 42,77 53,69 52,58 30,50 4,34'), {
    material: 'hair',
    colour: mix(HIDE, FUR, 0.5),
    roundness: 11,
    outline: LINE,
    relief_height: 6,
    relief: (pen) => muscles(pen, [['28,66 40,67 50,62', 8, 0.8]]),
    paint: (pen) => spot(pen, 40, 70, 26, 14, '#ecd3bc', 0.8),
  });
  const skull =
    '-24,-36 -6,-47 16,-47 35,-36 42,-20 41,-3 48,9 59,20 68,33 68,47 60,58 45,62 29,62 12,59 -6,48 -24,27 -36,-2 -34,-22';
  paint_piece(layer, outline(skull), {
    material: 'hair',
    colour: mix(HIDE, FUR, 0.35),
    roundness: 22,
    outline: LINE,
    gloss: 0.2,
    relief_height: 11,
    relief_blur: 1.2,
    relief: (pen) =>
      muscles(pen, [
        ['17,-30 28,-4 46,24', 18, 0.9],
        ['-10,4 4,6 14,4', 9, -1],
        ['-24,8 -8,20 14,28', 14, 0.8],
        ['12,8 22,22 30,34', 8, -0.9],
        ['-10,32 10,36 28,50', 5, -0.7],
        ['22,46 32,52 44,55', 10, 0.8],
        ['42,-4 46,8 54,18', 5, -0.6],
        ['24,6 28,10 33,11', 2.4, -0.7],
        ['28,13 33,17 38,18', 2.4, -0.7],
      ]),
    paint: (pen) => {
      blend(pen, [12, 12], [-16, -34], darker(FUR, 0.25), 0.85);
      // The smaller patch lies on the larger one, 28.8 by 21.6 on 36 by 27, so the muzzle is
      // palest in the middle.
      for (const size of [1, 0.8]) spot(pen, 46, 44, 36 * size, 27 * size, '#ecd3bc', 0.9);
      // These dark hollows belong to the skull and lie almost exactly under the points used in
      // `eyes`, near 5,1 and 35,-5. If the eyes move, the hollows have to move with them.
      spot(pen, 5, 1, 19, 10, '#1a0c14', 0.85);
      spot(pen, 35, -5, 10, 9, '#1a0c14', 0.8);
      // The angle of the hair jumps at x = 0: 1.45 to the left of it, 0.95 from there on.
      short_hair(pen, [-38, -48, 62, 56], (x) => 0.95 + (x < 0 ? 0.5 : 0), [...SHORT, darker(FUR, 0.3)], {
        count: 420,
        length: 10,
        width: 1.3,
        opacity: 0.4,
      });
    },
  });
  // The wet nose with wide nostrils.
  paint_piece(layer, outline('33,42 37,30 49,25 62,28 69,38 66,49 56,55 43,53'), {
    material: 'leather',
    colour: '#54303c',
    roundness: 10,
    outline: LINE * 0.6,
    gloss: 0.9,
    shadow: 0.3,
    relief_height: 6,
    relief_blur: 0.5,
    relief: (pen) =>
      muscles(pen, [
        ['38,46 37,37 44,35 48,40', 6, -1],
        ['65,44 64,35 59,34 57,39', 5, -1],
        ['53,30 53,40 53,53', 3, -0.7],
        ['38,32 48,28 60,31', 5, 0.8],
      ]),
    paint: (pen) => {
      // The nostrils are flat fills inside the paint of the nose, set into the two hollows that
      // the relief sinks above them.
      fill(pen, outline('38,45 37,38 43,35 48,38 46,42 42,42'), '#14060e');
      fill(pen, outline('65,43 64,36 60,35 57,38 59,41 62,41'), '#14060e');
    },
  });
  // The line of the mouth runs along the lower edge of the skull where it meets the jaw, so it can
  // only be drawn once both are there.
  draw_on(layer, (pen) => stroke(pen, '60,58 45,62 30,61.6 14,59 4,64', 3.4, '#1c0a14', 0.95, [0.4, 0.2]));
  // ring
  paint_piece(layer, ellipse(53, 61, 11, 12), {
    material: 'metal',
    colour: SILVER,
    roundness: 2.6,
    outline: LINE * 0.7,
    holes: [ellipse(53, 60, 6.4, 7.4)],
  });
  // The eyes go on after the skull but before the brows, which cut off their upper edge.
  draw_on(layer, eyes);
  // Heavy brows press down on the eyes.
  for (const [spine, height] of [
    ['44,-19,8 37,-15,10 26,-5,5', 0.7],
    ['-22,-9,9 -4,-13,14 17,1,6', 1],
  ] as const) {
    paint_piece(layer, tube(spine), {
      material: 'hair',
      colour: darker(FUR, 0.1),
      roundness: 6 * height,
      outline: LINE * 0.7,
      shadow: 0.5,
      relief_height: 3,
      relief: (pen) => {
        // The same nine strokes serve both brows. They start at x -20 and go up to 44, which spans
        // the near spine, -22 to 17, and the far one, 26 to 44.
        for (let hair = 0; hair < 9; hair++)
          stroke(pen, `${-20 + hair * 8},${-22} ${-14 + hair * 8},${2}`, 1.6, SUNK, 0.7);
      },
    });
  }
  // near ear
  paint_piece(layer, outline('-26,-14 -40,-18 -60,-12 -76,4,1 -58,10 -40,8 -26,2'), {
    material: 'hair',
    colour: FUR,
    roundness: 8,
    outline: LINE,
    relief_height: 6,
    relief: (pen) => stroke(pen, '-30,-5 -46,-4 -66,2', 8, SUNK, 1),
    // Follows nearly the same path as the sunk stroke of the relief and is slightly narrower, so
    // the pink lies inside the hollow of the ear.
    paint: (pen) => stroke(pen, '-30,-4 -46,-3 -64,2', 7, '#b0685e', 0.8),
  });
  // Painted after the skull and the near ear because this horn stands in front of both, unlike the
  // far one.
  horn(layer, '-18,-33,29 -47,-40,26 -74,-50,20 -91,-69,12 -90,-95,1.5', [-90, -93]);
  // The mop between the horns.
  shaggy_fur(
    layer,
    [
      { line: '-18,-28 -2,-26 18,-26 30,-29', count: 8, length: 17, width: 14, from: 2.2, to: 0.8 },
      { line: '-20,-35 -2,-35 16,-35 32,-34', count: 8, length: 22, width: 16, from: 2.5, to: 0.6 },
      { line: '-14,-42 6,-43 24,-41', count: 7, length: 25, width: 17, from: 2.6, to: 0.5 },
    ],
    FUR,
    { seed: 6, line: LINE * 0.45 },
  );
}

function eyes(pen: Pen) {
  // Every offset below is multiplied by the size, so an eye keeps its shape at any scale. The near
  // eye at 5,1.6 with size 1.2 runs from -5.8,-3.2 to 14.6,5.2, which gives it its downward slant.
  for (const [x, y, size] of [
    [5, 1.6, 1.2],
    [33.4, -3.4, 0.92],
  ] as const) {
    fill(
      pen,
      outline([
        [x - 9 * size, y - 4 * size, 1],
        [x, y - 3 * size],
        [x + 8 * size, y + 3 * size, 1],
        [x, y + 4.4 * size],
      ]),
      GLOW,
    );
    // The glow spills over the edge of the eye. The white and then the dark pupil have to follow
    // it, or it would tint them.
    spot(pen, x, y + 1, 13 * size, 8 * size, GLOW, 0.6);
    spot(pen, x + size, y + 0.6 * size, 5 * size, 4 * size, '#ffffff', 1);
    fill(pen, ellipse(x + 1.6 * size, y + 0.4 * size, 1.5 * size, 2.8 * size), '#5a0a38');
  }
}
