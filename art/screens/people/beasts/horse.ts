// Unicorns and horses of the night.
import { type Colour, darker, lighter } from '../../../tools/colour.ts';
import type { Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline, tube } from '../../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { body, eye } from './beast.ts';

/**
 * Without a horn colour no horn is painted, so the same look serves plain horses and unicorns.
 */
export interface HorseLook {
  coat: Colour;
  mane: Colour;
  eye: Colour;
  horn?: Colour;
  /** True for a mane of fire. */
  burns?: boolean;
}

export const horse =
  ({ coat, mane, eye: iris, horn: horn_colour, burns }: HorseLook) =>
  (layer: Layer) => {
    const skin = body(coat, 14);
    // The sign of light picks the direction: -0.2 darkens the mane by 0.2, 0.14 lightens it by
    // 0.14, and 0 takes the lighter branch. A burning mane is leather, which brings the gloss from
    // body, and has an exposure of 0.4.
    const strand = (points: string, light: number) =>
      paint_piece(layer, tube(points, 8), {
        ...body(light < 0 ? darker(mane, -light) : lighter(mane, light), 4, burns ? 'leather' : 'hair'),
        outline: 1,
        exposure: burns ? 0.4 : 0,
      });
    // The darkest strand comes before the neck, so it shows only where it sticks out behind.
    strand('30,24,6 12,34,12 0,54,12 -6,84,2', -0.2);
    paint_piece(layer, tube('2,118,70 20,80,48 38,52,34 48,42,30'), {
      ...skin,
      relief: (pen) => {
        stroke(pen, '44,62 34,80 28,104', 6, SUNK, 0.5);
        stroke(pen, '52,66 46,84 44,104', 5, RAISED, 0.5);
      },
    });
    // The far ear, darker and partly hidden by the head; the near ear follows once the head is
    // done.
    paint_piece(layer, outline('36,26 33,10,1 44,8,1 48,22'), {
      ...skin,
      roundness: 4,
      colour: darker(coat, 0.15),
    });
    paint_piece(
      layer,
      outline('34,34 42,21 56,19 68,27 80,42 92,56 99,67 98,77 90,83 80,81 72,73 62,67 50,65 38,58'),
      {
        ...skin,
        relief: (pen) => {
          stroke(pen, '58,28 74,44 88,60', 5, RAISED, 0.7);
          stroke(pen, '48,52 60,56 72,66', 5, SUNK, 0.6);
          spot(pen, 46, 50, 11, 10, RAISED, 0.6);
          // Hollow for the eye at 59,38.
          spot(pen, 60, 37, 7, 5, SUNK, 0.7);
          stroke(pen, '78,78 84,74 92,76', 1.6, SUNK, 1, [1, 0.3]);
        },
        paint: (pen) => {
          spot(pen, 92, 76, 14, 12, darker(coat, 0.4, '#6a3a44'), 0.6);
          fill(pen, ellipse(92, 67, 3, 2, 0.9), '#1a0f18');
        },
      },
    );
    eye(layer, 59, 38, 4, iris);
    if (horn_colour) {
      paint_piece(layer, outline('58,25,1 68,-2 82,-26,1 72,4 65,28,1'), {
        ...body(horn_colour, 4, 'metal'),
        relief: (pen) => {
          // Rings climb by 6 and shift right by 2 to follow the lean of the horn: ring 0 runs from
          // 58,22 to 70,20, ring 5 from 68,-8 to 80,-10.
          for (let ring = 0; ring < 6; ring++)
            stroke(
              pen,
              `${58 + ring * 2},${22 - ring * 6} ${70 + ring * 2},${20 - ring * 6}`,
              1.8,
              SUNK,
              0.9,
              [1, 1],
            );
        },
      });
    }
    paint_piece(layer, outline('44,24 43,4,1 54,8 57,21'), { ...skin, roundness: 4 });
    // These strands fall over the head, near ear and neck, so they come last. Light rises from 0
    // to 0.3, which lays brighter strands over duller ones; the third is the forelock, ending just
    // above the eye.
    strand('46,14,5 30,22,13 16,42,14 6,72,2', 0);
    strand('50,16,5 38,24,12 28,44,13 22,70,2', 0.14);
    strand('52,17,4 57,20,8 61,25,6 62,31,1', 0.25);
    strand('46,16,5 26,14,11 6,26,11 -8,48,2', 0.3);
  };
