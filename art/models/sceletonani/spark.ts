// The spark at the tip of the blade: it bursts, throws splinters of light and dies, in six pictures.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { seeded_random } from '../../tools/random.ts';
import { place, tube } from '../../tools/shapes.ts';
import { fill, type Pen, spot } from '../../tools/strokes.ts';
import { FOREARM_TURN, TIP } from './arms.ts';

/** For each picture: size of the star, how far the splinters have flown, how bright everything is. */
const BURST = [
  { star: 0.55, flown: 0, light: 1 },
  { star: 1, flown: 0.35, light: 1 },
  { star: 0.85, flown: 0.6, light: 0.95 },
  { star: 0.55, flown: 0.8, light: 0.85 },
  { star: 0.3, flown: 0.92, light: 0.65 },
  { star: 0.12, flown: 1, light: 0.4 },
];

/** The middle of the picture, measured from the tip. */
const MIDDLE = [1.5, -3.4] as const;
const WIDE = 18;
const HIGH = 12;

function ray(
  pen: Pen,
  angle: number,
  from: number,
  to: number,
  width: number,
  colour: string,
  light: number,
) {
  const [x, y] = [Math.cos(angle) * WIDE, Math.sin(angle) * HIGH];
  const points = [from, (from + to) / 2, to];
  fill(
    pen,
    tube(points.map((t, index) => [x * t, y * t, width * [1, 0.5, 0.1][index]] as const)),
    colour,
    light,
  );
}

export const spark = (picture: number) => (layer: Layer) => {
  const { star, flown, light } = BURST[picture];
  draw_within(layer, place(...TIP, (FOREARM_TURN * Math.PI) / 180), () =>
    draw_within(layer, place(...MIDDLE), () =>
      draw_on(layer, (pen) => {
        spot(pen, 0, 0, WIDE * star, HIGH * star, '#ffb040', 0.75 * light);
        const random = seeded_random(21);
        for (let splinter = 0; splinter < 11; splinter++) {
          const angle = (splinter / 11) * 2 * Math.PI + random() * 0.4;
          const reach = flown * (0.62 + 0.36 * random());
          if (reach) ray(pen, angle, reach - 0.14, reach, 1.9, '#ffd870', light);
        }
        for (let point = 0; point < 8; point++) {
          const length = star * (point % 2 ? 0.58 : 0.97);
          ray(pen, (point / 8) * 2 * Math.PI + 0.2, 0, length, 4.6 * star, '#fff3c0', light);
        }
        spot(pen, 0, 0, 7 * star + 1, 6 * star + 1, '#ffffff', light);
      }),
    ),
  );
};
