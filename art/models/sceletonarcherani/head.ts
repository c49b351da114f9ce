// The small skull of the bowman under his hood.
import { FACTIONS } from '../../tools/factions.ts';
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { HEAD_LINE } from '../shared/face.ts';
import { BRASS } from '../shared/palette.ts';
import { skull } from '../shared/skull.ts';
import { OLD_BONE, RAGS, SIGN } from './body.ts';

export const PLACE = place(18, -143, 0.1, 0.272);

export const head = (layer: Layer) => skull(layer, { colour: OLD_BONE, gape: 5, missing_teeth: [1, 4] });

/** The hood is open in front, with a tip that hangs back and a torn hem on the neck. */
const HOOD =
  '44,-24,1 41,-42 24,-60 2,-66 -22,-62 -48,-50 -66,-36,1 -58,-22 -56,-2 -52,18,1 -43,10 -36,27,1 -28,12 -20,22,1 -16,2 -12,-12 4,-26 24,-30';

function cowl(layer: Layer, colour: string) {
  const style: PieceStyle = {
    material: 'cloth',
    colour,
    roundness: 18,
    outline: HEAD_LINE,
    relief_height: 12,
    relief_blur: 1.6,
    lip: { width: 2, opacity: 0.25 },
  };
  paint_piece(layer, outline(HOOD), {
    ...style,
    relief: (pen) => {
      fold(pen, '30,-54 0,-54 -30,-30 -44,4', 8, 0.8, -1);
      fold(pen, '30,-42 4,-42 -20,-20 -32,14', 7, 0.8, -1);
      stroke(pen, '-20,-58 -40,-46 -62,-36', 6, RAISED, 0.7);
    },
    paint: (pen) => {
      stroke(pen, '44,-26 24,-33 2,-29 -15,-14 -20,4 -24,20', 6, SIGN, 0.95, [1, 1]);
      spot(pen, -40, 10, 26, 20, '#12161c', 0.6);
    },
  });
}

export const hood = (layer: Layer) => cowl(layer, RAGS);

/** Paints a hood with iron over the brow and down the cheek. */
export function iron_hood(layer: Layer) {
  cowl(layer, '#3b4540');
  paint_piece(layer, outline('47,-20,1 43,-36 22,-44 -6,-38 -19,-22 -20,-10,1 -10,-16 6,-26 28,-28'), {
    material: 'rust',
    colour: '#8a8f9c',
    roundness: 7,
    outline: HEAD_LINE,
    lip: { width: 2, opacity: 0.5 },
  });
  for (const [x, y] of [
    [-12, -24],
    [10, -34],
    [34, -33],
  ])
    rivet(layer, x, y, 3, BRASS);
}

/** Paints a hood with a brass mask over the brow and a crow's feathers behind. */
export function crow_hood(layer: Layer) {
  for (const feather of [
    '-20,-52,8 -34,-72,12 -54,-84,2',
    '-8,-58,8 -14,-80,12 -28,-96,2',
    '6,-60,8 8,-82,11 2,-100,2',
  ]) {
    paint_piece(layer, tube(feather), {
      material: 'hair',
      colour: '#2c3340',
      roundness: 6,
      outline: HEAD_LINE * 0.8,
      relief_height: 4,
      relief: (pen) => stroke(pen, feather.replace(/,[\d.]+(?= |$)/g, ''), 2, RAISED, 0.9, [1, 1]),
    });
  }
  cowl(layer, '#2f4a42');
  paint_piece(
    layer,
    outline('48,-18,1 42,-40 18,-48 -10,-44 -22,-26 -24,-2,1 -14,6 -6,-8 6,-22 22,-27 34,-24'),
    {
      material: 'metal',
      colour: BRASS,
      roundness: 9,
      outline: HEAD_LINE,
      relief_height: 5,
      lip: { width: 2, opacity: 0.6 },
      relief: (pen) => {
        stroke(pen, '44,-30 20,-38 -6,-34 -18,-12', 4, SUNK, 0.8, [1, 1]);
        stroke(pen, '22,-48 24,-36 26,-26', 4, RAISED, 0.9, [1, 1]);
      },
    },
  );
  paint_piece(layer, ellipse(23, -37, 6, 6.6), {
    material: 'metal',
    colour: SIGN,
    roundness: 6,
    outline: HEAD_LINE * 0.8,
    glaze: (pen) => spot(pen, 21, -40, 4, 4, FACTIONS.necromancer.glow, 0.95),
  });
}
