// Reports the device to the game's server after a race.

import { browser_facts } from '../../battle/page/browser_facts.ts';
import { postloader_load } from '../../battle/page/error_reports.ts';
import { battle } from '../../battle/state.ts';
import { pole_getMyPixelRatio } from '../draw/pixel_ratio.ts';
import type { RaceResult } from './choice.ts';

const tips = ['canvas', 'webgl']; // the renderers' names in the report

export function send_device_report(result: RaceResult): void {
  postloader_load('save_html5_client_info.php', device_report(result));
}

export function device_report({ webgl, video_card, pixi_count, konva_count }: RaceResult): string {
  const fields = {
    webgl_create: webgl,
    video_card,
    webgl_support: webgl,
    pixi_fps: pixi_count,
    konva_fps: konva_count,
    max_fps: Math.max(pixi_count, konva_count),
    engine_selected: tips[battle.currentTip],
    screen_res: `${screen.width}x${screen.height}`,
    screen_width: screen.width,
    screen_height: screen.height,
    pixel_ratio: window.devicePixelRatio,
    set_pixel_ratio: pole_getMyPixelRatio(),
    ...browser_facts(),
  };
  const pairs = Object.entries(fields).map(([name, value]) => `${name}=${value}&`);
  return encodeURI(pairs.join(''));
}
