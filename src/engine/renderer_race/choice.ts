// Decisions that follow from the race's frame rates and the kind of device.
import { google_swift_fps } from '../../battle/constants.ts';
import { shell } from '../../battle/shell_border.ts';
import type { Tip } from '../draw/draw_node.ts';

export interface RaceResult {
  webgl: boolean; // WebGL can be used
  video_card: string;
  pixi_count: number; // frames per second with WebGL
  konva_count: number; // on canvas
}

/**
 * Returns the winner: WebGL whenever it works, unless slow software draws it. If WebGL drew nothing in time, it still
 * wins when the canvas hardly drew either.
 */
export function choose_renderer({ webgl, video_card, pixi_count, konva_count }: RaceResult): Tip {
  const fast_enough = !is_software(video_card) || pixi_count > google_swift_fps;
  return webgl && fast_enough && (pixi_count > 0 || konva_count < 10) ? 1 : 0;
}

export const is_software = (video_card: string) => video_card === 'Google SwiftShader';

export const is_slow_device = ({ pixi_count, konva_count }: RaceResult) =>
  Math.max(pixi_count, konva_count) < 16;

/** Returns true for devices that draw in full resolution: in the app all but Android, elsewhere the fast ones. */
export const draws_full_resolution = (webgl_fps: number) =>
  shell.kdv_app_client ? !shell.client_android : webgl_fps > 52;
