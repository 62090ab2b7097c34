export const LEAGUE_OF_LEGENDS_SPORTS = ['lcs', 'lec', 'lck', 'vcs', 'cblol'] as const;

export function isLeagueOfLegends(sport: string | undefined): boolean {
  return LEAGUE_OF_LEGENDS_SPORTS.some((known) => known === sport);
}
