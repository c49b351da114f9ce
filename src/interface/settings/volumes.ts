// The two volumes, from 0 to 100. The page's sliders also store the player's choice.
import { setCookies } from '../../battle/page/cookies.ts';
import { battle } from '../../battle/state.ts';
import { preload_music, update_music_volume } from '../../engine/sound/music.ts';

/** Sets the volume of sounds. Those that are already playing keep theirs. */
export function sound_volume_update(volume: number, store = false): void {
  battle.sound_volume = volume;
  if (store) setCookies('combat_sound_volume', volume);
}

export function music_volume_update(volume: number, store = false): void {
  const was_silent = battle.music_volume === 0;
  battle.music_volume = volume;
  if (was_silent && volume > 0) preload_music(); // at volume 0 it isn't even loaded
  update_music_volume();
  if (store) setCookies('combat_music_volume', volume);
}
