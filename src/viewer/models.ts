// The models that the programs under `art/` draw, and the puppet, which doesn't need them.

import { has_frames, header_of } from '../engine/figures/frames.ts';
import { make_puppet, PUPPET, paint_puppet } from '../engine/figures/synthetic_model.ts';
import { anim, type Frame, statix } from '../engine/resources/animation_data.ts';
import { image_obj } from '../engine/resources/load_images.ts';

const programs = Object.keys(import.meta.glob(['/art/models/*.ts', '!/art/models/*.test.ts']));

export const models = [...programs.map((path) => path.split('/').at(-1)!.replace('.ts', '')), PUPPET];

/** A new version with every reload of the page, so that a redrawn figure shows at once. */
export const version = Date.now();

/** Puts the puppet into the tables as if it had been loaded. */
export function prepare_puppet(): void {
  make_puppet();
  image_obj[PUPPET] = { image: paint_puppet() as never, link: '', loaded: true, numTries: 0, objs: [] };
}

/** Returns the names of a model's sequences. Rising is dying played backwards. */
export function sequences_of(model: string): string[] {
  const sequences = anim[model] ?? {};
  const names = Object.keys(sequences).filter((name) => has_frames(sequences[name]));
  return names.includes('die') ? [...names, 'rise'] : names;
}

export const frame_count = (model: string, sequence: string): number =>
  (anim[model]?.[sequence === 'rise' ? 'die' : sequence]?.length ?? 1) - 1;

/** Returns true when something flies at the target in this sequence. */
export const is_shot = (model: string, sequence: string): boolean =>
  header_of(anim[model]?.[sequence]?.[1] ?? 0)?.[3] !== undefined;

/** Returns the classes of armament that a model shows: weapon, armour, initiative. */
export function armaments_of(model: string): ('w' | 'a' | 'i')[] {
  const arts = statix[model]?.nano_arts;
  if (!arts || Array.isArray(arts)) return [];
  return (['w', 'a', 'i'] as const).filter((art_class) => arts[art_class]);
}

export interface FrameEvent {
  frame: number;
  kind: 'sound' | 'blow' | 'spell' | 'stride' | 'loop';
  text: string;
}

/** Returns what happens in a sequence, frame by frame. */
export function events_of(model: string, sequence: string): FrameEvent[] {
  const events: FrameEvent[] = [];
  for (let frame = 1; frame <= frame_count(model, sequence); frame++) {
    const { sound, sound_vol, sound_back, attacker, waiting_start, swalk, goto } = (anim[model]?.[sequence]?.[
      frame
    ] ?? {}) as Frame;
    if (sound) {
      const received = sound_back ? ', as a blow received' : '';
      events.push({ frame, kind: 'sound', text: `${sound} ${sound_vol ?? 100} %${received}` });
    }
    if (attacker) events.push({ frame, kind: 'blow', text: 'the blow lands' });
    if (waiting_start) events.push({ frame, kind: 'spell', text: 'the spell starts' });
    if (swalk) events.push({ frame, kind: 'stride', text: 'mid-stride' });
    if (goto !== undefined) events.push({ frame, kind: 'loop', text: `on with frame ${goto + 1}` });
  }
  return events;
}
