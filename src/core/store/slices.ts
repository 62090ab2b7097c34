/** How a slice is kept on the device between two starts. */
export type Persistence =
  'encrypted' | 'whole' | 'memory' | { only: string[] } | { allBut: string[] };

/**
 * Whose a slice is. The account's is emptied at sign-out, but for the fields named as the device's.
 * The device's stays for the next user, and must hold nothing that tells of the last one.
 */
export type Owner = 'account' | 'device' | { accountBut: string[] };

const only = (...fields: string[]) => ({ only: fields });
const allBut = (...fields: string[]) => ({ allBut: fields });
const accountBut = (...fields: string[]) => ({ accountBut: fields });

/** Every slice of the store, under the key that the device keeps it by. */
export const SLICES = {
  audio: ['device', 'whole'],
  auth: [accountBut('device'), 'encrypted'],
  bootstrap: ['account', 'whole'],
  branch: ['account', 'memory'],
  breadcrumb: ['account', 'memory'],
  channel: ['account', allBut('justJoinedChannelsMap')],
  comment: ['account', 'whole'],
  contact: ['account', 'memory'],
  dailyDrafts: [
    'account',
    only(
      'hideRequirements',
      'hideLeftPanelTooltip',
      'hideLeftPanelPromo',
      'bonusPoolTutorialComplete',
      'lastVoidedEntryId',
      'hideHowToPlay',
      'hasPlacedContest',
    ),
  ],
  debug: ['device', 'whole'],
  device: ['device', 'memory'],
  dfs: [
    'account',
    only(
      'myParlayIds',
      'inviteCode',
      'parlaysMap',
      'squadParlayIds',
      'initialPromoData',
      'giveGetReferralCountLastViewed',
      'hasSeenPromoLineMap',
    ),
  ],
  dm: ['account', 'memory'],
  draft: ['account', 'memory'],
  error: ['account', 'memory'],
  event: ['account', 'memory'],
  friend: ['account', 'whole'],
  // GIFs exist on the device only, so they wait there for their user: its reducer forgets them when
  // somebody else signs in.
  giphy: ['device', 'whole'],
  hero: ['device', 'whole'],
  iap: ['account', 'whole'],
  inbox: ['account', 'memory'],
  invite: ['account', 'memory'],
  league: ['account', 'memory'],
  leagueImport: ['account', 'memory'],
  legal: ['account', 'memory'],
  localData: ['account', 'whole'],
  localPreference: ['account', 'whole'],
  location: [accountBut('hasPermission', 'proxiedLocation'), 'whole'],
  lol: ['account', 'memory'],
  matchmaking: ['account', 'memory'],
  merch: ['account', 'whole'],
  mini: [
    accountBut('useTestCDN'),
    only(
      'approvedEntitlements',
      'overlayVisible',
      'savedMinis',
      'viewedMiniVersions',
      'useTestCDN',
    ),
  ],
  misc: ['device', 'whole'],
  nativeNav: ['account', 'whole'],
  // Its reducer forgets whatever is kept by league, player or message, of which each map is a row.
  nativePopup: ['device', 'whole'],
  nativeUI: ['account', 'memory'],
  network: ['device', 'whole'],
  notification: [accountBut('pushToken', 'userId'), 'whole'],
  // Tutorials are not shown twice on a device.
  onboarding: [
    accountBut(
      'isShowManageChannelsBanner',
      'hasViewedNbaOnboarding',
      'hasViewedLcsTutorial',
      'hasClosedLcsPromo',
      'hasViewedLcsUserPreferences',
      'hasCompletedDemoDraft',
      'hasCompletedLolPostDraftOnboarding',
      'scoreTutorialStep',
      'nbaScoreTutorialStep',
      'onboardingInstallParams',
      'onboardingInstallDefaultTab',
    ),
    allBut('onboardingInstallDefaultTab'),
  ],
  player: ['device', 'memory'],
  poll: ['account', 'memory'],
  preference: ['device', 'memory'],
  presence: ['account', 'whole'],
  profile: ['account', 'memory'],
  reactions: ['account', 'memory'],
  readReceipt: ['account', 'whole'],
  request: ['account', 'whole'],
  responsibleGaming: ['account', 'memory'],
  role: ['account', 'memory'],
  score: ['device', 'memory'],
  search: ['account', 'whole'],
  sharedNavParams: ['account', 'memory'],
  signUp: ['account', 'memory'],
  sportInfo: ['account', 'whole'],
  sticker: ['account', 'whole'],
  subscription: ['account', 'whole'],
  syncRoster: ['account', 'whole'],
  team: ['account', 'whole'],
  timestamp: ['account', allBut('temporaryStoreTimestamps', 'temporaryEtags')],
  topic: ['account', 'memory'],
  ui: [accountBut('devMode'), only('typedTexts')],
  user: ['account', 'whole'],
  voiceChat: ['account', 'memory'],
  wallet: ['account', only('biometricsEnabled', 'hasPressedInstantBankTransfer')],
  watchlist: ['account', 'whole'],
} satisfies Record<string, [Owner, Persistence]>;

export type SliceKey = keyof typeof SLICES;
