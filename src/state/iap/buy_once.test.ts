import { accountOf } from '@sandbox/accounts/people';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { login } from '@/state/auth';
import { endSession } from '@/state/session';
import { liveSession } from '@/test/live_session';
import * as iap from '.';

const session = liveSession();
const { dispatch, getState } = appStore;

const COOKIES = 100;
const spent = () => COOKIES - accountOf(session.world, session.person('ada')).cookies;
const ownedOf = (typeId: string) =>
  Object.values(getState().iap.itemsMap).filter(({ item_type_id }) => item_type_id === typeId);

beforeEach(async () => {
  await dispatch(iap.getMyItems());
  await dispatch(iap.getItemTypes());
});

it('takes what it finds after a lost answer for the purchase', async () => {
  await session.control('lose', { operation: 'purchase_item_with_cookies' });
  const { item, errors } = await dispatch(iap.buyOnce({ itemTypeId: 'badger' }));
  expect([item, errors]).toEqual([ownedOf('badger')[0], undefined]);
  expect(ownedOf('badger')).toHaveLength(1);
});

it.each([
  ['a mascot', 'purchase_item_with_cookies', { itemTypeId: 'badger' }, 40],
  ['the random mascot', 'purchase_item_with_cookies', { itemTypeId: iap.RANDOM_MASCOT }, 30],
  ['a gift', 'purchase_gift_for_league', { itemTypeId: 'otter' }, 20],
])('pays once for %s when nothing could be learnt before the next try', async (...row) => {
  const [, operation, wish, price] = row;
  const leagueId = operation.includes('league') ? getState().league.leagues[0] : undefined;
  const purchase = { ...wish, leagueId };
  await session.control('lose', { operation });
  await session.control('refuse', { operation: 'my_items' });
  await session.control('refuse', { operation: 'me' });
  const lost = await dispatch(iap.buyOnce(purchase));
  expect(lost.isLost).toBe(true);

  expect((await dispatch(iap.buyOnce(purchase))).item).toBeDefined();
  expect(spent()).toBe(price);
  await dispatch(iap.buyOnce(purchase));
  expect(spent()).toBe(2 * price);
});

it.each([
  ['a mascot', 'purchase_item_with_cookies', 'badger', 40],
  ['a gift', 'purchase_gift_for_league', 'otter', 20],
])('pays once for %s that was on its way at a sign-out', async (...row) => {
  const [, operation, itemTypeId, price] = row;
  const leagueId = operation.includes('league') ? getState().league.leagues[0] : undefined;
  const buy = () => dispatch(iap.buyOnce({ itemTypeId, leagueId }));
  await session.control('hang', { operation });
  const first = buy();
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await endSession(dispatch);
  await session.control('release', {});
  expect((await first).item).toBeUndefined();

  await dispatch(login('ada', 'touchdown1'));
  expect((await buy()).item).toBeDefined();
  expect(spent()).toBe(price);
});

it('pays once for a wish that is repeated while it is under way', async () => {
  const wish = () => dispatch(iap.buyOnce({ itemTypeId: 'badger' }));
  const [first, second] = await Promise.all([wish(), wish()]);
  expect([second.item, spent()]).toEqual([first.item, 40]);
  const lineups = await Promise.all([dispatch(iap.rotateItems([])), dispatch(iap.rotateItems([]))]);
  expect([lineups[0], spent()]).toEqual([lineups[1], 41]);
});

it('keeps the cookies when a purchase is refused', async () => {
  const result = await dispatch(iap.buyOnce({ itemTypeId: 'phoenix' }));
  expect([result.errors, spent()]).toEqual([['insufficient_cookies'], 0]);
});
