import { createSelector, weakMapMemoize } from 'reselect';
import {
  type AppDispatch,
  getStoreCacheData,
  type Operation,
  type RootState,
  useAppSelector,
} from '@/core/store';
import { getPresentWeek } from '@/rules/league';
import { checkWaiverStatus, getGameInProgressWaiverTeamsMap } from '@/rules/waivers';
import { getLeaguePlayersStatus, selectLeague } from '@/state/league';
import { batchGetScoresByWeek, getScoresForRound } from '@/state/score';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';

/** The league's present week; its sport's, where the league has none yet. */
export function getLeagueWeek({ league, sportInfo }: RootState, leagueId: string) {
  const record = league.leaguesMap[leagueId];
  const { sport = '', season } = record ?? {};
  const calendar = sportInfo[sport];
  return { sport, season: season ?? calendar?.season, week: getPresentWeek(record, calendar) };
}

/** Every row asks at every change of the store, and finding a week's games takes a search. */
const selectGames = weakMapMemoize((state: RootState, leagueId: string) =>
  getScoresForRound(state, getLeagueWeek(state, leagueId)),
);

/** Worked out once for all rows, and anew each minute, as it depends on the time too. */
const getTeamsOnWaivers = createSelector(
  [
    selectGames,
    selectLeague,
    (state: RootState, leagueId: string) =>
      state.sportInfo[selectLeague(state, leagueId)?.sport ?? '']?.leg,
    () => Math.floor(getServerTime() / Duration.minutes(1)),
  ],
  (games, league, leg) => getGameInProgressWaiverTeamsMap(games, league, leg),
);

type PlayerInLeague = [state: RootState, leagueId: string, playerId: string, team?: string | null];

/** Whether a player without an owner can be added at once, must be claimed, or is locked. */
export const getWaiverStatus = createSelector(
  [
    (...[state, leagueId]: PlayerInLeague) => selectLeague(state, leagueId),
    (...[state, leagueId]: PlayerInLeague) => getTeamsOnWaivers(state, leagueId),
    (...[{ league }, leagueId]: PlayerInLeague) => league.leaguePlayersWaiverStatusMap[leagueId],
    (...[, , playerId]: PlayerInLeague) => playerId,
    (...[, , , team]: PlayerInLeague) => team,
  ],
  (league, teams, records, playerId, team) =>
    checkWaiverStatus(playerId, team, records, teams, league?.settings, league?.sport),
);

const FRESH_MINUTES = 5;

const areStatusesFresh = (leagueId: string) =>
  getStoreCacheData('league/GET_LEAGUE_PLAYERS_STATUS_COMPLETED', [leagueId], FRESH_MINUTES)
    .withinTimeLimit;

const loadWaiverFacts =
  (leagueId: string): Operation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { sport, season, week } = getLeagueWeek(getState(), leagueId);
    dispatch(batchGetScoresByWeek(sport, 'regular', season, week));
    return areStatusesFresh(leagueId) || dispatch(getLeaguePlayersStatus(leagueId));
  };

/** Fetches what `getWaiverStatus` reads, once for all the rows that ask. */
export function useWaiverFacts(leagueId: string): void {
  const isMissing = useAppSelector(
    (state) =>
      !!selectLeague(state, leagueId) &&
      (!areStatusesFresh(leagueId) || selectGames(state, leagueId).length === 0),
  );
  const load = (dispatch: AppDispatch) => dispatch(loadWaiverFacts(leagueId));
  useLoadWhenMissing(`waiver_facts/${leagueId}`, load, isMissing);
}
