// The bowman's head: a lean ginger face in a red hood with a feather. In the units of `face`.
import { darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { face, HEAD_LINE } from '../shared/face.ts';
import { tuft } from '../shared/hair.ts';
import { BRASS, GINGER_HAIR } from '../shared/palette.ts';
import { HOOD } from './body.ts';

/**
 * Paints the bowman's head in large units of its own; the figure shrinks it into place. Control
 * runs strictly from back to front: the dark inside of the hood, the face, moustache, beard and
 * forelock, then the hood's front and the feather. The hood's outline leaves the face open, so the
 * pieces beneath it have to be in place first. Ginger hair in two shades and the hood's red tie
 * the pieces together.
 */
const LIGHT_HAIR = lighter(GINGER_HAIR, 0.1, '#f0b060');

export function head(layer: Layer) {
  // Reaches behind the face and under the front of the hood, so that dark cloth shows wherever a
  // gap is left between them.
  const inside = outline(
    '10,-56 -14,-58 -38,-46 -54,-30 -70,-14,1 -52,-12 -48,10 -44,30 -34,52 20,60 12,30 10,0',
  );
  paint_piece(layer, inside, {
    material: 'cloth',
    colour: darker(HOOD, 0.45),
    roundness: 16,
    outline: HEAD_LINE,
  });
  // The ear is left out because the hood covers that side of the head.
  face(layer, {
    skin: '#e0a578',
    hair: GINGER_HAIR,
    stubble: '#9a6a50',
    iris: ['#2d4a2c', '#7fa060'],
    gaunt: 0.35,
    without: ['ear'],
    seed: 8,
  });
  // The two halves of the moustache start side by side below the nose and run in opposite
  // directions.
  tuft(layer, '21,27.4 14,28.4 7,32 1,31', 5.4, LIGHT_HAIR, GINGER_HAIR);
  tuft(layer, '22,27.4 28,28 33,31 37,29.5', 4.6, GINGER_HAIR, GINGER_HAIR);
  tuft(layer, '14,42 15,48 18,54 22,60', 7, GINGER_HAIR, GINGER_HAIR);
  tuft(layer, '25,42 25,48 24,54 24,61', 7, GINGER_HAIR, GINGER_HAIR);
  // The lighter middle tuft of the beard goes on after its neighbours and so lies over them.
  tuft(layer, '19,41 20,48 22,55 24,65', 7.4, LIGHT_HAIR, GINGER_HAIR);
  // The forelock starts at the rim of the hood, which is painted later and hides its roots.
  tuft(layer, '30,-31 24,-26 15,-24 6,-17', 7, GINGER_HAIR, GINGER_HAIR);
  tuft(layer, '33,-30 34,-24 31,-19 27,-14', 6, LIGHT_HAIR, GINGER_HAIR);
  hood(layer);
  feather(layer);
}

/** A thick roll of cloth around the face, its tip blown back. */
function hood(layer: Layer) {
  // The outline goes over the crown to the blown-back tip, down the neck, and then back up along
  // the face. This inner edge makes it a crescent rather than a full disc, which would cover the
  // face.
  const shape = outline(
    '42,-25,1 36,-42 22,-55 2,-62 -20,-61 -40,-51 -58,-36 -80,-22,1 -58,-18 -49,-4 -47,16 -44,34 -42,58 -4,66 26,62 14,57 4,48 -4,36 -9,20 -11,4 -9,-10 -3,-22 8,-31 24,-32',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: HOOD,
    roundness: 17,
    outline: HEAD_LINE,
    relief_height: 9,
    relief_blur: 0.9,
    lip: { width: 2.2, opacity: 0.3, colour: '#ff9a80' },
    relief: (pen) => {
      stroke(pen, '34,-34 16,-44 -8,-38 -22,-14 -24,14 -14,42', 7, RAISED, 0.6, [0.5, 0.6]);
      stroke(pen, '26,-42 2,-52 -22,-42 -36,-16 -36,14', 5, SUNK, 0.7, [0.1, 0.1]);
      stroke(pen, '-34,-40 -50,-26 -72,-20', 4, SUNK, 0.6);
      stroke(pen, '-40,6 -30,24 -24,48', 5, SUNK, 0.7);
      stroke(pen, '-20,20 -14,36 -4,52', 4, SUNK, 0.5);
    },
    paint: (pen) => {
      spot(pen, -30, 30, 26, 34, darker(HOOD, 0.6, '#2a0a24'), 0.6);
      // Follows the inner edge of the hood a few units inside the cloth; reshaping that edge means
      // moving the hem too.
      const hem = '41,-27 25,-34.6 8,-33.4 -5,-24 -12,-8 -13,8 -10,24 -4,38 5,50 14,58';
      stroke(pen, hem, 2.6, BRASS, 0.9, [1, 1]);
    },
  });
}

function feather(layer: Layer) {
  paint_piece(layer, tube('-14,-50,2 -34,-72,9 -62,-84,10 -88,-80,1'), {
    material: 'cloth',
    colour: '#f0e6cc',
    roundness: 5,
    outline: HEAD_LINE * 0.8,
    relief_height: 4,
    relief_blur: 0.2,
    lip: { width: 1.6, opacity: 0.4 },
    relief: (pen) => {
      stroke(pen, '-14,-50 -36,-73 -62,-84 -88,-80', 1.6, RAISED);
      for (let barb = 0; barb < 12; barb++) {
        // Runs from 0 to 1 over the twelve barbs, hence the 11.
        const t = barb / 11;
        const x = -22 - 58 * t;
        // A sine stands in for the curve of the quill. It gives y -58 at the root, about -84 near
        // x -68 and -81.6 at the last barb, close to the points of the tube above.
        const y = -58 - 26 * Math.sin(t * 2);
        stroke(pen, `${x},${y} ${x - 6},${y - 1} ${x - 11},${y + 4}`, 1.2, SUNK, 0.9);
        stroke(pen, `${x},${y} ${x - 7},${y - 5} ${x - 12},${y - 6}`, 1.2, SUNK, 0.9);
      }
    },
  });
  // The brass button covers the root of the feather where it meets the hood.
  paint_piece(layer, ellipse(-14, -50, 5.4), {
    material: 'metal',
    colour: BRASS,
    roundness: 4,
    outline: HEAD_LINE * 0.8,
  });
}
