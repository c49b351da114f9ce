// Bare trees in winter, stumps and fallen logs.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type CurvePoint, ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { paint_drift, paint_snow_cap } from './snow.ts';

/** Paints a young tree in winter: branches that fork, with snow along their upper sides. */
export function paint_bare_tree(layer: Layer, height: number, seed: number) {
  // The multiplier is odd and the product wraps at 32 bits, so neighbouring seeds start far apart
  // and different whole seeds within 32 bits stay different.
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  // Filled while the branches grow and painted only afterwards, so no later branch covers the
  // snow.
  const snow: { from: Point; to: Point; width: number }[] = [];
  // Grows one limb and, through itself, all that it carries. Angles are in radians with y pointing
  // down, so -π/2 is straight up. With 4 forks at the start there are 1 + 3 + 9 + 18 + 36 = 67
  // limbs.
  const grow = (x: number, y: number, angle: number, long: number, width: number, forks: number) => {
    // The outer half of a limb turns up to 0.25 radians away from the inner half, which gives it a
    // knee at the middle.
    const bend = angle + (random() - 0.5) * 0.5;
    const middle: Point = [x + Math.cos(angle) * long * 0.5, y + Math.sin(angle) * long * 0.5];
    const end: Point = [middle[0] + Math.cos(bend) * long * 0.5, middle[1] + Math.sin(bend) * long * 0.5];
    // Children are painted before their parent, so the thicker limb covers the joints where they
    // start.
    if (forks > 0) {
      const count = forks > 2 ? 3 : 2;
      for (let fork = 0; fork < count; fork++) {
        // Three children fan out at -0.625, 0 and 0.625 radians, each moved by up to 0.15. The
        // count is at least 2, so the division is sound.
        const spread = (fork / (count - 1) - 0.5) * 1.25 + (random() - 0.5) * 0.3;
        // The new angle is pulled 15 percent of the way towards straight up. A level limb with
        // bend 0 passes on about -0.24, a slight climb, before the spread is added.
        grow(
          ...end,
          bend * 0.85 - (Math.PI / 2) * 0.15 + spread,
          long * (0.62 + 0.16 * random()),
          width * 0.6,
          forks - 1,
        );
      }
    }
    paint_piece(
      layer,
      tube(
        [
          [x, y, width],
          [...middle, width * 0.85],
          [...end, width * 0.62],
        ],
        6,
      ),
      {
        material: 'wood',
        colour: '#6b5348',
        roundness: width / 2,
        outline: 0.7,
        outline_colour: '#2a2030',
        shadow: 0.2,
      },
    );
    // Snow stays only on limbs that lean more than about 17 degrees from upright, and only on
    // their outer half.
    if (Math.abs(Math.cos(bend)) > 0.3) snow.push({ from: middle, to: end, width });
  };
  grow(0, 2, -Math.PI / 2 + (random() - 0.5) * 0.14, height * 0.36, height * 0.055, 4);
  for (const { from, to, width } of snow) {
    // Raises the strip from the centre of the limb to its upper side. The middle is raised further
    // and is thicker than the ends, so the snow arches and tapers out.
    const lift = width * 0.45;
    const top: Point = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 - lift * 1.3];
    paint_piece(
      layer,
      tube(
        [
          [from[0], from[1] - lift, 0.6],
          [...top, width * 0.5 + 1.6],
          [to[0], to[1] - lift, 0.6],
        ],
        6,
      ),
      {
        material: 'snow',
        colour: '#eef3fa',
        roundness: 1.6,
        outline: 0.4,
        outline_colour: '#6d8bb8',
        shadow: 0.2,
      },
    );
  }
  paint_drift(layer, height * 0.14, 2);
}

/**
 * Shared by the stump and the log, which spread it and add their own roundness. The const
 * assertion keeps 'wood' as a literal type rather than a plain string.
 */
const BARK = { material: 'wood', colour: '#6d4c36', relief_height: 2.4, outline: 1.1 } as const;

/** Paints the stump of a felled tree with its rings. */
export function paint_stump(layer: Layer, width: number, seed: number, cover: 'snow' | 'moss') {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  const half = width / 2;
  // The ground is at y = 0 and the cut at -high. A stump 100 wide is 62 high.
  const high = width * 0.62;
  paint_piece(
    layer,
    outline([
      [-half * 1.3, 2, 1],
      [-half * 0.95, -high * 0.3],
      [-half * 0.82, -high, 1],
      [half * 0.82, -high, 1],
      [half * 0.9, -high * 0.35],
      [half * 1.35, 3, 1],
      [half * 0.5, 0],
      [half * 0.1, 7, 1],
      [-half * 0.4, 1],
    ]),
    {
      ...BARK,
      roundness: half * 0.7,
      relief: (pen) => {
        for (let groove = 0; groove < 14; groove++) {
          // Spaces 14 grooves evenly about the middle. Each starts at 0.85 of its x on the cut and
          // ends at 1.3 of it on the ground, so the grooves spread with the roots.
          const x = ((groove + 0.5) / 14 - 0.5) * width * 0.95;
          const groove_line: Point[] = [
            [x * 0.85, -high],
            [x, -high * 0.4],
            [x * 1.3, 4],
          ];
          stroke(pen, groove_line, 2.4, groove % 2 ? SUNK : RAISED, 0.8, [0.8, 0.3]);
        }
      },
      paint: (pen) => {
        // Moss is the only user of the random numbers here, so the seed changes nothing under
        // snow. Patches run from -0.7 to 0.3 of the width and so gather on the left.
        if (cover === 'moss')
          for (let patch = 0; patch < 9; patch++)
            fill(pen, ellipse((random() - 0.7) * width, -random() * high * 0.7, 7, 5), '#6f8a3e', 0.6);
      },
    },
  );
  // The cut face comes after the bark, because it has to cover the upper edge of it.
  paint_piece(layer, ellipse(0, -high, half * 0.84, half * 0.3), {
    material: 'wood',
    colour: '#d3a970',
    roundness: 2,
    outline: 0.9,
    paint: (pen) => {
      pen.lineWidth = 0.9;
      pen.strokeStyle = '#8a5c34';
      for (let ring = 1; ring < 6; ring++) {
        pen.beginPath();
        // The end angle of 7 is more than a full turn of about 6.28, so the canvas closes the
        // ring. The largest ring reaches 5/6 of 0.78, or 0.65 of the half width, inside the face
        // at 0.84.
        pen.ellipse(-half * 0.06, -high, (half * 0.78 * ring) / 6, (half * 0.27 * ring) / 6, 0, 0, 7);
        pen.stroke();
      }
    },
  });
  if (cover === 'snow') {
    // Points are in shares of the half width, with y measured from the cut and flattened by 0.72.
    // The first five form the smooth back, the rest wave up and down as lobes that hang over the
    // front.
    const cap: CurvePoint[] = [
      [-0.86, 0],
      [-0.6, -0.34],
      [0.1, -0.5],
      [0.7, -0.3],
      [0.86, 0.02],
      [0.62, 0.3],
      [0.36, 0.2],
      [0.08, 0.4],
      [-0.2, 0.24],
      [-0.52, 0.36],
    ];
    paint_snow_cap(
      layer,
      cap.map(([x, y]): CurvePoint => [x * half, -high + y * half * 0.72]),
      half * 0.3,
    );
    paint_drift(layer, half * 1.3, 2);
  }
}

/** Paints a fallen trunk that lies sideways, with its cut end to the left. */
export function paint_log(layer: Layer, length: number, cover: 'snow' | 'moss') {
  // All sizes follow from the length: a log of 200 has a thickness of 34 and reaches 100 to each
  // side.
  const thick = length * 0.17;
  const half = length / 2;
  // The stub of a branch goes first, so that the trunk hides its lower end.
  paint_piece(
    layer,
    tube(
      [
        [half * 0.3, -thick * 0.8, thick * 0.4],
        [half * 0.52, -thick * 1.9, thick * 0.2],
      ],
      6,
    ),
    { ...BARK, roundness: 3 },
  );
  paint_piece(
    layer,
    tube(
      [
        [-half * 0.94, -thick * 0.35, thick * 1.1],
        [0, -thick * 0.52, thick],
        [half * 0.96, -thick * 0.72, thick * 0.72],
      ],
      10,
    ),
    {
      ...BARK,
      roundness: thick * 0.5,
      relief: (pen) => {
        for (let groove = 0; groove < 9; groove++) {
          // The grooves lie from 0.05 to 0.93 of the thickness above the ground, and each climbs 6
          // pixels to the right, as the trunk does.
          const y = -thick * (0.05 + groove * 0.11);
          stroke(
            pen,
            [
              [-half, y + 3],
              [0, y - 1],
              [half, y - 3],
            ],
            1.8,
            groove % 2 ? SUNK : RAISED,
            0.8,
            [1, 1],
          );
        }
      },
      paint: (pen) => {
        // Patches sit at equal steps of a twelfth of the length from the left end, so the last one
        // stops a twelfth short of the right end.
        if (cover === 'moss')
          for (let patch = 0; patch < 12; patch++)
            fill(pen, ellipse(-half + (patch * length) / 12, -thick * 0.95, 9, 3.4), '#7d9843', 0.75);
      },
    },
  );
  // Covers the left end of the trunk. It is narrower than it is high because the round cut is seen
  // from the side.
  paint_piece(layer, ellipse(-half * 0.95, -thick * 0.35, thick * 0.32, thick * 0.56), {
    material: 'wood',
    colour: '#d3a970',
    roundness: 2,
    outline: 0.9,
    paint: (pen) => {
      pen.strokeStyle = '#8a5c34';
      pen.lineWidth = 0.9;
      for (let ring = 1; ring < 5; ring++) {
        pen.beginPath();
        pen.ellipse(
          -half * 0.95,
          -thick * 0.35,
          (thick * 0.3 * ring) / 5,
          (thick * 0.52 * ring) / 5,
          0,
          0,
          7,
        );
        pen.stroke();
      }
    },
  });
  if (cover === 'snow') {
    // Here x counts in half lengths and y in thicknesses above the ground. With a thickness of 34,
    // a y of -1.3 lies 44.2 pixels up. The points after the right end run back to the left as the
    // lobed lower edge.
    const cap: CurvePoint[] = [
      [-0.9, -0.85],
      [-0.5, -1.3],
      [0.1, -1.3],
      [0.6, -1.35],
      [0.94, -1.1],
      [0.7, -0.9],
      [0.5, -1.02],
      [0.28, -0.78],
      [0.04, -0.95],
      [-0.22, -0.7],
      [-0.48, -0.9],
      [-0.72, -0.66],
    ];
    paint_snow_cap(
      layer,
      cap.map(([x, y]): CurvePoint => [x * half, y * thick]),
      thick * 0.3,
    );
    paint_drift(layer, half * 0.98, 0);
  }
}
