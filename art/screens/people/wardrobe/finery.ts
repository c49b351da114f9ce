// What is worn over the clothes: furs, collars, straps, bones. It is drawn in the space of the chest, whose origin is
// the waist.
import { type Colour, darker, lighter } from '../../../tools/colour.ts';
import { type FurColours, fur, rivet } from '../../../tools/motifs.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline, tube } from '../../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { cloth, hide, plate } from '../fabrics.ts';
import type { Wear } from '../hero.ts';

const width_of = (sex: 'man' | 'woman') => (sex === 'man' ? 1 : 0.78);

export const fur_mantle =
  (colours: FurColours): Wear =>
  (layer, { sex }) => {
    const x = (value: number) => value * width_of(sex);
    paint_piece(
      layer,
      outline(`${x(-27)},-30 ${x(-12)},-43 ${x(14)},-43 ${x(26)},-30 ${x(14)},-25 ${x(-12)},-25`),
      { material: 'fur', colour: colours.roots, roundness: 8 },
    );
    const row = (
      half: number,
      y: number,
      sag: number,
      count: number,
      length: number,
      from: number,
      to: number,
    ) => ({
      line: `${x(-half)},${y} ${x(-half * 0.4)},${y + sag} ${x(half * 0.45)},${y + sag} ${x(half)},${y}`,
      count,
      length: length * (sex === 'man' ? 1 : 0.86),
      width: 9 * (sex === 'man' ? 1 : 0.86),
      from,
      to,
    });
    fur(
      layer,
      [
        row(27, -29, 5, 13, 12, 2.4, 0.7),
        row(24, -35, 5, 12, 11, 2.5, 0.7),
        row(18, -41, 4, 9, 10, 2.6, 0.6),
        row(12, -45, 2, 7, 9, 2.5, 0.7),
      ],
      colours,
      9,
    );
  };

/** Broad rings of beads around the neck, the outer one first. */
export const bead_collar =
  (colours: readonly Colour[]): Wear =>
  (layer, { sex }) => {
    colours.forEach((colour, row) => {
      const half = (23 - row * 4) * width_of(sex);
      const y = -25 - row * 3.6;
      paint_piece(
        layer,
        tube(
          `${-half},${y - 7},4.4 ${-half * 0.5},${y + 0.4},4.8 1,${y + 3.4},5 ${half * 0.55},${y + 0.4},4.8 ${half},${y - 7},4.4`,
        ),
        {
          ...plate(colour, 2.2),
          outline: 0.8,
          relief: (pen) => {
            for (let bead = -5; bead <= 5; bead++)
              stroke(
                pen,
                `${(bead * half) / 5.4},${y - 12} ${(bead * half) / 5},${y + 8}`,
                0.9,
                SUNK,
                0.9,
                [1, 1],
              );
          },
        },
      );
    });
  };

/** Steel around the neck, above plate or cloth. */
export const gorget =
  (steel: Colour, trim: Colour): Wear =>
  (layer, { sex }) => {
    const x = (value: number) => value * width_of(sex);
    const up = sex === 'man' ? 0 : 2;
    paint_piece(
      layer,
      outline(
        `${x(-13)},${-37 + up} ${x(-8)},${-46 + up} 2,${-43 + up} ${x(12)},${-46 + up} ${x(15)},${-37 + up} ${x(8)},${-32 + up} 2,${-29 + up},1 ${x(-6)},${-32 + up}`,
      ),
      {
        ...plate(steel, 4),
        paint: (pen) => {
          stroke(
            pen,
            `${x(-14)},${-37 + up} ${x(-6)},${-32.6 + up} 2,${-30 + up} ${x(8)},${-32.6 + up} ${x(15)},${-37 + up}`,
            2,
            trim,
            1,
            [1, 1],
          );
        },
      },
    );
  };

/** Straps across the chest that meet in a ring. */
export const harness =
  (leather: Colour, metal: Colour): Wear =>
  (layer, { sex }) => {
    const x = (value: number) => value * width_of(sex);
    for (const strap of [
      `${x(-19)},-32,5 ${x(-8)},-24,5 2,-18,5`,
      `${x(18)},-32,4.6 ${x(10)},-24,4.6 2,-18,4.6`,
      `2,-18,5 ${x(-4)},-9,5 ${x(-13)},-2,5`,
      `2,-18,4.6 ${x(7)},-9,4.6 ${x(13)},-2,4.6`,
    ])
      paint_piece(layer, tube(strap, 6), { ...hide(leather, 2.4), outline: 0.9 });
    paint_piece(layer, ellipse(2, -18, 5), { ...plate(metal, 2.2), holes: [ellipse(2, -18, 2)] });
  };

/** Old ribs over the breast. */
export const ribs =
  (bone: Colour): Wear =>
  (layer, { sex }) => {
    const style: PieceStyle = { material: 'bone', colour: bone, roundness: 2, outline: 0.8 };
    for (const y of [-31, -24, -17, -10]) {
      const half = (18 + (y + 31) * -0.28) * width_of(sex);
      for (const side of [-1, 0.92])
        paint_piece(
          layer,
          tube(
            `${2 + side * 2},${y},3.4 ${2 + side * half * 0.6},${y - 3},4 ${2 + side * half},${y + 3},2.2`,
          ),
          style,
        );
    }
    paint_piece(layer, tube('2,-36,5 2,-6,3.6'), { ...style, roundness: 2.4 });
  };

/** Two wings of stiff cloth beside the neck. */
export const high_collar =
  (colour: Colour, trim: Colour): Wear =>
  (layer, { sex }) => {
    const x = (value: number) => value * width_of(sex);
    for (const side of [-1, 1]) {
      const at = (value: number) => 2 + x(value) * side;
      paint_piece(
        layer,
        outline(`2,-25,1 ${at(7)},-36 ${at(9)},-46 ${at(17)},-56,1 ${at(19)},-42 ${at(17)},-34 ${at(8)},-27`),
        {
          ...cloth(colour, 4),
          paint: (pen) =>
            stroke(pen, `2,-24 ${at(8)},-27 ${at(17)},-34 ${at(19.4)},-42 ${at(17)},-57`, 2, trim, 1, [1, 1]),
        },
      );
    }
  };

/** The muscles of a bare chest. */
export const muscles = (pen: Pen) => {
  stroke(pen, '2,-37 2.6,-18 2,4', 2.2, SUNK, 0.8, [0.4, 0.6]);
  stroke(pen, '-18,-21 -9,-16 1,-19 11,-16 18,-21', 2.6, SUNK, 0.85);
  spot(pen, -8, -26, 11, 8, RAISED, 0.5);
  spot(pen, 10, -26, 9, 8, RAISED, 0.5);
  for (const y of [-10, -3]) stroke(pen, `-8,${y} 2,${y + 1.4} 11,${y}`, 1.8, SUNK, 0.6);
  for (const x of [-3.4, 7]) for (const y of [-13, -6.4, 0]) spot(pen, x, y, 4.6, 3.2, RAISED, 0.5);
  stroke(pen, '-15,-14 -10,-6 -10,2', 2, SUNK, 0.45);
  stroke(pen, '16,-14 13,-6 12,2', 2, SUNK, 0.45);
  stroke(pen, '-15,-36.4 -7,-34.4 0,-36.4', 1.5, SUNK, 0.45);
  stroke(pen, '4,-36.4 10,-34.4 16,-35.6', 1.5, SUNK, 0.45);
};

/** Cloth that is stitched into lozenges. */
export const quilted = (colour: Colour, step = 7): PieceStyle => ({
  ...cloth(colour, 12),
  relief_height: 2.4,
  relief_blur: 0.5,
  relief: (pen) => {
    for (let line = -8; line < 9; line++) {
      stroke(pen, `${line * step - 22},-48 ${line * step + 22},8`, 1.3, SUNK, 0.8, [1, 1]);
      stroke(pen, `${line * step + 22},-48 ${line * step - 22},8`, 1.3, SUNK, 0.8, [1, 1]);
    }
  },
});

/** Rows of leaves or scales over the trunk. */
export const scales =
  (colour: Colour, pointed: boolean): Wear =>
  (layer, { sex }) => {
    const rows = 6;
    for (let row = 0; row < rows; row++) {
      const y = 1 - row * 6;
      const half = (sex === 'man' ? 13 + row * 0.9 : 9.4 + row * 0.9) - 1.4;
      const count = sex === 'man' ? 7 : 6;
      for (let index = 0; index < count; index++) {
        const x = 0.4 + ((index + (row % 2 ? 0.5 : 0)) / (count - 0.5) - 0.5) * 2 * half;
        if (Math.abs(x) > half) continue;
        const shape = pointed
          ? `${x - 3.4},${y - 7} ${x + 3.4},${y - 7} ${x + 3},${y - 1} ${x},${y + 5},1 ${x - 3},${y - 1}`
          : `${x - 3.4},${y - 6} ${x + 3.4},${y - 6} ${x + 3},${y} ${x},${y + 3} ${x - 3},${y}`;
        paint_piece(layer, outline(shape, 5), {
          ...plate((index * 7 + row * 5) % 3 ? colour : lighter(colour, 0.25), 2.6),
          material: pointed ? 'leather' : 'metal',
          outline: 0.6,
          shadow: 0.5,
        });
      }
    }
  };

/** A brooch that holds a cloak. */
export const brooch =
  (metal: Colour, stone: Colour, x = 2, y = -34): Wear =>
  (layer) => {
    paint_piece(layer, ellipse(x, y, 4), plate(metal, 3));
    paint_piece(layer, ellipse(x, y, 2), { ...hide(stone, 2), gloss: 0.8, outline: 0.5 });
  };

/** A pouch at the belt, in the space of the hips. */
export const pouch =
  (leather: Colour, x = -10): Wear =>
  (layer) => {
    paint_piece(
      layer,
      outline(`${x - 5},4 ${x + 5},4 ${x + 6},10 ${x + 4},15 ${x - 4},15 ${x - 6},10`),
      hide(leather, 4),
    );
    paint_piece(layer, outline(`${x - 5.4},3,1 ${x + 5.4},3,1 ${x + 5},8 ${x},11 ${x - 5},8`), {
      ...hide(darker(leather, 0.2), 2.4),
      outline: 0.8,
    });
    rivet(layer, x, 9, 1, '#dda94a');
  };
