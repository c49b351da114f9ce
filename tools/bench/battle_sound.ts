// Measures the sound of a battle as a phone plays it. Everything that reaches the speaker is recorded while the battle
// runs.
import type { Browser } from 'playwright';
import { tap_next, wait_for_battle } from '../../practice_server/arrows_fixture.ts';

/** Sends everything that goes to the speaker to a recorder as well. Runs in the page, before its own scripts. */
function record_speaker(): void {
  const heard: [left: Float32Array, right: Float32Array][] = [];
  const recorder = `registerProcessor('recorder', class extends AudioWorkletProcessor {
    parts = [];
    process([[left = new Float32Array(128), right = left]]) {
      this.parts.push([left.slice(), right.slice()]);
      if (this.parts.length === 100) this.port.postMessage(this.parts.splice(0));
      return true;
    }
  })`;
  const speakers = new Map<BaseAudioContext, AudioNode>();
  const connect = AudioNode.prototype.connect as (target: AudioNode, ...ports: number[]) => AudioNode;
  AudioNode.prototype.connect = function (this: AudioNode, target: AudioNode, ...ports: number[]) {
    if (!(target instanceof AudioDestinationNode)) return connect.call(this, target, ...ports);
    const { context } = this;
    if (!speakers.has(context)) {
      const speaker = new GainNode(context);
      speakers.set(context, speaker);
      connect.call(speaker, target);
      const address = URL.createObjectURL(new Blob([recorder], { type: 'text/javascript' }));
      void context.audioWorklet.addModule(address).then(() => {
        const node = new AudioWorkletNode(context, 'recorder');
        node.port.onmessage = ({ data }) => heard.push(...data);
        connect.call(speaker, node);
      });
    }
    return connect.call(this, speakers.get(context)!);
  } as typeof AudioNode.prototype.connect;
  Object.assign(window, { heard });
}

/** Returns the loudness in LUFS and the highest sample of everything that was recorded. Runs in the page. */
async function measure_heard() {
  const { heard } = window as unknown as { heard: [Float32Array, Float32Array][] };
  const { broadcast_loudness } = await import(/* @vite-ignore */ `${'/art/sound_tools/loudness.ts'}`);
  const channels = [0, 1].map((ear) => {
    const samples = new Float32Array(heard.length * 128);
    for (let i = 0; i < heard.length; i++) samples.set(heard[i][ear], i * 128);
    return samples;
  });
  const peak = channels[0].reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  return { loudness: broadcast_loudness(channels) as number, peak };
}

/** Plays the first battle at its own volume for `seconds` and returns the measurements. */
export async function listen_to_battle(browser: Browser, address: string, seconds: number) {
  const context = await browser.newContext({ viewport: { width: 844, height: 390 }, hasTouch: true });
  const page = await context.newPage();
  page.on('pageerror', (error) => console.error(error));
  await page.addInitScript(record_speaker);
  await page.goto(`${address}battle.html`);
  await page.touchscreen.tap(5, 5); // without a touch there is no sound
  await wait_for_battle(page, 86);
  for (const end = Date.now() + seconds * 1000; Date.now() < end; ) await tap_next(page);
  return { page, ...(await page.evaluate(measure_heard)) };
}
