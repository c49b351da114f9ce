// The head of any hero: face, hair, beard, ears and hat, in the units of a face.
import { type Colour, darker, lighter, mix } from '../tools/colour.ts';
import type { Layer } from '../tools/painting.ts';
import { paint_piece } from '../tools/piece.ts';
import { outline, tube } from '../tools/shapes.ts';
import { SUNK, spot, stroke } from '../tools/strokes.ts';
import { FACE_LINE, type FaceLook } from './faces/face.ts';
import { mans_face } from './faces/mans_face.ts';
import { type Jaw, womans_face } from './faces/womans_face.ts';
import { youths_face } from './faces/youths_face.ts';
import { BEARDS, type BeardName, type BeardStyle } from './hair/beards.ts';
import { braid } from './hair/braid.ts';
import { type Braid, HAIR_STYLES, type HairStyle, type HairStyleName, type Tress } from './hair/styles.ts';
import { tress } from './hair/tress.ts';

export interface Person extends FaceLook {
  sex: 'man' | 'woman';
  /** True for a man whose face shows no age. */
  ageless?: boolean;
  jaw?: Jaw;
  hair_style: HairStyleName;
  beard?: BeardName;
  ears?: 'round' | 'pointed';
  /** Paints another face in place of that of a living person. */
  face?: (layer: Layer) => void;
  /** Colour of the rings that hold the braids. */
  rings?: Colour;
  /** What is worn on the head: `hat` in front of everything else, `hat_behind` behind it. */
  hat?: (layer: Layer) => void;
  hat_behind?: (layer: Layer) => void;
}

function paint_tresses(layer: Layer, tresses: readonly Tress[], hair: Colour) {
  for (const [points, width, light, taper] of tresses) {
    const colour = light < 0 ? darker(hair, -light) : lighter(hair, light, '#f0b878');
    tress(layer, points, width, { colour, base: hair, taper });
  }
}

function paint_braids(layer: Layer, braids: readonly Braid[] | undefined, { hair, rings }: Person) {
  for (const [points, width] of braids ?? []) braid(layer, points, width, hair, rings ?? '#dda94a');
}

/** Paints the hair that falls over the back. It has to be painted before the body. */
export function paint_hair_behind(layer: Layer, { hair, hair_style, hat_behind }: Person) {
  hat_behind?.(layer);
  const { behind }: HairStyle = HAIR_STYLES[hair_style];
  if (behind) paint_tresses(layer, behind, hair);
}

export function paint_head(layer: Layer, person: Person) {
  const { sex, skin, hair, ears } = person;
  if (person.face) person.face(layer);
  else if (sex === 'woman') womans_face(layer, person);
  else if (person.ageless) youths_face(layer, person);
  else mans_face(layer, person);
  if (ears === 'round') paint_ear(layer, skin);
  if (person.beard) paint_beard(layer, BEARDS[person.beard], person);
  const style: HairStyle = HAIR_STYLES[person.hair_style];
  if (style.cap) {
    paint_piece(layer, outline(style.cap), {
      material: 'hair',
      colour: darker(hair, 0.2),
      roundness: 13,
      outline: FACE_LINE * 0.8,
      outline_colour: darker(hair, 0.72),
    });
  }
  paint_tresses(layer, style.over, hair);
  if (ears === 'pointed') paint_pointed_ear(layer, skin);
  paint_braids(layer, style.braids, person);
  person.hat?.(layer);
}

function paint_beard(layer: Layer, { shape, over, braids }: BeardStyle, person: Person) {
  const { hair } = person;
  if (shape) {
    paint_piece(layer, outline(shape), {
      material: 'hair',
      colour: darker(hair, 0.3),
      roundness: 8,
      outline: FACE_LINE * 0.8,
      outline_colour: darker(hair, 0.72),
      holes: [outline('9.6,33.6 14,31.6 20,32.2 25,31.6 28.6,33 26,37 19,38.6 12.6,37.4')],
      shadow: 0.25,
    });
  }
  paint_tresses(layer, over, hair);
  paint_braids(layer, braids, person);
}

function paint_ear(layer: Layer, skin: Colour) {
  paint_piece(layer, outline('-23,-7 -16,-8 -13.4,1 -16,13 -21,15 -25.6,5'), {
    material: 'skin',
    colour: mix(skin, '#b84c36', 0.12),
    roundness: 4,
    outline: FACE_LINE * 0.8,
    relief_height: 5,
    relief: (pen) => stroke(pen, '-21,-4 -16.5,-1 -18,8', 2.4, SUNK, 0.8),
  });
}

function paint_pointed_ear(layer: Layer, skin: Colour) {
  const shape = outline('-14,13 -20,15 -26,7 -34,-8 -47,-27,1 -30,-19 -19,-9 -13.4,2');
  paint_piece(layer, shape, {
    material: 'skin',
    colour: mix(skin, '#c8584a', 0.1),
    roundness: 5,
    outline: FACE_LINE * 0.8,
    relief_height: 5,
    relief: (pen) => stroke(pen, '-18,7 -22,-3 -39,-21', 3.4, SUNK, 0.8),
    paint: (pen) => spot(pen, -19, 4, 6, 8, '#a83a3a', 0.35),
  });
}

/** Paints a curved horn. A head has one horn behind it and one in front. */
export function paint_horn(layer: Layer, points: string, colour: Colour) {
  paint_piece(layer, tube(points, 10), {
    material: 'bone',
    colour,
    roundness: 7,
    outline: FACE_LINE,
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
