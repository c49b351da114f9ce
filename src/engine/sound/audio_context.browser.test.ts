import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { audio_output } from './audio_context.ts';

test.each([
  ['a touch', () => userEvent.click(document.body)],
  ['the return to the page', () => document.dispatchEvent(new Event('visibilitychange'))],
])('%s wakes the sound after the phone has suspended it', async (_, wake) => {
  await userEvent.click(document.body);
  const output = await audio_output;
  await output.suspend();
  await wake();
  await expect.poll(() => output.state).toBe('running');
});
