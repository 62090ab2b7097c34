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
    if (uri === resting) return;
    const timer = setTimeout(() => setResting(uri), REST);
    return () => clearTimeout(timer);
  }, [uri, resting]);
  return resting;
}

/** A picture without a size of its own would take that of its file. */
function hasSize(style: StyleProp<ImageStyle>): boolean {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return width !== undefined && height !== undefined;
}

export function RemotePicture({ keepsLast, ...props }: RemotePictureProps) {
  const address = useRestingAddress(props.uri);
  if (keepsLast) return <LastingPicture {...props} />;
  const { uri, style, testID, ...look } = props;
  const isHidden = address !== uri;
  // What becomes of the earlier address says nothing of the new one.
  const picture = isHidden ? { contentFit: look.contentFit, isHidden } : look;
  // Lists show hundreds of these, nearly all of a given size: they are one element each.
  if (hasSize(style)) return drawImage(address, { ...picture, style, testID });
  return (
    <Frame style={style} testID={testID}>
      {drawImage(address, picture)}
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
      {shown && shown !== uri && drawImage(shown, look)}
      {drawImage(uri, { ...look, isHidden: shown !== uri, onLoad: show })}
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

type ImageLook = Omit<RemotePictureProps, 'uri' | 'keepsLast' | 'onError'> & {
  onError?: () => void;
  /** Its box stays. */
  isHidden?: boolean;
};

/** One element for each address, or a browser would show the earlier picture until it has the new one. */
function drawImage(uri: string, { contentFit, isHidden, style, testID, ...events }: ImageLook) {
  const look = toElementStyle([VIEW_STYLE, style ?? styles.fill, isHidden && elementStyles.away]);
  return (
    <img
      key={uri}
      // Browsers heed this only if it stands before the address.
      loading="lazy"
      src={uri}
      alt=""
      data-testid={testID}
      draggable={false}
      {...events}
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
