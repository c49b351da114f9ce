// The killer's arms. One shoulder is armoured with blades that sweep back.

import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { sleeve } from '../shared/cloth.ts';
import { fingers, palm } from '../shared/hands.ts';
import { BLADE, COOL_LIP, GLOVE, HIDE, NIGHT, PLUM } from './colours.ts';
import { BOW } from './crossbow.ts';

/**
 * Paints the killer's arms in separate pieces, so that each can turn at its own joint. Sleeves and
 * leather go down first and metal over them. The armour of the near shoulder is split: `lames`
 * paints the two blades that move with the upper arm, and `shoulder_plate` paints the top one as a
 * piece of its own. The near hand is placed in the space of the crossbow, the far hand directly in
 * that of the body.
 */
export const far_upper_arm = (layer: Layer) =>
  sleeve(layer, '30,-118,14 44,-106,13.4 54,-92,11', NIGHT, [
    '38,-118 42,-108 38,-101',
    '48,-108 50,-99 46,-92',
  ]);

export const far_forearm = (layer: Layer) =>
  paint_piece(layer, tube('53,-92,12 64,-93,12 76,-98,9'), {
    material: 'leather',
    colour: HIDE,
    roundness: 6,
    lip: COOL_LIP,
  });

export const far_hand = (layer: Layer) =>
  draw_within(layer, place(80, -101, 1.5, 0.86), () => {
    // The palm is painted before the fingers, which close over it.
    palm(layer, GLOVE);
    fingers(layer, GLOVE);
  });

export function near_upper_arm(layer: Layer) {
  sleeve(layer, '0,-119,17 4,-103,16 14,-89,13', NIGHT, ['-8,-108 3,-103 12,-107', '-2,-97 8,-93 16,-98']);
  // The blades lie over the sleeve and are part of the same picture, so they turn with the upper
  // arm.
  lames(layer);
}

export function near_forearm(layer: Layer) {
  paint_piece(layer, tube('13,-88,14 28,-91,14 45,-99,9.6'), {
    material: 'leather',
    colour: HIDE,
    roundness: 7,
    lip: COOL_LIP,
  });
  // A vambrace with two barbs towards the elbow.
  paint_piece(layer, outline('42,-105,1 30,-100 18,-97 8,-98 4,-92 -6,-86,1 10,-83 30,-83 45,-93,1'), {
    material: 'metal',
    colour: '#7d78a4',
    roundness: 6,
    lip: { width: 0.9, opacity: 0.6 },
    relief_height: 2,
    // A raised ridge along the middle of the vambrace, from the elbow to the wrist.
    relief: (pen) => stroke(pen, '10,-92 26,-92 43,-99', 2.4, RAISED, 1, [0.4, 0.7]),
  });
}

/**
 * The outer space is that of the crossbow and the inner one shifts, turns and shrinks the palm
 * within it. If `BOW` is moved, the hand stays on the weapon.
 */
export const near_hand = (layer: Layer) =>
  draw_within(layer, BOW, () => draw_within(layer, place(-1, 8, 0.25, 0.9), () => palm(layer, GLOVE)));

const dusk = (pen: Pen) => spot(pen, 6, -110, 22, 9, '#4a3a78', 0.7);

/** The two lower blades of the shoulder armour, which move with the arm. Only this side is armoured. */
function lames(layer: Layer) {
  // The lower blade comes first and the upper one overlaps it, roughly between y -115 and -120.
  // `dusk` lays the same violet spot on both, which keeps their shading continuous.
  paint_piece(layer, outline('12,-111 0,-108 -14,-110 -29,-104,1 -17,-116 -2,-120 12,-118'), {
    ...BLADE,
    paint: dusk,
  });
  paint_piece(layer, outline('13,-116 0,-115 -14,-119 -32,-117,1 -17,-126 -3,-129 12,-125'), {
    ...BLADE,
    paint: dusk,
  });
}

/**
 * Its lower edge, at y -120, reaches over the top of the upper blade, so a gap doesn't open at
 * once when the arm turns.
 */
export function shoulder_plate(layer: Layer) {
  paint_piece(layer, outline('14,-120 5,-120 -6,-125 -14.8,-134,1 -4,-136.2 6,-136 12.6,-131'), {
    ...BLADE,
    relief_height: 2,
    relief: (pen) => stroke(pen, '-13,-133 0,-131 13,-125', 2.6, RAISED, 0.9, [0.2, 0.8]),
  });
  rivet(layer, 8, -127, 2.4, PLUM);
}
