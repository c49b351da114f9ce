// Fur, apron and belt, with the skull of a wolf cub.

import { fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { piece } from '../shared/greenskin.ts';
import { FUR, LEATHER } from './colours.ts';

/** Fur, apron, belt and skull: what he wears over the trunk. */
export function loincloth(layer: Layer, level: 0 | 1 | 2) {
  // Level 0 counts as false, so the bare figure gets no armour. The ribs go down before the fur,
  // apron and belt, and whatever follows lies over them where they meet.
  if (level) armour(layer, level);
  // At level 2 both rows are shorter: the lower one runs from x -8 to 23 instead of -18 to 30. The
  // count stays 9, so as many tufts share 31 units as otherwise share 48.
  fur(
    layer,
    [
      {
        line: level === 2 ? '-8,-80 -2,-76 8,-76 23,-80' : '-18,-80 -6,-76 8,-76 30,-80',
        count: 9,
        length: 15,
        width: 10,
        from: 2.1,
        to: 1.1,
      },
      {
        line: level === 2 ? '-8,-87 0,-83 10,-83 23,-87' : '-17,-87 -4,-83 10,-83 30,-87',
        count: 9,
        length: 13,
        width: 9,
        from: 2.1,
        to: 1.1,
      },
    ],
    FUR,
    4,
  );
  // The upper edge at y -88 falls within the band of the belt, which is painted next, so the cloth
  // seems to hang from under it. Keep this order, or the cut edge shows.
  piece(layer, '6,-88,1 25,-88,1 29,-70 30,-52,1 25,-56 22,-44,1 17,-52 12,-42,1 9,-54 4,-50,1 5,-70', {
    material: 'leather',
    colour: '#b0321f',
    roundness: 5,
    relief_height: 5,
    relief_blur: 0.7,
    lip: WORN_LEATHER,
    relief: (pen) => {
      fold(pen, '12,-86 12,-68 10,-50', 3);
      fold(pen, '20,-86 22,-68 22,-52', 3);
    },
    // The dark spot sits at 16,-86, almost where the skull is placed at 17,-86, and darkens the
    // cloth around the buckle.
    paint: (pen) => {
      stroke(pen, '5,-60 16,-56 29,-61', 2.4, '#e2c48a', 0.95, [1, 1]);
      spot(pen, 16, -86, 16, 9, '#2c1418', 0.6);
    },
  });
  paint_piece(layer, tube('-17,-90,9 4,-85,10 30,-90,9', 10, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 4,
    outline: 1,
    lip: WORN_LEATHER,
    // The light line keeps 3 to 3.4 above the middle of the belt, which is about 5 to either side,
    // so it stays inside the upper edge.
    paint: (pen) => stroke(pen, '-17,-93 4,-88.4 30,-93', 0.9, '#d8a060', 0.8, [1, 1]),
  });
  // The small slope follows the sag of the belt: the rivet at x -12 sits at y -87, the one at -4
  // at about -86.
  for (const x of [-12, -4]) rivet(layer, x, -87 + (x + 12) * 0.13, 1.7);
  // Buckle: the skull of a wolf cub.
  draw_within(layer, place(17, -86, 0.04, 0.92), () => {
    piece(layer, '-9,-7 -5,-11 0,-10 5,-11 9,-7 9.6,-1 6,3 4.4,10 3,14 -3,14 -4.4,10 -6,3 -9.6,-1', {
      material: 'bone',
      colour: '#e8dcb4',
      roundness: 5,
      outline: 1,
      shadow: 0.6,
      relief_height: 3,
      relief: (pen) => {
        stroke(pen, '0,-10 0,-2 0,8', 2, RAISED, 0.8);
        // The skull is symmetrical about x 0, so each feature is written once and mirrored by the
        // factor -1 or 1.
        for (const x of [-1, 1]) {
          spot(pen, 4.6 * x, -1.6, 3.4, 3.4, SUNK, 1);
          stroke(pen, `${8 * x},-6 ${2 * x},-4.4`, 2, RAISED, 0.8, [0.5, 0.5]);
        }
      },
      paint: (pen) => spot(pen, 0, 10, 8, 7, '#a07a52', 0.7),
      glaze: (pen) => {
        for (const x of [-1, 1]) {
          // Each socket covers x 1.6 to 7.4 on its side, around the hollow sunk at 4.6 in the
          // relief. Move both together.
          fill(
            pen,
            outline(`${1.6 * x},0.6 ${3 * x},-3 ${7.4 * x},-4.4,1 ${6.4 * x},0.6 ${3.6 * x},2.2`),
            '#2e1418',
          );
          stroke(pen, `${1.4 * x},6.4 ${2 * x},9`, 1.5, '#2e1418', 1, [0.6, 0.6]);
        }
      },
    });
    // The fangs start at y 11.6, above the lower edge of the snout at 14, so no gap opens. Their
    // tips lean outwards: for x 3 the root spans 1.7 to 4.3 and the tip is at 3.6.
    for (const x of [-3, 3])
      piece(layer, `${x - 1.3},11.6 ${x + 1.3},11.6 ${x * 1.2},18,1`, {
        material: 'bone',
        colour: '#f4ebc8',
        roundness: 1.3,
        outline: 0.6,
      });
  });
}

/** The ribs of some great beast over his own; at level 2 with iron between them. */
function armour(layer: Layer, level: 1 | 2) {
  const iron = level === 2;
  if (iron)
    piece(layer, '-11,-136,1 8,-130 24,-132 32,-138,1 33,-118 28,-100 8,-94 -10,-100,1 -13,-118', {
      material: 'metal',
      colour: '#5c6478',
      roundness: 10,
      lip: WORN_LEATHER,
    });
  // Each rib starts at x 12 and rises outwards. For y -128 it starts at -123 and ends at -132 on
  // the left, -131 on the right. The left ribs reach 24 units out, the right ones only 20.
  for (const y of [-128, -118, -108, -99])
    for (const side of [-1, 1])
      paint_piece(
        layer,
        tube(
          side < 0
            ? `12,${y + 5},5 0,${y + 3},6 -12,${y - 4},3`
            : `12,${y + 5},5 22,${y + 3},5.6 32,${y - 3},3`,
        ),
        { material: 'bone', colour: '#e8dcb4', roundness: 2.8, outline: 1 },
      );
  // Painted after the ribs, to cover their inner ends at x 12. The lowest of these is at y -94,
  // just where the breastbone stops.
  paint_piece(layer, tube('12,-134,6 13,-116,7 12,-94,4'), {
    material: iron ? 'metal' : 'bone',
    colour: iron ? '#d0a860' : '#d8c898',
    roundness: 3,
  });
}
