import { beforeEach, describe, expect, test, vi } from 'vitest';

const playsound = vi.hoisted(() => vi.fn());
vi.mock('../sound/playsound.ts', () => ({ playsound }));

import { battle, make_battle_values } from '../../battle/state.ts';
import type { Sequence } from '../resources/animation_data.ts';
import { animate_continue } from './animate_continue.ts';
import { def_pos } from './def_pos.ts';
import type { SpellSprite } from './figure.ts';
import { empty_frames, placed, puppet_figure } from './figure_fixture.ts';

beforeEach(() => {
  make_battle_values();
  Object.assign(battle, { currentTip: 1, animspeed: 1, soundeff: 1 });
  playsound.mockClear();
});

/** Plays a sequence until the figure is idle, and returns the frame of each tick. '*' marks a blow that has landed. */
function play(figure: SpellSprite, doing = figure.doing, most_ticks = 50): string[] {
  const ticks: string[] = [];
  figure.doing = doing;
  while (figure.doing && ticks.length < most_ticks) {
    figure.attacker = 0;
    const before = figure.doing;
    animate_continue(figure);
    ticks.push(`${figure.doing || before} ${figure.frame}${figure.attacker ? '*' : ''}`);
  }
  return ticks;
}

const turn_head = (tx: number) => [6, 1, 0, 0, 1, tx, 0, 1];
/** Eight frames with changes, one that holds the pose, and the closing frame. A cry and a fall are heard. */
const conscript_die = [
  0,
  { 0: [1], 1: turn_head(1), sound: 'death/death_paesant', sound_back: 1 },
  ...[2, 3, 4].map((frame) => [[1], turn_head(frame)]),
  { 0: [1], 1: turn_head(5), sound: 'fall/drop_light', sound_vol: 40 },
  ...[6, 7, 8].map((frame) => [[1], turn_head(frame)]),
  [[0]],
  [[0]],
] as unknown as Sequence;

describe('playing a sequence', () => {
  test.each([
    [1, 10],
    [2, 5],
  ])('a death at %i frames a tick takes %i ticks, and the body lies as it fell', (animspeed, ticks) => {
    battle.animspeed = animspeed;
    const figure = puppet_figure({}, { die: conscript_die });
    expect(play(figure, 'die')).toHaveLength(ticks);
    expect(figure.dynamic.parts[6].matrix.tx).toBe(8);
    expect(figure).toMatchObject({ doing: '', frame: 0, was_active: true, mvisible: true, need_cache: 1 });
    expect(playsound.mock.calls).toEqual([
      [1, 'death/death_paesant', 100, 1],
      [1, 'fall/drop_light', 40, 0],
    ]);
  });

  test('rising is dying backward, from the last pose to the first, in silence', () => {
    const figure = puppet_figure({}, { die: conscript_die });
    const poses: number[] = [];
    figure.doing = 'rise';
    while (figure.doing) {
      animate_continue(figure);
      poses.push(figure.dynamic.parts[6].matrix.tx);
    }
    const at_rest = figure.statix_d.parts[6].matrix.tx;
    expect(poses).toEqual([8, 8, 7, 6, 5, 4, 3, 2, 1, at_rest]);
    expect(playsound).not.toHaveBeenCalled();
  });

  test('after rising, a figure has the drawing order of its rest pose again', () => {
    const order = puppet_figure().statix_d.depths;
    const fallen = [order[0], ...order.slice(1).reverse()];
    const other = [order[0], ...order.slice(2), order[1]];
    const die = empty_frames(3, { 1: { 0: [0, fallen] } });
    const trans = empty_frames(1, { 1: { 0: [0, other] } });
    const figure = puppet_figure({ traits: { dualforms: 1 } }, { die, die2: die, trans });
    play(figure, 'die');
    expect(figure.dynamic.depths).toEqual(fallen);
    play(figure, 'rise');
    expect(figure.dynamic.depths).toEqual(order);
    battle.magic[1] = { dua: { nowinit: 1, effect: 1 } };
    for (const doing of ['trans', 'die', 'rise']) play(figure, doing);
    expect(figure.dynamic.depths).toEqual(other);
  });

  test('a walk loops, gathers speed, and stops in mid-stride', () => {
    const walk = empty_frames(4, {
      ...{ 1: { 0: [0, 0, 32] }, 2: { 0: [0, 0, 20] }, 3: { 0: [0, 0, 16], swalk: 1 } },
      4: { 0: [0, 0, 10], goto: 1 },
    });
    const figure = puppet_figure({}, { walk, stopwalk: empty_frames(1, { 1: { 0: [0, 0, 16] } }) });
    expect(play(figure, 'walk', 6)).toEqual(['walk 1', 'walk 2', 'walk 3', 'walk 1', 'walk 2', 'walk 3']);
    expect(figure.stage).toBe(2);
    figure.next_doing = 'stopwalk';
    expect(play(figure, 'walk', 3)).toEqual(['walk 1', 'walk 2', 'stopwalk 0']);
    expect(figure.walkspeed).toBe(10);
    expect(play(figure)).toEqual(['stopwalk 1', 'stopwalk 0']);
    expect(figure.walkspeed).toBe(16);
  });

  test('a sequence without end is cut off', () => {
    const figure = puppet_figure({ doing: 'die' }, { die: empty_frames(2, { 2: { goto: 0 } }) });
    expect(figure.doing).toBe('');
    figure.doing = 'die';
    def_pos(figure);
    expect(figure).toMatchObject({ doing: '', frame: 0 });
  });

  test('an order given to an idling figure plays from its first frame', () => {
    const figure = puppet_figure(
      {},
      { free1: empty_frames(9), attack: empty_frames(2, { 1: { attacker: 1 } }) },
    );
    figure.was_free = 1;
    play(figure, 'free1', 5);
    expect(play(figure, 'attack')).toEqual(['attack 1*', 'attack 2', 'attack 0']);
  });
});

const blow = empty_frames(2, { 2: { attacker: 1 } });
const none: Sequence = [0];

describe('what an action plays', () => {
  test.each<[string, Partial<SpellSprite>, Record<string, Sequence>, string, string[]]>([
    ['a missing sequence ends at once', {}, {}, 'back', ['back 0']],
    ['an empty one too', {}, { back: none }, 'back', ['back 0']],
    [
      'a cast of one frame is an attack',
      {},
      { cast: none, attack: blow },
      'cast',
      ['attack 1', 'attack 2*', 'attack 0'],
    ],
    [
      'but not of dark attackers',
      { traits: { darkattack: 1 } },
      { cast: none, attack: blow },
      'cast',
      ['cast 0'],
    ],
    ['without a second death the first plays', {}, { die: blow }, 'die2', ['die 1', 'die 2*', 'die 0']],
    [
      'a second form has its own',
      { traits: { dualforms: 1 } },
      { attack2: blow },
      'attack',
      ['attack2 1', 'attack2 2*', 'attack2 0'],
    ],
    [
      'a bite lands after the cast',
      { bite: 1 },
      { attack: blow, cast: empty_frames(2) },
      'attack',
      ['cast 1', 'cast 2', 'cast 0*'],
    ],
    [
      'a special shot starts late',
      { special_attack: 1 },
      { shoot: blow, spec_shoot: blow },
      'shoot',
      ['spec_shoot 1', 'spec_shoot 2*', 'spec_shoot 0'],
    ],
    [
      'a cast without a spell sprite is a blow',
      { no_magic: 1 },
      { cast: blow },
      'cast',
      ['cast 1', 'cast 2*', 'cast 0'],
    ],
    ['others leave the blow to the spell', {}, { cast: blow }, 'cast', ['cast 1', 'cast 2', 'cast 0']],
  ])('%s', (_, changes, sequences, doing, expected) => {
    battle.magic[1] = { dua: { nowinit: 1, effect: 1 } };
    expect(play(puppet_figure(changes, sequences), doing)).toEqual(expected);
  });

  test('variants take turns', () => {
    const figure = puppet_figure({}, { attack: blow, attack2: blow });
    expect([1, 2, 3].map(() => play(figure, 'attack')[0])).toEqual(['attack 1', 'attack2 1', 'attack 1']);
  });

  test.each([
    [100, -126, 'shootdown'],
    [700, -26, 'shootsomedown'],
    [0, -10, 'shootdown'],
    [100, 74, 'shootup'],
    [900, 74, 'shoot'],
  ])('a shot %i across and %i up plays %s', (shoot_x, shoot_y, expected) => {
    const names = ['shoot', 'shootup', 'shootdown', 'shootsomedown'];
    const figure = puppet_figure({ shoot_x, shoot_y }, Object.fromEntries(names.map((name) => [name, blow])));
    expect(play(figure, 'shoot')[0]).toBe(`${expected} 1`);
  });
});

describe('moving the whole figure', () => {
  test('hiding fades it out and takes it off the field', () => {
    const figure = puppet_figure({ cur_frame_need: 50, doing: 'hide' });
    const fades: number[] = [];
    for (let tick = 0; tick < 25; tick++) {
      animate_continue(figure);
      fades.push(figure.under_layer.alpha as number);
    }
    expect([fades[0], fades[1], fades[24], figure.y]).toEqual([0.96, 0.92, 0, 5]);
    animate_continue(figure);
    expect(figure).toMatchObject({ doing: '', y: -100 });
  });

  test.each([0, 6])('a figure that turns invisible in %i frames stays so until it returns', (frames) => {
    const figure = puppet_figure({ setInvis: 0 }, { invis: empty_frames(frames) });
    play(figure, 'invis');
    expect(figure.setInvis).toBe(45);
    play(figure, 'return');
    expect(figure.setInvis).toBe(0);
  });

  test('a leap follows its arc and lands with the blow, or at once without its sequence', () => {
    const leaping = { x: 2, y: 4, fx: 2, fy: 4, ddx: 8, ddy: 4 };
    const figure = puppet_figure(leaping, { attack: empty_frames(6, { 3: { attacker: 1 } }) });
    play(figure, 'attack');
    expect(placed).toEqual([
      [3.5, 3.375],
      [5, 2.75],
      [6.5, 3.375],
      [8, 4],
    ]);
    expect(figure).toMatchObject({ x: 8, y: 4, ddx: 0 });

    play(puppet_figure(leaping, {}), 'attack');
    expect(placed).toEqual([[8, 4]]);
  });
});
