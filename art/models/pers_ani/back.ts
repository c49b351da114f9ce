// What the knight carries on his back: the crossbow, and the red cloak in the wind.
import { darker } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { drape, GOLD, hem, plate, WARM_LIP } from '../shared/war_gear.ts';
import { CRIMSON, DARK_STEEL, STEEL } from './colours.ts';
import { CROSSBOW, CROSSBOW_LEAN } from './rig.ts';

/** The crossbow, muzzle up, slung across his back. */
export function crossbow(layer: Layer) {
  draw_within(layer, place(...CROSSBOW, CROSSBOW_LEAN), () => {
    paint_piece(layer, tube('0,58,11 -1,40,8 0,10,8 0,-26,8.4', 8, false), {
      material: 'wood',
      colour: '#8a5a34',
      roundness: 4,
      outline: 1.1,
      lip: WARM_LIP,
      relief_height: 2,
      relief: (pen) => stroke(pen, '0,40 0,0 0,-26', 2, SUNK, 0.9, [1, 1]),
    });
    draw_on(layer, (pen) => {
      stroke(pen, '-39,-7 -18,-4 0,-1', 1.3, '#3a2a26', 1, [1, 1]);
      stroke(pen, '39,-7 18,-4 0,-1', 1.3, '#3a2a26', 1, [1, 1]);
    });
    plate(
      layer,
      '-42,-7,1 -30,-17 -14,-25 0,-28 14,-25 30,-17 42,-7,1 39,-4,1 28,-10.6 14,-17 0,-19 -14,-17 -28,-10.6 -39,-4,1',
      STEEL,
      undefined,
      {
        roundness: 3.4,
        outline: 1.2,
      },
    );
    paint_piece(layer, outline('-6,-44,1 6,-44,1 8,-36 5,-27,1 -5,-27,1 -8,-36'), {
      material: 'metal',
      colour: DARK_STEEL,
      roundness: 2,
      outline: 1,
      holes: [outline('-3,-40.6 3,-40.6 4.4,-36 2,-31 -2,-31 -4.4,-36')],
    });
    hem(layer, '-6,-20,7 6,-20,7', GOLD, { roundness: 3 });
    hem(layer, '-5.4,-1,5 5.4,-1,5', GOLD);
  });
}

export function cloak(layer: Layer) {
  // The far half of the cloak shows its inner side.
  paint_piece(
    layer,
    outline(
      '-20,-130 -56,-112 -92,-104 -122,-98 -140,-84,1 -126,-82 -118,-66 -96,-40 -100,-22,1 -84,-30 -70,-14 -40,-40',
    ),
    {
      material: 'cloth',
      colour: '#6a1426',
      roundness: 12,
      outline: 1.2,
      relief_height: 8,
      relief_blur: 1.2,
      relief: (pen) => drape(pen, [['-50,-108 -90,-98 -130,-86', 6]]),
      paint: (pen) => stroke(pen, '-139,-84 -126,-81 -117,-65 -108,-50', 6, GOLD, 0.9, [1, 1]),
    },
  );
  const shape =
    '18,-151 0,-152 -18,-145 -36,-126 -54,-108 -74,-99 -96,-92 -118,-80 -128,-66,1 -116,-62 -112,-50 -104,-36,1 -94,-42 -82,-36 -76,-22 -66,-12,1 -58,-24 -44,-26 -32,-14,1 -16,-40 4,-90 22,-138';
  const edge = '-127,-65 -116,-61 -111,-50 -104,-37 -94,-42 -82,-36 -76,-23 -66,-13 -58,-24 -45,-26 -32,-15';
  paint_piece(layer, outline(shape), {
    material: 'cloth',
    colour: CRIMSON,
    roundness: 14,
    bulge: 0.7,
    outline: 1.25,
    relief_height: 9,
    relief_blur: 1.3,
    lip: { width: 1.4, opacity: 0.3, colour: '#ff9a80' },
    relief: (pen) => {
      for (const [line, width] of [
        ['-8,-146 -40,-112 -82,-90 -122,-68', 8],
        ['-4,-142 -34,-98 -72,-76 -108,-44', 9],
        ['0,-138 -24,-88 -56,-60 -86,-36', 9],
        ['4,-134 -14,-84 -38,-48 -66,-16', 9],
        ['8,-130 -4,-84 -20,-48 -36,-20', 8],
      ] as const)
        stroke(pen, line, width, RAISED, 0.75, [0.15, 0.8]);
      for (const [line, width] of [
        ['-6,-144 -38,-104 -78,-82 -116,-56', 6],
        ['-2,-140 -30,-92 -64,-66 -98,-40', 6],
        ['2,-136 -20,-84 -46,-52 -76,-26', 6],
        ['6,-132 -10,-82 -28,-46 -52,-24', 6],
      ] as const)
        stroke(pen, line, width, SUNK, 0.95, [0.1, 0.7]);
    },
    paint: (pen) => {
      spot(pen, 6, -90, 34, 70, '#3f0a24', 0.8);
      spot(pen, -70, -70, 44, 26, '#de4a3e', 0.35);
      stroke(pen, edge, 6.4, GOLD, 1, [1, 1]);
      stroke(pen, edge, 1.2, darker(GOLD, 0.6), 0.9, [1, 1]);
    },
  });
}
