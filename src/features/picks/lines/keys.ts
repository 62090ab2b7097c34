/** The game whose lines are meant. */
export interface GameName {
  sport: string;
  season: string;
  seasonType: string;
  gameId: string;
}

const inSeason = ({ sport, season, seasonType }: Omit<GameName, 'gameId'>) => [
  sport,
  seasonType,
  season,
];

/** The keys of the picks in the query cache; live updates and queries share them. */
export const Keys = {
  /** What all of them begin with. */
  getAllKey: () => ['picks'],
  getLinesForSportKey: (sport: string) => ['picks', 'lines', sport],
  getLinesForFirstSportKey: () => ['picks', 'lines_of_first_sport'],
  getInGameLineGroupsForGameKey: (game: GameName) => [
    'picks',
    'in_game',
    ...inSeason(game),
    game.gameId,
  ],
  getLineRostersKey: (game: GameName) => ['picks', 'line_rosters', ...inSeason(game), game.gameId],
  getOverUnderPickPercentagesByDateKey: (
    sport: string,
    seasonType: string,
    season: string,
    date: string,
  ) => ['picks', 'shares', sport, seasonType, season, 'date', date],
  getOverUnderPickPercentagesByWeekKey: (
    sport: string,
    seasonType: string,
    season: string,
    week: number,
  ) => ['picks', 'shares', sport, seasonType, season, 'week', week],
  getMyPromoLinesMapKey: () => ['picks', 'my_promotions'],
  getActivePromoLinesKey: () => ['picks', 'promoted_lines'],
};
