import {
  type CountryCode,
  isPossiblePhoneNumber,
  isValidPhoneNumber,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';
import { getCountryCode, getDialCode } from '@/core/localisation';
import { createCheck, type Input } from './result';

const DEFAULT_REGION = 'US';

export const validatePhone = createCheck({
  whenBlank: 'Please enter a phone number',
  accepts: (text) => isValidPhoneNumber(text.trim(), DEFAULT_REGION),
  otherwise: 'Please enter a valid phone number',
});

/** What somebody signs in with; a user name counts as "email". */
export function isPossiblePhoneOrEmail(identifier: Input): 'phone' | 'email' {
  if (identifier?.startsWith('+')) return 'phone';
  if (!identifier || identifier.includes('@')) return 'email';
  const isDigits = /^\d+$/.test(identifier.replace(/[-()]/g, ''));
  return isDigits || isPossiblePhoneNumber(identifier, DEFAULT_REGION) ? 'phone' : 'email';
}

export interface PhoneEntry {
  /** Of the country that was chosen: "DE", and "+49". */
  countryCode: string;
  dialCode: string;
  /** The number, as people write it down. */
  phone: string;
}

/** Blanks and brackets go, and so does a 0 that is only dialled within the country: "+49 1512345678". */
export function toDialledNumber({ countryCode, dialCode, phone }: PhoneEntry): string {
  const parsed = parsePhoneNumberFromString(phone, countryCode as CountryCode);
  return parsed
    ? `+${parsed.countryCallingCode} ${parsed.nationalNumber}`
    : `${dialCode} ${phone.replace(/\D/g, '')}`;
}

/** An address from a field without a country: a number is one of the device's, unless it begins with a plus. */
export const toContact = (text: string): string =>
  /\d/.test(text) && !/[@\p{L}]/u.test(text)
    ? toDialledNumber({
        countryCode: getCountryCode(),
        dialCode: getDialCode(),
        phone: text,
      }).replace(' ', '')
    : text.trim();
