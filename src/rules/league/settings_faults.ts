import { WAIVER_TYPE } from '@/constants/league';
import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { isFantasyScoringSupportedForSport } from '@/constants/sports';
import { leagueSettings } from '@/core/localisation/texts/league_settings/en';
import { getTotalWeeksForLeague } from '../playoffs';
import type { LeagueRules } from './types';

export const LONGEST_LEAGUE_NAME = 50;

type NameTexts = Readonly<typeof leagueSettings.validate.leagueName>;

function findNameFault(name: string, texts: NameTexts): string | undefined {
  const { length } = name.trim();
  if (!length) return texts.none;
  return length > LONGEST_LEAGUE_NAME ? texts.tooLong : undefined;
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

/** Why a league can't be saved as it is, in words for its commissioner. */
export const findSettingsFault = (
  league: LeagueRules & { name: string },
  nameTexts: NameTexts = leagueSettings.validate.leagueName,
): string | undefined =>
  findNameFault(league.name, nameTexts) ?? findPlayoffFault(league) ?? findBudgetFault(league);
