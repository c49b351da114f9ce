// Makes the atlas of a figure: all its pictures in one, and the markup that says where each of them lies.
import { createCanvas } from '@napi-rs/canvas';
import type { AtlasMarkup } from '../../src/engine/resources/animation_data.ts';
import { pack } from './atlas_packer.ts';
import type { Figure, StancePart } from './figure.ts';
import { paint_figure } from './figure_painting.ts';
import { free_canvases, new_painting, paint_layer } from './painting.ts';
import { cut_part_picture, narrow_picture, type PartPicture, type PictureWishes } from './part_picture.ts';
import { picture_file } from './picture_file.ts';
import type { Point } from './shapes.ts';

const PIXELS_PER_UNIT = 4;
const EXPORT_SCALE = 40;
const one_decimal = (value: number) => Math.round(value * 10) / 10;

export interface FigureAtlas {
  file: Uint8Array;
  markup: AtlasMarkup;
  /** Offsets of the parts' own pictures, by part number. */
  offsets: Map<number, Point>;
}

/**
 * Returns the pixels to keep clear on both sides of a picture. Pictures too narrow for clear edges of their own need
 * them, or they would bleed into their neighbours.
 */
const room_beside = (length: number) => (length <= 2 ? 1 : 0);

export async function make_figure_atlas(figure: Figure, stance: readonly StancePart[]): Promise<FigureAtlas> {
  const { facts, room } = figure;
  const { rows, count, listed, scales = [], within } = facts.atlas;
  const number = (index: number, column: number) => rows[index]?.[column] ?? undefined;
  const wishes = (index: number): PictureWishes => {
    const [x, y] = [number(index, 2), number(index, 3)];
    return {
      offset: x === undefined || y === undefined ? undefined : [x, y],
      width: number(index, 7),
      height: number(index, 8),
    };
  };

  const pictures = new Map<number, PartPicture>();
  const misfits: string[] = [];
  const cut = async (index: number, layer: Parameters<typeof cut_part_picture>[0], shown_by: StancePart) => {
    const { matrix, turn, mirrored } = shown_by;
    const origin: Point = [matrix.tx, matrix.ty];
    try {
      pictures.set(index, cut_part_picture(layer, origin, (turn * Math.PI) / 180, wishes(index), mirrored));
    } catch (error) {
      misfits.push(error instanceof Error ? error.message : String(error));
    }
    await free_canvases();
  };
  const { layers } = paint_figure(figure, stance, { room, pixels_per_unit: PIXELS_PER_UNIT });
  for (const [id, layer] of layers) await cut(id, layer, stance[id]);
  for (const [index, extra] of Object.entries(figure.extra_pictures ?? {})) {
    const find = (name: string) => {
      const part = stance.find((other) => other?.name === name);
      if (!part) throw new Error(`picture ${index} belongs to "${name}", which is no part`);
      return part;
    };
    if ('like' in extra) {
      const whole = pictures.get(find(extra.like).id);
      if (whole)
        pictures.set(Number(index), narrow_picture(whole, extra.width, extra.height, wishes(Number(index))));
      continue;
    }
    const painting = new_painting(...(extra.room ?? room), PIXELS_PER_UNIT);
    await cut(
      Number(index),
      paint_layer(painting, `picture ${index}`, { shadow: 0 }, extra.draw),
      find(extra.shown_by),
    );
  }

  if (misfits.length) throw new Error(misfits.join('\n'));

  const indices = [...pictures.keys()].sort((a, b) => a - b);
  const packed = pack(
    indices.map((index) => {
      const { width, height } = pictures.get(index)!.canvas;
      const [x, y] = [number(index, 0), number(index, 1)];
      const [beside, above] = [room_beside(width), room_beside(height)];
      return {
        x: x === undefined ? x : x - beside,
        y: y === undefined ? y : y - above,
        width: width + 2 * beside,
        height: height + 2 * above,
      };
    }),
    ...(within ?? []),
  );
  const atlas = createCanvas(packed.width, packed.height);
  const pen = atlas.getContext('2d');
  const markup: AtlasMarkup = [count];
  const offsets = new Map<number, Point>();
  indices.forEach((index, position) => {
    const { canvas, offset } = pictures.get(index)!;
    const { width, height } = canvas;
    const x = packed.places[position].x + room_beside(width);
    const y = packed.places[position].y + room_beside(height);
    pen.drawImage(canvas, x, y);
    const range = scales.find(([first, last]) => index >= first && index <= last);
    const painted_at = [number(index, 4) ?? range?.[2] ?? 0, number(index, 5) ?? range?.[3] ?? 0];
    markup[index] = [x, y, ...offset, ...painted_at.map(one_decimal), EXPORT_SCALE, width, height];
    offsets.set(index, offset);
  });
  for (let index = 1; index <= listed; index++) markup[index] ??= 0;
  return { file: picture_file(atlas), markup, offsets };
}
