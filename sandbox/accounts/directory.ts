import { type Domain, type Person, requireUser } from '../domain';
import { hasBlocked } from './blocks';
import { accountOf, requirePerson } from './people';

const PAGE_SIZE = 50;

interface NameFilter {
  prefix?: string;
  after_username?: string;
}

/** One page of people, in the order of their names: those with a prefix, or after a name. */
export function pageByName<Entry extends { display_name: string }>(
  entries: Entry[],
  { prefix, after_username: after }: NameFilter,
): Entry[] {
  const nameOf = (entry: Entry) => entry.display_name.toLowerCase();
  return entries
    .filter((entry) => nameOf(entry).startsWith(prefix?.toLowerCase() ?? ''))
    .filter((entry) => nameOf(entry) > (after?.toLowerCase() ?? ''))
    .sort((first, second) => (nameOf(first) < nameOf(second) ? -1 : 1))
    .slice(0, PAGE_SIZE);
}

export const directoryResolvers: Domain['resolvers'] = {
  Query: {
    user(_, { user_id: userId }, context) {
      // The sign-up has the same name, and is open to strangers.
      requireUser(context);
      return requirePerson(context.world, userId);
    },
    search_users(_, filter, context) {
      const { world } = context;
      const { user_id: ownId } = requireUser(context);
      const people = [...world.people.values()].filter(
        (person) => !accountOf(world, person).isDeleted && !hasBlocked(world, person, ownId),
      );
      return pageByName(people, filter);
    },
  },
  User: { cookies: (person: Person, _, { world }) => accountOf(world, person).cookies },
};
