// The imp's colours, and his striped orange skin.
import type { Layer } from '../../tools/painting.ts';
import type { Polygon } from '../../tools/shapes.ts';
import { type Pen, stroke } from '../../tools/strokes.ts';
import type { HornStyle } from '../shared/claws.ts';
import { type FleshStyle, flesh as muscled } from '../shared/flesh.ts';

export const SKIN = '#ff8436';
export const BELLY = '#ffd890';
export const WINE = '#7a2038';
export const BRONZE = '#c98f42';
export const CLAW: HornStyle = { colour: '#5a2838', root: '#7a3038', tip: '#3a1828' };

/** The imp is small and stands beside large dark creatures, so his skin takes more light than theirs. */
export const flesh = (layer: Layer, shape: Polygon, style: FleshStyle) =>
  muscled(layer, shape, { exposure: 0.16, relief_height: 5, ...style });

/** Wine-red stripes on back, shoulders and thighs. */
export function stripes(pen: Pen, lines: readonly string[]) {
  for (const line of lines) stroke(pen, line, 2.6, WINE, 0.75);
}
