/** Left free below the lowest value and above the highest, in points. */
const MARGIN = 2;

/** How high a value stands among those of a chart, from 0 to 1. No chart reaches below nought. */
export function getChartScale(values: readonly number[]) {
  const low = Math.max(0, Math.min(...values) - MARGIN);
  const high = Math.max(0, ...values) + MARGIN;
  return { low, high, shareOf: (value: number) => Math.max(0, (value - low) / (high - low)) };
}
