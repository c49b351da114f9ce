// What all dwarf heads share: a broad face, a big nose, brows, moustache and beard. Each figure gives its own shapes,
// so that no two look alike. Units as in `face.ts`: chin to crown 100, eyes at y 0.

import { type Colour, lighter, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { layered_noise } from '../../tools/random.ts';
import { outline } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { clump } from './clump.ts';
import { face } from './face.ts';
import { hairy, type Lie, pelt } from './pelt.ts';

export const DWARF_LINE = 2.3;

export interface Hair {
  dark: Colour;
  middle: Colour;
  light: Colour;
}

type Locks = readonly (readonly [points: string, width: number, light: number])[];

export interface DwarfHead {
  skin: Colour;
  hair: Hair;
  iris: readonly [Colour, Colour];
  nose: string;
  /** Outline of the beard, and the directions in which its hair lies. */
  beard: string;
  lie: Lie;
  /** Big locks on the beard, the lowest first. The last number of each is how light it is, from 0 to 1. */
  locks: Locks;
  moustache: Locks;
  brows: Locks;
  mouth?: 'shout' | 'grit';
  /** War paint or scars on the bare face. */
  paint?: (pen: Pen) => void;
  /** Outline of the shaved scalp, for a head without a helmet. Such a head has a higher forehead, too. */
  bald?: string;
  /** Paints what the brows hang over: a helmet or a band. */
  helmet?: () => void;
}

/** Returns a colour of the hair, from its darkest (0) to its lightest (1). */
export const shade = ({ dark, middle, light }: Hair, t: number) =>
  t < 0.5 ? mix(dark, middle, t * 2) : mix(middle, light, t * 2 - 1);

export function hair_locks(layer: Layer, hair: Hair, locks: Locks, style: Partial<PieceStyle> = {}) {
  for (const [points, width, light] of locks) {
    const colour = shade(hair, light);
    clump(layer, points, width, colour, {
      material: 'hair',
      tip: lighter(colour, 0.22, hair.light),
      root: mix(colour, hair.dark, 0.6),
      outline: 1.3,
      fade: undefined,
      ...style,
    });
  }
}

function nose(layer: Layer, skin: Colour, points: string) {
  paint_piece(layer, outline(points), {
    material: 'skin',
    colour: mix(skin, '#c4502f', 0.2),
    roundness: 10,
    outline: DWARF_LINE * 0.7,
    outline_colour: '#5a2222',
    open_at: [[19, -8, 10]],
    relief_height: 5,
    gloss: 0.4,
    relief: (pen) => {
      stroke(pen, '20,-8 27,4 36,14', 7, RAISED, 0.6);
      stroke(pen, '19,20 24,13 30,16', 2.6, SUNK, 0.8);
    },
    paint: (pen) => {
      spot(pen, 36, 16, 15, 12, '#c23f2c', 0.55);
      spot(pen, 31, 8, 5, 4, '#ffe2c0', 0.55);
      spot(pen, 20, -8, 8, 8, skin, 1);
    },
  });
}

function mouth(layer: Layer, shout: boolean) {
  draw_on(layer, (pen) => {
    if (shout) {
      fill(pen, outline('1,32 14,28 32,28 43,32 42,44 34,55 18,56 5,46'), '#3a0c16');
      fill(pen, outline('10,50 18,44 31,44 37,48 32,54 18,55.4'), '#c2505a');
      fill(pen, outline('5,32 16,30 32,30 40,32.6 39,38 24,39.6 7,38'), '#efe4c6');
      for (const x of [11, 17, 23.4, 29.6, 35])
        stroke(
          pen,
          [
            [x, 30],
            [x, 39],
          ],
          0.9,
          '#a08068',
          0.7,
          [1, 1],
        );
    } else {
      fill(pen, outline('8,32 18,29.6 32,30 37,33 34,40 20,42 10,39'), '#3a0c16');
      fill(pen, outline('11,33 20,31.4 31,31.6 34.4,33.6 32,38 20,39.6 12,37.6'), '#efe4c6');
      for (const x of [16, 21, 26, 30.6])
        stroke(
          pen,
          [
            [x, 32],
            [x, 39],
          ],
          1,
          '#8a6a58',
          0.8,
          [1, 1],
        );
      stroke(pen, '11,35.6 21,36 34,35.4', 1.1, '#8a6a58', 0.8, [1, 1]);
    }
  });
}

// Broader and lower than a man's face.
const FACE =
  '4,-46 24,-42 36,-30 40,-14 41,-6 39,1 42,10 42,20 38,30 32,42 16,50 0,48 -14,42 -24,28 -28,8 -34,-10 -28,-32 -14,-44';

const BARE_FACE = FACE.replace('4,-46 24,-42 36,-30', '6,-58 25,-52 36,-36').replace(
  '-28,-32 -14,-44',
  '-31,-34 -14,-53',
);

export function dwarf_head(layer: Layer, style: DwarfHead) {
  const { skin, hair, lie } = style;
  const crown = style.bald && outline(style.bald);
  if (crown)
    paint_piece(layer, crown, {
      material: 'skin',
      colour: skin,
      roundness: 20,
      outline: DWARF_LINE,
      runs_into: [outline(BARE_FACE)],
      paint: (pen) => {
        spot(pen, -24, -26, 26, 24, hair.dark, 0.45);
        style.paint?.(pen);
      },
    });
  face(layer, {
    ...(crown && { bald_into: crown }),
    skin,
    hair: hair.dark,
    iris: style.iris,
    red_strength: 0.5,
    eye_height: 5.4,
    paint: style.paint,
    without: ['nose', 'mouth', 'brows'],
    outline: crown ? BARE_FACE : FACE,
  });
  pelt(layer, hairy(outline(style.beard), lie, 9, 9, 7, [[0, 0, 34]]), {
    material: 'hair',
    lie,
    colour_at: (x, y) =>
      shade(
        hair,
        Math.min(
          1,
          Math.max(0, 0.62 - (x * 0.35 + y * 0.5) / 130 + (layered_noise(x / 12, y / 12) - 0.5) * 0.6),
        ),
      ),
    lock: [20, 7],
    roundness: 20,
    bulge: 0.7,
    outline: DWARF_LINE,
    relief_height: 6,
    shag: 0.55,
  });
  hair_locks(layer, hair, style.locks);
  if (style.mouth) mouth(layer, style.mouth === 'shout');
  hair_locks(layer, hair, style.moustache);
  nose(layer, skin, style.nose);
  style.helmet?.();
  hair_locks(layer, hair, style.brows, { outline: 1.1 });
}
