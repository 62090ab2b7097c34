import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import type { GifRecord } from '@/state/giphy';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { GiphyItem } from './giphy_item';

interface GiphyListProps
  extends Pick<FlashListProps<GifRecord>, 'onEndReached' | 'ListFooterComponent'> {
  gifs: readonly GifRecord[];
  emptyMessage: string;
  onChoose: (gif: GifRecord) => void;
}

export function GiphyList({ gifs, emptyMessage, onChoose, ...paging }: GiphyListProps) {
  if (gifs.length === 0) return <EmptyView icon="film-outline" title={emptyMessage} />;
  return (
    <FlashList
      {...paging}
      contentContainerStyle={styles.grid}
      data={gifs}
      keyboardDismissMode="on-drag"
      numColumns={2}
      renderItem={({ item }) => <GiphyItem gif={item} onPress={() => onChoose(item)} />}
      renderScrollComponent={DragScrollView}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({ grid: { paddingHorizontal: 9 } });
