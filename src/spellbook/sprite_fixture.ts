// For tests: spells with pictures that need no loading. Every sequence takes six frames and strikes with the third.
import { operations } from '../battle/operations.ts';
import { battle } from '../battle/state.ts';
import { Make_Sprite } from '../engine/draw/make_nodes.ts';
import { empty_frames } from '../engine/figures/figure_fixture.ts';
import { make_puppet, PUPPET } from '../engine/figures/synthetic_model.ts';
import { anim, razmetka, type Sequence, statix } from '../engine/resources/animation_data.ts';
import { image_obj } from '../engine/resources/load_images.ts';
import { scene } from '../field/scene.ts';
import { open_quiet_field } from '../playback/playback_fixture.ts';
import { set_spell_data } from './sprites/set_spell_data.ts';

export function open_magic_field(): void {
  open_quiet_field();
  operations.check_initialized = () => true;
  Object.assign(scene, { subpath: 'i/', unit_layer: Make_Sprite(), obj_z_array: [], non_obj_z_array: [] });
}

const any_sequence = new Proxy<Record<string, Sequence>>(
  {},
  { get: () => empty_frames(6, { 3: { attacker: 1 } }) },
);

/** Makes the base sprites of these models. */
export function give_pictures(...models: string[]): void {
  make_puppet();
  for (const model of models) {
    statix[model] = statix[PUPPET];
    razmetka[model] = razmetka[PUPPET];
    anim[model] = any_sequence;
    image_obj[model] = { link: '', loaded: true, numTries: 0, objs: [] };
    set_spell_data(model, '', false, 0, 0, false);
  }
}

/** Returns the sprites that are playing or waiting for their caster. */
export const busy_sprites = () =>
  Object.values(battle.spells).filter(({ doing, obj_caster }) => doing || obj_caster);
