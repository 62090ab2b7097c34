import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './joining';
export * from './listings';
export * from './selectors';
export type * from './types';
export { describeLobby, metadataOf, parseResponse } from './wire';

registerSelectors(selectors);
