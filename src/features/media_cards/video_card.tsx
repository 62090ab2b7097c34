/*
 * Shows a video's still in a tile with a play sign and, where it is known, the host's name along
 * the bottom. The tile's height is worked out from maxWidth and the video's proportions, and a
 * press hands the video's address to the web view screen.
 */
import { StyleSheet } from 'react-native';
import { useAppNavigation } from '@/navigation';
import type { TouchableProps } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { MediaTile } from './media_tile';

interface VideoCardProps extends Pick<TouchableProps, 'onLongPress'> {
  videoUrl: string;
  thumbnailUrl?: string | null;
  hostname?: string | null;
  /** 0 where it is not known. */
  videoWidth: number;
  videoHeight: number;
  maxWidth: number;
}

const WIDE = 9 / 16;

/** A still with a play sign, which opens the video as a page of its own. */
export function VideoCard({
  videoUrl,
  thumbnailUrl,
  hostname,
  maxWidth,
  ...props
}: VideoCardProps) {
  const navigation = useAppNavigation();
  // Unknown sizes give NaN or Infinity, which the range check below turns down in favour of 9/16.
  // A video of 1000 by 500 gives 0.5, so 160 high at a maxWidth of 320. An upright one of 500 by
  // 1000 gives 2 and gets 180 instead, as does one without a still.
  const shape = props.videoHeight / props.videoWidth;
  return (
    <MediaTile
      accessibilityLabel={`Play video ${hostname ?? ''}`.trim()}
      height={maxWidth * (thumbnailUrl && shape > 0 && shape <= 1 ? shape : WIDE)}
      onLongPress={props.onLongPress}
      onPress={() => navigation.navigate('WebviewScreen', { url: videoUrl, title: 'Video' })}
      source={thumbnailUrl}
      width={maxWidth}
    >
      <Center style={styles.play}>
        <Icon color="#ffffff" name="play" size={28} />
      </Center>
      {!!hostname && (
        <AppText color="#ffffff" numberOfLines={1} style={styles.host}>
          {hostname}
        </AppText>
      )}
    </MediaTile>
  );
}

const styles = StyleSheet.create({
  play: { width: 60, height: 60, paddingLeft: 3, borderRadius: 30, backgroundColor: '#00000080' },
  host: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: 8,
    fontSize: 12,
    textAlign: 'right',
    backgroundColor: '#00000080',
  },
});
