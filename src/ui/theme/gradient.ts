/** Start and end colour of a linear gradient. */
export type Gradient = readonly [string, string];

/** Where a gradient starts or ends, from 0 to 1 along each side of its box. */
export interface GradientPoint {
  x: number;
  y: number;
}
