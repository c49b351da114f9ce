// What the demon is made of: crimson skin that turns to coal, cracks with fire in them, horn and bronze.
import { css } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, stroke } from '../../tools/strokes.ts';
import type { HornStyle } from '../shared/claws.ts';

export const RED = '#d04a2c';
export const COAL = '#58404e';
export const BRONZE = '#b87a3c';
export const HORN: HornStyle = { colour: '#54404a', root: '#2a1a24', tip: '#b08a78', rings: 9 };
export const CLAW: HornStyle = { colour: '#3a2028', root: '#24141c', tip: '#ffb040', hot: true };
export const TOOTH: HornStyle = { colour: '#e0c090', root: '#7a4028', tip: '#fff0c8' };

/** Turns skin to coal, gradually from one point to the other. */
export function charred(pen: Pen, from: Point, to: Point) {
  const slope = pen.createLinearGradient(...from, ...to);
  slope.addColorStop(0, css(COAL, 0));
  slope.addColorStop(0.5, css('#5c2430', 0.8));
  slope.addColorStop(1, css(COAL));
  pen.fillStyle = slope;
  pen.fillRect(-999, -999, 1998, 1998);
}

/** Draws the marks that fire has left on shoulders and back. */
export function scorched(pen: Pen, lines: readonly string[]) {
  for (const line of lines) stroke(pen, line, 5.4, '#5a1624', 0.75);
}

/** Draws cracks in the coal, with fire in them. */
export function embers(pen: Pen, lines: readonly string[], width = 1.4) {
  for (const line of lines) {
    stroke(pen, line, width * 2.8, '#d02a0c', 0.5);
    stroke(pen, line, width * 1.4, '#ff6a18');
    stroke(pen, line, width * 0.6, '#ffe08a');
  }
}

/** A forged band around a limb or a horn: two raised edges with rivets between them. */
export function bronze_band(layer: Layer, spine: string, width: number, outline = 1.1) {
  const ends = spine.split(' ').map((point) => point.split(',').map(Number));
  const edge = (by: number) => ends.map(([x, y]): Point => [x + by * width, y]);
  paint_piece(layer, tube(spine, 8, false), {
    material: 'metal',
    colour: BRONZE,
    roundness: width * 0.5,
    outline,
    relief_height: width * 0.2,
    lip: { width: width * 0.1, opacity: 0.5, colour: '#ffe0a0' },
    relief: (pen) => {
      for (const by of [-0.36, 0.36]) stroke(pen, edge(by), width * 0.2, RAISED, 1, [1, 1]);
    },
    paint: (pen) => stroke(pen, edge(0), width * 0.3, '#6a2c20', 0.7, [1, 1]),
  });
}
