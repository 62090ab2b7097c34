import type { ById } from '@/utils/records';
import { parsePickTrade } from '../league';
import { parseBudgetTransfer } from './budget_transfers';
import type { MembersById, RostersById } from './owner_name';
import { listSide, type TradeItem, type TradeSide } from './selection';

interface Announced {
  leagueId: string;
  transactionId: string;
  rosterIds: readonly number[];
  items: readonly TradeItem[];
  rosters: RostersById;
  members: MembersById;
  playersMap: ById<object>;
}

/** An offer as a card in a conversation. It holds all it shows, for the league may not be loaded. */
export function createTradeDmAttachment(trade: Announced) {
  const { rosterIds, items, rosters, members = {}, playersMap } = trade;
  const ownerOf = (rosterId: number) => rosters?.[rosterId]?.owner_id;

  const describe = (rosterId: number, side: TradeSide) => {
    // Between two teams, what one gives is what the other receives.
    const moved = side === 'drop' && rosterIds.length <= 2 ? [] : listSide(items, rosterId, side);
    const textsOf = (kind: TradeItem['kind']) =>
      moved.filter((item) => item.kind === kind).map(({ text }) => text);
    return {
      players: textsOf('player').flatMap((id) => playersMap[id] ?? []),
      picks: textsOf('pick')
        .flatMap((text) => parsePickTrade(text) ?? [])
        .map((pick) => ({
          roster_id: `${pick.roster_id}`,
          season: pick.season,
          round: `${pick.round}`,
          owner_id: ownerOf(pick.to),
          previous_owner_id: ownerOf(pick.from),
          original_owner_id: ownerOf(pick.roster_id),
        })),
      budget: textsOf('faab').map((text) => ({ amount: `${parseBudgetTransfer(text)?.amount}` })),
    };
  };

  const entries = rosterIds.map((rosterId) => {
    const [added, dropped] = [describe(rosterId, 'add'), describe(rosterId, 'drop')];
    const entry = {
      adds: added.players,
      drops: dropped.players,
      added_picks: added.picks,
      dropped_picks: dropped.picks,
      added_budget: added.budget,
      dropped_budget: dropped.budget,
      status: 'proposed',
      user: members[ownerOf(rosterId) ?? ''],
    };
    return [rosterId, entry];
  });

  return {
    type: 'trade_dm' as const,
    data: {
      status: 'proposed',
      transactions_by_roster: JSON.stringify(Object.fromEntries(entries)),
      transaction_id: trade.transactionId,
      league_id: trade.leagueId,
      users_in_league_map: JSON.stringify(members),
    },
  };
}
