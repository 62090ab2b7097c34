import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withInfoPlist,
} from 'expo/config-plugins';
import { version } from './package.json';

// By the length of its version the app knows a build for tests, which takes its files from another host.
if (version.length > 8) {
  throw new Error(`"${version}" in package.json is too long for a release: 8 characters at most.`);
}

/** Grows with every version, as both stores demand: 101.16.0 is 101016000. */
const build = version.split('.').reduce((number, part) => number * 1000 + Number(part), 0);

/**
 * The site whose invitations and promotions open the app. The link service knows what each stands for;
 * without one they are better left to the browser.
 */
const linkHost = process.env.EXPO_PUBLIC_BRANCH_ADDRESS && process.env.EXPO_PUBLIC_WEB_DOMAIN;

const config: ExpoConfig = {
  name: 'Tavolen',
  slug: 'tavolen',
  version,
  scheme: ['vevoreruza', 'tavolen'],
  orientation: 'default',
  userInterfaceStyle: 'dark',
  backgroundColor: '#102131',
  icon: './src/assets/icon.png',
  android: {
    package: 'com.tavolen.app',
    versionCode: build,
    // Chats and leagues would go into the cloud, and come back after a sign-out, without the sign-in's key.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: './src/assets/adaptive_icon.png', backgroundColor: '#00c5b0' },
    // Without this file the phone gets no token for pushes.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    permissions: [
      // Voices reach a wireless headset, and go on while the phone is locked.
      'android.permission.BLUETOOTH_CONNECT',
      'android.permission.FOREGROUND_SERVICE',
      'android.permission.FOREGROUND_SERVICE_MICROPHONE',
      'android.permission.WAKE_LOCK',
    ],
    intentFilters: linkHost
      ? [
          {
            autoVerify: true,
            action: 'VIEW',
            category: ['BROWSABLE', 'DEFAULT'],
            data: ['/i/', '/promo/'].map((pathPrefix) => ({
              scheme: 'https',
              host: linkHost,
              pathPrefix,
            })),
          },
        ]
      : undefined,
    // The native template and libraries ask for these; the app neither draws over others nor reads files,
    // and a draft's voice chat shows nobody's screen.
    blockedPermissions: [
      'android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.WRITE_CONTACTS',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  ios: {
    bundleIdentifier: 'com.tavolen.app',
    buildNumber: String(build),
    supportsTablet: true,
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : undefined,
    // What the system tells the user when it asks; the plugins keep what stands here.
    infoPlist: {
      NSCameraUsageDescription: 'Take a photo of your ID to verify your identity.',
      NSContactsUsageDescription:
        'Your contacts are sent to Tavolen to find friends who play here, and listed so that you can invite the others.',
      NSFaceIDUsageDescription: 'Unlock your wallet with Face ID.',
      NSLocalNetworkUsageDescription: 'If you build a mini, it is loaded from your own computer.',
      NSLocationWhenInUseUsageDescription:
        'Contests for money are open only in some places. Your location shows whether you can enter them.',
      NSMicrophoneUsageDescription:
        'Record voice messages, and talk to your league while it drafts.',
      // The location library could read it, so the store wants a text. The app never asks.
      NSMotionUsageDescription: 'Tavolen doesn’t use your motion data.',
      NSPhotoLibraryAddUsageDescription: 'Save a picture that you share from Tavolen.',
      NSPhotoLibraryUsageDescription:
        'Choose photos and videos to post, to send in chats or to show as your picture.',
      NSUserTrackingUsageDescription:
        'Shows which ad brought you to Tavolen, so that we can tell which ads work.',
      // A draft's voice chat goes on while the phone is locked.
      UIBackgroundModes: ['audio'],
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/favicon.png' },
  plugins: [
    // Built for iOS 27 or later, an app without scenes ends at its start.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    // The window has the colour of the app's own first picture from the moment it opens.
    [
      'expo-splash-screen',
      { backgroundColor: '#102131', image: './src/assets/adaptive_icon.png', imageWidth: 288 },
    ],
    ['expo-audio', { enableBackgroundPlayback: false }],
    'expo-contacts',
    'expo-image-picker',
    'expo-local-authentication',
    [
      'expo-location',
      { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false },
    ],
    'expo-font',
    [
      'expo-notifications',
      {
        icon: './src/assets/notification_icon.png',
        color: '#00c5b0',
        sounds: ['./src/assets/sounds/alert.wav', './src/assets/sounds/push.wav'],
      },
    ],
    'expo-secure-store',
    'expo-sqlite',
    'expo-tracking-transparency',
    // The layouts run from left to right, from the very first start on.
    ['expo-localization', { supportsRTL: false }],
    './scripts/android_camera',
    './scripts/android_headphones',
    './scripts/android_intents',
    './scripts/android_voice',
    './scripts/local_cleartext',
  ],
  // The app itself decides when to look for an update; a build without this address never does.
  updates: {
    enabled: Boolean(process.env.UPDATES_URL),
    url: process.env.UPDATES_URL,
    checkAutomatically: 'ON_ERROR_RECOVERY',
    requestHeaders: { 'expo-channel-name': process.env.UPDATES_DEPLOYMENT_KEY ?? 'prod' },
  },
  runtimeVersion: { policy: 'appVersion' },
  // What a release says of itself when it is published as an update.
  extra: {
    update: {
      label: process.env.UPDATE_LABEL,
      isMandatory: process.env.UPDATE_IS_MANDATORY === 'true',
    },
  },
  experiments: { reactCompiler: true },
};

const ROOM = {
  // Android's key-value storage refuses every write once it is full, the sign-in's included. Its usual
  // 6 MB are soon taken up by the copies of a dozen leagues.
  AsyncStorage_db_size_in_MB: '64',
  // With the template's half of it, a release build runs out of memory.
  'org.gradle.jvmargs': '-Xmx4096m -XX:MaxMetaspaceSize=1024m',
};

const withRoom = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin<ExpoConfig>(
  Object.entries(ROOM).map(([propName, size]) => ({ propName, propValueGetter: () => size })),
  'withRoom',
);

/**
 * Android draws the window anew, and drops all that is half done, after each change that isn't named
 * here: another text size, and a keyboard that is connected.
 */
const withLastingWindow = (unfinished: ExpoConfig): ExpoConfig =>
  withAndroidManifest(unfinished, (project) => {
    const { $: window } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const changes = window['android:configChanges']?.split('|') ?? [];
    window['android:configChanges'] = [...new Set([...changes, 'fontScale', 'navigation'])].join(
      '|',
    );
    return project;
  });

/** Since Android 15 a view fits its text by another measure than the toolkit, and may cut its end off. */
const withWholeTexts = (unfinished: ExpoConfig): ExpoConfig =>
  withAndroidStyles(unfinished, (project) => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return project;
  });

/** The library behind background pushes claims more than the app does there, and reviewers ask what for. */
const withoutBackgroundFetch = (unfinished: ExpoConfig): ExpoConfig =>
  withInfoPlist(unfinished, (project) => {
    const modes = project.modResults.UIBackgroundModes ?? [];
    project.modResults.UIBackgroundModes = modes.filter((mode) => mode !== 'fetch');
    return project;
  });

export default withoutBackgroundFetch(withWholeTexts(withLastingWindow(withRoom(config))));
