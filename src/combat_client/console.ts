// For development: `battle_client` in the page's console holds every exported operation and every state value of the
// combat client by its name, as in `battle_client.getxa(5, 4)` or `battle_client.obj[7].nownumber`.

type Holder = Record<string, unknown>;

const modules = import.meta.glob<Holder>(
  [
    '../**/*.ts',
    '!../{client,device,viewer,battle_page,battle_page_dev}/**',
    '!../**/*.test.ts',
    '!./console.ts',
  ],
  { eager: true },
);

/** Files that hold state. The fields of their objects can be reached by name, too. */
const holds_state = /\/(state|shell_border|scene)\.ts$/;

const states = Object.entries(modules)
  .filter(([file]) => holds_state.test(file))
  .flatMap(([, module]) => Object.values(module))
  .filter((value): value is Holder => typeof value === 'object' && value !== null);

/** Searched in this order whenever a name is used, because some names only exist during a battle. */
const holders = [...states, ...Object.values(modules)];

const holder_of = (name: string | symbol) => holders.find((holder) => Object.hasOwn(holder, name));

export const battle_client = new Proxy<Holder>(Object.create(null), {
  get: (_, name) => Reflect.get(holder_of(name) ?? {}, name),
  set: (_, name, value) => Reflect.set(holder_of(name) ?? {}, name, value),
  has: (_, name) => holder_of(name) !== undefined,
  ownKeys: () => [...new Set(holders.flatMap((holder) => Object.keys(holder)))],
  getOwnPropertyDescriptor: (_, name) => ({
    value: Reflect.get(holder_of(name) ?? {}, name),
    configurable: true,
    enumerable: true,
    writable: true,
  }),
});

Object.assign(window, { battle_client });
