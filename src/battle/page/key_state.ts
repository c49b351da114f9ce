// The keys that the client uses, and whether they are down.
import { battle } from '../state.ts';

export const key = { enter: 13, shift: 16, ctrl: 17, escape: 27, space: 32, c: 67, d: 68, w: 87 };

export const KeyisDown = (code: number): boolean => battle.keys[code] === true;
