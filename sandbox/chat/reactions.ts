/*
 * Adds, removes and lists the reactions to a message. Both mutations go through react, which
 * enters the chat with the right to write, compares the wanted state with the stored one and
 * publishes only a real change. Reactions live on the message itself as pairs of reaction and
 * person; the reactor's name and avatar are looked up when a record is made.
 */
import { type Context, Refusal, type Resolver, type World } from '../domain';
import { enterChat } from './kinds';
import { findMessage, topicOf } from './state';
import type { Message, Reaction } from './types';

const KINDS =
  'like happy facepalm shock sad angry smart cookie poop fire eyes heart thinking clown goat'.split(
    ' ',
  );

function reactionRecord(world: World, { message_id, parent_id }: Message, reaction: Reaction) {
  const reactor = world.people.get(reaction.reactor_id);
  return {
    ...reaction,
    message_id,
    parent_id,
    reactor_display_name: reactor?.display_name,
    reactor_avatar: reactor?.avatar,
  };
}

/** Doing twice what is done already changes nothing, and so nobody counts it twice. */
function react(args: Record<string, string>, context: Context, isGiven: boolean) {
  const { world, person, parent } = enterChat(context, args.parent_id, 'write');
  if (!KINDS.includes(args.reaction)) throw new Refusal('There is no such reaction.', 'not_found');
  const message = findMessage(world, parent.id, args.message_id);
  const own = { reaction: args.reaction, reactor_id: person.user_id };
  // Sets aside the one pair of this person and this reaction. The same person's other reactions
  // stay, so somebody may have both a heart and a fire on one message.
  const others = message.reactors.filter(
    ({ reaction, reactor_id }) => reaction !== own.reaction || reactor_id !== own.reactor_id,
  );
  const record = reactionRecord(world, message, own);
  // One entry fewer means the pair was there. With two fires, one of them this person's, 1 is less
  // than 2, so giving fire again returns the record without an event.
  const wasGiven = others.length < message.reactors.length;
  if (wasGiven === isGiven) return record;
  // The list is replaced and not changed in place. A new reaction goes to the end, so the order is
  // that of giving.
  message.reactors = isGiven ? [...others, own] : others;
  world.publish(topicOf(parent), isGiven ? 'reaction_created' : 'reaction_deleted', record);
  // Withdrawing a reaction is published to the chat, but only giving one is told to the rest of
  // the world.
  if (isGiven) world.tell('reaction_given', { message, reactor: person });
  return record;
}

export const reactionQueries: Record<string, Resolver> = {
  reactions: (_root, args, context) => {
    const { world, parent } = enterChat(context, args.parent_id);
    const message = findMessage(world, parent.id, args.message_id);
    return message.reactors
      .filter(({ reaction }) => reaction === args.reaction)
      .map((reaction) => reactionRecord(world, message, reaction));
  },
};

export const reactionMutations: Record<string, Resolver> = {
  create_reaction: (_root, args, context) => react(args, context, true),
  delete_reaction: (_root, args, context) => react(args, context, false),
};
