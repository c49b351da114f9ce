// Affine transform of six numbers [a, b, c, d, tx, ty]: x' = a x + c y + tx, y' = b x + d y + ty.
// Every operation multiplies from the right, so the last one added is the first to act on the picture.

export class MatrixTransform {
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  tx = 0;
  ty = 0;

  set(a: number, b: number, c: number, d: number, tx: number, ty: number): this {
    this.a = a;
    this.b = b;
    this.c = c;
    this.d = d;
    this.tx = tx;
    this.ty = ty;
    return this;
  }

  copy(from: MatrixTransform): this {
    return this.set(from.a, from.b, from.c, from.d, from.tx, from.ty);
  }

  multiply(by: MatrixTransform): this {
    const { a, b, c, d } = this;
    this.tx += a * by.tx + c * by.ty;
    this.ty += b * by.tx + d * by.ty;
    this.a = a * by.a + c * by.b;
    this.b = b * by.a + d * by.b;
    this.c = a * by.c + c * by.d;
    this.d = b * by.c + d * by.d;
    return this;
  }

  translate(x: number, y: number): this {
    this.tx += this.a * x + this.c * y;
    this.ty += this.b * x + this.d * y;
    return this;
  }

  scale(x: number, y: number): this {
    this.a *= x;
    this.b *= x;
    this.c *= y;
    this.d *= y;
    return this;
  }

  rotate(radians: number): this {
    const cos = Math.cos(radians);
    const sin = Math.sin(radians);
    const { a, b, c, d } = this;
    this.a = a * cos + c * sin;
    this.b = b * cos + d * sin;
    this.c = c * cos - a * sin;
    this.d = d * cos - b * sin;
    return this;
  }
}
