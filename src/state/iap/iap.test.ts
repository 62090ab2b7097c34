/*
 * Plays Ada's purchases, gifts and lineup rotations through the real store against a live session,
 * then reads the outcome from the state and the selectors. The owned items and the catalogue are
 * loaded before each test, because the helpers look ids up in them. Purchases go through
 * `sendingOnce`. `session.askAs` acts for other people, or for Ada on another device, without
 * touching the store, and `session.control` makes an operation fail, loses its answer or moves the
 * clock.
 */
import { chatOf } from '@sandbox/chat/state';
import { findByPeople } from '@sandbox/conversations/membership';
import { waitFor } from '@testing-library/react-native';
import { clearQueryCache, sendingOnce } from '@/core/api';
import { appStore } from '@/core/store';
import { liveSession } from '@/test/live_session';
import * as iap from '.';

const session = liveSession();
const { dispatch, getState } = appStore;

const BOX = 'lootbox-standard';
const cookies = () => getState().auth.user?.cookies;
/**
 * Finds the last copy if there are several. The `!` only quiets the type: once the item is gone
 * this gives `undefined`, which some tests check.
 */
const ownItem = (typeId: string) => iap.getMyItemIdsMap(getState())[typeId]!;
/**
 * Read from the session's world and not from the store, at the moment of the call. The gift must
 * therefore be the newest message of that chat when its id is taken.
 */
const lastMessageId = (parentId: string) =>
  chatOf(session.world, parentId).messages.at(-1)!.message_id;

/**
 * A refused claim has no data, so it shows as a falsy result and does not throw.
 */
const claimAs = async (name: string, itemId: string, parentId: string) =>
  (
    await session.askAs(
      name,
      'mutation ($i: String!, $m: String!, $p: String!) { claim_gift(item_id: $i, message_id: $m, parent_id: $p) { item_id } }',
      { i: itemId, m: lastMessageId(parentId), p: parentId },
    )
  ).data?.claim_gift;

beforeEach(() => Promise.all([dispatch(iap.getMyItems()), dispatch(iap.getItemTypes())]));

it('buys a mascot for cookies, and the list fetched before does not take it away', async () => {
  await session.followOwnTopic();
  const { item } = await sendingOnce(() => dispatch(iap.purchaseItemWithCookies('otter')));
  await waitFor(() => expect(cookies()).toBe(80));
  expect(ownItem('otter')).toBe(item!.item_id);
  // The cache was filled by `beforeEach`, before the purchase. Had the purchase not marked it
  // stale, this would put the old list back.
  await dispatch(iap.getMyItems());

  const { allMascotsData, ownedMascots, selectedMascot } = iap.getAllMascotsData(
    getState(),
    'otter',
  );
  // A mascot with two copies is listed once, and the order is that of rarity, not of purchase.
  expect(ownedMascots.map(({ id }) => id)).toEqual(['fox', 'otter']);
  // One otter was held from the start and one was bought, hence 2. It is the starter because its
  // id was passed in and at least one mascot is owned.
  expect(selectedMascot).toMatchObject({ id: 'otter', count: 2, starter: true });
  expect(allMascotsData[0].config.rarity_class).toBe('5');
  expect(allMascotsData.map(({ id }) => id)).not.toContain(BOX);
});

it('keeps what is owned when a purchase is refused, is for somebody else, or a list fails', async () => {
  // Compared by identity at the end, so none of the three cases may even replace the state object
  // by an equal one.
  const held = getState().iap;
  const refused = await sendingOnce(() => dispatch(iap.purchaseItemWithCookies('phoenix')));
  expect(refused).toMatchObject({ errors: ['insufficient_cookies'], itemTypeId: 'phoenix' });
  expect(
    (await sendingOnce(() => dispatch(iap.purchaseItemWithCookies('badger', session.idOf('ben')))))
      .item,
  ).toBeDefined();
  await session.control('refuse', { operation: 'my_items' });
  expect((await dispatch(iap.getMyItems())).errors).toBeDefined();
  expect(getState().iap).toBe(held);
});

it('shows item and balance when the answer to a purchase is lost', async () => {
  await session.control('lose', { operation: 'purchase_item_with_cookies' });
  expect((await sendingOnce(() => dispatch(iap.purchaseItemWithCookies('badger')))).isLost).toBe(
    true,
  );
  // Read without waiting: by the time the purchase resolves as lost, item and balance must already
  // be in the store.
  expect([ownItem('badger'), cookies()]).toEqual([expect.any(String), 60]);
});

it('draws a mascot from a box, bought or owned, and lists it once', async () => {
  await session.followOwnTopic();
  const before = getState().iap.items;
  // A bought box answers with the mascot drawn from it, so the box that `ownItem(BOX)` finds next
  // is the one held from the start.
  const bought = await sendingOnce(() => dispatch(iap.purchaseItemWithCookies(BOX)));
  const opened = await dispatch(iap.useItem(ownItem(BOX)));
  expect([bought.item?.archetype, opened.item?.archetype]).toEqual(['mascot', 'mascot']);
  // The exact list shows that neither mascot was added twice, though an opening can be told by the
  // answer and by a pushed event. The opened box is still among `before`.
  await waitFor(() =>
    expect(getState().iap.items).toEqual([...before, bought.item?.item_id, opened.item?.item_id]),
  );
  // Opening adds the mascot but does not take the box out of the state; only a fresh list does.
  await dispatch(iap.getMyItems());
  expect(ownItem(BOX)).toBeUndefined();
});

it('gives a mascot to a league, where the first mate to claim it gets it', async () => {
  const [leagueId] = getState().league.leagues;
  // Taken before the gift is made, since afterwards the id can no longer be looked up.
  const itemId = ownItem('otter');
  await dispatch(iap.giveOnce({ itemTypeId: 'otter', leagueId }));
  await dispatch(iap.getMyItems());
  expect(ownItem('otter')).toBeUndefined();

  const own = await dispatch(iap.claimGift(itemId, lastMessageId(leagueId), leagueId));
  expect(own.errors).toBeDefined();
  expect(await claimAs('ben', itemId, leagueId)).toEqual({ item_id: itemId });
  expect(await claimAs('ben', itemId, leagueId)).toBeFalsy();
  expect(
    (await sendingOnce(() => dispatch(iap.purchaseGiftForLeague('otter', leagueId)))).item,
  ).toBeDefined();
});

it('claims a gift also when the answer is lost, or another device of the user was faster', async () => {
  const [leagueId] = getState().league.leagues;
  const mutation = `mutation { purchase_gift_for_league(item_type_id: "otter", receiver_league_id: "${leagueId}") { item_id } }`;
  // First the server's answer to the claim is lost, then Ada claims elsewhere before the app does.
  // Both must end without errors.
  for (const isFaster of [false, true]) {
    const { data } = await session.askAs('ben', mutation);
    const itemId = data?.purchase_gift_for_league.item_id;
    if (isFaster) await claimAs('ada', itemId, leagueId);
    else await session.control('lose', { operation: 'claim_gift' });
    const claim = iap.claimGift(itemId, lastMessageId(leagueId), leagueId);
    expect((await dispatch(claim)).errors).toBeUndefined();
  }
});

it('sends gifts for one person into their conversation, and charges only for one that arrives', async () => {
  await session.followOwnTopic();
  const [ada, ben] = [session.idOf('ada'), session.idOf('ben')];
  expect(
    (await sendingOnce(() => dispatch(iap.purchaseGiftForUser('badger', 'nobody')))).errors,
  ).toBeDefined();
  await dispatch(iap.giveOnce({ itemTypeId: 'otter', userId: ben }));
  const { item } = await sendingOnce(() => dispatch(iap.purchaseGiftForUser('badger', ben)));
  // 60 is also what one badger leaves when nothing else is bought, so neither the refused gift nor
  // the otter, which was already owned, has cost anything.
  await waitFor(() => expect(cookies()).toBe(60));
  const { dm_id } = findByPeople(session.world, [ada, ben])!;
  // The badger was sent last, so its message is the one that `lastMessageId` finds in the
  // conversation.
  expect(await claimAs('ben', item!.item_id, dm_id)).toBeTruthy();
});

it('allows five paid rotations a day', async () => {
  const counter = () => getState().iap.mascotRotationRefreshCounter;
  // Loaded first because a changed time sets the counter to 0. Loaded only later, it would wipe
  // out the rotation counted below.
  await dispatch(iap.getMascotRotationTimer());
  const first = await dispatch(iap.getRotationItems());
  const { allMascotsData } = iap.getAllMascotsData(getState());
  expect(await dispatch(iap.rotateItems(allMascotsData))).toContainEqual(
    expect.objectContaining({ owned: true }),
  );
  expect(await dispatch(iap.getRotationItems())).not.toEqual(first);
  const payElsewhere = () => session.askAs('ada', 'mutation { rotate_purchasable_mascots { id } }');
  // Four rotations, which with the one above make five. The store does not hear of them, so its
  // counter stays at 1 until the sixth is refused.
  for (let paid = 1; paid < 5; paid += 1) await payElsewhere();
  expect(counter()).toBe(1);
  expect(await dispatch(iap.rotateItems([]))).toHaveProperty('errors');
  // The time has not changed, so asking for it again must leave the counter at 5.
  await dispatch(iap.getMascotRotationTimer());
  expect(counter()).toBe(5);

  await session.control('clock', { days: 1 });
  await dispatch(iap.getMascotRotationTimer());
  expect(counter()).toBe(0);
  expect(await dispatch(iap.rotateItems([]))).toBeInstanceOf(Array);
  expect((await dispatch(iap.getFeaturedMascots())).itemTypes).not.toHaveLength(0);
});

it('asks again for a list that was under way while something was bought', async () => {
  // Without this the list could come from the cache, and no request would be under way.
  clearQueryCache();
  const { fetch: send } = globalThis;
  // Only the first request is held up: its answer is already made when the badger is bought, so it
  // lacks the badger. The purchase and the second request for the list use the real `fetch`.
  const slow = jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const answer = await send(...request);
    await sendingOnce(() => dispatch(iap.purchaseItemWithCookies('badger')));
    return answer;
  });
  await dispatch(iap.getMyItems());
  slow.mockRestore();
  expect(ownItem('badger')).toBeDefined();
});
