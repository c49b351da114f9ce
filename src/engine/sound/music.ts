// The battle's music: a theme and its start part, chosen by the first battle of the page that has music.
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { type LoopingMusic, make_looping_music } from './looping_music.ts';
import { fetch_sound } from './sound_file.ts';

const music_ver = 2;
const THEMES = 12;

let music: LoopingMusic | undefined;

export const get_music_volume = (): number => (battle.music_volume / 100) ** 2;

/** Chooses the theme and the start part by the battle's number. Without one, the armies' factions decide. */
export function choose_music(warid: number, factions: number[], btype: number) {
  if (is_tutorial(btype)) return { theme: 1, start_part: 1 };
  const sum = factions.reduce((total, faction, army) => total + faction * Math.sqrt(army), 0);
  const number = warid > 0 ? warid : Math.round(sum);
  return { theme: (number % THEMES) + 1, start_part: (Math.floor(number / 10) % THEMES) + 1 };
}

/** Starts the battle's music. Later battles on the same page continue with the theme. */
export function preload_music() {
  if (!battle.soundeff || !battle.music_volume) return;
  if (music) music.leave_start_part();
  else music = load_music();
  if (shell.battle_screen_shown) play_music();
}

let music_paused = false; // true while it is paused because the page is hidden

/** Starts the music, or continues it where it was paused. On a hidden page it waits until the page is shown. */
export function play_music() {
  battle.current_music_id = 'battle_music';
  music_paused = document.hidden;
  if (!music_paused) music?.play();
}

/** Pauses the music. `current_music_id` stays set. */
export const stop_music = () => music?.pause();

/** Pauses the music while the page is hidden. It is called once a second. */
export function check_active_music(): void {
  if (!battle.soundeff || !battle.current_music_id || document.hidden === music_paused) return;
  music_paused = document.hidden;
  if (music_paused) stop_music();
  else play_music();
}

/** Applies `music_volume`. Call it when the setting has changed. */
export const update_music_volume = () => music?.set_volume(get_music_volume());

function load_music(): LoopingMusic {
  const factions = battle.umelka.slice(0, 7).map((skills) => skills[0]);
  const { theme, start_part } = choose_music(battle.warid, factions, battle.btype);
  const file = (name: string) => fetch_sound(`${battle.sndpath}snd/music/${name}.mp3?v=${music_ver}`);
  return make_looping_music(
    file(`Battle_Theme_${theme}`),
    file(`Battle_Start_${start_part}`),
    () => !battle.inserted,
    get_music_volume(),
  );
}
