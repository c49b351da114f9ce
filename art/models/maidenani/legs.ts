// Legs in high boots.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { flat_foot, light_foot } from '../shared/boots.ts';
import { thorn } from '../shared/details.ts';
import { into_foot, leaf_greave, limb } from '../shared/limbs.ts';
import { DARK_STEEL, hide, LEATHER, plate, STEEL, skin, TIPPED } from './colours.ts';

function knee(layer: Layer, at: Point, turn: number) {
  draw_within(layer, place(...at, turn), () => {
    thorn(layer, '2,-3 10,-9 21,-9', 8, STEEL);
    paint_piece(layer, outline('-1,-13,1 7,-7 8,2 3,9 0,19,1 -5,8 -8,1 -7,-6'), {
      ...plate,
      relief_height: 3,
      relief: (pen) => stroke(pen, '0,-12 2,0 0,17', 2.2, RAISED, 1),
    });
  });
}

export const near_thigh = (layer: Layer) => {
  paint_piece(layer, limb('7,-73,8,10 16,-71,10,11 27,-66,9,9 38,-60,7,7'), {
    ...skin,
    roundness: 11,
    paint: (pen) => spot(pen, 16, -62, 20, 8, '#5c3490', 0.4),
  });
  paint_piece(layer, limb('23,-68,10,10 38,-60,7.4,7.6'), {
    ...hide,
    paint: (pen) => stroke(pen, '26,-80 20,-70 17,-58', 2, STEEL, 1, [1, 1]),
  });
};

export const near_shin = (layer: Layer) => {
  paint_piece(layer, limb('38,-60,7,7.6 37,-44,6.4,9.4 32,-28,5,7.6 29,-17,4.6,5'), {
    ...hide,
    ...into_foot([37, -44], [29, -17]),
    relief: (pen) => {
      for (const y of [-38, -30, -22]) stroke(pen, `22,${y} 32,${y + 3} 44,${y - 1}`, 1.8, SUNK, 0.9, [1, 1]);
    },
  });
};

export const near_foot = (layer: Layer) =>
  draw_within(layer, place(29, 0), () => flat_foot(layer, LEATHER, STEEL));

export const far_thigh = (layer: Layer) => {
  paint_piece(layer, limb('-4,-80,11,11 -18,-66,10,10 -34,-52,7,7'), { ...skin, roundness: 10 });
  paint_piece(layer, limb('-20,-64,9.8,10 -34,-52,7.4,7.4'), hide);
};

export const far_shin = (layer: Layer) => {
  paint_piece(layer, limb('-34,-52,6.6,7 -48,-43,5.4,9 -66,-29,4.4,5'), {
    ...hide,
    ...into_foot([-48, -43], [-66, -29]),
  });
};

export const far_foot = (layer: Layer) =>
  draw_within(layer, place(-67, -26, 0.25, 0.95), () => light_foot(layer, LEATHER, STEEL));

type Level = 0 | 1 | 2;
/** The knee with its steel thorn. Level 1 adds plates below it, level 2 more thorns as well. */
function armoured_knee(layer: Layer, at: Point, below: Point, ankle: Point, turn: number, level: Level) {
  if (level) leaf_greave(layer, below, ankle, level === 1 ? STEEL : '#d85aa4');
  if (level === 2)
    for (const share of [0.3, 0.62]) {
      const [x, y] = [below[0] + (ankle[0] - below[0]) * share, below[1] + (ankle[1] - below[1]) * share];
      thorn(layer, `${x + 3},${y} ${x + 11},${y - 4} ${x + 17},${y - 12}`, 7, DARK_STEEL, TIPPED);
    }
  knee(layer, at, turn);
}
export const near_knee = (layer: Layer, level: Level) =>
  armoured_knee(layer, [40, -59], [38, -52], [29, -17], 0.1, level);
export const far_knee = (layer: Layer, level: Level) =>
  armoured_knee(layer, [-33, -51], [-37, -48], [-66, -29], 0.5, level);
