// The recruit's legs: hose of two colours, and strips of cloth wound around the shins.
import { darker, lighter } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK } from '../../tools/strokes.ts';
import { boot, boot_top } from '../shared/boots.ts';
import { along, calf_shape, hose, thigh_shape, wound } from '../shared/limbs.ts';
import { BOOTS, CREAM, CRIMSON } from './colours.ts';
import { ANKLE, FAR_ANKLE, FAR_HIP, FAR_KNEE, HIP, KNEE } from './joints.ts';

function thigh(layer: Layer, hip: Point, knee: Point, colour: string) {
  along(layer, hip, knee, (length) =>
    paint_piece(
      layer,
      thigh_shape(length),
      hose(
        colour,
        [
          `${length * 0.3},-14 ${length * 0.42},-4 ${length * 0.36},8`,
          `${length * 0.62},-12 ${length * 0.7},-2 ${length * 0.58},10`,
          `${length + 2},9 ${length * 0.94},3 ${length * 0.9},-1`,
        ],
        { open_at: [[length + 3, 2, 11]] },
      ),
    ),
  );
}

function shin(layer: Layer, knee: Point, ankle: Point, colour: string, strips: string) {
  along(layer, knee, ankle, (length) => {
    paint_piece(
      layer,
      calf_shape(length),
      hose(colour, ['4,-9 8,0 3,10'], { open_at: [[length + 2, 0, 9]] }),
    );
    paint_piece(
      layer,
      outline(
        `${length * 0.2},-7.6 ${length * 0.6},-6.6 ${length + 2},-6.2,1 ${length + 4},0 ${length + 2},6.4,1 ${length * 0.76},7 ${length * 0.48},11 ${length * 0.24},11.4,1 ${length * 0.28},2`,
      ),
      {
        material: 'cloth',
        colour: strips,
        roundness: 8,
        relief_height: 3.2,
        relief_blur: 0.4,
        outline: 1,
        relief: (pen) => wound(pen, length * 0.28, length + 6, 5.6, RAISED, SUNK),
        paint: (pen) =>
          wound(pen, length * 0.28, length + 6, 5.6, lighter(strips, 0.12), darker(strips, 0.5)),
      },
    );
  });
}

/** An ankle boot with a folded top and a strap. */
function shoe(layer: Layer, x: number, y: number, size: number) {
  draw_within(layer, place(x, y, 0, size), () => {
    boot(layer, BOOTS);
    paint_piece(layer, tube('-9,-9,3.4 0,-6.6,3.6 9.4,-10.4,3.2'), {
      material: 'leather',
      colour: '#4a2a1c',
      roundness: 1.8,
      outline: 0.8,
    });
    rivet(layer, 4.6, -8, 2);
    draw_within(layer, place(-1.4, -18.6), () => boot_top(layer, 16, 8, lighter(BOOTS, 0.16)));
  });
}

export const near_thigh = (layer: Layer) => thigh(layer, HIP, KNEE, CRIMSON);

export function near_shin(layer: Layer) {
  shin(layer, KNEE, ANKLE, CRIMSON, '#c9b58e');
  shoe(layer, -41, 1, 0.92);
}

export const far_thigh = (layer: Layer) => thigh(layer, FAR_HIP, FAR_KNEE, CREAM);

export function far_shin(layer: Layer) {
  shin(layer, FAR_KNEE, FAR_ANKLE, CREAM, '#b09468');
  shoe(layer, 39.6, -4, 0.88);
}
