import { mutation } from '@/core/api';

/** Several fly at once. */
export const signalRequest = mutation<
  { parent_type: string; parent_id: string; item: string; channel_id?: string },
  boolean
>(
  'signal',
  { parent_type: 'String!', parent_id: 'String!', item: 'String!', channel_id: 'String' },
  undefined,
  { record: () => undefined },
);
