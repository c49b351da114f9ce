// Turns a computed picture into a painted one: every point takes the colour of the calmest neighbourhood around it,
// so that surfaces become strokes and edges stay (a Kuwahara filter with eight soft sectors).

/** Red, green and blue of every pixel, one after the other, from 0 to 1. */
export interface Picture {
  width: number;
  height: number;
  colours: Float32Array;
}

const SECTORS = 8;
/** How strongly the calm sectors outweigh the others. */
const SHARPNESS = 40;

interface Tap {
  shift: number;
  sector: number;
  weight: number;
}

/** Lists the neighbours of a pixel with their sectors. A neighbour at the border of two sectors counts for both. */
function list_taps(width: number, radius: number): Tap[] {
  const taps: Tap[] = [];
  const reach = Math.ceil(radius);
  for (let y = -reach; y <= reach; y++) {
    for (let x = -reach; x <= reach; x++) {
      const away = (x * x + y * y) / (radius * radius);
      if (away > 1) continue;
      const strength = Math.exp(-2 * away);
      const direction = (Math.atan2(y, x) / (2 * Math.PI)) * SECTORS;
      for (let sector = 0; sector < SECTORS; sector++) {
        const turn = Math.abs(
          ((((direction - sector + SECTORS / 2) % SECTORS) + SECTORS) % SECTORS) - SECTORS / 2,
        );
        const weight = x || y ? strength * Math.max(0, 1 - turn * 0.8) : 1 / SECTORS;
        if (weight > 0) taps.push({ shift: (y * width + x) * 3, sector, weight });
      }
    }
  }
  return taps.sort((a, b) => a.sector - b.sector);
}

export function paint_over({ width, height, colours }: Picture, radius: number): Picture {
  const taps = list_taps(width, radius);
  const shifts = Int32Array.from(taps, ({ shift }) => shift);
  const weights = Float32Array.from(taps, ({ weight }) => weight);
  const ends = Array.from(
    { length: SECTORS },
    (_, sector) => taps.filter((tap) => tap.sector <= sector).length,
  );
  const totals = ends.map((end, sector) =>
    taps.slice(sector ? ends[sector - 1] : 0, end).reduce((sum, { weight }) => sum + weight, 0),
  );
  const result = colours.slice();
  const margin = Math.ceil(radius);
  for (let y = margin; y < height - margin; y++) {
    for (let x = margin; x < width - margin; x++) {
      const at = (y * width + x) * 3;
      let red = 0;
      let green = 0;
      let blue = 0;
      let total = 0;
      let tap = 0;
      for (let sector = 0; sector < SECTORS; sector++) {
        let r = 0;
        let g = 0;
        let b = 0;
        let squares = 0;
        for (const end = ends[sector]; tap < end; tap++) {
          const from = at + shifts[tap];
          const weight = weights[tap];
          const [own_r, own_g, own_b] = [colours[from], colours[from + 1], colours[from + 2]];
          r += own_r * weight;
          g += own_g * weight;
          b += own_b * weight;
          squares += (own_r * own_r + own_g * own_g + own_b * own_b) * weight;
        }
        const share = 1 / totals[sector];
        r *= share;
        g *= share;
        b *= share;
        const unrest = Math.max(0, squares * share - r * r - g * g - b * b) * SHARPNESS;
        const strength = Math.max(1e-6, 1 / (1 + unrest ** 4 * 1e4));
        red += r * strength;
        green += g * strength;
        blue += b * strength;
        total += strength;
      }
      result[at] = red / total;
      result[at + 1] = green / total;
      result[at + 2] = blue / total;
    }
  }
  return { width, height, colours: result };
}
