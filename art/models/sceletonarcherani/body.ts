// Trunk and legs of the skeleton bowman: a quiver behind narrow ribs, a rope, a long strip of cloth.
import { FACTIONS } from '../../tools/factions.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { combine, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { bone, bone_foot, bone_knob, bone_trunk } from '../shared/bones.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { BRASS, FUR, LEATHER } from '../shared/palette.ts';

export const SIGN = FACTIONS.necromancer.second;
export const RAGS = '#46493f';
/** Darker than the bones of the other skeletons, because his are older. */
export const OLD_BONE = '#d2bf92';
const BONES = { colour: OLD_BONE };

export const HIP: Point = [-9, -85];
export const KNEE: Point = [14, -45];
export const ANKLE: Point = [7, -11];
export const FAR_HIP: Point = [1, -86];
export const FAR_KNEE: Point = [-12, -47];
export const FAR_ANKLE: Point = [-34, -19.4];

const lean_of = (from: Point, to: Point) => Math.atan2(from[0] - to[0], to[1] - from[1]);
/** Radians by which thighs and shins lean; their pictures stand upright. */
export const THIGH_LEAN = lean_of(HIP, KNEE);
export const SHIN_LEAN = lean_of(KNEE, ANKLE);
export const FAR_THIGH_LEAN = lean_of(FAR_HIP, FAR_KNEE);
export const FAR_SHIN_LEAN = lean_of(FAR_KNEE, FAR_ANKLE);
const SHIN = place(...KNEE, SHIN_LEAN);
const FAR_SHIN = place(...FAR_KNEE, FAR_SHIN_LEAN, 0.94);

/** Makes the trunk narrower and lower than that of the other skeletons. */
const NARROW = [0.6, 0, 0, 0.74, 0, 0] as const;

export function trunk(layer: Layer) {
  draw_within(layer, combine(place(-5, -87, 0.12), NARROW), () => {
    quiver(layer);
    bone_trunk(layer, { colour: OLD_BONE, ribs: 6, broken: [5] });
    paint_piece(layer, tube('-9,-57,5 6,-36,5.4 17,-10,5'), {
      material: 'leather',
      colour: '#4c3326',
      roundness: 2.4,
      outline: 0.9,
      lip: WORN_LEATHER,
    });
    cloth(layer);
  });
}

function quiver(layer: Layer) {
  for (const [x, y, turn, colour] of [
    [-17, -61, -0.4, '#39413c'],
    [-11, -64, -0.2, SIGN],
    [-22, -57, -0.55, '#565b50'],
  ] as const) {
    draw_within(layer, place(x, y, turn), () => {
      paint_piece(layer, tube('0,12,2.4 0,-4,2.4'), {
        material: 'wood',
        colour: '#8a6a44',
        roundness: 1,
        outline: 0.9,
      });
      paint_piece(layer, outline('-3.4,-10,1 0,-12 3.4,-10,1 3.6,0 0,3,1 -3.6,0'), {
        material: 'cloth',
        colour,
        roundness: 2.6,
        outline: 1,
        relief: (pen) => stroke(pen, '0,-12 0,3', 1, SUNK, 1, [1, 1]),
      });
    });
  }
  paint_piece(layer, tube('-16,-50,14 -9,-32,13 2,-8,10', 10, false), {
    material: 'leather',
    colour: '#5a3a28',
    roundness: 6,
    lip: WORN_LEATHER,
    relief_height: 3,
    relief: (pen) => fold(pen, '-20,-34 -10,-30 0,-34', 2.4),
    paint: (pen) => stroke(pen, '-24,-46 -16,-44 -8,-50', 3, SIGN, 0.9, [1, 1]),
  });
}

/** Paints one long strip of cloth in front; the rest has rotted away. */
function cloth(layer: Layer) {
  const shape =
    '-17,-4 0,0 17,-4 19,5 16,12,1 13,7 10,16,1 7,11 5,25,1 0,19 -4,27,1 -7,13 -11,18,1 -13,9 -19,13,1 -19,4';
  paint_piece(layer, outline(shape), {
    material: 'cloth',
    colour: RAGS,
    roundness: 6,
    relief_height: 5,
    relief_blur: 0.8,
    relief: (pen) => {
      stroke(pen, '-9,-2 -11,8 -13,16', 3.6, RAISED, 0.8);
      stroke(pen, '-3,0 -3,14 -4,28', 4, RAISED, 0.8);
      stroke(pen, '2,0 3,12 3,24', 3, SUNK, 0.8);
      stroke(pen, '9,-2 12,6 15,12', 3.6, RAISED, 0.8);
    },
    paint: (pen) => {
      stroke(pen, '-8,16 0,17 8,15', 4, SIGN, 0.95, [1, 1]);
      spot(pen, 0, 28, 26, 12, '#101828', 0.5);
    },
  });
  const rope: PieceStyle = { material: 'wood', colour: '#b59a68', roundness: 2.4, outline: 1 };
  paint_piece(layer, tube('-18,-5,5 0,-1,5.4 18,-5,5'), {
    ...rope,
    relief_height: 2,
    relief_blur: 0.15,
    relief: (pen) => {
      for (let turn = 0; turn < 12; turn++) {
        stroke(pen, `${-18 + turn * 3.1},-9 ${-16 + turn * 3.1},3`, 0.9, SUNK, 0.9, [1, 1]);
      }
    },
  });
  paint_piece(layer, tube('9,-2,4 12,6,3.6 10,14,3'), rope);
}

export const near_thigh = (layer: Layer) => {
  bone(layer, HIP, KNEE, 7, { ...BONES, knuckles: 1.5 });
};

export function near_shin(layer: Layer) {
  draw_within(layer, place(ANKLE[0] + 1, -0.3, 0, 0.74), () => bone_foot(layer, OLD_BONE));
  draw_within(layer, SHIN, () => {
    bone(layer, [0, 1], [0, 32], 7, { ...BONES, bow: -0.6 });
    bone_knob(layer, [0.6, 0], 5, BONES);
  });
}

export function far_thigh(layer: Layer) {
  bone_knob(layer, FAR_KNEE, 4.6, BONES);
  bone(layer, FAR_HIP, FAR_KNEE, 7, BONES);
}

export function far_shin(layer: Layer) {
  draw_within(layer, FAR_SHIN, () => {
    draw_within(layer, place(1, 43.6, -0.24, 0.67), () => bone_foot(layer, OLD_BONE));
    bone(layer, [0, 2.6], [0, 35.4], 7, BONES);
  });
}

const GAITER = '-5.8,-3,1 0,-1 5.8,-3,1 6.4,6 5,16 5.6,25,1 0,26.6 -5.6,25,1 -5,16 -6.4,6';

/** Paints a leather gaiter that is laced up the front. */
function gaiter(layer: Layer) {
  paint_piece(layer, outline(GAITER), {
    material: 'leather',
    colour: LEATHER,
    roundness: 6,
    relief_height: 3,
    lip: WORN_LEATHER,
    relief: (pen) => {
      fold(pen, '-8,6 0,9 8,5', 2.2);
      fold(pen, '-8,17 0,20 8,16', 2.2);
    },
    paint: (pen) => {
      for (let lace = 0; lace < 4; lace++) {
        const y = 2 + lace * 5.6;
        stroke(pen, `-1.4,${y} 4.4,${y + 4}`, 1.2, '#e3c48c', 0.9, [1, 1]);
        stroke(pen, `4.4,${y} -1.4,${y + 4}`, 1.2, '#e3c48c', 0.9, [1, 1]);
      }
    },
  });
}

/** Paints a gaiter with a fur top and a brass plate over the knee. */
function fine_gaiter(layer: Layer) {
  gaiter(layer);
  for (let tuft = 0; tuft < 7; tuft++) {
    const x = -6.6 + tuft * 2.2;
    paint_piece(layer, tube(`${x},-6,4.4 ${x - 0.6},-2,4.6 ${x - 1},4,1`), {
      material: 'fur',
      colour: tuft % 2 ? FUR.middle : FUR.tips,
      roundness: 2.4,
      outline: 0.7,
      outline_colour: FUR.roots,
    });
  }
  paint_piece(layer, outline('-4,7 0,4.6 4.4,7 4.4,16 0,22,1 -4,16'), {
    material: 'metal',
    colour: BRASS,
    roundness: 4,
    lip: { width: 0.8, opacity: 0.6 },
  });
  rivet(layer, 0.4, 11.6, 1.7, SIGN);
}

export const near_gaiter = (layer: Layer) => draw_within(layer, SHIN, () => gaiter(layer));
export const near_fine_gaiter = (layer: Layer) => draw_within(layer, SHIN, () => fine_gaiter(layer));
export const far_fine_gaiter = (layer: Layer) =>
  draw_within(layer, FAR_SHIN, () => draw_within(layer, place(0, 1, 0, 0.9), () => fine_gaiter(layer)));
