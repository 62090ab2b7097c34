/*
 * Draws one row with a checkbox for secret votes and reports a press through `change`. It holds no
 * state: the tick is worked out from the league it is given.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';
import { RoundCheckbox } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { SettingViewProps } from '../form/setting_row';

export function VoteAnonymously({ subject, change }: SettingViewProps<League>) {
  const styles = themed.useThemedStyles();
  const title = localize(KEYS.leagueRules.secretVotes);
  // The setting says the opposite of the label: 1 shows the votes, so the box is ticked for 0 or a
  // missing value, and ticking it writes 0.
  const showsVotes = subject.settings.veto_show_votes === 1;
  return (
    <View style={styles.row}>
      <AppText aria-hidden style={styles.title}>
        {title}
      </AppText>
      <RoundCheckbox
        accessibilityLabel={title}
        onChange={() => change({ settings: { veto_show_votes: showsVotes ? 0 : 1 } })}
        value={!showsVotes}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginTop: 8,
    paddingHorizontal: 16,
  },
  title: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
}));
