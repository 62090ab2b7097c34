import { openGlobalModal } from '@/core/message_bus';
import { appStore } from '@/core/store';
import {
  hasLeft,
  navigateFromOutside,
  openLeftPanel,
  type RouteName,
  type TabName,
} from '@/navigation';
import { getMiniLeagueId } from '../context/fields';
import type { MiniActions } from '../sdk/types';

type Params = Record<string, unknown>;

/** Nobody knows what a mini sends along. */
const open = (screen: RouteName, params?: Params, tab?: TabName) =>
  navigateFromOutside<string>(screen, params, tab);

/** The league that is named, or else the list of leagues. */
function openLeague(params: Params): void {
  if (params.leagueId) open('LeaguesDetailScreen:Screen', params, 'FantasyTab');
  else open('LeaguesIndexScreen', {}, 'FantasyTab');
}

/** Above the league's trades, to which its cross then leads back. */
const openTradeCenter = (screen: RouteName) => (params: Params) => {
  openLeague({ ...params, deepLinkTabKey: 'players', deepLinkSubTabKey: 'trade' });
  // Without its teams there is nothing to put together.
  if (
    screen === 'TradeCenterPlayersScreen' &&
    !(params.leagueId && Array.isArray(params.rosterIds))
  )
    return;
  // The way to the league closes what lies over it, and may ask about something unsent there.
  setTimeout(async () => (await hasLeft()) && open(screen, params), 1);
};

/** Of what a mini sends along, a screen gets only these fields, and only texts and numbers. */
const pick = (params: Params, fields: readonly string[]): Params =>
  Object.fromEntries(
    fields
      .map((field) => [field, params[field]])
      .filter(([, value]) => typeof value === 'string' || typeof value === 'number'),
  );

const openIn =
  (tab: TabName, screen: RouteName, ...fields: string[]) =>
  (params: Params) =>
    open(screen, pick(params, fields), tab);

const GAME = ['sport', 'seasonType', 'season', 'gameId', 'week', 'date'];

const DESTINATIONS = new Map<string, (params: Params) => unknown>([
  ['LeftDrawer', () => openLeftPanel()],
  ['LeaguesIndexScreen', openLeague],
  ['LeaguesDetailScreen', () => openLeague({ leagueId: getMiniLeagueId(appStore.getState()) })],
  ['ScoreIndexScreen', openIn('ScoresTab', 'ScoreIndexScreen')],
  ['ScoreDetailScreen', openIn('ScoresTab', 'ScoreDetailScreen', ...GAME)],
  ['PicksIndexScreen', openIn('PicksTab', 'PicksIndexScreen')],
  ['FeedIndexScreen', openIn('FeedTab', 'FeedIndexScreen')],
  [
    'WebviewScreen',
    (params) => {
      open('FeedTab');
      open('WebviewScreen', pick(params, ['url', 'title']));
    },
  ],
  ['ManageChannelsScreen', openIn('FeedTab', 'ManageChannelsScreen')],
  ['MinisIndexScreen', openIn('MinisTab', 'MinisIndexScreen')],
  ['TradeCenterTransactionScreen', openTradeCenter('TradeCenterTransactionScreen')],
  ['TradeCenterPlayersScreen', openTradeCenter('TradeCenterPlayersScreen')],
  [
    'PlayerPopupScreen',
    (params) =>
      params.playerId &&
      openGlobalModal({ modal: 'player', modalPosition: 'bottom', modalParams: params as never }),
  ],
]);

const openForMini: MiniActions['navigate'] = (screen, params) =>
  DESTINATIONS.get(screen)?.({ ...params });

/** Opens the screens that minis may lead to. Any other name does nothing. */
export const useMiniNavigation = () => openForMini;
