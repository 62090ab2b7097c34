/*
 * Works out what a new league starts with: its roster slots and its numeric settings, by sport and
 * league type. Settings are layered by spreading objects, from a base for every sport through
 * redraft to the sport's own and then dynasty, and the later layer wins. League of Legends builds
 * its settings in a function instead, because they depend on the competition and season.
 */
import { LEAGUE_TYPE, LOL_TYPE, WAIVER_TYPE } from './league';
import { getFantasyNumWeeksForSport } from './seasons';
import { type BySport, forEachCompetition, isLeagueOfLegends } from './sports';

/** What a league's settings can hold beyond those that a new league starts with. */
type LaterSetting =
  | 'leg'
  | 'last_scored_leg'
  | 'best_ball'
  | 'divisions'
  | 'waiver_bid_min'
  | 'waiver_clears_at'
  | 'veto_auto_poll'
  | 'veto_votes_needed'
  | 'veto_show_votes'
  | 'max_rosters'
  | 'hide_final_pick'
  | 'taxi_allow_vets'
  | 'daily_waivers_days'
  | 'waiver_after_game_start'
  | 'is_public'
  | `reserve_allow_${'cov' | 'dnr' | 'doubtful' | 'dtd' | 'na' | 'out' | 'sus'}`
  | `position_limit_${string}`;

/**
 * Drawn from the default objects themselves, so a setting added to one of them becomes a valid
 * name without an edit here.
 */
export type LeagueSettingName =
  | keyof typeof BASKETBALL
  | keyof typeof FOOTBALL
  | keyof typeof DYNASTY
  | keyof ReturnType<typeof getLolSettings>
  | LaterSetting;

/** A number each. One that is missing counts as its row in the settings says: mostly as off. */
export type LeagueSettings = Readonly<Partial<Record<LeagueSettingName, number>>>;

/**
 * Splits the starters on single spaces and adds the bench as `BN`: football's 9 starters and 6
 * bench slots make 15, and hence 15 draft rounds. A bench of 0 adds nothing.
 */
const slots = (starters: string, bench: number): readonly string[] => [
  ...starters.split(' '),
  ...Array<string>(bench).fill('BN'),
];

/** A new league's first draft has as many rounds as it has slots. */
export const DEFAULT_ROSTER_POSITIONS: BySport<readonly string[]> = {
  nfl: slots('QB RB RB WR WR TE FLEX K DEF', 6),
  nba: slots('PG SG G SF PF F C UTIL UTIL', 5),
  ...forEachCompetition(() => slots('TOP JUN MID ADC SUP', 0)),
  cbb: [],
  lounge: [],
};

/**
 * Replaces the football and basketball rosters, now 25 and 20 slots long; other sports keep the
 * ones above.
 */
export const DEFAULT_DYNASTY_ROSTER_POSITIONS: BySport<readonly string[]> = {
  ...DEFAULT_ROSTER_POSITIONS,
  nfl: slots('QB RB RB WR WR WR TE FLEX FLEX', 16),
  nba: slots('PG SG G SF PF F C UTIL UTIL', 11),
};

const EVERY_SPORT = {
  waiver_day_of_week: 1,
  waiver_clear_days: 1,
  waiver_type: WAIVER_TYPE.ROLLING,
  waiver_budget: 100,
  daily_waivers: 0,
  daily_waivers_hour: 0,
  trade_review_days: 2,
  playoff_round_type: 0,
  playoff_seed_type: 0,
  playoff_type: 0,
  capacity_override: 0,
  league_average_match: 0,
  reserve_slots: 0,
  trade_deadline: 99,
  pick_trading: 0,
  max_keepers: 1,
  draft_rounds: 3,
  offseason_adds: 0,
  bench_lock: 0,
  disable_adds: 0,
  disable_trades: 0,
  commissioner_direct_invite: 0,
};

const REDRAFT = { ...EVERY_SPORT, type: LEAGUE_TYPE.REDRAFT, num_teams: 10, playoff_teams: 6 };
/**
 * The spread must come first, or the base's waiver day and clear days of 1 would overwrite the 2s.
 */
const FOOTBALL = {
  ...REDRAFT,
  playoff_week_start: 15,
  waiver_day_of_week: 2,
  waiver_clear_days: 2,
};
const BASKETBALL = { ...REDRAFT, playoff_week_start: 21, game_mode: 1 };

/**
 * Holds just what dynasty changes or adds. Spread last over a sport's settings, it turns `type` to
 * 2 and `reserve_slots` from 0 to 2, while `num_teams` stays 10.
 */
const DYNASTY = {
  type: LEAGUE_TYPE.DYNASTY,
  waiver_type: WAIVER_TYPE.FAAB,
  pick_trading: 1,
  offseason_adds: 1,
  reserve_slots: 2,
  taxi_slots: 2,
  taxi_years: 1,
  taxi_deadline: 4,
};

function getLolSettings(competition: string, season?: string) {
  // Playoffs start one week before the season's last number: 9 weeks give 8. With no known count
  // the fallback of 1 gives 0.
  return {
    ...EVERY_SPORT,
    type: LOL_TYPE.DOUBLE_PICK,
    num_teams: competition === 'vcs' || competition === 'cblol' ? 6 : 8,
    playoff_week_start: (getFantasyNumWeeksForSport(competition, season) ?? 1) - 1,
    playoff_teams: 4,
    balanced_trades: 1,
    disable_trades: 1,
    disable_auto_picks: 0,
    match_balance_type: 0,
    disable_fast_five: competition === 'lcs' ? 0 : 1,
  };
}

export const DEFAULT_LEAGUE_SETTINGS: BySport<LeagueSettings> = {
  nfl: FOOTBALL,
  nba: BASKETBALL,
  ...forEachCompetition(getLolSettings),
};

export const DEFAULT_DYNASTY_LEAGUE_SETTINGS: BySport<LeagueSettings> = {
  ...DEFAULT_LEAGUE_SETTINGS,
  nfl: { ...FOOTBALL, ...DYNASTY },
  nba: { ...BASKETBALL, ...DYNASTY },
};

/** The settings that a new league starts from; none for pools and squads, which have no teams. */
export function GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT(
  sport: string,
  season?: string,
  _seasonType?: string,
  leagueType?: number,
): LeagueSettings {
  // Comes before the tables so that `season` can count; `leagueType` has no effect here.
  if (isLeagueOfLegends(sport)) return getLolSettings(sport, season);
  const isDynasty = leagueType === LEAGUE_TYPE.DYNASTY;
  // A sport without a row gets an empty object, so callers can read settings without a null check.
  return (isDynasty ? DEFAULT_DYNASTY_LEAGUE_SETTINGS : DEFAULT_LEAGUE_SETTINGS)[sport] ?? {};
}
