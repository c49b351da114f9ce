// What heroes wear on arms and legs, in the spaces of the bones: the upper joint is the origin, the limb points down,
// and its outer side is on the left.
import { knee_plate } from '../../../models/shared/boots.ts';
import { type Colour, darker, lighter } from '../../../tools/colour.ts';
import { type FurColours, fur, rivet } from '../../../tools/motifs.ts';
import { draw_within } from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { outline, place, tube } from '../../../tools/shapes.ts';
import { fold, RAISED, SUNK, stroke } from '../../../tools/strokes.ts';
import { cloth, hide, plate, skin_of } from '../fabrics.ts';
import type { Wear } from '../hero.ts';

/** Creases across sleeves and trouser legs, at these distances from the joints. */
export const creased = (style: PieceStyle, ...distances: number[]): PieceStyle => ({
  ...style,
  relief: (pen) => {
    distances.forEach((y, index) => {
      fold(pen, index % 2 ? `-9,${y + 3} 0,${y + 2} 9,${y - 2}` : `-9,${y - 2} 0,${y + 2} 9,${y + 3}`, 3);
    });
  },
});

export const plate_thigh =
  (steel: Colour): Wear =>
  (layer, body) => {
    const wide = body.sex === 'man' ? 1 : 0.9;
    draw_within(layer, [wide, 0, 0, 1, 0, 0], () =>
      paint_piece(layer, outline('-10.6,4 -10.8,16 -8.8,33 0,36 8.4,33 9.6,18 9.4,5 0,1'), {
        ...plate(steel, 8),
        relief: (pen) => stroke(pen, '-1,0 -1.4,18 -0.6,38', 3, RAISED, 0.8, [0.6, 0.6]),
      }),
    );
  };

export const plate_shin =
  (steel: Colour): Wear =>
  (layer, body) => {
    paint_piece(layer, outline(body.shin), {
      ...plate(steel, 7),
      relief: (pen) => {
        stroke(pen, '-0.6,2 -1,18 0,42', 2.6, RAISED, 0.9, [0.6, 0.6]);
        stroke(pen, '-6,35.6 0,37.6 6,35.6', 1.6, SUNK, 1, [1, 1]);
      },
    });
    draw_within(layer, place(0, -0.5, 0, body.sex === 'man' ? 0.94 : 0.82), () => knee_plate(layer, steel));
  };

/** The leg of a boot that ends `top` below the knee. */
export const boot_leg =
  (colour: Colour, top = 10, cuff: Colour = lighter(colour, 0.14)): Wear =>
  (layer, body) => {
    const half = (y: number) => (body.sex === 'man' ? 8.8 : 7.4) - Math.max(0, y - 14) * 0.13;
    const shaft = `${-half(top)},${top} ${-half(16)},16 ${-half(26)},26 ${-half(38)},42 ${half(38)},42 ${half(26)},26 ${half(16)},16 ${half(top)},${top}`;
    paint_piece(layer, outline(shaft), {
      ...hide(colour, 7),
      relief: (pen) => {
        fold(pen, '-8,32 0,34 8,30', 2.4);
        fold(pen, '-8,38 0,38 8,36', 2);
      },
    });
    const rim = half(top) + 0.8;
    paint_piece(
      layer,
      outline(
        `${-rim},${top - 3},1 0,${top - 1} ${rim},${top - 3},1 ${rim + 0.6},${top + 4},1 0,${top + 6.4} ${-rim - 0.6},${top + 4},1`,
      ),
      {
        ...hide(cuff, 3),
        paint: (pen) =>
          stroke(pen, `${-rim},${top + 2.6} 0,${top + 4.8} ${rim},${top + 2.6}`, 0.8, '#e8c08a', 0.7, [1, 1]),
      },
    );
  };

/**
 * The shapes of the feet, with the ankle at the origin. Both feet turn outwards: the near one towards the viewer, the
 * far one to the side.
 */
const FEET = {
  near: {
    upper: '-4.8,-6 4.8,-6 6.2,0 5.8,6 2.4,11 -3.6,14 -9.4,15 -13.4,13.4 -13.4,9.6 -9.8,5 -6,0',
    sole: '6.4,4.6 2.8,10.6 -3.6,13.2 -9.4,14.4 -13.9,12.6 -14.6,15.2 -10,17.6 -3.4,16.6 3.6,13.6 6.8,8.4',
    ridge: '-0.4,-4 -3,4 -9.4,10.6',
    across: ['-8.4,3.4 -2,5.4 5.6,3', '-11.4,7.6 -5,10.6 3,8.6'],
  },
  far: {
    upper: '-5,-6 4.8,-6 7,0 12,3.6 17.6,7 18.4,10.6,1 6,11 -5,10.4,1 -6.6,4',
    sole: '-6.4,7.6 -5.4,10.2 6,10.6 18.8,10 18.6,12.8,1 6,13.4 -6,12.8,1',
    ridge: '2,-4 7,2.4 15,7',
    across: ['3,9 5,3 9.4,0.6', '8.6,9.4 10,5.4 13,3.4'],
  },
};

export const foot =
  (style: PieceStyle, lames = false): Wear =>
  (layer, body, side) => {
    const { upper, sole, ridge, across } = FEET[side];
    const size = body.sex === 'man' ? 1 : 0.84;
    draw_within(layer, place(0, 0, 0, size), () => {
      paint_piece(layer, outline(sole), { ...hide(darker(style.colour, 0.62), 2), outline: 0.9 });
      paint_piece(layer, outline(upper), {
        ...style,
        roundness: 5,
        relief_height: 2.6,
        relief: (pen) => {
          if (lames) {
            stroke(pen, ridge, 2, RAISED, 0.9, [0.5, 0.5]);
            for (const line of across) stroke(pen, line, 1.4, SUNK, 1, [1, 1]);
          } else for (const line of across) fold(pen, line, 1.8);
        },
      });
    });
  };

/** A cap of plates on the shoulder, in the space of the upper arm. */
export const pauldron =
  (style: PieceStyle, trim: Colour, size = 1): Wear =>
  (layer, body, side) => {
    const scale = size * (body.sex === 'man' ? 0.88 : 0.72) * (side === 'near' ? 1 : 0.9);
    draw_within(layer, place(0, 0, 0, scale), () => {
      for (const [y, half] of [
        [10, 9.6],
        [5, 11],
      ]) {
        paint_piece(
          layer,
          outline(
            `${-half - 1},${y - 6} 0,${y - 2} ${half - 1},${y - 6} ${half - 1.6},${y + 1} 0,${y + 5} ${-half - 0.4},${y + 1}`,
          ),
          { ...style, roundness: 3.4 },
        );
      }
      paint_piece(layer, outline('-13,3 -13,-5 -8,-11.6 1,-13.4 8.6,-10 11.4,-2 10.6,4 0,8'), {
        ...style,
        roundness: 10,
        relief: (pen) => {
          for (const x of [-8, -1.5, 5])
            stroke(pen, `${x * 0.3},-13 ${x * 0.9},-5 ${x * 1.3},6`, 2.4, RAISED, 0.8, [0.2, 0.9]);
        },
        paint: (pen) => stroke(pen, '-13.4,2.6 0,7 11,3.4', 2.6, trim, 1, [1, 1]),
      });
      rivet(layer, -8, 2.8, 1.2, trim);
      rivet(layer, 6.4, 3.4, 1.2, trim);
    });
  };

/** A guard on the forearm. */
export const bracer =
  (style: PieceStyle, trim?: Colour): Wear =>
  (layer, body) => {
    const [top, wrist] = body.sex === 'man' ? [13.4, 8.6] : [10.2, 6.6];
    paint_piece(layer, tube(`0,6,${top} 0,14,${(top + wrist) / 2} 0,22,${wrist}`, 6, false), {
      ...style,
      outline: 1,
      paint: (pen) => {
        if (!trim) return;
        for (const [y, half] of [
          [7, top],
          [21, wrist],
        ])
          stroke(pen, `${-half},${y} 0,${y + 1} ${half},${y}`, 1.6, trim, 1, [1, 1]);
      },
    });
  };

export const plate_arm =
  (steel: Colour): Wear =>
  (layer, body) => {
    paint_piece(layer, outline(body.fore_arm), plate(steel, 6));
    draw_within(layer, place(0, 0, 0, body.sex === 'man' ? 0.6 : 0.48), () => knee_plate(layer, steel));
  };

/** A sleeve that opens towards the wrist. */
export const wide_sleeve =
  (colour: Colour, trim: Colour): Wear =>
  (layer, { sex }) => {
    const x = (value: number) => value * (sex === 'man' ? 1 : 0.84);
    paint_piece(
      layer,
      outline(`${x(-7)},-5 ${x(-9)},6 ${x(-13)},17 ${x(-15)},25,1 0,28 ${x(8)},23,1 ${x(7)},10 ${x(6)},-4`),
      {
        ...cloth(colour, 6),
        relief: (pen) => {
          fold(pen, `${x(-4)},0 ${x(-7)},12 ${x(-9)},26`, 4);
          fold(pen, `${x(3)},2 ${x(2)},14 ${x(2)},26`, 3.4);
        },
        paint: (pen) => stroke(pen, `${x(-15)},23.6 0,26.6 ${x(8.4)},21.6`, 2.8, trim, 1, [1, 1]),
      },
    );
  };

/** A shoulder cap with thorns. */
export const spiked =
  (style: PieceStyle, trim: Colour, spikes: number): Wear =>
  (layer, body, side) => {
    const scale = (body.sex === 'man' ? 0.88 : 0.72) * (side === 'near' ? 1 : 0.9);
    draw_within(layer, place(0, 0, 0, scale), () => {
      for (let spike = 0; spike < spikes; spike++) {
        const turn = -0.9 + (spike / Math.max(1, spikes - 1)) * 1.1;
        draw_within(layer, place(-1, -2, turn), () =>
          paint_piece(layer, outline('-4,-8,1 -1.6,-19 -3,-28,1 3,-18 4,-8,1'), { ...style, roundness: 3 }),
        );
      }
    });
    pauldron(style, trim)(layer, body, side);
  };

/** Three broad leaves on the shoulder. */
export const leafy =
  (colour: Colour, trim: Colour): Wear =>
  (layer, body, side) => {
    const scale = (body.sex === 'man' ? 0.92 : 0.76) * (side === 'near' ? 1 : 0.9);
    draw_within(layer, place(0, 0, 0, scale), () => {
      for (const [x, y, turn, size] of [
        [5, -4, -0.5, 0.86],
        [-7, -4, 0.42, 0.92],
        [-1, -8, 0, 1],
      ])
        draw_within(layer, place(x, y, turn, size), () =>
          paint_piece(layer, outline('0,-6 7,-3 9,6 5,16 0,24,1 -5,16 -9,6 -7,-3'), {
            ...hide(colour, 5),
            relief: (pen) => {
              stroke(pen, '0,-5 0,8 0,22', 1.8, RAISED, 1, [1, 0.3]);
              for (const vein of [2, 8, 14])
                for (const across of [-1, 1])
                  stroke(
                    pen,
                    `0,${vein} ${across * 4},${vein + 2} ${across * 8},${vein + 6}`,
                    1.2,
                    SUNK,
                    0.8,
                  );
            },
            paint: (pen) => stroke(pen, '0,-5 0,8 0,22', 1.1, trim, 0.9, [1, 0.2]),
          }),
        );
    });
  };

/** Boots wound with straps, with fur at the top. */
export const fur_boot =
  (colour: Colour, colours: FurColours): Wear =>
  (layer, body, side) => {
    boot_leg(colour, 9)(layer, body, side);
    const half = body.sex === 'man' ? 9 : 7.4;
    for (const strap of [
      `${-half},20 ${half * 0.9},27`,
      `${half},20 ${-half * 0.9},27`,
      `${-half * 0.8},31 ${half * 0.8},35`,
    ]) {
      const [from, to] = strap.split(' ');
      paint_piece(layer, tube(`${from},2.4 ${to},2.4`, 4), {
        ...hide(darker(colour, 0.4), 1.2),
        outline: 0.6,
      });
    }
    const row = { count: 7, length: 10, width: 8, from: 2, to: 1.1 };
    fur(
      layer,
      [
        { ...row, line: `${-half},9 0,11 ${half},9` },
        { ...row, line: `${-half},5 0,7 ${half},5` },
      ],
      colours,
      7,
    );
  };

/** A bare foot on a sole, with two straps across it. */
export const sandal =
  (skin: Colour, straps: Colour): Wear =>
  (layer, body, side) => {
    foot(skin_of(skin, 4))(layer, body, side);
    const size = body.sex === 'man' ? 1 : 0.84;
    const bands =
      side === 'near'
        ? ['-7.6,2,2.6 0,3,2.8 6,0,2.6', '-11.6,8,2.4 -5,10,2.6 3.6,9,2.4']
        : ['-6,1,2.6 1,3,2.8 7,0,2.6', '5,9,2.4 9,5,2.6 14,4,2.4'];
    draw_within(layer, place(0, 0, 0, size), () => {
      for (const band of bands) paint_piece(layer, tube(band, 5), { ...hide(straps, 1.2), outline: 0.6 });
    });
  };
