/*
 * Draws a pressable box of a given size, with the picture filling it and the caller's children on
 * top.
 */
import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/ui/buttons';
import { Picture, type PictureProps } from '@/ui/images';
import { useGetTheme } from '@/ui/theme';

interface MediaTileProps extends TouchableProps, Pick<PictureProps, 'source' | 'fallback'> {
  width: number;
  height: number;
}

/** A picture to press. It has its size before it has loaded, so that no list jumps. */
export function MediaTile({ width, height, source, fallback, children, ...press }: MediaTileProps) {
  const backgroundColor = useGetTheme().chatEmbedBackgroundColor;
  // The style comes after the spread props, so one passed by a caller has no effect. In a narrower
  // place maxWidth shrinks the width, but the height stays.
  return (
    <Touchable {...press} style={[styles.tile, { width, height, backgroundColor }]}>
      <Picture fallback={fallback} source={source} style={StyleSheet.absoluteFill} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    maxWidth: '100%',
    marginVertical: 5,
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
