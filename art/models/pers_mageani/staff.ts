// The staff with the star between the horns of a moon.
import type { Colour } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { GOLD } from '../shared/elf_hero/stuff.ts';
import { ferrule } from '../shared/robes/hands.ts';
import { STAFF } from './rig.ts';

/**
 * Paints shaft, metal foot, rings and head in this order, each over the shaft it sits on. The
 * space is that of STAFF, so the light in magic.ts, drawn in the same space, stays on the wood.
 */
export function staff(layer: Layer) {
  draw_within(layer, STAFF, () => {
    paint_piece(layer, tube('0,99,6 0.6,70,6.4 -0.6,30,6.6 0.4,-10,6.6 0,-44,7'), {
      material: 'wood',
      colour: '#7a5230',
      roundness: 3.6,
      outline: 1.2,
      lip: { width: 0.8, opacity: 0.45, colour: '#ffe0a8' },
      relief_height: 2,
      relief_blur: 0.2,
      relief: (pen) => {
        // Eleven strokes start 13 apart, from -40 to 90, and each is 19 long, so neighbours
        // overlap by 6 and read as continuous grain.
        for (let y = -40; y < 100; y += 13)
          stroke(pen, `-1.6,${y} 1.2,${y + 9} -0.8,${y + 19}`, 1, SUNK, 0.8);
      },
    });
    // The cap begins at 85 and reaches 103.4, and so hides the end of the shaft at 99.
    plain(layer, outline('-4,85,1 4,85,1 4.4,96 1.4,103.4,1 -1.4,103.4,1 -4.4,96'), 'metal', GOLD, 3, 1);
    // Pairs of a position along the staff and a height. The tall ring at -36 covers the joint
    // below the crescent.
    for (const [y, height] of [
      [-36, 9],
      [-17, 3],
      [17, 3],
      [22, 3],
    ] as const)
      ferrule(layer, y, 9, height);
    // The head of the staff leans forward a little and is narrowed.
    draw_within(layer, [0.84, 0, 0, 1, 2.6, 0], () => star_and_moon(layer));
  });
}

/**
 * The crescent has to come before the star, whose rays reach over its horns.
 */
function star_and_moon(layer: Layer) {
  // A crescent carries the star.
  paint_piece(
    layer,
    outline(
      '-3,-39,1 -13,-45 -18,-57 -13,-70,1 -13.4,-57 -8,-49 0,-46.6 8,-49 13.4,-57 13,-70,1 18,-57 13,-45 3,-39,1',
    ),
    {
      material: 'metal',
      colour: GOLD,
      roundness: 3,
      outline: 1.1,
      lip: { width: 0.7, opacity: 0.6, colour: '#fff4c0' },
    },
  );
  star_head(layer);
}

/** Eight facets around a pearl: each ray has a lit and a dark side. */
function star_head(layer: Layer) {
  // The centre at y -62 is also where rig.ts puts STAR, the point the bursts grow from. Moving the
  // star here alone would leave them behind.
  draw_within(layer, place(0, -62, -0.1), () => {
    // A ray is a four-sided blade that points up and is then turned about the centre. It is
    // painted in the lit colour, and the glaze darkens its right half. Its root goes 2 past the
    // centre, so the rays overlap there without gaps.
    const ray = (turn: number, length: number, half: number, lit: Colour, dark: Colour) =>
      draw_within(layer, place(0, 0, turn), () => {
        paint_piece(layer, outline(`0,${-length},1 ${half},${-half},1 0,2,1 ${-half},${-half},1`, 2), {
          material: 'leather',
          colour: lit,
          roundness: 1,
          outline: 1,
          gloss: 0.4,
          glaze: (pen) => fill(pen, outline(`0,${-length},1 ${half},${-half},1 0,2,1`, 2), dark, 0.85),
        });
      });
    // These angles are the four diagonals in radians, 0.785 being an eighth of a full turn. The
    // short rays come first, so that the long ones lie over their roots.
    for (const turn of [0.785, 2.356, 3.927, 5.498]) ray(turn, 11, 3, '#f2c050', '#a8681c');
    ray(Math.PI / 2, 17, 4.4, '#ffe08a', '#c07c20');
    ray(Math.PI, 15, 4.4, '#ffe08a', '#b87018');
    ray(-Math.PI / 2, 17, 4.4, '#ffe08a', '#c07c20');
    // The upper ray is the longest and the brightest, and being last it lies over its neighbours.
    ray(0, 23, 4.6, '#fff0a8', '#d08c28');
    // The pearl has to be painted at the end, because it hides the place where the eight rays
    // cross.
    paint_piece(layer, ellipse(0, 0, 5.6), {
      material: 'skin',
      colour: '#d8f4ff',
      roundness: 5,
      outline: 1,
      outline_colour: '#3a5a9c',
      gloss: 0.6,
    });
  });
}
