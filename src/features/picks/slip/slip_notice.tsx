import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CloseIconButton } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface SlipNoticeProps {
  icon: IconName;
  title: string;
  text: string;
  /** What the slip holds now. */
  current: string;
  onClose: () => void;
  children: ReactNode;
}

/** Why a line was not simply added to the slip, and what can be done about it. */
export function SlipNotice({ icon, title, text, current, onClose, children }: SlipNoticeProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.notice}>
      <View style={styles.row}>
        <Icon color={theme.lilac} name={icon} size={24} />
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        <View style={styles.disc}>
          <CloseIconButton color={theme.primaryText} onPress={onClose} size={18} />
        </View>
      </View>
      <AppText style={styles.text}>{text}</AppText>
      <View style={styles.row}>
        <AppText style={[styles.text, styles.label]}>Current Entry Slip:</AppText>
        <AppText style={styles.current}>{current}</AppText>
      </View>
      {children}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  notice: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontFamily: Fonts.POPPINS_BOLD, fontSize: 20, color: theme.white },
  disc: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundCard,
  },
  text: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  label: { flex: 1 },
  current: { fontFamily: Fonts.INTER_BOLD, fontSize: 20, color: theme.primaryText },
}));
