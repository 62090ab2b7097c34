import { AnalyticsTracker } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import type { Operation } from '@/core/store';
import { guid } from '@/platform/random_text';
import { joinChannel } from '@/state/channel';
import {
  CHAT_KEY,
  cacheTemporaryComment,
  createMessage,
  type OutgoingAttachment,
  SyncStorage,
  type UnsentComment,
} from '@/state/comment';
import { getLeagueParentData, getParentDataForChat, getTopicParentData } from '@/state/inbox';
import { createReceipt } from '@/state/read_receipt';
import { getCurrentHighestRole, getWritingRight } from '@/state/role';
import { isGreaterThan } from '@/utils/ids';
import { getServerTime } from '@/utils/server_time';
import { wait } from '@/utils/wait';
import type { ChatPlace } from '../types';

/** A refusal that comes at once would look as if nothing had been tried. */
const FAILURE_DELAY = 200;

export interface Draft {
  text: string | null;
  attachment?: OutgoingAttachment | null;
  isShowLoading?: boolean;
  clientContext?: string | null;
}

/** The `client_id`s that wait for their answer, which may come after their chat has closed. */
const underWay = new Set<string>();

/** It shows, and is on the device, before the server hears of it. */
export const submitMessage =
  (place: ChatPlace, draft: Draft): Operation<Promise<void>> =>
  async (dispatch, getState) => {
    const { user } = getState().auth;
    if (!user) return;
    const comment: UnsentComment = {
      ...draft,
      client_id: guid(),
      author_id: user.user_id,
      author_display_name: user.display_name ?? '',
      author_avatar: user.avatar,
      author_role_id: getCurrentHighestRole(getState(), place.channelId)?.role_id ?? null,
      created: getServerTime(),
    };
    dispatch(cacheTemporaryComment(place.parentId, comment));
    await dispatch(deliver(place, comment));
  };

/** As often as it is tried, its `client_id` makes it one message. A visitor joins the topic's channel with it. */
const deliver =
  (place: ChatPlace, comment: UnsentComment): Operation<Promise<void>> =>
  async (dispatch, getState) => {
    const { chatType, parentId, channelId } = place;
    const { client_id: clientId } = comment;
    if (underWay.has(clientId)) return;
    underWay.add(clientId);
    const key = CHAT_KEY(parentId);
    const topic = getTopicParentData(getState(), parentId);
    const { sport, season_type: seasonType } = getLeagueParentData(getState(), parentId);
    AnalyticsTracker.trackChatMessageSportType(sport, seasonType);
    const mustJoin = !!channelId && getWritingRight(getState(), channelId) === 'after joining';
    const joined = mustJoin ? await dispatch(joinChannel(channelId)) : undefined;
    const answer = joined?.errors
      ? { errors: joined.errors }
      : await dispatch(
          createMessage({
            text: comment.text,
            clientId,
            parentId,
            parentType: chatType,
            ...(chatType === 'topic' && {
              channelId,
              shardMin: topic.shard_min,
              shardMax: topic.shard_max,
            }),
            attachment: comment.attachment as Draft['attachment'],
            roleId: comment.author_role_id,
            clientContext: comment.clientContext,
          }),
        );
    const { message, errors } = { message: undefined, ...answer };
    if (!message) await wait(FAILURE_DELAY);
    underWay.delete(clientId);

    if (message) {
      // An open chat has seen it come, and may have told so already.
      const { last_read_id: readId } = getParentDataForChat(getState(), chatType, parentId);
      if (isGreaterThan(message.message_id, readId)) {
        dispatch(createReceipt(chatType, parentId, message.message_id, channelId));
      }
    }
    // Only the answer may have been lost, or the session may have ended.
    else if (listUnsent(key).some((one) => one.client_id === clientId)) {
      showToast({ icon: 'error', text: errors?.[0] || 'Fumble, error posting message' });
      dispatch(offerResend(place, comment));
    }
  };

const offerResend =
  (place: ChatPlace, comment: UnsentComment): Operation<void> =>
  (dispatch) => {
    const resubmit = () => dispatch(deliver(place, comment));
    dispatch(cacheTemporaryComment(place.parentId, { ...comment, resubmit }));
  };

const listUnsent = (key: string) =>
  Object.values(SyncStorage.get(key).comments).filter((one) => one.message_id === undefined);

/** The device keeps an unsent message over a restart, but not the way to send it again. */
export const recoverUnsent =
  (place: ChatPlace): Operation<void> =>
  (dispatch) => {
    for (const comment of listUnsent(CHAT_KEY(place.parentId))) {
      if (!comment.resubmit && !underWay.has(comment.client_id)) {
        dispatch(offerResend(place, comment));
      }
    }
  };
