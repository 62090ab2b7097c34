/** The polynomial of Zelen and Severo, from the highest power down; off by less than 1e-7. */
const COEFFICIENTS = [1.330274429, -1.821255978, 1.781477937, -0.356563782, 0.31938153];

/** The chance that a normally spread value lies below its mean plus so many standard deviations. */
export function getNormalShare(deviations: number): number {
  if (deviations === 0) return 0.5;
  const t = 1 / (1 + 0.2316419 * Math.abs(deviations));
  const density = Math.exp(-(deviations ** 2) / 2) / Math.sqrt(2 * Math.PI);
  const tail = density * COEFFICIENTS.reduce((sum, coefficient) => (sum + coefficient) * t, 0);
  return deviations > 0 ? 1 - tail : tail;
}
