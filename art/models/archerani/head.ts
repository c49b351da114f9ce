// The bowman's head: a kettle hat, mail around the face, a fair moustache. Drawn in the units of `face`.
import { lighter } from '../../tools/colour.ts';
import { chain_mail, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { face } from '../shared/face.ts';
import { tuft } from '../shared/hair.ts';
import { BLUE, STEEL } from './colours.ts';

/**
 * Paints the bowman's head from back to front on one layer. Mail goes down first, then the face,
 * the tufts of the moustache and the edge of the coif, and `hat` closes the stack. That order
 * matters, because the outlines overlap on purpose and a later piece hides the raw edge of an
 * earlier one. The mail, dome and brim share `LINE` as their outline width, while the cloth band
 * takes 0.7 of it, or 1.82.
 */
const LINE = 2.6;

export function head(layer: Layer) {
  // Mail around the face.
  paint_piece(layer, outline('10,-38 -20,-38 -32,-18 -33,10 -30,34 -20,48 0,52 24,52 29,48 10,44'), {
    ...chain_mail(-6, 10, 90, 11, 0),
    colour: '#56617a',
    roundness: 18,
    outline: LINE,
  });
  face(layer, {
    skin: '#e6a878',
    hair: '#c08a40',
    stubble: '#a07858',
    iris: ['#23486a', '#6aa0c8'],
    gaunt: 0.25,
    without: ['ear'],
    seed: 21,
  });
  // The two darker tufts go down first and the narrower pale one lies over them, so changing the
  // order would bury the highlight.
  const [blond, pale] = ['#b47a34', '#e0b060'];
  tuft(layer, '21,27 13,28 6,33 0,43', 8, blond, blond);
  tuft(layer, '23,27 30,28 36,33 39,42', 7, blond, blond);
  tuft(layer, '20,26 14,28 9,31 3,36', 4.4, pale, blond);
  // The edge of the coif runs down the cheek and under the chin.
  paint_piece(
    layer,
    outline(
      '-6,-34 -14,-12 -15,12 -10,29 0,41 13,48 25,48 28,50 20,53.4 2,53.6 -17,50 -30,36 -34,8 -31,-18 -21,-34',
    ),
    {
      ...chain_mail(-10, 20, 80, 11, 0.1),
      roundness: 11,
      outline: LINE,
      lip: { width: 2, opacity: 0.4 },
    },
  );
  // The hat comes last because its brim has to cover the upper edges of the mail, the face and the
  // coif.
  hat(layer);
}

function hat(layer: Layer) {
  const dome = outline('-29,-16 -28,-32 -17,-45 4,-51.4 22,-46 33,-33 36,-17 4,-12');
  paint_piece(layer, dome, {
    material: 'metal',
    colour: STEEL,
    roundness: 24,
    outline: LINE,
    relief_height: 6,
    relief_blur: 0.6,
    lip: { width: 2, opacity: 0.6 },
    relief: (pen) => {
      stroke(pen, '6,-56 13,-40 14,-20', 6, RAISED, 0.9, [0.6, 1]);
      stroke(pen, '-9,-50 -14,-36 -14,-18', 3, SUNK, 0.5, [0.6, 1]);
    },
  });
  // The band's lower edge reaches into the area of the brim, which is painted after it and hides
  // that edge.
  paint_piece(layer, tube('-30,-23,8 -6,-28,9 20,-29,9 37,-24,8', 8, false), {
    material: 'cloth',
    colour: BLUE,
    roundness: 4,
    outline: LINE * 0.7,
    relief_height: 4,
    relief: (pen) => stroke(pen, '-30,-22 4,-28 37,-23', 2, SUNK, 0.8, [1, 1]),
  });
  const brim = outline(
    '-36.4,-5,1 -32,-15 -17,-21 6,-22.6 27,-21 38,-14 43,-5,1 36,-8.6 22,-12.4 2,-12.4 -17,-10 -29,-6',
  );
  paint_piece(layer, brim, {
    material: 'metal',
    colour: lighter(STEEL, 0.12),
    roundness: 7,
    outline: LINE,
    shadow: 0.65,
    shadow_blur: 3,
    lip: { width: 2, opacity: 0.7 },
  });
  // Each rivet is drawn at the origin of its own small space, which `place` moves and enlarges. A
  // size of 1.1 at a scale of 2.2 comes out as 2.42 in head units.
  for (const [x, y] of [
    [-26, -13],
    [-12, -16],
    [5, -17],
    [20.6, -16],
    [33, -12],
  ] as const)
    draw_within(layer, place(x, y, 0, 2.2), () => rivet(layer, 0, 0, 1.1));
}
