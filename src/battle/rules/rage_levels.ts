// From how many points of rage on a stack reaches each level.
const least_points = [200, 500, 1000];

/** 0 to 3. */
export const rage_level = (points: number): number => least_points.filter((least) => points >= least).length;

/** The points of the next level; there is none above the last. */
export const next_rage_level = (points: number): number =>
  least_points.find((least) => points < least) ?? least_points.at(-1)!;
