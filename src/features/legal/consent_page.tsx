import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { DefaultHeader } from '@/navigation';
import { AboveKeyboard, SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** On a tablet, lines and buttons would otherwise run from edge to edge. */
export const GREATEST_PAGE_WIDTH = 600;

interface ConsentPageProps {
  title: string;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  hideHeader?: boolean;
  /** The body takes the free height and scrolls by itself. */
  isFixed?: boolean;
  /** Stays in sight, above the keyboard. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of a screen that asks for somebody's word: a large title, a body, the way on. */
export function ConsentPage({ title, isFixed, footer, children, ...header }: ConsentPageProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const body = (
    <View style={[styles.column, isFixed ? styles.fill : styles.grows]}>
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
      {children}
    </View>
  );

  return (
    <AboveKeyboard style={[styles.screen, header.hideHeader && styles.step]}>
      {!header.hideHeader && (
        <DefaultHeader.Component
          backgroundColor={backgroundDark}
          centerContent={<View />}
          leftContent={header.headerLeft}
          rightContent={header.headerRight}
        />
      )}
      {isFixed ? (
        body
      ) : (
        <ScrollView
          contentContainerStyle={styles.grows}
          keyboardShouldPersistTaps="handled"
          style={styles.fill}
          tabIndex={0}
        >
          {body}
        </ScrollView>
      )}
      <SafeAreaBottomContainer style={[styles.column, styles.footer]}>
        {footer}
      </SafeAreaBottomContainer>
    </AboveKeyboard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  step: { paddingTop: 16 },
  fill: { flex: 1 },
  grows: { flexGrow: 1 },
  column: {
    width: '100%',
    maxWidth: GREATEST_PAGE_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 24,
  },
  title: { ...Fonts.Styles.H3, marginBottom: 8, color: theme.primaryText },
  footer: { gap: 12, paddingTop: 12, paddingBottom: 16 },
}));
