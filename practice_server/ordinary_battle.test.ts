// An ordinary battle of the site in the running client.
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { app_address, press, serve_app, take_phone } from './app_fixture.ts';
import { hurried } from './arrows_fixture.ts';

serve_app('ordinary_battle_test');

async function begin_battle(): Promise<Page> {
  const { page } = await take_phone();
  await page.goto(`${app_address}practice/site_en/war.php?race=2`);
  await page.locator('#make_ins').waitFor();
  await press(page.locator('#make_ins'));
  await press(page.locator('#confirm_ins'));
  return page;
}

test('an ordinary battle: the page has the armies of the server after every turn', async () => {
  const page = await begin_battle();
  const take_a_turn = `battle_client.animspeed_def = ${hurried};
    import('./assets/page_fixture.js').then((fixture) => fixture.take_a_turn())`;
  for (let turns = 0; turns < 8 && !(await page.evaluate('battle_client.finished')); ) {
    const differences = await page.evaluate(take_a_turn);
    if (differences) turns++;
    expect(differences ?? []).toEqual([]);
    await page.waitForTimeout(100);
  }
});

/** Returns the Russian texts and hints of the page, shown or not, except those that have an English version. */
const russian_texts = () =>
  [...document.querySelectorAll('#client_war :not([lang="ru"])')]
    .flatMap(({ childNodes, attributes }) => [...childNodes, ...attributes])
    .flatMap(({ nodeType, nodeValue }) => (nodeType === Node.ELEMENT_NODE ? [] : (nodeValue ?? '')))
    .filter((text) => /[а-яё]/i.test(text));

test('in an English battle nothing is Russian', async () => {
  const page = await begin_battle();
  await page.waitForFunction('battle_client.inserted && battle_client.activeobj');
  const objects = await page.evaluate<number[]>('battle_client.obj_array');
  for (const object of objects) {
    await page.evaluate(`battle_client.show_any_info(${object})`);
    expect(await page.evaluate(russian_texts)).toEqual([]);
    await page.evaluate(`battle_client.show_any_info(${object})`); // its effects
  }
  expect(await page.evaluate(russian_texts)).toEqual([]);
});
