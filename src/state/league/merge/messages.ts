import { isGreaterThan } from '@/utils/ids';
import { withEntry } from '@/utils/records';
import type { LeagueMessage } from '../events';
import type { HeardMessages, LeagueState } from '../state';
import { changeLeague } from './leagues';

/** No badge counts further. */
const MOST_HEARD = 100;

/** Nothing, once a load has brought a last message that did not come live: others may be missing. */
export function findHeardMessages(state: LeagueState, leagueId: string): HeardMessages | undefined {
  const heard = state.heardMessages[leagueId];
  return heard?.ids.at(-1) === state.leaguesMap[leagueId]?.last_message_id ? heard : undefined;
}

const quote = (message: LeagueMessage) => ({
  last_message_text: message.text,
  last_message_text_map: message.text_map ?? null,
  last_message_attachment: message.attachment ?? null,
});

const takeLast = (state: LeagueState, leagueId: string, message: LeagueMessage) =>
  changeLeague(state, leagueId, {
    last_message_id: message.message_id,
    last_message_time: message.created,
    ...quote(message),
    last_author_id: message.author_id,
    last_author_avatar: message.author_avatar ?? null,
    last_author_display_name: message.author_display_name,
    last_author_is_bot: message.author_is_bot ?? false,
  });

export function takeMessage(state: LeagueState, leagueId: string, message: LeagueMessage) {
  const league = state.leaguesMap[leagueId];
  if (!league) return undefined;
  // An answer may have told of it already, and not of its words.
  if (message.message_id === league.last_message_id) return takeLast(state, leagueId, message);
  if (!isGreaterThan(message.message_id, league.last_message_id)) return undefined;
  const { after, ids } = findHeardMessages(state, leagueId) ?? {
    after: league.last_message_id,
    ids: [],
  };
  return {
    ...takeLast(state, leagueId, message),
    heardMessages: withEntry(state.heardMessages, leagueId, {
      after,
      ids: [...ids, message.message_id].slice(-MOST_HEARD),
    }),
  };
}

/** A league's card and its closed chat quote the last message, and must not go on with its old text. */
export const changeQuotedMessage = (
  state: LeagueState,
  leagueId: string,
  message: LeagueMessage,
) =>
  state.leaguesMap[leagueId]?.last_message_id === message.message_id
    ? changeLeague(state, leagueId, quote(message))
    : undefined;
