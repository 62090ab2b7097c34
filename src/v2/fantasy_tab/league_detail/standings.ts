import type { Roster } from '@/state/league';

/** A season's points: the server keeps the hundredths apart. */
export const getPointsFor = ({ settings }: Roster) =>
  (settings?.fpts ?? 0) + (settings?.fpts_decimal ?? 0) / 100;
