import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BareView } from './bare_view';
import type { RemotePictureProps } from './remote_picture';

const fill = { position: 'absolute', width: '100%', height: '100%' } as const;

/** How long a row of a list must rest before its new picture is fetched. */
const REST = 100;

/**
 * The first address counts at once, a later one when it has stayed for a moment: the rows of a
 * list that rushes past change faster than anybody could see their pictures.
 */
function useRestingAddress(uri: string): string | undefined {
  const [resting, setResting] = useState(uri);
  useEffect(() => {
    const timer = setTimeout(() => setResting(uri), REST);
    return () => clearTimeout(timer);
  }, [uri]);
  return resting === uri ? uri : undefined;
}

export function RemotePicture({ keepsLast, ...props }: RemotePictureProps) {
  return keepsLast ? <LastingPicture {...props} /> : <RestingPicture {...props} />;
}

function RestingPicture({ uri, ...look }: RemotePictureProps) {
  const address = useRestingAddress(uri);
  return <Frame {...look}>{address && <Fetched key={address} uri={address} {...look} />}</Frame>;
}

/** A new picture is fetched behind the one that shows, and takes over once it is there. */
function LastingPicture({ uri, onLoad, ...look }: RemotePictureProps) {
  const [shown, setShown] = useState<string>();
  const show = () => {
    setShown(uri);
    onLoad?.();
  };
  return (
    <Frame {...look}>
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

type FetchedProps = Pick<RemotePictureProps, 'uri' | 'contentFit' | 'onLoad' | 'onError'> & {
  isHidden?: boolean;
};

function Fetched({ uri, contentFit, onLoad, onError, isHidden }: FetchedProps) {
  return (
    <img
      // Browsers heed this only if it stands before the address.
      loading="lazy"
      src={uri}
      alt=""
      draggable={false}
      onLoad={onLoad}
      onError={onError}
      style={{ ...fill, objectFit: contentFit, opacity: isHidden ? 0 : undefined }}
    />
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
