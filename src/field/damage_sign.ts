// The picture beside damage numbers: its upper half stands for losses, its lower for damage.
import type { DrawNode } from '../engine/draw/draw_node.ts';
import { My_image_setAttrs } from '../engine/draw/images.ts';
import { scene } from './scene.ts';

/** Crops a copy of the sign to one half, or shows it whole. */
export function cut_sign(sign: DrawNode, part: 'losses' | 'damage' | 'both'): void {
  const whole = scene.sprites.myuron.option.crop!;
  const height = part === 'both' ? whole.height : whole.height / 2;
  const y = part === 'damage' ? whole.y + height : whole.y;
  My_image_setAttrs(sign, { crop: { ...whole, y, height }, height });
}
