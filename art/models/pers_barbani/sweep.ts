// The trail of the great axe through the air: a sickle of light behind its blades, one picture for each angle of the
// axe.
import { type Pose, pose_rig } from '../../rigs/rig.ts';
import type { ExtraPicture, Motion } from '../../tools/figure.ts';
import { draw_on } from '../../tools/painting.ts';
import { move_point, type Point, turn_around } from '../../tools/shapes.ts';
import { sickle } from '../shared/sickle.ts';
import { numbers } from '../shared/whole_figure.ts';
import { GLOW } from './colours.ts';
import { measures, rig } from './rig.ts';

const PICTURES = numbers(23, 36);
/** How far the axe has turned from the stance in the first picture and in the last, in degrees. */
const FIRST = -110;
const LAST = 60;
const DEGREE = Math.PI / 180;
/** Direction of the light in the stance, in degrees: that of the axe, less 13 to keep it a little behind the blades. */
const BLADES = -33 - 13;

/** The marker moves with the blades but doesn't turn with them, so the light is turned in each picture instead. */
export const sweep = (marker: Point): Record<number, ExtraPicture> =>
  Object.fromEntries(
    PICTURES.map((picture, step) => {
      const turn = FIRST + ((LAST - FIRST) * step) / (PICTURES.length - 1);
      const hand = measures.near_arm.hand;
      const [x, y] = move_point(turn_around(...hand, turn * DEGREE), marker);
      const centre: Point = [hand[0] + marker[0] - x, hand[1] + marker[1] - y];
      return [
        picture,
        {
          shown_by: 'splash',
          room: [centre[0] - 142, centre[1] - 142, centre[0] + 142, centre[1] + 142],
          draw: (layer) =>
            draw_on(layer, (pen) => {
              pen.translate(...centre);
              sickle(pen, {
                radius: 138,
                width: 56,
                angle: (BLADES + turn) * DEGREE,
                reach: 0.5 + 0.6 * Math.sin((Math.PI * (step + 1)) / 15),
                colour: GLOW,
                opacity: 0.85,
              });
            }),
        } satisfies ExtraPicture,
      ];
    }),
  );

/** Shows the sweep in frames `from` to `to`, each time in the picture that fits the angle of the axe. */
export function with_sweep(poses: readonly Pose[], from: number, to: number): Motion['pictures'] {
  const shown = numbers(from, to).map((frame) => {
    const { a, b } = pose_rig(rig, poses[frame - 1]).joint('near_hand');
    const share = (Math.atan2(b, a) / DEGREE - FIRST) / (LAST - FIRST);
    const step = Math.round(Math.max(0, Math.min(1, share)) * (PICTURES.length - 1));
    return [frame, { splash: PICTURES[step] }];
  });
  return { ...Object.fromEntries(shown), [to + 1]: { splash: 0 } };
}
