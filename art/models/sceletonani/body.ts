// Trunk and legs of the foot soldier.
import { FACTIONS } from '../../tools/factions.ts';
import { pits, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, move_point, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { bone, bone_foot, bone_knob, bone_trunk } from '../shared/bones.ts';
import { BRASS, DARK_LEATHER, RUST, STEEL } from '../shared/palette.ts';

const SIGN = FACTIONS.necromancer.second;
export const RAGS = '#4b4f50';
const DEGREE = Math.PI / 180;

export const HIP: Point = [-23, -93.52];
export const FAR_HIP: Point = [-3.04, -94.4];
export const FAR_KNEE: Point = [12.68, -49.65];
/** Degrees by which the near leg is turned against the trunk. */
export const THIGH_TURN = 31;
const THIGH = place(...HIP, THIGH_TURN * DEGREE);
export const KNEE = move_point(THIGH, [4.4, 56.2]);
export const THIGH_LEAN = THIGH_TURN - 4;
export const SHIN_LEAN = 40;
/** The space of the near shin: the knee is at the origin, the ankle below it. */
const SHIN = place(...KNEE, SHIN_LEAN * DEGREE);
const SHIN_LENGTH = 33;
export const GREAVE_AT = move_point(SHIN, [0, 7.9]);

export function trunk(layer: Layer) {
  draw_within(layer, place(-13, -91, -0.03, 0.806), () => {
    bone_trunk(layer, { broken: [3] });
    baldric(layer);
    loincloth(layer);
  });
}

function loincloth(layer: Layer) {
  paint_piece(
    layer,
    outline(
      '-19,-4 0,1 17,-3 18,8 20,16,1 16,12.6 13,20.6,1 8,13 4,21.4,1 0,14 -5,21,1 -9,13 -15,20.6,1 -17,14 -25,17,1 -22,6',
    ),
    {
      material: 'cloth',
      colour: RAGS,
      roundness: 7,
      relief_height: 6,
      relief_blur: 0.8,
      relief: (pen) => {
        stroke(pen, '-12,-1 -14,15 -15,31', 4, RAISED, 0.8);
        stroke(pen, '-7,-1 -8,17 -8,35', 3, SUNK, 0.8);
        stroke(pen, '-1,1 1,19 2,39', 4, RAISED, 0.8);
        stroke(pen, '5,-1 8,19 9,39', 3, SUNK, 0.8);
        stroke(pen, '11,-1 15,15 18,29', 4, RAISED, 0.8);
      },
      paint: (pen) => {
        stroke(pen, '-26,12 -12,14 3,15 16,13 28,11', 4, SIGN, 0.95, [1, 1]);
        spot(pen, 4, 34, 32, 10, '#101828', 0.5);
      },
    },
  );
  paint_piece(layer, tube('-19,-4.5,6.6 0,0,7.2 19,-4,6.6'), {
    material: 'leather',
    colour: DARK_LEATHER,
    roundness: 3,
    outline: 1,
    lip: { width: 0.8, opacity: 0.35, colour: '#ffd0a0' },
  });
  paint_piece(layer, ellipse(6, -0.6, 5, 4.8), {
    material: 'rust',
    colour: '#9a9484',
    roundness: 3,
    holes: [ellipse(6, -0.6, 2.1, 1.9)],
  });
}

/** Paints the strap that once carried his sheath. */
function baldric(layer: Layer) {
  paint_piece(layer, tube('-7,-57,6.4 6,-36,6.8 17,-8,6.4'), {
    material: 'leather',
    colour: DARK_LEATHER,
    roundness: 3,
    outline: 1,
    lip: { width: 0.8, opacity: 0.4, colour: '#ffd0a0' },
    paint: (pen) => stroke(pen, '-9,-56 4,-35 15,-7', 0.9, '#c08a50', 0.7, [1, 1]),
  });
  rivet(layer, 5.6, -36, 3, '#c08a5a');
  rivet(layer, -1, -47.4, 1.3, '#c08a5a');
  rivet(layer, 11.6, -23, 1.3, '#c08a5a');
}

export const near_thigh = (layer: Layer) =>
  bone(layer, move_point(THIGH, [0.2, 2]), move_point(THIGH, [4.2, 54]), 7, { knuckles: 1.5 });

export function near_shin(layer: Layer) {
  draw_within(layer, SHIN, () => {
    draw_within(layer, place(0, SHIN_LENGTH + 11, -0.18, 0.8), () => bone_foot(layer));
    bone(layer, [0, 2], [0, SHIN_LENGTH], 7.4, { bow: 0.6 });
    bone_knob(layer, [0.6, 0], 5.6);
    paint_piece(layer, tube('-5,24,3 0,25.4,3.2 5,24,3', 6), {
      material: 'leather',
      colour: '#3a2620',
      roundness: 1.3,
      outline: 0.7,
    });
  });
}

const GREAVE_SHAPE = '-7,-8.6 0,-9.8 8,-8.6 9,-1 7,12 5,24.4 -5,24.4 -7,12 -9,-1';

const plate = (wishes: Partial<PieceStyle>): PieceStyle => ({
  material: 'rust',
  colour: RUST,
  roundness: 6,
  relief_height: 2,
  lip: { width: 1, opacity: 0.5, colour: '#ffd8b0' },
  ...wishes,
});

export function greave(layer: Layer) {
  draw_within(layer, SHIN, () => {
    paint_piece(
      layer,
      outline(GREAVE_SHAPE),
      plate({
        relief: (pen) => {
          stroke(pen, '1,-11 1,8 0,28', 2, RAISED, 0.9, [1, 1]);
          pits(pen, -9, -10, 18, 38, 16, 1.5);
        },
        paint: (pen) => spot(pen, 5, 18, 7, 9, '#3c2630', 0.6),
      }),
    );
    for (const y of [6, 21]) {
      paint_piece(layer, tube(`-8,${y},2.6 0,${y + 1.6},2.8 8,${y},2.6`, 6), {
        material: 'leather',
        colour: '#3a2620',
        roundness: 1.3,
        outline: 0.7,
      });
    }
  });
}

/** Paints a steel greave with a brass knee. `lip` is the light edge that only the near one has. */
function shin_plates(layer: Layer, lip?: PieceStyle['lip']) {
  paint_piece(layer, outline(GREAVE_SHAPE), {
    material: 'metal',
    colour: STEEL,
    roundness: 6,
    relief_height: 3,
    lip,
    relief: (pen) => stroke(pen, '1,-11 1,8 0,28', 2.4, RAISED, 1, [1, 1]),
    paint: (pen) => stroke(pen, '-7,22 0,24 7,22', 2.6, BRASS, 1, [1, 1]),
  });
  paint_piece(layer, outline('-8,-4 -6,-9 0,-9.9 7,-8 14,-10,1 9,-2 5,4 0,7,1 -5,4'), {
    material: 'metal',
    colour: BRASS,
    roundness: 5,
    lip,
  });
}

export function rich_greave(layer: Layer) {
  draw_within(layer, SHIN, () => {
    shin_plates(layer, { width: 0.9, opacity: 0.6 });
    rivet(layer, 0.5, -3, 1.8, SIGN);
  });
}

export function far_thigh(layer: Layer) {
  const along = (share: number): Point => [
    FAR_HIP[0] + (FAR_KNEE[0] - FAR_HIP[0]) * share,
    FAR_HIP[1] + (FAR_KNEE[1] - FAR_HIP[1]) * share,
  ];
  bone_knob(layer, along(0.94), 4.6);
  bone(layer, along(0.05), along(0.95), 7.4);
}

/** The space of the far shin. */
const FAR_SHIN = place(...FAR_KNEE, 0.04, 0.94);

export function far_shin(layer: Layer) {
  draw_within(layer, FAR_SHIN, () => {
    draw_within(layer, place(-1, 44.9, 0, 0.75), () => bone_foot(layer));
    bone(layer, [0, 2], [-1, 35], 7.2, { knuckles: 1.7 });
  });
}

export const far_greave = (layer: Layer) => draw_within(layer, FAR_SHIN, () => shin_plates(layer));
