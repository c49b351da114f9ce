// The ground of the second tutorial battle: a summer meadow before woods and hills.
import { seeded_random } from '../tools/random.ts';
import { type Pen, spot } from '../tools/strokes.ts';
import { paint_daylight, paint_mist } from './painting/air.ts';
import { paint_fir } from './painting/fir.ts';
import { paint_leafy_tree, paint_shrub } from './painting/foliage.ts';
import { paint_hills } from './painting/hills.ts';
import { paint_blades } from './painting/meadow.ts';
import { paint_prop } from './painting/prop.ts';
import { paint_ground } from './painting/rolling_ground.ts';
import { HORIZON, land_task } from './painting/tall_land.ts';
import { paint_belt } from './painting/woods.ts';

const MIST = '#cedec4';

function paint_sky(pen: Pen) {
  const { width } = pen.canvas;
  const air = pen.createLinearGradient(0, 0, 0, HORIZON);
  air.addColorStop(0, '#3d86cf');
  air.addColorStop(0.5, '#7db4e0');
  air.addColorStop(0.85, '#c3dfee');
  air.addColorStop(1, '#fbf0d2');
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

function paint_land(pen: Pen) {
  paint_sky(pen);
  const woods = { lit: '#7f9f5c', shaded: '#2f5560', haze: '#c6dbd8' };
  paint_hills(pen, {
    ...woods,
    foot: HORIZON + 8,
    height: 270,
    spread: 620,
    seed: 3,
    grain: 9,
    haze_share: 0.52,
  });
  paint_hills(pen, {
    ...woods,
    foot: HORIZON + 12,
    height: 130,
    spread: 420,
    seed: 8,
    grain: 12,
    haze_share: 0.28,
  });
  paint_ground(pen, HORIZON, {
    tones: ['#4c6b3c', '#5d7f44', '#71954c', '#86a857', '#a0ba68', '#bfd080'],
    haze: '#b9cc9a',
    relief: 0.62,
    seed: 1,
    patches: { colour: '#a3ac62', share: 0.5 },
  });
  paint_blades(pen, { horizon: HORIZON + 30, light: '#b3cb6c', dark: '#4d7238', opacity: 0.36 });
  paint_mist(pen, HORIZON - 70, HORIZON + 20, MIST, 0.8);

  const leafy = [
    ['#86a845', '#2f5a3a'],
    ['#9bb04a', '#3c5f36'],
    ['#6f9c4c', '#28553e'],
  ] as const;
  const trees = [1, 2, 3, 4, 5, 6].map((seed) =>
    seed % 3 === 0
      ? paint_prop([70, 200, 70, 12], (layer) =>
          paint_fir(layer, 185, seed, { snowy: false, colours: ['#4d7d4a', '#24503f'] }),
        )
      : paint_prop([105, 200, 105, 12], (layer) =>
          paint_leafy_tree(layer, 165, seed, { colours: leafy[seed % 3], leaf_size: 9 }),
        ),
  );
  const shrubs = [7, 8].map((seed) =>
    paint_prop([60, 60, 60, 8], (layer) =>
      paint_shrub(layer, 46, seed, { colours: leafy[seed % 3], leaf_size: 8 }),
    ),
  );
  const far = { haze: '#a9c4b4', haze_share: 0.5, stray: 3, gaps: 0.2, seed: 5 };
  paint_belt(pen, trees, { ...far, places: 150, row: HORIZON - 2, height: 36 });
  paint_mist(pen, HORIZON - 16, HORIZON + 26, MIST, 0.45);
  const middle = { haze: '#86a98c', haze_share: 0.26, stray: 4, gaps: 0.32, seed: 12 };
  paint_belt(pen, trees, { ...middle, places: 90, row: HORIZON, height: 62 });
  const near = { haze: '#5f8a62', haze_share: 0.04, stray: 4, gaps: 0.5, seed: 33 };
  paint_belt(pen, [...trees, ...shrubs], { ...near, places: 86, row: HORIZON + 2, height: 100 });
  paint_daylight(pen, 'rgba(255,226,150,.55)', 'rgba(255,240,190,.12)', 'rgba(30,70,110,.35)');
}

export const tasks = [land_task('land_grass_demo', 'later', paint_land)];
