// The colours of the ten peoples, and of the free companies that fight for pay.

export interface Faction {
  main: string;
  second: string;
  metal: string;
  extra: string;
  /** Only for eyes and magic. */
  glow: string;
  /** Behind the portraits. */
  ground: string;
}

const row = (
  main: string,
  second: string,
  metal: string,
  extra: string,
  glow: string,
  ground: string,
): Faction => ({ main, second, metal, extra, glow, ground });

// main, second, metal, extra, glow, ground
export const FACTIONS = {
  knight: row('#2f5fb4', '#b02730', '#dda94a', '#e6dcc6', '#fff0b8', '#2456b4'),
  necromancer: row('#3c4858', '#2f7d62', '#7d5a48', '#e3d6b0', '#6dffb0', '#46505e'),
  wizard: row('#6a3cb4', '#ece6f4', '#e9b84a', '#3f4f9a', '#a8e8ff', '#6a3cb4'),
  elf: row('#2f8f50', '#e8dca0', '#c9a24a', '#6b4a2c', '#d8ff8a', '#23834a'),
  barbarian: row('#b9561c', '#c9ae84', '#7b8494', '#94806c', '#7fd0ff', '#b9561c'),
  dark_elf: row('#9a1f63', '#2a1f3e', '#b9c0d6', '#8580ac', '#ff6ad4', '#9a1f63'),
  demon: row('#bb2018', '#2c1c22', '#8a5a34', '#e06a34', '#ffc040', '#a8201a'),
  dwarf: row('#1b7f8c', '#b8622c', '#a4afbf', '#e0b050', '#ffd27a', '#1b7f8c'),
  steppe: row('#e0a11c', '#3a2c28', '#c4873a', '#b8402c', '#ffe9a0', '#d0951f'),
  pharaoh: row('#efe2bd', '#1f5f9a', '#f0c04a', '#b8794a', '#7ff0e0', '#d8c48e'),
  mercenary: row('#b02730', '#2f5fb4', '#dda94a', '#8a5430', '#fff0b8', '#2456b4'),
} satisfies Record<string, Faction>;

export type FactionName = keyof typeof FACTIONS;
