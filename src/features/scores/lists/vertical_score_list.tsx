import { useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { createContext, type ReactElement, use, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ScoreService } from '@/core/services';
import type { Game } from '@/state/score';
import { useHeldPlace } from '@/ui/hooks';
import { LateRow, PAINTED_APART } from '@/ui/layout';
import type { ById } from '@/utils/records';
import { GameTeams } from '../items/game_teams';
import { ScoreItemBanner } from '../items/score_item_banner';
import { ScoreItemBannerUI } from '../items/score_item_banner_ui';
import { useCalmOrder } from './use_calm_order';

const getId = ScoreService.Identify.getFullyQualifiedIdFromScore;

interface VerticalScoreListProps {
  scores?: readonly Game[];
  header?: ReactElement;
}

const GAP = 8;
const ROW_HEIGHT = ScoreItemBannerUI.Height + GAP;
const NONE: readonly Game[] = [];

/** Here the rows find their games. If the list handed them on, each score would draw and measure it. */
const ListedGames = createContext<ById<Game>>({});

/** A sport's games of a day or week as banners. Without games there is nothing. */
export function VerticalScoreList({ scores = NONE, header }: VerticalScoreListProps) {
  const [games, touches] = useCalmOrder(scores);
  if (games.length === 0) return null;
  return (
    <GameTeams sport={games[0].sport}>
      <ListedGames value={Object.fromEntries(games.map((game) => [getId(game), game]))}>
        <GameList header={header} order={games.map(getId).join()} touches={touches} />
      </ListedGames>
    </GameTeams>
  );
}

interface GameListProps {
  /** The games' ids, as one text: it stays the same while only scores change. */
  order: string;
  touches: ReturnType<typeof useCalmOrder>[1];
  header?: ReactElement;
}

function GameList({ order, touches, header }: GameListProps) {
  const list = useRef<FlashListRef<string>>(null);
  useScrollToTop(list);
  const heldPlace = useHeldPlace();
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...touches}
      {...heldPlace}
      contentContainerStyle={styles.list}
      data={order.split(',')}
      estimatedItemSize={ROW_HEIGHT}
      keyExtractor={(id) => id}
      ListHeaderComponent={header}
      ref={list}
      renderItem={({ item }) => <GameRow id={item} />}
    />
  );
}

function GameRow({ id }: { id: string }) {
  const game = use(ListedGames)[id];
  return (
    <LateRow style={styles.row} subject={id}>
      {game && <ScoreItemBanner score={game} />}
    </LateRow>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8 },
  row: { ...PAINTED_APART, height: ROW_HEIGHT },
});
