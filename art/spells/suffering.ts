// Suffering: a sword that stands for the strength of the stack appears over its head, breaks and falls.
import { blade_tip, burst, splinter, sword_hilt } from './painting/broken_sword.ts';
import { type FilmPart, film_sprite, type Pose } from './shared/film.ts';
import { falling, from_to, LINGERING, landing, way } from './shared/pace.ts';
import { spell_tasks } from './shared/sprite.ts';

const FRAMES = 22;
const BREAKS = 6;
const TURN = 68;
/** Over the head of the stack: in front of steel armour the sword would be hard to see. */
const HEIGHT = -152;
const SIZE = 0.95;

/** The sword while it is still in one piece, though the crack already glows. It comes down and is bent. */
function whole(frame: number): Pose {
  const come = landing(way(frame, -1, 3));
  const strain = frame > 2 ? Math.sin(frame * 3) * (frame - 1) * 1.1 : 0;
  const width = SIZE * from_to(0.5, 1, come);
  return { x: strain, y: HEIGHT - 46 * (1 - come), turn: TURN + strain, width };
}

interface Way {
  x: number;
  y: number;
  turn: number;
}
/** One half of the sword. The halves fly apart, hang until the player has seen them, and drop beside the stack. */
const half = (name: string, drawing: FilmPart['drawing'], flies: Way, drops: Way): FilmPart => ({
  name,
  drawing,
  pose(frame) {
    if (frame < BREAKS) return whole(frame);
    const apart = landing(way(frame, BREAKS - 1, BREAKS + 2));
    const drop = falling(way(frame, BREAKS + 4, BREAKS + 9));
    const along = (axis: keyof Way) => flies[axis] * apart + drops[axis] * drop;
    return {
      ...{ x: along('x'), y: HEIGHT + along('y'), turn: TURN + along('turn'), width: SIZE },
      alpha: 100 - 100 * way(frame, 18, FRAMES),
    };
  },
});

const shard = (name: string, seed: number, x: number, high: number): FilmPart => ({
  name,
  drawing: { room: [-15, -13, 16, 13], draw: splinter(seed) },
  pose(frame) {
    const share = way(frame, BREAKS - 1, BREAKS + 9);
    if (!share || share === 1) return undefined;
    const y = HEIGHT - high * Math.sin(share * 2.4) + 166 * falling(share);
    return { x: x * share, y, turn: share * 500 * Math.sign(x) };
  },
});

/** Size and opacity of the burst, frame by frame. */
const BURST = [
  [0.7, 100],
  [1.1, 100],
  [1.15, 85],
  [1.1, 60],
  [1, 30],
];

const sprite = film_sprite({
  name: 'suffering',
  frames: FRAMES,
  hit: BREAKS,
  lingers: LINGERING,
  parts: [
    {
      name: 'burst',
      drawing: { room: [-70, -50, 70, 50], detail: 0.75, draw: burst },
      pose(frame) {
        const now = BURST[Math.floor(frame) - BREAKS];
        return now && { y: HEIGHT, turn: TURN, width: now[0], alpha: now[1] };
      },
    },
    shard('shard1', 0, 74, 40),
    shard('shard2', 2, -72, 46),
    shard('shard3', 3, 30, 64),
    half(
      'tip',
      { room: [-32, -108, 32, 24], draw: blade_tip },
      { x: 24, y: -4, turn: 54 },
      { x: 32, y: 102, turn: 64 },
    ),
    half(
      'hilt',
      { room: [-54, -26, 54, 108], draw: sword_hilt },
      { x: -24, y: -4, turn: -32 },
      { x: 20, y: 158, turn: 44 },
    ),
  ],
});

export const tasks = spell_tasks(sprite);
