import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export * from './changes';
export * from './loads';
export * from './selectors';
export * from './typed_title';
export * from './types';

registerSelectors(selectors);
