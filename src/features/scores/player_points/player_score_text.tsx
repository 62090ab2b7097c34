/*
 * Shows a league player's points over the projection, and asks for the lines behind both.
 * `PlayerScoreText` sends the request when it appears, when its player or week changes and after a
 * return, and opens the breakdown on a press. Its child `Figures` subscribes to the lines and
 * draws them. Both go through `readPlayer`, the outer one only at the moment of a request or
 * press, so new points redraw the figures and not the button.
 */
import { useEffect, useEffectEvent } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import {
  type RootState,
  useAppSelector,
  useAppSelectorShallowEqual,
  useAppStore,
} from '@/core/store';
import { calcScore, formatPoints } from '@/rules/scoring';
import { getPlayerScoreAndProjection } from '@/state/player';
import { type Game, getTeamGame } from '@/state/score';
import { useOnReturn } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { openScoreBreakdown } from '../breakdown/open_score_breakdown';
import { toRowColor } from '../row_colors';
import { estimatePoints, findLine, isProjected, NO_SCORING, REGULAR_SEASON } from './player_lines';
import { PointsColumn, pointsStyles } from './points_column';

export interface PlayerScoreTextProps {
  leagueId: string;
  playerId?: string;
  week?: number;
  /** Of a basketball player's games, the one that is shown. */
  gameId?: string;
  /** Either aligns it to the right. */
  flip?: boolean;
  rightAligned?: boolean;
  isFluidWidth?: boolean;
  isHideScore?: boolean;
  isHideProjection?: boolean;
  scoreTextStyle?: StyleProp<TextStyle>;
  scoreTextColor?: string;
  projTextStyle?: StyleProp<TextStyle>;
  projTextColor?: string;
  /** While the game runs, the projection follows the player's pace. */
  enableDynamicProj?: boolean;
  /** On a coloured ground, where the green and red of that pace can't be read. */
  isHideTrend?: boolean;
  /** An empty line of statistics then counts as no points, not as none yet. */
  hasGameStarted?: boolean;
  /** Without a projection, a dash in place of "0.00". */
  showPickText?: boolean;
  interactable?: boolean;
  disableOnPress?: boolean;
  isIneligibleForLockIn?: boolean;
  /** Of the points. */
  testID?: string;
}

const TREND_COLORS = { over: 'green', under: 'red' } as const;

/**
 * Builds a new object on each call, so a subscriber has to compare it field by field, as `Figures`
 * does. A league without scoring settings gets `NO_SCORING`, one shared object that stays equal
 * between calls.
 */
function readPlayer(
  state: RootState,
  { leagueId, playerId, week = 0, gameId }: PlayerScoreTextProps,
) {
  const { sport = '', season = '', scoring_settings } = state.league.leaguesMap[leagueId] ?? {};
  const isByGame = sport === 'nba';
  // Any sport but 'nba' is looked up among the 'nfl' lines, by week.
  const place = {
    playerId,
    season,
    sport: isByGame ? sport : 'nfl',
    roundOrWeekOrGameId: isByGame ? gameId : week,
  };
  const [line, projection] = [findLine(state, place, 'stat'), findLine(state, place, 'proj')];
  const team = line?.team ?? projection?.team ?? '';
  const game: Game | undefined = isByGame
    ? state.score.scoresMap[gameId ?? '']
    : getTeamGame(state, { sport, season, seasonType: REGULAR_SEASON, week }, team);
  // Without a player `hasProjections` is true, so the lower line then reads "0.00", unless
  // `showPickText` is set.
  return {
    sport,
    season,
    scoring: scoring_settings ?? NO_SCORING,
    line,
    projection,
    game,
    hasProjections: !playerId || isProjected(state, { playerId, sport, season }, week),
  };
}

/** A league player's points over his projection. It asks for both itself; a press explains them. */
export function PlayerScoreText(props: PlayerScoreTextProps) {
  const { leagueId, playerId, week, gameId, isIneligibleForLockIn, interactable = true } = props;
  const store = useAppStore();
  const styles = pointsStyles.useThemedStyles();
  const sport = useAppSelector(({ league }) => league.leaguesMap[leagueId]?.sport ?? '');
  const read = () => readPlayer(store.getState(), props);

  const request = () => {
    // No player, a league that isn't held, or week 0 asks for nothing.
    if (!playerId || !week || !sport) return;
    const { season } = read();
    store.dispatch(
      getPlayerScoreAndProjection(leagueId, playerId, sport, season, REGULAR_SEASON, week),
    );
  };
  // Lets the effect call the newest `request` without depending on it; as a dependency, it could
  // ask again with each drawing.
  const requestShown = useEffectEvent(request);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each player and week shown
  useEffect(() => requestShown(), [leagueId, playerId, sport, week]);
  // Back in the app or on the network, it asks whatever the state of the game; when only the view
  // comes back, just for a running game.
  useOnReturn((kind) => (kind !== 'focus' || read().game?.status === 'in_game') && request());

  // The line is read at the press, so the breakdown opens with the statistics held at that moment.
  const open = () =>
    openScoreBreakdown({
      playerId,
      sport,
      stat: read().line?.stats,
      leagueId,
      week,
      gameId,
      isIneligibleForLockIn,
    });

  return (
    <PointsColumn
      isRightAligned={props.flip || props.rightAligned}
      onPress={interactable && !props.disableOnPress && playerId ? open : undefined}
      style={!props.isFluidWidth && styles.fixed}
    >
      <Figures {...props} />
    </PointsColumn>
  );
}

/** Only these follow the game, and not the button around them. */
function Figures(props: PlayerScoreTextProps) {
  const { week } = props;
  const theme = useAppTheme();
  const styles = pointsStyles.useThemedStyles();
  const { sport, scoring, line, projection, game, hasProjections } = useAppSelectorShallowEqual(
    (state) => readPlayer(state, props),
  );
  const points = calcScore(sport, line?.stats, scoring);
  // A line without entries shows a dash while the game runs, unless `hasGameStarted` is set, and
  // counts as zero points once the game is complete.
  const hasPoints =
    line &&
    (props.hasGameStarted ||
      game?.status === 'complete' ||
      Object.keys(line.stats ?? {}).length > 0);
  const pace = props.enableDynamicProj ? game : undefined;
  // With 12 projected, a live value of 12.4 stays unmarked, being within 0.5; 12.6 is 'over' and
  // 11.4 'under'. Without `pace` the value is the plain projection and has no trend.
  const estimate =
    projection && estimatePoints({ sport, week, scoring, projection, points, game: pace });
  const trend = props.isHideTrend ? undefined : estimate?.trend;

  return (
    <>
      {!props.isHideScore && (
        <AppText
          color={props.scoreTextColor}
          style={[styles.points, props.scoreTextStyle]}
          testID={props.testID}
        >
          {hasPoints ? formatPoints(points) : '-'}
        </AppText>
      )}
      {!props.isHideProjection && (
        <AppText
          color={trend ? toRowColor(theme[TREND_COLORS[trend]]) : props.projTextColor}
          style={[styles.projection, props.projTextStyle]}
        >
          {estimate
            ? formatPoints(estimate.value)
            : hasProjections && !props.showPickText
              ? '0.00'
              : '-'}
        </AppText>
      )}
    </>
  );
}
