import { View } from 'react-native';
import type { PendingLastGame } from '@/rules/waivers';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getTimeInTimezone } from '@/utils/time_zones';

interface WaiverRunTimeLabelProps {
  timestamp: number;
  /** The week's last game, where the run has to wait for it. */
  pendingGame?: PendingLastGame;
}

/** When a claim is decided. */
export function WaiverRunTimeLabel({ timestamp, pendingGame }: WaiverRunTimeLabelProps) {
  const styles = themed.useThemedStyles();
  const time = getTimeInTimezone(timestamp);
  return (
    <View style={styles.label}>
      <AppText style={styles.heading}>RUNS AT</AppText>
      <AppText style={styles.day}>{time.format('ddd')}</AppText>
      <AppText style={styles.time}>
        {pendingGame
          ? `After ${pendingGame.homeTeam} vs ${pendingGame.awayTeam}`
          : time.format('h:mm a z')}
      </AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  label: { alignItems: 'flex-end' },
  heading: { ...Fonts.Styles.Footnote, color: theme.secondaryText },
  day: { fontFamily: Fonts.INTER_BOLD, fontSize: 14, color: theme.primaryText },
  time: { fontSize: 11, color: theme.secondaryText },
}));
