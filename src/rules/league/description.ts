/*
 * Puts a league's rules into words for people and into ranking suffixes for lookups. Both start
 * from the same settings and scoring but treat them separately: the description joins whichever
 * words apply, while the suffix is one choice made in a fixed order of precedence.
 */
import { LEAGUE_TYPE } from '@/constants/league';
import { isLeagueOfLegends } from '@/constants/sports';
import { upperFirst } from '@/utils/text';
import { isIdpLeague } from './slots';
import type { LeagueRules } from './types';

/**
 * Redraft is left out on purpose: a description then omits it, while the type text falls back to
 * it.
 */
const TYPE_NAMES: Record<number, string | undefined> = {
  [LEAGUE_TYPE.KEEPER]: 'Keeper',
  [LEAGUE_TYPE.DYNASTY]: 'Dynasty',
};

export const getLeagueTypeText = (type: number = LEAGUE_TYPE.REDRAFT): string =>
  TYPE_NAMES[type] ?? 'Redraft';

const FIXED_DESCRIPTIONS: Record<string, string | undefined> = {
  cbb: 'Bracket Rally Pool',
  lounge: 'SQUAD',
};

function describeScoring({ sport, scoring_settings: scoring }: LeagueRules): string {
  if (sport !== 'nfl') return '';
  const { rec = 0, rec_10_19: longCatch = 0 } = scoring ?? {};
  // Half a point per catch has its own name; other values that are not 0 read as PPR. Longer
  // catches matter only when the plain catch scores nothing.
  if (rec) return rec === 0.5 ? 'Half-PPR' : 'PPR';
  return longCatch > 0 ? 'Tiered-PPR' : 'Standard';
}

/**
 * Entries may be false, empty or undefined; the caller drops those before joining, so a plain
 * redraft league leaves no gap.
 */
function listWords(league: LeagueRules, hideLeagueType: boolean): unknown[] {
  const { sport, season, season_type, settings } = league;
  if (isLeagueOfLegends(sport)) {
    // A season such as "2021-spring" carries its split after the dash; without one the split is
    // empty and drops out.
    const [year, split = ''] = season.split('-');
    return [year, upperFirst(split), sport.toUpperCase(), season_type === 'post' && 'Pick’em Pool'];
  }
  const { num_teams: teamCount = 'X', type = LEAGUE_TYPE.REDRAFT, best_ball } = settings;
  return [
    `${teamCount}-Team`,
    !hideLeagueType && TYPE_NAMES[type],
    best_ball && 'Best Ball',
    describeScoring(league),
  ];
}

/** What kind of league it is, in a few words: "12-Team Dynasty Half-PPR". */
export const generateLeagueDescription = (
  league: LeagueRules,
  { hideLeagueType = false } = {},
): string =>
  FIXED_DESCRIPTIONS[league.sport] ?? listWords(league, hideLeagueType).filter(Boolean).join(' ');

const RECEPTION_TYPES: Record<number, string | undefined> = { 1: 'ppr', 0.5: 'half_ppr' };

/**
 * Only exactly 1 and 0.5 have a type; any other value gives "std", unlike in the description.
 */
export const getReceptionTypeForLeague = (scoring: LeagueRules['scoring_settings']): string =>
  RECEPTION_TYPES[scoring?.rec ?? 0] ?? 'std';

/**
 * Which of the platform's rankings fits a league: the end of keys such as "adp_half_ppr". Slots may
 * be named as a league does ("DL") or as a draft's settings do ("slots_dl").
 */
export function getRankingSuffixTypeForLeague(
  settings: LeagueRules['settings'] = {},
  scoring: LeagueRules['scoring_settings'] = {},
  rosterPositions: readonly string[] = [],
): string {
  if (!Object.keys(settings).length || !rosterPositions.length) return 'std';
  // "slots_super_flex" becomes "SUPER_FLEX", so both namings meet the same checks below.
  const slots = rosterPositions.map((slot) => slot.toUpperCase().replace(/^SLOTS_/, ''));
  // Comes first, so a league with such slots gets "idp" even if it is a dynasty or starts two
  // passers.
  if (isIdpLeague(slots)) return 'idp';
  // One QB and one SUPER_FLEX already make two, and the suffix then ignores the scoring for
  // catches.
  const passers = slots.filter((slot) => slot === 'QB' || slot === 'SUPER_FLEX').length;
  const suffix = passers >= 2 ? '2qb' : getReceptionTypeForLeague(scoring);
  // A dynasty league with 0.5 per catch and one QB gives "dynasty_half_ppr".
  return settings.type === LEAGUE_TYPE.DYNASTY ? `dynasty_${suffix}` : suffix;
}
