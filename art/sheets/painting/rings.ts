// The ring that turns under the stack whose turn it is: a golden wheel for the player's own side, a thorny one for the
// enemy.
import { type Colour, css } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, type Point } from '../../tools/shapes.ts';

export interface RingLook {
  colour: Colour;
  glow: Colour;
  /** The number of sparks around the wheel, and how sharply they lean into the turn. */
  sparks: number;
  lean: number;
}

const OUTER = 50;
const INNER = 43;

export function paint_ring(layer: Layer, { colour, glow, sparks, lean }: RingLook) {
  draw_on(layer, (pen) => {
    const light = pen.createRadialGradient(0, 0, 26, 0, 0, 57);
    light.addColorStop(0, css(glow, 0));
    light.addColorStop(0.62, css(glow, 0.5));
    light.addColorStop(0.76, css(glow, 0.6));
    light.addColorStop(1, css(glow, 0));
    pen.fillStyle = light;
    pen.fillRect(-57, -57, 114, 114);
  });
  const metal = { material: 'metal', colour, outline: 1.2, shadow: 0, rim: 0 } as const;
  for (let spark = 0; spark < sparks; spark++) {
    const at = (turn: number, away: number): Point => {
      const angle = ((spark + turn) / sparks) * Math.PI * 2;
      return [Math.cos(angle) * away, Math.sin(angle) * away];
    };
    paint_piece(layer, [at(0, OUTER - 2), at(lean, 57), at(0.42, OUTER - 2)], { ...metal, roundness: 2.5 });
    paint_piece(layer, [at(0, INNER + 2), at(lean, 33), at(0.42, INNER + 2)], { ...metal, roundness: 2.5 });
  }
  paint_piece(layer, ellipse(0, 0, OUTER), { ...metal, roundness: 3.4, holes: [ellipse(0, 0, INNER)] });
}
