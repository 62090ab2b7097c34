export const AUTH = {
  PASSWORD_MIN_LENGTH: 4,
  PASSWORD_MAX_LENGTH: 20,
  EMAIL_MAX_LENGTH: 255,
  /** Lenient on purpose: only the code that is sent there proves an address. */
  EMAIL_PATTERN: /\S+@\S+\.\S+/,
  NICKNAME_MIN_LENGTH: 3,
  NICKNAME_MAX_LENGTH: 20,
  NICKNAME_PATTERN: /^[A-Za-z0-9]+$/,
} as const;

export const WALLET = {
  BANK_ACCOUNT_MIN_LENGTH: 1,
  BANK_ACCOUNT_PATTERN: /^\d+$/,
  BANK_ROUTING_MIN_LENGHT: 1,
  BANK_ROUTING_PATTERN: /^\d+$/,
} as const;
