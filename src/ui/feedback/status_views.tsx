import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { GradientButton } from '../buttons';
import { useOnReturn } from '../hooks/use_on_return';
import { Icon, type IconName } from '../icons';
import { AppText, BALANCED } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

/** Something is on its way. */
export function LoadingView({ label = localize(KEYS.feedback.loading) }: { label?: string }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.fill}>
      <ActivityIndicator size="large" color={useAppTheme().mint} accessibilityLabel={label} />
    </View>
  );
}

interface EmptyViewProps {
  title: string;
  message?: string;
  icon?: IconName;
  /** Where there is little room: without the emblem. */
  isCompact?: boolean;
  /** A button or other way on. */
  children?: ReactNode;
}

/** Nothing is there, and why. */
export function EmptyView({
  title,
  message,
  icon = 'archive',
  isCompact,
  children,
}: EmptyViewProps) {
  const { gray300 } = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.fill}>
      {!isCompact && (
        <View style={styles.emblem}>
          <Icon name={icon} size={32} color={gray300} />
        </View>
      )}
      <AppText {...BALANCED} style={styles.title} accessibilityRole="header">
        {title}
      </AppText>
      {!!message && (
        <AppText {...BALANCED} style={styles.message}>
          {message}
        </AppText>
      )}
      {children}
    </View>
  );
}

interface FailedViewProps extends Partial<Pick<EmptyViewProps, 'title' | 'message' | 'isCompact'>> {
  onRetry: () => void;
  /** Nothing happens unasked: more than a load begins anew. */
  isOnlyByHand?: boolean;
}

/** It did not work, and can be tried again. Once the connection is back, that happens by itself. */
export function FailedView({
  title = localize(KEYS.feedback.failedTitle),
  message = localize(KEYS.feedback.failedMessage),
  isCompact,
  onRetry,
  isOnlyByHand,
}: FailedViewProps) {
  const styles = themed.useThemedStyles();
  useOnReturn((kind) => kind === 'network' && !isOnlyByHand && onRetry());
  return (
    <EmptyView icon="cloud-offline-outline" title={title} message={message} isCompact={isCompact}>
      <GradientButton
        text={localize(KEYS.feedback.tryAgain)}
        onPress={onRetry}
        style={styles.action}
      />
    </EmptyView>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  fill: {
    flex: 1,
    minHeight: 160,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    gap: 8,
  },
  emblem: {
    width: 72,
    height: 72,
    borderRadius: 36,
    marginBottom: 8,
    alignItems: 'center',
    justifyContent: 'center',
    // It stands out on every ground, a card's too.
    backgroundColor: `${theme.gray300}26`,
  },
  title: { ...Fonts.Styles.Title, color: theme.primaryText, textAlign: 'center' },
  message: {
    ...Fonts.Styles.Body2,
    color: theme.secondaryText,
    textAlign: 'center',
    lineHeight: 20,
    maxWidth: 320,
  },
  action: { marginTop: 16, minWidth: 180 },
}));
