// Legs, boots and sandals of the heroes.
import { boot, boot_top, knee_plate } from '../../models/shared/boots.ts';
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fold, type Pen } from '../../tools/strokes.ts';
import { hide, skin_of } from './fabrics.ts';

const NEAR_THIGH = '-7,-94,22 -10,-71,20 -11,-51,15';

const NEAR_SHIN = '-11,-53,15 -15,-34,16 -14,-12,10';

const FAR_THIGH = '9,-94,21 13,-71,19 14,-52,14';

const FAR_SHIN = '14,-54,14 14,-36,15 12,-16,9.5';

interface LegWear {
  thigh: PieceStyle;
  shin: PieceStyle;
  boots?: Colour;
  knees?: Colour;
}

/** Both legs, the far one first and darker. */
export function legs(layer: Layer, { thigh, shin, boots, knees }: LegWear) {
  const shade = (style: PieceStyle): PieceStyle => ({
    ...style,
    colour: darker(style.colour, 0.28, '#1c2340'),
  });
  const creases = (pen: Pen) => {
    for (const y of [-84, -70, -58]) fold(pen, `-20,${y} -8,${y + 3} 4,${y}`, 2.6);
    for (const y of [-84, -70, -58]) fold(pen, `4,${y} 14,${y + 3} 24,${y}`, 2.4);
  };
  paint_piece(layer, tube(FAR_THIGH), { ...shade(thigh), relief: creases });
  if (boots) draw_within(layer, place(13, -4, 0, 0.92), () => boot(layer, darker(boots, 0.25, '#1c2340')));
  paint_piece(layer, tube(FAR_SHIN), shade(shin));
  if (knees)
    draw_within(layer, place(14.6, -54, 0, 0.85), () => knee_plate(layer, darker(knees, 0.25, '#1c2340')));
  paint_piece(layer, tube(NEAR_THIGH), { ...thigh, relief: creases });
  if (boots) draw_within(layer, place(-14, 1), () => boot(layer, boots));
  paint_piece(layer, tube(NEAR_SHIN), shin);
  if (boots && !knees)
    draw_within(layer, place(-12.6, -45, 0.08), () => boot_top(layer, 19, 10, lighter(boots, 0.14)));
  if (knees) draw_within(layer, place(-10.6, -53, 0.05), () => knee_plate(layer, knees));
}

/** Bare feet in sandals. */
export function sandals(layer: Layer, skin: Colour, straps: Colour) {
  for (const [x, y, shade] of [
    [12, -4, 0.25],
    [-14, 1, 0],
  ]) {
    draw_within(layer, place(x, y), () => {
      const foot = outline('-6,-16 4,-16 7,-10 15,-6.4 23,-3.4 23.6,0,1 -7.6,0,1 -8,-7');
      paint_piece(layer, foot, { ...skin_of(darker(skin, shade, '#1c2340'), 5), open_at: [[-1, -16, 9]] });
      paint_piece(layer, outline('-8.6,-0.6,1 24.4,-0.6,1 23,2 -8,2.4'), {
        ...hide(straps, 1.4),
        outline: 0.8,
      });
      for (const strap of ['-8,-9,2.4 0,-7,2.6 8,-10,2.4', '6,-1,2.4 11,-6,2.6 17,-6,2.4']) {
        paint_piece(layer, tube(strap, 5), { ...hide(straps, 1.2), outline: 0.6 });
      }
    });
  }
}
