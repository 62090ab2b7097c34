import type { LeagueSettings } from '@/constants/league_defaults';
import type { Player } from '@/core/services';

type Numbers = Readonly<Partial<Record<string, number>>>;
type Texts = Readonly<Partial<Record<string, string>>>;
type Ids = readonly string[] | null;

export type { LeagueSettings };

/** What the rules read of a league's record. */
export interface LeagueRules {
  sport: string;
  season: string;
  season_type?: string;
  status: string;
  previous_league_id?: string | null;
  roster_positions?: readonly string[];
  settings: LeagueSettings;
  scoring_settings?: Numbers;
  metadata?: Texts | null;
}

/** Of a member's. */
export interface MemberRules {
  user_id: string;
  display_name?: string | null;
  avatar?: string | null;
  metadata?: Texts | null;
}

/** Of a roster's. */
export interface RosterRules {
  roster_id: number;
  owner_id?: string | null;
  players?: Ids;
  starters?: Ids;
  reserve?: Ids;
  taxi?: Ids;
  player_map?: Readonly<Record<string, Player>> | null;
  settings?: Numbers | null;
}

/** Of a roster's side of a matchup. */
export interface LegRules
  extends Pick<RosterRules, 'roster_id' | 'players' | 'starters' | 'player_map'> {
  matchup_id?: number | null;
  points?: number | null;
  proj_points?: number | null;
  max_points?: number | null;
  custom_points?: number | null;
}

/** What somebody decides about a league that he creates. The sport's usual rules do the rest. */
export interface LeagueChoices {
  sport: string;
  season: string;
  seasonType?: string;
  name?: string;
  /** A `LEAGUE_TYPE`. */
  type?: number;
  numTeams?: number;
  isBestball?: boolean;
  /** Of a basketball league. */
  gameMode?: number;
  metadata?: Readonly<Record<string, string>>;
}

/** A league whose rules a new one takes over. */
export interface CopiedLeague extends LeagueRules {
  league_id: string;
  avatar?: string | null;
}

/** What a new league is made from. */
export interface LeagueTemplate {
  sport: string;
  seasonType: string;
  season: string;
  name: string;
  avatarUrl?: string;
  rosterPositions: readonly string[];
  scoringSettingsMap: Readonly<Record<string, number>>;
  settingsMap: LeagueSettings;
  metadataMap?: Readonly<Record<string, string>>;
  /** A draft that has been prepared for the league. */
  draftId?: string;
}
