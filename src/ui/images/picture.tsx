import { onlineManager } from '@tanstack/react-query';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type ImageStyle, Platform, type StyleProp, StyleSheet } from 'react-native';
import type { PackagedPicture } from '@/assets';
import { BareView } from '@/platform/bare_view';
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
  /** Under a new address, the earlier picture stays until the new one is there. */
  keepsLast?: boolean;
  /** Without its colours, for what can't be had. */
  isGrey?: boolean;
  /** The picture of an address is there, or can't be had. */
  onSettled?: () => void;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

/** Any picture. It says nothing to screen readers: what it stands on has the label. */
export function Picture({
  source,
  size,
  contentFit,
  tintColor,
  fallback = null,
  isGrey,
  keepsLast,
  onSettled,
  style,
  testID,
}: PictureProps) {
  const [failedSource, setFailedSource] = useState<PictureSource>();
  if (!source) return fallback;
  if (source === failedSource)
    return <Failed onRetry={() => setFailedSource(undefined)}>{fallback}</Failed>;
  const sized = [size !== undefined && { width: size, height: size }, isGrey && styles.grey, style];
  if (typeof source !== 'string')
    return (
      <Packaged
        picture={source}
        contentFit={contentFit}
        style={sized}
        testID={testID}
        tintColor={tintColor}
      />
    );
  return (
    <RemotePicture
      uri={source}
      contentFit={contentFit ?? 'cover'}
      keepsLast={keepsLast}
      onLoad={onSettled}
      onError={() => {
        setFailedSource(source);
        onSettled?.();
      }}
      style={sized}
      testID={testID}
    />
  );
}

/** A picture that failed is tried again under another address, and once the connection is back. */
function Failed({ onRetry, children }: { onRetry: () => void; children: ReactNode }) {
  const hear = useEffectEvent((isOnline: boolean) => isOnline && onRetry());
  // Not by way of the store, which no picture needs.
  useEffect(() => onlineManager.subscribe((isOnline) => hear(isOnline)), []);
  return children;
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
}: Pick<PictureProps, 'tintColor' | 'contentFit' | 'style' | 'testID'> & {
  picture: PackagedPicture;
}) {
  const { tintColor: styleTint, ...frame } = StyleSheet.flatten(style) ?? {};
  const tint = tintColor ?? (styleTint as string | undefined);
  const size = completeSize(picture, frame);
  const isIcon = 'icon' in picture;
  const sides = [size.width, size.height].filter((side) => typeof side === 'number');
  return (
    <BareView
      aria-hidden
      style={[styles.frame, !isIcon && styles.cut, frame, size]}
      testID={testID}
    >
      {isIcon ? (
        <Icon
          name={picture.icon}
          color={tint ?? picture.color}
          size={sides.length ? Math.min(...sides) : picture.width}
        />
      ) : (
        <BareView style={StyleSheet.absoluteFill}>
          <DrawingView drawing={picture} contentFit={contentFit} tint={tint} />
        </BareView>
      )}
    </BareView>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // iOS knows no such filter, and shows it paler.
  grey: { filter: 'grayscale(1)', opacity: Platform.OS === 'ios' ? 0.4 : 0.7 },
  cut: { overflow: 'hidden' },
});
