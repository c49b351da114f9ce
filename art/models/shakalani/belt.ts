// Kilt of pleated linen, an apron, and a small jar in which something glows.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, line_through, outline, type Point, place } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { cord, plate, strip } from '../shared/desert.ts';
import { blend } from '../shared/hide.ts';
import { BLUE, CREAM, GLOW, GOLD, gold, RED } from './colours.ts';

/** Paints the kilt of pleated linen, the sash, and the apron that hangs between the legs. */
export function belt(layer: Layer) {
  // Pleats start at the belt and widen to the hem; each is a ridge beside a narrow valley.
  const top = line_through('-14,-100 4,-96 21,-100', 12);
  const hem = line_through('-23,-69 -16,-63 -6,-61 5,-64 15,-64 30,-64 42,-70', 6);
  const along = (line: readonly Point[], share: number) => line[Math.round(share * (line.length - 1))];
  const pleats = Array.from({ length: 12 }, (_, index): [Point, Point] => {
    const share = (index + 0.35 + 0.3 * Math.sin(index * 5)) / 12;
    return [along(top, share), along(hem, share)];
  });
  const shape =
    '-15,-103,1 5,-98 22,-103,1 30,-91 39,-79 42,-71,1 30,-65 15,-65,1 10,-74 5,-65,1 -6,-62 -16,-64 -22,-70,1 -19,-86';
  const border = '-23,-73 -16,-67.4 -6,-65 5,-68 10,-77 15,-68 30,-68 42,-74';
  plate(layer, shape, 'cloth', CREAM, 8, {
    relief_height: 4,
    relief_blur: 0.5,
    outline: 1.15,
    outline_colour: '#4a3428',
    relief: (pen) => {
      for (const [[x, y], [to_x, to_y]] of pleats) {
        const bend: Point = [x + (to_x - x) * 0.45 - 1, (y + to_y) / 2];
        stroke(pen, [[x, y], bend, [to_x, to_y]], 2, SUNK, 0.85, [0.2, 1]);
        const ridge = `${x - 1},${y} ${bend[0] - 2},${bend[1]} ${to_x - 2.8},${to_y}`;
        stroke(pen, ridge, 2.6, RAISED, 0.6, [0.2, 1]);
      }
    },
    paint: (pen) => {
      blend(pen, [0, -84], [0, -102], '#b08a6a', 0.5);
      stroke(pen, border, 3.6, GOLD, 1, [1, 1]);
      stroke(pen, border, 1.4, BLUE, 1, [1, 1]);
    },
  });
  plate(layer, '4,-98,1 17,-98,1 20,-82 21,-64 19,-50,1 13,-43,1 6,-49,1 4,-64 4,-82', 'cloth', BLUE, 5, {
    relief_height: 3,
    outline: 1,
    lip: { width: 0.8, opacity: 0.3, colour: '#9fd0ff' },
    relief: (pen) => fold(pen, '9,-96 10,-76 10,-50', 3, 0.5),
    paint: (pen) => {
      for (let y = -91; y < -50; y += 8) stroke(pen, `2,${y} 12,${y + 4} 23,${y}`, 2.2, GOLD, 1, [1, 1]);
      stroke(pen, '4,-50 13,-44.6 20,-51', 3, GOLD, 1, [1, 1]);
    },
  });
  strip(layer, '-15.6,-103,8 -4,-98.4,9 8,-97.4,9 22.6,-102.6,8', 'leather', '#7a3a24', 4, {
    outline: 1,
    lip: { width: 0.8, opacity: 0.4, colour: '#ffd0a0' },
    paint: (pen) => {
      stroke(pen, '-16,-106.2 -4,-101.8 8,-100.8 23,-105.8', 1.2, GOLD, 1, [1, 1]);
      stroke(pen, '-16,-99.6 -4,-95 8,-94 23,-99.4', 1.2, GOLD, 1, [1, 1]);
    },
  });
  paint_piece(layer, ellipse(11, -98, 6.6, 6), { ...gold(), roundness: 4, outline: 1 });
  paint_piece(layer, ellipse(11, -98, 3.4, 3.2), {
    material: 'bone',
    colour: RED,
    roundness: 3,
    gloss: 0.9,
    outline: 0.7,
  });
  jar(layer);
}

/** Paints a small jar with a jackal's head. Something glows in it. */
function jar(layer: Layer) {
  draw_within(layer, place(-9, -86, 0.1), () => {
    cord(layer, '1,-10,1.6 0,-4,1.6', 'leather', '#5c2c20', 0.8, { outline: 0.6 });
    draw_on(layer, (pen) => spot(pen, 0, 7, 17, 17, GLOW, 0.5), 'source-atop');
    plate(layer, '-4.6,0,1 4.6,0,1 7,5 6,12 3.4,17,1 -3.4,17,1 -6,12 -7,5', 'bone', '#1f8f96', 6, {
      gloss: 0.9,
      outline: 1,
      paint: (pen) => {
        stroke(pen, '-8,3 0,4.4 8,3', 1.4, GOLD, 1, [1, 1]);
        stroke(pen, '-8,13 0,14.4 8,13', 1.4, GOLD, 1, [1, 1]);
      },
      glaze: (pen) => {
        spot(pen, 0, 8.6, 5.4, 4.6, '#dffffa', 1);
        stroke(pen, '-4,8.6 0,6.4 4,8.6', 1, '#0c4a50', 0.9);
        stroke(pen, '-4,8.6 0,10.8 4,8.6', 1, '#0c4a50', 0.9);
        fill(pen, ellipse(0, 8.6, 1.2), '#0c4a50');
      },
    });
    paint_piece(
      layer,
      outline('-4.6,1,1 -5,-3 -4.4,-9,1 -1.4,-5 1,-5.4 3,-9,1 4,-4 8,-1.4,1 5,0.6 4.6,1.6,1'),
      { ...gold(), roundness: 3, outline: 0.9 },
    );
  });
}
