/*
 * Creates polls, takes and withdraws votes, and answers queries about them. A new poll belongs to
 * its creator alone until it is tied to a chat; after that findPoll leaves access to enterChat.
 * Both vote mutations run through vote, which replaces the person's ballots, publishes the new
 * counts to the chat and returns the poll as the voter sees it. Private polls keep the voters'
 * names from others, both in the published events and in list_poll_votes.
 */
import {
  type Context,
  type Person,
  Refusal,
  type Resolver,
  refuseIf,
  requireUser,
} from '../domain';
import { mapOf } from '../leagues/key_value_lists';
import { enterChat } from './kinds';
import { addPoll } from './post';
import { pollRecord, topicOf } from './state';
import type { ChatRight, Poll } from './types';

const MOST_VOTES_LISTED = 200;
const ONE_CHOICE_TYPES = ['single', 'veto'];

const isPrivate = ({ metadata }: Poll) => metadata.privacy === 'private';

function findPoll(context: Context, pollId: string, ...rights: ChatRight[]): Poll {
  const poll = context.world.polls.get(pollId);
  // The rights matter only once the poll is in a chat. Before that an unknown poll and somebody
  // else's are refused alike, since an undefined creatorId matches nobody.
  if (poll?.chat) enterChat(context, poll.chat.id, ...rights);
  else if (poll?.creatorId !== requireUser(context).user_id) {
    throw new Refusal('There is no such poll.', 'not_found');
  }
  return poll;
}

function vote(args: Record<string, string>, context: Context, isGiven: boolean) {
  const { world } = context;
  const person = requireUser(context);
  const poll = findPoll(context, args.poll_id, 'write');
  refuseIf(poll.isClosed && 'This poll is closed.');
  // Choices are a plain object, so only own keys count; an inherited name such as toString is no
  // choice.
  if (!Object.hasOwn(poll.choices, args.choice_id)) {
    throw new Refusal('There is no such choice.', 'not_found');
  }
  const ballot = { user_id: person.user_id, choice_id: args.choice_id };
  const own = poll.ballots.filter(({ user_id }) => user_id === person.user_id);
  const same = own.filter(({ choice_id }) => choice_id === ballot.choice_id);
  // The comparison with 0 is made first, then set against isGiven. Giving a vote that stands, or
  // withdrawing one that does not, returns here without an event.
  if (same.length > 0 === isGiven) return pollRecord(poll, person);

  const isOneChoice = ONE_CHOICE_TYPES.includes(poll.metadata.poll_type ?? '');
  // In a one-choice poll a new vote replaces the old one: with a ballot for A, voting for B
  // removes A and adds B. In other polls A stays and B joins it.
  const withdrawn = isOneChoice ? own : same;
  poll.ballots = poll.ballots.filter((one) => !withdrawn.includes(one));
  if (isGiven) poll.ballots.push(ballot);
  // With no chat there is no topic to publish to, so the creator's vote is just stored.
  if (!poll.chat) return pollRecord(poll, person);

  const topic = topicOf(poll.chat);
  const event = isGiven ? 'poll_vote' : 'poll_unvote';
  const counts = { poll_id: poll.poll_id, votes: pollRecord(poll).votes };
  const mayKnowWho = ({ user_id }: Person) => !isPrivate(poll) || user_id === person.user_id;
  // In a public poll this event reaches the whole topic with the voter and the choice. In a
  // private one only the voter gets it, and the next line sends the others the bare counts, so
  // nobody is told twice.
  world.publish(topic, event, { ...counts, ...ballot }, mayKnowWho);
  if (isPrivate(poll)) world.publish(topic, event, counts, (other) => !mayKnowWho(other));
  world.tell('poll_voted', { poll });
  return pollRecord(poll, person);
}

export const pollQueries: Record<string, Resolver> = {
  get_poll: (_root, args, context) => pollRecord(findPoll(context, args.poll_id), context.person),

  list_poll_votes: (_root, args, context) => {
    const poll = findPoll(context, args.poll_id);
    if (isPrivate(poll)) throw new Refusal('The votes of this poll are secret.', 'forbidden');
    // Callers can lower the limit but not raise it: 20 stays 20, while 500 becomes 200.
    const limit = Math.min(args.limit ?? MOST_VOTES_LISTED, MOST_VOTES_LISTED);
    return poll.ballots.slice(0, limit).map((ballot) => {
      const voter = context.world.people.get(ballot.user_id);
      return { ...ballot, name: voter?.display_name, avatar: voter?.avatar };
    });
  },
};

export const pollMutations: Record<string, Resolver> = {
  create_poll: (_root, { prompt, choices, ...args }, context) => {
    const person = requireUser(context);
    if (!prompt.trim() || choices.length < 2) {
      throw new Refusal('A poll needs a question and at least two choices.', 'invalid_request');
    }
    const metadata = mapOf<string | null>(args.k_metadata, args.v_metadata);
    // Checked on the joined metadata, because the type arrives among the key and value lists and
    // not as an argument of its own.
    refuseIf(metadata.poll_type === 'veto' && 'Only a trade brings a veto poll.', 'forbidden');
    const poll = addPoll(context.world, prompt, choices, { metadata, creatorId: person.user_id });
    return pollRecord(poll, person);
  },
  poll_vote: (_root, args, context) => vote(args, context, true),
  poll_unvote: (_root, args, context) => vote(args, context, false),
};
