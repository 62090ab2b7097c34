export const LEAGUE_TYPE = { REDRAFT: 0, KEEPER: 1, DYNASTY: 2 } as const;

export const WAIVER_TYPE = { ROLLING: 0, REVERSE_STANDINGS: 1, FAAB: 2 } as const;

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
