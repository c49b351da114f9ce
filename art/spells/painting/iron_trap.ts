// An iron trap: it lies open like a mouth, then its jaws fly up and bite. It is built in three dimensions and then seen
// from above.
import type { Colour } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, outline, type Point, type Polygon, tube } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';

/** A point in space: to the right, away from the viewer, up. */
type Spot = readonly [x: number, away: number, up: number];
const seen = ([x, away, up]: Spot): Point => [x, -away * 0.43 - up * 0.84];

const IRON = '#59607a';
const iron = (layer: Layer, shape: Polygon, style: Partial<PieceStyle> = {}) =>
  paint_piece(layer, shape, {
    material: 'metal',
    colour: IRON,
    roundness: 4,
    outline: 1.5,
    outline_colour: '#15132a',
    shadow: 0.5,
    lip: { width: 1, opacity: 0.6 },
    ...style,
  });

const REACH = 84;
/**
 * Returns a point on the jaw of one side (-1 left, 1 right). `bite` runs from 0 (flat on the ground) to 1 (upright),
 * `turn` along the bow of the jaw.
 */
const on_jaw = (side: number, bite: number, turn: number, out: number, high: number): Spot => {
  const angle = (bite * Math.PI) / 2;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const far = Math.sin(turn) * out;
  return [side * (far * cos - high * sin), Math.cos(turn) * out * 0.96, far * sin + high * cos + 3];
};

function jaw(layer: Layer, side: number, bite: number) {
  const bow = (out: number, high: number) =>
    Array.from(
      { length: 25 },
      (_, step): Point => seen(on_jaw(side, bite, (Math.PI * step) / 24, out, high)),
    );
  const band = (outer: Point[], inner: Point[]): Polygon => [...outer, ...inner.reverse()];
  // The wall of the band, then its upper face.
  iron(layer, band(bow(REACH + 2, -5), bow(REACH - 2, 3)), { colour: '#3a3c55', roundness: 3 });
  iron(layer, band(bow(REACH + 3, 2), bow(REACH - 7, 2)), {
    roundness: 4,
    paint: (pen) => {
      const random = seeded_random(side + 4);
      for (let patch = 0; patch < 16; patch++) {
        const [x, y] = seen(on_jaw(side, bite, Math.PI * random(), REACH - 2, 2));
        spot(pen, x, y, 6, 3.6, '#a2532a', 0.7);
      }
    },
  });
  const teeth = Array.from({ length: 9 }, (_, tooth) => (Math.PI * (tooth + 0.7)) / 9.4);
  for (const turn of teeth) {
    const root = (shift: number, out = REACH - 2) => seen(on_jaw(side, bite, turn + shift, out, 3));
    // The teeth sink into what they bite, so the shut trap stays narrow.
    const tip = seen(on_jaw(side, bite, turn, REACH - 6, 19 - 6.5 * bite));
    iron(
      layer,
      outline([
        [...root(-0.105), 1],
        [...root(0.105), 1],
        [...tip, 1],
      ]),
      {
        colour: '#c4cede',
        roundness: 2.4,
        outline: 1.2,
        paint: (pen) => {
          fill(pen, [root(0), root(0.2), tip], '#5f6988');
          const [x, y] = tip;
          spot(pen, x, y, 6, 7, '#ffffff', 0.9);
          spot(pen, ...root(0), 6, 4, '#8a4626', 0.8);
        },
      },
    );
  }
}

/** Paints a leaf spring, folded back on itself, at the far (1) or the near (-1) end of the hinge. */
function spring(layer: Layer, end: number) {
  const at = (x: number, away: number, up: number) => seen([x, end * away, up]);
  const leaf = (up: number, colour: Colour) =>
    iron(
      layer,
      outline([
        [...at(-7, 60, up), 1],
        [...at(7, 60, up), 1],
        at(12, 88, up + 3),
        at(8, 102, up + 2),
        at(-8, 102, up + 2),
        at(-12, 88, up + 3),
      ]),
      { colour, roundness: 5 },
    );
  leaf(0, '#4a4f68');
  leaf(6, '#7a849c');
  iron(layer, ellipse(...at(0, 70, 9), 5.4, 3.6), { colour: '#dda94a', roundness: 3 });
}

/** Paints the frame and the plate that sets the trap off. They are narrow, or they would show beside the shut jaws. */
function base(layer: Layer, pressed: number) {
  iron(
    layer,
    tube([
      [...seen([0, 80, 2]), 12],
      [...seen([0, -80, 2]), 14],
    ]),
    { colour: '#454a63' },
  );
  const [x, y] = seen([0, 0, 7 - pressed * 5]);
  const half = 27 - pressed * 14;
  iron(layer, ellipse(x, y + 4, half, 15), { colour: '#7a3f1c' });
  iron(layer, ellipse(x, y, half, 15), {
    colour: '#e0a63c',
    roundness: 5,
    bulge: 0.6,
    relief_height: 3,
    relief: (pen) => {
      fill(pen, ellipse(x, y, half * 0.68, 9.6), SUNK);
      fill(pen, ellipse(x, y, half * 0.56, 7.8), '#808080');
    },
    paint: (pen) => {
      // A red stone as bait, which catches the eye first.
      fill(pen, ellipse(x, y - 0.5, half * 0.36, 5.6), '#4a0c18');
    },
  });
  iron(
    layer,
    outline([
      [x - half * 0.3, y, 1],
      [x - half * 0.14, y - 6, 1],
      [x + half * 0.16, y - 6, 1],
      [x + half * 0.3, y, 1],
      [x, y + 4.4, 1],
    ]),
    {
      colour: '#e8203a',
      roundness: 3,
      outline: 0.9,
      paint: (pen) =>
        fill(
          pen,
          [
            [x - half * 0.3, y],
            [x - half * 0.14, y - 6],
            [x, y],
            [x, y + 4.4],
          ],
          '#ff8a90',
        ),
    },
  );
}

/** Paints the trap: `bite` 0 is open, 1 is shut. */
export function iron_trap(layer: Layer, bite: number) {
  spring(layer, 1);
  base(layer, bite);
  jaw(layer, -1, bite);
  jaw(layer, 1, bite);
  spring(layer, -1);
}

/** Paints the sparks of steel on steel: short streaks from the place where the teeth meet. */
export function sparks(layer: Layer) {
  const random = seeded_random(8);
  draw_on(layer, (pen) => {
    for (let each = 0; each < 15; each++) {
      const angle = -Math.PI * random();
      const [near, far] = [10 + random() * 12, 26 + random() * 30];
      const at = (distance: number): Point => [
        Math.cos(angle) * distance,
        -72 + Math.sin(angle) * distance * 0.8,
      ];
      stroke(pen, [at(near), at(far)], 4.4, '#d8560c', 0.9, [0.2, 0.8]);
      stroke(pen, [at(near + 3), at(far)], 2.2, '#fff0a8', 1, [0.2, 0.8]);
    }
  });
}
