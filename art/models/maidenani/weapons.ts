// The dark elven warrior's two weapons: a long blade with barbs, and a sickle.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { thorn } from '../shared/details.ts';
import { fingers } from '../shared/hands.ts';
import { BLADE, GLOW, hide, SKIN, STEEL } from './colours.ts';

export const NEAR_GRIP: Point = [-53, -101];
export const FAR_GRIP: Point = [80, -121];
export const NEAR_TURN = -0.72;
export const FAR_TURN = 0.5;

function grip(layer: Layer) {
  paint_piece(layer, tube('0,11,4 0,-7,4.6'), { ...hide, colour: '#5a1c48', roundness: 2.2, outline: 0.8 });
  thorn(layer, '0,9 1,14 5,20', 5, STEEL);
}

export type Level = 0 | 1 | 2;
/**
 * By level: the steel, the light in its groove, the width of that light, and the weapon's size as a share of level 0.
 */
const LOOKS = [
  { blade: BLADE, light: GLOW, groove: 1.4, long: 1 },
  { blade: '#b8a8f0', light: '#ffb0ec', groove: 2.2, long: 1.08 },
  { blade: '#6a5a94', light: '#ff8ae0', groove: 3.4, long: 1.16 },
] as const;

/** A long blade with barbs on its back. The grip is at the origin, the point is up. */
function sword(layer: Layer, level: Level) {
  const { blade, light, groove } = LOOKS[level];
  const shape = outline(
    '-4.6,-9,1 -5.4,-26 -11,-30,1 -6,-36,1 -6.4,-50 -12.4,-55,1 -6.4,-60,1 -5.4,-74 -10,-79,1 -4,-83,1 0,-108,1 4.6,-84 5.2,-60 3.6,-38 4.6,-9,1',
  );
  paint_piece(layer, shape, {
    material: 'metal',
    colour: blade,
    exposure: 0.14,
    roundness: 5.6,
    edge_softness: 0.14,
    outline: 1.15,
    relief_height: 1.6,
    relief: (pen) => stroke(pen, '-0.6,-12 -1,-40 -0.6,-66 0,-88', 2.4, SUNK, 0.9, [1, 0.2]),
    paint: (pen) => {
      fill(
        pen,
        outline('0.6,-9,1 -0.4,-40 0,-84 0,-108,1 4.6,-84 5.2,-60 3.6,-38 4.6,-9,1'),
        '#7078a4',
        0.75,
      );
      stroke(pen, '-0.6,-14 -1,-40 -0.6,-62', groove, light, 0.95, [1, 0.1]);
    },
  });
  thorn(layer, '0,-8 -8,-7 -15,-14', 6, STEEL);
  thorn(layer, '0,-8 7,-9 10,-3', 6, STEEL);
  grip(layer);
}

/** A short sickle for the other hand. */
function hook(layer: Layer, level: Level) {
  const { blade, light, groove } = LOOKS[level];
  const shape = outline(
    '-4,-9,1 -6,-24 -5,-38 3,-51 -2,-60,1 9,-56 22,-55 33,-44,1 21,-48 11,-44 4,-35 8,-29,1 3.4,-26 4,-9,1',
  );
  paint_piece(layer, shape, {
    material: 'metal',
    colour: blade,
    roundness: 5,
    edge_softness: 0.14,
    outline: 1.15,
    paint: (pen) => {
      fill(
        pen,
        outline('0.6,-9,1 -0.8,-26 1,-38 9,-48 20,-51 33,-44,1 21,-48 11,-44 4,-35 3.4,-26 4.4,-9,1'),
        '#7078a4',
        0.75,
      );
      stroke(pen, '-1,-12 -2,-26 0,-38 8,-48', groove, light, 0.95, [1, 0.1]);
    },
  });
  thorn(layer, '0,-8 -7,-9 -13,-16', 6, STEEL);
  grip(layer);
}

export const near_weapon = (layer: Layer, level: Level) =>
  draw_within(layer, place(...NEAR_GRIP, NEAR_TURN, LOOKS[level].long), () => sword(layer, level));

/** The far hand lies behind its weapon, but its fingers close in front of it, so they are painted here. */
export const far_weapon = (layer: Layer, level: Level) =>
  draw_within(layer, place(...FAR_GRIP, FAR_TURN), () => {
    draw_within(layer, place(0, 0, 0, LOOKS[level].long), () => hook(layer, level));
    draw_within(layer, place(0, 0, 0, 0.78), () => fingers(layer, { colour: SKIN, material: 'skin' }));
  });
