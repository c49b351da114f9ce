// What heroes wear on the trunk. They stand upright, turned a little to the right, 180 units high, the feet at y 0.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { fur } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { cloth, hide, plate, skin_of } from './fabrics.ts';

export type Sex = 'man' | 'woman';

const SHAPES = {
  man: {
    torso: '-22,-139 -9,-147 11,-147 23,-138 25,-121 19,-104 18,-91 -17,-91 -18,-104 -26,-121',
    hips: [-17, 18],
  },
  woman: {
    torso: '-17,-138 -7,-146 9,-146 18,-137 20,-124 13.5,-108 18,-91 -18,-91 -12.5,-108 -21,-124',
    hips: [-18, 18],
  },
} as const;

export function cloak(layer: Layer, colour: Colour, hem: 'even' | 'torn' = 'even') {
  const even = '42,-6,1 28,-2 12,-6 -6,-1 -22,-6 -38,-1 -47,-7,1';
  const torn =
    '42,-10,1 34,-26,1 28,-4,1 18,-22,1 8,-4,1 -4,-20,1 -14,-3,1 -24,-24,1 -34,-5,1 -40,-22,1 -48,-8,1';
  const shape = outline(
    `-15,-145 15,-145 28,-124 35,-80 39,-40 ${hem === 'even' ? even : torn} -42,-50 -33,-100 -27,-126`,
  );
  paint_piece(layer, shape, {
    ...cloth(colour, 14),
    bulge: 0.7,
    relief_height: 9,
    relief_blur: 1.3,
    relief: (pen) => {
      for (const [top, foot] of [
        [-22, -42],
        [-16, -28],
        [20, 22],
        [25, 36],
      ]) {
        stroke(pen, `${top},-120 ${(top + foot) / 2},-64 ${foot},-2`, 8, RAISED, 0.7, [0.2, 0.8]);
        stroke(pen, `${top + 5},-120 ${(top + foot) / 2 + 6},-64 ${foot + 7},-2`, 5, SUNK, 0.9, [0.1, 0.8]);
      }
    },
    paint: (pen) => spot(pen, 2, -80, 26, 90, darker(colour, 0.6), 0.85),
  });
}

interface SkirtStyle {
  colour: Colour;
  trim?: Colour;
  /** Where the hem hangs; -4 touches the ground. */
  hem: number;
  /** How far it spreads there to each side. */
  spread: number;
  ragged?: boolean;
  material?: PieceStyle['material'];
}

/** From a kilt to the skirt of a robe. */
export function skirt(
  layer: Layer,
  sex: Sex,
  { colour, trim, hem, spread, ragged, material = 'cloth' }: SkirtStyle,
) {
  const [left, right] = SHAPES[sex].hips;
  const middle = (hem - 94) / 2;
  const points = Array.from({ length: 7 }, (_, index) => {
    const x = spread - (index * spread) / 3;
    const drop = ragged ? (index % 2 ? -9 : 4) : index % 2 ? -2 : 1;
    return `${x},${hem + drop}${ragged || !index || index === 6 ? ',1' : ''}`;
  });
  const [half_right, half_left] = [(right + spread) / 2 + 1, (left - spread) / 2 - 1];
  const shape = outline(
    `${left},-98 ${right},-98 ${half_right},${middle} ${points.join(' ')} ${half_left},${middle}`,
  );
  paint_piece(layer, shape, {
    ...cloth(colour, 8),
    material,
    relief: (pen) => {
      for (const share of [-0.78, -0.42, -0.05, 0.34, 0.72]) {
        const foot = spread * share;
        const top = 15 * share;
        stroke(pen, `${top},-96 ${(top + foot) / 2},${middle} ${foot},${hem + 3}`, 5, RAISED, 0.8, [0.2, 1]);
        stroke(
          pen,
          `${top + 3},-96 ${(top + foot) / 2 + 4},${middle} ${foot + 6},${hem + 3}`,
          4,
          SUNK,
          0.8,
          [0.1, 1],
        );
      }
    },
    paint: (pen) => {
      if (trim && !ragged)
        stroke(pen, `${-spread},${hem - 5} 0,${hem - 4} ${spread},${hem - 5}`, 4.5, trim, 1, [1, 1]);
      spot(pen, spread * 0.8, (hem - 40) / 1.4, spread * 0.5, 50, darker(colour, 0.5), 0.4);
    },
  });
}

/** The trunk from the neck to the belt. `paint` and `relief` add what is on it. */
export function torso(layer: Layer, sex: Sex, style: PieceStyle) {
  const is_woman = sex === 'woman';
  paint_piece(layer, outline(SHAPES[sex].torso), {
    ...style,
    roundness: style.roundness ?? 14,
    relief: (pen) => {
      if (is_woman) {
        spot(pen, -8, -123, 10, 9, RAISED, 0.9);
        spot(pen, 9, -123, 9, 9, RAISED, 0.9);
        spot(pen, 0.6, -122, 3.5, 8, SUNK, 0.6);
        spot(pen, 0, -111, 16, 4, SUNK, 0.5);
      } else {
        spot(pen, -9, -127, 12, 9, RAISED, 0.6);
        spot(pen, 11, -127, 11, 9, RAISED, 0.6);
      }
      style.relief?.(pen);
    },
  });
}

export function neck(layer: Layer, skin: Colour) {
  paint_piece(layer, outline('-5,-160 9,-160 9.5,-149 14,-141 -11,-141 -6,-149'), {
    ...skin_of(darker(skin, 0.18, '#7a2a2a'), 7),
    outline: 0.9,
  });
}

/** Muscles on a bare chest. */
export const muscles = (pen: Pen) => {
  stroke(pen, '1,-138 1.5,-118 1,-96', 2.4, SUNK, 0.8, [0.4, 0.6]);
  stroke(pen, '-21,-121 -10,-115 0,-118 11,-115 22,-121', 2.8, SUNK, 0.8);
  for (const y of [-109, -101]) stroke(pen, `-10,${y} 1,${y + 1.6} 12,${y}`, 2, SUNK, 0.6);
  for (const x of [-6, 7]) for (const y of [-112, -104, -96]) spot(pen, x, y, 5, 3.4, RAISED, 0.5);
};

export function belt(layer: Layer, colour: Colour, buckle: Colour) {
  paint_piece(layer, tube('-19,-94,8 0,-91,8.4 19,-94,8'), {
    ...hide(colour, 3.4),
    outline: 1,
    paint: (pen) => stroke(pen, '-19,-97 0,-94 19,-97', 0.9, lighter(colour, 0.4, '#e8b070'), 0.8, [1, 1]),
  });
  paint_piece(layer, outline('-4,-97,1 8,-97,1 8,-86,1 -4,-86,1'), {
    ...plate(buckle, 2.2),
    holes: [outline('-1,-94,1 5,-94,1 5,-89,1 -1,-89,1')],
  });
}

/** A sash that hangs down from the belt, in the main colour of the hero's people. */
export function tabard(layer: Layer, colour: Colour, trim: Colour, hem = -46) {
  paint_piece(layer, outline(`-7,-92,1 11,-92,1 14,${hem},1 2,${hem + 6},1 -10,${hem},1`), {
    ...cloth(colour, 5),
    relief: (pen) => {
      stroke(pen, `-1,-90 -2,${hem}`, 4, RAISED, 0.8, [0.6, 1]);
      stroke(pen, `6,-90 7,${hem}`, 4, SUNK, 0.7, [0.6, 1]);
    },
    paint: (pen) => stroke(pen, `-11,${hem + 1} 2,${hem + 6} 15,${hem + 1}`, 3.4, trim, 1, [1, 1]),
  });
}

export function fur_mantle(layer: Layer, colours: Parameters<typeof fur>[2]) {
  paint_piece(layer, outline('-32,-131 -14,-149 16,-149 32,-131 16,-125 -14,-125'), {
    material: 'hair',
    colour: colours.roots,
    roundness: 8,
  });
  fur(
    layer,
    [
      { line: '-33,-128 -12,-124 12,-124 32,-128', count: 13, length: 13, width: 10, from: 2.4, to: 0.7 },
      { line: '-30,-136 -10,-131 12,-131 30,-136', count: 12, length: 12, width: 10, from: 2.5, to: 0.7 },
      { line: '-22,-144 -6,-140 10,-140 23,-144', count: 9, length: 11, width: 9, from: 2.6, to: 0.6 },
      { line: '-16,-150 -4,-148 8,-148 17,-150', count: 8, length: 10, width: 9, from: 2.5, to: 0.7 },
    ],
    colours,
    9,
  );
}

/** Scales or leaves in rows over the chest. */
export function scales(layer: Layer, sex: Sex, colour: Colour, pointed: boolean) {
  const half = sex === 'man' ? 21 : 16;
  for (let row = 0; row < 6; row++) {
    const y = -98 - row * 7;
    const reach = half * (0.8 + row * 0.045);
    const count = 7;
    for (let index = 0; index < count; index++) {
      const x = ((index + (row % 2 ? 0.5 : 0)) / (count - 0.5) - 0.5) * 2 * reach;
      if (Math.abs(x) > reach) continue;
      const tone = (index * 7 + row * 5) % 3;
      const shape = pointed
        ? `${x - 4},${y - 8} ${x + 4},${y - 8} ${x + 3.6},${y - 1} ${x},${y + 6},1 ${x - 3.6},${y - 1}`
        : `${x - 4},${y - 7} ${x + 4},${y - 7} ${x + 3.6},${y} ${x},${y + 3} ${x - 3.6},${y}`;
      paint_piece(layer, outline(shape, 5), {
        ...plate(tone ? colour : lighter(colour, 0.25), 3),
        material: pointed ? 'leather' : 'metal',
        outline: 0.7,
        shadow: 0.5,
      });
    }
  }
}
