/*
 * Takes a birthdate, checks it, stores it and goes on to the notification step. The input's parts
 * are joined with dashes into one string, from which the checks are derived anew on each render.
 * For somebody under 18 the picks tab is switched off first, and the way on stays shut until that
 * is saved.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ConsentPage } from '@/features/legal';
import { getErrorText, useFormRequest } from '@/features/sign_in';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getAge, validateBirthdate } from '@/rules/validation';
import { setUserBirthdate } from '@/state/auth';
import { updatePreferences } from '@/state/preference';
import { GradientButton } from '@/ui/buttons';
import { BirthdateTextInput } from '@/ui/inputs';

const AGE_FOR_PICKS = 18;

export function OnboardBirthdateScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const userId = useAppSelector((state) => state.auth.user?.user_id ?? '');
  const [birthdate, setBirthdate] = useState('');

  const [month, day, year] = birthdate.split('-');
  // Holds back the validation while the date is being typed: `02-3-` is not complete and shows no
  // fault, `02-30-2010` has the right shape and goes to validateBirthdate.
  const isComplete = /^\d\d-\d\d-\d{4}$/.test(birthdate);
  const fault = isComplete ? validateBirthdate(month, day, year).errors[0] : undefined;

  const form = useFormRequest(async () => {
    // Stored before the age check, so it stays in the store even if saving the preference fails
    // below.
    dispatch(setUserBirthdate(birthdate));
    // Somebody who is exactly 18 goes on without the change; at 17 it is made.
    if (getAge(Number(month), Number(day), Number(year)) < AGE_FOR_PICKS) {
      // Nobody asks again later: going on without this would leave paid picks open to a child.
      const saved = await dispatch(
        updatePreferences([{ name: 'show_picks_tab', value: 'off' }], userId),
      );
      if (saved.errors) return getErrorText(saved);
    }
    navigation.navigate('OnboardNotificationScreen');
  });
  // A fault in the date itself goes before an error left from an earlier submit.
  const error = fault ?? form.error;
  const isReady = isComplete && !fault;

  return (
    <ConsentPage
      footer={
        <GradientButton
          disable={!isReady}
          loading={form.loading}
          onPress={() => form.submit()}
          showDisableGrayBackground
          text={localize(KEYS.common.next).toUpperCase()}
          type="dark"
        />
      }
      headerLeft={<DefaultHeader.BackButton navigation={navigation} />}
      title="Your birthdate"
    >
      <View style={styles.field}>
        <BirthdateTextInput
          autoFocus
          error={error}
          label="birthdate"
          onSubmit={() => isReady && form.submit()}
          onUpdate={(...parts) => setBirthdate(parts.join('-'))}
        />
      </View>
    </ConsentPage>
  );
}

const styles = StyleSheet.create({ field: { marginTop: 16 } });
