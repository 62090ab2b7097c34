import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getPlatformName } from '@/platform/device_info';
import { getUserPreferencesItem } from '@/state/preference';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useDiagnosis } from './use_diagnosis';

/** Walks through what a push needs on this device. It stands inside the notification settings. */
export function NotificationDiagnosisScreen() {
  const styles = themed.useThemedStyles();
  const { token, tokenError, hasPermission, ...repair } = useDiagnosis();
  const syncedToken = useAppSelector((state) => state.notification.fbToken ?? undefined);
  const isSubscribed = useAppSelector((state) => state.localData.preferences.length > 0);
  const isAllowed = useAppSelector(
    (state) => getUserPreferencesItem(state, 'allow_pn')?.value === 'on',
  );

  return (
    <View style={styles.tool}>
      <AppText accessibilityRole="header" style={styles.title}>
        🧰 Notification Diagnosis
      </AppText>
      <Check title="Checking Permission">
        {hasPermission ? (
          <Finding text="✅ Notification permissions enabled!" />
        ) : (
          <Finding
            onPress={repair.askForPermission}
            text="❌ Please enable notification permissions"
          />
        )}
      </Check>
      <Check title="Checking Notification Token">
        {!!token && <Finding onLongPress={repair.resync} text={`✅ ${token}`} />}
        {!!tokenError && <Finding text={`❌ Token error: ${tokenError}`} />}
        {token !== syncedToken && (
          <Finding onPress={repair.resync} text="❌ Token out of sync. Tap here to resync" />
        )}
      </Check>
      <Check title="Checking Allow Notification Setting">
        <Finding text={isAllowed ? '✅ On' : '❌ Off'} />
      </Check>
      <Check title="Checking Notifications Subscribed">
        <Finding
          text={
            isSubscribed
              ? '✅ Subscribed'
              : '❌ Error: App did not find any notifications subscribed'
          }
        />
      </Check>
      {getPlatformName() === 'ios' && (
        <Check title="Checking iOS Token">
          <Finding
            onPress={repair.register}
            text={token ? '✅ Valid' : '❌ Invalid iOS Token. Tap here to resync'}
          />
        </Check>
      )}
      <Check title="Complete Reset (If all else fails)">
        <Finding onPress={repair.reset} text="Tap here to full reset and resync" />
      </Check>
    </View>
  );
}

function Check({ title, children }: { title: string; children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.check}>
      <AppText style={styles.checkTitle}>{title}</AppText>
      {children}
    </View>
  );
}

interface FindingProps {
  text: string;
  onPress?: () => void;
  onLongPress?: () => void;
}

function Finding({ text, ...presses }: FindingProps) {
  const styles = themed.useThemedStyles();
  const line = <AppText style={[styles.finding, presses.onPress && styles.link]}>{text}</AppText>;
  return presses.onPress || presses.onLongPress ? <Touchable {...presses}>{line}</Touchable> : line;
}

const themed = createThemedStyleSheet((theme) => ({
  tool: { gap: 8 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText },
  check: { padding: 12, paddingBottom: 4, borderRadius: 12, backgroundColor: theme.backgroundCard },
  checkTitle: { ...Fonts.Styles.Body3Bold, color: theme.secondaryText },
  finding: { ...Fonts.Styles.Body2, paddingVertical: 8, color: theme.primaryText },
  link: { color: theme.mint },
}));
