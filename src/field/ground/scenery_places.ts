// Scatters flowers over the field and bushes and mist around it. The order of the random numbers decides how a battle
// looks, so some numbers are drawn although nothing uses them.
import { NEWKZS } from '../../battle/rules/battle_type_names.ts';
import { getbtype } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { type FieldPlace, getxa, getxa_from } from '../geometry.ts';
import { field } from '../state.ts';
import type { ScenePicture } from './ground.ts';
import { rand1 } from './scenery_random.ts';

export interface ScenePlace {
  picture: ScenePicture;
  place: FieldPlace; // in cells, so that the picture stays among the same cells when the window changes
}

export interface BushPlace extends ScenePlace {
  in_back: boolean; // behind the field; the others stand beside it, further in front
  mist?: { xscale: number; yscale: number; opacity: number; rotation: number };
}

const most_flowers = 40;
const most_bushes = 40;
const bushes_on_phones = 20;
const step_up = 50; // stage px

const one_of = <T>(list: T[]): T => list[Math.floor(rand1() * list.length)];

/** Returns the scale of pictures on the ground, which shrink less than the field does. */
export const ground_scale = (scaling: number): number => (scaling < 1 ? Math.sqrt(scaling) : scaling);

export function scatter_flowers(pictures: ScenePicture[], scaling: number): ScenePlace[] {
  const scale = ground_scale(scaling);
  const count = pictures.length ? Math.floor(most_flowers * Math.min(1, scale)) : 0;
  const top = getxa(0, 0).y[0];
  const bottom = getxa(0, battle.defyn).y[0];
  return Array.from({ length: count }, () => {
    const picture = one_of(pictures);
    const y = top + rand1() * Math.max(0, bottom - top - picture.crop.height * scale);
    const row = getxa_from(0, y).y;
    const left = getxa(1, row).x[0];
    const right = getxa(battle.defxn - 2, row).x[1] - picture.crop.width * scale;
    return { picture, place: getxa_from(left + rand1() * (right - left), y) };
  });
}

/** Terrains with a road in the middle. Bushes behind the field keep clear of it. */
const roads = ['road', 'trail', 'necrtrail', 'bridge', 'bridge2', '2bridges'].map((name) => `land_${name}`);

export function scatter_bushes(bushes: ScenePicture[], mists: ScenePicture[]): BushPlace[] {
  const walled_in = getbtype(battle.btype) === NEWKZS && battle.iswalls;
  const wanted = battle.android ? bushes_on_phones : most_bushes;
  const count = bushes.length && !battle.no_trees && !walled_in ? wanted : 0;
  const lowest_behind = getxa(0, 0).yc + field.pole_height / battle.defyn / 4;

  const points = draw_feet(count).map((y) => ({ x: 0, y }));
  const places: BushPlace[] = points.map((point) => {
    const picture = one_of(bushes);
    const in_back = point.y <= lowest_behind;
    if (in_back) point.x = behind_field();
    else Object.assign(point, beside_field(point.y, lowest_behind));
    rand1();
    return { picture, place: getxa_from(point.x, point.y), in_back };
  });
  if (!mists.length) return places;
  // Each patch of mist lies where a bush stands
  return places.concat(
    points.map((point) => {
      const picture = one_of(mists);
      behind_field();
      const xscale = ((rand1() * 40 + 60) / 1.5 / 100) * 2 * battle.sub_scale * battle.sub_scale2;
      rand1();
      const opacity = (rand1() * 40 + 30) / 100;
      const mist = { xscale, yscale: xscale / 2, opacity, rotation: rand1() * 360 };
      return { picture, place: getxa_from(point.x, point.y), in_back: true, mist };
    }),
  );
}

/**
 * Returns where the bushes' feet stand, as y in stage px, from the back to the front. About half of them are kept
 * behind the field.
 */
function draw_feet(count: number): number[] {
  const { defxn, defyn, scr_top, iscastle, no_kust } = battle;
  const highest = scr_top + field.pole_height / (2 * defyn);
  const behind = getxa(0, 0).yc;
  const lowest = getxa(defxn - 1, iscastle || no_kust ? 2 : defyn).yc;
  const feet = Array.from({ length: count }, () => {
    const end = rand1() < 0.5 ? lowest : behind;
    return highest + rand1() * (end - highest);
  });
  return feet.sort((a, b) => a - b);
}

function behind_field(): number {
  const { scr_left, stage_width, iscastle } = battle;
  const right = iscastle ? getxa(7, 0).xc : stage_width;
  const x = scr_left + rand1() * (right - scr_left);
  if (!roads.includes(battle.land_id)) return x;
  const roadside = getxa(1, 0).xc - scr_left;
  return rand1() < 0.5 ? stage_width - rand1() * roadside : scr_left + rand1() * roadside;
}

/**
 * Finds a place for a bush beside the field. Where the stage is too narrow for it, the bush moves up, where the field
 * is narrower, and tries again.
 */
function beside_field(foot: number, lowest_behind: number): { x: number; y: number } {
  const { defxn, scr_left, stage_width } = battle;
  const on_the_right = rand1() < 0.5 && !battle.iscastle;
  for (let y = foot; ; ) {
    const row = getxa_from(0, y).y;
    const edge = on_the_right ? getxa(defxn, row).x[0] : getxa(-1, row).x[1];
    const [left, right] = on_the_right ? [edge, stage_width] : [scr_left, edge];
    const x = left + rand1() * (right - left);
    const is_outside = on_the_right ? x > stage_width : x < 0;
    if (!is_outside) return { x, y };
    y -= step_up;
    if (y <= lowest_behind) return { x, y };
  }
}
