// The glow of the stack under the pointer.

/** Makes the two WebGL filters of the glow. */
export function init_pixi_filters(): void {}

/** The filters that highlight a stack on the current renderer. */
export const get_GlowFilter = (): unknown[] => [];
