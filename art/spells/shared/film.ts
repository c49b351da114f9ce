// A spell's sprite as a film of free parts. Each part has a pose for every frame: where it is and what it shows, in
// pixels of the models from the point where the sprite stands.
import type { ProjectileTrack } from '../../../src/engine/resources/animation_data.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { combine, type Matrix, type Point } from '../../tools/shapes.ts';
import type { Room } from './clouds.ts';
import { at, each, frame, HOLD, hidden, shown, turned } from './keys.ts';
import { between } from './light.ts';
import { ROOT, type SpellSprite, type SpritePicture } from './sprite.ts';

export interface Drawing {
  /** The rectangle that the drawing covers, around its own origin. */
  room: Room;
  /** Stored pixels for each pixel of the models: a soft drawing needs few. */
  detail?: number;
  draw: (layer: Layer) => void;
}

export interface Pose {
  drawing?: Drawing;
  x?: number;
  y?: number;
  /** Degrees, clockwise. */
  turn?: number;
  width?: number;
  /** The same as the width when missing. */
  height?: number;
  /** Degrees by which the drawing is turned in itself before it is stretched. */
  spin?: number;
  /** Percent. */
  alpha?: number;
}

export interface FilmPart {
  name: string;
  /** The drawing that the part shows when its pose names no other. */
  drawing?: Drawing;
  /** Returns no pose while the part is invisible. */
  pose: (frame: number) => Pose | undefined;
}

export interface Film {
  name: string;
  /** The number of frames. The last one hides everything. */
  frames: number;
  /** The frame in which the spell takes hold. */
  hit: number;
  /**
   * Share of the normal speed at which the film plays after the hit. Below 1, `pose` is also called with frames that
   * are not whole numbers.
   */
  lingers?: number;
  /** From the front to the back. */
  parts: readonly FilmPart[];
  /** Parts that fly to the target, nose ahead, until the hit. The other parts appear where the flight ends. */
  flying?: readonly FilmPart[];
}

function picture_of({ room: [left, top, right, bottom], detail = 1, draw }: Drawing): SpritePicture {
  const offset: Point = [Math.floor(left * detail), Math.floor(top * detail)];
  return {
    offset,
    size: [Math.ceil(right * detail) - offset[0], Math.ceil(bottom * detail) - offset[1]],
    painted_at: [100 * detail, 100 * detail],
    draw: (layer) => draw_within(layer, at(0, 0, detail), () => draw(layer)),
  };
}

function place_of({ x = 0, y = 0, turn = 0, width = 1, height = Math.abs(width), spin }: Pose): Matrix {
  const place = turned(turn, x, y, width, height);
  return spin ? combine(place, turned(spin, 0, 0)) : place;
}

/** The end of the path along which a flight is keyed. The battle stretches this path to reach the target. */
const FAR = 4000;

function flight(link: number, { hit, frames }: Film, nose_ahead: 0 | 1): ProjectileTrack {
  return {
    ...{ type: 1, link, start_frame: 1, att_frame: hit, fin_frame: frames - 1 },
    ...{ start_x: 0, start_y: 0, fin_x: FAR, fin_y: 0 },
    ...{ scale_x: 1, scale_y: 1, tscale_x: 1, tscale_y: 1 },
    ...{ fix_angle: nose_ahead, angle_a: 0, angle_b: -1 },
  };
}

/** A carrier that holds all parts of a group, and how far along the path it is in each frame. */
interface Carrier {
  name: string;
  way: (frame: number) => number;
  nose_ahead: 0 | 1;
}

export function film_sprite(film: Film): SpellSprite {
  const { name, hit, lingers = 1, flying = [] } = film;
  const frames = Math.round(hit + (film.frames - hit) / lingers);
  const shown_in = (number: number) => (number > hit ? hit + (number - hit) * lingers : number);
  const parts = [...flying, ...film.parts];
  const carriers: Carrier[] = flying.length
    ? [
        { name: 'flight', way: (number) => between((number - 1) / (hit - 1)) ** 1.2, nose_ahead: 1 },
        { name: 'arrival', way: (number) => (number < hit ? 0 : 1), nose_ahead: 0 },
      ]
    : [];
  const first_carrier = parts.length + 1;
  const all = first_carrier + carriers.length;
  const root = all + 1;
  const parent_of = (index: number) =>
    carriers.length ? first_carrier + (index < flying.length ? 0 : 1) : all;

  // The battle can show a picture in only one part at a time, so each part has its own entries for its pictures.
  const drawn = new Map<Drawing, SpritePicture>();
  const numbers = parts.map(() => new Map<Drawing, number>());
  const pictures = new Map<number, SpritePicture>();
  function picture_number(part: number, drawing: Drawing): number {
    const own = numbers[part];
    if (!own.has(drawing)) {
      if (!drawn.has(drawing)) drawn.set(drawing, picture_of(drawing));
      own.set(drawing, root + pictures.size + 1);
      pictures.set(own.get(drawing)!, drawn.get(drawing)!);
    }
    return own.get(drawing)!;
  }

  function part_key(index: number, number: number): number[] {
    const { drawing: usual, pose } = parts[index];
    const found = number ? pose(shown_in(number)) : undefined;
    const drawing = found?.drawing ?? usual;
    const alpha = Math.round(found?.alpha ?? 100);
    if (!found || !drawing || alpha <= 0) return hidden(index + 1);
    return shown(index + 1, place_of(found), alpha, picture_number(index, drawing));
  }
  const keys_of = (number: number) => [
    ...parts.map((_, index) => part_key(index, number)),
    ...carriers.map(({ way }, index) => {
      const carrier = first_carrier + index;
      return number ? shown(carrier, at(FAR * way(number), 0), 100) : hidden(carrier);
    }),
    number ? shown(all, at(0, 0, 2.5), 100) : hidden(all),
  ];

  const everything = each(all, hidden);
  const magic = each(frames - 1, (number) => {
    const before = keys_of(number - 1).map(String);
    const changed = keys_of(number).filter((key, index) => String(key) !== before[index]);
    const events = { 1: { sound: `magic/${name}` }, [hit]: { attacker: 1 } }[number];
    const made = frame(changed, events);
    const tracks = carriers.map(({ nose_ahead }, index) => flight(first_carrier + index, film, nose_ahead));
    if (number === 1 && tracks.length) made[0] = [changed.length, 0, 0, tracks];
    return made;
  });

  return {
    name,
    parts: [
      ...parts.map((part, index) => ({ name: part.name, parent: parent_of(index), rest: at(0, 0) })),
      ...carriers.map((carrier) => ({ name: carrier.name, parent: all, rest: at(0, 0) })),
      { name: 'all', parent: root, scale: [250, 250], rest: at(0, 0, 2.5) },
      ROOT,
    ],
    order: [
      root,
      all,
      ...carriers.map((_, index) => first_carrier + index),
      ...parts.map((_, index) => index + 1),
    ],
    pictures,
    count: root + pictures.size,
    sequences: { cast: [0, frame(everything), HOLD], magic: [0, ...magic, frame(everything)] },
  };
}
