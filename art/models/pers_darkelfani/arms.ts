// The dark elf's arms: thorns on one shoulder only, and a spark between crooked fingers.
import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { sleeve } from '../shared/cloth.ts';
import { open_hand } from '../shared/hands.ts';
import { fist_on_shaft, metal } from '../shared/steel.ts';
import { GLOVE, GLOW, NIGHT, SILVER, VIOLET_STEEL } from './colours.ts';
import { BLADE } from './rig.ts';

/** Steel around a forearm, with thorns towards the elbow. */
function vambrace(layer: Layer, from: Point, to: Point, size: number) {
  const l = Math.hypot(to[0] - from[0], to[1] - from[1]) / size;
  draw_within(layer, place(...from, Math.atan2(to[1] - from[1], to[0] - from[0]), size), () => {
    metal(layer, outline(`-12,-16,1 2,-8 ${l},-5.6,1 ${l},5.6,1 ${l / 2},7.4 0,7.6 -3,0`), VIOLET_STEEL, 6, {
      edge_softness: 0.12,
      relief_height: 2.2,
      relief: (pen) => stroke(pen, `-8,-12 4,-3 ${l},-1`, 2.4, RAISED, 1, [0.2, 0.8]),
    });
    metal(layer, tube(`${l - 1},-6,2.8 ${l},0,3 ${l - 1},6,2.8`), SILVER, 1.5, { outline: 0.7 });
  });
}

export function larm1(layer: Layer) {
  sleeve(layer, '32,-150,16 46,-138,15 58,-124,11.6', NIGHT, [
    '38,-150 43,-140 38,-134',
    '50,-140 52,-130 47,-124',
  ]);
}
export function larm2(layer: Layer) {
  sleeve(layer, '56,-124,12 66,-130,12 77,-140,8.6', NIGHT, []);
  vambrace(layer, [61, -127], [75, -138], 0.9);
}
export const larm3 = (layer: Layer) => draw_within(layer, BLADE, () => fist_on_shaft(layer, 0, 1.14, GLOVE));

export function rarm1(layer: Layer) {
  sleeve(layer, '-8,-150,17 -26,-147,16 -46,-143,12', NIGHT, [
    '-20,-156 -23,-147 -19,-139',
    '-33,-154 -35,-146 -32,-139',
  ]);
  // He wears armour on this side only: four thorns that sweep back. The highest is painted last.
  for (const [shape, ridge, colour] of [
    [
      '6,-142 -10,-138 -26,-137 -44,-128,1 -36,-144 -22,-150 4,-154',
      '2,-146 -18,-143 -40,-131',
      darker(VIOLET_STEEL, 0.2),
    ],
    [
      '10,-147 -6,-144 -24,-146 -46,-143,1 -34,-155 -18,-160 8,-161',
      '6,-152 -14,-151 -42,-144',
      VIOLET_STEEL,
    ],
    [
      '14,-152 0,-150 -18,-155 -42,-161,1 -24,-167 -8,-168 12,-166',
      '10,-158 -8,-159 -38,-161',
      lighter(VIOLET_STEEL, 0.1),
    ],
    ['17,-156 6,-156 -8,-164 -26,-182,1 -6,-175 8,-171 16,-166', '13,-161 0,-165 -23,-180', SILVER],
  ] as const)
    metal(layer, outline(shape), colour, 6, {
      edge_softness: 0.1,
      shadow: 0.5,
      relief_height: 2.4,
      relief: (pen) => stroke(pen, ridge, 2.6, RAISED, 1, [0.6, 0.1]),
    });
  paint_piece(layer, ellipse(7, -157, 3.4), {
    material: 'metal',
    colour: GLOW,
    roundness: 3.4,
    outline: 0.8,
  });
}

export function rarm2(layer: Layer) {
  sleeve(layer, '-46,-143,12.6 -54,-156,12 -60,-174,8.6', NIGHT, []);
  vambrace(layer, [-50, -149], [-59, -172], 1);
}

/** Fingers crooked around a spark. */
export function rarm3(layer: Layer) {
  draw_on(layer, (pen) => spot(pen, -62, -204, 17, 17, '#ff4ac8', 0.55));
  draw_within(layer, place(-61, -182, -0.12, 1.16), () => open_hand(layer, GLOVE.colour, 1.1, 'leather'));
  draw_on(layer, (pen) => {
    fill(
      pen,
      outline('-62,-220,1 -58,-208 -50,-205,1 -58,-201 -62,-190,1 -66,-201 -75,-205,1 -66,-208', 4),
      GLOW,
    );
    fill(
      pen,
      outline('-62,-213,1 -60,-206 -55,-205,1 -60,-203 -62,-196,1 -64,-203 -69,-205,1 -64,-206', 4),
      '#fff4fe',
    );
  });
}
