import { type ReactNode, useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { RemotePicture } from '@/platform/remote_picture';

interface PictureProps {
  uri: string;
  /** Stands in when the picture can't be had. */
  fallback?: ReactNode;
  contentFit?: 'cover' | 'contain';
  style?: StyleProp<ImageStyle>;
}

/** A picture from an address. One that failed is tried again only under another address. */
export function Picture({ uri, fallback = null, contentFit = 'cover', style }: PictureProps) {
  const [failedUri, setFailedUri] = useState<string>();
  if (uri === failedUri) return fallback;
  return (
    <RemotePicture
      uri={uri}
      contentFit={contentFit}
      onError={() => setFailedUri(uri)}
      style={style}
    />
  );
}
