import { accountOf } from '@sandbox/accounts/people';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { login } from '@/state/auth';
import { endSession } from '@/state/session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import * as iap from '.';

const session = liveSession();
const { answering } = recordBus();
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
  expect((await answering(0, buy)).item).toBeDefined();
  expect(spent()).toBe(price);
});

it('pays once for another lineup that is asked for again while it is under way', async () => {
  const lineups = await Promise.all([dispatch(iap.rotateItems([])), dispatch(iap.rotateItems([]))]);
  expect([lineups[0], spent()]).toEqual([lineups[1], 1]);
});

it('keeps the cookies when a purchase is refused', async () => {
  const result = await dispatch(iap.buyOnce({ itemTypeId: 'phoenix' }));
  expect([result.errors, spent()]).toEqual([['insufficient_cookies'], 0]);
});
