// Colours of the centaur.

import { darker, lighter, mix } from '../../tools/colour.ts';
import { FACTIONS } from '../../tools/factions.ts';

export const BAY = '#98482a';
export const POINTS = '#4e3238';
export const MANE = '#33222c';
export const FEATHER = '#f0e2c8';
export const SKIN = '#d9935f';
export const GOLD = mix(FACTIONS.steppe.main, '#a8581c', 0.3);
export const TRIM = '#73503e';
export const FUR_TIPS = '#cfa47c';
export const COAT_HAIRS = [lighter(BAY, 0.35, '#ffb070'), darker(BAY, 0.35), darker(BAY, 0.2)];
export const LEG_HAIRS = [lighter(POINTS, 0.3, '#c08070'), darker(POINTS, 0.3)];
/**
 * `as const` keeps the material as the literal 'skin' instead of widening it to string.
 */
export const HAND = { colour: SKIN, material: 'skin' as const };
/**
 * Both come from the faction under new names. `GOLD` is mixed from its main colour, so a change
 * there recolours hat and metal too.
 */
export const { extra: RED, metal: BRONZE } = FACTIONS.steppe;
