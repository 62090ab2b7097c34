import type { Operation } from '@/core/store';
import { navigateMain, navigateMainNested, openCenterPanel } from '@/navigation';
import { getDmByMembers } from '@/state/dm';

export interface Person {
  user_id: string;
  display_name?: string;
  avatar?: string | null;
}

export const idsOf = (people: readonly Person[]) => people.map((person) => person.user_id);

/** Opens a conversation as a page of its own, or inside a league's chat panel. */
export function openConversation(dmId: string, leagueId?: string): void {
  const chat = { chatType: 'dm', parentId: dmId } as const;
  if (!leagueId) navigateMain('ChatStack', chat);
  else {
    const inPanel = { ...chat, leagueId, leagueChatPanelId: leagueId };
    // The drawer would cover the league, if the user has come from there.
    openCenterPanel();
    navigateMainNested('LeaguesDetailScreen:ChatModal', 'ChatScreen', inPanel);
  }
}

/** Leads to the conversation with exactly these people, or else to the start of a new one. */
export const messagePeople =
  (
    people: readonly Person[],
    { leagueChatPanelId }: { leagueChatPanelId?: string } = {},
  ): Operation<Promise<void>> =>
  async (dispatch) => {
    const { dm } = await dispatch(getDmByMembers(idsOf(people)));
    if (dm) openConversation(dm.dm_id, leagueChatPanelId);
    else navigateMain('DmCreateModalScreen', { selectedUsers: people });
  };
