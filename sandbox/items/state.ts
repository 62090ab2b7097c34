import { accountOf } from '../accounts/people';
import { type Person, Refusal, type World } from '../domain';
import { createRandom } from '../random';
import { BOX, findItemType, LOTS } from './item_types';

export interface Item {
  item_id: string;
  item_type_id: string;
  archetype: string;
  created: number;
  /** Nobody's while it waits in a chat as a gift. */
  owner_id: string | null;
  /** The message that offers it, until it is claimed. */
  giftMessageId?: string;
}

declare module '../domain' {
  interface WorldRecords {
    /** By item id. */
    items: Map<string, Item>;
    /** By user id, "_" and the day's number. */
    paidRotations: Map<string, number>;
  }
}

export function addItem(world: World, typeId: string, owner: Person, created = world.now()): Item {
  const { archetype } = findItemType(world, typeId);
  const item = {
    item_id: world.nextId(),
    item_type_id: typeId,
    archetype,
    created,
    owner_id: owner.user_id,
  };
  world.items.set(item.item_id, item);
  return item;
}

export function findOwnItem(world: World, itemId: string, person: Person): Item {
  const item = world.items.get(itemId);
  if (item?.owner_id !== person.user_id)
    throw new Refusal('You do not own this item.', 'not_found');
  return item;
}

/** Tells the owner's devices of an item that is new to them. */
export function announceItem(world: World, { giftMessageId: _, owner_id, ...item }: Item) {
  world.publish(`user:${owner_id}`, 'lootbox_opened', item);
}

export function spendCookies(world: World, person: Person, amount: number) {
  const account = accountOf(world, person);
  // The app knows this refusal by its text.
  if (account.cookies < amount) throw new Refusal('insufficient_cookies', 'insufficient_cookies');
  account.cookies -= amount;
  world.publish(`user:${person.user_id}`, 'cookies_updated', { cookies: account.cookies });
}

export const drawMascotType = (world: World) =>
  LOTS[Math.floor(createRandom(world.nextId())() * LOTS.length)];

/** A box that is bought is opened at once. */
export function buyItem(world: World, typeId: string, buyer: Person, owner = buyer): Item {
  const { cookie_cost: cost } = findItemType(world, typeId).config;
  if (cost === undefined) throw new Refusal('This is not for sale.');
  spendCookies(world, buyer, cost);
  return addItem(world, typeId === BOX ? drawMascotType(world) : typeId, owner);
}
