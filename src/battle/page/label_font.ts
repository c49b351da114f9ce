/**
 * Loads the font of the help's labels on the field. Call this when a battle page is made, because the labels are measured
 * when they are first drawn.
 */
export const load_label_font = () => void document.fonts.load('bold 16px "Alegreya Sans"', 'Aя');
