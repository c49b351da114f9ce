// An ordinary battle of the site in the running client.
import { expect, test } from 'vitest';
import { app_address, press, serve_app, take_phone } from './app_fixture.ts';
import { hurried } from './arrows_fixture.ts';

serve_app('ordinary_battle_test');

test('an ordinary battle: the page has the armies of the server after every turn', async () => {
  const { page } = await take_phone();
  await page.goto(`${app_address}practice/site_en/war.php?race=2`);
  await page.locator('#make_ins').waitFor();
  await press(page.locator('#make_ins'));
  await press(page.locator('#confirm_ins'));
  const take_a_turn = `battle_client.animspeed_def = ${hurried};
    import('./assets/page_fixture.js').then((fixture) => fixture.take_a_turn())`;
  for (let turns = 0; turns < 8 && !(await page.evaluate('battle_client.finished')); ) {
    const differences = await page.evaluate(take_a_turn);
    if (differences) turns++;
    expect(differences ?? []).toEqual([]);
    await page.waitForTimeout(100);
  }
});
