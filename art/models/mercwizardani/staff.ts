// A staff of roots that hold a star.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { combine, move_point, outline, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { fingers, thumb } from '../shared/hands.ts';
import { BLUE, DARK, GLOW, GOLD, SKIN } from './cloth.ts';

/** In its own space the staff stands upright, with the far hand at the origin. */
export const STAFF = place(76, -132, 0.13);

const STAFF_HEAD = place(0, 10);

export function staff(layer: Layer) {
  draw_within(layer, STAFF, () => {
    const wood = {
      material: 'wood',
      colour: '#8a5c38',
      outline: 1.2,
      lip: { width: 0.8, opacity: 0.45, colour: '#ffe0a8' },
    } as const;
    const root = (points: string) => paint_piece(layer, tube(points, 8), { ...wood, roundness: 3 });
    paint_piece(layer, tube('-3,122,5 0,98,6.6 -1.6,60,7 1.2,24,7.4 -0.8,-16,7.4 1,-30,8.6 -1,-42,9.6', 8), {
      ...wood,
      roundness: 3.8,
      relief_height: 2.4,
      relief_blur: 0.2,
      relief: (pen) => {
        for (let y = -38; y < 118; y += 15)
          stroke(pen, `-2,${y} 1.6,${y + 9} -0.6,${y + 20}`, 1.2, SUNK, 0.9);
        for (const [x, y] of [
          [1, 34],
          [-1, 76],
          [0.6, -30],
        ] as const)
          spot(pen, x, y, 3, 4, RAISED, 1);
      },
    });
    draw_within(layer, STAFF_HEAD, () => star_in_roots(layer, root));
    for (const y of [-33, -29, -25])
      plain(layer, tube(`-4.6,${y},3.2 0,${y + 1.4},3.4 5,${y},3.2`, 6), 'metal', GOLD, 1.6, 0.7);
    paint_piece(layer, tube('-0.6,-15,8.8 0.6,16,8.8', 6, false), {
      material: 'leather',
      colour: DARK,
      roundness: 4,
      outline: 1,
      relief_height: 2,
      relief_blur: 0.1,
      relief: (pen) => {
        for (let y = -14; y < 16; y += 3.4) stroke(pen, `-5,${y + 1} 5,${y - 1}`, 0.9, SUNK, 0.9, [1, 1]);
      },
    });
    // A jay's feather swings from the binding.
    paint_piece(layer, tube('4,-26,1.4 9,-17,7 10.6,-3,6.4 9,9,1'), {
      material: 'hair',
      colour: BLUE,
      roundness: 3,
      outline: 0.9,
      relief_height: 2,
      relief: (pen) => {
        stroke(pen, '4,-26 9.6,-11 9,9', 1.2, RAISED, 1, [1, 0.4]);
        for (let y = -18; y < 8; y += 2.6) {
          stroke(pen, `9,${y} 6,${y + 4}`, 0.8, SUNK, 0.9, [1, 1]);
          stroke(pen, `9,${y} 13,${y + 4}`, 0.8, SUNK, 0.9, [1, 1]);
        }
      },
    });
  });
}

function star_in_roots(layer: Layer, root: (points: string) => void) {
  // One root behind the star and three in front; the star hangs free between them.
  root('1,-50,7 11,-58,6.4 15,-69,5 11,-82,3.6 4,-90,1');
  draw_on(layer, (pen) => spot(pen, 0, -72, 24, 24, GLOW, 0.7));
  paint_piece(layer, outline('0,-92,1 7.6,-77,1 5.6,-65,1 0,-56,1 -6,-65,1 -7.6,-77,1', 3), {
    material: 'skin',
    colour: '#4cc4ff',
    roundness: 4,
    outline: 1,
    outline_colour: '#1c4a8c',
    gloss: 1,
    glaze: (pen) => {
      fill(pen, outline('0,-92,1 -7.6,-77,1 -1,-73,1', 2), '#f4fdff', 0.95);
      fill(pen, outline('-1,-73,1 7.6,-77,1 5.6,-65,1 0,-56,1', 2), '#2f9ae0', 0.55);
      stroke(pen, '-7.6,-77 -1,-73 7.6,-77', 1, '#ffffff', 0.9, [1, 1]);
      stroke(pen, '-1,-73 0,-57', 0.9, '#ffffff', 0.9, [1, 1]);
    },
  });
  root('-11,-62,4.6 -18,-70,3.4 -20,-80,1');
  root('-1,-48,8 -10,-57,6.6 -14.6,-69,5.4 -11,-82,3.8 -3,-91,1');
  root('2,-46,6.6 6,-54,5 5,-62,3 2.4,-66,1');
}

export const fist = (layer: Layer) =>
  draw_within(layer, STAFF, () => {
    fingers(layer, { colour: SKIN, material: 'skin' });
    thumb(layer, { colour: SKIN, material: 'skin' });
  });

/** Where the star is, in the units of the figure. */
export const STAR = move_point(combine(STAFF, STAFF_HEAD), [0, -74]);
