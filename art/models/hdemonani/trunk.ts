// The demon's trunk with its spikes, and the mouth in his belly.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { warm_light } from '../shared/flames.ts';
import { flesh } from '../shared/flesh.ts';
import { loincloth } from './belt.ts';
import { HORN, RED, scorched, TOOTH } from './skin.ts';

export const TRUNK = outline(
  '34,-186 10,-194 -16,-188 -38,-166 -37,-140 -27,-116 -27,-94 -10,-78 14,-78 30,-92 31,-110 42,-128 62,-144 72,-164 58,-184',
);

/**
 * The back spikes come first, so the flesh covers their roots: the middle one starts at y -187,
 * inside the trunk, and ends at -222, well above it. The mouth and the loincloth then go over the
 * finished skin.
 */
export function trunk(layer: Layer) {
  for (const spine of [
    '-2,-184,13 -8,-200,9 -20,-211,0.6',
    '14,-187,15 10,-207,10 -2,-222,0.6',
    '31,-184,13 29,-201,8 20,-214,0.6',
  ])
    horn(layer, spine, { ...HORN, rings: 5 });
  flesh(layer, TRUNK, {
    colour: RED,
    roundness: 22,
    relief_height: 9,
    brawn: 0.75,
    muscles: [
      '-30,-170,6 4,-158,32 34,-146,12',
      '40,-148,10 56,-156,26 68,-164,8',
      '-24,-182,5 8,-186,14 36,-180,6',
      '-32,-148,4 -24,-132,16 -14,-108,5',
      '-10,-138,4 -4,-126,9 6,-120,4',
      '-12,-124,4 -6,-112,9 4,-106,4',
      '40,-138,4 38,-126,10 30,-112,4',
    ],
    furrows: [['-26,-150 -6,-138 16,-136 33,-143', 2.6]],
    // Broad patches of light and shade come first; the scorch marks go on last so that the patches
    // don't dull them.
    paint: (pen) => {
      spot(pen, 44, -150, 34, 26, '#f07a3c', 0.35);
      spot(pen, -34, -140, 16, 60, '#5a1428', 0.55);
      spot(pen, 52, -128, 22, 16, '#4a1030', 0.6);
      spot(pen, -10, -166, 26, 12, '#ff9a50', 0.4, -0.2);
      spot(pen, 10, -196, 60, 12, '#6a1626', 0.6);
      scorched(pen, ['-30,-176 -22,-164 -24,-152', '18,-194 20,-182 14,-172', '36,-188 36,-178 30,-168']);
    },
  });
  maw(layer);
  loincloth(layer);
}

/** The mouth in his belly: upright, with a furnace behind six fangs. The lips are painted last and hide the roots. */
function maw(layer: Layer) {
  // The glow must come before the mouth: the opening and the lips then cover its middle, and only
  // the light on the skin around them stays in view.
  warm_light(layer, 24, -124, 38, 0.7, '#ff6a18');
  // The same outline serves as the dark opening and as the hole in the lips, so the two fit
  // exactly.
  const opening = outline('31,-148,1 41,-135 38,-117 24,-104,1 11,-114 15,-134');
  paint_piece(layer, opening, {
    material: 'skin',
    colour: '#4a0c0c',
    roundness: 4,
    outline: 0,
    shadow: 0,
    glaze: (pen) => {
      // Three spots on nearly the same centre, smaller and paler in turn, make the fire look
      // hottest in the middle.
      spot(pen, 26, -125, 20, 30, '#ff4a10', 1);
      spot(pen, 26, -124, 14, 24, '#ffa020', 1);
      spot(pen, 26, -123, 9, 18, '#fff2b0', 1);
    },
  });
  // Rows hold x, y, direction and length; 1 points right from the left lip, -1 left from the right
  // one. The middle pair starts at x 8 and 43 with length 15, so the tips end at 23 and 28 and
  // leave a gap of 5. Tips also sit 4 below their roots.
  for (const [x, y, way, long] of [
    [13, -137, 1, 12],
    [8, -126, 1, 15],
    [11, -115, 1, 11],
    [43, -138, -1, 12],
    [43, -126, -1, 15],
    [39, -114, -1, 11],
  ] as const)
    horn(layer, `${x},${y},8 ${x + way * long * 0.5},${y + 0.6},6 ${x + way * long},${y + 4},0.4`, {
      ...TOOTH,
      outline: 0.9,
      gloss: 0.2,
    });
  // Without the hole, this flesh would cover the fire and the fangs; with it, only the roots of
  // the fangs disappear under the lips.
  flesh(layer, outline('33,-158,1 48,-139 44,-117 24,-95,1 4,-112 8,-137'), {
    colour: '#8a2428',
    roundness: 4,
    outline: 1.3,
    shadow: 0.45,
    holes: [opening],
    lip: { width: 0.9, opacity: 0.45, colour: '#ff9a60' },
    furrows: [
      ['6,-130 10,-129 14,-130', 1.6],
      ['5,-119 9,-119 12,-120', 1.6],
      ['39,-131 43,-131 48,-132', 1.6],
      ['38,-120 42,-119 46,-119', 1.6],
    ],
  });
}
