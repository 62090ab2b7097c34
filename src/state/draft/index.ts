import { registerSelectors } from '@/core/store';
import * as board from './selectors/board';
import * as boardData from './selectors/board_data';
import * as people from './selectors/people';
import * as turns from './selectors/turns';

export type {
  Draft,
  DraftOffer,
  DraftPick,
  DraftSettings,
  DraftUser,
  UserDraftSettings,
} from '@/rules/draft';
export * from './events';
export * from './operations/auction';
export * from './operations/creating';
export * from './operations/managing';
export * from './operations/own_choices';
export { draftCpuPick, draftPlayer, setDraftKeeper, undoPick } from './operations/picks';
export * from './operations/reading';
export * from './operations/stats';
export * from './operations/watching';
export * from './selectors/board';
export * from './selectors/board_data';
export { getDraftPickTrades, selectDraft } from './selectors/inputs';
export * from './selectors/people';
export * from './selectors/turns';
export { type DraftRoomEvent, draftSocketEvents, followDraft } from './socket_events';

registerSelectors({ ...board, ...boardData, ...people, ...turns });
