// Sleeves in rags; one hand holds the scythe, the other the fire of the dead.

import { lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import { hanging_cloth } from '../shared/robes/cloth.ts';
import { carrying_hand } from '../shared/robes/hands.ts';
import { CHARCOAL, GLOW, GREEN, SKIN } from './colours.ts';
import { SCYTHE } from './rig.ts';

/**
 * Draws around the foot of the flame, with y running upward as negative numbers. Only the tongues
 * go through the shifted and scaled pen; the glow is drawn in the caller's space and must multiply
 * by size itself. For larm3, size 0.92 at y -137 puts the highest tip at about -172.
 */
export function flame(pen: Pen, x: number, y: number, size: number) {
  const tongue = (points: string, colour: string, opacity: number) => {
    pen.save();
    pen.translate(x, y);
    pen.scale(size, size);
    fill(pen, outline(points), colour, opacity);
    pen.restore();
  };
  // With y -137 and size 0.92 the glow is centred at -146.2, in line with the FLAME point of the
  // rig, where the gathering light is placed. Move both together.
  spot(pen, x, y - 10 * size, 30 * size, 34 * size, GLOW, 0.55);
  // The tongues go from dark and large to pale and small, because each later one covers the middle
  // of the one before.
  tongue('0,4 -9,0 -12,-9 -8,-18 -11,-27,1 -3,-22 -1,-38,1 6,-24 9,-29,1 12,-14 10,-2', '#16a06c', 0.92);
  tongue('0,2 -7,-2 -8,-10 -4,-17 -1,-28,1 5,-17 8,-10 7,-2', GLOW, 1);
  tongue('0,0 -4,-4 -3,-11 1,-18,1 5,-8 4,-2', '#eafff4', 1);
}

export const larm1 = (layer: Layer) =>
  hanging_cloth(layer, '12,-146 24,-140 36,-128 34,-114 22,-112 10,-122', CHARCOAL, {
    valleys: ['16,-128 26,-128 36,-134', '22,-116 30,-118 38,-126'],
    width: 4,
  });

export function larm2(layer: Layer) {
  // The bare forearm comes first and runs to x 54, a little past the sleeve edge near 48, so the
  // wrist still shows once the cloth lies over it.
  plain(layer, tube('34,-116,10 44,-118,8.4 54,-121,7'), 'skin', SKIN, 4);
  hanging_cloth(
    layer,
    '25,-128 36,-128 46,-128,1 48,-119 46,-107 52,-91,1 44,-97 44,-81,1 37,-93 32,-87,1 28,-101 25,-113',
    CHARCOAL,
    {
      ridges: ['34,-122 40,-108 44,-88'],
      valleys: ['30,-116 35,-104 36,-92', '40,-124 44,-108 49,-96'],
      width: 4.4,
    },
    { roundness: 8, paint: (pen) => stroke(pen, '46,-128 48,-119 46,-107 51,-93', 3, GREEN, 1, [1, 1]) },
  );
}

export function larm3(layer: Layer) {
  // The flame goes under the hand, so the hand covers its foot. The hand's place, 53,-121 turned
  // by -0.12, is repeated in the extra pictures of the empty hand; if the two differ, the hand
  // jumps when they are swapped.
  draw_on(layer, (pen) => flame(pen, 67, -137, 0.92));
  draw_within(layer, place(53, -121, -0.12), () => carrying_hand(layer, SKIN, '#3c3540'));
}

export const rarm1 = (layer: Layer) =>
  hanging_cloth(layer, '-4,-144 -20,-142 -27,-128 -24,-108 -14,-97 -2,-100 2,-114 4,-132', CHARCOAL, {
    ridges: ['-14,-134 -16,-118 -8,-102'],
    valleys: ['-22,-116 -14,-112 0,-116', '-18,-104 -10,-103 0,-108'],
    width: 4.4,
  });

export function rarm3(layer: Layer) {
  // In the scythe's own space the near hand is the origin, so the hand needs no offset and follows
  // whenever SCYTHE is moved or turned.
  draw_within(layer, SCYTHE, () => {
    const style = { colour: SKIN, material: 'skin' } as const;
    palm(layer, style);
    fingers(layer, style);
    thumb(layer, style);
  });
}

export function rarm2(layer: Layer) {
  hanging_cloth(
    layer,
    '-18,-113 -8,-117 4,-117 13,-117,1 15,-108 12,-99 14,-84,1 7,-90 6,-70,1 -1,-84 -7,-68,1 -11,-84 -18,-92 -21,-104',
    lighter(CHARCOAL, 0.06),
    {
      ridges: ['-10,-110 -4,-96 -4,-80', '2,-112 6,-98 7,-82'],
      valleys: ['-15,-106 -10,-94 -8,-80', '-3,-112 1,-96 2,-82'],
      width: 4.6,
    },
    {
      roundness: 9,
      shadow: 0.5,
      // The green trim keeps one to one and a half units inside the front edge of the sleeve, so a
      // new outline needs a new trim.
      paint: (pen) => stroke(pen, '12,-117 13.6,-108 10.6,-99 12.6,-87', 3.4, GREEN, 1, [1, 1]),
    },
  );
}
