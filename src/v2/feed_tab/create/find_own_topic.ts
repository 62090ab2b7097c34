import type { RootState } from '@/core/store';
import { removeEmbedTokenBrackets } from '@/rules/messages';
import { getTopicsData, type Topic } from '@/state/topic';
import { decodeMessage } from '@/utils/text';

/** As it was typed: the server stores tokens in brackets, and signs such as "&" by their names. */
export const getTypedTitle = ({ title }: Topic): string =>
  decodeMessage(removeEmbedTokenBrackets(title));

/** After a lost answer: a topic that was sent with this title may stand in its channel already. */
export const findOwnTopic = (
  state: RootState,
  channelId: string,
  title: string,
): Topic | undefined =>
  getTopicsData(state, channelId).latestTopics.find(
    (topic) => topic.author_id === state.auth.user?.user_id && getTypedTitle(topic) === title,
  );
