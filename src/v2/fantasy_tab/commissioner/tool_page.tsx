import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AccountPage } from '@/features/account';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface ToolPageProps {
  title: string;
  subtitle?: string;
  children: ReactNode;
}

/** The frame of a commissioner's screen: the way back, and a large title that scrolls with the rest. */
export function ToolPage({ title, subtitle, children }: ToolPageProps) {
  const styles = themed.useThemedStyles();
  return (
    <AccountPage contentStyle={styles.content}>
      <View style={styles.heading}>
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        {!!subtitle && <AppText style={styles.subtitle}>{subtitle}</AppText>}
      </View>
      {children}
    </AccountPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { paddingBottom: 70 },
  heading: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 },
  title: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 24, color: theme.primaryText },
  subtitle: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
