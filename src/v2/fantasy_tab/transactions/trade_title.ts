import { KEYS, localize } from '@/core/localisation';
import type { RootState } from '@/core/store';
import { getOwnerName } from '@/rules/trades';
import type { Transaction } from '@/state/league';

/** A trade in one line: as the league sees it, or as one of its teams does. */
export function getTradeTitle({ league }: RootState, trade: Transaction, forRosterId?: number) {
  const { league_id: leagueId, roster_ids: rosterIds, creator } = trade;
  const rosters = league.rostersInLeagueMap[leagueId];
  const members = league.usersInLeagueMap[leagueId];
  const word = (view: 'trade' | 'proposal' | 'tradeOffer', player: string) =>
    localize(KEYS.leagueTransactions[view][rosterIds.length > 2 ? 'multi' : 'single'], {
      count: rosterIds.length,
      player,
    });
  const owners = rosterIds
    .filter((id) => id !== forRosterId)
    .map((id) => getOwnerName(id, rosters, members))
    .join(', ');

  if (!forRosterId) return word('trade', owners);
  const { owner_id: ownerId, co_owners: coOwners } = rosters?.[forRosterId] ?? {};
  return creator === ownerId || coOwners?.includes(creator)
    ? word('proposal', owners)
    : word('tradeOffer', members?.[creator]?.display_name || owners);
}
