import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { calcScore, formatPoints } from '@/rules/scoring';
import { getTeamGame } from '@/state/score';
import { AppText } from '@/ui/text';
import { Colors } from '@/ui/theme';
import { openScoreBreakdown } from '../breakdown/open_score_breakdown';
import { toRowColor } from '../row_colors';
import { estimatePoints, findLine, isProjected, NO_SCORING, REGULAR_SEASON } from './player_lines';
import { PointsColumn, pointsStyles } from './points_column';

interface PlayerInRound {
  leagueId: string;
  playerId: string;
  sport: string;
  season: string;
  team?: string | null;
  week: number;
  /** While the game runs, the projection follows the player's pace. */
  enableDynamicProj?: boolean;
}

const TREND_COLORS = { over: Colors.FLAT_GREEN, under: Colors.FLAT_RED };

function readRound(
  state: RootState,
  { leagueId, playerId, sport, season, team, week }: PlayerInRound,
) {
  const place = { playerId, sport, season, roundOrWeekOrGameId: week };
  return {
    line: findLine(state, place, 'stat'),
    projection: findLine(state, place, 'proj'),
    game: getTeamGame(state, { sport, season, seasonType: REGULAR_SEASON, week }, team ?? ''),
    scoring: state.league.leaguesMap[leagueId]?.scoring_settings ?? NO_SCORING,
    hasProjections: isProjected(state, place, week),
  };
}

interface PlayerScoreAndProjectionProps extends PlayerInRound {
  /** Shown while the store holds no line of the player's. */
  initStatValue?: number;
  initProjValue?: number;
  /** Aligns it to the left. */
  flip?: boolean;
  interactable?: boolean;
}

/** A player's points over his projection, for a matchup that has loaded its week: it asks nothing. */
export function PlayerScoreAndProjection(props: PlayerScoreAndProjectionProps) {
  const { leagueId, playerId, sport, week, initStatValue = 0, interactable = true } = props;
  const styles = pointsStyles.useThemedStyles();
  const { line, game, scoring } = useAppSelectorShallowEqual((state) => readRound(state, props));
  const points = line ? calcScore(sport, line.stats, scoring) : initStatValue;
  const open = () => openScoreBreakdown({ playerId, sport, stat: line?.stats, leagueId, week });
  return (
    <PointsColumn
      isRightAligned={!props.flip}
      onPress={interactable ? open : undefined}
      style={styles.fixed}
    >
      <AppText style={styles.points}>
        {game && game.status !== 'pre_game' ? formatPoints(points) : '-'}
      </AppText>
      <PlayerProjection {...props} initValue={props.initProjValue} statValue={points} />
    </PointsColumn>
  );
}

interface PlayerProjectionProps extends PlayerInRound {
  /** The points so far. */
  statValue?: number;
  /** Shown while the store holds no projection. */
  initValue?: number;
}

/** The lower line alone: green while the player outruns his projection, red while he lags. */
export function PlayerProjection(props: PlayerProjectionProps) {
  const { sport, week, statValue: points = 0 } = props;
  const styles = pointsStyles.useThemedStyles();
  const { projection, game, scoring, hasProjections } = useAppSelectorShallowEqual((state) =>
    readRound(state, props),
  );
  const pace = props.enableDynamicProj ? game : undefined;
  const estimate =
    projection && estimatePoints({ sport, week, scoring, projection, points, game: pace });
  const expected = estimate?.value ?? props.initValue ?? (hasProjections ? 0 : undefined);
  return (
    <AppText
      color={estimate?.trend && toRowColor(TREND_COLORS[estimate.trend])}
      style={styles.projection}
    >
      {expected === undefined ? '-' : formatPoints(expected)}
    </AppText>
  );
}
