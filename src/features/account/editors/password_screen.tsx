/*
 * Checks a new password, sends the change and leaves the screen once it is saved. Errors take two
 * routes: local checks return a text that appears at the matching field, while refusals of the
 * server are read from the store and shown above the form. Because an answer can get lost after
 * the change was made, the form remembers that password and may try it as the old one at the next
 * submit.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { showToastAfterLeaving } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useFormRequest } from '@/features/sign_in';
import { useAppNavigation } from '@/navigation';
import { meetsPasswordRules } from '@/rules/validation';
import { updatePassword, updatePasswordInit } from '@/state/auth';
import { Field, FieldGroup, type Focusable, PasswordRulesChecklist } from '@/ui/inputs';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { leaveScreen } from '@/utils/leave_screen';
import { EditorPage } from './editor_page';

const TOO_WEAK = 'Password does not meet criteria';
const MISTYPED = 'Passwords do not match';

/** Changes the password, or sets the first one of an account that has none. */
export function AccountSettingsPasswordScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const user = useAppSelector(({ auth }) => auth.user);
  // Lives in the store and so outlasts this screen, which is why it's reset on entry.
  const refusals = useAppSelector(({ auth }) => auth.user_settings_password?.errors);
  // The form keeps its shape while it slides away after saving.
  const [isFirst] = useState(!!user?.notifications?.account_needs_password);
  const [oldPassword, setOldPassword] = useState('');
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  /** Of a change whose answer was lost. If it was made after all, this is the old password now. */
  const lostPassword = useRef<string>(undefined);
  const passwordField = useRef<Focusable>(null);

  // Before the first frame, which would show why the last visit's change failed.
  useLayoutEffect(() => {
    dispatch(updatePasswordInit());
  }, [dispatch]);

  const form = useFormRequest(async () => {
    if (!meetsPasswordRules(password, user?.email)) return TOO_WEAK;
    // The first password has no confirmation field, so comparing would refuse each attempt.
    if (!isFirst && password !== confirmation) return MISTYPED;
    const change = (old?: string) => dispatch(updatePassword(password, old));
    // An empty old password is sent as `undefined`, as for an account that has none yet.
    let outcome = await change(oldPassword || undefined);
    // Say the change from A to B lost its answer, and the user now submits A as old and C as new.
    // If A is refused, a second try sends B as the old password, which fits if the first change
    // did go through. A lost answer is not retried here, since it doesn't say whether A was wrong.
    if (outcome.errors && !outcome.isLost && lostPassword.current) {
      outcome = await change(lostPassword.current);
    }
    // Must follow the retry, so that it records the outcome of whichever try came last.
    if (outcome.isLost) lostPassword.current = password;
    // Returns no text, because the reasons are already displayed from `refusals`.
    if (outcome.errors) return;
    leaveScreen(navigation);
    showToastAfterLeaving({ icon: 'success', text: 'Your password has been saved' });
  });

  // Both new-password fields share one form error. Each gets the text that is its own and shows
  // nothing for the other: `TOO_WEAK` marks the password, `MISTYPED` the confirmation.
  const newPasswordField = (value: string, setValue: (text: string) => void, error: string) => ({
    autoComplete: 'new-password' as const,
    autoFocus: false,
    error: form.error === error ? error : undefined,
    // Editing either field clears the error, since a mismatch can be mended from both sides.
    onChangeText: (text: string) => {
      setValue(text);
      form.setError('');
    },
    onSubmitEditing: () => form.submit(),
    secureTextEntry: true,
    value,
  });

  return (
    <EditorPage canSave={password !== ''} form={form} title="Change Password">
      <ValidationMessageBlock
        // The first of two tries may be refused for good reason.
        messages={form.loading ? undefined : refusals}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
      {!isFirst && (
        <FieldGroup title="Old Password">
          <Field
            autoComplete="current-password"
            onChangeText={setOldPassword}
            onSubmitEditing={() => passwordField.current?.focus()}
            placeholder="Enter old password"
            secureTextEntry
            value={oldPassword}
          />
        </FieldGroup>
      )}
      <FieldGroup title={isFirst ? 'Set a password' : 'New Password'}>
        <Field
          {...newPasswordField(password, setPassword, TOO_WEAK)}
          placeholder={isFirst ? 'Enter a password' : 'Enter new password'}
          ref={passwordField}
        />
        {!isFirst && (
          <Field
            {...newPasswordField(confirmation, setConfirmation, MISTYPED)}
            placeholder="Confirm new password"
          />
        )}
      </FieldGroup>
      <PasswordRulesChecklist password={password} />
    </EditorPage>
  );
}
