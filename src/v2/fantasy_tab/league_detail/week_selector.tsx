import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';
import { IconButton } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface WeekSelectorProps {
  league: League;
  week: number;
  onChangeWeek: (week: number) => void;
}

/** Steps through the weeks that the league plays before its playoffs. */
export function WeekSelector({ league, week, onChangeWeek }: WeekSelectorProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const { leg = 1, playoff_week_start: playoffs = 0 } = league.settings;
  const lastWeek = Math.max(leg, playoffs - 1);
  return (
    <View style={styles.row}>
      <IconButton
        color={primaryText}
        disabled={week <= 1}
        label={localize(KEYS.leagueDetail.previousWeek)}
        name="chevron-back"
        onPress={() => onChangeWeek(week - 1)}
        size={18}
      />
      <AppText accessibilityLiveRegion="polite" style={styles.week}>
        {localize(KEYS.common.weekNumber, { week })}
      </AppText>
      <IconButton
        color={primaryText}
        disabled={week >= lastWeek}
        label={localize(KEYS.leagueDetail.nextWeek)}
        name="chevron-forward"
        onPress={() => onChangeWeek(week + 1)}
        size={18}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  week: {
    ...Fonts.Styles.TextCtaLarge,
    minWidth: 96,
    textAlign: 'center',
    color: theme.primaryText,
  },
}));
