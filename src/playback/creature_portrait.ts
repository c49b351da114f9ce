// A creature's portrait in a frame, for the windows of the page.
import { scene } from '../field/scene.ts';

/** `rarity`, from 1 to 9, chooses the frame; `file` is a file in the folder of portraits. */
export function creature_portrait(rarity: number, file: string): HTMLElement {
  const cell = document.createElement('div');
  cell.className = 'creature_slider_portrait creature_level1';
  const picture = (path: string, look = '') =>
    Object.assign(document.createElement('img'), { src: scene.subpath + path, className: look, alt: '' });
  cell.append(picture(`army_html/frame_lvl${rarity}.png`, 'mon_image2'), picture(`portraits/${file}`));
  return cell;
}
