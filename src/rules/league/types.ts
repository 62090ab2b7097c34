type Numbers = Readonly<Partial<Record<string, number>>>;

/** What the rules read of a league's record. */
export interface LeagueRules {
  sport: string;
  season: string;
  season_type?: string;
  status: string;
  previous_league_id?: string | null;
  roster_positions?: readonly string[];
  settings: Numbers;
  scoring_settings?: Numbers;
}
