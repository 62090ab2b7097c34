import { field } from '@/core/api';
import type { ChannelRole } from './types';

const ROLE = 'is_admin is_default name permissions role_id role_order type_id';

export const userRolesField = (channelId: string, userId: string) =>
  field<ChannelRole[]>(
    'user_roles_for_type',
    { type_id: ['String!', channelId], user_id: ['String!', userId] },
    ROLE,
  );
