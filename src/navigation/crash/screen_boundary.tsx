import type { ReactNode } from 'react';
import { AppCrashScreen } from './app_crash_screen';
import { ErrorBoundary } from './error_boundary';

interface ScreenBoundaryProps {
  navigation: { canGoBack(): boolean; goBack(): void };
  /** With other params the screen gets another chance. */
  params: unknown;
  children: ReactNode;
}

/** A screen that throws takes only itself down. */
export function ScreenBoundary({ navigation, params, children }: ScreenBoundaryProps) {
  const wayOut = (retry: () => void) =>
    navigation.canGoBack()
      ? { text: 'GO BACK', onPress: () => navigation.goBack() }
      : { text: 'TRY AGAIN', onPress: retry };
  return (
    <ErrorBoundary fallback={(retry) => <AppCrashScreen wayOut={wayOut(retry)} />} input={params}>
      {children}
    </ErrorBoundary>
  );
}

/** The same for a sheet or a full-screen layer. */
export function ModalBoundary({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  return (
    <ErrorBoundary
      fallback={() => <AppCrashScreen wayOut={{ text: 'CLOSE', onPress: () => onClose() }} />}
    >
      {children}
    </ErrorBoundary>
  );
}
