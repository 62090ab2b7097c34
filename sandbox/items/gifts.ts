/*
 * Gives items away through a chat and lets somebody else claim them. Four mutations come from one
 * function, give(), which combines where the item comes from with where it goes. While a gift
 * waits, its item has no owner and holds the id of the message that offers it; that id is what a
 * claim is checked against. Claiming sets the owner, clears the id and redraws the card in the
 * same message.
 */
import { enterChat } from '../chat/kinds';
import { postMessage } from '../chat/post';
import { markRead } from '../chat/receipts';
import { showInChat } from '../chat/seeds/showcase';
import { findMessage, messageRecord, topicOf } from '../chat/state';
import { bringIn, findByPeople, joinConversation } from '../conversations/membership';
import { addConversation } from '../conversations/state';
import {
  type Context,
  type Domain,
  type Person,
  Refusal,
  type Resolver,
  requireUser,
  type World,
} from '../domain';
import { findOwnLeague } from '../leagues/state';
import { requireReachable } from '../requests/state';
import { findItemType } from './item_types';
import { addItem, announceItem, buyItem, findOwnItem, type Item } from './state';

type Ids = Record<string, string>;

type Source = (world: World, giver: Person, ids: Ids) => Item;

const owned: Source = (world, giver, ids) => findOwnItem(world, ids.item_id, giver);
/**
 * For a box, buyItem() returns the mascot drawn from it, so the card shows the mascot and not the
 * box.
 */
const bought: Source = (world, giver, ids) => buyItem(world, ids.item_type_id, giver);

/** Refuses before anything is paid. What it returns opens the chat, and gives its id. */
type Destination = (world: World, giver: Person, ids: Ids) => () => string;

const toLeague: Destination = (world, giver, ids) => {
  const { league } = findOwnLeague(world, ids.receiver_league_id, giver);
  return () => league.league_id;
};

const toUser: Destination = (world, giver, ids) => {
  // Checked at once, while the conversation is looked up or created only in the returned function.
  // A refusal or a failed payment thus leaves no empty conversation.
  const receiver = requireReachable(world, giver, ids.receiver_user_id);
  return () => {
    const conversation =
      findByPeople(world, [giver.user_id, receiver.user_id]) ??
      addConversation(world, 'single', giver, [receiver.user_id]);
    joinConversation(world, conversation, giver);
    bringIn(world, conversation, giver, [receiver]);
    return conversation.dm_id;
  };
};

/**
 * Without a claimer both claim fields are null, which is the card of a gift still waiting.
 */
function giftCard(world: World, { item_id, item_type_id }: Item, claimer?: Person) {
  const data = {
    item_id,
    item_type_id,
    item_type: findItemType(world, item_type_id),
    claimed_by_id: claimer?.user_id ?? null,
    claimed_by_display_name: claimer?.display_name ?? null,
  };
  return { type: 'gift', data };
}

export function seedGift(world: World): void {
  const [giver] = world.people.values();
  // The card needs the item's id, so the giver owns the item until the message is there.
  const item = addItem(world, 'otter', giver, world.setup.now);
  const message = showInChat(world, 'gift', null, giftCard(world, item));
  Object.assign(item, { owner_id: null, giftMessageId: message?.message_id });
}

const give =
  (take: Source, destination: Destination): Resolver =>
  (_, ids: Ids, context: Context) => {
    const { world } = context;
    const author = requireUser(context);
    // The order matters: an unreachable receiver or a foreign league is refused here, before
    // take() spends cookies, and the chat is opened only when there is an item to give.
    const openChat = destination(world, author, ids);
    const item = take(world, author, ids);
    const { parent } = enterChat(context, openChat());
    const { message_id } = postMessage(world, parent, {
      author,
      attachment: giftCard(world, item),
    });
    markRead(world, parent, author, message_id);
    // With no owner, the item fails findOwnItem(), so the giver can't give it a second time.
    return Object.assign(item, { owner_id: null, giftMessageId: message_id });
  };

/** A gift is a card in a chat, and goes to the first reader who claims it. */
export const giftResolvers: Domain['resolvers'] = {
  Mutation: {
    gift_item_to_user: give(owned, toUser),
    gift_item_to_league: give(owned, toLeague),
    purchase_gift_for_user: give(bought, toUser),
    purchase_gift_for_league: give(bought, toLeague),

    claim_gift(_, ids: Ids, context) {
      const { world, person, parent } = enterChat(context, ids.parent_id);
      const message = findMessage(world, parent.id, ids.message_id);
      const item = world.items.get(ids.item_id);
      // This also catches an unknown item and an item paired with the wrong message, since neither
      // has this message's id.
      if (item?.giftMessageId !== message.message_id) {
        throw new Refusal('This gift has been claimed already.');
      }
      if (message.author_id === person.user_id)
        throw new Refusal('You cannot claim your own gift.');
      // Nothing is awaited between the check and this change, so two claims can't both succeed.
      // The item's age starts anew with its new owner.
      Object.assign(item, {
        owner_id: person.user_id,
        giftMessageId: undefined,
        created: world.now(),
      });
      message.attachment = giftCard(world, item, person);
      world.publish(topicOf(parent), 'message_updated', messageRecord(world, message));
      announceItem(world, item);
      return item;
    },
  },
};
