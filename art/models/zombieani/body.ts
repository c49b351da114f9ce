// Trunk and legs of the zombie: a long torn smock, a rope, one boot.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, outline, type Point, place, tube, turn_around } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { boot } from '../shared/boots.ts';
import { LINEN, WOUND } from '../shared/palette.ts';
import { cut, flesh, rot } from './flesh.ts';

export const SMOCK = LINEN;
const TROUSERS = '#5d6680';
const BOOT = '#4e3526';
const ROPE = '#c9ab74';

/** He stoops: this tilts forward what is painted upright. */
export const STOOP = turn_around(-4, -92, 0.15);

export const HIP: Point = [-11.02, -50.09];
export const KNEE: Point = [-20, -42];
export const ANKLE: Point = [-37, -14];
export const FAR_HIP: Point = [-4, -53.96];
export const FAR_KNEE: Point = [7, -44];
export const FAR_ANKLE: Point = [11, -19];

export function trunk(layer: Layer) {
  paint_piece(layer, tube('12,-134,17 20,-142,15 25,-148,13.6'), {
    ...flesh({ roundness: 7, relief_height: 3 }),
    relief: (pen) => {
      stroke(pen, '18,-134 26,-146', 2, RAISED, 0.8);
      stroke(pen, '14,-134 21,-146', 2, SUNK, 0.8);
    },
  });
  paint_piece(
    layer,
    outline('-14,-134 0,-143 18,-143 30,-134 31,-120 22,-106 15,-88 -20,-88 -20,-106 -21,-122'),
    {
      ...flesh({ roundness: 14, relief_height: 6, relief_blur: 0.6 }),
      relief: (pen) => {
        for (let rib = 0; rib < 5; rib++) {
          const y = -128 + rib * 6.3;
          stroke(pen, `2,${y} 14,${y + 4} 27,${y - rib}`, 2.6, RAISED, 0.8);
          stroke(pen, `2,${y + 3.2} 14,${y + 7.2} 26,${y + 3 - rib}`, 2.2, SUNK, 0.8);
        }
      },
      paint: (pen) => {
        rot(pen, -6, -140, 30, -90, 20, 8);
        fill(pen, outline('13,-113,1 18,-111 25,-115,1 23,-109 26,-105,1 20,-105 16,-101,1 16,-106'), WOUND);
        spot(pen, 20, -108, 3, 4, '#2a0a16', 0.9);
      },
    },
  );
  seat(layer);
  smock(layer);
  rope(layer);
  vest(layer);
}

/** Paints the trousers above the thighs, so that legs can be seen below the torn smock. */
function seat(layer: Layer) {
  const shape = '-24,-92 18,-92 21,-74 20,-58 14,-55 6,-57 1,-62,1 -3,-56 -12,-53 -21,-55 -24,-72';
  paint_piece(layer, outline(shape), {
    material: 'cloth',
    colour: TROUSERS,
    roundness: 9,
    relief_height: 5,
    relief: (pen) => {
      fold(pen, '1,-62 -8,-66 -22,-64', 3);
      fold(pen, '2,-63 10,-66 20,-62', 2.6);
    },
  });
}

function smock(layer: Layer) {
  const shape =
    '-16,-136 -2,-144 10,-145 7,-134 11,-126,1 6,-121 10,-112,1 4,-107 11,-98 18,-90 21,-78 22,-66,1 17,-70 14,-57,1 9,-69 5,-64 2,-49,1 -1,-62 -6,-68 -10,-56,1 -14,-66 -18,-56 -20,-45,1 -23,-58 -25,-57,1 -24,-70 -25,-84 -21,-100 -24,-120';
  paint_piece(layer, outline(shape), {
    material: 'cloth',
    colour: SMOCK,
    roundness: 11,
    relief_height: 5,
    relief_blur: 1.3,
    lip: { width: 0.9, opacity: 0.3 },
    holes: [outline('-16,-112 -10,-114 -9,-107 -14,-103')],
    relief: (pen) => {
      stroke(pen, '-6,-138 -14,-116 -18,-96', 4, RAISED, 0.7);
      stroke(pen, '-1,-136 -6,-116 -10,-96', 3, SUNK, 0.7);
      // The folds start at the rope and fade out before the hem.
      fold(pen, '-20,-88 -23,-74 -22,-58', 5, 0.6, -1);
      fold(pen, '-9,-86 -10,-72 -14,-54', 4.4, 0.45);
      fold(pen, '3,-87 4,-76 2,-66', 3.4, 0.4);
      fold(pen, '12,-88 17,-72 17,-56', 5, 0.55);
      stroke(pen, '-22,-101 -6,-97 9,-101', 2.6, SUNK, 0.6);
    },
    paint: (pen) => {
      const random = seeded_random(12);
      for (let stain = 0; stain < 18; stain++) {
        const x = -26 + random() * 46;
        const y = -140 + random() * 94;
        spot(pen, x, y, 3 + random() * 5, 2 + random() * 4, random() < 0.5 ? '#6e5a44' : '#5b2a2a', 0.45);
      }
      spot(pen, -2, -42, 32, 13, '#5a4636', 0.8);
      spot(pen, -8, -112, 9, 9, WOUND, 0.45);
    },
  });
}

function rope(layer: Layer) {
  const style = { material: 'wood', colour: ROPE, roundness: 2.4, outline: 1 } as const;
  paint_piece(layer, tube('-24,-93,5 -4,-89,5.4 16,-92,5'), {
    ...style,
    relief_height: 2,
    relief_blur: 0.15,
    relief: (pen) => {
      for (let turn = 0; turn < 14; turn++) {
        stroke(pen, `${-25 + turn * 3},-96.5 ${-23 + turn * 3},-86`, 0.9, SUNK, 0.9, [1, 1]);
      }
    },
  });
  paint_piece(layer, tube('4,-89,4 7,-80,3.6 5,-68,3.4'), style);
  paint_piece(layer, tube('5,-89,4 11,-81,3.6 13,-72,3.4'), style);
  paint_piece(layer, ellipse(5, -89.6, 4, 3.8), style);
}

function vest(layer: Layer) {
  const shape =
    '-18,-137 -3,-145 3,-144 -3,-130 -4,-114 -1,-103 -3,-95,1 -11,-97 -18,-93,1 -22,-104 -26,-120';
  paint_piece(layer, outline(shape), {
    material: 'leather',
    colour: '#7a4f33',
    roundness: 9,
    relief_height: 4,
    lip: { width: 1, opacity: 0.3, colour: '#ffd0a0' },
    relief: (pen) => fold(pen, '-20,-110 -12,-106 -3,-108', 2.4),
    paint: (pen) => stroke(pen, '0,-143 -5,-130 -6,-114 -3.4,-103', 0.9, '#d8b078', 0.7, [1, 1]),
  });
}

/** Paints the bare shin and the foot. */
export function near_shin(layer: Layer) {
  draw_within(layer, place(-36, -0.2, 0.2, 0.92), () => {
    paint_piece(
      layer,
      outline('-7,-19 5,-19 9,-12 18,-8 26,-5 27,-1.5 22,1 9,0 2,-1.6 -3,1.2 -10,0 -11,-8'),
      {
        ...flesh({ roundness: 5.5, relief_height: 3, open_at: [[-1, -19, 9]] }),
        relief: (pen) => {
          stroke(pen, '3,-15 12,-9 22,-5', 1.6, RAISED, 0.8);
          stroke(pen, '2,-11 12,-5.5 21,-2.4', 1.4, SUNK, 0.7);
        },
        paint: (pen) => rot(pen, -12, -18, 28, 4, 10, 3),
      },
    );
    for (let toe = 0; toe < 4; toe++) {
      paint_piece(layer, ellipse(26.4 - toe * 2.9, -2.4 + toe * 1.1, 2.5, 2.1, 0.2), {
        ...flesh({ roundness: 2, outline: 0.8, shadow: 0.3, shadow_blur: 0.5 }),
      });
    }
  });
  paint_piece(layer, tube('-18,-45,14 -24,-34,14.4 -37,-15,9.6'), {
    ...flesh({ roundness: 7, relief_height: 3, open_at: [[-37, -15, 9]] }),
    relief: (pen) => stroke(pen, '-14,-44 -22,-30 -34,-16', 2, RAISED, 0.5),
    paint: (pen) => {
      rot(pen, -44, -42, -8, -10, 12, 7);
      cut(pen, '-25,-34 -24,-28 -29,-22', 3);
    },
  });
}

/** Paints what is left of the trousers, with a patch. */
export function near_thigh(layer: Layer) {
  const shape =
    '-29,-58.4 -18,-62.4 -4,-61.4 3.4,-57 1,-48 -3,-40 -6,-29,1 -12,-36 -17,-27,1 -21,-36 -28,-31,1 -28,-42';
  paint_piece(layer, outline(shape), {
    material: 'cloth',
    colour: TROUSERS,
    roundness: 10,
    relief_height: 5,
    lip: { width: 0.9, opacity: 0.25, colour: '#c0d0f0' },
    relief: (pen) => {
      fold(pen, '-30,-52 -16,-47 0,-51', 3);
      fold(pen, '-28,-40 -18,-37 -4,-42', 2.6);
    },
    paint: (pen) => {
      fill(pen, outline('-22,-54,1 -11,-53,1 -12,-43,1 -23,-43,1'), '#96714a');
      for (const [x, y] of [
        [-20, -54],
        [-14, -53.6],
        [-21, -43],
        [-14, -43],
      ])
        stroke(pen, `${x},${y - 1.8} ${x},${y + 1.8}`, 1, '#ecd9aa', 0.95, [1, 1]);
    },
  });
}

export function far_thigh(layer: Layer) {
  paint_piece(layer, outline('-8,-60 6,-63 17,-58 18,-46 14,-37,1 11,-42 7,-33,1 3,-41 -3,-37,1 -6,-46'), {
    material: 'cloth',
    colour: TROUSERS,
    roundness: 9,
    relief_height: 4,
    relief: (pen) => fold(pen, '-6,-50 6,-46 17,-50', 3),
  });
}

export function far_shin(layer: Layer) {
  draw_within(layer, place(11, -6, 0, 0.88), () => boot(layer, BOOT));
  paint_piece(layer, tube('7,-47.6,13 10,-35,13.4 11,-20,10.4'), {
    material: 'leather',
    colour: BOOT,
    roundness: 6,
    relief_height: 3,
    open_at: [[11, -20, 8]],
    relief: (pen) => fold(pen, '4,-28 11,-26 18,-29', 2.2),
  });
}
