// For tests and measurements: plays the app's battles with real taps, like a newcomer who follows the arrows.
import type { Page } from 'playwright';

/** The longest time (ms) that tests wait for anything. It is generous, so that a busy machine doesn't fail them. */
export const longest_wait = 120_000;

/** Runs in the page. Returns where the player would tap now: on a window's button, or where an arrow points. */
function next_target(): [x: number, y: number] | undefined {
  // biome-ignore lint/suspicious/noExplicitAny: the console offers every value of the combat client
  const client = (globalThis as any).battle_client;
  if (!client?.initialized) return undefined;
  const button = document.getElementById('btn_next_Mission')!.getBoundingClientRect();
  if (button.width) return [button.x + button.width / 2, button.y + button.height / 2];
  if (!client.completed || client.finished || !client.activeobj) return undefined;
  const arrow = client.sprites.hintarrow.find((sprite?: { layer: object }) => {
    return sprite && client.get_visible(sprite.layer);
  });
  if (!arrow) return undefined;
  const { x, y } = client.obj[arrow.obj_link] ?? { x: arrow.x1, y: arrow.y1 };
  const { xc, yc } = client.getxa(x, y);
  const { left, top } = document.getElementById('pole')!.getBoundingClientRect();
  return [left + xc / client.MainPixelRatio, top + yc / client.MainPixelRatio];
}

/** Taps the next target, if there is one now, and then waits a moment. */
export async function tap_next(page: Page): Promise<void> {
  const target = await page.evaluate(next_target);
  if (target) await page.touchscreen.tap(...target);
  await page.waitForTimeout(100);
}

export const wait_for_battle = (page: Page, btype: number) =>
  page.waitForFunction(
    `globalThis.battle_client?.initialized && battle_client.btype === ${btype}`,
    undefined,
    { timeout: longest_wait },
  );

export const hurried = 15; // frames per tick, many times as fast as for players

/** Fights the battle of type `btype` to its end, which is reached when the element `until` can be seen. */
export async function follow_arrows(page: Page, btype: number, until: string): Promise<void> {
  await wait_for_battle(page, btype);
  await page.evaluate(`battle_client.animspeed_def = ${hurried}`);
  while (!(await page.locator(until).isVisible())) await tap_next(page);
}
