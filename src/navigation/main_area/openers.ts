import { NAVIGATION_ID, type NavigationType } from '@/constants/navigation_types';
import { getLeagueData } from '@/core/league_data';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { getChannel, selectChannel } from '@/state/channel';
import { setLeagueChatExpanded } from '@/state/league';
import { setSelectedNav } from '@/state/native_nav';
import { isDisableDfs } from '@/state/preference';
import { navigateMain } from '../navigation_service';

/** Lets the drawer or the sheet that was pressed begin to close before a heavy screen is built. */
const HEAD_START = 100;
/** Until the channel that was on screen has gone, whose members are then forgotten. */
const CHANNEL_DELAY = 400;
/** Until the picks tab has its chat panel. */
const SQUAD_CHAT_DELAY = 1000;

interface OpenOptions {
  isFromJoin?: boolean;
  manualNavigation?: boolean;
}

interface SquadChat {
  leagueId?: string;
  messageId?: string;
}

/** Opens the drawer; with a tab, on that one. */
export function openLeftPanel(tab?: 'dms' | 'mentions'): void {
  messageStream.onNext({ type: 'app_drawer', action: 'open_drawer', section: 'left', value: tab });
}

/** Closes the drawer. */
export function openCenterPanel(): void {
  messageStream.onNext({ type: 'app_drawer', action: 'open_drawer', section: 'center' });
}

function isSelected(type: NavigationType, id: string | number): boolean {
  const { selectedNavType, selectedNavTypeId } = appStore.getState().nativeNav;
  return selectedNavType === type && selectedNavTypeId === id;
}

function openArea(type: NavigationType, id: string | number, data?: Record<string, unknown>) {
  openCenterPanel();
  if (!isSelected(type, id)) appStore.dispatch(setSelectedNav(type, id, data));
}

export const openDraftList = () => openArea('DRAFTBOARDS', NAVIGATION_ID.DRAFTBOARDS);
export const openChooseGame = () => openArea('CREATE_LEAGUE', NAVIGATION_ID.CREATE_LEAGUE);
export const openMyFeed = () => openArea('MY_FEED', NAVIGATION_ID.MY_FEED);
export const openMentions = () => openArea('DM', NAVIGATION_ID.MENTIONS);
export const openFriends = () => openArea('FRIENDS', NAVIGATION_ID.FRIENDS);

export function openChannel(channelId: string): void {
  if (!isSelected('CHANNEL', channelId)) {
    setTimeout(() => appStore.dispatch(selectChannel('', channelId)), CHANNEL_DELAY);
  }
  const channel = getChannel(appStore.getState(), channelId);
  openArea('CHANNEL', channelId, { sport: channel?.sport });
}

/** From anywhere to a league; for a squad, to the picks. */
export function openLeague(leagueId: string, { isFromJoin, manualNavigation }: OpenOptions = {}) {
  openCenterPanel();
  if (isSelected('LEAGUE', leagueId)) return;
  const data = getLeagueData(appStore.getState().league.leaguesMap[leagueId]);
  const selection = setSelectedNav('LEAGUE', leagueId, data, isFromJoin, manualNavigation);
  setTimeout(() => appStore.dispatch(selection), HEAD_START);
}

/** To the picks, with the tutorial over them; where they are off, only to the word that they are. */
export function openPicksIntro(): void {
  openCenterPanel();
  navigateMain('PicksTab');
  if (!isDisableDfs(appStore.getState())) navigateMain('PicksTutorialScreen');
}

function openSquadChat({ leagueId, messageId }: SquadChat, delay: number): void {
  if (!leagueId) return;
  setTimeout(() => {
    messageStream.onNext({ type: 'chat_panel', action: 'open' });
    messageStream.onNext({
      type: 'chat_panel:solo_over_under',
      action: 'open_squad',
      data: { leagueId, messageId },
    });
    if (!messageId) return;
    messageStream.onNext({
      type: 'chat_list',
      action: 'deepLink',
      parentId: leagueId,
      deepLinkMessageId: messageId,
    });
  }, delay);
}

/** To the picks, and to a squad's chat if one is named. A newcomer gets the tutorial instead. */
export function openSoloOverUnder(
  { isFromJoin, manualNavigation }: OpenOptions = {},
  chat: SquadChat = {},
): void {
  const { nativePopup, auth } = appStore.getState();
  openCenterPanel();
  if (!nativePopup.hasCompletedSquadTutorial && !auth.user?.metadata?.dps) openPicksIntro();
  else if (isSelected('SOLO_OVER_UNDER', '')) openSquadChat(chat, 0);
  else {
    setTimeout(() => {
      appStore.dispatch(setLeagueChatExpanded(false));
      appStore.dispatch(
        setSelectedNav('SOLO_OVER_UNDER', '', { sport: 'lounge' }, isFromJoin, manualNavigation),
      );
      openSquadChat(chat, SQUAD_CHAT_DELAY);
    }, HEAD_START);
  }
}
