// A wooden puppet that uses everything a model can hold. Tests use it, and the model viewer offers it.
import {
  type AtlasMarkup,
  anim,
  type Frame,
  type FrameHeader,
  type ProjectileTrack,
  razmetka,
  type Sequence,
  type Skeleton,
  type SkeletonPart,
  statix,
} from '../resources/animation_data.ts';

export const PUPPET = 'puppetani';

interface Wood {
  name: string;
  at?: [x: number, y: number]; // place of the joint in its parent
  turn?: number; // degrees at rest
  size?: [width: number, height: number]; // of its picture
  joint?: [x: number, y: number]; // place of the joint in the picture
  colour?: string;
  hidden?: boolean;
  parts?: Wood[]; // from front to back
}

const limb = (name: string, at: [number, number], size: [number, number], parts: Wood[] = []): Wood => ({
  name,
  at,
  size,
  joint: [size[0] / 2, 5],
  colour: '#c99a5b',
  parts,
});

const weapon = (name: string, length: number, colour: string, hidden = false): Wood => ({
  name,
  size: [length, 12],
  joint: [8, 6],
  turn: -50,
  colour,
  hidden,
});

const puppet: Wood = {
  name: 'all',
  parts: [
    {
      name: 'arrow',
      at: [20, -100],
      hidden: true,
      parts: [
        { name: 'shaft', size: [60, 6], joint: [0, 3], colour: '#7a4a24' },
        { name: 'trail', size: [50, 4], joint: [50, 2], colour: '#ffe9a0' },
      ],
    },
    {
      name: 'telo',
      parts: [
        limb(
          'rhand',
          [-8, -128],
          [17, 40],
          [
            {
              name: 'fist',
              at: [0, 32],
              parts: [
                weapon('w2', 86, '#f0c04a', true),
                weapon('w1', 78, '#c6d0de', true),
                weapon('w0', 70, '#8d9bb2'),
              ],
            },
          ],
        ),
        { name: 'head', at: [6, -140], size: [36, 40], joint: [18, 36], colour: '#e0b47c' },
        { name: 'subtelo', at: [0, -92], size: [42, 56], joint: [21, 48], colour: '#b02730' },
        limb('rleg', [-8, -90], [18, 48], [limb('rshin', [0, 40], [16, 52])]),
        limb('lleg', [12, -90], [18, 48], [limb('lshin', [0, 40], [16, 52])]),
        limb('lhand', [16, -126], [15, 44]),
      ],
    },
  ],
};

/** A picture that no part owns: the head with closed eyes. Its atlas entry has a scale of its own. */
const blinking: Wood = { name: 'blink', size: [36, 40], joint: [18, 36], colour: '#d0a068' };

const parts: Record<string, number> = {};
const pictures: (Wood | undefined)[] = [];
const rest: number[][] = [];

function place_of({ at: [x, y] = [0, 0], turn = 0 }: Wood, more = 0): number[] {
  const angle = ((turn + more) * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return [cos, sin, -sin, cos, x, y];
}

/** Makes the skeleton. A part is numbered after the parts in its branch, but comes before them in the depth order. */
function make_skeleton(): Skeleton {
  const records: Record<number, SkeletonPart> = {};
  const depths: number[] = [];
  let count = 0;
  const add = (wood: Wood): number => {
    const place = depths.push(0) - 1;
    const children = (wood.parts ?? []).map(add);
    const part = ++count;
    depths[place] = part;
    for (const child of children) records[child].parent = part;
    const [a, b, c, d, tx, ty] = place_of(wood);
    const [x = 0, y = 0] = wood.joint ?? [];
    records[part] = {
      name: wood.name,
      parent: 0,
      a,
      b,
      c,
      d,
      tx,
      ty,
      sdx: -x,
      sdy: -y,
      bxscale: 100,
      byscale: 100,
      _visible: wood.hidden ? 0 : 1,
      _alpha: 100,
    };
    parts[wood.name] = part;
    pictures[part] = wood.size && wood;
    rest[part] = [a, b, c, d, tx, ty];
    return part;
  };
  add({ name: 'image_mc', parts: [puppet] });
  Object.assign(records[count], { a: 0.4, d: 0.4, bxscale: 40, byscale: 40 });
  // Undoes the scale above: everything is drawn at its stored size, and the limbs' places are in atlas pixels
  Object.assign(records[count - 1], { a: 2.5, d: 2.5, bxscale: 250, byscale: 250 });
  pictures[count + 1] = blinking;
  const { w0, w1, w2 } = parts;
  return {
    ...records,
    c_length: count,
    depths: [count, ...depths],
    nano_arts: { w: [[w0, w1, w2]] },
    walkspeed: 12,
    obj_scale: 40,
    weapontip: 0,
    arrowtip: 1,
  };
}

/** For each part by name its turn in degrees, or a whole frame entry, as for the arrow. Undefined hides the part. */
type Pose = Record<string, number | number[] | undefined>;

const woods = new Map<string, Wood>();
const remember = (wood: Wood): void => {
  woods.set(wood.name, wood);
  wood.parts?.forEach(remember);
};

function key_entries(pose: Pose): number[][] {
  return Object.entries(pose).map(([name, key]) => {
    const part = parts[name];
    if (key === undefined) return [part, 0, 0, 0, 0, 0, 0, 0];
    return [part, ...(Array.isArray(key) ? key : [...place_of(woods.get(name)!, key), 1])];
  });
}

type Events = Omit<Frame, number>;

/** Makes a sequence of `length` poses and a closing frame. */
function sequence(
  length: number,
  pose: (frame: number, way: number) => Pose,
  events: Record<number, Events> = {},
  header: (frame: number) => unknown[] = () => [],
): Sequence {
  const frames: Frame[] = [];
  for (let frame = 1; frame <= length; frame++) {
    const entries = key_entries(pose(frame, frame / length));
    const all = [[entries.length, ...header(frame)] as FrameHeader, ...entries];
    frames.push(events[frame] ? { ...all, ...events[frame] } : (all as unknown as Frame));
  }
  return [0, ...frames, [[0]] as unknown as Frame];
}

const swing = (way: number) => Math.sin(way * Math.PI);

const strike = (reach: number) =>
  sequence(
    16,
    (_, way) => ({ rhand: way < 0.4 ? -reach * way : -reach * swing(way), telo: 14 * swing(way) }),
    { 5: { sound: 'attack/medium_weapon', sound_vol: 50 }, 8: { attacker: 1 } },
  );

const track = (changes: Partial<ProjectileTrack>): ProjectileTrack => ({
  link: parts.arrow,
  type: 1,
  start_frame: 8,
  fin_frame: 24,
  att_frame: 24,
  fix_angle: 1,
  start_x: 20,
  start_y: -100,
  fin_x: 3000,
  fin_y: -100,
  angle_a: 0,
  angle_b: -1,
  ...changes,
});

const beam: Partial<ProjectileTrack> = { type: 2, molnia: 1, lstyle: [4, 0xaaccff, 1] };

function make_sequences(): Record<string, Sequence> {
  const stride = (frame: number) => 30 * Math.sin((frame * Math.PI) / 8);
  const fly = (frame: number) =>
    frame < 8 || frame > 24 ? undefined : [1, 0, 0, 1, 20 + (2980 * (frame - 8)) / 16, -100, 1];
  const fall = (frame: number) => ({ telo: -11 * frame, head: -4 * frame, rhand: 6 * frame });
  const falling = sequence(8, fall, {
    1: { sound: 'death/death_footman', sound_back: 1 },
    5: { sound: 'fall/medium' },
  });
  return {
    die: [...falling, [[0]] as unknown as Frame],
    back: sequence(8, (_, way) => ({ telo: -16 * swing(way) }), { 1: { sound: 'udar', sound_back: 1 } }),
    free1: sequence(30, (frame, way) => ({
      head: frame > 10 && frame < 14 ? [...place_of(woods.get('head')!), 1, 100, pictures.length - 1] : 0,
      lhand: 12 * swing(way),
    })),
    free2: sequence(24, (_, way) => ({ rhand: -70 * swing(way), head: -10 * swing(way) })),
    stopwalk: sequence(
      4,
      () => ({ rleg: 0, lleg: 0, rhand: 0 }),
      {},
      (frame) => [0, 12 + 5 * frame],
    ),
    walk: sequence(
      16,
      (frame) => ({ rleg: stride(frame), lleg: -stride(frame), rhand: -stride(frame) / 2 }),
      { 8: { swalk: 1, sound: 'step' }, 16: { swalk: 1, sound: 'step', goto: 0 } },
      (frame) => [0, 32 - frame],
    ),
    shoot: sequence(
      28,
      (frame, way) => ({ lhand: -90 * swing(way), arrow: fly(frame) }),
      { 8: { sound: 'attack/bowtetiva' }, 24: { attacker: 1 } },
      (frame) => (frame === 1 ? [0, 0, [track({})]] : []),
    ),
    cast: sequence(
      20,
      (frame, way) => ({
        lhand: -150 * swing(way),
        arrow: frame < 6 || frame > 14 ? undefined : [0.2, 0, 0, 0.2, 20, -150, 1, 100],
      }),
      { 6: { waiting_start: 1 }, 10: { attacker: 1 } },
      (frame) => (frame === 1 ? [0, 0, [track({ ...beam, start_frame: 6, fin_frame: 14 })]] : []),
    ),
    attack2: strike(170),
    attack: strike(110),
  };
}

const GAP = 2;

/** Makes the markup of the atlas, in which the pictures stand side by side. */
function make_markup(): AtlasMarkup {
  const markup: AtlasMarkup = [pictures.length - 1];
  let left = GAP;
  for (let picture = 1; picture < pictures.length; picture++) {
    const wood = pictures[picture];
    if (!wood?.size) {
      markup[picture] = 0;
      continue;
    }
    const [x, y] = wood.joint!;
    const scale = wood === blinking ? 100 : 0;
    markup[picture] = [left, GAP, -x, -y, scale, scale, 40, ...wood.size];
    left += wood.size[0] + GAP;
  }
  return markup;
}

/** Puts the puppet into the tables as if its data file had been read. */
export function make_puppet(): void {
  remember(puppet);
  statix[PUPPET] = make_skeleton();
  anim[PUPPET] = make_sequences();
  razmetka[PUPPET] = make_markup();
}

export function paint_puppet(): HTMLCanvasElement {
  const atlas = document.createElement('canvas');
  const entries = razmetka[PUPPET]!.filter((entry) => Array.isArray(entry));
  atlas.width = Math.max(...entries.map(([x, , , , , , , width]) => x + width)) + GAP;
  atlas.height = Math.max(...entries.map(([, y, , , , , , , height]) => y + height)) + GAP;
  const pen = atlas.getContext('2d')!;
  razmetka[PUPPET]!.forEach((entry, picture) => {
    if (!Array.isArray(entry)) return;
    const [x, y, , , , , , width, height] = entry;
    const shade = pen.createLinearGradient(x, y, x + width, y + height);
    shade.addColorStop(0, '#fff4d8');
    shade.addColorStop(0.35, pictures[picture]!.colour!);
    shade.addColorStop(1, '#2a1a18');
    pen.fillStyle = shade;
    pen.strokeStyle = '#2a1a18';
    pen.lineWidth = Math.min(2, height / 4);
    pen.beginPath();
    pen.roundRect(x + 1, y + 1, width - 2, height - 2, Math.min(width, height) / 2.5);
    pen.fill();
    pen.stroke();
  });
  return atlas;
}
