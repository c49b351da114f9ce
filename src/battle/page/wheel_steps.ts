/** How far a mouse wheel turns in one step, at least, in each unit that browsers use: pixels, lines and pages. */
const least_step = [50, 3, 1];

/**
 * Returns by how many steps a wheel has turned, from -1 to 1; a fast turn counts as one step. Below 0 it turns up. A
 * touchpad sends many small parts of a step.
 */
export const wheel_steps = ({ deltaMode, deltaY }: WheelEvent): number =>
  Math.max(-1, Math.min(1, deltaY / least_step[deltaMode]));
