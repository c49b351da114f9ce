// A sickle sword; it turns about the fist.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { combine, outline, type Point, place } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { cord, plate } from '../shared/desert.ts';
import { BLUE, GLOW, gold } from './colours.ts';

export const GRIP: Point = [-33.5, -78.7];

/** The space of the sword, which hangs down to the front. */
export const SWORD = place(...GRIP, 2.297);
/** Makes the sword as long as a leg, and slim. */
const SLIM = [0.7, 0, 0, 0.86, 0, 0] as const;

const BLADE =
  '-4.4,-8,1 4.4,-8,1 4.6,-24 4.2,-36,1 12,-41,1 10.6,-45 15.6,-56 17.6,-72 14.6,-90 5,-103,1 -6,-106,1 -1.4,-98 -3.6,-88 -4.6,-70 -5,-44 -5,-26';

/** The swords by level: old bronze, hammered bronze, and pale gold in which letters glow. */
const SWORDS = [
  { blade: '#dcc096', edge: '#fffaf0' },
  { blade: '#d89a5c', edge: '#fff0d0' },
  { blade: '#f2dc9c', edge: '#ffffff' },
] as const;

/** Paints a sickle sword that grows broader towards its end. The grip lies at the origin, the edge to the right. */
export function sword(layer: Layer, level: 0 | 1 | 2) {
  const { blade, edge: shine } = SWORDS[level];
  draw_within(layer, combine(SWORD, SLIM), () => {
    cord(layer, '0,15,5.4 0,4,4.8 0,-8,5', 'leather', BLUE, 2.4, { outline: 1 });
    paint_piece(layer, outline('-4,13,1 4,13,1 5.4,18 0,20 -5.4,18'), gold());
    const edge = '9,-44 14,-56 15.6,-72 13,-88 6,-99';
    plate(layer, BLADE, 'metal', blade, 7, {
      edge_softness: 0.05,
      bulge: 0.8,
      outline: 1.25,
      outline_colour: '#3a2018',
      relief_height: 1.8,
      lip: { width: 0.7, opacity: 0.6 },
      relief: (pen) => {
        stroke(pen, '0,-12 -0.4,-36 2,-56 4,-76 2,-92', 2.2, SUNK, 0.9, [0.8, 0.2]);
        for (const y of [-18, -25, -32]) stroke(pen, `-2.4,${y + 2} 0,${y} 2.4,${y + 2}`, 1, SUNK, 1, [1, 1]);
      },
      paint: (pen) => {
        stroke(pen, edge, 6, shine, 0.95, [0.5, 0.4]);
        spot(pen, -1, -20, 6, 16, '#9a5a30', 0.6);
        spot(pen, 2, -60, 6, 22, '#b08a5c', 0.6);
      },
    });
    if (level)
      for (const y of [-30, -44, -58, -72])
        draw_on(layer, (pen) => {
          stroke(
            pen,
            `-1.6,${y} 1,${y - 6} 4,${y - 9}`,
            3,
            level === 2 ? '#2aa9a0' : '#7a4a2c',
            0.9,
            [0.6, 0.3],
          );
          if (level === 2) stroke(pen, `-1.6,${y} 1,${y - 6} 4,${y - 9}`, 1.2, GLOW, 1, [0.6, 0.3]);
        });
    paint_piece(
      layer,
      outline('-8.4,-13.6,1 -5,-10 0,-9 7,-10 12,-14.6,1 11,-6.6 5,-5 0,-4.4 -4,-5 -8,-6.6'),
      gold(),
    );
  });
}
