// The ground of the first tutorial battle: a snow field in front of firs and mountains.
import { seeded_random } from '../tools/random.ts';
import { ellipse } from '../tools/shapes.ts';
import { fill, type Pen, spot } from '../tools/strokes.ts';
import { paint_daylight } from './painting/air.ts';
import { paint_fir } from './painting/fir.ts';
import { crest_of, type Hillside, paint_hillside } from './painting/hillside.ts';
import { paint_mountains } from './painting/mountains.ts';
import { paint_prop } from './painting/prop.ts';
import { paint_ground, size_at_row } from './painting/rolling_ground.ts';
import { HILL_ROWS, HORIZON, land_task, TOP } from './painting/tall_land.ts';
import { paint_belt } from './painting/woods.ts';

/**
 * Paints one landscape from back to front on a single canvas: sky, mountains, ground, specks of
 * earth, then a wooded hill. Each painter works over what the earlier ones left, so the order of
 * calls in paint_land decides what hides what. The tint of daylight goes last because it has to
 * reach everything below it. The scattered details use fixed seeds, so the same picture comes out
 * on each run. The finished painter is handed to land_task, which makes the exported task.
 */
function paint_sky(pen: Pen) {
  const { width } = pen.canvas;
  const air = pen.createLinearGradient(0, 0, 0, HORIZON);
  air.addColorStop(0, '#3f6db8');
  air.addColorStop(0.45, '#7ea3d6');
  air.addColorStop(0.8, '#b9cfea');
  air.addColorStop(0.96, '#f6e2cc');
  air.addColorStop(1, '#ffe2b4');
  pen.fillStyle = air;
  // Runs 20 pixels past the horizon, where the gradient simply holds its last colour, so the sky
  // still has paint just behind the edge of the ground.
  pen.fillRect(0, 0, width, HORIZON + 20);
  spot(pen, 420, HORIZON - 260, 900, 420, '#fff1d6', 0.9);
  const random = seeded_random(12);
  for (let cloud = 0; cloud < 60; cloud++) {
    const x = random() * width;
    // The power crowds the clouds towards the horizon: a draw of 0.25 becomes 0.125, which puts
    // the cloud only 137.5 pixels above the lowest level. The same number sets the size, so clouds
    // grow from 0.8 to 2.4 as they rise.
    const height = random() ** 1.5;
    const y = HORIZON - 120 - 1100 * height;
    const size = 0.8 + 1.6 * height;
    spot(pen, x, y, (120 + random() * 260) * size, (6 + random() * 9) * size, '#ffffff', 0.32);
    spot(pen, x + 24, y + 9 * size, (90 + random() * 160) * size, (4 + random() * 4) * size, '#7f9fd0', 0.2);
  }
}

/** Paints specks of frozen earth, always three or four together, each with its cap of snow. */
function paint_specks(pen: Pen) {
  const { width, height } = pen.canvas;
  const random = seeded_random(41);
  for (let group = 0; group < 60; group++) {
    // Counts pixels below the horizon, from 90 down to 20 short of the lower edge. The canvas must
    // reach more than 110 below the horizon, or the range turns round.
    const row = 90 + random() * (height - HORIZON - 110);
    const size = Math.min(1.2, size_at_row(row) * 1.2);
    const x = random() * width;
    // The limit is drawn anew on each pass. Speck 2 passes unless the draw is exactly 0, speck 3
    // needs a draw above 0.5, and speck 4 would need more than 1.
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

/** Paints the mountains. A wide window shows only their feet, so a gap in the middle lets in the light of the sky. */
function paint_ranges(pen: Pen) {
  paint_mountains(pen, {
    foot: TOP + 50,
    height: 72,
    spread: 170,
    seed: 9,
    lit: '#fffdf6',
    shaded: '#93acd8',
    haze: '#c3cfe6',
    haze_share: 0.3,
  });
  paint_mountains(pen, {
    foot: TOP + 40,
    height: 320,
    sunk: 170,
    spread: 560,
    seed: 887,
    lit: '#fffaf4',
    shaded: '#7f9acb',
    haze: '#a9c0e4',
    haze_share: 0.7,
  });
}

function paint_wooded_hill(pen: Pen) {
  // The crest and the hillside must come from this same object, or the firs would stand off the
  // edge of the hill.
  const hill: Hillside = {
    ...HILL_ROWS,
    seed: 71,
    tones: ['#7f9bd0', '#9db7e0', '#c0d2ec', '#dbe6f5', '#f0f3f9', '#fff6e8'],
    haze: '#dfe7f4',
    haze_share: 0.3,
  };
  const crest = crest_of(hill);
  // Five firs are painted once and shared by all three belts. Seeds 1 to 5 give 7, 8, 6, 7 and 8
  // tiers.
  const firs = [1, 2, 3, 4, 5].map((seed) =>
    paint_prop([70, 200, 70, 12], (layer) => paint_fir(layer, 180, seed, { tiers: 6 + (seed % 3) })),
  );
  // Goes before the hillside, which then covers the feet of these small firs, set 4 pixels below
  // the crest. The next two belts stand in front of it, taller and with less haze, and that gives
  // the wood its depth.
  paint_belt(pen, firs, {
    places: 170,
    row: (x) => crest(x) + 4,
    stray: 3,
    height: 26,
    gaps: 0.4,
    haze: '#a9bedd',
    haze_share: 0.55,
    seed: 3,
  });
  paint_hillside(pen, hill);
  paint_belt(pen, firs, {
    places: 110,
    row: (x) => crest(x) + 4,
    stray: 5,
    height: 54,
    gaps: 0.5,
    haze: '#8fabcd',
    haze_share: 0.36,
    seed: 721,
    shadow: '#8eaadb',
  });
  paint_belt(pen, firs, {
    places: 90,
    row: (x) => crest(x) + 16,
    stray: 14,
    height: 92,
    gaps: 0.52,
    haze: '#6f8fba',
    haze_share: 0.08,
    seed: 102,
    shadow: '#7f9cd2',
  });
}

function paint_land(pen: Pen) {
  paint_sky(pen);
  paint_ranges(pen);
  paint_ground(pen, HORIZON, {
    tones: ['#96b0db', '#b6cbea', '#d4e1f3', '#e7eff9', '#f6f8fb', '#fffaf2'],
    haze: '#d6e2f2',
    relief: 1,
  });
  paint_specks(pen);
  paint_wooded_hill(pen);
  paint_daylight(pen, 'rgba(255,228,180,.5)', 'rgba(255,255,255,.12)', 'rgba(90,110,180,.3)');
}

export const tasks = [land_task('land_snow_demo', 'first', paint_land)];
