// Spells that strengthen, heal, shield or move the stacks on the player's own side.
import { cloud } from '../../../spells/shared/clouds.ts';
import { css } from '../../../tools/colour.ts';
import { draw_on, type Layer } from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { seeded_random } from '../../../tools/random.ts';
import { ellipse, outline, type Point, type SpinePoint, tube } from '../../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { enamel, GOLD, mirrored, STEEL } from '../emblem_materials.ts';
import { paint_clover, paint_hourglass, paint_mug } from '../emblems_of_luck.ts';
import { paint_flame, star_shape } from '../emblems_of_state.ts';
import { paint_arrow, paint_boot, paint_shield } from '../emblems_of_war.ts';
import { AIR, EARTH, FORCE, ICE, LIFE, LIGHT, type SpellPicture, STONE } from './grounds.ts';
import {
  BONE,
  ball,
  curved_arrow,
  dust,
  eye,
  glow,
  limb,
  lit,
  type Motif,
  rays,
  shape,
  whirl,
  wing,
  wings,
  within,
} from './parts.ts';

/**
 * Shared by the arms, the body and the head of the risen figure. Each spreads it and overrides
 * what differs, so a change of outline here reaches all three.
 */
const ROBE: PieceStyle = {
  material: 'cloth',
  colour: '#fff4d0',
  roundness: 8,
  outline: 1.8,
  outline_colour: '#7a4a12',
};

/**
 * Both resurrection pictures use this figure and add only their own ground and dust. It is painted
 * from back to front: shaft of light, glow, arms, body, collar, head and halo. Moving a step
 * changes what covers what.
 */
const risen: Motif = (layer) => {
  draw_on(layer, (pen) => {
    const light = pen.createLinearGradient(0, -32, 0, 30);
    light.addColorStop(0, '#ffffff');
    light.addColorStop(1, css('#ffe9a0', 0.15));
    pen.fillStyle = light;
    // The beam widens from 20 units at the top to 48 at the foot. Canvas y grows downward, so -32
    // is the top. The path is left open because fill closes it by itself.
    pen.beginPath();
    for (const [x, y] of [
      [-10, -32],
      [10, -32],
      [24, 30],
      [-24, 30],
    ])
      pen.lineTo(x, y);
    pen.fill();
  });
  glow(layer, 0, 0, 28, '#fffbe0', 0.7);
  // The sign of side mirrors one list of points into both arms. They start at x 4 and -4, inside
  // the outline of the body, which is painted next and hides where they join.
  for (const side of [-1, 1]) {
    limb(
      layer,
      [
        [side * 4, -4, 7.5],
        [side * 14, -8, 8],
        [side * 20, -22, 6],
      ],
      '#fff4d0',
      { ...ROBE, roundness: 5 },
    );
  }
  // Only the right half is listed, from the top of the middle line down to its foot, and mirrored
  // supplies the left. A third number of 1 in a shape marks a sharp corner, while in a limb the
  // third number is its thickness.
  shape(
    layer,
    mirrored([
      [0, -8],
      [8.5, -7, 1],
      [6.4, 5],
      [8, 16],
      [14, 29, 1],
      [0, 30],
    ]),
    '#fff4d0',
    {
      ...{ ...ROBE, relief_height: 5 },
      // The folds fan out with the robe: the one for x = 5 runs from 2.5 at the waist to 7.5 near
      // the hem, and the one for x = 0 stays upright.
      relief(pen) {
        for (const x of [-5, 0, 5])
          stroke(
            pen,
            [
              [x * 0.5, 2],
              [x * 1.5, 28],
            ],
            2.6,
            SUNK,
            0.9,
            [0, 0.8],
          );
      },
    },
  );
  limb(layer, '-7,4.5,3.6 0,6,4 7,4.5,3.6', '#f2b23e', { ...GOLD, roundness: 2, outline: 1.2 });
  paint_piece(layer, ellipse(0, -15, 6.4, 7.2), {
    ...ROBE,
    material: 'skin',
    colour: '#f0c49a',
    roundness: 6,
  });
  draw_on(layer, (pen) => {
    Object.assign(pen, { strokeStyle: '#fff3b0', lineWidth: 2.4 });
    pen.beginPath();
    // An end angle of 7 is more than a full turn of about 6.28, so the canvas draws the whole
    // ellipse and the halo has no gap.
    pen.ellipse(0, -25.5, 7.5, 2.6, 0, 0, 7);
    pen.stroke();
  });
};

/** A link of a chain, lying flat. */
const link = (layer: Layer, x: number, y: number, turn: number, colour: string) =>
  within(layer, x, y, turn, 1, () =>
    shape(layer, '-17,0 -10,-10 10,-10 17,0 10,10 -10,10', colour, {
      ...{ ...GOLD, colour, roundness: 3, outline_colour: '#2a1408' },
      holes: [outline('-10,0 -6,-4 6,-4 10,0 6,4 -6,4')],
    }),
  );

/**
 * Each entry pairs a ground, either a shared one or three colours of its own, with the motif
 * painted on it. Inside a motif the order of the calls is the order of the paint, so whatever must
 * lie in front comes later.
 */
export const blessings: Record<string, SpellPicture> = {
  bless: [
    LIGHT,
    (layer) => {
      glow(layer, 0, -4, 32, '#fffbe0', 0.95);
      rays(layer, [0, -4], 16, 44, '#fffbe0', 0.5);
      wings(layer, 5, 12, 37, '#fffdf2');
      // The star is built around the origin, so each point is moved down by 5 to set it over the
      // roots of the wings painted just before.
      paint_piece(
        layer,
        star_shape(8, 16, 0.55).map(([x, y]): Point => [x, y + 5]),
        {
          ...{ ...GOLD, roundness: 6, outline: 1.6, edge_softness: 0.05 },
        },
      );
    },
  ],
  fast: [
    AIR,
    (layer) => {
      glow(layer, 4, 0, 30, '#e8ffff', 0.6);
      draw_on(layer, (pen) => {
        // Each row holds the height, the left end and the right end of a streak. The lengths are
        // 19, 16, 18 and 15, uneven so that the streaks do not read as a regular pattern.
        for (const [y, from, to] of [
          [-12, -31, -12],
          [-2, -32, -16],
          [8, -31, -13],
          [18, -32, -17],
        ]) {
          stroke(
            pen,
            [
              [from, y],
              [to, y],
            ],
            4,
            '#ffffff',
            0.85,
            [0, 0.9],
          );
        }
      });
      within(layer, 5, 4, 0, 1.18, () => paint_boot(layer, 0.92));
      // mirrored_wing is a const declared below this record. That works because the motif runs
      // only when a picture is painted, after the module has loaded. The turn must stay 0 here,
      // since mirrored_wing carries over only the scale and position of the frame.
      within(layer, 0, -6, 0, 1, () => mirrored_wing(layer));
    },
  ],
  stoneskin: [
    STONE,
    (layer) => {
      glow(layer, 0, 0, 31, '#dfe8f8', 0.55);
      // The generator is made anew inside the motif, so painting the stone again starts from the
      // same seed. One kept outside would carry its state from one painting into the next.
      const random = seeded_random(4);
      // The cracks join because they repeat each other's points exactly: -8,-10 and -4,2 and 10,5
      // and 13,-13 each occur in more than one line. Move such a point in all of them, or the net
      // comes apart.
      const cracks = [
        '-22,-8 -8,-10 -4,2 -18,9',
        '-8,-10 -3,-27',
        '-4,2 10,5 20,-4',
        '10,5 6,20',
        '10,5 13,-13 23,-18',
        '-4,2 -6,22',
        '13,-13 -2,-14',
      ];
      shape(
        layer,
        mirrored([
          [0, -27, 1],
          [12, -24],
          [23, -20, 1],
          [22, 2],
          [13, 19],
          [0, 29, 1],
        ]),
        '#a8a294',
        {
          ...{
            material: 'stone',
            roundness: 7,
            outline: 2.2,
            lip: { width: 1.4, opacity: 0.7 },
            relief_height: 7,
          },
          relief(pen) {
            for (const crack of cracks) stroke(pen, crack, 2.8, SUNK, 1, [0.7, 0.7]);
            // With random numbers between 0 and 1 the pits fall within 22 units to each side and
            // 25 up and down. Each pit takes two numbers, x before y, so an extra draw in between
            // would shift all the later pits.
            for (let i = 0; i < 30; i++) spot(pen, random() * 44 - 22, random() * 50 - 25, 2, 1.6, SUNK, 0.5);
          },
        },
      );
    },
  ],
  dispel: [
    AIR,
    (layer) => {
      glow(layer, 0, 0, 32, '#ffffff', 0.75);
      rays(layer, [0, 0], 12, 42, '#ffffff', 0.4);
      // Four arcs start a quarter turn apart. Each spans five steps of 0.22, or 1.1 radians, out
      // of the 1.57 available, which leaves a gap of about 0.47 before the next.
      for (let i = 0; i < 4; i++) {
        const arc = Array.from({ length: 6 }, (_, step): SpinePoint => {
          const angle = i * (Math.PI / 2) + 0.4 + step * 0.22;
          // The thickness peaks in the middle of the arc: steps 0 to 5 give 3.1, 4.1, 5.1, 5.1,
          // 4.1 and 3.1. The 2.5 is half of the last step, so it must change with the number of
          // points.
          return [Math.cos(angle) * 23, Math.sin(angle) * 23, 5.6 - Math.abs(step - 2.5)];
        });
        limb(layer, arc, '#8d4bc0', { roundness: 3 });
      }
      lit(
        layer,
        '#ffffff',
        (own) =>
          paint_piece(own, star_shape(4, 21, 0.26), { ...enamel('#eafcff', 6), outline_colour: '#1a5a86' }),
        5,
      );
    },
  ],
  deflect_missile: [
    AIR,
    (layer) => {
      glow(layer, 0, 0, 31, '#e8ffff', 0.6);
      lit(layer, '#bdf4ff', (own) => {
        // Each pair is the radius and the base thickness of one arc around the point -14, 8. The
        // end points lose 3.5 of that thickness, so the outer arc ends at 1.5 and the inner one at
        // 0.5. A base of 3.5 or less would leave nothing at the ends.
        for (const [radius, width] of [
          [28, 5],
          [20, 4],
        ]) {
          const arc = Array.from({ length: 8 }, (_, step): SpinePoint => {
            const angle = -0.9 + step * 0.36;
            return [
              -14 + Math.cos(angle) * radius,
              8 + Math.sin(angle) * radius,
              width - Math.abs(step - 3.5),
            ];
          });
          limb(own, arc, '#e0fbff', { outline_colour: '#1a5a86' });
        }
      });
      // The arrow is painted after the lit arcs and outside their motif, so it lies over them and
      // takes no part in their light. The turn of -1.15 radians is about 66 degrees.
      within(layer, 8, 17, -1.15, 1, () => paint_arrow(layer, 46));
    },
  ],
  divine_guidance: [
    LIGHT,
    (layer) => {
      glow(layer, 0, 0, 32, '#fffbe0', 0.9);
      rays(layer, [0, 0], 16, 44, '#fffbe0', 0.45);
      wings(layer, 7, 8, 30, '#fffdf2');
      // The hourglass follows the wings so that it covers the place where they meet.
      paint_hourglass(layer, 50);
    },
  ],
  knightmark: [
    ['#7fa0e8', '#2c4a9c', '#0c1a44'],
    (layer) => {
      glow(layer, 0, 0, 31, '#dfe8ff', 0.6);
      paint_shield(layer, 56, '#3f66c4');
      shape(layer, '-17,-3,1 -9,-10 0,-12 9,-10 17,-3,1 9,5 0,7 -9,5', '#fbf4ea', {
        outline: 1.8,
        outline_colour: '#0c1430',
      });
      // The white shape behind reaches from y -12 to y 7, so -2.5 puts the eye exactly at its
      // middle height.
      eye(layer, 0, -2.5, 7, '#eeaa42');
    },
  ],
  benediction: [
    LIGHT,
    (layer) => {
      glow(layer, 0, -12, 30, '#fffbe0', 1);
      rays(layer, [0, -14], 18, 46, '#fffbe0', 0.5);
      // Each pair gives the middle and the height of a candle. All stand on y 31, and the tops lie
      // at 30 minus the height: 16, 12 and 4.
      for (const [x, height] of [
        [-17, 14],
        [17, 18],
        [0, 26],
      ]) {
        shape(
          layer,
          [
            [x - 6, 30 - height, 1],
            [x + 6, 30 - height, 1],
            [x + 6.6, 31, 1],
            [x - 6.6, 31, 1],
          ],
          '#fff4d0',
          { material: 'bone', outline_colour: '#7a4a12' },
        );
        // The flame is placed 10 units above the top of its candle, so it follows the height. For
        // the tallest, 30 - 26 - 10 gives y -6.
        lit(
          layer,
          '#ffcf5a',
          (own) => within(own, x, 30 - height - 10, 0, 1, () => paint_flame(own, 22, 2.4)),
          4,
        );
      }
    },
  ],
  resurrection: [
    ['#ffe9a0', '#4f9a8a', '#0e3444'],
    (layer) => {
      risen(layer);
      // The dust comes after the figure and so lies over it. Painted first, it would be hidden
      // wherever the robe covers it.
      dust(layer, ['#0e3a3a', '#2f7a62', '#8fd89a'], 2, 31);
    },
  ],
  resurrection2: [
    ['#fff0b8', '#c98a3a', '#4a1e10'],
    (layer) => {
      risen(layer);
      dust(layer, ['#5a3010', '#b87a2c', '#ffe2a0'], 2, 31);
    },
  ],
  raisedead: [
    ['#5aa07a', '#1c4a44', '#08171c'],
    (layer) => {
      glow(layer, 0, -4, 31, '#a8ffc0', 0.7);
      // Draws one bone between each pair of neighbouring joints, so four joints give three bones
      // and a single joint gives none. The joints are listed from the root to the tip.
      const bones = (points: SpinePoint[]) => {
        // The index counts from the second joint, because slice drops the first. Therefore
        // points[i] is the joint just before `to`.
        for (const [i, to] of points.slice(1).entries()) {
          const from = points[i];
          // The extra middle point is thinner than the far joint, which gives the bone a waist and
          // knobbed ends. Between -3,30,8 and -1,12,7.5 it becomes -2,21,5.4.
          const middle: SpinePoint = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2, to[2] * 0.72];
          paint_piece(layer, tube([from, middle, to]), BONE);
        }
      };
      bones([
        [-3, 30, 8],
        [-1, 12, 7.5],
      ]);
      bones([
        [4, 30, 7],
        [5, 13, 6.5],
      ]);
      bones([
        [-5, 8, 6],
        [-15, 0, 6],
        [-24, -4, 5.4],
        [-26, -13, 4],
      ]);
      bones([
        [-5, 2, 6],
        [-10, -10, 6],
        [-14, -20, 5.4],
        [-9, -28, 4],
      ]);
      bones([
        [1, 0, 6],
        [1, -13, 6],
        [1, -23, 5.4],
        [6, -30, 4],
      ]);
      bones([
        [6, 1, 6],
        [11, -10, 6],
        [15, -19, 5.4],
        [20, -24, 4],
      ]);
      bones([
        [8, 6, 6],
        [18, 1, 6],
        [24, -6, 5],
        [28, -8, 3.6],
      ]);
      // The palm is painted over the finger roots and the upper ends of the two arm bones, so
      // their loose ends do not show.
      paint_piece(layer, outline('-8,2 2,-2 10,3 9,13 0,16 -8,12'), { ...BONE, roundness: 6 });
      // The earth comes last because it has to cover the lower ends of the arm bones at y 30,
      // which makes the hand seem to rise out of it.
      cloud(
        layer,
        [
          [-24, 29, 9],
          [-11, 30, 8],
          [12, 30, 8],
          [25, 28, 9],
        ],
        {
          ...{ colours: ['#1a120e', '#4a3626', '#8a6c4a'], seed: 9, rough: 0.8 },
        },
      );
    },
  ],
  waves: [
    ['#8fe0c8', '#2a8a8a', '#0a2e40'],
    (layer) => {
      glow(layer, 0, -4, 31, '#e8fff4', 0.6);
      // The waves run from the farthest to the nearest. Each body reaches 16 below its y while the
      // next wave starts only 15 lower with crests 9 above that, so every wave hides the flat
      // bottom of the one behind it.
      for (const [y, colour] of [
        [-9, '#3a9ac4'],
        [6, '#4ac0d8'],
        [21, '#a8f0e0'],
      ] as const) {
        shape(
          layer,
          [
            [-33, y + 6],
            [-22, y - 8],
            [-9, y - 9],
            [-4, y + 1, 1],
            [8, y - 8],
            [21, y - 9],
            [25, y + 1, 1],
            [34, y - 5],
            [34, y + 16],
            [-34, y + 16],
          ],
          colour,
          {
            outline_colour: '#0a3a5a',
            gloss: 0.7,
          },
        );
      }
      shape(layer, '-2,-10,1 -14,-18 -10,-30,1 2,-24 6,-30,1 14,-20 2,-10,1', '#7ad84a', {
        outline_colour: '#1a4a1c',
      });
    },
  ],
  arcanearmor: [
    FORCE,
    (layer) => {
      glow(layer, 0, 0, 32, '#d8c8ff', 0.7);
      lit(layer, '#b8a6ff', (own) => {
        shape(
          own,
          mirrored([
            [0, -18],
            [8, -26, 1],
            [19, -24],
            [28, -12, 1],
            [20, -5],
            [18, 8],
            [16, 26, 1],
            [0, 30],
          ]),
          '#8a98e8',
          {
            ...{
              ...STEEL,
              colour: '#98a4f0',
              roundness: 10,
              outline: 2,
              outline_colour: '#17104e',
              relief_height: 5,
            },
            // These are a middle seam and two bent plate lines. For y = 10 the line runs from 8 at
            // the sides down to 13 in the middle.
            relief(pen) {
              stroke(pen, '0,-16 0,28', 2.6, SUNK, 1, [0.6, 0.6]);
              for (const y of [10, 18])
                stroke(
                  pen,
                  [
                    [-16, y - 2],
                    [0, y + 3],
                    [16, y - 2],
                  ],
                  2.4,
                  SUNK,
                  0.9,
                  [0.4, 0.4],
                );
            },
          },
        );
      });
      // The star stands outside the lit motif and after it, so it covers the middle seam. Its
      // points are moved up by 4 from the origin.
      paint_piece(
        layer,
        star_shape(4, 10, 0.34).map(([x, y]): Point => [x, y - 4]),
        { ...GOLD, roundness: 3 },
      );
    },
  ],
  teleport: [
    ['#7a5ae0', '#2a1c78', '#0a0830'],
    (layer) => {
      glow(layer, 0, 0, 33, '#b89cff', 0.8);
      lit(layer, '#8ff0ff', (own) => whirl(own, [21, 28], 3, ['#2a1680', '#4a7cf4', '#b8fbff']), 7);
      draw_on(layer, (pen) => {
        for (const [x, y, size] of [
          [-25, -18, 5],
          [26, 14, 5],
          [24, -22, 4],
          [-24, 20, 4],
        ]) {
          // star_shape gives points around the origin, so each sparkle is moved to its own place
          // by adding x and y.
          fill(
            pen,
            star_shape(4, size, 0.25).map(([a, b]): Point => [a + x, b + y]),
            '#ffffff',
          );
        }
      });
    },
  ],
  teleportother: [
    ['#7a5ae0', '#2a1c78', '#0a0830'],
    (layer) => {
      glow(layer, 0, 0, 33, '#b89cff', 0.7);
      lit(layer, '#8ff0ff', (own) => whirl(own, [27, 30], 3, ['#2a1680', '#4a7cf4', '#b8fbff']), 5);
      // The head and the body follow the whirl, so the figure stands in front of it. The head ends
      // at y -4, just where the body begins.
      ball(layer, 0, -12, 8, '#ffe2a0', { ...GOLD, outline: 2 });
      shape(
        layer,
        mirrored([
          [0, -4],
          [8, -3],
          [12, 8],
          [11, 26, 1],
          [0, 28],
        ]),
        '#eeaa42',
        { ...GOLD, roundness: 7, outline: 2 },
      );
    },
  ],
  leap: [
    LIFE,
    (layer) => {
      glow(layer, 0, 0, 31, '#e0ffd8', 0.6);
      curved_arrow(
        layer,
        [
          [-27, 6, 5],
          [-18, -18, 6],
          [2, -25, 7],
          [20, -13, 7],
          [23, -6, 7],
        ],
        '#fff6c0',
      );
      within(layer, -4, 13, -0.25, 0.86, () => paint_boot(layer, 0.92));
    },
  ],
  manafeed: [
    ICE,
    (layer) => {
      glow(layer, 0, 0, 31, '#a8ecff', 0.7);
      // One outline, 47 units tall, serves both drops and is scaled by size: 0.95 gives a drop
      // about 45 tall and 0.62 one about 29 tall.
      const drop = (x: number, y: number, size: number, colour: string) =>
        within(layer, x, y, 0, size, () =>
          shape(layer, '0,-25,1 8,-9 15,5 11,18 0,22 -11,18 -15,5 -8,-9', colour, {
            roundness: 10,
            outline_colour: '#0c1a60',
            gloss: 0.8,
          }),
        );
      drop(-13, -5, 0.95, '#4aa8ff');
      drop(20, 14, 0.62, '#a8e4ff');
      curved_arrow(
        layer,
        [
          [-4, -23, 4],
          [11, -24, 5],
          [20, -14, 5],
          [21, -11, 5],
        ],
        '#fff6c0',
      );
    },
  ],
  channeling: [
    FORCE,
    (layer) => {
      glow(layer, 0, 0, 32, '#a8d8ff', 0.7);
      lit(layer, '#8ff0ff', (own) =>
        draw_on(own, (pen) => {
          // The four threads share their end points at x -23 and 23 and differ only in how far the
          // middle bends up or down.
          for (const bend of [-15, -5, 5, 15])
            stroke(
              pen,
              [
                [-23, 0],
                [0, bend],
                [23, 0],
              ],
              3.4,
              '#d8fbff',
              1,
              [0.8, 0.8],
            );
        }),
      );
      // The crystals are centred on x -22 and 22 and painted after the threads, so they hide the
      // points where the threads run together.
      for (const x of [-22, 22]) {
        shape(
          layer,
          [
            [x, -24, 1],
            [x + 8, -9, 1],
            [x + 7, 10, 1],
            [x, 24, 1],
            [x - 7, 10, 1],
            [x - 8, -9, 1],
          ],
          '#8a7af0',
          {
            ...{ roundness: 7, outline_colour: '#17104e', gloss: 0.9, lip: { width: 1.2, opacity: 0.8 } },
          },
        );
      }
    },
  ],
  necr_soul: [
    ['#5ac0b0', '#1c5a60', '#08202c'],
    (layer) => {
      glow(layer, 0, 0, 32, '#b8ffe8', 0.6);
      limb(layer, '-13,12,3 0,20,4 13,12,3', '#e8fff4', { outline_colour: '#0a3a3a' });
      // The sign places one flame on each side and also tilts it, so the two lean in opposite
      // directions by 0.12 radians.
      for (const side of [-1, 1]) {
        lit(
          layer,
          '#6affd0',
          (own) =>
            within(own, side * 15, -1, side * 0.12, 1, () =>
              paint_flame(own, 52, 5, ['#1a8a80', '#5ae8c0', '#f0fff8']),
            ),
          4,
        );
        // The eyes are painted straight on the layer after the lit flame, or the flame would cover
        // them. For the right flame they sit at x 11 and 19.
        draw_on(layer, (pen) => {
          for (const x of [-4, 4]) fill(pen, ellipse(side * 15 + x, 6, 2.3, 3.4), '#08303a');
        });
      }
    },
  ],
  spiritlink: [
    ['#e0c88a', '#8a6434', '#2c1a12'],
    (layer) => {
      glow(layer, 0, 0, 31, '#fff6d0', 0.6);
      // Both links lie along the same diagonal. Their centres are about 31 units apart and each is
      // 34 long, so the ends overlap by about 3. The star painted afterwards covers that joint.
      link(layer, -11, 11, -0.785, '#e0a03a');
      link(layer, 11, -11, -0.785, '#cfd8e6');
      lit(layer, '#ffffff', (own) => paint_piece(own, star_shape(4, 8, 0.3), enamel('#ffffff', 3)));
    },
  ],
  djinluck: [
    LIFE,
    (layer) => {
      glow(layer, 0, 0, 32, '#f0ffc0', 0.8);
      rays(layer, [0, 0], 16, 44, '#fffbd0', 0.4);
      within(layer, 0, -2, 0, 1, () => paint_clover(layer, 27));
    },
  ],
  satyrmorale: [
    EARTH,
    (layer) => {
      glow(layer, 0, 0, 31, '#ffe8a8', 0.7);
      paint_mug(layer, 54);
    },
  ],
  invisibility: [
    ['#8ab0c8', '#3a5a7a', '#101e34'],
    (layer) => {
      glow(layer, 0, 0, 31, '#d8f0ff', 0.5);
      // The fade spans y 4 to y 31, close to the hem, so the hood and the face above it are left
      // out. Move these points along with the outline if the cloak changes length.
      const cloak: PieceStyle = {
        material: 'cloth',
        colour: '#5a7ab0',
        roundness: 9,
        outline: 2,
        fade: { from: [0, 4], to: [0, 31] },
      };
      paint_piece(
        layer,
        outline(
          mirrored([
            [0, -30],
            [12, -26],
            [17, -12],
            [20, 4],
            [27, 31, 1],
            [0, 32],
          ]),
        ),
        cloak,
      );
      draw_on(layer, (pen) => {
        // The dark hollow of the hood goes in first, and the two pale eyes are then set inside it.
        fill(pen, outline('0,-21 8,-17 9,-6 0,3 -9,-6 -8,-17'), '#0a1226');
        for (const x of [-4, 4]) spot(pen, x, -10, 3.4, 2.8, '#bff0ff', 1);
      });
      dust(layer, ['#5a7a9a', '#a8c8dc', '#ffffff'], 11, 30);
    },
  ],
};

/** The wing of a boot, which spreads backwards. */
const mirrored_wing = (layer: Layer) => {
  // Takes the scale and position of the current frame but not its turn or slant, so it must be
  // called in an upright frame. The old matrix is kept for the last line.
  const { transform } = layer;
  // The negative first number flips the wing to the left and the small ones slant it. In a plain
  // frame the point 10,0 lands at -7.8,-1.5. A new array is assigned instead of changing the old
  // one, which would spoil the saved copy.
  layer.transform = [
    transform[0] * -0.78,
    transform[3] * -0.15,
    transform[0] * -0.1,
    transform[3] * 0.78,
    transform[4],
    transform[5],
  ];
  wing(layer, 27, '#fffdf2', 4);
  // Without this, whatever is painted next on the layer would come out flipped and slanted too.
  layer.transform = transform;
};
