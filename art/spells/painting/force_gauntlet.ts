// A gauntlet forged of blue force, and the burst and the smoke of its blow. Each plate is painted in its own pixels
// around its joint.
import type { Layer } from '../../tools/painting.ts';
import { draw_on } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { layered_noise } from '../../tools/random.ts';
import { ellipse, outline, type Polygon } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { cloud, field } from '../shared/clouds.ts';
import { apart, between, on_ramp, type Ramp, smooth } from '../shared/light.ts';

/** Deep and full in the shade, clear blue in between, white where the light falls. */
const FORCE: Ramp = [
  [0, '#050f4a', 1],
  [0.14, '#0b2aa0', 1],
  [0.34, '#1c5ff0', 0.97],
  [0.55, '#3f9dff', 0.94],
  [0.76, '#a4e6ff', 0.97],
  [0.92, '#ffffff', 1],
  [1, '#ffffff', 1],
];
const CHARGE = { colour: '#7fe9ff', reach: 2.4, opacity: 0.5 };

const forged = (layer: Layer, draw: (own: Layer) => void) =>
  apart(layer, { ramp: FORCE, inside: CHARGE }, draw);

const plate = (layer: Layer, shape: Polygon, style: Partial<PieceStyle> = {}) =>
  paint_piece(layer, shape, {
    material: 'metal',
    colour: '#a6a6a6',
    roundness: 4,
    outline: 1.1,
    outline_colour: '#000000',
    rim: 0,
    shadow: 0.6,
    shadow_blur: 1,
    lip: { width: 0.9, opacity: 0.8 },
    ...style,
  });

/** The cuff. Above, it is wide and clear, where it appears out of nothing; below, it has a bright hem. */
export const cuff = (layer: Layer) =>
  forged(layer, (own) => {
    plate(own, outline('-12,24,1 -13,10 -17,-8 -20,-27,1 20,-27,1 17,-8 13,10 12,24,1 0,27'), {
      roundness: 12,
      relief_height: 5,
      relief_blur: 0.9,
      relief: (pen) => {
        for (const x of [-9, 0, 9])
          stroke(
            pen,
            [
              [x * 1.3, -27],
              [x * 0.9, 0],
              [x * 0.7, 22],
            ],
            3,
            RAISED,
            0.8,
            [0.8, 0.6],
          );
      },
      fade: { from: [0, -4], to: [0, -28] },
    });
    plate(own, outline('-14,15,1 0,19 14,15,1 13.4,24,1 0,28 -13.4,24,1'), {
      roundness: 3.4,
      colour: '#e8e8e8',
    });
  });

/** The back of the hand, with a glowing sign and four knuckles. */
export const back_plate = (layer: Layer) =>
  forged(layer, (own) => {
    plate(own, outline('-13,-21,1 13,-21,1 19,-8 21,12 16.4,18 -16.4,18 -21,12 -19,-8'), {
      roundness: 9,
      relief_height: 4,
      relief: (pen) => {
        for (const x of [-11.6, 0, 11.6])
          stroke(
            pen,
            [
              [x * 0.6, -18],
              [x, 12],
            ],
            2.4,
            SUNK,
            0.7,
            [0.4, 0.9],
          );
      },
    });
    draw_on(own, (pen) => {
      spot(pen, 0, -5, 12, 12, '#ffffff', 0.9);
      pen.strokeStyle = '#000000';
      pen.lineWidth = 1.7;
      pen.beginPath();
      pen.arc(0, -5, 6.2, 0, Math.PI * 2);
      pen.stroke();
      for (const line of ['0,-13 0,3', '-7,-9 7,-1', '-7,-1 7,-9'])
        stroke(pen, line, 1.8, '#000000', 1, [0.3, 0.3]);
    });
    for (const x of [-15.4, -5.2, 5.2, 15.4])
      plate(own, ellipse(x, 15, 5.5, 5.4), { roundness: 5.4, colour: '#d6d6d6', gloss: 1.2 });
  });

const finger_plate = (shape: string, ridge: number) => (layer: Layer) =>
  forged(layer, (own) =>
    plate(own, outline(shape), {
      roundness: 5.4,
      relief_height: 3,
      relief: (pen) =>
        stroke(
          pen,
          [
            [-7, ridge],
            [0, ridge + 1.6],
            [7, ridge],
          ],
          2,
          SUNK,
          0.6,
          [0.9, 0.9],
        ),
      lip: { width: 0.8, opacity: 0.4 },
    }),
  );
export const first_bone = finger_plate('-6.2,-3,1 6.2,-3,1 6.6,8 5.4,14.4,1 0,16 -5.4,14.4,1 -6.6,8', 9);
export const middle_bone = finger_plate('-5.8,-2,1 5.8,-2,1 6,7 4.8,12.4,1 0,14 -4.8,12.4,1 -6,7', 7);
export const finger_tip = finger_plate('-5.2,-2,1 5.2,-2,1 5,5 2.6,9.6 0,11.4 -2.6,9.6 -5,5', 3);
export const thumb_root = finger_plate('-6,-5 0,-7.4 6.6,-5 7.4,6 5.8,14,1 0,15.6 -5.8,14,1 -7.4,6', 8);
export const thumb_tip = finger_plate('-6.2,-2.4,1 6.2,-2.4,1 6.4,8 4,15 0,17.6 -4,15 -6.4,8', 5);

/** Paints a ring of force that tears outward over the ground. The battle shows it up to three times as large. */
export function burst(layer: Layer) {
  const [half, deep] = [17.5, 4.6];
  field(layer, [-21, -8, 21, 8], (x, down) => {
    const y = down + 0.9;
    const angle = Math.atan2(y / deep, x / half);
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const tongue = layered_noise(cos * 4 + 40, sin * 4 + 40, 2);
    const lifted = y < 0 ? y * (1 - 0.4 * tongue) : y;
    const distance = Math.hypot(x / half, lifted / deep);
    const outer = 0.8 + tongue * 0.2;
    const force = smooth(0.3, 0.8, distance) * (1 - smooth(outer, outer + 0.3, distance));
    const heart = 1 - smooth(0, 0.7, distance);
    if (force + heart < 0.02) return undefined;
    const [colour, opacity] = on_ramp(
      FORCE,
      between(0.35 + force * 0.75 - smooth(0.85, 1.2, distance) * 0.5),
    );
    // The burst is in front of the hand, so its far rim is thin there.
    const veil = y < 0 ? 0.25 + 0.75 * smooth(0.25, 0.7, Math.abs(x / half)) : 1;
    return [colour, (force * veil + heart * 0.3) * opacity];
  });
}

export const smoke = (layer: Layer) =>
  cloud(
    layer,
    [
      [-8, 0, 5],
      [-2, -4, 6],
      [6, -2, 5.4],
      [10, 2, 3.6],
      [-12, 3, 3],
      [1, 2, 5.4],
    ],
    { colours: ['#2f66c8', '#8fc2f8', '#f4fbff'], seed: 4, rough: 0.7 },
  );
