// Colours of the barbarian.
import { FACTIONS } from '../../tools/factions.ts';

/**
 * Both come from the faction table, so a change there also recolours his rags and the axe's signs.
 */
export const { main: ORANGE, glow: GLOW } = FACTIONS.barbarian;
export const SKIN = '#d08e5e';
export const HAIR = '#3a2420';
export const IRON = '#7f899c';
export const LEATHER = '#5c3520';
export const BOOTS = '#6b4028';
