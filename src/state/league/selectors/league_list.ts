import { createSelector } from 'reselect';
import { LEAGUE_TYPE } from '@/constants/league';
import { isBracketLeague } from '@/constants/sports';
import type { RootState } from '@/core/store';
import { compareIds, isGreaterThan } from '@/utils/ids';
import type { ById } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import type { League } from '../types';
import { getIsCommish } from './members';

const selectLeaguesMap = ({ league }: RootState) => league.leaguesMap;

const toRecords = (ids: readonly string[], leaguesMap: ById<League>) =>
  ids.map((id) => leaguesMap[id]);

/** Archived ones included. */
export const getAllLeagues = createSelector(
  [({ league }: RootState) => league.leagues, selectLeaguesMap],
  toRecords,
);

/** The leagues of the league list, in the user's own order. */
export const getSortedActiveLeagues = createSelector(
  [({ league }: RootState) => league.sortedActiveLeagues, selectLeaguesMap],
  toRecords,
);

export const getLeaguesAndArchivedData = createSelector(
  [getSortedActiveLeagues, getAllLeagues],
  (activeLeagues, all) => ({
    activeLeagues,
    archivedLeagues: all.filter((league) => !activeLeagues.includes(league)),
  }),
);

export const getSortedActiveLeaguesBySports = (state: RootState, sports: readonly string[]) =>
  sameList(getSortedActiveLeagues(state).filter(({ sport }) => sports.includes(sport)));

export const getSortedActiveLeaguesForSport = (
  state: RootState,
  sport: string,
  exceptLeagueId?: string,
) =>
  sameList(
    getSortedActiveLeaguesBySports(state, [sport]).filter(
      ({ league_id }) => league_id !== exceptLeagueId,
    ),
  );

/** The user's squads. */
export const getOverUnderLeagues = (state: RootState) =>
  getSortedActiveLeaguesForSport(state, 'lounge');

export const getNumberUnreadOverUnderLeagues = createSelector(
  [getOverUnderLeagues],
  (squads) =>
    squads.filter(
      ({ last_message_id: last, last_read_id: read }) => last && isGreaterThan(last, read ?? '0'),
    ).length,
);

/** Sport → league type → number. */
export const getNumActiveLeaguesBySportAndType = createSelector(
  [getSortedActiveLeagues],
  (leagues) => {
    const counts: Record<string, Record<number, number>> = {};
    for (const { sport, settings } of leagues) {
      const { type = LEAGUE_TYPE.REDRAFT } = settings;
      counts[sport] ??= {};
      counts[sport][type] = (counts[sport][type] ?? 0) + 1;
    }
    return counts;
  },
);

/** Leagues with teams whose rules a new one can copy, the youngest first. */
export const getRecentLeaguesForSport = (state: RootState, sport: string) =>
  sameList(
    getAllLeagues(state)
      .filter((league) => league.sport === sport && !isBracketLeague(sport, league.season_type))
      .sort((first, second) => compareIds(second.league_id, first.league_id)),
  );

/** The league that goes on where this one ended, if the user has come along. */
export const getRenewalOf = (state: RootState, leagueId: string): League | undefined =>
  getAllLeagues(state).find((later) => later.previous_league_id === leagueId);

/** The leagues of a past season that a user can renew: his own, unless that is done already. */
export function getPreviousSeasonLeagues(
  state: RootState,
  season: string | number,
  userId: string,
) {
  const all = getAllLeagues(state);
  return sameList(
    all.filter(
      (league) =>
        league.season === `${season}` &&
        getIsCommish(state, league.league_id, userId) &&
        !all.some((later) => later.previous_league_id === league.league_id),
    ),
  );
}
