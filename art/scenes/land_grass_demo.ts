// The ground of the second tutorial battle: a summer meadow in front of woods and hills.
import { seeded_random } from '../tools/random.ts';
import { type Pen, spot } from '../tools/strokes.ts';
import { paint_daylight } from './painting/air.ts';
import { paint_fir } from './painting/fir.ts';
import { paint_leafy_tree, paint_shrub } from './painting/foliage.ts';
import { paint_hills } from './painting/hills.ts';
import { crest_of, type Hillside, paint_hillside } from './painting/hillside.ts';
import { paint_blades } from './painting/meadow.ts';
import { paint_mountains } from './painting/mountains.ts';
import { paint_prop } from './painting/prop.ts';
import { paint_ground } from './painting/rolling_ground.ts';
import { HILL_ROWS, HORIZON, land_task, TOP } from './painting/tall_land.ts';
import { paint_belt } from './painting/woods.ts';

function paint_sky(pen: Pen) {
  const { width } = pen.canvas;
  const air = pen.createLinearGradient(0, 0, 0, HORIZON);
  air.addColorStop(0, '#3d86cf');
  air.addColorStop(0.5, '#7db4e0');
  air.addColorStop(0.85, '#c3dfee');
  air.addColorStop(1, '#ffe9bc');
  pen.fillStyle = air;
  pen.fillRect(0, 0, width, HORIZON + 20);
  spot(pen, 420, HORIZON - 200, 900, 400, '#fff3cf', 0.85);
  const random = seeded_random(18);
  for (let cloud = 0; cloud < 26; cloud++) {
    const x = random() * width;
    const height = random() ** 1.3;
    const y = HORIZON - 170 - 1050 * height;
    const size = 0.7 + 2.2 * height;
    spot(pen, x + 10 * size, y + 12 * size, (90 + random() * 90) * size, 9 * size, '#8fb4d6', 0.4);
    for (let puff = 0; puff < 12; puff++) {
      const across = (random() - 0.5) * 2;
      const rise = (1 - across * across) * 26 * random();
      const radius = (18 + random() * 24) * (1.2 - Math.abs(across));
      spot(
        pen,
        x + across * 95 * size,
        y - rise * size,
        radius * 1.5 * size,
        radius * 0.7 * size,
        '#ffffff',
        0.5,
      );
    }
  }
}

/** Paints the mountains. A wide window shows only their feet, so a gap in the middle lets in the light of the sky. */
function paint_ranges(pen: Pen) {
  paint_mountains(pen, {
    foot: TOP + 50,
    height: 62,
    spread: 170,
    seed: 9,
    lit: '#fffef8',
    shaded: '#8db0d6',
    haze: '#c2d6e6',
    haze_share: 0.3,
  });
  paint_mountains(pen, {
    foot: TOP + 44,
    height: 340,
    sunk: 200,
    spread: 700,
    seed: 1185,
    lit: '#f1f2ea',
    shaded: '#7ba0c6',
    haze: '#bcd6e2',
    haze_share: 0.95,
  });
  paint_hills(pen, {
    foot: TOP + 50,
    height: 120,
    spread: 420,
    seed: 972,
    crown: 15,
    lit: '#8aa866',
    shaded: '#3a6468',
    haze: '#b9d2c6',
    haze_share: 0.3,
  });
}

const LEAFY = [
  ['#86a845', '#2f5a3a'],
  ['#9bb04a', '#3c5f36'],
  ['#6f9c4c', '#28553e'],
] as const;

const paint_trees = () =>
  [1, 2, 3, 4, 5, 6].map((seed) =>
    seed % 3 === 0
      ? paint_prop([70, 200, 70, 12], (layer) =>
          paint_fir(layer, 185, seed, { snowy: false, colours: ['#4d7d4a', '#24503f'] }),
        )
      : paint_prop([105, 200, 105, 12], (layer) =>
          paint_leafy_tree(layer, 165, seed, { colours: LEAFY[seed % 3], leaf_size: 9 }),
        ),
  );

const paint_shrubs = () =>
  [7, 8].map((seed) =>
    paint_prop([60, 60, 60, 8], (layer) =>
      paint_shrub(layer, 46, seed, { colours: LEAFY[seed % 3], leaf_size: 8 }),
    ),
  );

function paint_wooded_hill(pen: Pen) {
  const hill: Hillside = {
    ...HILL_ROWS,
    seed: 13,
    tones: ['#3f6238', '#557c40', '#6f9748', '#8bad56', '#aac468', '#d3d987'],
    haze: '#c3d3a0',
    haze_share: 0.3,
  };
  const crest = crest_of(hill);
  const trees = paint_trees();
  const shrubs = paint_shrubs();
  paint_belt(pen, trees, {
    places: 170,
    row: (x) => crest(x) + 4,
    stray: 3,
    height: 26,
    gaps: 0.4,
    haze: '#a9c4b4',
    haze_share: 0.5,
    seed: 3,
  });
  paint_hillside(pen, hill);
  paint_blades(pen, { horizon: hill.lowest + 8, light: '#b3cb6c', dark: '#4d7238', opacity: 0.36 });
  paint_belt(pen, trees, {
    places: 100,
    row: (x) => crest(x) + 4,
    stray: 5,
    height: 50,
    gaps: 0.5,
    haze: '#86a98c',
    haze_share: 0.3,
    seed: 1354,
    shadow: '#35603c',
  });
  paint_belt(pen, [...trees, ...shrubs], {
    places: 70,
    row: (x) => crest(x) + 16,
    stray: 14,
    height: 92,
    gaps: 0.52,
    haze: '#5f8a62',
    haze_share: 0.04,
    seed: 490,
    shadow: '#2c5638',
  });
  paint_belt(pen, shrubs, {
    places: 40,
    row: (x) => crest(x) + 40,
    stray: 26,
    height: 160,
    gaps: 0.6,
    haze: '#6f9a66',
    haze_share: 0.1,
    seed: 61,
    shadow: '#35603c',
  });
}

function paint_land(pen: Pen) {
  paint_sky(pen);
  paint_ranges(pen);
  paint_ground(pen, HORIZON, {
    tones: ['#4c6b3c', '#5d7f44', '#71954c', '#86a857', '#a0ba68', '#bfd080'],
    haze: '#b9cc9a',
    relief: 0.62,
    seed: 1,
    patches: { colour: '#a3ac62', share: 0.5 },
  });
  paint_wooded_hill(pen);
  paint_daylight(pen, 'rgba(255,226,150,.55)', 'rgba(255,240,190,.12)', 'rgba(30,70,110,.35)');
}

export const tasks = [land_task('land_grass_demo', 'later', paint_land)];
