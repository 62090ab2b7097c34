import type { PushNotification } from '@/platform/push';
import type { Comment } from '@/state/comment';
import type { NotificationPayload } from '@/state/notification';

const TEXT_FIELDS = [
  'dm_id',
  'dm_title',
  'league_id',
  'league_name',
  'topic_id',
  'channel_id',
  'draft_id',
  'message_id',
  'transaction_id',
  'transaction_type',
  'request_type',
  'sport',
  'author_avatar',
  'miniId',
] as const;

type TextField = (typeof TEXT_FIELDS)[number];

/** What a push is about: the JSON text in its field `data`. */
export type PushSubject<Field extends TextField = TextField> = Partial<Record<Field, string>> & {
  message?: Comment;
  previous_message_ids?: string[];
};

type ToLeague = 'league_id' | 'message_id' | 'transaction_id' | 'transaction_type';
type ToConversation = 'dm_id' | 'league_id' | 'message_id';
type ToTopic = 'topic_id' | 'channel_id' | 'message_id';
type ToDraft = 'draft_id' | 'league_id' | 'message_id' | 'sport';

/** The fields by which a kind of push tells where it leads; one that isn't named here needs none. */
export interface PushFields
  extends Record<'league' | 'gamestart' | 'play' | 'player', ToLeague>,
    Record<'new_topic' | 'new_hidden_topic' | 'topic_push' | 'topic_reply', ToTopic>,
    Record<'mention' | 'reaction', ToLeague | ToConversation | ToTopic | ToDraft>,
    Record<'request' | 'friend', 'request_type' | 'sport'> {
  dm: ToConversation;
  draft: ToDraft;
  mini: 'miniId';
}

/** Nothing for a text that is no JSON object; a field that is not of its kind is left out. */
function parseSubject(text = ''): PushSubject | undefined {
  try {
    const subject = JSON.parse(text || '{}');
    for (const name of TEXT_FIELDS) {
      if (typeof subject[name] !== 'string' || !subject[name]) delete subject[name];
    }
    if (!Array.isArray(subject.previous_message_ids)) delete subject.previous_message_ids;
    return subject.constructor === Object ? subject : undefined;
  } catch {
    return undefined;
  }
}

export const readSubject = ({ data }: PushNotification): PushSubject =>
  parseSubject(data.data) ?? {};

/** What an opened notification hands on. A malformed one has no type, and so leads nowhere. */
export function normalizeNotificationData(opened: PushNotification) {
  const subject = parseSubject(opened.data.data);
  const payload: NotificationPayload = {
    ...opened,
    additionalData: { data: subject ?? {}, type: subject && opened.data.type },
  };
  return { notification: { payload } };
}
