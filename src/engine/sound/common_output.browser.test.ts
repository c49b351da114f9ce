import { expect, test } from 'vitest';
import { start_voice } from './voice.ts';

const RATE = 48000;

/** Plays `count` tones at once. Returns the highest sample after the level has settled, and the highest of all. */
async function heard(volume: number, count: number) {
  const output = new OfflineAudioContext(1, RATE, RATE);
  const buffer = new AudioBuffer({ length: RATE, sampleRate: RATE });
  buffer.copyToChannel(
    Float32Array.from({ length: RATE }, (_, i) => Math.sin((2 * Math.PI * 440 * i) / RATE)),
    0,
  );
  for (let i = 0; i < count; i++) start_voice(output, { buffer, volume });
  const samples = (await output.startRendering()).getChannelData(0).map(Math.abs);
  return { settled: Math.max(...samples.subarray(RATE / 2)), highest: Math.max(...samples) };
}

test('quiet sounds are raised; many loud ones at once are not distorted', async () => {
  const quiet = await heard(0.02, 1);
  expect(20 * Math.log10(quiet.settled / 0.02)).toBeGreaterThan(12);
  expect((await heard(0.02, 2)).settled / quiet.settled).toBeCloseTo(2, 1);
  expect((await heard(1, 4)).highest).toBeLessThan(1);
});
