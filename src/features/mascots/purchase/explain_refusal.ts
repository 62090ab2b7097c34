import type { Failure } from '@/core/api';

export const NO_COOKIES = 'Nom nom, need more cookies!';

/** Why nothing was bought. `refusal` stands in for reasons that the user can do nothing about. */
export function explainRefusal({ errors: [reason], isLost }: Failure, refusal = reason): string {
  if (reason === 'insufficient_cookies') return NO_COOKIES;
  return isLost ? reason : refusal;
}
