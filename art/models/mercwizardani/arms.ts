// Wide sleeves with golden hems; light plays around the fingers of the free hand.
import { rivet } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { spot, stroke } from '../../tools/strokes.ts';
import { folds, sleeve } from '../shared/cloth.ts';
import { plain } from '../shared/details.ts';
import { open_hand, palm } from '../shared/hands.ts';
import { CRIMSON, CRIMSON_CLOTH, DUSK, GLOW, GOLD, LINEN, SKIN, star, WARM_LIP } from './cloth.ts';
import { STAFF } from './staff.ts';

export const far_upper_arm = (layer: Layer) =>
  sleeve(
    layer,
    '25,-137,19 40,-127,19 54,-122,17',
    CRIMSON,
    ['34,-140 38,-128 34,-118', '46,-134 48,-124 44,-114'],
    { lip: WARM_LIP },
  );

/** Wide sleeve of the far arm and the hand behind the staff. */
export function far_forearm(layer: Layer) {
  plain(layer, tube('54,-122,11 66,-128,10 74,-131,8.6'), 'cloth', LINEN, 5);
  const bell = outline('46,-130 58,-134 68,-139 71,-130 70,-118 74,-98 76,-84,1 66,-90 58,-100 50,-110');
  paint_piece(layer, bell, {
    ...CRIMSON_CLOTH,
    roundness: 8,
    relief_height: 7,
    relief: (pen) =>
      folds(pen, ['54,-128 62,-110 70,-92'], ['50,-122 56,-108 64,-96', '62,-132 66,-114 73,-94'], 4.6),
    paint: (pen) => stroke(pen, '68,-139 70.4,-130 69,-118 73,-98 76,-84', 3.4, GOLD, 1, [1, 1]),
  });
  draw_within(layer, STAFF, () => palm(layer, { colour: SKIN, material: 'skin' }));
}

export const near_upper_arm = (layer: Layer) =>
  sleeve(
    layer,
    '-6,-136,20 -20,-126,20 -33,-118,18',
    CRIMSON,
    ['-10,-146 -16,-132 -12,-120', '-22,-138 -28,-124 -24,-112'],
    { lip: WARM_LIP },
  );

/** A wide sleeve falls back from the raised near hand; light plays around the fingers. */
export function near_forearm(layer: Layer) {
  draw_on(layer, (pen) => spot(pen, -58, -166, 22, 22, GLOW, 0.45));
  plain(layer, outline('-46,-152 -62,-146 -69,-134 -62,-128 -48,-136'), 'cloth', '#4c1228', 5);
  sleeve(layer, '-40,-124,12 -48,-138,10.6 -54,-151,8.4', LINEN, [
    '-52,-134 -46,-131 -42,-134',
    '-56,-143 -50,-140 -46,-143',
  ]);
  draw_within(layer, place(-56.5, -156, -0.22, 0.98), () => open_hand(layer, SKIN, 1.1));
  const bell = outline(
    '-24,-126 -34,-136 -44,-148,1 -50,-140 -60,-133 -71,-132,1 -70,-114 -74,-92 -70,-76,1 -58,-86 -44,-98 -30,-108 -22,-114',
  );
  paint_piece(layer, bell, {
    ...CRIMSON_CLOTH,
    roundness: 10,
    relief_height: 8,
    relief: (pen) =>
      folds(
        pen,
        ['-34,-122 -54,-110 -68,-84', '-40,-132 -60,-122 -70,-102'],
        ['-30,-116 -48,-104 -62,-86', '-38,-128 -58,-116 -70,-94'],
        5.6,
      ),
    paint: (pen) => {
      stroke(pen, '-44,-148 -50,-139 -60,-132 -71,-131 -69,-114 -72,-92 -69,-77', 4, GOLD, 1, [1, 1]);
      spot(pen, -34, -110, 16, 10, '#4a0c28', 0.6);
    },
  });
}

/** A short cape over the near shoulder hides where the arm begins. */
export function cape(layer: Layer) {
  paint_piece(
    layer,
    outline('10,-147 -3,-150 -14,-146 -23,-135 -28,-121,1 -17,-118 -5,-113 7,-115,1 10,-130 13,-139'),
    {
      material: 'cloth',
      colour: DUSK,
      roundness: 11,
      relief_height: 6,
      relief_blur: 0.8,
      lip: { width: 1.1, opacity: 0.4, colour: '#b0b8f0' },
      shadow: 0.5,
      relief: (pen) =>
        folds(pen, ['-3,-146 -12,-134 -22,-120', '5,-143 2,-130 2,-115'], ['1,-145 -6,-132 -11,-116'], 4.6),
      paint: (pen) => {
        stroke(pen, '-28,-124 -17,-121 -5,-116 8,-118', 3, GOLD, 1, [1, 1]);
        star(pen, -7, -131, 5, '#f4cc68');
      },
    },
  );
  rivet(layer, 5, -143, 3.2);
}
