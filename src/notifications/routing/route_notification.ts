import type { NotificationPayload, NotificationType } from '@/state/notification';
import type { PushFields, PushSubject } from '../push/payload';
import * as open from './openers';

type SubjectOf<Type extends NotificationType> = PushSubject<
  Type extends keyof PushFields ? PushFields[Type] : never
>;

const getMessageId = (subject: PushSubject<'message_id'>) =>
  subject.message_id ?? subject.message?.message_id;

/** The league or squad, and on it the trade, the transactions or the chat message. */
async function toLeague(subject: SubjectOf<'league'>) {
  const { league_id: leagueId, transaction_id: transactionId } = subject;
  const messageId = getMessageId(subject);
  if (!leagueId) return;
  const sport = await open.getLeagueSport(leagueId);
  if (sport === 'lounge') {
    if (await open.openPicks()) await open.openSquadChat(leagueId, messageId);
    return;
  }
  const isThere = await open.openLeague(leagueId);
  // The league's screen says why it is not to be had; nothing may cover that.
  if (!isThere || !sport) return;
  if (subject.transaction_type === 'trade')
    await open.openLeagueTradeModal(leagueId, transactionId);
  else if (transactionId) open.openScreen(['LeagueTransactionsOverviewScreen', { leagueId }]);
  else if (messageId) await open.openLeagueChat(leagueId, messageId);
}

async function toConversation(subject: SubjectOf<'dm'>) {
  const { dm_id: dmId, league_id: leagueId } = subject;
  if (!leagueId) return open.openChatScreenDm(dmId, getMessageId(subject));
  if (!(await open.openLeague(leagueId))) return;
  await open.openLeagueDm(leagueId, dmId, getMessageId(subject));
}

const toTopic = (subject: SubjectOf<'new_topic'>) =>
  open.openChatScreenTopic(subject.topic_id, subject.channel_id, getMessageId(subject));

async function toDraft(subject: SubjectOf<'draft'>) {
  const { draft_id: draftId, league_id: leagueId } = subject;
  if (!draftId) return toLeague({ league_id: leagueId });
  const sport = subject.sport ?? (await open.getLeagueSport(leagueId)) ?? 'nfl';
  const defaultDraftPanelTab = getMessageId(subject) ? 'chat' : undefined;
  open.openScreen(['DraftboardScreen', { draftId, sport, defaultDraftPanelTab }]);
}

/** Mentions and reactions happen in any kind of chat. */
const toChat = (subject: SubjectOf<'mention'>) => {
  if (subject.dm_id) return toConversation(subject);
  if (subject.topic_id) return toTopic(subject);
  return subject.draft_id ? toDraft(subject) : toLeague(subject);
};

const INBOX_REQUESTS = ['friend', 'dm_single', 'dm_group'];

const toRequests = ({ request_type: type = 'friend', sport }: SubjectOf<'request'>) => {
  const forLeague = sport === 'lounge' ? 'squad' : 'league';
  const filter = INBOX_REQUESTS.includes(type) ? 'inbox' : forLeague;
  open.openScreen(['NotificationsModal', { filter }]);
};

/** Where each kind of push leads. News of games and players lead to the league they matter in. */
const ROUTES: { [Type in NotificationType]: (subject: SubjectOf<Type>) => unknown } = {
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
  wallet_transaction: () => open.openScreen(['WalletIndexScreen']),
  mini: ({ miniId }) => !!miniId && open.openScreen(['ViewMini', { miniId, source: 'push' }]),
};

/** An unknown type opens the app and nothing else. Rejects when an id that is needed is missing. */
export async function routeNotification({ additionalData }: NotificationPayload): Promise<void> {
  const { type = '', data = {} } = additionalData ?? {};
  if (Object.hasOwn(ROUTES, type)) await ROUTES[type as NotificationType](data);
}
