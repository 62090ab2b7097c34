import { type FuturePick, formatPickTrade, getPickHolder, parsePickTrade } from '@/rules/league';
import { Refusal, type Resolver, refuseIf } from '../domain';
import { findRoster } from '../leagues/state';
import { carryOut } from './moves';
import { byCommissioner, type Call, draftTransaction } from './records';

/** It goes into the books as a commissioner's move, which is how the league learns of it. */
function handOver(call: Call, pick: FuturePick, to: number) {
  const { world, state } = call;
  findRoster(state, pick.roster_id);
  refuseIf(!(pick.round >= 1 && pick.season >= state.league.season) && 'There is no such pick.');
  const from = getPickHolder(state.draftPicks, pick);
  if (from !== to) {
    const move = { roster_ids: [from, to], draft_picks: [formatPickTrade(pick, to, from)] };
    carryOut(
      world,
      state,
      draftTransaction(call, { type: 'commissioner', status: 'complete', ...move }),
    );
  }
  return state.league;
}

export const pickMutations: Record<string, Resolver> = {
  assign_roster_draft_pick: byCommissioner<{ draft_pick: string }>((call, args) => {
    const pick = parsePickTrade(args.draft_pick);
    if (!pick) throw new Refusal('There is no such pick.', 'invalid_request');
    const holder = getPickHolder(call.state.draftPicks, pick);
    refuseIf(holder !== pick.from && holder !== pick.to && 'This pick is with another team.');
    return handOver(call, pick, pick.to);
  }),

  unassign_roster_draft_pick: byCommissioner<FuturePick>((call, pick) =>
    handOver(call, pick, pick.roster_id),
  ),
};
