// Arms, blades and shield of the foot soldier.
import { FACTIONS } from '../../tools/factions.ts';
import { pits, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, move_point, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { bone, bone_fingers, bone_knob } from '../shared/bones.ts';
import { BRASS, DARK_LEATHER, RUST, STEEL, WOOD } from '../shared/palette.ts';

const SIGN = FACTIONS.necromancer.second;
const GLOW = FACTIONS.necromancer.glow;
const DEGREE = Math.PI / 180;

export const SHOULDER: Point = [-21.12, -130.08];
export const ELBOW: Point = [-35.56, -104.88];
export const FAR_SHOULDER: Point = [2.2, -140.24];
/**
 * Turn of the forearm in degrees. The facts fix the place of the spark on the forearm, and this turn brings it to the
 * tip of the blade.
 */
export const FOREARM_TURN = -130;
/** Elbow, hand and tip lie on one line, which leans by these degrees from upright. */
const LEAN = FOREARM_TURN + 21.9 + 90;
/** The pictures of forearm and blades lie from corner to corner. */
export const FOREARM_PICTURE = LEAN + 45;
export const BLADE_PICTURE = LEAN + 32;
const HAND_AWAY = 29;
const TIP_AWAY = 81.57;
const FOREARM = place(...ELBOW, LEAN * DEGREE);
export const TIP = move_point(FOREARM, [0, -TIP_AWAY]);
/** The space of the hand: the grip stands upright at the origin, with the tip of the blade above it. */
const HAND = place(...move_point(FOREARM, [0, -HAND_AWAY]), LEAN * DEGREE);
export const BLADE_AT = move_point(HAND, [1.1, -15.8]);
export const PAULDRON_AT: Point = [-20.8, -134.2];

export const near_upper_arm = (layer: Layer) => bone(layer, [-22.4, -127.8], [-33.6, -108], 7);

export function near_forearm(layer: Layer) {
  draw_within(layer, HAND, () => bone_fingers(layer));
  draw_within(layer, FOREARM, () => {
    bone(layer, [0, -1], [0, -HAND_AWAY + 8], 7);
    bone_knob(layer, [0, 0], 4.8);
    paint_piece(layer, outline('-6,-22 0,-23 6,-22 5.4,-9 0,-8 -5.4,-9'), {
      material: 'leather',
      colour: '#5f4230',
      roundness: 5,
      outline: 1,
      relief_height: 2,
      relief: (pen) => {
        stroke(pen, '-7,-18 0,-16.6 7,-18', 1.2, SUNK, 1, [1, 1]);
        stroke(pen, '-7,-13 0,-11.6 7,-13', 1.2, SUNK, 1, [1, 1]);
      },
    });
  });
}

function grip(layer: Layer, metal: string) {
  paint_piece(layer, tube('0,-8,5.4 0,8,5.6'), {
    material: 'leather',
    colour: '#3c2820',
    roundness: 2.6,
    outline: 1,
  });
  paint_piece(layer, ellipse(0, 9.2, 3.4, 3), { material: 'rust', colour: metal, roundness: 3, outline: 1 });
}

/** Paints an old, notched and rusty sabre. */
export function sabre(layer: Layer) {
  draw_within(layer, HAND, () => {
    grip(layer, RUST);
    paint_piece(
      layer,
      outline('-4,-8,1 -3.4,-20 -6,-34 -11,-45 -15,-52,1 -4,-48 5,-38 8,-28,1 5.6,-26,1 8,-22,1 6,-8,1'),
      {
        material: 'metal',
        colour: '#8f97a6',
        roundness: 5,
        edge_softness: 0.08,
        outline: 1.15,
        lip: { width: 1, opacity: 0.35 },
        paint: (pen) => {
          stroke(pen, '3,-9 4,-26 -2,-42 -14,-52', 4, '#d5dbe6', 0.8, [1, 0.3]);
          const random = seeded_random(9);
          for (let stain = 0; stain < 12; stain++) {
            const t = random();
            spot(
              pen,
              -4 + random() * 9 - 8 * t * t,
              -10 - 38 * t,
              2 + random() * 3,
              2 + random() * 2.4,
              '#8a4e2c',
              0.75,
            );
          }
        },
      },
    );
    paint_piece(layer, tube('-9,-6,4.4 0,-8,5.4 9,-10,4.4'), {
      material: 'rust',
      colour: RUST,
      roundness: 2.6,
      outline: 1,
    });
  });
}

/** Paints a broad blade with a brass guard over the fingers. */
export function falchion(layer: Layer) {
  draw_within(layer, HAND, () => {
    grip(layer, BRASS);
    bone_fingers(layer);
    paint_piece(layer, outline('-4,-8,1 -4,-22 -6,-36 -12,-47,1 1,-46 8,-37 10,-25 8,-8,1'), {
      material: 'metal',
      colour: '#aab4c6',
      roundness: 6,
      edge_softness: 0.06,
      outline: 1.15,
      lip: { width: 1, opacity: 0.5 },
      relief_height: 2,
      relief: (pen) => stroke(pen, '0,-10 0,-24 -2,-38', 2, SUNK, 1, [1, 0.2]),
      paint: (pen) => stroke(pen, '7,-10 7,-26 3,-38 -7,-46', 4, '#e9eef6', 0.8, [1, 0.3]),
    });
    paint_piece(layer, tube('-9,-7,4.6 0,-8.6,5.6 8.4,-8,4.6 9.6,0,3.2 5.4,7.4,3'), {
      material: 'metal',
      colour: BRASS,
      roundness: 2.4,
      outline: 1,
    });
  });
}

/** Paints the hooked blade of level 2, with green fire in its runes. */
export function cleaver(layer: Layer) {
  draw_within(layer, HAND, () => {
    grip(layer, BRASS);
    bone_fingers(layer);
    const blade =
      '-4,-8,1 -4,-21 -7,-23,1 -4,-28 -7,-39 -14,-47,1 -1,-49 8,-42 12,-32,1 10,-30 12,-20,1 9,-8,1';
    paint_piece(layer, outline(blade), {
      material: 'metal',
      colour: '#7f8ca6',
      roundness: 7,
      edge_softness: 0.06,
      outline: 1.2,
      lip: { width: 1, opacity: 0.6 },
      paint: (pen) => stroke(pen, '9,-10 10,-28 4,-42 -8,-48', 4.4, '#e6f4f0', 0.85, [1, 0.3]),
      glaze: (pen) => {
        spot(pen, 0, -28, 9, 20, GLOW, 0.55);
        for (const rune of ['0,-13 3,-16 0,-19', '2,-22 -1,-25 3,-28', '-1,-31 2,-34 -3,-38']) {
          stroke(pen, rune, 1.3, '#d8fff0', 1, [1, 1]);
        }
      },
    });
    paint_piece(layer, tube('-10,-9,2 -8,-6,4.6 0,-8.6,6 8.4,-8,4.6 9.6,0,3.2 5.4,7.4,3'), {
      material: 'metal',
      colour: BRASS,
      roundness: 2.6,
      outline: 1,
    });
    rivet(layer, 0, -8.4, 2.2, SIGN);
  });
}

const PAULDRON_SHAPE = '-33,-127,1 -32.4,-138 -24,-144.6 -14,-144 -8,-136 -8,-127,1 -15,-129.6 -25,-129.6';

export function pauldron(layer: Layer) {
  paint_piece(layer, outline(PAULDRON_SHAPE), {
    material: 'rust',
    colour: RUST,
    roundness: 10,
    outline: 1.1,
    lip: { width: 1.1, opacity: 0.55, colour: '#ffd8b0' },
    relief_height: 2.4,
    relief: (pen) => {
      pits(pen, -34, -146, 28, 20, 22, 1.6, 7);
      stroke(pen, '-21,-146 -20,-136 -20,-126', 2.2, RAISED, 0.9, [1, 1]);
    },
    paint: (pen) => {
      spot(pen, -13, -131, 11, 7, '#4a2c30', 0.6);
      spot(pen, -26, -140, 7, 5, '#c08a62', 0.6);
    },
  });
  rivet(layer, -29, -131, 1.3, '#c08a5a');
  rivet(layer, -12, -131, 1.3, '#c08a5a');
}

export function rich_pauldron(layer: Layer) {
  for (const spike of ['-30,-139,7 -33,-143,4 -34,-145.4,1']) {
    paint_piece(layer, tube(spike), { material: 'bone', colour: '#efe2bd', roundness: 3, outline: 0.9 });
  }
  paint_piece(layer, outline('-32,-131 -9,-131 -8.6,-123 -14,-122.4 -20,-122,1 -26,-122.4 -32,-123'), {
    material: 'metal',
    colour: STEEL,
    roundness: 5,
    outline: 1,
  });
  paint_piece(layer, outline(PAULDRON_SHAPE), {
    material: 'metal',
    colour: STEEL,
    roundness: 11,
    outline: 1.1,
    lip: { width: 1.1, opacity: 0.6 },
    relief_height: 3,
    relief: (pen) => stroke(pen, '-21,-146 -20,-136 -20,-126', 2.6, RAISED, 0.9, [1, 1]),
    paint: (pen) => stroke(pen, '-35,-129 -25,-131.6 -15,-131.6 -7,-129', 3, BRASS, 1, [1, 1]),
  });
}

const SHIELD =
  '52,-145.6 61,-142 67,-132 69,-116 66,-101 59,-91.4 50,-87.6 42,-91.4 38,-98,1 42,-104 36,-109,1 38,-124 42,-137';

/** Paints the whole far arm with what is left of a shield. */
export function far_arm(layer: Layer) {
  bone(layer, [5, -137.5], [19.5, -121.5], 6.4);
  bone(layer, [21, -120], [44, -117], 6);
  bone_knob(layer, [20.5, -120.4], 4.8);
  const shape = outline(SHIELD);
  paint_piece(
    layer,
    shape.map(([x, y]): Point => [x + 2.2, y + 0.4]),
    { material: 'metal', colour: '#5a4a48', roundness: 3 },
  );
  paint_piece(layer, shape, {
    material: 'wood',
    colour: WOOD,
    roundness: 5,
    bulge: 0.6,
    outline: 1.2,
    relief_height: 3,
    relief_blur: 0.2,
    lip: { width: 1, opacity: 0.35, colour: '#ffe0b0' },
    relief: (pen) => {
      for (const x of [43, 50, 57, 64])
        stroke(pen, `${x},-149 ${x + 1.5},-116 ${x},-84`, 1.4, SUNK, 1, [1, 1]);
      const random = seeded_random(4);
      for (let line = 0; line < 30; line++) {
        const x = 38 + random() * 32;
        const y = -146 + random() * 58;
        stroke(pen, `${x},${y} ${x + 0.4},${y + 6} ${x},${y + 12}`, 0.7, random() < 0.5 ? RAISED : SUNK, 0.6);
      }
    },
    paint: (pen) => {
      fill(pen, outline('46,-149 56,-149 58,-116 56,-82 46,-82 48,-116'), SIGN, 0.85);
      stroke(pen, '42,-132 54,-120 64,-107', 1.8, '#2a1a14', 0.9);
      stroke(pen, '60,-138 56,-128 59,-120', 1.4, '#2a1a14', 0.9);
    },
  });
  paint_piece(layer, ellipse(54, -116, 7, 9), {
    material: 'rust',
    colour: RUST,
    roundness: 7,
    lip: { width: 1, opacity: 0.5, colour: '#ffd8b0' },
  });
  for (const [x, y] of [
    [50, -141],
    [63, -128],
    [62, -101],
    [49, -91],
  ])
    rivet(layer, x, y, 1.5, DARK_LEATHER);
}
