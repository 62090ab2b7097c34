/*
 * Edits the display name: the text is validated locally, then sent, and the screen closes on
 * success. A failure of either step returns its first message, which appears at the field.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useFormRequest } from '@/features/sign_in';
import { useAppNavigation } from '@/navigation';
import { validateUsername } from '@/rules/validation';
import { updateUserDisplayName } from '@/state/auth';
import { Field, FieldGroup } from '@/ui/inputs';
import { leaveScreen } from '@/utils/leave_screen';
import { EditorPage } from './editor_page';

export function AccountSettingsUsernameScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const currentName = useAppSelector(({ auth }) => auth.user?.display_name ?? '');
  // The stored name is the starting value just once. If it changes later, the typed text stays,
  // but `canSave` compares with the new name.
  const [displayName, setDisplayName] = useState(currentName);

  const form = useFormRequest(async () => {
    const [invalid] = validateUsername(displayName).errors;
    if (invalid) return invalid;
    const { errors } = await dispatch(updateUserDisplayName(displayName));
    if (errors) return errors[0];
    // Reached after success alone; a refusal keeps the screen open with the typed name in place.
    leaveScreen(navigation);
  });

  return (
    <EditorPage canSave={displayName !== currentName} form={form} title="Change Username">
      <FieldGroup title="Username">
        <Field
          error={form.error}
          keyboardType="email-address"
          onChangeText={(text) => {
            // The old message was about the previous text, so typing removes it.
            setDisplayName(text);
            form.setError('');
          }}
          onSubmitEditing={() => form.submit()}
          placeholder="Enter desired username"
          value={displayName}
        />
      </FieldGroup>
    </EditorPage>
  );
}
