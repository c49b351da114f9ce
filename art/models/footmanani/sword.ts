// The swordsman's sword.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { on_sword } from './arms.ts';
import { BLUE, CRIMSON, PLATE, TRIM } from './colours.ts';

/** The better swords: level 1 has a golden guard with a stone, level 2 also a longer blade of blue steel. */
export function sword(layer: Layer, level: 0 | 1 | 2) {
  // Level 0 counts as false, so it alone gets plain PLATE; levels 1 and 2 share TRIM for guard and
  // pommel.
  const guard = level ? TRIM : PLATE;
  // The hilt is painted after the blade because the blade ends at y -4, where the grip begins, and
  // the guard must cover that seam.
  on_sword(layer, () => {
    // The tip of level 2 lies at -124 instead of -106, and its edges swell to 7.6 at -70 before
    // they narrow.
    const blade = outline(
      level === 2
        ? '-7,-4,1 -5.6,-30 -7.6,-70 -6,-100,1 0,-124,1 6,-100,1 7.6,-70 5.6,-30 7,-4,1'
        : '-6.2,-4,1 -5.8,-56 -4.4,-90,1 0,-106,1 4.4,-90,1 5.8,-56 6.2,-4,1',
    );
    paint_piece(layer, blade, {
      material: 'metal',
      colour: '#eaf0f8',
      roundness: 5.5,
      bulge: 0.7,
      edge_softness: 0.14,
      outline: 1.2,
      exposure: 0.2,
      relief_height: 1.4,
      relief: (pen) => stroke(pen, '0,-8 0,-50 0,-88', 2.8, SUNK, 0.9, [1, 0]),
      paint: (pen) => {
        // This shade covers the right half and reaches up to -126, past either tip, so one shape
        // serves both lengths.
        fill(pen, outline('0,0,1 0,-126,1 9,-90,1 9,0,1'), level === 2 ? '#7f9fd8' : '#8a9ab6', 0.85);
        // It follows the same points as the groove in the relief, so move both together.
        stroke(pen, '0,-8 0,-50 0,-88', 1.6, '#5f6d8a', 0.8, [1, 0]);
        for (const y of [-40, -62, -84]) stroke(pen, `5,${y} 2.5,${y - 2}`, 0.9, '#f5f8ff', 0.9);
      },
      glaze: (pen) => {
        stroke(pen, '-3.4,-14 -3.2,-56 -2,-96', 1.6, '#ffffff', 0.75);
        // Each mark is a small chevron: for y -16 it climbs from -16 to -20 in the middle and
        // falls back.
        if (level === 2)
          for (const y of [-16, -28, -40])
            stroke(pen, `-2.6,${y} 0,${y - 4} 2.6,${y}`, 1.8, '#dda94a', 1, [1, 1]);
      },
    });
    paint_piece(layer, tube('0,10,5 0,0,5.6 0,-4,5'), {
      material: 'leather',
      colour: '#3c2018',
      roundness: 2.6,
      outline: 0.9,
    });
    paint_piece(
      layer,
      outline(
        '-17,-14,1 -14,-8 -6,-9 0,-7.4 6,-9 14,-8 17,-14,1 19,-9 15,-4 6,-5 0,-3.6 -6,-5 -15,-4 -19,-9',
      ),
      { ...guard, roundness: 2.6, outline: 1 },
    );
    paint_piece(layer, ellipse(0, 13, 5), { ...guard, roundness: 5, outline: 1 });
    // This leaves just the drawing callback; the stone in the pommel is the last piece, so nothing
    // else is skipped.
    if (!level) return;
    paint_piece(layer, ellipse(0, 13, 2.4), {
      material: 'metal',
      colour: level === 2 ? BLUE : CRIMSON,
      roundness: 2.4,
      outline: 0.6,
    });
  });
}
