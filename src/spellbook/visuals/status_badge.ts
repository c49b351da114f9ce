// Badges that float up over a stack when it waits or defends, is lucky or inspired, rages, or uses a rune.
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { set_scaleX, set_scaleY, set_Y } from '../../engine/draw/node_place.ts';
import { free_sprite } from '../sprites/free_sprite.ts';
import { place_sprite, play_now } from '../sprites/place_sprite.ts';

const copies = 16;

/** How far badges reach up from their origin, in design pixels. */
const reach = { rage: 48, others: 130 };

/** How much lower a badge hangs over large stacks, in design pixels: they are wide rather than tall. */
const lower_when_big = 60;

/**
 * Shows the badge `s` over stack `i`: defend, wait, crit, luck, unluck, morale, unmorale, rune1 to rune10, or rage with
 * its level `yar`.
 */
export function showdefwait(i: number, s: string, yar = -1): void {
  if (is_tutorial(battle.btype)) return;
  const pool = s.startsWith('rune') ? 'runes' : 'effs';
  if (s === 'crit' && has_badge(pool, i)) return;
  const found = free_sprite(pool, copies, 'base');
  if (!found) return;
  const { sprite, slot } = found;
  const { x, y, big: is_big, p = 1 } = battle.obj[i];
  const big = is_big ? 1 : 0;
  place_sprite(sprite, x + 0.5 * big, y + 0.5 * big, 6.2 + 10 * big + slot / 50, { obj_link: i }, y);
  const { scaling, scr_y = 0 } = sprite;
  const size = (0.33 * big + 0.67) * battle.sub_scale * scaling;
  set_scaleX(sprite.mobject, size);
  set_scaleY(sprite.mobject, size);
  const shows_rage = yar >= 0;
  const raised = ((shows_rage ? 70 : 0) + 140 + 70 * big) * p * scaling;
  const lowered = lower_when_big * big * p * scaling;
  set_Y(sprite.mobject, lowered);
  const room = scr_y + lowered - (shows_rage ? reach.rage : reach.others) * size; // up to the edge of the stage
  set_Y(sprite.layer, -Math.min(raised, room));
  play_now(sprite, shows_rage ? `rage${yar}` : s);
}

/** Returns true while the stack shows a badge of this pool: an attack with several critical blows adds only one. */
const has_badge = (pool: string, i: number): boolean =>
  Object.values(battle.spells).some(
    ({ spellname, obj_link, doing }) => spellname === pool && obj_link === i && doing !== '',
  );
