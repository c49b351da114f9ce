/*
 * Checks the aim that setshoot stores, the flight that follows from it, and the shapes of beams.
 * The flight tests aim a puppet figure, set its action and step it with animate_continue, then
 * read where the composed parts have landed. Figure and battle state are changed in place, so the
 * order of these steps matters. The beam tests call the shape functions directly, without a
 * figure.
 */
import { beforeEach, describe, expect, test } from 'vitest';

import { operations } from '../../battle/operations.ts';
import { battle, make_battle_values } from '../../battle/state.ts';
import { animate_continue } from './animate_continue.ts';
import { get_molnia_points, get_rectangle_points } from './beam_shapes.ts';
import type { SpellSprite } from './figure.ts';
import { puppet_figure } from './figure_fixture.ts';
import { set_pos } from './set_pos.ts';
import { setshoot } from './shots.ts';

// The tests change the shared battle object, its speed and commands among others, so each one
// starts from new values.
beforeEach(() => {
  make_battle_values();
  Object.assign(battle, { currentTip: 1, animspeed: 1, stage_width: 1000, command: '' });
});

// The full shot is about 1324 pixels long. At 500 the ratio 2.65 rounds to 3 and gives a skip of
// 2, at 600 it rounds to 2 and gives 1, at 900 to 1 and gives 0. For the far leader, ahead is 1000
// / 500 = 2, so x is (500 - 2) * 1.08 = 537.84 and y is 100 * 1.15 + 40 = 155.
test.each([
  ['short shots skip frames', {}, [500, 0], { shoot_x: 500, shoot_y: 74, skip_delta: 2 }],
  ['longer ones fewer', {}, [600, 0], { skip_delta: 1 }],
  ['and long ones none', {}, [900, 0], { skip_delta: 0 }],
  ['heroes aim from their hand', { filename: 'pers_ani' }, [500, 10], { shoot_x: 468, shoot_y: 74 }],
  ['facing left too', { filename: 'pers_ani', b_view: -1 }, [-500, 10], { shoot_x: -468, shoot_y: 74 }],
  ['mass shooters from the ground', { filename: 'lichani' }, [500, 10], { shoot_x: 500, shoot_y: 10 }],
  [
    'leaders take their time',
    { filename: 'leader2ani' },
    [500, 0],
    { shoot_x: 380, shoot_y: 60, skip_delta: 0 },
  ],
  ['far leaders reach further', { filename: 'leadernpani' }, [500, 100], { shoot_x: 537.84, shoot_y: 155 }],
  ['the aim grows with the stage', { scaling: 0.5 }, [500, 0], { shoot_y: 37 }],
  [
    'several targets are met exactly',
    { doing: 'multishoot' },
    [500, 0, 7, 5, 9],
    { shoot_y: 0, shoot_x2: 5, shoot_y2: 9 },
  ],
])('%s', (_, changes, [x, y, defender = 7, x2, y2], expected) => {
  const figure = Object.assign(puppet_figure(), changes);
  setshoot(figure, x, y, defender, x2, y2);
  for (const [field, value] of Object.entries(expected)) {
    expect(figure[field as 'shoot_x'], field).toBeCloseTo(value);
  }
});

/** Returns where the arrow's tail is on the stage, relative to the figure's foot. */
function arrow_place(figure: SpellSprite): number[] {
  // The matrix is in the figure's own units; the scale of mobject, negative when it faces left,
  // turns them into screen pixels.
  const { tx, ty } = figure.n_data[3].matrix;
  const { x, y } = figure.mobject.scale as { x: number; y: number };
  return [Math.round(tx * x), Math.round(ty * y)];
}

function fly_to(figure: SpellSprite, frame: number) {
  battle.animspeed = -9; // one frame per tick, however short the shot is
  while (figure.frame < frame) animate_continue(figure);
}

describe('an arrow', () => {
  test.each([
    ['to the right', 1, 600, 50],
    ['to the left', -1, -900, -120],
  ])('flies %s from the bow to its target', (_, b_view, x, y) => {
    const figure = puppet_figure({ b_view });
    // Needed before the flight, because fly_part divides the shot by the scale that is set here.
    set_pos(figure, 300, 200, 40 * b_view * 0.8, 40 * 0.8);
    setshoot(figure, x, y, 2);
    figure.doing = 'shoot';
    fly_to(figure, 8);
    expect(figure).toMatchObject({ arrow_fly: true, skip_frame: figure.skip_delta });
    // The flight has begun but covered no distance yet, so the arrow is still at the bow.
    expect(arrow_place(figure)).toEqual([16 * b_view, -80]);
    // Its pictures fly with it and cast no shadow
    expect([1, 2, 3, 4].map((part) => figure.n_data[part].no_shadow)).toEqual([1, 1, 1, 0]);
    fly_to(figure, 24);
    // The 74 is the muzzle height that setshoot adds to y, and the sign flips because y points
    // down on the stage: a target at 50 gives -124.
    expect(arrow_place(figure)).toEqual([x, -(y + 74)]);
    fly_to(figure, 25);
    expect(figure.n_data[3]).toMatchObject({ _visible: 0, no_shadow: 0 });
  });

  test('of a chain shot flies on to the target that the turn commands name', () => {
    const released: unknown[] = [];
    const figure = puppet_figure({ traits: { chainshot: 1 } });
    // Notes the value of attacker at the moment the commands run: still true then, and false once
    // the step is over.
    operations.doComs = () => void released.push(figure.attacker);
    battle.obj[5] = { x: 9, y: 3 } as never;
    battle.command = 'Schs001005=========next';
    setshoot(figure, 900, 0, 2);
    figure.doing = 'shoot';
    fly_to(figure, 22);
    animate_continue(figure);
    expect(released).toEqual([true]);
    // A skip of 3 comes only from chain_shot_start, since an ordinary shot skips 2 at most.
    expect(figure).toMatchObject({ attacker: false, frame: 8, chain_shot_start: true, skip_delta: 3 });
    // The height again includes the 74 of the muzzle, so the new target lies 200 above the
    // figure's foot.
    expect(figure).toMatchObject({ shoot_x: 400, shoot_y: 274, shoot_def: 5 });
    expect(battle.command).toBe('next');

    animate_continue(figure);
    const [x] = arrow_place(figure);
    expect(x).toBeGreaterThan(400); // it comes from the first target, 900 away
    fly_to(figure, 24);
    expect(figure.chain_shot_start).toBe(false);
  });
});

test('beams', () => {
  // Adding 0 turns a rounded -0 into 0, which toEqual treats as different values.
  const band = get_rectangle_points(0, 0, 100, 0, 10).map((value) => Math.round(value) + 0);
  expect(band).toEqual([0, -10, 0, 10, 100, 10, 100, -10, 0, -10]);
  // The points come as a flat list of x and y, so eight numbers make four points.
  expect(get_molnia_points(0, 0, 100, 0, 1)).toHaveLength(2 + 2 * 3);
  expect([...get_molnia_points(5, 5, 5, 5, 1), ...get_rectangle_points(5, 5, 5, 5, 2)]).not.toContain(
    Number.NaN,
  );
});
