// Legs in trousers and boots, with a cuff below the knee.
import { type Colour, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, place, tube } from '../../tools/shapes.ts';
import { fold, spot } from '../../tools/strokes.ts';
import { boot, boot_top, knee_plate, WORN_LEATHER } from './boots.ts';
import { sleeve } from './cloth.ts';

export interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  size: number;
}

/** Returns the angle (in radians) at which a cuff or a knee plate lies across the shin. */
const tilt = ({ knee, ankle }: Leg) => Math.atan2(knee[0] - ankle[0], ankle[1] - knee[1]);

const crease = (x: number, y: number) => `${x - 8},${y - 3} ${x},${y} ${x + 9},${y - 4}`;

export const booted_foot = (layer: Layer, { ankle: [x, y], size }: Leg, colour: Colour) =>
  draw_within(layer, place(x, y + 18, 0, size), () => boot(layer, colour));

/**
 * Paints a shin in a boot. The cuff lies at the share `cuff` of the way from knee to ankle; the trousers show above it.
 */
export function booted_shin(layer: Layer, leg: Leg, colour: Colour, trousers: Colour, cuff: number) {
  const { knee, ankle, size } = leg;
  const [x, y] = ankle;
  const at = (share: number, width: number) =>
    `${knee[0] + (x - knee[0]) * share - Math.sin(share * Math.PI) * 2},${knee[1] + (y - knee[1]) * share},${width * size}`;
  sleeve(layer, `${at(0, 15)} ${at(0.45, 16)} ${at(0.9, 11)}`, trousers, []);
  paint_piece(layer, tube(`${at(cuff, 16.4)} ${at((1 + cuff) / 2, 15)} ${at(1, 12.6)}`), {
    material: 'leather',
    colour,
    roundness: 8,
    relief_height: 3.4,
    lip: WORN_LEATHER,
    open_at: [[x, y + 5, 8]],
    relief: (pen) => {
      fold(pen, crease(x, y - 4), 2.4);
      fold(pen, crease(x + 1, y - 11), 2.2);
    },
  });
  const middle = place(knee[0] + (x - knee[0]) * cuff, knee[1] + (y - knee[1]) * cuff, tilt(leg), size);
  draw_within(layer, middle, () => boot_top(layer, 19.6, 11.4, lighter(colour, 0.16, '#e0a060')));
}

export function trousered_thigh(layer: Layer, { hip: [hx, hy], knee: [kx, ky], size }: Leg, colour: Colour) {
  const spine = `${hx},${hy},${25 * size} ${(hx + kx) / 2 + 1},${(hy + ky) / 2},${22.5 * size} ${kx},${ky + 3},${15 * size}`;
  sleeve(layer, spine, colour, [crease(kx, ky - 10), crease(kx, ky - 2)], {
    roundness: 11,
    paint: (pen) => spot(pen, hx, hy + 12, 20, 16, '#2a0c28', 0.5),
  });
}

export const armoured_knee = (layer: Layer, leg: Leg, colour: Colour) =>
  draw_within(layer, place(leg.knee[0] + 1, leg.knee[1] - 1, tilt(leg) * 0.7, leg.size * 0.9), () =>
    knee_plate(layer, colour),
  );
