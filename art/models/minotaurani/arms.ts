// Arms with war paint, bracers and fists.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { stroke } from '../../tools/strokes.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import { hide, type Muscle, short_hair } from '../shared/hide.ts';
import { axe, type Level } from './axe.ts';
import { DEEP_PINK, HIDE, SHORT, SILVER } from './colours.ts';

/**
 * Paints the hide, bracers, fists and axes of both arms. Every arm segment goes through `arm`,
 * which supplies the defaults for hide; a style passed in is spread last, so it replaces whole
 * settings rather than adding to them. On the forearms a bracer follows the hide and covers it.
 * Fist and axe of one side are placed by the same grip point and lean, so a change to either
 * constant moves both together.
 */
const arm = (layer: Layer, shape: string, ridges: readonly Muscle[], style: Partial<PieceStyle> = {}) =>
  hide(layer, shape, HIDE, {
    roundness: 13,
    relief_height: 6,
    relief_blur: 1,
    ridges,
    // One box of hair serves the near and the far arm, so it has to enclose the outlines of both:
    // they run from x -68 to 104 and from y -193 to -94. An arm redrawn beyond the box would have
    // bald patches.
    paint: (pen) => short_hair(pen, [-80, -200, 110, -80], () => 2, SHORT, { count: 1400, length: 5 }),
    ...style,
  });

/**
 * Works from back to front: spikes, then the plate that hides their bases, then the rims along its
 * edges. An empty list of spikes simply leaves them out.
 */
function bracer(
  layer: Layer,
  shape: string,
  spikes: readonly (readonly [number, number, number])[],
  rims: readonly string[],
) {
  // Each spike is drawn pointing up, with its tip at 0,-11, and then turned about its base. For
  // -66,-114 with a turn of -1.2 radians the tip lands near -76,-118, so it sticks out to the left
  // of the arm.
  for (const [x, y, turn] of spikes) {
    draw_within(layer, place(x, y, turn), () =>
      paint_piece(layer, outline('-3.4,0,1 0,-11,1 3.4,0,1'), {
        material: 'metal',
        colour: SILVER,
        roundness: 3,
        edge_softness: 0.06,
        outline: 0.9,
      }),
    );
  }
  paint_piece(layer, outline(shape), {
    material: 'metal',
    colour: '#6d7492',
    roundness: 9,
    relief_height: 2,
    lip: { width: 0.9, opacity: 0.5 },
  });
  for (const rim of rims)
    paint_piece(layer, tube(rim), { material: 'metal', colour: SILVER, roundness: 1.8, outline: 0.8 });
}

const FIST = { colour: '#865242', material: 'skin' as const };
/**
 * The grips are the points where the local origin of both hand and axe is put. Because the axe is
 * drawn with its grip at the origin, its haft passes through the fist without any further offset.
 */
export const NEAR_GRIP: Point = [-62, -90];
export const FAR_GRIP: Point = [106, -130];
/** How the axes lean, in radians. */
export const NEAR_LEAN = -1;
export const FAR_LEAN = 0.26;

/** A fist around the grip. */
const fist = (layer: Layer, grip: Point, lean: number, size: number) =>
  draw_within(layer, place(...grip, lean, size), () => {
    // The thumb comes last because it has to lie over the fingers, and the fingers over the palm.
    palm(layer, FIST);
    fingers(layer, FIST);
    thumb(layer, FIST);
  });
export const near_fist = (layer: Layer) => fist(layer, NEAR_GRIP, NEAR_LEAN, 1.8);
export const far_fist = (layer: Layer) => fist(layer, FAR_GRIP, FAR_LEAN, 1.7);

/**
 * Takes the grip and lean of the fist but not its size: the 1.8 enlarges the hand alone, and the
 * axe keeps the scale in which it is drawn.
 */
export const near_axe = (layer: Layer, level: Level) =>
  draw_within(layer, place(...NEAR_GRIP, NEAR_LEAN), () => axe(layer, level));
export const far_axe = (layer: Layer, level: Level) =>
  draw_within(layer, place(...FAR_GRIP, FAR_LEAN), () => axe(layer, level));

export function near_forearm(layer: Layer) {
  arm(layer, '-50,-144 -60,-130 -67,-114 -68,-100 -60,-94 -50,-96 -42,-110 -33,-124 -34,-138', [
    ['-52,-138 -60,-122 -62,-104', 8, 0.8],
    ['-42,-134 -50,-118 -56,-102', 3.4, -0.8],
    ['-40,-130 -47,-114 -53,-102', 6, 0.6],
  ]);
  // The plate has to follow the hide it covers. Its outline reaches x -69 where the arm ends at
  // -68, so no strip of skin shows on the outer side.
  bracer(
    layer,
    '-63,-124 -68,-112 -69,-99 -60,-95 -50,-97 -44,-108 -40,-116 -52,-119',
    [
      [-66, -114, -1.2],
      [-68, -105, -1.4],
    ],
    ['-64,-124,3.4 -52,-118.4,3.6 -40,-116,3.4', '-69.4,-99,3.2 -60,-94.6,3.4 -49,-96.6,3.2'],
  );
}

export function near_upper_arm(layer: Layer) {
  arm(
    layer,
    '-2,-190 -18,-193 -33,-184 -40,-168 -48,-152 -56,-138 -52,-126 -40,-122 -30,-130 -20,-143 -4,-152 5,-166 7,-180',
    [
      ['-8,-184 -20,-176 -26,-162', 20, 0.9],
      ['-26,-158 -38,-146 -46,-134', 10, 0.7],
      ['-8,-158 -22,-148 -36,-134', 10, 0.8],
      ['-14,-160 -28,-152 -42,-138', 3.4, -1],
      ['6,-170 -8,-156 -30,-160 -40,-168', 3.4, -0.7],
    ],
    {
      open_at: [[-46, -128, 14]],
      // This replaces the default painter of `arm` entirely, so the hair has to be painted again
      // here. It goes first, to leave the war paint on top. The box is narrower than the default
      // and needs only 800 hairs.
      paint: (pen) => {
        short_hair(pen, [-80, -200, 10, -110], () => 2, SHORT, { count: 800, length: 5 });
        // War paint.
        for (const [line, width] of [
          ['-32,-181 -24,-172 -20,-158', 5],
          ['-23,-187 -14,-176 -10,-161', 5.4],
          ['-13,-190 -4,-179 -1,-165', 5],
        ] as const)
          stroke(pen, line, width, DEEP_PINK, 0.75, [0.2, 0]);
      },
    },
  );
}

export function far_upper_arm(layer: Layer) {
  arm(layer, '46,-170 60,-170 72,-162 82,-148 87,-136 80,-125 67,-126 54,-136 46,-150', [
    ['56,-166 68,-156 77,-140', 11, 0.8],
  ]);
}

export function far_forearm(layer: Layer) {
  arm(layer, '70,-140 80,-145 92,-144 103,-138 102,-126 91,-121 78,-121 68,-129', [
    ['76,-138 90,-137 99,-134', 7, 0.7],
  ]);
  bracer(
    layer,
    '82,-146 94,-144 104,-138 103,-126 93,-121 82,-120 80,-133',
    [],
    ['82,-147,3.2 79,-133,3.4 82,-119,3.2'],
  );
}
