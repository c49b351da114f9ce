// Raises the events of a frame: the blow lands, the spell begins, a walk reaches mid-stride, a sound is heard.
import { battle } from '../../battle/state.ts';
import type { Frame } from '../resources/animation_data.ts';
import { playsound } from '../sound/playsound.ts';
import type { Figure } from './figure.ts';
import { stop_sequence } from './sequence_end.ts';

export function raise_events(figure: Figure, name: string, frame: Frame, no_sound: boolean): void {
  const casting = name.startsWith('cast');
  if (frame.attacker && (!casting || figure.fire_attack)) {
    figure.attacker = 1;
    const releasing = figure.magic_spell && battle.obj[figure.obj_attacker ?? 0];
    if (releasing) releasing.attacker = 1;
  }
  if (frame.sound && battle.soundeff && !no_sound && !figure.back_frame) {
    playsound(figure.obj_index, frame.sound, frame.sound_vol ?? 100, frame.sound_back ?? 0);
  }
  if (frame.waiting_start || (figure.no_magic && frame.attacker && casting)) {
    if (figure.traits?.portal) stop_sequence(figure);
    if (figure.no_magic) figure.attacker = 1;
    else figure.cast_start = 1;
  }
  if (frame.swalk) figure.stage = 2;
}
