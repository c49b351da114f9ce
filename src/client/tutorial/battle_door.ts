// The one door to the combat client: its code comes when the first battle is asked for, not with the start page.

export interface CombatClient {
  /** `server_name` is given with the first battle; the later ones keep it. */
  show_pole(
    params: string,
    cont: string,
    version: number,
    version2: number,
    version3: number,
    image_path: string,
    width: number,
    height: number,
    scale: number,
    server_name?: string,
  ): void;
  reset_combat_data(cont: string): void;
  /** Starts a layout pass. */
  resize_start(): void;
  stop_music(): void;
  /** Sends a request whose answer is a battle text. */
  fastloadmy2(query: string): void;
}

const maxTries = 30;
const retry_pause = 2000; // ms

let loaded: CombatClient | undefined;
let loading: Promise<CombatClient> | undefined;

/** Undefined until its code has arrived. */
export const combat_client = () => loaded;

/** Tries until the code has arrived; fails after the last try. */
export function load_combat_client(): Promise<CombatClient> {
  loading ??= try_to_load(1).finally(() => {
    loading = undefined;
  });
  return loading;
}

async function try_to_load(count: number): Promise<CombatClient> {
  try {
    const client = await import_combat_client();
    loaded = client;
    return client;
  } catch (failure) {
    if (count === maxTries) throw failure;
  }
  await new Promise((resolve) => setTimeout(resolve, retry_pause));
  return try_to_load(count + 1);
}

/** While the combat client is being built its file may be missing. */
const modules = import.meta.glob<CombatClient>('../../combat_client.ts');

async function import_combat_client() {
  const load = modules['../../combat_client.ts'];
  if (!load) throw new Error('The combat client is missing');
  return load();
}
