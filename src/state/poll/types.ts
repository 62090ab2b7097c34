import type { Failure } from '@/core/api';
import type { ById } from '@/utils/records';

export interface Poll {
  poll_id: string;
  prompt: string;
  /** By choice id, and escaped: show them through `unescapeGraphqlString`. */
  choices: ById<string>;
  choices_order: readonly string[];
  votes: ById<number>;
  /** The signed-in user's choices. An event, which is the same for everybody, lacks them. */
  user_votes?: readonly string[] | null;
  metadata?: {
    /** "single" and "veto" allow one choice each, all others several. */
    poll_type?: string | null;
    privacy?: 'public' | 'private';
    veto_msg_id?: string;
  } | null;
}

export interface PollVote {
  user_id: string;
  choice_id: string;
  name: string;
  avatar?: string | null;
}

/** A private poll tells who has chosen what only to that person. */
export interface PollVoteChange {
  poll_id: string;
  choice_id?: string;
  user_id?: string;
  votes?: ById<number>;
}

export interface PollState {
  pollsMap: ById<Poll>;
}

declare module '@/core/store/types' {
  interface RootState {
    poll: PollState;
  }
  interface ActionPayloads {
    'poll/CREATE_POLL': { prompt: string; choices: readonly string[] };
    'poll/CREATE_POLL_COMPLETED': { poll: Poll };
    'poll/GET_POLL_COMPLETED': { poll: Poll };
    'poll/VOTE': object;
    'poll/VOTE_COMPLETED': { poll: Poll };
    'poll/UNVOTE': object;
    'poll/UNVOTE_COMPLETED': { poll: Poll };
    'poll/ALL_VOTES': { data: readonly PollVote[] };
    'poll/ALL_VOTES_ERROR': Failure;
    'poll/POLL_UPDATED_RECEIVED': { poll: Poll };
    'poll/NEW_POLL_RECEIVED': { poll: Poll };
    'poll/POLL_VOTE_CHANGE_RECEIVED': {
      voteType: 'vote' | 'unvote';
      data: PollVoteChange;
      isCurrentUser: boolean;
    };
  }
}
