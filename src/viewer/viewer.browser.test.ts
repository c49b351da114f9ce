import { expect, test } from 'vitest';
import viewer_page from '../../viewer.html?raw';
import { PUPPET } from '../engine/figures/synthetic_model.ts';

document.body.innerHTML = new DOMParser().parseFromString(viewer_page, 'text/html').body.innerHTML;
await import('./viewer.ts');
const stage = await import('./stage.ts');

test('another model takes the place of the first one', async () => {
  await expect.poll(() => stage.figure?.inited).toBeTruthy();
  const first = stage.figure;
  const models = document.querySelector('select')!;
  models.value = PUPPET;
  models.dispatchEvent(new Event('change'));
  await expect.poll(() => stage.figure?.inited && stage.figure !== first).toBeTruthy();
});
