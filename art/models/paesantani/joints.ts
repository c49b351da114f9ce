// Where the peasant's joints are as he is painted, at the size of any man. The near leg stands in front.
import type { Point } from '../../tools/shapes.ts';

export const HIP: Point = [4, -84];
export const KNEE: Point = [30, -55];
export const ANKLE: Point = [31.5, -11];
export const FAR_HIP: Point = [4, -84];
export const FAR_KNEE: Point = [-14, -52];
export const FAR_ANKLE: Point = [-37, -16];
export const SHOULDER: Point = [-3, -130];
export const ELBOW: Point = [-17, -100];
export const HAND: Point = [20, -99];
export const FAR_SHOULDER: Point = [30, -130];
export const FAR_ELBOW: Point = [58, -106];
export const FAR_HAND: Point = [49, -133];
