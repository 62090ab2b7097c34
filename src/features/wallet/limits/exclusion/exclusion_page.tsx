import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CollapsingTitleScreen } from '@/navigation';
import { PageFoot } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface ExclusionPageProps {
  title: string;
  /** The button that leads on. */
  foot: ReactNode;
  children: ReactNode;
}

/** A step on the way to an exclusion: much to read, and one button. */
export function ExclusionPage({ title, foot, children }: ExclusionPageProps) {
  const styles = themed.useThemedStyles();
  return (
    <CollapsingTitleScreen footer={<PageFoot>{foot}</PageFoot>} title={title}>
      <View style={styles.body}>{children}</View>
    </CollapsingTitleScreen>
  );
}

export const ExclusionText = ({ children }: { children: ReactNode }) => (
  <AppText style={themed.useThemedStyles().text}>{children}</AppText>
);

export const StrongWords = ({ children }: { children: ReactNode }) => (
  <AppText inheritStyles style={themed.useThemedStyles().bold}>
    {children}
  </AppText>
);

const themed = createThemedStyleSheet((theme) => ({
  body: { gap: 16, paddingHorizontal: 16 },
  text: { ...Fonts.Styles.Body2, lineHeight: 21, color: theme.secondaryText },
  bold: { fontFamily: Fonts.INTER_BOLD, color: theme.primaryText },
}));
