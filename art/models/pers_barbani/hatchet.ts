// The hatchet that the barbarian throws.
import type { ExtraPicture } from '../../tools/figure.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, place, tube } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { rays } from '../shared/glow.ts';
import { sickle } from '../shared/sickle.ts';
import { plate } from '../shared/war_gear.ts';
import { GLOW, IRON } from './colours.ts';

/** The hatchet, 50 units long, with its middle at the origin. */
function hatchet(layer: Layer) {
  // The grip end is at y 24 and the iron at the top, with its edge towards positive x.
  paint_piece(layer, tube('0,24,5 1,8,4.6 0,-20,4.6', 6), {
    material: 'wood',
    colour: '#7a4c2c',
    roundness: 2.4,
    outline: 1,
  });
  // Painted after the wood, so it covers the top of the handle.
  plate(layer, '-4,-22,1 4,-22,1 10,-24 19,-28,1 22,-16 19,-3,1 10,-9 4,-11,1 -4,-11,1', IRON, undefined, {
    roundness: 5,
    edge_softness: 0.06,
  });
}

/** One full turn of the hatchet in seven pictures, and an eighth for the strike. His hand shows the first one, too. */
export function hatchet_pictures(at: Point): Record<number, ExtraPicture> {
  // Shared by all eight pictures. It reaches 62 sideways and 48 up and down, 5 more each way than
  // the 57 and 43 given to the glow of the strike.
  const room = [at[0] - 62, at[1] - 48, at[0] + 62, at[1] + 48] as const;
  const turning = [37, 38, 39, 41, 42, 43, 45].map((picture, step): [number, ExtraPicture] => [
    picture,
    {
      shown_by: 'arrow',
      room,
      // Steps are sevenths of a turn, so the last picture stands at 6/7, about 309 degrees, and
      // the first can follow without a repeat. Step 0 gets no trail, because a hatchet held still
      // in the hand would otherwise have one.
      draw: (layer) => {
        const turn = (step / 7) * Math.PI * 2;
        if (step)
          draw_on(layer, (pen) => {
            pen.translate(...at);
            sickle(pen, { radius: 29, width: 14, angle: turn - 1.2, reach: 1.9, colour: GLOW, opacity: 0.7 });
          });
        draw_within(layer, place(...at, turn, 1.1), () => hatchet(layer));
      },
    },
  ]);
  const strike: ExtraPicture = {
    shown_by: 'arrow',
    room,
    // Glow and rays go down first and the hatchet on top, turned by 1.5 radians, nearly a quarter
    // turn.
    draw: (layer) => {
      draw_on(layer, (pen) => {
        pen.translate(...at);
        spot(pen, 0, 0, 57, 43, GLOW, 0.5);
        rays(pen, 57, 43, 14, 0.2, '#ffffff', 0.85);
      });
      draw_within(layer, place(...at, 1.5, 1.1), () => hatchet(layer));
    },
  };
  // Picture 40 is left out of the turning numbers above, so neither entry overwrites the other.
  return { ...Object.fromEntries(turning), 40: strike };
}
