/*
 * Runs the shop screen against a sandbox and compares what the user sees with what the store and
 * the sandbox account hold. `openShop` fills the store and renders; the tests then press buttons,
 * answer alerts through the recorded bus and wait until the store has caught up. The clock, the
 * network state and a slow answer are set by hand where a test depends on them.
 */
import { accountOf } from '@sandbox/accounts/people';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore, storeAction } from '@/core/store';
import { getItemTypes, getMyItems } from '@/state/iap';
import { updateNetworkState } from '@/state/network';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreenWithLayers } from '@/test/render_screen';
import { tellViews } from '@/test/tell_views';
import { press, pressWhenShown } from '@/test/user';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { MascotShopScreen } from './mascot_shop_screen';

const session = liveSession();
const bus = recordBus();
const { dispatch, getState } = appStore;

/**
 * A function, so that each check looks the account up at that moment.
 */
const account = () => accountOf(session.world, session.person('ada'));
/**
 * Case matters: this finds the button that buys, while `/^Random mascot/` finds the card that
 * leads to it.
 */
const RANDOM = /^RANDOM MASCOT/;
const REFRESH = /^Refresh Mascots/;

/**
 * Items and catalogue are asked for before the first render. `props` come last, so a test can name
 * another tab.
 */
async function openShop(props: Parameters<typeof MascotShopScreen>[0] = {}) {
  await session.followOwnTopic();
  await Promise.all([dispatch(getMyItems()), dispatch(getItemTypes())]);
  renderScreenWithLayers(<MascotShopScreen defaultTo="mascot_rotation" {...props} />);
}

it('sells a random mascot once, however often the button is pressed, and unveils it', async () => {
  await openShop();
  await pressWhenShown(/^Random mascot/);
  const button = screen.getByRole('button', { name: RANDOM });
  fireEvent.press(button);
  // Comes before the alert is answered, so a single alert shows that this press was dropped.
  fireEvent.press(button);
  expect(bus.postedAs('alert')).toHaveLength(1);
  await bus.sayYes();
  fireEvent.press(button);
  expect(await screen.findByText('NEW MASCOT')).toBeVisible();
  expect(account().cookies).toBe(70);
  await waitFor(() => expect(getState().auth.user?.cookies).toBe(70));
  // Without a league there is no team to cheer for.
  expect(screen.queryByRole('button', { name: /cheer/i })).toBeNull();
});

it('unveils a mascot of the lineup, and covers it with no toast', async () => {
  await openShop();
  // Matches prices from 20 to 80 in steps of ten, and buys whichever stands first.
  const [price] = await screen.findAllByRole('button', { name: /^[2-8]0 cookies for/ });
  fireEvent.press(price);
  await bus.sayYes();
  expect(await screen.findByText('NEW MASCOT')).toBeVisible();
  expect(await screen.findAllByText('OWNED')).not.toHaveLength(0);
  expect(bus.toasts()).toEqual([]);
});

it('says why the platform refuses a purchase, and shows the balance that it knows', async () => {
  await openShop();
  // Changed straight on the sandbox account and not through the store, so it is the platform that
  // has to refuse.
  account().cookies = 0;
  await pressWhenShown(/^Random mascot/);
  press(RANDOM);
  await bus.sayYes();
  await waitFor(() => expect(bus.toasts()).toContain('Nom nom, need more cookies!'));
  expect(screen.queryByText('NEW MASCOT')).toBeNull();
  await waitFor(() => expect(getState().auth.user?.cookies).toBe(0));
});

it('lets a mascot cheer in a league, and the built-in one when it is chosen again', async () => {
  const [leagueId] = getState().league.leagues;
  await openShop({ leagueId, defaultTo: 'my_mascots' });
  const leg = getState().league.leaguesMap[leagueId].settings?.leg;
  // The choice is kept for each leg, for example under `mascot_item_type_id_leg_3` for leg 3. It
  // is undefined while the members are not loaded.
  const chosen = () => {
    const members = getState().league.usersInLeagueMap[leagueId];
    return members?.[session.idOf('ada')]?.metadata?.[`mascot_item_type_id_leg_${leg}`];
  };
  press('CHEER Ollie the Otter');
  await waitFor(() => expect(chosen()).toBe('otter'));
  await pressWhenShown('CHEER Tavolen Bot');
  // The built-in mascot leaves no id behind, so the test asks for a falsy value and not for a
  // certain one.
  await waitFor(() => expect(chosen()).toBeFalsy());
});

it('sells other lineups five times, but none shortly before the next one', async () => {
  await openShop();
  await screen.findByRole('button', { name: REFRESH });
  // Puts an end of the rotation into the store that lies `left` ahead on the server's clock, so
  // the test does not depend on the hour at which it runs.
  const changeTime = (left: number) =>
    tellViews(
      storeAction({
        type: 'iap/GET_MASCOT_ROTATION_TIMER_COMPLETED',
        mascotRotationTimer: getServerTime() + left,
      }),
    );
  // The real one may be shortly before midnight.
  await changeTime(Duration.hours(5));
  press(REFRESH);
  await bus.sayYes();
  await waitFor(() => expect(account().cookies).toBe(99));
  await waitFor(() => expect(getState().iap.mascotRotationRefreshCounter).toBe(1));
  press(REFRESH);
  expect(bus.lastPosted('alert')?.message).toBe('You have 4 refreshes left until next rotation!');
  await act(async () => bus.lastPosted('alert')?.resolve(0));

  // Ten minutes are too few: a toast comes and the alerts stay at two. Seventy are enough for a
  // third alert, so the limit lies between them.
  await changeTime(Duration.minutes(10));
  press(REFRESH);
  expect(bus.postedAs('alert')).toHaveLength(2);
  expect(bus.toasts()).toEqual(['New mascot lineup about to refresh. Please wait...']);
  await changeTime(Duration.minutes(70));
  press(REFRESH);
  expect(bus.postedAs('alert')).toHaveLength(3);
});

it('offers what the new day has, once the network is back', async () => {
  const QUERY = '{ get_featured_mascots { name } my_purchasable_mascots { name } }';
  // Asks the sandbox and not the app's store, for the featured and the purchasable mascots
  // together. Sorting makes their order irrelevant to the comparison.
  const listSold = async () => {
    const { data } = await session.askAs('ada', QUERY);
    const sold = [...data.get_featured_mascots, ...data.my_purchasable_mascots];
    return sold.map(({ name }) => name).sort();
  };
  // Knows a mascot by the form of its name, as in 'Ollie the Otter'.
  const listShown = () =>
    screen.queryAllByText(/ the [A-Z]\w+$/).map((text) => String(text.props.children));
  const tell = (isInternetReachable: boolean) =>
    tellViews(updateNetworkState({ type: 'wifi', isInternetReachable, isInDoubt: false }));
  await openShop();
  const today = await listSold();
  await waitFor(() => expect(listShown().sort()).toEqual(today));
  // The day changes while the app is offline, so the load after the return has to bring the new
  // mascots.
  await tell(false);
  await session.control('clock', { days: 1 });
  // A network that is only just back is slow.
  await session.control('delay', { operation: 'get_featured_mascots', ms: 1200 });
  await tell(true);
  const tomorrow = await listSold();
  await waitFor(() => expect(listShown().sort()).toEqual(tomorrow));
});
