// Horns, claws, and hands that open to tear.
import { type Colour, css, darker } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, line_through, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { type FleshStyle, flesh } from './flesh.ts';

export interface HornStyle extends Partial<PieceStyle> {
  colour: Colour;
  root: Colour;
  tip: Colour;
  /** Rings across the horn; 0 for a smooth claw. */
  rings?: number;
  /** True when the tip glows by itself. */
  hot?: boolean;
}

/** Paints a horn, a spike or a claw along a spine. Root, middle and tip have a colour each. */
export function horn(layer: Layer, spine: string, style: HornStyle) {
  const { root, tip, rings = 0, hot, ...piece } = style;
  const points = spine.split(' ').map((point) => point.split(',').map(Number));
  const [from, to] = [points[0], points[points.length - 1]];
  const width = Math.max(...points.map(([, , wide]) => wide));
  const slope = (pen: Pen, stops: readonly (readonly [number, string])[]) => {
    const gradient = pen.createLinearGradient(from[0], from[1], to[0], to[1]);
    for (const [share, colour] of stops) gradient.addColorStop(share, colour);
    pen.fillStyle = gradient;
    pen.fillRect(-999, -999, 1998, 1998);
  };
  const along = line_through(
    points.map(([x, y]): CurvePoint => [x, y]),
    8,
  );
  const across = (share: number): Point[] => {
    const index = Math.max(1, Math.min(along.length - 2, Math.round(share * (along.length - 1))));
    const [x, y] = along[index];
    const [ax, ay] = along[index - 1];
    const [bx, by] = along[index + 1];
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const [dx, dy] = [((bx - ax) / length) * width * 0.6, ((by - ay) / length) * width * 0.6];
    return [
      [x - dy, y + dx],
      [x + dx * 0.35, y + dy * 0.35],
      [x + dy, y - dx],
    ];
  };
  paint_piece(layer, tube(spine, 8), {
    material: 'bone',
    roundness: width * 0.5,
    outline: 1,
    outline_colour: '#1c0a14',
    gloss: 0.6,
    relief_height: width * 0.16,
    relief_blur: width * 0.04,
    ...piece,
    relief: (pen) => {
      for (let ring = 0; ring < rings; ring++) {
        const share = 0.08 + (0.72 * ring) / rings;
        stroke(pen, across(share), width * 0.2, SUNK, 0.8, [1, 1]);
        stroke(pen, across(share + 0.35 / rings), width * 0.2, RAISED, 0.6, [1, 1]);
      }
    },
    paint: (pen) =>
      slope(pen, [
        [0, css(root)],
        [0.45, css(style.colour)],
        [1, css(tip)],
      ]),
    ...(hot && {
      glaze: (pen) =>
        slope(pen, [
          [0.3, 'rgba(255,70,16,0)'],
          [0.62, 'rgba(255,106,20,.75)'],
          [0.86, 'rgba(255,196,60,.95)'],
          [1, 'rgba(255,246,190,1)'],
        ]),
    }),
  });
}

/**
 * Paints a finger or a toe from its root on: two links, then a claw. `curl` bends each joint, in degrees, clockwise.
 */
export function digit(
  layer: Layer,
  [x, y, direction, size = 1]: readonly [x: number, y: number, direction: number, size?: number],
  curl: number,
  long: number,
  skin: FleshStyle,
  claw: HornStyle,
  /** 0 is a fleshy finger, 1 nothing but bones. */
  bony = 0,
) {
  draw_within(layer, place(x, y, (direction * Math.PI) / 180, size), () => {
    const turn = (curl * Math.PI) / 180;
    const [ex, ey] = [11 + Math.cos(turn) * 9, Math.sin(turn) * 9];
    const tip = (share: number, more: number) =>
      `${ex + Math.cos(turn + more) * long * share},${ey + Math.sin(turn + more) * long * share}`;
    const root = `${ex - Math.cos(turn) * 3},${ey - Math.sin(turn) * 3}`;
    const [shaft, knuckle] = [6.6 - 3.4 * bony, 7.8 - 2 * bony];
    horn(
      layer,
      `${root},${knuckle - 0.8} ${tip(0.5, turn * 0.4)},${shaft - 1.2 + bony} ${tip(1, turn * 0.75)},0.4`,
      claw,
    );
    const half_way = `${(11 + ex) / 2},${ey / 2}`;
    flesh(
      layer,
      tube(
        `-3,0,${knuckle} 4,0,${shaft} 11,0,${knuckle} ${half_way},${shaft} ${ex},${ey},${knuckle - 0.6}`,
        6,
      ),
      {
        ...skin,
        roundness: 3.6,
        outline: 0.9,
        shadow: 0.35,
        relief_height: 2.4,
        muscles: ['7,-0.6,2 11,-0.8,7 15,0.4,2'],
      },
    );
  });
}

export interface ClawStyle {
  skin: FleshStyle;
  claw: HornStyle;
  /** Directions of the fingers in degrees, the farthest finger first; 0 continues the direction of the hand. */
  fan: readonly number[];
  curl: number;
  /** Length of the claws; a finger is 20 long. */
  long: number;
  thumb: readonly [direction: number, curl: number];
  bony?: number;
}

/** Paints a hand that opens to tear. The wrist lies at the origin, the hand points right, palm and thumb are below. */
export function claw_hand(layer: Layer, { skin, claw, fan, curl, long, thumb, bony = 0 }: ClawStyle) {
  const last = fan.length - 1;
  const finger = (index: number) => {
    const share = index / last;
    const middle = Math.sin(share * Math.PI);
    digit(
      layer,
      [12 + middle * 3, -7 + share * 12, fan[index], 0.92 + middle * 0.14],
      curl,
      long,
      skin,
      claw,
      bony,
    );
  };
  digit(layer, [5, 6, thumb[0], 0.9], thumb[1], long, skin, claw, bony);
  for (let index = 0; index < last; index++) finger(index);
  flesh(layer, outline('-6,-6 4,-8.6 14,-10.4 19,-6 19,5 13,9 4,8.6 -6,6'), {
    ...skin,
    roundness: 6,
    outline: 1,
    relief_height: 5,
    muscles: ['0,-3,2 10,-6,5 18,-7,3', '0,0,2 10,-1,5 19,-1,3', '0,3,2 10,4,5 18,5,3'],
    ...(bony && { colour: darker(skin.colour, 0.55, '#1c3a5c') }),
  });
  if (bony)
    for (const y of [-7, -2.6, 1.6, 5])
      flesh(layer, tube(`-5,${y * 0.5},4 5,${y * 0.8},2.6 15,${y},4.6`, 6), {
        ...skin,
        roundness: 2,
        outline: 0.7,
      });
  finger(last);
}
