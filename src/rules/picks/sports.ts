interface PicksSport {
  name: string;
  /** The order in which players and legs are listed. */
  positions: readonly string[];
  /** How far ahead its games are listed before they have lines. */
  daysAhead: number;
}

const FOOTBALL_POSITIONS = ['QB', 'RB', 'WR', 'TE', 'K'];
const BASKETBALL_POSITIONS = ['PG', 'SG', 'SF', 'PF', 'C', 'G', 'F'];

/** The sports with picks, in the order in which they are offered. */
const PICKS_SPORTS: Readonly<Record<string, PicksSport>> = {
  nfl: { name: 'NFL', positions: FOOTBALL_POSITIONS, daysAhead: 7 },
  nba: { name: 'NBA', positions: BASKETBALL_POSITIONS, daysAhead: 2 },
  cfb: { name: 'CFB', positions: FOOTBALL_POSITIONS, daysAhead: 7 },
  cbb: { name: 'CBB', positions: BASKETBALL_POSITIONS, daysAhead: 1 },
  mlb: {
    name: 'MLB',
    positions: ['SP', 'RP', 'C', '1B', '2B', '3B', 'SS', 'LF', 'CF', 'RF', 'OF', 'DH'],
    daysAhead: 2,
  },
  nhl: { name: 'NHL', positions: ['C', 'LW', 'RW', 'W', 'D', 'G'], daysAhead: 2 },
};

const SPORTS = Object.keys(PICKS_SPORTS);

export const getSquadSports = (): readonly string[] => SPORTS;

export const getSportText = (sport: string) => PICKS_SPORTS[sport]?.name ?? sport.toUpperCase();

export const daysAdvancedToShowGamesWithoutLines = (sport: string) =>
  PICKS_SPORTS[sport]?.daysAhead ?? 0;

/** From 1 on; nothing for a position that the sport doesn't rank. */
export function getPositionRank(sport = '', position = ''): number | undefined {
  const place = PICKS_SPORTS[sport]?.positions.indexOf(position) ?? -1;
  return place < 0 ? undefined : place + 1;
}
