import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import {
  ellipse,
  line_through,
  outline,
  type Point,
  place,
  read_points,
  type SpinePoint,
  tube,
} from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { CRIMSON, HIDE, SHIRT } from './colours.ts';

export function torso(layer: Layer) {
  paint_piece(layer, tube('26,-147,13 21,-141,15 17,-136,18'), {
    material: 'skin',
    colour: '#b06a40',
    roundness: 7,
    outline: 0.8,
  });
  // The shirt: open on the breast, its tails hang out below the belt.
  paint_piece(
    layer,
    outline(
      '4,-143 20,-144 31,-136 34,-118 29,-98 30,-84 35,-70,1 28,-73 23,-66,1 15,-71 7,-65,1 0,-69 -8,-64,1 -15,-68 -24,-64,1 -20,-88 -14,-110',
    ),
    {
      material: 'cloth',
      colour: SHIRT,
      roundness: 12,
      relief_height: 6,
      relief_blur: 0.8,
      lip: { width: 1, opacity: 0.3, colour: '#c8dcff' },
      relief: (pen) => {
        for (const x of [-14, -3, 9, 21]) {
          stroke(pen, `${x + 2},-90 ${x},-80 ${x - 2},-66`, 5, RAISED, 0.8, [0.3, 1]);
          stroke(pen, `${x + 7},-90 ${x + 6},-80 ${x + 4},-66`, 3.4, SUNK, 0.9, [0.3, 1]);
        }
        stroke(pen, '24,-138 28,-118 24,-96', 4, RAISED, 0.8, [0.4, 0.6]);
        stroke(pen, '20,-136 22,-118 18,-96', 3, SUNK, 0.9, [0.4, 0.6]);
        stroke(pen, '34,-112 26,-105 16,-104', 2.6, SUNK, 0.8);
      },
      paint: (pen) => {
        fill(pen, outline('14,-148,1 28,-146,1 22,-120,1'), '#b06a40');
        stroke(pen, '14,-146 18,-132 22,-119', 1, '#22305a', 0.8, [1, 1]);
        stroke(pen, '28,-146 25,-132 22,-119', 1, '#22305a', 0.8, [1, 1]);
      },
    },
  );
  // A sheepskin over it, worn with the wool inside.
  const hide = outline(
    '-6,-141 6,-144 12,-134 11,-116 13,-98 16,-76,1 2,-72 -10,-71 -24,-75,1 -19,-98 -24,-114 -21,-130',
  );
  paint_piece(layer, hide, {
    material: 'leather',
    colour: HIDE,
    roundness: 14,
    relief_height: 5,
    relief_blur: 0.8,
    lip: { width: 1, opacity: 0.35, colour: '#ffd0a0' },
    relief: (pen) => {
      spot(pen, -6, -122, 15, 14, RAISED, 0.5);
      stroke(pen, '-22,-104 -8,-99 12,-103', 3.4, SUNK, 0.8);
      stroke(pen, '-23,-112 -14,-108 -4,-110', 2.4, SUNK, 0.7);
      stroke(pen, '-14,-88 -13,-80 -15,-70', 3.4, SUNK, 0.8, [0.2, 1]);
      stroke(pen, '-8,-88 -7,-80 -8,-70', 4, RAISED, 0.8, [0.2, 1]);
      stroke(pen, '3,-88 5,-80 5,-70', 3.4, SUNK, 0.8, [0.2, 1]);
    },
    paint: (pen) => {
      spot(pen, -10, -126, 14, 14, '#e0a260', 0.5);
      spot(pen, -4, -88, 22, 6, '#6a3a20', 0.45);
      stroke(pen, '4,-142 4,-118 6,-80', 1, '#3c2018', 0.7, [1, 1]);
      for (let y = -136; y < -82; y += 4.6) stroke(pen, `2,${y} 6.6,${y + 1}`, 1, '#f6d8a0', 0.85, [1, 1]);
    },
  });
  wool(layer, '14,-78 11.6,-98 10,-116 11,-136');
  wool(layer, '-24,-73 -10,-69.6 3,-70.4 16,-75', 8);
  rope(layer);
  turnips(layer);
  kerchief(layer);
}

/** Wool that shows at the edges of the sheepskin: a band with a lumpy edge, and short curls on it in all directions. */
export function wool(layer: Layer, line: string, width = 9) {
  const random = seeded_random(line.length);
  const middle = line_through(line, 24);
  const side = (sign: number) =>
    middle.map(([x, y], index): Point => {
      const [px, py] = middle[Math.max(0, index - 1)];
      const [nx, ny] = middle[Math.min(middle.length - 1, index + 1)];
      const length = Math.hypot(nx - px, ny - py) || 1;
      const thin = Math.min(1, 0.3 + Math.min(index, middle.length - 1 - index) * 0.12);
      const out = sign * thin * (width * 0.36 + width * 0.2 * Math.abs(Math.sin(index * 0.36 + sign)));
      return [x - ((ny - py) / length) * out, y + ((nx - px) / length) * out];
    });
  const curls = middle.flatMap(([x, y], index) =>
    index % 3
      ? []
      : [-0.36, 0.04, 0.4].map(
          (off) =>
            [x + off * width + random() * 2, y + off * width * 0.6 + random() * 2, random() * 6.3] as const,
        ),
  );
  const draw = (pen: Pen, colour: string, shift: number, strength: number) => {
    for (const [x, y, turn] of curls) {
      const at = (angle: number): Point => [
        x + shift + 2 * Math.cos(turn + angle),
        y + shift + 1.8 * Math.sin(turn + angle),
      ];
      stroke(pen, [at(0), at(1.2), at(2.4), at(3.6)], 1.3, colour, strength, [0.4, 0.4]);
    }
  };
  paint_piece(layer, [...side(1), ...side(-1).reverse()], {
    material: 'cloth',
    colour: '#e6d8b8',
    roundness: width * 0.45,
    outline: 0.9,
    outline_colour: '#6b5140',
    relief_height: 2,
    relief_blur: 0.5,
    relief: (pen) => {
      draw(pen, SUNK, 0.8, 0.55);
      draw(pen, RAISED, 0, 1);
    },
    paint: (pen) => draw(pen, '#b39a74', 0.8, 0.5),
  });
}

function rope(layer: Layer) {
  const twist = (pen: Pen, shift: number, colour: string, width: number) => {
    for (let x = -30; x < 34; x += 4.6)
      stroke(
        pen,
        `${x + shift},-83 ${x + 3 + shift},-88 ${x + 4 + shift},-92 ${x + 8 + shift},-97`,
        width,
        colour,
        1,
        [1, 1],
      );
  };
  paint_piece(
    layer,
    outline('-20.6,-94.6,1 -4,-91 12,-91.4 28,-95.6,1 28,-89.6,1 12,-85 -4,-84.6 -20.4,-88.4,1'),
    {
      material: 'bone',
      colour: '#c8a468',
      roundness: 3,
      outline: 1,
      relief_height: 2.4,
      relief: (pen) => {
        twist(pen, 2.3, RAISED, 2.4);
        twist(pen, 0, SUNK, 1.1);
      },
      paint: (pen) => twist(pen, 0, '#6b4a2c', 0.7),
    },
  );
}

/** The turnips that he was pulling out of the ground when he was called up. */
function turnips(layer: Layer) {
  for (const [x, y, turn] of read_points<SpinePoint>('20,-84,0.34 29,-84,-0.36 24.4,-82,-0.04'))
    draw_within(layer, place(x, y, turn, 0.95), () => {
      for (const leaf of ['0,0,1 -4,-8,5 -8,-14,1', '0,0,1 1,-9,5 0,-16,1', '0,0,1 5,-7,5 9,-12,1'])
        paint_piece(layer, tube(leaf, 6), {
          material: 'leather',
          colour: '#5c8a34',
          roundness: 2,
          outline: 0.7,
        });
      paint_piece(layer, outline('-6.4,3 -4,-1 0,-2 4,-1 6.4,3 5,9 1.4,13 0,20,1 -1.4,13 -5,9'), {
        material: 'bone',
        colour: '#efe6d6',
        roundness: 6,
        outline: 0.9,
        paint: (pen) => {
          spot(pen, 0, -1, 11, 10, '#a02a6c', 1);
          spot(pen, 0, -1, 9, 7, '#a02a6c', 1);
        },
      });
    });
}

function kerchief(layer: Layer) {
  paint_piece(
    layer,
    outline('8,-151 16,-146 28,-144 36,-146 36,-137 28,-130 23,-116,1 16,-127 4,-133 3,-143'),
    {
      material: 'cloth',
      colour: CRIMSON,
      roundness: 5,
      relief_height: 5,
      relief: (pen) => {
        stroke(pen, '4,-142 16,-136 34,-140', 2.6, SUNK, 0.9);
        stroke(pen, '14,-134 19,-128 21,-120', 2, SUNK, 0.8);
      },
      paint: (pen) => {
        for (const [x, y] of read_points<Point>('10,-137 16,-132 22,-133 28,-136 21,-126 23,-139'))
          fill(pen, ellipse(x, y, 1), '#ffe9d0');
      },
    },
  );
}

/** The armour that he has found: a breastplate of boards at level 1, one that a knight has lost at level 2. */
export function breastplate(layer: Layer, level: 1 | 2) {
  const shape = outline('-14,-128 0,-133 18,-128 26,-116 25,-98,1 8,-93 -12,-96,1 -17,-112');
  if (level === 2) {
    paint_piece(layer, shape, {
      material: 'metal',
      colour: '#a8b4c8',
      roundness: 11,
      outline: 1.2,
      lip: { width: 1, opacity: 0.7 },
      relief_height: 4,
      relief: (pen) => stroke(pen, '8,-130 10,-112 9,-95', 4, RAISED, 0.9, [1, 1]),
    });
    paint_piece(layer, tube('-17,-99,5 8,-95.6,5.6 26,-101,5', 8, false), {
      material: 'metal',
      colour: '#e0b050',
      roundness: 2.4,
      outline: 0.9,
    });
    return;
  }
  for (const board of [
    '-15,-127,1 -5,-130,1 -4,-95,1 -14,-97,1',
    '-4,-130,1 7,-131,1 7,-94,1 -3,-95,1',
    '8,-131,1 18,-128,1 18,-95,1 8,-94,1',
  ])
    paint_piece(layer, outline(board), {
      material: 'wood',
      colour: '#a8743e',
      roundness: 3,
      outline: 1,
      relief_height: 1.6,
      relief: (pen) => {
        for (const x of [-11, -7, 0, 4, 12, 15])
          stroke(pen, `${x},-128 ${x + 1},-112 ${x},-96`, 0.9, SUNK, 0.8);
      },
    });
  paint_piece(layer, tube('-17,-112,5 2,-110,5 20,-112,5', 8, false), {
    material: 'leather',
    colour: '#6a3a20',
    roundness: 2,
    outline: 0.9,
  });
}
