/** The types that a list can be narrowed to, and counted by. */
export const TRANSACTION_TYPE_NAMES = {
  trade: 'Trades',
  free_agent: 'Free Agents',
  waiver: 'Waivers',
} as const;

export type FilterType = keyof typeof TRANSACTION_TYPE_NAMES;

export const FILTER_TYPES = Object.keys(TRANSACTION_TYPE_NAMES) as FilterType[];
