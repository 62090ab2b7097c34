/*
 * Holds what the app knows about notifications: the one that was opened, the notice to show inside
 * the app, a place to go later, and how the device stands with push. Handlers return only the
 * fields that change, or undefined to leave the state alone. Besides its own actions it listens to
 * sign-out and to incoming direct and league messages, which it turns into notices.
 */
import { type Change, createReducer } from '@/core/store';
import { rebuildEmbedText, regexMatchEmbedTokens } from '@/rules/messages';
import type { Comment } from '@/state/comment';
import type { LeagueMessage } from '@/state/league';
import { NOTIFICATION_TYPE } from './notification_types';
import type { NotificationState } from './types';

/**
 * Used both at the start and at sign-out, so a sign-out forgets the token and its error but leaves
 * the payload, the notice and the redirect as they are.
 */
const UNREGISTERED = { registeredForPush: null, errorSyncToken: null, fbToken: null };

export const initialState: NotificationState = {
  pushToken: '',
  userId: '',
  payload: {},
  inApp: { type: '', title: '', message: '', navigationData: {} },
  redirectToData: {},
  ...UNREGISTERED,
};

type Quoted = Comment | LeagueMessage;

const quote = ({ author_display_name: author = '', text, text_map: embeds }: Quoted) =>
  `@${author}: ${rebuildEmbedText(text, regexMatchEmbedTokens(text), embeds)}`;

const keepPayload: Change<NotificationState, 'notification/NOTIFICATION_ON_OPENED'> = (
  _,
  { data },
) => ({ payload: data });

export const reducer = createReducer(initialState, {
  'notification/ONE_SIGNAL_ON_IDS': (_, { data: { pushToken, userId } }) => ({ pushToken, userId }),
  'notification/ONE_SIGNAL_ON_OPENED': keepPayload,
  'notification/NOTIFICATION_ON_OPENED': keepPayload,
  'notification/SET_IN_APP_NOTIFICATION': (_, { data }) => ({ inApp: data }),
  'notification/RESET_NOTIFICATION': () => ({
    payload: initialState.payload,
    inApp: initialState.inApp,
  }),
  'notification/SET_REDIRECT_TO_DATA': (_, { data }) => ({ redirectToData: data }),
  'notification/RESET_REDIRECT_TO_DATA': () => ({ redirectToData: initialState.redirectToData }),

  'notification/REGISTER_FOR_PUSH_NOTIFICATIONS_COMPLETED': () => ({ registeredForPush: true }),
  'notification/SYNC_PUSH_TOKEN_COMPLETED': (_, { token }) => ({
    errorSyncToken: null,
    fbToken: token,
  }),
  'notification/SYNC_PUSH_TOKEN_ERROR': () => ({ errorSyncToken: true }),
  'auth/LOGOUT': () => UNREGISTERED,

  'dm/NEW_MESSAGE_RECEIVED_IN_DM_CHANNEL': (_, { message, isSelfMessage }) => {
    // The user's own messages come through this action too, and must not replace a notice that is
    // already there.
    if (isSelfMessage) return undefined;
    const params = { parentId: message.parent_id, chatType: 'dm', messageId: message.message_id };
    return {
      inApp: {
        type: NOTIFICATION_TYPE.DM,
        title: 'Direct Message',
        message: quote(message),
        navigationData: { screen: 'ChatScreen', params },
      },
    };
  },
  'league/ON_MESSAGE_RECEIVED_IN_LEAGUE': (_, { message, isSelfMessage, ...league }) => {
    if (isSelfMessage) return undefined;
    // `league` gathers the payload's remaining fields; absent names and avatars become null in the
    // navigation params.
    const { leagueId, leagueName = null, avatarId = null } = league;
    const messageId = message.message_id;
    const params = { leagueId, title: leagueName, messageId, leagueName, avatarId };
    // Only the visible title falls back to 'League Message'; the params keep the null name.
    return {
      inApp: {
        type: NOTIFICATION_TYPE.LEAGUE,
        title: leagueName || 'League Message',
        message: quote(message),
        navigationData: { screen: 'LeagueScreen', params },
      },
    };
  },
});
