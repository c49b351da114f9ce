// Dragons with one head or three.
import { type Colour, darker } from '../../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { body, eye, horn } from './beast.ts';

/**
 * The material reaches only the pieces built from the skin: neck, jaw and head. Belly plates stay
 * leather, horns and teeth bone.
 */
export interface DragonLook {
  scales: Colour;
  belly: Colour;
  horns: Colour;
  eye: Colour;
  material?: PieceStyle['material'];
  /** Light between the teeth. */
  breath?: Colour;
}

export const dragon =
  ({ scales, belly, horns, eye: iris, material = 'leather', breath }: DragonLook) =>
  (layer: Layer) => {
    const skin = body(scales, 14, material);
    // Scales for the neck, 7 apart, with odd rows moved by half a step so that they fall between
    // those above. Row 1, scale 2 gives x 13.5 and y 46, a small hook from 10.5,46 through
    // 13.5,49.4 to 16.5,46.
    const rows = (pen: Pen) => {
      for (let row = 0; row < 11; row++) {
        for (let scale = 0; scale < 9; scale++) {
          const x = scale * 7 + (row % 2) * 3.5 - 4;
          const y = 40 + row * 6;
          stroke(pen, `${x - 3},${y} ${x},${y + 3.4} ${x + 3},${y}`, 1.4, SUNK, 0.75, [0.5, 0.5]);
        }
      }
    };
    horn(layer, '44,28,9 28,14,7 12,12,4 2,4,0.6', darker(horns, 0.2));
    paint_piece(layer, tube('-6,116,66 12,78,46 34,54,34 46,42,28'), { ...skin, relief: rows });
    // Spikes along the back of the neck, leaning up and to the left. For 2,72 with size 8 the
    // corners are 2,80, then the tip at -8.4,66.4, then 9.2,71.2. The head comes later and covers
    // part of the topmost one.
    for (const [x, y, size] of [
      [2, 72, 8],
      [8, 58, 9],
      [18, 45, 10],
      [28, 34, 9],
    ]) {
      paint_piece(
        layer,
        outline(
          `${x},${y + size},1 ${x - size * 1.3},${y - size * 0.7},1 ${x + size * 0.9},${y - size * 0.1},1`,
        ),
        { ...body(horns, 3, 'bone') },
      );
    }
    // Belly plates go from the bottom up, so a higher plate overlaps the one below. The plate at y
    // 80 reaches down to 87, while the one at y 92 begins at 85.
    for (const [x, y] of [
      [38, 92],
      [41, 80],
      [46, 70],
    ])
      paint_piece(
        layer,
        outline(`${x - 13},${y - 3} ${x + 5},${y - 7} ${x + 4},${y + 3} ${x - 13},${y + 7}`),
        body(belly, 4),
      );
    // The mouth is built from back to front: lower jaw, dark or glowing inside, lower teeth, then
    // the head with the upper jaw, then the upper teeth. Changing this order puts teeth in front
    // of the wrong jaw.
    paint_piece(layer, outline('52,58 66,64 84,64 98,61,1 99,67 90,73 74,77 56,75 46,68'), {
      ...skin,
      colour: darker(scales, 0.15),
      roundness: 6,
    });
    draw_on(layer, (pen) => fill(pen, outline('56,57 98,56 97,63 70,66 56,63'), breath ?? '#3a0f1a'));
    // The glow spreads over the jaw as well, but the teeth and the head are painted later and stay
    // clear of it.
    if (breath) draw_on(layer, (pen) => spot(pen, 92, 62, 22, 12, breath, 0.8));
    // A negative length points a tooth upwards: 68,64 with -5 has its tip at 68.4,59. The upper
    // row uses the same shape with positive lengths.
    for (const [x, y, long] of [
      [68, 64, -5],
      [76, 65, -5],
      [85, 64, -6],
      [94, 62, -5],
    ])
      paint_piece(layer, outline(`${x - 1.8},${y},1 ${x + 0.4},${y + long},1 ${x + 2},${y},1`), {
        ...body('#f3ead0', 1.4, 'bone'),
        outline: 0.7,
      });
    paint_piece(
      layer,
      outline(
        '32,44 38,28 50,20 62,22 70,31 84,35 98,38 106,45 106,52,1 100,57 84,56 70,60 58,64 44,66 34,58',
      ),
      {
        ...skin,
        roundness: 12,
        relief: (pen) => {
          stroke(pen, '46,32 58,27 70,34', 5, RAISED, 0.9);
          stroke(pen, '70,36 86,40 100,43', 4, RAISED, 0.7);
          spot(pen, 63, 39, 7, 5, SUNK, 0.8);
          stroke(pen, '60,52 74,50 92,52', 3, SUNK, 0.5);
          // The head gets a few scales placed by hand, since the even rows of the neck would run
          // across eye and snout.
          for (const [x, y] of [
            [40, 44],
            [46, 50],
            [40, 54],
            [50, 42],
            [53, 54],
          ])
            stroke(pen, `${x - 3},${y} ${x},${y + 3} ${x + 3},${y}`, 1.4, SUNK, 0.8, [0.5, 0.5]);
        },
        paint: (pen) => {
          spot(pen, 60, 62, 34, 8, belly, 0.45);
          fill(pen, ellipse(99, 44, 2.4, 1.4, 0.4), '#1a0f18');
        },
      },
    );
    for (const [x, y, long] of [
      [72, 58, 6],
      [80, 56, 6],
      [89, 56, 7],
      [98, 56, 8],
    ])
      paint_piece(layer, outline(`${x - 2},${y},1 ${x + 0.4},${y + long},1 ${x + 2.2},${y},1`), {
        ...body('#f8f0d8', 1.4, 'bone'),
        outline: 0.7,
      });
    eye(layer, 64, 39, 4.2, iris, 'slit');
    // Near horns come last, over the head; the far one was painted before the neck.
    horn(layer, '48,30,10 36,12,8 24,4,5 20,-8,1', horns);
    horn(layer, '40,44,7 28,40,5 18,42,1', horns);
  };

/** Three necks that belong to one beast. */
export const hydra = (look: DragonLook) => (layer: Layer) => {
  // From back to front: the necks grow from 0.66 to 0.84 while the shade falls from 0.4 to 0, so
  // the last one stands nearest.
  for (const [x, y, size, shade] of [
    [34, -14, 0.66, 0.4],
    [-16, 2, 0.7, 0.2],
    [12, 22, 0.84, 0],
  ]) {
    // Replaces the scales after the look is spread; horns, belly, eye and breath keep the same
    // colours on the three heads.
    const scales = darker(look.scales, shade, '#1c2340');
    draw_within(layer, place(x, y, 0, size), () => dragon({ ...look, scales })(layer));
  }
};
