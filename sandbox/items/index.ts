/*
 * Puts the item part of the world together: its records, its seeds, and the resolvers for owning,
 * buying and opening items, merged with those for gifts and the daily rotation. Items live in one
 * map by id, and ownership is just a field, so a list of somebody's items is a filter over the
 * map.
 */
import { type Domain, Refusal, requireUser } from '../domain';
import { mergeResolvers } from '../merge_tables';
import { requireReachable } from '../requests/state';
import { giftResolvers, seedGift } from './gifts';
import { BOX, itemTypes } from './item_types';
import { rotationResolvers } from './rotation';
import { addItem, announceItem, buyItem, drawMascotType, findOwnItem } from './state';

const ownItemResolvers: Domain['resolvers'] = {
  Query: {
    item_types: (_, __, { world }) => itemTypes(world),
    my_items(_, __, context) {
      const { user_id: userId } = requireUser(context);
      // Gifts that wait in a chat have a null owner and so appear in nobody's list.
      return [...context.world.items.values()].filter(({ owner_id }) => owner_id === userId);
    },
  },
  Mutation: {
    purchase_item_with_cookies(_, { item_type_id: typeId, receiver_user_id: receiverId }, context) {
      const { world } = context;
      const buyer = requireUser(context);
      // Settled before buyItem() takes the cookies. The buyer pays; the item and its announcement
      // go to the receiver.
      const owner = receiverId ? requireReachable(world, buyer, receiverId) : buyer;
      const item = buyItem(world, typeId, buyer, owner);
      announceItem(world, item);
      return item;
    },

    use_item(_, { item_id: itemId }, context) {
      const { world } = context;
      const person = requireUser(context);
      if (findOwnItem(world, itemId, person).item_type_id !== BOX) {
        throw new Refusal('Only a box can be opened.');
      }
      // The box goes before the mascot comes, so it can't be opened twice.
      world.items.delete(itemId);
      const mascot = addItem(world, drawMascotType(world), person);
      announceItem(world, mascot);
      return mascot;
    },
  },
};

export const itemsDomain: Domain = {
  directory: __dirname,
  records: { items: () => new Map(), paidRotations: () => new Map() },
  /** Everybody has an otter, ben a walrus too, and ada two foxes and a box that she has not opened. */
  seed(world) {
    const people = [...world.people.values()];
    for (const person of people) addItem(world, 'otter', person, person.created);
    addItem(world, BOX, people[0], world.setup.now);
    // Adds an otter of its own to give away, so the first person keeps the one from the loop.
    seedGift(world);
    for (const typeId of ['fox', 'fox']) addItem(world, typeId, people[0], world.setup.now);
    addItem(world, 'walrus', people[1], world.setup.now);
  },
  resolvers: mergeResolvers(ownItemResolvers, rotationResolvers, giftResolvers),
};
