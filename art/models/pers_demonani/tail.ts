// The demon's tail, with thorns and a hot hook.
import { darker } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, read_points, tube } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { flesh } from '../shared/flesh.ts';
import { CLAW, RED } from './colours.ts';

/**
 * Paints the tail along one spine that thins from 18 at the root to 4 at the end. The glowing hook
 * goes on first, so that the flesh covers its root, and the thorns stand on top of the flesh. They
 * shrink from 1 to 0.7 as the tail gets thinner.
 */
export function tail(layer: Layer) {
  // The spine starts at -14,-98, the point about which the rig turns the tail. If they differ, the
  // root slides on the hips.
  const spine = '-14,-98,18 -42,-84,14 -64,-56,11 -90,-36,8.6 -116,-38,6.6 -128,-58,5 -124,-76,4';
  paint_piece(
    layer,
    outline('-124,-72,1 -134,-80 -139,-90,1 -131,-90 -122,-112,1 -114,-88 -107,-86,1 -113,-77'),
    {
      material: 'bone',
      colour: '#5a3a3c',
      roundness: 6,
      outline: 1,
      outline_colour: '#1c0a14',
      gloss: 0.6,
      glaze: (pen) => {
        spot(pen, -122, -106, 12, 22, '#ff7a1c', 1);
        spot(pen, -122, -110, 7, 14, '#ffe080', 1);
      },
    },
  );
  flesh(layer, tube(spine, 12), {
    colour: darker(RED, 0.1, '#5a0c24'),
    roundness: 6,
    relief_height: 2.2,
    paint: (pen) => {
      spot(pen, -20, -96, 30, 26, '#4a0c24', 0.8);
      spot(pen, -126, -72, 18, 30, '#3c2028', 0.9);
    },
  });
  // Thorns along its back.
  for (const [x, y, turn, size] of read_points<readonly number[]>(
    '-51,-79,-0.7,1 -65,-62,-0.7,0.9 -80,-47,-0.5,0.8 -97,-41,-0.1,0.7',
  ))
    draw_within(layer, place(x, y, turn, size), () => horn(layer, '1,3,8 -1,-4,6 -5,-12,0.5', CLAW));
}
