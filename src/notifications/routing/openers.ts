import { closeGlobalFullModal, closeGlobalModal, messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import {
  findRouteFromNavigationStateRecursive,
  getLeagueIdFromParams,
  getMainState,
  isDeclared,
  isOnFocusedChain,
  navigateFromOutside,
  openCenterPanel,
} from '@/navigation';
import { PARENT_TYPE } from '@/state/comment';
import { getLeague } from '@/state/league';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';
import { wait } from '@/utils/wait';

type Id = string | undefined;

/** Until a screen has arrived and can open what lies on it. */
const ARRIVAL = 1000;
const LEAGUE_CHAT_PANEL = 'LeaguesDetailScreen:ChatModal';

/** Takes away what would lie over the screen that a push leads to. */
function uncover(): void {
  closeGlobalModal();
  closeGlobalFullModal();
  openCenterPanel();
}

/** A push may name a screen that this build lacks: the user then stays where the last step led. */
export function openScreen(name: string, params?: object, within?: string): boolean {
  if (!isDeclared(name, within)) return false;
  uncover();
  return navigateFromOutside(name, params, within);
}

async function openAndArrive(...destination: Parameters<typeof openScreen>): Promise<void> {
  if (openScreen(...destination)) await wait(ARRIVAL);
}

function requireIds(opener: string, ids: Record<string, Id>): void {
  const missing = Object.keys(ids).find((name) => !ids[name]);
  if (missing) throw new Error(`#${opener}: Missing ${missing}`);
}

function isFocusedOnLeague(namePart: string, leagueId: Id): boolean {
  return !!findRouteFromNavigationStateRecursive(
    getMainState(),
    ({ name, params }) => name.includes(namePart) && getLeagueIdFromParams(params) === leagueId,
  );
}

export async function getLeagueSport(leagueId: Id): Promise<string | undefined> {
  if (!leagueId) return undefined;
  const held = appStore.getState().league.leaguesMap[leagueId]?.sport;
  return held || (await appStore.dispatch(getLeague(leagueId))).league?.sport;
}

export async function openLeague(leagueId: string) {
  if (isFocusedOnLeague('LeaguesDetailScreen', leagueId)) return uncover();
  await openAndArrive('LeaguesDetailScreen', { leagueId }, 'FantasyTab');
}

/** Moves a chat that is there already: a route that names the same message again would not. */
const moveLeagueChat = (leagueId: Id, messageId: Id) =>
  messageStream.onNext({
    type: 'chat_message_stream',
    action: 'deepLinkLeagueChat',
    parentId: leagueId,
    messageId,
  });

export async function openLeagueChat(leagueId: Id, messageId: Id) {
  requireIds('openLeagueChat', { leagueId, messageId });
  if (!isFocusedOnLeague('LeagueChatScreen', leagueId))
    openScreen('LeagueChatScreen', { leagueId, messageId }, LEAGUE_CHAT_PANEL);
  moveLeagueChat(leagueId, messageId);
}

export async function openLeagueTradeModal(leagueId: Id, transactionId: Id) {
  requireIds('openLeagueTradeModal', { leagueId, transactionId });
  openScreen('TradeCenterTransactionScreen', { leagueId, transactionId }, 'TradeCenterModal');
}

export async function openPicks() {
  if (isOnFocusedChain(getMainState(), 'PicksIndexScreen')) return uncover();
  await openAndArrive('PicksTab');
}

export async function openSquadChat(leagueId: string, messageId: Id) {
  // The squads' panel shows the selected one; named in the route, a squad would pass for a league.
  appStore.dispatch(setSharedNavSelectedSquadLeagueId(leagueId));
  openScreen('LeagueChatScreen', { messageId, squadId: leagueId }, 'PicksIndexScreen:ChatModal');
  if (messageId) moveLeagueChat(leagueId, messageId);
}

export async function openLeagueDm(leagueId: Id, dmId: Id, messageId?: string) {
  requireIds('openLeagueDm', { leagueId, dmId });
  const chat = { parentId: dmId, chatType: PARENT_TYPE.DM, leagueChatPanelId: leagueId };
  openScreen('ChatScreen', { leagueId, messageId, ...chat }, LEAGUE_CHAT_PANEL);
}

export async function openChatScreenDm(parentId: Id, messageId?: string) {
  requireIds('openChatScreenDm', { parentId });
  openScreen('ChatScreen', { parentId, chatType: PARENT_TYPE.DM, messageId }, 'ChatStack');
}

export async function openChatScreenTopic(topicId: Id, channelId: Id, messageId?: string) {
  requireIds('openChatScreenTopic', { topicId, channelId });
  const chat = { parentId: topicId, chatType: PARENT_TYPE.TOPIC, channelId };
  openScreen('ChatScreen', messageId ? { ...chat, messageId } : chat, 'ChatStack');
}
