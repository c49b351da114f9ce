// Heads of beasts for their portraits: they look to the right, in a picture 120 units wide and 100 high.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { type FurColours, fur } from '../../tools/motifs.ts';
import {
  draw_on,
  draw_within,
  type Layer,
  merge_layers,
  new_painting,
  paint_layer,
} from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, fold, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

/**
 * Paints into the layer it is given. Heads and the things they wear share this type, so a painter
 * can wrap another one or call it as a last step.
 */
type Paint = (layer: Layer) => void;

/**
 * Gives `paint` a single layer without a shadow and returns the merged picture. Coordinates in the
 * painters below refer to this area of 120 by 100, and shapes may run past its borders.
 */
export const paint_beast = (paint: Paint) => {
  const painting = new_painting(0, 0, 120, 100, 3.6);
  paint_layer(painting, 'beast', { shadow: 0 }, paint);
  return merge_layers(painting);
};

/**
 * Common base for the pieces of a head. Callers spread it and then set their own values, so the
 * spread has to come first. Leather alone gets a gloss here; the other materials receive
 * `undefined`.
 */
const body = (colour: Colour, roundness = 12, material: PieceStyle['material'] = 'leather'): PieceStyle => ({
  material,
  colour,
  roundness,
  outline: 1.3,
  gloss: material === 'leather' ? 0.12 : undefined,
  relief_height: 5,
  relief_blur: 0.6,
});

/**
 * Everything scales with `size`, half the width of the eyeball. The fills go from the dark socket
 * to the lid, and a different order would bury the iris or the pupil.
 */
function eye(
  layer: Layer,
  x: number,
  y: number,
  size: number,
  iris: Colour,
  pupil: 'round' | 'slit' = 'round',
) {
  draw_on(layer, (pen) => {
    spot(pen, x, y, size * 2.2, size * 1.8, '#1a0f1c', 0.75);
    fill(pen, ellipse(x, y, size, size * 0.78), darker(iris, 0.5));
    // The iris sits a little low in the dark eyeball. For a size of 10 the dark gap is 2.8 at the
    // top and 0.8 at the bottom, which reads as the shade of the lid.
    fill(pen, ellipse(x, y + size * 0.1, size * 0.8, size * 0.6), iris);
    fill(
      pen,
      pupil === 'slit' ? ellipse(x, y, size * 0.18, size * 0.66) : ellipse(x, y, size * 0.4),
      '#0d0a14',
    );
    fill(pen, ellipse(x - size * 0.3, y - size * 0.3, size * 0.2), '#ffffff');
    // The lid reaches past both corners of the eye and comes last, so it cuts across the top of
    // the iris.
    stroke(
      pen,
      `${x - size * 1.3},${y} ${x - size * 0.2},${y - size} ${x + size * 1.3},${y - size * 0.1}`,
      size * 0.5,
      '#1a0f18',
      1,
      [0.3, 0.3],
    );
  });
}

/**
 * `points` is a list of `x,y,width` separated by spaces. The same string shapes the tube and
 * places the grooves, so the two stay together when a horn is moved.
 */
const horn = (layer: Layer, points: string, colour: Colour) =>
  paint_piece(layer, tube(points, 10), {
    ...body(colour, 4, 'bone'),
    relief: (pen) => {
      const line = points.split(' ').map((point) => point.split(',').map(Number));
      // The last point starts no segment. Leaving it out keeps `line[index + 1]` within the list.
      line.slice(0, -1).forEach(([x, y, width], index) => {
        const [next_x, next_y] = line[index + 1];
        // Four slanting grooves for a segment, as wide as the horn at the start of that segment.
        // Between `44,28,9` and `28,14,7` the first groove is centred on 41.6,25.9 and runs from
        // 37.1,22.9 to 46.1,28.9.
        for (const share of [0.15, 0.4, 0.65, 0.9]) {
          const at_x = x + (next_x - x) * share;
          const at_y = y + (next_y - y) * share;
          stroke(
            pen,
            `${at_x - width / 2},${at_y - width / 3} ${at_x + width / 2},${at_y + width / 3}`,
            1.2,
            SUNK,
            0.6,
            [1, 1],
          );
        }
      });
    },
  });

/**
 * Colours of one dragon. `hydra` takes the same look and changes `scales` for its necks.
 */
export interface DragonLook {
  scales: Colour;
  belly: Colour;
  horns: Colour;
  eye: Colour;
  material?: PieceStyle['material'];
  /** Light between the teeth. */
  breath?: Colour;
}

/**
 * Takes the look first and returns the painter, so the result fits `paint_beast`. Pieces go from
 * back to front: far horn, neck, lower jaw, mouth, skull, upper teeth, eye and near horns. `eye`
 * is renamed because the plain name would hide the function `eye`.
 */
export const dragon =
  ({ scales, belly, horns, eye: iris, material = 'leather', breath }: DragonLook) =>
  (layer: Layer) => {
    const skin = body(scales, 14, material);
    const rows = (pen: Pen) => {
      // Eleven rows of small hooks from y 40 to 100. Odd rows shift by 3.5, half the distance
      // between two scales, so the scales interlock.
      for (let row = 0; row < 11; row++) {
        for (let scale = 0; scale < 9; scale++) {
          const x = scale * 7 + (row % 2) * 3.5 - 4;
          const y = 40 + row * 6;
          stroke(pen, `${x - 3},${y} ${x},${y + 3.4} ${x + 3},${y}`, 1.4, SUNK, 0.75, [0.5, 0.5]);
        }
      }
    };
    // The far horn is darker and comes first, so the neck and skull cover its root.
    horn(layer, '44,28,9 28,14,7 12,12,4 2,4,0.6', darker(horns, 0.2));
    paint_piece(layer, tube('-6,116,66 12,78,46 34,54,34 46,42,28'), { ...skin, relief: rows });
    // Spines down the back of the neck, painted from the lowest to the highest, so a higher one
    // overlaps the one below it.
    for (const [x, y, size] of [
      [2, 72, 8],
      [8, 58, 9],
      [18, 45, 10],
      [28, 34, 9],
    ]) {
      paint_piece(
        layer,
        outline(
          `${x},${y + size},1 ${x - size * 1.3},${y - size * 0.7},1 ${x + size * 0.9},${y - size * 0.1},1`,
        ),
        { ...body(horns, 3, 'bone') },
      );
    }
    for (const [x, y] of [
      [38, 92],
      [41, 80],
      [46, 70],
    ])
      paint_piece(
        layer,
        outline(`${x - 13},${y - 3} ${x + 5},${y - 7} ${x + 4},${y + 3} ${x - 13},${y + 7}`),
        body(belly, 4),
      );
    paint_piece(layer, outline('52,58 66,64 84,64 98,61,1 99,67 90,73 74,77 56,75 46,68'), {
      ...skin,
      colour: darker(scales, 0.15),
      roundness: 6,
    });
    // The mouth is a dark red unless there is breath, whose colour then fills it.
    draw_on(layer, (pen) => fill(pen, outline('56,57 98,56 97,63 70,66 56,63'), breath ?? '#3a0f1a'));
    // The glow has to come before the teeth, so that they stand out against it.
    if (breath) draw_on(layer, (pen) => spot(pen, 92, 62, 22, 12, breath, 0.8));
    // `long` is negative for the lower teeth, so they point up. The skull follows them and hides
    // what it overlaps.
    for (const [x, y, long] of [
      [68, 64, -5],
      [76, 65, -5],
      [85, 64, -6],
      [94, 62, -5],
    ])
      paint_piece(layer, outline(`${x - 1.8},${y},1 ${x + 0.4},${y + long},1 ${x + 2},${y},1`), {
        ...body('#f3ead0', 1.4, 'bone'),
        outline: 0.7,
      });
    paint_piece(
      layer,
      outline(
        '32,44 38,28 50,20 62,22 70,31 84,35 98,38 106,45 106,52,1 100,57 84,56 70,60 58,64 44,66 34,58',
      ),
      {
        ...skin,
        roundness: 12,
        relief: (pen) => {
          stroke(pen, '46,32 58,27 70,34', 5, RAISED, 0.9);
          stroke(pen, '70,36 86,40 100,43', 4, RAISED, 0.7);
          // The socket lies under the eye, which is painted at 64,39 further down. Move the two
          // together.
          spot(pen, 63, 39, 7, 5, SUNK, 0.8);
          stroke(pen, '60,52 74,50 92,52', 3, SUNK, 0.5);
          for (const [x, y] of [
            [40, 44],
            [46, 50],
            [40, 54],
            [50, 42],
            [53, 54],
          ])
            stroke(pen, `${x - 3},${y} ${x},${y + 3} ${x + 3},${y}`, 1.4, SUNK, 0.8, [0.5, 0.5]);
        },
        paint: (pen) => {
          spot(pen, 60, 62, 34, 8, belly, 0.45);
          fill(pen, ellipse(99, 44, 2.4, 1.4, 0.4), '#1a0f18');
        },
      },
    );
    // These teeth have a positive `long` and hang down. They follow the skull, so they lie in
    // front of its lip.
    for (const [x, y, long] of [
      [72, 58, 6],
      [80, 56, 6],
      [89, 56, 7],
      [98, 56, 8],
    ])
      paint_piece(layer, outline(`${x - 2},${y},1 ${x + 0.4},${y + long},1 ${x + 2.2},${y},1`), {
        ...body('#f8f0d8', 1.4, 'bone'),
        outline: 0.7,
      });
    // The eye comes after the skull, which would otherwise cover it.
    eye(layer, 64, 39, 4.2, iris, 'slit');
    horn(layer, '48,30,10 36,12,8 24,4,5 20,-8,1', horns);
    horn(layer, '40,44,7 28,40,5 18,42,1', horns);
  };

/** Three necks of one beast. */
export const hydra = (look: DragonLook) => (layer: Layer) => {
  // Kept so that the layer can get its own transform back. `dragon` knows nothing of the three
  // places; it draws at its usual coordinates.
  const { transform } = layer;
  // The necks go from back to front. Their shade falls from 0.4 to 0, so the front one has the
  // plain colour of the scales.
  for (const [x, y, size, shade] of [
    [34, -14, 0.66, 0.4],
    [-16, 2, 0.7, 0.2],
    [12, 22, 0.84, 0],
  ]) {
    const [a, b, c, d, tx, ty] = transform;
    // Combines the size and place of a neck with the saved transform, not with that of the neck
    // before, so the shifts do not add up. `b` and `c` pass unchanged, so the sum suits a layer
    // without rotation. On a plain layer the last neck puts the eye at 64,39 on 65.76,54.76.
    layer.transform = [a * size, b, c, d * size, tx + x * a, ty + y * d];
    dragon({ ...look, scales: darker(look.scales, shade, '#1c2340') })(layer);
  }
  // Without this, whatever is painted on the layer next would be shrunk and shifted like the last
  // neck.
  layer.transform = transform;
};

export interface HorseLook {
  coat: Colour;
  mane: Colour;
  eye: Colour;
  horn?: Colour;
  /** A mane of fire. */
  burns?: boolean;
}

/**
 * `horn` is renamed to `horn_colour`, as `eye` is to `iris`, so that the parameter does not hide
 * the function of that name. The neck, the skull and the near ear share one skin.
 */
export const horse =
  ({ coat, mane, eye: iris, horn: horn_colour, burns }: HorseLook) =>
  (layer: Layer) => {
    const skin = body(coat, 14);
    // The sign of `light` picks the direction: -0.2 darkens the mane by 0.2, while 0.3 lightens it
    // by 0.3. A burning mane also changes its material from hair to leather and gets an exposure
    // of 0.4.
    const strand = (points: string, light: number) =>
      paint_piece(layer, tube(points, 8), {
        ...body(light < 0 ? darker(mane, -light) : lighter(mane, light), 4, burns ? 'leather' : 'hair'),
        outline: 1,
        exposure: burns ? 0.4 : 0,
      });
    // This strand hangs behind the neck, so it comes before it. The other four follow the skull
    // and fall over it.
    strand('30,24,6 12,34,12 0,54,12 -6,84,2', -0.2);
    paint_piece(layer, tube('2,118,70 20,80,48 38,52,34 48,42,30'), {
      ...skin,
      relief: (pen) => {
        stroke(pen, '44,62 34,80 28,104', 6, SUNK, 0.5);
        stroke(pen, '52,66 46,84 44,104', 5, RAISED, 0.5);
      },
    });
    paint_piece(layer, outline('36,26 33,10,1 44,8,1 48,22'), {
      ...skin,
      roundness: 4,
      colour: darker(coat, 0.15),
    });
    paint_piece(
      layer,
      outline('34,34 42,21 56,19 68,27 80,42 92,56 99,67 98,77 90,83 80,81 72,73 62,67 50,65 38,58'),
      {
        ...skin,
        relief: (pen) => {
          stroke(pen, '58,28 74,44 88,60', 5, RAISED, 0.7);
          stroke(pen, '48,52 60,56 72,66', 5, SUNK, 0.6);
          spot(pen, 46, 50, 11, 10, RAISED, 0.6);
          spot(pen, 60, 37, 7, 5, SUNK, 0.7);
          stroke(pen, '78,78 84,74 92,76', 1.6, SUNK, 1, [1, 0.3]);
        },
        paint: (pen) => {
          spot(pen, 92, 76, 14, 12, darker(coat, 0.4, '#6a3a44'), 0.6);
          fill(pen, ellipse(92, 67, 3, 2, 0.9), '#1a0f18');
        },
      },
    );
    eye(layer, 59, 38, 4, iris);
    // The horn comes after the skull but before the near ear and the last strands, so these can
    // cover its foot.
    if (horn_colour) {
      paint_piece(layer, outline('58,25,1 68,-2 82,-26,1 72,4 65,28,1'), {
        ...body(horn_colour, 4, 'metal'),
        relief: (pen) => {
          // Six grooves, 6 units apart and drifting 2 to the right with the slant of the horn. The
          // first starts at 58,22 and the last at 68,-8.
          for (let ring = 0; ring < 6; ring++)
            stroke(
              pen,
              `${58 + ring * 2},${22 - ring * 6} ${70 + ring * 2},${20 - ring * 6}`,
              1.8,
              SUNK,
              0.9,
              [1, 1],
            );
        },
      });
    }
    paint_piece(layer, outline('44,24 43,4,1 54,8 57,21'), { ...skin, roundness: 4 });
    strand('46,14,5 30,22,13 16,42,14 6,72,2', 0);
    strand('50,16,5 38,24,12 28,44,13 22,70,2', 0.14);
    strand('52,17,4 57,20,8 61,25,6 62,31,1', 0.25);
    strand('46,16,5 26,14,11 6,26,11 -8,48,2', 0.3);
  };

/**
 * The three feather colours have separate uses: `middle` for the body, `tips` for the head, and
 * `roots` for the crest and the darkened brow.
 */
export interface BirdLook {
  feathers: FurColours;
  beak: Colour;
  eye: Colour;
  /** Tufts like ears. */
  crest?: boolean;
}

export const bird =
  ({ feathers, beak, eye: iris, crest }: BirdLook) =>
  (layer: Layer) => {
    const down = (points: string, roundness: number) =>
      paint_piece(layer, outline(points), body(feathers.middle, roundness, 'hair'));
    down('-4,104 6,76 20,52 30,34 46,22 64,22 76,34 76,52 72,66 76,86 84,104', 20);
    // Settings shared by the four rows of feathers. Up the neck the rows get shorter feathers,
    // from 18 down to 13, and fewer of them, from 11 to 8.
    const row = { width: 12, from: 2.2, to: 1.2 };
    fur(
      layer,
      [
        { ...row, line: '0,92 30,88 60,90 78,94', count: 11, length: 18 },
        { ...row, line: '6,76 30,72 56,74 74,78', count: 10, length: 17 },
        { ...row, line: '14,60 34,58 54,60 70,64', count: 9, length: 15 },
        { ...row, line: '24,44 36,44 50,48 62,54', count: 8, length: 13 },
      ],
      feathers,
      7,
    );
    // The crest comes before the head, so the head covers the feet of the tufts.
    if (crest)
      for (const points of ['40,26,4 30,10,9 16,2,1', '50,22,4 44,4,9 34,-10,1'])
        paint_piece(layer, tube(points), body(feathers.roots, 4, 'hair'));
    paint_piece(layer, outline('30,46 32,30 46,19 62,19 74,28 78,38 72,48 56,54 40,54'), {
      ...body(feathers.tips, 13, 'hair'),
      relief: (pen) => {
        stroke(pen, '50,28 64,28 78,36', 5, RAISED, 1);
        // Two rows of seven strokes, where odd numbers sit 4 units lower to break up the line.
        // Feather 8 gets x 39 and y 40.
        for (let feather = 0; feather < 14; feather++) {
          const x = 34 + (feather % 7) * 5;
          const y = 28 + Math.floor(feather / 7) * 12 + (feather % 2) * 4;
          stroke(pen, `${x + 4},${y} ${x - 2},${y + 7}`, 1.6, SUNK, 0.7);
        }
      },
    });
    // The lower half of the beak is darker and comes first, so the hooked upper half closes over
    // it.
    paint_piece(layer, outline('72,46 86,48 93,54 88,60 76,58 68,54'), {
      ...body(darker(beak, 0.2), 4),
      gloss: 0.4,
    });
    paint_piece(layer, outline('70,30 84,30 98,38 106,52 104,68,1 98,56 90,50 78,50 70,50'), {
      ...body(beak, 8),
      gloss: 0.45,
      relief: (pen) => stroke(pen, '74,34 90,38 101,52', 4, RAISED, 0.7),
      paint: (pen) => {
        spot(pen, 104, 62, 12, 14, darker(beak, 0.65), 0.8);
        fill(pen, ellipse(81, 37, 2.6, 1.3, 0.4), '#3a1c14');
      },
    });
    eye(layer, 62, 36, 4.6, iris);
    // The brow is painted over the finished eye and covers its upper edge, which gives the bird
    // its stern look.
    draw_on(layer, (pen) =>
      stroke(pen, '50,29 62,29 76,36', 3.4, darker(feathers.roots, 0.3), 1, [0.3, 0.5]),
    );
  };

/**
 * `tall_ears` changes the shape of both ears. `teeth` opens the mouth, which adds pieces both
 * before and after the skull.
 */
export interface HoundLook {
  coat: Colour;
  muzzle: Colour;
  eye: Colour;
  /** Tall ears stand up, others lie back. */
  tall_ears?: boolean;
  teeth?: boolean;
  /** What the head wears, painted last. */
  wears?: Paint;
}

export const hound =
  ({ coat, muzzle, eye: iris, tall_ears, teeth, wears }: HoundLook) =>
  (layer: Layer) => {
    const skin = body(coat, 12, 'hair');
    // Both ears come from this one shape, moved by `x`. The far one is called before the neck and
    // shaded by 0.3; the near one follows the eye with a shade of 0.06.
    const ear = (x: number, shade: number) => {
      const shape = tall_ears
        ? `${x - 7},30 ${x - 10},4 ${x - 4},-18,1 ${x + 6},2 ${x + 8},26`
        : `${x - 6},30 ${x - 24},20 ${x - 34},8,1 ${x - 8},10 ${x + 8},24`;
      paint_piece(layer, outline(shape), {
        ...skin,
        colour: darker(coat, shade),
        roundness: 5,
        paint: (pen) => spot(pen, x - 2, 10, 6, 16, darker(muzzle, 0.3, '#5a2030'), 0.7),
      });
    };
    ear(54, 0.3);
    paint_piece(layer, tube('-4,118,72 14,80,50 32,56,38 44,46,32'), {
      ...skin,
      relief: (pen) => {
        // Multiplying by 13 and 17 and taking the remainder scatters the hairs without random
        // numbers, so the coat is the same in each painting. Hair 5 starts at 15,63 and, being
        // odd, is raised.
        for (let hair = 0; hair < 22; hair++)
          stroke(
            pen,
            `${(hair * 13) % 50},${58 + ((hair * 17) % 40)} ${((hair * 13) % 50) - 6},${70 + ((hair * 17) % 40)}`,
            2,
            hair % 2 ? RAISED : SUNK,
            0.6,
          );
      },
    });
    // The lower jaw, the red of the mouth and the lower teeth lie behind the skull and so precede
    // it.
    if (teeth) {
      paint_piece(layer, outline('52,60 70,66 90,64,1 90,71 74,77 54,74'), {
        ...skin,
        colour: darker(coat, 0.2),
        roundness: 5,
      });
      draw_on(layer, (pen) => fill(pen, outline('56,58 92,58 90,65 68,67'), '#5a1420'));
      for (const x of [70, 78, 86])
        paint_piece(layer, outline(`${x - 1.8},66,1 ${x},59,1 ${x + 2},66,1`), {
          ...body('#f3ead0', 1.4, 'bone'),
          outline: 0.7,
        });
    }
    paint_piece(
      layer,
      outline('26,44 32,28 46,20 60,24 68,34 84,40 100,44 104,50 101,57 86,61 70,63 54,66 38,62'),
      {
        ...skin,
        relief: (pen) => {
          stroke(pen, '46,28 58,29 68,38 92,44', 5, RAISED, 0.7);
          spot(pen, 58, 40, 6, 4, SUNK, 0.8);
          spot(pen, 44, 52, 11, 8, RAISED, 0.5);
          stroke(pen, '66,56 82,55 98,54', 1.8, SUNK, 1, [0.3, 1]);
        },
        paint: (pen) => {
          spot(pen, 84, 56, 26, 8, muzzle, 0.8);
          fill(pen, ellipse(101, 46.6, 4.4, 3.6, 0.3), '#1a1018');
          spot(pen, 99.6, 45.4, 1.6, 1, '#ffffff', 0.8);
        },
      },
    );
    // The upper teeth follow the skull and hang in front of its lip. Their x values differ from
    // those of the lower teeth, so the two rows do not line up.
    if (teeth)
      for (const x of [72, 82, 93])
        paint_piece(layer, outline(`${x - 2},58,1 ${x},66,1 ${x + 2.2},58,1`), {
          ...body('#f8f0d8', 1.4, 'bone'),
          outline: 0.7,
        });
    eye(layer, 59, 39, 3.6, iris);
    ear(42, 0.06);
    // Called after the near ear, so a collar or other gear lies over the finished head. Without
    // `wears` nothing happens.
    wears?.(layer);
  };

export interface BullLook {
  coat: FurColours;
  muzzle: Colour;
  horns: Colour;
  eye: Colour;
  ring?: Colour;
  tusks?: boolean;
}

/**
 * The pieces go from the far horn through neck, fur and skull to the muzzle. The ring and tusks
 * need the muzzle beneath them, and the near horn and ear close the painting.
 */
export const bull =
  ({ coat, muzzle, horns, eye: iris, ring, tusks }: BullLook) =>
  (layer: Layer) => {
    horn(layer, '70,26,10 90,18,9 100,4,6 96,-10,1', darker(horns, 0.2));
    paint_piece(
      layer,
      outline('-6,106 -2,70 14,44 34,28 60,30 78,54 84,80 86,106'),
      body(coat.roots, 20, 'hair'),
    );
    // Shared settings for the fur. The third row sets `count` after the spread, so 9 replaces the
    // 12 given here.
    const row = { count: 12, length: 19, width: 13, from: 2.4, to: 1 };
    fur(
      layer,
      [
        { ...row, line: '-2,88 26,86 56,88 84,92' },
        { ...row, line: '2,70 26,68 52,72 78,78' },
        { ...row, line: '10,52 28,50 46,54 60,62', count: 9 },
      ],
      coat,
      13,
    );
    paint_piece(
      layer,
      outline('26,38 34,22 50,15 66,17 78,27 84,42 92,54 97,66 92,78 78,83 64,79 54,66 40,60 30,52'),
      {
        ...body(coat.middle, 14, 'hair'),
        relief: (pen) => {
          stroke(pen, '46,30 60,32 70,38', 6, RAISED, 1);
          stroke(pen, '74,32 82,44 90,58', 5, RAISED, 0.6);
          spot(pen, 63, 42, 7, 5, SUNK, 0.8);
          spot(pen, 48, 50, 10, 9, RAISED, 0.4);
        },
      },
    );
    paint_piece(layer, outline('70,62 82,55 94,58 101,68 98,79 86,85 72,81 65,72'), {
      ...body(muzzle, 9),
      relief: (pen) => stroke(pen, '74,79 86,75 97,76', 2.4, SUNK, 1, [0.6, 0.6]),
      paint: (pen) => {
        for (const [x, y] of [
          [79, 66],
          [94, 66],
        ])
          fill(pen, ellipse(x, y, 3.2, 2.2, 0.4), '#1a0f18');
      },
    });
    // The hole is 2.4 smaller than the ring in both directions, which leaves a band of even width
    // with the muzzle showing through.
    if (ring)
      paint_piece(layer, ellipse(88, 77, 6, 7), {
        ...body(ring, 1.6, 'metal'),
        holes: [ellipse(88, 77, 3.6, 4.6)],
      });
    // The tusks rise from y 80 to 66 across the muzzle, so they have to follow it.
    if (tusks)
      for (const x of [74, 97])
        paint_piece(
          layer,
          outline(`${x - 3},80,1 ${x - 2},66,1 ${x + 3.4},80,1`),
          body('#f0e6c8', 2, 'bone'),
        );
    eye(layer, 63, 41, 3.8, iris);
    horn(layer, '38,28,14 16,26,12 2,10,8 4,-10,1', horns);
    paint_piece(layer, outline('34,38 16,40 8,50,1 24,54 38,46'), {
      ...body(darker(coat.middle, 0.15), 4, 'hair'),
    });
  };

/**
 * Here `wears` is required and is called without a check, unlike in `hound`.
 */
export const tiger = (coat: Colour, stripes: Colour, wears: Paint) => (layer: Layer) => {
  const skin = body(coat, 14, 'hair');
  paint_piece(layer, tube('10,118,90 30,80,60 44,60,46'), skin);
  // The stripes use the coordinates of the whole head. They are colour without relief, so they
  // leave the modelling of the skull alone.
  const streaks = (pen: Pen) => {
    for (const stripe of [
      '26,34 34,38 40,36',
      '24,46 34,48 42,45',
      '28,58 38,58 46,54',
      '46,16 50,24 50,30',
      '58,14 59,22 58,28',
      '68,18 66,25 63,30',
      '34,70 44,66 50,62',
    ])
      stroke(pen, stripe, 3.4, stripes, 0.95, [1, 0]);
  };
  paint_piece(
    layer,
    outline('22,44 24,26 38,14 58,11 76,18 84,32 90,44 94,56 88,66 76,72 60,76 40,72 26,60'),
    {
      ...skin,
      relief: (pen) => {
        stroke(pen, '46,32 58,34 64,42', 5, RAISED, 0.8);
        stroke(pen, '68,28 76,40 82,50', 6, RAISED, 0.8);
        spot(pen, 56, 41, 7, 5, SUNK, 0.7);
        spot(pen, 80, 38, 5, 5, SUNK, 0.6);
      },
      paint: (pen) => {
        streaks(pen);
        // The pale cheek comes after the stripes and softens those that reach into it.
        spot(pen, 74, 64, 20, 12, '#fff2dc', 0.95);
      },
    },
  );
  paint_piece(layer, outline('62,56 74,52 88,54 95,60 91,69 78,72 64,67'), {
    ...body('#fbeedd', 7, 'hair'),
    relief: (pen) => stroke(pen, '80,58 80,66 70,69', 2, SUNK, 1, [1, 0.4]),
    paint: (pen) => {
      fill(pen, outline('75,52 90,52 86,58 79,58'), '#c8685c');
      for (const [x, y] of [
        [68, 61],
        [72, 64],
        [67, 66],
      ])
        fill(pen, ellipse(x, y, 0.9), '#5a3a30');
    },
  });
  for (const x of [70, 88])
    paint_piece(layer, outline(`${x - 2.4},69,1 ${x},79,1 ${x + 2.2},69,1`), {
      ...body('#f8f0d8', 1.4, 'bone'),
      outline: 0.8,
    });
  // The tiger is turned partly to the viewer, so both eyes show. The second is further away and
  // therefore smaller, 3.2 against 4.4.
  eye(layer, 57, 41, 4.4, '#b8e04a');
  eye(layer, 80, 40, 3.2, '#b8e04a');
  paint_piece(layer, ellipse(25, 24, 10, 10), {
    ...skin,
    roundness: 5,
    paint: (pen) => spot(pen, 26, 25, 7, 7, '#5a3028', 0.8),
  });
  wears(layer);
};

export const elephant = (hide: Colour, cloth: Colour, gold: Colour) => (layer: Layer) => {
  // `gloss: 0` replaces the 0.12 that `body` gives to leather, so the hide stays dull.
  const skin: PieceStyle = { ...body(hide, 14), gloss: 0 };
  const wrinkles = (pen: Pen) => {
    // The creases follow the narrowing trunk: the left end moves 2.4 for each line and the right
    // end 1.2. The first is 20 wide and the ninth 10.4.
    for (let line = 0; line < 9; line++)
      stroke(
        pen,
        `${72 + line * 2.4},${52 + line * 5.4} ${82 + line * 1.8},${54 + line * 5.4} ${92 + line * 1.2},${50 + line * 5.4}`,
        1.8,
        SUNK,
        0.9,
        [0.5, 0.5],
      );
  };
  paint_piece(layer, outline('0,104 4,60 20,30 50,18 74,26 80,60 70,104'), skin);
  // The trunk comes before the skull, which then covers its upper end.
  paint_piece(layer, tube('72,44,34 86,62,24 92,82,18 88,108,15'), { ...skin, relief: wrinkles });
  paint_piece(layer, outline('34,40 40,20 58,10 76,16 88,32 92,48 86,62 70,68 50,66 38,56'), {
    ...skin,
    relief: (pen) => {
      stroke(pen, '56,34 68,34 76,40', 5, RAISED, 0.8);
      spot(pen, 68, 42, 6, 4, SUNK, 0.7);
    },
  });
  paint_piece(layer, tube('74,66,9 88,78,8 106,78,6 116,66,1', 10), body('#f3ead0', 4, 'bone'));
  eye(layer, 68, 41, 3, '#8a5a2c');
  // The near ear overlaps the back of the skull, so it comes late. The headcloth and its jewel
  // follow and lie over both.
  paint_piece(layer, outline('44,26 26,22 8,30 0,50 6,72 20,88,1 34,74 44,58 48,40'), {
    ...skin,
    colour: lighter(hide, 0.08),
    roundness: 8,
    relief: (pen) => {
      fold(pen, '40,34 24,44 18,70', 5);
      fold(pen, '44,46 34,58 26,78', 4);
    },
  });
  paint_piece(layer, outline('40,20 56,6 74,10 84,24 80,34,1 70,27 62,33,1 54,24 46,31,1'), {
    ...body(cloth, 6, 'cloth'),
    paint: (pen) => stroke(pen, '41,24 50,27 56,21 63,31 70,24 80,32', 3, gold, 1, [1, 1]),
  });
  paint_piece(layer, ellipse(66, 17, 4.4), body(gold, 4, 'metal'));
};

export const camel = (coat: FurColours, cloth: Colour, gold: Colour) => (layer: Layer) => {
  const skin = body(coat.middle, 13, 'hair');
  paint_piece(layer, tube('-8,70,54 14,98,46 38,86,36 46,56,28', 12), skin);
  fur(
    layer,
    [{ line: '6,88 24,96 40,88 48,74', count: 9, length: 16, width: 11, from: 2, to: 1.2 }],
    coat,
    5,
  );
  paint_piece(
    layer,
    outline('36,34 42,20 56,15 68,20 80,30 94,36 104,44 104,54 96,60,1 98,66 88,70 76,65 62,60 46,56'),
    {
      ...skin,
      relief: (pen) => {
        stroke(pen, '52,24 66,26 82,36 98,42', 5, RAISED, 0.8);
        spot(pen, 62, 33, 7, 4, SUNK, 0.8);
        stroke(pen, '80,58 90,58 98,59', 2, SUNK, 1, [0.2, 1]);
      },
      paint: (pen) => {
        fill(pen, ellipse(97, 45, 3, 1.6, 0.5), '#2a1612');
        spot(pen, 92, 62, 14, 7, coat.tips, 0.6);
      },
    },
  );
  eye(layer, 62, 32, 3.6, '#6b4020');
  draw_on(layer, (pen) => stroke(pen, '56,28 62,26.6 70,30', 3, darker(coat.roots, 0.2), 1, [0.2, 0.2]));
  paint_piece(layer, outline('42,20 38,8,1 50,10 52,18'), { ...skin, roundness: 4 });
  // The first two straps of the halter meet at 76,44. Their widths are equal there, so the joint
  // shows no step.
  for (const strap of [
    '78,28,4.4 76,44,4.4 78,64,4.4',
    '44,48,4.4 60,46,4.4 76,44,4.4',
    '50,17,4.4 48,34,4.4 50,56,4.4',
  ])
    paint_piece(layer, tube(strap), body(cloth, 2.2, 'cloth'));
  for (const [x, y] of [
    [48, 58],
    [60, 48],
    [76, 44],
  ]) {
    // The tassel starts just below its stud and widens from 3 to 7. The stud comes second and
    // hides the upper end.
    paint_piece(layer, tube(`${x},${y + 2},3 ${x},${y + 13},7`, 5), body(cloth, 3, 'hair'));
    paint_piece(layer, ellipse(x, y, 3), body(gold, 3, 'metal'));
  }
};

export const scorpion = (shell: Colour, sting: Colour) => (layer: Layer) => {
  const plate: PieceStyle = { ...body(shell, 9), gloss: 0.5 };
  const tail = [
    [14, 84, 15],
    [4, 64, 14],
    [4, 42, 13],
    [14, 24, 12],
    [30, 14, 11],
    [46, 14, 10],
  ];
  // The tail is a chain of overlapping plates from its base to its tip. Their size falls from 15
  // to 10 and the roundness with it, from 10.5 to 7, so the small plates look as domed as the
  // large ones.
  for (const [x, y, size] of tail)
    paint_piece(layer, ellipse(x, y, size, size * 0.86), { ...plate, roundness: size * 0.7 });
  // The sting follows the last plate of the tail and covers the joint.
  paint_piece(layer, outline('50,10 62,10 70,20 72,38,1 64,28 54,26 48,20'), {
    ...body(sting, 6),
    gloss: 0.6,
  });
  // The sign of `turn` mirrors the legs: the left one goes from x 24 through 12 to 3, the right
  // one from 92 through 104 to 113. The body comes later and overlaps their roots.
  for (const [x, turn] of [
    [24, -0.3],
    [92, 0.3],
  ])
    paint_piece(layer, tube(`${x},96,8 ${x + turn * 40},74,8 ${x + turn * 70},92,3`), plate);
  paint_piece(layer, outline('26,104 26,76 38,62 58,57 78,62 90,76 90,104'), {
    ...plate,
    roundness: 16,
    relief: (pen) => {
      stroke(pen, '30,84 58,78 88,84', 3, SUNK, 0.9, [0.8, 0.8]);
      stroke(pen, '32,94 58,89 86,94', 3, SUNK, 0.9, [0.8, 0.8]);
    },
  });
  for (const [x, y, size] of [
    [48, 70, 4.4],
    [67, 70, 4.4],
    [57, 66, 2.6],
  ])
    eye(layer, x, y, size, '#ffd24a');
  for (const side of [-1, 1]) {
    // Measures x from the middle of the body at 58, so one set of numbers draws both claws. A
    // distance of 22 becomes 36 on the left and 80 on the right.
    const at = (x: number) => 58 + x * side;
    paint_piece(layer, tube(`${at(22)},92,10 ${at(36)},80,12 ${at(40)},66,10`), plate);
    paint_piece(
      layer,
      outline(
        `${at(30)},64 ${at(32)},46 ${at(42)},32,1 ${at(43)},46 ${at(47)},50,1 ${at(52)},36,1 ${at(58)},52 ${at(52)},68 ${at(40)},72`,
      ),
      plate,
    );
  }
};

export const tree_face = (bark: Colour, leaves: Colour, glow: Colour) => (layer: Layer) => {
  for (const branch of [
    '36,40,14 20,20,10 4,12,5 -6,-4,2',
    '74,36,13 92,18,10 108,12,5 120,-2,2',
    '54,30,12 56,8,9 48,-10,4',
  ])
    paint_piece(layer, tube(branch), body(bark, 5, 'wood'));
  // The trunk and the nose both use these grooves at the same coordinates, so the bark runs on
  // across the nose. Groove 5 is raised and goes from 56,20 through 54,56 to 51,104.
  const grooves = (pen: Pen) => {
    for (let groove = 0; groove < 13; groove++) {
      const x = 24 + groove * 5.6;
      stroke(
        pen,
        `${x + 4},20 ${x + (groove % 3) * 2 - 2},56 ${x - 5 + groove * 0.8},104`,
        2.4,
        groove % 2 ? RAISED : SUNK,
        0.9,
        [0.6, 0.9],
      );
    }
  };
  paint_piece(layer, outline('12,106 22,82 26,56 32,34 48,24 68,24 82,36 86,58 90,84 102,106'), {
    ...body(bark, 18, 'wood'),
    relief: grooves,
  });
  paint_piece(layer, outline('56,46 64,44 72,62 76,72 66,76 58,72 56,60'), {
    ...body(lighter(bark, 0.1), 7, 'wood'),
    relief: grooves,
  });
  // Mouth and eyes are flat colour on the finished bark. In an eye the dark hollow comes first,
  // then the glow, then the bright core; the hollow would hide the light if it came later.
  draw_on(layer, (pen) => {
    fill(pen, outline('46,82 58,79 70,80 84,78 80,86 66,89 54,88'), '#24161a');
    for (const [x, y] of [
      [45, 53],
      [81, 52],
    ]) {
      fill(pen, outline(`${x - 10},${y + 1} ${x},${y - 7} ${x + 9},${y - 1} ${x},${y + 6}`), '#1e1218');
      spot(pen, x, y, 12, 9, glow, 0.9);
      fill(pen, ellipse(x, y, 3, 2.4), lighter(glow, 0.7, '#ffffff'));
    }
  });
  // The brows follow the eyes and overhang the upper edge of the hollows.
  for (const brow of ['32,46,5 44,40,8 57,48,4', '70,47,4 82,40,7 92,46,4'])
    paint_piece(layer, tube(brow), body(darker(bark, 0.1), 4, 'wood'));
  // Shared by the three rows of leaves, which differ in `from` and `to`. They come last, so the
  // foliage covers the ends of the trunk and parts of the branches.
  const tufts = { count: 13, length: 17, width: 13 };
  fur(
    layer,
    [
      { ...tufts, line: '24,92 44,98 70,98 96,92', from: 1.9, to: 1.2 },
      { ...tufts, line: '16,22 40,26 72,26 104,20', from: 3.6, to: 5.8 },
      { ...tufts, line: '10,10 40,14 72,14 108,8', from: 3.8, to: 5.6 },
    ],
    {
      middle: leaves,
      tips: lighter(leaves, 0.35, '#e8f08a'),
      roots: darker(leaves, 0.5, '#12303a'),
      outline: 0.9,
    },
    17,
  );
};

/** Leaves room above for a horn. */
export const smaller =
  (paint: Paint): Paint =>
  (layer) =>
    draw_within(layer, [0.84, 0, 0, 0.84, 4, 18], () => paint(layer));

/** Rows of metal around the neck of a hound. */
export const gold_collar =
  (gold: Colour, stones: Colour): Paint =>
  (layer) => {
    // Each row lies 10 lower than the one before and reaches further left, as the neck widens
    // downwards. Row 0 starts at 4,66 and row 2 at -8,86, while the right end stays at x 54.
    [gold, stones, gold].forEach((colour, row) => {
      const y = 74 + row * 10;
      paint_piece(layer, tube(`${4 - row * 6},${y - 8},10 ${28 - row * 3},${y + 8},10 ${54},${y + 2},9`), {
        ...body(colour, 5, 'metal'),
        outline: 1,
      });
    });
  };
