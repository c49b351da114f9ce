// The trunk, the corset, and what hangs from the belt.
import { darker, lighter } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { combine, outline, place, tube, turn_around } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { veil } from '../shared/cloth.ts';
import { leaf_scales, thorn } from '../shared/details.ts';
import { CLOTH, DARK_STEEL, GLOW, hide, plate, STEEL, skin, TIPPED } from './colours.ts';

/** Tilts the trunk, which is painted upright, into the lunge. */
export const LEAN = combine(place(2, 8), turn_around(2, -86, 0.25));

const BODY = outline(
  '-14,-139 -6,-144 5,-146 16,-144 24,-139 27,-129 25,-119 18,-110 16.6,-104 21,-95 23,-86 14,-79 4,-76 -8,-79 -17,-86 -15,-95 -8.6,-104 -9.4,-112 -14,-124',
);

export function torso(layer: Layer) {
  paint_piece(layer, BODY, { ...skin, roundness: 11, open_at: [[7, -145, 9]] });
  // A collar that ends in two points.
  paint_piece(layer, outline('-1,-142 -1,-150,1 4,-145 9,-143 14,-145 18,-150,1 17,-141 8,-136'), {
    ...hide,
    colour: '#7a1c58',
    roundness: 3,
    outline: 0.9,
  });
}

/** A corset of overlapping scales of leather, cut out on one side. */
export function corset(layer: Layer) {
  const shape = outline(
    '-13,-136 -4,-135 6,-130,1 15,-137 23,-137 27,-128 25,-118 18,-109 17,-103 21,-94 23,-85 14,-78 4,-75 -8,-78 -18,-85 -15,-95 -9.4,-104 -10,-112 -14.6,-124',
  );
  paint_piece(layer, shape, {
    ...hide,
    colour: '#43306a',
    gloss: 0.5,
    roundness: 12,
    relief_height: 5,
    relief_blur: 0.7,
    relief: (pen) => {
      spot(pen, -3, -125, 10, 9, RAISED, 0.8);
      spot(pen, 18, -126, 9, 8, RAISED, 0.7);
      for (const y of [-110, -103, -96, -89]) {
        stroke(pen, `-14,${y - 3} -4,${y + 1} 6,${y + 4}`, 1.8, SUNK, 0.9, [1, 1]);
        stroke(pen, `22,${y - 4} 14,${y + 1} 6,${y + 4}`, 1.8, SUNK, 0.9, [1, 1]);
      }
      stroke(pen, '6,-130 6.6,-106 5,-78', 2, SUNK, 0.9, [1, 1]);
    },
    paint: (pen) => {
      stroke(pen, '-14,-135 -4,-133.6 6,-128.6 15,-135.6 24,-136', 2, STEEL, 1, [1, 1]);
      for (const y of [-111, -104, -97, -90]) {
        stroke(pen, `-14,${y - 3} -4,${y + 1} 6,${y + 4}`, 0.9, CLOTH, 1, [1, 1]);
        stroke(pen, `22,${y - 4} 14,${y + 1} 6,${y + 4}`, 0.9, CLOTH, 1, [1, 1]);
      }
      for (let y = -127; y < -82; y += 6) {
        stroke(pen, `3,${y} 9,${y + 4}`, 1.3, '#e88ac8', 1, [1, 1]);
        stroke(pen, `9,${y} 3,${y + 4}`, 1.3, '#e88ac8', 1, [1, 1]);
      }
    },
  });
}

/** The cloth at her hips, in front of everything else: one strip hangs over the thigh, two fly behind her. */
export function skirt(layer: Layer) {
  const wine = { trim: '#e86ab8', root: '#3a0c40', folds: 3 };
  veil(layer, '-6,-84 -34,-74 -58,-70 -92,-82', [6, 11, 9], darker(CLOTH, 0.2), wine);
  veil(layer, '-4,-82 -28,-62 -48,-48 -82,-44', [7, 11, 9], CLOTH, wine);
  veil(layer, '13,-76 15,-60 9,-42 -2,-20', [7, 8.4, 7], lighter(CLOTH, 0.08, '#ff70b0'), wine);
  draw_within(layer, LEAN, () => belt(layer));
}

/** Pointed leather tassets under a belt. They cover the place where hips and thighs meet. */
function belt(layer: Layer) {
  for (const [points, fold] of [
    ['-19,-92,1 -8,-90 -5,-78 -12,-62,1 -22,-74', '-13,-90 -14,-78 -12,-64'],
    ['23,-92,1 12,-90 10,-78 18,-64,1 26,-76', '17,-90 17,-78 18,-66'],
    ['-9,-92,1 14,-92,1 13,-76 3,-58,1 -7,-74', '3,-90 3,-76 3,-60'],
  ])
    paint_piece(layer, outline(points), {
      ...hide,
      colour: '#47306c',
      roundness: 5,
      relief: (pen) => stroke(pen, fold, 2.4, RAISED, 1, [1, 0.4]),
      paint: (pen) => stroke(pen, [...outline(points), outline(points)[0]], 2.4, STEEL, 1, [1, 1]),
    });
  paint_piece(layer, outline('-18,-99,1 -6,-95 10,-94.6 22,-99,1 25,-90,1 11,-84 -6,-84 -20,-90,1'), {
    ...hide,
    colour: '#7a1c58',
    roundness: 4,
    paint: (pen) => {
      stroke(pen, '-18,-97.6 -6,-93.4 10,-93 23,-97.6', 1.5, STEEL, 1, [1, 1]);
      stroke(pen, '-19,-91 -6,-85.4 11,-85.4 25,-91', 1.5, STEEL, 1, [1, 1]);
    },
  });
  paint_piece(layer, outline('3,-98,1 9,-89 3,-76,1 -3,-89'), { ...plate, roundness: 4 });
  rivet(layer, 3, -88.6, 2.4, GLOW);
}

/** Scales over the corset: steel at level 1, glowing and with thorns at level 2. */
export function scales(layer: Layer, level: 1 | 2) {
  corset(layer);
  leaf_scales(layer, {
    x: 5,
    top: -130,
    rows: 6,
    half: (row) => [17, 17, 16, 13, 12, 13][row],
    scale: level === 1 ? '#8e98bc' : '#c83c8c',
    shade: level === 1 ? '#3a3466' : '#40104c',
    material: 'metal',
  });
  if (level === 2)
    for (const spine of ['-10,-130 -14,-138 -12,-150', '19,-131 26,-138 28,-150', '24,-116 33,-118 41,-125'])
      thorn(layer, spine, 8, DARK_STEEL, TIPPED);
  paint_piece(layer, tube('-14,-133,3.4 -4,-134,3.8 6,-128,4 15,-135,3.8 25,-134,3.4'), {
    ...plate,
    colour: level === 1 ? STEEL : GLOW,
    roundness: 2,
  });
}
