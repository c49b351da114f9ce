// What each effect changes in the statistics of a stack.
import type { BattleObject, effect_sums } from '../battle/battle_object.ts';

export type Sums = Partial<ReturnType<typeof effect_sums>>;
export type Change = (value: number, stack: BattleObject) => Sums;

const slower: Change = (value) => ({ initmodifier: -value / 100 });
const luckier: Change = (value) => ({ luckaddon: value });
const higher_morale: Change = (value) => ({ moraleaddon: value });

/** What each effect changes, by the effect's code. These changes are added up. */
export const additions: Record<string, Change> = {
  fst: (value) => ({ initmodifier: value / 100 }),
  seg: (value, { traits }) => ({
    initmodifier: traits.waterflowsfreely === 1 && value <= 0 ? 0 : Math.floor(value / 10) / 100,
    speedaddon: value % 10,
  }),
  fd1: () => ({ speedaddon: -3 }),
  frz: () => ({ speedaddon: -1 }),
  rtl: () => ({ speedaddon: 2 }),
  abs: () => ({ speedaddon: 2 }),
  bre: () => ({ speedaddon: 1, moraleaddon: 1 }),
  brf: () => ({ moraleaddon: 1 }),
  wss: () => ({ speedaddon: -1 }),
  fbd: (value) => ({ speedaddon: value % 10 }),
  boe: () => ({ initaddon: 1, moraleaddon: 3 }),
  btr: () => ({ initaddon: 2, attackaddon: 5 }),
  mlg: (value) => ({ damageaddon: value }),
  eye: () => ({ luckaddon: -3 }),
  wof: luckier,
  lcr: luckier,
  mrl: higher_morale,
  mrb: (value) => ({ moraleaddon: -value }),
  rcr: higher_morale,
  bcr: (value) => ({ attackaddon: value, speedaddon: 1 }),
  fod: () => ({ luckaddon: -1, moraleaddon: -1, attackaddon: -3, defenceaddon: -3 }),
  ben: () => ({ moraleaddon: 1, attackaddon: 1, defenceaddon: 1, initmodifier: 0.1 }),
  slw: slower,
  frl: slower,
  eom: slower,
  rgm: (value) => ({ attackaddon: value }),
  sff: (value) => ({ attackaddon: -value }),
  sor: (value) => ({ moraleaddon: -value, luckaddon: -value }),
  stn: (value) => ({ defenceaddon: value }),
  lea: (value) => ({ attackaddon: value, defenceaddon: value, moraleaddon: 1 }),
  agl: (value) => ({ defenceaddon: 2 * value }),
  bls: (value) => ({ mindamaddon: value / 100 }),
  crs: (value) => ({ maxdamaddon: value / 100 }),
  rn0: (value) => ({ attackaddon: Math.floor(value / 100), defenceaddon: value % 100 }),
  zat: (value) => ({ initmodifier: value === 1 ? 0.05 : 0, defenceaddon: value === 2 ? 5 : 0 }),
  wnd: () => ({ initmodifier: -0.3 }),
  bsh: (_, { traits }) => ({ initmodifier: -0.2, speedaddon: traits.blindedbyrage ? 0 : -1 }),
};

const held_by_net: Change = (_, { traits }) => ({ speedmodifier: traits.blindedbyrage ? 1 : 0 });
const weaker_armour: Change = (value) => ({ defencemodifier: 1 - value / 100 });

/** What each effect changes, by the effect's code. These changes are factors and are multiplied. */
export const factors: Record<string, Change> = {
  def: (value) => ({ defencemodifier: 1 + value / 100 }),
  frd: weaker_armour,
  ard: weaker_armour,
  rof: () => ({ defencemodifier: 0.5 }),
  rn2: () => ({ speedmodifier: 2 }),
  wnd: (_, { traits }) => ({ speedmodifier: traits.blindedbyrage ? 1 : 0.5 }),
  net: held_by_net,
  ne2: () => ({ speedmodifier: 0 }),
  dsh: () => ({ initmodifier2: 2 }),
  hyp: (value) => ({ initmodifier2: value > 0 ? Math.min(1, 0.03 * value) : 1 }),
};

/** Effects that slow a stack. One with the ability `waterflowsfreely` doesn't feel them. */
export const slowing = new Set(['fd1', 'frz', 'slw', 'frl', 'eom', 'wnd', 'bsh', 'net', 'hyp']);

/** These keep a stack from acting as long as they last. */
export const holds = {
  cld: 'colded',
  bld: 'blinded',
  tor: 'torpored',
  sta: 'stoned',
  par: 'paralyzed',
  hy2: 'hypned',
} as const;
