// The points of rage that a stack needs for each level.
const least_points = [200, 500, 1000];

/** Returns the level of rage, 0 to 3. */
export const rage_level = (points: number): number => least_points.filter((least) => points >= least).length;

/** Returns the points needed for the next level, or for the last one when that has been reached. */
export const next_rage_level = (points: number): number =>
  least_points.find((least) => points < least) ?? least_points.at(-1)!;
