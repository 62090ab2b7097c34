/*
 * Shows a player's games of the week as tabs with the content of one game below them. Which tab is
 * open is local state and changes nothing about the game that counts. Without a valid tap the game
 * that can be locked is open, or else the one that findOpeningGame returns. A starter's game that
 * cannot be locked also gets a link, which dispatches the exported operation that opens its score
 * breakdown.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type Operation, useAppDispatch } from '@/core/store';
import { openScoreBreakdown } from '@/features/scores/breakdown/open_score_breakdown';
import { findLine } from '@/features/scores/player_points/player_lines';
import { findOpeningGame } from '@/rules/basketball/shown_game';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet } from '@/ui/theme';
import { type PlayerGamesView, type ShownGame, SPORT } from '../use_player_games';
import { NbaMatchupPlayerItemTab } from './nba_matchup_player_item_tab';
import { NbaMatchupPlayerItemTabContent } from './nba_matchup_player_item_tab_content';
import { type MatchupSide, useSideStyles } from './side';

interface GameTabsProps extends MatchupSide {
  view: PlayerGamesView;
  isStarter: boolean;
  /**
   * Marks its tab as selected, which is independent of the tab that is open.
   */
  counting?: ShownGame;
  candidate?: ShownGame;
  ineligibleIds: readonly string[];
}

/**
 * Up to three tabs keep their own width; from the fourth on all of them are stretched.
 */
const MOST_PACKED = 3;
/** Of the emblems, with and without the percentages below them, and of what one of them opens. */
const HEIGHTS = { emblems: 42, withShares: 56, content: 60 };

type GamePlace = Pick<MatchupSide, 'leagueId' | 'week' | 'season'> & { playerId: string };

/**
 * Reads the player's line from the store at the moment of the call. If none is found, stat is
 * undefined and the breakdown is opened all the same.
 */
export const openGameBreakdown =
  (place: GamePlace, gameId: string, isIneligibleForLockIn = false): Operation<void> =>
  (_dispatch, getState) => {
    const line = findLine(
      getState(),
      { ...place, sport: SPORT, roundOrWeekOrGameId: gameId },
      'stat',
    );
    openScoreBreakdown({
      ...place,
      sport: SPORT,
      stat: line?.stats,
      gameId,
      isIneligibleForLockIn,
    });
  };

/** A player's games of the week, one of them open. */
export function GameTabs(props: GameTabsProps) {
  const { view, isStarter, counting, candidate, ineligibleIds, ...side } = props;
  // When shares is given, a game missing from it gets 0; when it is absent, the tabs get no share
  // at all.
  const { games, shares, todayIndex, isLockIn } = view;
  const { line, detail } = useSideStyles(side.flip);
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();

  // A tap holds until the day, the games or the game that can be locked are others.
  const occasion = [todayIndex, candidate?.gameId, ...games.map(({ gameId }) => gameId)].join();
  // Keeping the occasion beside the id lets a tap expire without an effect to reset it. When
  // todayIndex goes from 2 to 3, the joined text differs, tappedId becomes undefined and the
  // default game opens again.
  const [tapped, setTapped] = useState<{ gameId: string; occasion: string }>();
  const tappedId = tapped?.occasion === occasion ? tapped.gameId : undefined;
  // An id that matches no game falls through to the defaults, so a tap never leaves the content
  // empty.
  const shown =
    games.find(({ gameId }) => gameId === tappedId) ??
    candidate ??
    findOpeningGame(view, counting, todayIndex);
  const tabsHeight = isLockIn ? HEIGHTS.emblems : HEIGHTS.withShares;
  // While games are awaited, an empty box holds their place, 42 + 60 = 102 high in Lock-In and 56
  // + 60 = 116 otherwise, so that what follows does not jump when they arrive. If none are
  // awaited, nothing is drawn.
  if (!shown) return view.isAwaited && <View style={{ height: tabsHeight + HEIGHTS.content }} />;

  const isIneligible = ineligibleIds.includes(shown.gameId);
  // Can pass true outright, because the link that calls it is rendered only for an ineligible
  // game.
  const explain = () => {
    const { leagueId, week, season, player } = side;
    const place = { leagueId, week, season, playerId: player.player_id };
    dispatch(openGameBreakdown(place, shown.gameId, true));
  };
  return (
    <>
      <View
        role="tablist"
        style={[styles.tabs, { minHeight: tabsHeight }, !side.flip && styles.atRight]}
      >
        {games.map((game) => (
          <NbaMatchupPlayerItemTab
            game={game}
            isActive={game.gameId === shown.gameId}
            isIneligibleForLockIn={ineligibleIds.includes(game.gameId)}
            isSelected={game.gameId === counting?.gameId}
            isStretched={games.length > MOST_PACKED}
            key={game.gameId}
            onPress={() => setTapped({ gameId: game.gameId, occasion })}
            share={shares && (shares[game.gameId] ?? 0)}
          />
        ))}
      </View>
      <NbaMatchupPlayerItemTabContent
        {...side}
        game={shown}
        isIneligibleForLockIn={isIneligible}
        isLockIn={isLockIn}
        selectedGameId={counting?.gameId}
      />
      {isStarter && isIneligible && (
        <Touchable hitSlop={6} onPress={explain} style={[line, styles.link]}>
          <AppText style={[detail, styles.underlined]}>Lock-in ineligible</AppText>
        </Touchable>
      )}
    </>
  );
}

/**
 * The tabs start at the left on a flipped side and are pushed to the right edge on the other.
 */
const themed = createThemedStyleSheet((theme) => ({
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: theme.backgroundCard },
  atRight: { justifyContent: 'flex-end' },
  link: { minHeight: 24, paddingHorizontal: 4 },
  underlined: { textDecorationLine: 'underline' },
}));
