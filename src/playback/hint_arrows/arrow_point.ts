// Finds the point on the stage at which a hint arrow points. Buttons of the page get an arrow beside them instead.

import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { hide_div_arrow } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { getxa } from '../../field/geometry.ts';
import type { HintArrow } from '../../field/interface_sprites.ts';
import { field } from '../../field/state.ts';
import { get_atb_scaling } from '../../turn_order/bar/bar_scaling.ts';

interface Point {
  x: number;
  y: number;
}

const off_the_field: Point = { x: -500, y: -500 };

export function arrow_point({ x1, y1 }: HintArrow): Point {
  if (typeof x1 === 'number') return cell_centre(x1, y1);
  if (x1 === 'atb00') return bar_point((battle.atb_width / 3 + battle.atb_width) * battle.atb_scaling, 1 / 4);
  if (x1 === 'exbut1') return placement_point();
  const [shown, hidden] = x1 === 'panel.waitbutton' ? ['wait', 'defend'] : ['defend', 'wait'];
  show_div_arrow(`${shown}_button`);
  hide_div_arrow(`${hidden}_button`);
  return off_the_field;
}

function cell_centre(column: number, row: number): Point {
  const { xc, yc } = getxa(column, row);
  return { x: xc, y: yc };
}

/** Returns a point on the initiative bar. `right` is in design px from its left edge, `down` in heights of the bar. */
function bar_point(right: number, down: number): Point {
  const { inserted, atbx, atb_n_x, atby, atb_height, atb_scaling } = battle;
  const scaling = get_atb_scaling(field.scaling);
  return {
    x: Math.floor(inserted ? atbx : atb_n_x) + right * scaling,
    y: Math.floor(atby) + atb_height * atb_scaling * down * scaling,
  };
}

const turned = (degrees: number, place: string) =>
  `position: absolute; ${place} pointer-events: none; display: block; transform: rotate(${degrees}deg);`;
export const below_control = turned(270, 'left: calc(50% - 25px); top: 100%; width: 50px; height: 50px;');
const right_of_control = turned(180, 'left: 100%; top: 0%; width: 100%; height: 100%;');

/** Leads through the first placement: split the first stack, take the new one, put it in the corner, confirm. */
function placement_point(): Point {
  const { activestek, steknumber, stekcount, stekx, steky, buttons_visible, defyn } = battle;
  const { atb_width, atb_scaling } = battle;
  hide_div_arrow('confirm_ins');
  let point = off_the_field;
  if (!activestek && steknumber[1] > 1 && !buttons_visible.win_Mission) {
    point = bar_point((atb_width * atb_scaling) / 3, 1 / 4);
    show_div_arrow('separate_button', '', right_of_control);
    show_div_arrow('btn_separate_separate_army', '', below_control);
  }
  if (activestek <= 1 && stekcount[2] > 0) {
    point = bar_point(atb_width + (atb_width * atb_scaling) / 3, 1 / 2);
  }
  if (activestek === 2) {
    if (stekx[2] === 1 && steky[2] === defyn) show_div_arrow('confirm_ins');
    else point = cell_centre(1, defyn);
  }
  return point;
}
