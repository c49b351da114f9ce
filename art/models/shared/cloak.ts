// A long cloak that hangs from a man's shoulders and is blown back. It reaches from the collar at (5, -148) to the hem.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

export interface CloakStyle {
  colour: Colour;
  hem: Colour;
  hem_width?: number;
  /** A line of another colour along the middle of the hem. */
  stripe?: Colour;
  /** Paints a sign around the origin; copies of it are scattered over the cloth. */
  sign?: (layer: Layer) => void;
}

const HEM = '-92,-49 -74,-43 -64,-30 -46,-18 -30,-16 -10,-22';
/** Where the signs lie, between the folds: x, y, turn in radians. */
const SIGNS = [
  [-60, -56, 0.5],
  [-38, -40, 0.35],
  [-36, -78, 0.5],
  [-16, -44, 0.2],
  [-18, -104, 0.45],
] as const;

export function cloak(layer: Layer, { colour, hem, hem_width = 3.4, stripe, sign }: CloakStyle) {
  const shape = outline(
    '14,-148 -6,-150 -20,-138 -31,-112 -46,-86 -68,-66 -88,-54,1 -78,-49 -82,-31,1 -66,-37 -64,-17,1 -49,-26 -40,-8,1 -29,-22 -14,-14,1 -8,-46 4,-90 20,-140',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour,
    roundness: 13,
    bulge: 0.75,
    relief_height: 9,
    relief_blur: 1.2,
    lip: { width: 1.3, opacity: 0.3, colour: lighter(colour, 0.55, '#ffffff') },
    relief: (pen) => {
      for (const [ridge, valley] of [
        ['-10,-142 -32,-100 -76,-58', '-8,-138 -26,-92 -72,-44'],
        ['-4,-136 -20,-86 -62,-36', '-2,-132 -14,-82 -52,-30'],
        ['2,-130 -8,-78 -38,-22', '5,-126 -3,-74 -26,-24'],
      ]) {
        stroke(pen, ridge, 9, RAISED, 0.75, [0.2, 0.7]);
        stroke(pen, valley, 5, SUNK, 0.95, [0.1, 0.7]);
      }
    },
    paint: (pen) => {
      stroke(pen, HEM, hem_width, hem, 0.95, [1, 1]);
      if (stripe) stroke(pen, HEM, hem_width / 3, stripe, 1, [1, 1]);
      spot(pen, 4, -80, 26, 70, darker(colour, 0.72), 0.8);
      spot(pen, -54, -66, 26, 16, lighter(colour, 0.3, '#ffffff'), 0.35);
    },
  });
  if (sign) for (const [x, y, turn] of SIGNS) draw_within(layer, place(x, y, turn, 0.42), () => sign(layer));
}
