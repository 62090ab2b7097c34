import { getNow } from '@/utils/dates';
import {
  validateBankRoutingNumber,
  validateBirthdate,
  validateEmail,
  validatePassword,
  validatePasswordRules,
  validateUsername,
} from '.';
import { isPossiblePhoneOrEmail, toContact, toDialledNumber, validatePhone } from './phone';

const USERNAME_RULE = 'Only letters and numbers, between 3 to 20 chars';
const birthdate = (text: string) =>
  validateBirthdate(...(text.split('/') as [string, string, string]));
const daysFromNow = (days: number) => getNow().add(days, 'day').format('MM/DD/YYYY');

test.each<[(text: string) => unknown, string, string?]>([
  [validateEmail, ' a@b.c', undefined],
  [validateEmail, '@a'.repeat(3000), 'Oops, that looks like an invalid email'],
  [validateEmail, 'a@b', 'Oops, that looks like an invalid email'],
  [validateEmail, '  ', 'Please enter an email'],
  [validatePhone, '(212) 555-0123', undefined],
  [validatePhone, '+44 20 7946 0123', undefined],
  [validatePhone, '555', 'Please enter a valid phone number'],
  [validateUsername, '123', undefined],
  [validateUsername, 'a_b', USERNAME_RULE],
  [validateUsername, 'a'.repeat(21), USERNAME_RULE],
  [validatePassword, 'a'.repeat(21), 'Password must be between 4-20 characters'],
  [(text) => validatePassword(text, true), 'a', undefined],
  [validateBankRoutingNumber, '0123', undefined],
  [validateBankRoutingNumber, '0123 ', 'Please enter a valid bank routing number'],
  [birthdate, '02/31/1990', undefined],
  [birthdate, '13/01/1990', 'Invalid birthdate'],
  [birthdate, '01/01/90', 'Invalid birthdate'],
  [birthdate, '01/01/0095', "No way you're that old"],
  [birthdate, daysFromNow(0), undefined],
  [birthdate, daysFromNow(2), 'Wait, are you really born in the future?'],
])('%p of %j: %s', (check, text, error) => {
  expect(check(text)).toEqual({ valid: !error, errors: error ? [error] : [] });
});

test.each([
  ['', [false, false, false]],
  ['password', [true, true, false]],
  ['a1', [true, false, true]],
  ['ada@b.c!', [false, true, true]],
])('the password %j meets the rules %j', (password, [noEmail, minLength, minUniqueCharacters]) => {
  expect(validatePasswordRules(password, 'ada@b.c')).toEqual({
    noEmail,
    minLength,
    minUniqueCharacters,
  });
});

test.each([
  ['+1', 'phone'],
  ['(212)555-0123', 'phone'],
  ['212 555 0123', 'phone'],
  ['2125550123@b.c', 'email'],
  ['ada2125550123', 'email'],
  ['', 'email'],
])('%j is taken for a %s', (identifier, kind) => {
  expect(isPossiblePhoneOrEmail(identifier)).toBe(kind);
});

it.each([
  ['DE', '+49', '0151 234 56789', '+49 15123456789'],
  // Its zeros are dialled from abroad too.
  ['IT', '+39', '06 1234 5678', '+39 0612345678'],
  ['US', '+1', '(202) 555-0143', '+1 2025550143'],
  ['US', '+1', '+49 151 2345678', '+49 1512345678'],
  ['US', '+1', '7', '+1 7'],
])(
  'a number written in %s, %s, as %j is dialled as %j',
  (countryCode, dialCode, phone, dialled) => {
    expect(toDialledNumber({ countryCode, dialCode, phone })).toBe(dialled);
  },
);

it.each([
  [' (202) 555-0143 ', '+12025550143'],
  ['+49 0151 23456789', '+4915123456789'],
  [' ada2@example.org', 'ada2@example.org'],
  // The server says what is wrong with it.
  ['ada2.example.org', 'ada2.example.org'],
])('%j is an address as %j', (typed, contact) => expect(toContact(typed)).toBe(contact));
