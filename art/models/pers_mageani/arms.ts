// Wide sleeves, and a small sky that turns over the near hand.

import type { Colour } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { folds } from '../shared/cloth.ts';
import { plain } from '../shared/details.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import { band, hanging_cloth } from '../shared/robes/cloth.ts';
import { carrying_hand } from '../shared/robes/hands.ts';
import { GLOW, PURPLE, SKIN } from './colours.ts';
import { STAFF } from './rig.ts';
import { cape } from './robe.ts';

/**
 * The tube ends at 27,-115, inside the outline of the lower sleeve, which starts at about y -122,
 * so the overlap hides the joint at the elbow.
 */
export function larm1(layer: Layer) {
  paint_piece(layer, tube('14,-137,18 22,-126,19 27,-115,18'), {
    material: 'cloth',
    colour: PURPLE,
    roundness: 8,
    relief_height: 5,
    relief: (pen) => folds(pen, [], ['14,-126 22,-124 30,-128', '18,-116 26,-116 34,-120'], 4),
  });
}

/** The wide sleeve slides back from the hand on the staff. */
export function larm2(layer: Layer) {
  // The bare forearm goes down first and the sleeve over it, so just the end towards the hand juts
  // out of the opening.
  plain(layer, tube('28,-112,11 38,-109,9'), 'skin', SKIN, 5);
  hanging_cloth(
    layer,
    '17,-122 26,-124 35,-119,1 37,-110 35,-96 38,-78,1 28,-86 20,-98 16,-110',
    PURPLE,
    {
      ridges: ['24,-118 30,-100 35,-84'],
      valleys: ['21,-114 25,-100 30,-88', '30,-116 33,-102 36,-88'],
      width: 4.6,
    },
    { roundness: 8, paint: (pen) => band(pen, '35,-119 36.6,-110 35,-96 37.6,-79', 3) },
  );
}

export function larm3(layer: Layer) {
  // The hand is drawn in the STAFF frame from rig.ts, so its grip follows when that frame is
  // changed. The thumb comes last and closes over the rest.
  draw_within(layer, STAFF, () => {
    palm(layer, { colour: SKIN, material: 'skin' });
    fingers(layer, { colour: SKIN, material: 'skin' });
    thumb(layer, { colour: SKIN, material: 'skin' });
  });
}

export function rarm1(layer: Layer) {
  paint_piece(layer, tube('-14,-137,20 -28,-127,21 -39,-117,20'), {
    material: 'cloth',
    colour: PURPLE,
    roundness: 9,
    relief_height: 6,
    relief_blur: 0.7,
    lip: { width: 1, opacity: 0.35, colour: '#c8a8ff' },
    relief: (pen) => folds(pen, [], ['-14,-122 -24,-124 -30,-136', '-26,-112 -34,-114 -40,-126'], 4.4),
  });
  // Half of the cape lies on the arm. It fades into the other half, which belongs to the trunk.
  cape(layer);
  // With destination-out the opacity of the paint says how much is erased: nothing at x -6, half
  // at -2.5, all from 1 onwards, since the last stop carries on to the right. This wipes the whole
  // layer there, the sleeve as well as the cape, so anything that must stay whole has to be
  // painted afterwards.
  draw_on(
    layer,
    (pen) => {
      const fade = pen.createLinearGradient(-6, 0, 1, 0);
      fade.addColorStop(0, 'rgba(0,0,0,0)');
      fade.addColorStop(1, 'rgba(0,0,0,1)');
      pen.fillStyle = fade;
      pen.fillRect(-6, -300, 200, 400);
    },
    'destination-out',
  );
}

export function rarm2(layer: Layer) {
  // The dark lining comes first, then the arm, then the outer sleeve, so the arm seems to come out
  // of a hollow opening.
  plain(layer, outline('-50,-131 -60,-127 -65,-114 -60,-104 -50,-112'), 'cloth', '#2a1454', 4);
  plain(layer, tube('-46,-119,11 -56,-123,9.6 -62,-125,8'), 'skin', SKIN, 5);
  hanging_cloth(
    layer,
    '-31,-127 -42,-131 -52,-133,1 -53,-124 -61,-112 -62,-92 -68,-68,1 -54,-78 -42,-90 -32,-104 -28,-116',
    PURPLE,
    {
      ridges: ['-38,-122 -54,-106 -63,-80', '-44,-128 -56,-114 -60,-98'],
      valleys: ['-34,-114 -48,-98 -58,-80', '-42,-124 -56,-108 -62,-90'],
      width: 5.4,
    },
    {
      relief_height: 8,
      paint: (pen) => {
        // Shades the inside of the elbow before the band is laid along the opening.
        spot(pen, -34, -110, 14, 10, '#24104e', 0.5);
        band(pen, '-52,-133 -53,-124 -60,-112 -61,-92 -66.6,-70', 4);
      },
    },
  );
}

/** The small sky: a sun, two rings, three planets. */
export function rarm3(layer: Layer) {
  draw_on(layer, (pen) => spot(pen, -76, -150, 26, 24, GLOW, 0.5));
  // Written out as a matrix because it mirrors as well as turns: the first number is negative, so
  // a point at 10,0 lands at -70.8,-123.4, to the left of the wrist.
  draw_within(layer, [-0.98, 0.16, 0.16, 0.98, -61, -125], () => carrying_hand(layer, SKIN));
  // The sky has its own tilted frame, 27 above the origin of the hand, so the sun can simply sit
  // at 0,0.
  draw_within(layer, place(-75, -152, -0.3), () => {
    // The angles are given in multiples of pi. With y pointing down, 1 to 2 is the upper half of
    // the ellipse and 0 to 1 the lower half.
    const ring = (wide: number, high: number, from: number, to: number) =>
      draw_on(layer, (pen) => {
        // The narrow bright line goes over the wide dark one and leaves a dark rim of 0.55 on
        // either side.
        for (const [width, colour] of [
          [2.6, '#6a4a1c'],
          [1.5, '#ffe08a'],
        ] as const) {
          // Starts a fresh path for each pass; without it the second stroke would run over the
          // first ellipse again.
          pen.beginPath();
          pen.ellipse(0, 0, wide, high, 0, Math.PI * from, Math.PI * to);
          pen.lineWidth = width;
          pen.strokeStyle = colour;
          pen.stroke();
        }
      });
    const ball = (x: number, y: number, radius: number, colour: Colour) =>
      paint_piece(layer, ellipse(x, y, radius), {
        material: 'skin',
        colour,
        roundness: radius,
        outline: 0.9,
        gloss: 0.7,
      });
    // The order gives the depth: the back half of the ring and the red planet, then the glow and
    // the sun, then the front half and the two near planets. The planets ride on the ring: at x
    // -15 the ellipse lies at y 3.9, and the blue one is at 4.
    ring(19, 6.4, 1, 2);
    ball(8, -6, 2.8, '#e0604c');
    draw_on(layer, (pen) => spot(pen, 0, 0, 14, 14, '#ffd860', 0.9));
    ball(0, 0, 6, '#ffc93c');
    ring(19, 6.4, 0, 1);
    ball(-15, 4, 4, '#4a86e8');
    ball(15, 4.4, 3.2, '#b07ae8');
  });
}
