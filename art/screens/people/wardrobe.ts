// What heroes wear. They stand upright, turned a little to the right, 180 units high, the feet at y 0. Every piece
// takes its colours from the hero's people.
import { boot, boot_top, knee_plate, WORN_LEATHER } from '../../models/shared/boots.ts';
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { chain_mail, fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, type Point, type Polygon, place, tube } from '../../tools/shapes.ts';
import { fold, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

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

const cloth = (colour: Colour, roundness = 8): PieceStyle => ({
  material: 'cloth',
  colour,
  roundness,
  relief_height: 6,
  relief_blur: 0.8,
  lip: { width: 1, opacity: 0.25 },
});
export const plate = (colour: Colour, roundness = 8): PieceStyle => ({
  material: 'metal',
  colour,
  roundness,
  relief_height: 2,
  lip: { width: 1, opacity: 0.6 },
});
export const hide = (colour: Colour, roundness = 6): PieceStyle => ({
  material: 'leather',
  colour,
  roundness,
  relief_height: 3,
  lip: WORN_LEATHER,
});
export const skin_of = (colour: Colour, roundness = 9): PieceStyle => ({
  material: 'skin',
  colour,
  roundness,
  relief_height: 7,
  relief_blur: 0.9,
});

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

const NEAR_THIGH = '-7,-94,22 -10,-71,20 -11,-51,15';
const NEAR_SHIN = '-11,-53,15 -15,-34,16 -14,-12,10';
const FAR_THIGH = '9,-94,21 13,-71,19 14,-52,14';
const FAR_SHIN = '14,-54,14 14,-36,15 12,-16,9.5';

interface LegWear {
  thigh: PieceStyle;
  shin: PieceStyle;
  boots?: Colour;
  knees?: Colour;
}

/** Both legs, the far one first and darker. */
export function legs(layer: Layer, { thigh, shin, boots, knees }: LegWear) {
  const shade = (style: PieceStyle): PieceStyle => ({
    ...style,
    colour: darker(style.colour, 0.28, '#1c2340'),
  });
  const creases = (pen: Pen) => {
    for (const y of [-84, -70, -58]) fold(pen, `-20,${y} -8,${y + 3} 4,${y}`, 2.6);
    for (const y of [-84, -70, -58]) fold(pen, `4,${y} 14,${y + 3} 24,${y}`, 2.4);
  };
  paint_piece(layer, tube(FAR_THIGH), { ...shade(thigh), relief: creases });
  if (boots) draw_within(layer, place(13, -4, 0, 0.92), () => boot(layer, darker(boots, 0.25, '#1c2340')));
  paint_piece(layer, tube(FAR_SHIN), shade(shin));
  if (knees)
    draw_within(layer, place(14.6, -54, 0, 0.85), () => knee_plate(layer, darker(knees, 0.25, '#1c2340')));
  paint_piece(layer, tube(NEAR_THIGH), { ...thigh, relief: creases });
  if (boots) draw_within(layer, place(-14, 1), () => boot(layer, boots));
  paint_piece(layer, tube(NEAR_SHIN), shin);
  if (boots && !knees)
    draw_within(layer, place(-12.6, -45, 0.08), () => boot_top(layer, 19, 10, lighter(boots, 0.14)));
  if (knees) draw_within(layer, place(-10.6, -53, 0.05), () => knee_plate(layer, knees));
}

/** Bare feet in sandals. */
export function sandals(layer: Layer, skin: Colour, straps: Colour) {
  for (const [x, y, shade] of [
    [12, -4, 0.25],
    [-14, 1, 0],
  ]) {
    draw_within(layer, place(x, y), () => {
      const foot = outline('-6,-16 4,-16 7,-10 15,-6.4 23,-3.4 23.6,0,1 -7.6,0,1 -8,-7');
      paint_piece(layer, foot, { ...skin_of(darker(skin, shade, '#1c2340'), 5), open_at: [[-1, -16, 9]] });
      paint_piece(layer, outline('-8.6,-0.6,1 24.4,-0.6,1 23,2 -8,2.4'), {
        ...hide(straps, 1.4),
        outline: 0.8,
      });
      for (const strap of ['-8,-9,2.4 0,-7,2.6 8,-10,2.4', '6,-1,2.4 11,-6,2.6 17,-6,2.4']) {
        paint_piece(layer, tube(strap, 5), { ...hide(straps, 1.2), outline: 0.6 });
      }
    });
  }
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

export interface ArmWear {
  upper: PieceStyle;
  fore: PieceStyle;
  hand: PieceStyle;
  /** A wide sleeve that hangs from the wrist. */
  wide?: Colour;
  bracer?: PieceStyle;
}

/** The near arm rests on the belt; the far one holds a weapon that stands at x 40. */
const ARMS = {
  near: {
    upper: '-23,-133,15 -31,-120,14 -34,-107,12.4',
    fore: '-34,-109,13 -28,-98,12 -18,-92,9',
    hand: [-16, -91],
  },
  far: {
    upper: '23,-132,14 31,-122,13.4 34,-112,12',
    fore: '34,-113,12.4 38,-106,11 40,-99,8.6',
    hand: [40, -98],
  },
} as const;

export function arm(layer: Layer, side: 'near' | 'far', sex: Sex, wear: ArmWear) {
  const { upper, fore } = ARMS[side];
  const slim = sex === 'woman' ? 0.84 : 1;
  const limb = (points: string): Polygon =>
    tube(
      points.split(' ').map((point) => {
        const [x, y, width] = point.split(',').map(Number);
        return [sex === 'woman' ? x * 0.92 + (side === 'far' ? 3.2 : -1) : x, y, width * slim] as const;
      }),
    );
  const bulges = (pen: Pen) => {
    const [x, y] = upper.split(' ')[1].split(',').map(Number);
    spot(pen, x - 2, y + 2, 5, 8, RAISED, 0.6, 0.3);
  };
  paint_piece(layer, limb(upper), { ...wear.upper, relief: bulges });
  paint_piece(layer, limb(fore), wear.fore);
  const [wrist_x, wrist_y] = ARMS[side].hand;
  if (wear.wide) {
    const sleeve =
      side === 'near'
        ? '-39,-112 -29,-106 -14,-98 -13,-84,1 -24,-70,1 -38,-80 -43,-98'
        : '29,-117 42,-112 45,-98 43,-74,1 32,-84 27,-100';
    paint_piece(layer, outline(sleeve), {
      ...cloth(wear.wide, 6),
      relief: (pen) => fold(pen, side === 'near' ? '-38,-104 -30,-92 -24,-74' : '34,-112 37,-96 40,-78', 4),
    });
  }
  if (wear.bracer) {
    const guard = side === 'near' ? '-33,-106,14.5 -27,-98,13.4' : '35,-111,13.4 38.6,-104,12.2';
    paint_piece(layer, tube(guard, 6, false), { ...wear.bracer, outline: 1 });
  }
  return [wrist_x, wrist_y] as Point;
}

/** Steel, bone, leaves or thorns on the shoulders. */
export function pauldron(layer: Layer, side: 'near' | 'far', style: PieceStyle, trim: Colour, spikes = 0) {
  const [x, lean, size] = side === 'near' ? [-24, -0.25, 1] : [23, 0.35, 0.84];
  draw_within(layer, place(x, -134, lean, size), () => {
    for (let spike = 0; spike < spikes; spike++) {
      const at = (spike / Math.max(1, spikes - 1) - 0.5) * 20;
      paint_piece(layer, outline(`${at - 4},-8,1 ${at * 1.7},-26,1 ${at + 4},-8,1`), {
        ...style,
        roundness: 3,
      });
    }
    for (const drop of [9, 4.6]) {
      paint_piece(
        layer,
        outline(`-14,${drop - 4} 0,${drop - 8} 14,${drop - 4} 13,${drop + 3} 0,${drop + 6} -13,${drop + 3}`),
        { ...style, roundness: 4 },
      );
    }
    paint_piece(layer, outline('-15,2 -13,-9 0,-14.5 13,-9 15,2 0,6'), {
      ...style,
      roundness: 11,
      relief: (pen) => {
        for (const ridge of [-8, 0, 8])
          stroke(pen, `${ridge * 0.4},-14 ${ridge},-6 ${ridge * 1.2},4`, 2.4, RAISED, 0.7, [0.2, 0.9]);
      },
      paint: (pen) => stroke(pen, '-15,1.4 0,4.6 15,1.4', 2.6, trim, 0.95, [1, 1]),
    });
    rivet(layer, -9, 0.8, 1.3, trim);
    rivet(layer, 9, 0.8, 1.3, trim);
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

export const mail_style = (): PieceStyle => chain_mail(0, -115, 60, 4.2, 0.05);
