// Feathered wings: a bent arm, and a fan of flight feathers under rows of smaller ones.

import { type Colour, darker, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Random, seeded_random } from '../../tools/random.ts';
import {
  type CurvePoint,
  line_through,
  outline,
  type Point,
  type SpinePoint,
  tube,
} from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

export interface Plumage {
  vane: Colour;
  tip: Colour;
  root: Colour;
  /** How much lighter the feathers are than the lighting alone would make them. */
  light: number;
}

/**
 * Paints one feather: a bent shaft with barbs, a narrow vane towards the leading edge and a wide one behind, which has
 * a notch unless `splits` is 0.
 */
export function feather(
  layer: Layer,
  root: Point,
  angle: number,
  length: number,
  width: number,
  bend: number,
  look: Plumage,
  random: Random,
  splits = 1,
) {
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  // `along` runs from 0 to 1 on the shaft, `side` from -1 (leading edge) to 1 (trailing edge).
  const at = (along: number, side: number): Point => {
    const across = side * width * 0.5 + bend * length * along * along;
    return [root[0] + cos * along * length - sin * across, root[1] + sin * along * length + cos * across];
  };
  const p = (along: number, side: number, corner?: 1): CurvePoint => [...at(along, side), corner ?? 0];
  const cut = 0.62 + 0.2 * random();
  const notch: CurvePoint[] = splits
    ? [p(cut + 0.035, 0.98, 1), p(cut - 0.02, 0.62, 1), p(cut + 0.005, 1.05, 1)]
    : [];
  const shape = outline(
    [
      p(0, -0.25),
      p(0.2, -0.62),
      p(0.6, -0.78),
      p(0.87, -0.62),
      p(0.98, -0.2),
      p(1, 0.12),
      p(0.94, 0.62),
      p(0.84, 0.94),
      ...notch,
      p(0.45, 1.02),
      p(0.15, 0.7),
      p(0, 0.3),
    ],
    7,
  );
  const barbs = Math.round(length / 5);
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: look.vane,
    roundness: width * 0.42,
    bulge: 0.5,
    outline: Math.min(1.1, 0.45 + width * 0.03),
    outline_colour: darker(mix(look.vane, '#5a5a90', 0.45), 0.62),
    shadow: 0.42,
    shadow_blur: 0.5 + width * 0.08,
    rim: 0.15,
    exposure: look.light,
    brush: 0.25,
    relief_height: 1.3,
    relief_blur: 0.3,
    relief: (pen) => {
      for (let barb = 0; barb < barbs; barb++) {
        const t = 0.06 + (0.9 * barb) / barbs;
        stroke(
          pen,
          [at(t, 0), at(t + 0.05, 0.5), at(t + 0.13, 1.05)],
          0.9,
          barb % 2 ? SUNK : RAISED,
          0.24,
          [0.6, 0.6],
        );
        stroke(pen, [at(t, 0), at(t + 0.1, -0.8)], 0.8, barb % 2 ? SUNK : RAISED, 0.2, [0.6, 0.6]);
      }
      stroke(pen, [at(0, 0), at(0.33, 0), at(0.66, 0), at(0.97, 0)], 1.5, RAISED, 1, [1, 0.2]);
    },
    paint: (pen) => {
      const [tip_x, tip_y] = at(0.97, 0.1);
      spot(pen, tip_x, tip_y, length * 0.3, Math.max(width, length * 0.2), look.tip, 0.85, angle);
      const [root_x, root_y] = at(0.02, 0);
      spot(pen, root_x, root_y, length * 0.5, width * 1.4, look.root, 0.6, angle);
      stroke(
        pen,
        [at(0, 0.14), at(0.33, 0.14), at(0.66, 0.14), at(0.95, 0.1)],
        1,
        darker(look.vane, 0.5, '#5c4a6a'),
        0.55,
        [1, 0.2],
      );
      stroke(pen, [at(0, 0), at(0.33, 0), at(0.66, 0), at(0.96, 0)], 0.9, '#fffaf0', 0.9, [1, 0.2]);
    },
  });
}

/** The bones of a wing, and the fan of its flight feathers. */
export interface Wing {
  shoulder: Point;
  elbow: Point;
  wrist: Point;
  tip: Point;
  /** Direction (in degrees) and length of the feathers along the arm, from the wing's tip to the body. */
  fan: readonly (readonly [degrees: number, length: number])[];
  /** 1 when the feathers point to the left, -1 when they point to the right. Either way they bend down. */
  side: 1 | -1;
  size: number;
}

const along_line = (points: readonly Point[], t: number): Point => {
  const last = points.length - 1;
  const index = Math.min(last - 1, Math.floor(t * last));
  const part = t * last - index;
  return [
    points[index][0] + (points[index + 1][0] - points[index][0]) * part,
    points[index][1] + (points[index + 1][1] - points[index][1]) * part,
  ];
};

/**
 * Paints the whole wing, or only a tuft of feathers on part of its arm. The tuft fills the gap when the wing is turned.
 */
export function wing(layer: Layer, w: Wing, tuft?: readonly [from: number, to: number]) {
  const random = seeded_random(41);
  const arm = line_through([w.tip, w.wrist, w.elbow, w.shoulder], 16);
  const fan_at = (t: number) => {
    const x = t * (w.fan.length - 1);
    const i = Math.min(w.fan.length - 2, Math.floor(x));
    const s = x - i;
    return [
      w.fan[i][0] + (w.fan[i + 1][0] - w.fan[i][0]) * s,
      w.fan[i][1] + (w.fan[i + 1][1] - w.fan[i][1]) * s,
    ] as const;
  };
  const row = (
    count: number,
    from: number,
    to: number,
    reach: number,
    width: number,
    look: Plumage,
    off: number,
    splits: number,
    spread = 1,
  ) => {
    // From the body outwards: each feather lies on the one before it and throws its shadow there.
    for (let index = count - 1; index >= 0; index--) {
      const t = from + ((to - from) * index) / (count - 1);
      const [degrees, length] = fan_at(t);
      const angle = ((degrees + (random() - 0.5) * 5 * spread) * Math.PI) / 180;
      const [x, y] = along_line(arm, t);
      const root: Point = [x + Math.cos(angle) * off, y + Math.sin(angle) * off];
      feather(
        layer,
        root,
        angle,
        length * reach * (0.95 + 0.1 * random()),
        width * w.size,
        0.07 * w.side * -1,
        look,
        random,
        splits && random() < 0.6 ? 1 : 0,
      );
    }
  };
  const flight: Plumage = { vane: '#f3e8d2', tip: '#d2954c', root: '#8a84b0', light: 0.06 };
  const covert: Plumage = { vane: '#faf3e4', tip: '#eec096', root: '#9a94bc', light: 0.14 };
  const small: Plumage = { vane: '#fffaf0', tip: '#f8dfc4', root: '#b4aed0', light: 0.22 };
  if (tuft) {
    row(5, ...tuft, 0.54, 20, flight, 0, 0);
    row(5, ...tuft, 0.36, 16, covert, 0, 0);
    return;
  }
  row(16, 0, 1, 1, 24, flight, 0, 1);
  row(14, 0.02, 1, 0.5, 20, covert, 0, 0);
  row(15, 0, 1, 0.3, 16, small, 0, 0);
  // The arm itself, thick at the shoulder, under three rows of small feathers.
  const bones = Array.from({ length: 9 }, (_, index): SpinePoint => {
    const t = index / 8;
    return [...along_line(arm, t), w.size * (9 + 17 * Math.sin(Math.PI * (0.12 + 0.6 * t)))];
  });
  paint_piece(layer, tube(bones), {
    material: 'cloth',
    colour: '#e9dfce',
    roundness: 9 * w.size,
    outline: 1,
    shadow: 0.5,
  });
  for (const [off, length, width] of [
    [4, 18, 13],
    [-1, 17, 12],
    [-6.5, 15, 11],
  ]) {
    for (let index = 19; index >= 0; index--) {
      const t = index / 19;
      const [x, y] = along_line(arm, t);
      const [nx, ny] = along_line(arm, Math.max(0, t - 0.03));
      const [px, py] = along_line(arm, Math.min(1, t + 0.03));
      const outward = Math.atan2(ny - py, nx - px);
      const thick = (0.45 + 0.55 * Math.sin(Math.PI * (0.12 + 0.6 * t))) * w.size;
      const back = outward - (Math.PI / 2) * w.side;
      const angle = outward - (0.35 + off * 0.05) * w.side + (random() - 0.5) * 0.25;
      feather(
        layer,
        [x + Math.cos(back) * off * thick, y + Math.sin(back) * off * thick],
        angle,
        length * thick * 1.2,
        width * thick,
        0,
        small,
        random,
        0,
      );
    }
  }
}
