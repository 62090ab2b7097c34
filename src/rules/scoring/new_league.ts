/*
 * Works out everything a new league is created with: roster places, scoring, settings and
 * metadata. A copied league takes its rules from the other one; otherwise sport and season type
 * decide between a squad, a bracket pool and a league with teams. Each of these plans is a partial
 * record that is laid over the basic choices, so whatever it names wins.
 */
import { BRACKET_RALLY_TYPE, LEAGUE_TYPE } from '@/constants/league';
import {
  DEFAULT_DYNASTY_ROSTER_POSITIONS,
  DEFAULT_ROSTER_POSITIONS,
  GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT,
  type LeagueSettings,
} from '@/constants/league_defaults';
import { isBracketLeague, isFantasyScoringSupportedForSport } from '@/constants/sports';
import { type CopiedLeague, carryRules, type LeagueChoices, type LeagueTemplate } from '../league';
import { getDefaultsOfRows } from './row';
import { POINTS_PER_RECEPTION, SCORING_SETTINGS } from './settings';

type Numbers = Readonly<Record<string, number>>;

/** The scoring that a new league starts from. It is a fresh record: the caller may change it. */
export function defaultLeagueScoringSettings(
  scoringType = 'ppr',
  sport = 'nfl',
  isDailyDraft = false,
): Record<string, number> {
  const rows = SCORING_SETTINGS[sport === 'nba' && isDailyDraft ? 'nba_dfs' : sport];
  // Sports without catches must pass an empty scoring type, since the default 'ppr' would add a
  // value for them. The check against undefined lets a 0 replace the row's own default.
  const rec = POINTS_PER_RECEPTION[scoringType];
  return { ...getDefaultsOfRows(rows ?? []), ...(rec !== undefined && { rec }) };
}

const FEWEST_TEAMS = 4;
const BEST_BALL = { best_ball: 1, disable_adds: 1, disable_trades: 1 };

/** So few teams have no use for a longer playoff: it starts a week later. */
function fitPlayoffs({ playoff_teams: teams = 0, playoff_week_start: start }: LeagueSettings) {
  // Playoffs that are small enough, or not set, stay as they are.
  if (teams <= FEWEST_TEAMS) return {};
  // Six teams from week 15 become four from week 16. Without a starting week none is added.
  return { playoff_teams: FEWEST_TEAMS, ...(start && { playoff_week_start: start + 1 }) };
}

function planSettings(choices: LeagueChoices): LeagueSettings {
  const { sport, season, seasonType, numTeams, type, isBestball, gameMode } = choices;
  const usual = GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT(sport, season, seasonType, type);
  // Later entries win, so best ball closes adds and trades whatever the sport's defaults say. A
  // missing or zero number of teams keeps the usual one. The game mode is tested by its type
  // because 0 is a valid mode.
  return {
    ...usual,
    ...(numTeams && { num_teams: numTeams }),
    ...(isFantasyScoringSupportedForSport(sport) && {
      type: type ?? LEAGUE_TYPE.REDRAFT,
      pick_trading: 1,
      ...(numTeams === FEWEST_TEAMS && fitPlayoffs(usual)),
    }),
    ...(isBestball && BEST_BALL),
    ...(sport === 'nba' && typeof gameMode === 'number' && { game_mode: gameMode }),
  };
}

const ANY_NUMBER_OF_ENTRIES = 10_000;
const LARGEST_SQUAD = 100;
/** What right picks of the playoffs earn, round by round. */
export const LOL_POOL_SCORING: Readonly<Record<string, number>> = {
  round_1_pts: 1,
  round_2_pts: 2,
  round_3_pts: 4,
  round_4_pts: 8,
};

/**
 * The number of teams and the best ball choice have no effect on a pool. It takes entries from
 * everyone, one per person.
 */
function planPool({ sport }: LeagueChoices) {
  const isCollege = sport === 'cbb';
  return {
    seasonType: 'post',
    rosterPositions: [],
    scoringSettingsMap: isCollege ? defaultLeagueScoringSettings('', sport) : LOL_POOL_SCORING,
    settingsMap: {
      num_teams: ANY_NUMBER_OF_ENTRIES,
      max_rosters: 1,
      ...(isCollege && { type: BRACKET_RALLY_TYPE.CLASSIC }),
    },
  };
}

/**
 * Replaces even the season that was chosen. Every squad's plan holds these same inner records, so
 * copy them before changing anything.
 */
const SQUAD = {
  season: 'lounge',
  seasonType: 'lounge',
  rosterPositions: [],
  scoringSettingsMap: {},
  settingsMap: { num_teams: LARGEST_SQUAD },
};

function planTeams(choices: LeagueChoices) {
  const { sport, type } = choices;
  const isDynasty = type === LEAGUE_TYPE.DYNASTY;
  const slots = isDynasty ? DEFAULT_DYNASTY_ROSTER_POSITIONS : DEFAULT_ROSTER_POSITIONS;
  return {
    rosterPositions: slots[sport] ?? [],
    scoringSettingsMap: defaultLeagueScoringSettings(sport === 'nfl' ? 'ppr' : '', sport),
    settingsMap: planSettings(choices),
  };
}

/**
 * The id is written last, so it replaces one that the copied league may carry from its own
 * copying.
 */
function planCopy(copied: CopiedLeague) {
  const { settings, metadata } = carryRules(copied);
  return {
    seasonType: copied.season_type ?? 'regular',
    avatarUrl: copied.avatar ?? undefined,
    rosterPositions: copied.roster_positions ?? [],
    scoringSettingsMap: { ...copied.scoring_settings } as Numbers,
    settingsMap: settings,
    metadataMap: { ...metadata, copy_from_league_id: copied.league_id },
  };
}

/**
 * The lounge is settled first and never reaches the bracket check, which sees the season type as
 * chosen, undefined included.
 */
function planFromScratch(choices: LeagueChoices) {
  if (choices.sport === 'lounge') return SQUAD;
  return isBracketLeague(choices.sport, choices.seasonType)
    ? planPool(choices)
    : planTeams(choices);
}

/** All that makes up a new league. One that is copied gives its rules whole, best ball or not. */
export function planLeague(choices: LeagueChoices, copied?: CopiedLeague): LeagueTemplate {
  // These defaults fill only the basic record; the plans get the choices untouched. A copy's
  // season type and metadata replace the chosen ones entirely.
  const { sport, season, seasonType = 'regular', name = 'My League', metadata } = choices;
  return {
    sport,
    season,
    seasonType,
    name,
    metadataMap: metadata,
    ...(copied ? planCopy(copied) : planFromScratch(choices)),
  };
}
