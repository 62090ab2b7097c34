import { AUTH } from '@/constants/input_limits';
import { getNow } from '@/utils/dates';
import {
  createCheck,
  hasLength,
  type Input,
  resultOf,
  type ValidationResult,
  validateNonEmpty,
} from './result';

const { NICKNAME_MIN_LENGTH, NICKNAME_MAX_LENGTH, PASSWORD_MIN_LENGTH, PASSWORD_MAX_LENGTH } = AUTH;

/** A long text is not even looked at: the pattern would take seconds for "@a@a@a…". */
export const isEmail = (text: string): boolean =>
  text.length <= AUTH.EMAIL_MAX_LENGTH && AUTH.EMAIL_PATTERN.test(text);

export const validateEmail = createCheck({
  whenBlank: 'Please enter an email',
  accepts: isEmail,
  otherwise: 'Oops, that looks like an invalid email',
});

export const validateUsername = createCheck({
  whenBlank: 'Please enter an username',
  accepts: (text) =>
    AUTH.NICKNAME_PATTERN.test(text) && hasLength(text, NICKNAME_MIN_LENGTH, NICKNAME_MAX_LENGTH),
  otherwise: `Only letters and numbers, between ${NICKNAME_MIN_LENGTH} to ${NICKNAME_MAX_LENGTH} chars`,
});

export const validateUsernameEmailPhone = (text: Input) =>
  validateNonEmpty(text, 'Please enter a valid username/email/phone');

export const validateName = (text: Input) => validateNonEmpty(text, 'Please enter your name');

export function validatePassword(password: Input, skipsLength = false): ValidationResult {
  return createCheck({
    whenBlank: 'Please enter a password',
    accepts: (text) => skipsLength || hasLength(text, PASSWORD_MIN_LENGTH, PASSWORD_MAX_LENGTH),
    otherwise: `Password must be between ${PASSWORD_MIN_LENGTH}-${PASSWORD_MAX_LENGTH} characters`,
  })(password);
}

/** The checklist under a new password: each is true when its rule is met. */
export interface PasswordRuleState {
  noEmail: boolean;
  minLength: boolean;
  minUniqueCharacters: boolean;
}

const KINDS_OF_CHARACTERS = [/[A-Za-z]/, /\d/, /[!@#$%^&*]/];

export function validatePasswordRules(password: Input, email?: Input): PasswordRuleState {
  if (!password) return { noEmail: false, minLength: false, minUniqueCharacters: false };
  return {
    noEmail: !email || !password.includes(email),
    minLength: password.length >= 8,
    minUniqueCharacters: KINDS_OF_CHARACTERS.filter((kind) => kind.test(password)).length >= 2,
  };
}

export const meetsPasswordRules = (password: Input, email?: Input): boolean =>
  Object.values(validatePasswordRules(password, email)).every(Boolean);

/** In whole years. Counted from the numbers, so that a day which the month lacks has an age too. */
export function getAge(month: number, day: number, year: number): number {
  const today = getNow();
  const isBirthdayAhead = (month - (today.month() + 1) || day - today.date()) > 0;
  return today.year() - year - Number(isBirthdayAhead);
}

const OLDEST_AGE = 150;

/** Asks neither whether the month has that day, nor for a least age. */
export function validateBirthdate(month: Input, day: Input, year: Input): ValidationResult {
  const isWellFormed = /^(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])-\d{4}$/.test(
    `${month}-${day}-${year}`,
  );
  if (!isWellFormed) return resultOf('Invalid birthdate');
  const birth = new Date(2000, 0, 1);
  // The constructor would take the year 0095 for 1995.
  birth.setFullYear(Number(year), Number(month) - 1, Number(day));
  if (getNow().diff(birth, 'year') >= OLDEST_AGE) return resultOf("No way you're that old");
  return resultOf(getNow().isBefore(birth) && 'Wait, are you really born in the future?');
}
