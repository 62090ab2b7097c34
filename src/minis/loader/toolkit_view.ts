import type { ScaledSize } from 'react-native';
import { VerticalTabBarWidth } from '@/constants/layout';
import { AnalyticsTracker } from '@/core/analytics';
import { appStore } from '@/core/store';
import { findTopicOfLink, getTopicSource, TOPIC_CONSTANTS } from '@/state/topic';

type Toolkit = typeof import('react-native');
type Members<Service> = { [Name in keyof Service]?: Service[Name] | undefined };

/** The same service with some of its members replaced. A view is handed out as it is. */
function viewOf<Service extends object>(
  service: Service & { _isProxy?: boolean },
  members: Members<Service>,
  areMethodsBound = true,
): Service {
  if (service._isProxy) return service;
  return new Proxy(service, {
    get(_, name) {
      if (name === '_isProxy') return true;
      if (Object.hasOwn(members, name)) return members[name as keyof Service];
      const member = Reflect.get(service, name);
      // Services keep private fields, which a view doesn't have.
      return areMethodsBound && typeof member === 'function' ? member.bind(service) : member;
    },
  });
}

/** On a window that lies, a mini has one of its two panels. */
const toPanel = <Size extends ScaledSize>(window: Size): Size =>
  window.width < window.height
    ? window
    : { ...window, width: window.width / 2 - VerticalTabBarWidth };

function recordLeaving(address: string): void {
  const [base, search] = address.split('?');
  const query = search ? `?${search}` : '';
  const topic = findTopicOfLink(appStore.getState(), address);
  const source = (topic && getTopicSource(topic)) ?? undefined;
  if (topic?.channel_id === TOPIC_CONSTANTS.podcastChannelId) {
    AnalyticsTracker.mini_leaveAppPodcast(base, query, source);
  } else if (topic?.channel_id === TOPIC_CONSTANTS.videoChannelId) {
    AnalyticsTracker.mini_leaveAppVideo(base, query, source);
  } else {
    AnalyticsTracker.mini_leaveApp(base, query);
  }
}

/** These serve the app alone. */
const OWN_MODULES = ['BrazeManager', 'KeyManager', 'ApplePayManager', 'BundleManager'];

/** React Native as minis get it. Its members are looked up when they are used: most are never needed. */
export function viewToolkit(toolkit: Toolkit): Toolkit {
  const members = {
    __esModule: true,
    useWindowDimensions: () => toPanel(toolkit.useWindowDimensions()),
    get Dimensions() {
      const { Dimensions } = toolkit;
      return viewOf(Dimensions, {
        get: (name) => (name === 'window' ? toPanel(Dimensions.get(name)) : Dimensions.get(name)),
        addEventListener: (type, listener) =>
          Dimensions.addEventListener(type, ({ window, screen }) =>
            listener({ window: toPanel(window), screen }),
          ),
      });
    },
    get Linking() {
      const { Linking } = toolkit;
      return viewOf(Linking, {
        openURL(address) {
          recordLeaving(address);
          return Linking.openURL(address);
        },
      });
    },
    get NativeModules() {
      const withheld = Object.fromEntries(OWN_MODULES.map((name) => [name, undefined]));
      return viewOf(toolkit.NativeModules, withheld);
    },
  };
  return viewOf(toolkit, members, false);
}
