// The mane of a raging beast: red fire.
import { css } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { seeded_random } from '../../tools/random.ts';
import { type SpinePoint, tube } from '../../tools/shapes.ts';
import { fill } from '../../tools/strokes.ts';
import { apart } from '../shared/light.ts';
import { around } from '../shared/stars.ts';

/** Flames all round, the longest at the top. */
export const mane = (layer: Layer) =>
  apart(layer, { glows: [{ colour: '#ff2a3a', reach: 16, opacity: 0.7 }] }, (own) => {
    const random = seeded_random(14);
    const tongues = Array.from({ length: 23 }, (_, index) => {
      const angle = ((index + 0.5) / 23) * Math.PI * 2 + Math.PI / 2;
      const up = 0.5 - 0.5 * Math.sin(angle);
      const far = (90 + 30 * up) * (index % 2 ? 1 : 0.8) * (0.92 + random() * 0.16);
      const bend = Math.cos(angle) * -0.22;
      return (long: number, wide: number): SpinePoint[] => [
        [...around(angle, 30), 42 * wide],
        [...around(angle + bend * 0.2, far * 0.6 * long), 29 * wide],
        [...around(angle + bend, far * long), 0.8],
      ];
    });
    draw_on(own, (pen) => {
      for (const [colour, long, wide] of [
        ['#4a0414', 1.06, 1.3],
        ['#b80c28', 1, 1],
        ['#f0302c', 0.88, 0.74],
        ['#ff7a2a', 0.74, 0.46],
      ] as const)
        for (const tongue of tongues) fill(pen, tube(tongue(long, wide)), colour);
    });
    // The mane is open in the middle: the head covers the gap, and at the end the stack shows through it.
    draw_on(
      own,
      (pen) => {
        const gap = pen.createRadialGradient(0, 0, 22, 0, 0, 70);
        gap.addColorStop(0, css('#000000', 1));
        gap.addColorStop(0.5, css('#000000', 0.75));
        gap.addColorStop(1, css('#000000', 0));
        pen.fillStyle = gap;
        pen.fillRect(-70, -70, 140, 140);
      },
      'destination-out',
    );
  });
