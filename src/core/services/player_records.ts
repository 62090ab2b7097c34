export interface Player {
  /** For a team's defence this is the team's abbreviation. */
  player_id: string;
  sport?: string;
  first_name?: string | null;
  last_name?: string | null;
  position?: string | null;
  /** Positions that he may fill; the first one is shown. */
  fantasy_positions?: readonly string[] | null;
  /** Missing for a free agent. */
  team?: string | null;
  number?: number | null;
  age?: number | null;
  height?: string | null;
  weight?: string | null;
  years_exp?: number | null;
  college?: string | null;
  status?: string | null;
  active?: boolean | null;
  injury_status?: string | null;
  injury_start_date?: string | null;
  injury_notes?: string | null;
  injury_body_part?: string | null;
  metadata?: Readonly<Record<string, string>> | null;
}

export type StatCategory = 'stat' | 'proj';

/** A player's statistics or projection for one week, one game or one season. */
export interface PlayerStatLine {
  player_id: string;
  player?: Player | null;
  category?: StatCategory;
  sport: string;
  season: string;
  season_type: string;
  week?: number | null;
  game_id?: string | null;
  date?: string | null;
  team?: string | null;
  opponent?: string | null;
  company?: string | null;
  stats: Readonly<Record<string, number>>;
}

/** Position → the ids of a team's players, the first choice first. */
export type DepthChart = Readonly<Record<string, readonly string[]>>;
