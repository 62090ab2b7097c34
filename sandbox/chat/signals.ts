import type { Person, Resolver } from '../domain';
import { enterChat } from './kinds';
import { topicOf } from './state';

const allBut = (sender: Person) => (person: Person) => person.user_id !== sender.user_id;

/** What the others in a chat see for a moment, and nobody stores. */
export const signalMutations: Record<string, Resolver> = {
  typing: (_root, args, context) => {
    const { world, person, parent } = enterChat(context, args.parent_id, 'write');
    world.publish(topicOf(parent), 'typing', { name: person.display_name }, allBut(person));
    return true;
  },

  signal: (_root, args, context) => {
    const { world, person, parent } = enterChat(context, args.parent_id);
    const floatie = {
      userId: person.user_id,
      avatar: person.avatar,
      displayName: person.display_name,
      floatieUrl: args.item,
      parentId: parent.id,
      parentType: parent.type,
      channelId: args.channel_id,
    };
    // The sender has counted it already.
    world.publish(topicOf(parent), 'signal', floatie, allBut(person));
    world.tell('floatie_sent', { chat: parent });
    return true;
  },
};
