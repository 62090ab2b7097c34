import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { navigateMain, navigateMainNested, openCenterPanel, openSoloOverUnder } from '@/navigation';
import type { ParentType } from '@/state/comment';
import type { Mention } from '@/state/inbox';

/** A page above the drawer: going back leads to the other mentions. */
function openAsPage({ parent_id: parentId, message_id: messageId, metadata }: Mention) {
  const { parent_type: chatType, channel_id: channelId } = metadata;
  navigateMainNested('ChatStack', 'ChatScreen', { chatType, parentId, channelId, messageId });
}

function openInPanel({ parent_id: leagueId, message_id: messageId }: Mention) {
  const chat = { leagueId, messageId };
  const isSquad = appStore.getState().league.leaguesMap[leagueId]?.sport === 'lounge';
  openCenterPanel();
  if (isSquad) return openSoloOverUnder({}, chat);
  navigateMainNested('LeaguesDetailScreen:ChatModal', 'LeagueChatScreen', chat);
  // A route that names this message already would not move.
  const link = { parentId: leagueId, messageId };
  messageStream.onNext({ type: 'chat_message_stream', action: 'deepLinkLeagueChat', ...link });
}

function openInDraft({ parent_id: draftId, metadata }: Mention) {
  const sport = appStore.getState().draft.draftsMap[draftId]?.sport ?? metadata.sport ?? 'nfl';
  navigateMain('DraftboardScreen', { draftId, sport, defaultDraftPanelTab: 'chat' });
}

const OPENERS: Partial<Record<ParentType, (mention: Mention) => void>> = {
  dm: openAsPage,
  topic: openAsPage,
  league: openInPanel,
  draft: openInDraft,
};

/** Opens the chat in which the user was named, at that message. */
export const openMention = (mention: Mention) => OPENERS[mention.metadata.parent_type]?.(mention);
