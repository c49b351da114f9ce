// Spells that hurt, by cold, fire, lightning, stone or force.
import { ice } from '../../../spells/painting/ice.ts';
import { iron_trap } from '../../../spells/painting/iron_trap.ts';
import { draw_wasp } from '../../../spells/painting/wasps.ts';
import { cloud } from '../../../spells/shared/clouds.ts';
import { draw_on } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { type CurvePoint, outline, type Point } from '../../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { enamel, GOLD, STEEL } from '../emblem_materials.ts';
import { paint_flame, star_shape } from '../emblems_of_state.ts';
import { paint_arrow, paint_bow, paint_burst, paint_sword } from '../emblems_of_war.ts';
import {
  AIR,
  BLOOD,
  DARK,
  EARTH,
  FIRE,
  FORCE,
  ICE,
  LIFE,
  LIGHT,
  POISON,
  type SpellPicture,
  STORM,
} from './grounds.ts';
import {
  ball,
  bolt,
  dust,
  flame_ball,
  glow,
  limb,
  lit,
  type Motif,
  rays,
  rock_spike,
  shape,
  tail,
  whirl,
  within,
} from './parts.ts';

/**
 * Runs from the outside of a flame to its inside. tail paints the colours in this order and makes
 * each later one narrower, so the dark red has to come first or it would cover the others.
 */
const HOT = ['#c3240f', '#f46a1a', '#ffc448'];

/**
 * Two entries of the table share this motif and differ only in their ground, so a change here
 * shows in both.
 */
const divine_hammer: Motif = (layer) => {
  glow(layer, 0, 0, 33, '#fffbe0', 0.9);
  rays(layer, [4, 12], 18, 46, '#fffbe0', 0.55);
  // The hammer is drawn upright around its own origin and then turned as a whole by 0.62 radians,
  // about 36 degrees. The glow and rays stay outside, in the coordinates of the picture.
  within(layer, 1, 0, 0.62, 1, () => {
    limb(layer, '0,-8,6 0,30,6', '#7a4a2c', { material: 'leather' });
    shape(layer, '-20,-25,1 20,-25,1 20,-7,1 -20,-7,1', '#eeaa42', { ...GOLD, roundness: 6 });
    for (const x of [-13, 13])
      limb(
        layer,
        [
          [x, -25, 4],
          [x, -7, 4],
        ],
        '#fff0b0',
        { ...GOLD, outline: 1.1 },
      );
    // The head spans y from -25 to -7, so moving the star by -16 puts it in the middle. It is
    // painted after the head and the two bands to lie on top of them.
    paint_piece(
      layer,
      star_shape(4, 7, 0.3).map(([x, y]): Point => [x, y - 16]),
      enamel('#fffbe8', 3),
    );
  });
};

/**
 * Pairs each spell's key with its ground and motif. Within a motif, later calls paint over earlier
 * ones, so their order is the order of depth. The keys are plain strings, so the type checker will
 * not notice a misspelt one.
 */
export const harm: Record<string, SpellPicture> = {
  icebolt: [
    ICE,
    (layer) => {
      glow(layer, 4, 4, 30, '#a8ecff', 0.7);
      // The three shards have seeds of their own, so that they need not look alike. The two
      // thinner ones follow the thick one and overlap it where they meet.
      ice(layer, [-6, -30], [12, 24], 13, { seed: 3 });
      ice(layer, [-26, -22], [-8, 14], 9, { seed: 9 });
      ice(layer, [16, -29], [25, 6], 8, { seed: 5 });
      const snow: Point[] = [
        [13, 26],
        [4, 22],
        [22, 22],
        [-8, 18],
        [27, 10],
      ];
      draw_on(layer, (pen) => {
        for (const [x, y] of snow) spot(pen, x, y, 5, 5, '#ffffff', 0.9);
      });
    },
  ],
  circle_of_winter: [
    ICE,
    (layer) => {
      glow(layer, 0, 0, 32, '#c8f4ff', 0.7);
      for (let i = 0; i < 10; i++) {
        // Ten shards stand 36 degrees apart, and the added 0.3 radians keeps the first from
        // pointing exactly to the right.
        const angle = (i / 10) * Math.PI * 2 + 0.3;
        const [x, y] = [Math.cos(angle), Math.sin(angle)];
        // Each shard runs outward from 12 units off the centre. Even ones end at 31 and odd ones
        // at 27, which makes the outer rim uneven.
        ice(layer, [x * 12, y * 12], [x * (i % 2 ? 27 : 31), y * (i % 2 ? 27 : 31)], 8.5, { seed: i + 2 });
      }
      // Fills the open middle that the shards leave by starting 12 units out. The inner drawing
      // goes to own, the layer that lit hands over, and not to the picture's layer.
      lit(layer, '#ffffff', (own) => draw_on(own, (pen) => spot(pen, 0, 0, 10, 10, '#e8fbff', 1)), 5);
    },
  ],
  deepfreeze: [
    ICE,
    (layer) => {
      glow(layer, 0, 0, 32, '#d8f8ff', 0.8);
      // The whole flake is drawn in one call of lit, so the arms shine as one figure and not one
      // by one.
      lit(layer, '#8fe0ff', (own) => {
        for (let i = 0; i < 6; i++) {
          // One arm is described pointing up and repeated at steps of 60 degrees. Changing its
          // points changes all six arms alike.
          within(own, 0, 0, (i * Math.PI) / 3, 1, () => {
            const style = { outline_colour: '#0c3a7a', outline: 1.4 };
            limb(own, '0,0,4.4 0,-29,3.6', '#e8fbff', style);
            // Multiplying x by -1 and 1 grows each pair of twigs to both sides of the arm from one
            // set of numbers.
            for (const side of [-1, 1]) {
              limb(
                own,
                [
                  [0, -11, 3.4],
                  [side * 8, -18, 2.6],
                ],
                '#d0f2ff',
                style,
              );
              limb(
                own,
                [
                  [0, -19, 3],
                  [side * 6, -25, 2.2],
                ],
                '#d0f2ff',
                style,
              );
            }
          });
        }
        // Comes after the arms to cover the place where their six thick ends meet.
        paint_piece(own, star_shape(6, 8, 0.6), enamel('#ffffff', 4));
      });
    },
  ],
  magicfist: [
    FORCE,
    (layer) => {
      glow(layer, 0, 0, 32, '#c9b8ff', 0.85);
      rays(layer, [0, -2], 16, 40, '#e6dcff', 0.35);
      const style = { outline: 1.8, outline_colour: '#17104e', lip: { width: 1.2, opacity: 0.8 } };
      lit(layer, '#b8a6ff', (own) => {
        // The parts go from back to front: the stump below, the palm, the four fingers, and last
        // the limb that crosses them.
        shape(own, '-11,14,1 12,14,1 16,30,1 -15,30,1', '#6a70d8', style);
        shape(own, '-19,-4 -18,12 -8,19 10,19 19,10 20,-6 10,-12 -10,-12', '#8f9cf2', style);
        for (let i = 0; i < 4; i++) {
          // The step of 10.2 is slightly more than a finger's width of 9.6, which leaves a gap of
          // 0.6. The second value lowers the finger tops by about 2.1, 0.5, 1.1 and 2.7, so the
          // second finger stands highest.
          const [x, y] = [i * 10.2, Math.abs(i - 1.3) * 1.6];
          // Only the three upper points use y. The lower three stay at fixed heights, so the
          // fingers differ at the top but end in one line.
          const finger: CurvePoint[] = [
            ...([
              [x - 20, y - 14],
              [x - 15.5, y - 20],
              [x - 10.4, y - 14],
            ] as const),
            ...([
              [x - 10.4, 1],
              [x - 15.4, 5],
              [x - 20, 1],
            ] as const),
          ];
          shape(own, finger, '#a9b4ff', style);
        }
        // Painted last so that it lies over the lower ends of the fingers.
        limb(own, '-20,4,8 -12,11,10 4,10,9.5 9,8,7', '#bcc5ff', style);
      });
    },
  ],
  magicarrow: [
    ['#d868d8', '#6a2292', '#22083a'],
    (layer) => {
      glow(layer, 8, -8, 32, '#ffc8ff', 0.7);
      // These streaks are drawn on the picture's layer before the arrow, so they stay behind it
      // and outside its shine.
      draw_on(layer, (pen) => {
        stroke(pen, '-31,20 4,-10', 5, '#ffb8ff', 0.6, [0, 0.8]);
        stroke(pen, '-18,31 10,2', 5, '#ffb8ff', 0.6, [0, 0.8]);
      });
      const style = { outline: 1.8, outline_colour: '#4a0c6a' };
      // The arrow is laid out along the x axis, pointing right, and then turned by -0.785 radians,
      // an eighth of a turn, to point up and to the right.
      lit(layer, '#ff9cff', (own) =>
        within(own, 0, 0, -0.785, 1, () => {
          limb(own, '-30,0,5.5 16,0,6', '#ffd0ff', style);
          for (const side of [-1, 1]) {
            const feather: CurvePoint[] = [
              [-34, 11, 1],
              [-20, 2, 1],
              [-10, 2, 1],
              [-22, 11, 1],
            ];
            // Flips only y, which mirrors the feather across the shaft. The corner value passes
            // through unchanged, so both feathers keep the same sharp corners.
            shape(
              own,
              feather.map(([x, y, corner]): CurvePoint => [x, y * side, corner]),
              '#f07af0',
              style,
            );
          }
          // The head follows the shaft and covers its front end. Its notch and the end of the
          // shaft's spine share the point (16, 0), so move them together.
          shape(own, '37,0,1 10,-14,1 16,0,1 10,14,1', '#ffffff', { ...style, roundness: 7 });
        }),
      );
    },
  ],
  swarm: [
    POISON,
    (layer) => {
      glow(layer, 0, 0, 30, '#f6f08a', 0.55);
      // The big one in the middle stands last in the list so that it is drawn over the four small
      // ones.
      const wasps: [x: number, y: number, size: number, turn: number, beat: number][] = [
        [-18, -18, 0.5, -0.9, 1],
        [20, -20, 0.42, 0.5, 2],
        [22, 16, 0.5, -0.4, 0],
        [-20, 20, 0.44, 0.3, 1],
        [0, 0, 1.02, -0.7, 0],
      ];
      for (const [x, y, size, turn, beat] of wasps) draw_wasp(layer, { at: [x, y], size, turn, beat });
    },
  ],
  stonespikes: [
    EARTH,
    (layer) => {
      glow(layer, 0, -4, 30, '#ffe2a0', 0.6);
      // The spikes go from back to front: two tall ones at the sides, the tallest in the middle,
      // then two short ones before them. The seeds differ so that the stones do not repeat.
      rock_spike(layer, [-17, 24], [-22, -8], 12, 4);
      rock_spike(layer, [18, 24], [25, -12], 12, 7);
      rock_spike(layer, [0, 26], [2, -28], 17, 2);
      rock_spike(layer, [-10, 27], [-12, 4], 9, 8);
      rock_spike(layer, [10, 28], [14, 4], 9, 12);
      // Hides the feet of the spikes, which end at heights from 24 to 28, so it has to follow
      // them.
      dust(layer, ['#4a3424', '#8a6a48', '#d8b888'], 3);
    },
  ],
  earthquake: [
    EARTH,
    (layer) => {
      glow(layer, 0, 0, 30, '#ffca7a', 0.6);
      // The two rocks lean apart: their feet are 31 units from each other and their tips 51. The
      // gap between them is where the glowing crack goes.
      rock_spike(layer, [-15, 31], [-25, -8], 19, 3);
      rock_spike(layer, [16, 31], [26, -14], 19, 9);
      lit(layer, '#ff7a2a', (own) =>
        shape(
          own,
          '-5,-30,1 5,-17,1 -2,-7,1 8,5,1 1,15,1 6,31,1 -8,31,1 -7,16,1 -1,6,1 -10,-6,1 -3,-17,1',
          '#ffb03a',
          {
            outline_colour: '#3a1408',
          },
        ),
      );
      for (const [x, y, size] of [
        [-13, -22, 5],
        [14, -25, 4],
        [20, -2, 3.4],
        [-20, -13, 3.4],
      ]) {
        // The right corner sits one unit lower and the bottom corner one unit to the right, so the
        // flying stones are not perfect diamonds.
        shape(
          layer,
          [
            [x - size, y, 1],
            [x, y - size, 1],
            [x + size, y + 1, 1],
            [x + 1, y + size, 1],
          ],
          '#b89a72',
          { material: 'stone' },
        );
      }
    },
  ],
  setsnares: [
    ['#e0b85a', '#7a5a22', '#2a1a0c'],
    (layer) => {
      glow(layer, 0, 4, 30, '#e8f0c0', 0.5);
      within(layer, 0, 12, 0, 0.47, () => iron_trap(layer, 0.42));
    },
  ],
  fireball: [
    FIRE,
    (layer) => {
      glow(layer, 8, 8, 34, '#ffb14a', 0.75);
      // The trail leads to the upper left, so the ball seems to fly to the lower right. It starts
      // almost at the ball's centre, and the ball painted afterwards hides that blunt beginning.
      tail(layer, [7, 8], [-32, -31], 20, HOT);
      lit(layer, '#ffcf5a', (own) => flame_ball(own, 8, 9, 16), 8);
    },
  ],
  meteor: [
    FIRE,
    (layer) => {
      glow(layer, 0, 6, 34, '#ffa24a', 0.6);
      // The largest stone comes last and so lies in front of the other two and their trails.
      for (const [x, y, radius, seed] of [
        [-17, -4, 7, 3],
        [18, -8, 6, 8],
        [4, 14, 13, 5],
      ]) {
        // Length and width of the trail follow the radius. The stone of radius 13 at (4, 14) gets
        // a trail to about (-7.7, -23.7) with a width of 16.25.
        tail(layer, [x, y], [x - radius * 0.9, y - radius * 2.9], radius * 1.25, HOT);
        // Seven corners at steps of 0.9 radians add up to 6.3, nearly a full turn, so the closing
        // side is about as long as the others.
        shape(
          layer,
          Array.from({ length: 7 }, (_, i): CurvePoint => {
            // The remainder picks one of five steps, which keeps the factor between 0.88 and
            // 1.088. For seed 3 and corner 1 it is 0.88 + 0.6 * 0.26 = 1.036, or about 7.25 units
            // at radius 7.
            const away = radius * (0.88 + (((i * seed) % 5) / 5) * 0.26);
            return [x + Math.cos(i * 0.9) * away, y + Math.sin(i * 0.9) * away, 1];
          }),
          '#8a5a44',
          { material: 'stone', outline_colour: '#2a0a08', rim: 0.6 },
        );
        // The hot spot sits low on the stone, on the side away from the trail, and must be painted
        // after the stone to be seen.
        draw_on(layer, (pen) =>
          spot(pen, x + radius * 0.2, y + radius * 0.5, radius * 0.7, radius * 0.5, '#ffb03a', 0.85),
        );
      }
    },
  ],
  firewall: [
    FIRE,
    (layer) => {
      glow(layer, 0, 8, 34, '#ffb14a', 0.7);
      // The outer flames come first and the tall ones overlap them. The last stands lowest, at y
      // 9, and closes the gap in front.
      for (const [x, y, height] of [
        [-20, 4, 46],
        [20, 4, 44],
        [-9, 4, 54],
        [11, 5, 52],
        [0, 9, 44],
      ]) {
        // The third argument grows with the height, from about 3.7 for a flame of 44 to 4.5 for
        // one of 54.
        within(layer, x, y, 0, 1, () => paint_flame(layer, height, height / 12));
      }
      dust(layer, ['#3a0a08', '#7a1a10', '#f08a2a'], 4);
    },
  ],
  flamestrike: [
    FIRE,
    (layer) => {
      glow(layer, 0, 10, 34, '#ffcf6a', 0.8);
      // The far end at y -46 lies well above the top edge at -32, so the fire seems to come down
      // from outside the picture.
      tail(layer, [0, 16], [0, -46], 25, HOT);
      // A narrow bright core over the wide trail. It has to come after the trail and before the
      // ball, which covers the start of both.
      lit(layer, '#ffe08a', (own) => tail(own, [0, 18], [0, -30], 9, ['#ffe27a', '#fffbe0']), 5);
      lit(layer, '#ffcf5a', (own) => flame_ball(own, 0, 19, 12), 8);
      dust(layer, ['#5a0e0a', '#d8481a', '#ffc45a'], 6, 30);
    },
  ],
  explosion: [
    FIRE,
    (layer) => {
      glow(layer, 0, 0, 34, '#ffcf6a', 0.9);
      // A reach of 46 is just over the distance from the middle to a corner, about 45, so the
      // beams fade out only at the corners.
      rays(layer, [0, 0], 20, 46, '#fff0b0', 0.5);
      lit(layer, '#ff9a2a', (own) => paint_burst(own, 30), 7);
      lit(layer, '#fff0b0', (own) => flame_ball(own, 0, 0, 12), 6);
    },
  ],
  implosion: [
    FORCE,
    (layer) => {
      glow(layer, 0, 0, 33, '#b8a6ff', 0.7);
      // Eight wedges stand 45 degrees apart with their tips toward the middle. Even ones are long
      // and notched at the outer end, odd ones are short plain triangles.
      for (let i = 0; i < 8; i++) {
        within(layer, 0, 0, (i * Math.PI) / 4, 1, () =>
          shape(
            layer,
            i % 2 ? '0,-13,1 -4,-27,1 4,-27,1' : '0,-12,1 -6,-32,1 0,-28,1 6,-32,1',
            i % 2 ? '#a9b4ff' : '#dfe4ff',
            {
              outline_colour: '#17104e',
            },
          ),
        );
      }
      // With a radius of 9 the ball leaves three units free before the nearest wedge tips, which
      // end at 12.
      lit(layer, '#ff9cff', (own) => ball(own, 0, 0, 9, '#2a1060', { outline_colour: '#f0c8ff' }), 6);
    },
  ],
  armageddon: [
    FIRE,
    (layer) => {
      glow(layer, 0, -4, 34, '#ffcf6a', 0.8);
      // The wide cap is painted first, and the column of puffs below rises into it and overlaps
      // its underside. Each puff is x, y and radius.
      cloud(
        layer,
        [
          [-19, -13, 11],
          [-9, -20, 12],
          [6, -21, 13],
          [19, -13, 11],
          [0, -11, 13],
          [-10, -8, 9],
          [11, -8, 9],
        ],
        {
          ...{ colours: ['#8a1a0c', '#f4701c', '#ffec9a'], seed: 6, rough: 0.5 },
        },
      );
      cloud(
        layer,
        [
          [0, 0, 8],
          [0, 8, 8],
          [-1, 16, 9],
          [0, 22, 10],
        ],
        {
          colours: ['#a0220c', '#ff9a2a', '#fff6c0'],
          seed: 3,
        },
      );
      dust(layer, ['#5a0e0a', '#c8401a', '#ffb84a'], 8, 27);
    },
  ],
  lighting: [
    STORM,
    (layer) => {
      cloud(
        layer,
        [
          [-20, -26, 13],
          [-4, -29, 14],
          [13, -27, 14],
          [27, -26, 11],
        ],
        {
          colours: ['#1d2350', '#4a5596', '#aab8ec'],
          seed: 5,
        },
      );
      glow(layer, 0, 4, 28, '#bcd4ff', 0.7);
      // The bolt begins at y -24, inside the cloud, so that it seems to come out of it. Painted
      // before the cloud, its upper end would be covered.
      bolt(
        layer,
        [
          [7, -24],
          [-9, 3],
          [4, 1],
          [-6, 25],
        ],
        7,
      );
    },
  ],
  chainlighting: [
    STORM,
    (layer) => {
      glow(layer, 0, 0, 30, '#a8c4ff', 0.6);
      // The four bolts share the point (3, 2). Whoever moves it has to change it in all four and
      // in the last ball of the list below.
      bolt(
        layer,
        [
          [-20, -20],
          [-9, -9],
          [-12, -4],
          [3, 2],
        ],
        4.2,
      );
      bolt(
        layer,
        [
          [3, 2],
          [14, -8],
          [12, -13],
          [21, -20],
        ],
        4.2,
      );
      bolt(
        layer,
        [
          [3, 2],
          [4, 12],
          [-3, 14],
          [-2, 22],
        ],
        4.2,
      );
      bolt(
        layer,
        [
          [3, 2],
          [16, 8],
          [16, 13],
          [24, 17],
        ],
        4.2,
      );
      // The balls sit on the free ends of the bolts, at most about one and a half units off, and
      // on the shared point. They come after the bolts to cover their ends, and the joint gets the
      // largest.
      for (const [x, y, radius] of [
        [-21, -21, 7.5],
        [22, -21, 7],
        [-3, 23, 7],
        [24, 18, 6],
        [3, 2, 9],
      ]) {
        lit(layer, '#9cc4ff', (own) => ball(own, x, y, radius, '#5aa0ff', { outline_colour: '#0c1a60' }), 4);
      }
    },
  ],
  stormcaller: [
    STORM,
    (layer) => {
      glow(layer, 0, 0, 32, '#c8d8ff', 0.6);
      // The slabs are stacked from the bottom up, so each higher one overlaps the one below it.
      for (const [i, y] of [25, 17, 8, -2, -13, -24].entries()) {
        // Half the width grows with each slab from 5 at the bottom to 28 at the top, which gives
        // the funnel its form.
        const half = 5 + i * 4.6;
        shape(
          layer,
          [
            [-half, y],
            [0, y - 5],
            [half, y - 1],
            [half * 0.5, y + 5],
            [-half * 0.6, y + 5],
          ],
          i % 2 ? '#8fa2dc' : '#c4d2f4',
          {
            outline_colour: '#161c48',
          },
        );
      }
      bolt(
        layer,
        [
          [24, -14],
          [15, 2],
          [23, 1],
          [15, 18],
        ],
        3.4,
      );
    },
  ],
  skyandearth: [
    AIR,
    (layer) => {
      glow(layer, 0, -12, 30, '#ffffff', 0.6);
      cloud(
        layer,
        [
          [-19, -21, 11],
          [-5, -25, 12],
          [10, -23, 12],
          [23, -20, 9],
        ],
        {
          colours: ['#5a7aa8', '#bcd4ee', '#ffffff'],
          seed: 4,
        },
      );
      // The two outer rocks come first, and the wider middle one stands in front of them with the
      // highest tip.
      rock_spike(layer, [-17, 29], [-17, 3], 22, 5);
      rock_spike(layer, [17, 30], [17, 6], 22, 8);
      rock_spike(layer, [0, 31], [0, -5], 24, 3);
      // Runs from the cloud to just below the tip of the middle rock, and is painted last so that
      // neither hides it.
      bolt(
        layer,
        [
          [3, -18],
          [-5, -8],
          [3, -8],
          [-1, 2],
        ],
        3.6,
      );
    },
  ],
  magicmine: [
    FORCE,
    (layer) => {
      glow(layer, 0, 0, 32, '#c9b8ff', 0.7);
      // Each spike has its base 17 units from the centre and its tip at 29. The ball of radius 20
      // painted next covers the bases.
      for (let i = 0; i < 8; i++) {
        within(layer, 0, 3, (i * Math.PI) / 4, 1, () =>
          shape(layer, '-4,-17,1 4,-17,1 0,-29,1', '#aeb8cc', STEEL),
        );
      }
      ball(layer, 0, 3, 20, '#3a4478', { outline: 2, outline_colour: '#0c0f30' });
      // The star is moved down by 3 because the spikes and the ball are centred on (0, 3). The
      // three have to move together.
      lit(layer, '#ff9cff', (own) =>
        paint_piece(
          own,
          star_shape(4, 12, 0.32).map(([x, y]): Point => [x, y + 3]),
          enamel('#ffd0ff', 4),
        ),
      );
    },
  ],
  divinevengeance: [LIGHT, divine_hammer],
  divinev: [['#ffd0c0', '#b8481e', '#4a120c'], divine_hammer],
  righteous_might: [
    BLOOD,
    (layer) => {
      glow(layer, 0, 0, 32, '#ffb04a', 0.75);
      within(layer, 0, 0, 0, 1.1, () => paint_flame(layer, 76, 7));
      within(layer, 0, -29, Math.PI / 2, 1, () => paint_sword(layer, 60, 11));
    },
  ],
  elfshot: [
    LIFE,
    (layer) => {
      glow(layer, 0, 0, 32, '#e8ffb8', 0.7);
      // Bow and arrow share one outer turn of 2.356 radians, three eighths of a circle, and are
      // shifted only along its x axis. The turn can therefore change without the arrow leaving the
      // line of the bow.
      within(layer, -3, 3, 2.356, 1, () => {
        within(layer, -4, 0, 0, 1, () => paint_bow(layer, 60));
        within(layer, -31, 0, 0, 1, () => paint_arrow(layer, 54, '#e8f0a0'));
      });
    },
  ],
  zakarrow: [
    DARK,
    (layer) => {
      glow(layer, 6, -6, 32, '#f0a8ff', 0.7);
      // Trail, arrow and star all lie on the diagonal where y is -x. Moving one off that line
      // would break the line of flight.
      tail(layer, [16, -16], [-28, 28], 17, ['#5a1aa0', '#a04af0', '#f0b8ff']);
      within(layer, 24, -24, 2.356, 1, () => paint_arrow(layer, 62, '#f0c040'));
      lit(layer, '#ffd0ff', (own) =>
        paint_piece(
          own,
          star_shape(4, 11, 0.28).map(([x, y]): Point => [x + 21, y - 21]),
          enamel('#ffffff', 3),
        ),
      );
    },
  ],
  dray: [
    DARK,
    (layer) => {
      glow(layer, 4, 4, 32, '#ff9cd8', 0.6);
      shape(layer, '-2,-10,1 12,-14 27,-9,1 26,10 14,28 1,12', '#8a94a8', {
        ...STEEL,
        relief_height: 5,
        // The cracks are strokes in the relief of the stone and not lines of paint on it. All four
        // start at (6, 0), close to where the beam strikes.
        relief: (pen) => {
          for (const crack of ['6,0 14,-12', '6,0 20,6 25,2', '6,0 12,14 15,27', '6,0 0,9'])
            stroke(pen, crack, 2.6, SUNK, 1, [0.8, 0.4]);
        },
      });
      lit(layer, '#ff5ac8', (own) =>
        draw_on(own, (pen) => {
          // The coloured beam goes down first and the thinner white one on top of it, which leaves
          // a coloured border. Both begin beyond the left edge of the picture.
          fill(pen, outline('-34,-30,1 -26,-34,1 10,0,1 4,5,1'), '#f04ab8');
          fill(pen, outline('-33,-32,1 -30,-34,1 8,1,1 6,3,1'), '#ffffff');
        }),
      );
      // Covers the end of the beam and the start of the cracks, so it has to be painted after
      // both.
      lit(layer, '#ff9cd8', (own) =>
        paint_piece(
          own,
          star_shape(8, 11, 0.4).map(([x, y]): Point => [x + 6, y + 2]),
          enamel('#fff0fa', 4),
        ),
      );
    },
  ],
  poison: [
    POISON,
    (layer) => {
      glow(layer, 0, 4, 30, '#e8ff8a', 0.6);
      lit(layer, '#a8e83a', (own) => {
        shape(own, '0,-31,1 9,-14 19,2 18,18 8,28 -8,28 -18,18 -19,2 -9,-14', '#7ac832', {
          roundness: 14,
          outline_colour: '#1c3408',
          gloss: 0.8,
        });
        // These bubbles are drawn on own, within the shining drop. The three further down go
        // straight to the picture's layer and do not shine.
        for (const [x, y, radius] of [
          [-7, 8, 5],
          [7, 1, 3.4],
          [6, 16, 4.4],
          [-4, -8, 2.6],
        ]) {
          ball(own, x, y, radius, '#c8f26a', { outline: 1.1, outline_colour: '#3a6410' });
        }
      });
      for (const [x, y, radius] of [
        [-25, -12, 4],
        [25, -18, 3.4],
        [-24, 22, 3],
      ])
        ball(layer, x, y, radius, '#a8d84a');
    },
  ],
  siphonmana: [
    DARK,
    (layer) => {
      glow(layer, 0, 0, 32, '#8ac4ff', 0.6);
      // The colours must be given as dark, middle and light. The whirl turns white toward its
      // centre, and the drop is painted over that part.
      whirl(layer, [30, 30], 2, ['#1c0c40', '#4a2a9a', '#8a6ae0']);
      lit(layer, '#8fd8ff', (own) =>
        shape(own, '0,-25,1 8,-9 15,5 11,18 0,22 -11,18 -15,5 -8,-9', '#5ab4ff', {
          roundness: 10,
          outline_colour: '#0c1a60',
          gloss: 0.8,
        }),
      );
    },
  ],
};
