/*
 * Importing this folder also registers its selectors with the store, as a side effect.
 */
import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './operations';
export type { ReadMark, ReadReceipt } from './reducer';
export * from './selectors';
export { readReceiptSocketEvents } from './socket_events';

registerSelectors(selectors);
