// The barbed crossbow, fed with venom from a glass below its stock.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plain, thorn } from '../shared/details.ts';
import { fingers, thumb } from '../shared/hands.ts';
import { GLOVE, GLOW, SILVER } from './colours.ts';

/** Places the crossbow. In its own space the stock lies along x, with the trigger at the origin. */
export const BOW = place(50, -107, -0.07);
const LATCH: Point = [12, -5.4];

const TIPS: readonly Point[] = [
  [27, -45],
  [31, 36],
];

export type Level = 0 | 1 | 2;
/** By level: both blades, the thorns on them, the stock, the light of the venom. */
const LOOKS = [
  { blades: ['#8f8cba', '#7d7aa8'], thorns: SILVER, stock: '#5b3450', venom: '#e03ab0', light: GLOW },
  { blades: ['#c4cbe4', '#a8b0d0'], thorns: '#e0b050', stock: '#6a2a4a', venom: '#38c070', light: '#7affb0' },
  { blades: ['#6a5a94', '#564880'], thorns: '#ff8ae0', stock: '#2a1c34', venom: '#ff5a2a', light: '#ffc060' },
] as const;

function limb(layer: Layer, side: 0 | 1, level: Level) {
  const { blades, thorns } = LOOKS[level];
  const [x, y] = TIPS[side];
  const s = side ? 1 : -1;
  // A thorn grows out of the back of the blade.
  plain(
    layer,
    outline(`50,${s * 6},1 58,${s * 8} 70,${s * 20},1 58,${s * 18} 48,${s * 22},1`),
    'metal',
    thorns,
    3.4,
    1,
  );
  const blade = outline([
    [46, -2, 1],
    [57, -2, 1],
    [58, s * 14],
    [50, s * 27],
    [x + 9, y * 0.88],
    [x - 4, y + s * 5, 1],
    [x + 3, y * 0.8],
    [x + 9, y * 0.66],
    [x + 4, y * 0.56, 1],
    [x + 15, y * 0.5],
    [49, s * 10],
  ]);
  paint_piece(layer, blade, {
    material: 'metal',
    colour: blades[side],
    roundness: 4.4,
    outline: 1.2,
    lip: { width: 0.9, opacity: 0.7 },
    relief_height: 2,
    relief: (pen) => stroke(pen, `53,${s * 4} 50,${s * 18} ${x + 8},${y * 0.78}`, 2, SUNK, 0.8),
  });
}

/** The crossbow, with the fingers of the near hand. String and bolt have pictures of their own. */
export function crossbow(layer: Layer, level: Level) {
  const { stock } = LOOKS[level];
  draw_within(layer, BOW, () => {
    if (level === 2)
      for (const side of [-1, 1])
        thorn(layer, `${56},${side * 22} ${68},${side * 30} ${74},${side * 44}`, 9, LOOKS[2].thorns);
    limb(layer, 0, level);
    limb(layer, 1, level);
    paint_piece(
      layer,
      outline(
        '-34,-6 -26,-7 -14,-4 8,-5 52,-6,1 62,-3,1 52,2,1 26,2.6 8,3.4 2,4 -2,14,1 -7,13 -8,4 -20,5 -32,10,1 -38,8',
      ),
      {
        material: 'wood',
        colour: stock,
        roundness: 4.4,
        outline: 1.2,
        lip: { width: 0.9, opacity: 0.4, colour: '#f0b0d0' },
        relief_height: 2,
        relief: (pen) => {
          stroke(pen, '-30,0 -10,0 46,-1', 1.6, SUNK, 0.8, [0.6, 1]);
        },
        paint: (pen) => {
          for (const x of [18, 24, 30]) stroke(pen, `${x},-1 ${x + 6},1.4`, 1.2, '#d890b8', 0.8);
        },
      },
    );
    for (const x of [-24]) plain(layer, tube(`${x},-6.6,3.4 ${x},4.4,3.4`, 4), 'metal', SILVER, 1.6, 0.7);
    paint_piece(layer, outline('44,-8,1 56,-8.4,1 59,-3 56,4.6,1 44,5,1 47,-1', 5), {
      material: 'metal',
      colour: SILVER,
      roundness: 3.6,
      outline: 1,
      lip: { width: 0.8, opacity: 0.7 },
    });
    phial(layer, level);
    draw_within(layer, place(-2, 7, 0.25, 0.86), () => {
      fingers(layer, GLOVE);
      thumb(layer, GLOVE);
    });
  });
}

/** A glass of venom hangs below the stock and wets every bolt. */
function phial(layer: Layer, level: Level) {
  const { venom, light } = LOOKS[level];
  draw_within(layer, place(17, 13), () => {
    draw_on(layer, (pen) => spot(pen, 0, 0, 17, 17, light, 0.55));
    plain(layer, tube('0,-11,4.6 0,-4,4.6', 3), 'metal', SILVER, 2, 0.8);
    paint_piece(layer, outline('-2.4,-6 2.4,-6 6.4,0 5.4,5.6 0,8 -5.4,5.6 -6.4,0'), {
      material: 'skin',
      colour: venom,
      roundness: 6,
      outline: 1,
      gloss: 1.5,
      glaze: (pen) => {
        spot(pen, 1, 4, 5.4, 3.6, '#ffd0f4', 0.95);
        spot(pen, -2.8, -1.4, 1.8, 2.8, '#ffffff', 1);
      },
    });
    plain(layer, tube('-6.6,1,1.8 -3,7.6,2 0,10,2.4 3,7.6,2 6.6,1,1.8', 4), 'metal', SILVER, 1, 0.7);
  });
}

/** The string, from one tip of the bow over the latch to the other. */
export const string = (layer: Layer) =>
  draw_within(layer, BOW, () => {
    for (const [x, y] of TIPS)
      paint_piece(
        layer,
        tube(`${x},${y},1.9 ${(x + LATCH[0]) / 2},${(y + LATCH[1]) / 2},1.9 ${LATCH[0]},${LATCH[1]},1.9`, 3),
        {
          material: 'cloth',
          colour: '#efe6f4',
          roundness: 0.8,
          outline: 0.7,
          outline_colour: '#241430',
          rim: 0,
        },
      );
  });

/** The bolt in its groove, wet with venom; the clamp hides its middle. */
export const bolt = (layer: Layer) =>
  draw_within(layer, BOW, () => {
    plain(layer, tube(`${LATCH[0]},-7,2.4 45,-7,2.4`, 4), 'wood', '#d8c8d8', 1.2, 0.8);
    plain(layer, tube('59,-7,2.4 68,-7,2.4', 4), 'wood', '#d8c8d8', 1.2, 0.8);
    plain(layer, outline('64,-11.4,1 80,-7,1 64,-2.6,1 68,-7,1', 3), 'metal', GLOW, 2.4, 0.9);
  });

/** Length of the flying bolt with the streak behind it, picture by picture. About 50 of it is the bolt itself. */
export const STREAKS = [52, 94, 153, 173, 194, 214, 235, 255, 276, 296, 317, 336] as const;
const LENGTH = 47;

/** The flying bolt, pointing up, with its rear end at the origin. */
export function flying_bolt(layer: Layer, streak = 0) {
  if (streak > LENGTH + 8)
    draw_on(layer, (pen) => {
      const end = streak - LENGTH - 4;
      stroke(pen, `0,-14 0,${end * 0.4} 0,${end}`, 8, '#c02a94', 0.4, [1, 0]);
      stroke(pen, `0,-14 0,${end * 0.35} 0,${end * 0.9}`, 4.6, GLOW, 0.6, [1, 0]);
      stroke(pen, `0,-14 0,${end * 0.3} 0,${end * 0.7}`, 1.8, '#ffffff', 0.85, [1, 0]);
    });
  plain(layer, tube(`0,-1,2.8 0,${-LENGTH + 12},2.8`, 4), 'wood', '#d8c8d8', 1.4, 0.8);
  plain(layer, outline('0,-4 3.6,2,1 0,-0.6 -3.6,2,1', 4), 'cloth', '#a02268', 1.4, 0.7);
  plain(
    layer,
    outline(`-4.6,${-LENGTH + 16},1 0,${-LENGTH},1 4.6,${-LENGTH + 16},1 0,${-LENGTH + 12},1`, 3),
    'metal',
    GLOW,
    2.4,
    0.9,
  );
}
