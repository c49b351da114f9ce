// Belts of trees along the horizon, in groups with gaps between them; the distance lays its haze over them.
import { createCanvas } from '@napi-rs/canvas';
import { type Colour, css } from '../../tools/colour.ts';
import { noise, seeded_random } from '../../tools/random.ts';
import type { Pen } from '../../tools/strokes.ts';
import { type Prop, place_prop, prop_at_size } from './prop.ts';

export interface Belt {
  /** Trees there would be without gaps. */
  places: number;
  /** Row of the picture on which the trees stand, and how far they stray from it. */
  row: number;
  stray: number;
  /** Height of a tree in pixels, for trees painted 180 units high. */
  height: number;
  /** Share of the belt without trees, about: 0 to 1. */
  gaps: number;
  haze: Colour;
  haze_share: number;
  seed: number;
}

const TREE_UNITS = 180;

function hazy(tree: Prop, colour: Colour, share: number): Prop {
  const { width, height } = tree.canvas;
  const canvas = createCanvas(width, height);
  const pen = canvas.getContext('2d');
  pen.drawImage(tree.canvas, 0, 0);
  pen.globalCompositeOperation = 'source-atop';
  const haze = pen.createLinearGradient(0, 0, 0, height);
  haze.addColorStop(0, css(colour, share));
  haze.addColorStop(1, css(colour, Math.min(1, share + 0.25)));
  pen.fillStyle = haze;
  pen.fillRect(0, 0, width, height);
  return { ...tree, canvas };
}

export function paint_belt(pen: Pen, trees: readonly Prop[], belt: Belt) {
  const { width } = pen.canvas;
  const random = seeded_random(belt.seed);
  const placed: { x: number; y: number; size: number; tree: Prop; mirrored: boolean }[] = [];
  for (let place = 0; place < belt.places; place++) {
    const step = width / belt.places;
    const x = (place + 0.5) * step + (random() - 0.5) * step * 1.2;
    const y = belt.row + (random() - 0.5) * belt.stray;
    const size = 0.72 + 0.5 * random();
    const tree = trees[Math.floor(random() * trees.length)];
    const mirrored = random() < 0.5;
    if (noise(x / 240 + belt.seed, belt.seed * 3.1) >= belt.gaps) placed.push({ x, y, size, tree, mirrored });
  }
  placed.sort((a, b) => a.y - b.y);
  const stamps = placed.map((place) => ({
    ...place,
    tree: hazy(prop_at_size(place.tree, (belt.height * place.size) / TREE_UNITS), belt.haze, belt.haze_share),
  }));
  // the light comes from the left, so a tree that is seen clearly is never mirrored
  for (const { tree, x, y, mirrored } of stamps)
    place_prop(pen, tree, x, y, mirrored && belt.haze_share > 0.2);
}
