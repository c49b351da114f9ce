// The flail: three strands of beads that fly out behind its grip.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, line_through, tube } from '../../tools/shapes.ts';
import { GOLD } from '../shared/elf_hero/stuff.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import { GOLDEN } from '../shared/robes/cloth.ts';
import { ferrule } from '../shared/robes/hands.ts';
import { SKIN } from './colours.ts';
import { FLAIL } from './rig.ts';

export function rarm3(layer: Layer) {
  draw_within(layer, FLAIL, () => {
    for (const strand of [
      '0,-30 -12,-42 -30,-46 -46,-40',
      '0,-30 -5,-47 -18,-58 -34,-60',
      '0,-30 3,-50 -3,-65 -15,-74',
    ])
      beads(layer, strand);
    paint_piece(layer, tube('0,15,6 0,-30,6.4', 10, false), {
      material: 'leather',
      colour: '#2468a8',
      roundness: 3,
      outline: 1.1,
      gloss: 0.5,
    });
    for (const y of [13, -11, -19, -26]) ferrule(layer, y, 7.4, 4);
    paint_piece(layer, ellipse(0, -31, 4.6), { ...GOLDEN, roundness: 4 });
    palm(layer, { colour: SKIN, material: 'skin' });
    fingers(layer, { colour: SKIN, material: 'skin' });
    thumb(layer, { colour: SKIN, material: 'skin' });
  });
}

/** Long beads of gold and blue on a string, a drop at its end. */
function beads(layer: Layer, strand: string) {
  const line = line_through(strand, 8);
  const count = 5;
  for (let bead = 0; bead < count; bead++) {
    const from = Math.round((bead / count) * (line.length - 1));
    const to = Math.round(((bead + 1) / count) * (line.length - 1));
    const part = line.slice(from, to + 1);
    const wide = bead === count - 1 ? 7.6 : 5;
    const spine = part.map(([x, y], index): [number, number, number] => [
      x,
      y,
      bead === count - 1 ? 3 + (index / (part.length - 1)) * (wide - 3) : wide,
    ]);
    paint_piece(layer, tube(spine, 4), {
      material: bead % 2 ? 'leather' : 'metal',
      colour: bead % 2 ? '#2a74b8' : GOLD,
      roundness: 2.6,
      outline: 0.9,
      gloss: 0.7,
    });
  }
}
