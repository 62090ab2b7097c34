import type { Operation, RootState } from '@/core/store';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { convertLeagueRosterPositionsToPositionList } from '@/rules/league';
import { getPlayerName } from '@/rules/players';
import { generateTextFromPickTradeFormat } from '@/rules/trades';
import { getSeasonStats } from '@/state/draft';
import {
  getLeagueDraft,
  getLeagueOwnedPlayers,
  getLeaguePlayersStatus,
  getPicksAvailableToTradeForRoster,
} from '@/state/league';
import type { PlayerStatLine } from '@/state/player';
import { compareNames } from '@/utils/text';
import type { Transfer } from './flows';

function getRankingKey(pointsPerReception = 0): string {
  if (pointsPerReception === 0.5) return 'adp_half_ppr';
  return pointsPerReception > 0 ? 'adp_ppr' : 'adp_std';
}

/** Everybody who may play in a league, in the order in which drafts take them. */
export const loadPlayers =
  (leagueId: string): Operation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const league = getState().league.leaguesMap[leagueId];
    if (!league) return undefined;
    const { sport, season } = league;
    const key = getRankingKey(league.scoring_settings?.rec);
    const positions = convertLeagueRosterPositionsToPositionList(league.roster_positions, sport);
    dispatch(getLeaguePlayersStatus(leagueId));
    return dispatch(
      getSeasonStats('proj', sport, REGULAR_SEASON, season, key, positions, leagueId),
    );
  };

const firstNameOf = ({ player }: PlayerStatLine) => player?.first_name ?? '';

/** A team's players by their first names; without a team, the free agents by their rank. */
export function listPlayers(state: RootState, leagueId: string, rosterId: number | undefined) {
  const { playersInLeague, playersMapInLeague, rostersInLeagueMap } = state.league;
  const linesOf = (ids?: readonly string[] | null) =>
    ids?.flatMap((id) => playersMapInLeague[leagueId]?.[id] ?? []) ?? [];
  if (rosterId === undefined) {
    const owned = getLeagueOwnedPlayers(state, leagueId);
    return linesOf(playersInLeague[leagueId]?.filter((id) => !owned[id]));
  }
  return linesOf(rostersInLeagueMap[leagueId]?.[rosterId]?.players).sort((a, b) =>
    compareNames(firstNameOf(a), firstNameOf(b)),
  );
}

/** A player's name, or a pick's label as the team that gives it sees it. */
export function getLabel(state: RootState, leagueId: string, transfer: Transfer, item: string) {
  const { playersMapInLeague, rostersInLeagueMap, usersInLeagueMap } = state.league;
  return transfer.goods === 'players'
    ? getPlayerName(playersMapInLeague[leagueId]?.[item]?.player ?? {})
    : generateTextFromPickTradeFormat(
        item,
        transfer.from?.rosterId,
        rostersInLeagueMap[leagueId],
        usersInLeagueMap[leagueId],
        getLeagueDraft(state, leagueId),
      );
}

/** The picks that one team can give to the other, by season and round. */
export function listPicks(state: RootState, leagueId: string, transfer: Transfer) {
  const { from, to } = transfer;
  if (!from || !to) return [];
  return getPicksAvailableToTradeForRoster(state, leagueId, from.rosterId, to.rosterId)
    .flatMap(({ picks }) => picks)
    .map(({ pickTradeFormat }) => ({
      pickTradeFormat,
      draftPickText: getLabel(state, leagueId, transfer, pickTradeFormat),
    }));
}

/** The ids of the players, or the texts of the picks, that a transfer can choose from. */
export const listOffered = (state: RootState, leagueId: string, transfer: Transfer) =>
  transfer.goods === 'picks'
    ? listPicks(state, leagueId, transfer).map(({ pickTradeFormat }) => pickTradeFormat)
    : listPlayers(state, leagueId, transfer.from?.rosterId).map(({ player_id }) => player_id);
