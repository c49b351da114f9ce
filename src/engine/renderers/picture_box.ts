/** The upright box around pictures that may be turned, mirrored and slanted. */
export class PictureBox {
  left = 0;
  top = 0;
  right = 0;
  bottom = 0;

  constructor() {
    this.clear();
  }

  clear(): void {
    this.left = this.top = Number.POSITIVE_INFINITY;
    this.right = this.bottom = Number.NEGATIVE_INFINITY;
  }

  /** Extends the box to a picture with a corner at (x, y), from which its sides run along (x1, y1) and (x2, y2). */
  add(x: number, y: number, x1: number, y1: number, x2: number, y2: number): void {
    this.left = Math.min(this.left, x + Math.min(0, x1) + Math.min(0, x2));
    this.right = Math.max(this.right, x + Math.max(0, x1) + Math.max(0, x2));
    this.top = Math.min(this.top, y + Math.min(0, y1) + Math.min(0, y2));
    this.bottom = Math.max(this.bottom, y + Math.max(0, y1) + Math.max(0, y2));
  }

  /** 0 when there is no picture. */
  get width(): number {
    return Math.max(0, this.right - this.left);
  }

  get height(): number {
    return Math.max(0, this.bottom - this.top);
  }
}
