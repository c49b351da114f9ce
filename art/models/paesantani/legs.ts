// Breeches, wound strips under crossed thongs, and wooden shoes stuffed with straw.
import { darker } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { along, calf_shape, hose, thigh_shape, wound } from '../shared/limbs.ts';
import { BREECHES, STRAW } from './colours.ts';
import { ANKLE, FAR_ANKLE, FAR_HIP, FAR_KNEE, HIP, KNEE } from './joints.ts';

/**
 * Paints the cloth, then the string over its lower end. The string lies just beyond `length`, past
 * the knee, but belongs to the thigh's picture and so turns with the thigh, not with the shin.
 */
function breeches(layer: Layer, hip: Point, knee: Point) {
  along(layer, hip, knee, (length) =>
    paint_piece(layer, thigh_shape(length, 1.18), {
      ...hose(BREECHES, [
        `${length * 0.3},-15 ${length * 0.42},-4 ${length * 0.36},8`,
        `${length * 0.62},-14 ${length * 0.7},-2 ${length * 0.58},10`,
        `${length * 0.95},14 ${length * 0.84},4 ${length * 0.94},-5`,
      ]),
    }),
  );
  // Tied below the knee with a string.
  along(layer, hip, knee, (length) => {
    // The two loose ends come before the band, so that it covers the place where they start.
    for (const end of [
      `${length + 3},6,2.6 ${length + 9},10,2.4 ${length + 14},9,1`,
      `${length + 3},6,2.6 ${length + 7},13,2.4 ${length + 11},15,1`,
    ])
      paint_piece(layer, tube(end, 6), {
        material: 'leather',
        colour: '#b98a54',
        roundness: 1.2,
        outline: 0.7,
        shadow: 0.3,
      });
    paint_piece(layer, tube(`${length + 0.4},-9,3.6 ${length + 4.8},-2,4.2 ${length + 2},7.6,3.6`), {
      material: 'leather',
      colour: '#8a5a34',
      roundness: 2,
      outline: 0.9,
    });
  });
}

/** Leather thongs that cross over the strips of cloth. */
function thongs(pen: Pen, length: number, width: number, colour: string) {
  for (const from of [0.06, 0.42, 0.78])
    for (const side of [-12, 12]) {
      // Each thong goes from one edge to the other over 36% of the length, and the next pair
      // begins where it ends. On a shin 44 long the first pair starts at x 2.6, crosses at 11.6
      // and ends at 18.5. The last pair ends at 114%, beyond the ankle.
      const cross = `${length * from},${-side} ${length * (from + 0.18) + 1},0 ${length * (from + 0.36)},${side}`;
      stroke(pen, cross, width, colour, 1, [1, 1]);
    }
}

function shin(layer: Layer, knee: Point, ankle: Point) {
  along(layer, knee, ankle, (length) => {
    paint_piece(layer, calf_shape(length, 1.06), {
      material: 'cloth',
      colour: '#cbb78e',
      roundness: 8,
      relief_height: 3,
      relief_blur: 0.4,
      // Relief and paint call the same helpers with the same spacing, so that height and colour
      // fall on the same strips. Change the numbers of `wound` in both or in neither.
      relief: (pen) => {
        wound(pen, 0, length + 6, 5.2, RAISED, SUNK);
        thongs(pen, length, 3.4, RAISED);
      },
      paint: (pen) => {
        wound(pen, 0, length + 6, 5.2, '#dccba4', '#9a8262');
        // The dark thongs are 3.8 wide and the brown ones over them 2.5, which leaves a dark rim
        // of 0.65 on either side.
        thongs(pen, length, 3.8, '#3a2018');
        thongs(pen, length, 2.5, '#8a5430');
      },
    });
  });
}

/** A shoe cut from one block of wood, with the origin on the ground below the ankle. */
function clog(layer: Layer) {
  // The generator starts afresh with the same seed at each call, so both shoes have the same straw
  // at every level.
  const random = seeded_random(17);
  // Stalks stand from x -8.8 to 9.1 and lean away from 0.5: the first by about -4.7, the last by
  // 4.3, each give or take 2.5. They end between y -13 and -18.5. The three random numbers are
  // taken in the order lean, height, colour, and a change there alters the whole tuft.
  for (let stalk = 0; stalk < 24; stalk++) {
    const x = -8.8 + stalk * 0.78;
    const lean = (x - 0.5) * 0.5 + (random() - 0.5) * 5;
    const tall = 1 + 5.5 * random();
    paint_piece(
      layer,
      tube(`${x},-9,1.9 ${x + lean * 0.4},${-12 - tall * 0.5},1.5 ${x + lean},${-12 - tall},0.4`, 5),
      {
        material: 'bone',
        colour: random() < 0.5 ? STRAW : darker(STRAW, 0.2),
        roundness: 1,
        outline: 0.5,
        shadow: 0.3,
        shadow_blur: 0.5,
      },
    );
  }
  // The wood comes after the straw. The stalks are rooted at y -9, below the rim at about -12, so
  // the shoe hides their lower ends and they seem to stick out of it.
  paint_piece(
    layer,
    outline(
      '-11,-12 -4,-12.4 6,-12,1 13,-12.6 21,-11 27.6,-13.6,1 27,-6 22,-0.6 12,1 7,-0.4 3,1.4 -9,1.4,1 -12,-4',
    ),
    {
      material: 'wood',
      colour: '#c48d4e',
      roundness: 6,
      outline: 1.1,
      lip: { width: 1, opacity: 0.45, colour: '#ffe2b0' },
      relief_height: 1.8,
      relief: (pen) => {
        for (const y of [-9, -6.4, -3.6])
          stroke(pen, `-11,${y} 4,${y + 1} 16,${y - 0.4} 26,${y - 2}`, 0.9, SUNK, 0.8);
      },
      paint: (pen) => spot(pen, 8, 1, 22, 5, '#5c3a24', 0.6),
    },
  );
}

export const near_thigh = (layer: Layer) => breeches(layer, HIP, KNEE);
export const far_thigh = (layer: Layer) => breeches(layer, FAR_HIP, FAR_KNEE);
export const near_shin = (layer: Layer) => shin(layer, KNEE, ANKLE);
export const far_shin = (layer: Layer) => shin(layer, FAR_KNEE, FAR_ANKLE);

/** Wooden shoes, bound with iron at level 1. At level 2 the bands are gilded and there is a greave above them. */
function shoe(layer: Layer, level: 0 | 1 | 2) {
  // All levels share the same shoe. Level 0 stops here, and the others only add metal on top.
  clog(layer);
  if (!level) return;
  const metal = {
    material: 'metal',
    colour: level === 1 ? '#8a94a8' : '#e0b050',
    roundness: 3,
    outline: 0.9,
  } as const;
  for (const band of ['-12,-8,1 -3,-6 -2,1.6,1 -10,1.6,1', '14,-11.6,1 28,-14,1 27,-5 21,0,1 13,1'])
    paint_piece(layer, outline(band), metal);
  // The greave begins just above the rim and rises to y -24, higher than the longest stalk, so it
  // covers much of the straw.
  if (level === 2) paint_piece(layer, outline('-8,-14,1 8,-13,1 9,-19 3,-24,1 -6,-20'), metal);
}
/**
 * Takes the level first and returns the drawing function that a part needs. The place is written
 * out, not taken from ANKLE, so it must be adjusted by hand if the ankle moves.
 */
export const near_shoe = (level: 0 | 1 | 2) => (layer: Layer) =>
  draw_within(layer, place(32, 1, 0, 0.92), () => shoe(layer, level));
/**
 * Slightly smaller than the near shoe, 0.86 against 0.92, and 6 higher, so that this foot appears
 * further away.
 */
export const far_shoe = (level: 0 | 1 | 2) => (layer: Layer) =>
  draw_within(layer, place(-36, -5, 0, 0.86), () => shoe(layer, level));
