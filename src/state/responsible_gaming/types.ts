import type { LimitIdentifier } from '@/constants/play_limits';
import type { PlayLimit } from '@/state/auth';

/** The limits that are set. They live in the user's metadata, beside the self-exclusion. */
export type ResponsibleGamingLimits = Partial<Record<LimitIdentifier, PlayLimit>>;

/** A planned deposit, fee or number of entries, to be held against a limit. */
export interface PlannedAmount {
  identifier: LimitIdentifier;
  amount: number;
}

export interface LimitCheck {
  identifier: string;
  is_over_limit: boolean;
}

export interface ResponsibleGamingState {
  /** Identifier → whether the last check found the planned amount over that limit. */
  isLimitExceededMap: Readonly<Record<string, boolean>>;
}
