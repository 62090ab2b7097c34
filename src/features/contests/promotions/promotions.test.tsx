/*
 * Runs the promotion banners, the link loader and the promo code screen against the shared
 * appStore and a live session, whose answers the tests steer through session.control or by booking
 * money in its ledger. The card on the screen and the promoId in the store are checked apart,
 * because a card can go while its id is still held. Dispatches made by a test act on the same
 * state that the rendered views read.
 */
import { book } from '@sandbox/wallet/ledger';
import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { setInitialPromoData } from '@/state/dfs';
import { updateNetworkState } from '@/state/network';
import { setOnboardingInstallParams } from '@/state/onboarding';
import { getAppInfo } from '@/state/preference';
import { myCurrencies } from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { press, typeInto } from '@/test/user';
import { DepositMatchPromoBanner } from './deposit_match_promo_banner';
import { findDepositMatch } from './find_deposit_match';
import { InitialPromoBanner } from './initial_promo_banner';
import { LinkedPromotionLoader } from './linked_promotion_loader';
import { PicksPromoEntryScreen } from './picks_promo_entry_screen';

const session = liveSession();
const { dispatch, getState } = appStore;
/**
 * Reads the store anew on each call, so waitFor can poll it.
 */
const held = () => getState().dfs.initialPromoData.promoId;
const CHECK = 'is_eligible_for_promo';

/**
 * The code is matched anywhere in the button's name, and as a pattern, so a code with special
 * characters would have to be escaped.
 */
const findCard = (code: string) => screen.findByRole('button', { name: new RegExp(code) });
const expectGone = (code: string) =>
  waitFor(() => expect(screen.queryByRole('button', { name: new RegExp(code) })).toBeNull());

/**
 * The wait is inside act, so that the renders which follow the change are done before the test
 * goes on.
 */
const tellConnection = (isConnected: boolean) =>
  act(async () => {
    dispatch(updateNetworkState({ type: 'wifi', isInternetReachable: isConnected }));
    // Views hear once a frame of all that has changed.
    await new Promise((resolve) => setTimeout(resolve, 50));
  });

const gift = { action: 'marketing', type: 'gift', id: '7', cents: 500 };

it('offers a deposit match until it is closed or the deposit is there', async () => {
  await dispatch(getAppInfo());
  await session.followOwnTopic();
  await dispatch(myCurrencies());
  const onPress = jest.fn();
  await renderScreen(<DepositMatchPromoBanner disableClose onPress={onPress} />);
  // The card has to be there before the first gift is booked, as the test is about money that
  // comes while the offer is open.
  const card = await findCard('SUNDAY100');
  // Money that comes before a press is no sign of the deposit.
  book(session.world, session.idOf('ada'), gift);
  // Waiting for the new balance makes sure that the gift has reached the store; without it the
  // next check could pass simply because nothing had arrived yet.
  await waitFor(() => expect(getState().wallet.currencies.USD).toBe(417.5));
  expect(await dispatch(findDepositMatch())).toBeTruthy();

  await press(card.props.accessibilityLabel);
  expect(onPress).toHaveBeenCalledWith('SUNDAY100', 'deposit_match', 100);
  // Another id makes this a second booking of the same amount. The only other difference from the
  // first is that the card has been pressed in between.
  book(session.world, session.idOf('ada'), { ...gift, id: '8' });
  await expectGone('SUNDAY100');
  expect(await dispatch(findDepositMatch())).toBeUndefined();
  expect(Object.keys(getState().nativePopup.claimedPromoMap)).toHaveLength(1);
});

it('keeps the promotion of a link through a time without a network, and drops a refused one', async () => {
  // Set before the banner is rendered, so that its very first check is the one that gets lost.
  await session.control('lose', { operation: CHECK });
  dispatch(setInitialPromoData({ type: 'deposit_match', promoId: 'BIGGAME23', amount: 50 }));
  renderScreen(<InitialPromoBanner />);
  await findCard('BIGGAME23');
  await expectGone('BIGGAME23');
  // Only the card has gone. The id stays in the store, which lets the card return below without a
  // second setInitialPromoData.
  expect(held()).toBe('BIGGAME23');
  await tellConnection(false);
  await tellConnection(true);
  await findCard('BIGGAME23');
  await session.control('promotion', { type: 'deposit_match', state: 'ended' });
  // A fresh mount meets the ended promotion, and this time the id itself leaves the store.
  screen.unmount();
  await renderScreen(<InitialPromoBanner />);
  await waitFor(() => expect(held()).toBeUndefined());
});

it('takes up what the link promised as soon as the platform answers', async () => {
  dispatch(setOnboardingInstallParams({ promoCode: 'PODCAST' }));
  await renderScreen(<LinkedPromotionLoader />);
  await waitFor(() => expect(held()).toBe('PODCAST'));
  // Once used up, it doesn't come back by itself.
  await session.control('promotion', { type: 'affiliate', state: 'ended' });
  await renderScreen(<InitialPromoBanner />);
  await waitFor(() => expect(held()).toBeUndefined());
  // An empty async act lets pending promises and effects run, so an id put back late would be
  // caught by the next line.
  await act(async () => {});
  expect(held()).toBeUndefined();
});

it('takes a code with what it brings, and says of any other that it does not hold', async () => {
  await renderScreen(<PicksPromoEntryScreen />);
  const apply = async (code: string) => {
    typeInto('Promo code', code);
    await press('APPLY');
  };
  await apply('nonsense');
  await screen.findByText(/doesn’t hold/);
  await apply('LASTSUMMER');
  await screen.findByText(/doesn’t hold/);
  expect(held()).toBeUndefined();
  // Typed in lower case on purpose: the screen and the store both come to hold the code in
  // capitals.
  await apply('podcast');
  await screen.findByText('PODCAST');
  await screen.findByText('Deposit and receive a redemption code afterwards.');
  expect(held()).toBe('PODCAST');

  // Whoever comes back without a deposit can set out again.
  await press('DEPOSIT NOW');
  expect(screen.getByRole('button', { name: 'DEPOSIT NOW' })).toBeEnabled();
});
