import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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

export function RemotePicture({ uri, contentFit, onError, style, testID }: RemotePictureProps) {
  const address = useRestingAddress(uri);
  return (
    <View style={[styles.frame, style]} testID={testID}>
      {address && (
        <img
          key={address}
          // Browsers heed this only if it stands before the address.
          loading="lazy"
          src={address}
          alt=""
          draggable={false}
          onError={onError}
          style={{ ...fill, objectFit: contentFit }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
