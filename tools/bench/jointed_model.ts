// A model of 30 parts that all move in every frame, and its atlas.
import {
  type AtlasMarkup,
  anim,
  type Frame,
  razmetka,
  type Sequence,
  type Skeleton,
  type SkeletonPart,
  statix,
} from '../../src/engine/resources/animation_data.ts';

export const JOINTED = 'jointedani';
export const PARTS = 30;
const FRAMES = 24;
const SIZE = 40; // of a picture
const COLUMNS = 6;

/**
 * Returns the part on which a part hangs. Part 30 is the root. Five limbs of five parts and one of four hang on it.
 * Within a limb each part hangs on the one with the next higher number.
 */
const parent_of = (part: number) => (part === PARTS ? 0 : part % 5 === 0 ? PARTS : part + 1);

export function make_jointed_model(): void {
  const parts: Record<number, SkeletonPart> = {};
  for (let part = 1; part <= PARTS; part++) {
    const root = part === PARTS;
    parts[part] = {
      name: `part${part}`,
      parent: parent_of(part),
      a: 1,
      b: 0,
      c: 0,
      d: 1,
      tx: root ? 0 : 14,
      ty: root ? -60 : 14,
      sdx: -SIZE / 2,
      sdy: -SIZE / 2,
      bxscale: 100,
      byscale: 100,
      _visible: 1,
      _alpha: 100,
    };
  }
  const depths = [PARTS, ...Array.from({ length: PARTS }, (_, index) => PARTS - index)];
  statix[JOINTED] = {
    ...parts,
    c_length: PARTS,
    depths,
    nano_arts: [0],
    walkspeed: 10,
    obj_scale: 40,
  } as Skeleton;

  const walk: Sequence = [0];
  for (let frame = 1; frame <= FRAMES; frame++) {
    const entries = Array.from({ length: PARTS - 1 }, (_, index) => {
      const angle =
        0.4 * Math.sin((2 * Math.PI * frame) / FRAMES + index) + (index % 5 === 4 ? index / 4 : 0);
      const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
      return [index + 1, cos, sin, -sin, cos, 14, 14, 1];
    });
    const all = [[entries.length], ...entries];
    walk.push((frame === FRAMES ? { ...all, goto: 0 } : all) as Frame);
  }
  anim[JOINTED] = { walk };
  razmetka[JOINTED] = [
    PARTS,
    ...Array.from({ length: PARTS }, (_, index) => atlas_entry(index)),
  ] as AtlasMarkup;
}

const atlas_entry = (index: number) => {
  const [x, y] = [(index % COLUMNS) * SIZE, Math.floor(index / COLUMNS) * SIZE];
  return [x, y, -SIZE / 2, -SIZE / 2, 0, 0, 40, SIZE, SIZE];
};

export function paint_jointed_model(): HTMLCanvasElement {
  const atlas = document.createElement('canvas');
  atlas.width = COLUMNS * SIZE;
  atlas.height = Math.ceil(PARTS / COLUMNS) * SIZE;
  const pen = atlas.getContext('2d')!;
  for (let index = 0; index < PARTS; index++) {
    const [x, y] = atlas_entry(index);
    pen.fillStyle = `hsl(${index * 12} 60% 50%)`;
    pen.beginPath();
    pen.ellipse(x + SIZE / 2, y + SIZE / 2, SIZE / 2 - 2, SIZE / 5, 0.8, 0, 7);
    pen.fill();
  }
  return atlas;
}
