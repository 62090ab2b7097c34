/*
 * Creates and reads polls, casts and withdraws votes, and passes live poll events to the store.
 * The operations hand `serverOperation` a request together with the actions for its outcome, and
 * the poll reducer keeps the polls that some of these actions carry. It does not handle the
 * answers to votes: the tally changes through the received events or a fresh `getPoll`.
 */
import { type Operation, serverOperation, storeAction } from '@/core/store';
import { escapeGraphqlString } from '@/utils/escapes';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import {
  createPollRequest,
  getPollRequest,
  pollVotesRequest,
  unvoteRequest,
  voteRequest,
} from './requests';
import type { Poll, PollVoteChange } from './types';

export type { Poll, PollVote, PollVoteChange } from './types';

/**
 * `getAllVotes` asks once with this limit and fetches no further page.
 */
const MOST_VOTES_LISTED = 200;

/** Nobody sees it until a message carries it, as the attachment `{ type: 'poll', id }`. */
export const createPoll = (
  prompt: string,
  choices: readonly string[],
  pollType: 'single' | 'multiple' | null = 'multiple',
  privacy: 'public' | 'private' = 'public',
) =>
  serverOperation({
    start: { type: 'poll/CREATE_POLL', prompt, choices },
    // Choices are escaped only for the request, while the start action carries them as typed. The
    // fallback for the poll type is needed because a parameter's default does not replace null.
    request: () =>
      createPollRequest({
        prompt,
        choices: choices.map(escapeGraphqlString),
        ...encodeKeyValueLists('metadata', { poll_type: pollType ?? 'multiple', privacy }),
      }),
    completed: (poll) => poll && { type: 'poll/CREATE_POLL_COMPLETED', poll },
    failed: { type: 'poll/CREATE_POLL_ERRORS' },
  });

/** An operation that does nothing without a poll's id. */
const forPoll =
  <Result>(operate: (pollId: string) => Operation<Promise<Result>>) =>
  (pollId?: string | null): Operation<Promise<Result | undefined>> =>
  async (dispatch) =>
    pollId ? dispatch(operate(pollId)) : undefined;

/**
 * Without an id this resolves to undefined and sends no request.
 */
export const getPoll = forPoll((pollId) =>
  serverOperation({
    request: () => getPollRequest({ poll_id: pollId }),
    completed: (poll) => poll && { type: 'poll/GET_POLL_COMPLETED', poll },
    failed: { type: 'poll/GET_POLL_ERROR' },
  }),
);

export const getAllVotes = forPoll((pollId) =>
  serverOperation({
    request: () => pollVotesRequest({ poll_id: pollId, limit: MOST_VOTES_LISTED }),
    // An undefined answer becomes an empty list, so the action has an array to carry.
    completed: (data = []) => ({ type: 'poll/ALL_VOTES', data }),
    failed: { type: 'poll/ALL_VOTES_ERROR' },
  }),
);

/**
 * All four are strings, so the compiler does not notice a wrong order. `vote` and `unvote` also
 * take the poll to reload from the second place.
 */
type Ballot = [choiceId: string, pollId: string, parentId: string, messageId: string];

const encodeBallot = ([choice_id, poll_id, parent_id, type_id]: Ballot) => ({
  choice_id,
  poll_id,
  type: 'message',
  parent_id,
  type_id,
});

/** The held poll changes when the chat's topic tells of the vote. */
export const vote = (...ballot: Ballot) =>
  serverOperation({
    start: { type: 'poll/VOTE' },
    request: () => voteRequest(encodeBallot(ballot)),
    completed: (poll) => poll && { type: 'poll/VOTE_COMPLETED', poll },
    failed: { type: 'poll/VOTE_ERRORS' },
    reload: getPoll(ballot[1]),
  });

/**
 * The choice is needed here too, since a poll may hold several votes of one user.
 */
export const unvote = (...ballot: Ballot) =>
  serverOperation({
    start: { type: 'poll/UNVOTE' },
    request: () => unvoteRequest(encodeBallot(ballot)),
    completed: (poll) => poll && { type: 'poll/UNVOTE_COMPLETED', poll },
    failed: { type: 'poll/UNVOTE_ERRORS' },
    reload: getPoll(ballot[1]),
  });

/**
 * Such a poll may come without `user_votes`; the reducer then keeps the held ones.
 */
export const newPollReceived = (poll: Poll) =>
  storeAction({ type: 'poll/NEW_POLL_RECEIVED', poll });

export const pollUpdatedReceived = (poll: Poll) =>
  storeAction({ type: 'poll/POLL_UPDATED_RECEIVED', poll });

/**
 * The caller decides `isCurrentUser`; only when it is true does the reducer touch the user's own
 * choices.
 */
export const pollVoteChangeReceived = (
  voteType: 'vote' | 'unvote',
  data: PollVoteChange,
  isCurrentUser: boolean,
) => storeAction({ type: 'poll/POLL_VOTE_CHANGE_RECEIVED', voteType, data, isCurrentUser });
