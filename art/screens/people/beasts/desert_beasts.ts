// Beasts of the hot lands: tiger, elephant, camel, scorpion.
import { type Colour, darker, lighter } from '../../../tools/colour.ts';
import { type FurColours, fur } from '../../../tools/motifs.ts';
import { draw_on, type Layer } from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline, tube } from '../../../tools/shapes.ts';
import { fill, fold, type Pen, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { body, eye, type Paint } from './beast.ts';

/**
 * The last argument is a paint of its own. It gets the same layer, so it must be drawn to fit this
 * head's coordinates.
 */
export const tiger = (coat: Colour, stripes: Colour, wears: Paint) => (layer: Layer) => {
  const skin = body(coat, 14, 'hair');
  // Starts at y 118, far enough down to keep the end of the neck out of the picture.
  paint_piece(layer, tube('10,118,90 30,80,60 44,60,46'), skin);
  // Only the paint of the head calls this, so neck and ear stay without stripes.
  const streaks = (pen: Pen) => {
    for (const stripe of [
      '26,34 34,38 40,36',
      '24,46 34,48 42,45',
      '28,58 38,58 46,54',
      '46,16 50,24 50,30',
      '58,14 59,22 58,28',
      '68,18 66,25 63,30',
      '34,70 44,66 50,62',
    ])
      stroke(pen, stripe, 3.4, stripes, 0.95, [1, 0]);
  };
  paint_piece(
    layer,
    outline('22,44 24,26 38,14 58,11 76,18 84,32 90,44 94,56 88,66 76,72 60,76 40,72 26,60'),
    {
      ...skin,
      relief: (pen) => {
        stroke(pen, '46,32 58,34 64,42', 5, RAISED, 0.8);
        stroke(pen, '68,28 76,40 82,50', 6, RAISED, 0.8);
        // These two hollows lie under the eyes at 57,41 and 80,40, and have to move with them.
        spot(pen, 56, 41, 7, 5, SUNK, 0.7);
        spot(pen, 80, 38, 5, 5, SUNK, 0.6);
      },
      paint: (pen) => {
        streaks(pen);
        spot(pen, 74, 64, 20, 12, '#fff2dc', 0.95);
      },
    },
  );
  // A pale piece laid over the head; nose, mouth and whisker dots are drawn as part of it.
  paint_piece(layer, outline('62,56 74,52 88,54 95,60 91,69 78,72 64,67'), {
    ...body('#fbeedd', 7, 'hair'),
    relief: (pen) => stroke(pen, '80,58 80,66 70,69', 2, SUNK, 1, [1, 0.4]),
    paint: (pen) => {
      fill(pen, outline('75,52 90,52 86,58 79,58'), '#c8685c');
      for (const [x, y] of [
        [68, 61],
        [72, 64],
        [67, 66],
      ])
        fill(pen, ellipse(x, y, 0.9), '#5a3a30');
    },
  });
  // Fangs start at y 69 on the muzzle, so they must follow it, and hang to y 79. A fang is only
  // 4.6 wide, hence an outline of 0.8 in place of the usual 1.3.
  for (const x of [70, 88])
    paint_piece(layer, outline(`${x - 2.4},69,1 ${x},79,1 ${x + 2.2},69,1`), {
      ...body('#f8f0d8', 1.4, 'bone'),
      outline: 0.8,
    });
  eye(layer, 57, 41, 4.4, '#b8e04a');
  // The eye on the far side is smaller, 3.2 against 4.4, because the head is turned to the right.
  eye(layer, 80, 40, 3.2, '#b8e04a');
  // A circle of radius 10 is small beside the head, so it replaces the skin's roundness of 14 with
  // 5.
  paint_piece(layer, ellipse(25, 24, 10, 10), {
    ...skin,
    roundness: 5,
    paint: (pen) => spot(pen, 26, 25, 7, 7, '#5a3028', 0.8),
  });
  // Last of all, so that what is worn covers head, ear and neck.
  wears(layer);
};

export const elephant = (hide: Colour, cloth: Colour, gold: Colour) => (layer: Layer) => {
  // The leather default would bring a gloss of 0.12; the zero after the spread takes it away for
  // all pieces made from this skin.
  const skin: PieceStyle = { ...body(hide, 14), gloss: 0 };
  const wrinkles = (pen: Pen) => {
    for (let line = 0; line < 9; line++)
      stroke(
        pen,
        `${72 + line * 2.4},${52 + line * 5.4} ${82 + line * 1.8},${54 + line * 5.4} ${92 + line * 1.2},${50 + line * 5.4}`,
        1.8,
        SUNK,
        0.9,
        [0.5, 0.5],
      );
  };
  paint_piece(layer, outline('0,104 4,60 20,30 50,18 74,26 80,60 70,104'), skin);
  // Reaches up to y 44, behind the head that comes next, so the joint between trunk and head does
  // not show.
  paint_piece(layer, tube('72,44,34 86,62,24 92,82,18 88,108,15'), { ...skin, relief: wrinkles });
  paint_piece(layer, outline('34,40 40,20 58,10 76,16 88,32 92,48 86,62 70,68 50,66 38,56'), {
    ...skin,
    relief: (pen) => {
      stroke(pen, '56,34 68,34 76,40', 5, RAISED, 0.8);
      spot(pen, 68, 42, 6, 4, SUNK, 0.7);
    },
  });
  // Has to follow the trunk, since the tusk crosses in front of it.
  paint_piece(layer, tube('74,66,9 88,78,8 106,78,6 116,66,1', 10), body('#f3ead0', 4, 'bone'));
  eye(layer, 68, 41, 3, '#8a5a2c');
  // The near ear overlaps the back of the head. It is a little lighter than the hide, which sets
  // it apart from the head and body behind it.
  paint_piece(layer, outline('44,26 26,22 8,30 0,50 6,72 20,88,1 34,74 44,58 48,40'), {
    ...skin,
    colour: lighter(hide, 0.08),
    roundness: 8,
    relief: (pen) => {
      fold(pen, '40,34 24,44 18,70', 5);
      fold(pen, '44,46 34,58 26,78', 4);
    },
  });
  // Goes on after head and ear so that it lies over both. The gold zigzag is part of the cloth,
  // while the round ornament is a separate piece on top.
  paint_piece(layer, outline('40,20 56,6 74,10 84,24 80,34,1 70,27 62,33,1 54,24 46,31,1'), {
    ...body(cloth, 6, 'cloth'),
    paint: (pen) => stroke(pen, '41,24 50,27 56,21 63,31 70,24 80,32', 3, gold, 1, [1, 1]),
  });
  paint_piece(layer, ellipse(66, 17, 4.4), body(gold, 4, 'metal'));
};

export const camel = (coat: FurColours, cloth: Colour, gold: Colour) => (layer: Layer) => {
  const skin = body(coat.middle, 13, 'hair');
  // The neck dips to y 98 and rises again to 46,56, where the head covers its end. The fur that
  // follows hangs along this bend.
  paint_piece(layer, tube('-8,70,54 14,98,46 38,86,36 46,56,28', 12), skin);
  fur(
    layer,
    [{ line: '6,88 24,96 40,88 48,74', count: 9, length: 16, width: 11, from: 2, to: 1.2 }],
    coat,
    5,
  );
  paint_piece(
    layer,
    outline('36,34 42,20 56,15 68,20 80,30 94,36 104,44 104,54 96,60,1 98,66 88,70 76,65 62,60 46,56'),
    {
      ...skin,
      relief: (pen) => {
        stroke(pen, '52,24 66,26 82,36 98,42', 5, RAISED, 0.8);
        // Hollow for the eye at 62,32.
        spot(pen, 62, 33, 7, 4, SUNK, 0.8);
        stroke(pen, '80,58 90,58 98,59', 2, SUNK, 1, [0.2, 1]);
      },
      paint: (pen) => {
        fill(pen, ellipse(97, 45, 3, 1.6, 0.5), '#2a1612');
        spot(pen, 92, 62, 14, 7, coat.tips, 0.6);
      },
    },
  );
  eye(layer, 62, 32, 3.6, '#6b4020');
  // Drawn after the eye so that the heavy brow rests on its upper lid.
  draw_on(layer, (pen) => stroke(pen, '56,28 62,26.6 70,30', 3, darker(coat.roots, 0.2), 1, [0.2, 0.2]));
  paint_piece(layer, outline('42,20 38,8,1 50,10 52,18'), { ...skin, roundness: 4 });
  // The bridle: the first two straps meet at 76,44, and one of the gold studs below covers that
  // crossing. All are 4.4 wide, so they read as one band.
  for (const strap of [
    '78,28,4.4 76,44,4.4 78,64,4.4',
    '44,48,4.4 60,46,4.4 76,44,4.4',
    '50,17,4.4 48,34,4.4 50,56,4.4',
  ])
    paint_piece(layer, tube(strap), body(cloth, 2.2, 'cloth'));
  for (const [x, y] of [
    [48, 58],
    [60, 48],
    [76, 44],
  ]) {
    // The tassel widens from 3 to 7 and starts 2 below the stud's centre. The stud has a radius of
    // 3 and comes after it, so it hides the upper end. For 48,58 the tassel runs from y 60 to y
    // 71.
    paint_piece(layer, tube(`${x},${y + 2},3 ${x},${y + 13},7`, 5), body(cloth, 3, 'hair'));
    paint_piece(layer, ellipse(x, y, 3), body(gold, 3, 'metal'));
  }
};

export const scorpion = (shell: Colour, sting: Colour) => (layer: Layer) => {
  const plate: PieceStyle = { ...body(shell, 9), gloss: 0.5 };
  // Centre and size of the tail's joints, from the root to the sting. Neighbours lie closer than
  // their sizes added together, so they overlap: the first two are about 22 apart, against 15 +
  // 14.
  const tail = [
    [14, 84, 15],
    [4, 64, 14],
    [4, 42, 13],
    [14, 24, 12],
    [30, 14, 11],
    [46, 14, 10],
  ];
  // Roundness follows the size and stays below the shorter radius, 0.7 against 0.86 of size.
  for (const [x, y, size] of tail)
    paint_piece(layer, ellipse(x, y, size, size * 0.86), { ...plate, roundness: size * 0.7 });
  // Begins at x 50, inside the last joint, which reaches to x 56, so it must be painted after the
  // tail.
  paint_piece(layer, outline('50,10 62,10 70,20 72,38,1 64,28 54,26 48,20'), {
    ...body(sting, 6),
    gloss: 0.6,
  });
  // The sign of turn sends a leg outwards. Turn -0.3 gives x 24, 12 and 3; turn 0.3 gives 92, 104
  // and 113, the mirror image about x 58.
  for (const [x, turn] of [
    [24, -0.3],
    [92, 0.3],
  ])
    paint_piece(layer, tube(`${x},96,8 ${x + turn * 40},74,8 ${x + turn * 70},92,3`), plate);
  // Covers the inner ends of the legs, which is why they come first.
  paint_piece(layer, outline('26,104 26,76 38,62 58,57 78,62 90,76 90,104'), {
    ...plate,
    roundness: 16,
    relief: (pen) => {
      stroke(pen, '30,84 58,78 88,84', 3, SUNK, 0.9, [0.8, 0.8]);
      stroke(pen, '32,94 58,89 86,94', 3, SUNK, 0.9, [0.8, 0.8]);
    },
  });
  for (const [x, y, size] of [
    [48, 70, 4.4],
    [67, 70, 4.4],
    [57, 66, 2.6],
  ])
    eye(layer, x, y, size, '#ffd24a');
  for (const side of [-1, 1]) {
    // Measures outwards from the middle line at x 58, so one set of numbers serves both sides:
    // at(22) is 36 on the left and 80 on the right.
    const at = (x: number) => 58 + x * side;
    paint_piece(layer, tube(`${at(22)},92,10 ${at(36)},80,12 ${at(40)},66,10`), plate);
    // The claw covers the end of the arm. On the right its tips are at 100,32 and 110,36 with the
    // notch between them at 105,50; the widest point, at(58), gives 0 and 116, just inside the
    // picture.
    paint_piece(
      layer,
      outline(
        `${at(30)},64 ${at(32)},46 ${at(42)},32,1 ${at(43)},46 ${at(47)},50,1 ${at(52)},36,1 ${at(58)},52 ${at(52)},68 ${at(40)},72`,
      ),
      plate,
    );
  }
};
