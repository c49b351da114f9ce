// The skull of the foot soldier, his iron cap (level 1) and his crowned helmet (level 2).
import { darker } from '../../tools/colour.ts';
import { FACTIONS } from '../../tools/factions.ts';
import { pits, rivet } from '../../tools/motifs.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { HEAD_LINE } from '../shared/face.ts';
import { BRASS, RUST } from '../shared/palette.ts';
import { crack, skull } from '../shared/skull.ts';

export const PLACE = place(9.6, -153.4, 0.04, 0.31);
export const HAT_AT: Point = [8.6, -164.8];

export const head = (layer: Layer) => {
  skull(layer, { paint: crack });
  // The hole of an old blow.
  draw_on(layer, (pen) => {
    fill(pen, outline('-26,-36,1 -20,-42 -12,-40,1 -13,-33 -17,-29,1 -24,-30'), '#1c0f1c');
    stroke(pen, '-26,-35 -24,-29 -16,-28', 1.6, '#fff3cf', 0.8);
  });
};

const DOME = '43,-17,1 24,-22 4,-22 -18,-16 -48,-4,1 -51,-22 -42,-46 -22,-60 0,-64 22,-59 37,-44 43,-28';

const iron = (wishes: Partial<PieceStyle>): PieceStyle => ({
  material: 'rust',
  colour: RUST,
  roundness: 22,
  outline: HEAD_LINE,
  lip: { width: 2.6, opacity: 0.5, colour: '#ffd8b0' },
  ...wishes,
});

/** Paints a dented and rusty iron cap. */
export function cap(layer: Layer) {
  paint_piece(
    layer,
    outline(DOME),
    iron({
      relief_height: 6,
      relief: (pen) => {
        stroke(pen, '2,-66 8,-44 10,-20', 6, RAISED, 0.9, [1, 1]);
        spot(pen, -20, -40, 9, 7, SUNK, 1);
        pits(pen, -48, -62, 90, 48, 40, 3, 6);
      },
      paint: (pen) => {
        spot(pen, -30, -20, 24, 18, '#4a2c30', 0.7);
        spot(pen, 26, -44, 20, 14, '#b98058', 0.5);
      },
    }),
  );
  rim(layer, '#5d5560', '#b08060');
}

function rim(layer: Layer, colour: string, rivets: string) {
  paint_piece(layer, tube('-50,-7,8 -20,-17,8 4,-22,8 24,-22,8 44,-17,7'), {
    material: 'rust',
    colour,
    roundness: 4,
    outline: HEAD_LINE * 0.85,
  });
  for (const [x, y] of [
    [-36, -12],
    [-12, -19],
    [14, -22.4],
    [34, -20],
  ])
    rivet(layer, x, y, 2.8, rivets);
}

export function helmet(layer: Layer) {
  // A crest of bone spikes, a brass crown, a green stone over the brow, a plate down to the cheek.
  for (const [x, y, tip_x, tip_y] of [
    [-34, -48, -50, -68],
    [-16, -58, -25, -85],
    [4, -62, 2, -91],
    [22, -57, 28, -82],
  ]) {
    paint_piece(
      layer,
      tube([
        [x, y, 11],
        [(x + tip_x) / 2 - 1, (y + tip_y) / 2, 8],
        [tip_x, tip_y, 1],
      ]),
      {
        material: 'bone',
        colour: '#efe2bd',
        roundness: 4,
        outline: HEAD_LINE * 0.8,
        paint: (pen) => spot(pen, x, y, 12, 10, '#8a6a48', 0.7),
      },
    );
  }
  paint_piece(layer, outline('-44,-8 -20,-14 -12,-5 -15,5 -25,8,1 -35,4'), {
    material: 'metal',
    colour: '#6f7890',
    roundness: 7,
    outline: HEAD_LINE,
    lip: { width: 2, opacity: 0.5 },
  });
  paint_piece(layer, outline(DOME), {
    material: 'metal',
    colour: '#7f8aa2',
    roundness: 24,
    outline: HEAD_LINE,
    relief_height: 6,
    lip: { width: 2.6, opacity: 0.6 },
    relief: (pen) => {
      stroke(pen, '2,-66 8,-44 10,-20', 7, RAISED, 0.9, [1, 1]);
      stroke(pen, '-22,-62 -24,-42 -26,-14', 5, RAISED, 0.7, [0.6, 1]);
    },
  });
  paint_piece(layer, tube('-50,-7,9 -20,-17,10 4,-22,11 24,-22,10 44,-17,8'), {
    material: 'metal',
    colour: BRASS,
    roundness: 4.5,
    outline: HEAD_LINE * 0.85,
  });
  paint_piece(layer, ellipse(17, -24, 6.5, 7.5), {
    material: 'metal',
    colour: FACTIONS.necromancer.second,
    roundness: 6,
    outline: HEAD_LINE * 0.8,
    outline_colour: darker(BRASS, 0.7),
    glaze: (pen) => spot(pen, 15, -27, 4, 4, FACTIONS.necromancer.glow, 0.95),
  });
}
