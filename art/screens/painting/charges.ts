// The ten signs that the peoples wear on shields and banners, as silhouettes in a square of 200 units around the
// origin.
import type { FactionName } from '../../tools/factions.ts';
import type { Pen } from '../../tools/strokes.ts';

export type ArmsName = Exclude<FactionName, 'mercenary'>;

type Draw = (pen: Pen) => void;
interface LineWishes {
  cut?: boolean;
  cap?: 'butt' | 'round';
}

const operation = (cut: boolean) => (cut ? 'destination-out' : 'source-over');

/**
 * Traces a path through `points`, which are separated by blanks. Two numbers draw a straight line to a point. With
 * four, the control point of a curve comes before the point; with six, two control points.
 */
function follow(pen: Pen, points: string) {
  pen.beginPath();
  points.split(' ').forEach((point, index) => {
    const numbers = point.split(',').map(Number);
    const [a, b, c, d, e, f] = numbers;
    if (!index) pen.moveTo(a, b);
    else if (numbers.length === 2) pen.lineTo(a, b);
    else if (numbers.length === 4) pen.quadraticCurveTo(a, b, c, d);
    else pen.bezierCurveTo(a, b, c, d, e, f);
  });
}

function shape(pen: Pen, points: string, cut = false) {
  pen.globalCompositeOperation = operation(cut);
  follow(pen, points);
  pen.closePath();
  pen.fill();
}

function oval(
  pen: Pen,
  x: number,
  y: number,
  half_width: number,
  half_height: number,
  turn = 0,
  cut = false,
) {
  pen.globalCompositeOperation = operation(cut);
  pen.beginPath();
  pen.ellipse(x, y, half_width, half_height, turn, 0, 7);
  pen.fill();
}

function line(pen: Pen, points: string, width: number, { cut = false, cap = 'round' }: LineWishes = {}) {
  pen.globalCompositeOperation = operation(cut);
  pen.lineWidth = width;
  pen.lineCap = cap;
  pen.lineJoin = cap === 'butt' ? 'miter' : 'round';
  follow(pen, points);
  pen.stroke();
}

function both_sides(pen: Pen, draw: Draw) {
  draw(pen);
  pen.save();
  pen.scale(-1, 1);
  draw(pen);
  pen.restore();
}

function placed(pen: Pen, x: number, y: number, turn: number, draw: Draw, size = 1) {
  pen.save();
  pen.translate(x, y);
  pen.rotate(turn);
  pen.scale(size, size);
  draw(pen);
  pen.restore();
}

const CUT = { cut: true };
const CUT_STRAIGHT = { cut: true, cap: 'butt' } as const;

function axe(pen: Pen) {
  line(pen, '0,74 0,-104', 10);
  shape(pen, '4,-96 18,-94,30,-112 64,-84,54,-30 44,-34,32,-50 18,-62,4,-60');
  shape(pen, '-4,-92 -14,-94 -30,-78 -14,-64 -4,-64');
  line(pen, '33,-98 48,-72,42,-46', 3.4, CUT);
  for (const y of [34, 47, 60]) line(pen, `-9,${y + 3} 9,${y - 3}`, 3.2, CUT);
  oval(pen, 0, 78, 8, 8);
}

function leaf(pen: Pen) {
  shape(pen, '0,6 -19,-10,-15,-30 -10,-46,0,-58 10,-46,15,-30 19,-10,0,6');
  line(pen, '0,-2 0,-42', 2.8, CUT);
}

export const CHARGES: Record<ArmsName, Draw> = {
  /** A winged sword. */
  knight(pen) {
    const feathers = [
      [20, -2, 88, -62, 15],
      [22, 8, 94, -36, 14],
      [23, 18, 90, -10, 13],
      [23, 28, 78, 12, 12],
      [21, 38, 62, 30, 11],
    ];
    both_sides(pen, () => {
      for (const [x, y, tip_x, tip_y, width] of feathers) {
        const across = tip_x - x;
        const up = tip_y - y;
        const points = [
          [x, y - width * 0.55],
          [x + across * 0.55, y - width * 0.4 + up * 0.12, tip_x, tip_y],
          [x + across * 0.72, y + width * 1.25 + up * 0.35, x, y + width * 0.75],
        ];
        shape(pen, points.join(' '));
      }
      shape(pen, '11,-12 24,-12 30,10,24,46 11,44');
    });
    shape(pen, '-15,-60 0,-98 15,-60 15,52 -15,52', true);
    shape(pen, '-9.5,-66 0,-96 9.5,-66 9.5,46 -9.5,46');
    line(pen, '0,-62 0,30', 3.2, CUT);
    shape(pen, '-40,44 -44,56 -36,60 -12,57 12,57 36,60 44,56 40,44 12,47 -12,47');
    shape(pen, '-6,57 6,57 7,80 -7,80');
    oval(pen, 0, 88, 11, 10);
  },
  /** A crowned skull. */
  necromancer(pen) {
    oval(pen, 0, -6, 54, 50);
    shape(pen, '-50,0 50,0 44,34 30,40 28,72 20,80 -20,80 -28,72 -30,40 -44,34');
    both_sides(pen, () => {
      oval(pen, 23, 8, 17, 18, 0.25, true);
      line(pen, '9,58 9,86', 3.6, CUT_STRAIGHT);
      line(pen, '19,58 20,86', 3.6, CUT_STRAIGHT);
      shape(pen, '47,36 33,44 31,60 60,60 60,30', true);
    });
    shape(pen, '0,24 9,42 0,38 -9,42', true);
    line(pen, '0,56 0,86', 3.6, CUT_STRAIGHT);
    line(pen, '-27,56 27,56', 3.6, CUT_STRAIGHT);
    line(pen, '-50,-44 0,-56,50,-44', 5, CUT);
    shape(pen, '-47,-50 -58,-92 -34,-72 -22,-98 0,-76 22,-98 34,-72 58,-92 47,-50 0,-64,-47,-50');
  },
  /** A star over an open book. */
  wizard(pen) {
    placed(pen, 0, -26, 0, () => {
      for (let ray = 0; ray < 8; ray++) {
        const reach = ray % 2 ? 44 : 70;
        placed(pen, 0, 0, (ray * Math.PI) / 4, () => shape(pen, `-10,-14 0,${-reach} 10,-14 0,0`));
      }
      oval(pen, 0, 0, 21, 21);
      oval(pen, 0, 0, 14.5, 14.5, 0, true);
      oval(pen, 0, 0, 9, 9);
    });
    both_sides(pen, () => {
      shape(pen, '3,52 20,34,46,36 66,38,86,46 86,84 62,74,42,76 20,78,3,92');
      line(pen, '14,58 34,46,74,54', 3.2, CUT);
      line(pen, '14,70 34,58,74,66', 3.2, CUT);
    });
  },
  /** A tree of seven leaves. */
  elf(pen) {
    line(pen, '0,84 0,-20', 11);
    both_sides(pen, () => {
      line(pen, '0,46 16,30,36,24', 8);
      line(pen, '0,20 12,4,30,-12', 7);
      shape(pen, '0,70 10,84,40,92 30,97,0,94');
    });
    both_sides(pen, () => {
      placed(pen, 33, 26, 1.62, leaf, 0.82);
      placed(pen, 30, 8, 1.12, leaf, 0.98);
      placed(pen, 20, -14, 0.62, leaf, 1.02);
    });
    placed(pen, 0, -30, 0, leaf, 1.12);
  },
  /** Crossed axes. */
  barbarian(pen) {
    placed(pen, 0, 20, 0.6, axe);
    pen.save();
    pen.scale(-1, 1);
    placed(pen, 0, 20, 0.6, () => {
      line(pen, '0,30 0,-30', 18, CUT_STRAIGHT);
      axe(pen);
    });
    pen.restore();
  },
  /** A spider. */
  dark_elf(pen) {
    both_sides(pen, () => {
      line(pen, '8,-14 34,-58 24,-94', 6.6);
      line(pen, '10,-8 54,-38 64,-78', 6.8);
      line(pen, '10,0 60,2 82,40', 6.8);
      line(pen, '8,8 48,34 50,84', 6.8);
      for (const [x, y] of [
        [34, -58],
        [54, -38],
        [60, 2],
        [48, 34],
      ])
        oval(pen, x, y, 6, 6);
    });
    oval(pen, 0, -12, 17, 19);
    oval(pen, 0, 42, 27, 36);
    both_sides(pen, () => line(pen, '6,-26 10,-38,4,-44', 6));
    shape(pen, '-11,22 11,22 2.4,42 11,62 -11,62 -2.4,42', true);
    oval(pen, -6, -16, 3.6, 3.6, 0, true);
    oval(pen, 6, -16, 3.6, 3.6, 0, true);
  },
  /** A horned mask. */
  demon(pen) {
    both_sides(pen, () =>
      shape(
        pen,
        '0,-34 20,-40 38,-34 60,-44,64,-68 62,-88,46,-98 84,-94,90,-64 92,-30,50,-8 50,16,34,40 24,58,14,62 8,66,0,94',
      ),
    );
    both_sides(pen, () => {
      shape(pen, '8,6 24,-4,42,-12 40,10,22,14 12,14,8,6', true);
      shape(pen, '4,40 14,38 26,28 22,44 18,38 14,52 9,44 4,48', true);
      shape(pen, '2.4,18 8,28 3,30', true);
      line(pen, '9,-14 20,-18,36,-26', 3.4, CUT);
      line(pen, '60,-34 74,-42', 3, CUT);
      line(pen, '66,-50 82,-54', 3, CUT);
      line(pen, '66,-66 84,-66', 3, CUT);
    });
    shape(pen, '-5,-22 0,-36 5,-22 0,-8', true);
  },
  /** A hammer over two peaks. */
  dwarf(pen) {
    both_sides(pen, () => {
      shape(pen, '14,92 14,70 32,36 44,54 56,42 90,92');
      shape(pen, '32,40 44,58 38,62 33,56 28,62 24,56', true);
    });
    line(pen, '0,92 0,-30', 13, { cap: 'butt' });
    oval(pen, 0, 92, 9.5, 7);
    for (const y of [48, 60, 72]) line(pen, `-9,${y + 3} 9,${y - 3}`, 3, CUT);
    shape(pen, '-46,-92 46,-92 50,-84 50,-34 46,-26 -46,-26 -50,-34 -50,-84');
    both_sides(pen, () => line(pen, '33,-98 33,-20', 3.6, CUT_STRAIGHT));
    shape(pen, '0,-80 19,-59 0,-38 -19,-59', true);
    shape(pen, '0,-70 10,-59 0,-48 -10,-59');
  },
  /** A drawn bow. */
  steppe(pen) {
    both_sides(pen, () => {
      line(pen, '0,-34 26,-36,44,-14 60,8,84,6', 11);
      line(pen, '84,6 94,4,94,-8', 8.5);
      line(pen, '86,8 0,56', 3.6);
    });
    shape(pen, '-14,-42 14,-42 12,-24 -12,-24');
    line(pen, '0,84 0,-60', 17, CUT_STRAIGHT);
    line(pen, '0,88 0,-64', 7, { cap: 'butt' });
    shape(pen, '0,-99 17,-62 5,-67 -5,-67 -17,-62');
    both_sides(pen, () => shape(pen, '3.4,58 18,70 18,98 3.4,84'));
  },
  /** An eye under the sun disc. */
  pharaoh(pen) {
    oval(pen, 0, -74, 19, 19);
    oval(pen, 0, -74, 9, 9, 0, true);
    oval(pen, 0, -74, 4.5, 4.5);
    line(pen, '-88,-30 -40,-60,10,-50 56,-44,90,-24', 11);
    shape(pen, '-86,4 -46,-36,4,-34 52,-30,88,4 50,32,2,32 -44,32,-86,4');
    shape(pen, '-66,3 -38,-22,2,-22 40,-20,66,3 40,20,2,21 -36,20,-66,3', true);
    oval(pen, 0, -1, 20, 20);
    oval(pen, 0, -1, 7, 7, 0, true);
    shape(pen, '-8,34 8,34 7,66 -2,94 -8,66');
    line(pen, '22,32 36,74,66,72 84,68,82,52 78,40,66,46', 7.5);
  },
};
