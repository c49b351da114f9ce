// The heroes' arms, and what lies on their shoulders.
import type { Colour } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, type Point, type Polygon, place, tube } from '../../tools/shapes.ts';
import { fold, type Pen, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { cloth } from './fabrics.ts';
import type { Sex } from './wardrobe.ts';

/**
 * Styles for one arm. `arm` paints `upper`, `fore`, `wide` and `bracer` in that order, so the
 * later ones lie on top. It doesn't paint `hand`.
 */
export interface ArmWear {
  upper: PieceStyle;
  fore: PieceStyle;
  hand: PieceStyle;
  /** A wide sleeve that hangs from the wrist. */
  wide?: Colour;
  bracer?: PieceStyle;
}

/** The near arm rests on the belt; the far one holds a weapon that stands at x 40. */
const ARMS = {
  near: {
    upper: '-23,-133,15 -31,-120,14 -34,-107,12.4',
    fore: '-34,-109,13 -28,-98,12 -18,-92,9',
    hand: [-16, -91],
  },
  far: {
    upper: '23,-132,14 31,-122,13.4 34,-112,12',
    fore: '34,-113,12.4 38,-106,11 40,-99,8.6',
    hand: [40, -98],
  },
} as const;

/**
 * Paints one arm from the shoulder down and returns the position of its wrist from `ARMS`.
 */
export function arm(layer: Layer, side: 'near' | 'far', sex: Sex, wear: ArmWear) {
  const { upper, fore } = ARMS[side];
  const slim = sex === 'woman' ? 0.84 : 1;
  const limb = (points: string): Polygon =>
    tube(
      points.split(' ').map((point) => {
        const [x, y, width] = point.split(',').map(Number);
        // A woman's arm is slimmer and nearer the body. The shift of 3.2 makes up for the
        // narrowing at the far hand: 40 * 0.92 + 3.2 is 40, so the arm still ends at the weapon.
        return [sex === 'woman' ? x * 0.92 + (side === 'far' ? 3.2 : -1) : x, y, width * slim] as const;
      }),
    );
  const bulges = (pen: Pen) => {
    const [x, y] = upper.split(' ')[1].split(',').map(Number);
    spot(pen, x - 2, y + 2, 5, 8, RAISED, 0.6, 0.3);
  };
  // `relief` comes after the spread, so the bulge replaces a relief that the style brings along.
  paint_piece(layer, limb(upper), { ...wear.upper, relief: bulges });
  paint_piece(layer, limb(fore), wear.fore);
  const [wrist_x, wrist_y] = ARMS[side].hand;
  // The sleeve hides part of the forearm, so it has to follow it.
  if (wear.wide) {
    const sleeve =
      side === 'near'
        ? '-39,-112 -29,-106 -14,-98 -13,-84,1 -24,-70,1 -38,-80 -43,-98'
        : '29,-117 42,-112 45,-98 43,-74,1 32,-84 27,-100';
    paint_piece(layer, outline(sleeve), {
      ...cloth(wear.wide, 6),
      relief: (pen) => fold(pen, side === 'near' ? '-38,-104 -30,-92 -24,-74' : '34,-112 37,-96 40,-78', 4),
    });
  }
  if (wear.bracer) {
    const guard = side === 'near' ? '-33,-106,14.5 -27,-98,13.4' : '35,-111,13.4 38.6,-104,12.2';
    paint_piece(layer, tube(guard, 6, false), { ...wear.bracer, outline: 1 });
  }
  return [wrist_x, wrist_y] as Point;
}

/** Steel, bone, leaves or thorns on the shoulders. */
export function pauldron(layer: Layer, side: 'near' | 'far', style: PieceStyle, trim: Colour, spikes = 0) {
  // The far shoulder leans the other way and is smaller. The shapes below are drawn around 0,0 and
  // `place` puts them on the shoulder.
  const [x, lean, size] = side === 'near' ? [-24, -0.25, 1] : [23, 0.35, 0.84];
  draw_within(layer, place(x, -134, lean, size), () => {
    for (let spike = 0; spike < spikes; spike++) {
      // Spreads the spikes from -10 to 10: three of them stand at -10, 0 and 10. `Math.max`
      // prevents a division by zero for a single spike, which stands at -10. The tips use `at *
      // 1.7` and so fan out.
      const at = (spike / Math.max(1, spikes - 1) - 0.5) * 20;
      paint_piece(layer, outline(`${at - 4},-8,1 ${at * 1.7},-26,1 ${at + 4},-8,1`), {
        ...style,
        roundness: 3,
      });
    }
    // The lower plate comes first, so the upper one and then the cap overlap it like shingles.
    for (const drop of [9, 4.6]) {
      paint_piece(
        layer,
        outline(`-14,${drop - 4} 0,${drop - 8} 14,${drop - 4} 13,${drop + 3} 0,${drop + 6} -13,${drop + 3}`),
        { ...style, roundness: 4 },
      );
    }
    paint_piece(layer, outline('-15,2 -13,-9 0,-14.5 13,-9 15,2 0,6'), {
      ...style,
      roundness: 11,
      relief: (pen) => {
        // The ridges start close together at the top and spread downwards: the one for 8 runs from
        // x 3.2 to 9.6.
        for (const ridge of [-8, 0, 8])
          stroke(pen, `${ridge * 0.4},-14 ${ridge},-6 ${ridge * 1.2},4`, 2.4, RAISED, 0.7, [0.2, 0.9]);
      },
      paint: (pen) => stroke(pen, '-15,1.4 0,4.6 15,1.4', 2.6, trim, 0.95, [1, 1]),
    });
    // The rivets sit on the trim line, so they are painted after the cap that carries it.
    rivet(layer, -9, 0.8, 1.3, trim);
    rivet(layer, 9, 0.8, 1.3, trim);
  });
}
