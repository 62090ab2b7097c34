/** The window's height with what a keyboard covers. Phones count that in. */
export const toFullHeight = (height: number): number => height;
