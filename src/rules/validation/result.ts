export interface ValidationResult {
  valid: boolean;
  /** What the form shows under the field. */
  errors: string[];
}

export type Input = string | null | undefined;

export const resultOf = (error: string | false): ValidationResult =>
  error ? { valid: false, errors: [error] } : { valid: true, errors: [] };

interface Rule {
  whenBlank: string;
  accepts: (text: string) => boolean;
  otherwise: string;
}

export function validateNonEmpty(text: Input, message = 'Cannot be empty'): ValidationResult {
  return resultOf(!text?.trim() && message);
}

/** A check of a field that must be filled and must follow a rule. */
export const createCheck =
  ({ whenBlank, accepts, otherwise }: Rule) =>
  (text: Input): ValidationResult =>
    resultOf(text?.trim() ? !accepts(text) && otherwise : whenBlank);

export const hasLength = (text: string, least: number, most = Number.POSITIVE_INFINITY) =>
  text.trim().length >= least && text.trim().length <= most;
