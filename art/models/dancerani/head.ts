// The dancer's head with its diadem, drawn in the units of `face`, and her long braid.

import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, ribbon, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { at_each } from '../shared/details.ts';
import { HEAD_LINE } from '../shared/face.ts';
import { elf_face, long_ear } from '../shared/fine_face.ts';
import { tress } from '../shared/hair.ts';
import { bracelet } from './arms.ts';
import { BLUSH, GOLD, HAIR, HAIR_LIGHT, SKIN, SKIN_LINE } from './colours.ts';

/** A thick braid that swings out and ends in a golden hook. */
export function braid(layer: Layer) {
  // The middle line of the braid, from its root at (2,-176) out to (-78,-138), where the hook is
  // painted.
  const way = '2,-176 -16,-168 -34,-146 -56,-132 -78,-138';
  // The width handed to the ribbon shrinks from 6.4 at the root (t = 0) to 3.8 at the tip (t = 1).
  const at = ribbon(way, (t) => 6.4 - 2.6 * t);
  // Counts down so that the tip is painted first and knots nearer the root overlap those further
  // out. The first knot has t = 13/14, so its end is asked for at about 1.07, and the last begins
  // at -0.02: the ribbon has to answer slightly outside 0 to 1.
  for (let knot = 13; knot >= 0; knot--) {
    const t = knot / 14;
    // A knot is two mirrored strands. One starts near an edge, crosses the middle line and ends at
    // 0.25 on the other side; the second is then laid over it, which gives the woven look.
    for (const side of [1, -1]) {
      const from = at(t - 0.02, side * 0.95);
      const middle = at(t + 0.06, side * 0.8);
      const to = at(t + 0.14, -side * 0.25);
      tress(layer, [from, middle, to], 8.4 - 3 * t, HAIR, {
        light: HAIR_LIGHT,
        outline: 0.7,
        shadow_blur: 0.6,
        root: 0.7,
        relief_blur: 0.2,
      });
    }
  }
  // Painted after the strands so that the rings lie on top. Their ends at 1.25 and -1.25 reach
  // past the strands' 0.95.
  for (const t of [0.42, 0.72, 0.95]) {
    const [a, b] = [at(t, 1.25), at(t, -1.25)];
    bracelet(layer, `${a[0]},${a[1]},3.6 ${b[0]},${b[1]},3.6`);
  }
  paint_piece(layer, outline('-74,-140,1 -82,-141 -92,-148 -95,-162,1 -88,-153 -82,-148 -74,-146,1'), {
    material: 'metal',
    colour: GOLD,
    roundness: 3,
    outline: 0.9,
    lip: { width: 0.7, opacity: 0.6 },
  });
}

/**
 * Works from back to front: the dark mass of hair, the face, the combed tresses, then ear, earring
 * and diadem. Changing the order changes what covers what.
 */
export function head(layer: Layer) {
  paint_piece(layer, outline('18,-57 -8,-60 -32,-50 -44,-28 -43,-4 -32,18 -18,24 -6,4 2,-30 26,-40'), {
    material: 'hair',
    colour: darker(HAIR, 0.35),
    roundness: 18,
    outline: HEAD_LINE,
  });
  elf_face(layer, {
    skin: SKIN,
    blush: BLUSH,
    lips: '#c93f3c',
    brow: '#7a2a14',
    lid: '#3f9a62',
    iris: ['#156a40', '#6fdc80'],
    lines: [SKIN_LINE, '#a85444'],
    fierce: 0.12,
  });
  // Hair combed back tightly from the brow to the knot.
  const back = { light: HAIR_LIGHT };
  tress(layer, '-19,22 -27,8 -34,-14 -32,-36', 13, darker(HAIR, 0.15), back);
  tress(layer, '-16,12 -23,-4 -28,-24 -26,-46', 14, HAIR, back);
  tress(layer, '33,-24 26,-42 4,-55 -26,-54', 16, HAIR, { ...back, root: 0.3 });
  tress(layer, '27,-31 16,-42 -4,-50 -30,-48', 15, lighter(HAIR, 0.06, HAIR_LIGHT), { ...back, root: 0.3 });
  tress(layer, '12,-33 0,-38 -14,-43 -32,-42', 15, HAIR, { ...back, root: 0.3 });
  tress(layer, '-4,-28 -12,-30 -22,-34 -34,-34', 14, lighter(HAIR, 0.08, HAIR_LIGHT), { ...back, root: 0.3 });
  // One loose lock beside the face.
  tress(layer, '-8,-26 -16,-8 -13,16 -19,42', 8, lighter(HAIR, 0.1, HAIR_LIGHT), back);
  // Comes after the tresses, which would otherwise run over the ear.
  draw_within(layer, place(-18, 3), () => long_ear(layer, SKIN, BLUSH, SKIN_LINE));
  draw_within(layer, place(-17, 14), () =>
    paint_piece(layer, outline('0,-4,1 4,4 0,14,1 -4,4'), {
      material: 'metal',
      colour: GOLD,
      roundness: 3,
      outline: 1.4,
    }),
  );
  // A diadem of leaves.
  paint_piece(layer, tube('-22,-26,4 2,-33,5 20,-34,5 34,-26,4'), {
    material: 'metal',
    colour: GOLD,
    roundness: 2.4,
    outline: HEAD_LINE * 0.7,
  });
  // Each leaf has four numbers: x, y, turn and size. The largest, at 21,-37 with size 1.25, is
  // last so that it overlaps its neighbours.
  at_each(layer, '-6,-34,-0.7,0.8 8,-36,-0.35,1 30,-33,0.6,0.8 21,-37,0.1,1.25', () =>
    paint_piece(layer, outline('0,5,1 -5,-3 0,-16,1 5,-3'), {
      material: 'metal',
      colour: GOLD,
      roundness: 4,
      outline: HEAD_LINE * 0.6,
      relief_height: 2,
      relief: (pen) => stroke(pen, '0,4 0,-14', 1.6, SUNK, 1),
    }),
  );
  // Sits one unit below the origin of the largest leaf, so the two have to move together.
  paint_piece(layer, ellipse(21, -36, 3.6, 4.4), {
    material: 'metal',
    colour: '#2fd070',
    roundness: 3.4,
    outline: 1,
  });
}
