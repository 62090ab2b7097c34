import type { Dm } from '@/state/dm';

declare module '@/core/store/types' {
  interface ActionPayloads {
    'inbox/GET_INBOX_PARENT_DATA_COMPLETED': { parentType: 'dm'; data?: Dm };
  }
}
