// The one door to the combat client: its code comes when the first battle is asked for, not with the start page.
import { battle } from '../../battle/state.ts';

type CombatClient = typeof import('../../combat_client.ts');

const maxTries = 30;
const most_refusals = 3;
const retry_pause = 2000; // ms
const longest_try = 60_000; // ms
const longest_question = 5000; // ms

let loaded: CombatClient | undefined;
let loading: Promise<CombatClient> | undefined;
let loads_without_answer = 0;
let refusals = 0; // of the code alone, by a server that answers

/** Undefined until its code has arrived. */
export const combat_client = () => loaded;

export function stop_battle_music() {
  if (!loaded) return;
  loaded.stop_music();
  battle.current_music_id = '';
}

/** A battle that is not ready yet starts its music itself. */
export function resume_battle_music() {
  if (battle.initialized) loaded?.preload_music();
}

/**
 * The browser lets every further try wait for the same answer. On a slow network that is right, and once more it may
 * come. Firefox also keeps a failure for as long as the page lives.
 */
export const only_new_page_helps = () => !loaded && (loads_without_answer > 1 || refusals >= most_refusals);

/** Silence counts as no network. */
export const page_can_be_had = (): Promise<boolean> =>
  fetch(location.href, { cache: 'no-store', signal: AbortSignal.timeout(longest_question) }).then(
    ({ ok }) => ok,
    () => false,
  );

/** Tries until the code has arrived; fails after the last try, or when a try has no answer. */
export function load_combat_client(): Promise<CombatClient> {
  loading ??= try_to_load(1).finally(() => {
    loading = undefined;
  });
  return loading;
}

async function try_to_load(count: number): Promise<CombatClient> {
  const gives_up = Date.now() + longest_try;
  try {
    return await Promise.race([take_code(), no_answer()]);
  } catch (failure) {
    const has_hung = Date.now() >= gives_up;
    if (has_hung) loads_without_answer++;
    else if (await page_can_be_had()) refusals++;
    if (count === maxTries || has_hung || only_new_page_helps()) throw failure;
  }
  await new Promise((resolve) => setTimeout(resolve, retry_pause));
  return try_to_load(count + 1);
}

/** Also when it comes late. */
async function take_code() {
  loaded = await import('../../combat_client.ts');
  return loaded;
}

const no_answer = () =>
  new Promise<never>((_resolve, reject) => {
    setTimeout(reject, longest_try, new Error('The battle does not load'));
  });
