// A body like a bell of iron, on two boots.

import { mix } from '../../tools/colour.ts';
import { chain_mail, rivet } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, fold, spot } from '../../tools/strokes.ts';
import { boot } from '../shared/boots.ts';

import { ridge, scratches } from '../shared/war_gear.ts';
import { COPPER, copper, GOLD, STEEL, steel, TEAL, WARM_LIP } from './iron.ts';

/** Paints a boot under three iron plates and a copper cap; the origin lies on the ground below the ankle. */
function shoe(layer: Layer) {
  boot(layer, '#5c3824');
  // The plates run from the copper cap at the toe back to the ankle, and neighbours overlap: the
  // cap begins at x 12 while the next plate reaches 17.4. Each later plate therefore lies over the
  // rear edge of the one before.
  for (const [points, colour] of [
    ['13,-13 19,-10.4 24.6,-6 26,-1.6,1 17,-1.8,1 12,-5', COPPER],
    ['6,-16.4 13,-13.4 17,-8 17.4,-2,1 9,-2.4,1 5,-9', STEEL],
    ['-2,-21 6,-19 10,-12 9.4,-3,1 1,-2.6 -3,-10', STEEL],
    ['-10,-23,1 4,-22,1 3,-8,1 -9,-8,1', '#7c879c'],
  ] as const)
    paint_piece(layer, outline(points), { ...steel, colour, roundness: 4, outline: 0.9 });
  rivet(layer, -3, -13, 1.5, GOLD);
}

/** Paints only as much of a boot as shows below the mail. */
const standing = (layer: Layer, x: number, y: number, size: number) => {
  draw_within(layer, [size, 0, 0, size * 0.92, x, y], () => {
    shoe(layer);
    // `destination-out` erases instead of painting. It clears the boot from y -60 to -16 in its
    // own units, which cuts the tops of the rear plates but keeps the rivet at y -13. The hem of
    // the mail has to hang low enough to hide this straight cut.
    draw_on(layer, (pen) => pen.fillRect(-40, -60, 100, 44), 'destination-out');
  });
};
export const near_boot = (layer: Layer) => standing(layer, -25, -2, 1.12);
export const far_boot = (layer: Layer) => standing(layer, 23, -6, 1.08);

/** Paints rows of small iron plates on leather. Each row overlaps the one below it. */
function lamellar(layer: Layer, rows: readonly (readonly [y: number, left: number, right: number])[]) {
  // Rows are painted in the order given, so the lowest must come first. The caller steps by 11
  // units and a plate is about 13 high at its sides, which leaves an overlap of about 2 there.
  for (const [y, left, right] of rows) {
    const count = 9;
    for (let index = 0; index < count; index++) {
      // Spaces the plates as if they went round a barrel, from -1.25 to 1.25 radians. Dividing by
      // sin(1.25) makes shares 0 and 1 land exactly on `left` and `right`. For a row from -39 to
      // 40 the middle plate is about 11.5 wide and the outermost 5.1.
      const at = (share: number) => {
        const angle = (share - 0.5) * 2.5;
        return (left + right) / 2 + ((right - left) / 2) * (Math.sin(angle) / Math.sin(1.25));
      };
      // The 0.4 on either side makes neighbours overlap by 0.8, so no gap opens between them.
      const a = at(index / count) - 0.4;
      const b = at((index + 1) / count) + 0.4;
      // A parabola that lowers the middle of the row by 4 units and leaves its ends at 0, so the
      // row curves round the belly.
      const sag = (x: number) => 4 - 4 * ((x - (left + right) / 2) / ((right - left) / 2)) ** 2;
      const shape = outline(
        [
          [a, y - 14 + sag(a), 1],
          [b, y - 14 + sag(b), 1],
          [b, y + sag(b) - 1, 1],
          [(a + b) / 2, y + sag(a) + 1.4],
          [a, y + sag(a) - 1, 1],
        ],
        4,
      );
      paint_piece(layer, shape, {
        ...steel,
        colour: mix('#5d6982', STEEL, index % 2 ? 0.1 : 0.4),
        roundness: 3,
        outline: 0.8,
        lip: { width: 0.7, opacity: 0.5 },
        shadow: 0.45,
      });
      // The narrowest plate of the present rows is about 5.7 wide, so each plate gets a rivet; a
      // noticeably narrower row would lose them at its ends.
      if (b - a > 5) rivet(layer, (a + b) / 2, y + sag(a) - 4, 1.2, GOLD);
    }
  }
}

/**
 * The order of the calls is the order of the layers, from the mail outwards to the buckle. The
 * breastplate must follow the cloth, for example, because its lower edge near y -56 hides where
 * the cloth begins at y -66.
 */
export function trunk(layer: Layer) {
  paint_piece(layer, outline('-36,-60 -39,-26,1 -20,-18 10,-17 40,-25,1 38,-60'), {
    ...chain_mail(0, -30, 60, 4.8),
    roundness: 16,
  });
  lamellar(layer, [
    [-32, -39, 40],
    [-43, -38, 39],
    [-54, -37, 38],
  ]);
  // The cloth of the guard hangs over the plates.
  paint_piece(
    layer,
    outline(
      '-4,-66 26,-66 29,-44 30,-27,1 23,-27,1 23,-20,1 16,-20,1 16,-13,1 2,-13,1 2,-20,1 -5,-20,1 -5,-27,1 -12,-27,1 -9,-44',
    ),
    {
      material: 'cloth',
      colour: TEAL,
      roundness: 8,
      relief_height: 5,
      outline: 1.2,
      shadow: 0.5,
      relief: (pen) => {
        fold(pen, '2,-64 -1,-40 -4,-16', 4);
        fold(pen, '20,-64 23,-40 22,-14', 4);
      },
      paint: (pen) => {
        // The lower edge of the band keeps 2 units above the stepped hem: -29, -22 and -15 against
        // -27, -20 and -13. Its ends run past both sides of the cloth, so a new hem needs a new
        // band.
        fill(
          pen,
          outline(
            '-20,-33,1 0,-33,1 0,-26,1 7,-26,1 7,-19,1 11,-19,1 11,-26,1 18,-26,1 18,-33,1 40,-33,1 40,-29,1 21,-29,1 21,-22,1 14,-22,1 14,-15,1 4,-15,1 4,-22,1 -3,-22,1 -3,-29,1 -20,-29,1',
          ),
          GOLD,
        );
      },
    },
  );
  const breast =
    '-34,-108 -24,-126 -4,-134 18,-132 32,-122 38,-104 40,-82 36,-62 10,-56 -20,-58 -38,-64 -39,-86';
  paint_piece(layer, outline(breast), {
    ...steel,
    roundness: 14,
    outline: 1.3,
    relief_height: 7,
    relief_blur: 0.8,
    relief: (pen) => {
      ridge(pen, [-30, -90], [40, -84], 0.62);
    },
    paint: (pen) => {
      spot(pen, -20, -70, 16, 8, '#6a4a40', 0.35);
      scratches(pen, [
        [-24, -96],
        [-10, -70],
        [28, -74],
      ]);
    },
  });
  // Lames over the belly, each with a golden edge.
  for (const [points, edge] of [
    [
      '-39,-80,1 -16,-73 14,-72 39,-80,1 38,-62,1 12,-55 -16,-56 -39,-63,1',
      '-39,-78,4 -16,-71,4.6 14,-70,4.6 39,-78,4',
    ],
    [
      '-38,-92,1 -16,-85 14,-84 40,-92,1 40,-78,1 14,-70 -16,-71 -39,-78,1',
      '-38,-91,4 -16,-84,4.6 14,-83,4.6 40,-91,4',
    ],
  ] as const) {
    // The lower lame comes first in the list, so that the rim of the upper one, which reaches y
    // -70, lies over its golden edge.
    paint_piece(layer, outline(points), {
      ...steel,
      roundness: 6,
      outline: 1.1,
      relief_height: 6,
      relief_blur: 0.8,
      relief: (pen) => ridge(pen, [-38, -76], [42, -72], 0.62),
    });
    paint_piece(layer, tube(edge, 8, false), { ...copper, colour: GOLD, roundness: 2, outline: 0.9 });
  }
  for (const [x, y] of [
    [-33, -69],
    [34, -69],
    [-33, -83],
    [35, -83],
  ] as const)
    rivet(layer, x, y, 1.7, GOLD);
  paint_piece(layer, tube('-40,-66,12 -16,-59,13 12,-58,13 39,-65,12', 8, false), {
    material: 'leather',
    colour: '#4e2e22',
    roundness: 4,
    lip: WARM_LIP,
  });
  for (const x of [-32, -22, -12]) {
    paint_piece(
      layer,
      outline([
        [x - 3.4, -67 + x * -0.05, 1],
        [x + 3.4, -66.6 + x * -0.05, 1],
        [x + 3.4, -59 + x * -0.05, 1],
        [x - 3.4, -59.6 + x * -0.05, 1],
      ]),
      { ...copper, roundness: 2 },
    );
  }
  // The plate, its sunken inset and the stone share the centre (10, -58.5) and must be moved
  // together.
  paint_piece(layer, outline('-1,-69,1 21,-69,1 21,-48,1 -1,-48,1'), {
    ...copper,
    colour: GOLD,
    roundness: 4,
    outline: 1.2,
  });
  paint_piece(layer, outline('4,-64,1 16,-64,1 16,-53,1 4,-53,1'), { ...copper, roundness: 3, bulge: -0.8 });
  paint_piece(layer, ellipse(10, -58.5, 3.4), { ...copper, colour: '#38b4bc', roundness: 3.2, gloss: 1 });
}

/** Paints gold over the iron of his belly. The better plate has an ancestor's face. */
export function golden_plate(layer: Layer, level: 1 | 2) {
  const gold = { ...copper, colour: level === 1 ? '#c88a4a' : GOLD, roundness: 5, outline: 1.2 };
  const shape =
    level === 1
      ? '-13,-104,1 32,-104,1 32,-84,1 25,-84,1 25,-72,1 17,-72,1 17,-62,1 2,-62,1 2,-72,1 -6,-72,1 -6,-84,1 -13,-84,1'
      : '-20,-126,1 38,-126,1 38,-92,1 31,-92,1 31,-78,1 24,-78,1 24,-62,1 -6,-62,1 -6,-78,1 -13,-78,1 -13,-92,1 -20,-92,1';
  paint_piece(layer, outline(shape), gold);
  // Eyes and nose are painted at both levels, and the level changes only their colours. They must
  // therefore fit the smaller plate too: the nose spans x 3 to 16 where that plate narrows to 2 to
  // 17, which leaves one unit of gold on each side.
  for (const x of [2, 17])
    paint_piece(layer, ellipse(x, -87, 3.4, 2.2), {
      ...copper,
      colour: level === 1 ? TEAL : '#7ff4ff',
      roundness: 2,
      gloss: 1,
    });
  paint_piece(layer, outline('6,-84,1 13,-84,1 13,-76,1 16,-76,1 16,-68,1 3,-68,1 3,-76,1 6,-76,1'), {
    ...gold,
    colour: level === 1 ? GOLD : '#fff0b8',
    roundness: 2.6,
  });
}
