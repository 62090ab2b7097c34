import { render, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getRecordedEvents } from '@/platform/analytics';
import { localNotifications } from '@/platform/push';
import { login } from '@/state/auth';
import { connectApiToSession } from '@/state/connect_api';
import { countBadge } from '@/state/notification';
import { type DemoSandbox, startDemoSandbox } from '@/test/demo_session';
import { wrapper } from '@/test/wrapper';
import { BaseAuthView } from './base_auth_view';

const { dispatch, getState } = appStore;

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSandbox();
  connectApiToSession();
  await dispatch(login('ada', 'touchdown1'));
});
afterAll(() => demo.stop());

it('reports what the first load brings, and then hears the user’s topics', async () => {
  const setBadge = jest.spyOn(localNotifications, 'setBadgeCount');
  const { unmount } = render(<BaseAuthView isLoggedInOnAppLaunch={false}>{null}</BaseAuthView>, {
    wrapper,
  });
  const userId = getState().auth.user?.user_id ?? '';

  await waitFor(() => {
    const told = getRecordedEvents().find(({ properties }) => properties.num_leagues);
    expect(told?.properties.num_leagues).toMatchObject({ nfl: { total: expect.any(Number) } });
    expect(setBadge).toHaveBeenCalledWith(countBadge(getState().auth.user?.notifications));
    expect(getState().presence.presenceUserIds).toHaveProperty([userId]);
  });

  const { world } = demo.sandbox;
  await waitFor(() => {
    world.publish(`user:${userId}`, 'user_updated', 'text' as never);
    world.publish(`user:${userId}`, 'mention', { message_id: '1' });
    world.publish(`user:${userId}`, 'currencies_updated', { USD: 12 });
    expect(getState().wallet.currencies).toEqual({ USD: 12 });
  });
  expect(getState().auth.user).not.toHaveProperty('0');
  expect(getState().inbox.mentions).toEqual([]);
  unmount();
});
