import { requirePerson } from '../accounts/people';
import { type Domain, requireUser, type World } from '../domain';
import { addConversation, conversationsOf } from './state';

function seedConversations(world: World) {
  const [ada, ben, carla, dmitri] = world.people.keys();
  addConversation(world, [ada, ben]);
  addConversation(world, [ada, carla]);
  addConversation(world, [ada, ben, carla, dmitri], 'Draft night');
}

export const conversationsDomain: Domain = {
  directory: __dirname,
  records: { conversations: () => new Map() },
  seed: seedConversations,
  resolvers: {
    Query: {
      search_dms(_, { term }, context) {
        const { user_id: ownId } = requireUser(context);
        const nameOf = (id: string) => requirePerson(context.world, id).display_name;
        return conversationsOf(context.world, ownId).filter(({ title, memberIds }) =>
          [title, ...memberIds.filter((id) => id !== ownId).map(nameOf)].some((text) =>
            text?.toLowerCase().includes(term.toLowerCase()),
          ),
        );
      },
    },
  },
};
