// A pot belly under hare skins, an apron, and two fish for the pot.
import { fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, place, tube } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { furrow, piece, rows, skin, weather } from '../shared/greenskin.ts';
import { HIDE, LEATHER, ROPE, rope } from './poacher.ts';

/** Paints the pot belly, the belt, the apron, and the coil of rope for the next snare. */
export function belly(layer: Layer) {
  piece(layer, '-13,-86 -4,-97 13,-98 25,-91 27,-78 34,-66 34,-54 25,-44 4,-41 -12,-45 -16,-58 -16,-74', {
    ...skin(HIDE),
    roundness: 14,
    relief_height: 6,
    relief_blur: 0.9,
    relief: (pen) => {
      spot(pen, 16, -57, 18, 13, RAISED, 1);
      spot(pen, 22, -53, 2.6, 3, SUNK, 1);
      for (const y of [-80, -75, -70]) furrow(pen, `0,${y + 2} 10,${y + 4} 17,${y}`, 1.8, 0.8);
      furrow(pen, '-16,-64 -8,-58 -6,-48', 2.2, 0.7);
    },
    paint: (pen) => {
      spot(pen, 12, -62, 15, 8, HIDE.light, 0.8);
      spot(pen, 22, -53, 2, 2.4, '#2c4448', 1);
      weather(pen, [-14, -70, 30, -46], HIDE, 18, 6);
    },
  });
  piece(layer, '4,-47,1 29,-48,1 32,-34 29,-24,1 23,-30 18,-20,1 12,-29 6,-23,1', {
    material: 'leather',
    colour: '#8a5a34',
    roundness: 5,
    relief_height: 4,
    lip: WORN_LEATHER,
    relief: (pen) => {
      fold(pen, '12,-46 12,-36 11,-26', 2.6);
      fold(pen, '22,-46 24,-36 24,-28', 2.6);
    },
  });
  paint_piece(layer, tube('-16,-48,6 4,-43.6,6.4 33,-50,6', 8, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 2.8,
    outline: 0.9,
    lip: WORN_LEATHER,
  });
  rivet(layer, 18, -45.6, 2.6, '#dda94a');
  for (const [size, turn] of rows('9,0.2 7.8,-0.15 6.6,0.1'))
    paint_piece(layer, ellipse(-11, -37, size * 0.78, size, turn), {
      material: 'leather',
      colour: ROPE,
      roundness: 1.5,
      outline: 0.8,
      holes: [ellipse(-11, -37, size * 0.78 - 2.6, size - 2.6, turn)],
      shadow: 0.5,
      relief_height: 1.4,
      relief: (pen) => {
        for (let at = 0; at < 26; at++)
          stroke(
            pen,
            `-11,-37 ${-11 + Math.cos(at * 0.24) * 14},${-37 + Math.sin(at * 0.24) * 14}`,
            0.9,
            SUNK,
            0.8,
            [1, 1],
          );
      },
    });
}

/** Paints a vest of hare skins that is open over the belly. */
export function vest(layer: Layer) {
  const colours = { middle: '#a08e7c', tips: '#efe4d0', roots: '#4a3a38' };
  piece(layer, '-17,-84 -8,-99 10,-102 26,-95 30,-80 27,-74 21,-88 10,-90 4,-78 0,-70 -10,-68 -20,-72', {
    material: 'hair',
    colour: '#5a4a44',
    roundness: 7,
    outline: 0.9,
  });
  fur(
    layer,
    [
      { line: '-16,-78 -9,-76 1,-78', count: 4, length: 10, width: 9, from: 2.2, to: 1.2 },
      { line: '22,-85 26,-83 29,-85', count: 3, length: 8, width: 8, from: 1.7, to: 1.1 },
      { line: '-16,-87 -8,-85 6,-88', count: 5, length: 10, width: 9, from: 2.3, to: 1.2 },
      { line: '-11,-95 0,-96 14,-96 26,-92', count: 8, length: 10, width: 9, from: 2.4, to: 0.9 },
    ],
    colours,
    8,
  );
}

/** Paints two fish for the pot, hung by their gills. */
export function fishes(layer: Layer) {
  const fish = (x: number, y: number, turn: number, size: number) =>
    draw_within(layer, place(x, y, turn, size), () => {
      piece(layer, '-1.6,27 1.6,27 7.6,37,1 3,35 0,33 -3,35 -7.6,37,1', {
        material: 'skin',
        colour: '#c8744a',
        roundness: 2,
        outline: 0.9,
        relief_height: 1.6,
        relief: (pen) => {
          for (const to of [-5, 0, 5]) stroke(pen, `0,27 ${to},36`, 0.9, SUNK, 0.9, [1, 1]);
        },
      });
      piece(layer, '-6,14 -10,19,1 -6,21', {
        material: 'skin',
        colour: '#c8744a',
        roundness: 1.6,
        outline: 0.8,
      });
      piece(layer, '0,-1 4,3 6.6,10 5.6,19 2,28 -2,28 -5.6,19 -6.6,10 -4,3', {
        material: 'bone',
        colour: '#a9bdd0',
        roundness: 5,
        outline: 1,
        gloss: 0.9,
        relief_height: 1.4,
        relief: (pen) => {
          for (let row = 0; row < 6; row++)
            for (let at = -2; at < 3; at++)
              spot(pen, at * 2.6 + (row % 2), 11 + row * 2.6, 1.5, 1.4, RAISED, 0.8);
        },
        paint: (pen) => {
          spot(pen, 5.6, 14, 4.4, 14, '#fff2dc', 1);
          spot(pen, -5.6, 13, 3.6, 15, '#3c5a78', 1);
          stroke(pen, '-4.6,8.6 0,10.4 5,8', 1.5, '#b8404a', 1, [0.5, 0.5]);
        },
        glaze: (pen) => {
          fill(pen, ellipse(1.4, 4.6, 1.9), '#f4e070');
          fill(pen, ellipse(1.6, 4.6, 1), '#15101c');
        },
      });
    });
  fish(4, -44, 0.2, 0.86);
  fish(-4, -45, -0.02, 0.94);
  rope(layer, '-8,-46 -6,-41 -5,-39', 2);
}
