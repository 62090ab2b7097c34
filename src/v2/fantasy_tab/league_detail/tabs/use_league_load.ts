import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import { getLeaguePlayersStatus, type League } from '@/state/league';
import { getDefensePointsAgainstStats, getPlayerNewsUpdated, NEWS_HOURS } from '@/state/player';
import { getFiguresSeason } from '@/state/sport_info';
import { useDidUpdateEffect, useHasShown, useOnReturn } from '@/ui/hooks';
import { useLeagueValue } from '../../hooks';

export type LeagueLoad = (league: League) => Operation<Promise<{ errors?: string[] }>>;

const loadLeague =
  (leagueId: string, load: LeagueLoad): Operation<Promise<{ errors?: string[] }>> =>
  async (dispatch, getState) => {
    const league = getState().league.leaguesMap[leagueId];
    if (!league) return {};
    const { sport } = league;
    const loading = dispatch(load(league));
    dispatch(getLeaguePlayersStatus(leagueId));
    dispatch(getPlayerNewsUpdated(sport, NEWS_HOURS));
    // The rows that show them ask only while there are none.
    if (getState().player.defenseRankMap[sport]) {
      const figuresSeason = getFiguresSeason(getState(), sport, league.season);
      dispatch(getDefensePointsAgainstStats(sport, figuresSeason));
    }
    return loading;
  };

/**
 * Loads what a league's tabs show and records the visit. It loads anew when the league moves on, and
 * after the app, the network or its topic was away; a league that is covered then waits until it
 * shows again.
 */
export function useLeagueLoad(leagueId: string, phase: 'pre' | 'post', load: LeagueLoad): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const hasShown = useHasShown();
  const sport = useLeagueValue(leagueId, (league) => league?.sport);
  const isBestball = useLeagueValue(leagueId, (league) => !!league?.settings.best_ball);
  const stage = useLeagueValue(leagueId, (league) =>
    [league?.status, league?.draft_id, league?.settings.leg].join(),
  );
  const [isStale, setIsStale] = useState(false);
  const reload = useEffectEvent(() => dispatch(loadLeague(leagueId, load)));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each stage has data of its own
  useEffect(() => {
    // The tabs go on with what they have.
    if (hasShown) reload().then(showNetworkActionFailureToastIfNeeded);
  }, [hasShown, leagueId, stage]);

  useOnReturn((kind) => kind !== 'focus' && setIsStale(true));
  // Opened by a link or a push, a league can be loaded before its topic is first joined.
  const joins = useAppSelector((state) => state.league.topicJoins[leagueId]);
  useDidUpdateEffect(() => hasShown && setIsStale(true), [joins]);
  useEffect(() => {
    if (!isStale || !isFocused) return;
    setIsStale(false);
    reload();
  }, [isStale, isFocused]);

  useEffect(() => {
    if (!hasShown) return;
    AnalyticsTracker.trackLeagueView(phase, sport);
    if (isBestball) AnalyticsTracker.trackLeagueBestballView(phase, sport);
  }, [hasShown, phase, sport, isBestball]);
}
