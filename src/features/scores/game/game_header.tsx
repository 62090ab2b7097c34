/*
 * Draws the header of a game's screen, whose middle changes with scrolling. Both contents are
 * mounted on top of each other, and the shared animated `offset` drives their opacity, so
 * scrolling needs no new render. At the top stands the moment of the game with its weather; once
 * the banner is gone, `ScoreLine` shows both clubs' points around two short lines from
 * `describeState`. While the score is missing, the middle stays empty and the button on the left
 * still works.
 */
import { useNavigation } from '@react-navigation/native';
import { Animated, View } from 'react-native';
import { DefaultHeader } from '@/navigation';
import {
  describeGameMoment,
  describeScoreItem,
  getForecastFromScore,
  type ScoreItemSide,
} from '@/rules/games';
import type { Game } from '@/state/score';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { upperFirst } from '@/utils/text';
import { GameTeams } from '../items/game_teams';
import { SideLogo } from '../items/side_logo';
import { formatStart, formatStartDay } from '../items/start_time';
import type { GameParams } from '../open_game';
import { useWeatherIconForScore } from '../score_lists';

interface GameHeaderProps extends Pick<GameParams, 'headerButtonType'> {
  score?: Game;
  /** How far the page has scrolled, and when the banner beneath is out of sight. */
  offset: Animated.Value;
  bannerEnd: number;
}

/**
 * Length of scrolling, in the unit of `offset`, over which one content fades.
 */
const CHANGE_OVER = 24;

/** Says when the game is played; once its banner has scrolled away, how it stands. */
export function GameHeader({ score, offset, bannerEnd, headerButtonType }: GameHeaderProps) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  const Button =
    headerButtonType === 'close' ? DefaultHeader.CloseButton : DefaultHeader.AutoBackButton;
  // The two fades follow each other without overlapping. With a `bannerEnd` of 200 the start time
  // goes from 1 to 0 between 152 and 176, and the score comes from 0 to 1 between 176 and 200.
  // Clamping holds the opacity at its end values outside that stretch; without it the line would
  // run on below 0 and above 1.
  const fade = (outputRange: [number, number], start: number) =>
    offset.interpolate({
      inputRange: [start, start + CHANGE_OVER],
      outputRange,
      extrapolate: 'clamp',
    });
  return (
    <DefaultHeader.Component
      centerContent={
        score && (
          <>
            <Animated.View style={{ opacity: fade([1, 0], bannerEnd - 2 * CHANGE_OVER) }}>
              <StartTime score={score} />
            </Animated.View>
            <Animated.View
              aria-hidden
              style={[styles.score, { opacity: fade([0, 1], bannerEnd - CHANGE_OVER) }]}
            >
              <GameTeams sport={score.sport}>
                <ScoreLine score={score} />
              </GameTeams>
            </Animated.View>
          </>
        )
      }
      leftContent={<Button navigation={navigation} />}
      rightContent={<DefaultHeader.ContentPlaceholder />}
    />
  );
}

function StartTime({ score }: { score: Game }) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  // Asked for even when there is no forecast, since a hook can't depend on a condition; the
  // picture below does.
  const weatherIcon = useWeatherIconForScore(score);
  return (
    <View style={styles.line}>
      <Icon color={gray300} name="time-outline" size={16} />
      <AppText accessibilityRole="header" numberOfLines={1} style={styles.time}>
        {describeGameMoment(score)}
      </AppText>
      {/* Nobody forecasts the weather of a hall. */}
      {!!getForecastFromScore(score) && <Picture size={16} source={weatherIcon} />}
    </View>
  );
}

function ScoreLine({ score }: { score: Game }) {
  const styles = themed.useThemedStyles();
  const item = describeScoreItem(score);
  const { away, home } = item.sides;
  // The order of the styles decides when both apply: a losing side that is hot gets the hot
  // colour.
  const renderPoints = (side: ScoreItemSide) => (
    <AppText style={[styles.points, side.isLoser && styles.quiet, side.isHot && styles.hot]}>
      {side.points}
    </AppText>
  );
  // `second` may be missing, and then its line isn't drawn, leaving the first centred by itself.
  const [first, second] = describeState(item, score.status);
  return (
    <View style={styles.line}>
      <SideLogo sport={score.sport} team={away.team} width={22} />
      {renderPoints(away)}
      <View style={styles.state}>
        <AppText numberOfLines={1} style={styles.period}>
          {first}
        </AppText>
        {!!second && (
          <AppText numberOfLines={1} style={styles.clock}>
            {second}
          </AppText>
        )}
      </View>
      {renderPoints(home)}
      <SideLogo sport={score.sport} team={home.team} width={22} />
    </View>
  );
}

/** In two short lines. */
function describeState(item: ReturnType<typeof describeScoreItem>, status: string) {
  // Goes by the phase, and what isn't ahead, over or off is taken as being played. Before the game
  // come day and time, afterwards "Final" and the ending.
  const { phase, period, time, bases, situation, ending } = item;
  if (phase === 'ahead') return [formatStartDay(item), formatStart(item, 'h:mm A')];
  if (phase === 'over') return ['Final', ending];
  // The one phase with a single line: the status itself, with a capital.
  if (phase === 'off') return [upperFirst(status)];
  // An item with `bases` shows its situation in the place where others have the clock.
  return [period, bases ? situation : time];
}

/**
 * `score` is laid over the start time and lets touches through, because it stays mounted even
 * while invisible. The least widths of `points` and `state` keep the logos from moving with each
 * short change of text.
 */
const themed = createThemedStyleSheet((theme) => ({
  score: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  time: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  points: {
    minWidth: 32,
    fontFamily: Fonts.OSWALD_BOLD,
    fontSize: 24,
    textAlign: 'center',
    color: theme.primaryText,
  },
  quiet: { color: theme.secondaryText },
  hot: { color: theme.salmon },
  state: { minWidth: 56, alignItems: 'center' },
  period: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  clock: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
