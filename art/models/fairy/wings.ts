// The fairy's wings: panes between raised veins, light at the root, dark at the hem.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import {
  type CurvePoint,
  ellipse,
  outline,
  type Point,
  type Points,
  read_points,
} from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, stroke, trace } from '../../tools/strokes.ts';

interface Wing {
  shape: Points<CurvePoint>;
  root: Point;
  /** Where the veins end. */
  veins: Points<Point>;
  /** Eye spot: x, y, radius. */
  eye: readonly [x: number, y: number, radius: number];
}
const NEAR_WINGS: Wing[] = [
  {
    shape:
      '12,-114 2,-106 -14,-101 -27,-98 -34.4,-92 -37.4,-84 -33,-75,1 -34.6,-67 -30,-60,1 -29.6,-52 -23,-44.4,1 -22,-56 -15,-63,1 -7,-72 4,-92',
    root: [12, -112],
    veins: '-34,-92 -33,-75 -30,-60 -23.6,-47 -15,-63 -6,-76',
    eye: [-22, -78, 5.4],
  },
  {
    shape:
      '14,-118 4,-130 -10,-140 -24,-145 -37,-146,1 -33,-137 -35.4,-130,1 -31,-122 -33.6,-114,1 -28,-108 -28,-101,1 -16,-102 2,-108',
    root: [14, -116],
    veins: '-16,-143 -35,-145.4 -35,-130 -33,-114 -27.6,-101.4 -10,-103',
    eye: [-20, -124, 6],
  },
];
/** Only those parts of the far wings that show above the near ones. */
const FAR_WINGS: Wing[] = [
  {
    shape: '18,-118 14,-130 4,-141 -8,-147 -20,-149,1 -18,-138 -12,-126 4,-112',
    root: [18, -118],
    veins: '-2,-146 -19,-148.4 -16,-134',
    eye: [-4, -139, 3],
  },
];

function wing(layer: Layer, { shape, root, veins, eye }: Wing) {
  const polygon = outline(shape);
  const reach = Math.max(...polygon.map(([x, y]) => Math.hypot(x - root[0], y - root[1])));
  const ways = read_points(veins).map(([x, y]): Point[] => [
    root,
    [
      root[0] + (x - root[0]) * 0.5 + (y - root[1]) * 0.06,
      root[1] + (y - root[1]) * 0.5 - (x - root[0]) * 0.06,
    ],
    [x, y],
  ]);
  const margin = (pen: Pen, width: number, colour: string) => {
    trace(pen, polygon);
    pen.lineWidth = width;
    pen.lineJoin = 'round';
    pen.strokeStyle = colour;
    pen.stroke();
  };
  paint_piece(layer, polygon, {
    material: 'cloth',
    colour: '#49b8cc',
    roundness: 3,
    bulge: 0.6,
    outline: 1,
    outline_colour: '#1c1444',
    opacity: 0.95,
    gloss: 0.35,
    relief_height: 2.4,
    relief_blur: 0.5,
    lip: { width: 0.8, opacity: 0.6, colour: '#d8f8ff' },
    relief: (pen) => {
      ways.forEach((way, index) => {
        const next = ways[index + 1];
        if (next) {
          const middle = way.map(([x, y], step): Point => [(x + next[step][0]) / 2, (y + next[step][1]) / 2]);
          stroke(pen, middle, 7, SUNK, 0.6, [0, 0.6]);
        }
      });
      for (const way of ways) stroke(pen, way, 1.8, RAISED, 1, [1, 0.4]);
    },
    paint: (pen) => {
      const glow = pen.createRadialGradient(...root, 0, ...root, reach);
      glow.addColorStop(0, '#f4ffd0');
      glow.addColorStop(0.25, '#a4f0d8');
      glow.addColorStop(0.55, '#3cb0d0');
      glow.addColorStop(0.8, '#3f62c4');
      glow.addColorStop(1, '#4a2f96');
      pen.fillStyle = glow;
      pen.fillRect(-100, -200, 200, 250);
      margin(pen, 7, 'rgba(52,30,110,.45)');
      margin(pen, 4.4, 'rgba(44,24,92,.9)');
      for (const way of ways) stroke(pen, way, 1.3, '#2a1c5c', 0.9, [1, 0.7]);
      const [x, y, radius] = eye;
      fill(pen, ellipse(x, y, radius, radius * 1.15), '#2a1858');
      fill(pen, ellipse(x, y, radius * 0.74, radius * 0.86), '#ffc24a');
      fill(pen, ellipse(x + 0.4, y + 0.3, radius * 0.42, radius * 0.5), '#c4305c');
      fill(pen, ellipse(x - radius * 0.2, y - radius * 0.28, radius * 0.16), '#ffffff');
      for (const point of read_points(shape)) {
        if (!point[2]) continue;
        const inwards = Math.atan2(root[1] - point[1], root[0] - point[0]);
        fill(
          pen,
          ellipse(point[0] + Math.cos(inwards) * 2.6, point[1] + Math.sin(inwards) * 2.6, 1),
          '#fff0b0',
        );
      }
    },
    glaze: (pen) => {
      for (const way of ways.slice(0, -1))
        stroke(
          pen,
          way.map(([x, y]): Point => [x + 0.4, y - 0.9]),
          0.7,
          '#c8f4ff',
          0.55,
        );
    },
  });
}

export function wings(layer: Layer) {
  for (const each of [...FAR_WINGS, ...NEAR_WINGS]) wing(layer, each);
}
