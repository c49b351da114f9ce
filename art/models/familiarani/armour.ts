// What a richer imp wears: a bronze hand with steel claws or glowing ones, a stolen breastplate, gilded wings.
import { rivet } from '../../tools/motifs.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { RAISED, spot, stroke } from '../../tools/strokes.ts';
import type { HornStyle } from '../shared/claws.ts';
import { hand, NEAR_ARM } from './arms.ts';
import { BRONZE, WINE } from './skin.ts';
import { FAR_WING, NEAR_WING, wing } from './wings.ts';

const STEEL_CLAW: HornStyle = { colour: '#b8c2d4', root: '#6a7288', tip: '#ffffff', material: 'metal' };
const HOT_CLAW: HornStyle = { colour: '#8a2c1c', root: '#3a1818', tip: '#ffb040', hot: true };

export const claws = (layer: Layer, level: 1 | 2) =>
  level === 1 ? hand(layer, NEAR_ARM, '#a8743c', STEEL_CLAW) : hand(layer, NEAR_ARM, '#c89a3c', HOT_CLAW);

export function breastplate(layer: Layer, level: 1 | 2) {
  const plate = level === 1 ? '#9a6a3c' : BRONZE;
  const shape = outline(
    '-5,-75 6,-70,1 16,-76 24,-72 21,-62 25,-50 24,-42,1 12,-38 -2,-39 -13,-43,1 -14,-54 -12,-64',
  );
  paint_piece(layer, shape, {
    material: level === 1 ? 'leather' : 'metal',
    colour: plate,
    roundness: 13,
    outline: 1.1,
    lip: { width: 0.8, opacity: 0.5, colour: '#ffe0a0' },
    relief_height: 4,
    relief: (pen) => {
      stroke(pen, '8,-72 12,-56 9,-38', 3, RAISED, 0.9, [0.6, 0.6]);
      stroke(pen, '-12,-54 6,-50 24,-54', 2.4, RAISED, 0.7, [1, 1]);
    },
    paint: (pen) => {
      stroke(pen, '-14,-44 -2,-40.6 12,-39.6 25,-43.6', 3, level === 1 ? WINE : '#fff0b0', 0.9, [1, 1]);
      stroke(pen, '-6,-74 6,-68 16,-74 24,-71', 2.6, level === 1 ? WINE : '#fff0b0', 0.9, [1, 1]);
    },
  });
  for (const [x, y] of [
    [-9, -50],
    [1, -47],
    [12, -47],
    [21, -50],
  ])
    rivet(layer, x, y, 1.4);
  if (level === 2) {
    paint_piece(layer, tube('9,-56,6 12,-54,7 15,-56,6', 8), {
      material: 'metal',
      colour: '#e83a24',
      roundness: 3,
    });
    draw_on(layer, (pen) => spot(pen, 12, -55, 9, 8, '#ffb040', 0.6));
  }
}

const WINGS = { near: NEAR_WING, far: FAR_WING };
export const gilded_wing = (side: 'near' | 'far', level: 1 | 2) => (layer: Layer) =>
  wing(
    layer,
    WINGS[side],
    level === 1
      ? { sheet: '#6a2a7c', shining: '#c86ad0', fingers: BRONZE }
      : { sheet: '#d8481c', shining: '#ffd84a', fingers: '#f0c050' },
  );
