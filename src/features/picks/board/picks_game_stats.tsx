/*
 * Shows the statistics page of one game on the picks board. The latest score in the store decides
 * what is drawn: an empty state without a score, live tables while the status is `in_game`, and
 * top performers with game details otherwise. The score listener feeds that store as long as the
 * page is in view, so the page redraws from the selector and keeps no score of its own.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import { useAppSelector } from '@/core/store';
import { GameDetails } from '@/features/scores/game/details/game_details';
import { BoxScore } from '@/features/scores/game/statistics/box_score';
import { PlayerStatsSection } from '@/features/scores/game/statistics/player_stats_section';
import { TopPerformersPreGame } from '@/features/scores/game/statistics/top_performers';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { getLatestScoreSelector } from '@/state/score';
import { useAppWindowDimensions, useIsScreenAndTabFocused } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PicksGameScorePanelOverview } from '../live/picks_game_score_panel';
import type { BoardListProps } from './players/player_grid';

interface PicksGameStatsProps
  extends Pick<BoardListProps, 'headerOffset' | 'footerOffset' | 'onScroll'> {
  sport: string;
  gameId: string;
}

/**
 * Only for these does a running game get the section of player statistics; for others, such as
 * `nhl`, the box score is followed directly by the overview panel.
 */
const SPORTS_WITH_PLAYERS = ['nba', 'cbb', 'nfl', 'cfb', 'mlb'];

/** A game in numbers: what is done while it is played, before that who leads in the season. */
export function PicksGameStats({
  sport,
  gameId,
  headerOffset,
  footerOffset,
  onScroll,
}: PicksGameStatsProps) {
  const styles = themed.useThemedStyles();
  const { width } = useAppWindowDimensions();
  const page = useRef<ScrollView>(null);
  const { isScreenAndTabFocused: isFocused } = useIsScreenAndTabFocused();
  // Listens only while both screen and tab are in front, so a hidden page asks for no live scores.
  useScoreListener(sport, { enabled: isFocused });
  // Pressing the tab that is already active scrolls `page` to the top. In the empty state the ref
  // is null, as no scroll view is mounted.
  useScrollToTop(page);
  const score = useAppSelector((state) => getLatestScoreSelector(state, { sport, gameId }));
  // The offsets are padding inside the content, so it can scroll beneath the bars and still start
  // and end clear of them.
  const contentContainerStyle = { paddingTop: headerOffset, paddingBottom: footerOffset };
  if (!score) {
    return (
      <View style={[styles.empty, contentContainerStyle]}>
        <Picture size={0.4 * width} source={picksImages.entries_empty} />
        <AppText style={styles.emptyText}>Game has not started yet</AppText>
      </View>
    );
  }
  // A throttle of 16 ms lets `onScroll` hear of about each frame at 60 Hz, enough for a header to
  // follow the finger.
  return (
    <ScrollView
      contentContainerStyle={contentContainerStyle}
      keyboardShouldPersistTaps="handled"
      onScroll={onScroll}
      ref={page}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    >
      {score.status === 'in_game' ? (
        <>
          <BoxScore isPicks score={score} />
          {SPORTS_WITH_PLAYERS.includes(sport) && <PlayerStatsSection isPicks score={score} />}
          <PicksGameScorePanelOverview gameId={gameId} sport={sport} />
        </>
      ) : (
        <>
          <TopPerformersPreGame isPicks score={score} />
          <GameDetails score={score} />
        </>
      )}
    </ScrollView>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  empty: { flex: 1, alignItems: 'center', gap: 12 },
  emptyText: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
