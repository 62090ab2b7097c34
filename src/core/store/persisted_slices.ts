/** How a slice is kept on the device between two starts. */
export type Persistence =
  { kind: 'encrypted' | 'whole' | 'memory' } | { kind: 'only' | 'allBut'; fields: string[] };

/**
 * Splits at any white space, line breaks included, so a list may run over several lines: ' audio
 * hero ' gives `audio` and `hero`, each with the same kind. Without `trim` the outer blanks would
 * add an empty key.
 */
const slices = (kind: 'whole' | 'memory', keys: string) =>
  Object.fromEntries(
    keys
      .trim()
      .split(/\s+/)
      .map((key) => [key, { kind }]),
  );

const only = (...fields: string[]): Persistence => ({ kind: 'only', fields });
/**
 * A field added to such a slice later is kept unless it is named here, whereas with `only` it is
 * lost at the next start until it is listed.
 */
const allBut = (...fields: string[]): Persistence => ({ kind: 'allBut', fields });

/**
 * `wrapReducer` looks each key up here; a slice without an entry is logged and not registered. A
 * key named twice takes the later entry, so the memory list at the end would win.
 */
export const PERSISTENCE: Readonly<Record<string, Persistence>> = {
  auth: { kind: 'encrypted' },
  ...slices(
    'whole',
    `audio bootstrap comment debug floaties friend giphy hero iap localData localPreference location
     merch misc nativeNav nativePopup network notification presence readReceipt request search share
     sportInfo sticker subscription syncRoster team user watchlist`,
  ),
  onboarding: allBut('onboardingInstallDefaultTab'),
  channel: allBut('justJoinedChannelsMap'),
  timestamp: allBut('temporaryStoreTimestamps', 'temporaryEtags'),
  mini: only('approvedEntitlements', 'overlayVisible', 'viewedMiniVersions', 'useTestCDN'),
  dfs: only(
    'myParlayIds',
    'inviteCode',
    'parlaysMap',
    'squadParlayIds',
    'initialPromoData',
    'giveGetReferralCountLastViewed',
    'hasSeenPromoLineMap',
  ),
  wallet: only('biometricsEnabled', 'hasPressedInstantBankTransfer'),
  dailyDrafts: only(
    'hideRequirements',
    'hideLeftPanelTooltip',
    'hideLeftPanelPromo',
    'bonusPoolTutorialComplete',
    'lastVoidedEntryId',
    'hideHowToPlay',
    'hasPlacedContest',
  ),
  ...slices(
    'memory',
    `league branch breadcrumb contact device dm draft error event inbox invite leagueImport legal lol
     matchmaking nativeUI player poll preference profile reactions responsibleGaming role score
     signUp topic ui voiceChat upload sharedNavParams`,
  ),
};
