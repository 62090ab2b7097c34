/*
 * A fault reaches the state here by two ways: one thrown while the children are drawn comes
 * through the error boundary, an uncaught one through the listener set in the effect. As soon as
 * the state holds a fault, the children give way to a screen with the error's text. Nothing here
 * clears that state, so the children return only with a fresh mount.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { getContainerFile } from '@/core/services';
import { ErrorBoundary } from '@/navigation';
import { takeUncaughtErrors } from '@/platform/uncaught_errors';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const PICTURE_SIZE = 220;

/**
 * A thrown value that is no `Error`, or one without a stack, counts as no mini's own.
 */
const isFrom = (error: unknown, file: string) =>
  error instanceof Error && !!error.stack?.includes(file);

/** Keeps a mini's faults to the mini, also those of its presses and timers. It stays down until it is opened anew. */
export function MiniErrorBoundary({ id, children }: { id: string; children: ReactNode }) {
  // The wrapping object lets even a thrown `undefined` count as a fault.
  const [fault, setFault] = useState<{ error: unknown }>();

  useEffect(
    () =>
      takeUncaughtErrors((error) => {
        const isOwn = isFrom(error, getContainerFile(id));
        if (isOwn) setFault({ error });
        // Claims the error only if this mini's file is in its stack.
        return isOwn;
      }),
    [id],
  );

  if (fault) return <BrokenMini error={fault.error} />;
  // The fallback draws nothing, since `onError` sets the state that brings `BrokenMini` in its
  // place.
  return (
    <ErrorBoundary fallback={() => null} onError={(error) => setFault({ error })}>
      {children}
    </ErrorBoundary>
  );
}

/** What is left of it. */
export function BrokenMini({ error }: { error: unknown }) {
  const styles = themed.useThemedStyles();
  const { salmon } = useAppTheme();
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
    >
      <Icon color={salmon} name="warning" size={PICTURE_SIZE} />
      <AppText style={styles.text}>{String(error)}</AppText>
    </ScrollView>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16 },
  text: { ...Fonts.Styles.Body3, color: theme.white, textAlign: 'center' },
}));
