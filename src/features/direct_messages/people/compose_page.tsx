import type { ReactNode } from 'react';
import { ActivityIndicator, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';

interface HeaderActionProps {
  text: string;
  color?: string;
  isBusy: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** The word that ends a page's work, and a spinner while that is being done. */
export function HeaderAction({ text, color, isBusy, disabled, onPress }: HeaderActionProps) {
  const { aqua } = useAppTheme();
  if (isBusy) {
    const label = localize(KEYS.feedback.loading);
    return <ActivityIndicator accessibilityLabel={label} color={aqua} style={styles.action} />;
  }
  return (
    <Touchable {...{ disabled, onPress }} style={[styles.action, disabled && styles.disabled]}>
      <AppText color={color ?? aqua} style={styles.word}>
        {text}
      </AppText>
    </Touchable>
  );
}

/** Sides of one width keep the title in the middle. */
export const headerSides = StyleSheet.create({
  leftContentStyle: { width: 76 },
  rightContentStyle: { width: 76, justifyContent: 'flex-end' },
});

interface ComposePageProps {
  title: string;
  /** The way out, where it is not the stack's usual one. */
  leftContent?: ReactNode;
  action?: ReactNode;
  children: ReactNode;
}

/** The frame of the pages on which a message is addressed or written. It ends above the keyboard. */
export function ComposePage({ title, leftContent, action, children }: ComposePageProps) {
  const navigation = useAppNavigation();
  const { backgroundDark: backgroundColor } = useAppTheme();
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.page, { backgroundColor }]}>
      <DefaultHeader.Component
        {...headerSides}
        backgroundColor={backgroundColor}
        leftContent={leftContent ?? <DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={action}
        title={title}
      />
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  action: { height: 44, paddingHorizontal: 8, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  word: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 14 },
});
