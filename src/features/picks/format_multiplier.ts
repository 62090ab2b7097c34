/** "1.85x"; a dash while it isn't known. */
export const formatMultiplier = (multiplier: number | string | null | undefined, unit = 'x') =>
  Number(multiplier) > 0 ? `${Number(multiplier)}${unit}` : '-';
