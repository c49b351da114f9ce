// Plays and preloads the sound effects of the battle.
import type { BattleObject } from '../../battle/battle_object.ts';
import { _REGWAR1 } from '../../battle/rules/battle_type_names.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { anim, sounds, statix } from '../resources/animation_data.ts';
import { load_sound, play_effect, type SoundObject, snds } from './effects.ts';
import { blow_sound, type Damager } from './sound_choice.ts';
import { is_step, named_sounds, type SoundSource, sound_sources, step_source } from './sound_ids.ts';

const sound_ver = 2;

/** The ids of the sounds that `preload_sounds` loads. The list only grows. */
export const sounds_to_load = named_sounds();

/** Alternates between 0 and 1, for the two feet. */
let cstep = 0;

export const get_sound_volume = (): number => (battle.sound_volume / 100) ** 2;

/**
 * Plays the effect `id` for the battle object `curobj` (0: none) at `vol` percent. With `back` it is the sound of a
 * blow that the object received.
 */
export function playsound(curobj: number, id: string | 0 | undefined, vol: number, back?: number | boolean) {
  if (!id || (!battle.soundeff && id !== 'readysound')) return;
  initsound(id);
  if (!shell.battle_screen_shown) return; // the battle goes on behind the app's main menu
  if (!shell.kdv_app_client && battle.btype === _REGWAR1 && !battle.reg_dalee) return;
  const heard = back ? blow_sound(id, damager_of(battle.obj[curobj])) : id;
  if (!heard) return;
  const sound = get_sound(is_step(heard) ? next_step(heard) : sound_sources(heard, battle)[0]);
  play_effect(sound, Math.min(1, (sound.volumedef / 100) * (vol / 100) * get_sound_volume()));
}

/** Loads all sounds that playing `id` may need. */
export function initsound(id: string | 0) {
  if (id) for (const source of sound_sources(id, battle)) get_sound(source);
}

/** Queues the cues of a model for loading, once. Spells come without a list of them. */
export function add_sounds(model: string) {
  const cues = sounds[model] ?? cues_of_frames(model);
  if (!cues) return;
  const known = new Set(sounds_to_load);
  for (const cue of cues) if (cue && !known.has(cue)) sounds_to_load.push(cue);
  sounds[model] = 0;
  if (battle.was_preload) preload_sounds();
}

function cues_of_frames(model: string): Set<string> {
  const frames = Object.values(anim[model] ?? {}).flatMap((sequence) => sequence ?? []);
  return new Set(frames.flatMap((frame) => (frame ? (frame.sound ?? []) : [])));
}

export function preload_sounds() {
  if (battle.soundeff) for (const id of sounds_to_load) initsound(id);
}

const get_sound = ({ key, file, volumedef }: SoundSource): SoundObject =>
  snds[key] ?? load_sound(key, `${battle.sndpath}snd/${file}.mp3?v=${sound_ver}`, volumedef);

function next_step(id: string): SoundSource {
  cstep = 1 - cstep;
  return step_source(id, battle.stepSound, 2 * Math.floor(Math.random() * 4) + 1 + cstep);
}

/** Returns the object that struck `object` last, if any. */
function damager_of(object: BattleObject | undefined): Damager | undefined {
  const damager = battle.obj[object?.ldamaged ?? 0];
  if (!damager) return undefined;
  const { weapontip, arrowtip } = statix[damager.filename] ?? {};
  const doing = object?.last_blow || damager.doing; // in a fast battle the damager may be at rest again
  return { doing, by_spell: Boolean(object?.magicdamage), weapontip, arrowtip };
}
