import { useEffect, useState } from 'react';
import { type Operation, useAppDispatch } from '@/core/store';
import { SEASON_TYPE } from '@/features/scores/player_points/player_lines';
import { convertLeagueRosterPositionsToPositionList } from '@/rules/league';
import { getMatchupLegs } from '@/state/league';
import { getWeeklyProjectionsByPositions, getWeeklyStatsByPositions } from '@/state/player';
import { batchGetScoresByWeek } from '@/state/score';
import { useAppState } from '@/ui/hooks';
import { Duration } from '@/utils/duration';
import { getLeague, getRoster, getShownLeg, type TeamView } from './roster_sections';

/** Fetches what a team's week is drawn from. Resolves to whether all of it came. */
const loadWeek =
  (team: TeamView): Operation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const league = getLeague(getState(), team);
    if (!league) return false;
    const { sport, season, roster_positions, settings } = league;
    const { leagueId, round } = team;
    const positions = convertLeagueRosterPositionsToPositionList(roster_positions, sport);
    // The current week's statistics may have moved on while nobody listened.
    const isCurrent = round === settings?.leg;

    dispatch(batchGetScoresByWeek(sport, SEASON_TYPE, season, round));
    const answers = await Promise.all([
      getShownLeg(getState(), team) ?? dispatch(getMatchupLegs(leagueId, round)),
      dispatch(getWeeklyStatsByPositions(sport, season, round, SEASON_TYPE, positions, isCurrent)),
      dispatch(getWeeklyProjectionsByPositions(sport, season, round, SEASON_TYPE, positions)),
    ]);
    return (
      getRoster(getState(), team) !== undefined && answers.every((answer) => !('errors' in answer))
    );
  };

const RETRY_AFTER = Duration.seconds(5);

/**
 * Loads a team's week when it is first shown, and anew whenever the app comes back to the front.
 * What failed is tried again by itself until the week changes.
 */
export function useWeekData({ leagueId, rosterId, round, useRoster }: TeamView) {
  const dispatch = useAppDispatch();
  const isInFront = useAppState() !== 'background';
  const [outcome, setOutcome] = useState<{ shown: string; isComplete: boolean }>();
  const [attempt, setAttempt] = useState(0);
  const reload = () => setAttempt((count) => count + 1);
  const shown = [leagueId, rosterId, round].join('/');

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads anew
  useEffect(() => {
    if (!isInFront) return;
    let isCurrent = true;
    let retry: ReturnType<typeof setTimeout> | undefined;
    dispatch(loadWeek({ leagueId, rosterId, round, useRoster })).then((isComplete) => {
      if (!isCurrent) return;
      setOutcome({ shown, isComplete });
      if (!isComplete) retry = setTimeout(reload, RETRY_AFTER);
    });
    return () => {
      isCurrent = false;
      clearTimeout(retry);
    };
  }, [attempt, dispatch, isInFront, leagueId, rosterId, round, useRoster]);

  const answered = outcome?.isComplete ? 'ready' : 'failed';
  // What became of another week says nothing about this one.
  const status = outcome?.shown === shown ? answered : 'loading';
  return { status, reload } as const;
}
