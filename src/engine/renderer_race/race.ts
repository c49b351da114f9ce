// Lets both renderers draw the same sprites for a moment and settles which of them draws the units.

/** Whether the renderer is settled; takes a stored choice outside the app. */
export const check_benchmark = (): boolean => false;

/** Starts the race; it ends by calling `show_pole` again. */
export function start_benchmark(): void {}
