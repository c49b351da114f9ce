// Spells that call something to the field, and the war cries of the tribes.
import { ice } from '../../../spells/painting/ice.ts';
import { draw_on, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline } from '../../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { enamel, GOLD, mirrored, STEEL } from '../emblem_materials.ts';
import { paint_drop, paint_flame, star_shape } from '../emblems_of_state.ts';
import { paint_sword } from '../emblems_of_war.ts';
import { AIR, BLOOD, DARK, EARTH, FIRE, ICE, LIFE, type SpellPicture } from './grounds.ts';
import {
  BONE,
  ball,
  dust,
  eye,
  glow,
  glowing_eyes,
  limb,
  lit,
  type Motif,
  rays,
  rock_spike,
  shape,
  whirl,
  wings,
  within,
} from './parts.ts';

/**
 * The type is the first place of the SpellPicture pair, so this triple can stand wherever an
 * imported ground such as BLOOD does. The three cries rallingcry, battlecry and angerofhorde share
 * it, so a change here shows in each of them.
 */
const WILD: SpellPicture[0] = ['#d88a4a', '#7a3420', '#280c10'];

/**
 * Later pieces cover earlier ones, so the legs come first, then the body and its red mark, then
 * the head, and the eyes last. The balls hide the inner ends of the legs.
 */
const spider: Motif = (layer) => {
  glow(layer, 0, 0, 31, '#e0ffb0', 0.5);
  for (const side of [-1, 1]) {
    // Each pair holds the heights of knee and foot for one leg, from the front pair to the back,
    // and side mirrors it. For side 1 the first leg runs through 5,-4 then 17,-22 then 28,-12, and
    // the fourth through 5,5 then 20,10 then 22,29.
    for (const [i, [knee, foot]] of [
      [-26, -12],
      [-15, 0],
      [-4, 16],
      [6, 29],
    ].entries()) {
      limb(
        layer,
        [
          [side * 5, -4 + i * 3, 4],
          [side * (17 + i), knee + 4, 3.6],
          [side * (28 - i * 2), foot, 1],
        ],
        '#3a2a4a',
        { outline_colour: '#0e0816', roundness: 2 },
      );
    }
  }
  ball(layer, 0, 12, 14, '#4a3064', { outline_colour: '#0e0816' });
  shape(layer, '0,3,1 5,12 0,22,1 -5,12', '#e03a4a', { outline: 1 });
  ball(layer, 0, -7, 9, '#5a3c78', { outline_colour: '#0e0816' });
  draw_on(layer, (pen) => {
    // The spots are given in the coordinates of the whole picture, not of the head. If the head's
    // ball at 0,-7 moves, these four pairs have to move with it.
    for (const [x, y, size] of [
      [-3.6, -9, 2.2],
      [3.6, -9, 2.2],
      [-6.6, -6, 1.4],
      [6.6, -6, 1.4],
    ])
      spot(pen, x, y, size * 1.5, size * 1.5, '#ff6a3a', 1);
  });
};

/**
 * The wings and legs are painted before the body, which covers the places where they join it.
 */
const harpy: Motif = (layer) => {
  glow(layer, 0, 0, 31, '#fff0c8', 0.6);
  wings(layer, 9, 16, 36, '#7a5a9a');
  for (const x of [-6, 6])
    limb(
      layer,
      [
        [x, 22, 5],
        [x * 1.2, 32, 4],
      ],
      '#eeaa42',
      GOLD,
    );
  // Only the right half is listed, from the middle line at x 0 round to the middle line again;
  // mirrored supplies the left half. The other mirrored outlines here are written the same way.
  shape(
    layer,
    mirrored([
      [0, 2],
      [10, 4],
      [12, 16],
      [7, 26],
      [0, 28],
    ]),
    '#b890d0',
    { material: 'cloth' },
  );
  // The hair is one solid shape laid down before the face. The face's ellipse then covers its
  // middle, from y -24 to 0, and what stays visible frames the head; in the other order the hair
  // would hide the face.
  shape(
    layer,
    mirrored([
      [0, -31],
      [12, -27],
      [16, -12],
      [19, 5, 1],
      [9, 2],
      [0, 3],
    ]),
    '#7a3a24',
    { material: 'hair' },
  );
  paint_piece(layer, ellipse(0, -12, 10.4, 12), {
    material: 'skin',
    colour: '#f0c49a',
    roundness: 8,
    outline: 1.6,
  });
  glowing_eyes(layer, 0, -13, 4.6, '#e0601c');
  shape(layer, '-3,-8,1 3,-8,1 0,-1,1', '#eeaa42', { ...GOLD, outline: 1 });
};

/** A floating eye with smaller ones on stalks. */
const beholder =
  (skin: string, iris: string): Motif =>
  (layer) => {
    // The iris colour also colours the glow, so one argument sets the light behind the creature
    // and all five eyes.
    glow(layer, 0, 0, 32, iris, 0.5);
    // Each pair is the place of a small eye, and the stalk is worked out from it: for -24,-20 it
    // runs from -9.6,-6 through -19.2,-14 to the eye itself. The root lies inside the big ball
    // painted afterwards, so no joint shows.
    for (const [x, y] of [
      [-24, -20],
      [-9, -28],
      [9, -28],
      [24, -20],
    ]) {
      limb(
        layer,
        [
          [x * 0.4, -6, 6],
          [x * 0.8, y * 0.7, 4],
          [x, y, 4],
        ],
        skin,
        { material: 'skin' },
      );
      // The eye follows its own stalk, so that it sits on top of the tip.
      eye(layer, x, y, 4.6, iris);
    }
    ball(layer, 0, 6, 23, skin, { material: 'skin', outline: 2 });
    eye(layer, 0, 1, 11.5, iris);
    draw_on(layer, (pen) => {
      fill(pen, outline('-14,16,1 0,19 14,16,1 9,25 0,27 -9,25'), '#2a0816');
      // Each tooth is a triangle 4.8 wide, set 6 apart, which leaves gaps of 1.2. The tips end at
      // y 23, above the mouth's lowest point at 27, so a dark strip stays below them.
      for (const x of [-9, -3, 3, 9])
        fill(
          pen,
          [
            [x - 2.4, 17.4],
            [x + 2.4, 17.4],
            [x, 23],
          ],
          '#fff6dc',
        );
    });
  };

const troll: Motif = (layer) => {
  glow(layer, 0, 0, 31, '#d8ffc0', 0.5);
  // With as const the material keeps the literal type 'skin' instead of widening to string, so the
  // object can be handed over by name or spread into another style.
  const skin = { material: 'skin', outline: 2, outline_colour: '#14240f' } as const;
  for (const side of [-1, 1])
    shape(
      layer,
      [
        [side * 16, -8],
        [side * 31, -15, 1],
        [side * 25, 4],
        [side * 17, 6],
      ],
      '#6a9a54',
      skin,
    );
  // The head goes over the inner edges of the ears. Its own roundness is written after the spread,
  // because the later key wins over one of the same name in skin.
  shape(
    layer,
    mirrored([
      [0, -27],
      [13, -25],
      [21, -12],
      [20, 4],
      [24, 16],
      [15, 28],
      [0, 30],
    ]),
    '#7fae62',
    { ...skin, roundness: 12 },
  );
  shape(
    layer,
    mirrored([
      [0, -27],
      [10, -32, 1],
      [15, -24],
      [8, -19, 1],
      [0, -22],
    ]),
    '#3a2418',
    { material: 'hair' },
  );
  // The brow is a bent limb across the head, painted before the eyes so that it can't cover them.
  limb(layer, '-17,-9,5 0,-6,6 17,-9,5', '#5a8a48', skin);
  glowing_eyes(layer, 0, -3, 8, '#ffd83a');
  shape(layer, '-6,0 0,-3 6,0 8,9 0,12 -8,9', '#8fbe70', skin);
  draw_on(layer, (pen) => stroke(pen, '-15,18 0,21 15,18', 3.6, '#1c2a14', 1, [0.6, 0.6]));
  // The tusks start near the mouth line at y 19 to 20 and rise to y 8. They come after the mouth's
  // stroke, so they cross over it.
  for (const side of [-1, 1])
    shape(
      layer,
      [
        [side * 7, 20, 1],
        [side * 14, 19, 1],
        [side * 12, 8, 1],
      ],
      '#fff6dc',
      { ...BONE, outline: 1.3 },
    );
};

/**
 * The blade lies only on the right of the handle, at x 2 to 24, while the handle runs along x 0
 * through the origin. A caller that turns the axe therefore swings it about a point on the handle,
 * and needs a mirror to get the blade on the other side.
 */
const axe = (layer: Layer) => {
  limb(layer, '0,-26,5 0,32,5', '#7a4a2c', { material: 'leather', roundness: 3 });
  shape(layer, '2,-23,1 12,-29 21,-27,1 24,-15 21,-3,1 12,-7 2,-8,1', '#b9c4d4', {
    ...STEEL,
    edge_softness: 0.05,
  });
};

/** The elementals: each is its element with two eyes. */
const fire_being: Motif = (layer) => {
  glow(layer, 0, 4, 34, '#ffb14a', 0.7);
  // The flame is moved down by 2 without turn or change of size. The eyes follow it, since they
  // would vanish behind it otherwise.
  within(layer, 0, 2, 0, 1, () => paint_flame(layer, 62, 7));
  glowing_eyes(layer, 0, 8, 7, '#a81a08');
};
const air_being: Motif = (layer) => {
  glow(layer, 0, 0, 33, '#ffffff', 0.6);
  // The whirl must be painted on own, the layer handed to the callback, and not on the outer
  // layer, or it would miss the light that is asked for here.
  lit(layer, '#d8fbff', (own) => whirl(own, [27, 25], 2, ['#4a8ab8', '#a8dcf0', '#ffffff']), 5);
  glowing_eyes(layer, 0, -2, 9, '#1a4a8a');
};
const water_being: Motif = (layer) => {
  glow(layer, 0, 4, 32, '#a8ecff', 0.7);
  within(layer, 0, 0, 0, 1, () => paint_drop(layer, 60, '#3a9af0'));
  glowing_eyes(layer, 0, 8, 7, '#0c2a7a');
  // The two pieces of ice differ in seed and in the height of their far ends, 10 and 12, so they
  // aren't exact mirror images.
  ice(layer, [-22, 30], [-26, 10], 7, { seed: 4 });
  ice(layer, [22, 30], [26, 12], 7, { seed: 6 });
};
const earth_being: Motif = (layer) => {
  glow(layer, 0, 0, 31, '#ffe2a0', 0.6);
  // The spikes start at 16 to either side and y 12, inside the boulder painted next, so only their
  // upper parts stick out behind it.
  rock_spike(layer, [-16, 12], [-24, -20], 13, 4);
  rock_spike(layer, [16, 12], [24, -20], 13, 7);
  shape(layer, '-15,-18,1 3,-25,1 18,-15,1 23,6,1 14,27,1 -10,28,1 -23,10,1', '#a58c6c', {
    ...{ material: 'stone', roundness: 9, outline: 2, relief_height: 6 },
    // The cracks belong to the relief and not to the colour: they are strokes of SUNK on the
    // relief's pen, so they are shaded as part of the stone's surface.
    relief(pen) {
      for (const crack of ['-12,-16 -5,-6 -9,0', '6,-23 9,-10', '-18,14 -6,17 2,26'])
        stroke(pen, crack, 2.6, SUNK, 1, [0.7, 0.3]);
    },
  });
  glowing_eyes(layer, 0, 2, 9, '#ff7a1e');
};

/**
 * Each entry pairs the colours of the ground with a motif that paints the sign on a given layer,
 * around an origin in the middle of a field from -32 to 32. The motifs above are shared by several
 * entries, and the rest are written in place. The perk icons look entries up by key and take only
 * the motif, so renaming a key can break a perk. The keys are plain strings, so the type check
 * won't notice a misspelled one.
 */
export const summons: Record<string, SpellPicture> = {
  gating: [
    BLOOD,
    (layer) => {
      glow(layer, 0, 2, 32, '#ff8a4a', 0.7);
      lit(
        layer,
        '#ff7a2a',
        (own) => within(own, 0, 3, 0, 1, () => whirl(own, [18, 25], 3, ['#5a0a10', '#e0401c', '#ffd06a'])),
        5,
      );
      const stone = { material: 'stone', roundness: 4, outline: 1.8 } as const;
      for (const side of [-1, 1]) {
        // The blocks are laid from the bottom up. Each is 13 high but they are set 12 apart, so
        // the upper one overlaps the lower by 1 and no gap shows. The remainder of i makes the
        // middle block's lower outer corner stand out by 1 more, at 30 instead of 29.
        for (const [i, y] of [24, 12, 0].entries()) {
          shape(
            layer,
            [
              [side * 16, y - 6, 1],
              [side * 28, y - 5, 1],
              [side * (29 + (i % 2)), y + 7, 1],
              [side * 17, y + 7, 1],
            ],
            '#8a7a84',
            stone,
          );
        }
        shape(
          layer,
          [
            [side * 16, -6, 1],
            [side * 28, -7, 1],
            [side * 19, -25, 1],
            [side * 11, -15, 1],
          ],
          '#9a8a94',
          stone,
        );
      }
      // The top stone closes the arch. Its lower corners at 11,-15 on both sides meet the inner
      // corners of the slanting blocks, so these points must change together.
      shape(layer, '-11,-15,1 -18,-26,1 0,-32,1 18,-26,1 11,-15,1 0,-19,1', '#a89aa4', stone);
    },
  ],
  summonpitlords: [
    ['#a83a2a', '#4a0c18', '#14030c'],
    (layer) => {
      glow(layer, 0, 6, 33, '#ff8a3a', 0.7);
      within(layer, 0, 6, 0, 1.05, () => paint_flame(layer, 66, 7));
      // The horns begin at 9,-8, within the outline of the head that follows, and thin out from 9
      // to 1 towards the tips.
      for (const side of [-1, 1]) {
        limb(
          layer,
          [
            [side * 9, -8, 9],
            [side * 22, -12, 7],
            [side * 27, -30, 1],
          ],
          '#3a1c28',
          { outline_colour: '#ff9a4a', outline: 1.2 },
        );
      }
      shape(
        layer,
        mirrored([
          [0, -15],
          [11, -14],
          [15, 0],
          [12, 14],
          [5, 24, 1],
          [0, 22],
        ]),
        '#2c1020',
        { outline_colour: '#ff9a4a', outline: 1.2 },
      );
      glowing_eyes(layer, 0, 1, 6, '#ff5a1e');
      dust(layer, ['#1c0410', '#5a1020', '#e05a2a'], 5, 31);
    },
  ],
  summonphoenix: [
    FIRE,
    (layer) => {
      glow(layer, 0, 0, 34, '#ffd06a', 0.8);
      // The whole bird is painted on own, so that the light is worked out for it as one figure and
      // not for each feather.
      lit(layer, '#ff9a2a', (own) => {
        wings(own, 5, 10, 42, '#ff8a2a');
        wings(own, 4, 12, 26, '#ffd45a');
        // The feathers fan out from almost one point: the one for x 8 passes through 2.4, 8 and
        // 12.8, while the one for 0 hangs straight down. The body covers their roots.
        for (const x of [-8, 0, 8])
          limb(
            own,
            [
              [x * 0.3, 14, 5],
              [x, 24, 5],
              [x * 1.6, 33, 1],
            ],
            '#ffb03a',
            { outline_colour: '#7a1a08' },
          );
        shape(
          own,
          mirrored([
            [0, -14],
            [6, -8],
            [7, 8],
            [0, 18],
          ]),
          '#ffe27a',
          { outline_colour: '#7a1a08' },
        );
        ball(own, 0, -15, 6.4, '#fff0a0', { outline_colour: '#7a1a08' });
        shape(own, '-2.4,-15,1 2.4,-15,1 0,-8,1', '#e0601c', { outline: 1 });
        // The crest comes after the head because its roots at y -20 lie inside the head's ball,
        // which reaches up to -21.4.
        for (const x of [-4, 0, 4])
          limb(
            own,
            [
              [x * 0.5, -20, 2.4],
              [x * 1.5, -30, 1],
            ],
            '#ffb03a',
            { outline: 1, outline_colour: '#7a1a08' },
          );
      });
    },
  ],
  summonel: [
    ['#c8b0e8', '#5a4494', '#1a1240'],
    (layer) => {
      glow(layer, 0, 0, 32, '#ffffff', 0.6);
      // The four elements stand in a cross around 0,1: fire above, water left, air right and earth
      // below. The flame and the drop are given small sizes directly, while the whirl and the
      // earth being are shrunk to 0.44.
      lit(layer, '#ff9a2a', (own) => within(own, 0, -17, 0, 1, () => paint_flame(own, 30, 3)), 4);
      within(layer, -18, 1, 0, 1, () => paint_drop(layer, 27, '#3a9af0'));
      within(layer, 18, 1, 0, 0.44, () => whirl(layer, [27, 27], 2, ['#4a8ab8', '#a8dcf0', '#ffffff']));
      // The whole motif is reused, with its glow and eyes, so any change to earth_being shows here
      // too.
      within(layer, 0, 19, 0, 0.44, () => earth_being(layer));
      lit(layer, '#ffffff', (own) => paint_piece(own, star_shape(4, 9, 0.3), enamel('#ffffff', 3)));
    },
  ],
  summonel_f: [FIRE, fire_being],
  summonel_a: [AIR, air_being],
  summonel_w: [ICE, water_being],
  summonel_e: [EARTH, earth_being],
  summoncreature1: [LIFE, spider],
  summoncreature2: [LIFE, spider],
  summoncreature3: [AIR, harpy],
  summoncreature4: [AIR, harpy],
  summoncreature5: [['#b8a0d8', '#5a4480', '#1a102c'], beholder('#b86a9a', '#4ac0e0')],
  summoncreature6: [DARK, beholder('#4a3a6a', '#ff4a5a')],
  summoncreature7: [['#a8c47a', '#4a6434', '#141e10'], troll],
  summoncreature8: [['#a8c47a', '#4a6434', '#141e10'], troll],
  sacrificegoblin: [
    BLOOD,
    (layer) => {
      glow(layer, 0, 2, 31, '#ffb08a', 0.5);
      const skin = { material: 'skin', outline: 1.9, outline_colour: '#14240f' } as const;
      for (const side of [-1, 1])
        shape(
          layer,
          [
            [side * 9, 8],
            [side * 29, -1, 1],
            [side * 24, 13],
            [side * 11, 17],
          ],
          '#7ab84a',
          skin,
        );
      shape(
        layer,
        mirrored([
          [0, -4],
          [10, -2],
          [14, 10],
          [9, 23],
          [0, 29],
        ]),
        '#8fca5a',
        { ...skin, roundness: 9 },
      );
      draw_on(layer, (pen) => {
        // Each eye is a cross of two strokes with opposite slopes; for side 1 they meet at 6.6,12.
        for (const side of [-1, 1]) {
          stroke(
            pen,
            [
              [side * 3.6, 10],
              [side * 9.6, 14],
            ],
            3,
            '#1c2a14',
            1,
            [0.8, 0.8],
          );
          stroke(
            pen,
            [
              [side * 3.6, 14],
              [side * 9.6, 10],
            ],
            3,
            '#1c2a14',
            1,
            [0.8, 0.8],
          );
        }
        // The middle of the mouth is at y 20 and its ends at 22. As y grows downwards, the corners
        // droop.
        stroke(pen, '-6,22 0,20 6,22', 2.6, '#1c2a14', 1, [0.5, 0.5]);
      });
      within(layer, 0, -31, Math.PI / 2, 1, () => paint_sword(layer, 35, 8));
    },
  ],
  rallingcry: [
    WILD,
    (layer) => {
      glow(layer, 0, 0, 31, '#ffd08a', 0.6);
      limb(layer, '-6,-30,4.4 -6,32,4.4', '#7a4a2c', { material: 'leather' });
      shape(layer, '-4,-27,1 12,-30 29,-24,1 20,-14,1 28,-2,1 12,-5 -4,-1,1', '#d8402c', {
        material: 'cloth',
        outline: 1.9,
      });
      // The outer step moves to the flag and shrinks, and the inner ones turn each axe by itself,
      // so the two cross on the cloth.
      within(layer, 9, -15, 0, 0.42, () => {
        for (const turn of [-0.6, 0.6]) within(layer, 0, 0, turn, 1, () => axe(layer));
      });
      // Without as const each pair would be an array of strings or numbers, and x * 1.2 wouldn't
      // compile.
      for (const [x, colour] of [
        [-14, '#eeaa42'],
        [2, '#2f9a57'],
      ] as const)
        limb(
          layer,
          [
            [-6, 4, 3],
            [x, 12, 6],
            [x * 1.2, 24, 1],
          ],
          colour,
          { material: 'cloth', outline: 1.3 },
        );
    },
  ],
  callofblood: [
    BLOOD,
    (layer) => {
      glow(layer, 0, 0, 32, '#ff9a8a', 0.7);
      rays(layer, [0, 4], 16, 44, '#ffc0a8', 0.4);
      lit(layer, '#ff5a5a', (own) => paint_drop(own, 60, '#d81c30'), 5);
    },
  ],
  firstblood: [
    BLOOD,
    (layer) => {
      glow(layer, 0, 0, 31, '#ffb0a0', 0.6);
      within(layer, 23, -25, 2.3, 1, () => paint_sword(layer, 62, 10));
      const blood = { outline: 1.3, outline_colour: '#3a0410', gloss: 0.8 };
      // The blood starts at 23,-25, the very point where the sword is placed, and is painted after
      // it. Move both together.
      shape(layer, '23,-25,1 21,-14 12,-8 8,2 1,-4 9,-10 12,-19', '#d81c30', blood);
      for (const [x, y, size] of [
        [19, 14, 1],
        [7, 24, 0.7],
        [27, 0, 0.6],
      ]) {
        // The drop is drawn around its own origin, so size shrinks it in place: its height of 18
        // becomes 12.6 at 0.7 and 10.8 at 0.6.
        within(layer, x, y, 0, size, () => shape(layer, '0,-10,1 6,2 0,8 -6,2', '#e02838', blood));
      }
    },
  ],
  battlecry: [
    WILD,
    (layer) => {
      glow(layer, 0, 0, 32, '#ffe0a0', 0.7);
      rays(layer, [0, -3], 16, 44, '#fff0c0', 0.45);
      // The turns 2.32 and 0.82 add up to about π, so the swords lean as mirror images. They cross
      // near the middle, where the star covers the crossing.
      for (const side of [-1, 1])
        within(layer, side * 22, -24, side > 0 ? 2.32 : 0.82, 1, () => paint_sword(layer, 66, 9));
      lit(layer, '#ffe08a', (own) => paint_piece(own, star_shape(8, 9, 0.4), enamel('#fffbe0', 3)));
    },
  ],
  angerofhorde: [
    WILD,
    (layer) => {
      glow(layer, 0, 0, 32, '#ff9a5a', 0.7);
      paint_flame(layer, 70, 7);
      within(layer, 0, 0, 0.5, 1, () => axe(layer));
      // A turn of -0.5 would lean the second axe the other way but leave its blade on the same
      // side of the handle, so the picture is mirrored instead. This step changes nothing by
      // itself.
      within(layer, 0, 0, 0, 1, () => {
        const { transform } = layer;
        // Changing the sign of the first number flips left and right, which holds as long as the
        // layer isn't already turned. A new array is assigned, so the saved one stays as it was.
        layer.transform = [
          -transform[0],
          transform[1],
          transform[2],
          transform[3],
          transform[4],
          transform[5],
        ];
        within(layer, 0, 0, 0.5, 1, () => axe(layer));
        // The saved transform is put back, so that nothing painted later comes out mirrored.
        layer.transform = transform;
      });
    },
  ],
};
