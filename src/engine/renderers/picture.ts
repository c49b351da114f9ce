/** What image nodes can show. */
export type Picture = HTMLImageElement | HTMLCanvasElement;

/** The rectangle of a picture that a node shows. */
export interface Crop {
  x: number;
  y: number;
  width: number;
  height: number;
}
