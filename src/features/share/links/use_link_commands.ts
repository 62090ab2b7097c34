import { KEYS, localize } from '@/core/localisation';
import { openGlobalFullModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import type { ChatPlace } from '@/features/chat/types';

/** The entries that a league's chat adds to its attachment menu. A squad has no teams or drafts. */
export function useLinkCommands({ chatType, parentId }: ChatPlace) {
  const isSquad = useAppSelector(({ league }) => league.leaguesMap[parentId]?.sport === 'lounge');
  if (chatType !== 'league' || isSquad) return [];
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
  ] as const;
}
