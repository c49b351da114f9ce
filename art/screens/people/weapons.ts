// The weapons that heroes hold, with the middle of the hand at the origin. Staffs, axes and bows stand upright there,
// about 118 above the ground. The blade of a sword points down, or up with `raised`.
import { skull } from '../../models/shared/skull.ts';
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { hide, plate } from './fabrics.ts';

const BLADE = '#c6d0de';

/** Paints a thing in a hero's hand. `other_hand` is where the other hand is, which may hold on to the thing as well. */
export type Thing = (layer: Layer, other_hand: Point) => void;

export const raised =
  (thing: Thing): Thing =>
  (layer, [x, y]) =>
    draw_within(layer, place(0, 0, Math.PI), () => thing(layer, [-x, -y]));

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
  (metal: Colour, grip: Colour, jewel: Colour, { length = 90, hands = 1 } = {}): Thing =>
  (layer) => {
    const tip = length + 8;
    const end = hands === 2 ? -22 : -11;
    paint_piece(layer, outline(`-5,9,1 5,9,1 4.2,${tip - 16} 0,${tip},1 -4.2,${tip - 16}`), {
      ...plate(BLADE, 4.8),
      edge_softness: 0.16,
      relief: (pen) => stroke(pen, `0,12 0,${tip * 0.7}`, 2.4, SUNK, 0.9, [1, 0.4]),
      paint: (pen) => fill(pen, outline(`0,9,1 6,9,1 4.4,${tip - 16} 0,${tip},1`), '#7c8ca6', 0.7),
    });
    paint_piece(layer, tube(`0,${end},5 0,8,5.4`), hide(grip, 2.6));
    paint_piece(layer, tube('-16,6,5.4 -8,9.4,4 0,8,6 8,9.4,4 16,6,5.4'), plate(metal, 2.6));
    paint_piece(layer, ellipse(0, end - 3, 4.8), plate(metal, 4));
    paint_piece(layer, ellipse(0, 8.4, 2.6), { ...hide(jewel, 2.4), gloss: 0.8, outline: 0.7 });
  };

/** A curved blade with one edge. */
export const sabre =
  (metal: Colour, grip: Colour, length = 74, blade: Colour = BLADE): Thing =>
  (layer) => {
    const at = (share: number) => 8 + length * share;
    const edge = `-4,8,1 4,8,1 8,${at(0.36)} 5.6,${at(0.72)} -5,${at(1)},1 -4.4,${at(0.7)} -1.6,${at(0.36)}`;
    paint_piece(layer, outline(edge), {
      ...plate(blade, 4.4),
      edge_softness: 0.16,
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
    for (const y of [-48, -20, 32]) ring(layer, y, 2.8, metal, 2.6);
    draw_on(layer, (pen) => spot(pen, 0, -63, 15.6, 18, glow, crown === 'ankh' ? 0.3 : 0.75));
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
  skull: (layer, _, glow) => draw_within(layer, place(-0.6, 0, 0.06, 0.26), () => skull(layer, { glow })),
  ankh: (layer, metal) => {
    paint_piece(layer, ellipse(0, -4, 6.8, 8.4), { ...plate(metal, 2.4), holes: [ellipse(0, -4, 3, 4.6)] });
    paint_piece(layer, tube('-9,5.4,4.4 9,5.4,4.4', 5), plate(metal, 2.2));
  },
};

/** An axe with one or two blades. `up` and `down` measure its shaft from the hand. */
export const axe =
  (metal: Colour, wood: Colour, { up = 52, down = 40, size = 1, blades = [1, -1] } = {}): Thing =>
  (layer) => {
    shaft(layer, up, down, wood, 5.4);
    draw_within(layer, place(0, 10 - up, 0, size), () => {
      for (const side of blades) {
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
  (metal: Colour, trim: Colour, wood: Colour, { up = 46, down = 40, size = 1 } = {}): Thing =>
  (layer) => {
    shaft(layer, up, down, wood, 6);
    draw_within(layer, place(0, 6 - up, 0, size), () => {
      paint_piece(layer, outline('-17,-11,1 17,-11,1 20,-8,1 20,8,1 17,11,1 -17,11,1 -20,8,1 -20,-8,1', 2), {
        ...plate(metal, 4),
        relief: (pen) => {
          for (const x of [-11, 11]) stroke(pen, `${x},-12 ${x},12`, 2.4, SUNK, 1, [1, 1]);
        },
        paint: (pen) => fill(pen, outline('0,-7,1 7,0,1 0,7,1 -7,0,1', 2), trim),
      });
    });
  };

/** A long shaft with one of four heads. */
export const spear =
  (metal: Colour, wood: Colour, kind: 'spear' | 'trident' | 'glaive' | 'scythe'): Thing =>
  (layer) => {
    shaft(layer, 41, 116, wood, 4.6);
    ring(layer, -39, 3.4, metal, 4);
    draw_within(layer, place(0, -41), () => {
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

/** A bow. Its string is on the side of the body, or the other hand draws it with an arrow on it. */
export const bow =
  (wood: Colour, trim: Colour, is_drawn = false): Thing =>
  (layer, other_hand) => {
    const bend = is_drawn ? 8 : 0;
    const [x, y]: Point = is_drawn ? other_hand : [-11, 2];
    const half = is_drawn ? 52 : 60;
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
    for (const share of [-0.5, 0.54]) ring(layer, half * share, 2.6, trim, 2.6);
    paint_piece(layer, tube('0,-7,7 0,7,7', 5), hide('#5c3520', 2.8));
    if (is_drawn) arrow(layer, other_hand, [9, 0]);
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

/** Arrows in a quiver, of which only the feathered ends show. */
export const arrows = (feathers: Colour) => (layer: Layer) => {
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
