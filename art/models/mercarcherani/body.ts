// Trunk and legs of the bowman: a quilted coat, the mantle of his hood, a quiver on his back.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { FACTIONS } from '../../tools/factions.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fold, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { boot, boot_top, WORN_LEATHER } from '../shared/boots.ts';
import { BRASS, LEATHER } from '../shared/palette.ts';

/**
 * Paints the bowman's trunk and legs in figure coordinates, one function for each rig part, and
 * holds the cloth colours that his arms and head also use. The torso brings quiver, coat, leather
 * breast, strap and mantle as one drawing, so they move together with the chest. The skirt is
 * split into a front and an inner back, so that the legs can go between them. Thighs, shins and
 * feet overlap at the joints to keep the figure closed when the legs bend.
 */
export const HOOD = '#a92f38';
export const COAT = '#c79a55';
export const STRAPS = '#56311f';
const TROUSERS = '#5a4a40';
const BOOTS = '#7a4c2e';
/**
 * Taken from the faction's own colours, so the sash changes with them, while its pale blue edge
 * below is fixed.
 */
const SASH = FACTIONS.mercenary.second;
const SASH_LIP = { width: 0.8, opacity: 0.35, colour: '#a8c4ff' };

/** The end of an arrow that shows above the quiver: shaft and feathers. */
function feathered_end(layer: Layer, x: number, y: number, turn: number, colour: Colour) {
  // The arrow is laid out along the x axis from the quiver outwards, and the turn then swings it
  // up. With -2.1 radians, the one placed at -25,-146 ends near -38,-168, up and behind his
  // shoulder.
  draw_within(layer, place(x, y, turn), () => {
    paint_piece(layer, tube('0,0,2 26,0,2'), {
      material: 'wood',
      colour: '#c9a468',
      roundness: 1,
      outline: 0.8,
    });
    paint_piece(layer, outline('10,0,1 13,-4.2,1 24,-4.2,1 26,0,1 24,4.2,1 13,4.2,1'), {
      material: 'cloth',
      colour,
      roundness: 2.5,
      outline: 0.9,
      relief_height: 2,
      relief_blur: 0.1,
      // The feathers cover the shaft, so this ridge brings its line back across them.
      relief: (pen) => stroke(pen, '8,0 27,0', 1, RAISED, 1, [1, 1]),
    });
  });
}

function quiver(layer: Layer) {
  // The arrows come first and start inside the quiver's mouth, so that the quiver hides their
  // lower ends. Their turns run from -1.98 to -2.32, which spreads them like a fan.
  feathered_end(layer, -25, -146, -2.1, '#f0ead8');
  feathered_end(layer, -20, -148, -1.98, '#c0313a');
  feathered_end(layer, -30, -143, -2.24, '#f0ead8');
  feathered_end(layer, -22, -146, -2.32, '#f0ead8');
  paint_piece(layer, tube('-26,-146,17 -17,-122,15.5 -8,-98,13', 10, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 7,
    relief_height: 2,
    lip: WORN_LEATHER,
  });
  // The first strap runs round the mouth of the quiver, where the arrows go in.
  for (const strap of ['-35,-143,4 -26,-143.6,5 -17,-149,4', '-27,-124,3.4 -18,-122,4 -9,-127,3.4']) {
    paint_piece(layer, tube(strap), { material: 'leather', colour: STRAPS, roundness: 2, outline: 0.9 });
  }
}

/**
 * Draws quilted stripes into the relief. They run down between the lines `left` and `right`, given at the heights
 * `rows`.
 */
function quilting(
  pen: Pen,
  stripes: number,
  left: readonly number[],
  right: readonly number[],
  rows: readonly number[],
) {
  for (let stripe = 0; stripe < stripes; stripe++) {
    // Gives a stripe's points as a string, at the fraction t of the way from left to right on each
    // row. The three arrays are matched by index and need equal lengths. For the torso's second
    // stripe t is 1/7, which gives x -7.6 at the top and -11.9 at the chest, so the stripes widen
    // with the body.
    const line = (t: number) =>
      rows.map((y, row) => `${left[row] + (right[row] - left[row]) * t},${y}`).join(' ');
    // Dividing by one less than the count puts the first seam on the left line and the last on the
    // right one. It also means at least two stripes are needed, since one would divide zero by
    // zero.
    stroke(pen, line(stripe / (stripes - 1)), 1.3, SUNK, 0.5, [1, 1]);
    // A wider, fainter ridge swells the cloth between two seams. The last one falls just beyond
    // the right line.
    stroke(pen, line((stripe + 0.45) / (stripes - 1)), 2.6, RAISED, 0.35, [1, 1]);
  }
}

export function torso(layer: Layer) {
  // The quiver hangs on his back, so it has to be painted before the coat that covers its front
  // edge.
  quiver(layer);
  const coat = outline('-14,-138 6,-143 24,-138 31,-124 27,-108 21,-92 2,-88 -17,-92 -15,-106 -19,-122');
  paint_piece(layer, coat, {
    material: 'cloth',
    colour: COAT,
    roundness: 14,
    relief_height: 4,
    relief_blur: 0.5,
    lip: { width: 1, opacity: 0.3 },
    relief: (pen) => {
      // The outer lines follow the coat's sides: 38 units apart at the neck, 50 at the chest and
      // 38 again at the waist.
      quilting(pen, 8, [-13, -19, -15], [25, 31, 23], [-142, -122, -88]);
      spot(pen, 2, -122, 16, 12, RAISED, 0.4);
    },
  });
  const breast = outline('-5,-141 14,-142 26,-136 31,-122 25,-112 12,-109 -2,-113 -8,-126');
  paint_piece(layer, breast, {
    material: 'leather',
    colour: LEATHER,
    roundness: 10,
    relief_height: 3,
    lip: WORN_LEATHER,
    paint: (pen) => stroke(pen, '-6,-128 -1,-115 12,-111 25,-114 30,-122', 0.9, '#e0b070', 0.8, [1, 1]),
  });
  paint_piece(layer, tube('-14,-133,5.4 4,-118,5.6 25,-99,5.4'), {
    material: 'leather',
    colour: STRAPS,
    roundness: 2.6,
    outline: 0.9,
  });
  // The rivet sits on the middle of the strap across his chest.
  rivet(layer, 3, -118.6, 2.6);
  // The mantle comes last because it lies over the shoulders, where it covers the upper edge of
  // the coat and the breast leather.
  mantle(layer);
}

/** The hood's ragged collar over the shoulders. */
function mantle(layer: Layer) {
  const shape = outline(
    '-4,-150 8,-146 20,-147 27,-139 31,-128,1 25,-131 23,-121,1 17,-129 12,-118,1 6,-128 0,-117,1 -5,-127 -12,-117,1 -15,-127 -23,-121,1 -21,-134 -14,-144',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: HOOD,
    roundness: 8,
    relief_height: 4,
    lip: { width: 1, opacity: 0.3, colour: '#ff9a80' },
    relief: (pen) => {
      for (const [top, bottom] of [
        [-12, -16],
        [-4, -5],
        [4, 6],
        [14, 17],
      ]) {
        // The creases start closer together at the neck than they end, so they fan out over the
        // shoulders: the first goes from x -5.2 through -12 to -16.
        stroke(pen, `${top * 0.6 + 2},-144 ${top},-134 ${bottom},-122`, 2.4, SUNK, 0.7);
      }
    },
  });
}

/** The skirt of the coat with the sash over it. */
export function skirt(layer: Layer) {
  const shape = outline(
    '-17,-101 19,-101 25,-86 31,-67 26,-63 14,-65 8,-62,1 5,-70 1,-61,1 -12,-60 -26,-60 -30,-63 -24,-82',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: COAT,
    roundness: 9,
    relief_height: 3.4,
    relief_blur: 0.5,
    lip: { width: 0.9, opacity: 0.3 },
    relief: (pen) => {
      // Nine stripes flare with the skirt, from about 4.1 units apart at the waist to about 7.3 at
      // the hem.
      quilting(pen, 9, [-15, -21, -28], [18, 23, 30], [-101, -82, -60]);
      // This deep crease runs down to the notch in the hem at 5,-70 and makes it look like a slit.
      stroke(pen, '5,-92 5,-78 5,-62', 3, SUNK, 1, [0.3, 1]);
    },
    paint: (pen) => {
      // The red border is painted in two strokes that stop on either side of the slit, at x 0 and
      // 9, so it does not cross the opening.
      stroke(pen, '-30,-65.4 -12,-63.4 0,-64', 2.6, HOOD, 0.9, [1, 1]);
      stroke(pen, '9,-65 16,-68 31,-69.4', 2.6, HOOD, 0.9, [1, 1]);
    },
  });
  paint_piece(layer, tube('-18,-96,9 2,-91,10 22,-96,9'), {
    material: 'cloth',
    colour: SASH,
    roundness: 4,
    outline: 1,
    relief_height: 3,
    lip: SASH_LIP,
    relief: (pen) => stroke(pen, '-18,-97 2,-92.6 22,-97.5', 1.6, SUNK, 0.9, [1, 1]),
  });
  // The hanging end of the sash goes over both skirt and waistband.
  paint_piece(layer, outline('-16,-95 -6,-94 -7,-80 -10,-64 -14,-52,1 -19,-57 -25,-54,1 -20,-72'), {
    material: 'cloth',
    colour: SASH,
    roundness: 5,
    relief_height: 5,
    lip: SASH_LIP,
    relief: (pen) => stroke(pen, '-11,-92 -13,-74 -18,-56', 2.6, SUNK, 0.9),
    paint: (pen) => stroke(pen, '-24,-61 -18,-62 -11,-58', 2.2, BRASS, 0.95, [1, 1]),
  });
  // The knot hides the place where the hanging end meets the waistband, so it is painted last. Its
  // lighter shade lifts it from the cloth around it.
  paint_piece(layer, ellipse(-11, -94, 5.6, 5), {
    material: 'cloth',
    colour: lighter(SASH, 0.1),
    roundness: 4,
    outline: 1,
  });
}

/** The inside of the skirt, seen behind the far leg. */
export function skirt_behind(layer: Layer) {
  // Hangs on the same joint as the front skirt, so the two keep together. The darkened coat colour
  // puts it in shadow.
  paint_piece(layer, outline('4,-90 18,-92 27,-80 32,-67 25,-62 12,-63 4,-61 0,-72'), {
    material: 'cloth',
    colour: darker(COAT, 0.45),
    roundness: 6,
    relief_height: 4,
    relief: (pen) => {
      stroke(pen, '12,-92 17,-78 20,-62', 3, SUNK, 0.8, [0.3, 1]);
      stroke(pen, '4,-92 6,-78 7,-62', 3, SUNK, 0.8, [0.3, 1]);
    },
  });
}

export function near_thigh(layer: Layer) {
  // The thigh narrows to 15.5 at the knee, close to the shin's 15, and is painted after the shin,
  // so its end covers the joint.
  paint_piece(layer, tube('-8,-82,25 -16,-68,23 -22,-50,15.5'), {
    material: 'cloth',
    colour: TROUSERS,
    roundness: 11,
    relief_height: 5,
    lip: { width: 0.9, opacity: 0.25, colour: '#ffd8b0' },
    relief: (pen) => {
      fold(pen, '-30,-68 -18,-63 -5,-67', 3.2);
      fold(pen, '-30,-58 -20,-55 -9,-58', 2.6);
    },
  });
}

export function near_shin(layer: Layer) {
  // A short piece of trouser leg below the knee. The boot starts two units above its end, so no
  // gap opens.
  paint_piece(layer, tube('-22,-49,15 -26,-40,15'), { material: 'cloth', colour: TROUSERS, roundness: 7 });
  paint_piece(layer, tube('-24,-42,15.5 -29,-33,16 -38,-15,10.8'), {
    material: 'leather',
    colour: BOOTS,
    roundness: 8,
    relief_height: 3,
    lip: WORN_LEATHER,
    open_at: [[-38, -15, 9]],
    relief: (pen) => fold(pen, '-44,-22 -36,-19 -28,-23', 2.4),
  });
  for (const [x, y] of [
    [-30, -30],
    [-33.5, -22.5],
  ]) {
    // The middle of the strap hangs about 3 units lower than its ends, which makes it seem to go
    // round the leg. At -30,-30 it runs from -39.2,-31.6 through -30,-28.6 to -21.4,-31.8.
    const strap = `${x - 9.2},${y - 1.6},2.6 ${x},${y + 1.4},2.8 ${x + 8.6},${y - 1.8},2.6`;
    paint_piece(layer, tube(strap), { material: 'leather', colour: STRAPS, roundness: 1.4, outline: 0.7 });
  }
  // The turned-down top covers the seam between trousers and boot, and is tilted to follow the
  // slope of the shin.
  draw_within(layer, place(-25.4, -40, 0.34), () => boot_top(layer, 19.5, 10, lighter(BOOTS, 0.16)));
}

export const near_foot = (layer: Layer) => draw_within(layer, place(-38, 1), () => boot(layer, BOOTS));

export function far_thigh(layer: Layer) {
  paint_piece(layer, tube('12,-83,21 22,-71,19.5 31,-56,14.5'), {
    material: 'cloth',
    colour: TROUSERS,
    roundness: 9,
    relief_height: 4,
    relief: (pen) => fold(pen, '16,-66 26,-62 36,-66', 3),
  });
}

/**
 * Built like the near shin, but slightly narrower and without straps, as it is farther away.
 */
export function far_shin(layer: Layer) {
  paint_piece(layer, tube('31,-55,14 33,-46,14'), { material: 'cloth', colour: TROUSERS, roundness: 7 });
  paint_piece(layer, tube('32.5,-47,14 34,-38,14 33,-20,10.2'), {
    material: 'leather',
    colour: BOOTS,
    roundness: 7,
    relief_height: 3,
    open_at: [[33, -20, 8]],
    relief: (pen) => fold(pen, '27,-28 34,-26 41,-29', 2.2),
  });
  draw_within(layer, place(33, -45, -0.1), () => boot_top(layer, 17.5, 9.6, lighter(BOOTS, 0.14)));
}

/**
 * Uses the same boot as the near foot, at 0.94 of its size and 7 units higher, which sets it
 * farther back.
 */
export const far_foot = (layer: Layer) =>
  draw_within(layer, place(33, -6, 0, 0.94), () => boot(layer, BOOTS));
