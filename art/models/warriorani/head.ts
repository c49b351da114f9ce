// The head between a helmet with a ram's horn and a jaw of iron.
import { darker } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { furrow, piece, rows, skin, weather } from '../shared/greenskin.ts';
import { BRASS, plate, wear } from '../shared/ironwork.ts';
import { HIDE, LINE } from './colours.ts';
import { jaw } from './jaw.ts';

export function head(layer: Layer) {
  const horn = (points: string, rings: readonly Point[], size: number) =>
    paint_piece(layer, tube(points, 10), {
      material: 'bone',
      colour: '#e2d3a4',
      roundness: 7,
      outline: LINE,
      relief_height: 2,
      relief: (pen) => {
        for (const [x, y] of rings) {
          const [cx, cy] = [-30, -30];
          const far = Math.hypot(x - cx, y - cy);
          const [dx, dy] = [((x - cx) / far) * 11 * size, ((y - cy) / far) * 11 * size];
          stroke(pen, `${x - dx},${y - dy} ${x},${y} ${x + dx},${y + dy}`, 2.4, SUNK, 0.9, [1, 1]);
        }
      },
      paint: (pen) => {
        const [x, y] = rings[0];
        spot(pen, x, y + 6, 18, 16, '#6a4028', 0.9);
      },
    });
  // The far horn is broken off.
  piece(layer, '26,-42 33,-54 43,-62,1 46,-56,1 51,-62,1 55,-53,1 53,-42 44,-30', {
    material: 'bone',
    colour: '#c4b486',
    roundness: 6,
    outline: LINE,
    paint: (pen) => {
      spot(pen, 38, -40, 14, 12, '#6a4028', 0.9);
      spot(pen, 49, -57, 8, 5, '#fff4d0', 0.7);
    },
  });
  piece(layer, '-28,-26 0,-32 28,-28 40,-14 41,0 48,14 48,32 20,42 -14,38 -30,14', {
    ...skin(HIDE),
    roundness: 18,
    outline: LINE,
    relief_height: 11,
    relief_blur: 0.9,
    relief: (pen) => {
      spot(pen, 6, 0, 13, 8, SUNK, 0.95);
      spot(pen, 34, 0, 8, 7, SUNK, 0.9);
      spot(pen, -6, 14, 17, 9, RAISED, 0.9, -0.2);
      spot(pen, 44, 14, 6, 8, RAISED, 0.8);
      furrow(pen, '13,17 6,22 2,32', 3.4, 0.9);
      furrow(pen, '-6,6 4,9 13,7', 1.8, 0.8);
      furrow(pen, '-4,10 4,12 12,10', 1.4, 0.6);
    },
    paint: (pen) => {
      spot(pen, -6, 12, 18, 10, HIDE.light, 0.9);
      spot(pen, 6, 0, 15, 8, '#1c1c28', 0.8);
      spot(pen, 34, 0, 9, 7, '#1c1c28', 0.8);
      weather(pen, [-20, 4, 12, 28], HIDE, 9, 8);
      // An old cut from the cheek into the nose.
      stroke(pen, '-14,22 2,15 16,13 30,8', 2.6, '#7a3a4a', 0.9);
      stroke(pen, '-14,21 2,14 16,12 30,7', 1, '#d8b8a8', 0.9);
    },
  });
  // Nose of a boar: broad, turned up, two large holes.
  piece(layer, '19,-6 28,-7 34,2 44,8 48,14 46,22 38,25 27,26 17,23 12,16 15,7', {
    ...skin(HIDE, { colour: '#6c7f76' }),
    roundness: 8,
    outline: LINE * 0.7,
    open_at: [[22, -7, 12]],
    relief_height: 7,
    shadow: 0.5,
    relief: (pen) => {
      for (const y of [-2, 3, 8])
        furrow(pen, `${17 - y * 0.3},${y} 24,${y + 2} ${32 + y * 0.5},${y}`, 1.8, 0.8);
      spot(pen, 23, 19, 4.4, 4, SUNK, 1);
      spot(pen, 38, 17.6, 3.8, 3.6, SUNK, 1);
    },
    paint: (pen) => {
      spot(pen, 30, 14, 15, 8, HIDE.flush, 0.6);
      fill(pen, ellipse(23, 19, 3.8, 3, -0.2), '#231018');
      fill(pen, ellipse(38, 17.6, 3, 2.7, 0.2), '#231018');
    },
  });
  draw_on(layer, (pen) => {
    const eye = (points: string, x: number, y: number, size: number) => {
      spot(pen, x, y, 14 * size, 9 * size, '#ff5a18', 0.55);
      fill(pen, outline(points), '#ffd04a');
      fill(pen, ellipse(x, y, 2.7 * size, 2.7 * size), '#c0301a');
      fill(pen, ellipse(x, y, 1.2 * size, 1.6 * size), '#140a10');
      fill(pen, ellipse(x - 1.2, y - 1, 0.9), '#ffffff');
    };
    eye('-2,-3,1 5,-2.4 13,2.6,1 8,4.4 2,3', 7, 0.6, 1);
    eye('28,3,1 33,-1.6 39,-2.4,1 38,2 33,4.4', 33.6, 1, 0.85);
  });
  draw_within(layer, place(0, 6), () => jaw(layer));
  // Heavy brow between helmet and eyes.
  piece(layer, '-18,-8 -6,-18 10,-16 20,-8 25,-4 31,-10 42,-15 44,-6 34,-1.6 25,2.4 14,0.4 4,-5 -10,-3', {
    ...skin(HIDE, { colour: darker(HIDE.colour, 0.1) }),
    roundness: 6,
    outline: LINE * 0.5,
    open_at: [
      [-16, -10, 12],
      [6, -20, 14],
      [40, -16, 8],
    ],
    shadow: 0.6,
    relief_height: 5,
    relief: (pen) => {
      furrow(pen, '21,-12 22,-2', 2.2, 0.9);
      furrow(pen, '27,-11 26,-1', 2.2, 0.9);
    },
    paint: (pen) => spot(pen, 4, -13, 16, 4, HIDE.light, 0.6),
  });
  plate(layer, '-33,-18 -36,-36 -24,-53 0,-62 24,-58 40,-44 45,-26 28,-26 0,-28', {
    roundness: 16,
    outline: LINE,
    relief_height: 5,
    relief_blur: 0.6,
    lip: { width: 2, opacity: 0.5 },
    relief: (pen) => {
      stroke(pen, '0,-60 14,-46 22,-18', 7, RAISED, 1, [1, 1]);
      stroke(pen, '-20,-50 -12,-38 -8,-20', 3, SUNK, 0.8, [1, 1]);
    },
    paint: (pen) => wear(pen, [-30, -50, 36, -22], 16, 3),
  });
  plate(
    layer,
    '-37,-24,1 -14,-29 6,-30 24,-27 46,-32,1 48,-21,1 36,-18 28,-14 25,1,1 20,-13 12,-17 -4,-19 -20,-17 -36,-11,1',
    {
      colour: '#7d869b',
      roundness: 4.4,
      outline: LINE * 0.9,
      shadow: 0.7,
      shadow_blur: 2.4,
      lip: { width: 1.8, opacity: 0.6 },
    },
  );
  for (const [x, y] of rows('-28,-18 -12,-23 5,-23.6 39,-25')) rivet(layer, x, y, 2.6, BRASS);
  // A ram's horn, rolled up over the ear.
  horn(
    '-6,-46,22 -24,-56,22 -42,-46,19 -48,-26,15 -38,-10,11 -26,-12,7 -25,-22,3',
    [
      [-12, -52],
      [-24, -56],
      [-36, -51],
      [-44, -41],
      [-48, -29],
      [-44, -17],
    ],
    0.9,
  );
}
