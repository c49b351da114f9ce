// Turns a spell's sprite into the two files that the battle loads: the data with parts, frames and pictures, and the
// atlas.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { AtlasMarkup, Sequence } from '../../../src/engine/resources/animation_data.ts';
import type { ArtTask } from '../../tools/art_task.ts';
import { pack } from '../../tools/atlas_packer.ts';
import { write_data_file } from '../../tools/data_file.ts';
import { parts_in_stance } from '../../tools/figure.ts';
import type { ModelFacts, PartFacts } from '../../tools/model_facts.ts';
import { free_canvases, type Layer, merge_layers, new_painting, paint_layer } from '../../tools/painting.ts';
import { picture_file } from '../../tools/picture_file.ts';
import { reduce } from '../../tools/reduce.ts';
import type { Matrix, Point } from '../../tools/shapes.ts';
import { make_skeleton_parts } from '../../tools/skeleton_data.ts';

export interface SpritePart {
  name: string;
  parent: number;
  rest: Matrix;
  /** 1 when the part is visible at rest. Without it the part stays hidden until a frame shows it. */
  visible?: 1;
  alpha?: number;
  /** Width and height in percent. */
  scale?: [number, number];
  /** Corner of the part's own picture, for parts that state one without having a picture. */
  offset?: Point;
  /** The picture that the part shows at rest instead of its own. */
  curframe?: number;
}

/**
 * A picture of a spell. It is stored as large as the battle shows it, and drawn in its own pixels around the part's
 * origin.
 */
export interface SpritePicture {
  offset: Point;
  size: Point;
  /** Its place in the atlas, when that is fixed. */
  at?: Point;
  /** The scale in percent, across and down, at which the picture counts as painted. */
  painted_at: Point;
  draw: (layer: Layer) => void;
  /** Stretches the drawing until it fills the rectangle. */
  fills?: true;
}

export interface SpellSprite {
  name: string;
  /** Part 1 first, the root last. */
  parts: readonly SpritePart[];
  /** Part numbers from the front to the back. */
  order: readonly number[];
  /**
   * The pictures by number; the first numbers are the parts' own pictures. The same picture may have several numbers
   * and is stored once.
   */
  pictures: ReadonlyMap<number, SpritePicture>;
  /** How many pictures the atlas counts. `listed` is how many entries it lists, when these are fewer. */
  count: number;
  listed?: number;
  /** Width and height of the atlas, when they are fixed. */
  atlas?: readonly [width: number, height: number];
  sequences: Record<string, Sequence>;
}

const EXPORT_SCALE = 40;
/** The root of every spell's sprite. It carries everything at 40 percent. */
export const ROOT = {
  name: 'image_mc',
  parent: 0,
  visible: 1,
  scale: [40, 40],
  rest: [0.4, 0, 0, 0.4, 0, 0],
} satisfies SpritePart;

/** Half the side of the square for a drawing that is stretched afterwards, in units. */
const REACH = 330;
const PIXELS_PER_UNIT = 4;

/**
 * Width of the clear edge around a picture. It keeps out the neighbours in the atlas when the battle turns or stretches
 * the picture.
 */
const edge_of = (width: number, height: number) => (Math.min(width, height) > 5 ? 1 : 0);

function paint_picture({ offset: [left, top], size: [width, height], draw, fills }: SpritePicture): Canvas {
  const edge = edge_of(width, height);
  const [inner_width, inner_height] = [width - 2 * edge, height - 2 * edge];
  const room = fills
    ? ([-REACH, -REACH, REACH, REACH] as const)
    : ([left + edge, top + edge, left + width - edge, top + height - edge] as const);
  const painting = new_painting(...room, PIXELS_PER_UNIT);
  const { canvas } = paint_layer(painting, 'picture', { shadow: 0 }, draw);
  const painted = reduce(fills ? canvas : merge_layers(painting), inner_width, inner_height);
  const picture = createCanvas(width, height);
  picture.getContext('2d').drawImage(painted, edge, edge);
  return picture;
}

const to_hundredths = (value: number) => Math.round(value * 100) / 100;

async function make_atlas({ name, pictures, count, listed = count, atlas }: SpellSprite) {
  const wanted = [...new Set(pictures.values())];
  const packed = pack(
    wanted.map(({ at, size }) => ({ x: at?.[0], y: at?.[1], width: size[0], height: size[1] })),
    ...(atlas ?? []),
  );
  const [width, height] = atlas ?? [packed.width, packed.height];
  if (packed.height > height)
    throw new Error(`the pictures of ${name} need ${packed.height} of ${height} rows`);
  const canvas = createCanvas(width, height);
  const pen = canvas.getContext('2d');
  for (const [position, picture] of wanted.entries()) {
    pen.drawImage(paint_picture(picture), packed.places[position].x, packed.places[position].y);
    await free_canvases();
  }
  const markup: AtlasMarkup = [count];
  pictures.forEach((picture, index) => {
    const { x, y } = packed.places[wanted.indexOf(picture)];
    const offset = picture.offset.map(to_hundredths);
    markup[index] = [x, y, ...offset, ...picture.painted_at, EXPORT_SCALE, ...picture.size];
  });
  for (let index = 1; index <= listed; index++) markup[index] ??= 0;
  return { file: picture_file(canvas), markup };
}

function facts_of({ parts, order, count, listed = count }: SpellSprite): ModelFacts {
  const records = parts.map(({ offset = [], rest, visible = 0, ...part }): PartFacts => {
    return { ...part, visible, rest: [...rest, ...offset] };
  });
  return {
    kind: 'sprite',
    c_length: parts.length,
    walkspeed: 1,
    obj_scale: EXPORT_SCALE,
    arrowtip: null,
    weapontip: null,
    nano_arts: [0],
    depths: [parts.length, ...order],
    parent2: 'as parent',
    parts: Object.fromEntries(records.map((part, index) => [index + 1, part])),
    atlas: { count, listed, empty: [], rows: {} },
    cues: null,
    sequences: {},
  };
}

export function spell_tasks(sprite: SpellSprite): ArtTask[] {
  const { name, pictures, sequences } = sprite;
  const data = `i/anim_data40/${name}.js`;
  const atlas = `i/png40/${name}.png`;
  return [
    {
      name,
      outputs: [data, atlas],
      stage: 'later',
      async make() {
        const facts = facts_of(sprite);
        const stance = parts_in_stance({ facts, rig: { joints: {}, limbs: [] }, parts: {} });
        const offsets = new Map(
          [...pictures].map(([index, { offset }]) => [index, offset.map(to_hundredths) as [number, number]]),
        );
        const { file, markup } = await make_atlas(sprite);
        const parts = make_skeleton_parts(facts, stance, offsets);
        return { [data]: write_data_file({ name, facts, parts, sequences, markup }), [atlas]: file };
      },
    },
  ];
}
