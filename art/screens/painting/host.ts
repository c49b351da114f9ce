// The army beside the road: ranks of men with spears, dark against the light and paler with distance.
import { createCanvas } from '@napi-rs/canvas';
import { seeded_random } from '../../tools/random.ts';
import type { Pen } from '../../tools/strokes.ts';
import { EYE, ground_height, haze_at, type Land, road_at, type View } from './evening_land.ts';
import { blend, type Tone } from './metal_relief.ts';

const RANKS = 12;
const PLACE = 0.98;

/** Draws a man in a cloak with his spear, which may carry a pennant. */
function draw_man(
  pen: Pen,
  x: number,
  foot: number,
  size: number,
  lean: number,
  spear: number,
  has_pennant: boolean,
) {
  const at = (across: number, up: number) => [x + across * size, foot - up * size] as const;
  pen.beginPath();
  pen.ellipse(...at(0, 1.72), 0.18 * size, 0.24 * size, 0, 0, 7);
  pen.fill();
  pen.beginPath();
  pen.moveTo(...at(-0.62, -0.1));
  pen.quadraticCurveTo(...at(-0.46, 0.9), ...at(-0.38, 1.3));
  pen.quadraticCurveTo(...at(0, 1.72), ...at(0.38, 1.3));
  pen.quadraticCurveTo(...at(0.46, 0.9), ...at(0.62, -0.1));
  pen.fill();
  const tip = [0.44 + lean * spear, spear] as const;
  pen.lineWidth = Math.max(0.6, 0.05 * size);
  pen.beginPath();
  pen.moveTo(...at(0.44, 0));
  pen.lineTo(...at(...tip));
  pen.stroke();
  pen.beginPath();
  pen.moveTo(...at(tip[0] - 0.09, spear));
  pen.lineTo(...at(tip[0] + lean * 0.4, spear + 0.5));
  pen.lineTo(...at(tip[0] + 0.09, spear));
  pen.fill();
  if (!has_pennant) return;
  pen.beginPath();
  pen.moveTo(...at(tip[0], spear - 0.1));
  pen.quadraticCurveTo(...at(tip[0] + 0.5, spear - 0.1), ...at(tip[0] + 1.1, spear - 0.42));
  pen.lineTo(...at(tip[0] - lean * 0.7, spear - 0.74));
  pen.fill();
}

export function paint_host({ width, height, colours, distances }: Land, { horizon, focus }: View) {
  const random = seeded_random(90210);
  const canvas = createCanvas(width, height);
  const pen = canvas.getContext('2d');
  for (let rank = 0; rank < RANKS; rank++) {
    const depth = 74 - rank * 3.6;
    const distance = depth - EYE.depth;
    const size = (focus / distance) * height;
    const beside_road = 3.8 + rank * 0.16;
    for (let place = -31; place <= 31; place++) {
      const stray = random() - 0.5;
      const lean = (random() - 0.5) * 0.1;
      const spear = 3.6 + random() * 0.6;
      const has_pennant = random() < 0.12;
      const x = (place + 0.5 + stray * 0.5) * PLACE;
      if (random() < 0.12 || Math.abs(x - road_at(depth)) < beside_road) continue;
      const up = ((ground_height(x, depth, 5) - EYE.height) / distance) * focus;
      const column = (x / distance) * focus * height + width / 2;
      const row = (1 - horizon - up) * height;
      const seen = distances[Math.round(row - 1) * width + Math.round(column)];
      // a fold of the ground may hide the whole man
      if (column < 0 || column >= width || (seen && seen < distance * 0.8)) continue;
      const aside = column / height - width / height / 2;
      const haze = haze_at(aside, up);
      const fog = 1 - Math.exp(-distance * 0.0062);
      const man = ([red, green, blue]: Tone) => {
        const tone = blend([red, green, blue], haze, fog).map((value) =>
          Math.round(Math.min(1, value) * 255),
        );
        pen.fillStyle = `rgb(${tone})`;
        pen.strokeStyle = pen.fillStyle;
      };
      // the side towards the sun shines
      const rim = 0.5 * Math.exp(-Math.abs(aside) * 1.3);
      man([0.05 + 0.9 * rim, 0.055 + 0.5 * rim, 0.1 + 0.25 * rim]);
      draw_man(
        pen,
        column - Math.sign(aside) * size * 0.05,
        row - size * 0.04,
        size,
        lean,
        spear,
        has_pennant,
      );
      man([0.045, 0.055, 0.1]);
      draw_man(pen, column, row, size, lean, spear, has_pennant);
    }
  }
  const { data } = pen.getImageData(0, 0, width, height);
  for (let at = 0; at < width * height; at++) {
    const share = data[at * 4 + 3] / 255;
    if (!share) continue;
    for (let channel = 0; channel < 3; channel++) {
      const behind = colours[at * 3 + channel];
      colours[at * 3 + channel] = behind + (data[at * 4 + channel] / 255 - behind) * share;
    }
  }
}
