/*
 * Draws one GIF as a cell with two separate targets: the picture, which calls `onPress`, and a
 * star, which adds the GIF to the favourites in the store or removes it. Whether the star is
 * filled is read from the store, so it follows a change made anywhere, even when the list around
 * it is an older copy.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { addGiphyFavorite, type GifRecord, removeGiphyFavorite } from '@/state/giphy';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { OptionPressable } from '@/ui/options';
import { useAppTheme } from '@/ui/theme';

/** The service hands out one GIF from several hosts. */
const getPath = (gif: GifRecord) => gif.original_url?.replace(/^\w+:\/\/[^/]+\//, '');

/**
 * Widens the star's 40 by 40 to a touch area of 60 by 60, only towards the inside of the cell,
 * where it doesn't reach into the neighbours.
 */
const STAR_REACH = { left: 20, bottom: 20 };

export function GiphyItem({ gif, onPress }: { gif: GifRecord; onPress: () => void }) {
  const dispatch = useAppDispatch();
  const theme = useAppTheme();
  // Finds the stored record and not just a yes or no. Its host may differ from the one in `gif`,
  // and removing needs the record as it was stored.
  const favorite = useAppSelector(({ giphy }) =>
    giphy.favorites.find((one) => getPath(one) === getPath(gif)),
  );
  // The star lies beside the picture in the tree, not inside it, so a press on it doesn't send the
  // GIF as well.
  return (
    <View style={styles.cell}>
      <Touchable
        accessibilityLabel="Send this GIF"
        onPress={onPress}
        style={[styles.gif, { backgroundColor: theme.backgroundDark }]}
      >
        <Picture
          fallback={<Icon color={theme.gray300} name="film-outline" size={32} />}
          source={gif.fixed_height_webp || gif.fixed_height_url}
          style={StyleSheet.absoluteFill}
        />
      </Touchable>
      <OptionPressable
        accessibilityLabel="Favorite GIF"
        hitSlop={STAR_REACH}
        kind="checkbox"
        onPress={() => dispatch(favorite ? removeGiphyFavorite(favorite) : addGiphyFavorite(gif))}
        selected={!!favorite}
        style={styles.star}
      >
        <Icon
          color={favorite ? '#FDC23E' : '#d5d5d5'}
          name={favorite ? 'star' : 'star-outline'}
          size={24}
        />
      </OptionPressable>
    </View>
  );
}

const centered = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  cell: { height: 124, padding: 5 },
  gif: { ...centered, flex: 1, borderRadius: 8, overflow: 'hidden' },
  star: {
    ...centered,
    position: 'absolute',
    top: 9,
    right: 9,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '#0000004d',
  },
});
