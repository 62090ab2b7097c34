/*
 * Shows a game as a card with the two teams on the left and its status line on the right, above
 * which a live game gets its sport's own line. The exported component checks that there is a game
 * of a supported sport and wraps the card in GameTeams, so that Banner and the rows inside can
 * read the teams from context. Banner waits for the teams, has describeScoreItem sort the game
 * into a phase, and chooses the parts by that phase. StatusText then words the phase.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isFootball } from '@/constants/sports';
import { describeScoreItem, type ScoreItem } from '@/rules/games';
import type { Game } from '@/state/score';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useGamePress } from '../open_game';
import { GameTeams, useGameTeam } from './game_teams';
import { LIVE_LINES } from './live_lines';
import { ScoreItemBannerUI } from './score_item_banner_ui';
import { findOtherDay, formatStart } from './start_time';

const { Container, LeftContent, RightContent, LivePart, TeamRow, LoadingPlaceholder } =
  ScoreItemBannerUI;

interface ScoreItemBannerProps {
  score?: Game;
  /** In place of opening the game. */
  onPress?: () => void;
  /**
   * The exported component is memoized by shallow comparison, so an object or handler made anew on
   * each render makes the card render again.
   */
  style?: StyleProp<ViewStyle>;
}

/** A game as a card that is as wide as its list. Hockey has none. */
export const ScoreItemBanner = memo(({ score, ...props }: ScoreItemBannerProps) =>
  score && LIVE_LINES[score.sport] ? (
    <GameTeams sport={score.sport}>
      <Banner {...props} score={score} />
    </GameTeams>
  ) : null,
);

/**
 * Apart from the exported component because the teams' context can only be read below the
 * GameTeams that provides it.
 */
function Banner({ score, onPress, style }: ScoreItemBannerProps & { score: Game }) {
  const styles = themed.useThemedStyles();
  const openGame = useGamePress(score);
  // Called without a code just for the loading flag. The hooks all stand before the early return,
  // so their order stays the same once the teams arrive.
  const { isLoading } = useGameTeam();
  if (isLoading) return <LoadingPlaceholder />;

  const item = describeScoreItem(score);
  // Football alone names the day here, and only if findOtherDay returns one.
  const startDay = isFootball(score.sport) && findOtherDay(item);
  // False unless the game is live. A component held in a variable needs its capital letter to be
  // used as a JSX tag.
  const LiveLine = item.phase === 'live' && LIVE_LINES[score.sport];
  // The away team is always the upper row. The index can serve as the key because the two rows
  // never change places.
  return (
    <Container onPress={onPress ?? openGame} style={style}>
      <LeftContent>
        {([item.sides.away, item.sides.home] as const).map((side, index) => (
          <TeamRow
            gameId={score.game_id}
            isOff={item.phase === 'off'}
            isOver={item.phase === 'over'}
            key={index}
            side={side}
            sport={score.sport}
          />
        ))}
      </LeftContent>
      <RightContent line={<GameDetailRow game={score} item={item} />}>
        {LiveLine && <LiveLine game={score} item={item} />}
        {!!startDay && (
          <LivePart>
            <AppText numberOfLines={1} style={styles.day}>
              {startDay}
            </AppText>
          </LivePart>
        )}
      </RightContent>
    </Container>
  );
}

function GameDetailRow({ game, item }: { game: Game; item: ScoreItem }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.line}>
      <View style={styles.status}>
        <StatusText game={game} item={item} />
      </View>
      {item.channel && <AppText style={styles.channel}>{item.channel}</AppText>}
    </View>
  );
}

/**
 * Handles the phases 'ahead', 'over' and 'off' in turn; whatever is left is treated as live.
 */
function StatusText({ game, item }: { game: Game; item: ScoreItem }) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  const { phase, ending, period, time, bases, situation } = item;
  if (phase === 'ahead') {
    return (
      <>
        <Icon color={gray300} name="time-outline" size={14} />
        <AppText style={[styles.detail, styles.start]}>{formatStart(item, 'h:mm A')}</AppText>
      </>
    );
  }
  if (phase === 'over') {
    // An ending of 'OT' reads FINAL/OT.
    return <AppText style={styles.detail}>{ending ? `FINAL/${ending}` : 'FINAL'}</AppText>;
  }
  if (phase === 'off') {
    // The game's raw status, such as 'postponed', which the style capitalizes.
    return <AppText style={[styles.detail, styles.off]}>{game.status}</AppText>;
  }
  const { current_balls = 0, current_strikes = 0 } = game.metadata ?? {};
  // Trimming removes the space that is left when the period or the time is empty. The count
  // follows only when the item has bases, even an empty list: 2 balls and 1 strike with a
  // situation of '1 out' add '2-1, 1 OUT'.
  return (
    <AppText numberOfLines={1} style={styles.detail}>
      {`${period} ${time}`.trim().toUpperCase()}
      {bases && (
        <AppText inheritStyles style={styles.count}>
          {`  ${current_balls}-${current_strikes}, ${situation?.toUpperCase()}`}
        </AppText>
      )}
    </AppText>
  );
}

/**
 * The height of the visible line, of the status and of the channel's text. They have to agree, so
 * that a wrapped channel begins exactly where the clipping does.
 */
const LINE_HEIGHT = 18;

const themed = createThemedStyleSheet((theme) => ({
  // A channel without room wraps into a second line, which is out of sight.
  line: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    height: LINE_HEIGHT,
    overflow: 'hidden',
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4, height: LINE_HEIGHT },
  detail: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  start: { color: theme.gray300 },
  day: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  off: { color: theme.salmon, textTransform: 'capitalize' },
  count: { ...Fonts.Styles.Caption1, color: theme.gray200 },
  channel: { ...Fonts.Styles.Overline, lineHeight: LINE_HEIGHT, color: theme.secondaryText },
}));
