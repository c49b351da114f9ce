// The dwarf's magic: rock that breaks out of the ground under his hammer, and the shaft through which he travels.
import type { ExtraPicture } from '../../tools/figure.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { seeded_random } from '../../tools/random.ts';
import type { Point } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { dust, light_run, ring } from '../shared/glow.ts';
import { numbers } from '../shared/whole_figure.ts';

const RUNE = '#4fe8e0';
const GLEAM = '#ffd27a';
const ROCK = '#8a8090';
const LIT_ROCK = '#c4bcc6';
const DARK_ROCK = '#4a4254';

/** Where the facts put the marker of the spell, and how many pixels below it all its pictures end. */
const MARKER: Point = [80.6, 7.1];
const BELOW = 38.5;

/** A splinter of rock that stands on the ground: a lit face, a dark one, and a vein of light between them. */
function splinter(pen: Pen, x: number, width: number, height: number, lean: number) {
  const tip: Point = [x + lean, -height];
  const middle: Point = [x + lean * 0.3 + width * 0.1, -height * 0.42];
  const half = width / 2;
  fill(
    pen,
    [
      [x - half - 1.5, 3],
      [tip[0] - 1, tip[1] - 3],
      [x + half + 1.5, 3],
    ],
    '#2a2234',
  );
  fill(
    pen,
    [[x - half, 2], [x - half * 0.7 + lean * 0.4, -height * 0.5], tip, middle, [x + half * 0.2, 4]],
    LIT_ROCK,
  );
  fill(
    pen,
    [[x - half * 0.3, 4], [x - half * 0.3 + lean * 0.4, -height * 0.4], tip, middle, [x + half * 0.2, 4]],
    ROCK,
  );
  fill(
    pen,
    [[x + half * 0.2, 4], middle, tip, [x + half * 0.8 + lean * 0.4, -height * 0.46], [x + half, 2]],
    DARK_ROCK,
  );
  stroke(pen, [[x + half * 0.2, 2], middle, tip], Math.max(1, width * 0.1), RUNE, 0.9, [0.8, 0.1]);
}

/** Splinters of rock ahead of the hammer: place and height as shares of the picture, lean in pixels. */
const SPLINTERS = [
  [0.5, 0.78, 9],
  [0.2, 0.56, -3],
  [0.76, 0.5, 17],
  [0.36, 0.44, -4],
  [0.64, 0.4, 12],
  [0.04, 0.24, -10],
  [0.9, 0.2, 12],
  [0.5, 0.24, 3],
  [0.24, 0.18, -5],
] as const;

/** The ground bursts, rock rises as high as the picture has room for, and stones fly. */
function erupt(pen: Pen, half_width: number, high: number, share: number) {
  spot(pen, half_width * 0.2, 2, half_width * 0.78, 30, GLEAM, 0.85 - share * 0.5);
  for (const crack of [
    '20,4 -16,10 -40,6 -74,12',
    '20,4 4,16 -18,22',
    '30,4 60,18 84,16',
    '30,4 34,20 50,28',
  ])
    stroke(pen, crack, 5 * (1 - share) + 1, '#fff0c0', 1 - share * 0.8, [1, 0]);
  spot(pen, half_width * 0.46, -high * 0.42, half_width * 0.5, high * 0.56, RUNE, 0.45 * (1 - share));
  for (const [at, tall, lean] of SPLINTERS) {
    pen.save();
    // The small ones stand nearer to the viewer.
    pen.translate(0, (0.8 - tall) * 22 - 6);
    splinter(pen, at * half_width, half_width * (0.2 + 0.2 * tall), high * tall, lean);
    pen.restore();
  }
  const random = seeded_random(31);
  for (let stone = 0; stone < 14; stone++) {
    const side = random() * 2 - 1;
    const way = Math.min(1, share * 1.3 + 0.2);
    const x = half_width * (0.4 + side * 0.52 * way);
    const y = -high * (0.3 + random() * 0.7) * 4 * way * (1.06 - way) * 0.9;
    const size = 3 + random() * 4;
    const turn = random() * 6 + share * 5;
    const corner = (angle: number, away = size): Point => [
      x + Math.cos(turn + angle) * away,
      y + Math.sin(turn + angle) * away,
    ];
    fill(pen, [corner(0), corner(1.5), corner(3), corner(4.4)], DARK_ROCK);
    fill(pen, [corner(0, size * 0.8), corner(1.5, size * 0.7), corner(3, size * 0.3)], LIT_ROCK);
  }
  if (share > 0.3) dust(pen, half_width * 0.95, 30, 1.2 - share, '#b8a898');
}

const HEIGHTS = [92, 138, 182, 220, 204, 188, 194, 213, 183, 155, 126, 95];
export const ERUPTION = numbers(26, 37);
export const eruptions: Record<number, ExtraPicture> = Object.assign(
  {},
  ...HEIGHTS.map((height, step) =>
    light_run(
      ERUPTION[step],
      [[195, height]],
      'magia',
      [MARKER[0], MARKER[1] + BELOW - height / 2],
      (pen, half_width, half_height) => {
        pen.translate(0, half_height + 1.5 - BELOW);
        erupt(pen, half_width, height - BELOW - 4, step / (HEIGHTS.length - 1));
      },
    ),
  ),
);

/** The marker's own picture: a single pixel far from the marker, which nobody sees. */
const SPECK: Point = [MARKER[0] + 100.75, MARKER[1] + 157.95];
export const speck: Record<number, ExtraPicture> = {
  2: {
    shown_by: 'magia',
    room: [SPECK[0] - 2, SPECK[1] - 2, SPECK[0] + 2, SPECK[1] + 2],
    draw: (layer) =>
      draw_on(layer, (pen) => {
        pen.fillStyle = GLEAM;
        pen.fillRect(SPECK[0] - 0.25, SPECK[1] - 0.25, 0.5, 0.5);
      }),
  },
};

/** The shaft of light over the place where he comes out of the rock. */
export const shaft_of_light = (layer: Layer) =>
  draw_on(layer, (pen) => {
    pen.translate(-3.7, -100);
    for (const [width, colour, opacity] of [
      [74, RUNE, 0.5],
      [50, RUNE, 0.6],
      [26, '#e8fffc', 0.9],
    ] as const)
      spot(pen, 0, 0, width, 101, colour, opacity);
    for (let line = -3; line <= 3; line++)
      stroke(pen, `${line * 13},70 ${line * 14},0 ${line * 11},-76`, 3, '#e8fffc', 0.5, [0, 0]);
  });

export const whirl = (layer: Layer) =>
  draw_on(layer, (pen) => {
    pen.translate(-3.7, 2);
    spot(pen, 0, 0, 61, 25, RUNE, 0.8);
    ring(pen, 60, 24, 6, RUNE);
    ring(pen, 42, 16, 5, GLEAM);
    ring(pen, 22, 8, 4, '#e8fffc');
  });
