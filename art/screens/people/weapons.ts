// What heroes hold. The middle of the hand is the origin. Staffs, axes and bows stand upright there, 118 above the
// ground; the blade of a sword points down, and up in `raised`.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { hide, plate } from './fabrics.ts';

const BLADE = '#c6d0de';

export type Thing = (layer: Layer) => void;

export const raised =
  (thing: Thing): Thing =>
  (layer) =>
    draw_within(layer, place(0, 0, Math.PI), () => thing(layer));

function shaft(layer: Layer, up: number, down: number, colour: Colour, width = 5) {
  paint_piece(layer, tube(`0,${-up},${width * 0.9} 0,0,${width} 0,${down},${width * 0.9}`), {
    material: 'wood',
    colour,
    roundness: width / 2,
    outline: 0.9,
  });
}

const ring = (layer: Layer, y: number, half: number, metal: Colour, height = 3) =>
  paint_piece(layer, tube(`${-half},${y},${height} ${half},${y},${height}`, 4), plate(metal, height / 2));

export const sword =
  (metal: Colour, grip: Colour, length = 90, jewel?: Colour): Thing =>
  (layer) => {
    const tip = length + 8;
    paint_piece(layer, outline(`-5,9,1 5,9,1 4.2,${tip - 16} 0,${tip},1 -4.2,${tip - 16}`), {
      ...plate(BLADE, 4.8),
      edge_softness: 0.05,
      relief: (pen) => stroke(pen, `0,12 0,${tip * 0.7}`, 2.4, SUNK, 0.9, [1, 0.4]),
      paint: (pen) => fill(pen, outline(`0,9,1 6,9,1 4.4,${tip - 16} 0,${tip},1`), '#7c8ca6', 0.7),
    });
    paint_piece(layer, tube('0,-11,5 0,8,5.4'), hide(grip, 2.6));
    paint_piece(layer, tube('-16,6,5.4 -8,9.4,4 0,8,6 8,9.4,4 16,6,5.4'), plate(metal, 2.6));
    paint_piece(layer, ellipse(0, -14, 4.8), plate(metal, 4));
    if (jewel) paint_piece(layer, ellipse(0, 8.4, 2.6), { ...hide(jewel, 2.4), gloss: 0.8, outline: 0.7 });
  };

/** A curved blade with one edge. */
export const sabre =
  (metal: Colour, grip: Colour, length = 74, blade: Colour = BLADE): Thing =>
  (layer) => {
    const at = (share: number) => 8 + length * share;
    const edge = `-4,8,1 4,8,1 8,${at(0.36)} 5.6,${at(0.72)} -5,${at(1)},1 -4.4,${at(0.7)} -1.6,${at(0.36)}`;
    paint_piece(layer, outline(edge), {
      ...plate(blade, 4.4),
      edge_softness: 0.05,
      paint: (pen) =>
        fill(
          pen,
          outline(`1,8,1 6,8,1 9,${at(0.36)} 7,${at(0.72)} -5,${at(1)},1 1,${at(0.7)} 4,${at(0.36)}`),
          darker(blade, 0.4, '#4a5a7c'),
          0.7,
        ),
    });
    paint_piece(layer, tube('2,-12,4.6 0,8,5.2'), hide(grip, 2.6));
    paint_piece(layer, tube('-9,9,4 0,7,5 9,6,4'), plate(metal, 2.4));
    paint_piece(layer, tube('7,6,2 8.4,-3,2 2,-12,2'), plate(metal, 1.4));
  };

type Crown = 'star' | 'skull' | 'lotus' | 'ankh';

export const staff =
  (crown: Crown, metal: Colour, glow: Colour, wood: Colour): Thing =>
  (layer) => {
    shaft(layer, 52, 116, wood);
    for (const y of [-48, -18, 30]) ring(layer, y, 3.4, metal);
    draw_on(layer, (pen) => spot(pen, 0, -63, 17, 18, glow, crown === 'ankh' ? 0.3 : 0.75));
    draw_within(layer, place(0, -62), () => CROWNS[crown](layer, metal, glow));
  };

const CROWNS: Record<Crown, (layer: Layer, metal: Colour, glow: Colour) => void> = {
  star: (layer, metal, glow) => {
    const rays = outline('0,-14,1 3,-3.4,1 12,0,1 3,3.4,1 0,12,1 -3,3.4,1 -12,0,1 -3,-3.4,1', 2);
    paint_piece(layer, rays, plate(metal, 4));
    paint_piece(layer, ellipse(0, 0, 3.6), {
      material: 'skin',
      colour: lighter(glow, 0.5, '#ffffff'),
      roundness: 3,
      outline: 0.8,
      rim: 0,
    });
  },
  lotus: (layer, metal, glow) => {
    for (const side of [-1, 1])
      for (const [x, y] of [
        [11, -6],
        [7, -11],
      ])
        paint_piece(
          layer,
          outline(`0,9,1 ${side * x * 0.9},4 ${side * x},${y},1 ${side * x * 0.4},0`),
          plate(metal, 2.4),
        );
    paint_piece(layer, ellipse(0, -6, 5.4), { ...hide(glow, 5), gloss: 0.8, outline: 0.9 });
  },
  skull: (layer, _, glow) =>
    paint_piece(layer, outline('0,-11 8,-9 10.4,-1 8,4 6,9 0,11 -6,9 -8,4 -10.4,-1 -8,-9'), {
      material: 'bone',
      colour: '#e3d6b0',
      roundness: 7,
      glaze: (pen) => {
        for (const x of [-3.4, 4]) fill(pen, ellipse(x, 0, 2.8, 3), '#221628');
        for (const x of [-3.4, 4]) spot(pen, x, 0, 3, 3, glow, 1);
        for (const x of [-2.4, 0, 2.4]) stroke(pen, `${x},6 ${x},11`, 0.9, '#4a3038', 1, [1, 1]);
      },
    }),
  ankh: (layer, metal) => {
    paint_piece(layer, ellipse(0, -4, 6.8, 8.4), { ...plate(metal, 2.4), holes: [ellipse(0, -4, 3, 4.6)] });
    paint_piece(layer, tube('-9,5.4,4.4 9,5.4,4.4', 5), plate(metal, 2.2));
  },
};

/** An axe with one or two blades. `up` and `down` measure its shaft from the hand. */
export const axe =
  (metal: Colour, wood: Colour, { up = 52, down = 40, size = 1, double = true } = {}): Thing =>
  (layer) => {
    shaft(layer, up, down, wood, 5.4);
    draw_within(layer, place(0, 10 - up, 0, size), () => {
      for (const side of double ? [1, -1] : [-1]) {
        const at = (x: number) => x * side;
        paint_piece(
          layer,
          outline(
            `${at(2)},-7,1 ${at(10)},-9 ${at(17)},-20,1 ${at(22)},-8 ${at(22)},8 ${at(17)},20,1 ${at(10)},9 ${at(2)},7,1`,
          ),
          {
            ...plate(metal, 6),
            relief: (pen) => {
              stroke(pen, `${at(13.6)},-15 ${at(16.4)},0 ${at(13.6)},15`, 2, SUNK, 0.9, [0.6, 0.6]);
              stroke(pen, `${at(4)},0 ${at(11)},0`, 4, RAISED, 0.7);
            },
          },
        );
      }
      paint_piece(layer, tube('0,-12,7.6 0,12,7.6', 4), plate(darker(metal, 0.25), 3.4));
    });
    for (const y of [-6, -1, 4, 9])
      paint_piece(layer, tube(`-3,${y + 1},2.8 3,${y - 1},2.8`, 4), hide('#5c3520', 1.2));
  };

export const hammer =
  (metal: Colour, trim: Colour, wood: Colour, { up = 46, down = 40 } = {}): Thing =>
  (layer) => {
    shaft(layer, up, down, wood, 6);
    draw_within(layer, place(0, 6 - up), () => {
      paint_piece(layer, outline('-17,-11,1 17,-11,1 20,-8,1 20,8,1 17,11,1 -17,11,1 -20,8,1 -20,-8,1', 2), {
        ...plate(metal, 4),
        relief: (pen) => {
          for (const x of [-11, 11]) stroke(pen, `${x},-12 ${x},12`, 2.4, SUNK, 1, [1, 1]);
        },
        paint: (pen) => fill(pen, outline('0,-7,1 7,0,1 0,7,1 -7,0,1', 2), trim),
      });
    });
  };

/** A spear; with `prongs` a trident, with one edge a glaive. */
export const spear =
  (metal: Colour, wood: Colour, kind: 'spear' | 'trident' | 'glaive' | 'scythe'): Thing =>
  (layer) => {
    shaft(layer, 46, 116, wood, 4.6);
    ring(layer, -44, 3.4, metal, 4);
    draw_within(layer, place(0, -46), () => {
      if (kind === 'trident') {
        paint_piece(
          layer,
          tube('-11,-22,1 -12,-9,4.4 -6,0,4.6 0,2,5 6,0,4.6 12,-9,4.4 11,-22,1', 8),
          plate(metal, 2),
        );
        paint_piece(layer, outline('-3,2,1 -3.4,-14 0,-30,1 3.4,-14 3,2,1'), plate(metal, 2.6));
      } else if (kind === 'glaive') {
        paint_piece(layer, outline('-3,6,1 -5,-8 -1,-22 10,-32,1 9.4,-16 4.4,-4 4,6,1'), plate(metal, 3));
        paint_piece(layer, outline('-2,3,1 -14,-8,1 -4,-7,1', 3), plate(metal, 2));
      } else if (kind === 'scythe') {
        paint_piece(layer, outline('3,2,1 3,-9,1 -12,-12 -28,-4 -38,12,1 -24,0 -10,-2'), {
          ...plate(metal, 3.4),
          edge_softness: 0.08,
        });
      } else paint_piece(layer, outline('-3,6,1 -7,-8 0,-30,1 7,-8 3,6,1'), plate(metal, 3));
    });
  };

/** The string towards the body, or drawn to a point. */
export const bow =
  (wood: Colour, trim: Colour, drawn_to?: Point): Thing =>
  (layer) => {
    const bend = drawn_to ? 8 : 0;
    const [x, y] = drawn_to ?? [-11 - bend, 2];
    const half = drawn_to ? 52 : 60;
    const line = `${-12 - bend},${-half} ${x},${y} ${-12 - bend},${half + 2}`;
    const string = outline(`${line.replace(/ /g, ',1 ')},1 ${x},${y},1`, 1);
    draw_on(layer, (pen) => {
      pen.lineJoin = 'round';
      for (const [width, colour] of [
        [2, '#2a1c26'],
        [1, '#f4ead2'],
      ] as const) {
        pen.lineWidth = width;
        pen.strokeStyle = colour;
        pen.beginPath();
        for (const [px, py] of string) pen.lineTo(px, py);
        pen.stroke();
      }
    });
    const limb = `${-14 - bend},${-half - 4},2.6 ${-3 - bend / 2},${-half * 0.76},4.4 4,${-half * 0.36},5.6 0,0,6.4 4,${half * 0.4},5.6 ${-3 - bend / 2},${half * 0.8},4.4 ${-14 - bend},${half + 6},2.6`;
    paint_piece(layer, tube(limb, 10), { material: 'wood', colour: wood, roundness: 2.8, outline: 0.9 });
    for (const share of [-0.5, 0.54]) ring(layer, half * share, 3.2, trim, 3.4);
    paint_piece(layer, tube('0,-7,7 0,7,7', 5), hide('#5c3520', 2.8));
    if (drawn_to) arrow(layer, drawn_to, [9, 0]);
  };

function arrow(layer: Layer, [x, y]: Point, [tip_x, tip_y]: Point) {
  const length = Math.hypot(tip_x - x, tip_y - y);
  draw_within(layer, place(x, y, Math.atan2(tip_y - y, tip_x - x)), () => {
    paint_piece(layer, tube(`0,0,2.2 ${length},0,2.2`, 4), {
      material: 'wood',
      colour: '#c89a5c',
      roundness: 1.2,
      outline: 0.6,
    });
    paint_piece(
      layer,
      outline(`${length - 2},-3.4,1 ${length + 8},0,1 ${length - 2},3.4,1`),
      plate(BLADE, 2),
    );
  });
}

/** Arrows that stand in a quiver, seen from their feathers. */
export const arrows =
  (feathers: Colour): Thing =>
  (layer) => {
    for (const [x, turn] of [
      [-5, -0.16],
      [0, 0],
      [5, 0.14],
    ])
      draw_within(layer, place(x, 0, turn), () => {
        paint_piece(layer, tube('0,24,2.2 0,-14,2.2', 4), {
          material: 'wood',
          colour: '#c89a5c',
          outline: 0.6,
        });
        for (const side of [-1, 1])
          paint_piece(layer, outline(`0,-14,1 ${side * 4.4},-11,1 ${side * 4.4},1,1 0,4,1`, 3), {
            material: 'cloth',
            colour: side < 0 ? lighter(feathers, 0.2) : feathers,
            roundness: 2,
            outline: 0.6,
          });
      });
  };

/** A flame that burns on nothing, or a ball of light. */
export const light =
  (glow: Colour, kind: 'flame' | 'orb'): Thing =>
  (layer) =>
    draw_on(layer, (pen) => {
      spot(pen, 0, -22, 17, 27, glow, 0.62);
      if (kind === 'orb') {
        spot(pen, 0, -22, 15, 15, lighter(glow, 0.4, '#ffffff'), 0.9);
        fill(pen, ellipse(0, -22, 8), lighter(glow, 0.25, '#ffffff'));
        spot(pen, -2, -24, 8, 8, '#ffffff', 1);
        for (const [x, y, size] of [
          [-12, -32, 1.5],
          [10, -38, 1.8],
          [13, -16, 1.3],
          [-11, -10, 1.2],
          [2, -44, 1.4],
        ])
          fill(
            pen,
            outline(
              `${x},${y - size * 2.4},1 ${x + size * 0.6},${y},1 ${x},${y + size * 2.4},1 ${x - size * 0.6},${y},1`,
              2,
            ),
            '#ffffff',
          );
        return;
      }
      const tongues = [
        [
          darker(glow, 0.25, '#8a1a10'),
          '0,-4 9,-8 11.4,-18 6,-27 8,-36,1 1,-30 -1,-47,1 -8,-34 -6,-26 -12,-30,1 -11,-16 -8,-8',
        ],
        [glow, '0,-5 7,-9 8.4,-17 3.6,-25 3,-32,1 -2,-27 -3,-38,1 -6,-28 -8.4,-18 -6,-9'],
        [lighter(glow, 0.75, '#ffffff'), '0,-6 4.4,-10 4.6,-16 0.6,-25,1 -4.6,-17 -4,-10'],
      ] as const;
      for (const [colour, shape] of tongues) fill(pen, outline(shape), colour, 0.94);
    });

/** The signs of a king of the river. */
export const crook =
  (gold: Colour, blue: Colour): Thing =>
  (layer) =>
    paint_piece(layer, tube('0,22,5 0,-20,5 0,-34,5 8,-42,4.6 14,-34,4.2 10,-27,3.4', 10), {
      ...plate(gold, 2.4),
      paint: (pen) => {
        for (let y = 18; y > -32; y -= 8) stroke(pen, `-4,${y} 4,${y}`, 3.6, blue, 1, [1, 1]);
      },
    });

export const flail =
  (gold: Colour, blue: Colour): Thing =>
  (layer) => {
    for (const [x, y] of [
      [-17, -12],
      [-11, -9],
      [-5, -10],
    ])
      paint_piece(layer, tube(`0,-38,2.4 ${x * 0.7},-33,3 ${x},${y - 10},3.6 ${x},${y},4.4`, 8), {
        ...plate(gold, 2),
        paint: (pen) => {
          for (let at = -34; at < y; at += 7)
            stroke(pen, `${x - 4},${at} ${x + 4},${at}`, 3, blue, 1, [1, 1]);
        },
      });
    paint_piece(layer, tube('0,22,5 0,-38,4.6'), {
      ...plate(gold, 2.4),
      paint: (pen) => {
        for (let y = 18; y > -36; y -= 8) stroke(pen, `-4,${y} 4,${y}`, 3.6, blue, 1, [1, 1]);
      },
    });
  };
