/*
 * Renders one page of the carousel: a header with the player and his game, then a row for each
 * line offered on him. The player's id arrives as the route key, while sport, game and live lines
 * come from the carousel's context, so a page must be rendered inside CarouselProvider. The game
 * that useCarouselLines settles on is passed to the header, which keeps the score and the rows on
 * the same game.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { PlayerMultipleModal } from '@/features/player_card/player_multiple_modal';
import { ClubsBackdrop } from '@/features/scores/game/fantasy/game_lineup_rows';
import { describeStart } from '@/rules/games';
import { getUniqueIdForLineGroup } from '@/rules/picks';
import { getPlayerName } from '@/rules/players';
import { Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { EmptyView, LoadingView } from '@/ui/feedback';
import { PlayerImage } from '@/ui/player_image';
import type { TabSceneProps } from '@/ui/tabs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useLoadRecentGames } from '../../player/recent_games';
import { GameClock } from '../game_clock';
import { useCarousel, useCarouselLines, useCarouselScore } from './carousel_game';
import { PlayerLinesCarouselRow } from './player_lines_carousel_row';

/** One player's page: his game, and all that can be picked of him. */
export function PlayerLinesCarouselItem({ route: { key: playerId } }: TabSceneProps) {
  const styles = themed.useThemedStyles();
  // Must be a six-digit hex colour, since the fade below appends "00" as its alpha: #112233
  // becomes #11223300, the same colour fully clear.
  const { backgroundCard } = useAppTheme();
  // Where the carousel has no game of its own, this is the game of the player's first line ahead,
  // so two pages may show different games. It stays undefined while no such line is known.
  const { gameId, lines, isLoading } = useCarouselLines(playerId);
  const { sport } = useCarousel();
  // Decides the heading of the first column alone: what he has reached now, or his last five
  // games. Without a known game it is false.
  const isRunning = useCarouselScore(sport, gameId)?.status === 'in_game';
  // Called for its effect only; nothing is returned to this page.
  useLoadRecentGames(sport, playerId);
  return (
    <View style={styles.card}>
      <PageHeader gameId={gameId} playerId={playerId} />
      {lines.length > 0 && (
        <View style={styles.listHeader}>
          <AppText style={[styles.column, styles.form]}>{isRunning ? 'NOW' : 'LAST FIVE'}</AppText>
          <AppText style={[styles.column, styles.line]}>LINE</AppText>
        </View>
      )}
      {isLoading && <LoadingView />}
      {!isLoading && lines.length === 0 && (
        <EmptyView
          icon="pause-circle-outline"
          message="His lines may come back at any moment."
          title="No picks available"
        />
      )}
      <DragScrollView contentContainerStyle={styles.rows} isInSidewaysView tabIndex={0}>
        {lines.map((group) => (
          <PlayerLinesCarouselRow key={getUniqueIdForLineGroup(group)} lineGroup={group} />
        ))}
      </DragScrollView>
      <LinearGradient colors={[`${backgroundCard}00`, backgroundCard]} style={styles.fade} />
    </View>
  );
}

/**
 * The whole header is a button that opens the player's card. Player and game may both be absent at
 * first: the name stays empty, and the backdrop and the clock or start time are left out until
 * they arrive.
 */
function PageHeader({ playerId, gameId }: { playerId: string; gameId?: string }) {
  const styles = themed.useThemedStyles();
  const { sport } = useCarousel();
  // Held by each page's header, so opening one player's card leaves the other pages' cards closed.
  const [isCardOpen, setIsCardOpen] = useState(false);
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[playerId]);
  const game = useCarouselScore(sport, gameId);
  // The store may hold null here, while the components below take undefined for a missing team.
  const team = player?.team ?? undefined;
  return (
    <>
      <Touchable onPress={() => setIsCardOpen(true)} style={styles.header}>
        {game && <ClubsBackdrop game={game} />}
        <PlayerImage
          height={56}
          number={player?.number ?? undefined}
          playerId={playerId}
          sport={sport}
          team={team}
          usePhoto
          width={56}
        />
        <View style={styles.about}>
          <AppText numberOfLines={1} style={styles.name}>
            {player && getPlayerName(player)}
          </AppText>
          <AppText numberOfLines={1} style={styles.detail}>
            {[player?.position, team].filter(Boolean).join(' • ')}
          </AppText>
          {game?.status === 'in_game' ? (
            <View style={styles.clock}>
              <GameClock gameId={game.game_id} showLiveIndicator sport={sport} />
            </View>
          ) : (
            game && (
              <AppText numberOfLines={1} style={styles.detail}>
                {describeStart(game)}
              </AppText>
            )
          )}
        </View>
      </Touchable>
      <PlayerMultipleModal
        gameId={gameId}
        isPicks
        onClose={() => setIsCardOpen(false)}
        playerId={playerId}
        sport={sport}
        team={team}
        usePicksPlayerCard
        visible={isCardOpen}
      />
    </>
  );
}

/**
 * The list's bottom padding equals the height of the fade, 32, so the last row can be scrolled
 * clear of it. The fade lies over the list and takes no touches, which leaves the rows beneath it
 * usable. `overflow: 'hidden'` cuts the backdrop and the fade to the card's round corners.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    flex: 1,
    marginHorizontal: 16,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  header: { minHeight: 88, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  about: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body1Bold, color: theme.white },
  detail: { ...Fonts.Styles.Body3, color: theme.gray100 },
  clock: { alignItems: 'flex-start' },
  listHeader: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 12,
    paddingTop: 12,
  },
  column: { ...Fonts.Styles.Overline, textAlign: 'center', color: theme.gray200 },
  form: { width: 96 },
  line: { flex: 1 },
  rows: { paddingBottom: 32 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 32, pointerEvents: 'none' },
}));
