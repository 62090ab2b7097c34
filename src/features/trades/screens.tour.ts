import type { Demo, TourSamples } from '@/navigation';
import { type TradeItem, toFaabItem, toTradeSelection } from '@/rules/trades';
import {
  filterLeagueIdTransactions,
  getLeagueDraftPicks,
  getLeaguePlayersStatus,
  getPicksAvailableToTradeForRoster,
  getTradableRostersData,
  type Transaction,
} from '@/state/league';
import type { tradeScreens } from './screens';

/** A trade of players, a pick and budget, with so many partners. */
async function compose({ loadLeague, dispatch, getState }: Demo, partners = 1) {
  const { leagueId, rosterId: myRosterId } = await loadLeague('The Long Haul');
  const rosterIds = getTradableRostersData(getState(), leagueId).tradableRosterIds.slice(
    0,
    partners,
  );
  const rosters = getState().league.rostersInLeagueMap[leagueId];
  const starterOf = (rosterId: number) => rosters[rosterId].starters![1];
  const [partnerId] = rosterIds;
  await dispatch(getLeagueDraftPicks(leagueId));
  const [{ picks }] = getPicksAvailableToTradeForRoster(
    getState(),
    leagueId,
    myRosterId,
    partnerId,
  );
  const [{ pickTradeFormat }] = picks;
  const items: TradeItem[] = [
    ...rosterIds.map(
      (from) => ({ kind: 'player', text: starterOf(from), from, to: myRosterId }) as const,
    ),
    { kind: 'player', text: starterOf(myRosterId), from: myRosterId, to: partnerId },
    { kind: 'pick', text: pickTradeFormat, from: myRosterId, to: partnerId },
    toFaabItem({ from: partnerId, to: myRosterId, amount: 12 }),
  ];
  const player = rosters[myRosterId].player_map![starterOf(myRosterId)];
  return {
    trade: { leagueId, myRosterId, rosterIds, ...toTradeSelection(items) },
    player,
    pickTradeFormat,
  };
}

const league = async (demo: Demo) => ({ leagueId: (await compose(demo)).trade.leagueId });

const sendFaab = (partners: number) => async (demo: Demo) => {
  const { leagueId, myRosterId, rosterIds } = (await compose(demo, partners)).trade;
  return {
    leagueId,
    rosterId: myRosterId,
    maxWaiver: 85,
    allOtherRosterIds: rosterIds,
    allOtherRosterIdsAlreadySent: rosterIds.slice(2),
    onSendFaab() {},
  };
};

/** The first of a league's trades that fits. */
const offer = (name: string, fits: (trade: Transaction) => boolean) => async (demo: Demo) => {
  const { leagueId } = await demo.loadLeague(name);
  const trades = filterLeagueIdTransactions(demo.getState(), leagueId).filter(
    ({ type }) => type === 'trade',
  );
  return { leagueId, transactionId: trades.find(fits)!.transaction_id };
};

export const tradeSamples = {
  TradeCenterTransactionScreen: {
    three: offer('The Long Haul', ({ roster_ids }) => roster_ids.length > 2),
    own: offer('The Long Haul', ({ draft_picks }) => !!draft_picks?.length),
    vote: offer('Sunday Supper Club', ({ status }) => status === 'pending'),
    review: offer('Finders Keepers', ({ status }) => status === 'pending'),
  },
  TradeCenterRostersScreen: league,
  TradeCenterPartnersScreen: league,
  TradeCenterPlayersScreen: {
    two: async (demo) => (await compose(demo)).trade,
    three: async (demo) => (await compose(demo, 2)).trade,
  },
  TradeCenterPreviewScreen: async (demo) => {
    const { myRosterId, ...trade } = (await compose(demo, 2)).trade;
    return { ...trade, rosterIds: [myRosterId, ...trade.rosterIds] };
  },
  TradeFaabModal: { two: sendFaab(1), four: sendFaab(3) },
  trade_select_roster: async (demo) => {
    const { trade, player } = await compose(demo, 2);
    const { leagueId, rosterIds: allOtherRosterIds } = trade;
    return { leagueId, player, allOtherRosterIds, onSelect() {} };
  },
  trade_interest: {
    player: async (demo) => {
      const { leagueId, rosterId } = await demo.loadLeague('The Long Haul');
      await demo.dispatch(getLeaguePlayersStatus(leagueId));
      const { leaguePlayersStatusMap, rostersInLeagueMap } = demo.getState().league;
      const own = Object.values(rostersInLeagueMap[leagueId][rosterId].player_map!);
      const liked = own.find(
        (one) => leaguePlayersStatusMap[leagueId]?.[one.player_id]?.metadata?.likes,
      );
      return { type: 'player', leagueId, player: liked ?? own[0] };
    },
    pick: async (demo) => {
      const { trade, pickTradeFormat } = await compose(demo);
      return { type: 'pick', leagueId: trade.leagueId, pickTradeFormat };
    },
  },
} satisfies TourSamples<typeof tradeScreens>;
