import type { Operation } from '@/core/store';
import { guid } from '@/platform/random_text';
import { createTradeDmAttachment, listTradeItems } from '@/rules/trades';
import { createMessage } from '@/state/comment';
import { createDm, getDmByMembers } from '@/state/dm';
import { getTeamOwner, getTradeCenterData } from '@/state/league';
import { shareRuns } from '@/utils/take_turns';
import type { Proposal } from './send_proposal';

const announce =
  (proposal: Proposal, transactionId: string): Operation<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { leagueId, rosterIds } = proposal;
    const state = getState();
    const [sender, ...partners] = rosterIds.map((id) => getTeamOwner(state, leagueId, id));
    // Somebody may own several teams, and the user may be one of them.
    const userIds = [...new Set(partners.flatMap((owner) => owner?.user_id ?? []))].filter(
      (id) => id !== state.auth.user?.user_id,
    );
    if (userIds.length === 0) return undefined;

    const found = await dispatch(getDmByMembers(userIds));
    if (found.errors) return undefined;
    const { dm } = found.dm
      ? found
      : await dispatch(createDm(userIds.length > 1 ? 'group' : 'single', userIds));
    if (!dm) return undefined;

    const { leaguesMap, rostersInLeagueMap, usersInLeagueMap } = state.league;
    const leagueName = leaguesMap[leagueId]?.name || `League ${leagueId}`;
    const { errors } = await dispatch(
      createMessage({
        text: `@${sender?.display_name} has proposed a trade in ${leagueName}`,
        clientId: guid(),
        parentId: dm.dm_id,
        parentType: 'dm',
        attachment: createTradeDmAttachment({
          leagueId,
          transactionId,
          rosterIds,
          items: listTradeItems(proposal),
          rosters: rostersInLeagueMap[leagueId],
          members: usersInLeagueMap[leagueId],
          playersMap: getTradeCenterData(state, leagueId).playersMap,
        }),
      }),
    );
    return errors ? undefined : dm.dm_id;
  };

const shared = shareRuns();

/**
 * Tells the partners of an offer in their conversation, and gives its id. The offer stands without
 * it. Several forms may have waited for the same one.
 */
export const announceTrade =
  (proposal: Proposal, transactionId: string): Operation<Promise<string | undefined>> =>
  (dispatch) =>
    shared(transactionId, () => dispatch(announce(proposal, transactionId)));
