import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const RESERVE = 'https://reserve.example/i/';

/** A load that the test lets succeed or fail. */
interface Try {
  address: string;
  succeed(): void;
  fail(): void;
}

const tries: Try[] = [];
const reports: string[] = [];
const alert = vi.fn();
const reload = vi.fn();

class FakeImage {
  naturalWidth = 0;
  onload = () => {};
  onerror = () => {};
  set src(address: string) {
    const succeed = () => {
      this.naturalWidth = 10;
      this.onload();
    };
    tries.push({ address, succeed, fail: () => this.onerror() });
  }
}

const fake_fetch = (address: string) =>
  new Promise((resolve) => {
    const text = async () => `statix['wolfani'] = {"c_length": 1, "1": {}};`;
    tries.push({ address, succeed: () => resolve({ ok: true, text }), fail: () => resolve({ ok: false }) });
  });

class FakeReport {
  abort() {}
  open() {}
  setRequestHeader() {}
  send(body: string) {
    reports.push(body);
  }
}

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const owner = (holds_up = true) => ({
  init_this_obj: vi.fn(),
  do_without: vi.fn(),
  holds_battle_up: () => holds_up,
});

async function loader() {
  vi.resetModules();
  const { image_obj, loadImage } = await import('./load_images.ts');
  const { loadScript_obj } = await import('./load_data_files.ts');
  const { statix } = await import('./animation_data.ts');
  return { image_obj, loadImage, loadScript_obj, statix };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubEnv('VITE_RESERVE_IMAGE_HOST', RESERVE);
  vi.stubGlobal('Image', FakeImage);
  vi.stubGlobal('fetch', fake_fetch);
  vi.stubGlobal('XMLHttpRequest', FakeReport);
  vi.stubGlobal('document', { baseURI: 'https://app.example/' });
  vi.stubGlobal('window', { alert, location: { reload } });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
  vi.clearAllMocks();
  tries.length = 0;
  reports.length = 0;
});

test.each([
  ['i/anim_data40/wolfani.js?v=26', RESERVE, 500, `${RESERVE}anim_data40/wolfani.js?v=26`],
  [`${RESERVE}png40/a.png?v=1`, RESERVE, 500, `${RESERVE}png40/a.png?v=1`],
  ['data/wolfani.js', RESERVE, 2000, 'data/wolfani.js'],
  ['i/anim_data40/wolfani.js', '', 2000, 'i/anim_data40/wolfani.js'],
])(
  'after a failure of %s (reserve host "%s") it takes %i ms to the next try',
  async (path, host, ms, next) => {
    vi.stubEnv('VITE_RESERVE_IMAGE_HOST', host);
    const { loadScript_obj } = await loader();
    loadScript_obj(owner(), path);
    tries[0].fail();
    await pass(ms - 1);
    expect(tries).toHaveLength(1);
    await pass(1);
    expect(tries[1].address).toBe(next);
  },
);

test('one request of a data file tells all who wait, once its entries are there', async () => {
  const { loadScript_obj, statix } = await loader();
  const seen: unknown[] = [];
  const wolf = { c_length: 1, 1: {} };
  const first = { ...owner(), init_this_obj: () => seen.push(statix.wolfani) };
  const second = { ...owner(), init_this_obj: () => seen.push(statix.wolfani) };
  loadScript_obj(first, 'i/anim_data40/wolfani.js');
  loadScript_obj(second, 'i/anim_data40/wolfani.js');
  expect(tries).toHaveLength(1);
  tries[0].succeed();
  await pass(0);
  expect(seen).toEqual([wolf, wolf]);
});

test('a picture tells all who wait, even when one of them fails at it', async () => {
  const { image_obj, loadImage } = await loader();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const broken = {
    ...owner(),
    init_this_obj: () => {
      throw new Error('no skeleton');
    },
  };
  const ground = { ...owner(), ground_im: undefined };
  loadImage(broken, 'grass', 'i/grass.png', 'i/grass.png?v=1');
  loadImage(ground, 'grass', 'i/grass.png', 'i/grass.png?v=1', 'ground_im');
  expect(tries).toHaveLength(1);
  expect(ground.init_this_obj).not.toHaveBeenCalled();
  tries[0].succeed();
  await pass(0);
  expect(ground.init_this_obj).toHaveBeenCalledOnce();
  expect(ground.ground_im).toBe(image_obj.grass);
  expect(image_obj.grass?.loaded).toBe(true);
  expect(alert).toHaveBeenCalledWith(expect.stringContaining('no skeleton'));
});

test('a load that hangs counts as failed, once, and still counts when it succeeds late', async () => {
  const { image_obj, loadImage } = await loader();
  const wolf = owner();
  loadImage(wolf, 'wolfani', 'i/wolfani.png', 'i/wolfani.png?v=1');
  loadImage(owner(), 'bearani', 'i/bearani.png', 'i/bearani.png?v=1');
  await pass(75_000);
  expect(reports).toEqual([]);
  await pass(1500);
  // Only the first is reported; both are tried again.
  expect(reports).toEqual([`error_url=${encodeURIComponent('https://app.example/i/wolfani.png?v=1')}`]);
  expect(tries).toHaveLength(4);

  tries[1].fail();
  await pass(5000);
  expect(tries).toHaveLength(4);

  tries[0].succeed();
  await pass(0);
  expect(image_obj.wolfani?.loaded).toBe(true);
  tries[2].fail();
  await pass(200_000);
  expect(tries.filter(({ address }) => address.includes('wolfani'))).toHaveLength(2);
  expect(wolf.init_this_obj).toHaveBeenCalledOnce();
});

test('while a picture hangs, each further try has an address of its own, and the first success ends them all', async () => {
  vi.stubEnv('VITE_RESERVE_IMAGE_HOST', '');
  const { loadImage } = await loader();
  loadImage(owner(), 'wolfani', 'i/wolfani.png', 'i/wolfani.png?v=1');
  await pass(3 * 80_000);
  const addresses = tries.map(({ address }) => address);
  expect(addresses.length).toBeGreaterThan(2);
  expect(new Set(addresses).size).toBe(addresses.length);
  tries[1].succeed();
  await pass(0);
  const ended = tries.slice(addresses.length);
  expect(ended.map(({ address }) => address)).toEqual(addresses.slice(1).map(() => ''));
});

async function fail_all_tries() {
  for (let at = 0; at < tries.length; at++) {
    tries[at].fail();
    await pass(2000);
  }
}

test('after 30 tries the player is told, once, and the page is loaded again', async () => {
  const { loadImage, loadScript_obj } = await loader();
  loadImage(owner(), 'wolfani', 'i/wolfani.png', 'i/wolfani.png?v=1');
  loadScript_obj(owner(), 'i/wolfani.js?v=1');
  await fail_all_tries();
  expect(tries).toHaveLength(60);
  expect(alert.mock.calls).toEqual([
    [`Loading error. Please, relaod page i/wolfani.png ${RESERVE}wolfani.png?v=1`],
  ]);
  expect(reload).toHaveBeenCalledOnce();
});

test('a file that nobody waits for is given up without a message', async () => {
  const { image_obj, loadImage, loadScript_obj } = await loader();
  const removed = owner(false);
  loadImage(removed, 'swarm', 'i/swarm.png', 'i/swarm.png?v=1');
  loadScript_obj(removed, 'i/swarm.js?v=1');
  await fail_all_tries();
  expect(removed.do_without).toHaveBeenCalledTimes(2);
  expect(image_obj.swarm).toBeUndefined();
  expect(alert).not.toHaveBeenCalled();
});

test('a file that fails five times while others come is done without, and may still come', async () => {
  const { loadImage } = await loader();
  const beach = owner();
  loadImage(beach, 'beach', 'i/lands/land_beach3.jpg', 'i/lands/land_beach3.jpg?v=1');
  for (let failed = 0; failed < 6; failed++) {
    tries[failed].fail();
    await pass(500);
  }
  expect(beach.do_without).not.toHaveBeenCalled(); // nothing else has arrived, so the network may be at fault
  loadImage(owner(), 'wolfani', 'i/wolfani.png', 'i/wolfani.png?v=1');
  tries.at(-1)!.succeed();
  await pass(0);
  tries.at(-2)!.fail();
  await pass(500);
  expect(beach.do_without).toHaveBeenCalledExactlyOnceWith('land_beach3');
  tries.at(-1)!.succeed();
  await pass(0);
  expect(beach.init_this_obj).toHaveBeenCalledOnce();
});
