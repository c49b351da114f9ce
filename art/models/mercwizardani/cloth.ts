// What the wizard wears: crimson and dusky blue cloth, gold and stars.
import type { Point } from '../../tools/shapes.ts';
import { fill, type Pen } from '../../tools/strokes.ts';

export const GOLD = '#dda94a';
export const LEATHER = '#8a5430';
export const DARK = '#4a2b1e';
export const CRIMSON = '#b3282f';
export const BLUE = '#2f5fb4';
export const DUSK = '#454a80';
export const LINEN = '#ddd0b4';
export const SKIN = '#e0a67e';
export const WHITE = '#e6e4ec';
export const GREY = '#b4b2c6';
export const GLOW = '#62d4ff';
export const BOOTS = '#5f3a26';
export const TROUSERS = '#5a4e5c';
export const LINE = 2.6;
export const SASH_LIP = { width: 0.8, opacity: 0.4, colour: '#a8c4ff' };
export const WARM_LIP = { width: 1, opacity: 0.35, colour: '#ff9a80' };
export const CRIMSON_CLOTH = { material: 'cloth', colour: CRIMSON, relief_blur: 0.9, lip: WARM_LIP } as const;
export const BLUE_CLOTH = { material: 'cloth', colour: BLUE, relief_blur: 0.6, lip: SASH_LIP } as const;

export function star(pen: Pen, x: number, y: number, size: number, colour: string, opacity = 1) {
  const points = Array.from({ length: 10 }, (_, index): Point => {
    const angle = (index / 10) * Math.PI * 2 - Math.PI / 2;
    const reach = index % 2 ? size * 0.42 : size;
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
  });
  fill(pen, points, colour, opacity);
}
