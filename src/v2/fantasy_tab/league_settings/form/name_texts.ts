import { isBracketLeague } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';

/** What a league's name is called where it is typed, and what is said when it won't do. */
export function getNameTexts({ sport, season_type: seasonType }: League) {
  if (isBracketLeague(sport, seasonType)) {
    return {
      title: 'Bracket Name',
      none: 'Please enter a Bracket name',
      tooLong: 'Bracket name can only be a max of 50 chars',
    };
  }
  const { leagueName, validate } = KEYS.leagueSettings;
  return {
    title: localize(leagueName.title),
    none: localize(validate.leagueName.none),
    tooLong: localize(validate.leagueName.tooLong),
  };
}
