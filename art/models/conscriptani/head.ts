// The recruit's head: a boy who shouts because he is afraid, in an iron hat with his spoon in its band. Drawn in the
// units of `face`.
import { darker, lighter } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, read_points, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { face, HEAD_LINE } from '../shared/face.ts';
import { nose, shout } from '../shared/features.ts';
import { tuft } from '../shared/hair.ts';
import { SKIN, STEEL, STRAW } from './colours.ts';

/**
 * Paints the whole head from back to front: hair, face, features, ear, chin strap and hat. The
 * shared face supplies the base and is told to leave out the parts that are painted here instead.
 * The hat must stay last, because its brim hides the roots of the hair and the upper end of the
 * strap.
 */
export function head(layer: Layer) {
  // These locks go down before the face, so it covers whatever lies under its outline and the rest
  // hangs out behind.
  for (const [points, width] of [
    ['-26,-14 -36,2 -38,16 -44,30', 13],
    ['-22,-12 -30,6 -30,20 -34,36', 12],
    ['-18,-12 -24,6 -24,22 -26,38', 10],
  ] as const)
    tuft(layer, points, width, darker(STRAW, 0.2), STRAW);
  // The four names in without are the parts this function paints itself further down. Taking one
  // off the list would draw that feature twice.
  face(layer, {
    skin: SKIN,
    hair: '#9a6a2c',
    red_strength: 0.55,
    stubble: SKIN,
    eye_height: 7,
    eye_white: '#f0e4d2',
    iris: ['#2c5a3c', '#62a070'],
    without: ['nose', 'mouth', 'ear', 'brows'],
    outline:
      '4,-49 22,-44 31,-30 35,-14 36,-8 34,0 36.5,9 36,18 33,30 31,44 26,54 16,58 5,53 -7,42 -16,28 -20,10 -28,-10 -26,-34 -12,-47',
    paint: (pen) => {
      // The string is read as pairs of x and y, so a freckle is added by adding a pair.
      const freckles = read_points<Point>('-2,14 3,17 -6,18 7,13 0,21 32,14 34,18 11,18 -9,13');
      for (const [x, y] of freckles) spot(pen, x, y, 1.8, 1.8, '#a4552e', 0.9);
    },
  });
  nose(
    layer,
    '15,-5 20,-8 25,-2 31,6 41,11 42,16 37,21 29,21.6 22,20.6 18.6,15 19,6',
    '20,-5 27,6 38,12',
    [36, 14.6, 7],
    SKIN,
    0.5,
  );
  // These lines go on after the nose because the first of them retraces its front edge, through
  // nearly the same points as its outline. The last two strokes are the eyebrows that the face
  // left out.
  draw_on(layer, (pen) => {
    stroke(pen, '25,-2 32,6 41.6,11 42,16.6 37,21', 1.8, '#7a3426', 0.9);
    stroke(pen, '37,21 30,20.4 25,22', 2, '#5a2222', 0.9);
    stroke(pen, '-13,-7 -3,-13 7,-13 16,-9', 4.4, '#8a5a24', 1, [0.4, 0.7]);
    stroke(pen, '24,-9.6 30,-13 37,-10', 3.8, '#8a5a24', 1, [0.5, 0.6]);
  });
  shout(
    layer,
    '11,31 17,28.4 24,29.4 31,28.6 33.4,33 31,43 25,47.6 17,46.4 12.4,39',
    [
      '11,28,1 18.4,28,1 18.2,34.6 13,34.4',
      '18.8,28,1 25,28,1 24.6,35.6 19.2,35.6',
      '25.6,28,1 34,27,1 32,34 26,35',
    ],
    '15,45 22,42 30,44',
    ['9.6,31 17,27.6 24,28.6 31,27.8 35,32', '13,42 18,48.6 25,49.6 31,45'],
  );
  // A big ear, red with cold.
  paint_piece(layer, outline('-20,-9 -12,-10 -8,0 -11,12 -18,18 -23,13 -25,0'), {
    material: 'skin',
    colour: '#e59a78',
    roundness: 5,
    outline: HEAD_LINE * 0.8,
    relief_height: 6,
    relief: (pen) => stroke(pen, '-19,-5 -13,0 -16,12', 3, SUNK, 0.9),
  });
  // The strap under the chin.
  paint_piece(layer, tube('-14,-16,5 -11,14,5 -4,40,5 12,58,5 22,58,4'), {
    material: 'leather',
    colour: '#5c3520',
    roundness: 2.4,
    outline: HEAD_LINE * 0.6,
  });
  // The strap starts at -14,-16, under the brim, so it seems to come out of the hat.
  kettle_hat(layer);
}

/** The iron hat: too large for him, dented, and with his spoon stuck in the band. */
function kettle_hat(layer: Layer) {
  // The spoon is painted before the dome and the band, which cover the lower end of its handle at
  // -22,-34. That is what makes it look stuck in.
  paint_piece(layer, tube('-22,-34,5 -31,-48,5.4 -35,-56,5'), {
    material: 'wood',
    colour: '#c08a4c',
    roundness: 2.6,
    outline: HEAD_LINE * 0.8,
  });
  paint_piece(layer, ellipse(-34.4, -65, 8.6, 12, -0.3), {
    material: 'wood',
    colour: '#cf9a5a',
    roundness: 5,
    outline: HEAD_LINE * 0.9,
    relief_height: 3,
    relief_blur: 1,
    // The hollow, its dark colour and the spoon's bowl share the tilt of -0.3, so all three must
    // be turned together.
    relief: (pen) => spot(pen, -34.4, -66, 7, 10, SUNK, 1, -0.3),
    paint: (pen) => spot(pen, -33.6, -65, 6, 9, '#7a4a24', 0.8, -0.3),
  });
  paint_piece(layer, outline('-31,-28 -31,-48 -20,-67 2,-77 22,-74 36,-59 40,-42 40,-28 4,-24'), {
    material: 'metal',
    colour: STEEL,
    roundness: 24,
    outline: HEAD_LINE,
    lip: { width: 3, opacity: 0.6 },
    relief_height: 9,
    relief_blur: 1.6,
    relief: (pen) => {
      stroke(pen, '2,-77 16,-58 20,-26', 5, RAISED, 0.9, [0.5, 1]);
      // The sunk spot is the dent. It sits to the left of the raised ridge and does not touch the
      // outline.
      spot(pen, -10, -54, 10, 7, SUNK, 0.8, -0.5);
    },
    paint: (pen) => spot(pen, 20, -34, 30, 16, '#6a4a44', 0.35),
  });
  // The band covers the lower part of the dome, and the brim then covers the band's lower edge, so
  // the three must stay in this order.
  paint_piece(layer, outline('-32,-41,1 -8,-37 18,-37 41,-42,1 41,-33,1 18,-28 -8,-28 -32,-32,1'), {
    material: 'leather',
    colour: '#6d3f24',
    roundness: 3.4,
    outline: HEAD_LINE * 0.6,
  });
  // The brim: its upper side slopes towards the viewer, and a rolled edge runs below it.
  paint_piece(
    layer,
    outline('-54,-13,1 -42,-26 -18,-32 14,-34 40,-33 59,-27,1 57,-22 34,-20 6,-16 -22,-13 -44,-11'),
    {
      material: 'metal',
      colour: lighter(STEEL, 0.08, '#ffffff'),
      roundness: 4,
      bulge: 0.8,
      outline: HEAD_LINE,
      shadow: 0.6,
      shadow_blur: 5,
      relief_height: 7,
      relief_blur: 1,
      // Both strokes run from x -58 to 64, past the brim's ends at -54 and 59, so the rolled edge
      // does not stop short. The sunk line keeps about 4 to 6 units above the raised one and sets
      // it off from the slope.
      relief: (pen) => {
        stroke(pen, '-58,-12 -24,-15 6,-18 34,-22 64,-26', 5, RAISED, 1, [1, 1]);
        stroke(pen, '-58,-18 -24,-21 6,-24 36,-27 64,-30', 3, SUNK, 1, [1, 1]);
      },
    },
  );
  // The rivets follow the curve of the brim, rising from y -24 at the left to -29.6 at the right,
  // and have to be moved if its outline changes.
  for (const [x, y] of read_points<Point>('-31,-24 -10,-28 12,-29.6 34,-29.6')) rivet(layer, x, y, 2.6);
}
