// The checks of telephone numbers are imported from './phone': their library is heavy.
export {
  getAge,
  isEmail,
  meetsPasswordRules,
  type PasswordRuleState,
  validateBirthdate,
  validateEmail,
  validateName,
  validatePassword,
  validatePasswordRules,
  validateUsername,
  validateUsernameEmailPhone,
} from './account';
export { validateBankAccountNumber, validateBankRoutingNumber } from './bank';
export { type ValidationResult, validateNonEmpty } from './result';
