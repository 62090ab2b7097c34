import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { AlertButton, AlertEvent } from '@/core/message_bus';
import { Touchable } from '../buttons';
import { useDialogFocus } from '../hooks/use_dialog_focus';
import { useDismissRequest } from '../hooks/use_dismiss_request';
import { useMessageBus } from '../hooks/use_message_bus';
import { useOccupation } from '../hooks/use_occupation';
import { useSyncedRef } from '../hooks/use_synced_ref';
import { useCoverLayers } from '../sheets';
import { AppText, BALANCED } from '../text';
import { createThemedStyleSheet, Fonts, type Theme, useAppTheme } from '../theme';

const labelColors: Record<
  NonNullable<AlertButton['style']>,
  keyof Theme & ('mint' | 'gray300' | 'salmon')
> = {
  default: 'mint',
  cancel: 'gray300',
  destructive: 'salmon',
};

/** What a press on the back button means: the way out, if the question has one. */
function findWayOut({ buttons }: AlertEvent): number {
  return buttons.length === 1 ? 0 : buttons.findIndex(({ style }) => style === 'cancel');
}

/** The app's own dialog, above everything else. Questions that come together wait in line. */
export function AlertHost() {
  const [alerts, setAlerts] = useState<AlertEvent[]>([]);
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const [alert] = alerts;

  const drop = (gone?: AlertEvent) =>
    setAlerts((current) => current.filter((other) => other !== gone));
  const answer = (index: number) => {
    drop(alert);
    alert?.resolve(index);
  };

  useMessageBus(
    (stream) =>
      stream
        .filter(({ type }) => type === 'alert')
        .subscribe((event) => {
          const asked = event as AlertEvent;
          setAlerts((current) => [...current, asked]);
          asked.signal?.addEventListener('abort', () => drop(asked));
        }),
    [],
  );
  useDismissRequest(Boolean(alert), () => {
    const wayOut = alert && alert.cancelable !== false ? findWayOut(alert) : -1;
    if (wayOut >= 0) answer(wayOut);
  });

  const layer = useDialogFocus(Boolean(alert), alert?.title);
  useCoverLayers(Boolean(alert));
  // Taken away, it would count as a no, which may stand for "Discard".
  useOccupation(Boolean(alert));

  // Nobody may wait for ever for an answer to a question that is gone.
  const waitingRef = useSyncedRef(alerts);
  useEffect(
    () => () => {
      for (const left of waitingRef.current) left.resolve(findWayOut(left));
    },
    [waitingRef],
  );

  if (!alert) return null;
  return (
    <View ref={layer} style={styles.layer}>
      <View
        role="alertdialog"
        aria-modal
        accessibilityViewIsModal
        accessibilityLabel={alert.title}
        style={styles.card}
      >
        {/* A long text, much enlarged, must leave room for the buttons. */}
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={styles.texts}
          keyboardShouldPersistTaps="handled"
          style={styles.shrinking}
        >
          <AppText {...BALANCED} style={styles.title} accessibilityRole="header">
            {alert.title}
          </AppText>
          {!!alert.message && (
            <AppText {...BALANCED} style={styles.message}>
              {alert.message}
            </AppText>
          )}
        </ScrollView>
        <View style={[styles.buttons, alert.buttons.length === 2 && styles.sideBySide]}>
          {alert.buttons.map(({ text, style = 'default' }, index) => (
            <Touchable
              key={index}
              accessibilityLabel={text}
              onPress={() => answer(index)}
              style={styles.button}
              underlayColor={theme.gray600}
            >
              <AppText style={styles.label} color={theme[labelColors[style]]}>
                {text}
              </AppText>
            </Touchable>
          ))}
        </View>
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(3, 6, 22, 0.75)',
  },
  card: {
    width: '100%',
    maxWidth: 340,
    flexShrink: 1,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
    boxShadow: '0 16px 48px rgba(0, 0, 0, 0.5)',
  },
  shrinking: { flexGrow: 0, flexShrink: 1 },
  texts: { padding: 24, gap: 8 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText, textAlign: 'center' },
  message: {
    ...Fonts.Styles.Body2,
    lineHeight: 20,
    color: theme.secondaryText,
    textAlign: 'center',
  },
  buttons: { borderTopWidth: 1, borderColor: theme.gray600 },
  sideBySide: { flexDirection: 'row' },
  button: {
    flexGrow: 1,
    flexBasis: 'auto',
    minHeight: 52,
    paddingHorizontal: 12,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },

  label: { ...Fonts.Styles.Subhead, textAlign: 'center' },
}));
