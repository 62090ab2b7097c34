/** The places from which an upsell or a contest's entry starts, as events name them. */
export const AnalyticsSources = {
  PicksUpsellSource: {
    Matchup: 'Matchup',
    Team: 'Team',
    Summary: 'Summary',
    Gamelog: 'Gamelog',
    Scores: 'Scores',
  },
  DailyDraftUpsellSource: { Team: 'Team', Summary: 'Summary', Gamelog: 'Gamelog' },
  ContestEntryAddPlayerSource: {
    Lobby: 'Lobby',
    Expanded: 'Expanded',
    Entries: 'Entries',
    Chat: 'Chat',
    PromoBanner: 'Promo Banner',
    PlayerCard: 'Player Card',
  },
} as const;
