export const LEAGUE_TYPE = { REDRAFT: 0, KEEPER: 1, DYNASTY: 2 } as const;

/** A League of Legends league keeps its kind where others keep their `LEAGUE_TYPE`. */
export const LOL_TYPE = { DOUBLE_PICK: 0 } as const;

/** So does a bracket pool: picked round by round, or whole before the tournament. */
export const BRACKET_RALLY_TYPE = { CLASSIC: 1, WEEKLY: 2 } as const;

/** Which of a basketball player's games in a week counts: one chosen ahead, or one that is kept. */
export const GAME_MODE = { GAME_PICK: 0, LOCK_IN: 1 } as const;

export const LEAGUE_STATUS = {
  PRE_DRAFT: 'pre_draft',
  DRAFTING: 'drafting',
  IN_SEASON: 'in_season',
  POST_SEASON: 'post_season',
  COMPLETE: 'complete',
} as const;

export const WAIVER_TYPE = { ROLLING: 0, REVERSE_STANDINGS: 1, FAAB: 2 } as const;

/** What a weekday is under daily waivers; `WAIVERFA` frees the players once waivers have cleared. */
export const DAILY_WAIVERS_DAYS_TYPE = {
  FA: '0',
  WAIVER: '1',
  LOCKED: '2',
  WAIVERFA: '3',
} as const;

export type DailyWaiversDayType =
  (typeof DAILY_WAIVERS_DAYS_TYPE)[keyof typeof DAILY_WAIVERS_DAYS_TYPE];

/** The week of a league that has set none, Monday first. */
export const DAILY_WAIVERS_DAYS_DEFAULT: readonly DailyWaiversDayType[] = Array(7).fill(
  DAILY_WAIVERS_DAYS_TYPE.WAIVER,
);

/** The server's note on a failed claim when it has nothing to say; it is not shown. */
export const WAIVER_CLAIM_FAILED_NOTES_DEFAULT = 'The claim did not go through.';

export const TRANSACTION_TYPE = {
  TRADE: 'trade',
  WAIVER: 'waiver',
  FREE_AGENT: 'free_agent',
  COMMISSIONER: 'commissioner',
} as const;

export const TRANSACTION_STATUS = {
  PENDING: 'pending',
  PROPOSED: 'proposed',
  COMPLETE: 'complete',
  REJECTED: 'rejected',
  FAILED: 'failed',
  CANCELED: 'canceled',
  ERROR: 'error',
  NOT_ENOUGH_FUNDS: 'not_enough_funds',
} as const;

/** The colours of the pictures for leagues without one of their own. */
export const LEAGUE_DEFAULT_AVATAR = {
  MINT: 'mint',
  BLUE: 'blue',
  ORANGE: 'orange',
  PURPLE: 'purple',
  RED: 'red',
  GREEN: 'green',
  PINK: 'pink',
  LIGHT_BLUE: 'light_blue',
} as const;

/** The same for divisions. A division's name picks one by its place, so the order must stay. */
export const DIVISION_DEFAULT_AVATAR = {
  BLACK: 'black',
  BLUE: 'blue',
  FUSCIA: 'fuscia',
  GREEN: 'green',
  GREY: 'grey',
  ORANGE: 'orange',
  PINK: 'pink',
  PURPLE: 'purple',
  RED: 'red',
  TEAL: 'teal',
} as const;
