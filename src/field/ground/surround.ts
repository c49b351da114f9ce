// On a tall window the stage leaves room above and below: sky and ground go on there in the picture's own colours.
import type { Crop } from '../../engine/draw/images.ts';

const samples = 4;
/** Far away the sky is deeper, and what lies in front darker. */
const depth = 'linear-gradient(#0a1c4a80, #0a1c4a00 30%, #0a1c4a00 72%, #0a1c4a40)';

/** `shown` is the part of the ground's picture that the stage shows. */
export function colour_surround(picture: HTMLImageElement, { x, y, width, height }: Crop): void {
  const area = document.getElementById('area_battlefield');
  if (!area) return;
  const canvas = document.createElement('canvas');
  canvas.width = samples;
  canvas.height = 2;
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.imageSmoothingQuality = 'high';
  const strip = height / 200;
  context.drawImage(picture, x, y, width, strip, 0, 0, samples, 1);
  context.drawImage(picture, x, y + height - strip, width, strip, 0, 1, samples, 1);
  const gradient = (row: number) => {
    const { data } = context.getImageData(0, row, samples, 1);
    const colours = Array.from(
      { length: samples },
      (_, i) => `rgb(${data.subarray(i * 4, i * 4 + 3).join()})`,
    );
    return `linear-gradient(90deg, ${colours.join()})`;
  };
  const half = '/ 100% 50% no-repeat';
  area.style.background = `${depth}, ${gradient(0)} top ${half}, ${gradient(1)} bottom ${half}`;
}
