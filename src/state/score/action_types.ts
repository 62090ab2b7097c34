import { domainActionTypes } from '@/core/store';

export const scoreActionTypes = domainActionTypes('score', [
  'BATCH_GET_SCORES_BY_WEEK_COMPLETED',
  'BATCH_GET_SCORES_BY_WEEK_ERRORS',
  'ON_SCORES_UPDATED',
]);
