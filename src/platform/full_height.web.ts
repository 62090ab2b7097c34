/** The window's height with what a keyboard covers. Browsers tell only how much is left in sight. */
export const toFullHeight = (height: number): number =>
  Math.max(height, document.documentElement.clientHeight);
