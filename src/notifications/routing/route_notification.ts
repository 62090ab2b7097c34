import type { NotificationPayload, NotificationType } from '@/state/notification';
import type { PushSubject } from '../push/payload';
import * as open from './openers';

type Route = (subject: PushSubject) => Promise<unknown> | boolean;

const getMessageId = (subject: PushSubject) => subject.message_id ?? subject.message?.message_id;

/** The league or squad, and on it the trade, the transactions or the chat message. */
async function toLeague(subject: PushSubject) {
  const { league_id: leagueId, transaction_id: transactionId } = subject;
  const messageId = getMessageId(subject);
  if (!leagueId) return;
  const sport = await open.getLeagueSport(leagueId);
  if (sport === 'lounge') {
    await open.openPicks();
    return open.openSquadChat(leagueId, messageId);
  }
  await open.openLeague(leagueId);
  // The league's screen says why it is not to be had; nothing may cover that.
  if (!sport) return;
  if (subject.transaction_type === 'trade')
    await open.openLeagueTradeModal(leagueId, transactionId);
  else if (transactionId) open.openScreen('LeagueTransactionsOverviewScreen', { leagueId });
  else if (messageId) await open.openLeagueChat(leagueId, messageId);
}

async function toConversation(subject: PushSubject) {
  const { dm_id: dmId, league_id: leagueId } = subject;
  if (!leagueId) return open.openChatScreenDm(dmId, getMessageId(subject));
  await open.openLeague(leagueId);
  await open.openLeagueDm(leagueId, dmId, getMessageId(subject));
}

const toTopic: Route = (subject) =>
  open.openChatScreenTopic(subject.topic_id, subject.channel_id, getMessageId(subject));

const toDraft: Route = (subject) => {
  const { draft_id: draftId, league_id, sport } = subject;
  const defaultDraftPanelTab = getMessageId(subject) ? 'chat' : undefined;
  const board = { draftId, sport, defaultDraftPanelTab };
  return (!!draftId && open.openScreen('DraftboardScreen', board)) || toLeague({ league_id });
};

/** Mentions and reactions happen in any kind of chat. */
const toChat: Route = (subject) => {
  if (subject.dm_id) return toConversation(subject);
  if (subject.topic_id) return toTopic(subject);
  return subject.draft_id ? toDraft(subject) : toLeague(subject);
};

const INBOX_REQUESTS = ['friend', 'dm_single', 'dm_group'];

const toRequests: Route = ({ request_type: type = 'friend', sport }) => {
  const forLeague = sport === 'lounge' ? 'squad' : 'league';
  const filter = INBOX_REQUESTS.includes(type) ? 'inbox' : forLeague;
  return open.openScreen('NotificationsModal', { filter });
};

/** Where each kind of push leads. News of games and players lead to the league they matter in. */
const ROUTES: Record<NotificationType, Route> = {
  league: toLeague,
  dm: toConversation,
  draft: toDraft,
  mention: toChat,
  reaction: toChat,
  new_topic: toTopic,
  new_hidden_topic: toTopic,
  topic_push: toTopic,
  topic_reply: toTopic,
  request: toRequests,
  friend: toRequests,
  gamestart: toLeague,
  play: toLeague,
  player: toLeague,
  wallet_transaction: open.openPicks,
  mini: ({ miniId }) => !!miniId && open.openScreen('ViewMini', { miniId, source: 'push' }),
};

/** An unknown type opens the app and nothing else. Rejects when an id that is needed is missing. */
export async function routeNotification({ additionalData }: NotificationPayload): Promise<void> {
  const { type = '', data = {} } = additionalData ?? {};
  if (Object.hasOwn(ROUTES, type)) await ROUTES[type as NotificationType](data);
}
