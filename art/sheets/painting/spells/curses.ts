// Spells that weaken, bind or lead astray.
import { cloud } from '../../../spells/shared/clouds.ts';
import { draw_on } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { ellipse, type Point, tube } from '../../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { enamel, GOLD, mirrored, STEEL } from '../emblem_materials.ts';
import { paint_horseshoe } from '../emblems_of_luck.ts';
import { paint_flame, paint_heart, paint_skull, star_shape } from '../emblems_of_state.ts';
import { paint_arrow } from '../emblems_of_war.ts';
import { BLOOD, DARK, MIST, POISON, type SpellPicture } from './grounds.ts';
import {
  BONE,
  ball,
  glow,
  glowing_eyes,
  limb,
  lit,
  rays,
  shape,
  sound_waves,
  spiral,
  within,
} from './parts.ts';

/**
 * Motifs here paint from back to front, usually starting with the glow. Many list only the right
 * half of a figure: mirrored completes a closed outline, while a loop over -1 and 1 repeats
 * separate parts such as horns, wings and eyes.
 */
export const curses: Record<string, SpellPicture> = {
  curse: [
    DARK,
    (layer) => {
      glow(layer, 0, 0, 31, '#c47cff', 0.6);
      paint_flame(layer, 74, 7, ['#5a1aa0', '#a04af0', '#f0b8ff']);
      within(layer, 0, 6, 0, 1.12, () => paint_skull(layer, 1));
      draw_on(layer, (pen) => {
        // The glowing eyes are set outside the scaled frame of the skull, so their places are in
        // plain units: 7.2 here is about 6.4 in the skull's own units. If the scale of 1.12
        // changes, these must be moved by hand.
        for (const side of [-1, 1]) {
          spot(pen, side * 7.2, 6, 4.6, 4.6, '#ff5af0', 1);
          spot(pen, side * 7.2, 6, 2.2, 2.2, '#ffffff', 1);
        }
      });
    },
  ],
  slow: [
    ['#8f9a78', '#46503c', '#171c18'],
    (layer) => {
      glow(layer, 0, 0, 30, '#e6e6b8', 0.5);
      const skin = { material: 'skin', gloss: 0.5 } as const;
      // The third numbers make the body swell from 6 at the tail to 12 under the shell and taper
      // to 8 at the head.
      limb(layer, '-27,23,6 -12,21,12 10,20,12 21,12,10 24,-1,8', '#d9b46a', { ...skin, roundness: 6 });
      for (const [x, y] of [
        [20, -15],
        [29, -13],
      ]) {
        // Both feelers start from the same point on the head, 24,-3, and end at x and y, where the
        // ball below puts an eye over the tip.
        limb(
          layer,
          [
            [24, -3, 3.4],
            [x, y, 2.6],
          ],
          '#d9b46a',
          { ...skin, roundness: 2, outline: 1.4 },
        );
        ball(layer, x, y, 2.8, '#2a2030', { outline: 0.8 });
      }
      // The shell follows the body so that it hides the back of it. Painted earlier, the body
      // would run across the shell.
      paint_piece(layer, ellipse(-5, 0, 20, 19), {
        ...{ ...enamel('#a4562c', 18), outline: 2, relief_height: 5 },
        relief: (pen) => spiral(pen, -5, 1, 17, SUNK, 3),
        paint(pen) {
          // The light patch comes before the dark spiral, which would otherwise be washed out by
          // it.
          spot(pen, -10, -6, 16, 16, '#f2a04a', 0.8);
          spiral(pen, -5, 1, 17, '#5a2412', 2.6);
        },
      });
    },
  ],
  suffering: [
    ['#8a7ab8', '#443a78', '#15102e'],
    (layer) => {
      glow(layer, 0, 0, 29, '#d0c4ff', 0.45);
      // Both halves of the broken sword share this style, so they read as one blade.
      const blade = { ...STEEL, colour: '#aeb8cc', roundness: 5, outline: 1.8, edge_softness: 0.05 };
      // The blade comes first, and the guard, grip and pommel then cover its straight lower edge.
      // Its upper edge is the jagged break.
      within(layer, 9, 10, 0.35, 1.25, () => {
        shape(layer, '-5.5,0,1 -4.5,-19,1 -1,-14,1 1,-21,1 5.5,-16,1 5.5,0,1', '#aeb8cc', blade);
        limb(layer, '-15,0,5 15,0,5', '#eeaa42', { ...GOLD, roundness: 2.6 });
        limb(layer, '0,3,5 0,13,5', '#7a3a3c', { roundness: 3 });
        ball(layer, 0, 15, 4, '#eeaa42', GOLD);
      });
      // The other half carries the point and has its jagged edge at the bottom. It is 5.5 wide to
      // each side like the first half, but is turned the other way, so the pieces seem to fall
      // apart.
      within(layer, -10, -9, -0.7, 1.3, () =>
        shape(layer, '-5.5,9,1 -2,5,1 1,10,1 5.5,6,1 5.5,-12,1 0,-23,1 -5.5,-12,1', '#aeb8cc', blade),
      );
      draw_on(layer, (pen) => {
        for (const [x, y] of [
          [-22, 10],
          [-14, 18],
          [26, -12],
        ]) {
          fill(
            pen,
            [
              [x - 3, y],
              [x, y - 3],
              [x + 3.4, y + 1],
              [x, y + 3],
            ],
            '#dfe6f4',
          );
        }
      });
    },
  ],
  confusion: [
    MIST,
    (layer) => {
      glow(layer, 0, -2, 31, '#e8d0ff', 0.6);
      cloud(
        layer,
        [
          [-19, 14, 11],
          [-8, 20, 12],
          [8, 20, 12],
          [20, 13, 10],
        ],
        {
          colours: ['#2a1c48', '#6a5494', '#c4b0e8'],
          seed: 7,
        },
      );
      // The hook and its dot are painted in one lit motif so that they share the same light. The
      // hook ends at y 7 and the dot sits below it at y 19.
      lit(layer, '#d8a8ff', (own) => {
        const style = { outline_colour: '#2a1048', roundness: 5 };
        limb(own, '-14,-13,8 -11,-25,9 1,-29,9.5 13,-23,9.5 13,-10,9.5 2,-3,9 0,7,8', '#f0dcff', style);
        ball(own, 0, 19, 5.4, '#f0dcff', style);
      });
    },
  ],
  blind: [
    MIST,
    (layer) => {
      glow(layer, 0, 0, 30, '#f0e0ff', 0.45);
      shape(layer, '-29,2,1 -16,-12 0,-16 16,-12 29,2,1 16,13 0,17 -16,13', '#fbf4ea', {
        ...{ material: 'skin', roundness: 12, bulge: 0.6, outline: 2.6, outline_colour: '#1a0f28' },
      });
      ball(layer, 0, 0, 12.5, '#a9b4c6', { outline: 1.8, outline_colour: '#2a2444' });
      ball(layer, 0, 0, 5.5, '#e8eef6', { outline: 0.8 });
      // The slash comes last to cross the whole eye. It is 1 thick at both ends and 8 in the
      // middle, which gives it pointed tips.
      lit(
        layer,
        '#ff3a50',
        (own) => limb(own, '-24,27,1 0,0,8 24,-27,1', '#e0283c', { outline_colour: '#3a0410' }),
        3,
      );
    },
  ],
  hypnos: [
    DARK,
    (layer) => {
      glow(layer, 0, 0, 32, '#f08aff', 0.6);
      shape(layer, '-30,0,1 -16,-18 0,-23 16,-18 30,0,1 16,18 0,23 -16,18', '#f6e8ff', {
        roundness: 12,
        outline: 2.4,
        outline_colour: '#1a0830',
      });
      lit(layer, '#ff8af0', (own) => ball(own, 0, 0, 19, '#a83ad0', { outline_colour: '#2a0a48' }), 4);
      draw_on(layer, (pen) => {
        // The dark spiral is painted first and wider. The light one is shifted up and left by less
        // than a unit, so the dark shows mostly along its lower right edge like a shadow. Both
        // have a radius of 17 and stay inside the ball of 19.
        spiral(pen, 0, 0, 17, '#2a0a48', 4.6);
        spiral(pen, -0.6, -0.8, 17, '#ffd0ff', 2.4);
      });
    },
  ],
  frenzy: [
    BLOOD,
    (layer) => {
      glow(layer, 0, 0, 31, '#ff8a5a', 0.6);
      // The horns start at x 13 and -13, inside the outline of the head. The head is painted next
      // and covers their roots.
      for (const side of [-1, 1]) {
        limb(
          layer,
          [
            [side * 13, -14, 10],
            [side * 25, -19, 7],
            [side * 27, -31, 1],
          ],
          '#e9dcbc',
          BONE,
        );
      }
      shape(
        layer,
        mirrored([
          [0, -20],
          [13, -21],
          [22, -10],
          [21, 6],
          [14, 22],
          [0, 28],
        ]),
        '#d8402c',
        {
          ...{ roundness: 12, outline: 2, outline_colour: '#2c0408', relief_height: 5 },
          // A relief is not mirrored along with the outline, so the loop cuts the crease into both
          // cheeks.
          relief(pen) {
            for (const side of [-1, 1])
              stroke(
                pen,
                [
                  [side * 6, 6],
                  [side * 13, 8],
                  [side * 17, 16],
                ],
                3,
                SUNK,
                1,
              );
          },
        },
      );
      draw_on(layer, (pen) => {
        for (const side of [-1, 1]) {
          // Flips points that are written for the right side: with side -1 the point 17,-8 becomes
          // -17,-8. The eyes and brows are thus kept in one list for both sides.
          const turned = (points: Point[]) => points.map(([x, y]): Point => [x * side, y]);
          fill(
            pen,
            turned([
              [3, 0],
              [17, -8],
              [14, 2],
              [7, 4],
            ]),
            '#2c0408',
          );
          // The yellow lies just inside the dark shape before it, which leaves a thin dark rim.
          // Keep its points within the first list.
          fill(
            pen,
            turned([
              [5, 0.6],
              [15, -5.4],
              [12.6, 1],
              [7.6, 2.4],
            ]),
            '#ffe94a',
          );
          // The brow is drawn after the eye so that it may cut across its upper edge. It drops
          // towards the nose, from y -16 to -5, which gives the angry look.
          stroke(
            pen,
            turned([
              [2, -5],
              [11, -9.5],
              [21, -16],
            ]),
            5,
            '#4a0a10',
            1,
            [0.7, 0.3],
          );
        }
        fill(
          pen,
          [
            [-13, 11],
            [0, 9],
            [13, 11],
            [11, 22],
            [0, 25],
            [-11, 22],
          ],
          '#2c0408',
        );
        // The upper teeth hang from y 10.6. The outer ones are 8 long and end at 18.6, the inner
        // ones are 5 long and end at 15.6.
        for (const [x, length] of [
          [-9.5, 8],
          [-3.4, 5],
          [3.4, 5],
          [9.5, 8],
        ]) {
          fill(
            pen,
            [
              [x - 2.8, 10.6],
              [x + 2.8, 10.6],
              [x, 10.6 + length],
            ],
            '#fff6dc',
          );
        }
        // The lower teeth point up from y 23.4 and stand in the gaps of the upper row: 6.4 lies
        // about midway between 3.4 and 9.5.
        for (const x of [-6.4, 0, 6.4])
          fill(
            pen,
            [
              [x - 2.6, 23.4],
              [x + 2.6, 23.4],
              [x, 18.6],
            ],
            '#fff6dc',
          );
      });
    },
  ],
  seduction: [
    ['#ff9ac0', '#a82a64', '#3a0a2a'],
    (layer) => {
      glow(layer, 0, 0, 32, '#ffd8e8', 0.7);
      lit(layer, '#ff8ab8', (own) => within(own, 0, 1, 0, 1, () => paint_heart(own, 52, '#f04a84')), 5);
      // The arrow follows the heart and lies outside its lit motif, so it crosses in front without
      // sharing the pink light.
      within(layer, -27, 15, -0.5, 1, () => paint_arrow(layer, 62, '#ffe0a0'));
    },
  ],
  sorrow: [
    ['#7f9ac4', '#33507c', '#0e1a34'],
    (layer) => {
      glow(layer, 0, 0, 31, '#c8dcff', 0.55);
      shape(
        layer,
        mirrored([
          [0, -27],
          [14, -25],
          [22, -12],
          [20, 6],
          [11, 22],
          [0, 28],
        ]),
        '#d8dfee',
        { roundness: 12, outline: 2 },
      );
      draw_on(layer, (pen) => {
        for (const side of [-1, 1]) {
          // Mirrors only the flat features, whose points are plain pairs. A third number, such as
          // a corner mark, would be dropped here.
          const turned = (points: Point[]) => points.map(([x, y]): Point => [x * side, y]);
          fill(
            pen,
            turned([
              [4, -4],
              [9, -9],
              [16, -5],
              [14, -1],
              [8, 0],
            ]),
            '#16203c',
          );
          stroke(
            pen,
            turned([
              [3, -14],
              [10, -13],
              [17, -9],
            ]),
            3.2,
            '#5a6a90',
            1,
            [0.8, 0.2],
          );
        }
        // Canvas y grows downward, so ends at 17 and a middle at 11 turn the corners of the mouth
        // down.
        stroke(pen, '-9,17 0,11 9,17', 4, '#16203c', 1, [0.5, 0.5]);
      });
      // The tears hang at different heights, 7 and 11, which is why they are listed one by one
      // instead of mirrored. Only the top of a tear is a sharp corner.
      for (const [x, y] of [
        [-11, 7],
        [11, 11],
      ]) {
        shape(
          layer,
          [
            [x, y - 7, 1],
            [x + 3.6, y + 2],
            [x, y + 6],
            [x - 3.6, y + 2],
          ],
          '#6ac0ff',
          { outline: 1.2, outline_colour: '#10306a' },
        );
      }
    },
  ],
  djinunluck: [
    POISON,
    (layer) => {
      glow(layer, 0, 0, 31, '#d8e88a', 0.5);
      within(layer, 0, 2, 0.15, 1, () => paint_horseshoe(layer, 27, true));
    },
  ],
  fearmyroar: [
    ['#c46a3a', '#6a2a1c', '#200a10'],
    (layer) => {
      glow(layer, 0, 0, 31, '#ffb86a', 0.6);
      const hide = { material: 'skin', outline: 2 } as const;
      // The ears come before the head, which covers their inner parts. With a radius of 8 around x
      // 20 they still show beyond its outline.
      for (const side of [-1, 1]) ball(layer, side * 20, -21, 8, '#a84a24', hide);
      shape(
        layer,
        mirrored([
          [0, -28],
          [14, -27],
          [25, -14],
          [27, 4],
          [20, 24],
          [8, 30],
          [0, 31],
        ]),
        '#c4602c',
        { ...hide, roundness: 12 },
      );
      shape(
        layer,
        mirrored([
          [0, -12],
          [7, -13],
          [5, -7],
          [0, -5],
        ]),
        '#3a1418',
        { outline: 1.2 },
      );
      glowing_eyes(layer, 0, -17, 10, '#ffd83a');
      draw_on(layer, (pen) => {
        // The mouth spans y -3 to 27. The tongue goes on top of it, and the teeth follow both, so
        // they are not painted over.
        fill(pen, ellipse(0, 12, 18, 15), '#3a0410');
        fill(pen, ellipse(0, 20, 10, 6), '#d8404a');
      });
      // A tooth is a triangle with its base at y. A positive length points it down and a negative
      // one up, so the same function serves both jaws.
      const tooth = (x: number, y: number, length: number, half: number) =>
        shape(
          layer,
          [
            [x - half, y, 1],
            [x + half, y, 1],
            [x, y + length, 1],
          ],
          '#fff6dc',
          { ...BONE, outline: 1.2 },
        );
      for (const side of [-1, 1]) {
        tooth(side * 10.5, 0, 14, 4.2);
        // The base lies at y 25 and the length is -12, so the tip reaches up to 13, while the
        // upper fang comes down to 14. The two overlap slightly and the lower one lies in front.
        tooth(side * 10, 25, -12, 3.8);
        tooth(side * 3.4, -3, 7, 2.8);
      }
    },
  ],
  consumecorpse: [
    ['#8fa06a', '#3c4a30', '#12180f'],
    (layer) => {
      glow(layer, 0, 0, 30, '#d8e8a8', 0.5);
      for (const turn of [0.7, -0.7]) {
        // Each bone is drawn level and then turned by 0.7 radians, about 40 degrees, one each way,
        // to form a cross. Its knobs are drawn in the same frame so that they turn with it.
        within(layer, 0, 8, turn, 1, () => {
          limb(layer, '-27,0,6 0,0,5 27,0,6', '#e9dcbc', BONE);
          for (const [x, y] of [
            [-27, -4],
            [-27, 4],
            [27, -4],
            [27, 4],
          ])
            ball(layer, x, y, 4.6, '#e9dcbc', BONE);
        });
      }
      // The skull covers the crossing of the bones. Its eyes are added outside the scaled frame
      // but at the same height of -4, so move the two together.
      within(layer, 0, -4, 0, 1.15, () => paint_skull(layer, 1));
      glowing_eyes(layer, 0, -4, 8, '#a8ff3a');
    },
  ],
  vampirizm: [
    BLOOD,
    (layer) => {
      glow(layer, 0, -4, 32, '#ff8a6a', 0.7);
      for (const side of [-1, 1]) {
        // Mirrors a wing and keeps the corner marks, filling in 0 where there is none. With side
        // -1, 13,-20,1 becomes -13,-20,1 and 3,-6 becomes -3,-6,0. Without the third number the
        // wing tips would lose their points.
        const turned = (points: [number, number, number?][]) =>
          points.map(([x, y, corner]) => [x * side, y, corner ?? 0] as const);
        shape(
          layer,
          turned([
            [3, -6],
            [13, -20, 1],
            [31, -21, 1],
            [28, -4],
            [26, 8, 1],
            [19, 3],
            [14, 13, 1],
            [9, 7],
            [4, 12, 1],
          ]),
          '#4a2040',
          { outline_colour: '#14040e' },
        );
      }
      // The body is painted over the inner edges of both wings, which start only 3 units from the
      // middle. The corner at 9,-22 makes the pointed ears.
      shape(
        layer,
        mirrored([
          [0, -9],
          [4, -11],
          [9, -22, 1],
          [10, -6],
          [8, 6],
          [0, 16],
        ]),
        '#6a2a50',
        { outline_colour: '#14040e' },
      );
      glowing_eyes(layer, 0, -3, 4, '#ff3a3a');
      shape(layer, '0,17,1 5,25 0,31 -5,25', '#e02838', { outline_colour: '#3a0410', gloss: 0.8 });
    },
  ],
  antimagic: [
    ['#a8b8d8', '#4a5a8a', '#141a38'],
    (layer) => {
      glow(layer, 0, 0, 31, '#ffffff', 0.5);
      lit(
        layer,
        '#b8a6ff',
        (own) =>
          paint_piece(own, star_shape(5, 24, 0.46), { ...enamel('#c8b8ff', 6), outline_colour: '#2a1860' }),
        5,
      );
      // The hole of radius 22 in a ball of radius 29 leaves a band 7 wide, through which the star
      // behind stays visible.
      const ring = { holes: [ellipse(0, 0, 22)], roundness: 3, outline: 1.8, outline_colour: '#3a0410' };
      ball(layer, 0, 0, 29, '#e0384a', ring);
      // The bar takes the style of the ring but must drop the hole, which would otherwise cut away
      // its middle. Its ends lie about 24 from the centre, between the radii 22 and 29, so they
      // merge with the band.
      limb(layer, '-17,-17,6 17,17,6', '#e0384a', { ...ring, holes: undefined });
    },
  ],
  wordofchief: [
    ['#e0a85a', '#8a4a22', '#2e120c'],
    (layer) => {
      glow(layer, -4, 0, 31, '#ffe0a0', 0.6);
      // The thickness grows from 9 to 30 along the line, which turns a plain limb into a horn with
      // its wide end at the upper right.
      limb(layer, '-24,8,9 -8,4,13 8,-6,22 14,-10,30', '#e9dcbc', { ...BONE, roundness: 8 });
      limb(layer, '12,-23,5 15,4,5', '#eeaa42', { ...GOLD, outline: 1.3 });
      limb(layer, '-14,1,3 -11,11,3', '#c4373a', { outline: 1.3 });
      for (const [x, colour] of [
        [-14, '#d8402c'],
        [-6, '#2f9a57'],
        [2, '#e0b040'],
      ] as const) {
        // Each strip starts at the lower end of the red band, y 11, and drifts 4 units to the left
        // on its way down to y 30, where it narrows to 1.
        limb(
          layer,
          [
            [x, 11, 3],
            [x - 2, 20, 6],
            [x - 4, 30, 1],
          ],
          colour,
          { material: 'cloth', outline: 1.3 },
        );
      }
      // The waves start near the wide end of the horn and are turned by -0.3 radians to follow its
      // upward slant.
      sound_waves(layer, [10, -9], -0.3, '#fff0c0');
    },
  ],
  phantom_forces: [
    ['#8ac4e0', '#2f5a8a', '#0c1a3a'],
    (layer) => {
      // Body, eyes and mouth are drawn in one frame, so size scales the whole ghost and the face
      // keeps its place. The function only paints when called, which is why the glow below still
      // ends up behind the ghosts.
      const ghost = (x: number, size: number, colour: string) =>
        within(layer, x, 1, 0, size, () => {
          shape(
            layer,
            '0,-29 13,-24 17,-8 19,12 24,29,1 14,23,1 7,30,1 0,23,1 -7,30,1 -14,23,1 -24,29,1 -19,12 -17,-8 -13,-24',
            colour,
            {
              ...{ roundness: 12, outline_colour: '#1a3a6a', opacity: 0.92 },
            },
          );
          draw_on(layer, (pen) => {
            for (const side of [-1, 1]) fill(pen, ellipse(side * 6, -11, 3.4, 5), '#16285a');
            fill(pen, tube('0,0,5 0,4,6'), '#16285a');
          });
        });
      glow(layer, 0, 0, 32, '#d8f4ff', 0.7);
      // The two smaller, darker ghosts go first, and the bright one in the middle then overlaps
      // them and seems nearer.
      ghost(-16, 0.68, '#8fb8dc');
      ghost(16, 0.68, '#8fb8dc');
      ghost(0, 1, '#e4f6ff');
      // Here the rays lie over the figures instead of behind them, so their opacity is kept down
      // to 0.14. Stronger rays would hide the faces.
      rays(layer, [0, -4], 12, 36, '#ffffff', 0.14);
    },
  ],
};
