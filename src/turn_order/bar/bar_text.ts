// The texts of the initiative bar: counts, and the number of its first cell while it is scrolled.
import { battle } from '../../battle/state.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { Make_Text, set_fontSize, set_strokeThickness } from '../../engine/draw/texts.ts';
import { text_shadow } from '../../field/interface_sprites.ts';

const atb_font_size = 35; // with an outline of `atb_stroke_width`

export const make_bar_text = (fill: string): DrawNode =>
  Make_Text('', {
    ...text_shadow,
    fontFamily: 'Arial',
    fontWeight: 'bold',
    fontSize: atb_font_size,
    fill,
    stroke: 'black',
    strokeThickness: battle.atb_stroke_width,
  });

export function set_text_size(text: DrawNode, size: number): void {
  set_fontSize(text, size);
  set_strokeThickness(text, (size / atb_font_size) * battle.atb_stroke_width);
}
