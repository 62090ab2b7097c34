/**
 * For centred texts: their lines are about as long as each other, in place of a full one above a single word.
 * Browsers have a style of their own for it.
 */
export const BALANCED = {
  textBreakStrategy: 'balanced',
  lineBreakStrategyIOS: 'push-out',
} as const;
