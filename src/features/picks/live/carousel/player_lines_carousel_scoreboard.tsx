/*
 * Draws a small pill with the away team on the left, the home team on the right and the state of
 * the game between them. The game comes from the carousel's score hook, and its status switches
 * the middle: before the start a day label and season records, afterwards the clock and the
 * points. Without a game nothing is drawn.
 */
import { View } from 'react-native';
import { isCollege } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { SideLogo } from '@/features/scores/items/side_logo';
import { findSidePoints, getDayLabel, getGameData, type Side } from '@/rules/games';
import { Icon } from '@/ui/icons';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { GameClock } from '../game_clock';
import { useCarouselScore } from './carousel_game';

interface PlayerLinesCarouselScoreboardProps {
  gameId: string;
  sport: string;
}

const EMPTY_RECORD = '0-0';

/** Who plays: on which day and after which season, or what the clock and the score say. */
export function PlayerLinesCarouselScoreboard({
  gameId,
  sport,
}: PlayerLinesCarouselScoreboardProps) {
  const styles = themed.useThemedStyles();
  const { gray200 } = useAppTheme();
  const game = useCarouselScore(sport, gameId);
  if (!game) return null;
  const { homeTeam, awayTeam, homeRecord, awayRecord, startTime } = getGameData(sport, game);
  // Any status other than pre_game, a finished game included, takes the branch with clock and
  // points.
  const isAhead = game.status === 'pre_game';

  const readValue = (side: Side) => {
    // Only a missing score becomes blank; a score of 0 passes through ?? and is shown.
    if (!isAhead) return findSidePoints(game, side) ?? '';
    const record = side === 'home' ? homeRecord : awayRecord;
    // A record of 0-0 tells nothing yet, so it is left blank like a missing one, while 0-1 is
    // shown.
    return !record || record === EMPTY_RECORD ? '' : record;
  };
  // College teams are written out, since they get no logo here, and an unknown one reads TBD. The
  // home name is aligned right to sit against the pill's outer edge.
  const renderTeam = (team: string | undefined, isHome: boolean) =>
    isCollege(sport) ? (
      <AppText numberOfLines={1} style={[styles.team, isHome && styles.atEnd]}>
        {team ?? 'TBD'}
      </AppText>
    ) : (
      <SideLogo sport={sport} team={team} width={32} />
    );
  return (
    <FixedTextSize>
      <View style={styles.pill}>
        {renderTeam(awayTeam, false)}
        <View style={styles.middle}>
          {isAhead ? (
            <StartDay startTime={startTime} />
          ) : (
            <View style={styles.line}>
              {game.status === 'in_game' && <Icon color={gray200} name="time-outline" size={12} />}
              <GameClock gameId={gameId} sport={sport} />
            </View>
          )}
          <View style={styles.line}>
            <AppText style={styles.value}>{readValue('away')}</AppText>
            <AppText style={styles.versus}>VS</AppText>
            <AppText style={styles.value}>{readValue('home')}</AppText>
          </View>
        </View>
        {renderTeam(homeTeam, true)}
      </View>
    </FixedTextSize>
  );
}

/**
 * Split off so that its store subscription exists only while the game lies ahead. The selector
 * ignores the state and returns a string, so store changes recompute the label but redraw it only
 * when the day's wording differs.
 */
function StartDay({ startTime }: { startTime: number }) {
  const styles = themed.useThemedStyles();
  // Read here, the first change after midnight brings the new day.
  const day = useAppSelector(() => getDayLabel(startTime));
  return <AppText style={styles.day}>{day.toUpperCase()}</AppText>;
}

const themed = createThemedStyleSheet((theme) => ({
  pill: {
    width: 168,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 6,
    borderRadius: 20,
    backgroundColor: theme.backgroundCard,
  },
  team: { ...Fonts.Styles.Menu, width: 40, color: theme.white },
  atEnd: { textAlign: 'right' },
  middle: { flex: 1, alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  day: { ...Fonts.Styles.Overline, color: theme.gray200 },
  value: { ...Fonts.Styles.Body3Bold, fontVariant: ['tabular-nums'], color: theme.white },
  versus: { ...Fonts.Styles.Overline, color: theme.gray300 },
}));
