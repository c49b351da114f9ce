// The gargoyle's low head with horns, and an eye and a throat that glow.

import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type CurvePoint, line_through, outline, type SpinePoint, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { carve, claw, DARK, GLOW, HORN, STONE } from './stone.ts';

/**
 * Paints the head from back to front onto one layer: the far horn and the jaw, the mouth with its
 * glow, the upper teeth, then the skull, and on top of it eye, brow, ear and near horn. Later
 * pieces hide the roots of earlier ones, so the order of the calls matters. The horn painter is
 * used twice and grows from the root point it is given; its size scales length and thickness
 * together. Eye socket, glow and brow are matched by fixed numbers.
 */
function horn(layer: Layer, x: number, y: number, size: number, colour: Colour) {
  const spine: SpinePoint[] = [
    [x, y, 23 * size],
    [x - 20 * size, y - 20 * size, 21 * size],
    [x - 30 * size, y - 48 * size, 16 * size],
    [x - 18 * size, y - 74 * size, 10 * size],
    [x + 6 * size, y - 86 * size, 1.5],
  ];
  // The widths are dropped here, because the rings need just the middle line that the tube is
  // built around.
  const line = line_through(
    spine.map(([a, b]): CurvePoint => [a, b]),
    6,
  );
  carve(layer, tube(spine), {
    colour,
    roundness: 9 * size,
    outline: 2.4,
    relief_height: 5,
    relief_blur: 0.8,
    chips: 2,
    chip_size: 3,
    relief: (pen) =>
      line.forEach(([a, b], index) => {
        // The last point has no successor and takes itself instead. Without this limit the
        // unpacking would fail there, since it happens before the test that skips the tip.
        const [u, v] = line[Math.min(line.length - 1, index + 1)];
        // The step to the next point, stretched by 2.2, gives the size of a ring. Its ends lie at
        // right angles to the step and its middle is pushed forward: a step of 0,-5 puts the ends
        // 11 to the left and right and the middle 5.5 up, so the ring bows towards the tip.
        const [dx, dy] = [(u - a) * 2.2, (v - b) * 2.2];
        // The last three points get no ring, because the horn runs out to a width of 1.5 there.
        if (index < line.length - 3)
          stroke(
            pen,
            [
              [a + dy, b - dx],
              [a + dx * 0.5, b + dy * 0.5],
              [a - dy, b + dx],
            ],
            2.6,
            SUNK,
            0.8,
            [1, 1],
          );
      }),
    // This darkens the tip. The spot is placed and sized by the same factor as the horn, so it
    // stays on the tip of the small one too.
    paint: (pen) => spot(pen, x - 18 * size, y - 76 * size, 30 * size, 30 * size, '#4a3c44', 0.7),
  });
}

export function head(layer: Layer) {
  // The head is drawn at about twice its final size: gargolyani.ts scales it by 0.52, so this
  // outline ends up about 1.2 wide.
  const line = 2.3;
  // The far horn is smaller and darker than the near one, and goes first so that the skull covers
  // its root.
  horn(layer, 16, -30, 0.86, darker(HORN, 0.3));
  // The far ear, the lower jaw, and the glow in the throat.
  carve(layer, outline('-6,10 2,26 10,44 26,55 46,54 56,44 55,33,1 40,35 22,30'), {
    colour: DARK,
    roundness: 10,
    outline: line,
    relief_height: 5,
    relief: (pen) => {
      stroke(pen, '14,40 30,48 50,44', 4, RAISED, 0.8);
    },
    chips: 2,
  });
  // The third number scales the width and height of a tooth. These point upwards: the front one
  // runs from y 39 to about 16.
  for (const [x, y, s] of [
    [50, 36, 1.15],
    [40, 37, 0.6],
    [32, 35, 0.65],
  ])
    claw(
      layer,
      [
        [x, y + 3, 8 * s],
        [x + 1.5 * s, y - 7 * s, 6.4 * s],
        [x + 3 * s, y - 17 * s, 1],
      ],
      '#e4dcc6',
    );
  // A beard of three stone points.
  for (const [x, y, l] of [
    [14, 46, 18],
    [26, 52, 22],
    [39, 53, 17],
  ])
    carve(
      layer,
      [
        [x - 6, y - 3],
        [x + 7, y - 1],
        [x - 3, y + l],
      ],
      { colour: DARK, roundness: 4, outline: 1.8 },
    );
  // The dark of the mouth comes first, then the glow, set far back at x 22 so that the light seems
  // to rise from the throat.
  const mouth = outline('4,16 18,30 34,35 52,33 58,22 40,14');
  draw_on(layer, (pen) => {
    fill(pen, mouth, '#1a1230');
    spot(pen, 22, 25, 20, 10, GLOW, 0.75);
  });
  // The upper teeth point down: the front one reaches from y 14 to about 36. They are painted
  // before the skull, whose lower edge then hides their roots.
  for (const [x, y, s] of [
    [54, 17, 1.1],
    [45, 19, 0.6],
    [37, 20, 0.62],
    [29, 20, 0.95],
  ])
    claw(
      layer,
      [
        [x, y - 3, 8 * s],
        [x + 0.5, y + 6 * s, 6 * s],
        [x - 1, y + 17 * s, 1],
      ],
      '#efe7d2',
    );
  // Skull and muzzle in one piece.
  carve(
    layer,
    outline(
      '-34,26 -42,4 -36,-22 -18,-40 6,-44 26,-36 37,-22 40,-11,1 52,-10 63,-2 66,9 60,19,1 48,17 34,19 20,20 10,27 4,40 -12,44',
    ),
    {
      colour: lighter(STONE, 0.12),
      exposure: 0.12,
      roundness: 17,
      outline: line,
      relief_height: 11,
      relief_blur: 1,
      chips: 4,
      chip_size: 3,
      // The first spot presses in the eye socket. The dark spot in paint and the eye itself lie at
      // nearly the same place, so all three must move together.
      relief: (pen) => {
        spot(pen, 22, -4, 15, 9, SUNK, 1);
        stroke(pen, '44,-8 52,-3 60,4', 6, RAISED, 0.7);
        for (const wrinkle of ['40,-6 36,4 39,14', '47,-4 43,6 46,15', '33,4 28,12 30,18'])
          stroke(pen, wrinkle, 3, SUNK, 0.9);
        spot(pen, -2, 14, 17, 11, RAISED, 0.8, 0.4);
        stroke(pen, '16,8 8,18 8,30', 3.4, SUNK, 0.8);
        stroke(pen, '-24,-20 -10,-30 8,-30', 4, SUNK, 0.4);
      },
      paint: (pen) => {
        spot(pen, -10, -34, 32, 14, '#cfc5b0', 0.5, -0.3);
        spot(pen, 22, -2, 16, 9, '#241d44', 0.85);
        spot(pen, -16, 34, 24, 14, '#33345c', 0.6);
      },
      green: [[-22, -28, 15, 9]],
      cracks: ['-2,-44 -4,-32 2,-26 -1,-16 4,-10'],
    },
  );
  // Nostril and eye need the finished skull below them. The wide glow goes down before the eye
  // shape and its white core, or it would veil them; the brow that follows cuts off its upper
  // part.
  draw_on(layer, (pen) => {
    fill(pen, outline('57,3 62,4 63,9 58,10'), '#1a1230');
    const eye = outline('12,-6,1 22,-7 33,-1,1 24,3 15,1');
    spot(pen, 23, -2, 26, 17, GLOW, 0.75);
    fill(pen, eye, GLOW);
    spot(pen, 23, -2.4, 8, 4, '#ffffff', 1);
  });
  // The brow: a heavy ledge that slants towards the muzzle.
  carve(layer, outline('-2,-20 8,-27 24,-24 38,-13 44,-6,1 36,-4 24,-9 10,-11 0,-11'), {
    colour: lighter(STONE, 0.12),
    roundness: 6,
    outline: line * 0.8,
    chips: 2,
    chip_size: 2.4,
    relief_height: 4,
    relief: (pen) => {
      stroke(pen, '12,-25 14,-18 12,-11', 2.4, SUNK, 0.8);
      stroke(pen, '24,-24 25,-16 22,-9', 2.4, SUNK, 0.8);
    },
  });
  // An ear with a piece broken off.
  carve(layer, outline('-12,4 -20,-12 -38,-24 -66,-36,1 -58,-18 -62,-10,1 -48,-6 -38,8 -22,16'), {
    colour: STONE,
    roundness: 7,
    outline: line,
    relief_height: 7,
    relief_blur: 0.9,
    // The hollow runs from the root almost to the tip and leaves a raised rim on both sides.
    relief: (pen) => stroke(pen, '-16,4 -32,-8 -56,-26', 8, SUNK, 1),
    chips: 2,
    chip_size: 3,
  });
  // The near horn comes last and at full size. Its root lies inside the skull, so it covers the
  // edge of the crown and seems to grow out of it.
  horn(layer, -8, -32, 1, HORN);
}
