/*
 * Reads the set limits from the user's metadata and the last check's findings from the slice.
 */
import { createSelector } from 'reselect';
import { LIMIT_IDENTIFIERS } from '@/constants/play_limits';
import type { RootState } from '@/core/store';
import type { ResponsibleGamingLimits } from './types';

/**
 * A limit that is not set gets no key; without a user the result is empty.
 */
export const getLimitsOnPlay = createSelector(
  (state: RootState) => state.auth.user?.metadata,
  (metadata): ResponsibleGamingLimits =>
    Object.fromEntries(
      LIMIT_IDENTIFIERS.flatMap((name) => (metadata?.[name] ? [[name, metadata[name]]] : [])),
    ),
);

export const getIsLimitExceededMap = (state: RootState) =>
  state.responsibleGaming.isLimitExceededMap;
