import type { Roster } from '@/state/league';

const share = ({ settings }: Roster) => {
  const { wins = 0, losses = 0, ties = 0 } = settings ?? {};
  const games = wins + losses + ties;
  return games ? (wins + ties / 2) / games : 0;
};

/** A season's points: the server keeps the hundredths apart. */
export const getPointsFor = ({ settings }: Roster) =>
  (settings?.fpts ?? 0) + (settings?.fpts_decimal ?? 0) / 100;

/** Best record first; points decide between equal records. */
export const rankRosters = (rosters: readonly Roster[]): Roster[] =>
  [...rosters].sort(
    (first, second) => share(second) - share(first) || getPointsFor(second) - getPointsFor(first),
  );
