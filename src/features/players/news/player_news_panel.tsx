/*
 * Loads the latest news of a set of players with one request and shows at most one card per
 * player, which opens that player's card. The sport and the ids form the load key, and the result
 * is joined with playerMap during rendering. Apart from that, an effect marks the news as read as
 * soon as the store holds the sport's update marks, without waiting for the request.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { getPlayerNewsByIds, type Player } from '@/state/player';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { ById } from '@/utils/records';
import { markNewsRead } from './mark_news_read';
import { PlayerNewsCard } from './player_news_card';
import { hasSomethingToSay } from './use_player_news';

export interface PlayerNewsPanelProps {
  sport: string;
  playerIds: readonly string[];
  playerMap: ById<Player>;
  /** "new" puts the latest news first; else the players keep their order. */
  sort?: string;
  leagueId?: string;
}

export const NoPlayerNews = () => (
  <EmptyView icon="newspaper-outline" title="No players news yet." />
);

/** The latest item about each of the players. Showing it counts as reading them all. */
export function PlayerNewsPanel(props: PlayerNewsPanelProps) {
  const { sport, playerIds, playerMap, sort, leagueId } = props;
  const dispatch = useAppDispatch();
  // A changed lineup lists the same players in another order: that is no new question.
  const everybody = [...playerIds].sort().join();
  // Ids 7, 3 and 3, 7 both sort to "3,7" and so share a key. With no ids the last argument is
  // false and there is nothing to load.
  const { loading, hasFailed, result, retry } = useLoadWhenMissing(
    `latest news ${sport} ${everybody}`,
    () => dispatch(getPlayerNewsByIds(sport, playerIds)),
    playerIds.length > 0,
  );
  // Selecting a boolean instead of the marks keeps a later change of one mark from running the
  // effect again.
  const hasMarks = useAppSelector(({ player }) => sport in player.playerNewsUpdated);
  // The effect depends on the joined text, since a new array with the same ids would otherwise
  // dispatch again.
  useEffect(() => {
    if (hasMarks && everybody) dispatch(markNewsRead(sport, everybody.split(',')));
  }, [dispatch, everybody, hasMarks, sport]);

  if (loading) return <LoadingView />;
  if (hasFailed) return <FailedView onRetry={retry} />;
  // Drops a player who is missing from playerMap or whose first item has no title or description.
  // Older items are not tried in its place.
  const rows = playerIds.flatMap((id) => {
    const item = result?.newsByPlayerId?.[id]?.[0];
    // The copy takes player_id from the requested id, because the list keys and the card link rely
    // on it.
    const player = playerMap[id] && { ...playerMap[id], player_id: id };
    return player && hasSomethingToSay(item) ? { player, item } : [];
  });
  if (rows.length === 0) return <NoPlayerNews />;
  // flatMap made a fresh array, so sorting in place leaves the props alone. Times 100 and 200 end
  // up as 200, 100.
  if (sort === 'new') rows.sort((first, second) => second.item.published - first.item.published);

  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={rows}
      initialNumToRender={5}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ player }) => player.player_id}
      renderItem={({ item: row }) => (
        <PlayerNewsCard
          {...row}
          onPress={() =>
            openPlayerCard({
              playerId: row.player.player_id,
              team: row.player.team,
              leagueId,
              sport,
            })
          }
          sport={sport}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: 12 } });
