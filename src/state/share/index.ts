/*
 * Announces a share in two ways: a message on the bus, which carries all that the sheet needs, and
 * a store action with the same content. `openShareModal` tracks the press first, then publishes,
 * then makes the action. The two module declarations give message and action their types.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { messageStream } from '@/core/message_bus';
import { storeAction } from '@/core/store';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    share_modal: {
      share: {
        shareType: ShareType;
        shareData: object;
        shareParams?: object;
        hideExternal?: boolean;
      };
    };
  }
}

/** What can be shared. */
export const SHARE_TYPE = {
  TOPIC: 'topic',
  TOPIC_MESSAGE: 'topic_message',
  MATCHUP: 'matchup',
  ROSTER: 'roster',
  MINI: 'mini',
} as const;

/**
 * Derived from the values above, so an entry added there widens this type, the message and the
 * action together.
 */
export type ShareType = (typeof SHARE_TYPE)[keyof typeof SHARE_TYPE];

declare module '@/core/store/types' {
  interface ActionPayloads {
    'share/OPEN_SHARE_MODAL': { shareType: ShareType; shareData: object; shareParams?: object };
  }
}

/** Asks the share sheet to open. With `hideExternal` it offers only chats of the app. */
export function openShareModal(
  shareData: object,
  shareType: ShareType,
  shareParams?: object,
  hideExternal?: boolean,
) {
  AnalyticsTracker.trackShareButtonPress(shareType);
  // Common to message and action; `hideExternal` goes on the bus alone.
  const shared = { shareType, shareData, shareParams };
  messageStream.onNext({ type: 'share_modal', action: 'share', ...shared, hideExternal });
  return storeAction({ type: 'share/OPEN_SHARE_MODAL', ...shared });
}
