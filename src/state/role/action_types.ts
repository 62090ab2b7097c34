import type { Failure } from '@/core/api';

interface RoleChange {
  roleId: string;
  roleType: string;
  typeId: string;
  userId: string;
}

declare module '@/core/store/types' {
  interface ActionPayloads {
    // The list of members shows a change at once, and takes it back by the failure's ids.
    'roles/ASSIGN_ROLE': RoleChange;
    'roles/ASSIGN_ROLE_ERRORS': Failure & RoleChange;
    'roles/REVOKE_ROLE': RoleChange;
    'roles/REVOKE_ROLE_ERRORS': Failure & RoleChange;
  }
}
