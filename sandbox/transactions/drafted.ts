import type { World } from '../domain';
import type { LeagueState, Transaction } from '../leagues/types';

export type Move = Omit<Transaction, 'type'> & { type: Transaction['type'] | 'draft_pick' };

/** A player's history begins with the picks of the league's own drafts, which the books don't hold. */
export function draftPicksOf(world: World, { league }: LeagueState, playerId: string): Move[] {
  const drafts = [...world.drafts.values()].filter(
    ({ draft }) => draft.league_id === league.league_id,
  );
  return drafts.flatMap(({ draft, picks, rosterIds }) => {
    const pick = [...picks.values()].find(({ player_id }) => player_id === playerId);
    const rosterId = pick && rosterIds?.[pick.slot - 1];
    if (!pick || !rosterId) return [];
    const { teams } = draft.settings;
    const time = draft.start_time ?? draft.created;
    return {
      transaction_id: String(BigInt(draft.draft_id) + BigInt(pick.pick_no)),
      type: 'draft_pick',
      status: 'complete',
      league_id: league.league_id,
      leg: 1,
      creator: pick.picked_by ?? '',
      created: time,
      status_updated: time,
      roster_ids: [rosterId],
      consenter_ids: [rosterId],
      adds: { [playerId]: rosterId },
      drops: {},
      draft_picks: [],
      waiver_budget: [],
      settings: {},
      metadata: {
        is_keeper: String(!!pick.is_keeper),
        round: String(Math.ceil(pick.pick_no / teams)),
        round_pick_no: String(((pick.pick_no - 1) % teams) + 1),
        ...(pick.metadata.amount && { amount: pick.metadata.amount }),
      },
    };
  });
}
