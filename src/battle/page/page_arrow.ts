// The green arrow beside a control of the page, for beginners. It is made when it is first shown, and exists from then
// on as long as its control. `hide_div_arrow` hides it.
import { both } from './controls.ts';

const beside_control =
  'position: absolute; left: -110%; top: 0%; width: 100%; height: 100%; pointer-events: none; filter: none;';

/**
 * Shows the arrow of a control, and of its counterpart in the classic layout. `look` is an additional class of the moving
 * picture, `style` the inline style of its place. Both only count when the arrow is shown for the first time.
 */
export function show_div_arrow(id: string, look = '', style = ''): void {
  for (const each of both(id)) {
    const known = document.getElementById(`${each}_arrow`);
    const control = document.getElementById(each);
    if (known) known.style.display = 'block';
    else if (control) make_arrow(control, look, style);
  }
}

function make_arrow(control: HTMLElement, look: string, style: string): void {
  const arrow = document.createElement('div');
  arrow.id = `${control.id}_arrow`;
  arrow.style.cssText = style || beside_control;
  const moving = document.createElement('div');
  moving.id = `${arrow.id}2`;
  moving.className = `arrow_anim ${look}`.trim();
  moving.style.cssText = 'position: absolute; left: 0; top: 0; width: 100%; height: 100%;';
  const picture = document.createElement('img');
  Object.assign(picture, { src: 'i/combat/greenarrow.png', alt: '' });
  picture.style.cssText = 'width: 100%; height: 100%;';
  moving.append(picture);
  arrow.append(moving);
  control.style.position = 'relative';
  control.append(arrow);
}
