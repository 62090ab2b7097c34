export const LEAGUE_OF_LEGENDS_SPORTS = ['lcs', 'lec', 'lck', 'vcs', 'cblol'] as const;

export function isLeagueOfLegends(sport: string | undefined): boolean {
  return LEAGUE_OF_LEGENDS_SPORTS.some((known) => known === sport);
}

export const isCollege = (sport: string | undefined) => sport === 'cfb' || sport === 'cbb';

export const isFootball = (sport: string | undefined) => sport === 'nfl' || sport === 'cfb';

export const isBasketball = (sport: string | undefined) => sport === 'nba' || sport === 'cbb';

/** The sports of the scores, in the order that counts while nothing else decides. */
export const SCORE_SPORTS: readonly string[] = ['nfl', 'nba', 'mlb', 'cfb', 'cbb'];

/** Leagues in which people pick the winners of a tournament in place of running a team. */
export function isBracketLeague(sport: string | undefined, seasonType?: string): boolean {
  return sport === 'cbb' || (isLeagueOfLegends(sport) && seasonType === 'post');
}

export function isFantasyScoringSupportedForSport(sport: string | undefined): boolean {
  return sport === 'nfl' || sport === 'nba';
}

/** A table with a row for each League of Legends competition, to be spread among other sports. */
export function forEachCompetition<Row>(
  getRow: (competition: string) => Row,
): Record<(typeof LEAGUE_OF_LEGENDS_SPORTS)[number], Row> {
  const rows = LEAGUE_OF_LEGENDS_SPORTS.map((competition) => [competition, getRow(competition)]);
  return Object.fromEntries(rows);
}

/** The app has no row for every sport that the server knows: readers bear a missing one. */
export type BySport<Row> = Readonly<Partial<Record<string, Row>>>;

export enum EGameType {
  DAILY_DRAFTS = 'daily_drafts',
  FANTASY = 'fantasy',
  OVER_UNDER = 'over_under',
}
