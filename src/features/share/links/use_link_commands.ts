/*
 * Builds the extra chat commands, each with a label, an icon, a colour and a function that opens
 * its modal through the message bus. Chats other than a league's, and leagues whose sport is
 * "lounge", get an empty list.
 */
import { KEYS, localize } from '@/core/localisation';
import { openGlobalFullModal, openGlobalModal } from '@/core/message_bus';
import type { ChatPlace } from '@/features/chat/types';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';

/** The entries that a league's chat adds to its attachment menu. A squad has no teams or drafts. */
export function useLinkCommands({ chatType, parentId }: ChatPlace) {
  // Runs for any kind of chat, ahead of the early return, because a hook can't be called
  // conditionally.
  const isSquad = useLeagueSport(parentId) === 'lounge';
  if (chatType !== 'league' || isSquad) return [];
  // Must hold what the two link modals read from their props to find the chat.
  const modalParams = { chatType, parentId };
  return [
    {
      label: localize(KEYS.chatCommand.shareRoster),
      icon: 'people',
      color: '#78BDFF',
      start: () => openGlobalFullModal({ modal: 'share_roster', modalParams }),
    },
    {
      label: localize(KEYS.chatCommand.shareDraftboard),
      icon: 'grid',
      color: '#6D7DF5',
      start: () => openGlobalFullModal({ modal: 'share_draftboard', modalParams }),
    },
    {
      label: 'Gift a mascot',
      icon: 'gift',
      color: '#FF7EB6',
      start: () =>
        openGlobalModal({ modal: 'league_mascot_gift', modalParams: { leagueId: parentId } }),
    },
  ] as const;
}
