// Sequences of pictures that animate one sign: it pops up larger than its size, settles, and fades at the end.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { AtlasMarkup } from '../../../src/engine/resources/animation_data.ts';
import { pack } from '../../tools/atlas_packer.ts';
import { type Layer, new_painting, paint_layer } from '../../tools/painting.ts';
import { picture_file } from '../../tools/picture_file.ts';
import { reduce } from '../../tools/reduce.ts';

export interface Flipbook {
  draw: (layer: Layer) => void;
  pictures: readonly [first: number, last: number];
  /** The scale in percent at which the pictures count as painted. */
  painted_at: readonly [width: number, height: number];
}

/** x, y, offset x, offset y, width, height. */
type FixedPicture = readonly [number, number, number, number, number, number];

const CLEAR_EDGE = 1;

/** Returns size and opacity at a moment from 0 to 1. */
function pop_and_fade(moment: number) {
  const size = moment < 0.2 ? 0.45 + moment * 3.2 : Math.max(1, 1.09 - (moment - 0.2) * 0.6);
  const opacity = moment > 0.7 ? Math.max(0.15, 1 - (moment - 0.7) / 0.35) : 1;
  return { size, opacity };
}

export function make_flipbook_atlas(
  books: readonly Flipbook[],
  {
    count,
    export_scale,
    fixed,
  }: { count: number; export_scale: number; fixed: Record<number, FixedPicture> },
) {
  const frames = books.flatMap(({ draw, pictures: [first, last], painted_at }) => {
    const painting = new_painting(-45, -45, 45, 45, 4);
    const sign = paint_layer(painting, `pictures ${first} to ${last}`, { shadow: 0 }, draw).canvas;
    return Array.from({ length: last - first + 1 }, (_, at) => {
      const { size, opacity } = pop_and_fade(at / (last - first));
      return { index: first + at, sign, size: size / 4, opacity, painted_at };
    });
  });
  const placed = frames.map(({ index, sign, size }) => {
    const [x, y, left, top, width, height] = fixed[index] ?? [];
    const room = { width: Math.ceil(sign.width * size) + 2, height: Math.ceil(sign.height * size) + 2 };
    return {
      x,
      y,
      width: width ?? room.width,
      height: height ?? room.height,
      left: left ?? -room.width / 2,
      top: top ?? -room.height / 2,
    };
  });
  const packed = pack(placed);
  const atlas = createCanvas(packed.width, packed.height);
  const pen = atlas.getContext('2d');
  const markup: AtlasMarkup = [count];
  frames.forEach(({ index, sign, size, opacity, painted_at }, at) => {
    const { x, y, width, height } = packed.places[at];
    const { left, top } = placed[at];
    const shrink = Math.min(
      1,
      (width - 2 * CLEAR_EDGE) / (sign.width * size),
      (height - 2 * CLEAR_EDGE) / (sign.height * size),
    );
    const picture: Canvas = reduce(
      sign,
      Math.max(1, Math.floor(sign.width * size * shrink)),
      Math.max(1, Math.floor(sign.height * size * shrink)),
    );
    pen.globalAlpha = opacity;
    pen.drawImage(
      picture,
      x + Math.round((width - picture.width) / 2),
      y + Math.round((height - picture.height) / 2),
    );
    markup[index] = [x, y, left, top, ...painted_at, export_scale, width, height];
  });
  for (let index = 1; index <= count; index++) markup[index] ??= 0;
  return { file: picture_file(atlas), markup };
}
