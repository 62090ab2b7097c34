import { useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ComponentProps, type ReactElement, type ReactNode, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  View,
} from 'react-native';
import { openGlobalFullModal } from '@/core/message_bus';
import type { LineGroup } from '@/rules/picks';
import { RetryNotice } from '@/ui/feedback';
import { useDidUpdateEffect } from '@/ui/hooks';
import { LateRow } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { usePromotionsOf } from '../../lines/line_views';
import { GateBanner } from '../../start/gate_banner';
import { PicksPlayerCardWithLineGroups, useCardHeight } from './picks_player_card';
import { PlayerPropsSortHeader } from './player_props_sort_header';

/** What every list of the board gets from it. */
export interface BoardListProps {
  /** So much lies over the list's top. */
  headerOffset: number;
  /** So much lies over its end. */
  footerOffset: number;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  isRefreshing: boolean;
  onRefresh: () => void;
  /** Stands over the players. */
  offers?: ReactNode;
}

interface PlayerGridProps extends BoardListProps {
  /** From left to right; an empty place stays free. */
  players: readonly (string | undefined)[];
  sport: string;
  gameId?: string;
  selectedWagerType: string;
  /** With another one the list is back at its top. */
  subject: string;
  /** The first card carries the first hints. */
  showOnboardingTooltips?: boolean;
  /** Of a running game; without them each card looks for the coming ones. */
  linesOfPlayers?: ById<readonly LineGroup[]>;
  /** So many of the players are in sight. */
  onSeen?: (count: number) => void;
  empty: ReactElement;
  /** Nothing could be loaded. */
  hasFailed?: boolean;
}

const GAP = 8;
const useRowHeight = () => useCardHeight() + GAP;

/** Players as cards, two in a row. */
export function PlayerGrid({
  players,
  sport,
  gameId,
  selectedWagerType,
  subject,
  showOnboardingTooltips = false,
  linesOfPlayers,
  onSeen,
  empty,
  hasFailed,
  headerOffset,
  footerOffset,
  onScroll,
  isRefreshing,
  onRefresh,
  offers,
}: PlayerGridProps) {
  const { lilac } = useAppTheme();
  const list = useRef<FlashListRef<string | undefined>>(null);
  useScrollToTop(list);
  // Its cards are given to the new players: to build them anew would take far longer.
  useDidUpdateEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [subject]);
  const { copies, promotions } = usePromotionsOf(sport);
  const rowHeight = useRowHeight();
  const isEmpty = players.length === 0;
  return (
    <FlashList
      contentContainerStyle={{
        paddingTop: headerOffset,
        paddingBottom: footerOffset,
        paddingHorizontal: 12 - GAP / 2,
      }}
      data={players}
      estimatedItemSize={rowHeight}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={
        hasFailed ? (
          <RetryNotice onPress={onRefresh} text="The lines didn’t load. Try again" />
        ) : (
          empty
        )
      }
      ListHeaderComponent={
        <>
          <GateBanner />
          {offers}
          {!isEmpty && (
            <PlayerPropsSortHeader
              onTurnPages={() =>
                openGlobalFullModal({
                  modal: 'player_lines_carousel',
                  modalParams: {
                    sport,
                    gameId,
                    noGameSelected: !gameId,
                    playerIds: players.flatMap((id) => id ?? []),
                  },
                })
              }
              sport={sport}
              wagerType={selectedWagerType}
            />
          )}
        </>
      }
      numColumns={2}
      onScroll={onScroll}
      onViewableItemsChanged={
        onSeen && (({ viewableItems }) => onSeen(1 + Math.max(...viewableItems.map(toIndex), -1)))
      }
      ref={list}
      refreshControl={
        <RefreshControl
          onRefresh={onRefresh}
          progressViewOffset={headerOffset}
          refreshing={isRefreshing}
          tintColor={lilac}
        />
      }
      renderItem={({ item, index }) => (
        <Cell
          copies={copies}
          flip={index % 2 === 1}
          gameId={gameId}
          lines={linesOfPlayers?.[item ?? '']}
          playerId={item}
          promotions={promotions}
          showOnboardingTooltips={showOnboardingTooltips && index === 0}
          sport={sport}
          wagerFilter={selectedWagerType}
        />
      )}
      showsVerticalScrollIndicator={false}
      testID="picks-players"
      viewabilityConfig={WHOLLY}
    />
  );
}

type CardProps = ComponentProps<typeof PicksPlayerCardWithLineGroups>;

function Cell({ playerId, ...card }: Omit<CardProps, 'playerId'> & { playerId?: string }) {
  const styles = themed.useThemedStyles();
  const height = useRowHeight();
  return (
    <LateRow
      placeholder={<View style={styles.blank} />}
      style={[styles.cell, { height }]}
      subject={playerId}
    >
      {!!playerId && <PicksPlayerCardWithLineGroups {...card} playerId={playerId} />}
    </LateRow>
  );
}

const WHOLLY = { itemVisiblePercentThreshold: 100 };
const toIndex = ({ index }: { index: number | null }) => index ?? -1;

const themed = createThemedStyleSheet((theme) => ({
  cell: { paddingHorizontal: GAP / 2, paddingBottom: GAP },
  blank: { flex: 1, borderRadius: 16, backgroundColor: theme.backgroundCard },
}));
