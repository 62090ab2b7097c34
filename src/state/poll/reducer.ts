/*
 * Keeps one map of polls by id, fed by answers, live events and the polls attached to chat
 * messages. Every change goes through `setPolls`, which preserves the user's own votes where a
 * copy lacks them. Sources that may be out of date only add polls that are not held yet.
 */
import { type Change, createReducer } from '@/core/store';
import { keepEqual, withEntry } from '@/utils/records';
import type { Comment } from '../comment/types';
import type { Poll, PollState } from './types';

const ONE_CHOICE_TYPES = ['single', 'veto'];

const setPolls = (state: PollState, polls: readonly (Poll | undefined)[]): PollState => ({
  pollsMap: polls.reduce((map, poll) => {
    if (!poll?.poll_id) return map;
    const held = map[poll.poll_id];
    // Null or missing votes keep the held ones, while an empty list counts as an answer and clears
    // them.
    const whole = { ...poll, user_votes: poll.user_votes ?? held?.user_votes };
    return withEntry(map, poll.poll_id, keepEqual(held, whole));
  }, state.pollsMap),
});

const getPolls = (messages: readonly Comment[]) =>
  messages.flatMap(({ attachment }) =>
    attachment?.type === 'poll' && attachment.data ? [attachment.data as Poll] : [],
  );

const setPoll: Change<PollState, 'poll/GET_POLL_COMPLETED'> = (state, { poll }) =>
  setPolls(state, [poll]);

const takePolls = (state: PollState, { messages }: { messages: readonly Comment[] }) =>
  setPolls(state, getPolls(messages));

/** For copies that may be older than the held poll, which has followed the votes. */
const takeUnknownPolls = (state: PollState, messages: readonly Comment[]) =>
  setPolls(
    state,
    getPolls(messages).filter((poll) => !state.pollsMap[poll.poll_id]),
  );

/**
 * With a and b held in a poll of several choices, a vote for c gives a, b, c, and withdrawing a
 * leaves b. With one choice allowed, a vote for c leaves only c. Removing the choice before adding
 * it keeps a repeated event from listing it twice.
 */
function changeOwnVotes({ metadata, user_votes: held }: Poll, choiceId: string, isVote: boolean) {
  const isOneChoice = ONE_CHOICE_TYPES.includes(metadata?.poll_type ?? '');
  const others = isOneChoice ? [] : (held ?? []).filter((id) => id !== choiceId);
  return isVote ? [...others, choiceId] : others;
}

const initialState: PollState = { pollsMap: {} };

export const reducer = createReducer(initialState, {
  'poll/CREATE_POLL_COMPLETED': setPoll,
  'poll/GET_POLL_COMPLETED': setPoll,
  'poll/NEW_POLL_RECEIVED': setPoll,
  'poll/POLL_UPDATED_RECEIVED': setPoll,

  'poll/POLL_VOTE_CHANGE_RECEIVED': (state, { voteType, data, isCurrentUser }) => {
    const poll = state.pollsMap[data.poll_id];
    // A vote change has no prompt or choices, so no poll can be made from it.
    if (!poll) return undefined;
    const ownVotes =
      isCurrentUser && data.choice_id
        ? changeOwnVotes(poll, data.choice_id, voteType === 'vote')
        : poll.user_votes;
    // The event's counts replace the held ones and are not added to them.
    return setPolls(state, [{ ...poll, votes: data.votes ?? {}, user_votes: ownVotes }]);
  },

  'comment/LOAD_COMMENTS_COMPLETED': (state, page) => {
    // A page without this field is taken as the device's own copy, which must not overwrite newer
    // counts.
    const isFromDevice = page.canPaginateOlder === undefined;
    return isFromDevice ? takeUnknownPolls(state, page.messages) : takePolls(state, page);
  },
  'comment/LOAD_COMMENTS_BY_REACTION_COMPLETED': takePolls,
  'comment/LOAD_PINNED_COMMENTS_COMPLETED': takePolls,
  'comment/NEW_COMMENT_RECEIVED': (state, { message }) => takeUnknownPolls(state, [message]),
});
