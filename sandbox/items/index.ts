import { type Domain, requireUser } from '../domain';
import { ITEM_TYPES } from './item_types';

export interface Item {
  item_id: string;
  item_type_id: string;
  archetype: string;
  created: number;
  owner_id: string;
}

declare module '../domain' {
  interface WorldRecords {
    /** By item id. */
    items: Map<string, Item>;
  }
}

export const itemsDomain: Domain = {
  directory: __dirname,
  records: { items: () => new Map() },
  seed(world) {
    const [{ id: item_type_id, archetype }] = ITEM_TYPES;
    for (const { user_id: owner_id, created } of world.people.values()) {
      const item_id = world.nextId();
      world.items.set(item_id, { item_id, item_type_id, archetype, created, owner_id });
    }
  },
  resolvers: {
    Query: {
      item_types: () => ITEM_TYPES,
      my_items(_parent, _args, context) {
        const { user_id: userId } = requireUser(context);
        return [...context.world.items.values()].filter(({ owner_id }) => owner_id === userId);
      },
    },
  },
};
