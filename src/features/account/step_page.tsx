import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/navigation';
import { SafeAreaBottomContainer } from '@/ui/layout';
import {
  OnboardBodyText,
  OnboardHeaderText,
  OnboardingLayout,
  OnboardingNavButton,
} from '@/ui/onboarding';
import { useAppTheme } from '@/ui/theme';
import { PAGE_WIDTH } from './account_page';

interface StepPageProps {
  title: string;
  text?: ReactNode;
  /** A word at the right of the header, which sends the form. */
  action?: { text: string; loading: boolean; onPress: () => void };
  /** Stands at the bottom right, above the keyboard. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of a form that changes the account. What is typed stays out of session recordings. */
export function StepPage({ title, text, action, footer, children }: StepPageProps) {
  const navigation = useAppNavigation();
  const { backgroundDark, mint } = useAppTheme();
  return (
    <OnboardingLayout
      addSafeAreaPadding
      color={backgroundDark}
      contentContainerStyle={styles.content}
      renderFooter={() =>
        footer && <SafeAreaBottomContainer style={styles.footer}>{footer}</SafeAreaBottomContainer>
      }
      renderNavLeft={() => (
        <OnboardingNavButton onPress={() => navigation.goBack()} showBackIcon type="dark" />
      )}
      renderNavRight={() => action && <OnboardingNavButton tintColor={mint} {...action} />}
      style={{ backgroundColor: backgroundDark }}
      testID="lr-hide"
    >
      <View style={styles.heading}>
        <OnboardHeaderText type="dark">{title}</OnboardHeaderText>
        {!!text && <OnboardBodyText type="dark">{text}</OnboardBodyText>}
      </View>
      {children}
    </OnboardingLayout>
  );
}

const styles = StyleSheet.create({
  content: {
    width: '100%',
    maxWidth: PAGE_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 24,
    gap: 24,
  },
  heading: { gap: 8 },
  footer: { paddingRight: 24, paddingBottom: 14 },
});
