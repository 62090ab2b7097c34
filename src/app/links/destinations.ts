import type { RouteName, Routes } from '@/navigation';
import type { LinkQuery, OwnLink } from './own_link';

type Destination = { [Name in RouteName]: [Name, Routes[Name]] }[RouteName];

const STRAIGHT_TO_WALLET = { showCloseIcon: true, directNavigateToScreen: true };
const PICKS = 'PicksIndexScreen:Screen';

function readLines(query: LinkQuery) {
  return Object.entries(query)
    .filter(([name]) => /^line\d+$/.test(name))
    .map(([, line = '']) => line.split('__'))
    .filter((parts) => parts.length === 4)
    .map(([sport, playerId, wagerType, outcome]) => ({ sport, playerId, wagerType, outcome }));
}

/** A name that is not encoded correctly is no reason to lose the entry. */
function decode(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

const DESTINATIONS: Record<string, (query: LinkQuery) => Destination> = {
  'wallet/deposit_return_redirect': (query) => [
    'WalletDepositReturnRedirectScreen',
    {
      ...STRAIGHT_TO_WALLET,
      transactionId: query.PPP_TransactionID,
      paymentAction: 'deposit',
      paymentOptionType: 'nuvei',
    },
  ],
  'wallet/deposit': () => ['WalletDepositScreen', STRAIGHT_TO_WALLET],
  picks: ({ sport }) => [PICKS, { deepLinkSport: sport }],
  'picks/entry': (query) => [
    PICKS,
    { deepLinkLines: readLines(query), deepLinkEntryName: decode(query.entry_name) },
  ],
  mini: ({ miniId = '' }) => ['ViewMini', { miniId, source: 'deep_link' }],
  'fantasy/nba': () => ['CreateNbaLeagueScreen', { showClose: true }],
  'fantasy/nfl': () => ['CreateFootballLeagueScreen', { showClose: true }],
  'fantasy/bracket': () => ['CreateCbbScreen', { showClose: true }],
};

/** The screen that a link of the app's own scheme opens, with its params. */
export const findDestination = ({ path, query }: OwnLink): Destination | undefined =>
  Object.hasOwn(DESTINATIONS, path) ? DESTINATIONS[path](query) : undefined;

/** Anybody can write a campaign's link: it opens only what needs no params and changes nothing. */
const CAMPAIGN_SCREENS: string[] = [
  'FantasyTab',
  'ScoresTab',
  'PicksTab',
  'FeedTab',
  'MinisTab',
  'LeaguesIndexScreen',
  'CreateFantasyModal',
  'DraftboardListScreen',
  'NotificationsModal',
  'ProfileScreen',
  'InviteFriendsScreen',
  'AccountSettingsNotificationScreen',
  'WalletDepositScreen',
] satisfies RouteName[];

export const isCampaignScreen = (name: string) => CAMPAIGN_SCREENS.includes(name);
