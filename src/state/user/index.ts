import { registerSelectors } from '@/core/store';
import { getBlockedUsers } from './blocks';

export * from './blocks';
export * from './channel_members';
export * from './dismissals';
export * from './reports';
export * from './search';
export type * from './types';

registerSelectors({ getBlockedUsers });
