// The shell's only access to the combat client, whose code isn't part of the start page: it loads when a battle is
// first prepared.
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
let refusals = 0; // how often the code has failed to load although the server could be reached

/** Returns the combat client, or undefined until its code has arrived. */
export const combat_client = () => loaded;

export function stop_battle_music() {
  if (!loaded) return;
  loaded.stop_music();
  battle.current_music_id = '';
}

/** Resumes the battle's music. A battle that isn't ready yet starts its music itself. */
export function resume_battle_music() {
  if (battle.initialized) loaded?.preload_music();
}

/**
 * Returns true when trying again is useless and only reloading the page can help. The browser lets every further try
 * wait for the same answer as the first. On a slow network that answer may still come, so one more try is worth it.
 * Firefox also remembers a failure for as long as the page lives.
 */
export const only_new_page_helps = () => !loaded && (loads_without_answer > 1 || refusals >= most_refusals);

/** Returns true when the server can deliver the page. If it doesn't answer in time, it counts as out of reach. */
export const page_can_be_had = (): Promise<boolean> =>
  fetch(location.href, { cache: 'no-store', signal: AbortSignal.timeout(longest_question) }).then(
    ({ ok }) => ok,
    () => false,
  );

/**
 * Loads the code of the combat client. Fails after the last try, when a try gets no answer, or when only reloading the
 * page can help.
 */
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

/** Keeps the code even if it arrives after its try has been given up. */
async function take_code() {
  loaded = await import('../../combat_client.ts');
  return loaded;
}

const no_answer = () =>
  new Promise<never>((_resolve, reject) => {
    setTimeout(reject, longest_try, new Error('The battle does not load'));
  });
