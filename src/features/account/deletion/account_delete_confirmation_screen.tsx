import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store';
import { logout } from '@/state/auth';
import { OutlineButton } from '@/ui/buttons';
import { Center } from '@/ui/layout';
import { OnboardBodyText, OnboardHeaderText } from '@/ui/onboarding';
import { createThemedStyleSheet } from '@/ui/theme';

/**
 * Once the account is gone, the session ends however this screen is left. A link can open any
 * screen by its name alone, and that must sign nobody out.
 */
export function AccountDeleteConfirmationScreen({ isDeleted }: { isDeleted?: boolean }) {
  const dispatch = useAppDispatch();
  const styles = themed.useThemedStyles();

  useEffect(
    () => () => {
      if (isDeleted) dispatch((_, getState) => getState().auth.token && dispatch(logout()));
    },
    [dispatch, isDeleted],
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
