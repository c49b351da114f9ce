// The club: an oak root bound with metal. It points up, with the origin in the fist.
import { rivet } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { fist } from '../shared/hands.ts';
import { COPPER, GOLD, LEATHER, SKIN } from './gear.ts';

/** Levels 0 to 2: oak with iron, oak with copper and brighter thorns, black oak with gold and the runes of the hall. */
const CLUBS = [
  { wood: '#8a5c34', iron: '#8d98aa', spikes: '#c6d0de' },
  { wood: '#7a4a30', iron: COPPER, spikes: '#e6edf6' },
  { wood: '#4a3a44', iron: GOLD, spikes: '#fff0c0' },
] as const;

/** The runes of the hall, which glow like coals. */
function runes(layer: Layer) {
  for (const rune of [
    '-4,-62 -4,-52',
    '-4,-60 2,-56',
    '4,-64 8,-58 4,-52',
    '-6,-80 -1,-74 -6,-70',
    '3,-80 3,-71',
  ])
    draw_on(layer, (pen) => {
      stroke(pen, rune, 5, '#ff8a20', 0.6);
      stroke(pen, rune, 2, '#fff0a0', 1, [1, 1]);
    });
}

export function club(layer: Layer, level: 0 | 1 | 2) {
  const { wood: timber, iron, spikes } = CLUBS[level];
  const spike = (points: string) =>
    paint_piece(layer, outline(points), { material: 'metal', colour: spikes, roundness: 3, outline: 1 });
  for (const points of [
    '-11,-50 -24,-56,1 -12,-42',
    '-13,-68 -27,-76,1 -13,-60',
    '12,-50 25,-56,1 12,-42',
    '14,-68 28,-76,1 14,-60',
    '-5,-84 1,-98,1 7,-84',
  ])
    spike(points);
  const wood =
    '-3.4,16 3.4,16 4,0 5,-16 9,-32 14,-46 16,-62 13,-78 5,-87 -5,-87 -14,-78 -16,-64 -13,-48 -8,-32 -4.4,-16 -4,0';
  paint_piece(layer, outline(wood), {
    material: 'wood',
    colour: timber,
    roundness: 11,
    outline: 1.3,
    relief_height: 4,
    relief: (pen) => {
      stroke(pen, '-2,-8 -5,-34 -9,-58 -6,-84', 2.6, SUNK, 0.9);
      stroke(pen, '2,-12 3,-36 4,-60 5,-84', 2.4, SUNK, 0.8);
      stroke(pen, '0,-16 -1,-40 -3,-70', 2.6, RAISED, 0.7);
      spot(pen, 9, -56, 5, 7, RAISED, 0.9);
    },
    paint: (pen) => {
      stroke(pen, '-2,-8 -5,-34 -9,-58 -6,-84', 1.3, '#3a2018', 0.8);
      stroke(pen, '2,-12 3,-36 4,-60 5,-84', 1.2, '#3a2018', 0.7);
      spot(pen, 9, -56, 3, 4, '#3a2018', 0.8);
    },
  });
  if (level === 2) runes(layer);
  for (const [y, half] of [
    [-46, 14],
    [-68, 17],
  ] as const) {
    paint_piece(
      layer,
      tube(
        [
          [-half, y, 9],
          [0, y + 2.6, 9.6],
          [half, y, 9],
        ],
        8,
        false,
      ),
      {
        material: 'metal',
        colour: iron,
        roundness: 3,
        outline: 1,
        lip: { width: 0.8, opacity: 0.6 },
      },
    );
    for (const x of [-half * 0.6, 0, half * 0.6]) rivet(layer, x, y + 2.4 - Math.abs(x) * 0.1, 1.9, GOLD);
  }
  for (const y of [-10, -4, 2, 8, 13])
    paint_piece(
      layer,
      tube(
        [
          [-4.4, y + 1.4, 4],
          [4.4, y - 1.4, 4],
        ],
        4,
      ),
      { material: 'leather', colour: LEATHER, roundness: 2, outline: 0.7 },
    );
}

export const near_fist = (layer: Layer) =>
  draw_within(layer, place(0, 0, 0, 1.12), () => fist(layer, { colour: SKIN, material: 'skin' }));
