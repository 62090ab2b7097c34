import { WAIVER_TYPE } from '@/constants/league';
import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { isFantasyScoringSupportedForSport } from '@/constants/sports';
import { leagueSettings } from '@/core/localisation/texts/league_settings/en';
import { getTotalWeeksForLeague, isInPlayoffs } from '../playoffs';
import { checkIsBeforeSeason } from './league_checks';
import type { LeagueRules } from './types';

export const LONGEST_LEAGUE_NAME = 50;

type NameTexts = Readonly<typeof leagueSettings.validate.leagueName>;

function findNameFault(name: string, texts: NameTexts): string | undefined {
  const { length } = name.trim();
  if (!length) return texts.none;
  return length > LONGEST_LEAGUE_NAME ? texts.tooLong : undefined;
}

const PLAYOFF_SETTINGS = [
  'playoff_week_start',
  'playoff_teams',
  'playoff_round_type',
  'playoff_seed_type',
  'playoff_type',
] as const;

type Playoffs = Pick<LeagueRules, 'status' | 'settings'>;

/** Once the playoffs have begun, other settings would give their rounds other results. */
export const arePlayoffsFixed = (league: Playoffs) => {
  // A league can go back to a draft in mid-season.
  const hasBegun = !checkIsBeforeSeason(league) || !!league.settings.last_scored_leg;
  return hasBegun && isInPlayoffs(league.settings);
};

function findLatePlayoffFault(next: Playoffs, held: Playoffs): string | undefined {
  const isChanged = PLAYOFF_SETTINGS.some((key) => {
    const value = held.settings[key];
    return value !== undefined && value !== next.settings[key];
  });
  return isChanged && (arePlayoffsFixed(held) || arePlayoffsFixed(next))
    ? 'Sorry, playoffs can only be changed before they begin.'
    : undefined;
}

function findPlayoffFault({ sport, season, settings }: LeagueRules): string | undefined {
  const { playoff_week_start: start, playoff_teams: teams, playoff_round_type: type } = settings;
  const weeks = getFantasyNumWeeksForSport(sport, season);
  if (!start || !weeks || !isFantasyScoringSupportedForSport(sport)) return undefined;
  if (start === weeks - 1 && teams !== 4)
    return `Sorry, only 4 team playoffs may begin on Week ${start}.`;
  return getTotalWeeksForLeague(sport, start, teams, type, season) > weeks
    ? 'Sorry, you must start your playoffs earlier.'
    : undefined;
}

/** What is wrong with the money for claims. */
export function findBudgetFault({ settings }: Pick<LeagueRules, 'settings'>): string | undefined {
  const { waiver_type: type, waiver_budget: budget = 0, waiver_bid_min: least = 0 } = settings;
  if (type !== WAIVER_TYPE.FAAB) return undefined;
  if (!(budget >= 0 && least >= 0)) return 'Invalid entry';
  return least > budget ? 'Minimum bid cannot be greater than the budget' : undefined;
}

/** Why a league can't be saved as it is, in words for its commissioner. `held` is how it stands. */
export const findSettingsFault = (
  league: LeagueRules & { name: string },
  held: Playoffs = league,
  nameTexts: NameTexts = leagueSettings.validate.leagueName,
): string | undefined =>
  findNameFault(league.name, nameTexts) ??
  findLatePlayoffFault(league, held) ??
  findPlayoffFault(league) ??
  findBudgetFault(league);
