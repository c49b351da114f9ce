// A cleaver as long as the goblin who holds it; the origin lies in the fist, the blade points up.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { fist } from '../shared/hands.ts';
import { BRASS, GREEN, IRON, ORANGE } from './gear.ts';

/** The cleavers by level: rusty; bright, with barbs; dark, with orange barbs and a glowing groove. */
const CLEAVERS = [
  { steel: '#b9c3d2', guard: BRASS, rust: 0.5 },
  { steel: '#d2dcea', guard: IRON, rust: 0 },
  { steel: '#8a8ea4', guard: ORANGE, rust: 0 },
] as const;

/** Paints the barbs behind the blade. */
function barbs(layer: Layer, level: 1 | 2) {
  for (const y of level === 2 ? [-24, -38, -52] : [-28, -46])
    paint_piece(layer, outline(`-3,${y + 5},1 -15,${y - 8},1 -3,${y - 7},1`), {
      material: 'metal',
      colour: level === 2 ? '#ffb04a' : '#dfe8f4',
      roundness: 2.4,
      outline: 1,
    });
}

export function cleaver(layer: Layer, level: 0 | 1 | 2) {
  const { steel, guard, rust } = CLEAVERS[level];
  if (level) barbs(layer, level);
  paint_piece(layer, tube('0,14,4.6 0,0,4.4 0,-10,4.8'), {
    material: 'leather',
    colour: '#4a2a1c',
    roundness: 2.2,
    relief_height: 1.6,
    relief: (pen) => {
      for (let y = -8; y < 14; y += 3.2)
        stroke(
          pen,
          [
            [-3, y + 1],
            [3, y - 1],
          ],
          1.1,
          SUNK,
          0.9,
          [1, 1],
        );
    },
  });
  paint_piece(layer, ellipse(0, 15, 3.4), { material: 'metal', colour: BRASS, roundness: 3, outline: 0.8 });
  paint_piece(
    layer,
    outline(
      '-3.6,-10,1 -4.6,-26 -6,-42 -4,-56 2,-66 10,-73,1 15,-62 16.5,-48,1 12.4,-45,1 14.6,-38 13,-28,1 9,-27,1 9.4,-20 4.6,-10,1',
    ),
    {
      material: 'metal',
      colour: steel,
      roundness: 6.5,
      edge_softness: 0.06,
      bulge: 0.7,
      outline: 1.2,
      relief_height: 1.6,
      lip: { width: 0.8, opacity: 0.7 },
      relief: (pen) => {
        stroke(pen, '-1,-14 -1.6,-34 1,-54', 2.4, SUNK, 0.8, [0.8, 0.2]);
      },
      paint: (pen) => {
        spot(pen, 1, -18, 6, 12, '#7a5240', rust);
        spot(pen, 5, -52, 4, 7, '#8a5a40', rust * 0.7);
        if (level === 2) stroke(pen, '1,-18 0,-36 3,-56', 3.4, '#ff8a20', 0.9, [0.6, 0.3]);
        if (level === 2) stroke(pen, '1,-18 0,-36 3,-56', 1.4, '#fff0a0', 1, [0.6, 0.3]);
        stroke(pen, '14,-60 15.4,-50', 1.2, '#ffffff', 0.8);
      },
    },
  );
  paint_piece(layer, tube('-7,-9,4.6 1,-10.6,5.4 9,-9,4.4'), {
    material: 'metal',
    colour: guard,
    roundness: 2.4,
    outline: 0.9,
  });
}

export const near_fist = (layer: Layer) =>
  draw_within(layer, place(0, 1, 0, 0.85), () => fist(layer, { colour: GREEN, material: 'skin' }));

/** Draws sparks that fly from the blade when it meets iron; `step` runs from 0 to 5. */
export function sparks(layer: Layer, [x, y]: Point, step: number) {
  const reach = 20;
  const share = (step + 1) / 6;
  draw_on(layer, (pen) => {
    spot(pen, x, y, reach, reach, '#ff9a20', 0.55 * (1 - share * 0.7));
    spot(pen, x, y, reach * (0.8 - share * 0.5), reach * (0.8 - share * 0.5), '#fff4c0', 1 - share * 0.4);
    for (let ray = 0; ray < 13; ray++) {
      const angle = ray * 0.483 * 2.1 + 0.4;
      const far = reach * (0.72 + 0.28 * Math.sin(ray * 5.1));
      const at = (along: number): Point => [
        x + Math.cos(angle) * far * along,
        y + Math.sin(angle) * far * along + along * along * step * 0.5,
      ];
      const from = Math.max(0, share - 0.35);
      stroke(
        pen,
        [at(from), at((from + share) / 2), at(share)],
        3.4 - share,
        ray % 3 ? '#ffd060' : '#ffffff',
        1,
        [0.3, 1],
      );
    }
  });
}
