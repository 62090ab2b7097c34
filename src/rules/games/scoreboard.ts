import type { FieldPosition } from '@/core/services';
import type { TeamOfGame } from './sides';

interface Venue {
  name?: string;
  city?: string;
  state?: string;
  /** "outdoor", "dome" or "retractable_dome". */
  type?: string;
}

interface EverySport {
  /** The team's letters, or a record of the team in this game. */
  home_team?: string | TeamOfGame;
  away_team?: string | TeamOfGame;
  home_score?: number;
  away_score?: number;
  home_points?: number;
  away_points?: number;
  home_record?: string;
  away_record?: string;
  /** A college team's place in the poll; 0 is none. */
  home_rank?: number;
  away_rank?: number;
  /** The provider's own word: "time-tbd", "halftime", "wdelay", "if-necessary", "closed", … */
  status?: string;
  /** The start; without a zone, in US Eastern time. */
  scheduled?: string;
  date_time?: string;
  has_started?: boolean;
  is_in_progress?: boolean;
  is_over?: boolean;
  canceled?: boolean;
  channel?: string;
  venue?: Venue;
  stadium_details?: Venue;
  forecast_description?: string;
  /** Degrees Fahrenheit. */
  forecast_temp_low?: number;
  forecast_temp_high?: number;
  forecast_wind_speed?: number;
}

/** Numbers go on counting in overtime. A clock reads "00:00" at the end of a period. */
interface Periods {
  /** "1" to "5", or a word such as "HALF". */
  quarter?: string;
  quarter_num?: number;
  /** Of college basketball. */
  half?: number;
  /** Of hockey. */
  period?: number;
  is_overtime?: boolean;
  time_remaining?: string;
  /** Basketball's and hockey's word for the time remaining. */
  clock?: string;
}

type PointsByQuarter = Partial<
  Record<`${'home' | 'away'}_score_${`quarter${1 | 2 | 3 | 4}` | 'overtime'}`, number>
>;

interface Football extends FieldPosition, PointsByQuarter {
  red_zone?: boolean;
  /** Of the three that a team has in each half. */
  home_timeouts_remaining?: number;
  away_timeouts_remaining?: number;
}

interface Baseball {
  current_inning?: number;
  /** "T", "M" or "B": top, middle or bottom. */
  current_inning_half?: string;
  current_outs?: number;
  current_balls?: number;
  current_strikes?: number;
  current_runners?: readonly { starting_base?: number | null; ending_base?: number | null }[];
  current_inning_hitter?: string;
}

/** How a game stands: the `metadata` of its record. A newer one replaces it whole. */
export interface Scoreboard extends EverySport, Periods, Football, Baseball {}
