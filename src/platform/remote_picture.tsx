import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

export interface RemotePictureProps {
  uri: string;
  contentFit: 'cover' | 'contain' | 'fill';
  onError: () => void;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

/** A picture from an address. Under a new address the earlier picture is gone at once. */
export function RemotePicture({ uri, ...props }: RemotePictureProps) {
  return <Image source={uri} recyclingKey={uri} {...props} />;
}
