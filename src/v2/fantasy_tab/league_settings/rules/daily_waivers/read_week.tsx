/*
 * Shows the week as text that can't be edited; both week editors return it when `isEditable` is
 * false. The lines come from `describeDay`, which reads the settings on each call, so the view
 * holds no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { KEYS } from '@/core/localisation';
import type { League } from '@/state/league';
import { CellSetting } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { countUpTo, headed } from '../../form/options';
import { describeDay } from './schedule';

/** A league's week of waivers, a line for each day. */
export function ReadWeek({ subject }: { subject: League }) {
  const { primaryText, secondaryText } = useAppTheme();
  // Title and tooltip share one entry of `KEYS`. The days below them count from 0, which
  // `describeDay` takes as Monday.
  const { title, tooltip } = headed(KEYS.leagueSettings.continuousWaiversDays);
  return (
    <CellSetting
      icon="playerWaiver"
      iconStyle={styles.icon}
      onlyView
      title={title}
      titleColor={secondaryText}
      tooltipText={tooltip}
    >
      <View style={styles.days}>
        {countUpTo(6).map((day) => (
          <AppText color={primaryText} key={day} style={Fonts.Styles.Body2}>
            {describeDay(subject.settings, day)}
          </AppText>
        ))}
      </View>
    </CellSetting>
  );
}

const styles = StyleSheet.create({
  icon: { width: 16, height: 16, marginTop: 1 },
  days: { gap: 4, paddingLeft: 42, paddingRight: 16 },
});
