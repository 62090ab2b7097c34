/*
 * Decides whether to show a banner about notifications, from two stored flags and a permission
 * check. Either flag settles the matter: the check is skipped and nothing is drawn. Otherwise the
 * banner appears once the check reports that alerts are off. Pressing it and closing it set
 * different flags, and pressing also starts the registration.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  setHasDismissedNotificationReminder,
  setHasSeenNotificationPrompt,
} from '@/state/native_popup';
import { checkPermissions, registerForPushNotifications } from '@/state/notification';
import { CloseIconButton, Touchable } from '../buttons';
import { Picture } from '../images';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';

/** Invites a user who gets no pushes to allow them. Pressed or closed, it never shows again. */
export function NotificationPromptBanner() {
  const dispatch = useAppDispatch();
  const theme = useGetTheme();
  const isSettled = useAppSelector(
    ({ nativePopup }) =>
      nativePopup.hasSeenNotificationPrompt || nativePopup.hasDismissedNotificationReminder,
  );
  // Starts as false, so the banner does not flash up before the check has answered.
  const [isShowWarning, setIsShowWarning] = useState(false);

  useEffect(() => {
    // `isSettled` is a dependency, so the check runs again if the flags are ever cleared.
    if (!isSettled) dispatch(checkPermissions()).then(({ alert }) => setIsShowWarning(!alert));
  }, [dispatch, isSettled]);

  if (isSettled || !isShowWarning) return null;
  // Neither dispatch is awaited, so setting the flag does not depend on how the registration ends.
  const ask = () => {
    dispatch(setHasSeenNotificationPrompt());
    dispatch(registerForPushNotifications());
  };
  const { primaryBackgroundColor: backgroundColor, borderColor } = theme;
  // The close button is a sibling of the `Touchable`, not inside it, so closing does not also run
  // `ask`.
  return (
    <View style={[styles.banner, { backgroundColor, borderColor }]}>
      <Touchable onPress={ask} style={styles.invitation}>
        <Picture size={48} source={AppImages.notification_active} style={styles.picture} />
        <View style={styles.lines}>
          <AppText color={theme.primaryTextColor} style={styles.title}>
            Turn on Notifications
          </AppText>
          <AppText color={theme.secondaryTextColor} style={styles.text}>
            to get league updates instantly.
          </AppText>
        </View>
      </Touchable>
      <CloseIconButton
        color={theme.secondaryTextColor}
        onPress={() => dispatch(setHasDismissedNotificationReminder())}
        style={styles.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', borderBottomWidth: 1 },
  invitation: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  picture: { margin: 12 },
  lines: { flex: 1, gap: 2 },
  title: { fontFamily: Fonts.INTER_BOLD, fontSize: 16 },
  text: { fontSize: 12 },
  close: { paddingHorizontal: 16 },
});
