import type { CachedComment, Reaction } from '@/state/comment';
import { type BusHandlers, useBusActions } from '@/ui/hooks';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    chat_list: {
      deepLink: OfChat & { deepLinkMessageId: string };
      initialLoadingDone: OfChat;
    };
    chat_message_stream: {
      deepLinkLeagueChat: OfChat & { messageId?: string };
      jumpToMessage: OfChat & { messageId: string };
      togglePinned: OfChat & { messageId: string; value: true | null };
      showPanel: OfChat & { panelType: 'mention'; panelQuery: string };
      updatePanelQuery: OfChat & { panelType: 'mention'; panelQuery: string };
      hidePanel: OfChat;
      new_message_count: OfChat;
      reaction_created: OfChat & { reactionData: Reaction };
    };
    chat_input_text: {
      replace: OfChat & { text: string };
      reply: OfChat & { replacementText: string; originalComment: CachedComment };
      updateText: OfChat & { text: string };
      closePanel: OfChat;
    };
    league_chat_modal: { close: { data: { isPicks?: boolean; isLeague?: boolean } } };
  }
}

type OfChat = { parentId: string | undefined };

/** Hears what the views of one chat tell each other. */
export const useChatEvents = <Type extends 'chat_list' | 'chat_message_stream' | 'chat_input_text'>(
  type: Type,
  parentId: string | undefined,
  handlers: BusHandlers<Type>,
) => useBusActions(type, 'parentId', parentId, handlers);
