/*
 * Draws section headers and entries as rows of one array, telling them apart by whether a row is a
 * string. When there are no rows, isLoading decides between the skeleton and an explanation. The
 * list keeps no entries or filters itself: clearing, refreshing and scrolling go back to the
 * parent through callbacks.
 */
import { useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactNode, useRef } from 'react';
import { RefreshControl, View } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import type { EntryRow } from '@/rules/picks';
import { GradientButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ContestEntryCard } from './contest_entry_card';
import { EntriesSkeleton } from './entries_skeleton';

export interface EntriesListProps
  extends Pick<FlashListProps<EntryRow>, 'contentContainerStyle' | 'onScroll'> {
  /**
   * A string is a section's header and serves as its own list key, so no two headers may be alike;
   * an entry is keyed by its parlay_id.
   */
  rows: readonly EntryRow[];
  /** Nothing is known yet. */
  isLoading?: boolean;
  /** Why there is nothing. */
  emptyText: string;
  /** Below that: what may help. */
  offer?: ReactNode;
  /** Given while filters are set. */
  onClearFilters?: () => void;
  /**
   * Without it the list gets no refresh control, and isRefreshing and tintColor have no effect.
   */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  /** Of the spinner. */
  tintColor?: string;
}

/**
 * A hint for the list alone: no style reads it, so a card may be taller or shorter.
 */
const CARD_HEIGHT = 350;

/** Entries as cards, under the headers of their sections. */
export function EntriesList({
  rows,
  isLoading,
  emptyText,
  offer,
  onClearFilters,
  onRefresh,
  isRefreshing = false,
  tintColor,
  contentContainerStyle,
  onScroll,
}: EntriesListProps) {
  const styles = themed.useThemedStyles();
  const list = useRef<FlashListRef<EntryRow>>(null);
  useScrollToTop(list);
  // The list shows this only when rows is empty, so a reload with rows present doesn't bring the
  // skeleton back.
  const empty = isLoading ? (
    <EntriesSkeleton />
  ) : (
    <NoEntries offer={offer} onClearFilters={onClearFilters} text={emptyText} />
  );
  // Cells are recycled among rows of one type. Headers share a type, and an entry's type is its
  // number of legs, so a card with 3 legs is reused for another with 3 and not for one with 5.
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={empty}
      contentContainerStyle={contentContainerStyle ?? styles.content}
      data={rows}
      estimatedItemSize={CARD_HEIGHT}
      getItemType={(row) => (typeof row === 'string' ? 'header' : (row.legs?.length ?? 0))}
      keyExtractor={(row) => (typeof row === 'string' ? row : row.parlay_id)}
      maintainVisibleContentPosition={{ disabled: true }}
      onScroll={onScroll}
      ref={list}
      refreshControl={
        onRefresh && (
          <RefreshControl
            colors={tintColor ? [tintColor] : undefined}
            onRefresh={onRefresh}
            refreshing={isRefreshing}
            tintColor={tintColor}
          />
        )
      }
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <AppText accessibilityRole="header" style={styles.section}>
            {item}
          </AppText>
        ) : (
          <ContestEntryCard parlay={item} />
        )
      }
      showsVerticalScrollIndicator={false}
    />
  );
}

interface NoEntriesProps extends Pick<EntriesListProps, 'offer' | 'onClearFilters'> {
  text: string;
}

function NoEntries({ text, offer, onClearFilters }: NoEntriesProps) {
  const styles = themed.useThemedStyles();
  const { gradients } = useAppTheme();
  const { width } = useAppWindowDimensions();
  return (
    <View style={styles.empty}>
      <Picture size={0.4 * width} source={picksImages.entries_empty} />
      <AppText style={styles.emptyText}>{text}</AppText>
      {onClearFilters && (
        <GradientButton
          gradient={gradients.lilac}
          height={48}
          onPress={onClearFilters}
          style={styles.clear}
          text="CLEAR FILTERS"
        />
      )}
      {offer}
    </View>
  );
}

/**
 * The content style applies only if the caller gives no contentContainerStyle; a given one
 * replaces it whole, including the 160 of space at the bottom.
 */
const themed = createThemedStyleSheet((theme) => ({
  content: { paddingBottom: 160 },
  section: {
    ...Fonts.Styles.Body1Bold,
    paddingTop: 12,
    paddingHorizontal: 16,
    color: theme.gray200,
  },
  empty: { alignItems: 'center', gap: 16, paddingTop: 48, paddingHorizontal: 32 },
  emptyText: {
    ...Fonts.Styles.Body2,
    maxWidth: 300,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.primaryText,
  },
  clear: { minWidth: 176 },
}));
