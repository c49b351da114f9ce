// The ground of the first tutorial battle: a snow field before firs and mountains.
import { seeded_random } from '../tools/random.ts';
import { ellipse } from '../tools/shapes.ts';
import { fill, type Pen, spot } from '../tools/strokes.ts';
import { paint_daylight, paint_mist } from './painting/air.ts';
import { paint_fir } from './painting/fir.ts';
import { paint_mountains } from './painting/mountains.ts';
import { paint_prop } from './painting/prop.ts';
import { paint_ground, size_at_row } from './painting/rolling_ground.ts';
import { HORIZON, land_task } from './painting/tall_land.ts';
import { paint_belt } from './painting/woods.ts';

const MIST = '#e2e9f4';

function paint_sky(pen: Pen) {
  const { width } = pen.canvas;
  const air = pen.createLinearGradient(0, 0, 0, HORIZON);
  air.addColorStop(0, '#3f6db8');
  air.addColorStop(0.45, '#7ea3d6');
  air.addColorStop(0.8, '#b9cfea');
  air.addColorStop(1, '#f8e6d2');
  pen.fillStyle = air;
  pen.fillRect(0, 0, width, HORIZON + 20);
  spot(pen, 420, HORIZON - 260, 900, 420, '#fff1d6', 0.9);
  const random = seeded_random(12);
  for (let cloud = 0; cloud < 60; cloud++) {
    const x = random() * width;
    const height = random() ** 1.5;
    const y = HORIZON - 120 - 1100 * height;
    const size = 0.8 + 1.6 * height;
    spot(pen, x, y, (120 + random() * 260) * size, (6 + random() * 9) * size, '#ffffff', 0.32);
    spot(pen, x + 24, y + 9 * size, (90 + random() * 160) * size, (4 + random() * 4) * size, '#7f9fd0', 0.2);
  }
}

/** Specks of frozen earth, always two or three together, each with its cap of snow. */
function paint_specks(pen: Pen) {
  const { width, height } = pen.canvas;
  const random = seeded_random(41);
  for (let group = 0; group < 60; group++) {
    const row = 90 + random() * (height - HORIZON - 110);
    const size = Math.min(1.2, size_at_row(row) * 1.2);
    const x = random() * width;
    for (let speck = 0; speck < 2 + random() * 2; speck++) {
      const at_x = x + (random() - 0.5) * 40 * size;
      const at_y = HORIZON + row + (random() - 0.5) * 14 * size;
      const half = (2 + random() * 3.6) * size;
      const earth = random() < 0.5 ? '#6c6672' : '#80746c';
      fill(pen, ellipse(at_x + half * 0.5, at_y + half * 0.4, half * 1.3, half * 0.5), '#8ea9d4', 0.5);
      fill(pen, ellipse(at_x, at_y - half * 0.2, half, half * 0.62), earth, 0.9);
      fill(pen, ellipse(at_x - half * 0.2, at_y - half * 0.55, half * 0.75, half * 0.34), '#f7fafd');
    }
  }
}

function paint_land(pen: Pen) {
  const rock = { lit: '#f6f0ee', shaded: '#7a96c8', haze: '#dee5f1' };
  paint_sky(pen);
  paint_mountains(pen, { ...rock, foot: HORIZON + 8, height: 420, spread: 520, seed: 4, haze_share: 0.6 });
  paint_mountains(pen, { ...rock, foot: HORIZON + 12, height: 200, spread: 300, seed: 9, haze_share: 0.6 });
  paint_ground(pen, HORIZON, {
    tones: ['#96b0db', '#b6cbea', '#d4e1f3', '#e7eff9', '#f6f8fb', '#fffaf2'],
    haze: '#d6e2f2',
    relief: 1,
  });
  paint_specks(pen);
  paint_mist(pen, HORIZON - 90, HORIZON + 20, MIST, 1);

  const firs = [1, 2, 3, 4, 5].map((seed) =>
    paint_prop([70, 200, 70, 12], (layer) => paint_fir(layer, 180, seed, { tiers: 6 + (seed % 3) })),
  );
  const far = { haze: '#b4c6de', haze_share: 0.6, stray: 3, gaps: 0.14, seed: 3 };
  paint_belt(pen, firs, { ...far, places: 170, row: HORIZON - 2, height: 40 });
  paint_mist(pen, HORIZON - 22, HORIZON + 22, MIST, 0.5);
  const middle = { haze: '#8fabcd', haze_share: 0.4, stray: 4, gaps: 0.26, seed: 8 };
  paint_belt(pen, firs, { ...middle, places: 104, row: HORIZON, height: 66 });
  paint_mist(pen, HORIZON - 18, HORIZON + 30, MIST, 0.4);
  const near = { haze: '#6f8fba', haze_share: 0.1, stray: 4, gaps: 0.43, seed: 21 };
  paint_belt(pen, firs, { ...near, places: 84, row: HORIZON + 2, height: 110 });
  paint_daylight(pen, 'rgba(255,228,180,.5)', 'rgba(255,255,255,.12)', 'rgba(90,110,180,.3)');
}

export const tasks = [land_task('land_snow_demo', 'first', paint_land)];
