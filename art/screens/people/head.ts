// The head of any hero: face, hair, beard and ears, in the units of `face`.
import { type FaceStyle, face, HEAD_LINE } from '../../models/shared/face.ts';
import { lock, tuft } from '../../models/shared/hair.ts';
import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { face_of_woman } from './face_of_woman.ts';
import { BEARDS, type BeardName, HAIR_STYLES, type HairStyle, type HairStyleName } from './hair_styles.ts';

export interface Person {
  sex: 'man' | 'woman';
  skin: Colour;
  hair: Colour;
  hair_style: HairStyleName;
  beard?: BeardName;
  ears?: 'pointed';
  lips?: Colour;
  /** Light in the eyes in place of their colour. */
  glowing_eyes?: Colour;
  face?: Partial<FaceStyle>;
  /** What is worn on the head, before and behind everything else. */
  hat?: (layer: Layer) => void;
  hat_behind?: (layer: Layer) => void;
}

const toned = (hair: Colour, light: number) =>
  light < 0 ? darker(hair, -light) : lighter(hair, light, '#f0b878');

function paint_mass_of_hair(layer: Layer, shape: string, hair: Colour) {
  paint_piece(layer, outline(shape), {
    material: 'hair',
    colour: darker(hair, 0.25),
    roundness: 14,
    outline: HEAD_LINE,
    relief_height: 6,
    relief: (pen) => {
      for (let strand = 0; strand < 12; strand++) {
        const x = -62 + strand * 8;
        stroke(
          pen,
          `${-8 + strand * 2},-46 ${x * 0.9},4 ${x},100`,
          3,
          strand % 2 ? SUNK : RAISED,
          0.6,
          [0.2, 0.6],
        );
      }
    },
  });
}

/** Painted before the body: hair that falls over the back. */
export function paint_hair_behind(layer: Layer, { hair, hair_style, hat_behind }: Person) {
  hat_behind?.(layer);
  const { behind }: HairStyle = HAIR_STYLES[hair_style];
  if (behind) paint_mass_of_hair(layer, behind, hair);
}

export function paint_head(layer: Layer, person: Person) {
  const { sex, skin, hair, glowing_eyes } = person;
  const style: FaceStyle = { skin, hair, ...person.face };
  const { over_shoulder }: HairStyle = HAIR_STYLES[person.hair_style];
  if (over_shoulder) paint_mass_of_hair(layer, over_shoulder, hair);
  const without = [...(style.without ?? []), ...(person.ears ? (['ear'] as const) : [])];
  if (sex === 'woman') face_of_woman(layer, { ...style, lips: person.lips, without });
  else face(layer, { ...style, without });
  if (glowing_eyes) draw_on(layer, (pen) => glow(pen, glowing_eyes));
  if (person.beard) paint_beard(layer, person.beard, hair, skin);
  paint_hair(layer, HAIR_STYLES[person.hair_style], hair);
  if (person.ears) paint_pointed_ear(layer, skin);
  person.hat?.(layer);
}

function paint_hair(layer: Layer, { cap, locks, front = [] }: HairStyle, hair: Colour) {
  if (cap) {
    const style = {
      material: 'hair',
      colour: darker(hair, 0.35),
      roundness: 13,
      outline: HEAD_LINE,
    } as const;
    paint_piece(layer, outline(cap), style);
  }
  for (const [points, width, light] of [...locks, ...front])
    lock(layer, points, width, toned(hair, light), hair);
}

function paint_beard(layer: Layer, name: BeardName, hair: Colour, skin: Colour) {
  const { shape, tufts } = BEARDS[name];
  const mouth = outline('11,34.5 16,32.6 24,33 30,34 28,38 21,39.6 14,38.4');
  paint_piece(layer, outline(shape), {
    material: 'hair',
    colour: darker(hair, 0.15),
    roundness: 8,
    outline: HEAD_LINE * 0.8,
    outline_colour: darker(hair, 0.72),
    holes: [mouth],
    shadow: 0.25,
  });
  for (const [points, width, light] of tufts) {
    const is_moustache = points.startsWith('21,28') || points.startsWith('22,28');
    if (is_moustache) draw_on(layer, (pen) => fill(pen, mouth, mix(skin, '#9a4a3c', 0.7), 0.5));
    tuft(layer, points, width, toned(hair, light), hair);
  }
}

function glow(pen: Pen, colour: Colour) {
  for (const [x, y, size] of [
    [3, 1.4, 1],
    [29.4, 1.4, 0.8],
  ]) {
    spot(pen, x, y, 15 * size, 12 * size, colour, 0.75);
    fill(pen, ellipse(x, y, 5 * size, 2.8 * size), lighter(colour, 0.7, '#ffffff'));
  }
}

function paint_pointed_ear(layer: Layer, skin: Colour) {
  const shape = outline('-14,13 -21,15 -27,6 -34,-10 -46,-30,1 -28,-20 -18,-9 -13,2');
  paint_piece(layer, shape, {
    material: 'skin',
    colour: mix(skin, '#b84c36', 0.12),
    roundness: 5,
    outline: HEAD_LINE * 0.8,
    relief_height: 5,
    relief: (pen) => stroke(pen, '-18,6 -22,-4 -38,-23', 3, SUNK, 0.8),
  });
}

/** Curved horns, one behind the head and one before it. */
export function paint_horn(layer: Layer, points: string, colour: Colour) {
  paint_piece(layer, tube(points, 10), {
    material: 'bone',
    colour,
    roundness: 7,
    outline: HEAD_LINE,
    relief_height: 3,
    relief: (pen) => {
      const [root, , tip] = points.split(' ').map((point) => point.split(',').map(Number));
      for (let ring = 1; ring < 8; ring++) {
        const x = root[0] + ((tip[0] - root[0]) * ring) / 8;
        const y = root[1] + ((tip[1] - root[1]) * ring) / 8;
        stroke(
          pen,
          [
            [x - 9, y - 6],
            [x, y],
            [x + 9, y - 4],
          ],
          2.4,
          SUNK,
          0.6,
        );
      }
    },
  });
}
