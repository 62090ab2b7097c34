import { domainActionTypes } from '@/core/store';

export const errorActionTypes = domainActionTypes('error', [
  'API_ERROR_401',
  'API_ERROR_401_REFRESH',
  'API_ERROR_500',
]);
