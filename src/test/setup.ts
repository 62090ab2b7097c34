/*
 * Swaps modules that need a device for forms that run under Node: memory, the browser's versions,
 * or objects that do nothing. Jest lifts the `jest.mock` calls above the imports and runs a
 * factory when its module is first required. That is why the factories call `require` themselves
 * instead of using imported names.
 */
import 'react-native-gesture-handler/jestSetup';
import './lighter_react';

// The preset plays Expo Go, where the app is what it was built as.
process.env.EXPO_PUBLIC_APP_VERSION = '101.0.0';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);

jest.mock('expo-secure-store', () => {
  // The map belongs to the factory, so a fresh module registry starts with no secrets. A key that
  // was never set reads as null.
  const texts = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => texts.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void texts.set(key, text),
  };
});

jest.mock('@/platform/local_database', () => require('./memory_database'));

jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  // Whatever algorithm is named, the hash is SHA-256. Node's Buffer can be a slice of a larger
  // shared block, so the bytes are copied first: `.buffer` is then exactly the 32 bytes of the
  // digest.
  digest: async (_algorithm: string, data: Uint8Array) =>
    new Uint8Array(require('node:crypto').createHash('sha256').update(data).digest()).buffer,
  getRandomBytes: (count: number) => new Uint8Array(require('node:crypto').randomBytes(count)),
}));

// Their browser forms answer what a test has them `pretend`.
jest.mock('@/platform/position', () => require('@/platform/position.web'));
jest.mock('@/platform/biometrics', () => require('@/platform/biometrics.web'));
jest.mock('@/platform/last_launch', () => require('@/platform/last_launch.web'));
jest.mock('@/platform/updates/service', () => require('@/platform/updates/service.web'));
jest.mock('@/platform/contacts', () => require('@/platform/contacts.web'));
jest.mock('@/platform/screenshots', () => require('@/platform/screenshots.web'));
jest.mock('@/platform/share', () => require('@/platform/share.web'));
jest.mock('@/platform/document_camera', () => require('@/platform/document_camera.web'));
jest.mock('@/platform/permissions', () => require('@/platform/permissions.web'));

// The stand-in for native views knows no commands, and a ripple sends one at each touch.
jest.mock('react-native/Libraries/Components/Pressable/useAndroidRippleForView', () => () => null);

// The browser's form plays the device: tests steer it through its `pushDevice`.
jest.mock('@/platform/push/services', () => require('@/platform/push/services.web'));

// The player claims to be loaded from the start, and its methods do nothing. Listeners are
// dropped, so code that waits for a playback event won't get one.
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({
    isLoaded: true,
    addListener() {},
    play() {},
    pause() {},
    seekTo() {},
    remove() {},
    release() {},
  }),
}));

// All callers share one player, which stays the same object from one drawing to the next. Calls of
// `play` therefore add up across views until the mock is cleared.
jest.mock('expo-video', () => {
  const player = { play: jest.fn() };
  return { useVideoPlayer: () => player, VideoView: 'VideoView' };
});

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

// The library's mock has its replacements under `default`, while a factory has to return the
// module itself.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// The loader fetches the real library with `jest.requireActual`; a plain `require` there would
// lead back to this mock.
jest.mock('@testing-library/react-native', () => require('./testing_library').loadTestingLibrary());

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
