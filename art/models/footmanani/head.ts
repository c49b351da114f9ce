// The swordsman's head: a pointed helmet, mail around the face, a ginger moustache. Drawn in the units of `face`.
import { darker, lighter } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, read_points, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import { face, HEAD_LINE } from '../shared/face.ts';
import { lock, tuft } from '../shared/hair.ts';
import { CRIMSON, GINGER, mail, SKIN, STEEL, TRIM } from './colours.ts';

/**
 * Paints the head from back to front in the large units of the shared face; the figure shrinks the
 * result when it places it. The plume and the dark hood lie behind the face, the moustache on it,
 * and the mail with its leather edge around it. The helmet closes the stack. The pieces rely on
 * this order, because each hides the unfinished edges of those before it.
 */
export function head(layer: Layer) {
  // The strands all begin near the point of the helmet. They come first so that the dome and the
  // ball on its tip cover their roots.
  plume(layer);
  // The dark inside of the hood, seen beside chin and cheek.
  paint_piece(layer, outline('-20,-30 30,-30 42,-4 42,36 34,56 10,60 -14,40'), {
    material: 'leather',
    colour: '#2c2030',
    roundness: 8,
    outline: 0,
  });
  // The ears would be hidden by the mail, and `moustache` paints a mouth of its own, so the face
  // is asked to leave both out.
  face(layer, {
    skin: SKIN,
    hair: GINGER,
    red_strength: 0.45,
    eye_height: 4.4,
    iris: ['#1f4a8a', '#5aa0e0'],
    without: ['ear', 'mouth'],
    gaunt: 0.3,
  });
  // Before the mail, so that the tip at -10,38 is tucked under its edge.
  moustache(layer);
  // Mail hangs from the helmet around the face and down on the shoulders.
  const aventail = outline(
    '-38,-14 -15,-18,1 -17,8 -11,32 3,50 20,57 32,53 38,42,1 42,56 52,72 40,86 14,92 -20,90 -46,80 -52,68 -43,40',
  );
  // The outline goes down the inner edge around the chin and comes back around the outside, which
  // leaves the face open. The entries after `...mail` replace its own values, so they have to stay
  // below it.
  paint_piece(layer, aventail, {
    ...mail(0, 40, 90, 11, 0.1),
    roundness: 22,
    relief_height: 3,
    relief_blur: 0.3,
    outline: HEAD_LINE,
  });
  // The leather edge runs through nearly the same points as the inner edge of the mail and covers
  // it. Change the two together.
  paint_piece(layer, tube('-15,-16,5 -17,8,5 -11,32,5 3,50,5 20,57,5 32,53,5 38,43,4'), {
    material: 'leather',
    colour: '#6d3f24',
    roundness: 2.6,
    outline: HEAD_LINE * 0.6,
  });
  helmet(layer);
}

export function moustache(layer: Layer) {
  // The mouth is painted flat: a dark line and the lower lip under it. The hair is laid over it
  // afterwards.
  draw_on(layer, (pen) => {
    stroke(pen, '14,38 22,39 30,37.6', 2.4, '#4a1a1c', 0.95);
    stroke(pen, '15,42 22,43.4 29,41.6', 3.4, '#b5604c', 0.8);
  });
  // A broad pair of tufts, then a narrower and lighter pair on top. In each pair the tufts part
  // under the nose and sweep to either side.
  for (const [points, width, light] of [
    ['27,25 14,30 2,44 -10,38', 12, 0],
    ['29,25 38,30 46,44 58,36', 11, 0],
    ['28,23 15,25 3,36 -10,27', 11, 0.25],
    ['29,23 38,25 46,35 57,26', 10, 0.25],
  ] as const)
    tuft(layer, points, width, lighter(GINGER, light, '#ffc070'), GINGER);
}

/** A brush of dyed horsehair that falls backwards from the point of the helmet. */
export function plume(layer: Layer) {
  // Each strand holds its points, its width and its light. The low strands come first and are the
  // darkest, and later ones lie over them. A negative light means darker: -0.3 darkens the crimson
  // by 0.3.
  const strands: [string, number, number][] = [
    ['2,-98 -22,-104 -44,-88 -58,-58', 22, -0.3],
    ['2,-99 -28,-114 -56,-96 -74,-58', 24, -0.15],
    ['2,-100 -26,-124 -62,-112 -88,-72', 25, 0],
    ['3,-100 -20,-133 -58,-130 -92,-96', 25, 0.08],
    ['4,-101 -10,-138 -46,-146 -84,-122', 23, 0.16],
    ['5,-101 4,-136 -22,-152 -60,-148', 19, 0.1],
  ];
  for (const [points, width, light] of strands)
    lock(
      layer,
      points,
      width,
      light < 0 ? darker(CRIMSON, -light) : lighter(CRIMSON, light, '#ff8a70'),
      CRIMSON,
    );
}

export function helmet(layer: Layer) {
  const dome = outline(
    '-39,-10 -43,-34 -37,-60 -20,-84 1,-100,1 21,-84 37,-60 44,-34 43,-14 20,-18 0,-17 -20,-13',
  );
  paint_piece(layer, dome, {
    material: 'metal',
    colour: STEEL,
    roundness: 22,
    outline: HEAD_LINE,
    shadow: 0.25,
    shadow_blur: 3,
    lip: { width: 3, opacity: 0.6 },
    relief_height: 9,
    relief_blur: 1.2,
    relief: (pen) => {
      stroke(pen, '1,-100 18,-64 23,-16', 6, RAISED, 1, [0.6, 1]);
      stroke(pen, '0,-100 -14,-60 -12,-14', 4, RAISED, 0.7, [0.4, 1]);
    },
  });
  // One golden style for the band, the nose bar and the ball. The bar adds its ridge to it.
  const band: PieceStyle = {
    ...TRIM,
    roundness: 4,
    outline: HEAD_LINE * 0.7,
    lip: { width: 2, opacity: 0.5 },
  };
  // Covers the lower edge of the dome, where it meets the face and the mail.
  paint_piece(
    layer,
    outline('-42,-20,1 -20,-25 0,-29 20,-30 45,-26,1 44,-12,1 20,-16 0,-15 -20,-11 -41,-6,1'),
    band,
  );
  // The bar over the nose.
  paint_piece(
    layer,
    outline('16,-32,1 22,-36,1 28,-32,1 25,-14 27,0 36,13 37,20,1 32,23,1 26,18 20.6,4 18,-14'),
    {
      ...band,
      relief_height: 5,
      relief: (pen) => stroke(pen, '22,-34 23,-10 27,6 35,22', 3.4, RAISED, 1, [1, 1]),
    },
  );
  // Three rivets behind the nose bar and one in front; the gap between x = -2 and 37 leaves room
  // for the bar.
  for (const [x, y] of read_points<Point>('-34,-15 -18,-18 -2,-21.6 37,-20.6'))
    rivet(layer, x, y, 2.8, '#dfe6f4');
  // Sits on the tip of the dome at 1,-100 and hides both the tip and the roots of the plume.
  paint_piece(layer, ellipse(1, -100, 6), band);
}
