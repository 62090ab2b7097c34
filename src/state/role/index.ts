/*
 * Gathers the role state's exports and registers its selectors on import.
 */
import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './operations';
export * from './selectors';
export * from './types';

registerSelectors(selectors);
