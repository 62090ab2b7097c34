import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store';
import { logout } from '@/state/auth';
import { OutlineButton } from '@/ui/buttons';
import { Center } from '@/ui/layout';
import { OnboardBodyText, OnboardHeaderText } from '@/ui/onboarding';
import { createThemedStyleSheet } from '@/ui/theme';

/** The account is gone: however this screen is left, the session ends. */
export function AccountDeleteConfirmationScreen() {
  const dispatch = useAppDispatch();
  const styles = themed.useThemedStyles();

  useEffect(
    () => () => {
      dispatch((_, getState) => getState().auth.token && dispatch(logout()));
    },
    [dispatch],
  );

  return (
    <Center style={styles.page}>
      <OnboardHeaderText type="dark">Hate to see you go!</OnboardHeaderText>
      <OnboardBodyText style={styles.text} type="dark">
        The account has been permanently deleted
      </OnboardBodyText>
      <OutlineButton onPress={() => dispatch(logout())} style={styles.button} text="OKAY" />
    </Center>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, gap: 8, padding: 24, backgroundColor: theme.backgroundDark },
  text: { textAlign: 'center' },
  button: { width: 180, marginTop: 24 },
}));
