/** The names under which the help centre keeps what the app points to. */
export const IntercomArticles = {
  APP_IS_CRASHING: 'app-is-crashing',
  BONUS_CASH_PROMOTION_TERMS: 'bonus-cash-terms',
  CONTEST_TERMS: 'contest-terms',
  DEPOSIT_MATCH_PROMOTION_TERMS: 'deposit-match-terms',
  DYNAMIC_PAYOUTS: 'dynamic-payouts',
  FIRST_TIME_DEPOSIT_MATCH_PROMOTION_TERMS: 'first-deposit-match-terms',
  GAME_RULES: 'game-rules',
  HOW_TO_PLAY_LOL: 'how-to-play-lol',
  PAID_ENTRY_CONTESTS_TERMS: 'paid-entry-terms',
  PROTECTED_PICK_PROMOTIONS: 'protected-picks',
  RESPONSIBLE_PLAY: 'responsible-play',
  WHERE_CAN_I_PLAY: 'where-can-i-play',
  WHO_CAN_PLAY: 'who-can-play',
} as const;

export const IntercomCollections = { OVER_UNDER_HELP_CENTER: 'picks' } as const;

/**
 * The values of a table, not its keys: 'picks' for `IntercomCollections`. This needs the `as
 * const` above, without which the values would widen to `string`.
 */
type Names<Table> = Table[keyof Table];

/**
 * `presentIntercomContent` puts the value into the page's path unchanged, so 'game-rules' opens
 * `help/game-rules`.
 */
export type HelpContent = Names<typeof IntercomArticles> | Names<typeof IntercomCollections>;
