import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { AboveKeyboard } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';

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
    <AboveKeyboard style={[styles.page, { backgroundColor }]}>
      <DefaultHeader.Component
        {...headerSides}
        backgroundColor={backgroundColor}
        leftContent={leftContent ?? <DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={action}
        title={title}
      />
      {children}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
