/*
 * Draws the legend as one section per subject, in the order in which the entries are declared. The
 * entries are built from the current theme, so their colors follow it, and each is spread into a
 * row as props. A row puts the icon and name side by side with the description below.
 */
import { View } from 'react-native';
import { toRowColor } from '@/features/scores/row_colors';
import { CollapsingTitleScreen } from '@/navigation';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getLegend, type LegendEntry } from './legend_entries';

/** What the marks on a league's screens mean. */
export function LeagueLegendScreen() {
  const styles = themed.useThemedStyles();
  // Subjects and names serve as React keys, so a name must be unique within its subject.
  return (
    <CollapsingTitleScreen title="Legend">
      {Object.entries(getLegend(useAppTheme())).map(([subject, entries]) => (
        <View key={subject} style={styles.subject}>
          <SectionHeaderRow title={subject} />
          {entries.map((entry) => (
            <LegendRow key={entry.name} {...entry} />
          ))}
        </View>
      ))}
    </CollapsingTitleScreen>
  );
}

/**
 * The type of `icon` picks the branch: a string is drawn as a named icon in `color`, and anything
 * else goes to `Picture`, which gets no color. The name takes `color` only where there is no icon.
 * So "OUT" has its red passed through `toRowColor` to the name, while "News" has a yellow icon and
 * a name in the style's own color.
 */
function LegendRow({ name, description, color, icon, isStatus }: LegendEntry) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.row}>
      <Row style={styles.heading}>
        {typeof icon === 'string' ? (
          <Icon color={color} name={icon} size={18} />
        ) : (
          <Picture size={18} source={icon} />
        )}
        <AppText
          color={icon ? undefined : toRowColor(color)}
          style={[styles.name, isStatus && Fonts.Styles.Body3Bold]}
        >
          {name}
        </AppText>
      </Row>
      <AppText style={styles.description}>{description}</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  subject: { marginBottom: 16 },
  row: {
    gap: 4,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: theme.gray600,
  },
  heading: { gap: 6 },
  name: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  description: { ...Fonts.Styles.Body2, color: theme.primaryText },
}));
