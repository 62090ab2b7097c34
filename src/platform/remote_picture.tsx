import { Image } from 'expo-image';
import { useRef } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

export interface RemotePictureProps {
  uri: string;
  contentFit: 'cover' | 'contain' | 'fill';
  /** Under a new address, the earlier picture stays until the new one is there. */
  keepsLast?: boolean;
  onLoad?: () => void;
  onError: () => void;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

/**
 * A picture from an address. Without `keepsLast`, a new address empties it at once.
 *
 * The toolkit's own `Image` holds those of the web in full size on Android, and has no way to empty
 * its cache.
 */
export function RemotePicture({ uri, keepsLast, onError, ...props }: RemotePictureProps) {
  const begun = useRef(uri);
  return (
    <Image
      source={uri}
      recyclingKey={keepsLast ? undefined : uri}
      {...props}
      onLoadStart={() => {
        begun.current = uri;
      }}
      // That of an earlier address may arrive once the view has the new one.
      onError={() => begun.current === uri && onError()}
    />
  );
}
