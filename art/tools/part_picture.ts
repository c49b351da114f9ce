// Cuts a painted part out of its figure as the picture that the atlas stores: turned into the part's own space, at its
// final size, with one clear pixel at each edge.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { type Layer, painted_area } from './painting.ts';
import { reduce } from './reduce.ts';
import type { Point } from './shapes.ts';

export interface PartPicture {
  canvas: Canvas;
  /** The upper left corner of the picture as seen from the part's origin. */
  offset: Point;
}

/** What the facts fix about a picture. */
export interface PictureWishes {
  offset?: Point;
  width?: number;
  height?: number;
}

const CLEAR_EDGE = 1;
/** Painted edges may reach this far (px) beyond the picture: the soft pixels lost there are never missed. */
const UNSEEN = 0.4;

/** Finds where the picture begins and how long it is, along one side. Throws when what is painted doesn't fit. */
function fit_side(name: string, side: string, from: number, to: number, start?: number, length?: number) {
  // A picture only two pixels wide, such as a bow string, has no room for clear edges.
  const clear = length && length <= 2 ? 0 : CLEAR_EDGE;
  const begin = start ?? (length === undefined ? Math.floor(from) - clear : (from + to - length) / 2);
  const size = length ?? Math.ceil(to) + clear - begin;
  const before = begin + clear - from;
  const behind = to - (begin + size - clear);
  if (before > UNSEEN + 0.01 || behind > UNSEEN + 0.01) {
    throw new Error(
      `${name}: painted from ${from.toFixed(1)} to ${to.toFixed(1)} in ${side}, but its picture shows only ` +
        `${(begin + clear).toFixed(1)} to ${(begin + size - clear).toFixed(1)}`,
    );
  }
  return { begin: Math.round(begin * 100) / 100, size };
}

function clear_edge(canvas: Canvas) {
  const pen = canvas.getContext('2d');
  const { width, height } = canvas;
  if (height > 2) {
    pen.clearRect(0, 0, width, CLEAR_EDGE);
    pen.clearRect(0, height - CLEAR_EDGE, width, CLEAR_EDGE);
  }
  if (width > 2) {
    pen.clearRect(0, 0, CLEAR_EDGE, height);
    pen.clearRect(width - CLEAR_EDGE, 0, CLEAR_EDGE, height);
  }
}

/**
 * Cuts out the picture of one part. `origin` and `turn` (radians) say where the part's own space lies in the figure.
 */
export function cut_part_picture(
  layer: Layer,
  origin: Point,
  turn: number,
  wishes: PictureWishes = {},
  mirrored = false,
): PartPicture {
  const { painting, area, canvas: painted, name } = layer;
  const scale = painting.pixels_per_unit;
  /**
   * Draws the layer turned into the part's space. The point (left, top) of that space is the upper left corner of the
   * result.
   */
  const turned = (left: number, top: number, width: number, height: number) => {
    const canvas = createCanvas(width, height);
    const pen = canvas.getContext('2d');
    pen.imageSmoothingQuality = 'high';
    pen.translate(-left, -top);
    if (mirrored) pen.scale(1, -1);
    pen.rotate(-turn);
    pen.translate(-(origin[0] - painting.left) * scale, -(origin[1] - painting.top) * scale);
    pen.drawImage(painted, area.left, area.top);
    return canvas;
  };
  const corners = [0, area.width].flatMap((x) =>
    [0, area.height].map((y): Point => {
      const across = area.left + x - (origin[0] - painting.left) * scale;
      const down = area.top + y - (origin[1] - painting.top) * scale;
      const turned_down = down * Math.cos(turn) - across * Math.sin(turn);
      return [across * Math.cos(turn) + down * Math.sin(turn), mirrored ? -turned_down : turned_down];
    }),
  );
  const [first, last] = [0, 1].map((side) => corners.map((corner) => corner[side]));
  const begin = [Math.floor(Math.min(...first)) - 1, Math.floor(Math.min(...last)) - 1];
  const end = [Math.ceil(Math.max(...first)) + 1, Math.ceil(Math.max(...last)) + 1];
  const whole = painted_area(turned(begin[0], begin[1], end[0] - begin[0], end[1] - begin[1]));
  if (!whole) throw new Error(`${name}: nothing is painted`);
  const left = (whole.left + begin[0]) / scale;
  const top = (whole.top + begin[1]) / scale;
  const across = fit_side(name, 'x', left, left + whole.width / scale, wishes.offset?.[0], wishes.width);
  const down = fit_side(name, 'y', top, top + whole.height / scale, wishes.offset?.[1], wishes.height);
  const large = turned(across.begin * scale, down.begin * scale, across.size * scale, down.size * scale);
  const canvas = reduce(large, across.size, down.size);
  clear_edge(canvas);
  return { canvas, offset: [across.begin, down.begin] };
}

/**
 * Returns the picture made narrower or lower. When the facts fix a size, it lies in the middle of a canvas of that
 * size.
 */
export function narrow_picture(
  { canvas, offset }: PartPicture,
  width_share: number,
  height_share: number,
  wishes: PictureWishes = {},
): PartPicture {
  const across = Math.max(2, Math.round(canvas.width * width_share));
  const down = Math.max(2, Math.round(canvas.height * height_share));
  const [width, height] = [wishes.width ?? across, wishes.height ?? down];
  const [left, top] = [Math.floor((width - across) / 2), Math.floor((height - down) / 2)];
  const narrowed = createCanvas(width, height);
  const pen = narrowed.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(canvas, left, top, across, down);
  clear_edge(narrowed);
  const begin = (share: number, before: number, room: number) =>
    Math.round((before * share - room) * 100) / 100;
  return {
    canvas: narrowed,
    offset: [begin(width_share, offset[0], left), begin(height_share, offset[1], top)],
  };
}
