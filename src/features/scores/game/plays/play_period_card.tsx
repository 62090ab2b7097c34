import { Fragment } from 'react';
import { Platform, View } from 'react-native';
import type { Play } from '@/core/services';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

const QUARTERS = [1, 2, 3, 4];

/** "Q3"; an overtime stays as it is, and college basketball is played in halves. */
export const getPeriodTag = (sport: string, name = '') =>
  /^\d/.test(name) ? `${sport === 'cbb' ? 'H' : 'Q'}${name}` : name;

/** In overtime all four have been played. */
const countQuarters = (name = '') => Number.parseInt(name, 10) || (name === 'OT' ? 4 : 0);

/** How far a game has come, quarter by quarter. */
export function PlayPeriodCard({ play }: { play: Play }) {
  const styles = themed.useThemedStyles();
  const played = countQuarters(play.metadata?.quarter_name);
  return (
    <View
      aria-label={`Quarter ${Math.min(played, 4)} of 4`}
      aria-valuemax={4}
      aria-valuemin={0}
      aria-valuenow={Math.min(played, 4)}
      role="progressbar"
      style={styles.strip}
    >
      <View style={styles.labels}>
        {QUARTERS.map((quarter) => (
          <AppText
            aria-disabled={played < quarter}
            key={quarter}
            style={[styles.label, played >= quarter && styles.lit]}
          >
            Q{quarter}
          </AppText>
        ))}
      </View>
      <View style={styles.dots}>
        {QUARTERS.map((quarter) => (
          <Fragment key={quarter}>
            {quarter > 1 && <View style={[styles.bar, played >= quarter && styles.litBar]} />}
            <View style={[styles.dot, played >= quarter && styles.litDot]} />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => {
  const dim = `${theme.lavender}66`;
  return {
    strip: { height: 60, paddingHorizontal: 32, paddingVertical: 16, gap: 6 },
    labels: { flexDirection: 'row', justifyContent: 'space-between' },
    label: { ...Fonts.Styles.ButtonSmall, lineHeight: 14, color: dim },
    lit: { color: theme.white },
    dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    dot: { width: 12, height: 12, margin: 2, borderRadius: 6, backgroundColor: dim },
    litDot: { backgroundColor: theme.white },
    bar: {
      width: '26.5%',
      flexShrink: 1,
      borderTopWidth: 1,
      borderStyle: Platform.OS === 'android' ? 'dotted' : 'solid',
      borderColor: dim,
    },
    litBar: { borderStyle: 'solid', borderColor: theme.white },
  };
});
