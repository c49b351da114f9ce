// The head: a red band over the eyes, tusks, a crest from brow to nape.
import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { furrow, piece, rows, skin, tusk, weather } from '../shared/greenskin.ts';
import { HAIR, HIDE, LINE, PAINT } from './colours.ts';

/** The head in its own units: 100 from chin to crown, with the origin between ear and nose. */
export function head(layer: Layer) {
  // The skull comes first, since everything else is laid over it. Nose, brow and jaw are pieces of
  // their own and cover the paint beneath, so the red has to be put on again where the band
  // crosses them.
  piece(
    layer,
    '-24,-26 -12,-43 8,-47 24,-38 33,-24 40,-13 38,-2 42,10 46,22 44,36 30,44 4,44 -16,36 -26,18 -30,-4',
    {
      ...skin(HIDE),
      roundness: 19,
      outline: LINE,
      relief_height: 11,
      relief_blur: 0.9,
      relief: (pen) => {
        // The two hollows for the eyes; the dark spots in the paint and the eyes themselves keep
        // close to the same places.
        spot(pen, 4, 2, 14, 9, SUNK, 0.9);
        spot(pen, 32, 1, 8, 8, SUNK, 0.8);
        spot(pen, -6, 15, 18, 10, RAISED, 0.8, -0.3);
        spot(pen, 42, 14, 6, 8, RAISED, 0.7);
        stroke(pen, '13,18 5,24 0,36', 3.4, SUNK, 0.9);
        stroke(pen, '-18,-4 -20,10 -14,26', 3, SUNK, 0.5);
        stroke(pen, '-6,-28 8,-32 24,-28', 2, SUNK, 0.6);
        stroke(pen, '-4,-36 8,-39 20,-35', 2, SUNK, 0.5);
      },
      paint: (pen) => {
        spot(pen, 6, -34, 26, 13, HIDE.light, 0.6);
        // Darkens the skull with the colour of the hair, under the place where the crest will lie.
        spot(pen, -10, -34, 22, 14, HAIR, 0.7);
        // A red band over the eyes, wiped on with the thumb; two drops run down from it.
        stroke(pen, '-34,-3 0,-2 46,-6', 21, PAINT, 1, [0.8, 0.9]);
        stroke(pen, '-12,2 -13,16 -10,30', 5, PAINT, 0.95, [1, 0]);
        stroke(pen, '-3,4 -3,14 -1,23', 4.4, PAINT, 0.95, [1, 0]);
        // Must follow the red band, which would otherwise cover the dark sockets.
        spot(pen, 5, 1, 13, 7, '#32101a', 0.7);
        spot(pen, 32, 1, 8, 7, '#32101a', 0.7);
      },
    },
  );
  // The snarling mouth, then the lower jaw that juts out beyond it.
  draw_on(layer, (pen) => {
    // Reaches down to y 45, further than will be seen: the jaw, painted next, hides all below its
    // upper edge at about 36.
    fill(pen, outline('-6,31 6,26 22,25 38,25 48,30 44,42 20,45 0,42'), '#2a0d14');
    // Five upper teeth at steps of 6.4. Each is 6 wide at the top and 4 at the bottom, so the gaps
    // open from 0.4 to 2.4.
    for (const x of [8, 14.4, 20.8, 27.2, 33.6])
      fill(pen, outline(`${x - 3},24.6,1 ${x + 3},24.6,1 ${x + 2},31.4 ${x - 2},31.4`), '#d9cb96');
    // The line of the lip runs over the straight tops of the teeth and hides them.
    stroke(pen, '-7,31 6,25.4 22,24 38,24.6 49,30', 3, '#3c3a1c', 0.95);
  });
  piece(layer, '-14,30 -4,36 10,37 26,37 42,34 50,33 53,42 49,53 38,60 20,62 2,56 -12,46', {
    ...skin(HIDE, { colour: lighter(HIDE.colour, 0.05) }),
    roundness: 11,
    outline: LINE,
    relief_height: 7,
    open_at: [[-14, 34, 12]],
    relief: (pen) => {
      stroke(pen, '0,39 22,41 46,37', 4, RAISED, 0.8);
      furrow(pen, '6,46 24,48 44,44', 2.6, 0.7);
      spot(pen, 32, 54, 13, 6, RAISED, 0.9);
      furrow(pen, '31,50 32,58', 2, 0.7);
    },
    paint: (pen) => {
      spot(pen, 24, 38, 26, 4, '#7a3c34', 0.7);
      spot(pen, 6, 56, 24, 9, '#3c4a22', 0.6);
      weather(pen, [0, 44, 46, 58], HIDE, 10, 3);
    },
  });
  // Drawn after the jaw, so it stands in front of it; its root goes down to y 40, below the jaw's
  // upper edge.
  tusk(layer, '4,40 2,28 5,14 10,4,1 14,16 15,29 14,40', [9, 40]);
  // A ring around this tusk only, painted over it at about a third of its height.
  paint_piece(layer, tube('1.6,28,5 8,30.4,5.4 15.4,28,5', 8, false), {
    material: 'metal',
    colour: '#e8b24a',
    roundness: 2.4,
    outline: 1.3,
  });
  tusk(layer, '38,38 38,28 42,16 47,8,1 48,20 47,30 46,37', [42, 38]);
  // Follows the tusks, so the nose overlaps the inner side of the farther one, near x 42 and y 18.
  piece(layer, '18,-6 27,-6 33,3 41,11 45,18 41,23 33,22 27,25 18,23 12,18 15,8', {
    ...skin(HIDE, { colour: '#84923e' }),
    roundness: 8,
    outline: LINE * 0.7,
    open_at: [[20, -6, 12]],
    relief_height: 7,
    shadow: 0.45,
    relief: (pen) => {
      stroke(pen, '22,-4 27,6 37,14', 6, RAISED, 0.8);
      furrow(pen, '18,-1 26,0', 2, 0.8);
      furrow(pen, '17,5 27,5', 1.8, 0.6);
      spot(pen, 22, 20, 3.6, 2.8, SUNK, 1);
      spot(pen, 37, 19.6, 3, 2.4, SUNK, 1);
    },
    paint: (pen) => {
      spot(pen, 22, 21, 3.6, 2.4, '#2a1418', 1);
      spot(pen, 37, 20, 3, 2, '#2a1418', 1);
      // Carries the red band over the bridge of the nose, which has just covered it.
      spot(pen, 24, -2, 10, 8, PAINT, 1);
    },
  });
  draw_on(layer, (pen) => {
    // Builds an eye from the back to the front: glow, eyeball, iris, pupil, glint. The size scales
    // glow, iris and pupil, so 0.85 gives an iris of 2.55 instead of 3; the glint stays at 0.9,
    // and the outline must be given at its final size.
    const eye = (points: string, x: number, y: number, size: number) => {
      spot(pen, x, y, 11 * size, 7 * size, '#ff9c20', 0.45);
      fill(pen, outline(points), '#ffe58a');
      fill(pen, ellipse(x, y, 3 * size, 3 * size), '#d8401c');
      fill(pen, ellipse(x + 0.3, y, 1.3 * size, 1.8 * size), '#140a10');
      fill(pen, ellipse(x - 1.2, y - 1, 0.9), '#ffffff');
    };
    eye('-4,-3,1 4,-3 13,2.4,1 8,5 1,4', 6, 0.6, 1);
    eye('27,3,1 32,-2 38,-3,1 37,2 32,4.6', 32.6, 0.8, 0.85);
  });
  // The brow comes after the eyes, so that it cuts off the upper part of their glow and throws its
  // shadow on them.
  piece(layer, '-14,-8 -4,-17 8,-16 18,-9 24,-5 31,-11 41,-14 41,-6 32,-1.4 24,2 15,0 4,-6 -8,-4', {
    ...skin(HIDE, { colour: darker(HIDE.colour, 0.08) }),
    roundness: 6,
    outline: LINE * 0.5,
    open_at: [
      [-14, -10, 12],
      [8, -18, 12],
      [38, -14, 8],
    ],
    shadow: 0.6,
    relief_height: 4,
    relief: (pen) => {
      furrow(pen, '20,-10 21,-2', 2, 0.9);
      furrow(pen, '26,-9 25,-1', 2, 0.9);
    },
    paint: (pen) => {
      // The third stretch of the red band, again because a new piece hides the one below.
      stroke(pen, '-20,-6 4,-8 24,0 46,-8', 11, PAINT, 1, [1, 1]);
      spot(pen, 4, -13, 16, 4, HIDE.light, 0.35);
    },
  });
  // A crest from brow to nape on a shaved head; a red thong holds it, the rest falls on his back.
  for (const [points, width] of [
    ['-2,-36 -17,-38 -30,-24 -36,4', 14],
    ['10,-41 -8,-48 -27,-38 -39,-12', 16],
    ['25,-40 6,-55 -18,-53 -37,-30', 17],
  ] as const)
    clump(layer, points, width, HAIR, { tip: '#54485a', root: '#1f1a28', outline: 1.5, fade: undefined });
  // Painted over the finished locks, so that it seems to bind them.
  paint_piece(layer, tube('-17,-57,6 -25,-44,9 -24,-30,8', 8), {
    material: 'leather',
    colour: PAINT,
    roundness: 4,
    outline: 1.8,
    relief_height: 3,
    relief: (pen) => {
      // Four slanting grooves, 7 apart, make the one piece look like a thong wound several times.
      for (const y of [-53, -46, -39, -32]) stroke(pen, `-33,${y - 3} -15,${y + 3}`, 1.6, SUNK, 0.9, [1, 1]);
    },
  });
  // The ear comes after the crest, whose locks would otherwise fall across it.
  piece(layer, '-13,-4 -21,-14 -32,-24 -45,-30,1 -41,-20 -44,-15,1 -37,-9 -37,-2,1 -29,10 -17,12', {
    ...skin(HIDE),
    roundness: 6,
    outline: LINE,
    relief_height: 6,
    relief: (pen) => stroke(pen, '-17,3 -27,-6 -38,-20', 8, SUNK, 0.9),
    paint: (pen) => spot(pen, -27, -5, 15, 6, '#8c4a34', 0.8, 0.8),
  });
  // Two rings on the lower edge of the ear. With a radius of 5 and a hole of 2.2 the metal is 2.8
  // wide, and the ear shows through the middle.
  for (const [x, y] of rows('-28,10 -36,3'))
    paint_piece(layer, ellipse(x, y, 5), {
      material: 'metal',
      colour: '#dda94a',
      roundness: 2,
      holes: [ellipse(x, y, 2.2)],
      outline: 1.3,
    });
}
