/*
 * Gives the reason why a player may not be dropped or added, or undefined when no objection is
 * found. Both checks are operations that read the state when dispatched and change nothing; the
 * first objection met is the one returned. The league must be held, since its fields are read
 * without a check.
 */
import { LEAGUE_STATUS, TRANSACTION_STATUS, TRANSACTION_TYPE } from '@/constants/league';
import type { Operation } from '@/core/store';
import { checkIsPlayerValidForPickupForLeague } from '@/rules/league';
import { objectToSharedRole } from '@/rules/lol';
import {
  filterLeagueIdTransactions,
  getIsAllowDropping,
  getKeeperDeadline,
  getOwnRoster,
  getRostersInLeague,
} from '@/state/league';
import type { Player } from '@/state/player';
import { getServerTime } from '@/utils/server_time';

type Objection = Operation<string | undefined>;

export const objectToDrop =
  (leagueId: string, playerId: string): Objection =>
  (_dispatch, getState) => {
    const state = getState();
    if (!getIsAllowDropping(state, leagueId))
      return 'The season is over. Its teams stay as they are.';
    // No roster is tested here: being among the drops of a pending trade in the league is enough,
    // whoever made it.
    const isPromised = filterLeagueIdTransactions(state, leagueId).some(
      ({ type, status, drops }) =>
        type === TRANSACTION_TYPE.TRADE &&
        status === TRANSACTION_STATUS.PENDING &&
        drops?.[playerId],
    );
    if (isPromised) return 'You may not drop somebody who is in a trade under review.';
    // Keepers matter only before the draft; in another status the roster's list of them is
    // ignored.
    const isKeeper =
      state.league.leaguesMap[leagueId].status === LEAGUE_STATUS.PRE_DRAFT &&
      getOwnRoster(state, leagueId)?.keepers?.includes(playerId);
    // Without a deadline the comparison gives undefined, so a keeper can still be dropped.
    return isKeeper && getKeeperDeadline(state, leagueId)?.isBefore(getServerTime())
      ? 'The keeper deadline has passed. You may not drop a keeper.'
      : undefined;
  };

export const objectToAdd =
  (leagueId: string, player: Player): Objection =>
  (_dispatch, getState) => {
    const state = getState();
    const league = state.league.leaguesMap[leagueId];
    const season = state.sportInfo[league.sport]?.season;
    if (!checkIsPlayerValidForPickupForLeague(season, league, player))
      return 'This player cannot be added in this league.';
    const own = getOwnRoster(state, leagueId);
    // The user's own roster is left out, so only players of other teams can raise the objection
    // about a shared role.
    const others = getRostersInLeague(state, leagueId).filter((roster) => roster !== own);
    // The map may still name somebody who has left.
    const held = others.flatMap(({ players, player_map }) =>
      (players ?? []).flatMap((id) => player_map?.[id] ?? []),
    );
    return objectToSharedRole(player, held);
  };
