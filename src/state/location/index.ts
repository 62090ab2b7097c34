/*
 * Gathers the location operations, permission requests and selectors, and registers the selectors
 * with the store on import.
 */
import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './operations';
export * from './permission';
export type { LocationEligibility, LocationPermission } from './reducer';
export * from './selectors';

registerSelectors(selectors);
