// Belts of trees along a hill, in groups with gaps between them, and with the haze of the distance over them.
import { createCanvas } from '@napi-rs/canvas';
import { type Colour, css } from '../../tools/colour.ts';
import { noise, seeded_random } from '../../tools/random.ts';
import type { Pen } from '../../tools/strokes.ts';
import { type Prop, place_prop, prop_at_size } from './prop.ts';

export interface Belt {
  /** The number of trees if there were no gaps. */
  places: number;
  /** Row of the picture on which a tree stands, and how far the trees stray from it. */
  row: (x: number) => number;
  stray: number;
  /** Height of a tree in pixels, for trees painted 180 units high. */
  height: number;
  /** Rough share of the belt that has no trees, from 0 to 1. */
  gaps: number;
  haze: Colour;
  haze_share: number;
  seed: number;
  /** Colour of the shadows that the trees throw down the slope in front of them. */
  shadow?: Colour;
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

interface PlacedTree {
  tree: Prop;
  x: number;
  y: number;
  mirrored: boolean;
}

/** Paints the shadows of the trees on the slope in front of them, away from the light in the upper left. */
function throw_shadows(pen: Pen, placed: readonly PlacedTree[], colour: Colour) {
  const top = Math.floor(Math.min(...placed.map(({ y }) => y)));
  const height = Math.max(...placed.map(({ tree, y }) => y - top + tree.canvas.height));
  const shade = createCanvas(pen.canvas.width, Math.ceil(height));
  const ink = shade.getContext('2d');
  for (const { tree, x, y } of placed) {
    ink.setTransform(0.8, 0.1, -1.15, -0.42, x, y - top);
    ink.drawImage(tree.canvas, -tree.foot[0], -tree.foot[1]);
  }
  ink.resetTransform();
  ink.globalCompositeOperation = 'source-in';
  ink.fillStyle = css(colour);
  ink.fillRect(0, 0, shade.width, shade.height);
  pen.save();
  pen.globalAlpha = 0.5;
  pen.filter = 'blur(1.6px)';
  pen.drawImage(shade, 0, top - 1);
  pen.restore();
}

export function paint_belt(pen: Pen, trees: readonly Prop[], belt: Belt) {
  const { width } = pen.canvas;
  const random = seeded_random(belt.seed);
  const placed: PlacedTree[] = [];
  for (let place = 0; place < belt.places; place++) {
    const step = width / belt.places;
    const x = (place + 0.5) * step + (random() - 0.5) * step * 1.2;
    const y = belt.row(x) + (random() - 0.5) * belt.stray;
    const scale = (belt.height * (0.72 + 0.5 * random())) / TREE_UNITS;
    const tree = trees[Math.floor(random() * trees.length)];
    // the light comes from the left, so a tree that is seen clearly is never mirrored
    const mirrored = random() < 0.5 && belt.haze_share > 0.2;
    if (noise(x / 240 + belt.seed, belt.seed * 3.1) < belt.gaps) continue;
    placed.push({ x, y, mirrored, tree: hazy(prop_at_size(tree, scale), belt.haze, belt.haze_share) });
  }
  placed.sort((a, b) => a.y - b.y);
  if (belt.shadow) throw_shadows(pen, placed, belt.shadow);
  for (const { tree, x, y, mirrored } of placed) place_prop(pen, tree, x, y, mirrored);
}
