// How damage numbers are written, on the field and in the forecast of a blow.
import type { TextOptions } from '../../engine/draw/texts.ts';
import { uron_font_size } from '../constants.ts';
import { battle } from '../state.ts';

type PlacedText = TextOptions & { x: number; y: number };

const both = { fontFamily: 'Arial', fontSize: uron_font_size, y: -5 };

const on_canvas: PlacedText = {
  ...both,
  ...{ x: 25, text: '0', fontStyle: 'Bold', fill: 'white', stroke: 'black', strokeWidth: 2 },
  ...{ shadowColor: 'black', shadowOpacity: 1, shadowBlur: 2, shadowForStrokeEnabled: false },
  listening: false,
};

const on_webgl: PlacedText = {
  ...both,
  ...{ x: 20, fontWeight: 'bold', fill: 0xffffff, stroke: 0x000000, strokeThickness: 4 },
  ...{ dropShadow: true, dropShadowColor: 0x000000, dropShadowAlpha: 1, dropShadowBlur: 2 },
  ...{ dropShadowDistance: 0, dropShadowAngle: 0 },
};

/** Returns the style of damage numbers for the renderer in use. */
export const uron_data = (): PlacedText => (battle.currentTip === 0 ? on_canvas : on_webgl);

/** Returns the width of their outline, doubled on canvas because the fill covers the outline's inner half there. */
export const uron_outline = (): number => battle.uron_stroke_width * (battle.currentTip === 0 ? 2 : 1);

const min_uron_scale = 0.4; // keeps them legible on small stages

/** Returns their scale on the stage. */
export const uron_scale = (): number =>
  Math.max(min_uron_scale, battle.scaling_ratio) * battle.MainPixelRatio;
