import { serverOperation } from '@/core/store';
import { reportUserRequest } from './requests';

/** Brings somebody to the moderators' attention. */
export const reportUser = (userId: string) =>
  serverOperation({
    request: () => reportUserRequest({ user_id: userId }),
    completed: (isTaken) => (isTaken ? { type: 'user/REPORT_USER_COMPLETED', userId } : undefined),
    failed: { type: 'user/REPORT_USER_ERROR' },
  });
