/*
 * Runs the deletion of an account from the typed password to the farewell screen. Two requests
 * share the page: one deletes the account, the other sends a password code to an account that has
 * no password yet. Both report into the single error slot of the password field, so starting one
 * clears the error of the other. A deletion also has to pass a confirmation dialog, and its
 * success leads either to the confirmation screen or straight to a logout.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ask, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useCaptcha } from '@/features/captcha';
import { useFormRequest } from '@/features/sign_in';
import { useAppNavigation } from '@/navigation';
import { deleteUserAccount, logout, requestPasswordReset } from '@/state/auth';
import { GradientButton, OutlineButton, Touchable } from '@/ui/buttons';
import { Field, FieldGroup } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { StepPage } from '../step_page';

/**
 * Below this length the footer shows a disabled button: two characters keep it disabled, the third
 * swaps in the red one. Whether the password is right is left to the request.
 */
const SHORTEST_PASSWORD = 3;

/** Deletes the account for good, with its password or with a code in that one's place. */
export function AccountDeleteScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const theme = useAppTheme();
  const user = useAppSelector(({ auth }) => auth.user);
  const captcha = useCaptcha('create_reset_password_code');
  const [password, setPassword] = useState('');
  const needsPassword = !!user?.notifications?.account_needs_password;
  // The phone number wins when the account has both. The same value receives the code and names
  // the account in the deletion, so the two requests agree on it.
  const contact = user?.phone || user?.email || '';

  const deletion = useFormRequest(async () => {
    // An account without a password is named by its phone or email, any other by its display name.
    // With a phone on file and `needsPassword` set, the phone number is sent; without the flag,
    // the display name is.
    const name = needsPassword ? contact : (user?.display_name ?? '');
    const { errors } = await dispatch(deleteUserAccount(name, password));
    // Empties the field after success and refusal alike, which also disables the button until a
    // password is typed again.
    setPassword('');
    if (errors) return errors.join('\n');
    // Whoever has left meanwhile must not stay signed in to an account that is gone.
    if (!navigation.isFocused()) dispatch(logout());
    else navigation.replace('AccountDeleteConfirmationScreen', { isDeleted: true });
  });

  const code = useFormRequest(async () => {
    // The field shows `deletion.error || code.error`, so an old deletion error would hide whatever
    // this request has to say.
    deletion.setError('');
    const { errors } = await captcha.send((token) =>
      dispatch(requestPasswordReset(contact, { captcha: token })),
    );
    if (errors) return errors.join('\n');
    showToast({ icon: 'success', text: 'Password code has been sent!' });
  });

  // Shared by both footer buttons, so that they differ in looks and in `disable` but not in text,
  // height or action.
  const button = {
    text: 'DELETE ACCOUNT',
    height: 52,
    loading: deletion.loading,
    async onPress() {
      // Without this, an error from the code request would still stand under the field while the
      // deletion runs.
      code.setError('');
      const isWanted = await ask({
        title: 'Delete Account',
        message: 'Please confirm you want to delete your account',
        cancel: 'No',
        confirm: 'Yes',
        isDestructive: true,
      });
      // Any falsy answer to the dialog ends here, with the password still in the field.
      if (isWanted) deletion.submit();
    },
  };

  return (
    <StepPage
      footer={
        password.length < SHORTEST_PASSWORD ? (
          <OutlineButton
            {...button}
            borderColor={theme.secondaryText}
            disable
            style={styles.waiting}
          />
        ) : (
          <GradientButton
            {...button}
            gradient={DANGER}
            shadowHeight={0}
            textStyles={styles.white}
          />
        )
      }
      text={
        <AppText inheritStyles>
          Are you sure? The account will no longer be available, and all data in the account will be{' '}
          <AppText inheritStyles style={styles.bold}>
            permanently deleted
          </AppText>
          . Please confirm your password to delete it.
        </AppText>
      }
      title="Delete Account"
    >
      <FieldGroup title="password">
        <Field
          autoComplete="current-password"
          autoFocus={false}
          error={deletion.error || code.error}
          isPasswordType
          keyboardAppearance="light"
          onChangeText={setPassword}
          placeholder="password"
          value={password}
        />
      </FieldGroup>
      {needsPassword && (
        <Touchable onPress={() => code.submit()}>
          <AppText color={theme.salmon} style={styles.link}>
            Password is required to delete your account. Click here to generate a password!
          </AppText>
        </Touchable>
      )}
      {captcha.view}
    </StepPage>
  );
}

/** Dark enough for white letters. */
const DANGER = ['#e0245e', '#c2183f'] as const;

const styles = StyleSheet.create({
  bold: { fontFamily: Fonts.INTER_BOLD },
  link: { ...Fonts.Styles.Body2, lineHeight: 20, textDecorationLine: 'underline' },
  // The only button of the page has to be legible while it waits.
  waiting: { opacity: 0.75 },
  white: { color: 'white' },
});
