import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { GLOW, TIPS } from './chitin.ts';

const BRONZE = '#c88a3c';
const GILDED = '#ffd25a';
const metal = (level: 1 | 2) =>
  ({
    material: 'metal',
    colour: level === 1 ? BRONZE : GILDED,
    roundness: 3.4,
    outline: 1,
    lip: { width: 0.9, opacity: 0.6 },
  }) as const;

function thorns(layer: Layer, feet: readonly Point[], lean: Point) {
  for (const [x, y] of feet)
    paint_piece(
      layer,
      outline([
        [x - 3.4, y, 1],
        [x + lean[0], y + lean[1], 1],
        [x + 3.4, y + 0.6, 1],
      ]),
      {
        ...metal(2),
        colour: '#e8eef8',
        roundness: 2,
      },
    );
}

/** Paints a plate along the near forearm. The better one has thorns and reaches around the arm. */
export function near_plate(layer: Layer, level: 1 | 2) {
  if (level === 2)
    thorns(
      layer,
      [
        [66, -21],
        [75, -19],
        [84, -15],
      ],
      [-3, -13],
    );
  const shape =
    level === 1
      ? '59.6,-21 69,-25 84,-20 96,-12,1 88,-10.6 74,-13 60.4,-12.6,1'
      : '60.6,-20 69,-24 84,-19 96,-11,1 93,4,1 84,7.4 71,1 61,-3,1';
  paint_piece(layer, outline(shape), metal(level));
}

export function far_plate(layer: Layer, level: 1 | 2) {
  if (level === 2)
    thorns(
      layer,
      [
        [55, -74],
        [61, -81],
      ],
      [-5, -6],
    );
  const shape =
    level === 1
      ? '49,-69,1 56,-73 66,-76 77,-77.4,1 73,-70 62,-68.4 52,-66.8,1'
      : '51,-68,1 57,-77 65,-86 73,-90,1 77,-80 70,-67 62,-58.6,1 55,-61';
  paint_piece(layer, outline(shape), metal(level));
}

/** Paints a shield on the back. The better one has a ridge of thorns and a stone. */
export function back_plate(layer: Layer, level: 1 | 2) {
  if (level === 2)
    thorns(
      layer,
      [
        [20, -63],
        [31, -65],
        [42, -63.6],
      ],
      [-5, -8.6],
    );
  paint_piece(layer, outline('12.6,-57,1 22,-64 36,-66 50,-62.6,1 47,-50 40,-40 29,-33 16,-35,1 12.6,-46'), {
    ...metal(level),
    roundness: 8,
    relief_height: 3,
    relief: (pen) => {
      stroke(pen, '14,-52 28,-56 46,-56', 3, RAISED, 0.9);
      stroke(pen, '14,-44 27,-46 42,-45', 3, SUNK, 0.8);
    },
  });
  draw_on(layer, (pen) => {
    fill(pen, ellipse(30, -49, 4.6, 3.8), TIPS);
    fill(pen, ellipse(30, -49, 3.4, 2.7), level === 1 ? '#c8323a' : GLOW);
  });
}

/** Paints the cap of the sting. Poison burns around the better one. */
export function sting_cap(layer: Layer, level: 1 | 2) {
  if (level === 2)
    draw_on(layer, (pen) => {
      spot(pen, -12, -118, 23, 14, GLOW, 0.55);
      for (const [x, y] of [
        [-31, -112],
        [-24, -107],
        [8, -124],
        [10, -114],
      ] as const)
        spot(pen, x, y, 3, 3, GLOW, 1);
    });
  paint_piece(layer, outline('-22,-131.6,1 -12,-130 -2,-121 3.6,-104.6,1 -5,-115 -13,-120 -22,-121,1'), {
    ...metal(level),
    colour: level === 1 ? '#cdd6e4' : GILDED,
  });
}
