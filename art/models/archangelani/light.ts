// Everything made of light: the soul that rises from the fallen angel, the beam that takes it up, and the aura of his
// prayer.
import { css } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { outline, type Point } from '../../tools/shapes.ts';
import { fill, spot, stroke } from '../../tools/strokes.ts';

/** A small figure with folded hands and raised wings, seen against its own glow. */
export const soul = (layer: Layer, [x, y]: Point) =>
  draw_on(layer, (pen) => {
    pen.translate(x, y);
    spot(pen, 0, -34, 46, 58, '#fff0b8', 0.55);
    for (const side of [-1, 1])
      for (const [spread, up, width] of [
        [44, -86, 9],
        [40, -66, 9],
        [32, -48, 8],
        [22, -34, 7],
      ])
        stroke(
          pen,
          [
            [3 * side, -44],
            [spread * 0.6 * side, up * 0.84],
            [spread * side, up],
          ],
          width,
          '#ffffff',
          0.5,
          [0.4, 0.1],
        );
    fill(pen, outline('-7,-48 0,-52 7,-48 10,-30 12,-8 6,4 0,18,1 -6,4 -12,-8 -10,-30'), '#fffdf0', 0.85);
    fill(pen, outline('0,-66 5.6,-62 5.6,-55 0,-51 -5.6,-55 -5.6,-62'), '#ffffff', 0.95);
    pen.beginPath();
    pen.ellipse(0, -72, 9, 3.2, 0, 0, Math.PI * 2);
    pen.lineWidth = 1.8;
    pen.strokeStyle = css('#ffd060', 0.95);
    pen.stroke();
  });

/** A shaft of light that stands on the ground at the given point. */
export const beam = (layer: Layer, [x, y]: Point) =>
  draw_on(layer, (pen) => {
    const shaft = (half: number, height: number, colour: string, opacity: number) => {
      const across = pen.createLinearGradient(x - half, 0, x + half, 0);
      across.addColorStop(0, css(colour, 0));
      across.addColorStop(0.5, css(colour, opacity));
      across.addColorStop(1, css(colour, 0));
      pen.fillStyle = across;
      pen.fillRect(x - half, y - height, 2 * half, height);
    };
    shaft(58, 210, '#ffe9a0', 0.5);
    shaft(30, 210, '#fff8dc', 0.6);
    shaft(9, 210, '#ffffff', 0.7);
    spot(pen, x, y, 66, 12, '#fff0b8', 0.8);
    // The shaft fades towards the sky.
    pen.globalCompositeOperation = 'destination-out';
    const sky = pen.createLinearGradient(0, y - 210, 0, y - 90);
    sky.addColorStop(0, 'rgba(0,0,0,1)');
    sky.addColorStop(1, 'rgba(0,0,0,0)');
    pen.fillStyle = sky;
    pen.fillRect(x - 80, y - 212, 160, 124);
  });

/** Number of pictures of the aura. In each one the sparks around him have risen a little further. */
export const AURA_STEPS = 27;
export const aura = (layer: Layer, [x, y]: Point, step: number) =>
  draw_on(layer, (pen) => {
    pen.translate(x, y);
    for (let spark = 0; spark < 16; spark++) {
      const way = (step / AURA_STEPS + spark * 0.618) % 1;
      const angle = spark * 1.7 + way * 3;
      const across = Math.cos(angle) * (52 - 22 * way);
      const up = 66 - way * 132;
      const size = 6.4 * Math.sin(Math.PI * way);
      spot(pen, across, up, size * 1.6, size * 1.6, '#ffd060', 0.8);
      fill(
        pen,
        outline([
          [across, up - size, 1],
          [across + size * 0.24, up],
          [across, up + size, 1],
          [across - size * 0.24, up],
        ]),
        '#ffffff',
        0.95,
      );
    }
  });
