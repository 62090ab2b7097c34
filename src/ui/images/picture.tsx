import { type ReactNode, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import type { PackagedPicture } from '@/assets';
import { RemotePicture } from '@/platform/remote_picture';
import { Icon } from '../icons';
import { type ContentFit, DrawingView } from './drawing_view';

/** An entry of a catalogue, or an address. */
export type PictureSource = PackagedPicture | string;

export interface PictureProps {
  source: PictureSource | null | undefined;
  /** Width and height at once. Without any, an entry of a catalogue has its own. */
  size?: number;
  /** Paints an entry of a catalogue in one colour, as `tintColor` in the style does. */
  tintColor?: string;
  /** Entries of a catalogue are shown whole, pictures from an address fill their box. */
  contentFit?: ContentFit;
  /** Stands in when there is no source, or the picture can't be had. */
  fallback?: ReactNode;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

/** Any picture. It says nothing to screen readers: what it stands on has the label. */
export function Picture({ source, size, fallback = null, style, ...look }: PictureProps) {
  if (!source) return fallback;
  const sized = size === undefined ? style : [{ width: size, height: size }, style];
  return typeof source === 'string' ? (
    <Fetched uri={source} fallback={fallback} style={sized} {...look} />
  ) : (
    <Packaged picture={source} style={sized} {...look} />
  );
}

type Look = Omit<PictureProps, 'source' | 'size'>;

/** A picture that failed is tried again only under another address. */
function Fetched({ uri, fallback, contentFit = 'cover', style, testID }: Look & { uri: string }) {
  const [failedUri, setFailedUri] = useState<string>();
  if (uri === failedUri) return fallback;
  return (
    <RemotePicture
      uri={uri}
      contentFit={contentFit}
      onError={() => setFailedUri(uri)}
      style={style}
      testID={testID}
    />
  );
}

/** A side that is not given follows from the other one. */
function completeSize(picture: PackagedPicture, { width, height }: ImageStyle): ImageStyle {
  if (width === undefined && height === undefined)
    return { width: picture.width, height: picture.height };
  if (width !== undefined && height !== undefined) return { width, height };
  return { width, height, aspectRatio: picture.width / picture.height };
}

function Packaged({
  picture,
  contentFit = 'contain',
  tintColor,
  style,
  testID,
}: Look & { picture: PackagedPicture }) {
  const { tintColor: styleTint, ...frame } = StyleSheet.flatten(style) ?? {};
  const tint = tintColor ?? (styleTint as string | undefined);
  const size = completeSize(picture, frame);
  const isIcon = 'icon' in picture;
  const sides = [size.width, size.height].filter((side) => typeof side === 'number');
  return (
    <View aria-hidden style={[styles.frame, !isIcon && styles.cut, frame, size]} testID={testID}>
      {isIcon ? (
        <Icon
          name={picture.icon}
          color={tint ?? picture.color}
          size={sides.length ? Math.min(...sides) : picture.width}
        />
      ) : (
        <View style={StyleSheet.absoluteFill}>
          <DrawingView drawing={picture} contentFit={contentFit} tint={tint} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  cut: { overflow: 'hidden' },
});
