import { useEffect, useRef, useState } from 'react';
import { isLeagueOfLegends } from '@/constants/sports';
import { logException } from '@/core/crash';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { convertLeagueRosterPositionsToPositionList } from '@/rules/league';
import { getPartnerWeek } from '@/rules/playoffs';
import { getLeaguePlayersStatus, getMatchupLegs } from '@/state/league';
import {
  getMatchupPicks,
  getWeeklyProjectionsByPositions,
  getWeeklyStatsByPositions,
} from '@/state/player';
import { areGamesHeld, batchGetScoresByWeek } from '@/state/score';
import { useAppState, useHasShown, useOnReturn } from '@/ui/hooks';
import { Duration } from '@/utils/duration';
import { PATIENCE } from '@/utils/within_time';
import { useLeagueValue, useOnTopicReturn } from '../../hooks';
import { loadChampions } from '../../lol/load_champions';

/** Resolves to whether all of it came. */
export const loadWeek =
  (leagueId: string, week: number, isRepeated = false): Operation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const league = getState().league.leaguesMap[leagueId];
    if (!league) return false;
    const { sport, season, roster_positions } = league;
    const positions = convertLeagueRosterPositionsToPositionList(roster_positions, sport);

    if (sport === 'nba') dispatch(getMatchupPicks(sport, season, REGULAR_SEASON, week));
    // They tell since when each starter has been one, and so which games can be locked in.
    const statuses = league.settings.game_mode ? [dispatch(getLeaguePlayersStatus(leagueId))] : [];
    const load = (week: number) => {
      // An answer from the query cache does not reach the store, which may have let the week go since.
      const isHeld = !!getState().league.matchupsInLeagueMap[leagueId]?.[week];
      // A move saves a whole lineup: one built on an old copy would undo what the copy has missed.
      const isForced = isRepeated || !isHeld || week > (league.settings.leg ?? 0);
      const legs = dispatch(getMatchupLegs(leagueId, week, isForced));
      return [
        legs,
        ...(isLeagueOfLegends(sport) ? [dispatch(loadChampions(league, week, legs))] : []),
        dispatch(batchGetScoresByWeek(sport, REGULAR_SEASON, season, week)),
        // Statistics move on, or are corrected, while nobody listens.
        dispatch(getWeeklyStatsByPositions(sport, season, week, REGULAR_SEASON, positions, true)),
        dispatch(
          getWeeklyProjectionsByPositions(sport, season, week, REGULAR_SEASON, positions, 'ppr'),
        ),
      ];
    };
    const partnerWeek = getPartnerWeek(league, week);
    const loads = [...statuses, ...load(week), ...(partnerWeek ? load(partnerWeek) : [])];
    const answers = await Promise.all(loads);
    return answers.every((answer) => !('errors' in answer && answer.errors));
  };

export const RETRY_AFTER = Duration.seconds(5);

/**
 * Whether the rows of a week that hasn't been seen yet wait for the lines that they would grow by.
 */
function useIsAwaited(leagueId: string, week: number, isLoading: boolean): boolean {
  const isHeld = useAppSelector((state) => {
    const { sport = '', season = '' } = state.league.leaguesMap[leagueId] ?? {};
    const { scoreAndProjectionDataFetchMap: held } = state.player;
    return (
      !!held[[sport, season, week, 'stat'].join('_')] &&
      areGamesHeld(state, { sport, season, seasonType: REGULAR_SEASON, week })
    );
  });
  const [first, setFirst] = useState({ week, isHeld });
  if (first.week !== week) setFirst({ week, isHeld });
  const [waitedFor, setWaitedFor] = useState<number>();
  const isAwaited = isLoading && !first.isHeld && waitedFor !== week;
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setWaitedFor(week), PATIENCE);
    return () => clearTimeout(timer);
  }, [isAwaited, week]);
  return isAwaited;
}

/**
 * Loads a league's legs of a week with its games, statistics and projections; of a playoff round
 * that lasts two weeks, both. It does so anew whenever the app, the network or the live connection
 * is back, and what failed is tried again by itself until the week changes.
 */
export function useLeagueWeek(leagueId: string, week: number) {
  const dispatch = useAppDispatch();
  const isInFront = useAppState() !== 'background';
  const hasShown = useHasShown();
  const loaded = useRef<string>(undefined);
  const [outcome, setOutcome] = useState<{ shown: string; isComplete: boolean }>();
  const [attempt, setAttempt] = useState(0);
  const reload = () => setAttempt((count) => count + 1);
  const shown = `${leagueId}/${week}`;
  // A week to come follows the present lineup, and no event tells of that.
  const isAhead = useLeagueValue(leagueId, (league) => week > (league?.settings.leg ?? 0));
  useOnReturn((kind) => (kind === 'network' || (kind === 'focus' && isAhead)) && reload());
  useOnTopicReturn(leagueId, reload);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads anew
  useEffect(() => {
    if (!isInFront || !hasShown) return;
    let isCurrent = true;
    let retry: ReturnType<typeof setTimeout> | undefined;
    const isRepeated = loaded.current === shown;
    loaded.current = shown;
    dispatch(loadWeek(leagueId, week, isRepeated))
      .catch((error) => {
        logException(error);
        return false;
      })
      .then((isComplete) => {
        if (!isCurrent) return;
        setOutcome({ shown, isComplete });
        if (!isComplete) retry = setTimeout(reload, RETRY_AFTER);
      });
    return () => {
      isCurrent = false;
      clearTimeout(retry);
    };
  }, [attempt, dispatch, hasShown, isInFront, leagueId, week]);

  const answered = outcome?.isComplete ? 'ready' : 'failed';
  // What became of another week says nothing about this one.
  const status = outcome?.shown === shown ? answered : 'loading';
  return { status, reload, isAwaited: useIsAwaited(leagueId, week, status === 'loading') } as const;
}
