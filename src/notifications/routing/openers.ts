/*
 * Moves the main navigation to the league, squad, trade, chat or conversation that a push names.
 * What lies over the main stack is closed first, then the route is opened, inside a named stack
 * where one is given. Panels of a league or squad need their screen in place, so callers await
 * openLeague or openPicks, and go on to the chat or trade only when that answers true. A chat that
 * is already mounted is moved through messageStream instead of by its route.
 */
import { closeGlobalFullModal, closeGlobalModal, messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import {
  findRouteFromNavigationStateRecursive,
  getLeagueIdFromParams,
  getMainState,
  hasLeft,
  isOnFocusedChain,
  navigateMain,
  navigateMainNested,
  openCenterPanel,
  type RouteArguments,
  type RouteName,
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

/** Opens a screen, in a certain stack if it is named, with nothing over it. */
export function openScreen<Name extends RouteName>(
  route: RouteArguments<Name>,
  within?: RouteName,
): void {
  uncover();
  if (within) navigateMainNested(within, ...route);
  else navigateMain(...route);
}

/**
 * Being called from async openers, the throw reaches callers as a rejection. A topic '3' without a
 * channel gives "#openChatScreenTopic: Missing channelId"; an empty string counts as missing too.
 */
function requireIds<Name extends string>(opener: string, ids: Record<Name, Id>) {
  const missing = Object.entries(ids).find(([, id]) => !id);
  if (missing) throw new Error(`#${opener}: Missing ${missing[0]}`);
  return ids as Record<Name, string>;
}

/**
 * A part of the name is enough, so 'LeaguesDetailScreen' also matches the nested
 * 'LeaguesDetailScreen:Screen'. The league must match as well, or a push about league 2 would be
 * taken as arrived while league 1 is open.
 */
function isFocusedOnLeague(namePart: string, leagueId: Id): boolean {
  return !!findRouteFromNavigationStateRecursive(
    getMainState(),
    ({ name, params }) => name.includes(namePart) && getLeagueIdFromParams(params) === leagueId,
  );
}

/**
 * Asks the server only when the store holds no sport for the league. Undefined means there was no
 * id or the league could not be had, and toLeague then opens nothing over the league's screen.
 */
export async function getLeagueSport(leagueId: Id): Promise<string | undefined> {
  if (!leagueId) return undefined;
  const held = appStore.getState().league.leaguesMap[leagueId]?.sport;
  return held || (await appStore.dispatch(getLeague(leagueId))).league?.sport;
}

/**
 * The wait of 1000 ms is spent only when the navigation really left; a user who stays gets false
 * at once.
 */
async function arrive(): Promise<boolean> {
  const isOnWay = await hasLeft();
  if (isOnWay) await wait(ARRIVAL);
  return isOnWay;
}

/** False when the user stays where he is. */
export async function openLeague(leagueId: string): Promise<boolean> {
  if (isFocusedOnLeague('LeaguesDetailScreen', leagueId)) {
    uncover();
    return true;
  }
  openScreen(['LeaguesDetailScreen', { leagueId }], 'FantasyTab');
  return arrive();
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
  const chat = requireIds('openLeagueChat', { leagueId, messageId });
  // The chat screen may be open at another message, so it is opened only when it is not focused on
  // this league, while the move below is sent in both cases.
  if (!isFocusedOnLeague('LeagueChatScreen', leagueId))
    openScreen(['LeagueChatScreen', chat], LEAGUE_CHAT_PANEL);
  moveLeagueChat(leagueId, messageId);
}

export async function openLeagueTradeModal(leagueId: Id, transactionId: Id) {
  const trade = requireIds('openLeagueTradeModal', { leagueId, transactionId });
  openScreen(['TradeCenterTransactionScreen', trade], 'TradeCenterModal');
}

export async function openPicks(): Promise<boolean> {
  if (isOnFocusedChain(getMainState(), 'PicksIndexScreen')) {
    uncover();
    return true;
  }
  openScreen(['PicksTab']);
  return arrive();
}

export async function openSquadChat(leagueId: string, messageId: Id) {
  // The squads' panel shows the selected one; named in the route, a squad would pass for a league.
  appStore.dispatch(setSharedNavSelectedSquadLeagueId(leagueId));
  openScreen(['LeagueChatScreen', { messageId, squadId: leagueId }], 'PicksIndexScreen:ChatModal');
  if (messageId) moveLeagueChat(leagueId, messageId);
}

export async function openLeagueDm(leagueId: Id, dmId: Id, messageId?: string) {
  // Both ids are checked, though just dmId is taken from the result: the conversation is the
  // parent, and the league only tells which panel holds it.
  const { dmId: parentId } = requireIds('openLeagueDm', { leagueId, dmId });
  const chat = { parentId, chatType: PARENT_TYPE.DM, leagueChatPanelId: leagueId };
  openScreen(['ChatScreen', { leagueId, messageId, ...chat }], LEAGUE_CHAT_PANEL);
}

export async function openChatScreenDm(parentId: Id, messageId?: string) {
  const chat = { ...requireIds('openChatScreenDm', { parentId }), chatType: PARENT_TYPE.DM };
  openScreen(['ChatScreen', { ...chat, messageId }], 'ChatStack');
}

export async function openChatScreenTopic(topicId: Id, channelId: Id, messageId?: string) {
  const topic = requireIds('openChatScreenTopic', { topicId, channelId });
  const chat = { parentId: topic.topicId, chatType: PARENT_TYPE.TOPIC, channelId };
  // Without a message the key is left out of the params altogether.
  openScreen(['ChatScreen', messageId ? { ...chat, messageId } : chat], 'ChatStack');
}
