import { beforeEach, expect, test, vi } from 'vitest';
import type { BattleObject } from '../../battle/battle_object.ts';
import { shell } from '../../battle/shell_border.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { anim, type Skeleton, sounds, statix } from '../resources/animation_data.ts';
import type { SoundObject } from './effects.ts';
import { add_sounds, playsound, preload_sounds } from './playsound.ts';

const { snds, loaded, played } = vi.hoisted(() => ({
  snds: {} as Record<string, SoundObject>,
  loaded: [] as string[],
  played: [] as [id: string, volume: number][],
}));

vi.mock('./effects.ts', () => ({
  snds,
  load_sound(id: string, address: string, volumedef: number) {
    loaded.push(address);
    snds[id] = { id, volumedef } as SoundObject;
    return snds[id];
  },
  play_effect: ({ id }: SoundObject, volume: number) => played.push([id, volume]),
}));

beforeEach(() => {
  back_to_load_values();
  Object.assign(battle, { soundeff: 1, sound_volume: 100 });
  Object.assign(shell, { kdv_app_client: true, battle_screen_shown: true });
  for (const id of Object.keys(snds)) delete snds[id];
  loaded.length = 0;
  played.length = 0;
});

test('the volume is the requested one by the sound’s own and the setting, at most 1', () => {
  playsound(0, 'luck', 70);
  playsound(0, 'horse', 100);
  battle.sound_volume = 50;
  playsound(0, 'luck', 100);
  expect(played).toEqual([
    ['luck', 0.7],
    ['run/horse_trava', 1],
    ['luck', 0.25],
  ]);
  expect(loaded).toEqual(['snd/other/luck.mp3?v=2', 'snd/run/horse_trava.mp3?v=2']);
});

test('with effects off only the ready sound is heard', () => {
  battle.soundeff = 0;
  playsound(0, 'luck', 70);
  playsound(0, 'readysound', 60);
  expect(played).toEqual([['readysound', 0.6]]);
});

test('outside the app the first battle is silent until its mission is read', () => {
  shell.kdv_app_client = false;
  battle.btype = 86;
  playsound(0, 'luck', 70);
  battle.reg_dalee = 1;
  playsound(0, 'rune', 70);
  expect(played.map(([id]) => id)).toEqual(['rune']);
});

test('a battle behind another screen of the app is silent, but loads its sounds', () => {
  shell.battle_screen_shown = false;
  playsound(0, 'luck', 70);
  expect([loaded.length, played]).toEqual([1, []]);
});

test('steps alternate between two sets of files and sound like the ground of the battle', () => {
  for (let step = 0; step < 4; step++) playsound(1, 'step2', 100);
  const numbers = played.map(([id]) => Number(id.replace('step/hoof_grass-0', '')));
  expect(numbers.map((number) => number % 2)).toEqual([0, 1, 0, 1]);
  expect(played[0][1]).toBe(0.5);
  expect(loaded).toHaveLength(8);

  battle.stepSound = 'snow';
  playsound(1, 'step2', 100);
  expect(played[4][0]).toMatch(/^step\/hoof_snow-0[1-8]$/);
});

test('a blow sounds like the weapon of the one who dealt it, a spell like none, but its victim cries out', () => {
  statix.orcani = { weapontip: 1 } as Skeleton;
  battle.obj = {
    1: { ldamaged: 2 } as BattleObject,
    2: { filename: 'orcani', doing: 'attack', ldamaged: -3 } as BattleObject,
    3: { ldamaged: 2, magicdamage: 'Arcane fist' } as BattleObject,
    4: { ldamaged: 5, last_blow: 'shoot' } as BattleObject,
    5: { filename: 'orcani', doing: '' } as BattleObject, // its shot has ended already
  };
  for (const struck of [1, 2, 3, 4]) playsound(struck, 'udar', 100, 1);
  playsound(3, 'hit/hit_orc', 100, 1);
  expect(played).toEqual([
    ['udar2', 1],
    ['udar4', 1],
    ['hit/hit_orc', 1],
  ]);
});

test('the cues of a model join what is loaded ahead, once', () => {
  sounds.orcani = ['step', 'luck', 0, 'hit/hit_orc'];
  add_sounds('orcani');
  expect(sounds.orcani).toBe(0);
  expect(loaded).toEqual([]);
  preload_sounds();
  expect(loaded).toHaveLength(19 + 8 + 1);
  preload_sounds();
  expect(loaded).toHaveLength(28);

  battle.was_preload = true;
  sounds.wolfani = ['death/wolf'];
  add_sounds('wolfani');
  expect(loaded[28]).toBe('snd/death/wolf.mp3?v=2');

  anim.fireball = { cast: [0], magic: [0, { sound: 'magic/fireball' }, { sound: 'magic/fireball' }] };
  add_sounds('fireball');
  expect(loaded.slice(29)).toEqual(['snd/magic/fireball.mp3?v=2']);
});
