// Arms, bolt and knife of the skeleton crossbowman.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { move_point, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { bone, bone_fingers, bone_knob } from '../shared/bones.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { knife } from '../shared/knife.ts';
import { crossbow, type Stage } from './crossbow.ts';

export const SHOULDER: Point = [-13, -126];
export const ELBOW: Point = [-22, -93];
/**
 * This is the origin of the crossbow's own coordinates. Moving it carries along the crossbow, the
 * fingers on its grip, the far hand, the knife and the end of the far forearm.
 */
export const HAND: Point = [17, -97];
export const FAR_SHOULDER: Point = [5, -125];
export const FAR_ELBOW: Point = [28, -104];
/** Degrees by which the crossbow points down. */
export const AIM = 15.2;
const CROSSBOW = place(...HAND, (AIM * Math.PI) / 180);
/** The far hand carries the stock. */
export const FAR_HAND = move_point(CROSSBOW, [33, -1]);

/**
 * The ends are written out a little inside SHOULDER and ELBOW and are not derived from them, so
 * moving those points leaves this bone behind.
 */
export const near_upper_arm = (layer: Layer) =>
  bone(layer, [-13.4, -124.4], [-21.4, -95], 5.8, { knuckles: 1.4 });

export function near_forearm(layer: Layer) {
  const along = (share: number): Point => [
    ELBOW[0] + (HAND[0] - ELBOW[0]) * share,
    ELBOW[1] + (HAND[1] - ELBOW[1]) * share,
  ];
  // The bone stops at 0.8 of the way to HAND, because the fingers are painted with the crossbow
  // and not here.
  bone(layer, along(0.05), along(0.8), 5.6, { knuckles: 1.4 });
  bone_knob(layer, ELBOW, 3.8);
  const [x, y] = along(0.5);
  // The turn of -0.1 radians lays the bracer along the arm, which rises 4 units over 39. It is not
  // computed, so it must follow if ELBOW or HAND moves.
  draw_within(layer, place(x, y, -0.1), () =>
    paint_piece(layer, outline('-8,-4.2 0,-3.8 8,-4.2,1 8,4.2,1 0,3.8 -8,4.2'), {
      material: 'leather',
      colour: '#5f4230',
      roundness: 4,
      outline: 0.9,
      lip: WORN_LEATHER,
      relief_height: 2,
      relief: (pen) => {
        stroke(pen, '-4,-5 -4,5', 1.1, SUNK, 1, [1, 1]);
        stroke(pen, '3,-5 3,5', 1.1, SUNK, 1, [1, 1]);
      },
    }),
  );
}

/** Paints the crossbow, with the fingers of the near hand around its grip. */
export const held_crossbow = (stage: Stage) => (layer: Layer) =>
  draw_within(layer, CROSSBOW, () => {
    crossbow(layer, stage);
    // The fingers come after the crossbow, so that they close over its grip.
    draw_within(layer, place(1, -4, 0.25, 0.86), () => bone_fingers(layer));
  });

export const far_upper_arm = (layer: Layer) => bone(layer, FAR_SHOULDER, FAR_ELBOW, 5.6, { knuckles: 1.35 });
export function far_forearm(layer: Layer) {
  bone(layer, FAR_ELBOW, [FAR_HAND[0] - 6, FAR_HAND[1] - 4], 5.8, { knuckles: 1.4 });
  bone_knob(layer, FAR_ELBOW, 3.8);
}
/** Paints the fingers of the far hand under the stock. */
export const far_hand = (layer: Layer) =>
  draw_within(layer, place(...FAR_HAND, 0.3, 0.8), () => bone_fingers(layer));

export const held_knife = (layer: Layer) =>
  draw_within(layer, place(...FAR_HAND, 0.1, 1.12), () => knife(layer));

/** Paints the bolt, which stands upright with its foot at a point. `trail` is painted below that point. */
export const bolt = (from: Point) => (layer: Layer) =>
  draw_within(layer, place(...from), () => {
    // The shaft ends at y -40 while the head starts at -38, so the two overlap and no gap shows.
    paint_piece(layer, tube('0,0,2.2 0,-40,2.2'), {
      material: 'wood',
      colour: '#d8b478',
      roundness: 1,
      outline: 0.9,
    });
    paint_piece(layer, outline('-3,-38,1 0,-48,1 3,-38,1'), {
      material: 'metal',
      colour: '#aab6c8',
      roundness: 2,
      outline: 0.9,
    });
    paint_piece(layer, outline('0,-1,1 -3,-4,1 -2.8,-11,1 0,-14,1 2.8,-11,1 3,-4,1'), {
      material: 'cloth',
      colour: '#2f7d62',
      roundness: 2,
      outline: 0.8,
    });
  });

export const trail = (from: Point) => (layer: Layer) =>
  draw_within(layer, place(...from), () =>
    paint_piece(layer, tube('0,0,4 0,18,3 0,35,0.6'), {
      material: 'cloth',
      colour: '#f4f8ff',
      roundness: 2,
      outline: 0,
      shadow: 0,
    }),
  );
