// What heroes wear on the trunk and the hips. Chest and hips each have a space of their own, with the waist as its
// origin.
import { type Colour, darker, lighter } from '../../../tools/colour.ts';
import type { Layer } from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { outline, tube } from '../../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import type { Build } from '../body/build.ts';
import { cloth, hide, plate, skin_of } from '../fabrics.ts';
import type { Wear } from '../hero.ts';

export function paint_neck(layer: Layer, { neck: [x, y], neck_width }: Build, skin: Colour) {
  paint_piece(
    layer,
    tube([
      [x - 0.6, y + 7, neck_width * 1.5],
      [x, y - 1, neck_width],
      [x + 0.8, y - 13, neck_width],
    ]),
    { ...skin_of(darker(skin, 0.14, '#7a2a2a'), 6), outline: 0.9 },
  );
}

/** Draws ridges of cloth that widen downwards, each with a valley on the side away from the light. */
export const hanging =
  (...ridges: string[]) =>
  (pen: Pen) => {
    for (const ridge of ridges) {
      const points = ridge.split(' ').map((point) => point.split(',').map(Number));
      const beside = points.map(([x, y], index) => [x + 3 + index * 1.4, y] as const);
      stroke(pen, beside, 5, SUNK, 0.85, [0.15, 1]);
      stroke(pen, ridge, 6, RAISED, 0.75, [0.2, 1]);
    }
  };

/** Draws the soft forms of the body under cloth or plate. */
export const form =
  ({ sex }: Build) =>
  (pen: Pen) => {
    if (sex === 'man') {
      spot(pen, -8, -26, 11, 8, RAISED, 0.55);
      spot(pen, 10, -26, 10, 8, RAISED, 0.55);
      return;
    }
    spot(pen, -5.4, -21, 8.4, 8, RAISED, 0.85);
    spot(pen, 8.6, -21, 7.4, 8, RAISED, 0.85);
    spot(pen, 1.8, -20, 2.6, 6, SUNK, 0.5);
    spot(pen, 1, -11, 14, 4, SUNK, 0.45);
  };

export const trunk =
  (style: PieceStyle): Wear =>
  (layer, body) =>
    paint_piece(layer, outline(body.chest), {
      ...style,
      relief: (pen) => {
        form(body)(pen);
        style.relief?.(pen);
      },
    });

export const belt =
  (colour: Colour, buckle: Colour): Wear =>
  (layer, { sex }) => {
    const half = sex === 'man' ? 12.2 : 9.1;
    paint_piece(layer, tube(`${-half},1,6 0,3.4,6.6 ${half},1,6`, 10, false), {
      ...hide(colour, 3),
      outline: 1,
      paint: (pen) =>
        stroke(pen, `${-half},-1 0,1.4 ${half},-1`, 0.8, lighter(colour, 0.4, '#e8b070'), 0.8, [1, 1]),
    });
    paint_piece(layer, outline('-2,-0.6,1 7,-0.6,1 7,7.4,1 -2,7.4,1'), {
      ...plate(buckle, 2),
      holes: [outline('0.4,1.6,1 4.6,1.6,1 4.6,5.2,1 0.4,5.2,1')],
    });
  };

/** Returns the points of a hem from the right to the left end: waves for a whole hem, jagged points for a torn one. */
function hem_line(left: number, right: number, y: number, ragged: boolean): string {
  const count = ragged ? 9 : 7;
  return Array.from({ length: count }, (_, index) => {
    const x = right + ((left - right) * index) / (count - 1);
    const drop = ragged ? [0, -12, 3, -8, 1, -14, 2, -7, 0][index] : [0, 3, -1, 3.6, 0.4, 3, 0][index];
    return `${x},${y + drop}${ragged ? ',1' : ''}`;
  }).join(' ');
}

interface CloakStyle {
  lining?: Colour;
  ragged?: boolean;
  /** Factor for the width; less than 1 is narrower. */
  breadth?: number;
}

/** A cloak from shoulder to shoulder and down to the ground, in the space of the chest. */
export const cloak =
  (colour: Colour, { lining = darker(colour, 0.55), ragged = false, breadth = 1 }: CloakStyle = {}): Wear =>
  (layer, { sex }) => {
    const x = (value: number) => value * (sex === 'man' ? 1 : 0.84);
    const shape = `${x(-15)},-39 ${x(15)},-39 ${x(22)},-30 ${x(26)},0 ${31 * breadth},46 ${hem_line(-44 * breadth, 38 * breadth, 93, ragged)} ${-38 * breadth},48 ${x(-29)},6 ${x(-24)},-26`;
    paint_piece(layer, outline(shape), {
      ...cloth(colour, 12),
      relief_height: 8,
      relief_blur: 1.2,
      relief: hanging(
        `${x(-21)},-24 -29,30 -39,98`,
        `${x(-17)},-20 -20,36 -26,98`,
        `${x(18)},-24 22,30 23,98`,
        `${x(21)},-24 28,30 34,98`,
      ),
      paint: (pen) => spot(pen, 0, 40, 20, 80, lining, 0.9),
    });
  };

interface SkirtStyle {
  colour: Colour;
  trim?: Colour;
  /** How far the hem hangs below the waist: the knee is at 53, the ground at 101. */
  hem: number;
  spread: number;
  ragged?: boolean;
  material?: PieceStyle['material'];
  paint?: (pen: Pen) => void;
}

/** A skirt that hangs from the waist in folds, with a wavy hem. */
export const skirt =
  ({ colour, trim, hem, spread, ragged = false, material = 'cloth', paint }: SkirtStyle): Wear =>
  (layer, { sex }) => {
    const waist = sex === 'man' ? 12.6 : 9.4;
    const hip = sex === 'man' ? 17 : 16;
    const flare = hip + (spread - hip) * 0.7;
    const shape = `${-waist},0.6 ${waist},0.6 ${hip},12 ${flare},${hem * 0.7} ${hem_line(-spread, spread, hem, ragged)} ${-flare},${hem * 0.7} ${-hip},12`;
    paint_piece(layer, outline(shape), {
      ...cloth(colour, 7),
      material,
      relief_height: 5,
      relief: hanging(
        ...[-0.8, -0.46, -0.1, 0.3, 0.66].map(
          (share) => `${waist * share * 0.8},4 ${hip * share},${hem * 0.4} ${spread * share},${hem + 4}`,
        ),
      ),
      paint: (pen) => {
        paint?.(pen);
        if (trim && !ragged) stroke(pen, hem_line(-spread, spread, hem - 3.4, false), 3, trim, 1, [1, 1]);
      },
    });
  };

/** A strip of cloth that hangs from the belt in front of the legs. */
export const panel =
  (
    colour: Colour,
    trim: Colour,
    hem: number,
    { half = 8, paint }: { half?: number; paint?: (pen: Pen) => void } = {},
  ): Wear =>
  (layer) =>
    paint_piece(
      layer,
      outline(
        `${1.5 - half},3,1 ${1.5 + half},3,1 ${2 + half * 1.2},${hem * 0.6} ${2.4 + half * 1.3},${hem},1 2,${hem + 5},1 ${2 - half * 1.3},${hem},1 ${1.6 - half * 1.1},${hem * 0.6}`,
      ),
      {
        ...cloth(colour, 4),
        relief: hanging(`${-half * 0.4},6 ${-half * 0.5},${hem}`, `${half * 0.6},6 ${half * 0.8},${hem}`),
        paint: (pen) => {
          paint?.(pen);
          const [left, right] = [2 - half * 1.3, 2.4 + half * 1.3];
          stroke(pen, `${left},${hem - 2} 2,${hem + 3} ${right},${hem - 2}`, 2.4, trim, 1, [1, 1]);
          stroke(
            pen,
            `${1.5 - half},3 ${1.6 - half * 1.1},${hem * 0.6} ${left},${hem}`,
            1.8,
            trim,
            1,
            [1, 1],
          );
          stroke(pen, `${1.5 + half},3 ${2 + half * 1.2},${hem * 0.6} ${right},${hem}`, 1.8, trim, 1, [1, 1]);
        },
      },
    );

/** Combines several garments, the lowest first. */
export const layers =
  (...garments: Wear[]): Wear =>
  (...on) => {
    for (const garment of garments) garment(...on);
  };
