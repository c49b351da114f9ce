// The demon's armour: bronze at level 1, black steel with burning runes at level 2.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import { type HornStyle, horn } from '../shared/claws.ts';
import { along } from '../shared/limbs.ts';
import type { Leg } from './legs.ts';
import { BRONZE, embers } from './skin.ts';

type Level = 1 | 2;

const plate = (level: Level, style: Partial<PieceStyle> = {}): PieceStyle => ({
  material: 'metal',
  colour: level === 1 ? BRONZE : '#4c4658',
  roundness: 7,
  outline: 1.2,
  outline_colour: '#1c0a14',
  lip: { width: 1, opacity: 0.55, colour: level === 1 ? '#ffe0a0' : '#e8e0ff' },
  ...style,
});
const spike = (level: Level): HornStyle => ({
  colour: level === 1 ? BRONZE : '#8a86a0',
  root: level === 1 ? '#6a3a20' : '#2c2838',
  tip: level === 1 ? '#fff0c0' : '#ffffff',
  material: 'metal',
});

/** A bracer from elbow to wrist, with thorns on its outer side. */
export const bracer = (elbow: Point, wrist: Point, outside: 1 | -1, level: Level) => (layer: Layer) =>
  along(layer, elbow, wrist, (length) => {
    const at = (share: number, y: number) => `${length * share},${y * outside}`;
    for (const share of level === 1 ? [0.35, 0.7] : [0.2, 0.5, 0.8])
      horn(
        layer,
        `${at(share, 8)},${8 + level} ${at(share - 0.06, 15)},6 ${at(share - 0.22, 20 + 5 * level)},0.5`,
        spike(level),
      );
    const shape = `${length * 0.12},-12.6,1 ${length * 0.5},-12.4 ${length * 0.94},-8.6,1 ${length},0 ${length * 0.94},8.6,1 ${length * 0.5},12.4 ${length * 0.12},12.6,1 ${length * 0.2},0`;
    paint_piece(layer, outline(shape), {
      ...plate(level),
      relief_height: 3,
      relief: (pen) => {
        for (const share of [0.22, 0.56, 0.9])
          stroke(
            pen,
            `${length * share},-16 ${length * (share + 0.06)},0 ${length * share},16`,
            3,
            RAISED,
            1,
            [1, 1],
          );
      },
      ...(level === 2 && {
        glaze: (pen) =>
          embers(pen, [
            `${length * 0.34},-5 ${length * 0.42},0 ${length * 0.34},5`,
            `${length * 0.66},-4 ${length * 0.76},0 ${length * 0.66},4`,
          ]),
      }),
    });
  });

/** A ring above the claws, with one spur at level 1 and two at level 2. */
export const anklet =
  ({ hock, toes }: Leg, level: Level) =>
  (layer: Layer) => {
    const [x, y] = [hock[0] + (toes[0] - hock[0]) * 0.3, hock[1] + (toes[1] - hock[1]) * 0.42];
    draw_within(layer, place(x, y, -0.15), () => {
      horn(layer, `-5,1,8 -14,-1,6 ${-18 - 4 * level},-9,0.5`, spike(level));
      if (level === 2) horn(layer, '5,-4,7 12,-8,5 18,-18,0.5', spike(level));
      paint_piece(layer, tube('0,-8,14 0,0,16 1,7,17', 8, false), {
        ...plate(level),
        relief_height: 2,
        relief: (pen) => {
          stroke(pen, '-9,-6 0,-4 9,-7', 2, RAISED, 1, [1, 1]);
          stroke(pen, '-9,4 0,6 10,3', 2, RAISED, 1, [1, 1]);
        },
        ...(level === 2 && { glaze: (pen) => embers(pen, ['-4,0 0,2 5,-1']) }),
      });
    });
  };

/** A plate over the shoulder and lames down his side. They leave the mouth in his belly uncovered. */
export const harness = (level: Level) => (layer: Layer) => {
  for (const lame of [
    '-38,-122,1 -20,-118 -2,-112,1 -4,-100 -24,-102 -32,-106,1',
    '-40,-138,1 -20,-134 2,-129,1 1,-113 -18,-115 -36,-119,1',
    '-40,-155,1 -20,-150 4,-146,1 4,-130 -18,-132 -39,-136,1',
  ])
    paint_piece(layer, outline(lame), plate(level));
  if (level === 2)
    for (const thorn of ['-34,-184,13 -40,-198,9 -52,-210,0.6', '-14,-190,14 -16,-206,10 -24,-222,0.6'])
      horn(layer, thorn, spike(level));
  paint_piece(
    layer,
    outline('-52,-178 -36,-192 -14,-196 4,-188,1 8,-170 0,-152 -16,-146,1 -34,-152 -50,-160'),
    {
      ...plate(level, { roundness: 16 }),
      relief_height: 5,
      relief: (pen) => {
        stroke(pen, '2,-184 4,-168 -14,-149', 4, RAISED, 1, [1, 1]);
        stroke(pen, '-50,-176 -20,-172 2,-176', 4, RAISED, 0.8, [0.4, 1]);
      },
      ...(level === 2 && {
        glaze: (pen) =>
          embers(pen, ['-38,-178 -28,-184 -20,-178 -28,-172 -38,-178', '-28,-172 -26,-160'], 1.8),
      }),
    },
  );
};
