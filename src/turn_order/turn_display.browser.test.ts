// The initiative bar, the ring and the zones on a real field.
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { operations } from '../battle/operations.ts';
import { cell_index } from '../battle/rules/cell_maps.ts';
import { battle } from '../battle/state.ts';
import type { CanvasNode, DrawNode, WebglNode } from '../engine/draw/draw_node.ts';
import { get_scaleX, get_visible, get_X } from '../engine/draw/node_place.ts';
import { get_text } from '../engine/draw/texts.ts';
import { image_obj } from '../engine/resources/load_images.ts';
import { arrive_all, close_battle, open_battle } from '../field/field_fixture.ts';
import { getxa } from '../field/geometry.ts';
import { draw_grid } from '../field/ground/grid.ts';
import { scene } from '../field/scene.ts';
import { add_stack } from './army_fixture.ts';
import { atb_scale } from './bar/atb_scale.ts';
import { set_portraits } from './bar/bar_nodes.ts';
import { scroll_atb } from './bar/scroll_atb.ts';
import { showatb } from './bar/showatb.ts';
import { showposway } from './hovered_zone.ts';
import { show_current } from './move_zone.ts';
import { insert_show } from './placement/insert_show.ts';
import { write_slot } from './placement/placement_slots.ts';
import { setactivestek } from './placement/setactivestek.ts';
import { calcinitiative } from './turn_opening.ts';
import { show_ring } from './turn_ring.ts';
import { createpole2 } from './zone_shades.ts';

const alpha_of = (node: DrawNode): number =>
  node.konva_obj ? (node as CanvasNode).opacity() : (node as WebglNode).alpha;

describe.each([0, 1] as const)('renderer %i', (tip) => {
  beforeEach(async () => {
    await open_battle(tip);
    await arrive_all();
    image_obj.orcanip = image_obj.war_images; // the stacks' portrait
    Object.assign(battle, { inserted: true, initialized: true, gpause: true });
  });
  afterEach(close_battle);

  /** Returns the texts of the visible cells, from left to right. */
  function bar_texts(): string[] {
    const { portraits, p_array } = scene.atb!;
    const cells = p_array.map((number) => portraits[number]).filter(({ layer }) => get_visible(layer));
    expect(cells.map(({ layer }) => get_X(layer))).toEqual(cells.map((_, slot) => slot * 144));
    return cells.map(({ ntext }) => get_text(ntext));
  }

  test('the bar shows who comes next and is drawn only when that changes', () => {
    add_stack({ nowinit: 0, nownumber: 11 });
    add_stack({ nowinit: 60, nownumber: 22, owner: 2 });
    showatb();
    expect(bar_texts()).toEqual(['11', '22', '11', '22', '11', '22', '11', '22', '11', '22', '11']);

    const { atbg3, portraits } = scene.atb!;
    const draws = vi.spyOn(atbg3 as never, tip ? 'cacheAsTexture' : 'cache');
    showatb();
    expect(draws).not.toHaveBeenCalled();

    const glowing = () => portraits.filter(({ glows }) => glows).length;
    showatb(1); // as if the first one waited
    expect([bar_texts().slice(0, 4), glowing()]).toEqual([['11', '11', '22', '11'], 6]);
    expect(draws).toHaveBeenCalled();
    set_portraits(); // as on a slow phone
    atb_scale();
    expect(bar_texts().slice(0, 4)).toEqual(['11', '11', '22', '11']);
    showatb();
    expect(glowing()).toBe(0);
  });

  test.each([
    [0, 0, 230, 1, 86],
    [1, 10, -20, 0, 0],
    [0, 30, -50, 0, 0],
    [3, 0, -100, 2, 44],
  ])('from cell %i and %i px scrolled by %i px', (atbsd, atb_scroll_x, by, cell, rest) => {
    add_stack({ nowinit: 0 });
    showatb();
    Object.assign(battle, { atbsd, atb_scroll_x });
    scroll_atb(by);
    expect([battle.atbsd, battle.atb_scroll_x]).toEqual([cell, rest]);
  });

  test('opening the same turn again scrolls the bar back to its first turns', () => {
    battle.activeobj = add_stack({ nowinit: 0, nownumber: 11 }).obj_index;
    add_stack({ nowinit: 60, nownumber: 22, owner: 2 });
    showatb();
    scroll_atb(144);
    expect(bar_texts().slice(0, 2)).toEqual(['22', '11']);
    calcinitiative(-1);
    expect(bar_texts().slice(0, 2)).toEqual(['11', '22']);
  });

  test('the ring tells the sides apart and fits large stacks', () => {
    const { ring1, ring2 } = scene.sprites;
    const rings = () => [ring1, ring2].map(({ layer }) => get_visible(layer));
    const scales: number[] = [];
    for (const changes of [{ side: 1 }, { side: 1, big: 1 }, { side: -1, owner: 2 }]) {
      show_ring(add_stack({ x: 4, y: 3, ...changes }).obj_index);
      expect(rings()).toEqual(changes.side === 1 ? [true, false] : [false, true]);
      scales.push(get_scaleX(ring1.layer));
    }
    expect(scales[1]).toBeCloseTo(2 * scales[0]);
    expect(get_X(ring1.layer)).toBeCloseTo((getxa(4, 3).xc + getxa(5, 4).xc) / 2);
    battle.playero = 0; // a spectator
    show_ring(3);
    expect(rings()).toEqual([true, false]);
  });

  test('the stack chosen for placement stays lit when the grid is drawn anew', () => {
    battle.inserted = false;
    add_stack({ id: 5, x: 2, y: 3 });
    write_slot(1, { id: 5, count: 3, x: 2, y: 3 });
    setactivestek(1);
    const is_lit = () => {
      draw_grid(scene.ground);
      insert_show();
      return get_visible(scene.cell_marks!.outlines[cell_index(2, 3)]);
    };
    expect(is_lit()).toBe(true);
    battle.inssubmit = true; // the army is accepted, while others still place theirs
    expect(is_lit()).toBe(false);
  });

  test('the zones of two stacks', () => {
    battle.gpause = false;
    operations.createpole2 = createpole2;
    battle.activeobj = add_stack({ x: 1, y: 1, speed: 2 }).obj_index;
    const other = add_stack({ x: 4, y: 1, speed: 2, side: -1 });
    const shades = () =>
      [1, 2, 3, 4, 5, 6, 7].map((x) => {
        const shade = scene.cell_marks!.shades[cell_index(x, 1)];
        return get_visible(shade) ? alpha_of(shade) : 0;
      });
    show_current();
    const acting = shades();
    expect(acting).toEqual([0.5, 0.3, 0.3, 0, 0, 0, 0]);
    showposway(other.obj_index);
    expect(shades()).toEqual([0.5, 0.5, 0.5, 0.5, 0.2, 0.2, 0]);
    createpole2(0);
    expect(shades()).toEqual(acting);
  });
});
