import { messageStream } from '@/core/message_bus';
import { type Operation, storeAction } from '@/core/store';
import { Duration } from '@/utils/duration';
import { gatherFor } from '@/utils/time_windows';
import type { ParentType } from '../comment/types';
import { signalRequest } from './requests';
import type { Floatie, QueuedFloatie } from './types';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    floatie: { new: { data: Floatie; isSelf: boolean } };
  }
}

export { hasCheered, localFloatiesState } from './effects';
export type { Floatie };

const queueFloatie = gatherFor<QueuedFloatie>(Duration.seconds(2), { isFixed: true });

/** Of all the floaties of two seconds, whatever their chats, the server hears only the last. */
export const createFloatie =
  (
    parentType: ParentType,
    parentId: string,
    item: string,
    channelId: string | null = null,
  ): Operation<void> =>
  (dispatch) =>
    queueFloatie({ parentType, parentId, item, channelId }, async (queued) => {
      const data = queued[queued.length - 1];
      await signalRequest({
        parent_type: data.parentType,
        parent_id: data.parentId,
        item: data.item,
        channel_id: data.channelId ?? undefined,
      });
      dispatch({ type: 'floatie/CREATE_FLOATIE', data });
    });

export function onFloatieReceived(data: Floatie, isSelf: boolean) {
  messageStream.onNext({ type: 'floatie', action: 'new', data, isSelf });
  return storeAction({ type: 'floatie/ON_FLOATIE_RECEIVED', data, isSelf });
}
