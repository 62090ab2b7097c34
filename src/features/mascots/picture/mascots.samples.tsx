/*
 * Shows mascots for inspection by eye, in two ways. `Family` lays out the pictures of the item
 * types in the store at a fixed size, while `Player` drives one live Mascot through its handle.
 * `samples` gives each of them a caption.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getMoods } from '@/rules/mascots';
import type { Samples } from '@/ui/samples';
import { AppText } from '@/ui/text';
import { Mascot, type MascotHandle } from './mascot';
import { MascotImage } from './mascot_image';

/** Every mascot that the platform knows, in each of its moods. */
function Family({ size }: { size: number }) {
  const types = useAppSelector((state) => state.iap.itemTypesMap);
  // Types without an `assets_url` are left out. Moods go through a Set because the picture's name
  // is also the React key, which must not occur twice.
  return Object.values(types)
    .filter(({ config }) => config.assets_url)
    .map(({ id, name, config }) => (
      <View key={id} style={styles.member}>
        <AppText color="#a3bbd3" style={styles.name}>
          {name}
        </AppText>
        {[...new Set(Object.values(getMoods(config)))].map((mood) => (
          <MascotImage
            config={config}
            key={mood}
            mood={mood}
            size={size}
            urlSuffix="-mobile-smallest"
          />
        ))}
      </View>
    ));
}

function Player() {
  const mascot = useRef<MascotHandle>(null);
  // Without this type in the store the config is undefined, and Mascot falls back to its built-in
  // pictures.
  const config = useAppSelector((state) => state.iap.itemTypesMap.kraken?.config);
  const play = () => {
    mascot.current?.triggerRandomMood();
    mascot.current?.triggerEffect('football');
  };
  return (
    <Mascot config={config} label="Play" onPressMascot={play} ref={mascot} style={styles.large} />
  );
}

export const samples: Samples = {
  'A press plays a mood': Player,
  'At 40 points': () => <Family size={40} />,
  Large: () => <Family size={92} />,
};

const styles = StyleSheet.create({
  member: { flexDirection: 'row', flexWrap: 'wrap', gap: 3, marginBottom: 8 },
  name: { width: '100%', fontSize: 12 },
  large: { width: 240, height: 240 },
});
