// The archangel's breastplate, belt and skirt.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, fold, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BLUE, CRIMSON, GOLD, gem, INNER, PLATE } from './colours.ts';

/** Levels 0 to 2: gold, gold over white steel, armour of light. */
const BREASTPLATES = [
  { metal: GOLD, belly: GOLD, seam: '#6a3416', rays: 8 },
  { metal: '#e0b04c', belly: '#c8d4e8', seam: '#4a4468', rays: 12 },
  { metal: '#fff0c0', belly: '#f0c050', seam: '#9a5a20', rays: 16 },
] as const;

/**
 * Paints from the back to the front: neck, breastplate, collar, sun, stone. The neck runs on below
 * the upper edge of the plate and behind the collar, so no gap shows between them.
 */
export function torso(layer: Layer, level: 0 | 1 | 2) {
  const { metal, belly, seam, rays } = BREASTPLATES[level];
  paint_piece(layer, outline('8,-184 22,-184 27,-162 4,-160'), {
    material: 'skin',
    colour: '#b8744a',
    roundness: 8,
    outline: 0,
  });
  paint_piece(
    layer,
    outline(
      '-16,-163 6,-169 29,-166 40,-155 38,-140 32,-126 29,-112 12,-108 -6,-111 -9,-126 -18,-142 -21,-155',
    ),
    {
      ...PLATE,
      colour: metal,
      roundness: 15,
      relief_height: 7,
      relief_blur: 0.9,
      // The line below the breast, from '-15,-137' to '36,-139', appears three times: as a groove
      // here, as the upper edge of the belly's colour, and as the painted seam. Change all three
      // together, or the colour will no longer meet the groove.
      relief: (pen) => {
        spot(pen, -2, -148, 15, 13, RAISED, 0.9);
        spot(pen, 28, -148, 10, 13, RAISED, 0.9);
        stroke(pen, '13,-166 16,-146 12,-110', 2.8, SUNK, 0.8, [1, 1]);
        stroke(pen, '-15,-137 -3,-132 13,-137 25,-133 36,-139', 2.8, SUNK, 0.9);
        // Two rows of grooves, each in a left and a right half, divide the belly into muscles on
        // both sides of the upright groove.
        for (const y of [-126, -118]) {
          stroke(pen, `-7,${y - 1} 2,${y + 1} 11,${y - 1}`, 1.8, SUNK, 0.7);
          stroke(pen, `15,${y - 1} 23,${y + 1} 30,${y - 2}`, 1.8, SUNK, 0.7);
        }
      },
      paint: (pen) => {
        // The sides and the bottom of this shape lie well outside the plate, which spans x -21 to
        // 40. Only the upper edge, along the seam, shapes what is seen.
        fill(
          pen,
          outline('-40,-138,1 -15,-137 -3,-132 13,-137 25,-133 36,-139 60,-138,1 60,-90,1 -40,-90,1'),
          belly,
        );
        spot(pen, 34, -120, 16, 26, '#7a3c1c', 0.5);
        // At level 0 breast and belly are the same gold, so a thin seam is enough. The higher
        // levels join two different metals and get a line of 2.4.
        stroke(pen, '-15,-137 -3,-132 13,-137 25,-133 36,-139', level ? 2.4 : 1, seam, 0.7);
      },
    },
  );
  // A high collar, and a sapphire in a sun on the breast.
  paint_piece(layer, outline('-8,-163 2,-174 8,-180,1 16,-174 26,-178,1 33,-168 36,-160 18,-160 2,-158'), {
    material: 'cloth',
    colour: CRIMSON,
    roundness: 4,
    relief_height: 4,
    relief: (pen) => {
      fold(pen, '-4,-164 10,-167 20,-162', 3);
      fold(pen, '6,-174 14,-170 24,-172', 2.4);
    },
  });
  const [x, y] = [20, -150];
  // The rays go round in equal steps, long and short by turns. The number of rays must stay even,
  // or two long ones would stand side by side where the circle closes.
  for (let ray = 0; ray < rays; ray++) {
    const a = (ray / rays) * Math.PI * 2;
    // At level 0 the rays are 12 and 8 long, at level 2 they are 16 and 12. Ray 2 of 8 points
    // straight down, because y grows downwards, and ends at (20, -138).
    const long = (ray % 2 ? 8 : 12) + level * 2;
    paint_piece(
      layer,
      [
        [x + Math.cos(a - 0.4) * 4, y + Math.sin(a - 0.4) * 4],
        [x + Math.cos(a) * long, y + Math.sin(a) * long],
        [x + Math.cos(a + 0.4) * 4, y + Math.sin(a + 0.4) * 4],
      ],
      { material: 'metal', colour: '#f4d27c', roundness: 1, outline: 0.6 },
    );
  }
  // Last, because the rays start only 4 from the centre and the stone has to cover their blunt
  // ends.
  gem(layer, x, y, 5);
}

/**
 * Each layer hides the upper ends of the one before: first the cloth, then the long panel, the
 * leather strips with their metal tips, and the belt with its buckle.
 */
export function skirt(layer: Layer) {
  // Makes the `paint` step for a golden border. The points are set by hand a little inside the
  // lower edge of the cloth, so a change to that outline needs new points here.
  const hem = (points: string) => (pen: Pen) => stroke(pen, points, 2.4, GOLD, 0.95, [1, 1]);
  paint_piece(
    layer,
    outline('-11,-116 31,-116 37,-100 40,-87,1 32,-91 24,-84,1 10,-89 -2,-83,1 -12,-89 -23,-85,1 -19,-100'),
    {
      material: 'cloth',
      colour: BLUE,
      roundness: 7,
      relief_height: 7,
      relief_blur: 0.9,
      relief: (pen) => {
        // The folds start close together under the belt and spread towards the hem. The one for x
        // 32 runs from 22.2 through 32 to about 35.8.
        for (const x of [-16, -6, 8, 20, 32])
          fold(
            pen,
            [
              [x * 0.6 + 3, -112],
              [x, -96],
              [x * 1.12, -80],
            ],
            4,
          );
      },
      paint: hem('-23,-88 -12,-92 -2,-86.5 10,-92 24,-87.5 32,-94 40,-90'),
    },
  );
  // The long panel between the legs, blown aside by the wind of the wings.
  paint_piece(layer, outline('6,-112 24,-112 28,-92 24,-72 17,-52 12,-44,1 6,-54 -5,-47,1 2,-72 4,-94'), {
    material: 'cloth',
    colour: BLUE,
    roundness: 6,
    relief_height: 7,
    relief_blur: 0.8,
    lip: { width: 0.9, opacity: 0.35, colour: '#a8c4ff' },
    // A sunken fold between two raised ones. All three drift to the left at the bottom, as the
    // outline of the panel does.
    relief: (pen) => {
      stroke(pen, '10,-110 10,-80 1,-50', 4, RAISED, 0.8, [0.3, 0.6]);
      stroke(pen, '14,-110 15,-80 7,-52', 3, SUNK, 0.9, [0.3, 0.6]);
      stroke(pen, '19,-110 21,-84 13,-48', 4, RAISED, 0.8, [0.3, 0.6]);
    },
    paint: hem('-4.4,-50 6,-57 12.4,-47.5 17.4,-55 24.4,-74 28,-93'),
  });
  // On each side the outer strips come before the inner ones, so that those nearer the middle
  // overlap their neighbours.
  for (const x of [-9, 31, -3, 26, 3]) {
    // Strips swing outwards by their distance from the middle at x 10, and the outer ones hang a
    // little lower. For x 31 the spread is 7.56, so the strip ends at about (38.6, -91.6); for x 3
    // it is -2.52 and the end is at about (0.5, -93.9).
    const spread = (x - 10) * 0.36;
    const end: Point = [x + spread, -95 + Math.abs(x - 10) * 0.16];
    paint_piece(
      layer,
      tube(
        [
          [x, -114, 6.6],
          [x + spread * 0.5, -102, 7.4],
          [...end, 7.6],
        ],
        8,
        false,
      ),
      { material: 'leather', colour: '#f0e4ca', roundness: 3, outline: 0.9, shadow: 0.5 },
    );
    // The metal tip reaches from 6 above the end of the strip to 5 below it, so it wraps the
    // leather and leaves no bare edge.
    paint_piece(
      layer,
      outline([
        [end[0] - 4.2, end[1] - 6, 1],
        [end[0] + 4, end[1] - 6, 1],
        [end[0] + 4.2, end[1]],
        [end[0], end[1] + 5, 1],
        [end[0] - 4.2, end[1]],
      ]),
      { ...INNER, roundness: 3 },
    );
  }
  // Comes after the strips, because it has to cover their upper ends at y -114.
  paint_piece(layer, tube('-11,-114,8 8,-110,9 32,-115,8'), {
    material: 'leather',
    colour: CRIMSON,
    roundness: 4,
    outline: 1,
    paint: (pen) => {
      stroke(pen, '-11,-117 8,-113.4 32,-118', 1, '#f0b860', 0.9, [1, 1]);
      stroke(pen, '-11,-111 8,-106.8 32,-112', 1, '#f0b860', 0.9, [1, 1]);
    },
  });
  paint_piece(layer, ellipse(15, -111, 7.4, 6.6), { ...INNER, roundness: 4 });
  gem(layer, 15, -111, 3.8);
}
