/*
 * Defines the GraphQL calls for polls, each with its operation name, the types of its variables
 * and the fields wanted back.
 */
import { mutation, query } from '@/core/api';
import type { Poll, PollVote } from './types';

/**
 * `user_votes` is not among these, so answers to creating and voting come without the user's own
 * choices.
 */
const POLL_FIELDS = 'metadata poll_id prompt choices choices_order votes';

export const createPollRequest = mutation<
  { prompt: string; choices: string[]; k_metadata?: string[]; v_metadata?: string[] },
  Poll
>(
  'create_poll',
  { prompt: 'String!', choices: '[String!]!', k_metadata: '[String]', v_metadata: '[String]' },
  POLL_FIELDS,
);

/**
 * Voting and withdrawing a vote differ only in the operation's name.
 */
const voteMutation = (name: string) =>
  mutation<Record<'choice_id' | 'poll_id' | 'type' | 'parent_id' | 'type_id', string>, Poll>(
    name,
    {
      choice_id: 'String!',
      poll_id: 'String!',
      type: 'String',
      parent_id: 'String',
      type_id: 'String',
    },
    POLL_FIELDS,
  );

export const voteRequest = voteMutation('poll_vote');
export const unvoteRequest = voteMutation('poll_unvote');

/**
 * The one request here that also asks for the user's own choices.
 */
export const getPollRequest = query<{ poll_id: string }, Poll>(
  'get_poll',
  { poll_id: 'String!' },
  `${POLL_FIELDS} user_votes`,
);

export const pollVotesRequest = query<{ poll_id: string; limit: number }, PollVote[]>(
  'list_poll_votes',
  { poll_id: 'String!', limit: 'Int' },
  'avatar user_id choice_id name',
);
