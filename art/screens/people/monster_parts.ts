// Parts that turn a man into something else: tusks, large ears, a single eye, wings, a halo. They are in the units of
// `face`, except for the wings, which are in those of the chest.

import { FACE_LINE } from '../../people/faces/face.ts';
import { type Colour, css, darker, lighter, mix } from '../../tools/colour.ts';
import { fur } from '../../tools/motifs.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';

type Paint = (layer: Layer) => void;
const bone = (colour: Colour = '#f0e6c8'): PieceStyle => ({
  material: 'bone',
  colour,
  roundness: 3,
  outline: FACE_LINE * 0.7,
});

/** Paints several things, one after the other. */
export const with_parts =
  (...paints: (Paint | undefined)[]): Paint =>
  (layer) => {
    for (const paint of paints) paint?.(layer);
  };

export const tusks: Paint = (layer) => {
  for (const shape of ['10,40,1 9,30 12,20,1 17,30 17,40,1', '27,40,1 28,31 32,22,1 34,31 33,40,1'])
    paint_piece(layer, outline(shape), bone());
};
export const fangs: Paint = (layer) => {
  for (const x of [15, 27])
    paint_piece(layer, outline(`${x - 2},33,1 ${x},43,1 ${x + 2},33,1`), {
      ...bone(),
      outline: FACE_LINE * 0.4,
    });
};

/** Ears like wings. */
export const large_ear =
  (skin: Colour): Paint =>
  (layer) =>
    paint_piece(layer, outline('-14,14 -24,20 -44,10 -66,-14 -78,-34,1 -50,-26 -28,-18 -16,-8'), {
      material: 'skin',
      colour: skin,
      roundness: 6,
      outline: FACE_LINE,
      relief_height: 6,
      relief: (pen) => stroke(pen, '-18,4 -36,-4 -66,-26', 6, SUNK, 0.9, [0.8, 0.1]),
      paint: (pen) => spot(pen, -40, -8, 24, 12, mix(skin, '#a03a3a', 0.5), 0.6, 0.5),
    });

/** A single eye in the middle of the brow. The face itself must be `eyeless`. */
export const single_eye =
  (skin: Colour, iris: Colour): Paint =>
  (layer) => {
    paint_piece(layer, ellipse(18, -6, 17, 13), {
      material: 'skin',
      colour: darker(skin, 0.15),
      roundness: 7,
      outline: FACE_LINE * 0.6,
    });
    draw_on(layer, (pen) => {
      fill(pen, ellipse(19, -5, 13, 9), '#efe4d2');
      spot(pen, 19, -12, 15, 6, '#6a3a3a', 0.7);
      fill(pen, ellipse(22, -5, 6.6, 7), darker(iris, 0.5));
      fill(pen, ellipse(22, -4, 5, 5), iris);
      fill(pen, ellipse(22, -5, 2.8, 3.2), '#0d0a14');
      fill(pen, ellipse(20, -8, 1.6), '#ffffff');
      stroke(pen, '1,-8 8,-17 20,-20 31,-17 37,-9', 6.5, darker(skin, 0.75, '#2a1a18'), 1, [0.5, 0.5]);
    });
  };

export const halo =
  (light: Colour): Paint =>
  (layer) =>
    draw_on(layer, (pen) => {
      spot(pen, 0, -12, 92, 92, light, 0.7);
      pen.strokeStyle = css(lighter(light, 0.4, '#ffffff'));
      pen.lineWidth = 5;
      pen.beginPath();
      pen.arc(0, -14, 70, 0, 7);
      pen.stroke();
    });

/** Wings behind both shoulders. */
export const feathered_wings =
  (colour: Colour, tips: Colour): Paint =>
  (layer) => {
    for (const side of [-1, 1]) {
      const at = (x: number) => x * side;
      paint_piece(
        layer,
        outline(`${at(8)},-20 ${at(18)},-60 ${at(44)},-86 ${at(64)},-78 ${at(60)},-40 ${at(44)},-4`),
        { material: 'hair', colour, roundness: 10, outline: 1 },
      );
      const directions = side > 0 ? { from: 1.9, to: 0.5 } : { from: 2.6, to: 1.2 };
      const feathers = { count: 9, length: 24, width: 9, ...directions };
      const line = (shift: number) => {
        const points = [`${at(14)},${-28 + shift}`, `${at(32)},${-48 + shift}`, `${at(54)},${-64 + shift}`];
        return (side > 0 ? points : points.reverse()).join(' ');
      };
      fur(
        layer,
        [
          { ...feathers, line: line(14) },
          { ...feathers, line: line(0) },
          { ...feathers, line: line(-14), length: 18 },
        ],
        { middle: colour, tips, roots: darker(colour, 0.4, '#4a5a8c'), outline: 0.6 },
        4 + side,
      );
    }
  };

export const antlers =
  (colour: Colour): Paint =>
  (layer) => {
    for (const points of [
      '24,-48,8 34,-74,7 30,-98,5 40,-116,1',
      '33,-76,6 48,-86,4 56,-100,1',
      '-10,-48,9 -26,-74,8 -22,-98,6 -36,-118,1',
      '-25,-76,7 -44,-84,5 -56,-100,1',
      '-23,-92,5 -10,-104,3 -8,-116,1',
    ]) {
      paint_piece(layer, tube(points, 8), { ...bone(colour), material: 'wood' });
    }
  };
