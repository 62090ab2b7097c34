/*
 * Holds the phone number half of a sign-in form: the entry's starting state, a check of what was
 * typed, and the controls that edit it. The entry belongs to the calling step, which passes it
 * down and receives a whole new one for each edit.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCountryCode, getDialCode, KEYS, localize } from '@/core/localisation';
import type { PhoneEntry } from '@/rules/validation/phone';
import { CountryCodeSelector } from '@/ui/pickers';
import { SignInField } from './sign_in_field';
import type { FormRequest } from './use_form_request';

/** An empty number of the device's country. */
export const usePhoneEntry = () =>
  useState<PhoneEntry>(() => ({
    countryCode: getCountryCode(),
    dialCode: getDialCode(),
    phone: '',
  }));

/**
 * Returns the message to show, or undefined when the number may be sent. Blank input gets its own
 * message; then a foreign character or a lack of digits is refused. "(555) 010-22" passes, "555x"
 * fails on the x, and "+-" fails for having no digit. Length and dial code are not looked at.
 */
export function findPhoneFault({ phone }: PhoneEntry): string | undefined {
  if (!phone.trim()) return localize(KEYS.validate.mobileHeader);
  if (/[^-+\d\s()./]/.test(phone) || !/\d/.test(phone)) return localize(KEYS.validate.numbers);
}

interface PhoneFieldProps {
  entry: PhoneEntry;
  onChange: (entry: PhoneEntry) => void;
  form: FormRequest;
}

/**
 * Each control spreads the current entry and replaces its own part, so picking a country keeps the
 * digits already typed.
 */
export function PhoneField({ entry, onChange, form }: PhoneFieldProps) {
  return (
    <View style={styles.row}>
      <View style={styles.country}>
        <CountryCodeSelector
          countryCode={entry.countryCode}
          dialCode={entry.dialCode}
          onPress={(countryCode, dialCode) => onChange({ ...entry, countryCode, dialCode })}
        />
      </View>
      <View style={styles.number}>
        <SignInField
          autoComplete="tel-national"
          form={form}
          keyboardType="phone-pad"
          label={localize(KEYS.loginScreen.phoneHeader)}
          onChangeText={(phone) => onChange({ ...entry, phone })}
          placeholder={localize(KEYS.createAccount.enterPhone)}
          value={entry.phone}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  // Level with the number, below its label.
  country: { marginTop: 14 },
  number: { flex: 1 },
});
