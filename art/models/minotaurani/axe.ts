// The two axes.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { SILVER } from './colours.ts';

/**
 * Paints one axe in one of three looks. The haft comes first, then the metal foot, the two blades,
 * the plate between them and the gem, each covering the joins of what lies below. A level is used
 * directly as an index into the table of looks, so this type and that table have to grow together.
 */
export type Level = 0 | 1 | 2;
/** Colours by level: the blades, their edges, the stone between them. */
const LOOKS = [
  { blade: '#aab2cc', edge: '#f0f4ff', gem: '#d02a86' },
  { blade: '#c89a50', edge: '#fff0b8', gem: '#3ac0a0' },
  { blade: '#5a5088', edge: '#ff8ae0', gem: '#ff6ad4' },
] as const;

/** An axe with the grip at the origin and the blades above it. */
export function axe(layer: Layer, level: Level) {
  const { blade: steel, edge, gem } = LOOKS[level];
  paint_piece(layer, tube('0,40,6 0,0,6.4 0,-64,6'), {
    material: 'wood',
    colour: '#4c303a',
    roundness: 3,
    outline: 1.1,
    lip: { width: 0.9, opacity: 0.4, colour: '#d0a0b8' },
    relief_height: 1.6,
    relief_blur: 0.12,
    relief: (pen) => {
      // Twelve slanted grooves wrap the grip, 4.4 apart. The first starts at y -18 and the last at
      // -18 + 11 * 4.4 = 30.4, so they lie on both sides of the hand at 0 and stop before the haft
      // ends at 40.
      for (let turn = 0; turn < 12; turn++)
        stroke(pen, `-4,${-18 + turn * 4.4} 4,${-15 + turn * 4.4}`, 1, SUNK, 0.9, [1, 1]);
    },
  });
  paint_piece(layer, outline('-4,36,1 4,36,1 3,44 0,54,1 -3,44'), {
    material: 'metal',
    colour: SILVER,
    roundness: 3,
    outline: 1,
  });
  // One outline serves both blades: `side` mirrors it across the haft, and `size` scales it about
  // the height -44, where the gem sits.
  const blade = (side: 1 | -1, size: number) => {
    const at = (points: string) =>
      points.split(' ').map((point) => {
        // The third number marks a corner and is undefined where a point has none. With side -1
        // and size 1, '25,-33,1' becomes -25, -77, 1.
        const [x, y, corner] = point.split(',').map(Number);
        return [x * side * size, -44 + y * size, corner] as const;
      });
    paint_piece(
      layer,
      outline(at('2,-9,1 12,-12 20,-20 25,-33,1 33,-16 35,0 31,18 22,30,1 21,19 13,11 2,8,1')),
      {
        material: 'metal',
        colour: steel,
        roundness: 9,
        edge_softness: 0.07,
        outline: 1.25,
        relief_height: 2,
        relief_blur: 0.25,
        relief: (pen) => {
          // The casts only satisfy the type checker. Passing through `at` keeps grooves and bright
          // edge in step with a mirrored or scaled blade.
          stroke(pen, at('6,-5 18,-9 24,-18') as unknown as Point[], 1.4, SUNK, 0.9, [0.6, 0.2]);
          stroke(pen, at('6,4 17,9 22,18') as unknown as Point[], 1.4, SUNK, 0.9, [0.6, 0.2]);
        },
        paint: (pen) => {
          stroke(pen, at('25,-31 32,-15 34,0 30,17 22,28') as unknown as Point[], 5, edge, 0.85, [0.3, 0.3]);
          spot(pen, side * 5 * size, -44, 12, 14, '#5a4a78', 0.6);
        },
      },
    );
  };
  // The two sizes differ slightly, 0.92 against 1. The plate painted next reaches 6.4 to each side
  // and hides the inner ends of both blades, which start about 2 from the middle.
  blade(1, 0.92);
  blade(-1, 1);
  paint_piece(layer, outline('-6.4,-56,1 0,-72,1 6.4,-56,1 6.4,-33,1 0,-28,1 -6.4,-33,1'), {
    material: 'metal',
    colour: '#7d86a6',
    roundness: 4,
    outline: 1,
    edge_softness: 0.08,
  });
  paint_piece(layer, ellipse(0, -44, 4.4, 5.4), {
    material: 'bone',
    colour: gem,
    roundness: 4,
    outline: 0.8,
    gloss: 0.8,
  });
}
