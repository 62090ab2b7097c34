import { type ReactNode, useEffect, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { BareView } from './bare_view';
import { createElementStyles, toElementStyle, VIEW_STYLE } from './element_style.web';
import type { RemotePictureProps } from './remote_picture';

/** How long a row of a list must rest before its new picture is fetched. */
const REST = 100;

/**
 * The first address counts at once, a later one when it has stayed for a moment: the rows of a
 * list that rushes past change faster than anybody could see their pictures.
 */
function useRestingAddress(uri: string): string {
  const [resting, setResting] = useState(uri);
  useEffect(() => {
    const timer = setTimeout(() => setResting(uri), REST);
    return () => clearTimeout(timer);
  }, [uri]);
  return resting;
}

export function RemotePicture({ keepsLast, ...props }: RemotePictureProps) {
  return keepsLast ? <LastingPicture {...props} /> : <RestingPicture {...props} />;
}

/** A picture without a size of its own would take that of its file. */
function hasSize(style: StyleProp<ImageStyle>): boolean {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return width !== undefined && height !== undefined;
}

function RestingPicture({ uri, style, testID, ...look }: RemotePictureProps) {
  const address = useRestingAddress(uri);
  const isHidden = address !== uri;
  // What becomes of the earlier address says nothing of the new one.
  const onError = isHidden ? undefined : look.onError;
  const onLoad = isHidden ? undefined : look.onLoad;
  const picture = { ...look, onError, onLoad, isHidden, uri: address };
  // Lists show hundreds of these, nearly all of a given size: they are one element each.
  return hasSize(style) ? (
    <Fetched key={address} {...picture} style={style} testID={testID} />
  ) : (
    <Frame style={style} testID={testID}>
      <Fetched key={address} {...picture} />
    </Frame>
  );
}

/** A new picture is fetched behind the one that shows, and takes over once it is there. */
function LastingPicture({ uri, onLoad, style, testID, ...look }: RemotePictureProps) {
  const [shown, setShown] = useState<string>();
  const show = () => {
    setShown(uri);
    onLoad?.();
  };
  return (
    <Frame style={style} testID={testID}>
      {shown && shown !== uri && <Fetched key={shown} uri={shown} {...look} />}
      <Fetched key={uri} uri={uri} {...look} isHidden={shown !== uri} onLoad={show} />
    </Frame>
  );
}

function Frame({
  children,
  style,
  testID,
}: Pick<RemotePictureProps, 'style' | 'testID'> & { children: ReactNode }) {
  return (
    <BareView style={[styles.frame, style]} testID={testID}>
      {children}
    </BareView>
  );
}

type FetchedProps = Omit<RemotePictureProps, 'keepsLast' | 'onError'> & {
  onError?: () => void;
  /** Its box stays. */
  isHidden?: boolean;
};

function Fetched({ uri, contentFit, onLoad, onError, isHidden, style, testID }: FetchedProps) {
  const look = toElementStyle([VIEW_STYLE, style ?? styles.fill, isHidden && elementStyles.away]);
  return (
    <img
      // Browsers heed this only if it stands before the address.
      loading="lazy"
      src={uri}
      alt=""
      data-testid={testID}
      draggable={false}
      onLoad={onLoad}
      onError={onError}
      className={look.className}
      style={{ ...look.style, objectFit: contentFit }}
    />
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
});

const elementStyles = createElementStyles({ away: { objectPosition: '-10000px 0' } });
