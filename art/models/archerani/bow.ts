// The yew bow, as tall as a man, with its string and arrows, and the hand that holds it.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { move_point, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER as WORN } from '../shared/boots.ts';
import { sleeve } from '../shared/cloth.ts';
import { plain } from '../shared/details.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import { BLUE, CREAM, DARK, GLOVE, GOLD, LEATHER, RED } from './colours.ts';

export const LEAN = -0.09;

/** Places the bow. In its own space it stands upright, with its middle at the origin and the string at x -27. */
const BOW = place(69, -123, LEAN);
const in_bow = (x: number, y: number) => move_point(BOW, [x, y]);
export const GRIP = in_bow(0, 0);

const HALF = 81;

const STRING = -27;

export const NOCK = in_bow(STRING, 2);
export const UPPER_TIP = in_bow(STRING, 1 - HALF);
export const LOWER_TIP = in_bow(STRING, HALF - 1);

/** Levels 0 to 2: yew, dark wood with golden bindings, white horn with blue bindings. */
const WOODS = [
  { belly: '#a5622a', back: '#ecc887', seam: '#5c2c18', tip: '#f0e4c4', binding: RED },
  { belly: '#6e2f1c', back: '#d8873c', seam: '#2e1010', tip: GOLD, binding: GOLD },
  { belly: '#e2d8bc', back: '#fff8e0', seam: '#8a6a3c', tip: '#f0c050', binding: BLUE },
] as const;
export type Level = 0 | 1 | 2;

function limb(layer: Layer, side: -1 | 1, level: Level) {
  const { belly, back: sapwood, seam, tip, binding } = WOODS[level];
  draw_within(layer, BOW, () => {
    const spine = [
      [-28.5, HALF + 2, 2.4],
      [-25, HALF - 5, 4.2],
      [-14.5, 60, 6],
      [-4.6, 32, 7.4],
      [0, 0, 8],
    ].map(([x, y, width]) => [x, y * side, width] as const);
    paint_piece(layer, tube(spine, 8), {
      material: 'wood',
      colour: belly,
      roundness: 3.6,
      outline: 1.2,
      lip: { width: 0.8, opacity: 0.35, colour: '#ffe0a8' },
      // As in yew: pale sapwood on the back of the bow, red heartwood on its belly.
      paint: (pen) => {
        const back = spine.map(([x, y]): Point => [x + 2.6, y]);
        stroke(pen, back, 3.4, sapwood, 1, [0.7, 1]);
        stroke(
          pen,
          spine.map(([x, y]): Point => [x - 1.6, y]),
          0.9,
          seam,
          0.7,
          [0.4, 1],
        );
      },
    });
    // A tip of horn, and a binding.
    plain(
      layer,
      tube(`-27,${(HALF + 7) * side},1.4 -27.6,${(HALF + 1) * side},4.4 -24,${(HALF - 7) * side},5`, 6),
      level ? 'metal' : 'bone',
      tip,
      2.4,
      0.9,
    );
    for (const y of [36, 40])
      plain(
        layer,
        tube(`-10.6,${(y - 1.6) * side},2.6 -1.6,${(y + 1.2) * side},2.6`, 4),
        level ? 'metal' : 'cloth',
        binding,
        1.2,
        0.6,
      );
  });
}

/** The far forearm, and the part of the hand that lies behind the bow. */
export function hand(layer: Layer) {
  sleeve(layer, '42,-118,14 54,-120.6,13 65,-123,10', CREAM, ['44,-125 47,-119 45,-112']);
  paint_piece(layer, tube('47,-118.6,14.6 57,-121,13.6 65,-123,11', 8, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 6,
    lip: WORN,
  });
  draw_within(layer, BOW, () => draw_within(layer, place(0, 0, 0, 0.9), () => palm(layer, GLOVE)));
}

export const upper_limb = (layer: Layer, level: Level) => limb(layer, -1, level);

/** The lower limb, with the grip and the fingers around it. */
export function lower_limb(layer: Layer, level: Level) {
  limb(layer, 1, level);
  draw_within(layer, BOW, () => {
    paint_piece(layer, tube('-0.4,-13,8.6 0.2,0,9 -0.4,13,8.6', 8, false), {
      material: 'leather',
      colour: DARK,
      roundness: 4,
      outline: 1,
      relief_height: 2,
      relief_blur: 0.1,
      relief: (pen) => {
        for (let y = -12; y < 13; y += 3) stroke(pen, `-5,${y} 6,${y + 1}`, 0.8, SUNK, 0.9, [1, 1]);
      },
    });
    draw_within(layer, place(0, 0, 0, 0.9), () => {
      fingers(layer, GLOVE);
      thumb(layer, GLOVE);
    });
  });
}

/** One half of the string, from a tip of the bow to the nock, two pixels wide. */
export const string = (layer: Layer, tip: Point) =>
  draw_on(layer, (pen) => {
    stroke(pen, [tip, NOCK], 2.1, '#4a3a2c', 1, [1, 1]);
    stroke(pen, [tip, NOCK], 1.2, '#fff8e4', 1, [1, 1]);
  });

/** An arrow with its nock at the given point. */
export function arrow(layer: Layer, [x, y]: Point, turn = 0) {
  draw_within(layer, place(x, y, turn), () => {
    plain(layer, tube('-1,0,2.3 58,0,2.3', 4), 'wood', '#dcb87c', 1, 0.9);
    plain(layer, outline('56,-4,1 71,0,1 56,4,1 59,0,1', 3), 'metal', '#c6d0de', 2, 0.9);
    plain(layer, outline('2,0,1 5,-3.6,1 16,-3,1 19,0,1 16,3,1 5,3.6,1', 3), 'cloth', '#f4efe0', 2, 0.9);
  });
}
