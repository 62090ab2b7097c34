/*
 * Runs both ways of giving a mascot against a live sandbox session, from picking the recipient to
 * the message at the end. Faults are set by operation name before SEND is pressed, and the
 * recorded message bus stands in for the user's answers to alerts. The checks compare three
 * places: what was posted, what the store holds and what the account's cookies are.
 */
import { accountOf } from '@sandbox/accounts/people';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { reloadAccount } from '@/state/auth';
import { getItemTypes, getMyItems } from '@/state/iap';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, pressWhenShown } from '@/test/user';
import { setLeagueMascot } from '../league/set_league_mascot';
import { LeagueMascotGiftModal } from './league_mascot_gift_modal';
import { SelectFriendMascotGiftModal } from './select_friend_mascot_gift_modal';
import type { Gift } from './use_gift';

const session = liveSession();
const bus = recordBus();
const { dispatch, getState } = appStore;

const copiesOf = (typeId: string) =>
  Object.values(getState().iap.itemsMap).filter(({ item_type_id }) => item_type_id === typeId);
const lastTitle = () => bus.lastPosted('alert')?.title;
/**
 * Answers the latest alert with 0. For a confirmation that means no, while sayYes gives the other
 * answer; for a closing message it merely puts it away.
 */
const closeAlert = () => act(async () => bus.lastPosted('alert')?.resolve(0));

/**
 * Items and types are loaded first, because the mascot is read from the store before the screen is
 * rendered. The wait for the leagues' title makes sure that the list stands before a row is
 * pressed.
 */
async function openGift(typeId: string, gift?: Partial<Gift>) {
  await Promise.all([dispatch(getMyItems()), dispatch(getItemTypes())]);
  const mascot = getState().iap.itemTypesMap[typeId];
  renderScreen(<SelectFriendMascotGiftModal {...gift} mascot={mascot} />);
  await screen.findByText('My Leagues'.toUpperCase());
}

it('hands over the last copy once, though the answer is lost, and it cheers for nobody then', async () => {
  const { league_id: leagueId, settings } = findLeague('Sunday Supper Club');
  await dispatch(getMyItems());
  // The otter first cheers for the league in this leg, so that there is something to take away
  // when the last copy goes.
  await dispatch(setLeagueMascot(leagueId, settings.leg!, 'otter', 'idle'));
  await openGift('otter', { leagueId, isOwnedMascot: true, isLastMascot: true });
  // Nobody is chosen yet, so there is nobody to send to.
  expect(screen.getByRole('button', { name: 'SEND' })).toBeDisabled();
  press('Sunday Supper Club', 'radio');
  await session.control('lose', { operation: 'gift_item_to_league' });
  press('SEND');
  await bus.sayYes();
  await waitFor(() => expect(lastTitle()).toBe('🎁 Sent!'));
  // The answer was lost, yet the gift counts as sent and the copy is gone from the store.
  expect(copiesOf('otter')).toEqual([]);
  const member = () => getState().league.usersInLeagueMap[leagueId]?.[session.idOf('ada')];
  await waitFor(() =>
    expect(member()?.metadata?.[`mascot_item_type_id_leg_${settings.leg}`]).toBeFalsy(),
  );
  await closeAlert();
});

it.each([
  ['is given', false, 'Your gift has been sent to Sunday Supper Club'],
  ['is refused', true, 'Your gift couldn’t be sent to Sunday Supper Club'],
])('tells whoever has left the page in a toast that the mascot %s', async (_, isRefused, text) => {
  // Both cases take the same path; a refusal is only added on top of the hanging request.
  await openGift('fox', { isOwnedMascot: true });
  press('Sunday Supper Club', 'radio');
  await session.control('hang', { operation: 'gift_item_to_league' });
  if (isRefused) await session.control('refuse', { operation: 'gift_item_to_league' });
  press('SEND');
  await bus.sayYes();
  // The page may be left only once the fault is no longer waiting. Unmounted earlier, it could be
  // gone before the request is under way.
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  screen.unmount();
  await session.control('release', {});
  await waitFor(() => expect(bus.toasts()).toEqual([text]));
  // The one alert is the confirmation, so the outcome was told in the toast alone.
  expect(bus.postedAs('alert')).toHaveLength(1);
});

it('tells whoever has left and come back once that the mascot is given', async () => {
  await session.control('hang', { operation: 'gift_item_to_league' });
  // The first round leaves the page while the gift hangs, and the second opens it anew and stays.
  // The release below thus finds a page that is there again.
  for (const isBack of [false, true]) {
    await openGift('fox', { isOwnedMascot: true });
    press('Sunday Supper Club', 'radio');
    press('SEND');
    await bus.sayYes();
    await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
    if (!isBack) screen.unmount();
  }
  await session.control('release', {});
  await waitFor(() => expect(lastTitle()).toBe('🎁 Sent!'));
  // The last thing posted as a toast hides it, so the outcome isn't left standing both there and
  // in the alert.
  expect(bus.postedAs('toast').at(-1)?.action).toBe('hide');
  await closeAlert();
});

it('says in one place that a gift whose answer is lost may have been bought', async () => {
  await openGift('badger');
  press('Sunday Supper Club', 'radio');
  await session.control('drop', { operation: 'purchase_gift_for_league' });
  press('SEND');
  await bus.sayYes();
  await waitFor(() => expect(lastTitle()).toBe('Something went wrong'));
  expect(bus.lastPosted('alert')?.message).toMatch(/^No answer came/);
  // The alert has told it already, so no toast may repeat it.
  expect(bus.toasts()).toEqual([]);
  await closeAlert();
});

it('buys a gift once it is confirmed, for as many cookies as it costs, and none beyond the balance', async () => {
  const account = accountOf(session.world, session.person('ada'));
  await openGift('badger');
  await pressWhenShown('Sunday Supper Club', 'radio');
  press('SEND');
  // Declines the confirmation: the balance must still be 100 on the next line.
  await closeAlert();
  expect(account.cookies).toBe(100);
  press('SEND');
  await bus.sayYes();
  await waitFor(() => expect(lastTitle()).toBe('🎁 Sent!'));
  // The badger costs 40, so 100 becomes 60.
  expect(account.cookies).toBe(60);
  await closeAlert();
  screen.unmount();

  await openGift('phoenix');
  await pressWhenShown('Sunday Supper Club', 'radio');
  press('SEND');
  // Here the toast comes straight after SEND, with no confirmation answered in between, and the 60
  // cookies stay untouched.
  expect(bus.toasts()).toEqual(['Nom nom, need more cookies!']);
  expect(account.cookies).toBe(60);
});

it('gives a league what is confirmed, and asks once however often the price is pressed', async () => {
  const account = accountOf(session.world, session.person('ada'));
  // The balance is set on the sandbox's side, so the account is loaded again before anything is
  // rendered.
  account.cookies = 100;
  await Promise.all([dispatch(getItemTypes()), dispatch(reloadAccount())]);
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  renderScreen(<LeagueMascotGiftModal leagueId={leagueId} onClose={() => {}} />);
  const [price] = await screen.findAllByRole('button', { name: /^40 cookies for/ });
  fireEvent.press(price);
  // The second press comes while the first question is still open, and must not raise another.
  fireEvent.press(price);
  expect(bus.postedAs('alert')).toHaveLength(1);
  await closeAlert();
  // Declining posts the refusal text that the modal hands to its tiles, and costs nothing.
  expect(bus.toasts()).toEqual(['Something went wrong..']);
  expect(account.cookies).toBe(100);
  fireEvent.press(price);
  await bus.sayYes();
  expect(await screen.findByText('Gift has been sent!')).toBeVisible();
  expect(account.cookies).toBe(60);
});
