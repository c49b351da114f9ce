// Enlarges the field under a long touch.
import { battle } from '../../battle/state.ts';
import { get_pointer } from '../../engine/draw/pointer.ts';

/** Scales the field about a point of the stage. (0, 0) keeps the last point, so that the field shrinks as it grew. */
export function combat_field_zoom(x: number, y: number, zoom: number): void {
  battle.combat_zoom = zoom;
  const is_pointer_known = battle.mousePos.x > 0 && battle.mousePos.y > 0;
  let point = { x, y };
  if (is_pointer_known && x > 0 && y > 0) {
    get_pointer();
    point = battle.mousePos;
  }
  if (point.x || point.y) battle.combat_zoom_point = point;
  for (const id of [battle.war_scr, battle.cont2]) {
    const canvases = document.getElementById(id);
    if (!canvases) continue;
    canvases.style.transition = 'transform .2s';
    canvases.style.transform = `scale(${zoom})`;
    if (!point.x && !point.y) continue;
    const [left, top] = [point.x, point.y].map((length) => `${length / battle.MainPixelRatio}px`);
    canvases.style.transformOrigin = `${left} ${top}`;
  }
}
