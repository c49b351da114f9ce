// An atlas of single pictures that belong to no figure. Each is painted around its own origin.
import { createCanvas } from '@napi-rs/canvas';
import type { AtlasMarkup } from '../../../src/engine/resources/animation_data.ts';
import { pack } from '../../tools/atlas_packer.ts';
import { type Layer, new_painting, paint_layer } from '../../tools/painting.ts';
import { cut_part_picture } from '../../tools/part_picture.ts';
import { picture_file } from '../../tools/picture_file.ts';
import type { Matrix, Point } from '../../tools/shapes.ts';

export interface SheetPicture {
  draw: (layer: Layer) => void;
  /** Moves or sizes the drawing. */
  transform?: Matrix;
  /** Corner in the atlas, when it is fixed. */
  at?: Point;
  /** Corner of the picture, measured from its origin, and its size, when they are fixed. */
  offset?: Point;
  size?: Point;
  /** Scales the drawing to fill its fixed rectangle. */
  fills?: true;
  /** The scale in percent at which the picture counts as painted; 0 when none is given. */
  painted_at?: number;
}

export interface SheetAtlas {
  file: Uint8Array;
  markup: AtlasMarkup;
  offsets: Map<number, Point>;
}

/** How far a picture may reach from its origin to each side, in units. */
const REACH = 215;
const PIXELS_PER_UNIT = 4;
/** Distance between a picture and the edge of its rectangle. */
const EDGE = 1.2;

/** Returns the matrix that sizes a drawing and moves it into the middle of a rectangle. */
function fill_rectangle(layer: Layer, [left, top]: Point, [width, height]: Point): Matrix {
  const { area, painting } = layer;
  const scale = painting.pixels_per_unit;
  const size = Math.min(
    ((width - 2 * EDGE) * scale) / area.width,
    ((height - 2 * EDGE) * scale) / area.height,
  );
  const middle_x = (area.left + area.width / 2) / scale + painting.left;
  const middle_y = (area.top + area.height / 2) / scale + painting.top;
  return [size, 0, 0, size, left + width / 2 - middle_x * size, top + height / 2 - middle_y * size];
}

/** Makes the atlas. `entries` is how many entries the markup lists; those without a picture are 0. */
export function make_sheet_atlas(
  pictures: ReadonlyMap<number, SheetPicture>,
  { count, entries, export_scale }: { count: number; entries: number; export_scale: number },
): SheetAtlas {
  const cuts = [...pictures].map(([index, picture]) => {
    const reach = picture.size ? Math.max(...picture.size) * 1.2 : REACH;
    const painting = new_painting(-reach, -reach, reach, reach, PIXELS_PER_UNIT);
    const paint = (transform?: Matrix) =>
      paint_layer(painting, `picture ${index}`, { shadow: 0, transform }, picture.draw);
    let layer = paint(picture.transform);
    if (picture.fills && picture.offset && picture.size)
      layer = paint(fill_rectangle(layer, picture.offset, picture.size));
    const [width, height] = picture.size ?? [];
    return {
      index,
      picture,
      cut: cut_part_picture(layer, [0, 0], 0, { offset: picture.offset, width, height }),
    };
  });
  const packed = pack(
    cuts.map(({ picture, cut }) => ({
      x: picture.at?.[0],
      y: picture.at?.[1],
      width: cut.canvas.width,
      height: cut.canvas.height,
    })),
  );
  const atlas = createCanvas(packed.width, packed.height);
  const pen = atlas.getContext('2d');
  const markup: AtlasMarkup = [count];
  const offsets = new Map<number, Point>();
  cuts.forEach(({ index, picture, cut }, position) => {
    const { x, y, width, height } = packed.places[position];
    pen.drawImage(cut.canvas, x, y);
    const { painted_at = 0 } = picture;
    markup[index] = [x, y, ...cut.offset, painted_at, painted_at, export_scale, width, height];
    offsets.set(index, cut.offset);
  });
  for (let index = 1; index <= entries; index++) markup[index] ??= 0;
  return { file: picture_file(atlas), markup, offsets };
}
