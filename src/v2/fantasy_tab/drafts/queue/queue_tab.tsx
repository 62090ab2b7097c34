import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { DragScrollView } from '@/ui/drag';
import { EmptyView, LoadingView, RetryNotice } from '@/ui/feedback';
import { useDismissRequest } from '@/ui/hooks';
import { usePanel, usePool } from '../panel';
import { ROW_HEIGHT } from '../players/draft_player_row';
import { useRoomEvents } from '../room';
import { AUTOPICK_HEIGHT, AutopickRow } from './autopick_row';
import { CONTROLS_HEIGHT, MoveControls } from './move_controls';
import { QueueRow } from './queue_row';
import { useQueuedPlayers } from './use_queued_players';

const TAB_BAR = 56;

/** The players whom the user wants next, in their order, and whether the computer takes them. */
export function QueueTab() {
  const { loading, hasFailed, retry } = usePool();
  const players = useQueuedPlayers();
  const { place, paddingBottom } = usePanel();
  const { bottom } = useSafeAreaInsets();

  const [selectedId, setSelectedId] = useState<string>();
  const done = () => setSelectedId(undefined);
  const index = players.findIndex(({ player_id }) => player_id === selectedId);
  const isMoving = index >= 0;
  if (selectedId && !isMoving) done();
  useRoomEvents('draft_queue', {
    select: ({ playerId }) => setSelectedId(playerId),
    cancel: done,
  });
  useDismissRequest(useIsFocused() && isMoving, done);
  const { list, onScroll } = useKeepInView(players.map(({ player_id }) => player_id));

  const { header, description } = KEYS.draftboard.tabQueue.empty;
  const renderPlayers = () => {
    if (hasFailed) return <RetryNotice onPress={retry} text="The players didn’t load." />;
    if (loading) return <LoadingView />;
    if (players.length === 0) {
      return (
        <EmptyView
          icon="list-outline"
          isCompact={place !== 'expanded'}
          message={localize(description)}
          title={localize(header)}
        />
      );
    }
    return players.map((entry, order) => (
      <Animated.View key={entry.player_id} layout={LinearTransition.duration(150)}>
        <QueueRow
          entry={entry}
          isFirst={order === 0}
          isLast={order === players.length - 1}
          isSelected={entry.player_id === selectedId}
        />
      </Animated.View>
    ));
  };
  return (
    <View style={{ flex: 1 }}>
      <AutopickRow />
      <DragScrollView
        contentContainerStyle={{ paddingTop: 8, paddingBottom: paddingBottom + 70 + bottom }}
        onScroll={onScroll}
        ref={list}
        style={{ flex: 1 }}
        tabIndex={0}
      >
        {renderPlayers()}
      </DragScrollView>
      {isMoving && selectedId && (
        <MoveControls
          isFirst={index === 0}
          isLast={index === players.length - 1}
          onDone={done}
          playerId={selectedId}
        />
      )}
    </View>
  );
}

/** Scrolls after a player who is moved out of sight. */
function useKeepInView(ids: readonly string[]) {
  const { heights, place } = usePanel();
  const list = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const [moved, setMoved] = useState<{ playerId: string }>();
  useRoomEvents('draft_queue', { moveUp: setMoved, moveDown: setMoved });

  const inSight = heights[place] - TAB_BAR - AUTOPICK_HEIGHT - CONTROLS_HEIGHT;
  const index = moved ? ids.indexOf(moved.playerId) : -1;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a move scrolls, not a new height
  useEffect(() => {
    if (index < 0) return;
    const top = index * ROW_HEIGHT;
    const lowest = top + ROW_HEIGHT - inSight;
    if (top < scrolled.current) list.current?.scrollTo({ y: top });
    else if (lowest > scrolled.current) list.current?.scrollTo({ y: lowest });
  }, [moved, index]);
  return {
    list,
    onScroll: (event: { nativeEvent: { contentOffset: { y: number } } }) => {
      scrolled.current = event.nativeEvent.contentOffset.y;
    },
  };
}
