// Noses and open mouths for heads whose `face` is painted without them, in the units of `face`.
import { type Colour, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, outline, type Points } from '../../tools/shapes.ts';
import { fill, RAISED, spot, stroke, trace } from '../../tools/strokes.ts';

/**
 * Paints a nose from its outline, its bridge and the ball at its tip, in head units. Each head has a nose of its own.
 */
export function nose(
  layer: Layer,
  shape: Points<CurvePoint>,
  bridge: string,
  [x, y, size]: readonly [number, number, number],
  skin: Colour,
  red: number,
) {
  paint_piece(layer, outline(shape), {
    material: 'skin',
    colour: mix(skin, '#b84c36', 0.1),
    roundness: 8,
    outline: 0,
    shadow: 0.25,
    shadow_blur: 3,
    relief_height: 6,
    relief: (pen) => {
      stroke(pen, bridge, size * 0.9, RAISED, 0.7);
      spot(pen, x, y, size, size, RAISED, 0.8);
    },
    paint: (pen) => spot(pen, x, y, size * 1.8, size * 1.6, '#b5402e', red),
  });
}

/** Paints an open mouth: a dark hollow, tongue and teeth, then thin lips, of which only the lower one is lit. */
export function shout(
  layer: Layer,
  hollow: string,
  teeth: readonly string[],
  tongue: string,
  lips: readonly [string, string],
) {
  draw_on(layer, (pen) => {
    stroke(pen, lips[0], 3, '#a85a48', 0.9, [0.3, 0.3]);
    stroke(pen, lips[1], 4.4, '#cf8468', 1, [0.3, 0.3]);
    fill(pen, outline(hollow), '#2c0f16');
    pen.save();
    trace(pen, outline(hollow));
    pen.clip();
    stroke(pen, tongue, 6, '#a8433f', 1, [0.6, 0.6]);
    for (const tooth of teeth) fill(pen, outline(tooth), '#efe2c4');
    stroke(pen, lips[0], 4, '#4a1a1c', 0.45, [1, 1]);
    pen.restore();
    stroke(pen, lips[0], 1.2, '#5a2222', 1, [0.4, 0.4]);
  });
}
