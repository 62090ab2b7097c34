import { View } from 'react-native';
import { getTagLabels, type Tagged } from '@/rules/matchmaking';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts } from '../theme';

interface MatchmakingTagListProps extends Tagged {
  /** Makes it one quiet line, with this between the tags; without it each stands in a badge. */
  spacerText?: string;
  toUpper?: boolean;
}

/** What a lobby offers, or what somebody looks for. */
export function MatchmakingTagList({ spacerText, toUpper, ...tagged }: MatchmakingTagListProps) {
  const styles = themed.useThemedStyles();
  const labels = getTagLabels(tagged).map((label) => (toUpper ? label.toUpperCase() : label));
  if (labels.length === 0) return null;
  if (!spacerText) return <TagBadges labels={labels} />;
  // No line begins with it.
  return <AppText style={styles.line}>{labels.join(`\u00a0${spacerText} `)}</AppText>;
}

/** They can't be pressed, so they are no chips. */
export function TagBadges({ labels }: { labels: readonly string[] }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.badges}>
      {labels.map((label) => (
        <View key={label} style={styles.badge}>
          <AppText style={styles.label}>{label}</AppText>
        </View>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  line: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 8,
    backgroundColor: theme.gray600,
  },
  label: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
}));
