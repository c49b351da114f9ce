// Aims a shot from the weapon's muzzle at the target. Short shots play faster.
import { battle } from '../../battle/state.ts';
import type { Figure } from './figure.ts';

const FULL_SHOT = Math.hypot(1300, 250); // screen pixels; shorter shots skip frames

const words = (text: string) => text.trim().split(/\s+/);

const HEROES = new Set(
  words(`pers_svani wpers_svani banditbarbani banditgnomani agrailani banditsvani banditnecrani banditdemonani
    banditknightani surv_ani surv_necrani surv_barbani surv_demonani surv_gnomani surv_svani pers_gnomani
    wpers_gnomani pers_agnomani wpers_agnomani pers_ademonani wpers_ademonani pers_demonani wpers_demonani
    pers_necrani wpers_necrani pers_anecrani wpers_anecrani pers_barbani wpers_barbani pers_abarbani
    wpers_abarbani pers_ani wpers_ani pers_aani wpers_aani`),
);
const MASS_SHOOTERS = new Set(
  words(`battlemage archmage mageani dgolemani dgolemupani runepatriarchani fireball runepriestani lichani
    archlichani magogani`),
);

/** How far the muzzle is ahead of the figure's foot and above it, in design pixels. */
interface Muzzle {
  ahead: number;
  above: number;
  no_skip?: boolean; // the shot skips no frames, however short it is
}
const LEADERS: Record<string, Muzzle | undefined> = {};
for (const model of words('leader3aani leader3bani leader1aani leader1wani')) {
  LEADERS[model] = { ahead: 64, above: 40, no_skip: true };
}
for (const model of words('leader2ani leader2wani'))
  LEADERS[model] = { ahead: 120, above: 60, no_skip: true };
const FAR_LEADERS = new Set(words('leadernpani leadernpwani leader41ani leader41wani'));

function muzzle_of(model: string): Muzzle {
  if (HEROES.has(model)) return { ahead: 32, above: 64 };
  if (MASS_SHOOTERS.has(model)) return { ahead: 0, above: 0 };
  return LEADERS[model] ?? { ahead: 0, above: 74 };
}

/**
 * Stores a shot from the figure at the object numbered `defender`. The point (x, y) is the target's place relative to
 * the figure, in screen pixels with y upward. A shot at three targets also has (x2, y2) and (x3, y3).
 */
export function setshoot(
  figure: Figure,
  x: number,
  y: number,
  defender: number,
  x2 = 0,
  y2 = 0,
  x3 = 0,
  y3 = 0,
): void {
  figure.shoot_x = x;
  figure.shoot_y = y;
  if (x2 || y2) {
    figure.shoot_x2 = x2;
    figure.shoot_y2 = y2;
  }
  if (x3 || y3) {
    figure.shoot_x3 = x3;
    figure.shoot_y3 = y3;
  }
  const times_shorter = Math.round(FULL_SHOT / Math.hypot(x, y));
  figure.skip_delta = figure.chain_shot_start ? 3 : Math.max(0, Math.min(3, times_shorter) - 1);
  figure.shoot_def = defender;
  if (figure.doing === 'multishoot') return;

  const { filename, scaling, b_view } = figure;
  if (FAR_LEADERS.has(filename)) {
    const ahead = Math.min(100, battle.stage_width / Math.max(2, Math.abs(x)));
    figure.shoot_x = (x - ahead * b_view * scaling) * 1.08;
    figure.shoot_y = y * 1.15 + 40 * scaling;
    figure.skip_delta = 0;
    return;
  }
  const { ahead, above, no_skip } = muzzle_of(filename);
  figure.shoot_x -= ahead * b_view * scaling;
  figure.shoot_y += above * scaling;
  if (no_skip) figure.skip_delta = 0;
}
