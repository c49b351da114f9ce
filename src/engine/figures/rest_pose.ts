// Builds the rest pose of a model from its skeleton, and the small skeleton of a stone from that of its terrain.
import { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { Skeleton } from '../resources/animation_data.ts';
import type { RestPart, RestPose } from './figure.ts';

const rest_poses = new WeakMap<Skeleton, RestPose>();

/** Returns the rest pose of a skeleton. All figures of the model share it, so treat it as read-only. */
export function rest_pose(skeleton: Skeleton): RestPose {
  const known = rest_poses.get(skeleton);
  if (known) return known;
  const parts: RestPart[] = [];
  for (let part = 1; part <= skeleton.c_length; part++) {
    const record = skeleton[part];
    parts[part] = {
      curframe: record.curframe ?? 0,
      matrix: new MatrixTransform().set(record.a, record.b, record.c, record.d, record.tx, record.ty),
      _visible: record._visible ? 1 : 0,
      _alpha: record._alpha ?? 100,
      name: record.name,
      parent: record.parent,
      sdx: record.sdx,
      sdy: record.sdy,
      _xscale: record.bxscale,
      _yscale: record.byscale,
    };
  }
  const { depths, obj_scale, c_length } = skeleton;
  const places: number[] = [];
  for (let position = 1; position <= c_length; position++) places[depths[position]] = position;
  const pose = { parts, depths, places, obj_scale, c_length };
  rest_poses.set(skeleton, pose);
  return pose;
}

/** Armament levels, 0 to 2, for the classes weapon, armour and initiative. */
export interface ArtLevels {
  w: number;
  a: number;
  i: number;
}

/** Returns, by part, the forced visibility of the parts that the levels of armament show (1) or hide (0). */
export function art_parts(skeleton: Skeleton, levels: ArtLevels): (0 | 1 | undefined)[] {
  const hide: (0 | 1 | undefined)[] = [];
  const arts = skeleton.nano_arts;
  if (!arts || Array.isArray(arts)) return hide;
  for (const art_class of ['w', 'a', 'i'] as const) {
    for (const by_level of arts[art_class] ?? []) {
      by_level.forEach((part, level) => {
        if (part) hide[part] = level === levels[art_class] ? 1 : 0;
      });
    }
  }
  return hide;
}

/**
 * Returns the skeleton of one stone of a terrain: the stone's part, the part below it, and the part with its picture.
 * `attach_stone` chooses among the terrain's kinds of stone.
 */
export function stone_skeleton(terrain: Skeleton, attach_stone: number, sub_scale: number): Skeleton {
  const kinds = terrain.numstones ?? 1;
  const name = kinds === 1 ? 'stone1' : `stone${(attach_stone % kinds) + 1}`;
  let top = terrain.c_length;
  while (top > 3 && terrain[top].name !== name) top--;
  return {
    1: { ...terrain[top], parent: 0 },
    2: { ...terrain[top - 1], parent: 1 },
    3: { ...terrain[top - 2], parent: 2, curframe: top - 2 },
    c_length: 3,
    depths: [3, 1, 2, 3],
    nano_arts: [0],
    walkspeed: 1,
    obj_scale: 100 / sub_scale,
  };
}
