/*
 * Declares three mutations and a query on play limits, each with the server's name for it and the
 * GraphQL types of its variables.
 */
import { mutation, query } from '@/core/api';
import type { PlayLimit } from '@/state/auth';
import type { LimitCheck, PlannedAmount } from './types';

/**
 * Shared, since the exclusion and a set limit both come back as a `PlayLimit`.
 */
const LIMIT_FIELDS = 'amount created expiration frequency';

/**
 * The nullable `Int` lets an exclusion without end be sent as null.
 */
export const exclusionRequest = mutation<{ num_days?: number | null }, PlayLimit>(
  'set_user_exclusion',
  { num_days: 'Int' },
  LIMIT_FIELDS,
  { name: 'update_user_exclusion' },
);

/**
 * `amount` is a GraphQL `Int`, so a fraction is not accepted.
 */
export const setLimitRequest = mutation<
  { identifier: string; frequency: string; amount: number },
  PlayLimit
>(
  'set_responsible_gaming_limit',
  { identifier: 'String!', frequency: 'String!', amount: 'Int!' },
  LIMIT_FIELDS,
  { name: 'update_responsible_gaming_limit' },
);

export const clearLimitRequest = mutation<{ identifier: string }, boolean>(
  'clear_responsible_gaming_limit',
  { identifier: 'String!' },
);

export const checkLimitsRequest = query<{ limits_to_test: readonly PlannedAmount[] }, LimitCheck[]>(
  'check_responsible_gaming_limits',
  { limits_to_test: 'CheckResponsibleGamingLimitInput' },
);
