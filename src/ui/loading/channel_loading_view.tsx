/*
 * Draws ten topics in outline, each a heading bar, a square beside two lines and a footer of two
 * bars, on the cover that FadingSkeleton lays over the channel. The owner keeps it mounted and
 * turns triggerFadeOut on once the topics are there, because the fade and the removal after it
 * both run inside FadingSkeleton.
 */
import { StyleSheet, View } from 'react-native';
import { useGetTheme } from '../theme';
import { FadingSkeleton } from './fading_skeleton';
import { ShimmerPlaceholder as Bar } from './shimmer_placeholder';

/**
 * A topic is 132 high (32 of padding, then 10, 12, 44 and 34), so ten make 1320; the cover clips
 * what runs past its edge.
 */
const ROWS = 10;

/** The shapes of a channel's topics. */
export function ChannelLoadingView({ triggerFadeOut }: { triggerFadeOut?: boolean }) {
  const backgroundColor = useGetTheme().primaryBackgroundColor;
  return (
    <FadingSkeleton style={{ backgroundColor }} triggerFadeOut={triggerFadeOut}>
      {Array.from({ length: ROWS }, (_, row) => (
        <View key={row} style={styles.topic}>
          <Bar borderRadius={20} height={10} width={160} />
          <View style={styles.body}>
            <Bar borderRadius={3} height={44} width={44} />
            <View style={styles.lines}>
              <Bar borderRadius={10} height={16} />
              <Bar borderRadius={10} height={16} style={styles.shorter} />
            </View>
          </View>
          <View style={styles.footer}>
            <Bar borderRadius={9} height={10} width="30%" />
            <Bar borderRadius={9} height={10} width="30%" />
          </View>
        </View>
      ))}
    </FadingSkeleton>
  );
}

const styles = StyleSheet.create({
  topic: { padding: 16 },
  body: { flexDirection: 'row', gap: 10, marginTop: 12 },
  lines: { flex: 1, justifyContent: 'space-around' },
  shorter: { marginRight: 70 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 34,
  },
});
