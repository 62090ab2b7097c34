import { getOwnerName, type MembersById, type RostersById } from '@/rules/trades/owner_name';
import type { Transaction } from '@/state/league';

export type MoveLabel = 'Added' | 'Dropped' | 'Traded' | 'Keeper' | 'Drafted';

/** Words and names take turns in a sentence, beginning with words. */
type Move = readonly [label: MoveLabel, ...sentence: string[]];

export interface Managers {
  rosters: RostersById;
  members: MembersById;
}

function getPickText({ round, round_pick_no: pick, amount }: NonNullable<Transaction['metadata']>) {
  if (amount) return ` for $${amount}`;
  return round && pick ? ` with pick ${round}.${String(pick).padStart(2, '0')}` : '';
}

/** What a transaction did to a player; nothing, where it doesn't concern him. */
export function describeMove(
  transaction: Transaction,
  playerId: string,
  { rosters, members }: Managers,
): Move | undefined {
  const { type, creator, roster_ids: rosterIds, settings, metadata } = transaction;
  const to = transaction.adds?.[playerId];
  const from = transaction.drops?.[playerId];
  const ownerOf = (rosterId: number | undefined) =>
    rosterId === undefined ? 'Team N/A' : getOwnerName(rosterId, rosters, members);
  const creatorName = members?.[creator]?.display_name;
  const isAdded = to !== undefined;
  if (!isAdded && from === undefined) return undefined;

  switch (type) {
    case 'waiver':
    case 'free_agent': {
      const name = creatorName || 'Team N/A';
      const bid = settings?.waiver_bid;
      if (!isAdded) return ['Dropped', 'to Waivers by ', name];
      if (type === 'free_agent') return ['Added', 'from Free Agency by ', name];
      return ['Added', 'from Waivers by ', name, typeof bid === 'number' ? ` ($${bid})` : ''];
    }
    case 'commissioner':
      return [isAdded ? 'Added' : 'Dropped', 'for ', ownerOf(to ?? from), ' by Commissioner'];
    case 'trade':
      return ['Traded', 'to ', ownerOf(to), ' from ', ownerOf(from)];
    case 'draft_pick': {
      if (!metadata) return undefined;
      const name = creatorName || ownerOf(rosterIds[0]);
      if (!isAdded) return ['Dropped', 'to draft pool by ', name];
      return metadata.is_keeper === 'true'
        ? ['Keeper', 'kept by ', name, getPickText(metadata)]
        : ['Drafted', 'by ', name, getPickText(metadata)];
    }
  }
}
