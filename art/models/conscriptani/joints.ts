// The points at which the recruit's limbs bend, in the units that he is drawn in.
import type { Point } from '../../tools/shapes.ts';

export const SHOULDER: Point = [-4, -134];
export const ELBOW: Point = [-31, -113];
export const HAND: Point = [-7, -93];
export const FAR_SHOULDER: Point = [28, -134];
export const FAR_ELBOW: Point = [44, -112];
export const FAR_HAND: Point = [50, -121];
export const HIP: Point = [0, -84];
export const KNEE: Point = [-21, -50];
export const ANKLE: Point = [-44, -17];
export const FAR_HIP: Point = [14, -84];
export const FAR_KNEE: Point = [37, -56];
export const FAR_ANKLE: Point = [39, -19];
