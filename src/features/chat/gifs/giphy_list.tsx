/*
 * Lays out GIFs in a grid of two or three columns, or shows a message when there are none. It
 * knows nothing of where they come from: paging is left to the caller through the two list props
 * it passes on.
 */
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import type { GifRecord } from '@/state/giphy';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { useAppWindowDimensions } from '@/ui/hooks';
import { GiphyItem } from './giphy_item';

/** Wider cells would crop most of a GIF away. */
const WIDEST_FOR_TWO = 500;

interface GiphyListProps
  extends Pick<FlashListProps<GifRecord>, 'onEndReached' | 'ListFooterComponent'> {
  gifs: readonly GifRecord[];
  emptyMessage: string;
  onChoose: (gif: GifRecord) => void;
}

/**
 * `paging` is left out by callers whose list is complete, such as the user's own lists.
 */
export function GiphyList({ gifs, emptyMessage, onChoose, ...paging }: GiphyListProps) {
  // A width of 500 still gives two columns, 501 gives three.
  const { width } = useAppWindowDimensions();
  if (gifs.length === 0) return <EmptyView icon="film-outline" title={emptyMessage} />;
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      {...paging}
      contentContainerStyle={styles.grid}
      data={gifs}
      keyboardDismissMode="on-drag"
      numColumns={width > WIDEST_FOR_TWO ? 3 : 2}
      renderItem={({ item }) => <GiphyItem gif={item} onPress={() => onChoose(item)} />}
      renderScrollComponent={DragScrollView}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({ grid: { paddingHorizontal: 9 } });
