/*
 * Checks React Native as minis get it: window sizes cut to a panel, links recorded as they open,
 * and native modules withheld. The spies sit on the real toolkit and still take effect, since the
 * view looks its members up at each use.
 */
import * as ReactNative from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { appStore } from '@/core/store';
import { TOPIC_CONSTANTS } from '@/state/topic';
import { liveSession } from '@/test/live_session';
import { viewToolkit } from './toolkit_view';

liveSession();

const toolkit = viewToolkit(ReactNative);

// A window no narrower than it is high gives half its width less the tab bar: 1024 / 2 - 68 = 444
// and 800 / 2 - 68 = 332, so a square counts as lying.
it.each([
  [1024, 768, 444],
  [768, 1024, 768],
  [800, 800, 332],
])('shows a mini its panel of a window of %i by %i', (width, height, shown) => {
  jest
    .spyOn(ReactNative.Dimensions, 'get')
    .mockReturnValue({ width, height, scale: 1, fontScale: 1 });
  expect(toolkit.Dimensions.get('window')).toMatchObject({ width: shown, height });
  expect(toolkit.Dimensions.get('screen')).toMatchObject({ width, height });
});

it('records where a mini leads to, and opens the whole address', async () => {
  const open = jest.spyOn(ReactNative.Linking, 'openURL').mockResolvedValue(true);
  const leave = jest.spyOn(AnalyticsTracker, 'mini_leaveApp').mockImplementation();
  const leaveToPodcast = jest.spyOn(AnalyticsTracker, 'mini_leaveAppPodcast').mockImplementation();

  expect(await toolkit.Linking.openURL('https://a.example/b?c=1?d')).toBe(true);
  expect(open).toHaveBeenCalledWith('https://a.example/b?c=1?d');
  // The address is split at each question mark and the first two parts are recorded, so "?d" is
  // missing here but not from the opened address.
  expect(leave).toHaveBeenCalledWith('https://a.example/b', '?c=1');

  const url = 'https://podcasts.example/long-snap';
  const podcast = {
    topic_id: '9',
    channel_id: TOPIC_CONSTANTS.podcastChannelId,
    title_map: { link: { type: 'url', data: { url, podcast: { name: 'The Long Snap' } } } },
  };
  const state = appStore.getState();
  const topic = { ...state.topic, topicsMap: { 9: podcast } } as unknown as typeof state.topic;
  // The link now belongs to a topic of the podcast channel, which selects the podcast event.
  jest.spyOn(appStore, 'getState').mockReturnValue({ ...state, topic });
  await toolkit.Linking.openURL(url);
  expect(leaveToPodcast).toHaveBeenCalledWith(url, '', 'thelongsnap');
});

it("hides the app's own native modules", () => {
  const modules = ReactNative.NativeModules as Record<string, object>;
  Object.assign(modules, { KeyManager: {}, Vibration: {} });
  expect(toolkit.NativeModules.KeyManager).toBeUndefined();
  expect(toolkit.NativeModules.Vibration).toBe(modules.Vibration);
  // A view given to viewToolkit comes back as the same object, so wrappers don't pile up.
  expect(viewToolkit(toolkit)).toBe(toolkit);
});
