import { useState } from 'react';
import { isFootball } from '@/constants/sports';
import { type Operation, type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import {
  getLeague,
  getLeagueDetail,
  getLeaguePlayersStatus,
  getRostersInLeague,
  getTradableRostersData,
  reloadTeams,
} from '@/state/league';
import { getScheduleBySeason } from '@/state/player';
import { useLoadWhenMissing, useTimeout } from '@/ui/hooks';
import { lacksDraft, loadFuturePicks, useOnTopicReturn } from '@/v2/fantasy_tab/hooks';

/** The screen slides in over placeholders: hundreds of boxes would make it stutter. */
const READY_AFTER = 300;

const hasSquads = (state: RootState, leagueId: string) =>
  getRostersInLeague(state, leagueId).some((roster) => roster.player_map);

/** The trade center also opens for a league that has not been on screen. */
const loadTradeCenter =
  (leagueId: string): Operation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const findLeague = () => getState().league.leaguesMap[leagueId];
    const found = findLeague() ?? (await dispatch(getLeague(leagueId)));
    if (!findLeague()) return found;
    const { sport, season } = findLeague();
    // For the bye weeks, which a box can do without.
    if (isFootball(sport)) dispatch(getScheduleBySeason(season, sport));
    return Promise.all([
      hasSquads(getState(), leagueId) || dispatch(getLeagueDetail(leagueId, [], false, sport)),
      dispatch(loadFuturePicks(leagueId)),
      dispatch(getLeaguePlayersStatus(leagueId)),
    ]);
  };

export function useTradeCenterLoad(leagueId: string) {
  const [hasArrived, setHasArrived] = useState(false);
  useTimeout(() => setHasArrived(true), READY_AFTER);
  const { loading, hasFailed, retry } = useLoadWhenMissing(`trade center ${leagueId}`, (dispatch) =>
    dispatch(loadTradeCenter(leagueId)),
  );
  // The league beneath, which loads these too, waits until it shows again.
  const dispatch = useAppDispatch();
  useOnTopicReturn(leagueId, () => void dispatch(reloadTeams(leagueId)));
  const isHeld = useAppSelector((state) => hasSquads(state, leagueId));
  // Until then a column would offer picks that its team has given away.
  const knowsPicks = useAppSelector(
    ({ league }) =>
      !league.leaguesMap[leagueId]?.settings.pick_trading ||
      leagueId in league.draftPickTradesInLeague,
  );
  const isReady = hasArrived && knowsPicks && (isHeld || !loading);
  return { isReady, loading, hasFailed, isHeld, knowsPicks, retry };
}

/** The user's team, then those that it can trade with. */
export function useTradeRosters(leagueId: string) {
  const { myRosterId, tradableRosterIds } = useAppSelector((state) =>
    getTradableRostersData(state, leagueId),
  );
  const isWaiting = useAppSelector((state) => lacksDraft(state, leagueId));
  if (isWaiting) return { myRosterId: undefined, rosterIds: [] };
  return { myRosterId, rosterIds: [myRosterId ?? [], tradableRosterIds].flat() };
}
