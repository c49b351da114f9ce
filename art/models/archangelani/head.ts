// The archangel's head: a stern young face with shining eyes, drawn in the units of `face`.

import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { HEAD_LINE } from '../shared/face.ts';
import { lock } from '../shared/hair.ts';
import { GOLD, gem, HAIR } from './colours.ts';

/** A face of his own in place of the shared `face`: straight nose, firm jaw, shining eyes without pupils. */
function visage(layer: Layer) {
  // The face and the nose share this colour, so that the nose, a piece of its own, doesn't stand
  // out as a patch.
  const skin = '#f3c298';
  paint_piece(
    layer,
    outline(
      '4,-49 22,-44 31,-30 35,-14 36.4,-7 34,0 35.4,9 34.6,18 32,27 30.8,36 28,46 21,53 12,54 2,49 -8,40 -17,27 -21,10 -30,-10 -26,-34 -12,-47',
    ),
    {
      material: 'skin',
      colour: skin,
      roundness: 20,
      outline: HEAD_LINE,
      grain: 0,
      relief_height: 10,
      relief_blur: 1.3,
      // Models the face in height: raised brows, sunken eye sockets, raised cheeks and chin, and a
      // crease below the mouth. The sockets at x 2 and 29 belong to the eyes drawn further down,
      // so move them together.
      relief: (pen) => {
        stroke(pen, '-14,-9 0,-13 14,-9 19,-5', 7, RAISED, 0.5);
        stroke(pen, '22,-6 30,-11 36,-9', 6, RAISED, 0.45);
        spot(pen, 2, 1, 13, 8, SUNK, 0.75);
        spot(pen, 29, 1, 8, 7, SUNK, 0.75);
        spot(pen, -5, 13, 17, 9, RAISED, 0.45, -0.3);
        spot(pen, 33, 12, 6, 8, RAISED, 0.4);
        spot(pen, -4, 29, 14, 11, SUNK, 0.3, -0.5);
        spot(pen, 21, 33, 12, 9, RAISED, 0.35);
        spot(pen, 19, 47, 10, 6, RAISED, 0.6);
        spot(pen, 21, 41.6, 8, 2.8, SUNK, 0.55);
      },
      // Colour follows the same forms. The last two spots darken the sockets, which makes the
      // bright eyes stand out.
      paint: (pen) => {
        spot(pen, -2, 17, 16, 10, '#d8704c', 0.22);
        spot(pen, 8, -28, 30, 16, '#ffe0b4', 0.5);
        spot(pen, -6, 44, 26, 12, '#b06a50', 0.35, 0.6);
        spot(pen, 2, 0, 14, 8, '#8c4434', 0.5);
        spot(pen, 29, 0, 9, 7, '#8c4434', 0.5);
      },
    },
  );
  // The nose has neither outline nor shadow, because a border all round would cut it out of the
  // face. Its visible edge is drawn by hand afterwards, on the right side and below.
  paint_piece(
    layer,
    outline('17,-7 21,-9 25,-3 31,7 36.6,15 36.6,18.6 33,21.4 27,22 22.6,21 20.6,16 19.6,6'),
    {
      material: 'skin',
      colour: skin,
      roundness: 7,
      outline: 0,
      shadow: 0,
      grain: 0,
      relief_height: 5,
      relief: (pen) => stroke(pen, '21,-6 27,5 33.6,15', 4, RAISED, 0.8),
      // Full-strength skin colour at the root lets the nose run into the brow without a seam.
      paint: (pen) => spot(pen, 18, -6, 7, 10, skin, 1),
    },
  );
  // These lines go straight onto the layer and must follow both pieces, which would otherwise
  // cover them.
  draw_on(layer, (pen) => {
    stroke(pen, '26,-3 31.4,6 37,14.5 37,18.8 33,21.8', 1.6, '#7a3428', 0.9);
    stroke(pen, '33,21.8 28,21.4 23.4,22.4', 1.9, '#5a2222', 0.9);
    spot(pen, 29, 25, 8, 3, '#7a3428', 0.45);
    // The upper lip, the lower lip, then the dark line of the mouth, which comes last to stay
    // crisp.
    stroke(pen, '14,32.8 20,30.8 23.4,31.8 30,32', 2.6, '#b0584a', 0.75);
    stroke(pen, '15,37 22,38.8 29,36.6', 3.4, '#dc8c74', 0.85);
    stroke(pen, '12,35 17,33.6 22,34.6 27,33.6 31.4,34.6', 1.9, '#4a1a1c', 1, [0.4, 0.3]);
    // The face is turned to the right, so the eye on that side is narrower and lower. For the
    // first eye, x 3.4 and width 14.5 put the corners at -3.85 and 10.65; the lids are built from
    // the same values and follow any change.
    for (const [x, width, height] of [
      [3.4, 14.5, 6.4],
      [29.4, 8.6, 5.8],
    ]) {
      const left = x - width / 2;
      const right = x + width / 2;
      const ball = outline([
        [left, 0.6, 1],
        [x - width * 0.1, 1 - height * 0.5],
        [right, 2.4, 1],
        [x, 1 + height * 0.5],
      ]);
      fill(pen, ball, '#a4e0ff');
      spot(pen, x + 1, 1.2, width * 0.34, height * 0.42, '#ffffff', 1);
      stroke(
        pen,
        [
          [left - 2, 0.4],
          [x - width * 0.1, 0.4 - height * 0.56],
          [right + 1, 2.2],
        ],
        2.9,
        '#2a1014',
        1,
        [0.5, 0.5],
      );
      stroke(
        pen,
        [
          [left, 2],
          [x, 1.6 + height * 0.52],
          [right, 2.8],
        ],
        1.2,
        '#8c4434',
        0.9,
      );
      // Comes after the lids and is larger than the eye, so the shine spills over onto them.
      spot(pen, x + 1, 1, width * 0.9, height * 1.1, '#8fdcff', 0.35);
    }
    for (const [points, width] of [
      ['-13,-7 -5,-11 6,-8.6 16,-2.6', 5.2],
      ['22,-2.8 28,-8 36,-8.6', 4.6],
    ] as const) {
      // The dark stroke gives the brow its shape, and a lighter one of 0.4 times the width leaves
      // it a dark rim: 5.2 gives 2.08.
      stroke(pen, points, width, darker(HAIR, 0.5), 1, [0.3, 0.8]);
      stroke(pen, points, width * 0.4, lighter(HAIR, 0.1), 0.8, [0.3, 0.8]);
    }
  });
}

/**
 * The order makes the layers: hair behind the head, the face, the hair on top, the loose locks,
 * then the circlet and its stone. The model file moves the result into place and shrinks it to
 * 0.41, so widths here look large beside those of the body.
 */
export function head(layer: Layer) {
  const lit = (share: number) => lighter(HAIR, share, '#ffc860');
  paint_piece(
    layer,
    outline(
      '0,-50 -32,-42 -48,-14 -52,16 -78,34,1 -60,38 -70,56,1 -46,50 -40,64,1 -26,46 -14,40 -6,10 0,-20',
    ),
    { material: 'hair', colour: darker(HAIR, 0.3), roundness: 12, outline: HEAD_LINE },
  );
  // Must stand between the two masses of hair: the back one would hide the face, and the front one
  // has to overlap the forehead.
  visage(layer);
  const cap = outline(
    '35,-28,1 26,-33 12,-32 0,-25 -8,-13 -12,0 -17,8 -24,14 -40,18 -47,0 -45,-24 -32,-44 -12,-54 8,-55 26,-48 34,-38',
  );
  paint_piece(layer, cap, { material: 'hair', colour: darker(HAIR, 0.3), roundness: 13, outline: HEAD_LINE });
  // Each entry is a path from root to tip, a width and a share of light. Later locks cover earlier
  // ones, so the list climbs from the nape to the crown; the last, thin one falls beside the face.
  const locks: [string, number, number][] = [
    ['-16,0 -26,16 -42,32 -66,46', 13, 0],
    ['-12,-4 -28,4 -46,24 -76,30', 14, 0.08],
    ['-10,-12 -30,-8 -48,12 -82,16', 14, 0.16],
    ['-4,-20 -26,-24 -48,-4 -78,2', 15, 0.2],
    ['2,-27 -18,-38 -44,-22 -70,-14', 15, 0.28],
    ['12,-31 -4,-50 -34,-42 -58,-28', 15, 0.32],
    ['22,-32 10,-54 -14,-56 -42,-42', 13, 0.3],
    ['33,-29 27,-48 8,-58 -20,-53', 11, 0.24],
    ['-13,-8 -17,4 -19,18 -30,34', 6, 0.2],
  ];
  for (const [points, width, light] of locks) lock(layer, points, width, lit(light), HAIR);
  // Circlet with a stone.
  paint_piece(layer, tube('-37,-18,5 -18,-24,6 4,-28,7 22,-28,7 36,-24,5'), {
    material: 'metal',
    colour: GOLD,
    roundness: 3,
    outline: HEAD_LINE * 0.7,
    lip: { width: 1.6, opacity: 0.6 },
  });
  paint_piece(layer, outline('20,-22 13,-29 21,-45,1 28,-29'), {
    material: 'metal',
    colour: GOLD,
    roundness: 4,
    outline: HEAD_LINE * 0.7,
  });
  // Sits over the point where the band and the spike meet, so it has to come after both.
  gem(layer, 20.6, -29, 5.4);
}
