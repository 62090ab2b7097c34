/*
 * Draws games as a vertical list of banners that holds their order under a finger. The order and
 * the touch handlers come from useCalmOrder, and useScrollToTop lets a press on the active tab
 * bring the list back to its start.
 */
import { useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ScoreService } from '@/core/services';
import type { Game } from '@/state/score';
import { useHeldPlace } from '@/ui/hooks';
import { LateRow } from '@/ui/layout';
import { GameTeams } from '../items/game_teams';
import { ScoreItemBanner } from '../items/score_item_banner';
import { ScoreItemBannerUI } from '../items/score_item_banner_ui';
import { useCalmOrder } from './use_calm_order';

const { getFullyQualifiedIdFromScore } = ScoreService.Identify;

interface VerticalScoreListProps
  extends Omit<FlashListProps<Game>, 'data' | 'renderItem' | 'keyExtractor'> {
  scores?: readonly Game[];
}

const GAP = 8;
const ROW_HEIGHT = ScoreItemBannerUI.Height + GAP;
/**
 * One shared list, since a new empty one in each render would run the effect in useCalmOrder each
 * time.
 */
const NONE: readonly Game[] = [];

/** A sport's games of a day or week as banners. Without games there is nothing. */
export function VerticalScoreList({ scores = NONE, ...props }: VerticalScoreListProps) {
  const list = useRef<FlashListRef<Game>>(null);
  useScrollToTop(list);
  const [games, touches] = useCalmOrder(scores);
  const heldPlace = useHeldPlace();
  // The sport is read from the first game below, so there must be one.
  if (games.length === 0) return null;
  // The caller's props come after the touch handlers and replace those of the same name. Data,
  // keys and rows come later still and can't be replaced.
  return (
    <GameTeams sport={games[0].sport}>
      <FlashList
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...touches}
        {...heldPlace}
        {...props}
        contentContainerStyle={[styles.list, props.contentContainerStyle]}
        data={games}
        estimatedItemSize={ROW_HEIGHT}
        keyExtractor={getFullyQualifiedIdFromScore}
        ref={list}
        renderItem={({ item }) => <GameRow game={item} />}
      />
    </GameTeams>
  );
}

/**
 * The row's fixed height includes the gap and equals the list's estimate.
 */
const GameRow = ({ game }: { game: Game }) => (
  <LateRow style={styles.row} subject={getFullyQualifiedIdFromScore(game)}>
    <ScoreItemBanner score={game} />
  </LateRow>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8 },
  row: { height: ROW_HEIGHT },
});
