import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Fonts, Text, Theme } from 'tavolen-minis';

/** A screen with one sentence: why there is nothing to do. */
export const Notice = ({ text }: { text: string }) => (
  <View style={styles.fill}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const PATIENCE = 10_000;

/** Until the app has fetched what the mini reads. It tries again by itself. */
export function Waiting() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.fill}>
      <ActivityIndicator accessibilityLabel="Loading" color={Theme.mint} size="large" />
      {isLong && (
        <Text style={styles.text}>
          Your league hasn’t loaded yet. Check your connection: we keep trying.
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    gap: 16,
    backgroundColor: Theme.backgroundBase,
  },
  text: {
    ...Fonts.Styles.Body1,
    lineHeight: 24,
    color: Theme.secondaryText,
    textAlign: 'center',
  },
});
