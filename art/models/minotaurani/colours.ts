// Colours of the minotaur: warm hide, dark fur, and the pink of his masters.
import { darker, lighter } from '../../tools/colour.ts';
import { FACTIONS } from '../../tools/factions.ts';

export const { main: DEEP_PINK, metal: SILVER, glow: GLOW } = FACTIONS.dark_elf;
export const HIDE = '#8e5846';
export const FUR = '#60404a';
export const HORN = '#e4d4b4';
export const LINE = 2.8;
export const SHORT = [lighter(HIDE, 0.3, '#ffc090'), darker(HIDE, 0.35), darker(HIDE, 0.2)];
export const DARK_SHORT = [lighter(FUR, 0.3, '#c08090'), darker(FUR, 0.4), lighter(FUR, 0.15, '#a06070')];
