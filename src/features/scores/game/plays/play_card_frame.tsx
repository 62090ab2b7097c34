import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/icons';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface PlayCardFrameProps {
  /** From the top; the first card's corners are round. */
  index: number;
  sport: string;
  /** Whose play it is. */
  team?: string;
  /** Some sports' clubs show their letters. */
  hasInitials?: boolean;
  /** When it was, after the clock's icon. */
  time: ReactNode;
  /** At the other end of that line. */
  label?: string;
  text?: string;
  textLines?: number;
}

/** One play in the list: a line that says when, and under it what happened. */
export function PlayCardFrame(props: PlayCardFrameProps) {
  const styles = themed.useThemedStyles();
  const { index, sport, team, hasInitials = false, time, label, text, textLines } = props;
  return (
    <View style={[styles.card, index % 2 ? styles.odd : styles.even, index === 0 && styles.first]}>
      <View style={styles.line}>
        <View style={styles.time}>{time}</View>
        {!!label && <AppText style={styles.label}>{label}</AppText>}
      </View>
      <View style={styles.line}>
        {!!team && <PlayerImage hideTeamLogo={hasInitials} sport={sport} team={team} width={14} />}
        <AppText numberOfLines={textLines} style={[styles.text, !!team && styles.besideLogo]}>
          {text}
        </AppText>
      </View>
    </View>
  );
}

export function ClockIcon() {
  return <Icon color={useAppTheme().gray300} name="time-outline" size={12} />;
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    minHeight: 70,
    justifyContent: 'center',
    gap: 2,
    padding: 16,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: theme.gray500,
  },
  odd: { backgroundColor: `${theme.gray500}33` },
  even: { backgroundColor: '#2c374966' },
  first: { borderTopWidth: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  line: { flexDirection: 'row', alignItems: 'center' },
  time: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { ...Fonts.Styles.Caption1Bold, color: theme.white },
  text: { ...Fonts.Styles.Body2, flex: 1, color: theme.gray200 },
  besideLogo: { marginLeft: 8 },
}));
