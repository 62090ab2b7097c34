import { isPossiblePhoneNumber, isValidPhoneNumber } from 'libphonenumber-js/min';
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
