import { registerSelectors } from '@/core/store';
import { getBlockedUsers } from './blocks';

export { blockUser, getBlockedUsers, listBlockedUsers, listBlockers, unblockUser } from './blocks';
export {
  ban,
  listChannelBans,
  listChannelMembers,
  queryChannelBans,
  queryChannelUsers,
  unban,
} from './channel_members';
export { addDismissal, queryDismissalMap, removeDismissal } from './dismissals';
export { reportUser } from './reports';
export { queryUsers, searchUserLeagues, searchUserLeaguesAndDms } from './search';
export type * from './types';

registerSelectors({ getBlockedUsers });
