/**
 * What a build is given from outside. The bundler replaces each `process.env.EXPO_PUBLIC_…` by its
 * value, which only works where the name stands written out. The values given here are harmless
 * placeholders: a deployment supplies its own.
 */
export const buildSettings = {
  /** Names the environment to start in; without it the page's host decides. */
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT,
  /** Has the sandbox on this machine play every environment, under that environment's name. */
  areAllEnvironmentsLocal: process.env.EXPO_PUBLIC_ALL_ENVIRONMENTS_LOCAL === 'true',
  /** Six digits from 1 to 9. Without them the developer screen stays locked. */
  developerCode: process.env.EXPO_PUBLIC_DEVELOPER_CODE,
  /** "web" for a build that is served by the platform's own web hosts. */
  platform: process.env.EXPO_PUBLIC_PLATFORM ?? 'phone',
  /** Whether the build records how long its screens take. */
  logsPerformance: process.env.EXPO_PUBLIC_LOG_PERFORMANCE === 'true',

  /** When this year's brackets open, by the clocks of the American west coast. */
  bracketsOpenAt: process.env.EXPO_PUBLIC_BRACKETS_OPEN_AT ?? '2021/03/14 21:00:00',

  domains: {
    app: process.env.EXPO_PUBLIC_APP_DOMAIN ?? 'app.tavolen.example',
    mainWeb: process.env.EXPO_PUBLIC_WEB_DOMAIN ?? 'tavolen.example',
    staging: process.env.EXPO_PUBLIC_STAGING_DOMAIN ?? 'staging.tavolen.example',
    developer: process.env.EXPO_PUBLIC_DEVELOPER_DOMAIN ?? 'dev.tavolen.example',
    bot: process.env.EXPO_PUBLIC_BOT_DOMAIN ?? 'bot.tavolen.example',
    chat: process.env.EXPO_PUBLIC_CHAT_DOMAIN ?? 'chat.tavolen.example',
  },
  assetUrl: process.env.EXPO_PUBLIC_ASSET_URL ?? 'https://content.tavolen.example',
  testAssetUrl: process.env.EXPO_PUBLIC_TEST_ASSET_URL ?? 'https://test-content.tavolen.example',

  /** Where crash reports go: https://<key>@<host>/<project>. Without an address none are sent. */
  crashReports: {
    release: process.env.EXPO_PUBLIC_CRASH_REPORTS_ADDRESS,
    test: process.env.EXPO_PUBLIC_TEST_CRASH_REPORTS_ADDRESS,
  },
  /** Where each outside service listens. One without an address or without a key is told nothing. */
  serviceAddresses: {
    amplitude: process.env.EXPO_PUBLIC_AMPLITUDE_ADDRESS,
    firebase: process.env.EXPO_PUBLIC_FIREBASE_ADDRESS,
    facebook: process.env.EXPO_PUBLIC_FACEBOOK_ADDRESS,
    branch: process.env.EXPO_PUBLIC_BRANCH_ADDRESS,
    singular: process.env.EXPO_PUBLIC_SINGULAR_ADDRESS,
    braze: process.env.EXPO_PUBLIC_BRAZE_ADDRESS,
    logRocket: process.env.EXPO_PUBLIC_LOG_ROCKET_ADDRESS,
    intercom: process.env.EXPO_PUBLIC_INTERCOM_ADDRESS,
  },
  firebaseKey: process.env.EXPO_PUBLIC_FIREBASE_KEY ?? '',
  facebookKey: process.env.EXPO_PUBLIC_FACEBOOK_KEY ?? '',
  brazeKey: process.env.EXPO_PUBLIC_BRAZE_KEY ?? '',
  /** The number that the app has in the App Store. */
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',
  /** Answers `{ results: [{ version }] }` with the version that the store publishes. */
  storeLookupUrl: process.env.EXPO_PUBLIC_STORE_LOOKUP_URL,
  /** Of the update service: "android", "android-lite", … → "prod", "staging", "development" → key. */
  deploymentKeys: JSON.parse(process.env.EXPO_PUBLIC_DEPLOYMENT_KEYS ?? '{}') as Partial<
    Record<string, Partial<Record<string, string>>>
  >,

  googlePlaces: {
    key: process.env.EXPO_PUBLIC_GOOGLE_PLACES_KEY ?? '',
    placesUrl: process.env.EXPO_PUBLIC_PLACES_URL ?? 'https://maps.googleapis.com/maps/api/place',
    geocodeUrl:
      process.env.EXPO_PUBLIC_GEOCODE_URL ?? 'https://maps.googleapis.com/maps/api/geocode/json',
    geolocateUrl:
      process.env.EXPO_PUBLIC_GEOLOCATE_URL ??
      'https://www.googleapis.com/geolocation/v1/geolocate',
  },
  /** Without an address GIFs are asked of the platform's own API, as the sandbox plays them. */
  gifService: {
    url: process.env.EXPO_PUBLIC_GIF_SERVICE_URL,
    key: process.env.EXPO_PUBLIC_GIF_SERVICE_KEY ?? '',
  },
  /** The public video site: every link to it gets a video's card. */
  videoSiteHost: process.env.EXPO_PUBLIC_VIDEO_SITE_HOST ?? 'youtube.com',

  /** Without an address, positions are only geocoded. */
  locationVerification: {
    url: process.env.EXPO_PUBLIC_LOCATION_VERIFICATION_URL,
    key: process.env.EXPO_PUBLIC_LOCATION_VERIFICATION_KEY ?? '',
  },
  /** Reads identity documents. Without an address nobody is asked for one. */
  documentScanUrl: process.env.EXPO_PUBLIC_DOCUMENT_SCAN_URL,
  /** Each tells whoever asks his public address: two as `{ ip }`, the last as a bare text. */
  addressEchoes: [
    process.env.EXPO_PUBLIC_ADDRESS_ECHO_1 ?? 'https://address-1.tavolen.example/?format=json',
    process.env.EXPO_PUBLIC_ADDRESS_ECHO_2 ?? 'https://address-2.tavolen.example/json',
    process.env.EXPO_PUBLIC_ADDRESS_ECHO_3 ?? 'https://address-3.tavolen.example/',
  ],
  /** Where people write to about their money. */
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@tavolen.example',
  textDetection: {
    url:
      process.env.EXPO_PUBLIC_TEXT_DETECTION_URL ??
      'https://vision.googleapis.com/v1/images:annotate',
    key: process.env.EXPO_PUBLIC_TEXT_DETECTION_KEY ?? '',
    iosKey: process.env.EXPO_PUBLIC_TEXT_DETECTION_IOS_KEY ?? '',
  },
  voiceChat: {
    /** Of the service that carries the voices of phones. */
    appId: process.env.EXPO_PUBLIC_VOICE_CHAT_APP_ID ?? '',
    /** Tells browsers how the other's network sees them; without one they talk within a network. */
    browserHelper: process.env.EXPO_PUBLIC_VOICE_CHAT_STUN_URL,
  },
  intercomAppId: process.env.EXPO_PUBLIC_INTERCOM_APP_ID ?? '',
  stripeImage: process.env.EXPO_PUBLIC_STRIPE_IMAGE ?? '',
  singular: {
    key: process.env.EXPO_PUBLIC_SINGULAR_KEY ?? '',
    secret: process.env.EXPO_PUBLIC_SINGULAR_SECRET ?? '',
  },
  recaptchaScriptUrl:
    process.env.EXPO_PUBLIC_RECAPTCHA_SCRIPT_URL ?? 'https://www.google.com/recaptcha/api.js',
  recaptchaSiteKeys: {
    production: [
      process.env.EXPO_PUBLIC_RECAPTCHA_KEY_1 ?? '',
      process.env.EXPO_PUBLIC_RECAPTCHA_KEY_2 ?? '',
    ],
    test: [
      process.env.EXPO_PUBLIC_TEST_RECAPTCHA_KEY_1 ?? '',
      process.env.EXPO_PUBLIC_TEST_RECAPTCHA_KEY_2 ?? '',
    ],
  },
  serviceKeys: {
    production: {
      stripe: process.env.EXPO_PUBLIC_STRIPE_KEY ?? '',
      branch: process.env.EXPO_PUBLIC_BRANCH_KEY ?? '',
      amplitude: process.env.EXPO_PUBLIC_AMPLITUDE_KEY ?? '',
      logRocket: process.env.EXPO_PUBLIC_LOG_ROCKET_KEY ?? '',
      socure: process.env.EXPO_PUBLIC_SOCURE_KEY ?? '',
    },
    test: {
      stripe: process.env.EXPO_PUBLIC_TEST_STRIPE_KEY ?? '',
      branch: process.env.EXPO_PUBLIC_TEST_BRANCH_KEY ?? '',
      amplitude: process.env.EXPO_PUBLIC_TEST_AMPLITUDE_KEY ?? '',
      logRocket: process.env.EXPO_PUBLIC_TEST_LOG_ROCKET_KEY ?? '',
      socure: process.env.EXPO_PUBLIC_TEST_SOCURE_KEY ?? '',
    },
  },
};
