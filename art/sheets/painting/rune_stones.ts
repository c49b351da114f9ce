// The ten rune stones.
import { css } from '../../tools/colour.ts';
import { draw_on } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type CurvePoint, outline, read_points } from '../../tools/shapes.ts';
import { type Pen, SUNK } from '../../tools/strokes.ts';
import { lit, type Motif } from './spells/parts.ts';

/** The colour of the light and the strokes of runes 0 to 9. */
const RUNES: readonly (readonly [light: string, ...strokes: string[]])[] = [
  ['#ff9a4a', '0,-15 0,15', '0,-15 9,-6', '0,-3 9,6'],
  ['#7fe08a', '-8,-15 -8,15', '-8,-15 8,-5', '8,-5 -8,4', '-8,4 9,15'],
  ['#8fd8ff', '0,-15 0,15', '-9,-6 0,-15', '0,-15 9,-6'],
  ['#ffe27a', '-8,-15 8,0', '8,0 -8,15'],
  ['#ff7a7a', '-8,-15 -8,15', '8,-15 8,15', '-8,-4 8,5'],
  ['#c89cff', '0,-15 0,15', '-9,-9 9,9'],
  ['#9cf0e0', '-8,-15 8,-15', '8,-15 -8,15', '-8,15 8,15'],
  ['#ffb0d8', '0,-15 10,0', '10,0 0,15', '0,15 -10,0', '-10,0 0,-15'],
  ['#b8d85a', '-9,-15 9,15', '9,-15 -9,15'],
  ['#f4f0e0', '0,-15 0,15', '-10,15 0,4', '10,15 0,4'],
];

/** A sign that glows in a cut stone. The stone reaches about 30 units to each side of the origin. */
export const rune_stone =
  (number: number): Motif =>
  (layer) => {
    // The number indexes RUNES directly, so it must be a whole number from 0 to 9. With any other
    // number there is no row to unpack and this line throws.
    const [light, ...strokes] = RUNES[number];
    const random = seeded_random(number * 7 + 3);
    // Eight corners stand 45 degrees apart. The extra 0.39 radians, about 22 degrees, puts flat
    // sides rather than corners at the top, bottom, left and right.
    const stone = Array.from({ length: 8 }, (_, corner): CurvePoint => {
      const angle = (corner / 8) * Math.PI * 2 + 0.39;
      const away = 28 + random() * 2.4;
      return [Math.cos(angle) * away, Math.sin(angle) * away];
    });
    // The groove and the light share this path and differ only in width and colour, so the light
    // stays centred in the cut. After beginPath the first lineTo merely sets the starting point,
    // so no moveTo is needed.
    const draw = (pen: Pen, width: number, colour: string) => {
      Object.assign(pen, { strokeStyle: css(colour), lineWidth: width, lineCap: 'round' });
      for (const line of strokes) {
        pen.beginPath();
        for (const [x, y] of read_points<CurvePoint>(line)) pen.lineTo(x * 1.15, y * 1.15);
        pen.stroke();
      }
    };
    paint_piece(layer, outline(stone), {
      ...{
        material: 'stone',
        colour: '#8f97a8',
        roundness: 9,
        outline: 2,
        lip: { width: 1.2, opacity: 0.6 },
      },
      relief_height: 5,
      // The groove is 6 wide and the coloured light 4.4, which leaves 0.8 of bare cut on each
      // side.
      relief: (pen) => draw(pen, 6, SUNK),
    });
    const shine: Motif = (own) =>
      draw_on(own, (pen) => {
        // The coloured stroke must come before the thinner white one, or it would cover the white
        // core.
        draw(pen, 4.4, light);
        draw(pen, 1.8, '#ffffff');
      });
    lit(layer, light, shine, 4);
  };
