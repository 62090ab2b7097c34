import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getGameData } from '@/rules/games';
import type { Matchup } from '@/state/league';
import { increaseStepScoreTutorial } from '@/state/onboarding';
import { getTeamGame } from '@/state/score';
import { useAppWindowDimensions, useTimeout } from '@/ui/hooks';
import { findLine, REGULAR_SEASON } from '../player_points/player_lines';
import { openScoreBreakdown } from './open_score_breakdown';
import { TapHint } from './tap_hint';

/* The two steps of a first matchup, both about the user's first starter. */

interface TutorialProps {
  matchupRoster?: Partial<Matchup>;
  leagueId: string;
  week: number;
}

function useTutorialStep(step: number) {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector((state) => state.onboarding.scoreTutorialStep === step);
  return { isDue, advance: () => dispatch(increaseStepScoreTutorial()) };
}

const RING = 60;

/** Lies in a matchup's row, and points at the points of its left player. */
export function ScoreBreakdownTutorialTooltip(props: TutorialProps & { isFirst?: boolean }) {
  const { matchupRoster, leagueId, week, isFirst } = props;
  const { isDue, advance } = useTutorialStep(0);
  const { width } = useAppWindowDimensions();
  const { sport = 'nfl', season = '' } =
    useAppSelector((state) => state.league.leaguesMap[leagueId]) ?? {};
  const playerId = matchupRoster?.starters?.[0];
  const stat = useAppSelector(
    (state) =>
      findLine(state, { playerId, sport: 'nfl', season, roundOrWeekOrGameId: week }, 'stat')?.stats,
  );
  if (!isFirst || !isDue || Object.keys(stat ?? {}).length === 0) return null;

  const open = () => {
    advance();
    openScoreBreakdown({ playerId, sport, stat, leagueId, week });
  };
  return (
    <TapHint
      left={width / 2 - 70}
      onDismiss={advance}
      onPress={open}
      size={RING}
      style={{ top: '50%', marginTop: -RING / 2 }}
      subject="score breakdown"
      tipLeft={width / 2 - 57}
    />
  );
}

interface BoxScoreTutorialProps extends TutorialProps {
  sport: string;
  season: string;
  /** Of the first row, once it is measured. */
  rowHeight?: number;
  onPress?: (team: string) => void;
}

/** Lies over a matchup's rows, and points at the first starter's game once that has begun. */
export function BoxScoreTutorialTooltip(props: BoxScoreTutorialProps) {
  const { matchupRoster, sport, season, week, rowHeight, onPress } = props;
  const { isDue, advance } = useTutorialStep(1);
  const [isSettled, setIsSettled] = useState(false);
  useTimeout(() => setIsSettled(true), rowHeight ? 500 : null);
  const team = matchupRoster?.player_map?.[matchupRoster.starters?.[0] ?? '']?.team;
  const isWorthALook = useAppSelector((state) => {
    const score = team
      ? getTeamGame(state, { sport, season, seasonType: REGULAR_SEASON, week }, team)
      : undefined;
    const { status, possession } = getGameData(sport, score);
    // While his team has the ball, its logo has left the place that the hint points at.
    return !!status && status !== 'pre_game' && possession !== team;
  });
  if (!isDue || !isSettled || !rowHeight || !team || !isWorthALook) return null;

  const open = () => {
    advance();
    onPress?.(team);
  };
  return (
    <TapHint
      left={8}
      onDismiss={advance}
      onPress={open}
      size={40}
      style={{ top: rowHeight - 61 }}
      subject="live box score"
      tipLeft={20}
    />
  );
}
