/** What image nodes can show. */
export type Picture = HTMLImageElement | HTMLCanvasElement;
