// The imp's head: like a pumpkin, with a flame in place of hair.
import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { fill, spot } from '../../tools/strokes.ts';
import { type HornStyle, horn } from '../shared/claws.ts';
import { flames } from '../shared/flames.ts';
import { eyes, grin, LINE } from './face.ts';
import { BELLY, flesh, SKIN, stripes } from './skin.ts';

/**
 * Paints the head from back to front, in units of its own that place() shrinks to 0.48 and sets at
 * 23,-99. The right ear, the flames and both horns come first, because the skull then covers their
 * lower ends. The nose goes over the finished face, and the left ear comes last, so that it lies
 * in front of the skull.
 */
const HORN: HornStyle = { colour: '#d8b890', root: '#7a3c30', tip: '#fff0cc', rings: 4 };

export function head(layer: Layer) {
  draw_within(layer, place(23, -99, 0.04, 0.48), () => {
    ear(
      layer,
      '34,-24 46,-38 62,-43 74,-40,1 66,-28 56,-16 46,-8 36,-4',
      '42,-22 52,-33 66,-36 54,-20 46,-13',
    );
    flames(
      layer,
      [
        '8,-38,40 0,-64,34 -16,-92,20 -40,-116,1',
        '16,-38,30 20,-68,22 14,-94,12 18,-118,1',
        '-6,-38,26 -24,-62,18 -46,-76,9 -62,-80,1',
        '22,-38,20 36,-58,12 38,-74,7 46,-84,1',
      ],
      1,
    );
    horn(layer, '30,-36,15 42,-50,13 46,-66,9 40,-80,1', { ...HORN, outline: LINE });
    horn(layer, '-14,-32,19 -30,-50,16 -36,-70,11 -26,-90,1', { ...HORN, outline: LINE });
    // The skull reaches up to y -50, while the flames start at -38 and the horns at -36 and -32.
    // Painted any earlier, it would leave those ends in plain view.
    skull(layer);
    ear(
      layer,
      '-30,-18 -48,-34 -70,-42 -96,-40,1 -86,-28 -82,-18,1 -74,-14 -60,0 -44,8 -30,8',
      '-36,-12 -54,-26 -84,-35 -66,-14 -46,0',
    );
  });
}

/**
 * The hollow is a second piece laid on the finished ear. Its negative bulge makes it sink instead
 * of swell, and it has neither outline nor shadow, so it must lie inside the shape.
 */
function ear(layer: Layer, shape: string, hollow: string) {
  flesh(layer, outline(shape), { colour: SKIN, roundness: 7, outline: LINE });
  paint_piece(layer, outline(hollow), {
    material: 'skin',
    colour: '#b8403c',
    roundness: 6,
    bulge: -0.8,
    outline: 0,
    shadow: 0,
    paint: (pen) => spot(pen, -42, -6, 22, 16, '#4a1030', 0.8),
  });
}

function skull(layer: Layer) {
  flesh(
    layer,
    outline('-40,-22 -27,-42 -2,-50 24,-45 40,-30 44,-10 48,6 44,24 36,40 24,51 8,47 -14,36 -34,18'),
    {
      colour: SKIN,
      roundness: 20,
      outline: LINE,
      relief_height: 11,
      relief_blur: 1.2,
      muscles: ['-34,2,6 -20,10,22 -8,4,6', '40,2,4 45,8,9 46,16,4', '14,44,4 23,46,11 32,42,4'],
      glaze: (pen) => spot(pen, 46, 14, 34, 44, '#ffb040', 0.4),
      paint: (pen) => {
        spot(pen, -20, 10, 15, 10, '#d0402c', 0.5);
        spot(pen, 6, -8, 20, 17, '#6a1a34', 0.85);
        spot(pen, 34, -10, 12, 15, '#6a1a34', 0.8);
        spot(pen, 22, 48, 18, 8, BELLY, 0.5);
        stripes(pen, ['-6,-48 -2,-40 -3,-33', '8,-50 10,-41 9,-33', '21,-47 20,-40 17,-33']);
      },
    },
  );
  grin(layer);
  eyes(layer);
  // The nose comes after the grin and the eyes, so it covers whatever of them it overlaps. Its
  // outline is thinner than the skull's and stays open around 24,-9, where the nose runs into the
  // brow.
  flesh(layer, outline('17,-6 24,-10 31,-6 38,3 35,11 26,12 17,10 13,3'), {
    colour: lighter(SKIN, 0.1),
    roundness: 7,
    outline: LINE * 0.7,
    open_at: [[24, -9, 8]],
    paint: (pen) => spot(pen, 28, 4, 10, 8, '#d8502c', 0.6),
    glaze: (pen) => {
      fill(pen, ellipse(24, 8, 2.4, 1.8, -0.3), '#4a1020');
      fill(pen, ellipse(33, 7, 1.7, 1.6, 0.3), '#4a1020');
    },
  });
}
