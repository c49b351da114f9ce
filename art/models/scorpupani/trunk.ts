// The shield over head and breast, and the plates of the abdomen.
import { mix } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { CHITIN, CLAW, EDGE, GLOW, glint, keel, LIT, SHELL, TIPS } from './chitin.ts';

// The trunk in three dimensions: f runs forward, s to the viewer's side, u up. It is turned a little to the viewer and
// seen from above.
const YAW = 0.31;
const HEIGHT = 0.34;
function seen(f: number, s: number, u: number): Point {
  const depth = f * Math.sin(YAW) + s * Math.cos(YAW);
  return [f * Math.cos(YAW) - s * Math.sin(YAW), -u * Math.cos(HEIGHT) + depth * Math.sin(HEIGHT)];
}

/** A cross-section of the trunk: place, half its width, height of its middle, half its height. */
type Slice = readonly [f: number, half: number, u: number, high: number];
const SLICES: Slice[] = [
  [-57, 13, 48, 11],
  [-49, 18, 47, 14],
  [-38, 23, 46, 17],
  [-27, 26, 45, 19],
  [-15, 28, 44, 20],
  [-3, 28, 43, 20],
  [6, 27, 42, 20],
];

/** Returns the visible half of a cross-section, from the lower edge to where the back turns away. */
function across([f, half, u, high]: Slice, grow = 0): Point[] {
  const points: Point[] = [];
  for (let a = -0.7; a <= Math.PI; a += 0.08)
    points.push(seen(f, Math.cos(a) * (half + grow), u + Math.sin(a) * (high + grow)));
  let top = 0;
  points.forEach((point, index) => {
    if (point[1] < points[top][1]) top = index;
  });
  return points.slice(0, top + 1);
}
/** Returns a point on the back: a share of -1 is the lower edge, 0 the flank, 1 the middle of the back. */
const on_back = ([f, half, u, high]: Slice, share: number, shift = 0): Point => {
  const a = (share * Math.PI) / 2;
  return seen(f + shift, Math.cos(a) * half, u + Math.sin(a) * high);
};

/** Draws warm light from above and violet below, which makes the plates look like one body. */
function body_shade(pen: Pen) {
  const fall = pen.createLinearGradient(0, -66, 8, -20);
  fall.addColorStop(0, 'rgba(255,150,70,.38)');
  fall.addColorStop(0.4, 'rgba(80,20,40,0)');
  fall.addColorStop(1, 'rgba(30,10,44,.9)');
  pen.fillStyle = fall;
  pen.fillRect(-120, -120, 300, 200);
}

export function abdomen(layer: Layer) {
  for (let index = 0; index < SLICES.length - 1; index++) {
    const rear = SLICES[index];
    const [f, ...rest] = SLICES[index + 1];
    const front: Slice = [f + 4, ...rest];
    const edge = (shift: number) =>
      [-0.5, 0, 0.4, 0.75, 1.05, 1.4].map((share) => on_back(rear, share, shift));
    paint_piece(layer, [...across(rear, 1), ...across(front).reverse()], {
      ...CHITIN,
      colour: SHELL,
      roundness: 8,
      outline: 1.1,
      lip: { width: 1.1, opacity: 0.5, colour: LIT },
      relief_height: 2.6,
      relief_blur: 0.4,
      relief: (pen) => {
        stroke(pen, edge(3), 1.5, SUNK, 0.9, [1, 1]);
        stroke(
          pen,
          [on_back(rear, 0.62, 3), on_back(rear, 0.64, 8), on_back(rear, 0.62, 13)],
          3,
          RAISED,
          0.9,
          [0.5, 0.5],
        );
      },
      paint: (pen) => {
        stroke(pen, edge(0.4), 3, EDGE, 0.9, [1, 1]);
        body_shade(pen);
      },
      glaze: (pen) =>
        glint(pen, [on_back(rear, 0.36, 5.4), on_back(rear, 0.6, 5), on_back(rear, 0.84, 5.2)], 2, 0.6, true),
    });
  }
}

/** Paints a jaw with two hooks, pointing to the right from its root. */
function jaw(layer: Layer, x: number, y: number, size: number) {
  draw_within(layer, place(x, y, 0.12, size), () => {
    for (const hook of ['13,2 20,4 22,10 18,18,1 16.6,11 12,8', '18,-6 27,-4 31,4 28.6,14,1 25.6,6 18,2']) {
      paint_piece(layer, outline(hook), {
        ...CHITIN,
        colour: '#4a2030',
        roundness: 3,
        outline: 0.9,
        lip: { width: 1, opacity: 0.8, colour: LIT },
      });
    }
    paint_piece(layer, outline('-6,-8 6,-10 17,-9 23,-4 21,3 12,7.6 2,8 -6,6'), {
      ...CHITIN,
      colour: CLAW,
      roundness: 6,
      outline: 1,
      lip: { width: 0.9, opacity: 0.5, colour: LIT },
      relief_height: 2,
      relief_blur: 0.5,
      relief: (pen) => keel(pen, 20, 10, -1),
      paint: (pen) => {
        spot(pen, -4, 2, 13, 14, '#3a1028', 0.95);
        stroke(pen, '20,-12 23,-3 19,8', 2.6, EDGE, 0.9, [1, 1]);
      },
      glaze: (pen) => glint(pen, '5,-6.4 11,-6.6 17,-5', 1.4),
    });
  });
}

function eye(pen: Pen, x: number, y: number, width: number, height: number, turn: number) {
  fill(pen, ellipse(x, y, width + 1.6, height + 1.5, turn), '#1a0a1e');
  fill(pen, ellipse(x, y, width, height, turn), '#1f9d98');
  fill(pen, ellipse(x + width * 0.1, y + height * 0.16, width * 0.74, height * 0.66, turn), GLOW);
  fill(pen, ellipse(x - width * 0.25, y - height * 0.3, width * 0.26, height * 0.3, turn), '#ffffff');
}

/** Paints the shield over head and breast. Brows over glowing eyes make it a face. */
export function thorax(layer: Layer) {
  jaw(layer, 74, -36, 0.8);
  jaw(layer, 62, -30, 0.95);
  paint_piece(
    layer,
    outline(
      '2,-57 12,-64.5 28,-67 45,-65 59,-60 70,-53 77,-43 75,-36,1 66,-31 54,-26 41,-20 24,-16 10,-18 2,-32 -1,-46',
    ),
    {
      ...CHITIN,
      colour: SHELL,
      roundness: 16,
      outline: 1.25,
      lip: { width: 1.3, opacity: 0.5, colour: LIT },
      relief_height: 5,
      relief_blur: 0.8,
      relief: (pen) => {
        stroke(pen, '3,-50 18,-54.6 32,-54 46,-50', 3.4, SUNK, 0.8);
        stroke(pen, '3,-45 18,-49 32,-48 44,-44', 5, RAISED, 0.8);
        spot(pen, 62, -41, 13, 7, SUNK, 0.9, 0.4);
        stroke(pen, '68,-52 70,-45 71,-36', 4, RAISED, 0.9);
        stroke(pen, '6,-34 18,-33 32,-29', 3, SUNK, 0.7);
        stroke(pen, '6,-29 18,-28 32,-24', 4, RAISED, 0.7);
        for (let x = 8; x < 40; x += 5.4) spot(pen, x, -40 + (x - 8) * 0.1, 1.6, 1.5, RAISED, 1);
      },
      paint: (pen) => {
        stroke(pen, '0,-60 -2,-45 2,-30 11,-15', 4.4, EDGE, 0.95, [1, 1]);
        stroke(pen, '76,-35 64,-31 52,-26 40,-20', 3.6, EDGE, 0.9, [1, 0.3]);
        body_shade(pen);
        spot(pen, 62, -41, 16, 8, '#1a0820', 0.8, 0.35);
      },
      glaze: (pen) => {
        glint(pen, '9,-60.4 23,-63 39,-61', 2.6, 0.85, true);
        glint(pen, '8,-51 18,-53.6 28,-53', 1.2, 0.5, true);
      },
    },
  );
  draw_on(layer, (pen) => {
    eye(pen, 61, -42, 5.4, 3.3, 0.42);
    eye(pen, 72.6, -42.4, 2.4, 2.8, 0.5);
    eye(pen, 51, -35.4, 1.9, 1.6, 0.4);
    eye(pen, 45.6, -32.4, 1.5, 1.3, 0.4);
  });
  for (const brow of [
    '66,-58,1 72,-54 77,-48 79,-41,1 74,-44.6 69,-48',
    '38,-61,1 47,-57.6 57,-54 65,-48 70,-39.6,1 62,-43.6 53,-46.4 47,-50',
  ]) {
    paint_piece(layer, outline(brow), {
      ...CHITIN,
      colour: mix(SHELL, CLAW, 0.55),
      roundness: 4.4,
      outline: 1,
      shadow: 0.8,
      shadow_blur: 1.6,
      lip: { width: 1.1, opacity: 0.7, colour: LIT },
      paint: (pen) => {
        spot(pen, 72, -40, 12, 8, TIPS, 0.7);
        spot(pen, 38, -61, 8, 6, TIPS, 0.9);
      },
    });
  }
  draw_on(layer, (pen) => spot(pen, 62, -41, 15, 11, GLOW, 0.28), 'lighter');
}
