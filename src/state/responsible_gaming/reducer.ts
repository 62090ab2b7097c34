/*
 * Keeps one flag per limit, telling whether the last check found the planned amount too high. The
 * flags start as false, take the results of each successful check and go back to false on a reset.
 * The other actions declared here leave this slice alone, since limits and the self-exclusion are
 * read from the user's metadata.
 */
import { LIMIT_IDENTIFIERS } from '@/constants/play_limits';
import type { Failure } from '@/core/api';
import { createReducer } from '@/core/store';
import type { PlayLimit } from '@/state/auth';
import { mergeRecord } from '@/utils/records';
import type { LimitCheck, ResponsibleGamingState } from './types';

/**
 * Declaration merging adds the slice and its payloads to the store's own types.
 */
declare module '@/core/store/types' {
  interface RootState {
    responsibleGaming: ResponsibleGamingState;
  }
  interface ActionPayloads {
    'responsible_gaming/UPDATE_USER_EXCLUSION_SUCCESS': { exclusion: PlayLimit | null };
    'responsible_gaming/UPDATE_USER_EXCLUSION_FAILURE': Failure;
    'responsible_gaming/UPDATE_RESPONSIBLE_GAMING_LIMIT_SUCCESS': object;
    'responsible_gaming/UPDATE_RESPONSIBLE_GAMING_LIMIT_FAILURE': Failure;
    'responsible_gaming/CLEAR_RESPONSIBLE_GAMING_LIMIT_SUCCESS': object;
    'responsible_gaming/CLEAR_RESPONSIBLE_GAMING_LIMIT_FAILURE': Failure;
    'responsible_gaming/CHECK_RESPONSIBLE_GAMING_LIMITS_SUCCESS': {
      /** The identifiers of the limits that would be exceeded. */
      failed: string[];
      checks: LimitCheck[];
    };
    'responsible_gaming/CHECK_RESPONSIBLE_GAMING_LIMITS_FAILURE': Failure;
    'responsible_gaming/CHECK_RESPONSIBLE_GAMING_LIMITS_RESET': object;
  }
}

const noneExceeded = (identifiers: string[]) =>
  Object.fromEntries(identifiers.map((identifier) => [identifier, false]));

const initialState: ResponsibleGamingState = {
  isLimitExceededMap: noneExceeded(LIMIT_IDENTIFIERS),
};

/**
 * A check hands over only the limits it was asked about. The reset goes by the keys held, and so
 * also reaches an identifier that came with an answer and is not in `LIMIT_IDENTIFIERS`.
 */
export const reducer = createReducer(initialState, {
  'responsible_gaming/CHECK_RESPONSIBLE_GAMING_LIMITS_SUCCESS': (state, { checks }) => ({
    isLimitExceededMap: mergeRecord(
      state.isLimitExceededMap,
      Object.fromEntries(checks.map((check) => [check.identifier, check.is_over_limit])),
    ),
  }),
  'responsible_gaming/CHECK_RESPONSIBLE_GAMING_LIMITS_RESET': ({ isLimitExceededMap: held }) => ({
    isLimitExceededMap: mergeRecord(held, noneExceeded(Object.keys(held))),
  }),
});
