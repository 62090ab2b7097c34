/*
 * Gathers what the rest of the app may use of conversations, and hands the selectors to the store.
 */
import { registerSelectors } from '@/core/store';
import * as selectors from './selectors';

export {
  changeDmTitle,
  clearUnreadDms,
  createDm,
  getDmByMembers,
  hideDm,
  leaveDm,
  listDms,
} from './conversations';
export { getDmTitle, isDmFoundBy, isDmUnread, pickShownUsers } from './facts';
export {
  addMember,
  getDmMembers,
  getDmSettings,
  getMultipleDmMembers,
  updateDmPreference,
} from './members';
export * from './selectors';
export { dmJoinedReceived, dmSocketEvents, newMessageReceivedInDmChannel } from './socket_events';
export {
  DM_TYPE,
  type Dm,
  type DmMember,
  type DmMemberSettings,
  type DmType,
  type DmUser,
} from './types';

// Runs on import, and takes in whatever `selectors` exports, so a selector added there needs no
// entry here.
registerSelectors(selectors);
