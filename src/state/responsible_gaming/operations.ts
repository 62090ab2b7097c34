/*
 * Builds the operations by which the user limits his play, excludes himself and tests planned
 * amounts. Each server operation pairs its request with the actions for success and failure. The
 * three that change something also reload the account and give a `findMade`, which recognises the
 * change in the state when its answer was lost. The check changes nothing and has neither.
 */
import type { LimitIdentifier } from '@/constants/play_limits';
import { serverOperation, storeAction } from '@/core/store';
import { reloadAccount } from '@/state/auth';
import * as requests from './requests';
import { getLimitsOnPlay } from './selectors';
import { getIsSelfExclusionActive, getSelfExclusion } from './self_exclusion';
import type { PlannedAmount } from './types';

/** Without a number of days the exclusion has no end. */
export const updateUserExclusion = (days?: number | null) =>
  serverOperation({
    request: () => requests.exclusionRequest({ num_days: days }),
    completed: (exclusion) => ({
      type: 'responsible_gaming/UPDATE_USER_EXCLUSION_SUCCESS',
      exclusion: exclusion ?? null,
    }),
    failed: { type: 'responsible_gaming/UPDATE_USER_EXCLUSION_FAILURE' },
    reload: reloadAccount(),
    // Gives the held exclusion only while it is active, and false otherwise, so that an expired
    // one is not taken for the new one.
    findMade: (state) => getIsSelfExclusionActive(state) && getSelfExclusion(state),
  });

/** The new limit reaches the store with the user's metadata, by the socket. */
export const updateResponsibleGamingLimit = (
  identifier: LimitIdentifier,
  frequency: string,
  amount: number,
) =>
  serverOperation({
    request: () => requests.setLimitRequest({ identifier, frequency, amount }),
    completed: () => ({ type: 'responsible_gaming/UPDATE_RESPONSIBLE_GAMING_LIMIT_SUCCESS' }),
    failed: { type: 'responsible_gaming/UPDATE_RESPONSIBLE_GAMING_LIMIT_FAILURE' },
    reload: reloadAccount(),
    // With 50 asked for, a held limit of 50 is given back; a held 40, or no limit, gives false.
    findMade(state) {
      const limit = getLimitsOnPlay(state)[identifier];
      return limit?.amount === amount && limit;
    },
  });

export const clearResponsibleGamingLimit = (identifier: LimitIdentifier) =>
  serverOperation({
    request: () => requests.clearLimitRequest({ identifier }),
    completed: () => ({ type: 'responsible_gaming/CLEAR_RESPONSIBLE_GAMING_LIMIT_SUCCESS' }),
    failed: { type: 'responsible_gaming/CLEAR_RESPONSIBLE_GAMING_LIMIT_FAILURE' },
    reload: reloadAccount(),
    // A cleared limit shows by its absence, so this is true when none is held under the
    // identifier.
    findMade: (state) => !getLimitsOnPlay(state)[identifier],
  });

/** Only the server knows what has been spent, and so whether these amounts would be too much. */
export const checkResponsibleGamingLimits = (limits: readonly PlannedAmount[]) =>
  serverOperation({
    request: () => requests.checkLimitsRequest({ limits_to_test: limits }),
    // An undefined answer counts as no checks, which leaves `failed` empty too.
    completed: (checks = []) => ({
      type: 'responsible_gaming/CHECK_RESPONSIBLE_GAMING_LIMITS_SUCCESS',
      failed: checks.filter((check) => check.is_over_limit).map((check) => check.identifier),
      checks,
    }),
    failed: { type: 'responsible_gaming/CHECK_RESPONSIBLE_GAMING_LIMITS_FAILURE' },
  });

/**
 * Forgets what the last check found, without asking the server.
 */
export const resetResponsibleGamingLimitChecks = () =>
  storeAction({ type: 'responsible_gaming/CHECK_RESPONSIBLE_GAMING_LIMITS_RESET' });
