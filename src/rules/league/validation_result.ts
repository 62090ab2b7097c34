/**
 * Carries a check's verdict together with the text that explains a failure.
 */
export interface ValidationResult {
  isValid: boolean;
  /** Empty when valid. */
  message: string;
}

export const VALID: ValidationResult = { isValid: true, message: '' };
