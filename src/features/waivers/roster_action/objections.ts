import { LEAGUE_STATUS } from '@/constants/league';
import type { Operation } from '@/core/store';
import { checkIsPlayerValidForPickupForLeague } from '@/rules/league';
import { getKeeperDeadline, getOwnRoster } from '@/state/league';
import type { Player } from '@/state/player';
import { getServerTime } from '@/utils/server_time';

type Objection = Operation<string | undefined>;

export const objectToDrop =
  (leagueId: string, playerId: string): Objection =>
  (_dispatch, getState) => {
    const state = getState();
    const isKeeper =
      state.league.leaguesMap[leagueId].status === LEAGUE_STATUS.PRE_DRAFT &&
      getOwnRoster(state, leagueId)?.keepers?.includes(playerId);
    return isKeeper && getKeeperDeadline(state, leagueId)?.isBefore(getServerTime())
      ? 'The keeper deadline has passed. You may not drop a keeper.'
      : undefined;
  };

export const objectToAdd =
  (leagueId: string, player: Player): Objection =>
  (_dispatch, getState) => {
    const { league: leagues, sportInfo } = getState();
    const league = leagues.leaguesMap[leagueId];
    return checkIsPlayerValidForPickupForLeague(sportInfo[league.sport]?.season, league, player)
      ? undefined
      : 'This player cannot be added in this league.';
  };
