// The cloak with the quiver, leaves on the shoulder, the knife.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { place } from '../../tools/shapes.ts';
import { shoulder_leaves } from '../shared/elf_hero/arms.ts';
import { flying_cloak } from '../shared/elf_hero/cloak.ts';
import { arrow, knife, quiver } from '../shared/elf_hero/gear.ts';

/** The cloak with the quiver on it: the picture of the trunk has no room for the quiver. */
export function cloak(layer: Layer) {
  flying_cloak(
    layer,
    [
      [0, -160],
      [-26, -128],
      [-56, -92],
      [-104, -94],
    ],
    [11, 23, 30],
    '#176048',
    '#dccb8c',
  );
  // The next arrow is already half out of the quiver, with her hand on it.
  draw_within(layer, place(-49, -223, 1.2), () => arrow(layer, 50, '#e8a03c', false));
  draw_within(layer, place(-24, -172, -0.4, 0.94), () =>
    quiver(layer, 58, [
      [4.6, 22, 0.14, '#e8a03c'],
      [-4, 21, -0.12, '#e8a03c'],
      [0.4, 28, 0, '#f6f0dc'],
      [4, 15, 0.26, '#f6f0dc'],
    ]),
  );
}

export const nozh = (layer: Layer) => draw_within(layer, place(-6, -101, 0.34, 0.85), () => knife(layer));

export const plecho = (layer: Layer) =>
  shoulder_leaves(layer, [
    [[0, -162], [-10, -138], 13],
    [[1, -164], [-30, -168], 13],
    [[2, -164], [-28, -148], 15],
  ]);
