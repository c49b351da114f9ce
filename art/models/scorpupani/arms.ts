import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, read_points } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { CHITIN, CLAW, glint, LIT, link, TIPS } from './chitin.ts';

function teeth(layer: Layer, line: string, size: number, up: number) {
  for (const [x, y] of read_points<Point>(line)) {
    paint_piece(
      layer,
      outline([
        [x - size * 0.45, y, 1],
        [x + size * 0.15, y + up * size, 1],
        [x + size * 0.5, y, 1],
      ]),
      {
        material: 'bone',
        colour: '#f0dcae',
        roundness: 1,
        outline: 0.5,
        shadow: 0,
      },
    );
  }
}

/** Paints a pincer that points to the right; its joint is the origin. */
function pincer(layer: Layer) {
  const shell = { ...CHITIN, colour: CLAW, lip: { width: 1.1, opacity: 0.5, colour: LIT } };
  teeth(layer, '38,9.4 43.4,11.6 49,11.6', 4.6, -1);
  paint_piece(layer, outline('20,2 30,12 42,18 54,16 62,9 65,0,1 58,5.6 51,9.6 43,9.6 36,6 28,-2'), {
    ...shell,
    roundness: 5,
    outline: 1.1,
    paint: (pen) => {
      spot(pen, 64, 5, 22, 16, TIPS, 1);
      spot(pen, 24, 6, 12, 10, '#4a1426', 0.8);
    },
    glaze: (pen) => glint(pen, '36,9 44,12.4 53,11.4', 1.4, 0.7),
  });
  teeth(layer, '39,-9.4 44.4,-10.4 50,-9 55,-6.6', 5, 1);
  const palm = outline(
    '-5,-4 1,-13 10,-20 22,-22.5 34,-20.5 47,-20 59,-13 67,-1,1 58,-5 49,-8 41,-8 35,-3 35,5 28,13 14,14.5 2,9 -5,3',
  );
  paint_piece(layer, palm, {
    ...shell,
    roundness: 12,
    outline: 1.25,
    relief_height: 3.4,
    relief_blur: 0.5,
    relief: (pen) => {
      stroke(pen, '1,-6 12,-12 28,-13.4 44,-13.6 57,-9', 2.4, RAISED, 0.9, [0.4, 0.1]);
      stroke(pen, '2,-3 13,-8.6 28,-9.8 40,-10', 2, SUNK, 0.8);
      stroke(pen, '2,2 14,0 30,-1', 2.4, RAISED, 0.8, [0.4, 0.2]);
      stroke(pen, '3,5.4 14,3.8 29,3', 2, SUNK, 0.8);
      for (let x = 6; x < 44; x += 5) spot(pen, x, -17.2 + Math.abs(x - 24) * 0.13, 1.5, 1.3, RAISED, 1);
      for (let x = 7; x < 28; x += 5) spot(pen, x, 9, 1.4, 1.2, RAISED, 0.9);
    },
    paint: (pen) => {
      spot(pen, 66, -5, 27, 17, TIPS, 1);
      spot(pen, 16, 14, 28, 10, '#4a1030', 0.85);
      spot(pen, 16, -16, 22, 9, '#f59a3c', 0.6);
      spot(pen, -4, 0, 9, 14, '#3a1228', 0.8);
    },
    glaze: (pen) => {
      glint(pen, '6,-13.6 15,-18 27,-18.6', 2.2, 0.75);
      glint(pen, '33,-17.4 41,-17.4 48,-15.4', 1.5, 0.6);
    },
  });
}

export const near_arm = (layer: Layer) =>
  link(layer, [37, -27], [66, -11], 13, 14, { spur: 1.05, melts: true });
export const near_forearm = (layer: Layer) =>
  link(layer, [64, -13], [88, -3], 15, 17, { thorn: 2.6, spur: 1.15 });
export const near_claw = (layer: Layer) =>
  draw_within(layer, place(88, -3, -0.22, 1.08), () => pincer(layer));
export const far_arm = (layer: Layer) => link(layer, [50, -46], [57, -63], 13, 12, {});
export const far_forearm = (layer: Layer) => link(layer, [55, -61], [74, -87], 13, 13, { thorn: 2 });
export const far_claw = (layer: Layer) => draw_within(layer, place(74, -87, -0.5, 0.86), () => pincer(layer));
